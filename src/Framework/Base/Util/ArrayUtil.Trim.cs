/*
 * Finds the used part of a grid by moving each side inward past empty columns or rows, asking the
 * callback about one cell at a time.
 */
namespace vanto.nexa.util;

public static partial class ArrayUtil
{
    /// <summary>Whether a cell is empty and may be trimmed.</summary>
    public delegate bool CheckTrimMethod(int xi, int yi);

    /// <summary>The smallest box around all cells that are not empty; (-1, -1, 1, 1) when all are.</summary>
    public static Rect GetTrimArea(int width, int height, CheckTrimMethod method)
    {
        var (left, right, top, bottom) = (0, width - 1, 0, height - 1);
        while (left < width && IsEmptyColumn(left))
            left++;
        if (left >= width || height <= 0)
            return new Rect(-1, -1, 1, 1);
        // This and the next two loops need no bound: the cell that stopped left stops them too,
        // provided the callback answers consistently.
        while (IsEmptyColumn(right))
            right--;
        while (IsEmptyRow(top))
            top++;
        while (IsEmptyRow(bottom))
            bottom--;
        // Both ends are included, hence + 1: columns 2 to 4 give width 3.
        return new Rect(left, top, right - left + 1, bottom - top + 1);

        bool IsEmptyColumn(int xi)
        {
            for (var yi = 0; yi < height; yi++)
                if (!method(xi, yi))
                    return false;
            return true;
        }

        bool IsEmptyRow(int yi)
        {
            for (var xi = 0; xi < width; xi++)
                if (!method(xi, yi))
                    return false;
            return true;
        }
    }
}
