using System.Reflection;

namespace vanto.nexa.ui;

// The lists of a pack: one object a line, as number, tab and text; a line without a number takes the smallest free one.
partial class ResourceManager
{
    // m3dVer says which 3D models a pack may hold. There are none.

    public void Load(byte[] data, int m3dVer)
    {
        using var jar = new JarInflater(data);
        Load(jar, m3dVer);
    }

    public void Load(JarInflater jar, int m3dVer)
    {
        LoadReady(jar);
        LoadStart(jar, m3dVer);
    }

    /// <summary>Loads a folder, or the pack of that name.</summary>
    public void Load(string directory, int m3dVer)
    {
        using var jar = new JarInflater(WithoutEnd(directory, '.') ?? directory);
        Load(jar, m3dVer);
    }

    /// <summary>Loads a record. Its pictures are read again whenever they are needed.</summary>
    public void Load(int rsId, int rcId, int m3dVer)
    {
        using var jar = new JarInflater(RecordStore.ReadRecord(rsId, rcId));
        (rsId_, rcId_) = (rsId, rcId);
        Load(jar, m3dVer);
    }

    /// <summary>Loads a pack that a module of the program brings along.</summary>
    public void Load(Assembly assembly, string name)
    {
        using var jar = new JarInflater(assembly, name);
        Load(jar, 3);
    }

    public void LoadReady(byte[] data)
    {
        using var jar = new JarInflater(data);
        LoadReady(jar);
    }

    /// <summary>Reads the lists. A loaded pack keeps its own.</summary>
    public void LoadReady(JarInflater jar)
    {
        if (loaded_)
            return;
        Dispose(false);
        if (jar.GetDirectory() is { } folder)
        {
            directory_ = Config.ROOT_FOLDER + folder;
            if (folderName_ == null)
                SetFolderName(folder);
        }
        for (var kind = 0; kind < listFile_.Length; kind++)
        {
            if (listFile_[kind].Length > 0 && ReadList(jar, listFile_[kind]) is { } lines)
                list_[kind] = Language.GetLanguagePackFolders() == null ? lines : AddBaseLines(lines, jar, listFile_[kind]);
            loadNum_ += list_[kind].Length;
        }
    }

    static string[] ReadList(JarInflater jar, string file) =>
        StringUtil.LoadStringArray(jar, file) is { } lines ? Array.ConvertAll(lines, line => line.Trim()) : null;

    /// <summary>A language's own list may name only what differs: the rest comes from the list that all languages share.</summary>
    static string[] AddBaseLines(string[] lines, JarInflater jar, string file)
    {
        try
        {
            Language.UseResourceLanguage = false;
            string[] baseLines;
            try
            {
                baseLines = ReadList(jar, file);
            }
            finally
            {
                Language.UseResourceLanguage = true;
            }
            var known = new HashSet<int>();
            foreach (var (id, _) in CountOn(lines))
                known.Add(id);
            return [.. lines, .. CountOn(baseLines ?? []).Where(line => !known.Contains(line.Id)).Select(line => line.Text)];
        }
        catch (Exception e)
        {
            Log.Info(file, e);
            return lines;
        }
    }

    /// <summary>Here a line without a number counts on from the line before it.</summary>
    static IEnumerable<(int Id, string Text)> CountOn(string[] lines)
    {
        var id = 0;
        foreach (var line in lines)
        {
            if (line.Length == 0)
                continue;
            if (ReadLine(line).Id is { } own)
                id = own;
            yield return (id++, line);
        }
    }

    static (int? Id, string Text) ReadLine(string line) =>
        StringUtil.Split(line, "\t") is [var id, var text, ..] ? (JInteger.ParseInt(id), text) : (null, line);

    /// <summary>The texts by their numbers. Of two lines with one number the later counts.</summary>
    internal static string[] Number(string[] lines)
    {
        var parts = Array.ConvertAll(lines, ReadLine);
        var texts = new string[Math.Max(lines.Length, 1 + parts.Max(part => part.Id) ?? 0)];
        var isTaken = new bool[texts.Length];
        foreach (var (id, text) in parts)
            if (id is { } number)
                (texts[number], isTaken[number]) = (text, true);
        var free = 0;
        foreach (var (id, text) in parts)
        {
            if (id != null)
                continue;
            while (isTaken[free])
                free++;
            texts[free++] = text;
        }
        return texts;
    }

    /// <summary>Takes the place of a list between <see cref="LoadReady(JarInflater)"/> and <see cref="LoadStart(JarInflater, int)"/>.</summary>
    public void SetLoadFileList(int type, string[] list)
    {
        loadNum_ -= list_[type].Length;
        list_[type] = Array.ConvertAll(list ?? [], line => line.Trim());
        loadNum_ += list_[type].Length;
    }

    /// <summary>Files of another pack are named by their way there; inside that pack they have their bare name.</summary>
    public string GetFileName(string file) => (IsElsewhere(file) ? file[(file.LastIndexOfAny(['\\', '/']) + 1)..] : file).Trim();

    static bool IsElsewhere(string file) => file.StartsWith("../", StringComparison.Ordinal) || file.StartsWith(@"..\", StringComparison.Ordinal);

    /// <summary>
    /// The first load fills what the pack holds itself. Further loads, with other packs, fill what it names from elsewhere.
    /// </summary>
    public bool CheckFileEffective(string file) => !string.IsNullOrEmpty(file) && IsElsewhere(file) == loaded_;
}
