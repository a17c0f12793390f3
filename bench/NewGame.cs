using form;
using game;
using Larkmoor.Host;
using Larkmoor.Host.Headless;
using main;
using vanto.nexa.ui;

namespace Larkmoor.Bench;

/// <summary>What most benches play with.</summary>
static class NewGame
{
    /// <summary>The whole game on its main screen, with a clock that moves by hand.</summary>
    public static AppData Open()
    {
        (Machine.Clock, Machine.Window, Machine.System) = (new HandClock(), new HeadlessWindow(), new HeadlessSystem());
        Machine.ContentFolder = Path.Combine(AppContext.BaseDirectory, "Data");
        MainLoop.Start(new main.Main());
        var (hub, forms) = (AppData.GetInstance(), FormManager.GetInstance());
        while (forms.GetTopForm() != hub.frmTitle_ || forms.GetFormsNum() > 1)
            MonkeyHands.Frame();
        hub.NewGame(0, "bench", true, 0);
        // The story would open its own screens.
        Array.Fill(hub.eventNum_, 1);
        forms.ChangeCurrentForm(hub.frmGame_, false);
        while (forms.GetTopForm() != hub.frmGame_ || !hub.frmGame_.IsAlive())
            MonkeyHands.Frame();
        return hub;
    }

    /// <summary>Its tables and its map, without any screen.</summary>
    public static AppData Load()
    {
        Machine.System = new HeadlessSystem();
        Machine.ContentFolder = Path.Combine(AppContext.BaseDirectory, "Data");
        var hub = AppData.GetInstance();
        hub.InitSystemSaveData();
        hub.frmBoot_.LoadTables();
        hub.frmBoot_.Setting();
        hub.NewGame(0, "bench", true, 0);
        return hub;
    }
}
