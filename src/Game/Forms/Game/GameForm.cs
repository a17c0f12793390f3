namespace form;

/// <summary>
/// The main screen: the map and the running world. There is one, and every game that is started or loaded uses it. Time
/// passes only while it is on top and in its main state. Beside this file: .Main (what the player opens from the map),
/// .Calendar and .Month, .Chase, .Script, .Touch and .Zoom (the player's hand on the map), .Map, .Draw and .TopBar,
/// .Build with its checks, actions and preview, and .Extend.
/// </summary>
public partial class GameForm : MyFormBase
{
    public const int STATE_MAIN = 0;
    public const int STATE_BUILD = 1;
    public const int STATE_USER = 2;
    public const int STATE_BACK = 3;
    public const int STATE_CHASE_CHARA = 4;
    public const int STATE_CHASE_TENANT = 5;
    public const int STATE_CHASE_ADDRESS = 6;
    public const int STATE_CAPTURE = 7;

    /// <summary>Land that the player has bought is opened.</summary>
    public const int STATE_EXTEND = 8;

    public const int DIALOGID_DESTRUCT_COURSE = 106;

    /// <summary>Pictures after a change until the ground is as it should be.</summary>
    const int RedrawGround = 2;

    /// <summary>Left and right soft key of each state.</summary>
    static readonly int[][] softLabels_ =
    [
        [AppData.SOFT_SAVE, AppData.SOFT_MENU],
        [AppData.SOFT_NONE, AppData.SOFT_MODORU],
        [AppData.SOFT_NONE, AppData.SOFT_MODORU],
        [AppData.SOFT_NONE, AppData.SOFT_NONE],
        [AppData.SOFT_NONE, AppData.SOFT_NONE],
        [AppData.SOFT_NONE, AppData.SOFT_NONE],
        [AppData.SOFT_NONE, AppData.SOFT_NONE],
        [AppData.SOFT_NONE, AppData.SOFT_MODORU],
        [AppData.SOFT_NONE, AppData.SOFT_NONE],
    ];

    public UserData udat_;
    public int state_;

    /// <summary>A part of a state.</summary>
    public int step_;

    /// <summary>Steps of the game since the state began, and since its part began.</summary>
    public int stateCnt_, stepCnt_;

    public int frame_;

    /// <summary>Counts down in each tick. Nothing sets it.</summary>
    public int manyAppearHumanCnt;

    /// <summary>What runs, for the report of an error: 1 = an update, 2 = the drawing, -1 = neither.</summary>
    public int errFunc_ = -1, errLine_;

    /// <summary>Milliseconds of the last update, and of the last drawing.</summary>
    public long proc_time, draw_time;

    public GameForm() : base(AppData.FORMID_GAME) { }

    public override bool Init()
    {
        base.Init();
        udat_ = UserData.GetInstance();
        canvas_.DecideKeyState();
        ChangeState(STATE_MAIN);
        (scale_, pinchScaleValue_) = (100, InitialPinch);
        UiThread.Run(CreateOffscreen);
        Init_systemButton();
        script_ = new();
        apdat_.PlayBgmMain();
        app_.SetOrientation(apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION]);
        update_staticRender(RedrawGround);
        ApplyDebugStart();
        return true;
    }

    public override bool Resume() => true;

    public override bool Finish()
    {
        DisposeOffscreen();
        return true;
    }

    public override bool Update()
    {
        frame_ = (frame_ + 1) % int.MaxValue;
        (restOfTalk_, restOfScreen_) = (Math.Max(restOfTalk_ - 1, 0), Math.Max(restOfScreen_ - 1, 0));
        IsInterrupted = false;
        var isAsked = state_ != STATE_MAIN || canvas_.GetKeyPulse(MainKeys);
        if (IsKeyOnItsWay() || pad_.IsHandOnItsWay && !isAsked)
            return true;
        var start = JSystem.CurrentTimeMillis();
        var steps = GetStepsOfUpdate();
        (errFunc_, errLine_) = (1, 0);
        if (state_ is STATE_MAIN or STATE_BUILD)
            apdat_.camera.Update_pos();
        for (var i = 0; i < steps && !_update(i); i++)
        {
        }
        IsInterrupted = !isAsked && !IsTopFormMain();
        errFunc_ = -1;
        proc_time = JSystem.CurrentTimeMillis() - start;
        udat_.paramI_[UserData.PARAMI_MONTHUPDATE_CNT]++;
        return true;
    }

    /// <summary>
    /// A hand takes some frames to reach a key, and more lie between its touch and its click. The world waits for them: a
    /// screen that opened by itself just then would take the click away.
    /// </summary>
    bool IsKeyOnItsWay() => state_ == STATE_MAIN && (pad_.IsSoftKeyPressed() || view_.CheckPress(GameView.ID_KEYCLICK));

    int GetStepsOfUpdate() => GetDebugSteps() is > 0 and var steps ? steps
        : state_ == STATE_MAIN && apdat_.save_.ints[AppData.SAVEI_GAME_SPEED] == 1 ? 2 : 1;

    /// <summary>A step of the game.</summary>
    /// <returns>True: this update does no more steps.</returns>
    public bool _update(int frameCount)
    {
        // No save holds screens, and what this step opened would lie below the one that saves: the step waits.
        if (state_ == STATE_MAIN && OpenMenuOrSave())
            return true;
        stateCnt_ = (stateCnt_ + 1) % int.MaxValue;
        stepCnt_++;
        if (dialog_ != null)
        {
            TakeAnswer();
            return false;
        }
        if (state_ == STATE_MAIN)
            SaveBeforeLastStep();
        var forms = FormManagerBase.GetInstance();
        var open = forms.GetFormsNum();
        Script();
        apdat_.Update_effect();
        udat_.Update_allState();
        GiveReviewPresent();
        UpdateState();
        if (state_ == STATE_MAIN)
            ProgressTime(AppData.FRAME_TIME, frameCount);
        return forms.GetFormsNum() > open;
    }

    void TakeAnswer()
    {
        var asked = dialog_;
        dialog_ = null;
        if (asked.dialogId_ != DIALOGID_DESTRUCT_COURSE || asked.result_ != 0)
            return;
        asked.course_.Delete_course();
        Mapchip.Clear_cacheBuildOk();
    }

    void GiveReviewPresent()
    {
        if (!udat_.Is_review() || udat_.Is_review_getPrezent())
            return;
        apdat_.sysSave_.ints[AppData.SYSSAVEI_REVIEWED_GET_PREZENT] = 1;
        apdat_.ExecEvent(AppData.EVENT_REVIEW_RECEIVE, Comma(UserData.REVIEW_PRESENT_MONEY) + "G", null);
    }

    void UpdateState()
    {
        switch (state_)
        {
            case STATE_MAIN:
                // The board of the season would hide them.
                if (!udat_.IsEndMonth)
                    apdat_.Update_popupMessage();
                Update_state_main();
                break;
            case STATE_BUILD:
                Update_state_build();
                break;
            case STATE_USER:
                Update_state_user();
                break;
            case STATE_BACK:
                Update_state_back();
                break;
            case STATE_CHASE_CHARA:
                Update_state_chaseChara();
                break;
            case STATE_CHASE_TENANT or STATE_CHASE_ADDRESS:
                Update_state_chaseTenant();
                break;
            case STATE_EXTEND:
                Update_extend();
                break;
        }
    }

    /// <summary>Every change of the state comes through here.</summary>
    public void ChangeState(int state)
    {
        ShowSoftLabels(state);
        state_ = state;
        stateCnt_ = step_ = stepCnt_ = resultCnt_ = 0;
        if (state == STATE_BUILD)
            BeginBuild();
    }

    public void ChangeStep(int step) => (step_, stepCnt_) = (step, 0);

    void ShowSoftLabels(int state) => SetSoftLabel(softLabels_[state][0], softLabels_[state][1]);

    void SetSoftLabel(int left, int right) => SetSoftLabel(AppData.softLabels_[left], AppData.softLabels_[right], "", "");

    void SetLeftSoftLabel(int left) => SetSoftLabel(AppData.softLabels_[left], rightSoftLabel_, "", "");

    /// <summary>No view glides, no land opens, and no tee waits for its pin.</summary>
    internal bool CanSave => state_ == STATE_MAIN || state_ == STATE_BUILD && TenantData.tenantBuildMode != TenantData.TBMODE_B_PIN2;

    /// <summary>Nothing lies over the map.</summary>
    public static bool IsTopFormMain() => FormManagerBase.GetInstance().GetTopForm() is { id_: AppData.FORMID_GAME };

    public override bool ProcessBackKey() => pad_.MakeRoom();

    public override string ToString() => $"GameForm:{state_},{errFunc_},{errLine_}";
}
