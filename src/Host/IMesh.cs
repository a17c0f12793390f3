using System.Numerics;

namespace Larkmoor.Host;

/// <summary>Triangles that the graphics card keeps until they are replaced.</summary>
public interface IMesh : IDisposable
{
    /// <param name="positions">Pixels of the target from its lower left corner, y up; z is the depth, see <see cref="IGpu.FarDepth"/>.</param>
    /// <param name="colors">One for each position, or none: all white.</param>
    /// <param name="indices">Three for each triangle. Positions that no index names are skipped.</param>
    void Set(ReadOnlySpan<Vector3> positions, ReadOnlySpan<Vector2> texcoords, ReadOnlySpan<Rgba> colors, ReadOnlySpan<int> indices);
}
