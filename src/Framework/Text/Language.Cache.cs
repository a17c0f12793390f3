namespace vanto.nexa.util;

// Texts are translated in every frame in which they are drawn, so results are kept while they are in use.
partial class Language
{
    /// <summary>Frames after which an unused result is dropped.</summary>
    const int TranslateCacheFrames = 20;

    /// <param name="Device">Controllers have a wording of their own.</param>
    /// <param name="Args">What was filled into the text, null for nothing.</param>
    readonly record struct TranslateKey(string Source, string Args, Canvas.InputDevices Device);

    sealed class TranslateCache
    {
        public string result_;

        /// <summary>Last use.</summary>
        public int frame_;
    }

    /// <summary>Any thread may translate. Guards <see cref="translateCacheTable_"/>.</summary>
    static readonly Lock lock_ = new();
    static readonly Dictionary<TranslateKey, TranslateCache> translateCacheTable_ = [];

    static TranslateKey GetKey(string source, string args) =>
        new(source, args, Canvas.GetInstance(false)?.lastInputDevice_ ?? Canvas.InputDevices.Unknown);

    /// <summary>Null when the text was not translated lately.</summary>
    public static string GetTranslateCache(string source, string args)
    {
        lock (lock_)
        {
            if (!translateCacheTable_.TryGetValue(GetKey(source, args), out var entry))
                return null;
            entry.frame_ = IApplication.TotalFrames;
            return entry.result_;
        }
    }

    public static void SetTranslateCache(string source, string args, string result)
    {
        lock (lock_)
            translateCacheTable_[GetKey(source, args)] = new TranslateCache { result_ = result, frame_ = IApplication.TotalFrames };
    }

    /// <summary>Once per frame.</summary>
    public static void RemoveExpiredTranslateCache(object sender, EventArgs e)
    {
        lock (lock_)
            foreach (var (key, entry) in translateCacheTable_)
                if (IApplication.TotalFrames - entry.frame_ >= TranslateCacheFrames)
                    translateCacheTable_.Remove(key);
    }

    /// <summary>Another number after each change. Layouts that somebody keeps are renewed by it.</summary>
    internal static int Version { get; private set; }

    /// <summary>Forgets everything that depends on the language.</summary>
    public static void ClearCache()
    {
        Version++;
        lock (lock_)
            translateCacheTable_.Clear();
        LanguageConfig.ClearCache();
    }
}
