using System.Diagnostics;

namespace vanto.nexa.ui;

/// <summary>
/// Drives the application: takes the player's input, updates, draws, shows the picture, and keeps the pace. Everything
/// runs on the thread that calls <see cref="Run"/>.
/// </summary>
public static class MainLoop
{
    /// <summary>How long the end of the program waits for a thread that still writes a record.</summary>
    const int SavingLimitMillis = 10_000;

    const int ModalFrameRate = 60;

    /// <summary>Frames per second. 0 or less: as many as the machine gives.</summary>
    public static int TargetFrameRate { get; set; } = 20;

    /// <summary>Number of the running frame, also of those that the application doesn't count.</summary>
    public static int Frame { get; private set; }

    public static bool IsQuitting { get; private set; }

    static IApplication app;
    static bool wasFocused, wasMinimised, wasFullScreen;
    static (int Width, int Height) size;
    static long frameBegin;

    /// <summary>Ends the loop after the running frame.</summary>
    public static void Quit() => IsQuitting = true;

    /// <summary>Runs the application until it quits.</summary>
    public static void Run(IApplication application)
    {
        Start(application);
        while (!IsQuitting)
        {
            Step();
            WaitForNextFrame();
        }
        Finish();
    }

    public static void Start(IApplication application)
    {
        app = application;
        IsQuitting = false;
        (wasFocused, wasMinimised, wasFullScreen) = (true, false, Machine.Window.IsFullScreen);
        size = (Machine.Window.Width, Machine.Window.Height);
        frameBegin = Machine.Clock.Ticks;
        app.Awake();
        app.Begin();
    }

    /// <summary>Goes on with another application, which draws the rest of this frame.</summary>
    public static void Replace(Func<IApplication> create)
    {
        app = create();
        app.Awake();
        app.Begin();
    }

    /// <summary>One frame. A repaint follows every update, also in a window that nobody sees: forms wait for it.</summary>
    public static void Step()
    {
        Frame++;
        Machine.Window.Pump();
        Machine.Input.NextFrame();
        try
        {
            TellWindowChanges();
            app.FrameUpdate();
            app.FrameLateUpdate();
            Offscreen.UpdateAll();
            Offscreen.RenderAll();
            app.PreRender();
            if (HasPointerChanged())
                app.OnGUI(isRepaint: false);
            app.OnGUI(isRepaint: true);
        }
        catch (Exception e)
        {
            // The application has handled what it could. One broken frame must not cost the player the game.
            Log.Info("Frame " + Frame, e);
        }
        Machine.Window.Present();
    }

    static void TellWindowChanges()
    {
        var window = Machine.Window;
        if (window.QuitRequested)
        {
            window.QuitRequested = false;
            app.Terminate();
            Quit();
        }
        if (window.IsMinimised != wasMinimised)
        {
            wasMinimised = window.IsMinimised;
            app.PauseChanged(wasMinimised);
        }
        if (window.IsFocused != wasFocused)
        {
            wasFocused = window.IsFocused;
            app.FocusChanged(wasFocused);
        }
        if ((window.Width, window.Height) != size)
        {
            size = (window.Width, window.Height);
            app.SizeChanged();
        }
        if (window.IsFullScreen != wasFullScreen)
        {
            wasFullScreen = window.IsFullScreen;
            app.OnFullScreen(wasFullScreen);
        }
        if (window.CloseRequested)
        {
            window.CloseRequested = false;
            window.Raise();
            app.CloseRequested();
        }
    }

    static bool HasPointerChanged()
    {
        var input = Machine.Input;
        if (input.ButtonWentDown(0) || input.ButtonWentUp(0) || input.IsButtonHeld(0))
            return true;
        foreach (ref readonly var touch in input.Touches)
        {
            if (touch.Phase != TouchPhase.Stationary)
                return true;
        }
        return false;
    }

    /// <summary>
    /// Holds the game while a question stands over its last picture: the window lives on, but nothing updates, and work
    /// for the UI thread waits.
    /// </summary>
    /// <param name="frame">Reads the input and draws. True once the player has answered.</param>
    public static void RunModal(Func<bool> frame)
    {
        // What was pressed before belongs to the game.
        Machine.Input.NextFrame();
        var isAnswered = false;
        while (!isAnswered)
        {
            var begin = Machine.Clock.Ticks;
            Machine.Window.Pump();
            Machine.Input.NextFrame();
            isAnswered = frame();
            Machine.Window.Present();
            var rest = begin + Stopwatch.Frequency / ModalFrameRate - Machine.Clock.Ticks;
            if (rest > 0 && !isAnswered)
                Machine.Clock.Sleep((int)(rest * 1000 / Stopwatch.Frequency));
        }
        // The answer was for the question alone, and nothing makes up for the time it took.
        Machine.Input.ReleaseAll();
        Machine.Input.NextFrame();
        frameBegin = Machine.Clock.Ticks;
    }

    /// <summary>
    /// Waits until the next frame is due, running meanwhile what other threads post. Frames are counted from when they
    /// were due, so that small delays don't add up.
    /// </summary>
    public static void WaitForNextFrame()
    {
        while (!IsQuitting)
        {
            // Asked anew each time: work that runs meanwhile may change the pace.
            var period = TargetFrameRate > 0 ? Stopwatch.Frequency / TargetFrameRate : 0;
            var now = Machine.Clock.Ticks;
            var rest = frameBegin + period - now;
            if (rest <= 0)
            {
                // More than a frame late: start afresh instead of hurrying after lost time.
                frameBegin = -rest > period ? now : frameBegin + period;
                return;
            }
            app.WaitForTasks(rest);
        }
    }

    public static void Finish()
    {
        JThread.abort_ = true;
        var limit = Environment.TickCount64 + SavingLimitMillis;
        // Who saves may need the UI thread for it.
        while (JThread.IsSaving && Environment.TickCount64 < limit)
        {
            app.ExecuteUIMethods();
            Thread.Sleep(1);
        }
        app.Quitting();
    }
}
