namespace vanto.nexa.ui;

/// <summary>
/// A loaded resource pack: its pictures, sprite sets and sounds, each by the number that the pack's lists give it. Numbers
/// may have gaps.
/// </summary>
public partial class ResourceManager
{
    public const int RES_IMAGE = 0;
    public const int RES_SEB = 1;
    public const int RES_SOUND = 2;

    // Lists without objects.
    public const int RES_FIGURE = 3;
    public const int RES_ACT_TABLE = 4;
    public const int RES_TEXTURE = 5;
    public const int RES_GROUP = 6;

    static readonly string[] LIST_FILE = ["img.inf", "seb.inf", "snd.inf", "fig.inf", "act.inf", "tex.inf", "grp.inf"];

    static readonly List<ResourceManager> all_ = [];

    public Image[] img;
    public Seb[] seb;
    public SoundBase[] sound;

    /// <summary>By kind. After loading, the text of each line by its number; null where a number has none.</summary>
    readonly string[][] list_ = new string[LIST_FILE.Length][];
    readonly string[] listFile_;

    /// <summary>Where sounds lie in the content folder, for a pack that is a folder.</summary>
    string directory_;
    string folderName_;

    /// <summary>The record that the pack was read from, or -1.</summary>
    int rsId_ = -1, rcId_ = -1;
    int loadNum_, loadCnt_;
    bool loaded_;
    int recordNameBits_ = 255;

    /// <summary>Every pack that is loaded or being loaded.</summary>
    public static ResourceManager[] All
    {
        get
        {
            lock (all_)
                return [.. all_];
        }
    }

    /// <summary>Pictures that take the place of the pack's own while sets are drawn.</summary>
    public Dictionary<int, Image> CustomImages { get; private set; }

    /// <summary>Names of the list files; where one is missing, the usual one counts.</summary>
    public ResourceManager(string images = null, string sebs = null, string sounds = null, string figures = null, string actions = null, string textures = null, string groups = null)
    {
        listFile_ = [images, sebs, sounds, figures, actions, textures, groups];
        for (var kind = 0; kind < listFile_.Length; kind++)
            if (listFile_[kind] == null)
                listFile_[kind] = LIST_FILE[kind];
            else if (listFile_[kind].Length > 0 && !listFile_[kind].Contains('.'))
                listFile_[kind] += ".inf";
        _init(false);
    }

    void _init(bool keepFileList)
    {
        (img, seb, sound) = ([], [], []);
        if (!keepFileList)
            Array.Fill(list_, []);
        loaded_ = false;
        loadNum_ = loadCnt_ = 0;
        CustomImages = [];
    }

    public void Dispose() => Dispose(false);

    public void Dispose(bool keepFileList)
    {
        var (images, sebs, sounds) = (img, seb, sound);
        // An empty pack needn't wait for the thread that draws.
        if (sounds.Length + sebs.Length + images.Length > 0)
        {
            StartAsyncTask(200, i => i < sounds.Length && Dispose(sounds[i]));
            StartAsyncTask(200, i => i < sebs.Length && Dispose(sebs[i]));
            StartAsyncTask(200, i => i < images.Length && Dispose(images[i]));
        }
        lock (all_)
            all_.Remove(this);
        _init(keepFileList);
    }

    // True: the number was one of the pack's, and more may follow.
    static bool Dispose(SoundBase sound) { sound?.Dispose(); return true; }
    static bool Dispose(Seb seb) { seb?.Dispose(); return true; }
    static bool Dispose(Image image) { image?.Dispose(); return true; }

    /// <summary>Whose names are kept, for messages: bit 0 pictures, 1 sprite sets, 2 sounds.</summary>
    public ResourceManager SetRecordNameBits(int bits)
    {
        recordNameBits_ = bits;
        return this;
    }

    public int GetRecordNameBits() => recordNameBits_;

    public int GetProgTotal() => loadNum_;
    public int GetProgNow() => loadCnt_;

    /// <summary>Percent.</summary>
    public int GetProgLevel() => loadNum_ == 0 ? 0 : loadCnt_ * 100 / loadNum_;

    /// <summary>Name of the pack's folder, by which atlas pages know its pictures.</summary>
    public string GetFolderName() => folderName_;

    public void SetFolderName(string name) => folderName_ = WithoutEnd(name, '.') ?? WithoutEnd(name, '/') ?? name;

    static string WithoutEnd(string name, char separator) => name?.LastIndexOf(separator) is >= 0 and var end ? name[..end] : null;
}
