/*
 * Keeps and serves a column of entries in menus_, with select_ as the place of the chosen one. A
 * menu is set up by clearing menus_ and adding entries with AddMenu. FrameMenu then turns keys
 * into a move, a choice or a way back, and Draw_menu paints the plates and lays touch areas that
 * report the same places. FrameMenu needs at least one entry.
 */
namespace form;

// Menus: a column of entries, each of which opens a screen or answers whoever opened the menu.
partial class SubForm
{
    // Entries of the menus.
    public const int MENU_COURSE = 0;
    public const int MENU_BUILD = 1;
    public const int MENU_ACTION = 2;
    public const int MENU_INFO = 3;
    public const int MENU_SYSTEM = 4;
    public const int MENU_COURSE_COMPE = 5;
    public const int MENU_COURSE_CREATE = 6;
    public const int MENU_COURSE_LIST = 7;
    public const int MENU_RANKUP_TOWN = 8;
    public const int MENU_SHOP = 9;
    public const int MENU_ADVERTISE = 10;
    public const int MENU_GUEST_REQUEST = 11;
    public const int MENU_INFO_TOWN = 12;
    public const int MENU_INFO_MEMBERLIST = 13;
    public const int MENU_INFO_GROUPLIST = 14;
    public const int MENU_INFO_TENANT_LIST = 15;
    public const int MENU_INFO_GENERAION_LIST = 16;
    public const int MENU_INFO_COURSE_LIST = 17;
    public const int MENU_INFO_COURSECOMBI_LIST = 18;
    public const int MENU_SAVE = 19;
    public const int MENU_CONFIG = 20;
    public const int MENU_TUTORIAL = 21;
    public const int MENU_RANKING = 22;
    public const int MENU_EXIT = 23;
    public const int MENU_CONTINUE = 24;
    public const int MENU_NEWGAME = 25;
    public const int MENU_DELETE = 26;
    public const int MENU_TITLE = 27;
    public const int MENU_DEBUG = 28;

    /// <summary>
    /// Found by the MENU_ number, so the order has to match the constants: 29 names for 0 to 28.
    /// </summary>
    public static readonly string[] MENU_STR =
    [
        "コース", "建設", "役場", "情報", "ｼｽﾃﾑ", "ゴルフコンペ", "コース作成", "コース強化", "ランクアップ", "ショップ",
        "宣伝をする", "お客の要望", "全体情報", "お客一覧", "グループ一覧", "施設一覧", "世代人気", "コース一覧", "ｺｰｽ組み合わせ", "セーブ",
        "設定変更", "遊び方", "ハイスコア", "ゲーム終了", "続きから", "最初から", "削除する", "タイトルへ", "ﾃﾞﾊﾞｯｸｺﾏﾝﾄﾞ",
    ];

    const int MenuItemHeight = 31;

    /// <summary>Entry and 1, for each.</summary>
    int[][] menus_ = [];

    /// <summary>
    /// The order of calls is the order on the screen, and select_ counts in it.
    /// </summary>
    void AddMenu(int menuId, int state) => menus_ = [.. menus_, [menuId, state]];

    /// <summary>Keys of a menu.</summary>
    /// <returns>The chosen entry, or null.</returns>
    int[] FrameMenu(int backResult)
    {
        frame_ = Math.Min(frame_, 3);
        formMan_.DrawAllForms();
        // Outside the save menu, right chooses like the select key and left goes back.
        var (count, turnsPages) = (menus_.Length, type_ != TYPE_SAVE_MENU);
        // Wraps at both ends: up from place 0 of 5 gives (0 + 5 - 1) % 5 = 4. An empty menus_
        // would divide by zero here.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + count - 1) % count;
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % count;
        else if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || turnsPages && canvas_.CheckKeyPulse(Canvas.KEY_RIGHT))
        {
            frame_ = 3;
            return menus_[select_];
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU) || turnsPages && canvas_.CheckKeyPulse(Canvas.KEY_LEFT))
            Pop(backResult);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_SITE))
            Canvas.OpenBrowser(Config.URL_SITE);
        // Null covers a move, a way back and no key, so a caller that gets it has no entry to act
        // on.
        return null;
    }

    int[] FrameMenu() => FrameMenu(-1);

    /// <summary>Draws a list of plates. A tap beside them goes back.</summary>
    void Draw_menu(Graphics g, int type)
    {
        var plate = apdat_.resGolfCom_.seb[AppData.RESGOLFCOM_SEB_BUTTON05];
        var box = plate.GetBRect(0);
        var left = view_.GetBezellessSafeArea().Left - 15;
        // A long list moves up until its end is in sight above the soft keys.
        var needed = menus_.Length * MenuItemHeight + box.Height - MenuItemHeight + view_.GetSideSoftHeight() + g.GetOriginY() + 5;
        // Zero for a list that fits, otherwise the missing height: a view of 240 with 260 needed
        // gives -20.
        var top = Math.Min(0, view_.GetGameHeight() - needed);
        // A menu with another form above it shows no plate as selected and no finger.
        var isTop = formMan_.GetTopForm() == this;
        for (var i = 0; i < menus_.Length; i++)
        {
            var (y, isSelected) = (top + i * MenuItemHeight, isTop && i == select_);
            apdat_.DrawSeb(g, left, y + 3, plate, apdat_.resGolfCom_.img[isSelected ? AppData.RESGOLFCOM_IMG_BUTTON05 : AppData.RESGOLFCOM_IMG_BUTTON06], 0);
            DrawString_colorAndFontSizeLimit(g, LT(MENU_STR[menus_[i][0]]), left + 41, y + 11, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 74);
            DrawMenuMarks(g, menus_[i][0], left, y);
            // The area begins at y + 3 like the plate, and its value is the place in menus_.
            GameView.AddTouch(g, GameView.ID_SUBMENU, left, y + 3, box.Width, box.Height, GameView.VALUE_SELECT + i);
            if (isSelected)
                apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_L].Draw(g, left + 87, y + 18);
        }
        GameView.AddTouch(GameView.ID_KEYCLICK, GameView.KEYID_SOFT2, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
    }

    /// <summary>What is new behind an entry, or how much can be done there.</summary>
    void DrawMenuMarks(Graphics g, int item, int left, int y)
    {
        // The mark for something new takes precedence; the number is drawn for three entries, and
        // just when they have no mark.
        if (IsMenuNew(item))
            Draw_newMark(g, left + 62, y + 1, frame2_);
        else if (item is MENU_COURSE_CREATE or MENU_ADVERTISE or MENU_GUEST_REQUEST)
            Draw_menuAbleValue(g, left + 86, y - 20, item);
    }
}
