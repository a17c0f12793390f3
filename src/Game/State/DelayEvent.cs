namespace game;

/// <summary>The rest of a script that waits.</summary>
public class DelayEvent : ISerializable
{
    /// <summary>Shared with the event or table row that it belongs to.</summary>
    public int[][] exeScript_ = [];

    /// <summary>The command to go on with.</summary>
    public int line_;

    /// <summary>Updates of the main screen in its main state.</summary>
    public int wait_;

    /// <summary>Kept, never asked for.</summary>
    public int hour_ = -1;

    /// <summary>Who goes on speaking.</summary>
    public int rideChara_ = -1;
    public string args_ = "";
    public int[] argi_;

    public DelayEvent() { }

    public DelayEvent(int[][] script, int line, int wait, int hour, int rideChara, string args, int[] argi)
    {
        (exeScript_, line_, wait_, hour_) = (script, line, wait, hour);
        (rideChara_, args_, argi_) = (rideChara, args, ArrayUtil.Copy(argi));
    }

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteInt(os, exeScript_.Length);
        foreach (var command in exeScript_)
            SaveStream.WriteInts(os, command);
        StreamUtil.WriteInt(os, line_);
        StreamUtil.WriteInt(os, wait_);
        StreamUtil.WriteInt(os, hour_);
        StreamUtil.WriteInt(os, rideChara_);
        StreamUtil.WriteString(os, args_ ?? "");
        SaveStream.WriteInts(os, argi_);
    }

    public void Deserialize(InputStream stream)
    {
        exeScript_ = new int[SaveStream.ReadCount(stream, sizeof(int))][];
        for (var i = 0; i < exeScript_.Length; i++)
            exeScript_[i] = SaveStream.ReadInts(stream);
        line_ = StreamUtil.ReadInt(stream);
        wait_ = StreamUtil.ReadInt(stream);
        hour_ = StreamUtil.ReadInt(stream);
        rideChara_ = StreamUtil.ReadInt(stream);
        args_ = StreamUtil.ReadString(stream);
        argi_ = SaveStream.ReadInts(stream);
    }
}
