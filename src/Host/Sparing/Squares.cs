using System.Numerics;
using System.Runtime.InteropServices;

namespace Larkmoor.Host;

/// <summary>
/// A picture in small squares, and what each of them is drawn with as one number. A square that gets the same number as the last
/// time looks the same, as long as nothing of the last picture shows through.
/// </summary>
/// <param name="side">Of a square, in pixels.</param>
sealed class Squares(int side)
{
    [Flags]
    enum State : byte
    {
        Drawn = 1,

        /// <summary>Something opaque lies over the last picture.</summary>
        Covered = 2,

        /// <summary>Depths were written since they were cleared, or the stencil.</summary>
        Deep = 4, Masked = 8,
    }

    static ulong unique = 1ul << 63;

    ulong[] now = [], shown = [];
    State[] states = [];
    int width, height, columns, rows;

    public bool IsEmpty => columns == 0;

    public void Resize(int newWidth, int newHeight)
    {
        if ((newWidth, newHeight) == (width, height))
            return;
        (width, height) = (newWidth, newHeight);
        (columns, rows) = ((width + side - 1) / side, (height + side - 1) / side);
        (now, shown, states) = (new ulong[columns * rows], new ulong[columns * rows], new State[columns * rows]);
    }

    /// <summary>A triangle is drawn over these pixels.</summary>
    /// <param name="hash">Tells it apart from others.</param>
    /// <param name="view">What it shows of another picture that is drawn too.</param>
    public void Add(in Area area, ulong hash, in DrawState how, in PictureView view)
    {
        var state = State.Drawn | (how.WritesDepth ? State.Deep : 0) | (how.WritesStencil ? State.Masked : 0);
        for (var row = area.Y / side; row <= (area.Y + area.Height - 1) / side; row++)
        {
            for (var column = area.X / side; column <= (area.X + area.Width - 1) / side; column++)
            {
                var i = row * columns + column;
                now[i] = Mix(now[i], view.IsEmpty ? hash : Mix(hash, view.Look(column * side, row * side, side)));
                states[i] |= state;
            }
        }
    }

    /// <summary>An opaque rectangle follows: what lies below no longer counts.</summary>
    public void Cover(in Area area)
    {
        var (right, top) = (area.X + area.Width, area.Y + area.Height);
        var (endColumn, endRow) = (right >= width ? columns : right / side, top >= height ? rows : top / side);
        for (var row = (area.Y + side - 1) / side; row < endRow; row++)
        {
            for (var i = row * columns + (area.X + side - 1) / side; i < row * columns + endColumn; i++)
            {
                states[i] |= State.Covered | State.Drawn;
                if ((states[i] & (State.Deep | State.Masked)) == 0)
                    now[i] = 0;
            }
        }
    }

    /// <summary>Depths are cleared, or the stencil. That means nothing where they are clear.</summary>
    public void Clear(bool depth, bool stencil)
    {
        var cleared = (depth ? State.Deep : 0) | (stencil ? State.Masked : 0);
        for (var i = 0; i < states.Length; i++)
        {
            if ((states[i] & cleared) == 0)
                continue;
            now[i] = Mix(now[i], (ulong)cleared);
            states[i] &= ~cleared;
        }
    }

    /// <summary>The picture is complete.</summary>
    /// <param name="changes">Gets the areas that differ from the last one. They never overlap.</param>
    public void Finish(List<Area> changes)
    {
        for (var row = 0; row < rows; row++)
        {
            var begin = -1;
            for (var column = 0; column <= columns; column++)
            {
                var hasChanged = column < columns && HasChanged(row * columns + column);
                if (hasChanged && begin < 0)
                    begin = column;
                if (hasChanged || begin < 0)
                    continue;
                AddChange(changes, new Area(begin * side, row * side, (column - begin) * side, side));
                begin = -1;
            }
        }
        (now, shown) = (shown, now);
        Array.Clear(now);
        Array.Clear(states);
    }

    bool HasChanged(int i)
    {
        if ((states[i] & State.Drawn) == 0)
            now[i] = shown[i];
        else if ((states[i] & State.Covered) == 0)
            now[i] = ++unique;
        return now[i] != shown[i];
    }

    /// <summary>Rows of the same place and width are one area.</summary>
    static void AddChange(List<Area> changes, in Area row)
    {
        for (var i = changes.Count - 1; i >= 0; i--)
        {
            var above = changes[i];
            if (above.X != row.X || above.Width != row.Width || above.Y + above.Height != row.Y)
                continue;
            changes[i] = above.Join(row);
            return;
        }
        changes.Add(row);
    }

    /// <summary>Somebody else has changed the picture.</summary>
    public void Forget()
    {
        for (var i = 0; i < shown.Length; i++)
            shown[i] = ++unique;
    }

    /// <summary>One number for what is shown between these pixels. Beyond the edges the picture may start again.</summary>
    public ulong Look(Vector2 least, Vector2 most, bool isRepeated)
    {
        var (left, right) = GetRange(least.X, most.X, width, columns, isRepeated);
        var (bottom, top) = GetRange(least.Y, most.Y, height, rows, isRepeated);
        var hash = 0ul;
        for (var row = bottom; row <= top; row++)
        {
            for (var column = left; column <= right; column++)
                hash = Mix(hash, shown[row * columns + column]);
        }
        return hash;
    }

    (int First, int Last) GetRange(float least, float most, int length, int count, bool isRepeated) =>
        isRepeated && (least < 0 || most > length) ? (0, count - 1) : (Math.Clamp((int)least / side, 0, count - 1), Math.Clamp((int)most / side, 0, count - 1));

    public static ulong Mix(ulong hash, ulong value) => (BitOperations.RotateLeft(hash, 23) ^ value) * 0x9E3779B97F4A7C15;

    public static ulong MixBits<T>(ulong hash, in T value) where T : unmanaged
    {
        foreach (var part in MemoryMarshal.Cast<T, uint>(new ReadOnlySpan<T>(in value)))
            hash = Mix(hash, part);
        return hash;
    }
}

/// <summary>What a triangle shows of a picture that is drawn as well: it changes with that one, but only where it does.</summary>
readonly struct PictureView
{
    readonly Squares? squares;
    readonly Vector2 origin, across, up;
    readonly bool isRepeated;

    /// <summary>Blended edges reach into the next pixel.</summary>
    const float Margin = 1;

    /// <param name="place">Corners of the triangle.</param>
    /// <param name="parts">Their texture coordinates.</param>
    public PictureView(ITexture picture, Squares squares, ReadOnlySpan<Vector3> place, ReadOnlySpan<Vector2> parts)
    {
        (this.squares, isRepeated) = (squares, picture.IsRepeated);
        var size = new Vector2(picture.Width, picture.Height);
        var (a, b, c) = (parts[0] * size, parts[1] * size, parts[2] * size);
        var (x1, y1, x2, y2) = (place[1].X - place[0].X, place[1].Y - place[0].Y, place[2].X - place[0].X, place[2].Y - place[0].Y);
        var whole = x1 * y2 - x2 * y1;
        across = ((b - a) * y2 - (c - a) * y1) / whole;
        up = ((c - a) * x1 - (b - a) * x2) / whole;
        origin = a - across * place[0].X - up * place[0].Y;
    }

    public bool IsEmpty => squares == null;

    /// <summary>One number for what a square of the target shows of the picture.</summary>
    public ulong Look(int x, int y, int side)
    {
        var a = origin + across * x + up * y;
        var (b, c, d) = (a + across * side, a + up * side, a + (across + up) * side);
        return squares!.Look(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)) - new Vector2(Margin),
            Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)) + new Vector2(Margin), isRepeated);
    }
}
