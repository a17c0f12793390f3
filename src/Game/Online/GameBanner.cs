using system.billing;

namespace surface;

/// <summary>
/// The strip below the game while adverts are on: our own banners, a different one every 20 seconds, until the network has
/// sent an advert. It has no height where there are no adverts.
/// </summary>
public class GameBanner : SurfaceBase
{
    const int Friend = 0, AdOff = 1, FirstOfSite = 2;

    // Milliseconds.
    const int AdvertPause = 10_000, BannerTime = 20_000, RetryPause = 1000;

    static readonly string[] FILENAMES =
    [
        "friend_banner_00.png", "ad_off_banner_00.png",
        "park_banner_00.png", "park_banner_01.png", "park_banner_02.png", "park_banner_03.png", "park_banner_04.png",
    ];

    static GameBanner instance_;

    /// <summary>Null while nothing is shown.</summary>
    static Image image_;

    readonly JRandom random_ = new();
    readonly long showBeginTime_ = JSystem.CurrentTimeMillis();
    readonly bool useAdmob_ = true;
    int current_ = -1;
    long currentBeginTime_, lastTry;

    /// <summary>Invites friends.</summary>
    string friendBanner_ = "";

    // Asked for each time: the shop may have made the banner before there was a window.
    static IApplication app_ => IApplication.GetCurrentApp();
    static Canvas canvas_ => Canvas.GetInstance();

    public static GameBanner GetInstance() => instance_ ??= new GameBanner();

    public override bool IsGameSurface() => false;
    public override void RotateClear() { }

    public bool Visible() => y_ < app_.GetHeight() && canvas_.GetAdMobView()?.IsLoad() != true;

    public override void Draw(Graphics g)
    {
        if (canvas_.GetSurfaceManager().IsRotating())
            return;
        if (!Visible())
        {
            Unload();
            return;
        }
        var now = JSystem.CurrentTimeMillis();
        var advert = canvas_.GetAdMobView();
        if (advert != null && useAdmob_ && !advert.IsStart() && now - showBeginTime_ >= AdvertPause)
            advert.Start();
        // A pack that can't be read is not opened again for every picture.
        var isDue = image_ == null ? IsOver(lastTry, RetryPause) : IsOver(currentBeginTime_, BannerTime);
        if (isDue && advert?.IsStart() != true)
            Load();
        g.FillRect(x_, y_, width_, height_, Graphics.GetColorOfRGB(0, 0, 0));
        if (image_ != null)
            DrawBanner(g, image_);
    }

    /// <summary>Also where the machine's clock has been set back: otherwise the strip would wait until that time comes again.</summary>
    static bool IsOver(long begin, int pause) => JSystem.CurrentTimeMillis() is var now && (now < begin || now - begin > pause);

    void DrawBanner(Graphics g, Image banner)
    {
        var scale = (float)height_ / banner.height_;
        var (width, height) = (banner.width_ * scale, banner.height_ * scale);
        var x = x_ + (width_ - width) * 0.5f;
        var isPressed = CheckFirstTouch(0);
        if (!isPressed)
            g.SetRenderMode(Graphics.OP_ADD, 240, 15);
        g.DrawScaledImage(banner, x, y_, width, height, 0, 0, banner.width_, banner.height_);
        if (!isPressed)
            g.SetRenderMode();
        AddTouchComponent(0, (int)(x - x_), 0, (int)width, (int)height, current_, null);
    }

    public void Load()
    {
        lastTry = JSystem.CurrentTimeMillis();
        try
        {
            using var archive = new JarInflater(Storage.Read(Storage.MEDIA_RESOURCE, false, "banner.dat"));
            friendBanner_ = StringUtil.GetString(archive.GetData("friend_banner.txt"));
            var candidates = Enumerable.Range(0, FILENAMES.Length).Where(index => CanShow(archive, index)).ToArray();
            Unload();
            if (candidates.Length == 0)
                return;
            current_ = candidates[(random_.NextInt() & int.MaxValue) % candidates.Length];
            image_ = Image.Load(archive.GetData(FILENAMES[current_]), Image.Format.Default, Image.Filter.Default);
            currentBeginTime_ = lastTry;
        }
        catch (Exception e)
        {
            Log.Info(e);
            Unload();
        }
    }

    /// <summary>The first banner is always the one for friends.</summary>
    bool CanShow(JarInflater archive, int index) =>
        (index == Friend || image_ != null) && index != current_ && archive.GetSize(FILENAMES[index]) != -1
        && (index != AdOff || !MyFormBase.Is_existForm(AppData.FORMID_BOOT) && !MyFormBase.Is_existForm(AppData.FORMID_TITLE));

    public void Unload()
    {
        image_?.Dispose();
        (image_, current_) = (null, -1);
    }

    public override void OnTouchEvent(TouchEvent evt)
    {
        if (evt.type != TouchEvent.TYPE_CLICK)
            return;
        if (evt.component.value == AdOff)
        {
            // Knows what is sold, and what has been bought before.
            VantoService.Open();
            var item = MyBilling.GetInstance().GetItem(MyBilling.ITEM_AD_OFF);
            FormManager.GetInstance().Push(new BillingForm(BillingForm.TYPE_BILLING_ITEM) { item_ = item });
        }
        else if (evt.component.value >= FirstOfSite && Config.HasSite)
            Canvas.OpenBrowser(Config.URL_SITE);
    }
}
