namespace vanto.nexa.math;

/// <summary>Whether something was hit, where, and how far along the tested line. Tests true when it was.</summary>
public struct Hit
{
    readonly bool assign_;

    public Hit(bool isHit) : this(float.NaN, float.NaN, float.NaN, isHit ? 1 : float.NaN) { }
    public Hit(float x, float y, float h, float deltaTime) : this(new PointF(x, y, h), deltaTime) { }
    public Hit(PointF cross, float deltaTime) => (CrossPoint, DeltaTime, assign_) = (cross, deltaTime, true);

    public PointF CrossPoint { get; set; }

    /// <summary>0 at the start of the tested line, 1 at its end or where the test does not tell, NaN without a hit.</summary>
    public float DeltaTime { get; set; }

    public readonly bool IsHit => assign_ && !float.IsNaN(DeltaTime);

    public static implicit operator Hit(bool isHit) => new(isHit);
    public static explicit operator bool(Hit hit) => hit.IsHit;
    public static bool operator true(Hit hit) => hit.IsHit;
    public static bool operator false(Hit hit) => !hit.IsHit;
    public static bool operator !(Hit hit) => !hit.IsHit;
}
