using System.Text;

namespace vanto.nexa.system;

// Texts as numbers, for developers who paste them into source code or a report.
partial class VantoBase
{
    static readonly byte[] numbersKey = [0x5A, 0xC3, 0x17, 0x8E];

    /// <summary>Numbers with commas between them. "" in a build for players.</summary>
    public string Encode(string src)
    {
        if (!Config.DEBUG)
            return "";
        var bytes = Encoding.UTF8.GetBytes(Base64.Encode(src));
        Encrypter.Encode(bytes, numbersKey);
        return string.Join(',', bytes);
    }

    public string Decode(int[] src)
    {
        var bytes = Array.ConvertAll(src, number => (byte)number);
        Encrypter.Decode(bytes, numbersKey);
        return Encoding.UTF8.GetString(Base64.Decode(bytes));
    }
}
