/*
 * Gathers vertices and triangle indices in arrays that grow by doubling and are reused after
 * Clear, until CopyTo hands their filled part to a mesh. Triangles come in directly, through
 * AddVertex and then Add with the numbers it returned, or from another instance: BeginTaking once,
 * then Take for ranges of its indices. Entries beyond Vertices and Count are leftovers.
 */
using System.Numerics;

namespace Larkmoor.Host;

/// <summary>Triangles of many meshes, placed on their target, on the way to one mesh of the card.</summary>
sealed class Triangles
{
    public Vector3[] Positions = new Vector3[1024];
    public Vector2[] Texcoords = new Vector2[1024];
    public Rgba[] Colors = new Rgba[1024];
    public int[] Indices = new int[2048];
    public int Vertices, Count;
    /// <summary>
    /// Indexed by the vertex numbers of the instance taken from, so that a corner shared by several
    /// triangles is copied once.
    /// </summary>
    int[] copies = [];
    /// <summary>
    /// True until a vertex of another color comes; while it holds, CopyTo passes no colors.
    /// </summary>
    bool isWhite = true;

    public int AddVertex(Vector3 position, Vector2 texcoord, Rgba color)
    {
        if (Vertices == Positions.Length)
        {
            Array.Resize(ref Positions, 2 * Vertices);
            Array.Resize(ref Texcoords, 2 * Vertices);
            Array.Resize(ref Colors, 2 * Vertices);
        }
        (Positions[Vertices], Texcoords[Vertices], Colors[Vertices]) = (position, texcoord, color);
        isWhite &= color == Rgba.White;
        return Vertices++;
    }

    public void Add(int a, int b, int c)
    {
        if (Count + 3 > Indices.Length)
            Array.Resize(ref Indices, 2 * Indices.Length);
        (Indices[Count], Indices[Count + 1], Indices[Count + 2]) = (a, b, c);
        Count += 3;
    }

    /// <summary>Before <see cref="Take(Triangles, int, int, in Area)"/>, after the other one has got all its vertices.</summary>
    public void BeginTaking(Triangles from)
    {
        // As long as the other's capacity, not its count, so that a few more vertices there need
        // no new array.
        if (copies.Length < from.Vertices)
            copies = new int[from.Positions.Length];
        copies.AsSpan(0, from.Vertices).Clear();
    }

    /// <summary>Copies those that lie in the area.</summary>
    public void Take(Triangles from, int first, int count, in Area area)
    {
        // Both numbers count indices, not triangles, and first must be the start of a triple.
        for (var i = first; i < first + count; i += 3)
        {
            var (a, b, c) = (from.Indices[i], from.Indices[i + 1], from.Indices[i + 2]);
            if (!GetArea(from.Positions[a], from.Positions[b], from.Positions[c], area).IsEmpty)
                Add(Take(from, a), Take(from, b), Take(from, c));
        }
    }

    int Take(Triangles from, int vertex)
    {
        // Counted from 1: 0 is one that has not come yet.
        if (copies[vertex] == 0)
            copies[vertex] = 1 + AddVertex(from.Positions[vertex], from.Texcoords[vertex], from.Colors[vertex]);
        return copies[vertex] - 1;
    }

    public PictureView View(ITexture picture, Squares squares, int a, int b, int c) =>
        new(picture, squares, [Positions[a], Positions[b], Positions[c]], [Texcoords[a], Texcoords[b], Texcoords[c]]);

    /// <summary>
    /// Numbers in copies outlive this, so BeginTaking must run again before the next Take.
    /// </summary>
    public void Clear() => (Vertices, Count, isWhite) = (0, 0, true);

    public void CopyTo(IMesh mesh) =>
        mesh.Set(Positions.AsSpan(0, Vertices), Texcoords.AsSpan(0, Vertices), Colors.AsSpan(0, isWhite ? 0 : Vertices), Indices.AsSpan(0, Count));

    /// <summary>The pixels that a triangle may touch.</summary>
    public static Area GetArea(Vector3 a, Vector3 b, Vector3 c, in Area clip)
    {
        var (least, most) = (Vector3.Min(Vector3.Min(a, b), c), Vector3.Max(Vector3.Max(a, b), c));
        // Negated, so that a bound that is NaN also ends here: its comparisons are false.
        if (!(least.X < clip.X + clip.Width && least.Y < clip.Y + clip.Height && most.X > clip.X && most.Y > clip.Y))
            return default;
        // Rounded outwards after clipping: 2.3 to 5.1 becomes 2 to 6, four pixels wide.
        var (left, bottom) = ((int)MathF.Floor(Math.Max(least.X, clip.X)), (int)MathF.Floor(Math.Max(least.Y, clip.Y)));
        var (right, top) = ((int)MathF.Ceiling(Math.Min(most.X, clip.X + clip.Width)), (int)MathF.Ceiling(Math.Min(most.Y, clip.Y + clip.Height)));
        return new Area(left, bottom, right - left, top - bottom);
    }
}
