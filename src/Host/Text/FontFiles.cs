/*
 * Finds font files by name, in a given folder or among those of the system, and a face that can
 * show a given letter. The list of system files and the faces loaded from them are built at first
 * use and then kept, so a font installed later is not found by name. FindFaceWith asks Skia's font
 * manager first and searches the loaded faces only when that has no match.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Larkmoor.Host;

/// <summary>The font files of the game and of the system.</summary>
static class FontFiles
{
    static readonly string[] extensions = [".ttf", ".otf", ".ttc"];

    /// <summary>
    /// Null is kept too, or a letter found nowhere would start the whole search each time.
    /// </summary>
    static readonly ConcurrentDictionary<int, SKTypeface?> faces = [];
    static readonly Lazy<string[]> systemFiles = new(ListSystemFiles);
    static readonly Lazy<SKTypeface[]> systemFaces = new(() =>
        [.. systemFiles.Value.Select(file => SKTypeface.FromFile(file)).OfType<SKTypeface>()]);

    public static string? Find(string folder, string name)
    {
        // The order decides between files of one name: .ttf wins over .otf.
        foreach (var extension in extensions)
            if (Path.Combine(folder, name + extension) is var file && File.Exists(file))
                return file;
        return null;
    }

    public static string? FindInSystem(string name) =>
        Array.Find(systemFiles.Value, file => Path.GetFileNameWithoutExtension(file.AsSpan()).Equals(name, StringComparison.OrdinalIgnoreCase));

    static string[] ListSystemFiles()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders =
        [
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
            Path.Combine(home, ".local/share/fonts"), Path.Combine(home, "Library/Fonts"),
            "/usr/share/fonts", "/usr/local/share/fonts", "/Library/Fonts", "/System/Library/Fonts",
        ];
        // A folder that may not be read would otherwise throw, and Lazy would repeat that
        // exception at each later use.
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        return
        [
            .. folders.Where(Directory.Exists).Distinct()
                .SelectMany(folder => Directory.EnumerateFiles(folder, "*", options))
                .Where(file => extensions.Contains(Path.GetExtension(file).ToLowerInvariant())),
        ];
    }

    public static bool Has(this SKTypeface face, int letter)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(letter);
    }

    /// <summary>Any font that has this letter.</summary>
    public static SKTypeface? FindFaceWith(int letter) => faces.GetOrAdd(letter, static letter =>
        SKFontManager.Default.MatchCharacter(letter) ?? Array.Find(systemFaces.Value, face => face.Has(letter)));
}
