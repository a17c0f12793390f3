namespace vanto.nexa.system.raro;

/// <summary>Opens the chat or the rankings of the maker's companion application, and hands it the game's scores.</summary>
public abstract class RaroManager
{
    public const int TYPE_CHAT = 0;
    public const int TYPE_RANKING = 1;

    /// <summary>A game that takes part derives from this class and registers itself here.</summary>
    protected static RaroManager instance_;
    readonly string country_ = JLocale.GetDefault().GetCountry();

    public static RaroManager GetInstance() => instance_;

    protected abstract long[][] GetScoreList();

    /// <summary>Players outside Japan take part too.</summary>
    protected abstract bool IsGlobal();

    public bool IsEnabled() => IsGlobal() || country_ == "JP";

    public void Open(int type, int number)
    {
        if (!IsEnabled())
            return;
        try
        {
            VantoBase.GetInstance().SaveAll();
            VantoPlugin.LaunchRaro(IntentUtil.PackSendData(WriteSendData(type, number)), type, number);
        }
        catch (Exception e)
        {
            Log.Info("RaroManager: Open Raro failed.", e);
        }
    }

    public byte[] WriteSendData(int type, int number)
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, Config.PID);
        StreamUtil.WriteLong(os, (long)number);
        if (type == TYPE_RANKING)
        {
            var scores = GetScoreList();
            StreamUtil.WriteInt(os, scores.Length);
            foreach (var list in scores)
                StreamUtil.WriteArray(os, list, sizeof(int));
        }
        return os.ToByteArray();
    }
}
