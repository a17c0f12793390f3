namespace game;

/// <summary>Sums that simulation, guests, map and screens share. Main thread only: results and random numbers are shared.</summary>
public static partial class GameUtil
{
    public const int UP = 0;
    public const int DOWN = 1;
    public const int LEFT = 2;
    public const int RIGHT = 3;

    /// <summary>Steps on the screen, by direction; the last stands still.</summary>
    public static readonly int[][] DRAW_DIRECT = [[0, -1], [0, 1], [-1, 0], [1, 0], [0, 0]];

    // Offsets on the map (x, y). Walks and searches follow this order.
    /// <summary>The four neighbours of a tile, by the facing that leads there.</summary>
    public static readonly int[][] DIRECT = [[0, 1], [1, 0], [0, -1], [-1, 0]];

    /// <summary>A block of two by two, from its upper left tile.</summary>
    public static readonly int[][] BLOCK_4 = [[0, 0], [1, 0], [1, -1], [0, -1]];
    public static readonly int[][] DIRECT_RECT = Square(1);
    public static readonly int[][] DIRECT_RECT_NONCENTER = Array.FindAll(DIRECT_RECT, step => step is not [0, 0]);
    public static readonly int[][] DIRECT_RECT2 = Square(2);
    public static readonly int[][] DIRECT_PYRAMID = Array.FindAll(DIRECT_RECT2, step => Math.Abs(step[0]) + Math.Abs(step[1]) <= 2);

    /// <summary>The one source of chance in the simulation. Nothing that only looks good may draw from it.</summary>
    public static JRandom random = new();

    /// <summary>From the top row down, each row from the left.</summary>
    static int[][] Square(int radius)
    {
        var size = radius * 2 + 1;
        var steps = new int[size * size][];
        for (var i = 0; i < steps.Length; i++)
            steps[i] = [i % size - radius, radius - i / size];
        return steps;
    }

    /// <summary>Below <paramref name="n"/>; 0 gives any number from 0 up.</summary>
    public static int Random(int n) => Math.Abs(random.NextInt(n));

    public static int AddRand(int value, int rand_min, int rand_max, int ret_min, int ret_max)
    {
        var sum = value + rand_min + Random(rand_max - rand_min + 1);
        return sum < ret_min ? ret_min : sum > ret_max ? ret_max : sum;
    }

    /// <summary>Picks an index by its weight. Without any weight it is 0, and no number is drawn.</summary>
    public static int GetAryRateIndex2(int[] ary)
    {
        var sum = 0;
        foreach (var weight in ary)
            sum += weight;
        if (sum == 0)
            return 0;
        var rest = Random(sum);
        for (var i = 0; i < ary.Length; i++)
        {
            if (rest < ary[i])
                return i;
            rest -= ary[i];
        }
        return 0;
    }

    /// <param name="ary">Weights, each added to those before it.</param>
    public static int GetAryRateIndex(int[] ary)
    {
        var value = Random(ary[^1]);
        return Math.Max(0, Array.FindIndex(ary, sum => value < sum));
    }

    /// <summary>Picks cells of a grid that keep their distance from each other. When none is left, all are free again.</summary>
    /// <param name="existAddressList">Cells (x, y) to keep away from first, or null.</param>
    /// <returns>Row × width + column of each.</returns>
    public static Vector<int> Get_notOverLapPosList(Vector<int[]> existAddressList, int divNumW, int divNumH, int setNum, int dis)
    {
        var free = new int[divNumW * divNumH];
        Array.Fill(free, 1);
        if (existAddressList != null)
        {
            foreach (var address in existAddressList)
            {
                if (address[0] >= 0 && address[0] < divNumW && address[1] >= 0 && address[1] < divNumH)
                    Block(address[0], address[1]);
            }
        }

        var picks = new Vector<int>();
        for (var i = 0; i < setNum; i++)
        {
            if (Array.IndexOf(free, 1) < 0)
                Array.Fill(free, 1);
            var index = GetAryRateIndex2(free);
            picks.Add(index);
            Block(index % divNumW, index / divNumW);
        }
        return picks;

        void Block(int x, int y)
        {
            for (var row = Math.Max(y - dis, 0); row <= Math.Min(y + dis, divNumH - 1); row++)
            {
                for (var column = Math.Max(x - dis, 0); column <= Math.Min(x + dis, divNumW - 1); column++)
                    free[row * divNumW + column] = 0;
            }
        }
    }

    public static int Pow(int x, int y)
    {
        var result = 1;
        for (; y > 0; y--)
            result *= x;
        return result;
    }

    public static int Clamp(int val, int min, int max) => AppData.Clamp(val, min, max);
    public static long Clamp(long val, long min, long max) => AppData.Clamp(val, min, max);
    public static int ClampMin(int val, int min) => Math.Max(val, min);
    public static long ClampMin(long val, long min) => Math.Max(val, min);
    public static int ClampMax(int val, int max) => Math.Min(val, max);
    public static long ClampMax(long val, long max) => Math.Min(val, max);

    /// <returns>Index into <see cref="DRAW_DIRECT"/>, -1 for other keys.</returns>
    public static int ConvertKeyToGameKey(int input_key) => input_key switch
    {
        Canvas.KEY_UP => UP,
        Canvas.KEY_DOWN => DOWN,
        Canvas.KEY_LEFT => LEFT,
        Canvas.KEY_RIGHT => RIGHT,
        Canvas.KEY_SELECT => 4,
        _ => -1,
    };
}
