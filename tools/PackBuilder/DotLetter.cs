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
}
