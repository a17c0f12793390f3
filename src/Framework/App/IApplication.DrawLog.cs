/*
 * Turns what Log recorded about a frame's drawing into text and writes it back to the log at the
 * end of a repaint. One Describe lists a count per name, the other the places of single meshes.
 */
using System.Text;

namespace vanto.nexa.ui;

partial class IApplication
{
    /// <summary>Writes what the frame drew, when somebody asked for it.</summary>
    static void WriteDrawLogs()
    {
        if (Log.IsLoggingDrawCall)
            Log.Info(Describe(Log.EndLogDrawCall()), null);
        if (Log.IsLoggingMesh)
            Log.Info(Describe(Log.EndLogMesh()), null);
    }

    static string Describe(Dictionary<string, int> calls)
    {
        var text = new StringBuilder("========== DrawCallLog ==========\ncalls [").Append(calls.Values.Sum()).Append(']');
        // Ordinal order keeps the lines of two logs comparable. Counts below 100 line up, so 7 is
        // written as "[ 7]".
        foreach (var (name, count) in calls.OrderBy(c => c.Key, StringComparer.Ordinal))
            text.Append("\n[").Append(count.ToString().PadLeft(2)).Append("] ").Append(name);
        return text.ToString();
    }

    /// <summary>From back to front, neighbours with the same picture on one line.</summary>
    static string Describe(List<Log.MeshLog> meshes)
    {
        var text = new StringBuilder("========== Mesh ==========");
        Log.MeshLog? last = null;
        foreach (var mesh in meshes.OrderByDescending(m => m.Z))
        {
            // Before the first mesh last?.Z is null, so a heading comes first. Neighbours with
            // equal picture and depth add only their points: "[3] a (1,2)(5,6)".
            if (last?.Image != mesh.Image || last?.Z != mesh.Z)
                text.Append("\n[").Append(mesh.Z).Append("] ").Append(mesh.Image).Append(' ');
            text.Append('(').Append(mesh.X).Append(',').Append(mesh.Y).Append(')');
            last = mesh;
        }
        return text.ToString();
    }
}
