namespace vanto.nexa.util;

partial class StringUtil
{
    /// <summary>
    /// The lines of a text file in a pack, null when it has no such file. A line feed at the end of the file makes one
    /// more, empty line.
    /// </summary>
    public static string[] LoadStringArray(JarInflater jar, string fileName, bool zeroSkip = false)
    {
        using var stream = jar.GetInputStream(fileName);
        return stream == null ? null : LoadStringArray(stream, zeroSkip);
    }

    /// <summary>The lines of what is left of the stream, which stays open.</summary>
    public static string[] LoadStringArray(InputStream stream, bool zeroSkip = false) =>
        Split(JString.New(StreamUtil.Read(stream)), "\n", false, zeroSkip, false);
}
