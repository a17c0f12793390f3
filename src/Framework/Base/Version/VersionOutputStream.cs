namespace vanto.common.ver;

/// <summary>Collects data behind its version.</summary>
public class VersionOutputStream : ByteArrayOutputStream
{
    public VersionOutputStream(VersionCode version) => StreamUtil.WriteInt(this, version);

    /// <summary>The bytes stay available.</summary>
    public override void Dispose() => Flush();
}
