namespace vanto.nexa.math;

// Whole-number maths, and sorting of numbers and of table rows.
public partial class VantoMath
{
    /// <summary>x to the power of y; 1 when y is below 1.</summary>
    public static int Pow(int x, int y)
    {
        var result = 1;
        for (; y > 0; y--)
            result *= x;
        return result;
    }

    /// <summary>The whole part of the square root, but one more just below a square: 3 gives 2, 8 gives 3.</summary>
    public static long Sqrt(long c)
    {
        if (c == 0)
            return 0;
        var root = 1L;
        while (root * root < c)
            root++;
        for (var i = 0; i < 10; i++)
            root = (root + c / root) / 2;
        return root;
    }

    public static float Cbrt(float c)
    {
        var (root, last) = (1.0, 0.0);
        do
        {
            last = root;
            root = (2 * last + c / (last * last)) / 3;
        }
        while (Math.Abs(root - last) > 1e-11);
        return (float)root;
    }

    public static void Sort(int[] list) => Array.Sort(list);

    /// <summary>Sorts the rows in place by one column, upward.</summary>
    /// <returns>The same array, or a new one with the rows in reverse when <paramref name="upOrDown"/> is false.</returns>
    public static int[][] QSort(int[][] data, int target, bool upOrDown)
    {
        if (data.Length > 0)
            QuickSort(data, 0, data.Length - 1, target);
        return upOrDown ? data : Enumerable.Reverse(data).ToArray();
    }

    /// <summary>Sorts the rows i to j. Rows with equal numbers may change their order.</summary>
    public static void QuickSort(int[][] a, int i, int j, int target)
    {
        while (i != j)
        {
            var pivot = Pivot(a, i, j, target);
            if (pivot == -1)
                return;
            var upper = Partition(a, i, j, a[pivot][target], target);
            QuickSort(a, i, upper - 1, target);
            i = upper;
        }
    }

    /// <summary>The row with the larger of the first two different numbers, -1 when all are equal.</summary>
    public static int Pivot(int[][] a, int i, int j, int target)
    {
        for (var k = i + 1; k <= j; k++)
            if (a[k][target] != a[i][target])
                return a[i][target] < a[k][target] ? k : i;
        return -1;
    }

    /// <summary>Moves the rows below x to the front.</summary>
    /// <returns>Where the others begin.</returns>
    public static int Partition(int[][] a, int i, int j, int x, int target)
    {
        var (low, high) = (i, j);
        while (low <= high)
        {
            while (low <= j && a[low][target] < x)
                low++;
            while (high >= i && a[high][target] >= x)
                high--;
            if (high < low)
                break;
            (a[low], a[high]) = (a[high], a[low]);
            low++;
            high--;
        }
        return low;
    }
}
