namespace form;

// Lists of rows under each other. One is chosen, and the list moves so that it stays in sight.
partial class SubForm
{
    /// <summary>Rows in sight.</summary>
    public const int BASE_LISTNUM = 6;

    const int GuestListTop = 68, ListRowHeight = 19;

    /// <summary>The player confirms. Developers hold a key to rush through screens.</summary>
    bool IsConfirmed() => canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || MyConfig.DEBUG_CMD && canvas_.CheckKeyState(Canvas.KEY_6);

    /// <returns>-1, 0 or 1.</returns>
    int GetPageStep() => (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);

    /// <summary>Up and down choose another row, round and round.</summary>
    void MoveInList(int count, int rowsInSight)
    {
        if (count == 0)
            return;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = StepInList(select_, -1, count);
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = StepInList(select_, 1, count);
        if (select_ < scrollValue_)
            scrollValue_ = select_;
        else if (select_ >= scrollValue_ + rowsInSight)
            scrollValue_ = select_ - rowsInSight + 1;
    }

    /// <summary>Whoever turns the wheel wants to see the end of a list, not to fly past it.</summary>
    static int StepInList(int index, int step, int count) =>
        !RawInput.IsMouseWheelMove() ? (index + step + count) % count
        : index + step >= 0 && index + step < count ? index + step : index;

    /// <summary>For each row in sight its number, what it shows, and its upper edge.</summary>
    /// <param name="top">Upper edge of the first one.</param>
    RowsInSight<T> Rows<T>(int top, int height = ListRowHeight, int inSight = BASE_LISTNUM, Vector list = null) =>
        new(list ?? ary1_, scrollValue_, inSight, top, height);

    struct RowsInSight<T>(Vector list, int first, int inSight, int top, int height)
    {
        readonly int end = Math.Min(first + inSight, list.Size());
        int index = first - 1;

        public readonly RowsInSight<T> GetEnumerator() => this;
        public bool MoveNext() => ++index < end;
        public readonly (int Index, T Row, int Y) Current => (index, (T)list.Get(index), top + (index - first) * height);
    }

    /// <summary>What is behind a row: its touch area, and the bar and the finger of the chosen one. The first tap chooses, the second confirms.</summary>
    /// <param name="fingerX">Where the finger points to.</param>
    void DrawListRow(Graphics g, int index, int x, int y, int w, int h, int fingerX)
    {
        GameView.AddTouch(g, GameView.ID_SLIST, x, y, w, h, GameView.VALUE_SELECT + index, TouchOption.Create(TouchOption.FLAG_MARKER));
        if (index != select_)
            return;
        g.FillRect(x, y, w, h, AppData.COLOR_SELECTRECT);
        DrawMovingFinger(g, fingerX, y + h / 2);
    }

    /// <summary>The letters of a list have one size: the largest that leaves each row its room, also those out of sight.</summary>
    /// <param name="getText">What a row says, and the width it has for it.</param>
    internal static int GetListFontSize<T>(Graphics g, IList<object> rows, Func<T, (string Text, int Room)> getText, int size = 12)
    {
        var smallest = size;
        for (var i = 0; i < rows.Count; i++)
        {
            var (text, room) = getText((T)rows[i]);
            smallest = Math.Min(smallest, Get_strFitLen_fontSize(g, text, size, room, 7));
        }
        return smallest;
    }

    /// <summary>The same for labels that stand below each other.</summary>
    internal static int GetListFontSize(Graphics g, int room, params ReadOnlySpan<string> texts)
    {
        var smallest = 12;
        foreach (var text in texts)
            smallest = Math.Min(smallest, Get_strFitLen_fontSize(g, LT(text), 12, room, 7));
        return smallest;
    }

    /// <summary>In the middle of a line for letters of the usual size.</summary>
    internal static void DrawListText(Graphics g, string text, int x, int y, int color, int size, int anchor = Graphics.ANCHOR_LEFT) =>
        DrawString_colorAndFontSize(g, text, x, y + (12 - size) / 2, color, size, anchor);

    /// <param name="x">Where it points to, from the left.</param>
    static void DrawMovingFinger(Graphics g, int x, int y)
    {
        if (HasRoomForFinger(g, AppData.RESCOM_SEB_FINGER_R, x))
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Draw(g, x, y);
    }

    /// <summary>The finished holes, by their numbers.</summary>
    static Vector ListHoles() => ListHoles(static hole => !hole.Is_creatingCourse());

    static Vector ListHoles(Predicate<Course> counts)
    {
        var holes = FindHoles(counts);
        GameUtil.ExchangeSort(holes, (a, b) => ((Course)a).Get_courseNumber() < ((Course)b).Get_courseNumber());
        return holes;
    }

    static Vector FindHoles(Predicate<Course> counts)
    {
        var holes = new Vector();
        foreach (var hole in apdat_.courseList_)
        {
            if (counts(hole))
                holes.Add(hole);
        }
        return holes;
    }
}
