using static Larkmoor.ArtKit.Constraint;

namespace Larkmoor.ArtKit;

/// <summary>
/// A building, tree or vehicle made of solids, on a footprint of whole tiles. Written once, with its front towards the
/// lower left; all rotations and map cells come from it.
/// </summary>
public sealed partial class Model(int width, int depth)
{
    public int Width { get; } = width;
    public int Depth { get; } = depth;

    readonly List<Solid> solids = [];
    int group = 1;

    /// <summary>Begins a new thing: lines are drawn where one thing stands before another.</summary>
    public Model Next()
    {
        group++;
        return this;
    }

    Solid Add(Material material, V3 low, V3 high, params Constraint[] constraints)
    {
        var solid = new Solid(material, group) { Low = low, High = high };
        solid.Constraints.AddRange(constraints);
        solids.Add(solid);
        return solid;
    }

    Solid AddUpright(double x0, double y0, double z0, double x1, double y1, double z1, Material material, params Constraint[] more)
    {
        var solid = Add(material, new V3(x0, y0, z0), new V3(x1, y1, z1), Plane(-1, 0, 0, -x0), Plane(1, 0, 0, x1), Plane(0, -1, 0, -y0), Plane(0, 1, 0, y1));
        solid.Constraints.AddRange(more);
        return solid;
    }

    public Solid Box(double x0, double y0, double z0, double x1, double y1, double z1, Material material) =>
        AddUpright(x0, y0, z0, x1, y1, z1, material, Plane(0, 0, -1, -z0), Plane(0, 0, 1, z1));

    /// <summary>A roof whose ridge runs along x or y. <paramref name="hip"/> is how far the ends lean in; 0 makes a gable.</summary>
    public Solid Roof(double x0, double y0, double x1, double y1, double z, double rise, char ridge, double hip, Material material)
    {
        bool alongX = ridge == 'x';
        double half = alongX ? (y1 - y0) / 2 : (x1 - x0) / 2, steep = rise / half, end = hip > 0 ? rise / hip : 0;
        double kx = alongX ? end : steep, ky = alongX ? steep : end;
        var solid = Add(material, new V3(x0, y0, z), new V3(x1, y1, z + rise), Plane(0, 0, -1, -z));
        if (kx > 0)
            solid.Constraints.AddRange([Plane(-kx, 0, 1, z - kx * x0), Plane(kx, 0, 1, z + kx * x1)]);
        else
            solid.Constraints.AddRange([Plane(-1, 0, 0, -x0), Plane(1, 0, 0, x1)]);
        if (ky > 0)
            solid.Constraints.AddRange([Plane(0, -ky, 1, z - ky * y0), Plane(0, ky, 1, z + ky * y1)]);
        else
            solid.Constraints.AddRange([Plane(0, -1, 0, -y0), Plane(0, 1, 0, y1)]);
        return solid;
    }

    /// <summary>A sloped slab that falls towards one side: awnings, lean-to roofs, bonnets.</summary>
    public Solid Awning(double x0, double y0, double x1, double y1, double low, double high, double thick, Side falls, Material material)
    {
        double kx = falls == Side.Right ? (high - low) / (x1 - x0) : falls == Side.Left ? -(high - low) / (x1 - x0) : 0;
        double ky = falls == Side.Back ? (high - low) / (y1 - y0) : falls == Side.Front ? -(high - low) / (y1 - y0) : 0;
        double at = low + kx * (kx > 0 ? x1 : x0) + ky * (ky > 0 ? y1 : y0);
        var solid = AddUpright(x0, y0, low - thick, x1, y1, high, material, Plane(kx, ky, 1, at), Plane(-kx, -ky, -1, thick - at));
        solid.Low = solid.Low with { Z = low };
        return solid;
    }

    /// <summary>Radii in screen pixels; a second one stretches the ball along y.</summary>
    public Solid Ball(double x, double y, double z, double radius, double height, Material material, double radiusY = 0)
    {
        double r = radius * .7071, ry = radiusY > 0 ? radiusY * .7071 : r, h = height * .9;
        return Add(material, new V3(x - r, y - ry, z - h), new V3(x + r, y + ry, z + h), Quadric(new V3(x, y, z), new V3(1 / (r * r), 1 / (ry * ry), 1 / (h * h))));
    }

    /// <summary>A round ball: leaves, wool, clouds.</summary>
    public void Blob(double x, double y, double z, double r, double h, Ramp ramp, int lighter = 0, double ry = 0) =>
        Ball(x, y, z, r, h, Materials.Plain(ramp, lighter), ry).Round = true;

    public Solid Post(double x, double y, double radius, double z0, double z1, Material material, double radiusY = 0)
    {
        double r = radius * .7071, ry = radiusY > 0 ? radiusY * .7071 : r;
        return Add(material, new V3(x - r, y - ry, z0), new V3(x + r, y + ry, z1),
            Quadric(new V3(x, y, 0), new V3(1 / (r * r), 1 / (ry * ry), 0)), Plane(0, 0, -1, -z0), Plane(0, 0, 1, z1));
    }

    public Solid Cone(double x, double y, double radius, double z0, double z1, Material material)
    {
        double r = radius * .7071, h = z1 - z0;
        return Add(material, new V3(x - r, y - r, z0), new V3(x + r, y + r, z1),
            Quadric(new V3(x, y, z1), new V3(1 / (r * r), 1 / (r * r), -1 / (h * h)), 0), Plane(0, 0, -1, -z0), Plane(0, 0, 1, z1));
    }
}
