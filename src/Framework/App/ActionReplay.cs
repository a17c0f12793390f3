namespace vanto.nexa.ui;

/// <summary>Records what the player does, and plays it again.</summary>
public static partial class ActionReplay
{
    public enum Modes
    {
        None,
        Record,
        Play,
    }

    public static Modes Mode { get; private set; }

    public static bool IsPlaying() => Mode == Modes.Play;
    public static void Create() { }
    public static void Init() { }
    public static void Start(FormBase form) { }
    public static void Restore() { }
}
