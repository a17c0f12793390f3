namespace vanto.nexa.util;

// What one frame draws, for the one who looks for a slow or missing picture.
partial class Log
{
    public readonly record struct MeshLog(string Image, float X, float Y, float Z);

    static readonly Dictionary<string, int> drawCallLog_ = [];
    static readonly List<MeshLog> meshLog_ = [];

    public static bool IsLoggingDrawCall, IsLoggingMesh;

    public static void StartLogDrawCall()
    {
        drawCallLog_.Clear();
        IsLoggingDrawCall = true;
    }

    public static void AddLogDrawCall(string name, int count)
    {
        if (name != null)
            drawCallLog_[name] = drawCallLog_.GetValueOrDefault(name) + count;
    }

    /// <summary>Calls by name. The next start empties this table.</summary>
    public static Dictionary<string, int> EndLogDrawCall()
    {
        IsLoggingDrawCall = false;
        return drawCallLog_;
    }

    public static void StartLogMesh()
    {
        meshLog_.Clear();
        IsLoggingMesh = true;
    }

    public static List<MeshLog> EndLogMesh()
    {
        IsLoggingMesh = false;
        return meshLog_;
    }
}
