namespace Larkmoor.Host;

/// <summary>
/// The game's one window, with the drawing context that belongs to it. All members belong to the thread that opened it.
/// </summary>
public interface IWindow : IDisposable
{
    /// <summary>Size in framebuffer pixels, never 0: a minimised window reports the size it had before.</summary>
    int Width { get; }
    int Height { get; }

    /// <summary>How much larger than normal the system shows things here: 1, 1.25, 2 ...</summary>
    float ContentScale { get; }

    bool IsFocused { get; }
    bool IsMinimised { get; }
    /// <summary>The player switches it too, with Alt and Return.</summary>
    bool IsFullScreen { get; set; }
    string Title { get; set; }

    /// <summary>The player asked to close the window. Whoever answers the request sets it back.</summary>
    bool CloseRequested { get; set; }

    /// <summary>The system is shutting down or ends the program: no time for questions.</summary>
    bool QuitRequested { get; set; }

    /// <summary>Takes what happened since the last call and hands it to <see cref="Machine.Input"/>.</summary>
    void Pump();

    /// <summary>Somebody sees the pictures and can answer a question that is drawn on them.</summary>
    bool HasPlayer { get; }

    /// <summary>Brings the window before all others.</summary>
    void Raise();

    /// <summary>Shows what was drawn. Does not wait for the screen.</summary>
    void Present();

    /// <summary>Address of an OpenGL function, 0 where there is none.</summary>
    nint GetProcAddress(string name);

    /// <summary>Game pads count from now on. Until then a resting pad can't disturb anybody.</summary>
    void UsePads();

    /// <summary>
    /// Typed text arrives from now on, and input methods show their candidates beside this area (in framebuffer
    /// pixels, y down). While it is off, an input method can't swallow the keys that steer the game.
    /// </summary>
    void StartTextInput(int x, int y, int width, int height);
    void StopTextInput();
}
