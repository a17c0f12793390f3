namespace vanto.nexa.ui;

/// <summary>Neighbouring sprites of one frame that lie at the same depth.</summary>
public partial class DepthInfo(Seb seb)
{
    public const int DLINE_X1 = 0;
    public const int DLINE_Y1 = 1;
    public const int DLINE_X2 = 2;
    public const int DLINE_Y2 = 3;
    public const int DLINE_SIZE = 4;

    public readonly Seb seb_ = seb;

    /// <summary>Already multiplied by <see cref="scale"/>.</summary>
    public int depth;

    /// <summary>The point on the ground that the depth belongs to.</summary>
    public int x, y;
    public int scale = 1;

    /// <summary>Index of the first sprite, and how many there are.</summary>
    public int start, length;
    public bool isDefaultDepth;

    /// <summary>x, y, width and height from the top, 16 bits each.</summary>
    public long bound;

    /// <summary>Lines on the ground, <see cref="DLINE_SIZE"/> numbers each.</summary>
    public int[] depthLines;

    public int GetLast() => start + length - 1;

    /// <param name="sp">A sprite whose texture rectangle holds two directions instead: u, v and w, h.</param>
    public void CreateDepthLines(int[] sp, int scale)
    {
        var (u, v, w, h, x, y) = (sp[2], sp[3], sp[4], sp[5], sp[6], sp[7]);
        var hasFirst = u != 0 || v != 0;
        var hasSecond = w != 0 || h != 0;
        var size = hasFirst && hasSecond ? 2 * DLINE_SIZE : DLINE_SIZE;
        if (depthLines?.Length != size)
            depthLines = new int[size];

        var line = 0;
        if (hasFirst)
            SetLine(ref line, x, y, x + u, y + v);
        if (hasSecond)
            SetLine(ref line, x, y, x + w, y + h);
        if (line == 0)
            SetLine(ref line, 0, 0, 0, 0);

        void SetLine(ref int at, int x1, int y1, int x2, int y2)
        {
            depthLines[at + DLINE_X1] = x1;
            depthLines[at + DLINE_Y1] = y1 * scale;
            depthLines[at + DLINE_X2] = x2;
            depthLines[at + DLINE_Y2] = y2 * scale;
            at += DLINE_SIZE;
        }
    }

    public void SetBoundingRect(int x, int y, int width, int height) =>
        bound = (long)(ushort)x << 48 | (long)(ushort)y << 32 | (long)(ushort)width << 16 | (ushort)height;

    /// <summary>{x, y, width, height} of the group drawn at (x, y), turned around together with its set.</summary>
    public int[] GetBoundingRect(int x, int y)
    {
        var (left, top, width, height) = ((int)(short)(bound >> 48), (int)(short)(bound >> 32), (int)(short)(bound >> 16), (int)(short)bound);
        if (seb_.IsFlipHorizontal)
            left = -(width / 2 * 2) - left;
        if (seb_.IsFlipVertical)
            top = -(height / 2 * 2) - top;
        return [left + x, top + y, width, height];
    }
}
