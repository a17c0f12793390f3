namespace form;

// Another size for one text. There is one place for the old size: set it back before the next change.
partial class MyFormBase
{
    static int fontSize_;
    static readonly Font sizedFont = new();

    public static void PushFontSize(Graphics g, int size)
    {
        fontSize_ = g.font_.size_;
        ChangeFontSize(g, size);
    }

    public static void BackFontSize(Graphics g) => ChangeFontSize(g, fontSize_);

    protected static void ChangeFontSize(Graphics g, int size)
    {
        sizedFont.Copy(g.font_);
        sizedFont.SetSize(size, true);
        g.SetFont(sizedFont);
    }
}
