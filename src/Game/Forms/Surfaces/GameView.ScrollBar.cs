namespace surface;

// Scroll bars and track bars. A scroll bar's option carries {items, items in sight, and the type of the selection that
// follows, or -1}.
partial class GameView
{
    static readonly int trackColor = Graphics.GetColorOfRGB(74, 98, 89), trackBarColor = Graphics.GetColorOfRGB(30, 30, 30);

    // Edge, body and light of the thumb, free and held.
    static readonly int[] thumbColors = [Graphics.GetColorOfRGB(196, 18, 161), Graphics.GetColorOfRGB(255, 128, 230), Graphics.GetColorOfRGB(255, 213, 248)];
    static readonly int[] heldThumbColors = [Graphics.GetColorOfRGB(201, 189, 0), Graphics.GetColorOfRGB(247, 255, 36), Graphics.GetColorOfRGB(255, 255, 255)];

    readonly int[] drawVerticalScroll_tmp = new int[2];

    /// <summary>The list of the last scroll bar takes touches right of its rows too.</summary>
    bool addScrollMargin_;

    void DrawScrollBar(Graphics g, int id, int value, TouchOption opt, ref Rect area)
    {
        var (count, visible) = (opt.args[0], opt.args[1]);
        var isHeld = CheckFirstTouch(id, value) && count > visible;
        if (isHeld)
            ClearMarker();
        addScrollMargin_ = opt.Check(TouchOption.FLAG_SCROLL_BAR_ADD_MARGIN);
        if (id == ID_VSCROLLBAR3 || DrawVerticalScroll(g, area.X, area.Y, area.Width, area.Height, Get(value), count - 1, visible, isHeld) is not { } thumb)
            return;
        if (!isHeld)
        {
            area = new Rect(area.X, thumb[0], 5, thumb[1]);
            return;
        }
        opt.flag |= TouchOption.FLAG_MAX_PRIORITY | TouchOption.FLAG_CANCEL_SCREEN_LIMIT;
        if (visible == 1)
            opt.dragCell = [area.X + g.GetOriginX(), area.Y + g.GetOriginY(), area.Width, area.Height, 0, count];
        else
            opt.dragGridH = (area.Height - thumb[1]) / (float)(count - visible) is var step and > 0 ? step : 1;
        // The finger may wander off the bar and still holds it.
        area = new Rect(area.X - 30, -1000, 125, 2000);
    }

    /// <param name="maximum">Number of the last item.</param>
    /// <param name="largeChange">Items in sight.</param>
    /// <returns>Top and height of the thumb, null when it has none. The next call uses the array again.</returns>
    public int[] DrawVerticalScroll(Graphics g, int x, int y, int w, int h, int value, int maximum, int largeChange, bool touch)
    {
        g.FillRect(x, y, w, h, trackColor);
        var items = Math.Max(Math.Max(maximum, largeChange - 1), 0) + 1;
        var top = y + value * h / items;
        var height = Math.Min(h * largeChange / items, y + h - top);
        if (height < 1)
            return null;
        var colors = touch ? heldThumbColors : thumbColors;
        g.DrawRect(x - 1, top, w + 1, height, colors[0]);
        g.FillRect(x, top + 1, w, height - 1, colors[1]);
        g.FillRect(x + 1, top + 1, 1, height - 1, colors[2]);
        (drawVerticalScroll_tmp[0], drawVerticalScroll_tmp[1]) = (top, height);
        return drawVerticalScroll_tmp;
    }

    /// <summary>A knob on a line, with as many places as the option's cells.</summary>
    void DrawTrackBar(Graphics g, int value, TouchOption opt, ref Rect area)
    {
        var line = area.Y + (area.Height - 4) / 2;
        g.FillRect(area.X + 1, line, area.Width - 2, 4, trackBarColor);
        g.FillRect(area.X, line + 1, area.Width, 2, trackBarColor);
        var steps = opt.dragCell[4] - 1;
        var knob = area.X + (steps == 0 ? 0 : (area.Width - 2) / steps * Get(value));
        DrawImage(g, knob, line + 2, TEX_TRACK_BAR);
        area = new Rect(knob - 15, area.Y, 32, area.Height);
    }

    /// <summary>Lines of a list that one step of the bar, row or zone moves.</summary>
    static int GetLineCount(int id) => id switch
    {
        ID_VSCROLLBAR2 or ID_SLIST_2LINE or ID_VSCROLLBAR_2LINE or ID_VSCROLLBTN_2LINE => 2,
        ID_SLIST_3LINE or ID_VSCROLLBAR_3LINE or ID_VSCROLLBTN_3LINE => 3,
        ID_SLIST_4LINE or ID_VSCROLLBAR_4LINE or ID_VSCROLLBTN_4LINE => 4,
        _ => 1,
    };
}
