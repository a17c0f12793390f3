namespace Larkmoor.Host;

public static partial class Machine
{
    /// <summary>Until <see cref="Sdl.SdlWindow.Open"/> replaces it, a window that nobody sees.</summary>
    public static IWindow Window { get; set; } = new Headless.HeadlessWindow();

    /// <summary>Keyboard, mouse and fingers, one picture per frame.</summary>
    public static Input Input { get; set; } = new();
}
