namespace Larkmoor.Host;

/// <summary>
/// The machine that the game runs on: the one place where framework and game reach the window, the clock, the
/// graphics card, the loudspeaker and the player's folders. <c>Program</c> or a test picks the real or the headless
/// side once, before anything else starts; nobody else asks which one it is.
/// </summary>
public static partial class Machine
{
    /// <summary>Wall clock and stopwatch. A headless run replaces it by one that is moved by hand.</summary>
    public static IClock Clock { get; set; } = new SystemClock();

    /// <summary>Until <see cref="Sdl.SdlWindow.Open"/> replaces it, a window that nobody sees.</summary>
    public static IWindow Window { get; set; } = new Headless.HeadlessWindow();

    /// <summary>Keyboard, mouse and fingers, one picture per frame.</summary>
    public static Input Input { get; set; } = new();

    public static IGpu Gpu { get; set; } = new Headless.HeadlessGpu();

    /// <summary>The loudspeaker. Without a sound device it stays silent, but clips still run and end.</summary>
    public static IAudio Audio { get; set; } = new SilentAudio();

    public static ISystem System { get; set; } = new Headless.HeadlessSystem();

    /// <summary>Writable folder of this player: records, preferences, logs.</summary>
    public static string DataFolder { get; set; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "larkmoor-links");

    /// <summary>Read-only folder that the content build fills: packs, sounds, fonts, the shared picture page.</summary>
    public static string ContentFolder { get; set; } = Path.Combine(AppContext.BaseDirectory, "Data");

    /// <summary>What was written behind the program's name.</summary>
    public static string[] Arguments { get; set; } = [];
}
