namespace vanto.nexa.ui;

// A short text in the upper part of the window, for things that need no answer.
partial class IApplication
{
    const int NoticeMillis = 2500, LongNoticeMillis = 7000;
    const int NoticeTextSize = 11;
    const int NoticeColor = unchecked((int)0xF0101014);

    /// <summary>Set from any thread, drawn from the UI thread.</summary>
    volatile string notice_;
    long noticeUntil_;

    public void ShowNotice(string text, bool isLong)
    {
        noticeUntil_ = JSystem.CurrentTimeMillis() + (isLong ? LongNoticeMillis : NoticeMillis);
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
            var (x, y) = (GetWidth() / 2f / scale, GetHeight() / 4f / scale);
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
