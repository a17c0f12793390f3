namespace form;

// The map's picture: the ground, which is kept, and over it all that moves or stands up.
partial class GameForm
{
    /// <summary>Draws the ground again in the next pictures.</summary>
    /// <param name="updateNum">How many. With 1, an older picture of the ground may stay.</param>
    public void update_staticRender(int updateNum) { }

    /// <inheritdoc cref="update_staticRender"/>
    public void Set_allDraw(int updateNum) => update_staticRender(updateNum);
}
