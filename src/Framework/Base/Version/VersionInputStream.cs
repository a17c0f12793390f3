namespace vanto.common.ver;

/// <summary>Reads data that starts with its version, and refuses what a newer build has written.</summary>
public class VersionInputStream : ByteArrayInputStream
{
    readonly VersionCode version_;

    public VersionInputStream(byte[] data, VersionCode version) : base(data)
    {
        var written = StreamUtil.ReadInt(this);
        if (written > version.Latest)
            throw new Exception(
                $"書き込まれているバージョンが新しすぎるため読み込めません。アップデートが必要です。データバージョン[{written}] > アプリバージョン[{version.Latest}]");
        version_ = version.Push(written);
    }

    public override void Dispose()
    {
        version_.Pop();
        Close();
    }
}
