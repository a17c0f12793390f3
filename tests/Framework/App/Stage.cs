/*
 * Runs a form stack without the main loop. The constructor puts test parts into the static
 * Machine, Canvas and IApplication, pushes the given forms and lets the first frames pass; Frame
 * then does by hand what one turn of the loop needs. Drawing goes from the manager through View
 * back to the manager and on to the forms, where Probe notes each call. Because the state is
 * static, a test has to dispose its stage before another one is made.
 */
using vanto.nexa.surface;

namespace Larkmoor.Tests.Framework.App;

/// <summary>
/// A window of 240 × 280 with one surface, one local unit for each pixel, and a form stack that runs 20 frames a second
/// of hand-driven time.
/// </summary>
sealed class Stage : IDisposable
{
    sealed class App : IApplication
    {
        public override void OnUpdate() { }
        public override void OnDraw() { }
    }

    internal sealed class View : SurfaceBase
    {
        public readonly List<(int Type, int Id, int Dy, int Pinch)> Events = [];
        public int WheelMode;

        public override bool IsGameSurface() => true;
        public override void RotateClear() { }
        public override int GetMouseWheelMode() => WheelMode;
        public override void Draw(Graphics g) => FormManagerBase.GetInstance().Draw(g);

        // Events and areas are used again in the next frame: keep none.
        public override void OnTouchEvent(TouchEvent evt) => Events.Add((evt.type, evt.component.id, evt.dy, evt.pinch));
    }

    sealed class Surfaces(View view) : SurfaceManagerBase
    {
        public override void AdjustSurfaceLayout()
        {
            // The surface fills the window from its corner, so positions are the same in both.
            view.SetLocation(0, 0);
            view.SetSize(Machine.Window.Width, Machine.Window.Height);
        }
    }

    internal class Manager : FormManagerBase
    {
        public readonly List<string> Log = [];
        public bool EndsGame;

        public override void OnWaitFinished() => Log.Add("wait finished");

        /// <summary>
        /// Answers at once from EndsGame instead of showing a dialog, so no test waits for a
        /// player.
        /// </summary>
        public override bool DoTerminationDialog()
        {
            Log.Add("asked");
            return EndsGame;
        }
    }

    readonly MachineBefore before = new();
    readonly App app = new() { visible_ = true, totalFrames_ = 100 };

    public readonly HandClock Clock = new();
    public readonly Input Input = new();
    public readonly View Surface = new();
    public readonly Manager Forms = new() { tagFps_ = 20 };
    public readonly Canvas Canvas;

    public Stage(params FormBase[] forms)
    {
        Machine.Clock = Clock;
        Machine.Window = new HeadlessWindow { Width = 240, Height = 280 };
        Machine.Input = Input;
        IApplication.Init(app);
        Canvas = Canvas.GetInstance();
        // The inner braces add Surface to the list the manager already has; they do not assign a
        // new one.
        Canvas.surfaceManager_ = new Surfaces(Surface) { surfaceList_ = { Surface } };
        // The last form given ends up on top.
        foreach (var form in forms)
            Forms.Push(form);
        // The first frame opens the forms, and input counts again two frames later.
        Frames(4);
        // The logs of the probes are not cleared: they still hold init and the first updates, so a
        // test calls Take before it compares.
        Forms.Log.Clear();
        Surface.Events.Clear();
    }

    public void Frame()
    {
        // 1000 ms / 20 = 50 ms, so an update is due in each frame.
        Clock.Advance(50);
        // Keys set since the last frame are taken over before the forms run.
        Input.NextFrame();
        RawInput.Update();
        app.totalFrames_++;
        Forms.Execute();
        // Canvas comes after the forms, so a test can read a key from it right after this frame,
        // while the stack acts on Escape only in the next.
        Canvas.OnInputUpdate();
        Forms.OnDraw();
    }

    public void Frames(int count)
    {
        while (count-- > 0)
            Frame();
    }

    /// <summary>Where the mouse is, from the upper left corner.</summary>
    public void Mouse(int x, int y, bool isDown)
    {
        // Input counts y from the lower edge: with a height of 280, y = 30 becomes 250.
        Input.MoveMouse(x, 280 - y);
        Input.SetButton(0, isDown);
        Frame();
    }

    public void Dispose()
    {
        // Canvas outlives the stage, and keys left in it would be down in the next test.
        Canvas.ClearKeyBuffer();
        Canvas.surfaceManager_ = null;
        FormManagerBase.instance_ = null;
        IApplication.Init(null);
        before.Dispose();
    }
}

/// <summary>A form that notes what happens to it and does what the test tells it.</summary>
class Probe(string name = "form") : FormBase(4)
{
    public readonly List<string> Log = [];
    public bool IsMain;
    public Action Updating, Drawing;

    public override bool CheckMainWindow() => IsMain;

    public override bool Init() => Note("init");
    public override bool Finish() => Note("finish");

    public override bool Update()
    {
        // Noted before the action runs, so a form that pops itself there reads "update finish".
        Note("update");
        Updating?.Invoke();
        return true;
    }

    public override void Draw(Graphics g)
    {
        Note("draw");
        Drawing?.Invoke();
    }

    public override bool ProcessEvent(AppEvent evt)
    {
        Note(evt.Type.ToString());
        // The event is not taken, which is what lets an Escape go on to the question about ending
        // the game.
        return false;
    }

    bool Note(string what)
    {
        // Returning true lets Init and Finish report success in the same line.
        Log.Add(what);
        return true;
    }

    /// <summary>
    /// Each call gives only the notes since the last one, joined by spaces, as in "init update
    /// draw".
    /// </summary>
    public string Take()
    {
        var log = string.Join(' ', Log);
        Log.Clear();
        return log;
    }

    public override string ToString() => name;
}
