namespace Larkmoor.Host;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>One finger in one frame. Positions in framebuffer pixels from the lower left corner, y up.</summary>
public struct Touch
{
    /// <summary>0 for the first finger on the glass, then 1, 2 ...; free numbers are used again.</summary>
    public int Finger;
    public float X, Y;
    /// <summary>Movement since the frame before.</summary>
    public float DeltaX, DeltaY;
    /// <summary>Seconds since this finger was last reported.</summary>
    public float DeltaTime;
    public TouchPhase Phase;
}

/// <summary>
/// What keyboard, mouse and fingers did, as one picture per frame. The window (or a test) reports events as they come;
/// <see cref="NextFrame"/> makes the next picture of them. A press and its release never share a picture, so that even
/// a click shorter than a frame is seen down in one frame and up in the next.
/// </summary>
public sealed partial class Input
{
    /// <summary>A pressed key, or typed text (then the key is 0).</summary>
    public readonly record struct Stroke(int Key, string Text, bool IsShift, bool IsControl);

    /// <summary>One key or button: how it really is, what happened since the last picture, what the picture shows.</summary>
    struct Switch
    {
        public bool Real, Pressed, Released;
        public bool Held, WentDown, WentUp;

        public void Set(bool down)
        {
            if (down == Real)
                return;
            Real = down;
            if (down)
                Pressed = true;
            else
                Released = true;
        }

        public void NextFrame()
        {
            var was = Held;
            Held = was ? Real && !Released : Real || Pressed;
            if (Held && !was)
                Pressed = Released = false;
            else if (!Held)
                Released = false;
            WentDown = Held && !was;
            WentUp = was && !Held;
        }
    }

    public const int MouseButtons = 3;

    readonly Switch[] keys = new Switch[Key.Count];
    readonly Switch[] buttons = new Switch[MouseButtons];

    public bool IsHeld(int key) => keys[key].Held;
    public bool WentDown(int key) => keys[key].WentDown;
    public bool WentUp(int key) => keys[key].WentUp;

    /// <summary>Any key or mouse button is held.</summary>
    public bool AnyHeld { get; private set; }

    /// <summary>Button 0 is the left one, 1 the right one, 2 the middle one.</summary>
    public bool IsButtonHeld(int button) => buttons[button].Held;
    public bool ButtonWentDown(int button) => buttons[button].WentDown;
    public bool ButtonWentUp(int button) => buttons[button].WentUp;

    /// <summary>
    /// Mouse position in framebuffer pixels from the lower left corner, y up. May lie outside the window. In the frame in
    /// which a button goes down or up it is the place where that happened, wherever a quick hand has gone since.
    /// </summary>
    public float MouseX { get; private set; }
    public float MouseY { get; private set; }

    /// <summary>Notches turned in this frame, away from the player positive. Fine wheels give fractions.</summary>
    public float Wheel { get; private set; }

    /// <summary>What the player typed in this frame, while text input is on.</summary>
    public string Text { get; private set; } = "";

    /// <summary>What an input method holds that is not yet decided, and where its caret stands. Empty: no composition.</summary>
    public string Composition { get; private set; } = "";
    public int CompositionCaret { get; private set; }

    /// <summary>
    /// Typed texts and pressed keys of this frame, in their order and with the repeats of held keys: what a text field
    /// needs. Valid until the next frame.
    /// </summary>
    public ReadOnlySpan<Stroke> Strokes => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(strokes);

    /// <summary>Counts the pictures.</summary>
    public int Frame { get; private set; }

    /// <summary>Where the mouse is now, and where each button last went down and up.</summary>
    (float X, float Y) mouse;
    readonly (float X, float Y)[] presses = new (float, float)[MouseButtons], releases = new (float, float)[MouseButtons];

    float wheel;
    string text = "";
    List<Stroke> strokes = [], nextStrokes = [];

    public void SetKey(int key, bool down) => keys[key].Set(down);
    public void SetButton(int button, bool down)
    {
        buttons[button].Set(down);
        (down ? presses : releases)[button] = mouse;
    }

    public void TurnWheel(float notches) => wheel += notches;

    public void Type(string typed)
    {
        text += typed;
        nextStrokes.Add(new Stroke(0, typed, false, false));
    }

    public void Press(int key, bool isShift, bool isControl) => nextStrokes.Add(new Stroke(key, "", isShift, isControl));

    public void MoveMouse(float x, float y) => mouse = (x, y);

    public void Compose(string composition, int caret)
    {
        Composition = composition;
        CompositionCaret = caret;
    }

    /// <summary>Lets go of everything: the window lost the keyboard, and with it the releases that follow.</summary>
    public void ReleaseAll()
    {
        for (var i = 0; i < keys.Length; i++)
            keys[i].Set(false);
        for (var i = 0; i < buttons.Length; i++)
            SetButton(i, false);
        Composition = "";
    }

    public void NextFrame()
    {
        AnyHeld = false;
        for (var i = 0; i < keys.Length; i++)
        {
            keys[i].NextFrame();
            AnyHeld |= keys[i].Held;
        }
        (MouseX, MouseY) = mouse;
        for (var i = 0; i < buttons.Length; i++)
        {
            buttons[i].NextFrame();
            AnyHeld |= buttons[i].Held;
            if (buttons[i].WentDown)
                (MouseX, MouseY) = presses[i];
            else if (buttons[i].WentUp)
                (MouseX, MouseY) = releases[i];
        }
        Wheel = wheel;
        wheel = 0;
        Text = text;
        text = "";
        (strokes, nextStrokes) = (nextStrokes, strokes);
        nextStrokes.Clear();
        Frame++;
        NextTouches();
    }
}
