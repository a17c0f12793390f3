namespace vanto.nexa.system.lineup.ui;

/// <summary>Other games by the same publisher, shown in turn.</summary>
public partial class LineupManager
{
    protected static LineupManager instance_;

    public static LineupManager GetInstance() => instance_;

    public virtual void Init() { }
    public virtual void Load(byte[] data) { }
    public virtual byte[] Write() => [];
    public virtual void Start(int num) { }
    public bool CheckShowableLineup() => false;
}
