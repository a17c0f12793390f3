namespace game;

// A small balloon with a text over the map. Its frame is drawn here: the framework's has another look.
partial class Course
{
    const int PlateHeight = 18;

    static readonly int[] PlateLeft = [0, 0, 8, PlateHeight], PlateMiddle = [8, 0, 36, PlateHeight], PlateRight = [44, 0, 8, PlateHeight];
    static readonly int COLOR_WARNING = Graphics.GetColorOfRGB(255, 56, 56);
    static readonly BalloonRender drawText = DrawBalloonText;

    static Balloon tmpBalloon_;

    // What the balloon says now.
    static string balloonText;
    static int balloonColor;

    public static Balloon balloon_ => tmpBalloon_ ??= new Balloon("", AppData.COLOR_FUKIDASHI1) { FontSize = 10, Seb = null };

    public static void Draw_fukidasi_cpos(Graphics g, int dx, int dy, string str, bool colorRed)
    {
        (balloonText, balloonColor) = (str, colorRed ? COLOR_WARNING : AppData.COLOR_FUKIDASHI1);
        balloon_.Text = "";
        balloon_.TextColor = AppData.COLOR_FUKIDASHI1;
        balloon_.SetSpace(0, 0, 0, 0, drawText);
        balloon_.Draw(g, dx + 3, dy + 20);
    }

    static void DrawBalloonText(Graphics g, float y, RectangleF left, RectangleF right)
    {
        var size = balloon_.FontSize;
        var width = SubForm.Get_strLen(g, balloonText, size) + 14;
        var (ox, oy) = ((int)(left.left + right.right) / 2, (int)y - 22);
        var pack = apdat_.resQuillonCom_;
        apdat_.Draw_extendImg_yoko(g, pack.img[AppData.RESQUILLONCOM_IMG_ATTENTION], ox - width / 2, oy, width, PlateHeight, PlateLeft, PlateMiddle, PlateRight);
        SubForm.DrawString_colorAndFontSize(g, balloonText, ox, oy + 4, balloonColor, size, Graphics.ANCHOR_CENTER);
        g.DrawImage(pack.img[AppData.RESQUILLONCOM_IMG_GET2], ox - 3, oy + 15);
    }
}
