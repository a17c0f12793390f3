using System.Numerics;

namespace vanto.nexa.ui;

// In a fill bracket, tiles whose corners meet get the very same corner on the target: scaled or turned maps show no seams.
partial class Graphics
{
    public readonly record struct GravityPoint(PointF Point, PointF To);

    readonly List<GravityPoint> gravityPoints_ = [];

    /// <summary>The corners asked for are those of a picture.</summary>
    bool callDrawBitmap_;
    bool beginFill_;
    int beginFillCount_;

    public void BeginFill()
    {
        if (beginFillCount_++ > 0)
            return;
        beginFill_ = true;
        ClearGravityPoints();
        BeginGLRender(true);
    }

    public void EndFill()
    {
        if (beginFillCount_ == 0 || --beginFillCount_ > 0)
            return;
        beginFill_ = false;
        EndGLRender(false);
    }

    public void ClearGravityPoints() => gravityPoints_.Clear();

    public GravityPoint? GetGravityPoint(float x, float y)
    {
        foreach (var p in gravityPoints_)
            if (Math.Abs(p.Point.X - x) <= 1 && Math.Abs(p.Point.Y - y) <= 1)
                return p;
        return null;
    }

    public void AddGravityPoint(float x, float y, float toX, float toY)
    {
        if (GetGravityPoint(x, y) == null)
            gravityPoints_.Add(new GravityPoint(new PointF(x, y, 0), new PointF(toX, toY, 0)));
    }

    void SnapToGravityPoint(float x, float y, ref Vector3 corner)
    {
        if (GetGravityPoint(x, y) is { } known)
            (corner.X, corner.Y) = (known.To.X, known.To.Y);
        else
            gravityPoints_.Add(new GravityPoint(new PointF(x, y, 0), new PointF(corner.X, corner.Y, 0)));
    }
}
