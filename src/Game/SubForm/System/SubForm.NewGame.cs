/*
 * Lets the player set up a new game in three rows: name of the resort, man or woman as owner, and
 * start. The choices are kept in frmTitle_, where StartNewGame reads them; the owner is also
 * written to the user data through OwnerGender, which the drawing reads. page_ leads from editing
 * to a cheer of 40 updates, in which keys do nothing. Then StartNewGame builds the game or, on an
 * exception, returns to editing.
 */
namespace form;

// Before a new game: the player names the resort and says who runs it. The owner and the secretary watch.
partial class SubForm
{
    public const int TYPE_NEWGAME = 35;

    /// <summary>
    /// Ends of the four phases of the wave, counted from the start of the greeting; from 24 on the
    /// owner stands still, though the greeting runs to 30.
    /// </summary>
    static readonly int[] NEWGAME_CHEER_ANIME = [6, 12, 18, 24];
    static readonly int[] NEWGAME_PAGE1_ANIME = [40];

    const int NEWGAME_SELECT_00_TOWNAME = 0;
    const int NEWGAME_SELECT_01_USERGENDER = 1;
    const int NEWGAME_SELECT_04_GAMESTART = 2;
    const int NEWGAME_SELECT_MAX = 3;

    const int WORKI_NEWGAME_FUKIDASI_CNT1 = 0;
    const int NEWGAME_FUKIDASHI_TIME = 30;

    // Of page_.
    const int NewGameEditing = 0;
    const int NewGameStarts = 1;

    const int OwnerX = 105;
    const int SecretaryX = 137;

    /// <summary>The player has given a name of his own.</summary>
    public bool newGame_changeName;

    /// <summary>Updates for which the new owner still greets.</summary>
    ref int GreetingTime => ref workI_[WORKI_NEWGAME_FUKIDASI_CNT1];

    /// <summary>Whom the pictures of the owner show.</summary>
    static ref int OwnerGender => ref udat_.paramI_[UserData.PARAMI_PRESIDENT_GENDER];

    void Init_type_newGame()
    {
        // GreetingTime refers into this array, so it has to exist before the first update or
        // drawing. Its zero means no greeting.
        workI_ = new int[1];
        page_ = NewGameEditing;
        // The last game may have had another owner.
        OwnerGender = apdat_.frmTitle_.newGameParam_userGender_;
    }

    void Update_type_newGame()
    {
        if (page_ == NewGameStarts)
        {
            if (frame_ >= NEWGAME_PAGE1_ANIME[^1])
                StartNewGame();
            return;
        }
        if (canvas_.CheckKeyPulse(Canvas.KEY_UP))
            select_ = (select_ + NEWGAME_SELECT_MAX - 1) % NEWGAME_SELECT_MAX;
        if (canvas_.CheckKeyPulse(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % NEWGAME_SELECT_MAX;
        // Counted down before the step below can set it, so a new greeting is first drawn with the
        // full 30.
        if (GreetingTime > 0)
            GreetingTime--;
        // Left and right together cancel out. With two values either key does the same: 1 - 0 = 1,
        // 1 - 1 = 0.
        if (select_ == NEWGAME_SELECT_01_USERGENDER && canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) != canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
        {
            OwnerGender = apdat_.frmTitle_.newGameParam_userGender_ = 1 - apdat_.frmTitle_.newGameParam_userGender_;
            GreetingTime = NEWGAME_FUKIDASHI_TIME;
        }
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            // frame_ starts again at 0 so that the cheer lasts its full time from this press.
            if (select_ == NEWGAME_SELECT_04_GAMESTART)
                (page_, frame_) = (NewGameStarts, 0);
            else if (select_ == NEWGAME_SELECT_00_TOWNAME)
                AskResortName();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop(-1);
    }

    void AskResortName()
    {
        var label = vanto.panel.MainPanel.IsSupportsLanguage() ? LT("ゴルフ場の名前(全角７文字)") : "Course Name (Max. 14 characters)";
        // The name comes back through the callback. The 14 agrees with both labels, a full-width
        // character counting as two.
        new panel.MainPanel(label, apdat_.frmTitle_.newGameParam_townName_, 14).Show(canvas_, OnFinishMethod_setNewGameTownName);
    }

    /// <param name="ret">Null: the old name stays.</param>
    void OnFinishMethod_setNewGameTownName(string ret) => apdat_.frmTitle_.newGameParam_townName_ = ret ?? apdat_.frmTitle_.newGameParam_townName_;

    /// <summary>For a game that also asks who runs the resort.</summary>
    void OnFinishMethod_setNewGameCharaName(string ret)
    {
        // Without a name neither the guest at place 0 nor newGame_changeName is touched.
        if (ret == null)
            return;
        apdat_.characterData_[0].Set_name(ret);
        newGame_changeName = true;
        apdat_.frmTitle_.newGameParam_charaName_ = ret;
    }

    void StartNewGame()
    {
        var title = apdat_.frmTitle_;
        try
        {
            apdat_.NewGame(title.selectSave_, title.newGameParam_townName_, true, 0);
            apdat_.StartServiceOfGame();
            formMan_.ChangeCurrentForm(apdat_.frmGame_, false);
            // Set again after NewGame, so that the choice of the player holds whatever the new
            // data contain.
            OwnerGender = title.newGameParam_userGender_;
        }
        catch (Exception e)
        {
            // save_ is dropped so that no half-made game remains in it. page_ has to go back as
            // well: frame_ has reached 40, so the next update would otherwise try again at once.
            apdat_.save_ = null;
            Log.Error(e);
            page_ = NewGameEditing;
            Push(LT("ゲーム開始に失敗しました"));
        }
    }

    void Draw_type_newGame(Graphics g)
    {
        apdat_.Draw_window(g, 208, 202, 0, LT("はじめから"), 0);
        apdat_.Draw_box(g, 21, 120, 219, 176, 0);
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_CLUBHOUSE], 30, 36);
        DrawNewGamePeople(g);

        DrawNewGameRow(g, NEWGAME_SELECT_00_TOWNAME, "ｺﾞﾙﾌ場の名前", LT(apdat_.frmTitle_.newGameParam_townName_), 122, 87, AppData.COLOR_BLACK);
        // 0 is the man; other values count as the woman.
        var isWoman = OwnerGender != 0;
        DrawNewGameRow(g, NEWGAME_SELECT_01_USERGENDER, "オーナー", LT(isWoman ? "女" : "男"), 141, 49, isWoman ? AppData.COLOR_RED : AppData.COLOR_BLACK);
        // The arrows send the key numbers of left and right, so a tap takes the same path through
        // Update_type_newGame as a key.
        if (select_ == NEWGAME_SELECT_01_USERGENDER)
        {
            var arrows = apdat_.resCom_.seb[AppData.RESCOM_SEB_ARROW02];
            GameView.AddTouch(g, GameView.ID_ARROW, 127, 154, arrows, AppData.DIRECT_LEFT, GameView.KEYID_LEFT, TouchOption.Create().Margin(30, 5, 20, 4));
            GameView.AddTouch(g, GameView.ID_ARROW, 189, 154, arrows, AppData.DIRECT_RIGHT, GameView.KEYID_RIGHT, TouchOption.Create().Margin(5, 20, 20, 4));
        }
        Draw_systemButton1_select(g, 120, 180, LT("ゲームを開始する"), 106, NEWGAME_SELECT_04_GAMESTART, select_ == NEWGAME_SELECT_04_GAMESTART);
    }

    /// <param name="x">Of the field with the value.</param>
    void DrawNewGameRow(Graphics g, int row, string label, string value, int x, int w, int color)
    {
        var (y, isSelected) = (126 + 24 * row, row == select_);
        g.FillRect(30, y, 181, 20, headingColor);
        DrawString_colorAndFontSizeLimit(g, LT(label), 75, y + 4, labelColor, 12, Graphics.ANCHOR_CENTER, 86);
        g.FillRect(121, y + 1, 89, 18, AppData.COLOR_WHITE);
        // A selected row is lit and touched in the field given by the caller, which for the owner
        // is narrower because of the arrows; otherwise the wide field takes the tap.
        if (isSelected)
            g.FillRect(x, y + 2, w, 16, AppData.COLOR_SELECTRECT);
        else
            (x, w) = (122, 87);
        GameView.AddTouch(g, GameView.ID_SLIST, x, y + 2, w, 16, GameView.VALUE_SELECT + row,
            TouchOption.Create(isSelected ? 0 : TouchOption.FLAG_TOUCH_F_RECT).Margin(10, 10, 10, 10));
        DrawString_colorAndFontSizeLimit(g, value, 166, y + 4, color, 12, Graphics.ANCHOR_CENTER, 84);
        if (isSelected)
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_L].Draw(g, 217, y + 8);
    }

    void DrawNewGamePeople(Graphics g)
    {
        Character2.Draw_charaShadow_insert(g, OwnerX, 107, false, 0);
        Character2.Draw_charaShadow_insert(g, SecretaryX, 107, false, 0);
        if (page_ == NewGameStarts)
        {
            Draw_windowChara(g, WINDOWCHARAID_PRESIDENT, WINDOWCHARA_SEB_CHEER, 1, frame_, OwnerX, 107);
            Draw_windowChara(g, WINDOWCHARAID_SECRETARY, WINDOWCHARA_SEB_APPLAUSE, 2, frame_, SecretaryX, 107);
            apdat_.Draw_fukidashi(g, LT("がんばるぞ!"), OwnerX, 58);
            return;
        }
        // A new owner waves, twice up and down.
        var waving = GreetingTime > 0 ? Array.FindIndex(NEWGAME_CHEER_ANIME, end => NEWGAME_FUKIDASHI_TIME - GreetingTime < end) : -1;
        // With 20 updates left, 10 have passed: the first end above that is 12, which is phase 1
        // and so frame 0. Even phases show frame 6, and from 24 on FindIndex gives -1.
        if (waving >= 0)
            Draw_windowChara(g, WINDOWCHARAID_PRESIDENT, WINDOWCHARA_SEB_CHEER, 1, waving % 2 == 0 ? 6 : 0, OwnerX, 107);
        else
            Draw_windowChara(g, WINDOWCHARAID_PRESIDENT, WINDOWCHARA_SEB_TATI, 1, frame_, OwnerX, 107);
        Draw_windowChara(g, WINDOWCHARAID_SECRETARY, WINDOWCHARA_SEB_TATI, 2, frame_, SecretaryX, 107);
        if (GreetingTime > 0)
            apdat_.Draw_fukidashi(g, LT("こんにちは!"), OwnerX, 58);
    }
}
