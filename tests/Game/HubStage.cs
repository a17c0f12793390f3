using Larkmoor.Tests.Framework.Storage;

namespace Larkmoor.Tests.Game;

/// <summary>
/// The hub with the tables of the game and an empty folder for its saves. No screen runs: what is opened stays on the
/// stack, where a test finds it.
/// </summary>
sealed class HubStage : IDisposable
{
    readonly PlayerFolder folder = new();
    readonly ISystem system = Machine.System;
    readonly FormManagerBase forms = FormManagerBase.instance_;

    public readonly HeadlessSystem System = new();
    public readonly AppData Hub;

    /// <summary>Folder of the records.</summary>
    public string Records => Path.Combine(folder.Path, "rs");

    public HubStage()
    {
        Machine.System = System;
        OpenMainScreen();
        MyFormBase.apdat_ = Hub = AppData.GetInstance();
        SetStores(AppData.RSFILENAMESS[1], RecordKey.Make(), true);
        Hub.InitSystemSaveData();
        // Anew each time: an earlier test may have played in another language, or told another story.
        Hub.frmBoot_.LoadTables();
        Hub.frmBoot_.Setting();
    }

    /// <summary>The hub does this once, but other tests want plain records.</summary>
    internal static void SetStores(string[] packs, byte[] key, bool areAssetsScrambled)
    {
        RecordStore.SetResourceFiles(packs);
        Encrypter.SetEncryptionKey(key);
        AssetReader.SetSecurity(null, areAssetsScrambled);
    }

    /// <summary>Scripts run while the main screen updates.</summary>
    static void OpenMainScreen()
    {
        FormManagerBase.instance_ = null;
        var screen = new FormBase(AppData.FORMID_GAME);
        FormManager.GetInstance().Push(screen);
        screen.SetProcessMode(FormManagerBase.MODE_UPDATE);
        FormManager.GetInstance().currentForm_ = screen;
    }

    /// <summary>A story in place of the real one: conditions and commands of each event, and talks and news that tell their number.</summary>
    public void SetEvents(params (string Terms, string Commands)[] events)
    {
        Hub.eventData_ = [.. events.Select((row, id) => new EventData($"{id}\tname\t0\t{row.Terms}\t{row.Commands}"))];
        AppData.talks_ = [.. Enumerable.Range(0, 12).Select(id => $"0\t1\t0\t-1\ttalk {id}")];
        Hub.newsTitles_ = [.. Enumerable.Range(0, 5).Select(id => $"news {id}")];
        Hub.newsTexts_ = new string[5];
    }

    public void StartGame(int slot = 0, string name = "Larkmoor") => Hub.NewGame(slot, name, true, 0);

    /// <summary>Closes the screens over the main one. From the top, what the player reads first on each.</summary>
    public string[] TakeScreens()
    {
        var open = FormManager.GetInstance();
        var texts = new List<string>();
        for (var i = open.GetFormsNum() - 1; i > 0; i--)
        {
            var screen = (SubForm)open.GetForm(i);
            texts.Add(screen.name_ ?? screen.textAry_?[0] ?? screen.text_);
        }
        OpenMainScreen();
        return [.. texts];
    }

    public void Dispose()
    {
        SetStores(null, new byte[1], false);
        FormManagerBase.instance_ = forms;
        Machine.System = system;
        folder.Dispose();
    }
}
