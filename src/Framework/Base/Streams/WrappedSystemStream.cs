namespace java.io;

/// <summary>Lets platform readers and writers work on the streams of this family.</summary>
public class WrappedSystemStream : Stream
{
    readonly InputStream ist;
    readonly OutputStream ost;

    // Bytes that passed through this adapter, and that number when a mark was set through it.
    int position, markedPosition;

    public WrappedSystemStream(InputStream ist) => this.ist = ist;
    public WrappedSystemStream(OutputStream ost) => this.ost = ost;

    public InputStream InputStream => ist;
    public OutputStream OutputStream => ost;

    public override bool CanRead => ist != null;
    public override bool CanWrite => ost != null;
    public override bool CanSeek => true;

    public override long Length => throw new NotSupportedException();
    public override void SetLength(long value) => throw new NotSupportedException();

    public override int Read(byte[] buffer, int offset, int count)
    {
        var read = ist.Read(buffer, offset, count);
        if (read == -1)
            return 0;
        position += read;
        return read;
    }

    public override int ReadByte()
    {
        var value = ist.Read();
        if (value != -1)
            position++;
        return value;
    }

    public override void Write(byte[] buffer, int offset, int count)
    {
        ost.Write(buffer, offset, count);
        position += count;
    }

    public override void WriteByte(byte value)
    {
        ost.Write(value);
        position++;
    }

    public override void Flush() => ost?.Flush();

    public override void Close()
    {
        ist?.Close();
        ost?.Close();
    }

    bool HasPosition => ist != null && ist.CanSeek();

    /// <summary>A stream that cannot seek goes back only to the mark.</summary>
    public override long Position
    {
        get => HasPosition ? ist.Position : position;
        set
        {
            if (value == Position)
                return;
            if (HasPosition)
                ist.Position = value;
            else if (ist != null && value == markedPosition)
                ist.Reset();
            else
                throw new NotSupportedException();
        }
    }

    public override long Seek(long offset, SeekOrigin origin)
    {
        switch (origin)
        {
            case SeekOrigin.Begin:
                Position = offset;
                break;
            case SeekOrigin.Current:
                Position += offset;
                break;
            case SeekOrigin.End:
                Position = Length + offset;
                break;
        }
        return Position;
    }

    public void OnMark(int nb)
    {
        markedPosition = position;
        ist.Mark(nb);
    }
}
