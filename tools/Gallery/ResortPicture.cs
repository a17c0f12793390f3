using System.Diagnostics;
using form;
using game;
using Larkmoor.Host;
using Larkmoor.Host.Headless;
using Larkmoor.Host.Sdl;
using main;
using vanto.nexa.ui;

namespace Larkmoor.Gallery;

/// <summary>A busy moment between club house and holes, in the first saved game of a folder.</summary>
sealed class ResortPicture(string file) : Main
{
    /// <summary>At this zoom a dot of the map has exactly two pixels, which keeps the picture sharp and its file small.</summary>
    const int Width = 1066, Height = 600, Zoom = 80;

    const int Guests = 21;

    /// <summary>The tile in the middle.</summary>
    const int X = 20, Y = 14;

    /// <summary>A sensible player makes the game first. He needs no window, which would slow him down.</summary>
    public static void PlayAndMake(string file) => GameWindow.LeaveNothing(() =>
    {
        (Machine.Clock, Machine.Window, Machine.System) = (new HandClock(), new HeadlessWindow(), new HeadlessSystem());
        MainLoop.Start(new Main());
        var (hub, forms) = (AppData.GetInstance(), FormManager.GetInstance());
        while (forms.GetTopForm() != hub.frmTitle_ || forms.GetFormsNum() != 1)
            Frame();
        new SensiblePlayer(hub).Play(seed: 12, pause: 10, _ => hub.save_.ints[AppData.SAVEI_YEAR] == 8 - 1);
        hub.OnSaveGame(false);
        Process.Start(Environment.ProcessPath, ["--resort", file, Machine.DataFolder]).WaitForExit();
    });

    /// <param name="saves">The game is loaded from here, and never saved.</param>
    public static void Make(string file, string saves)
    {
        Machine.DataFolder = saves;
        using var window = SdlWindow.Open("Larkmoor Links: resort", Width, Height);
        Machine.Clock = new HandClock();
        MainLoop.Run(new ResortPicture(file));
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        var (hub, forms) = (AppData.GetInstance(), FormManager.GetInstance());
        if (forms.GetTopForm() == hub.frmTitle_ && forms.GetFormsNum() == 1)
        {
            hub.LoadGame(0, false);
            forms.ChangeCurrentForm(hub.frmGame_, false);
        }
        else if (forms.GetTopForm() is SubForm screen)
            screen.Pop();
        else if (forms.GetTopForm() == hub.frmGame_ && hub.frmGame_.IsAlive())
        {
            var corner = Map.MAPCHIP_SPOS[Y][X];
            hub.frmGame_.SetScale(Zoom);
            hub.frmGame_.Set_cameraPosition(corner[0] + Map.STEP_W / 2, corner[1]);
            // Time passes faster than it could be drawn.
            for (var ticks = 0; ticks < 500 && forms.GetTopForm() == hub.frmGame_ && !IsGoodMoment(); ticks++)
                hub.frmGame_._update(0);
            // Nobody is here to confirm them, and their signs would hide the guests.
            foreach (var tenant in UserData.GetInstance().tenantList_)
                tenant.Off_gameFlag(Tenant.GAMEFLAG_IS_LVUP);
        }
    }

    public override void OnDraw()
    {
        base.OnDraw();
        if (AppData.GetInstance().frmGame_?.scale_ != Zoom || !IsGoodMoment())
            return;
        using var picture = Snapshot.Take();
        File.WriteAllBytes(file, picture.ToPng());
        MainLoop.Quit();
    }

    static bool IsGoodMoment()
    {
        var (hub, state) = (AppData.GetInstance(), UserData.GetInstance());
        return FormManager.GetInstance().GetTopForm() == hub.frmGame_ && !state.Is_compeNow() && state.Get_actingAdvertiseNum() == 0
            && state.paramI_[UserData.PARAMI_ENDMONTH_STATE] == UserData.ENDMONTHSTATE_NONE
            && state.Get_weatherId() == UserData.WEATHERID_SUNNY && hub.guestList_.Count(IsSeen) >= Guests;
    }

    /// <summary>In the view, and not below its bars.</summary>
    static bool IsSeen(Character2 guest)
    {
        var place = Map.MAPCHIP_SPOS[guest.address_[1]][guest.address_[0]];
        return Math.Abs(place[0] - Camera.pos.x_) < 250 && Math.Abs(place[1] - Camera.pos.y_) < 110;
    }

    static void Frame()
    {
        MainLoop.Step();
        MainLoop.WaitForNextFrame();
    }
}
