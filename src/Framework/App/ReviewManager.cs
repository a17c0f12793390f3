namespace vanto.nexa.ui;

/// <summary>
/// Asks the player once for a review, after a wait that is counted in frames. The answer is remembered for good; the
/// frames are not.
/// </summary>
public static class ReviewManager
{
    public const string PREF_STATE = "@REVIEW_MANAGER_STATE";
    public const string PREF_FRAME = "@REVIEW_MANAGER_WAIT";

    public const int STATE_NONE = 0;
    public const int STATE_START = 1;
    public const int STATE_SHOW = 2;
    public const int STATE_FINISH = 3;
    public const int DEFAULT_WAIT = 0;

    /// <summary>Touch id of the window's buttons.</summary>
    const int DialogCommand = 2;

    static int state_;
    static int frame_;

    /// <summary>Frames to wait; -1 = ask at once.</summary>
    static int wait_;
    static ReviewForm form_;
    static bool initialized_;

    public static void Initialize()
    {
        state_ = PreferenceStore.GetInt(PREF_STATE, STATE_NONE);
        frame_ = PreferenceStore.GetInt(PREF_FRAME, 0);
        initialized_ = true;
    }

    static void InitializeOnce()
    {
        if (!initialized_)
            Initialize();
    }

    public static bool IsFinish() => state_ == STATE_FINISH;

    /// <summary>Begins the wait, unless the player was asked before.</summary>
    public static void Start(int wait)
    {
        InitializeOnce();
        if (state_ != STATE_NONE)
            return;
        wait_ = wait;
        ChangeState(STATE_START, 0);
        if (wait != -1)
            return;
        Show();
        ChangeState(STATE_FINISH, 0);
    }

    /// <summary>Once a frame.</summary>
    /// <returns>True in the frame in which the question appears.</returns>
    public static bool Update()
    {
        InitializeOnce();
        if (state_ == STATE_START && ++frame_ >= wait_)
            ChangeState(STATE_SHOW, 0);
        if (state_ != STATE_SHOW || form_ != null)
            return false;
        Show();
        return true;
    }

    public static void Show()
    {
        var view = Canvas.GetInstance().surfaceManager_.surfaceList_[0];
        form_ = new ReviewForm(view.GetGameWidth(), view.GetGameHeight(), DialogCommand);
        if (wait_ >= 0)
            form_.fadeFrame_ = 0;
        FormManagerBase.GetInstance().Push(form_);
    }

    public static void Reset()
    {
        InitializeOnce();
        form_ = null;
        ChangeState(STATE_NONE, 0);
    }

    public static void ChangeState(int state, int frame)
    {
        (state_, frame_) = (state, frame);
        Save();
    }

    public static void Save()
    {
        PreferenceStore.SetInt(PREF_STATE, state_);
        PreferenceStore.SetInt(PREF_FRAME, frame_);
        PreferenceStore.Save();
    }
}
