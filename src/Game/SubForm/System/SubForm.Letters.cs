namespace form;

// What is only read: a message about an event, and the newsletter. Return or a tap anywhere goes on.
partial class SubForm
{
    /// <summary>Updates for which a message cannot be sent away, so that nobody misses it.</summary>
    const int LeastReadingTime = 8;

    void Update_type_letter()
    {
        var isRead = canvas_.CheckKeyPulse(Canvas.KEY_SELECT);
        if (isRead && frame_ >= LeastReadingTime)
            Pop(0);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    /// <summary>Records of messages begin with the number of a picture.</summary>
    string MessageText => str_ ??= text_[(text_.IndexOf('&') + 1)..];

    /// <summary>A pennant across the view, as on a flagstick.</summary>
    void Draw_type_eventMessage(Graphics g)
    {
        const int Top = 88, Height = 56;
        var (x, w) = (PageLeft, PageWidth);
        g.FillRect(x, Top, w, Height, heatherDarkColor);
        g.FillRect(x + 2, Top + 2, w - 4, Height - 4, heatherColor);
        g.FillRect(x + 8, Top + 6, w - 16, Height - 12, paperColor);
        PushFontSize(g, 12);
        TextLayout.Draw(g, MessageText, x + 14, Top + 8, w - 28, Height - 16, inkColor, 4, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        BackFontSize(g);
        AddConfirmTouch();
    }

    void Draw_type_news(Graphics g)
    {
        DrawPage(g, name_);
        g.FillRect(TextLeft, FirstLine - 2, TextWidth, 1, inkColor);
        g.FillRect(TextLeft, FirstLine, TextWidth, 1, pencilColor);
        PushFontSize(g, 12);
        TextLayout.Draw(g, text_, TextLeft, FirstLine + 8, TextWidth, PageHeight - 50, inkColor, 5, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, false);
        BackFontSize(g);
        AddConfirmTouch();
    }
}
