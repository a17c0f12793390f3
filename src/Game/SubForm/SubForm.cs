namespace form;

/// <summary>
/// A small screen over the game: a talk, a menu, a list. Its type decides what it is; the table in SubForm.Screens.cs leads
/// from a type to its file. Whoever opens one sets the fields that it reads, pushes it, and finds the answer in its result
/// at its own next update.
/// </summary>
public partial class SubForm : MyFormBase
{
    public static UserData udat_;

    /// <summary>One of the TYPE_ constants.</summary>
    public int type_;

    /// <summary>Where the screen is drawn, from the corner of the square in the middle of the view. Menus: of the view.</summary>
    public int x_, y_;

    // What the player has chosen, by row, and which page he reads.
    public int select_, select2_, selectOld_, page_, page2_, pagesNum_;

    /// <summary>First row in sight.</summary>
    public int scrollValue_;

    /// <summary>Updates since the screen opened. The second goes on when the screen opens again.</summary>
    public int frame_, frame2_;

    /// <summary>Runs of this screen, hidden ones excepted.</summary>
    public int loopCounter_;

    /// <summary>Updates for which the screen stays hidden and does nothing.</summary>
    public int wait_;

    /// <summary>Nothing shows before the first update.</summary>
    public bool untilActiveHide_ = true;

    /// <summary>Updates until everything is drawn once more.</summary>
    public int udArrowCnt = 200;

    /// <summary>When a talk opened over the main screen, in milliseconds. The tap that opened it must not answer it.</summary>
    public long touchInvalidTime_;

    /// <summary>What runs now, for the report of an error.</summary>
    public string err_method = "";
    public int err_line;

    /// <summary>Screens that this one has opened and whose answers it reads.</summary>
    public SubForm dialog2_, subForm_;

    /// <summary>Tells whoever opened the screen what it was for.</summary>
    public int dialogId_ = -1;

    // What the screen is about. Each screen names those that it uses at the top of its file.
    public int value1_, value2_, value3_, arg1_, arg2_;
    public string text_, str_;
    public Character2 chara_;
    public CharacterData charaData_;
    public Course course_;
    public Tenant tenant_;
    public TenantData tenantData_;
    public AttributeData attributeData_;
    public ExtendData extendData_;
    public GuestCommentData guestCommentData_;
    public CompeData compeData_;
    public Advertise advertise_;
    public AdvertiseData advertiseData_;
    public GenerationData generationData_;
    public GroupData groupData_;
    public CourseCombiData courseCombiData_;
    public ItemData itemData_;

    // Work of the running screen.
    public Vector ary1_, ary2_, ary3_, ary4_;
    public int[] workI_, workI2_;
    public int[][] workAry_;
    public float[][] workAryF_;

    /// <summary>Step of an animation, updates in the step, then whatever the screen needs.</summary>
    public int[] anime_;
    const int ANIME_STATE = 0, ANIME_STATECNT = 1, ANIME_MAX = 9;

    public TextLayout textLay_;

    public SubForm() : base(AppData.FORMID_SUB) => UserData.drawAbleBtmBarCnt = 6;
    public SubForm(int type) : this() => type_ = type;
    public SubForm(int type, int value1) : this(type) => value1_ = value1;
    public SubForm(int type, int x, int y) : this(type) => (x_, y_) = (x, y);

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() => (apdat_, udat_) = (AppData.GetInstance(), UserData.GetInstance());

    public override bool Init()
    {
        err_method = "init()";
        base.Init();
        udat_ = UserData.GetInstance();
        frame_ = 0;
        var (left, right) = (screens[type_].Left, screens[type_].Right);
        if (left == AppData.SOFT_SITE && !Config.HasSite)
            left = AppData.SOFT_NONE;
        SetSoftLabel(AppData.softLabels_[left], AppData.softLabels_[right], "", "");
        Init_systemButton();
        Init2();
        return true;
    }

    public override bool Update()
    {
        err_method = "update()";
        var passes = MyConfig.DEBUG_CMD && canvas_.IsGameSkip() ? 10 : 1;
        try
        {
            for (; passes > 0; passes--)
            {
                (frame_, frame2_) = (CountUp(frame_), CountUp(frame2_));
                _update();
            }
        }
        finally
        {
            UserData.PAD_KEY_SELECT_ON = false;
        }
        return true;
    }

    static int CountUp(int count) => (count + 1) % int.MaxValue;

    void _update()
    {
        untilActiveHide_ = false;
        if (wait_ > 0)
        {
            formMan_.DrawAllForms();
            if (--wait_ > 0)
                return;
        }
        if (udArrowCnt > 0 && --udArrowCnt == 0)
            formMan_.DrawAllForms();
        loopCounter_ = CountUp(loopCounter_);
        apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_L].Frame();
        apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Frame();
        Update_effect();
        Update2();
    }

    public override void Draw(Graphics g)
    {
        var (x, y) = (x_, y_);
        var (width, height) = (view_.GetGameWidth(), view_.GetGameHeight());
        var isMenuOfGame = IsMenu() && formMan_.GetDownForm()?.id_ == AppData.FORMID_GAME;
        if ((width > 240 || height > 240) && !isMenuOfGame)
            (x, y) = (x + (width - 240) / 2, y + (height - 240) / 2);
        g.SetOrigin(x, y);
        isDrawEffect_ = false;
        try
        {
            _draw(g);
            Draw_effect(g);
        }
        finally
        {
            g.SetOrigin(0, 0);
            Touch_outWindow();
            if (IsTouchLocked)
                view_.ClearTouchComponent();
        }
    }

    void _draw(Graphics g)
    {
        err_method = "_draw()";
        if (!untilActiveHide_ && wait_ <= 0 && IsInSight())
            _draw2(g);
    }

    /// <summary>Menus stay in sight under each other; every other screen hides as soon as something opens over it.</summary>
    bool IsInSight()
    {
        var top = formMan_.GetTopForm();
        return top == this || IsMenu() && (top is not SubForm { id_: AppData.FORMID_SUB } screen || screen.IsMenu());
    }

    public override bool Finish() => true;
    public override bool Resume() => true;
    public override bool CheckMainWindow() => false;
    public bool IsDrawWindow() => false;
    public override string ToString() => $"SubForm:{type_},{err_method},{err_line}";

    public bool IsMenu() => type_ is >= TYPE_MAIN_MENU and <= TYPE_SYSTEM_MENU or TYPE_SAVE_MENU;

    /// <summary>The pad shows its clock under a menu.</summary>
    public bool IsMenuWatchDisp() => type_ is >= TYPE_MAIN_MENU and <= TYPE_SYSTEM_MENU;

    public static bool Is_topSubForm(int type) =>
        FormManagerBase.GetInstance().GetTopForm() is SubForm { id_: AppData.FORMID_SUB } top && top.type_ == type;

    public static bool Is_exsitSubFormType(int type)
    {
        var forms = FormManagerBase.GetInstance();
        for (var i = forms.GetFormsNum() - 1; i >= 0; i--)
        {
            if (forms.GetForm(i) is SubForm { id_: AppData.FORMID_SUB } form && form.type_ == type)
                return true;
        }
        return false;
    }
}
