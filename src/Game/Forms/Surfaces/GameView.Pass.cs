namespace surface;

// When all screens have drawn: lists get zones above and below them that scroll while a finger rests there, and what had
// to wait is drawn over everything.
partial class GameView
{
    /// <summary>How much higher the first row, and lower the last one, can be touched.</summary>
    const int EdgeMargin = 10;
    const int ZoneHeight = 240;

    /// <summary>Row and zone of each kind of list that has several items in a line.</summary>
    static readonly (int Row, int Zone)[] severalLines =
        [(ID_SLIST_2LINE, ID_VSCROLLBTN_2LINE), (ID_SLIST_3LINE, ID_VSCROLLBTN_3LINE), (ID_SLIST_4LINE, ID_VSCROLLBTN_4LINE)];

    public override void EndTouchRegist(Graphics g)
    {
        TouchComponent bar = null, first = null, last = null;
        var hasMarkers = false;
        for (var i = 0; i < GetComponentLength(); i++)
        {
            var c = GetComponent(i);
            if (IsScrollBar(c.id) && c.id != ID_VSCROLLBAR2)
                bar = c;
            if (IsListRow(c.id))
            {
                if (first == null || GetLine(c) < GetLine(first))
                    first = c;
                if (last == null || GetLine(c) > GetLine(last))
                    last = c;
            }
            hasMarkers |= c.Check(TouchOption.FLAG_MARKER);
        }
        if (first != null)
            AddListEdges(bar, first, last);
        if (bar != null && bar.option.args[1] >= bar.option.args[0])
            PutAside(bar);
        if (hasMarkers)
            AddTouchComponent(ID_UNMARKER, 0, 0, GetGameWidth(), GetGameHeight(), 0, TouchOption.Create(TouchOption.FLAG_THROUGH));

        var (scale, x, y) = (g.GetScale(), g.GetOriginFX(), g.GetOriginFY());
        DrawMarkers(g);
        g.Scale(scale);
        g.SetOrigin(x, y);
        loopFrame_ = (loopFrame_ + 1) % int.MaxValue;
        base.EndTouchRegist(g);
    }

    /// <summary>Number of a row in its list.</summary>
    static int GetLine(TouchComponent row) => (short)row.value;

    void AddListEdges(TouchComponent bar, TouchComponent first, TouchComponent last)
    {
        var (firstTop, lastBottom) = (first.y, last.y + last.height);
        var (left, right) = (int.MaxValue, int.MinValue);
        var (isUp, isDown) = (false, false);
        var count = GetComponentLength();
        for (var i = 0; i < count; i++)
        {
            var c = GetComponent(i);
            var (isFirst, isLast) = (c.y == firstTop, c.y + c.height == lastBottom);
            if (c.id != ID_SLIST || !isFirst && !isLast)
                continue;
            if (isFirst)
                (c.y, c.height) = (c.y - EdgeMargin, c.height + EdgeMargin);
            if (isLast)
                c.height += EdgeMargin;
            (left, right) = (Math.Min(left, c.x), Math.Max(right, c.x + c.width));
            var isHeld = CheckTouch(ID_SLIST, c.value) || CheckTouch(ID_SLIST_2LINE, c.value);
            isUp |= isFirst && isHeld;
            isDown |= isLast && isHeld;
        }
        if (bar == null)
            return;

        // The low half of a zone's value: 0 scrolls up, 1 down.
        var (up, down) = (bar.value, bar.value | 1);
        if (left < right && (isUp || CheckTouch(ID_VSCROLLBTN, up)))
            AddZone(bar, ID_VSCROLLBTN, up, left, right - left, first, last);
        if (left < right && (isDown || CheckTouch(ID_VSCROLLBTN, down)))
            AddZone(bar, ID_VSCROLLBTN, down, left, right - left, first, last);
        foreach (var (rowKind, zone) in severalLines)
        {
            for (var i = 0; i < count; i++)
            {
                var c = GetComponent(i);
                if (c.id != rowKind)
                    continue;
                var lines = GetLineCount(rowKind);
                var isHeld = CheckTouch(rowKind, c.value);
                if (GetLine(c) < GetLine(first) + lines && (isHeld || CheckTouch(zone, up)))
                    AddZone(bar, zone, up, c.x, c.width, c, c);
                if (GetLine(c) > GetLine(last) - lines && (isHeld || CheckTouch(zone, down)))
                    AddZone(bar, zone, down, c.x, c.width, c, c);
            }
        }
    }

    /// <summary>Above the first row or below the last one.</summary>
    void AddZone(TouchComponent bar, int id, int value, int x, int w, TouchComponent first, TouchComponent last)
    {
        var (top, bottom) = (value & 1) == 0 ? (0, first.y) : (last.y + last.height, last.y + last.height + ZoneHeight);
        KeepButtonsFree(value, x, ref top, x + w, ref bottom);
        // Copied: the finger may hold the zone when the list has long changed.
        AddTouchComponent(id, x, top, w, bottom - top, value, TouchOption.Create((int[])bar.option.args.Clone()));
    }

    /// <summary>A zone ends where a button of the window begins. What only catches the taps that nobody else wants is none.</summary>
    void KeepButtonsFree(int value, int left, ref int top, int right, ref int bottom)
    {
        for (var i = 0; i < GetComponentLength(); i++)
        {
            var c = GetComponent(i);
            if (c.id is not (ID_DLGCMD or ID_DLGSEL) || c.GetPriority() == 0
                || !CheckHitRect(left, top, right - left, bottom - top, c.x, c.y, c.width, c.height))
                continue;
            if ((value & 1) == 1)
                bottom = c.y;
            else
                top = c.y + c.height;
        }
    }

    /// <summary>All items are in sight: there is nothing to scroll, and the rows reach over the bar.</summary>
    void PutAside(TouchComponent bar)
    {
        bar.option.flag |= TouchOption.FLAG_MIN_PRIORITY;
        bar.x += 20;
        for (var i = 0; i < GetComponentLength(); i++)
        {
            if (GetComponent(i) is { id: ID_SLIST } row)
                row.width += 20;
        }
    }
}
