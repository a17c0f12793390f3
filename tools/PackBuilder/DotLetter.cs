using System.Numerics;

namespace Larkmoor.PackBuilder;

/// <summary>A letter in dots, in a box of <see cref="Rows"/> rows from the top of its line.</summary>
sealed class DotLetter(int advance)
{
    /// <summary>More than any line is high: some letters reach below it.</summary>
    public const int Rows = 14;

    readonly ushort[] rows = new ushort[Rows];

    /// <summary>Dots to the next letter.</summary>
    public int Advance { get; private set; } = advance;

    /// <summary>The lowest bit is the dot on the left.</summary>
    public ReadOnlySpan<ushort> Dots => rows;

    public void Set(int x, int y) => rows[y] |= (ushort)(1 << x);

    /// <summary>Takes away what is empty on both sides, and leaves a gap after the letter.</summary>
    public DotLetter Trim(int left, int right)
    {
        int all = 0;
        foreach (ushort row in rows)
            all |= row;
        if (all == 0)
            return this;
        int empty = BitOperations.TrailingZeroCount(all);
        for (int y = 0; y < Rows; y++)
            rows[y] = (ushort)(rows[y] >> empty << left);
        Advance = left + 32 - BitOperations.LeadingZeroCount((uint)all) - empty + right;
        return this;
    }

    public int Width => 32 - BitOperations.LeadingZeroCount((uint)rows.Aggregate(0, (all, row) => all | row));

    int Top => Array.FindIndex(rows, row => row != 0);

    /// <summary>For i and j, whose accent takes the place of the dot.</summary>
    public DotLetter WithoutDot()
    {
        var letter = new DotLetter(Advance);
        int gap = Array.IndexOf(rows, (ushort)0, Top);
        Array.Copy(rows, gap, letter.rows, gap, Rows - gap);
        return letter;
    }

    /// <summary>With a mark over it. Where the line has no room for that, the letter gets lower.</summary>
    public DotLetter Under(string[] mark)
    {
        var letter = Widen(mark[0].Length);
        for (int free = mark.Length + 1; letter.Top < free;)
            letter.TakeRow();
        letter.Put(mark, letter.Top - 1 - mark.Length);
        return letter;
    }

    /// <summary>With a mark that hangs from it.</summary>
    public DotLetter Over(string[] mark)
    {
        var letter = Widen(mark[0].Length);
        letter.Put(mark, Array.FindLastIndex(letter.rows, row => row != 0) + 1);
        return letter;
    }

    DotLetter Widen(int width)
    {
        int missing = Math.Max(0, width - Width);
        var letter = new DotLetter(Advance + missing);
        for (int y = 0; y < Rows; y++)
            letter.rows[y] = (ushort)(rows[y] << missing / 2);
        return letter;
    }

    /// <summary>Takes out a row that looks like the one above it, in turn from the upper and the lower half.</summary>
    void TakeRow()
    {
        int top = Top, bottom = Array.FindLastIndex(rows, row => row != 0), middle = (top + bottom) / 2;
        int[] twins = [.. Enumerable.Range(top + 1, bottom - top).Where(y => rows[y] == rows[y - 1])];
        int taken = twins.Length == 0 ? middle : twins.MaxBy(y => (y <= middle) == (top % 2 == 0) ? 1 : 0);
        for (int y = taken; y > top; y--)
            rows[y] = rows[y - 1];
        rows[top] = 0;
    }

    void Put(string[] mark, int top)
    {
        int left = (Math.Max(Width, mark[0].Length) - mark[0].Length + 1) / 2;
        for (int y = 0; y < mark.Length; y++)
            for (int x = 0; x < mark[y].Length; x++)
                if (mark[y][x] == '#')
                    Set(left + x, top + y);
    }
}
