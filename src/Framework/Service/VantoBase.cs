namespace vanto.nexa.system;

/// <summary>The game's link to the online service. It is never started: what is here does nothing.</summary>
public partial class VantoBase
{
    static readonly VantoBase instance_ = new();

    /// <summary>A save that waits for the end of the frame: 0 none, 1 the service's, 2 everything.</summary>
    public int reserveSave;
    public bool reserveSaveEnable;
    public bool isPlaying;
    public bool login_;

    public static VantoBase GetInstance() => instance_;

    public virtual void Update() { }
    public virtual void Finish() { }
    public virtual void Save() { }
    public virtual void SaveAll() { }
    public virtual void OnSaveGameBegin() { }
    public virtual void OnSaveGameEnd() { }
    public int GetAsyncConnectNum() => 0;
    public IDisposable ReadyConnection() => null;
    public static void ExecuteAsyncConnects() { }
    public void SetGameState(bool playing) => isPlaying = playing;
}
