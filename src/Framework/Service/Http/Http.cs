namespace vanto.nexa.io;

/// <summary>
/// Requests to the game's servers, one at a time for each thread. Errors stay with the thread until its next request, so that a
/// screen can tell them later.
/// </summary>
public static class Http
{
    /// <summary>All is well.</summary>
    public const int HTTP_OK = 0;
    public const int HTTP_NOMYMENU = -1;

    /// <summary>It failed, and no server told why.</summary>
    public const int HTTP_NG = -98;
    public const int HTTP_PERMISSION = -99;

    /// <summary>Threads that are remembered.</summary>
    const int ThreadsMax = 20;

    sealed class HttpThread
    {
        public JThread thread_;
        public HttpObject http_;
        public bool connect_;
    }

    static readonly object lock_ = new();

    /// <summary>The last one used comes first.</summary>
    static readonly List<HttpThread> httpThreads_ = [];

    /// <summary>Old and new names of the servers, for <see cref="GetHttpsUrl"/>. A game that has moved its servers names them here.</summary>
    public static (string Old, string New)[] HTTP_TO_HTTPS { get; set; } = [];

    /// <summary>New requests may ask the player to try again.</summary>
    public static bool IsRetryEnable { get; set; }

    /// <inheritdoc cref="Connect(string, byte[], bool, bool)"/>
    public static byte[] Connect(string url, byte[] send, bool check) => Connect(url, send, check, false)[0];

    /// <summary>Waits for the answer: not for the thread that draws.</summary>
    /// <param name="send">Null asks for a page; else it is posted.</param>
    /// <param name="check">The answer begins with a line that tells whether all is well.</param>
    /// <param name="split">The answer consists of blocks with their lengths.</param>
    public static byte[][] Connect(string url, byte[] send, bool check, bool split)
    {
        var own = TakeThread();
        if (Config.DEBUG && IApplication.GetCurrentApp()?.CheckUiThread() == true)
            VantoPlugin.ShowToast("UIスレッドで通信が行われました。\niOS版ではフリーズします。\n" + url, 0);
        try
        {
            return own.http_.Connect(url, send, check, split);
        }
        finally
        {
            lock (lock_)
            {
                MoveToFront(own);
                own.connect_ = false;
            }
        }
    }

    static HttpThread TakeThread()
    {
        lock (lock_)
        {
            var thread = JThread.CurrentThread();
            var own = httpThreads_.Find(entry => entry.thread_ == thread) ?? new HttpThread { thread_ = thread };
            MoveToFront(own);
            if (httpThreads_.Count > ThreadsMax && httpThreads_.FindLastIndex(entry => entry != own && !entry.connect_) is >= 0 and var idle)
                httpThreads_.RemoveAt(idle);
            (own.http_, own.connect_) = (new HttpObject(IsRetryEnable), true);
            return own;
        }
    }

    static void MoveToFront(HttpThread entry)
    {
        httpThreads_.Remove(entry);
        httpThreads_.Insert(0, entry);
    }

    /// <summary>This thread's last request, or else the last one that has ended. Null: there was none.</summary>
    static HttpObject GetLast()
    {
        lock (lock_)
        {
            var thread = JThread.CurrentThread();
            var entry = httpThreads_.Find(entry => entry.thread_ == thread) ?? httpThreads_.Find(entry => !entry.connect_) ?? httpThreads_.FirstOrDefault();
            return entry?.http_;
        }
    }

    public static int GetErrorCode() => GetLast()?.GetErrorCode() ?? HTTP_OK;
    public static string GetErrorText() => GetLast()?.GetErrorText() ?? "";

    /// <summary>As the server wrote it.</summary>
    public static string GetErrorText2() => GetLast()?.GetErrorText2() ?? "";
    public static string GetErrorUrl() => GetLast()?.GetErrorUrl() ?? "";

    // The same, and then it is forgotten.
    public static int PopErrorCode() => GetLast()?.PopErrorCode() ?? HTTP_OK;
    public static string PopErrorText() => GetLast()?.PopErrorText() ?? "";
    public static string PopErrorUrl() => GetLast()?.PopErrorUrl() ?? "";

    public static string GetHttpsUrl(string url)
    {
        if (!Config.HTTPS)
            return url;
        foreach (var (old, other) in HTTP_TO_HTTPS)
            url = url.Replace(old, other);
        return url.Replace("http://", "https://");
    }

    public static void Interrupt()
    {
        lock (lock_)
        {
            foreach (var entry in httpThreads_)
            {
                if (entry.connect_)
                    entry.http_.Interrupt();
            }
        }
    }
}
