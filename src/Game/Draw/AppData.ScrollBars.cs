namespace main;

// Scroll bars are touch areas: the game view draws them, and scrolls the list.
partial class AppData
{
    // How many rows of a list with several columns one step moves.
    static readonly int[] scrollLines2 = [2], scrollLines3 = [3], scrollLines4 = [4];

    int[] scrollArgs_;

    /// <summary>
    /// Number of items, visible items, kind of the selection that follows. A finger may still hold the area of an earlier
    /// picture, so a change makes a new array.
    /// </summary>
    int[] GetScrollArgs(int count, int visible, int selectType)
    {
        if (scrollArgs_ == null || scrollArgs_[0] != count || scrollArgs_[1] != visible || scrollArgs_[2] != selectType)
            scrollArgs_ = [count, visible, selectType];
        return scrollArgs_;
    }

    /// <param name="value">Not used: the form keeps the place of its list.</param>
    /// <param name="maximum">Number of the last item.</param>
    /// <param name="largeChange">Visible items.</param>
    public void DrawVerticalScroll2(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange) =>
        AddScrollBar(g, x, y, w, h, maximum, largeChange, GameView.VALUE_SELECT);

    /// <inheritdoc cref="DrawVerticalScroll2"/>
    public void DrawVerticalScroll2_select2(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange) =>
        AddScrollBar(g, x, y, w, h, maximum, largeChange, GameView.VALUE_SELECT2);

    void AddScrollBar(Graphics g, int x, int y, int w, int h, int maximum, int largeChange, int selectType)
    {
        GameView.AddTouch(g, GameView.ID_VSCROLLBAR, x, y, w - 1, h, GameView.VALUE_SCROLL,
            TouchOption.Create(GetScrollArgs(maximum + 1, largeChange, selectType)));
        GameView.AddTouch(g, GameView.ID_SCROLLBG, x, y, w - 1, h, 0, TouchOption.Create());
    }

    /// <param name="value">Not used.</param>
    /// <param name="accessType">Kind of the selection that follows; -1: none.</param>
    public void DrawVerticalScroll_2line(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange, int accessType) =>
        AddScrollBar(g, GameView.ID_VSCROLLBAR_2LINE, scrollLines2, x, y, w, h, maximum, largeChange, accessType);

    /// <inheritdoc cref="DrawVerticalScroll_2line"/>
    public void DrawVerticalScroll_3line(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange, int accessType) =>
        AddScrollBar(g, GameView.ID_VSCROLLBAR_3LINE, scrollLines3, x, y, w, h, maximum, largeChange, accessType);

    /// <inheritdoc cref="DrawVerticalScroll_2line"/>
    public void DrawVerticalScroll_4line(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange, int accessType) =>
        AddScrollBar(g, GameView.ID_VSCROLLBAR_4LINE, scrollLines4, x, y, w, h, maximum, largeChange, accessType);

    void AddScrollBar(Graphics g, int id, int[] lines, int x, int y, int w, int h, int maximum, int largeChange, int accessType)
    {
        maximum = Math.Max(maximum, largeChange - 1);
        if (h < maximum)
            h = maximum + 1;
        GameView.AddTouch(g, id, x, y, w - 1, h, GameView.VALUE_SCROLL, TouchOption.Create(GetScrollArgs(maximum, largeChange, accessType)));
        GameView.AddTouch(g, GameView.ID_SCROLLBG, x, y, w - 1, h, 0, TouchOption.Create(lines));
    }
}
