/*
 * Keeps one short text and its end time, which ShowNotice sets and DrawNotice checks at each
 * repaint. A new notice replaces the current one.
 */
namespace vanto.nexa.ui;

// A short text in the upper part of the window, for things that need no answer.
partial class IApplication
{
    const int NoticeMillis = 2500, LongNoticeMillis = 7000;
    const int NoticeTextSize = 12;

    /// <summary>Set from any thread, drawn from the UI thread.</summary>
    volatile string notice_;
    long noticeUntil_;

    public void ShowNotice(string text, bool isLong)
    {
        // Written before the volatile text, so a drawing thread that sees the new text also sees
        // its time.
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
            // A window of 1280 by 720 gives 720 / 240 = 3; small ones stay at 1.
            var scale = Math.Max(1, Math.Min(GetWidth(), GetHeight()) / 240);
            using var measured = new Font.MeasuredScale(scale * 100);
            g.Scale(scale * 100);
            g.PushFont(NoticeTextSize);
            var width = (int)g.StringWidthF(text) + 16;
            // In scaled units: at 1280 by 720 and a width of 100, x is (426 - 100) / 2 = 163 and y
            // is 60 - 4 = 56.
            var (x, y) = ((GetWidth() / scale - width) / 2, GetHeight() / 4 / scale - 4);
            GuiLook.DrawPaper(g, x, y, width, NoticeTextSize + 8);
            g.DrawString(text, x + 8, y + 4, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, GuiLook.Ink);
            g.PopFont();
        }
        finally
        {
            canvas.EndPaint();
        }
    }
}
