/*
 * Unpacks a gzipped PCF font into memory and turns single letters of it into DotLetter objects.
 * The constructor maps character codes to letter numbers; Get looks up such a number, has Measure
 * read the letter's box, and copies its dots from the bitmap table. Find locates each table
 * through the directory at the start of the file.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace Larkmoor.PackBuilder;

/// <summary>A font of the X window system, whose letters are made of dots.</summary>
sealed class PcfFont
{
    const int Metrics = 1 << 2, Bitmaps = 1 << 3, Codes = 1 << 5;

    /// <summary>Small metrics: a byte for each number.</summary>
    const int Compressed = 0x100;

    /// <summary>High bytes and high bits first, each row filled up to four bytes. Debian's fonts are all made so.</summary>
    const int Layout = 0xE;

    readonly byte[] file;
    /// <summary>
    /// From character code to the letter's number in the metrics and bitmap tables.
    /// </summary>
    readonly Dictionary<int, int> letters = [];

    public PcfFont(string path)
    {
        using var packed = new GZipStream(File.OpenRead(path), CompressionMode.Decompress);
        var unpacked = new MemoryStream();
        packed.CopyTo(unpacked);
        file = unpacked.ToArray();

        int codes = Find(Codes);
        int firstLow = Short(codes + 4), lastLow = Short(codes + 6), firstHigh = Short(codes + 8), lastHigh = Short(codes + 10);
        // Behind the format, the four bounds and a default letter, 14 bytes in all, comes one
        // short per code; -1 marks a code without a letter. Row 0x21 and cell 0x26 give the key
        // 0x2126.
        int at = codes + 14;
        for (int high = firstHigh; high <= lastHigh; high++)
            for (int low = firstLow; low <= lastLow; low++, at += 2)
                if (Short(at) is var letter and >= 0)
                    letters[high << 8 | low] = letter;
    }

    /// <summary>Null where the font has no such letter.</summary>
    /// <param name="ascent">Rows above the baseline in the letter's box.</param>
    public DotLetter? Get(int code, int ascent)
    {
        if (!letters.TryGetValue(code, out int letter))
            return null;
        var (left, right, advance, top, bottom) = Measure(letter);
        int bitmaps = Find(Bitmaps);
        // Skips format and count, one offset per letter and four sizes, then adds this letter's
        // own offset.
        int row = bitmaps + 8 + 4 * Int(bitmaps + 4) + 16 + Int(bitmaps + 8 + 4 * letter);
        int stride = (right - left + 31) / 32 * 4;
        var result = new DotLetter(advance);
        // Top and bottom count from the baseline: with ascent 11, top 9 and bottom 2, rows 2 to 12
        // are filled.
        for (int y = ascent - top; y < ascent + bottom; y++, row += stride)
            for (int x = 0; x < right - left; x++)
                if ((file[row + x / 8] >> (7 - x % 8) & 1) != 0)
                    result.Set(left + x, y);
        return result;
    }

    (int Left, int Right, int Advance, int Top, int Bottom) Measure(int letter)
    {
        int metrics = Find(Metrics);
        if ((Format(metrics) & Compressed) == 0)
        {
            int at = metrics + 8 + 12 * letter;
            return (Short(at), Short(at + 2), Short(at + 4), Short(at + 6), Short(at + 8));
        }
        // Small metrics have a count of two bytes, not four, so they begin at 6. Each byte is
        // stored with 128 added: 133 means 5.
        int Small(int i) => file[metrics + 6 + 5 * letter + i] - 128;
        return (Small(0), Small(1), Small(2), Small(3), Small(4));
    }

    int Find(int type)
    {
        int tables = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(4));
        for (int i = 0; i < tables; i++)
        {
            var entry = file.AsSpan(8 + 16 * i);
            int at = BinaryPrimitives.ReadInt32LittleEndian(entry[12..]);
            // The directory and the formats are little-endian, unlike the contents. Compressed is
            // masked out, as Measure reads both kinds of metrics.
            if (BinaryPrimitives.ReadInt32LittleEndian(entry) == type && (Format(at) & ~Compressed) == Layout)
                return at;
        }
        throw new InvalidDataException($"A font lacks its table {type}, or has it in another layout.");
    }

    int Format(int at) => BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(at));
    int Int(int at) => BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at));
    int Short(int at) => BinaryPrimitives.ReadInt16BigEndian(file.AsSpan(at));
}
