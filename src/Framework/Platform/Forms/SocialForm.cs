/*
 * Runs a menu of operations on leaderboards and achievements as a state machine: Update reads the
 * keys in STATE_MAINSELECT and hands the chosen row to Execute, and the other states wait for a
 * way back to the menu. Loading ranks needs polling, so Execute starts a thread on Run while the
 * form sits in STATE_LEADERBOARD_RECV. The two threads meet in two fields: taking th_ away tells
 * the worker to quit, and a dialog in dialogForm_ tells Update that the outcome is on show.
 */
using vanto.nexa.native;
using vanto.nexa.system.social;

namespace vanto.nexa.form;

/// <summary>Tries out a platform's score boards and achievements, one operation a row. Beside this file: .Draw.</summary>
public partial class SocialForm : LibraryFormBase
{
    /// <summary>
    /// These numbers index menus_ and must keep its order. Rows up to MENU_SEND_SCORE work on
    /// leaderboards, and tests with &lt;= rely on that, so a row put in between changes what they
    /// cover.
    /// </summary>
    public const int MENU_SHOW_SCORES = 0;
    public const int MENU_LOAD_SCORE = 1;
    public const int MENU_SEND_SCORE = 2;
    public const int MENU_SHOW_ACHIEVEMENTS = 3;
    public const int MENU_LOG_ACHIEVEMENTS = 4;
    public const int MENU_UNLOCK_ACHIEVEMENT = 5;
    public const int MENU_RESET_ACHIEVEMENT = 6;
    public const int MENU_MAX = 7;

    public const int STATE_MAINSELECT = 0;
    public const int STATE_LEADERBOARD = 1;
    public const int STATE_ACHIEVEMENT = 2;
    public const int STATE_LEADERBOARD_RECV = 3;

    const string SOFTLABEL_CANCEL = "ｷｬﾝｾﾙ", TITLE_SOCIAL_MENU = "Game Center";
    const int PollTime = 50, RandomScores = 100;

    static readonly string[] menus_ =
        ["Show Scores", "Load Scores", "Send Score", "Show Achievements", "Log Achievements", "Unlock Achievement", "Reset Achievement"];

    int state_ = -1, frame_;

    // The chosen row of each table. A table that the game has not set is null.
    readonly Leaderboard.LeaderboardData[] leaderboards_ = Leaderboard.GetData();
    readonly Achievement.AchievementData[] achievements_ = Achievement.GetData();
    int selectLDB_, selectACV_;

    /// <summary>What became of loading the ranks. The worker sets it.</summary>
    volatile DialogForm dialogForm_;

    /// <summary>Loads the ranks, for as long as it stands here.</summary>
    volatile JThread th_;

    /// <summary>
    /// The remainder keeps the index in range: a table of one row stays at 0, a longer one starts
    /// at 1.
    /// </summary>
    public SocialForm() : base(FORMID_SOCIAL)
    {
        // A row without a key only keeps the place.
        if (achievements_ is { Length: > 0 } && Achievement.GetKey(0) == "(null)")
            selectACV_ = 1 % achievements_.Length;
    }

    public override string ToString() => "SocialForm:" + state_;
    public bool IsLogin() => VantoPlugin.IsAuthenticateNativeUser();
    public void SetState(int state) => ChangeState(state);

    /// <summary>
    /// State and label change together because Update looks for the soft key by its label. If the
    /// two disagreed, the way back would be lost.
    /// </summary>
    void ChangeState(int state)
    {
        (frame_, state_) = (0, state);
        SetSoftLabel("", state == STATE_LEADERBOARD_RECV ? SOFTLABEL_CANCEL : "戻る", null, null);
    }

    public override bool Init()
    {
        base.Init();
        // Overrides a state that SetState gave before Init.
        ChangeState(STATE_MAINSELECT);
        (th_, dialogForm_) = (null, null);
        return true;
    }

    public bool IsEnabledMenu(int menuIndex) => menuIndex switch
    {
        <= MENU_SEND_SCORE => leaderboards_ != null,
        MENU_UNLOCK_ACHIEVEMENT => achievements_ != null,
        _ => true,
    };

    /// <summary>What a row works on; null for rows that work on everything.</summary>
    public string GetMenuStringID(int menuIndex)
    {
        // Each table is tested before its key is fetched, so a table that is not set ends in null.
        var key = menuIndex switch
        {
            MENU_LOAD_SCORE or MENU_SEND_SCORE when leaderboards_ != null => Leaderboard.GetKey(selectLDB_),
            MENU_UNLOCK_ACHIEVEMENT when achievements_ != null => Achievement.GetKey(selectACV_),
            _ => null,
        };
        // An empty key counts as none, so the row gets neither a second line nor arrows.
        return string.IsNullOrEmpty(key) ? null : key;
    }

    public override bool Update()
    {
        base.Update();
        frame_++;
        switch (state_)
        {
            case STATE_MAINSELECT:
                UpdateMenu();
                break;
            case STATE_LEADERBOARD or STATE_ACHIEVEMENT when IsPushSoftLabel("戻る", 0):
                ChangeState(STATE_MAINSELECT);
                break;
            // Two ways out: before there is a dialog the cancel key ends the wait, afterwards the
            // form stays until the dialog is no longer usable. Clearing th_ makes a worker that
            // still polls give up.
            case STATE_LEADERBOARD_RECV when dialogForm_ is { } told ? !told.CheckUsable() : IsPushSoftLabel(SOFTLABEL_CANCEL, 0):
                th_ = null;
                ChangeState(STATE_MAINSELECT);
                break;
        }
        return true;
    }

    void UpdateMenu()
    {
        // Left and right together cancel out to 0. Up comes before down and down before the sides,
        // so one update makes one move at most.
        var side = (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
        // Wraps from the first row to the last: (0 + 7 - 1) % 7 = 6.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + MENU_MAX - 1) % MENU_MAX;
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % MENU_MAX;
        else if (side != 0 && select_ <= MENU_SEND_SCORE)
            selectLDB_ = Turn(selectLDB_, side, leaderboards_?.Length ?? 0);
        else if (side != 0)
            selectACV_ = Turn(selectACV_, side, achievements_?.Length ?? 0);

        // Comes after the move, so it acts on the row just reached. Login is checked before
        // anything else; with it, a disabled row simply does nothing.
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (!IsLogin())
                Push(MakeInductionDialog());
            else if (IsEnabledMenu(select_))
                Execute(select_);
        }
        else if (IsPushSoftLabel("戻る", 0))
            Pop();
    }

    /// <summary>
    /// Adding count avoids a negative remainder: index 0, step -1 and count 3 give 2. A count of 0,
    /// for a table that is missing or empty, would divide by zero and so returns early.
    /// </summary>
    static int Turn(int index, int step, int count) => count == 0 ? 0 : (index + step + count) % count;

    void Execute(int menu)
    {
        switch (menu)
        {
            case MENU_SHOW_SCORES:
                Leaderboard.Show();
                break;
            case MENU_LOAD_SCORE:
                Leaderboard.StartRankingLoad();
                ChangeState(STATE_LEADERBOARD_RECV);
                // The closed dialog of an earlier load would end this wait at once, so it goes
                // first. th_ must be set before Start, because Run quits as soon as th_ is not its
                // own thread.
                dialogForm_ = null;
                th_ = new JThread(Run);
                th_.Start();
                break;
            case MENU_SEND_SCORE:
                // A random score to try the board with, seeded from the clock.
                var score = new JRandom(JSystem.CurrentTimeMillis()).NextInt(RandomScores);
                Leaderboard.Send(selectLDB_, score);
                Log.Info($"{Leaderboard.GetKey(selectLDB_)}へ\n{score}点 を送信しました。", null);
                break;
            case MENU_SHOW_ACHIEVEMENTS:
                Achievement.Show();
                break;
            case MENU_LOG_ACHIEVEMENTS:
                Achievement.LoadAll();
                break;
            case MENU_UNLOCK_ACHIEVEMENT:
                Achievement.Unlock(selectACV_, 100, true);
                break;
            case MENU_RESET_ACHIEVEMENT:
                Achievement.ResetAll();
                break;
        }
    }

    public DialogForm MakeInductionDialog() => MakeMessage(LT("この機能を利用するにはGame Centerへのログインが必要です。<br><br>設定アプリ > Game Center"));

    static DialogForm MakeMessage(string text) => new(Dialog.DIALOG_INFO, LT("メッセージ"), text, null, false);

    /// <summary>
    /// Runs on the worker thread. It asks every 50 ms until the load has an outcome or th_ no
    /// longer names this thread.
    /// </summary>
    void Run()
    {
        try
        {
            int code;
            while ((code = Leaderboard.IsEndRankingLoad()) == Leaderboard.RESULT_CONNECTING && JThread.IsCurrentThread(th_))
                JThread.Sleep(PollTime);
            // Cancelled or replaced in the meantime: leave without a dialog, as this load is no
            // longer waited for.
            if (!JThread.IsCurrentThread(th_))
                return;
            // Only a positive code has a text of its own to fetch. A code without a message here
            // is shown as a number.
            var told = MakeMessage(code switch
            {
                > 0 => Leaderboard.GetResultRankingLoad(),
                Leaderboard.RESULT_ERROR_OS => LT("この機能をご利用になるには[iOS 14～]が必要です。"),
                Leaderboard.RESULT_ERROR_NODATA => LT("このランキングにはまだ登録していません。"),
                Leaderboard.RESULT_ERROR_CLOSE => LT("このランキングは現在開催していません。"),
                _ => $"{LT("順位を取得できませんでした。")}\n\n({code})",
            });
            told.bgDraw_ = false;
            Push(told);
            // Stored after the push, so that Update does not ask CheckUsable of a dialog that has
            // yet to be opened.
            dialogForm_ = told;
        }
        finally
        {
            // A later load may have put its own thread here, and clearing that would stop it.
            if (JThread.IsCurrentThread(th_))
                th_ = null;
        }
    }

    public override bool Finish()
    {
        base.Finish();
        // A worker still polling ends at its next check.
        th_ = null;
        SetSoftLabel("", "", "", "");
        return true;
    }
}
