/*
 * Shows pages of the game's own drawing code in a window, without running the game's screens. Run
 * opens the window, initializes the application and starts the loop; OnCreate loads the tables and
 * packs that the pages draw from. After that OnUpdate counts and turns the pages with the arrow
 * keys, and OnDraw hands page and count to KitPages.
 */
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using cfg;
using main;
using vanto.common.cfg;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.Gallery;

/// <summary>The game's drawing helpers at work, without the game: packs and tables are there, screens are not.</summary>
sealed class Kit : IApplication
{
    /// <summary>
    /// Made at the end of OnCreate, after the tables and packs. OnUpdate and OnDraw need it.
    /// </summary>
    KitPages pages;
    /// <summary>
    /// update rises by one with each OnUpdate and is the clock of all animation on the pages.
    /// </summary>
    int page, update;

    protected override Type ConfigType => typeof(MyConfig);

    public static void Run(int page) => GameWindow.LeaveNothing(() =>
    {
        using var window = SdlWindow.Open("Larkmoor Links: drawing kit", 1280, 720);
        var kit = new Kit { page = page };
        Init(kit);
        MainLoop.Run(kit);
    });

    public override void OnCreate()
    {
        SetViewport(240, 240);
        var hub = AppData.GetInstance();
        hub.InitSystemSaveData();
        Language.LoadTranslateTable();
        hub.frmBoot_.LoadTables();
        hub.frmBoot_.Setting();
        hub.resGolfCom_ = Load(AppData.RSRES_GOLFCOM);
        hub.resCom_ = Load(AppData.RSRES_COM);
        hub.resComNumber_ = Load(AppData.RSRES_COMNUMBER);
        hub.resQuillonCom_ = Load(AppData.RSRES_QUILLON_COM);
        hub.resEffect_ = Load(AppData.RSRES_EFFECT);
        hub.resCharaBody_ = Load(AppData.RSRES_CHARA_BODY);
        hub.resCharaHand_ = Load(AppData.RSRES_CHARA_HAND);
        hub.resCharaHead_ = Load(AppData.RSRES_CHARA_HEAD);
        hub.resWeapon_ = Load(AppData.RSRES_WEAPON);
        hub.resWeaponEffect_ = Load(AppData.RSRES_WEAPON_EFFECT);
        hub.resWeather_ = Load(AppData.RSRES_WEATHER);
        hub.resEvent_ = Load(AppData.RSRES_EVENT);
        // No sounds are loaded: this manager has 31 slots and nothing put into them.
        hub.resSound_ = new ResourceManager { sound = new SoundBase[31] };
        pages = new KitPages();
    }

    /// <summary>
    /// Each call makes a manager of its own for one record of the game's resources.
    /// </summary>
    static ResourceManager Load(int record)
    {
        var pack = new ResourceManager();
        pack.Load(AppData.RS_RESOURCE, record, 3);
        return pack;
    }

    public override void OnUpdate()
    {
        update++;
        var input = Machine.Input;
        // Adding Count keeps the sum from falling below zero: Left on page 0 of 5 gives (0 + 5 -
        // 1) % 5 = 4. The remainder also brings a start page past the end back into range.
        page = (page + pages.Count + (input.WentDown(Key.Right) ? 1 : 0) - (input.WentDown(Key.Left) ? 1 : 0)) % pages.Count;
        if (input.WentDown(Key.Escape))
            MainLoop.Quit();
    }

    public override void OnDraw()
    {
        // No screens run here to do it, so the counter and the sets' animation are moved on by
        // hand, once for each drawing and before the page is drawn.
        Config.checkCount_++;
        Seb.ThisFrameRenderAnimation();
        Seb.ResetThisFrameRender();
        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint();
        g.Scale(GetScaleRatio(false));
        pages.Draw(g, page, update);
        canvas.EndPaint();
    }
}
