/*
 * Makes a single form from its name and a number, so that it can be shown without playing up to
 * it. Make looks into makers first, whose functions also prepare what the form reads, such as a
 * friend, a product or a list of games; other names are searched among the types of two
 * assemblies. The makers write into shared objects of the game, so what one of them sets is still
 * there for the next form. Those that need the shop call OpenStore before they open the service.
 */
using form;
using main;
using surface;
using system.billing;
using system.billing.ui;
using system.form;
using system.service;
using vanto.common.cfg;
using vanto.nexa.form;
using vanto.nexa.system.lineup.ui;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.Helpers;

/// <summary>Forms by their names, also those that nothing in the game leads to.</summary>
public static class OneForm
{
    /// <summary>Forms that need more than the number of a page.</summary>
    static readonly Dictionary<string, Func<int, FormBase>> makers = new()
    {
        ["AccountButtons"] = _ => new AccountButtons(),
        ["AccountDeleteForm"] = _ => new AccountDeleteForm(AccountDeleteForm.TYPE_GAME_ACCOUNT, "delete", "", LibraryFormBase.ID_DLGCMD, LibraryFormBase.ID_SWITCH),
        ["BillingForm"] = MakeShopPage,
        ["DialogForm"] = type => new DialogForm(type, "メッセージ", "セーブデータを削除しました", null, false),
        ["GraphicsFontForm"] = _ => DrawTitle(),
        ["HttpForm"] = _ => new HttpForm((_, _) => Thread.Sleep(20), null),
        ["InstallForm"] = MakeInstallPage,
        ["KeyboardForm"] = _ => KeyboardForm.MakeKeyboardForm(0, "ﾆｯｸﾈｰﾑ", "Larkmoor", 14),
        ["FriendForm"] = MakeFriendPage,
        ["LanguageSelectForm"] = _ => new LanguageSelectForm(["日本語", "English", "Deutsch"], 1, null),
        ["LineupForm"] = _ => Recommend(),
        ["RestoreForm"] = _ => MakeRestore(),
        ["ReviewForm"] = _ => new ReviewForm(GameView.GetInstance().GetGameWidth(), GameView.GetInstance().GetGameHeight(), LibraryFormBase.ID_DLGCMD),
        ["SplashForm"] = state => Enter(new SplashForm { nextForm_ = AppData.GetInstance().frmGame_ }, state),
        ["TranslatorForm"] = page => new TranslatorForm(page),
    };

    /// <summary>The server has the player among its friends.</summary>
    static bool isKnown;

    /// <summary>About somebody who has played for three hours. The list is the server's: there one player is a friend, and others ask.</summary>
    static FriendForm MakeFriendPage(int page)
    {
        var player = MyFriend.GetInstance();
        if (page >= FriendForm.TYPE_FRIEND_LIST)
            player.SetFriendName("Larkmoor");
        // The conditions are tried from left to right: without a development service no login is
        // attempted, and after the first success none is repeated.
        if (Config.SERVICE_DEV != "" && !isKnown && VantoService.Open().ConnectLogin(false, false))
        {
            // Set before the requests, so a failing one is not tried again by the next page.
            isKnown = true;
            player.CgiRegistFriend("Larkmoor", 0);
            if (page == FriendForm.TYPE_FRIEND_LIST && player.GetFriendNum() == 0)
                player.CgiApproveFriend("4000001");
        }
        // Assigned after the exchange with the server, so the page tells of the same friend with
        // or without it. The 185 minutes below are 3 hours and 5 minutes.
        player.friSave_.ints[FriendData.FRISAVEI_FLAG] = FriendData.FRISAVE_FLAG_ABOUT_FRIEND;
        var friend = new Friend("5000002|Marigold|3|185");
        player.newFriendList_ = [friend];
        player.friSave_.ints[FriendData.FRISAVEI_MINUTE_DIFF] = 185;
        // The error page has its own factory, whose result must be a FriendForm or the cast
        // throws.
        return page == FriendForm.TYPE_ERROR_MSG ? (FriendForm)FriendForm.MakeErrorDialog() : new FriendForm(page) { friend_ = friend, value1_ = 4 };
    }

    /// <summary>A title with all that the converter knows. Its picture lies with the gallery's content then.</summary>
    static GraphicsFontForm DrawTitle()
    {
        // The task has to be in the list before the form starts to work on it.
        GraphicsFont.taskList_.Add(new("larkmoor", "Larkmoor Links", 24, 1, "255,240,150|250,180,40|200,90,20", "0", "40,20,10,255", "255,255,255|90,40,20"));
        return new();
    }

    /// <summary>
    /// Two types need a text besides their number and have factories of their own; the rest take
    /// the number alone.
    /// </summary>
    static InstallForm MakeInstallPage(int type) => type switch
    {
        InstallForm.TYPE_BOOT_WAIT => InstallForm.MakeInstallBootWait("code"),
        InstallForm.TYPE_WEB_VIEW => InstallForm.CreateWeb("https://example.org/list"),
        _ => new InstallForm(type),
    };

    static LineupForm Recommend()
    {
        var tennis = new LineupData { gameId_ = 2, url_ = "https://example.org/tennis", image_ = Image.Load("icon/064.png", Image.Format.Default, Image.Filter.Default) };
        tennis.explain_ = Language.Japanese() ? "芝の上の<br>テニスクラブを<br>作ろう!" : "Build a tennis club<br>on the greenest<br>of lawns!";
        // Replaces the whole list, so the form shows this one game.
        MyLineup.GetInstance().showLineups_ = [tennis];
        return new();
    }

    static SplashForm Enter(SplashForm splash, int state)
    {
        // Comes after the caller has set nextForm_, so the splash knows where it leads when it
        // enters the state.
        splash.SetState(state);
        return splash;
    }

    public static void OpenStore()
    {
        // A scripted store that is already in place stays, with its script and answer time;
        // another store is replaced.
        if (StoreBase.platform_ is not ScriptedStore)
            StoreBase.platform_ = new ScriptedStore { AnswerTime = 500 };
    }

    static RestoreForm MakeRestore()
    {
        OpenStore();
        VantoService.Open();
        return new(null);
    }

    /// <param name="page">The type of the screen, and ten times the number of a product in the shop's list.</param>
    static BillingForm MakeShopPage(int page)
    {
        OpenStore();
        VantoService.Open();
        // Page 23 is the product at index 2 on a screen of type 3. An index beyond the list
        // throws.
        var item = MyBilling.GetInstance().GetItemListAll()[page / 10];
        // The task and the form must speak of the same product, so both get this item.
        return new BillingForm(page % 10, new ApplyTask(item, ApplyTask.TYPE_PROVISION, true)) { item_ = item };
    }

    public static FormBase Make(string name, int page)
    {
        // Makers that name their argument with an underscore ignore the page.
        if (makers.TryGetValue(name, out var make))
            return make(page);
        // The assembly of FormBase is searched before that of AppData, so its form wins if both
        // have the name. Types of that name which are not forms are passed over.
        var type = new[] { typeof(FormBase).Assembly, typeof(AppData).Assembly }.SelectMany(assembly => assembly.GetTypes())
            .FirstOrDefault(type => type.Name == name && type.IsSubclassOf(typeof(FormBase)))
            ?? throw new ArgumentException($"There is no form {name}.");
        // A public constructor with one int gets the page. Without one the form is made by its
        // parameterless constructor and the page has no effect.
        return (FormBase)(type.GetConstructor([typeof(int)])?.Invoke([page]) ?? Activator.CreateInstance(type)!);
    }
}
