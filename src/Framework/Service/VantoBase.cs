using vanto.nexa.system.appli;

namespace vanto.nexa.system;

/// <summary>
/// The game's link to the online service: one object, which the game derives and registers. Until then a stand-by object
/// takes its place and does nothing.
/// </summary>
public abstract partial class VantoBase
{
    // How much the start insists on a network: not at all, when there is one, always.
    public const int NETLEVEL_LOW = 0;
    public const int NETLEVEL_MIDDLE = 1;
    public const int NETLEVEL_HIGH = 2;

    // The two lists of counters: of all players together, and of this one.
    public const int ACCESSCOUNT_COMMON = 0;
    public const int ACCESSCOUNT_USER = 1;

    public const int MIGRATION_NONE = -1;
    public const int MIGRATION_START = 0;
    public const int MIGRATION_COMPLETE = 1;

    /// <summary>The newest list of the publisher's games, beside the saves.</summary>
    public const string APPLIST_FILE = "app/list.bin";
    /// <summary>The list that the game is shipped with.</summary>
    public const string APPLIST_RESOURCE = "applist.txt";

    // Preferences.
    public const string BACKUP_RESERVE_PREF = "BACKUP_RESERVE";
    public const string BACKUP_LASTTIME_PREF = "BACKUP_LASTTIME";
    public const string BACKUP_INTERVAL_PREF = "BACKUP_INTERVAL";
    public const string BACKUP_LASTDATE_PREF = "BACKUP_LASTDATE";
    public const string BACKUP_AUTO_PREF = "BACKUP_AUTO";
    /// <summary>1: the next start forgets the state that was saved.</summary>
    public const string PREF_RESET = "_vw_reset";

    /// <summary>Tries for each way of paying, with this pause between them.</summary>
    public static readonly int[] CONNECT_TRY = [1, 2, 3, 1];
    public const int CONNECT_TRY_SLEEP = 100;

    protected static VantoBase instance_;
    protected static VantoBase dummy_;
    protected static bool offlineMode_;
    /// <summary>Milliseconds since 1970. Kept with the state of the service.</summary>
    public static long lastCoinTime_;

    /// <summary>A save that waits for the end of the frame: 0 none, 1 the service's, 2 everything.</summary>
    public int reserveSave;
    /// <summary>Off: it goes on waiting.</summary>
    public bool reserveSaveEnable = true;

    // Where requests go. All end in "/"; null while no address is set.
    protected string host_;
    protected string publicHost_, developHost_;
    public string COMMON_SERVER;

    protected int appliVersion_, latestVersion_;
    // Ids are decimal texts, "" before the first login.
    protected string userId_ = "", friendId_ = "", netUserId_ = "";
    protected int pkgId_ = -1;
    /// <summary>Which servers know this player: 0 those for development, 1 those for players, -1 none yet.</summary>
    protected int accountType_ = -1;

    protected int networkLevel_;
    public bool login_;
    protected bool init_, start_;
    protected int startCount_;
    /// <summary>Bits 0 to 15 belong to the service, the others to the running game.</summary>
    protected int flag_;
    protected long reserved_;
    protected string[] arguments_ = [];
    protected int[] argumentsInt_ = [];
    /// <summary>The address for push messages that the service knows.</summary>
    protected string gcmId_;
    public bool isPlaying_;

    protected List<AccessCount> accessCounter_ = [], userCounter_ = [];
    protected readonly Dictionary<string, int> cgiLogLevel_ = [];

    /// <summary>Requests that wait for a connection, the oldest first. Locked while it is read or changed.</summary>
    protected readonly List<ConnectTask> connectTaskList_ = [];
    /// <summary>One delivery at a time. Taken before <see cref="connectsLock_"/>.</summary>
    protected readonly object ExecuteConnectTask_Lock = new();
    protected internal readonly List<ConnectObject> connects_ = [];
    protected internal readonly object connectsLock_ = new();

    protected GameAppli[] appList_ = [];
    protected int appListDate_;

    /// <summary>Percent done of the system's and of the game's part of the start.</summary>
    protected readonly int[] prgStart_ = [0, 0];
    protected List<StartProcess> processList_ = [];
    protected int processNow_;
    /// <summary>The game has added steps: progress goes by their weights.</summary>
    protected bool processProgressOn_;

    public static bool IsUpdateAppList { get; set; } = true;
    public static bool IsUpdateLineup { get; set; } = true;

    /// <summary>No login and no delivery.</summary>
    public static bool OfflineMode => offlineMode_;

    public static void SetOfflineMode(bool offline)
    {
        offlineMode_ = offline;
        IsUpdateAppList = IsUpdateLineup = !offline;
    }

    /// <summary>The game's object once there is one, never null.</summary>
    public static VantoBase GetInstance() => instance_ ?? (dummy_ ??= new VantoDummy());

    // What a game may add.
    protected virtual void OnInit() { }
    protected virtual void OnStart() { }
    protected virtual void OnStart(string processName) { }
    protected virtual void OnLoad(InputStream stream) { }
    protected virtual void OnWrite(OutputStream os) { }
    protected virtual void OnNewGame(bool take) { }
    protected virtual void OnLoadGame(InputStream stream) { }
    protected virtual void OnWriteGame(OutputStream os) { }
    public virtual void Finish() => start_ = false;

    /// <summary>Keeps the state of the service.</summary>
    public abstract void Save();
    /// <summary>Keeps the running game too.</summary>
    public abstract void SaveAll();
    public virtual bool HandleActivityResult(int requestCode, int resultCode, object data) => false;
    public virtual void OnSaveGameBegin() { }
    public virtual void OnSaveGameEnd() { }
    protected virtual string Proc_changeUrl(string url, string cgi) => url;
    protected virtual void OnPreConnection(ref string url, ref byte[] send) { }
    protected virtual void OnPostConnection(string url, byte[] send, byte[] recv) { }

    sealed class VantoDummy : VantoBase
    {
        public override void Save() { }
        public override void SaveAll() { }
    }
}
