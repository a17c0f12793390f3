/*
 * Draws and encodes the icon in each of its sizes, and puts before these pictures a list whose
 * rows tell the length and the start of each.
 */
using System.Buffers.Binary;

namespace Larkmoor.PackBuilder;

/// <summary>The program's icon as Windows wants it: a list of the pictures, then the pictures themselves.</summary>
public static class IconFile
{
    const int HeadSize = 6, RowSize = 16;

    public static byte[] Encode()
    {
        var pictures = Pictures.WindowIcon.Sizes.Select(size => (size, PictureFile.Encode(Pictures.WindowIcon.Draw(size)))).ToArray();
        byte[] list = new byte[HeadSize + RowSize * pictures.Length];
        list[2] = 1;
        list[4] = (byte)pictures.Length;
        // Offsets count from the start of the file, so the first picture lies right behind the
        // list: with three pictures, at 6 + 16 * 3 = 54.
        int offset = list.Length;
        foreach (var (i, (size, data)) in pictures.Index())
        {
            var row = list.AsSpan(HeadSize + RowSize * i, RowSize);
            // 256 is written as 0.
            row[0] = row[1] = (byte)size;
            row[4] = 1;
            row[6] = 32;
            BinaryPrimitives.WriteInt32LittleEndian(row[8..], data.Length);
            BinaryPrimitives.WriteInt32LittleEndian(row[12..], offset);
            offset += data.Length;
        }
        // The pictures must follow in the order of their rows, or the offsets point to the wrong
        // ones.
        return [.. list, .. pictures.SelectMany(picture => picture.Item2)];
    }
}
