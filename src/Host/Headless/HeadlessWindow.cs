namespace Larkmoor.Host.Headless;

/// <summary>A window that exists only as numbers. Tests set them as a player or a window manager would.</summary>
public sealed class HeadlessWindow : IWindow
{
    public int Width { get; set; } = 1280;
    public int Height { get; set; } = 720;
    public float ContentScale { get; set; } = 1;
    public bool IsFocused { get; set; } = true;
    public bool IsMinimised { get; set; }
    public bool IsFullScreen { get; set; }
    public string Title { get; set; } = "";
    public bool CloseRequested { get; set; }
    public bool QuitRequested { get; set; }

    /// <summary>Off, so that questions are answered by <see cref="HeadlessSystem.Answers"/>.</summary>
    public bool HasPlayer { get; set; }

    /// <summary>How many pictures were shown.</summary>
    public int Presented { get; private set; }

    public bool IsTextInputOn { get; private set; }

    /// <summary>Runs at each <see cref="Pump"/>: the script that plays the player.</summary>
    public Action? Script { get; set; }

    public void Pump() => Script?.Invoke();
    public void Present() => Presented++;
    public void Raise() => IsMinimised = false;
    public nint GetProcAddress(string name) => 0;
    public void UsePads() { }
    public void StartTextInput(int x, int y, int width, int height) => IsTextInputOn = true;
    public void StopTextInput() => IsTextInputOn = false;
    public void Dispose() { }
}
