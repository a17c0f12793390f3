using System.Text;

namespace java.io;

/// <summary>Collects what is written. The bytes stay there after the stream is closed.</summary>
public class ByteArrayOutputStream : OutputStream
{
    public ByteArrayOutputStream() : this(0) { }
    public ByteArrayOutputStream(int bufferSize) => Wrapped = new MemoryStream(bufferSize);

    MemoryStream Memory => (MemoryStream)Wrapped;

    public byte[] ToByteArray() => Memory.ToArray();
    public long Size() => Memory.Length;
    public override string ToString() => Encoding.UTF8.GetString(Memory.GetBuffer(), 0, (int)Memory.Length);

    /// <summary>Drops what was written, but keeps the room for it.</summary>
    public void Reset() => Memory.SetLength(0);

    public override void Close() { }
}
