namespace vanto.nexa.io;

/// <summary>Single bits, the lowest of each byte first.</summary>
public class BitArrayInputStream(byte[] buf, int offset)
{
    byte[] buf_ = buf;
    int index_ = offset;
    int bit_;

    public BitArrayInputStream(byte[] buf) : this(buf, 0) { }

    /// <summary>0 or 1; -1 at the end.</summary>
    public int Read()
    {
        if (index_ >= buf_.Length)
            return -1;
        var bit = buf_[index_] >> bit_ & 1;
        if (++bit_ == 8)
            (index_, bit_) = (index_ + 1, 0);
        return bit;
    }

    /// <summary>Returns how many bits were there to skip.</summary>
    public long Skip(long n)
    {
        var skipped = 0L;
        while (skipped < n && Read() != -1)
            skipped++;
        return skipped;
    }

    public void Close() => buf_ = null;
}
