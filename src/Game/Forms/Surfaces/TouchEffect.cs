namespace surface;

/// <summary>A short picture over a surface that answers a tap. Objects are used again: keep none.</summary>
public class TouchEffect
{
    public const int ID_BUTTON = 0;
    public const int ID_BUILDTAB = 1;
    public const int ID_HUMAN = 2;
    public const int ID_MAPCHIP = 3;
    public const int ID_BTMBAR = 4;

    const int LifeMillis = 400;

    public SurfaceBase surface_;

    /// <summary>Place in units of the surface, speed in units a second, and what the speed gains in a second.</summary>
    public float x_, y_, vx_, vy_, ax_, ay_;
    public long time_, lastFrameTime_;

    /// <summary>Of the touch area; 0 = none.</summary>
    public long key_;
    public int id_;

    /// <summary>
    /// Button: {picture, float[] {width, height, and the piece of the picture}}; guest: the guest; tile: int[] {tile x,
    /// tile y, facility row}.
    /// </summary>
    public object arg_;

    public void Init(SurfaceBase surface, int id, float x, float y, TouchComponent component) => Init(surface, id, x, y, component, null);

    public void Init(SurfaceBase surface, int id, float x, float y, TouchComponent component, object arg)
    {
        (surface_, id_, x_, y_, arg_) = (surface, id, x, y, arg);
        (vx_, vy_, ax_, ay_) = (0, 0, 0, 0);
        time_ = lastFrameTime_ = JSystem.CurrentTimeMillis();
        key_ = component?.GetKey() ?? 0;
    }

    /// <returns>True: it is over.</returns>
    public bool Frame()
    {
        var now = JSystem.CurrentTimeMillis();
        if (now - time_ >= LifeMillis)
            return true;
        var seconds = (now - lastFrameTime_) / 1000f;
        (x_, y_) = (x_ + vx_ * seconds, y_ + vy_ * seconds);
        (vx_, vy_) = (Accelerate(vx_, ax_ * seconds), Accelerate(vy_, ay_ * seconds));
        lastFrameTime_ = now;
        return false;
    }

    /// <summary>What is slowed down stands still in the end; it does not turn back.</summary>
    static float Accelerate(float v, float gain) => v * (v + gain) < 0 ? 0 : v + gain;

    public void Draw(Graphics g) { }
}
