namespace vanto.nexa.io;

/// <summary>Single bits, the lowest of each byte first.</summary>
public class BitArrayOutputStream
{
    ByteListOutputStream blos_ = new();

    // Bits that don't fill a byte yet.
    int buf_, len_;
    int count_;

    public void Write(int b)
    {
        buf_ |= (b & 1) << len_;
        count_++;
        if (++len_ == 8)
            WritePending();
    }

    void WritePending()
    {
        if (len_ == 0)
            return;
        blos_.Write(buf_);
        (buf_, len_) = (0, 0);
    }

    /// <summary>Whole bytes so far.</summary>
    public int Size() => blos_.Size();

    public int BitCount() => count_;

    /// <summary>Fills the last byte up with zeros. What is written later begins a new one.</summary>
    public byte[] ToByteArray()
    {
        WritePending();
        return blos_.ToByteArray();
    }

    public byte[] ToByteArray(int index, int length) => ToByteArray(index, length, null);

    public byte[] ToByteArray(int index, int length, byte[] dst)
    {
        WritePending();
        return blos_.ToByteArray(index, length, dst);
    }

    /// <summary>Drops the whole bytes. Bits that don't fill one stay.</summary>
    public void Reset()
    {
        blos_.Reset();
        count_ = len_;
    }

    public void Flush() { }

    public void Close()
    {
        blos_.Close();
        blos_ = null;
    }
}
