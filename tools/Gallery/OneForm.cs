/*
 * Runs the game and opens a form chosen by its class name over a prepared resort. After each
 * update of the game, OnUpdate looks at the top form: from the title it starts a game and goes to
 * the main form, and from the main form it pushes the wanted one. Make creates that form from the
 * table of special makers or, failing that, by reflection.
 */
using form;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using main;
using surface;
using vanto.common.cfg;
using vanto.nexa.form;
using vanto.nexa.ui;

namespace Larkmoor.Gallery;

/// <summary>The real game, which opens one of the forms that nothing in it leads to, and opens it again whenever it closes.</summary>
sealed class OneForm(string name, int page) : Main
{
    /// <summary>Forms that need more than the number of a page.</summary>
    static readonly Dictionary<string, Func<int, FormBase>> makers = new()
    {
        ["AccountDeleteForm"] = _ => new AccountDeleteForm(AccountDeleteForm.TYPE_GAME_ACCOUNT, "delete", "", LibraryFormBase.ID_DLGCMD, LibraryFormBase.ID_SWITCH),
        ["DialogForm"] = type => new DialogForm(type, "メッセージ", "セーブデータを削除しました", null, false),
        ["ReviewForm"] = _ => new ReviewForm(GameView.GetInstance().GetGameWidth(), GameView.GetInstance().GetGameHeight(), LibraryFormBase.ID_DLGCMD),
        ["SplashForm"] = state => Enter(new SplashForm { nextForm_ = AppData.GetInstance().frmGame_ }, state),
    };

    /// <summary>
    /// Sets the state before the form is pushed and returns the form, so that the table entry can
    /// stay a single expression.
    /// </summary>
    static SplashForm Enter(SplashForm splash, int state)
    {
        splash.SetState(state);
        return splash;
    }

    /// <param name="services">A file with the addresses of a server; null: there is none.</param>
    public static void Run(string name, int page, string? services)
    {
        Machine.DataFolder = Directory.CreateTempSubdirectory("larkmoor-gallery").FullName;
        try
        {
            if (services != null)
                Config.ReadServices(File.ReadAllLines(services));
            using var window = SdlWindow.Open($"Larkmoor Links: {name} {page}", 1280, 720);
            using var audio = Machine.Audio = SdlAudio.Open();
            MainLoop.Run(new OneForm(name, page));
        }
        finally
        {
            Directory.Delete(Machine.DataFolder, recursive: true);
        }
    }

    public override void OnUpdate()
    {
        // The game updates first, so the top form read below is the current one. While the wanted
        // form is open neither branch applies; once it closes, the main form is on top again and a
        // new one is pushed.
        base.OnUpdate();
        var (hub, forms) = (AppData.GetInstance(), FormManager.GetInstance());
        var top = forms.GetTopForm();
        if (top == hub.frmTitle_ && top.IsAlive())
        {
            hub.NewGame(0, "Larkmoor", true, 0);
            PlayedResort.Make();
            forms.ChangeCurrentForm(hub.frmGame_, false);
        }
        else if (top == hub.frmGame_ && top.IsAlive())
            forms.Push(Make());
    }

    FormBase Make()
    {
        if (makers.TryGetValue(name, out var make))
            return make(page);
        // The name must match exactly, including case, and belong to a subclass of FormBase.
        var type = new[] { typeof(FormBase).Assembly, typeof(AppData).Assembly }.SelectMany(assembly => assembly.GetTypes())
            .FirstOrDefault(type => type.Name == name && type.IsSubclassOf(typeof(FormBase)))
            ?? throw new ArgumentException($"There is no form {name}.");
        // A public constructor with a single int gets the page. Otherwise the parameterless one is
        // used and the page is ignored; a form with neither throws.
        return (FormBase)(type.GetConstructor([typeof(int)])?.Invoke([page]) ?? Activator.CreateInstance(type)!);
    }
}
