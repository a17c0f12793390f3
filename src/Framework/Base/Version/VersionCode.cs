namespace vanto.common.ver;

/// <summary>The version of one kind of data: the newest that this build writes, and that of the data being read right now.</summary>
public class VersionCode
{
    // Versions of the data being read, the innermost last.
    readonly List<int> queue_ = [];

    public VersionCode(int version) => Latest = version;

    public VersionCode(VersionCode version)
    {
        Latest = version.Latest;
        queue_.AddRange(version.queue_);
    }

    public int Latest { get; set; }
    public int Version => queue_.Count > 0 ? queue_[^1] : Latest;
    public static implicit operator int(VersionCode version) => version.Version;

    public VersionCode Push(int version)
    {
        queue_.Add(version);
        return this;
    }

    public void Pop()
    {
        if (queue_.Count > 0)
            queue_.RemoveAt(queue_.Count - 1);
    }

    /// <summary>For data that starts with its version.</summary>
    public ByteArrayOutputStream OpenWrite() => new VersionOutputStream(this);

    /// <summary>Until the stream is disposed, <see cref="Version"/> is that of its data.</summary>
    public ByteArrayInputStream OpenRead(byte[] data) => new VersionInputStream(data, this);

    /// <summary>Null when the pack has no such file.</summary>
    public ByteArrayInputStream OpenRead(JarInflater jar, string file) => jar.Exist(file) ? OpenRead(jar.GetData(file)) : null;
}
