/*
 * Moves a list when its scroll background is pressed. OnScrollBg works out the new first row from
 * the bar's args and the position of the press, brings the cursor into view, stores both through
 * SetCurrentValue and passes the touch to the bar.
 */
namespace vanto.nexa.surface;

// A tap beside the thumb of a scroll bar jumps there, and the finger then holds the thumb.
partial class SurfaceBase
{
    int[] scrollBarComponents_ = [];
    int scrollBgComponent_ = -1;

    public void SetScrollComponent(int bgId, int[] barIds) => (scrollBgComponent_, scrollBarComponents_) = (bgId, barIds);

    public TouchComponent GetScrollBgComponent() => GetComponentId(scrollBgComponent_);

    public TouchComponent GetScrollBarComponent()
    {
        foreach (var component in components_)
        {
            if (Array.IndexOf(scrollBarComponents_, component.id) != -1)
                return component;
        }
        return null;
    }

    public void OnScrollBg(TouchEvent e)
    {
        if (e.type != TouchEvent.TYPE_DOWN || GetScrollBarComponent() is not { option.args: { Length: >= 3 } list } bar)
            return;
        var (count, visible, cursorType) = (list[0], list[1], list[2]);
        if (visible >= count)
            return;
        var background = e.component;
        var (lines, isHorizontal) = (background.option.args[0], background.option.args[1] == 1);
        var way = isHorizontal ? e.x - background.x : e.y - background.y;
        var size = isHorizontal ? background.width : background.height;
        // Centres the view on the press: with 100 rows, 10 visible and a press at 120 of 200,
        // first is 60 - 5 = 55. The clamp ends at 90.
        var first = Math.Max(Math.Min(count * way / size - visible / 2, count - visible), 0);

        if (cursorType != -1)
        {
            var type = cursorType & ~0xFFFF;
            var cursor = GetCurrentValue(bar, type, true);
            if (cursor < lines * first || cursor >= lines * (visible + first))
            {
                // Keeps the cursor's place within its row: with 3 lines and first 55, cursor 7
                // becomes 165 + 1 = 166.
                cursor = Math.Min(lines * first, count * lines - 1) + cursor % lines;
                SetCurrentValue(bar, type, Math.Min(cursor, count * lines - 1));
            }
        }
        SetCurrentValue(bar, bar.value & ~0xFFFF, first);
        TouchDown(bar.id);
    }

    static void SetCurrentValue(TouchComponent c, int type, int value)
    {
        // The top form gets the value only if the component does not take it.
        if (c.component == null || !c.component.DoSetTouchValue(type, value))
            FormManagerBase.GetInstance()?.GetTopForm()?.DoSetTouchValue(type, value);
    }
}
