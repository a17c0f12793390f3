namespace vanto.nexa.ui;

/// <summary>Keeps saves from running in the middle of an update.</summary>
public abstract partial class SaveRecorderBase
{
    protected static SaveRecorderBase objectInstance_;

    /// <summary>The recorder of the process, or null.</summary>
    public static SaveRecorderBase objectInstance => objectInstance_;
    public static SaveRecorderBase GetInstance() => objectInstance_;

    protected SaveRecorderBase() => objectInstance_ = this;

    public abstract void Lock();

    /// <param name="forced">Releases every level, and runs what was asked for meanwhile.</param>
    public abstract void Unlock(bool forced);
}
