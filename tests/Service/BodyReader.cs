using System.Buffers.Binary;
using System.Text;

namespace Larkmoor.Service;

/// <summary>Reads what the game posts: numbers with the highest byte first, and blocks behind their length, -1 for none.</summary>
public sealed class BodyReader(byte[] body)
{
    int position;

    public bool HasMore => position < body.Length;

    public int Number()
    {
        position += 4;
        return BinaryPrimitives.ReadInt32BigEndian(body.AsSpan(position - 4));
    }

    public byte[]? Bytes()
    {
        int length = Number();
        if (length < 0)
            return null;
        position += length;
        return body[(position - length)..position];
    }

    public string? Text() => Bytes() is { } text ? Encoding.UTF8.GetString(text) : null;
}
