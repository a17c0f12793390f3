using System.Collections.Concurrent;

namespace vanto.nexa.util;

/// <summary>Answers which version of the drawing engine runs below, for code that knows several.</summary>
public static partial class NexaUtil
{
    /// <summary>Every "from version ... on" in the framework is met by this one, up to 6000.</summary>
    public const string Version = "2021.3.45f1";

    // Loader threads ask as well.
    static readonly ConcurrentDictionary<string, bool> checkNexaVersionCache_ = [];

    public static bool CheckNexaVersion(string version) =>
        checkNexaVersionCache_.TryGetValue(version, out var known) ? known
        : checkNexaVersionCache_[version] = IsAtLeast(Version, version);

    /// <summary>Compares number by number, as far as both versions go.</summary>
    internal static bool IsAtLeast(string running, string asked)
    {
        var (a, b) = (ToNumbers(running), ToNumbers(asked));
        for (var i = 0; i < Math.Min(a.Length, b.Length); i++)
        {
            if (a[i] != b[i])
                return a[i] > b[i];
        }
        return true;
    }

    static int[] ToNumbers(string version)
    {
        version = version.Trim();
        var end = 0;
        while (end < version.Length && version[end] is '.' or (>= '0' and <= '9'))
            end++;
        return [.. version[..end].Split('.', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
    }

    /// <summary>Memory of the script engine, which this build doesn't have.</summary>
    public static long GetScriptHeapSize() => 0;
    public static long GetScriptUsedSize() => 0;
}
