namespace form;

// What the OK key would do at the build cursor.
partial class GameForm
{
    /// <summary>A frame that grows and fades around a tile.</summary>
    public void Draw_buildSelectEffect(Graphics g, int x, int y) { }
}
