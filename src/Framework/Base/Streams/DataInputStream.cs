using System.Buffers.Binary;
using System.Text;

namespace java.io;

/// <summary>Reads typed values, the highest byte first. Any byte but 0 is true, and a text carries a 16-bit length.</summary>
public class DataInputStream : InputStream
{
    // Reads the lowest byte first: every value of more than one byte is turned around here.
    readonly BinaryReader br_;

    public DataInputStream(InputStream stream)
    {
        Wrapped = stream.GetWrappedStream();
        br_ = new BinaryReader(stream.GetWrappedStream());
    }

    public bool ReadBoolean() => br_.ReadByte() != 0;
    public sbyte ReadByte() => br_.ReadSByte();
    public byte ReadUnsignedByte() => br_.ReadByte();
    public char ReadChar() => (char)ReadUnsignedShort();
    public short ReadShort() => BinaryPrimitives.ReverseEndianness(br_.ReadInt16());
    public int ReadUnsignedShort() => BinaryPrimitives.ReverseEndianness(br_.ReadUInt16());
    public int ReadInt() => BinaryPrimitives.ReverseEndianness(br_.ReadInt32());
    public int ReadIntLE() => br_.ReadInt32();
    public long ReadLong() => BinaryPrimitives.ReverseEndianness(br_.ReadInt64());
    public float ReadFloat() => BitConverter.Int32BitsToSingle(ReadInt());
    public double ReadDouble() => BitConverter.Int64BitsToDouble(ReadLong());

    public string ReadUTF()
    {
        var bytes = new byte[ReadUnsignedShort()];
        br_.BaseStream.ReadExactly(bytes);
        var text = Encoding.UTF8.GetString(bytes);
        return Config.SAVEDATA_LOCALIZE ? StreamUtil.ReadTranslate(text) : text;
    }

    public int SkipBytes(int n) => (int)Skip(n);

    /// <summary>One read: takes what is there, and does not tell how much that was.</summary>
    public void ReadFully(byte[] b) => Read(b);

    /// <inheritdoc cref="ReadFully(byte[])"/>
    public void ReadFully(byte[] b, int off, int len) => Read(b, off, len);

    public override void Close()
    {
        br_.Close();
        base.Close();
    }
}
