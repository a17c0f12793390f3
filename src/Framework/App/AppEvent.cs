namespace vanto.nexa.ui;

public enum AppEventType
{
    /// <summary>The window was minimised.</summary>
    Hidden,
    Sleep,
    /// <summary>A web page is about to open; the argument is its address.</summary>
    Browser,
    Exit,
    Resume,
}

/// <summary>Something that concerns every form.</summary>
public sealed class AppEvent(AppEventType type, object[] args)
{
    public AppEventType Type { get; } = type;
    public object[] Args { get; } = args ?? [];
}
