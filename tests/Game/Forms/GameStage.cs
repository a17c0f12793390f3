/*
 * Replaces the program's static services and singletons with headless ones, starts the game on
 * them and restores the old state on disposal. The constructor fills Machine before it creates App
 * and starts MainLoop, because the game is to find the headless services there. Tests then move
 * time with Frame, directly or through Until and ToTitle. Hub and Forms are shared by the whole
 * process, so a stage must be disposed before the next one begins.
 */
using System.Reflection;
using Larkmoor.Tests.Framework.Service;
using Larkmoor.Tests.Framework.Storage;
using Larkmoor.Tests.Framework.Text;

namespace Larkmoor.Tests.Game.Forms;

/// <summary>The whole game, started for the first time on a machine without a window, whose time moves by hand.</summary>
sealed class GameStage : IDisposable
{
    /// <summary>
    /// Constants and readonly fields are left out, since Dispose has to write each of these fields
    /// back.
    /// </summary>
    static readonly FieldInfo[] settings =
        [.. typeof(Config).GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic).Where(field => !field.IsLiteral && !field.IsInitOnly)];

    /// <summary>
    /// Field initializers run in the order of the text and before the constructor body, so these
    /// values are read before the game can change them. Entry i belongs to settings[i].
    /// </summary>
    readonly object?[] oldSettings = [.. settings.Select(field => field.GetValue(null))];
    readonly MachineBefore before = new();
    readonly PlayerFolder player = new();

    public readonly HeadlessWindow Window = new();
    public readonly HeadlessSystem System = new();
    public readonly main.Main App;

    public static AppData Hub => AppData.GetInstance();
    public static FormManagerBase Forms => FormManagerBase.GetInstance();

    /// <param name="content">Null: the game's own.</param>
    public GameStage(string? content = null, string language = "en")
    {
        System.Locale = (language, "");
        (Machine.Clock, Machine.Window, Machine.System, Machine.Input) = (new HandClock(), Window, System, new Input());
        Machine.ContentFolder = content ?? Machine.ContentFolder;
        Translator.Forget();
        FormManagerBase.instance_ = null;
        HubStage.SetStores(AppData.RSFILENAMESS[1], RecordKey.Make(), true);
        App = new main.Main();
        MainLoop.TargetFrameRate = 20;
        MainLoop.Start(App);
        SurfaceManager.Setup();
        Hub.sysSave_ = null;
    }

    public void Frame()
    {
        MainLoop.Step();
        MainLoop.WaitForNextFrame();
    }

    /// <summary>Runs frames while the loader works beside them.</summary>
    public GameStage Until(Func<bool> isReached)
    {
        // This limit is 60 seconds of real time, as the game's own clock moves only by hand and
        // could not end a loop that hangs.
        var limit = Environment.TickCount64 + 60_000;
        while (!isReached())
        {
            Assert.True(Environment.TickCount64 < limit, string.Join('\n', System.Messages));
            Frame();
        }
        return this;
    }

    public GameStage ToTitle() => Until(() => Forms.GetTopForm() == Hub.frmTitle_ && Forms.GetFormsNum() == 1);

    public void Dispose()
    {
        java.lang.JThread.abort_ = false;
        vanto.nexa.graphics.Offscreen.DisposeAll();
        foreach (var pack in ResourceManager.All)
            pack.Dispose();
        R.Library.Dazorovu.resource = null;
        ImageAtlasManager.GetInstance().Dispose();
        ImageAtlasManager.GetInstance().loadAtlas_ = false;
        // The packs are disposed by now, so AppData must not keep references to them. Fields are
        // found by their type, which also covers one that is added later.
        foreach (var field in typeof(AppData).GetFields().Where(field => field.FieldType == typeof(ResourceManager)))
            field.SetValue(Hub, null);
        FormManagerBase.instance_ = null;
        TestService.Remove();
        IApplication.Init(null);
        HubStage.SetStores(null, new byte[1], false);
        before.Dispose();
        Translator.SpeakJapanese();
        // Runs after the cleanup above, so that whatever those calls write to Config is
        // overwritten too.
        for (var i = 0; i < settings.Length; i++)
            settings[i].SetValue(null, oldSettings[i]);
        player.Dispose();
    }
}
