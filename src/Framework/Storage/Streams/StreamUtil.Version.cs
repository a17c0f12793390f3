namespace vanto.nexa.util;

// A format that has changed carries a mark with its version. Data from before the first change has none.
partial class StreamUtil
{
    const int MAX_VERSION = 1000;

    static readonly byte[] VersionCodeMark = "VER"u8.ToArray();

    /// <summary>Until it is disposed, <see cref="InputStream.Version"/> tells the version that was read.</summary>
    public sealed class VersionObject(InputStream stream) : IDisposable
    {
        InputStream stream_ = stream;

        public void Dispose()
        {
            stream_?.PopVersion();
            stream_ = null;
        }
    }

    public static VersionObject WriteVersion(OutputStream os, int code)
    {
        Write(os, VersionCodeMark);
        WriteInt(os, code);
        return new VersionObject(null);
    }

    public static VersionObject ReadVersion(InputStream stream)
    {
        stream.PushVersion(ReadVersionCode(stream));
        return new VersionObject(stream);
    }

    static int ReadVersionCode(InputStream stream)
    {
        if (stream.Available() < VersionCodeMark.Length + sizeof(int))
            return 0;
        stream.Mark(VersionCodeMark.Length);
        if (Read(stream, VersionCodeMark.Length).AsSpan().SequenceEqual(VersionCodeMark))
        {
            var version = ReadInt(stream);
            if (version is >= 0 and <= MAX_VERSION)
                return version;
        }
        // No mark: these bytes are data.
        stream.Reset();
        return 0;
    }
}
