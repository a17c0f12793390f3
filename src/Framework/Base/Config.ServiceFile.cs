using System.Reflection;

namespace vanto.common.cfg;

partial class Config
{
    /// <summary>
    /// Takes addresses and keys from lines like <c>PORTAL_ROOT = https://example.org</c>; each name is a text setting of this
    /// class. To be called before <see cref="Init"/>, which derives the other addresses from them.
    /// </summary>
    public static void ReadServices(IEnumerable<string> lines)
    {
        var number = 0;
        foreach (var line in lines)
        {
            number++;
            if (line.Trim() is "" or ['#', ..])
                continue;
            var parts = line.Split('=', 2, StringSplitOptions.TrimEntries);
            var field = typeof(Config).GetField(parts[0], BindingFlags.Static | BindingFlags.Public);
            if (parts.Length < 2 || field?.FieldType != typeof(string) || field.IsLiteral)
                throw new FormatException($"Line {number} of the service settings: there is no setting \"{parts[0]}\".");
            field.SetValue(null, parts[1]);
        }
    }
}
