namespace java.io;

/// <summary>Reads a byte array in place.</summary>
public class ByteArrayInputStream : InputStream
{
    public ByteArrayInputStream(byte[] data) : this(data, 0, data.Length) { }
    public ByteArrayInputStream(byte[] data, int off, int len) => Wrapped = new MemoryStream(data, off, len);

    public override int Available() => (int)(Wrapped.Length - Wrapped.Position);
}
