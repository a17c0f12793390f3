/*
 * Shows the map of a new game in a window, where it can be scrolled and zoomed without the game's
 * forms. Run opens the window and hands the view to the main loop. OnCreate loads tables and
 * resources, starts a game, lets the caller build on the map and sets up an offscreen picture with
 * a still and a moving layer. OnUpdate moves the camera, changes the zoom and marks the still
 * layer as old when the zoom changes; DrawMoving renders that layer again only then. OnDraw
 * stretches the offscreen picture to the window.
 */
using cfg;
using game;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using main;
using vanto.common.cfg;
using vanto.nexa.graphics;
using vanto.nexa.type;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.Gallery;

/// <summary>The map of a new game without the game around it.</summary>
sealed class MapView(int zoom, Action build) : IApplication
{
    Offscreen offscreen;
    int zoom = zoom;
    bool isStillLayerOld = true;

    protected override Type ConfigType => typeof(MyConfig);

    public static void Run(int width, int height, int zoom, Action build)
    {
        // The run keeps its data in a fresh temporary folder. It is deleted only after the window
        // is disposed, because the window's using lies inside the try block.
        Machine.DataFolder = Directory.CreateTempSubdirectory("larkmoor-gallery").FullName;
        try
        {
            using var window = SdlWindow.Open("Larkmoor Links: map", width, height);
            var view = new MapView(zoom, build);
            Init(view);
            // Prints exceptions at the moment they are thrown, including those that are caught
            // later.
            AppDomain.CurrentDomain.FirstChanceException += (_, e) => Console.Error.WriteLine(e.Exception);
            MainLoop.Run(view);
        }
        finally
        {
            Directory.Delete(Machine.DataFolder, recursive: true);
        }
    }

    /// <summary>
    /// The order matters: tables and resources are loaded before NewGame, and building follows it
    /// because it needs the new map.
    /// </summary>
    public override void OnCreate()
    {
        Config.PRINT = true; TerminateCheckEnable = false;
        SetViewport(240, 240);
        var hub = AppData.GetInstance();
        hub.InitSystemSaveData();
        Language.LoadTranslateTable();
        hub.frmBoot_.LoadTables();
        hub.frmBoot_.Setting();
        hub.resGolfCom_ = Load(AppData.RSRES_GOLFCOM);
        hub.resCom_ = Load(AppData.RSRES_COM);
        hub.resComNumber_ = Load(AppData.RSRES_COMNUMBER);
        hub.resMapChip_ = Load(AppData.RSRES_MAPCHIP);
        hub.resQuillonCom_ = Load(AppData.RSRES_QUILLON_COM);
        hub.resEffect_ = Load(AppData.RSRES_EFFECT);
        hub.resImageElse_ = Load(AppData.RSRES_IMAGEELSE);
        // No sounds are loaded. The array gives 31 empty slots in their place.
        hub.resSound_ = new ResourceManager { sound = new SoundBase[31] };
        hub.NewGame(0, "Larkmoor", true, 0);
        build?.Invoke();
        if (Environment.GetEnvironmentVariable("MAPBUILD") is { } what)
            Fill(what);
        if (Scale == 1)
            Camera.pos.Set(1620, 150, 0);
        offscreen = Offscreen.CreateOffscreen(DrawMoving, DrawStill, GetLayout, 0, 1);
    }

    /// <summary>
    /// Builds each facility of a comma-separated list in its four rotations, at x = 4, 8, 12 and
    /// 16. Each further id goes three cells lower in y, so the first stands at 30 and the second at
    /// 27. An entry that is not a number throws.
    /// </summary>
    static void Fill(string what)
    {
        var hub = AppData.GetInstance();
        var ids = what.Split(',').Select(int.Parse).ToArray();
        int x = 4, y = 30;
        foreach (var id in ids)
        {
            for (var r = 0; r < 4; r++)
            {
                var row = hub.tenantData_[id];
                var cells = data.TenantData.SETMAPCHIP_ADDRESS[row.mapchipPattern_][r];
                data.TenantData.Build([x, y], id, r, false, false);
                x += 4;
            }
            x = 4;
            y -= 3;
        }
        hub.map_.Proc_updateMapchip(true);
    }

    static ResourceManager Load(int record)
    {
        var pack = new ResourceManager();
        pack.Load(AppData.RS_RESOURCE, record, 3);
        return pack;
    }

    int ViewWidth => Machine.Window.Width / Scale;
    int ViewHeight => Machine.Window.Height / Scale;
    /// <summary>
    /// Whole pixels per unit: MAPSCALE if it is set, otherwise one for every 360 pixels of window
    /// height and at least 1. A height of 720 gives 2, one of 300 gives 1.
    /// </summary>
    static int Scale => int.Parse(Environment.GetEnvironmentVariable("MAPSCALE") ?? Math.Max(1, Machine.Window.Height / 360).ToString());

    /// <summary>
    /// Zoom is a percentage, so a smaller one needs a larger picture: 640 units at 75 give 853,
    /// plus 1 for the fraction that the division drops. The long factor keeps the product from
    /// overflowing.
    /// </summary>
    void GetLayout(ref int width, ref int height, ref Image.Format format, ref Image.Filter filter)
    {
        (width, height) = ((int)(ViewWidth * 100L / zoom) + 1, (int)(ViewHeight * 100L / zoom) + 1);
        (format, filter) = (Image.Format.ARGB32, Image.Filter.Bilinear);
    }

    void SetView() => (form.GameForm.GAME_VIEW_W, form.GameForm.GAME_VIEW_H) = (ViewWidth * 100 / zoom, ViewHeight * 100 / zoom);

    /// <summary>
    /// The still layer is drawn with the camera at zero, because DrawMoving shifts the finished
    /// layer by the camera position. Drawn at the real position, it would be shifted twice. The
    /// position is put back at the end for the moving objects.
    /// </summary>
    bool DrawStill(Graphics g, Offscreen offscreen)
    {
        var hub = AppData.GetInstance();
        var place = new vanto.nexa.m3d4.util3d.Vector3D(Camera.pos);
        Camera.pos.Set(0, 0, 0);
        SetView();
        hub.camera.SetDrawCenter(0, 0, form.GameForm.GAME_VIEW_W, form.GameForm.GAME_VIEW_H);
        hub.ClearZSortObjects();
        hub.map_.Draw_staticRender(g);
        hub.zsort(AppData.ZLIST_TMP);
        hub.DrawZSortObjects(g, true);
        Camera.pos.Set(place);
        return true;
    }

    bool DrawMoving(Graphics g, Offscreen offscreen)
    {
        var hub = AppData.GetInstance();
        offscreen.Clear(255, 0, 255, 0);
        g.ClearClip();
        // The layer moves against the camera: a camera at (1620, 150) shifts it by -1620 and 150.
        // Only x is negated, since the camera's y grows upwards.
        offscreen.SetStaticsTransform(-(int)Camera.pos.x_, (int)Camera.pos.y_, 0, 1, 1);
        Offscreen.SetLowDepthScaling(1024f / AppData.ZSCALE);
        if (isStillLayerOld)
        {
            offscreen.RenderStatics();
            isStillLayerOld = false;
        }
        hub.ClearZSortObjects();
        hub.map_.Draw_dynamicRender(g);
        UserData.GetInstance().Draw_dynamicRender(g);
        hub.zsort(AppData.ZLIST_TMP);
        hub.DrawZSortObjects(g, true);
        g.GetMeshManager().SetDepth(3000, false);
        UserData.GetInstance().Draw_afterZSort(g);
        hub.DrawEffect(g);
        return true;
    }

    public override void OnUpdate()
    {
        var input = Machine.Input;
        if (input.WentDown(Key.Escape))
            MainLoop.Quit();
        var before = zoom;
        // One notch of the wheel is five percentage points. The cast drops fractions, so a turn of
        // less than a fifth of a notch changes nothing.
        zoom = Math.Clamp(zoom + (int)(input.Wheel * 5), 25, 200);
        // The flag is only ever raised here, so a redraw that is still waiting is not lost when
        // the next update leaves the zoom alone.
        isStillLayerOld |= before != zoom;
        int Step(int key) => input.IsHeld(key) ? 8 : 0;
        Camera.pos.Add(Step(Key.Right) - Step(Key.Left), Step(Key.Up) - Step(Key.Down), 0);
        // The frame counter and the tenants are advanced by hand, as no game form is opened here
        // to do it.
        UserData.GetInstance().frame_++;
        foreach (var tenant in UserData.GetInstance().tenantList_)
            tenant.Update();
    }

    public override void OnDraw()
    {
        Config.checkCount_++;
        Seb.ThisFrameRenderAnimation();
        Seb.ResetThisFrameRender();
        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint();
        g.Scale(Scale * 100);
        g.FillRect(0, 0, ViewWidth, ViewHeight, unchecked((int)0xff203040));
        // The source area grows as the zoom falls: at 50 twice the width and height of the view is
        // squeezed into the window.
        g.DrawScaledImage(offscreen.Image, 0, 0, ViewWidth, ViewHeight, 0, 0, ViewWidth * 100 / zoom, ViewHeight * 100 / zoom);
        canvas.EndPaint();
    }
}
