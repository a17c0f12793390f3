namespace java.io;

/// <summary>Reads bytes from a platform stream, which it owns. The end of the data shows as -1.</summary>
/// <remarks>Where the platform stream is itself an adapter of this family, the call goes straight to the innermost stream.</remarks>
public class InputStream : IDisposable
{
    long mark;
    public Stream Wrapped;
    readonly Stack<int> versionStack_ = new();

    /// <summary>Version of the data being read; 0 when it carries none.</summary>
    public int Version { get; set; }

    protected InputStream() { }

    public static InputStream Wrap(Stream s) => new() { Wrapped = s };
    public static implicit operator InputStream(Stream s) => Wrap(s);

    /// <summary>A new adapter each time, with a position of its own.</summary>
    public Stream GetWrappedStream() => new WrappedSystemStream(this);
    public static implicit operator Stream(InputStream stream) => stream.GetWrappedStream();

    InputStream Inner => (Wrapped as WrappedSystemStream)?.InputStream;

    /// <summary>Bytes left. Only byte-array streams know it; all others say 0.</summary>
    public virtual int Available() => Inner?.Available() ?? 0;

    public virtual void Dispose() => Close();
    public virtual void Close() => Wrapped?.Close();

    public virtual int Read()
    {
        if (Wrapped == null)
            throw new NotImplementedException("This stream reads from nothing.");
        return Inner?.Read() ?? Wrapped.ReadByte();
    }

    public virtual int Read(byte[] buf) => Read(buf, 0, buf.Length);

    public virtual int Read(byte[] b, int off, int len)
    {
        if (Inner is { } inner)
            return inner.Read(b, off, len);
        if (Wrapped != null)
        {
            var count = Wrapped.Read(b, off, len);
            return count < 1 ? -1 : count;
        }
        for (var i = 0; i < len; i++)
        {
            var value = Read();
            if (value == -1)
                return -1;
            b[off + i] = (byte)value;
        }
        return Math.Max(len, 0);
    }

    public virtual long Skip(long cnt)
    {
        if (Inner is { } inner)
            return inner.Skip(cnt);
        var skipped = 0L;
        while (skipped < cnt && Read() != -1)
            skipped++;
        return skipped;
    }

    public virtual bool MarkSupported() => Wrapped != null && (Inner?.MarkSupported() ?? Wrapped.CanSeek);

    /// <summary>Remembers the place to which <see cref="Reset"/> goes back, however much is read until then.</summary>
    public virtual void Mark(int readlimit)
    {
        if (Inner is { } inner)
            inner.Mark(readlimit);
        else if (Wrapped != null)
            mark = Wrapped.Position;
    }

    public virtual void Reset()
    {
        if (Wrapped == null)
            throw new IOException("This stream has no mark to go back to.");
        if (Inner is { } inner)
            inner.Reset();
        else
            Wrapped.Position = mark;
    }

    public bool CanSeek() => Wrapped != null && Wrapped.CanSeek;

    public long Position
    {
        get => Wrapped != null ? Wrapped.Position : throw new NotSupportedException("This stream has no position.");
        set => (Wrapped ?? throw new NotSupportedException("This stream has no position.")).Position = value;
    }

    public void PushVersion(int version)
    {
        versionStack_.Push(version);
        Version = version;
    }

    public void PopVersion()
    {
        if (versionStack_.TryPop(out _))
            Version = versionStack_.TryPeek(out var outer) ? outer : 0;
    }
}
