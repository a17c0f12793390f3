namespace vanto.nexa.io;

/// <summary>
/// Reads the files that ship with the game, each in the variant that suits display and language. Every read gives a new
/// array, which the caller may change.
/// </summary>
public static partial class AssetReader
{
    public const int DPI_LDPI = 0;
    public const int DPI_MDPI = 1;
    public const int DPI_HDPI = 2;
    public const int DPI_XHDPI = 3;

    static readonly string[] DPI_FOLDERS = ["drawable-ldpi", "drawable-mdpi", "drawable-hdpi", "drawable-xhdpi"];

    static readonly Lazy<int> dpi_ = new(() => GetDensityBucket(DisplayMetrics.Density));
    static long[] crcTable_;
    static bool encrypt_;

    /// <param name="crcTable">Kept, not used.</param>
    /// <param name="encrypt">The files of <see cref="IsScrambled"/> are stored under the record key.</param>
    public static void SetSecurity(long[] crcTable, bool encrypt) => (crcTable_, encrypt_) = (crcTable, encrypt);

    /// <summary>Whether the content build scrambles this file: the packs beside the folders.</summary>
    public static bool IsScrambled(string file) =>
        !file.Contains('/')
        && (file.EndsWith(".dat", StringComparison.OrdinalIgnoreCase) || file.EndsWith(".bytes", StringComparison.OrdinalIgnoreCase));

    public static bool Exist(string file) => Assets.Exist(Config.ConvertExtension(file).Trim());

    /// <summary>Null when there is no such file.</summary>
    public static byte[] GetData(string file)
    {
        var data = GetFirst(GetAccessFilesList(file));
        // Test data is packaged as the game wrote it.
        if (data != null && encrypt_ && IsScrambled(file) && !(Config.DEBUG && file == "save.bytes"))
            Encrypter.Decode(data);
        return data;
    }

    public static InputStream GetInputStream(string file) =>
        Exist(file) && GetData(file) is { } data ? new ByteArrayInputStream(data) : null;

    /// <summary>A loose file that takes the place of an entry of a pack.</summary>
    public static byte[] GetCustomResource(string customFolder, string file) =>
        GetFirst(GetAccessFilesList(file).Select(variant => (customFolder + "/" + variant).Replace('\\', '/')));

    static byte[] GetFirst(IEnumerable<string> variants)
    {
        var assets = Assets;
        foreach (var variant in variants)
            if (assets.Read(variant) is { } data)
                return data;
        return null;
    }

    /// <summary>
    /// Where to look for a file, best place first: folders of the display's density and above, then those below, then
    /// none; and within each the language folders before the file itself.
    /// </summary>
    public static string[] GetAccessFilesList(string file)
    {
        var parts = Config.ConvertExtension(file).Split('/', StringSplitOptions.TrimEntries);
        var name = parts[^1];
        var prefix = parts.Length == 1 ? "" : string.Join('/', parts, 0, parts.Length - 1) + "/";

        // Picture packs ask for thousands of names: plain loops.
        var folders = Language.UseResourceLanguage ? Language.GetLanguagePackFolders() ?? [] : [];
        var language = Language.GetFolder() + "/";
        var list = new string[(folders.Length + 2) * (DPI_FOLDERS.Length + 1)];
        var count = 0;
        for (var dpi = dpi_.Value; dpi < DPI_FOLDERS.Length; dpi++)
            Add(prefix + DPI_FOLDERS[dpi] + "/");
        for (var dpi = dpi_.Value - 1; dpi >= 0; dpi--)
            Add(prefix + DPI_FOLDERS[dpi] + "/");
        Add(prefix);
        return list;

        void Add(string density)
        {
            foreach (var folder in folders)
                list[count++] = density + folder + "/" + name;
            list[count++] = density + language + name;
            list[count++] = density + name;
        }
    }

    internal static int GetDensityBucket(float density) => (int)(density * 160 + 0.5f) switch
    {
        < 140 => DPI_LDPI,
        < 190 => DPI_MDPI,
        < 250 => DPI_HDPI,
        _ => DPI_XHDPI,
    };
}
