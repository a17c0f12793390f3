namespace form;

// Lists on a page of the book. The chosen line is marked as with a highlighter; a tap on a line chooses and confirms it.
partial class SubForm
{
    const int BookLines = 7;

    /// <summary>Keys of a list. The chosen line stays in sight.</summary>
    /// <returns>The player confirms the chosen line.</returns>
    bool BrowseLines(int count)
    {
        if (count == 0)
            return false;
        // The list may have become shorter since the last update.
        select_ = Math.Clamp(select_, 0, count - 1);
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + count - 1) % count;
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % count;
        scrollValue_ = Math.Clamp(scrollValue_, Math.Max(select_ - BookLines + 1, 0), select_);
        return canvas_.CheckKeyPulse(Canvas.KEY_SELECT);
    }

    /// <summary>Draws the plain part of a line and takes its touches.</summary>
    /// <returns>Top of the line, or -1 when it is out of sight.</returns>
    int DrawLine(Graphics g, int index, string name, string value)
    {
        var line = index - scrollValue_;
        if (line is < 0 or >= BookLines)
            return -1;
        var y = FirstLine + line * BookLineHeight;
        if (index == select_)
            g.FillRect(TextLeft, y + 1, TextWidth, BookLineHeight - 3, markerColor);
        DrawFact(g, line, name, value);
        GameView.AddTouch(g, GameView.ID_LIST, TextLeft, y, TextWidth, BookLineHeight, GameView.VALUE_SELECT + index);
        return y;
    }

    /// <summary>Corners that are turned down show that the list goes on. A tap on them moves the choice.</summary>
    void DrawMoreLines(Graphics g, int count)
    {
        var x = TextLeft + TextWidth - 24;
        if (scrollValue_ > 0)
            DrawCorner(g, x, FirstLine - 12, -1, GameView.KEYID_UP);
        if (scrollValue_ + BookLines < count)
            DrawCorner(g, x, FirstLine + BookLines * BookLineHeight + 1, 1, GameView.KEYID_DOWN);
    }

    static void DrawCorner(Graphics g, int x, int y, int direction, int key)
    {
        for (var i = 0; i < 6; i++)
            g.FillRect(x + i, direction > 0 ? y + i : y + 6 - i, 12 - 2 * i, 1, heatherColor);
        GameView.AddTouch(g, GameView.ID_KEYDOWN, x - 8, y - 4, 28, 14, key);
    }

    /// <summary>Keys of a page that is only read. At first it cannot be sent away, so that nobody misses it.</summary>
    void Update_type_letter()
    {
        const int LeastReadingTime = 8;
        var isRead = canvas_.CheckKeyPulse(Canvas.KEY_SELECT);
        if (isRead && frame_ >= LeastReadingTime)
            Pop(0);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }
}
