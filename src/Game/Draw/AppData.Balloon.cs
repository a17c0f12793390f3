namespace main;

partial class AppData
{
    static Balloon tmpBalloon_;

    /// <summary>One balloon for all texts that only show for a moment.</summary>
    public static Balloon balloon_ => tmpBalloon_ ??= new Balloon("", COLOR_FUKIDASHI1) { FontSize = 10, Seb = null };

    /// <param name="fontSize">Not used, like the anchor.</param>
    public void Draw_fukidasi_only_limit(Graphics g, string str, int ox, int oy, int color, int fontSize, int anchor)
    {
        balloon_.Text = str;
        balloon_.TextColor = color;
        balloon_.SetSpace(0, 0, 0, 0, DrawNoFrame);
        balloon_.Draw(g, ox, oy);
    }

    static void DrawNoFrame(Graphics g, float y, RectangleF left, RectangleF right) { }
}
