/*
 * Fills img, seb and sound with the objects that the pack's lists name, each at its number.
 * LoadStart numbers the lists, then sends each kind through LoadEach, which calls the matching
 * loader number by number in slices on the drawing thread. Once the pictures exist, their option
 * files are applied and those with an atlas number are moved there. A loader that fails logs the
 * error and gives null, so the slot keeps what it held. LoadStart can run again with another jar:
 * its objects then replace those of the first load, and loaded_ tells the loaders that this is the
 * case.
 */
namespace vanto.nexa.ui;

// Makes the objects that the lists name.
partial class ResourceManager
{
    /// <summary>
    /// These values are indexes into SOUND_EXT, and LoadSound relies on that: a name ending in
    /// "ogg" is found at 6, which is SOUND_OGG. Both must keep the same order.
    /// </summary>
    public const int SOUND_MLD = 0;
    public const int SOUND_MMF = 1;
    public const int SOUND_SPF = 2;
    public const int SOUND_MIDI = 3;
    public const int SOUND_WAVE = 4;
    public const int SOUND_JET = 5;
    public const int SOUND_OGG = 6;

    /// <summary>File endings by sound format. The game's own sounds are all of the last one.</summary>
    static readonly string[] SOUND_EXT = ["mld", "mmf", "spf", "mid", "wav", "jet", "ogg"];

    /// <summary>
    /// The jar made here is closed when loading ends; with the other overload closing it is left to
    /// the caller.
    /// </summary>
    public void LoadStart(byte[] data, int m3dVer)
    {
        using var jar = new JarInflater(data);
        LoadStart(jar, m3dVer);
    }

    public void LoadStart(JarInflater jar, int m3dVer)
    {
        // The pack is listed before anything is read, and just once however many jars it loads.
        // Dispose takes it out again.
        lock (all_)
            if (!all_.Contains(this))
                all_.Add(this);
        if (!loaded_)
        {
            // Done for the first jar only. Numbering again would work on lists that are numbered
            // already, and new arrays would drop the objects that a later jar is meant to overlay.
            for (var kind = 0; kind < list_.Length; kind++)
                list_[kind] = Number(list_[kind]);
            (img, seb, sound) = (new Image[list_[RES_IMAGE].Length], new Seb[list_[RES_SEB].Length], new SoundBase[list_[RES_SOUND].Length]);
        }
        loadCnt_ = 0;

        // A file that several sets name is read once.
        var sebs = new Dictionary<string, Seb>();
        // Null from a loader means "keep": a picture that the second jar lacks stays the one from
        // the first.
        LoadEach(RES_IMAGE, (id, text) => img[id] = LoadImage(jar, text) ?? img[id]);
        LoadEach(RES_SEB, (id, text) => seb[id] = LoadSeb(jar, text, sebs) ?? seb[id]);
        LoadEach(RES_SOUND, (id, text) => sound[id] = LoadSound(text) ?? sound[id]);

        // Has to wait for the whole picture list, because LoadOptimize is handed the full img
        // array.
        for (var id = 0; id < img.Length; id++)
            if (img[id] != null && Image.GetOptionFile(GetFileName(list_[RES_IMAGE][id])) is { } option && jar.Exist(option))
                img[id].LoadOptimize(jar.GetData(option), img);
        MoveToAtlas();
        // Set last, because LoadImage and LoadSeb read it: before this a missing file ends in a
        // logged error, afterwards it is passed over quietly.
        loaded_ = true;
    }

    void LoadEach(int kind, Action<int, string> load)
    {
        var texts = list_[kind];
        // StartAsyncTask counts up until it gets false, so a list of 3 is asked for 0, 1, 2 and 3,
        // and the call with 3 ends it.
        StartAsyncTask(YieldTime, id =>
        {
            if (id >= texts.Length)
                return false;
            // Counts before loading, so progress moves on even when a file fails. Gaps in the
            // numbers don't count.
            if (texts[id] != null)
                loadCnt_++;
            if (CheckFileEffective(texts[id]))
                load(id, texts[id]);
            return true;
        });
    }

    Image LoadImage(JarInflater jar, string text)
    {
        var options = ImageOptions.Read(GetFileName(text));
        var file = options.File;
        // Another pack than the first one need not hold everything that is named from elsewhere.
        if (loaded_ && !options.IsLoose && !jar.Exist(file))
            return null;
        try
        {
            var image = MakeImage(jar, options);
            image.Resource = this;
            image.SetStandardResolution(options.Width, options.Height);
            image.useBin_ = options.StaysEncoded;
            image.renderQueue_ = options.RenderQueue;
            // One that came with a page stays there.
            if (image.atlasRegion_ == null)
                image.imageAtlasId_ = options.Atlas;
            if ((recordNameBits_ & 1) != 0)
                image.SetName(file);
            return image;
        }
        catch (Exception e)
        {
            Log.Error("loadImageに失敗:" + file, e);
            return null;
        }
    }

    /// <summary>
    /// Tries the sources in a fixed order: the record that the pack was read from, a loose file in
    /// the jar's directory, a picture decoded beforehand, an atlas page, and last the bytes in the
    /// jar. Missing data or data without a picture throws, which LoadImage turns into null.
    /// </summary>
    Image MakeImage(JarInflater jar, ImageOptions options)
    {
        var (file, palette, format, filter) = (options.File, options.Palette, options.Format, options.Filter);
        if (rsId_ != -1)
            return new Image(rsId_, rcId_, file, palette, format, filter);
        if (options.IsLoose && !options.StaysEncoded)
            return new Image(jar.GetDirectory() + file, palette, format, filter);
        // Remove hands a decoded picture out once, so a second line with the same file goes on to
        // the bytes. A line with a palette skips this, as its palette is written into the encoded
        // data below.
        if (palette == null && decoded_.Remove(file, out var picture))
            return Image.Load(picture, format, filter);

        var data = jar.GetData(file) ?? throw new FileNotFoundException(file);
        var atlas = ImageAtlasManager.GetInstance();
        // The name with the pack's folder goes first, so that a page entry of this pack wins over
        // one with the bare file name.
        if (!options.StaysEncoded && atlas.loadAtlas_
            && ((string.IsNullOrEmpty(folderName_) ? null : atlas.LoadImageFromAtlas(folderName_ + "/" + file, data)) ?? atlas.LoadImageFromAtlas(file, data)) is { } part)
            return part;
        if (palette != null)
            data = Image.OverwritePaletteData(data, jar.GetData(palette));
        return options.StaysEncoded ? new Image(data, format, filter) : Image.Load(data, format, filter) ?? throw new IllegalFileException("No picture.");
    }

    Seb LoadSeb(JarInflater jar, string text, Dictionary<string, Seb> sebs)
    {
        // The text "a.seb,c16,u" gives the file "a.seb", a cache size of 16 and Reverse(true,
        // false).
        var parts = StringUtil.Split(GetFileName(text), ",");
        var file = parts[0];
        // Later options win, and only their first letter counts.
        var options = parts.Skip(1).Where(option => option.Length > 0).ToLookup(option => option[0], option => option[1..]);
        var cacheSize = options['c'].Any() ? JInteger.ParseInt(options['c'].Last()) : 0;
        if (loaded_ && !jar.Exist(file))
            return null;
        try
        {
            // The first line with a file reads it; later lines build their own Seb from that one,
            // so each number has an object of its own. The dictionary lasts for one LoadStart.
            var set = sebs.TryGetValue(file, out var same) ? new Seb(same) : LoadSeb(jar.GetData(file) ?? throw new FileNotFoundException(file));
            sebs.TryAdd(file, set);
            if ((recordNameBits_ & 2) != 0)
                set.SetName(file);
            set.Resource = this;
            set.Reverse(options.Contains('u'), options.Contains('v'));
            if (cacheSize > 0)
                set.SetCacheSize(cacheSize);
            return set;
        }
        catch (Exception e)
        {
            Log.Error("loadSebに失敗:" + file, e);
            return null;
        }
    }

    SoundBase LoadSound(string text)
    {
        // Endings are compared by exact characters, hence the lower case first. The sound is then
        // opened by its path under directory_, not read from the jar.
        var name = Config.ConvertExtension(text.ToLowerInvariant());
        var format = Array.FindIndex(SOUND_EXT, ending => name.EndsWith(ending, StringComparison.Ordinal));
        if (format < 0)
            return null;
        try
        {
            var made = LoadSound(directory_ + name, format);
            if ((recordNameBits_ & 4) != 0)
                made.SetName(name);
            return made;
        }
        catch (Exception e)
        {
            Log.Error("loadSoundに失敗:" + name, e);
            return null;
        }
    }

    void MoveToAtlas()
    {
        var atlas = ImageAtlasManager.GetInstance();
        if (!atlas.enable_)
            return;
        // Pictures without an atlas number (-1) or already on a page are left out. The rest go
        // over one atlas at a time, lowest number first.
        foreach (var group in img.Where(image => image != null && image.imageAtlasId_ != -1 && image.atlasRegion_ == null).GroupBy(image => image.imageAtlasId_).OrderBy(group => group.Key))
            UiThread.Run(() => atlas.ImageToAtlas(group.Key, -1, [.. group], null));
    }

    public static Image LoadImage(byte[] data, Image.Format format, Image.Filter filter) => Image.Load(data, format, filter);
    public static Image LoadImage(InputStream stream, Image.Format format, Image.Filter filter) => Image.Load(stream, format, filter);
    public static Seb LoadSeb(byte[] data) => new(data);
    public static Seb LoadSeb(InputStream stream) => new(stream);

    /// <param name="format">Only <see cref="SOUND_OGG"/> can be played.</param>
    public static SoundBase LoadSound(string file, int format) => format == SOUND_OGG ? SoundOGG.Load(Config.ConvertExtension(file)) : null;
    /// <summary>
    /// Throws whatever it is given, as does the stream overload; sounds load by file name only.
    /// </summary>
    public static SoundBase LoadSound(byte[] data, int format) => throw new Exception("loadSound:バイナリからのロードは対応していません。");
    public static SoundBase LoadSound(InputStream stream, int format) => throw new Exception("loadSound:ストリームからのロードは対応していません。");
}
