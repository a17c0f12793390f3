/*
 * Points Machine.DataFolder at a new temporary folder until Dispose, and runs RecordStore.Setup
 * after each change. The setting is static, so folders inside one another must be disposed in
 * reverse order.
 */
namespace Larkmoor.Tests.Framework.Storage;

/// <summary>An empty folder for records and preferences, in place of the player's.</summary>
sealed class PlayerFolder : IDisposable
{
    readonly string previous = Machine.DataFolder;

    public string Path { get; } = Directory.CreateTempSubdirectory("larkmoor-test-").FullName;

    public PlayerFolder()
    {
        Machine.DataFolder = Path;
        RecordStore.Setup();
    }

    /// <summary>
    /// The class name is written in full because the property Path hides it here.
    /// </summary>
    public string Record(string name) => System.IO.Path.Combine(Path, "rs", name);

    public void Dispose()
    {
        Machine.DataFolder = previous;
        RecordStore.Setup();
        Directory.Delete(Path, recursive: true);
    }
}
