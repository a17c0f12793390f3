using System.Text;
using vanto.nexa.system;

namespace form;

// What travels, on a thread of its own. After an error the player may go on with the piece that failed.
partial class SpForm
{
    const int PieceSize = 5_120_000;

    /// <summary>When the screen opened.</summary>
    string date_;

    /// <summary>Null when none runs. Cleared last: whoever sees that may read the others.</summary>
    volatile JThread th_;
    bool succeed_;

    /// <summary>Pieces still to be sent, null until they are made.</summary>
    volatile Queue<(byte[] Data, string File, int Index)> task_;
    int taskMax_;

    SupportDownload download_;
    byte[] recv_;

    int Progress => state_ == STATE_RECV ? download_.Percent : task_ is { } task ? (taskMax_ - task.Count) * 100 / taskMax_ : 0;

    void StartTransfer(int state)
    {
        (task_, download_) = (null, new SupportDownload(recvDataId_, PieceSize));
        ChangeState(state);
        StartWorker();
    }

    void StartWorker()
    {
        th_ = new JThread(this);
        th_.Start();
    }

    public void Run()
    {
        succeed_ = false;
        try
        {
            JThread.Sleep(100);
            if (state_ == STATE_RECV)
                recv_ = download_.Run();
            else
                Send();
            succeed_ = true;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("Support", e);
        }
        finally
        {
            th_ = null;
        }
    }

    void Send()
    {
        if (task_ == null)
            MakeSendDataTask();
        var url = VantoBase.GetSupportScript();
        while (task_.TryPeek(out var piece))
        {
            Http.Connect($"{url}&file={piece.File}&index={piece.Index}&date=({date_})&uid={str_uid_}", piece.Data, true);
            task_.Dequeue();
        }
    }

    public void MakeSendDataTask()
    {
        var data = AppData.MakeSupportPackage();
        var tasks = new Queue<(byte[], string, int)>([(Encoding.UTF8.GetBytes(MakeInformation()), "info", 0)]);
        for (var begin = 0; begin < data.Length; begin += PieceSize)
            tasks.Enqueue((data[begin..Math.Min(begin + PieceSize, data.Length)], "save", begin / PieceSize));
        taskMax_ = tasks.Count;
        task_ = tasks;
    }

    string MakeInformation() =>
        $"dev={apdat_.platform_}\npkg={app_.GetPackageName()}\nver={AppData.APPLI_VERSION},{GetStoredVersion()}\nver_cfg"
        + $"\nerr={apdat_.sysSave_?.strs[AppData.SYSSAVES_ERROR]}system";

    /// <summary>Version of the stored system save, "e" when that can't be read.</summary>
    static string GetStoredVersion()
    {
        try
        {
            var system = AppData.MakeDefaultSystem();
            system.Load(RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SYSSAVE));
            return system.ints[AppData.SYSSAVEI_VER].ToString();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            return "e";
        }
    }
}
