using System.Runtime.InteropServices;

namespace Larkmoor.Host;

/// <summary>Letters made of dots, for lines of one height.</summary>
sealed class DotFont
{
    /// <summary>Rows of a letter's box. Some letters reach below their line.</summary>
    public const int Rows = 14;

    /// <summary>Where each letter stands, by its code, counted from 1: texts ask for it all the time.</summary>
    readonly ushort[] places = new ushort[char.MaxValue + 1];

    readonly ushort[] letters;

    /// <summary>Height of a line in dots.</summary>
    public int Height { get; }

    DotFont(int height, ReadOnlySpan<int> codes, ushort[] letters)
    {
        (Height, this.letters) = (height, letters);
        for (var i = 0; i < codes.Length; i++)
            places[codes[i]] = (ushort)(i + 1);
    }

    /// <summary>All fonts of a file, the highest first.</summary>
    public static DotFont[] Read(string path)
    {
        ReadOnlySpan<byte> file = File.ReadAllBytes(path);
        var fonts = new List<DotFont>();
        while (file.Length > 0)
        {
            var head = MemoryMarshal.Cast<byte, int>(file[..8]);
            var codes = MemoryMarshal.Cast<byte, int>(file.Slice(8, 4 * head[1]));
            var letters = MemoryMarshal.Cast<byte, ushort>(file.Slice(8 + 4 * head[1], 2 * (Rows + 1) * head[1]));
            fonts.Add(new DotFont(head[0], codes, letters.ToArray()));
            file = file[(8 + 4 * codes.Length + 2 * letters.Length)..];
        }
        return [.. fonts];
    }

    /// <summary>Below 0: there is no such letter.</summary>
    public int Find(int code) => code < places.Length ? places[code] - 1 : -1;

    /// <summary>Dots from this letter to the next.</summary>
    public int GetAdvance(int letter) => letters[letter * (Rows + 1)];

    /// <summary>The rows from the top; the lowest bit is the dot on the left.</summary>
    public ReadOnlySpan<ushort> GetDots(int letter) => letters.AsSpan(letter * (Rows + 1) + 1, Rows);
}
