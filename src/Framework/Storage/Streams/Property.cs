/*
 * Holds a save as a tree of records and writes it as bytes, which the Load methods of the class
 * read back. ToByteArray puts out the number of sections, then for each type its number, its
 * element count and its elements. Records in pros are turned into bytes by the same method, so the
 * tree is written from the inside out. A null array is written like an empty one, and the
 * difference is lost in the save.
 */
using System.Text;

namespace vanto.nexa.util;

/// <summary>
/// A record of five arrays: the form of every save. Setters and copies never share an array with what they were given.
/// </summary>
public partial class Property : PropertyBase
{
    public Property[] pros;
    public int[] ints;
    public long[] lngs;
    public string[] strs;

    public Property() { }
    /// <summary>
    /// A null property gives a record whose five arrays are null.
    /// </summary>
    public Property(Property property) : this(property?.pros, property?.ints, property?.lngs, property?.strs, property?.bins) { }

    public Property(Property[] pros, int[] ints, long[] lngs, string[] strs, byte[][] bins)
    {
        SetData(ints);
        SetData(lngs);
        SetData(strs);
        SetData(bins);
        SetData(pros);
    }

    public override Property ToProperty() => new(this);

    public void SetData(int[] data) => ints = (int[])data?.Clone();
    public void SetData(long[] data) => lngs = (long[])data?.Clone();
    public void SetData(string[] data) => strs = (string[])data?.Clone();
    public void SetData(byte[][] data) => bins = data == null ? null : Array.ConvertAll(data, block => (byte[])block?.Clone());
    /// <summary>
    /// Copies the whole tree, as each new Property comes back here for its own pros. A null entry
    /// becomes a record without arrays, whereas a null block in bins stays null.
    /// </summary>
    public void SetData(Property[] data) => pros = data == null ? null : Array.ConvertAll(data, record => new Property(record));

    /// <summary>Frees the blocks but keeps their number.</summary>
    public void DisposeBin()
    {
        for (var i = 0; i < bins.Length; i++)
            bins[i] = [];
    }

    public override byte[] ToByteArray()
    {
        var os = new ByteArrayOutputStream();
        ToByteArray(os);
        return os.ToByteArray();
    }

    public void ToByteArray(OutputStream os)
    {
        // TYPE_END is 5, the number of sections that Load counts down. A record without any
        // elements takes 4 + 5 * 8 = 44 bytes.
        StreamUtil.WriteInt(os, TYPE_END);
        for (var type = 0; type < TYPE_END; type++)
        {
            StreamUtil.WriteInt(os, type);
            StreamUtil.WriteInt(os, Size(type));
            Write(os, type);
        }
    }

    /// <summary>
    /// 0 for a null array and for an unknown type, so Write returns before it would loop over null.
    /// </summary>
    public int Size(int type) => Items(type)?.Length ?? 0;

    Array Items(int type) => type switch
    {
        TYPE_PRO => pros,
        TYPE_INT => ints,
        TYPE_LNG => lngs,
        TYPE_STR => strs,
        TYPE_BIN => bins,
        _ => null,
    };

    public void Write(OutputStream os, int type)
    {
        if (Size(type) == 0)
            return;
        switch (type)
        {
            case TYPE_PRO:
                foreach (var record in pros)
                    StreamUtil.Write(os, record.ToByteArray(), true);
                break;
            case TYPE_INT:
                foreach (var value in ints)
                    StreamUtil.WriteInt(os, value);
                break;
            case TYPE_LNG:
                foreach (var value in lngs)
                    StreamUtil.WriteLong(os, value);
                break;
            case TYPE_STR:
                foreach (var text in strs)
                    StreamUtil.Write(os, Encoding.UTF8.GetBytes(text), true);
                break;
            case TYPE_BIN:
                foreach (var block in bins)
                    StreamUtil.Write(os, block, true);
                break;
        }
    }
}
