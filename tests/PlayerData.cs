using System.Runtime.CompilerServices;

namespace Larkmoor.Tests;

/// <summary>Keeps every test away from the records and preferences of whoever runs them.</summary>
static class PlayerData
{
    [ModuleInitializer]
    internal static void MoveAway()
    {
        var folder = Path.Combine(Path.GetTempPath(), "larkmoor-tests-" + Environment.ProcessId);
        Machine.DataFolder = folder;
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
        };
    }
}
