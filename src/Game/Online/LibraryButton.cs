namespace system.form;

/// <summary>Buttons from the framework's own pack, which is drawn for screens twice as fine as the game's.</summary>
static class LibraryButton
{
    /// <param name="touch">Kind of its touch area, which tells <paramref name="value"/>.</param>
    public static void Draw(Graphics g, Seb button, int x, int y, int touch, int value)
    {
        g.PushOrigin(0, 0, false);
        R.Library.Dazorovu.DrawButton(g, button, x, y, 0.5f, touch, value);
        var sprite = button.GetSpriteLocal(0, 0);
        GameView.AddTouch(g, touch, x + sprite[Seb.SP_TRANS_X] / 2, y + sprite[Seb.SP_TRANS_Y] / 2, sprite[Seb.SP_W] / 2, sprite[Seb.SP_H] / 2, value);
        g.PopOrigin();
    }
}
