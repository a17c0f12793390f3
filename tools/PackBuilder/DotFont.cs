using System.Text;
using Larkmoor.ArtKit;

namespace Larkmoor.PackBuilder;

/// <summary>
/// The game's letters in dots: those of the M+ bitmap fonts, and a few of our own. The fonts are free for every use, but not
/// ours: so they come from a package. Latin letters are narrow there and all take the same room; here each takes its own.
/// </summary>
sealed class DotFont
{
    const string Fonts = "/usr/share/fonts/X11/misc/mplus_", Licence = "/usr/share/doc/xfonts-mplus/copyright";

    /// <summary>Latin letters that are too narrow in the fonts of even widths.</summary>
    const string Wide = "%&MWmw@";

    static readonly Encoding japanese = CodePagesEncodingProvider.Instance.GetEncoding(51932)!;

    readonly SortedDictionary<int, DotLetter> letters = [];
    readonly int height;

    DotFont(int height) => this.height = height;

    DotFont(int height, string narrow, string wide, string own, bool isJapanese) : this(height)
    {
        if (!isJapanese)
            AddJapanese();
        AddLatin(narrow, wide);
        Accents.Add(letters);
        AddHalfWidth();
        AddOwn(own);
        if (isJapanese)
            AddJapanese();
    }

    /// <summary>Null where the package is missing.</summary>
    /// <param name="folder">That of our own letters.</param>
    /// <param name="isJapanese">Signs that both scripts have look as in Japanese texts.</param>
    public static byte[]? Make(string folder, bool isJapanese)
    {
        if (!File.Exists(Licence))
            return null;
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        new DotFont(12, "f12r", "h12r", Path.Combine(folder, "12.txt"), isJapanese).Write(writer);
        new DotFont(10, "h10r", "h10r", Path.Combine(folder, "10.txt"), isJapanese).Write(writer);
        return file.ToArray();
    }

    /// <summary>Letters for low lines, in dots as large as those of the pictures.</summary>
    public static byte[] MakeSmall()
    {
        var font = new DotFont(8);
        font.letters[' '] = new DotLetter(Lettering.Blank);
        // A row for accents comes first.
        foreach (char letter in Lettering.Normal.Letters)
            font.Add(letter, ["", .. Lettering.Normal[letter]]);
        Accents.Add(font.letters);
        var file = new MemoryStream();
        font.Write(new BinaryWriter(file));
        return file.ToArray();
    }

    public static byte[] ReadLicence() => File.ReadAllBytes(Licence);

    int Ascent => height - 1;

    static PcfFont Open(string name) => new($"{Fonts}{name}.pcf.gz");

    void AddJapanese()
    {
        // The codec answers with this dot to everything that it doesn't know.
        const char Unknown = '・';
        const int Dot = 0x2126;
        var font = Open($"j{height}r");
        for (int row = 0x21; row < 0x75; row++)
            for (int cell = 0x21; cell < 0x7F; cell++)
                if (font.Get(row << 8 | cell, Ascent) is { } letter
                    && japanese.GetString([(byte)(row | 0x80), (byte)(cell | 0x80)]) is [var code] && (code != Unknown || (row << 8 | cell) == Dot))
                    letters[code] = letter;
    }

    void AddLatin(string narrow, string wide)
    {
        var (font, other) = (Open(narrow), Open(wide));
        for (int code = ' '; code < 0x100; code++)
        {
            if (code is > '~' and < 0xA0)
                continue;
            var source = Wide.Contains((char)code) || char.IsPunctuation((char)code) ? other : font;
            // The zero has a stroke through it, which makes an 8 of it.
            if (source.Get(code == '0' ? 'O' : code, Ascent) is { } letter)
                letters[code] = code is ' ' or 0xA0 ? new DotLetter(4) : char.IsAsciiDigit((char)code) ? letter : letter.Trim(0, IsStop(code) ? 2 : 1);
        }
    }

    static bool IsStop(int code) => code is '.' or ',' or ':' or ';' or '!' or '?';

    void AddHalfWidth()
    {
        var font = Open($"{(height == 12 ? 'f' : 'j')}{height}r-jisx0201");
        for (int code = 0xA1; code < 0xE0; code++)
            if (font.Get(code, Ascent) is { } letter)
                letters[code - 0xA1 + '｡'] = letter;
    }

    void AddOwn(string file)
    {
        foreach (string drawing in File.ReadAllText(file).ReplaceLineEndings("\n").Split("\n\n"))
        {
            string[] lines = drawing.TrimEnd().Split('\n');
            Add(lines[0][0], lines[1..]);
        }
    }

    void Add(char code, string[] rows)
    {
        var letter = letters[code] = new DotLetter(rows[^1].Length + 1);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                if (rows[y][x] == '#')
                    letter.Set(x, y);
    }

    /// <summary>Height of a line and number of letters; their codes in order; for each its way to the next, and its rows.</summary>
    void Write(BinaryWriter writer)
    {
        writer.Write(height);
        writer.Write(letters.Count);
        foreach (int code in letters.Keys)
            writer.Write(code);
        foreach (var letter in letters.Values)
        {
            writer.Write((ushort)letter.Advance);
            foreach (ushort row in letter.Dots)
                writer.Write(row);
        }
    }
}
