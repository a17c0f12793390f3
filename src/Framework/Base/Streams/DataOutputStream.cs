using System.Buffers.Binary;
using System.Text;

namespace java.io;

/// <summary>Writes typed values for a <see cref="DataInputStream"/>. Numbers that are too large keep their low bytes.</summary>
public class DataOutputStream : OutputStream
{
    /// <summary>Null after closing.</summary>
    BinaryWriter bw_;

    public DataOutputStream(OutputStream stream)
    {
        Wrapped = stream.GetWrappedStream();
        bw_ = new BinaryWriter(stream.GetWrappedStream());
    }

    public void WriteBoolean(bool v) => bw_.Write(v);
    public void WriteByte(int v) => bw_.Write((byte)v);
    public void WriteChar(int v) => WriteShort(v);
    public void WriteShort(int v) => bw_.Write(BinaryPrimitives.ReverseEndianness((short)v));
    public void WriteUnsignedShort(int v) => WriteShort(v);
    public void WriteInt(int v) => bw_.Write(BinaryPrimitives.ReverseEndianness(v));
    public void WriteLong(long v) => bw_.Write(BinaryPrimitives.ReverseEndianness(v));
    public void WriteFloat(float v) => WriteInt(BitConverter.SingleToInt32Bits(v));
    public void WriteDouble(double v) => WriteLong(BitConverter.DoubleToInt64Bits(v));

    /// <summary>Refuses a text of more than 65,535 bytes before it writes any.</summary>
    public void WriteUTF(string str)
    {
        if (Config.SAVEDATA_LOCALIZE)
            StreamUtil.WriteTranslate(str);
        var bytes = Encoding.UTF8.GetBytes(str);
        if (bytes.Length > ushort.MaxValue)
            throw new IOException($"A text of {bytes.Length} bytes is too long for its 16-bit length.");
        WriteUnsignedShort(bytes.Length);
        bw_.Write(bytes);
    }

    public override void Close()
    {
        bw_?.Close();
        bw_ = null;
        base.Close();
    }
}
