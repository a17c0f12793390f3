namespace game;

// A small balloon with a text over the map. Its frame is drawn here: the framework's has another look.
partial class Course
{
    const int PlateHeight = 18;

    /// <summary>No balloon is larger, in map pixels from its place.</summary>
    const int Reach = 90;

    static readonly int[] PlateLeft = [0, 0, 8, PlateHeight], PlateMiddle = [8, 0, 36, PlateHeight], PlateRight = [44, 0, 8, PlateHeight];
    static readonly int COLOR_WARNING = Graphics.GetColorOfRGB(255, 56, 56);

    /// <summary>
    /// By text and colour. The map is an offscreen picture: its balloons are only drawn when it comes to the screen, so each
    /// needs a drawing of its own until then.
    /// </summary>
    static readonly Dictionary<(string Text, int Color), BalloonRender> captions = [];

    static Balloon tmpBalloon_;

    public static Balloon balloon_ => tmpBalloon_ ??= new Balloon("", AppData.COLOR_FUKIDASHI1) { FontSize = 10, Seb = null };

    public static void Draw_fukidasi_cpos(Graphics g, int dx, int dy, string str, bool colorRed)
    {
        var color = colorRed ? COLOR_WARNING : AppData.COLOR_FUKIDASHI1;
        if (!captions.TryGetValue((str, color), out var caption))
            captions.Add((str, color), caption = MakeCaption(str, color));
        DrawOnMap(g, dx, dy, caption);
    }

    /// <summary>Texts lie over the whole picture of the map. What has one, and stands in front of another, is drawn as it comes to the screen.</summary>
    /// <param name="render">Kept until then. It gets the middle between both sides, and y + 20.</param>
    internal static void DrawOnMap(Graphics g, int x, int y, BalloonRender render)
    {
        // It would be drawn in every frame, though nobody sees it.
        if (!AppData.IsInGameView(x - Reach, y - Reach, 2 * Reach, 2 * Reach))
            return;
        balloon_.Text = "";
        balloon_.TextColor = AppData.COLOR_FUKIDASHI1;
        balloon_.SetSpace(0, 0, 0, 0, render);
        balloon_.Draw(g, x + 3, y + 20);
    }

    static BalloonRender MakeCaption(string text, int color) => (g, y, left, right) => DrawCaption(g, (int)(left.left + right.right) / 2, (int)y - 22, text, color);

    static void DrawCaption(Graphics g, int ox, int oy, string text, int color)
    {
        var size = balloon_.FontSize;
        var width = SubForm.Get_strLen(g, text, size) + 14;
        var pack = apdat_.resQuillonCom_;
        apdat_.Draw_extendImg_yoko(g, pack.img[AppData.RESQUILLONCOM_IMG_ATTENTION], ox - width / 2, oy, width, PlateHeight, PlateLeft, PlateMiddle, PlateRight);
        SubForm.DrawString_colorAndFontSize(g, text, ox, oy + 4, color, size, Graphics.ANCHOR_CENTER);
        g.DrawImage(pack.img[AppData.RESQUILLONCOM_IMG_GET2], ox - 3, oy + 15);
    }
}
