namespace vanto.nexa.ui;

/// <summary>A web page over the running screen.</summary>
public partial class WebBox
{
    public static readonly List<KeyValuePair<int, WebBox>> WebList = [];

    public bool Fullscreen { get; set; } = true;

    public bool IsEngineView() => false;
    public bool IsDispose() => false;
    public void Back() { }
}
