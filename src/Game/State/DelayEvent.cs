namespace game;

/// <summary>The rest of a script that waits.</summary>
public partial class DelayEvent
{
    /// <summary>Shared with the event or table row it belongs to.</summary>
    public int[][] exeScript_;
    public int line_, wait_, hour_ = -1, rideChara_ = -1;
    public string args_ = "";
    public int[] argi_;
}
