using System.Runtime.InteropServices;
using form;
using game;
using java.util;
using Larkmoor.ArtKit;
using Larkmoor.Host;
using Larkmoor.Host.Headless;
using Larkmoor.Host.Sdl;
using Larkmoor.PackBuilder;
using main;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.Gallery;

/// <summary>
/// Pictures of the title, the main screen and all small screens, in one language and window size: one file for each, and all
/// together on a sheet. They look the same in every run. Texts that are wider than their place are told.
/// </summary>
sealed class ScreenSheet(string folder, string[] wanted)
{
    /// <summary>Updates after which a screen has opened and its first texts stand.</summary>
    const int Settled = 50;

    const int Columns = 8, Gap = 4, LabelHeight = 9;

    /// <summary>What can be wanted beside the small screens.</summary>
    public static readonly string[] Others = ["game", "title", "saves", "weather", "question", "entry", "notice"];

    static AppData Hub => AppData.GetInstance();
    static FormManager Forms => FormManager.GetInstance();

    readonly List<(string Label, Pixmap Picture)> pictures = [];

    /// <param name="wanted">Numbers of small screens, or names of the others; none: all.</param>
    public static void Make(string folder, string language, int width, int height, string[] wanted) => GameWindow.LeaveNothing(() =>
    {
        using var window = SdlWindow.Open("Larkmoor Links: screens", width, height);
        Machine.System = new HeadlessSystem { Locale = (language, "") };
        Machine.Clock = new HandClock();
        JRandom.fix_ = true;
        Directory.CreateDirectory(folder);
        new ScreenSheet(folder, wanted).Run();
    });

    void Run()
    {
        MainLoop.Start(new Main());
        Until(IsTitle);
        OpenResort();
        Shoot("game");
        if (IsWanted("title") || IsWanted("saves") || IsWanted($"{SubForm.TYPE_SAVE_MENU}"))
            ShootTitle();
        foreach (int type in SubForm.Types)
            if (type != SubForm.TYPE_SAVE_MENU && IsWanted($"{type}"))
                ShootScreen(type);
        OpenResort();
        ShootWeathers();
        ShootPanels();
        MainLoop.Finish();
        File.WriteAllBytes(Path.Combine(folder, "sheet.png"), PictureFile.Encode(Arrange()));
        Console.WriteLine($"{pictures.Count} screens in {folder}");
    }

    bool IsWanted(string name) => wanted.Length == 0 || wanted.Contains(name);

    void ShootScreen(int type)
    {
        OpenResort();
        if (type is > SubForm.TYPE_MAIN_MENU and <= SubForm.TYPE_SYSTEM_MENU)
        {
            OpenMenu(type);
            return;
        }
        var screen = PlayedResort.MakeScreen(type);
        Forms.Push(screen);
        for (int i = 0; i < Settled; i++)
            Frame();
        // Some only do something and close.
        if (Forms.GetFormIndex(screen) == -1)
            return;
        // Of a list its beginning is enough, and nobody looks at every facility.
        int chosen = screen.select_;
        foreach (var (i, _) in PlayedResort.TurnPages(screen, Press).Where(_ => screen.select_ == chosen).Take(2 * Columns).Index())
            Shoot(i == 0 ? $"{type}" : $"{type} {i + 1}");
    }

    /// <summary>Such a list stands beside its picture in the main menu.</summary>
    void OpenMenu(int type)
    {
        Hub.frmGame_.Push_menuForm();
        Frame();
        ((SubForm)Forms.GetTopForm()).select_ = type - SubForm.TYPE_MAIN_MENU;
        Press(Key.Return);
        for (int i = 0; i < 5; i++)
            Frame();
        Shoot($"{type}");
    }

    static void Press(int key)
    {
        Machine.Input.SetKey(key, true);
        Frame();
        Machine.Input.SetKey(key, false);
        Frame();
        Frame();
    }

    static bool IsTitle() => Forms.GetTopForm() == Hub.frmTitle_ && Hub.frmTitle_.IsAlive();

    void ShootTitle()
    {
        const int MenuShows = 105;
        Hub.OnSaveGame(true);
        Hub.OnSaveGame(false);
        Forms.ChangeCurrentForm(Hub.frmTitle_, false);
        Until(IsTitle);
        for (int i = 0; i < MenuShows; i++)
            Frame();
        Shoot("title");
        Press(Key.Return);
        Shoot("saves");
        Press(Key.Return);
        Shoot($"{SubForm.TYPE_SAVE_MENU}");
        OpenResort();
    }

    void ShootWeathers()
    {
        var (state, now) = (UserData.GetInstance(), UserData.GetInstance().Get_weatherId());
        for (int weather = 0; weather < UserData.WEATHERID_MAX; weather++)
        {
            state.Change_weather(weather);
            Frame();
            Shoot($"weather {weather}");
        }
        state.Change_weather(now);
    }

    /// <summary>What the framework shows over any screen.</summary>
    void ShootPanels()
    {
        var app = IApplication.GetCurrentApp();
        app.StartGUI_Dialog(Dialog.DIALOG_YESNO, Language.LT("確認"), Language.LT("ゲームを終了します"), null);
        Frame();
        Shoot("question");
        app.CancelGUI_Dialog();
        app.StartGUI_Input(Language.LT("ゴルフ場の名前(全角７文字)"), "Breezy Links", 0, "OK", Language.LT("ｷｬﾝｾﾙ"));
        Frame();
        Shoot("entry");
        app.CancelGUI_Dialog();
        app.ShowNotice("Breezy Links", false);
        Frame();
        Shoot("notice");
    }

    static void Frame()
    {
        MainLoop.Step();
        MainLoop.WaitForNextFrame();
    }

    static void Until(Func<bool> isReached)
    {
        while (!isReached())
            Frame();
    }

    /// <summary>The same for each screen, whatever the last one did.</summary>
    static void OpenResort()
    {
        GameUtil.random = new JRandom();
        Hub.NewGame(0, "Larkmoor", true, 0);
        PlayedResort.Make();
        Forms.ChangeCurrentForm(Hub.frmGame_, false);
        Until(() => Forms.GetTopForm() == Hub.frmGame_ && Hub.frmGame_.IsAlive());
        for (int i = 0; i < 5; i++)
            Frame();
    }

    void Shoot(string name)
    {
        if (!IsWanted(name.Split(' ')[0]))
            return;
        foreach (var fault in TextCheck.Find(Frame))
            Console.WriteLine($"{name}: {fault}");
        var window = Machine.Window;
        var full = new Pixmap(window.Width, window.Height);
        Machine.Gpu.Read(0, 0, full.Width, full.Height, MemoryMarshal.Cast<uint, int>(full.Pixels.AsSpan()));
        File.WriteAllBytes(Path.Combine(folder, name.PadLeft(3, '0') + ".png"), PictureFile.Encode(full));
        // On the sheet, a pixel of the art is one pixel.
        float scale = IApplication.GetCurrentApp().GetScaleRatio(false) / 100;
        pictures.Add((name, ArtKit.Brush.Paint((int)(full.Width / scale), (int)(full.Height / scale), (x, y) => full[(int)((x + 0.5f) * scale), (int)((y + 0.5f) * scale)])));
    }

    Pixmap Arrange()
    {
        if (pictures.Count == 0)
            return new Pixmap(1, 1);
        var first = pictures[0].Picture;
        var (width, height) = (first.Width + Gap, first.Height + LabelHeight + Gap);
        var sheet = new Pixmap(Columns * width + Gap, (pictures.Count + Columns - 1) / Columns * height + Gap);
        sheet.Fill(0, 0, sheet.Width, sheet.Height, 0xff8890a4);
        foreach (var (i, (label, picture)) in pictures.Index())
        {
            var (x, y) = (Gap + i % Columns * width, Gap + i / Columns * height);
            Lettering.Normal.Write(sheet, x, y, label, 0xffffffff);
            sheet.Put(picture, x, y + LabelHeight);
        }
        return sheet;
    }
}
