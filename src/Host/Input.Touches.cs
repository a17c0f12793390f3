/*
 * Turns finger events into one list of touches per frame. TouchDown, TouchMove and TouchUp only
 * write into the ten slots of fingers; NextTouches, which NextFrame calls last, copies the used
 * slots into touches and works out movement, time and phase against what was shown before. The
 * index of a slot is the finger's number.
 */
using System.Diagnostics;

namespace Larkmoor.Host;

public sealed partial class Input
{
    struct Finger
    {
        public long Device;
        public bool Used, Shown, Lifted, Cancelled;
        public float X, Y, ShownX, ShownY;
        public long ShownAt;
    }

    readonly Finger[] fingers = new Finger[10];
    readonly Touch[] touches = new Touch[10];
    int touchCount;

    /// <summary>The fingers of this frame, in the order of their numbers. Valid until the next frame.</summary>
    public ReadOnlySpan<Touch> Touches => touches.AsSpan(0, touchCount);

    /// <param name="device">The number by which the system knows this finger.</param>
    public void TouchDown(long device, float x, float y)
    {
        for (var i = 0; i < fingers.Length; i++)
        {
            // The lowest free slot is taken. With all ten in use the press is dropped, and
            // FindFinger later ignores its moves.
            if (fingers[i].Used)
                continue;
            fingers[i] = new Finger { Device = device, Used = true, X = x, Y = y };
            return;
        }
    }

    public void TouchMove(long device, float x, float y)
    {
        var i = FindFinger(device);
        if (i < 0)
            return;
        fingers[i].X = x;
        fingers[i].Y = y;
    }

    public void TouchUp(long device, bool cancelled = false)
    {
        var i = FindFinger(device);
        if (i < 0)
            return;
        fingers[i].Lifted = true;
        fingers[i].Cancelled = cancelled;
    }

    /// <summary>
    /// A lifted finger no longer matches, so a new press with the same device number gets a slot of
    /// its own.
    /// </summary>
    int FindFinger(long device) =>
        Array.FindIndex(fingers, f => f.Used && !f.Lifted && f.Device == device);

    void NextTouches()
    {
        touchCount = 0;
        var now = Machine.Clock.Ticks;
        for (var i = 0; i < fingers.Length; i++)
        {
            ref var f = ref fingers[i];
            if (!f.Used)
                continue;

            ref var t = ref touches[touchCount++];
            t.Finger = i;
            t.X = f.X;
            t.Y = f.Y;
            t.DeltaX = f.Shown ? f.X - f.ShownX : 0;
            t.DeltaY = f.Shown ? f.Y - f.ShownY : 0;
            t.DeltaTime = f.Shown ? (float)(now - f.ShownAt) / Stopwatch.Frequency : 0;
            // Shown is asked before Lifted: a tap shorter than a frame is Began now and Ended in
            // the next frame.
            t.Phase = !f.Shown ? TouchPhase.Began
                : f.Lifted ? f.Cancelled ? TouchPhase.Cancelled : TouchPhase.Ended
                : t.DeltaX != 0 || t.DeltaY != 0 ? TouchPhase.Moved
                : TouchPhase.Stationary;

            // The slot is freed only once its end is reported.
            if (f.Shown && f.Lifted)
                f.Used = false;
            f.Shown = true;
            f.ShownX = f.X;
            f.ShownY = f.Y;
            f.ShownAt = now;
        }
    }
}
