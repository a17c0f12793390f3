namespace vanto.nexa.io;

/// <summary>Collects bytes in small blocks: a large output grows without being copied, and can be taken in pieces.</summary>
public class ByteListOutputStream : OutputStream
{
    public const int BUFFER_SIZE = 256;

    // Null after closing.
    List<byte[]> list_ = [];
    int count_;

    public ByteListOutputStream() : this(0) { }

    /// <param name="size">Bytes to make room for.</param>
    public ByteListOutputStream(int size)
    {
        do
            list_.Add(new byte[BUFFER_SIZE]);
        while (list_.Count * BUFFER_SIZE < size);
    }

    public int Size() => count_;

    /// <summary>The block that takes the next byte.</summary>
    byte[] Block()
    {
        if (count_ == list_.Count * BUFFER_SIZE)
            list_.Add(new byte[BUFFER_SIZE]);
        return list_[count_ / BUFFER_SIZE];
    }

    public override void Write(int b)
    {
        Block()[count_ % BUFFER_SIZE] = (byte)b;
        count_++;
    }

    public override void Write(byte[] b, int off, int len)
    {
        while (len > 0)
        {
            var start = count_ % BUFFER_SIZE;
            var length = Math.Min(len, BUFFER_SIZE - start);
            Array.Copy(b, off, Block(), start, length);
            count_ += length;
            off += length;
            len -= length;
        }
    }

    public byte[] ToByteArray() => ToByteArray(0, count_);
    public byte[] ToByteArray(int index, int length) => ToByteArray(index, length, null);

    /// <param name="dst">Takes the bytes and is the result; null for a new array.</param>
    public byte[] ToByteArray(int index, int length, byte[] dst)
    {
        dst ??= new byte[length];
        if (dst.Length < length)
            throw new IndexOutOfRangeException($"{length} bytes don't fit into {dst.Length}.");
        for (var done = 0; done < length && index < list_.Count * BUFFER_SIZE;)
        {
            var start = index % BUFFER_SIZE;
            var piece = Math.Min(length - done, BUFFER_SIZE - start);
            Array.Copy(list_[index / BUFFER_SIZE], start, dst, done, piece);
            done += piece;
            index += piece;
        }
        return dst;
    }

    public void Reset()
    {
        list_.RemoveRange(1, list_.Count - 1);
        count_ = 0;
    }

    public override void Close() => list_ = null;
}
