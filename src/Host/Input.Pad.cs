namespace Larkmoor.Host;

// Buttons of a game pad are keys like others; its sticks and triggers are axes.
public sealed partial class Input
{
    const int PadAxes = 24;
    readonly float[] padAxes = new float[PadAxes];

    /// <summary>
    /// 8 and 9 are the triggers, 12 to 15 the cross (left, up, right, down), 16 and 17 the left stick, 20 and 21 the
    /// right one. Right and down are positive.
    /// </summary>
    public float GetPadAxis(int axis) => padAxes[axis];
    public void SetPadAxis(int axis, float value) => padAxes[axis] = value;
}
