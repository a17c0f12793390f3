/*
 * Picks the folder for records and moves them there when they still lie in the other place. Choose
 * works out a backed-up and a local folder, and Config.ICLOUD decides which is wanted. In one
 * language setting the backed-up name comes from a marker file or a search, and is written back
 * for the next start. A failed move yields the old folder, so callers must use the returned path.
 */
namespace vanto.nexa.ui;

/// <summary>
/// Where records lie on a phone that keeps them in one of two folders, and has kept them under other names before.
/// </summary>
public static class PhoneDataPath
{
    const string Marker = "ppName.inf";

    /// <param name="persistent">Folder that the system backs up.</param>
    /// <param name="cache">Folder for temporary files; the other place for records lies beside it.</param>
    public static string Choose(string persistent, string cache, string productName)
    {
        var backedUp = persistent + "/" + productName;
        if (Config.LANGUAGE == -1)
        {
            backedUp = FindFolder(persistent, ReadMarker(persistent, backedUp));
            WriteMarker(persistent, backedUp);
        }
        // "/x/Caches" becomes "/x/Application Support"; a path without "Caches" stays as it is.
        var local = cache.Replace("Caches", "Application Support");
        var (path, old) = Config.ICLOUD ? (backedUp, local) : (local, backedUp);
        // Moves only into a place without subfolders, so records already there are not mixed with
        // old ones.
        if (HasFolders(old) && !HasFolders(path))
            path = Move(old, path);
        Log.Info("[DataPath] " + path, null);
        return path;
    }

    /// <summary>
    /// Only subfolders count as records; loose files alone don't start a move or prevent one.
    /// </summary>
    static bool HasFolders(string path) => Directory.Exists(path) && Directory.GetDirectories(path).Length > 0;

    static string ReadMarker(string persistent, string otherwise)
    {
        var marker = Path.Combine(persistent, Marker);
        if (!File.Exists(marker))
        {
            Log.Info("persistent    None[" + Marker + "]", null);
            return otherwise;
        }
        try
        {
            // Only the last part of the stored text is used, so "a/b" leads to b directly under
            // the persistent folder, wherever that lies now.
            var path = persistent + "/" + Path.GetFileName(File.ReadAllText(marker));
            Log.Info("persistent    Load[" + path + "]", null);
            return path;
        }
        catch (IOException e)
        {
            Log.Info("保存セーブデータパスの適用に失敗しました。", e);
            return otherwise;
        }
    }

    /// <summary>Earlier versions named the folder differently: takes the one that is there.</summary>
    static string FindFolder(string persistent, string path)
    {
        if (Directory.Exists(path))
        {
            Log.Info("persistent    Already[" + path + "]", null);
            return path;
        }
        Log.Info("persistent    Not Found[" + path + "]", null);
        var folders = Directory.Exists(persistent) ? Directory.GetDirectories(persistent) : [];
        // Directory order isn't guaranteed; sorting makes the choice of the last folder
        // repeatable.
        Array.Sort(folders, StringComparer.Ordinal);
        var found = folders.LastOrDefault(folder => !folder.EndsWith("/Nexa")) ?? "";
        // Of two folders the last one not called Nexa is taken. A single one must end with the old
        // save name, otherwise the name is built from the PID. With none, or three and more, the
        // path asked for stays.
        return folders.Length switch
        {
            2 when found != "" => found,
            1 when found != "" && Config.OLD_SAVENAME != "" && found.EndsWith(Config.OLD_SAVENAME) => found,
            1 => persistent + "/gm" + Config.PID,
            _ => path,
        };
    }

    static void WriteMarker(string persistent, string path)
    {
        try
        {
            // Stores the bare folder name, which ReadMarker joins to the persistent folder again.
            AtomicFile.Write(Path.Combine(persistent, Marker), System.Text.Encoding.UTF8.GetBytes(Path.GetFileName(path)));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("新しいセーブデータパスの適用に失敗しました。", e);
        }
    }

    /// <summary>Moves the folders of records. When that fails they stay where they are, and so does the data path.</summary>
    static string Move(string old, string path)
    {
        // Copies that a failure has to take back; the old folder is untouched until all copying is
        // done.
        var made = new List<string>();
        try
        {
            foreach (var folder in Directory.GetDirectories(old))
            {
                var copy = Path.Combine(path, Path.GetFileName(folder));
                Directory.CreateDirectory(path);
                VantoPlugin.CopyDirectory(folder, copy);
                made.Add(copy);
            }
            foreach (var file in Directory.GetFiles(old))
            {
                // A file already at the target wins. Without this check File.Copy would throw and
                // undo the whole move.
                if (!File.Exists(Path.Combine(path, Path.GetFileName(file))))
                    File.Copy(file, Path.Combine(path, Path.GetFileName(file)));
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("移行に失敗しました。", e);
            foreach (var copy in made)
                Directory.Delete(copy, recursive: true);
            return old;
        }
        // Must stay after both loops: until here the old folder may hold the only copy.
        Directory.Delete(old, recursive: true);
        return path;
    }
}
