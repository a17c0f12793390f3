namespace Larkmoor.Host;

// One copy of the game at a time works on a player's folder: two would overwrite each other's saves.
public static partial class Machine
{
    const string ClaimFile = "in-use";

    // Linux and macOS have a number of their own for a file that somebody else has locked, Windows calls it a sharing violation.
    static readonly int fileIsLocked = OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsMacOS() ? 35 : 11;

    /// <summary>Open as long as this process lives. The system closes it also for one that was killed.</summary>
    static FileStream? claim;

    /// <summary>The folder belongs to another copy of the game: nothing in it may change.</summary>
    public static bool IsDataFolderTaken { get; private set; }

    /// <summary>Keeps the data folder for this process.</summary>
    /// <returns>False: another copy has it.</returns>
    public static bool ClaimDataFolder()
    {
        try
        {
            Directory.CreateDirectory(DataFolder);
            claim = OpenClaim();
        }
        catch (IOException e) when (e.HResult == fileIsLocked)
        {
            IsDataFolderTaken = true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Nobody can write here. The game finds out by itself, and tells the player in its window.
        }
        return !IsDataFolderTaken;
    }

    static FileStream OpenClaim()
    {
        var file = Path.Combine(DataFolder, ClaimFile);
        try
        {
            return new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (UnauthorizedAccessException)
        {
            // Another player's, or write-protected like a whole copied folder. Who can only read it can lock it too, though not on every
            // network drive.
            return new(file, FileMode.Open, FileAccess.Read, FileShare.None);
        }
    }
}
