/*
 * Takes the calls of a save system with containers and blobs and answers as if it were empty: Read
 * gives null, Exists false and GetSize -1, the same answers that Storage gives for a missing file.
 * Writes are dropped without an error.
 */
namespace vanto.nexa.io;

/// <summary>Saves on a console, in named containers. There is none here: nothing is kept and nothing found.</summary>
public static class XGameSaveManager
{
    public const string DEFAULT_BLOB_NAME = "data";

    /// <summary>
    /// One empty array for all calls, so GetFiles gives no null and callers can loop over it.
    /// </summary>
    static readonly string[] files = [];

    public static void Initialize() { }
    public static void OnResume() { }
    public static void OnSuspend() { }
    public static void CheckUpdateProviderHandle() { }
    public static void CloseGameSaveHandles() { }

    public static void Write(string containerName, byte[] data) { }
    public static void Write(string containerName, string name, byte[] data) { }
    public static byte[] Read(string containerName, string name = DEFAULT_BLOB_NAME) => null;
    public static bool Exists(string containerName, string name = DEFAULT_BLOB_NAME) => false;
    public static int GetSize(string containerName, string name = DEFAULT_BLOB_NAME) => -1;
    public static void Delete(string containerName, string name = DEFAULT_BLOB_NAME) { }
    public static string[] GetFiles() => files;
}
