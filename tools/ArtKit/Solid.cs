namespace Larkmoor.ArtKit;

/// <summary>Model units: +x runs down-right and +y up-right on the screen, 30 to a tile; z is height in pixels.</summary>
public readonly record struct V3(double X, double Y, double Z)
{
    public static V3 operator +(V3 a, V3 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static V3 operator -(V3 a, V3 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static V3 operator *(V3 a, double k) => new(a.X * k, a.Y * k, a.Z * k);
    public static double Dot(V3 a, V3 b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z;
    public double Length => Math.Sqrt(Dot(this, this));

    /// <summary>The direction in real proportions. Only light needs them: on the map, heights are drawn larger than widths.</summary>
    public V3 Unit()
    {
        var real = new V3(X / 1.4142, Y / 1.4142, Z / 1.1547);
        return real * (1 / real.Length);
    }
}

/// <summary>A half-space, or the inside of a ball, cylinder or cone. A solid is what lies inside all its constraints.</summary>
readonly struct Constraint
{
    readonly bool curved;
    readonly V3 vector, centre;
    readonly double limit;

    Constraint(bool curved, V3 vector, V3 centre, double limit) => (this.curved, this.vector, this.centre, this.limit) = (curved, vector, centre, limit);

    /// <summary>All points with normal · p &lt;= limit.</summary>
    public static Constraint Plane(double x, double y, double z, double limit) => new(false, new V3(x, y, z), default, limit);

    /// <summary>All points with x²·factors.X + y²·factors.Y + z²·factors.Z &lt;= limit, seen from the centre.</summary>
    public static Constraint Quadric(V3 centre, V3 factors, double limit = 1) => new(true, factors, centre, limit);

    /// <summary>Shortens the stretch of a ray to the part inside; false if nothing is left.</summary>
    public bool Cut(in V3 start, in V3 direction, ref double from, ref double to, ref V3 normal)
    {
        if (!curved)
        {
            double along = V3.Dot(vector, direction), rest = limit - V3.Dot(vector, start);
            if (Math.Abs(along) < 1e-9)
                return rest >= 0;
            double at = rest / along;
            if (along < 0)
                from = Math.Max(from, at);
            else if (at < to)
                (to, normal) = (at, vector);
            return from < to;
        }
        V3 p = start - centre, qd = Scale(direction), qp = Scale(p);
        double a = V3.Dot(qd, direction), b = V3.Dot(qp, direction), root = b * b - a * (V3.Dot(qp, p) - limit);
        if (root <= 0 || Math.Abs(a) < 1e-12)
            return false;
        root = Math.Sqrt(root);
        double near = (-b - root) / a, far = (-b + root) / a;
        // A negative factor means that the ray crosses both halves of a flat cone: the lower one is left at the smaller root.
        if (a > 0)
            from = Math.Max(from, near);
        if (far < to)
            (to, normal) = (far, Scale(p + direction * far));
        return from < to;
    }

    /// <summary>A half-space so many times as far from a point.</summary>
    public Constraint Grow(V3 from, double times)
    {
        double near = V3.Dot(vector, from);
        return curved ? throw new InvalidOperationException("only flat sides grow") : new(false, vector, default, near + (limit - near) * times);
    }

    V3 Scale(V3 v) => new(vector.X * v.X, vector.Y * v.Y, vector.Z * v.Z);
}

/// <summary>The sides of a model as it was written: the front looks down-left when the model is not turned.</summary>
public enum Side { Top, Front, Right, Back, Left }

/// <summary>Where light met a solid. Materials choose the ramp and may move the tone by one.</summary>
public struct Hit
{
    public double X, Y, Z;

    /// <summary>Column from the wall's left end, seen from outside, and height above its foot.</summary>
    public double U, V;
    public Side Side;
    public Ramp Ramp;
    public int Tone;
}

public delegate void Material(ref Hit hit);

/// <summary>One convex piece of a model.</summary>
public sealed class Solid
{
    internal Solid(Material material, int group) => (Material, Group) = (material, group);

    internal readonly List<Constraint> Constraints = [];
    internal readonly List<(Side Side, int U, int V, Layer Picture)> Stencils = [];
    internal readonly Material Material;
    internal readonly int Group;
    internal V3 Low, High;

    /// <summary>Foliage, stones, lanterns: no edge light, soft folds between neighbours of one group.</summary>
    public bool Round { get; set; }

    /// <summary>Nets and ropes: no outline, no shadow, no contact line.</summary>
    public bool Thin { get; set; }

    public bool NoShadow { get; set; }

    /// <summary>A sign: as large in small pictures as on the map, or nobody could read it.</summary>
    public bool Sign { get; set; }

    /// <summary>Cuts holes where it answers true; gets the place and the rotation that is drawn.</summary>
    public Func<V3, int, bool>? Hole { get; set; }

    /// <summary>Part of the light that follows the whole crown instead of this ball, and the crown's middle.</summary>
    public (V3 Centre, double Share) Crown { get; set; }

    /// <summary>Lays a stencil on a wall, its lower left corner at u, v.</summary>
    public Solid Put(Side side, int u, int v, string stencil)
    {
        string[] rows = Stencil.Rows(stencil);
        return Put(side, u, v, new Layer(rows.Max(row => row.Length), rows.Length).Art(0, 0, stencil));
    }

    public Solid Put(Side side, int u, int v, Layer picture)
    {
        Stencils.Add((side, u, v, picture));
        return this;
    }

    /// <summary>Signs are read from both sides: half of the rotations show the back.</summary>
    public Solid PutBoth(int u, int v, string stencil) => Put(Side.Front, u, v, stencil).Put(Side.Back, u, v, stencil);

    public Solid PutBoth(int u, int v, Layer picture) => Put(Side.Front, u, v, picture).Put(Side.Back, u, v, picture);

    /// <summary>So many times as large, hanging from the same height.</summary>
    internal Solid Grow(double times)
    {
        var top = new V3((Low.X + High.X) / 2, (Low.Y + High.Y) / 2, High.Z);
        var grown = new Solid(Material, Group) { Low = top + (Low - top) * times, High = top + (High - top) * times, Sign = true };
        grown.Constraints.AddRange(Constraints.Select(side => side.Grow(top, times)));
        grown.Stencils.AddRange(Stencils);
        return grown;
    }

    internal bool Cast(in V3 start, in V3 direction, out double to, out V3 normal)
    {
        double from = -1e9;
        to = 1e9;
        normal = default;
        foreach (ref readonly var constraint in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Constraints))
            if (!constraint.Cut(start, direction, ref from, ref to, ref normal))
                return false;
        return true;
    }

    /// <summary>Whether the solid stands between a point and the light.</summary>
    internal bool Blocks(in V3 start, in V3 light)
    {
        double enter = 0, leave = 1e9;
        if (!Slab(start.X, light.X, Low.X, High.X, ref enter, ref leave) || !Slab(start.Y, light.Y, Low.Y, High.Y, ref enter, ref leave)
            || !Slab(start.Z, light.Z, Low.Z, High.Z, ref enter, ref leave))
            return false;
        double from = -1e9, to = 1e9;
        V3 normal = default;
        foreach (ref readonly var constraint in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Constraints))
            if (!constraint.Cut(start, light, ref from, ref to, ref normal))
                return false;
        return to > .05 && to - Math.Max(from, 0) > .02;
    }

    static bool Slab(double start, double direction, double low, double high, ref double enter, ref double leave)
    {
        if (Math.Abs(direction) < 1e-9)
            return start >= low && start <= high;
        double a = (low - start) / direction, b = (high - start) / direction;
        enter = Math.Max(enter, Math.Min(a, b));
        leave = Math.Min(leave, Math.Max(a, b));
        return enter <= leave;
    }
}
