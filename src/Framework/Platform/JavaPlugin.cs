/*
 * Answers questions about the machine, on Android by calls into Java classes and elsewhere from
 * Machine or NexaUtil. The queries do their work inside UiThread.Run and cast the boxed result, so
 * the type that comes back must match exactly. Locale and time zone queries call Init themselves
 * if it hasn't run. Offsets of zones other than the machine's own come from a table that is built
 * on first need.
 */
namespace java.native;

/// <summary>Language, time zone and memory of the machine: from the Java runtime on a phone, else from our host.</summary>
public static partial class JavaPlugin
{
    static JavaClassRef Locale, TimeZone, Runtime;
    static bool init_;

    /// <summary>Milliseconds by zone name.</summary>
    static readonly Dictionary<string, int> utcOffsetTable_ = [];

    public static void Init()
    {
        // Off Android the three class references stay null, so each use must come after the check
        // of the platform.
        init_ = true;
        if (!Config.IsAndroidApp)
            return;
        Locale = JavaClassRef.Open("java.util.Locale");
        TimeZone = JavaClassRef.Open("java.util.TimeZone");
        Runtime = JavaClassRef.Open("java.lang.Runtime");
    }

    /// <summary>{language, country}, as in {"ja", "JP"}.</summary>
    public static string[] GetDefaultLocale() => (string[])UiThread.Run(() =>
    {
        if (!init_)
            Init();
        if (!Config.IsAndroidApp)
            return new[] { Machine.System.Locale.Language, Machine.System.Locale.Country };
        using var locale = (JavaObjectRef)Locale.CallStatic("getDefault", []);
        return new[] { (string)locale.Call("getLanguage", []), (string)locale.Call("getCountry", []) };
    });

    public static string GetDefaultTimeZone() => (string)UiThread.Run(() =>
    {
        if (!init_)
            Init();
        if (!Config.IsAndroidApp)
            return Machine.System.TimeZone;
        using var zone = (JavaObjectRef)TimeZone.CallStatic("getDefault", []);
        return zone.Call("getID", []);
    });

    /// <summary>
    /// Milliseconds between the zone and UTC. The machine's own zone counts as its clock shows it, summer time included;
    /// all others by their standard time, and unknown names as UTC.
    /// </summary>
    public static int GetUtcOffset(string timezone) => (int)UiThread.Run(() =>
    {
        if (!init_)
            Init();
        if (Config.IsAndroidApp)
        {
            using var zone = (JavaObjectRef)TimeZone.CallStatic("getTimeZone", [timezone]);
            // Java's raw offset leaves summer time out, for the machine's own zone too, and
            // getTimeZone takes unknown names as GMT.
            return zone.Call("getRawOffset", []);
        }
        if (timezone == Machine.System.TimeZone)
            return (int)Machine.System.UtcOffset.TotalMilliseconds;
        // Filled and read only inside UiThread.Run; the dictionary has no locking of its own.
        if (utcOffsetTable_.Count == 0)
            CreateUtcOffsetTable();
        return utcOffsetTable_.GetValueOrDefault(timezone);
    });

    /// <summary>
    /// Both sizes from NexaUtil are 0, so off Android a zero here doesn't mean that memory has run
    /// out.
    /// </summary>
    public static long FreeMemory() => GetMemory("freeMemory", NexaUtil.GetScriptHeapSize() - NexaUtil.GetScriptUsedSize());
    public static long TotalMemory() => GetMemory("totalMemory", NexaUtil.GetScriptHeapSize());

    static long GetMemory(string method, long otherwise) => (long)UiThread.Run(() =>
    {
        if (!Config.IsAndroidApp)
            return otherwise;
        using var runtime = (JavaObjectRef)Runtime.CallStatic("getRuntime", []);
        return runtime.Call(method, []);
    });

    static void CreateUtcOffsetTable()
    {
        var offset = 0;
        // A line with a sign sets the offset for the lines of names below it. An empty line would
        // throw at line[0].
        foreach (var line in utcOffsets.Split('\n'))
        {
            if (line[0] is '+' or '-')
            {
                var (hours, minutes) = (int.Parse(line.AsSpan(1, line.IndexOf(':') - 1)), int.Parse(line.AsSpan(line.IndexOf(':') + 1)));
                // The sign applies to hours and minutes together: "-3:30" gives -(3 * 60 + 30) *
                // 60,000 = -12,600,000. Parsing "-3" as the hours would yield -150 minutes instead
                // of -210.
                offset = (line[0] == '-' ? -1 : 1) * (hours * 60 + minutes) * 60_000;
                continue;
            }
            foreach (var name in line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                utcOffsetTable_.Add(name, offset);
        }
    }
}
