namespace data;

/// <summary>
/// A hint that slides up above the bottom bar. Hints come in the order of the table: one that shows keeps all behind it
/// waiting, also one that has shown before, which then goes on where it was.
/// </summary>
public partial class TutorialData : BaseData
{
    public const int FLAG_NOTUSE = 1;

    public const int STATE_NONE = 0;
    public const int STATE_DISP = 1;
    public const int STATE_DISAPPEAR = 2;
    public const int STATE_FINISH = 3;

    public const int PARAMI_STATE = 0;

    /// <summary>Ticks in the state; negative until a discovered hint comes up.</summary>
    public const int PARAMI_STATECNT = 1;

    // Where the bar is drawn.
    public const int PARAMI_PX = 2;
    public const int PARAMI_PY = 3;
    public const int PARAMI_MAX = 4;

    public const int TUTORIAL_POPUP_WIDTH = 240;
    public const int TUTORIAL_POPUP_HEIGHT = 24;
    public const int TUTORIAL_POPUP_MOVETIME = 10;

    /// <summary>A hint that was followed stays until the first tick and is gone at the second.</summary>
    public static readonly int[] TUTORIAL_POPUP_DISAPPEAR_ANIME = [30, 40];

    const int AppearSound = AppData.RESSOUND_SND_06DECIDE, DoneSound = AppData.RESSOUND_SND_SE_KIRAN2;

    /// <summary>Kind of the bottom bar that hints rise from.</summary>
    const int BottomBar = 3;

    public string explain_;
    public int[][] termsScript_discover_, termsScript_finish_;
    public int delayTime_, saveDataVer_;

    public int[] paramI_;

    public TutorialData() => Init();
    public TutorialData(string src) : this() => Load(src);

    public void Load(string src)
    {
        var cells = new TableLine(src, 7);
        id_ = cells.Int();
        explain_ = cells.Text();
        termsScript_discover_ = cells.Script();
        termsScript_finish_ = cells.Script();
        delayTime_ = cells.Int();
        saveDataVer_ = cells.Int();
        flag_ = cells.Int();
    }

    public static void Setting() { }
    public void Init() => (state_, new_, paramI_) = (0, false, new int[PARAMI_MAX]);
    public void NewGame() => Init();
    public void ChangeState(int state) => (paramI_[PARAMI_STATE], paramI_[PARAMI_STATECNT]) = (state, 0);
    public override void Serialize(OutputStream os) => SaveStream.WriteInts16(os, paramI_);
    public override void Deserialize(InputStream stream) => paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);

    public string Get_explain() => explain_;
    bool IsActive => !Check(FLAG_NOTUSE) && paramI_[PARAMI_STATE] is STATE_DISP or STATE_DISAPPEAR;
    bool IsDiscovered => apdat_.CheckTermScript(termsScript_discover_);
    bool IsFollowed => apdat_.CheckTermScript(termsScript_finish_);

    public static void Update_tutorial()
    {
        var isHidden = false;
        foreach (var row in apdat_.tutorialData_)
        {
            if (row.Check(FLAG_NOTUSE))
                continue;
            if (!isHidden)
                row.Update();
            // What is done unseen doesn't come back for a moment.
            else if (row.IsActive && row.IsFollowed)
                row.ChangeState(STATE_FINISH);
            isHidden |= row.IsActive;
        }
        Update_tutorial_posInfo();
    }

    void Update()
    {
        var count = paramI_[PARAMI_STATECNT]++;
        switch (paramI_[PARAMI_STATE])
        {
            case STATE_NONE when IsDiscovered:
                ChangeState(IsFollowed ? STATE_FINISH : STATE_DISP);
                if (IsActive)
                    paramI_[PARAMI_STATECNT] = -delayTime_;
                break;
            case STATE_DISP:
                if (count == 0)
                    apdat_.PlaySe(AppearSound);
                if (IsFollowed)
                {
                    ChangeState(AreHidden ? STATE_FINISH : STATE_DISAPPEAR);
                    apdat_.PlaySe(DoneSound);
                }
                break;
            case STATE_DISAPPEAR when count + 1 >= TUTORIAL_POPUP_DISAPPEAR_ANIME[1]:
                ChangeState(STATE_FINISH);
                break;
        }
    }

    /// <summary>How far the bar has come up.</summary>
    int Height => paramI_[PARAMI_STATE] switch
    {
        STATE_DISP => GameUtil.RateConvert(paramI_[PARAMI_STATECNT], 0, TUTORIAL_POPUP_MOVETIME, 0, TUTORIAL_POPUP_HEIGHT, true),
        STATE_DISAPPEAR => GameUtil.RateConvert(paramI_[PARAMI_STATECNT],
            TUTORIAL_POPUP_DISAPPEAR_ANIME[0], TUTORIAL_POPUP_DISAPPEAR_ANIME[1], TUTORIAL_POPUP_HEIGHT, 0, true),
        _ => 0,
    };

    public static void Update_tutorial_posInfo()
    {
        var (x, bottom) = (GameView.GetInstance().GetSideSoftWidth(), udat_.Get_btmBarAy(BottomBar));
        foreach (var row in apdat_.tutorialData_)
        {
            if (row.Check(FLAG_NOTUSE))
                continue;
            if (row.IsActive || row.paramI_[PARAMI_STATE] == STATE_NONE && row.IsDiscovered)
                (row.paramI_[PARAMI_PX], row.paramI_[PARAMI_PY]) = (x, bottom - row.Height);
            if (row.IsActive)
                break;
        }
    }

    /// <summary>The hint of the moment, or null.</summary>
    static TutorialData FindActive() => Array.Find(apdat_.tutorialData_, row => row.IsActive);

    /// <summary>A hint is on the screen.</summary>
    public static bool IsExist_tutorial() => Array.Exists(apdat_.tutorialData_, row => row.IsActive && row.paramI_[PARAMI_STATECNT] >= 0);

    /// <summary>Builders see no hints.</summary>
    static bool AreHidden => apdat_.frmGame_.state_ == GameForm.STATE_BUILD;

    /// <summary>How much the bottom bar makes room.</summary>
    public static int Get_tutorialHeight() => AreHidden ? 0 : FindActive()?.Height ?? 0;
}
