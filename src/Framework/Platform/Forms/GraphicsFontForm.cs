using System.Globalization;

namespace vanto.nexa.form;

/// <summary>
/// For developers: makes the pictures of <see cref="GraphicsFont"/>. Each text is drawn in colours that tell letters, outlines
/// and ground apart, taken from the screen, and coloured as it was ordered.
/// </summary>
public partial class GraphicsFontForm() : LibraryFormBase(FORMID_GRAPHICS_FONT)
{
    /// <summary>Where the text stands, and how far around it the picture is taken.</summary>
    const int TextPlace = 20, Margin = 10;

    /// <summary>Updates until the screen shows the text.</summary>
    const int UpdatesPerText = 3;

    int frame_;

    /// <summary>What holds the text, in drawing units.</summary>
    Rect captureRect_;

    public override bool Init()
    {
        base.Init();
        SetSoftLabel("", "", null, null);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (GraphicsFont.taskList_.Count > 0 && ++frame_ == UpdatesPerText)
        {
            Make(GraphicsFont.taskList_[0]);
            GraphicsFont.taskList_.RemoveAt(0);
            frame_ = 0;
            if (GraphicsFont.taskList_.Count == 0)
                VantoPlugin.ShowDialog(Dialog.DIALOG_INFO, "", "グラフィックフォントを作成しました", "OK");
        }
        if (GraphicsFont.taskList_.Count == 0)
            Pop();
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (GraphicsFont.taskList_ is not [var data, ..])
            return;
        g.PushOrigin(0, 0, false);
        var (width, height) = GetScreenSize(g);
        g.FillRect(0, 0, width, height, Graphics.BLUE);
        g.PushFont(data.FontSize);
        var text = LT(data.Text);
        var isDouble = data.OutlineColors.Length > 1;
        if (isDouble)
            DrawRing(g, data, text, 4, Graphics.BLACK);
        if (data.OutlineColors.Length > 0)
            DrawRing(g, data, text, 1, isDouble ? Graphics.WHITE : Graphics.BLACK);
        DrawWide(g, data, text, 0, 0, Graphics.RED);
        captureRect_ = new Rect(TextPlace - Margin, TextPlace - Margin, data.WideSize + g.StringWidth(text) + 2 * Margin + 1, g.font_.GetHeight() + 2 * Margin);
        g.PopFont();
        g.PopOrigin();
    }

    /// <param name="first">Thirds of a unit from the text to the inner edge.</param>
    static void DrawRing(Graphics g, GraphicsFont.Data data, string text, int first, int color)
    {
        for (var thirds = first; thirds < first + 3; thirds++)
            for (var row = -1; row <= 1; row++)
                for (var column = -1; column <= 1; column++)
                    if ((row, column) != (0, 0))
                        DrawWide(g, data, text, column * thirds / 3f, row * thirds / 3f, color);
    }

    static void DrawWide(Graphics g, GraphicsFont.Data data, string text, float x, float y, int color)
    {
        g.SetColor(color);
        for (var i = 0; i <= data.WideSize; i++)
            g.DrawString(text, TextPlace + i + x, TextPlace + y);
    }

    void Make(GraphicsFont.Data data)
    {
        var capture = Capture();
        data.image_ = Convert(data, capture);
        capture.Dispose();
        var folder = Directory.CreateDirectory(Path.Combine(Machine.ContentFolder, GraphicsFont.GetFolder())).FullName;
        var (width, height) = (data.image_.width_, data.image_.height_);
        File.WriteAllBytes(Path.Combine(folder, data.File + ".png"), new Picture(width, height, data.image_.GetARGBPixels(0, 0, width, height, null, 0)).ToPng());
        File.WriteAllText(Path.Combine(folder, data.File + "_hash.txt"), data.GetHashCode().ToString(CultureInfo.InvariantCulture));
    }
}
