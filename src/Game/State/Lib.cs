namespace ext.util;

/// <summary>Small tools. <see cref="Sort"/> may run on any thread; everything else belongs to the main thread.</summary>
public static partial class Lib
{
    public const int YES = 0;
    public const int NO = 1;
    public const sbyte ERR_NUM = -1;

    public const int DIR_UP = 0;
    public const int DIR_RIGHT = 1;
    public const int DIR_DOWN = 2;
    public const int DIR_LEFT = 3;
    public const int DIR_EX_RIGHT_UP = 0;
    public const int DIR_EX_RIGHT_DOWN = 1;
    public const int DIR_EX_LEFT_DOWN = 2;
    public const int DIR_EX_LEFT_UP = 3;

    public static readonly int[][] DIR_LIST = [[0, -1], [1, 0], [0, 1], [-1, 0]];
    public static readonly int[] DIR_BITS = [1, 2, 4, 8];
    public static readonly string[] DIR_STR = ["UP", "RIGHT", "DOWN", "LEFT"];
    public static readonly int[][] DIR_EX_LIST = [[1, -1], [1, 1], [-1, 1], [-1, -1]];

    static readonly JRandom random_ = new();

    /// <summary>The key by which an item is sorted.</summary>
    public delegate double SortJudge(object obj);

    /// <summary>Sorts by exchange. Equal items change places with others on the way: their order is part of the result.</summary>
    /// <param name="upsort">The largest first.</param>
    public static List<T> Sort<T>(bool upsort, List<T> list, SortJudge judge)
    {
        for (var i = 0; i < list.Count - 1; i++)
        {
            for (var j = list.Count - 1; j > i; j--)
            {
                var order = judge(list[i]).CompareTo(judge(list[j]));
                if (upsort ? order < 0 : order > 0)
                    (list[i], list[j]) = (list[j], list[i]);
            }
        }
        return list;
    }

    public static int Random(int range) => range == 0 ? 0 : Math.Abs(random_.NextInt(range));
    public static T Random<T>(List<T> list) => list[Random(list.Count)];
    public static T Random<T>(Array ary) => (T)ary.GetValue(Random(ary.Length));

    public static int GetRand(int range) => random_.NextInt(range);
    public static int GetRand(int range1, int range2) =>
        range1 == range2 ? range1 : Math.Min(range1, range2) + GetRand(Math.Abs(range1 - range2) + 1);
    public static int GetRand(int[] range) => GetRand(range[0], range[1]);

    public static int[] GetRandTable(int max) => GetRandTable(0, max);

    /// <summary>All numbers from the smaller up to the larger one, without it, in any order.</summary>
    public static int[] GetRandTable(int min, int max)
    {
        if (min == max)
            return [min];
        int[] table = [.. Enumerable.Range(Math.Min(min, max), Math.Abs(max - min))];
        Shuffle(table);
        return table;
    }

    static void Shuffle(int[] table)
    {
        for (var i = 0; i < table.Length; i++)
            ArrayChange(table, i, Random(table.Length));
    }

    /// <summary>A share of the value, in percent between the two. It never shrinks to nothing.</summary>
    public static int GetRatioValue(int value, int minRatio, int maxRatio)
    {
        var share = value * GetRand(minRatio, maxRatio);
        return value != 0 && share is > -100 and < 100 ? Math.Sign(value) : share / 100;
    }

    public static sbyte GetDir(int x, int y) => (sbyte)Array.FindIndex(DIR_LIST, step => step[0] == x && step[1] == y);
    public static string GetDIRString(int dir) => DIR_STR[dir];

    public static void setCalendar(JCalendar cal, int year, int month, int day, int hour, int min, int sec) =>
        cal.Set(year, month, day, hour, min, sec);

    public static void ArrayChange(int[] list, int index1, int index2) => (list[index1], list[index2]) = (list[index2], list[index1]);
    public static void ArrayChange(Vector list, int index1, int index2) => ArrayUtil.Change(list, index1, index2);
    public static int[] GetCopyIntArray(int[] ary) => ArrayUtil.Copy(ary);

    /// <summary>The sprites of every frame; null where a layer has none.</summary>
    public static int[][][] GetCopySeb(Seb seb)
    {
        var frames = new int[seb.GetMaxFrame()][][];
        for (var frame = 0; frame < frames.Length; frame++)
            frames[frame] = [.. Enumerable.Range(0, seb.GetLayersNum()).Select(layer => ArrayUtil.Copy(seb.GetSprite(frame, layer)))];
        return frames;
    }

    /// <summary>The list exists and has this item.</summary>
    public static bool CheckLength(System.Collections.ICollection ary, int index) => ary != null && index >= 0 && index < ary.Count;
    public static bool CheckLength(Vector ary, int index) => ary != null && index >= 0 && index < ary.Size();
    public static bool CheckLength<T>(Vector<T> ary, int index) => ary != null && index >= 0 && index < ary.Size();
    public static bool CheckLength<T>(T[][] ary, int ix, int iy) => CheckLength(ary, iy) && CheckLength(ary[iy], ix);

    public static void Gc() => AppData.Gc();
    public static void GC() => AppData.Gc();
}
