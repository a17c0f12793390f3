/*
 * Turns the movement of a held touch into one queued task per call. Drag tries grid steps first,
 * then table cells, then the plain offset. DragGrid keeps its progress in the point's dragBaseX
 * and dragBaseY and its limits in the area's option, where SetListBounds puts them.
 */
namespace vanto.nexa.surface;

// What a touch does that began on an area and moves on it: a plain drag, whole steps of a grid, or cells of a table.
partial class SurfaceBase
{
    void Drag(TouchComponent c, TouchPoint point, int x, int y)
    {
        if (c.option is { } option)
        {
            // While the finger is less than a whole step from its base, DragGrid returns false and
            // the movement goes on as cells or a plain offset.
            if ((option.dragGridW > 0 || option.dragGridH > 0) && DragGrid(c, option, point, x, y))
                return;
            if (option.dragCell is { } cells)
            {
                DragCell(c, cells, x, y);
                return;
            }
        }
        AddTask(TouchEvent.TYPE_DRAG, c, (int)(x - point.x), (int)(y - point.y));
    }

    bool DragGrid(TouchComponent c, TouchOption option, TouchPoint point, float x, float y)
    {
        // NaN means unset, so limits once worked out stay with the option.
        if (float.IsNaN(option.dragTop) && float.IsNaN(option.dragLeft) && c.value is not (-1 or 0))
            SetListBounds(c, option, point);

        // Comparisons with an unset bound are false.
        if (option.dragTop > y)
            y = option.dragTop;
        if (option.dragBottom < y)
            y = option.dragBottom;
        if (option.dragLeft > x)
            x = option.dragLeft;
        if (option.dragRight < x)
            x = option.dragRight;

        // The cast drops the fraction: with a grid of 40, a way of 95 gives 2 steps and -30 gives
        // none. The base then moves by 80, and the other 15 count towards the next step.
        var stepX = option.dragGridW > 0 ? (int)((x - point.dragBaseX) / option.dragGridW) : 0;
        var stepY = option.dragGridH > 0 ? (int)((y - point.dragBaseY) / option.dragGridH) : 0;
        if (stepX == 0 && stepY == 0)
            return false;
        AddTask(TouchEvent.TYPE_GRID_DRAG, c, stepX, stepY);
        point.dragBaseX += option.dragGridW * stepX;
        point.dragBaseY += option.dragGridH * stepY;
        return true;
    }

    /// <summary>Keeps the first shown item of a list between 0 and the last one that still fills the list.</summary>
    void SetListBounds(TouchComponent c, TouchOption option, TouchPoint point)
    {
        if (option.args is not { Length: >= 2 } args)
            return;
        var (count, visible) = (args[0], args[1]);
        var first = GetCurrentValue(c, c.value & 0x7FFF0000, false);
        if (option.dragGridH > 0)
        {
            // The spare pixel protects the last step from rounding. With base 300, grid 40, 10
            // items, 4 visible and first 3, the limits 179 and 421 allow 3 steps either way.
            option.dragTop = (int)(point.dragBaseY - option.dragGridH * first - 1);
            option.dragBottom = (int)(point.dragBaseY + option.dragGridH * (count - first - visible) + 1);
        }
        else
        {
            option.dragLeft = (int)(point.dragBaseX - option.dragGridW * first - 1);
            option.dragRight = (int)(point.dragBaseX + option.dragGridW * (count - first - visible) + 1);
        }
    }

    /// <summary>The value as the area's component knows it, else as the top form does.</summary>
    static int GetCurrentValue(TouchComponent c, int type, bool viaEntryPoint)
    {
        // An inactive value counts as no answer, and without a top form the result is 0.
        if (c.component != null && c.component.DoGetTouchValue(type, 0) is { Active: true } value)
            return value;
        if (FormManagerBase.GetInstance()?.GetTopForm() is not { } form)
            return 0;
        return viaEntryPoint ? form.DoGetTouchValue(type, 0) : form.GetTouchValue(type, 0);
    }

    void DragCell(TouchComponent c, int[] cells, int x, int y)
    {
        // Needs six entries: left, top, width, height, columns and rows; the thumb's start and
        // length may follow.
        var column = GetCell(x - cells[0], cells[2], cells[4]);
        var row = GetCell(y - cells[1], cells[3], cells[5]);
        if (cells.Length >= 8)
        {
            column = SkipThumb(column, cells[6], cells[7]);
            row = SkipThumb(row, cells[6], cells[7]);
        }
        AddTask(TouchEvent.TYPE_CELL_DRAG, c, Math.Max(Math.Min(column, cells[4] - 1), 0), Math.Max(Math.Min(row, cells[5] - 1), 0));
    }

    static int GetCell(int way, int size, int cells) => cells >= 2 ? (int)(way / ((float)size / cells)) : 0;

    /// <summary>
    /// The thumb's cells count as one: with start 3 and length 4, cells 3 to 6 give 3 and cell 7
    /// gives 4.
    /// </summary>
    static int SkipThumb(int cell, int start, int length) =>
        cell >= start + length ? cell - length + 1 : cell > start ? start : cell;
}
