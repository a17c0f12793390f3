namespace java.io;

/// <summary>Writes bytes to a platform stream, which it owns.</summary>
/// <remarks>Where the platform stream is itself an adapter of this family, the call goes straight to the innermost stream.</remarks>
public class OutputStream : IDisposable
{
    public Stream Wrapped;

    protected OutputStream() { }

    public static OutputStream Wrap(Stream s) => new() { Wrapped = s };
    public static implicit operator OutputStream(Stream s) => Wrap(s);

    /// <summary>A new adapter each time, with a position of its own.</summary>
    public Stream GetWrappedStream() => new WrappedSystemStream(this);
    public static implicit operator Stream(OutputStream stream) => stream.GetWrappedStream();

    OutputStream Inner => (Wrapped as WrappedSystemStream)?.OutputStream;

    public virtual void Dispose() => Close();
    public virtual void Close() => Wrapped?.Close();
    public virtual void Flush() => Wrapped?.Flush();

    /// <summary>Writes the low 8 bits.</summary>
    public virtual void Write(int b)
    {
        if (Wrapped == null)
            throw new NotImplementedException("This stream writes to nothing.");
        if (Inner is { } inner)
            inner.Write(b);
        else
            Wrapped.WriteByte((byte)b);
    }

    public virtual void Write(byte[] b) => Write(b, 0, b.Length);

    public virtual void Write(byte[] b, int offset, int len)
    {
        if (Inner is { } inner)
            inner.Write(b, offset, len);
        else if (Wrapped != null)
            Wrapped.Write(b, offset, len);
        else
            for (var i = 0; i < len; i++)
                Write(b[offset + i]);
    }
}
