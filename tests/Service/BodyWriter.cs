/*
 * Collects numbers and blocks in memory and hands them out as one array; its methods return the
 * writer, so calls can be chained.
 */
using System.Buffers.Binary;
using System.Text;

namespace Larkmoor.Service;

/// <summary>Makes what <see cref="BodyReader"/> reads, for the game.</summary>
public sealed class BodyWriter
{
    readonly MemoryStream body = new();

    public BodyWriter Number(int number)
    {
        var bytes = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(bytes, number);
        body.Write(bytes);
        return this;
    }

    public BodyWriter Bytes(byte[]? bytes)
    {
        // Null becomes length -1 and an empty array length 0, so the reader can tell them apart.
        Number(bytes?.Length ?? -1);
        body.Write(bytes ?? []);
        return this;
    }

    public BodyWriter Text(string text) => Bytes(Encoding.UTF8.GetBytes(text));

    public byte[] ToArray() => body.ToArray();
}
