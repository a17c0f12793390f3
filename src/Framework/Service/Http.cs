namespace vanto.nexa.system;

public static partial class Http
{
    public static string GetHttpsUrl(string url) => url;

    /// <summary>The answer in one block, or in as many as it names.</summary>
    /// <param name="send">Null asks for a page; else it is posted.</param>
    /// <param name="check">The answer begins with a line that tells whether all is well.</param>
    public static byte[][] Connect(string url, byte[] send, bool check, bool split) => throw new IOException("No connection to " + url);

    /// <summary>What went wrong with this thread's last request.</summary>
    public static string GetErrorText() => "";
}
