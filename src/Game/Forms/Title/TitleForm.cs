namespace form;

/// <summary>
/// The title: the logo falls over the picture, guests walk by, and the player starts, goes on with a save or looks at the high
/// scores. Beside this file: .Draw, .Guests (who walk by), .SaveSlots (the window with the saves).
/// </summary>
public partial class TitleForm() : MyFormBase(AppData.FORMID_TITLE)
{
    public const int STATE_MENU = 0;
    public const int STATE_SAVESLOT = 1;

    public const int MENU_START = 0;
    public const int MENU_RANKING = 1;

    // What the open question is about.
    const int DIALOG_SAVEMENU = 100;
    const int DIALOG_CHCONTINUE = 101;
    const int DIALOG_REPLACE = 102;
    const int DIALOG_OLDER = 103;

    // Answers of the menu of a manual save.
    const int SaveMenuContinue = 0;
    const int SaveMenuNewGame = 1;
    const int SaveMenuDelete = 2;

    /// <summary>Updates until the logo falls, until it has landed and the menu shows, and until keys reach the menu.</summary>
    static readonly int[] title_anime = [10, 75, 100];

    /// <summary>Updates for which # has to be held before 1 sends the saves to the support.</summary>
    const int LongPress = 41;

    /// <summary>The new game takes over what the player earned in a finished one.</summary>
    public static bool isUse_continueGameData_;

    /// <summary>Left and right soft key of each state.</summary>
    static readonly int[][] softLabels_ = [[AppData.SOFT_SITE, AppData.SOFT_END], [AppData.SOFT_NONE, AppData.SOFT_MODORU]];

    ResourceManager resTitle_;
    int state_, selMenu_;

    /// <summary>Updates since the title appeared.</summary>
    int titleFrame_;
    int frame_;
    int POUND_PRESS_CNT;
    bool STAR;

    /// <summary>0 or 1.</summary>
    public int selectSave_;

    /// <summary>0: the auto-save of the slot, 1: the player's own save.</summary>
    int selectSaveType_;

    // The next new game. The screen that asks for these keeps them here, so that they are still there when it opens again.
    public string newGameParam_townName_ = "";
    public string newGameParam_charaName_;
    public int newGameParam_userGender_, newGameParam_charaGender_;
    public SubForm newGame_form;

    public override bool Init()
    {
        base.Init();
        resTitle_?.Dispose();
        resTitle_ = new ResourceManager();
        resTitle_.Load(AppData.RS_RESOURCE, AppData.RSRES_TITLE, 3);
        ChangeState(STATE_MENU);
        (selMenu_, menuTexts, shownSlot) = (MENU_START, null, -1);
        SelectSlot(apdat_.sysSave_.ints[AppData.SYSSAVEI_CURRENT_SAVE]);
        SetVolume(SoundPlayer.TYPE_BGM, AppData.SYSSAVEI_BGM_LEVEL);
        SetVolume(SoundPlayer.TYPE_SE, AppData.SYSSAVEI_SE_LEVEL);
        apdat_.PlayBgm(AppData.RESSOUND_SND_BGM03_TITLE);
        (STAR, titleFrame_, POUND_PRESS_CNT, dialog_) = (false, 0, 0, null);
        ClearGuests();
        Init_newGameParam();
        GamePad.versionVisible_ = true;
        app_.SetOrientation(apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION]);
        Init_systemButton();
        if (MyConfig.TITLE_THROUGH)
            StartAtOnce();
        return true;
    }

    /// <summary>The hand points to the save with which the player goes on where he was.</summary>
    void SelectSlot(int slot) => (selectSave_, selectSaveType_) = (slot, apdat_.IsAutoSaveNewer(slot) ? 0 : 1);

    static void SetVolume(int type, int setting)
    {
        var (player, level) = (SoundPlayer.GetInstance(), apdat_.sysSave_.ints[setting]);
        player.SetVolume(type, level * AppData.VOLUME_OF_LEVEL);
        player.SetMute(type, level == 0);
        player.ReflectVolumeAndMute();
    }

    void Init_newGameParam() => newGameParam_townName_ = LT("そよかぜｺﾞﾙﾌ場");

    /// <summary>For developers: without the title.</summary>
    void StartAtOnce()
    {
        MyConfig.TITLE_THROUGH = false;
        if (MyConfig.DEBUG_SAVEDATA_LOADSLOT != -1)
            apdat_.LoadGame(MyConfig.DEBUG_SAVEDATA_LOADSLOT, false);
        else
            apdat_.NewGame(selectSave_, newGameParam_townName_, true, 0);
        formMan_.ChangeCurrentForm(apdat_.frmGame_, false);
    }

    void ChangeState(int state)
    {
        // A save may have come from the support.
        (state_, shownSlot) = (state, -1);
        var left = softLabels_[state][0];
        if (left == AppData.SOFT_SITE && !Config.HasSite && !Config.HasSupport)
            left = AppData.SOFT_NONE;
        SetSoftLabel(AppData.softLabels_[left], AppData.softLabels_[softLabels_[state][1]], "", "");
    }

    public override bool Update()
    {
        base.Update();
        titleFrame_ = Math.Min(titleFrame_ + 1, int.MaxValue - 1);
        frame_ = (frame_ + 1) % int.MaxValue;
        apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Frame();
        if (titleFrame_ < title_anime[^1] && canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            titleFrame_ = title_anime[^1];
        if (titleFrame_ < title_anime[^1])
            return true;
        Update_titleAnime();
        POUND_PRESS_CNT = canvas_.CheckKeyState(Canvas.KEY_POUND) ? POUND_PRESS_CNT + 1 : 0;
        STAR |= POUND_PRESS_CNT == LongPress && Config.HasSupport;
        apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_L].Frame();
        return state_ == STATE_MENU ? UpdateMenu() : UpdateSaveSlots();
    }

    bool UpdateMenu()
    {
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) != canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            selMenu_ = 1 - selMenu_;
        if (dialog_ != null)
        {
            var isEnd = dialog_.result_ == 0;
            dialog_ = null;
            if (isEnd)
            {
                formMan_.RemoveAllForms();
                return true;
            }
        }
        if (apdat_.IsPushSoftLabel(AppData.SOFT_END))
            Push(LT("ゲームを終了します"), LT(SubForm.BUTTONSTR_HAI_IIE), 1);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_SITE))
            OpenSite();
        else if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (selMenu_ == MENU_START)
                ChangeState(STATE_SAVESLOT);
            else
                Push(new RankForm());
        }
        else if (STAR && canvas_.CheckKeyPulse(Canvas.KEY_1))
        {
            AppData.currentSaveSlot_ = selectSave_;
            apdat_.SendSaveData(LT("送信SYSTEM:<0>", apdat_.sysSave_.strs[AppData.SYSSAVES_ERROR]), true);
        }
        return true;
    }

    void OpenSite()
    {
        if (Config.HasSite)
            Canvas.OpenBrowser(Config.URL_SITE);
        else
            Push(new SpForm());
    }

    bool UpdateSaveSlots()
    {
        var isLeft = canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) | canvas_.CheckKeyRepeat(Canvas.KEY_USER1);
        var isRight = canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT) | canvas_.CheckKeyRepeat(Canvas.KEY_USER2);
        if (isLeft != isRight)
            SelectSlot(1 - selectSave_);
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) != canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            selectSaveType_ = 1 - selectSaveType_;
        if (IsEmpty(selectSave_, 0))
            selectSaveType_ = 1;

        if (dialog_ != null)
        {
            var answered = dialog_;
            dialog_ = null;
            GamePad.versionVisible_ = true;
            Answer(answered);
        }
        else if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            OpenSelectedSave();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            ChangeState(STATE_MENU);
        return true;
    }

    static bool IsEmpty(int slot, int type) => apdat_.GetSaveDate(slot, type == 0) == -1;

    void Answer(SubForm dialog)
    {
        switch (dialog.dialogId_, dialog.result_)
        {
            case (DIALOG_CHCONTINUE, var answer):
                Set_useContinueGameData(answer == 0);
                NewGame(false);
                break;
            case (DIALOG_SAVEMENU, SaveMenuContinue) when LosesAutoSave():
                Push(LT("前回の中断データに<br>上書きされます"), LT(SubForm.BUTTONSTR_HAI_IIE), 1);
                dialog_.dialogId_ = DIALOG_OLDER;
                break;
            case (DIALOG_SAVEMENU, SaveMenuContinue) or (DIALOG_OLDER, 0):
                ContinueGame();
                break;
            case (DIALOG_SAVEMENU, SaveMenuNewGame) or (DIALOG_REPLACE, 0):
                NewGame();
                break;
            case (DIALOG_SAVEMENU, SaveMenuDelete):
                apdat_.RemoveSave(selectSave_, false);
                shownSlot = -1;
                break;
        }
    }

    /// <summary>
    /// Whoever goes on with his own save gets a new auto-save. The one that is there now may be from later, by the time of its file
    /// or, where clocks and copies have mixed those up, by the date in the game.
    /// </summary>
    bool LosesAutoSave() => !IsEmpty(selectSave_, 0) && Describe(auto: true) != Describe(auto: false)
        && (apdat_.IsAutoSaveNewer(selectSave_) || apdat_.GetSaveDate(selectSave_, true) >= apdat_.GetSaveDate(selectSave_, false));

    (int, long, string) Describe(bool auto) =>
        (apdat_.GetSaveDate(selectSave_, auto), apdat_.GetSaveMoney(selectSave_, auto), apdat_.GetSaveName(selectSave_, auto));

    void OpenSelectedSave()
    {
        if (IsEmpty(selectSave_, selectSaveType_))
        {
            if (IsEmpty(selectSave_, 0))
                NewGame();
            else
            {
                // The new game's first auto-save takes the place of this one.
                Push(LT("今のセーブデータに<br>上書きされます"), LT(SubForm.BUTTONSTR_HAI_IIE), 1);
                dialog_.dialogId_ = DIALOG_REPLACE;
            }
        }
        else if (selectSaveType_ == 0)
            ContinueGame();
        else
        {
            var (width, height) = (view_.GetGameWidth(), view_.GetGameHeight());
            var y = Math.Min(156, height - (height - 240) / 2 - 74);
            dialog_ = new SubForm(SubForm.TYPE_SAVE_MENU, (width - 240) / 2 + 136, y) { value1_ = selectSave_, dialogId_ = DIALOG_SAVEMENU };
            Push(dialog_);
            // The menu reaches down to it.
            GamePad.versionVisible_ = false;
        }
    }

    public void ContinueGame()
    {
        if (IsEmpty(selectSave_, selectSaveType_))
        {
            Push(LT("セーブデータがありません"));
            return;
        }
        try
        {
            apdat_.LoadGame(selectSave_, selectSaveType_ == 0);
            SetSoftLabel("", "", "", "");
            formMan_.ChangeCurrentForm(apdat_.frmGame_, false);
        }
        catch (Exception e)
        {
            apdat_.save_ = null;
            Log.Error(e);
            Push(LT("ロードに失敗しました") + "<br>" + SaveTrouble.Explain(e));
        }
    }

    public void NewGame() => NewGame(true);

    /// <param name="chContinue">Asks first whether to take over what a finished game has earned.</param>
    public void NewGame(bool chContinue)
    {
        if (chContinue && apdat_.Is_ending() && !isUse_continueGameData_)
        {
            Push(LT("引き継ぎデータを<br>利用しますか"), LT(SubForm.BUTTONSTR_HAI_IIE));
            dialog_.dialogId_ = DIALOG_CHCONTINUE;
            return;
        }
        newGame_form = new SubForm(SubForm.TYPE_NEWGAME);
        Push(newGame_form);
    }

    public static bool IsUse_continueGameData() => isUse_continueGameData_;
    public static void Use_continueGameData() => Set_useContinueGameData(true);

    public static void Set_useContinueGameData(bool use)
    {
        isUse_continueGameData_ = use;
        if (use)
            UserData.GetInstance().On_gameFlag(UserData.GAMEFLAG_USE_CONTINUEDATA);
        else
            UserData.GetInstance().Off_gameFlag(UserData.GAMEFLAG_USE_CONTINUEDATA);
    }

    public override void SetTouchValue(int type, int value)
    {
        switch (type & ValueTypes)
        {
            case GameView.VALUE_SELECT:
                selectSaveType_ = value;
                break;
            case GameView.VALUE_SELMENU:
                selMenu_ = value;
                break;
            default:
                base.SetTouchValue(type, value);
                break;
        }
    }

    public override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);

    /// <summary>Escape first makes room for the picture, then it asks whether to end the game.</summary>
    public override bool ProcessBackKey() => pad_.MakeRoom();

    public override bool Finish()
    {
        base.Finish();
        resTitle_?.Dispose();
        resTitle_ = null;
        GamePad.versionVisible_ = false;
        return true;
    }
}
