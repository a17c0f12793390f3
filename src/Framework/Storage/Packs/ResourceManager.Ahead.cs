namespace vanto.nexa.ui;

// What a pack can do before its turn to load comes, while the thread that draws is busy.
partial class ResourceManager
{
    /// <summary>Pictures that are decoded but not made yet, by their file.</summary>
    readonly Dictionary<string, Picture> decoded_ = [];

    /// <summary>Reads the lists and decodes the pictures that no page holds. <see cref="LoadStart(JarInflater, int)"/> follows.</summary>
    public void LoadAhead(JarInflater jar)
    {
        LoadReady(jar);
        foreach (var line in list_[RES_IMAGE])
        {
            var file = ReadLine(line).Text;
            // Those with options wait for their turn.
            if (!file.Contains(',') && !decoded_.ContainsKey(file) && CheckFileEffective(file) && jar.GetData(GetFileName(file)) is { } data
                && !IsInAtlas(file, data) && Picture.Decode(data) is { } picture)
                decoded_[file] = picture;
        }
    }

    bool IsInAtlas(string file, byte[] data)
    {
        var atlas = ImageAtlasManager.GetInstance();
        return atlas.loadAtlas_ && (folderName_ is { Length: > 0 } folder && atlas.Holds(folder + "/" + file, data) || atlas.Holds(file, data));
    }
}
