namespace vanto.nexa.ui;

// A short text at the lower edge, for things that need no answer.
partial class IApplication
{
    const int NoticeMillis = 2500;
    const int NoticeTextSize = 11;
    const int NoticeColor = unchecked((int)0xC0101014);

    /// <summary>Set from any thread, drawn from the UI thread.</summary>
    volatile string notice_;
    long noticeUntil_;

    public void ShowNotice(string text)
    {
        noticeUntil_ = JSystem.CurrentTimeMillis() + NoticeMillis;
        notice_ = Language.TranslateText(text, true);
    }

    void DrawNotice()
    {
        if (notice_ is not { } text)
            return;
        if (JSystem.CurrentTimeMillis() > noticeUntil_)
        {
            notice_ = null;
            return;
        }
        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint();
        try
        {
            var scale = Math.Max(1, Math.Min(GetWidth(), GetHeight()) / 240);
            g.Scale(scale * 100);
            g.PushFont(NoticeTextSize);
            var (x, y) = (GetWidth() / 2f / scale, (float)GetHeight() / scale - 44);
            var width = g.StringWidthF(text) + 16;
            g.FillRect(x - width / 2, y - 5, width, NoticeTextSize + 10, NoticeColor);
            g.DrawString(text, x, y, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_TOP, Graphics.WHITE);
            g.PopFont();
        }
        finally
        {
            canvas.EndPaint();
        }
    }
}
