namespace vanto.nexa.io;

/// <summary>
/// Files in a folder of the player's. Names may come from outside (a server, a bundle), so none reaches beyond it.
/// </summary>
sealed class FolderStorage(string folder) : Storage
{
    string folder_ = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;

    public override byte[] Read(string name) => Access("Read", name, path => File.Exists(path) ? File.ReadAllBytes(path) : null);

    public override void Write(string name, byte[] data)
    {
        // Recorded input is played again: it must not touch the player's files.
        if (ActionReplay.Mode != ActionReplay.Modes.None)
            return;
        Access("Write", name, path =>
        {
            if (data == null && name.EndsWith('/'))
                Directory.CreateDirectory(path);
            else
                AtomicFile.Write(path, data ?? []);
            return true;
        });
    }

    public override bool Exists(string name) =>
        Access("Exists", name, path => name.EndsWith('/') ? Directory.Exists(path) : File.Exists(path));

    public override void Delete(string name) => Access("Delete", name, path =>
    {
        if (!name.EndsWith('/'))
        {
            if (File.Exists(path))
                File.Delete(path);
        }
        else if (Directory.Exists(path))
            Directory.Delete(path, recursive: true);
        return true;
    });

    public override int GetSize(string name) =>
        Access("GetSize", name, path => File.Exists(path) ? (int)new FileInfo(path).Length : -1);

    public override DateTime GetTime(string name) => Access("GetTime", name, File.GetLastWriteTimeUtc);

    public override void Move(string name, string newName)
    {
        if (ActionReplay.Mode == ActionReplay.Modes.None)
            Access("Move", name, path =>
            {
                File.Move(path, GetPath(Config.ConvertExtension(newName)));
                return true;
            });
    }

    public override string[] GetFiles()
    {
        try
        {
            if (!Directory.Exists(folder_))
                return [];
            var files = from path in Directory.EnumerateFiles(folder_, "*", SearchOption.AllDirectories)
                        where !AtomicFile.IsDraft(path)
                        select Path.GetRelativePath(folder_, path).Replace('\\', '/');
            return [.. files.Order(StringComparer.Ordinal)];
        }
        catch (UnauthorizedAccessException e)
        {
            throw new NotPermitException(NotPermitException.PermissionType.Storage, e.Message + "/GetFiles", e);
        }
    }

    public override void Close() => folder_ = null;

    T Access<T>(string operation, string name, Func<string, T> work)
    {
        var path = GetPath(Config.ConvertExtension(name));
        try
        {
            return work(path);
        }
        catch (UnauthorizedAccessException e)
        {
            throw new NotPermitException(NotPermitException.PermissionType.Storage, e.Message + "/" + operation + ":" + name, e);
        }
    }

    string GetPath(string name)
    {
        var path = Path.GetFullPath(folder_ + name);
        // A colon names a drive or a hidden stream on some systems.
        if (Path.IsPathRooted(name) || name.Contains(':') || path.Length <= folder_.Length || !path.StartsWith(folder_, StringComparison.Ordinal))
            throw new IOException($"\"{name}\" is no name for a file below {folder_}");
        return path;
    }
}
