using System.Runtime.CompilerServices;

namespace Larkmoor.ArtKit;

/// <summary>What can be drawn, by the constant of the content registry.</summary>
public sealed class Catalog
{
    /// <param name="Source">The file that draws it. The builder keeps a built picture as long as this file and the kit stay the same.</param>
    public sealed record Entry(string Constant, Func<Pixmap> Draw, string Source);

    readonly Dictionary<string, Entry> pictures = [];
    public IReadOnlyDictionary<string, Entry> Pictures => pictures;

    readonly Dictionary<string, SpriteSource> sprites = [];
    public IReadOnlyDictionary<string, SpriteSource> Sprites => sprites;

    /// <summary>Registers the picture of an <c>…_IMG_…</c> row: the whole picture, or the sheet that sets are cut from.</summary>
    public void Picture(string constant, Func<Pixmap> draw, [CallerFilePath] string source = "")
    {
        if (!pictures.TryAdd(constant, new Entry(constant, draw, source)))
            throw new ArgumentException($"{constant} is drawn twice: in {pictures[constant].Source} and in {source}");
    }

    /// <summary>Registers a set whose cells don't simply follow each other; the others come from their registry rows.</summary>
    public void Set(string constant, SpriteSource source) => sprites.Add(constant, source);
}

/// <summary>Implemented by each drawing file of <c>content/pictures</c>; the builder finds all of them by itself.</summary>
public interface IDrawings
{
    void Register(Catalog catalog);
}
