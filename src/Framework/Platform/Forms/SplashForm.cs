/*
 * Walks through the start of a game as a chain of states, one step an update, until STATE_READY
 * brings in nextForm_ and closes. Init normally begins with STATE_SPLASHWAIT, but keeps
 * STATE_ARCADESPLASH or STATE_RESUMECHECK if set beforehand and starts the native splash or a
 * worker thread for them. Questions are pushed as dialogs and held in dialogForm_; a later Update
 * collects the answer with TakeAnswer and branches on it. STATE_RESUMECHECK stands apart: it asks
 * about the cloud save and closes without using nextForm_.
 */
using vanto.nexa.native;

namespace vanto.nexa.form;

/// <summary>
/// A black screen with the mascot while a game gets ready. It can fade in, ask about damaged saves or a newer save of another
/// machine, and tell of automatic saves; then the next form takes over.
/// </summary>
public class SplashForm() : LibraryFormBase(FORMID_SPLASH)
{
    public const int STATE_SPLASHWAIT = 0;
    public const int STATE_FADEIN = 1;
    public const int STATE_CHECKBROKEN = 2;
    public const int STATE_TROPHYINIT = 3;
    public const int STATE_CHECKSPACE = 4;
    public const int STATE_CHECKSPACE_C = 5;
    public const int STATE_RESTART = 6;
    public const int STATE_RESTORE = 7;
    public const int STATE_AUTOSAVE = 8;
    public const int STATE_READY = 9;
    public const int STATE_EXITGAME = 10;
    public const int STATE_ARCADESPLASH = 11;
    public const int STATE_CLOUDLOAD = 12;
    public const int STATE_CLOUDWAIT = 13;
    public const int STATE_RESUMECHECK = 14;

    public const int FADE_MAX = 8;
    public const string SOFTLABEL_CANCEL = "ｷｬﾝｾﾙ";
    public const string PREF_ARCADE_DISP = "_arcade_disp";
    public const string ICLOUD_UPDATE_MESSAGE = "別の端末でiCloudのセーブデータが更新されました。<br>iCloudから受信すると現在のこの端末のデータに上書きされます。<br><br>"
        + "このまま続けてプレイした後にセーブをすると、現在のデータがサーバーに上書きされます。";
    public const string ICLOUD_YES_RECEIVE = "データを受信してこの端末に上書きする";
    public const string ICLOUD_NO_CONTINUE = "このまま続けてプレイする";

    /// <summary>How a platform rates a game's contents.</summary>
    public enum VANTO_PS4_RATING { NORMAL, vsMONSTER, vsHUMAN, vsWARS, NORMAL_GAMBLE }

    const int SaveStore = 0;
    const int WaitTime = 60, AutoSaveTime = 120, HiddenTime = 3;
    const int BottomRight = Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM, BottomCenter = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM;

    static int iCloudDataNum_ = 3;

    readonly int colorBG_ = Graphics.GetColorOfRGB(0, 0, 0), colorFont_ = Graphics.WHITE, colorBold_ = Graphics.GetColorOfRGB(30, 30, 30);
    int state_ = -1, frame_;

    /// <summary>Takes the place of everything once the splash is over. Whoever opens the splash sets it.</summary>
    public FormBase nextForm_;

    DialogForm dialogForm_;
    bool trophySkip_;

    /// <summary>Another machine has saved to the cloud since.</summary>
    volatile bool tagChange_;
    /// <summary>
    /// The cloud check while it is awaited. CheckCloud looks at tagChange_ only once this is null.
    /// </summary>
    volatile JThread th_;
    bool saveAutoTextLayout_, isInit_;

    public void SetState(int state) => ChangeState(state);
    /// <summary>
    /// Restarting frame_ makes each waiting time count from the entry into its state. Update adds 1
    /// before it tests, so frame_ &gt; 60 is first met on the 61st update.
    /// </summary>
    void ChangeState(int state) => (frame_, state_) = (0, state);

    /// <param name="trophyMax">-1: developers do without trophies.</param>
    public void SetTrophyData(int trophyMax)
    {
        // The data is set in either case. With -1 and Config.DEBUG on, it is only the later
        // Trophy.Initialise that is left out.
        Trophy.SetData(trophyMax);
        trophySkip_ = trophyMax == -1 && Config.DEBUG;
    }

    public void SetVantoRating(VANTO_PS4_RATING pattern) { }
    public void SetReserveSaveSize(int reserveSize) { }
    public static void SetiCloudDataNum(int dataNum) => iCloudDataNum_ = dataNum;
    public override string ToString() => "SplashForm:" + state_;

    /// <summary>
    /// A state other than those two is overwritten here, so SetState for it must come after Init.
    /// </summary>
    public override bool Init()
    {
        base.Init();
        // Set before the form opened: these two have work to begin.
        if (state_ is not (STATE_RESUMECHECK or STATE_ARCADESPLASH))
            ChangeState(STATE_SPLASHWAIT);
        SetSoftLabel("", state_ == STATE_RESUMECHECK ? SOFTLABEL_CANCEL : "", null, null);
        if (state_ == STATE_RESUMECHECK)
        {
            th_ = new JThread(Run);
            th_.Start();
        }
        else if (state_ == STATE_ARCADESPLASH)
        {
            var color = (uint)Graphics.GetColorOfRGB(41, 49, 57);
            // The last argument says whether an arcade splash has already run to its end; Update
            // stores that key when one does.
            VantoPlugin.StartArcadeSplash(0, color, color, PreferenceStore.HasKey(PREF_ARCADE_DISP));
        }
        (saveAutoTextLayout_, isInit_) = (Graphics.autoTextLayout_, true);
        // The old setting is read just before this; the other way round, Finish would bring back
        // the splash's own value.
        Graphics.SetAutoTextLayout(false);
        return true;
    }

    /// <summary>
    /// Runs on the worker thread. tagChange_ is written before th_ is cleared and CheckCloud reads
    /// them in the opposite order, so the result is in place when the wait ends. If the call
    /// throws, th_ is cleared all the same and tagChange_ keeps its value.
    /// </summary>
    void Run()
    {
        try
        {
            tagChange_ = VantoPlugin.iCloudCheckUpdateSync();
        }
        finally
        {
            th_ = null;
        }
    }

    public override bool Update()
    {
        base.Update();
        frame_++;
        switch (state_)
        {
            case STATE_SPLASHWAIT when frame_ > WaitTime:
                // A static setting, so it outlives the splash and also holds for the forms that
                // follow.
                Graphics.outlineWidth_ = 0.5f;
                ChangeState(STATE_READY);
                break;
            case STATE_FADEIN when frame_ > FADE_MAX:
                ChangeState(STATE_TROPHYINIT);
                break;
            case STATE_TROPHYINIT:
                if (!trophySkip_)
                    Trophy.Initialise();
                ChangeState(STATE_CHECKBROKEN);
                break;
            case STATE_CHECKBROKEN:
                // With no dialog there is nothing to decide and the game goes on. Yes leads to
                // STATE_RESTORE, another answer to the question about deleting.
                ChangeState(TakeAnswer() switch { null => STATE_READY, Dialog.BUTTON_YES => STATE_RESTORE, _ => STATE_RESTART });
                break;
            case STATE_RESTART:
                // On the first pass there is no answer, so the question is put and the state
                // stays. The next pass finds the answer: yes deletes the damaged data and goes on,
                // anything else leads to STATE_EXITGAME.
                if (TakeAnswer() is { } answer)
                {
                    if (answer == Dialog.BUTTON_YES)
                        RecordStore.OpenRecordStore(SaveStore).RemoveDamaged();
                    ChangeState(answer == Dialog.BUTTON_YES ? STATE_READY : STATE_EXITGAME);
                }
                else
                    Ask(Dialog.DIALOG_YESNO, "破損したセーブデータを削除して<br>ゲームを開始しますか？");
                break;
            case STATE_RESTORE:
                ChangeState(TakeAnswer() == null ? STATE_READY : STATE_RESTART);
                break;
            case STATE_EXITGAME:
                // Closing the message brings the question back, so a player who refuses goes round
                // between the two until he agrees.
                if (TakeAnswer() != null)
                    ChangeState(STATE_RESTART);
                else
                    Ask(Dialog.DIALOG_INFO, "ゲームを終了してください。");
                break;
            // The first three pass straight on. STATE_AUTOSAVE shares the step, but keeps its
            // notice up for 120 updates first.
            case STATE_CHECKSPACE or STATE_CLOUDLOAD or STATE_CLOUDWAIT:
            case STATE_AUTOSAVE when frame_ > AutoSaveTime:
                ChangeState(STATE_READY);
                break;
            case STATE_ARCADESPLASH when VantoPlugin.IsEndArcadeSplash():
                Graphics.outlineWidth_ = 0.5f;
                // Init asks only whether the key exists, so the value 1 has no meaning of its own
                // there.
                PreferenceStore.SetInt(PREF_ARCADE_DISP, 1);
                PreferenceStore.Save();
                ChangeState(STATE_CLOUDLOAD);
                break;
            case STATE_READY:
                // Without a next form the splash just closes.
                if (nextForm_ != null)
                    formManager_.ChangeCurrentForm(nextForm_, false);
                Pop();
                break;
            case STATE_RESUMECHECK:
                CheckCloud();
                break;
        }
        return true;
    }

    /// <returns>Null while nothing was asked.</returns>
    int? TakeAnswer()
    {
        // Takes result_ as it stands and forgets the dialog, so an answer counts once. Whether the
        // dialog has closed is not checked: the callers count on Update resting while a pushed
        // dialog is on top.
        var answer = dialogForm_?.result_;
        dialogForm_ = null;
        return answer;
    }

    void Ask(int type, string text)
    {
        dialogForm_ = new DialogForm(type, LT("メッセージ"), LT(text), null, false);
        Push(dialogForm_);
    }

    /// <summary>
    /// The order matters: first an answer, then a check still running, then its result. tagChange_
    /// stays true after the question, so if the answer were not taken first, the same dialog would
    /// open again.
    /// </summary>
    void CheckCloud()
    {
        if (TakeAnswer() is { } answer)
        {
            // Yes removes all forms and loads nothing here; another answer closes this form alone.
            if (answer == Dialog.BUTTON_YES)
                formManager_.RemoveAllForms();
            else
                Pop();
        }
        else if (th_ != null)
        {
            if (!IsPushSoftLabel(SOFTLABEL_CANCEL, 0))
                return;
            // Ends the waiting, not the call: the worker runs on and its result goes unread.
            th_ = null;
            Pop();
        }
        else if (tagChange_)
        {
            dialogForm_ = new DialogForm(Dialog.DIALOG_YESNO, LT("メッセージ"), LT(ICLOUD_UPDATE_MESSAGE), Dialog.JoinCaptions(LT(ICLOUD_YES_RECEIVE), LT(ICLOUD_NO_CONTINUE)), true) { bgDraw_ = false };
            Push(dialogForm_);
        }
        else
            Pop();
    }

    public override void Draw(Graphics g)
    {
        var (width, height) = GetScreenSize(g);
        g.FillRect(0, 0, width, height, colorBG_);
        // The first 3 frames of the splash are plain black. The cloud check shows its own
        // animation in place of the mascot.
        if (state_ != STATE_RESUMECHECK && !(state_ == STATE_SPLASHWAIT && frame_ <= HiddenTime))
        {
            R.Library.Dazorovu.Vantokun?.Draw(g, width - 24, height - 8);
            g.SetColor(colorFont_);
            g.DrawStringBold2(LT("システム準備中"), width - 48, height - 14, colorBold_, BottomRight);
        }
        if (state_ == STATE_AUTOSAVE)
        {
            g.PushFont(10);
            g.SetColor(colorFont_);
            TextLayout.Draw(g, LT("このゲームはオートセーブに対応しています。<br><br>このアイコンが表示されている間は<br>電源を切らないでください。"), 0, 0, width, height / 2 - 12, colorFont_, 4, BottomCenter, false);
            g.PopFont();
        }
        if (state_ == STATE_RESUMECHECK)
            R.Library.Dazorovu.DrawConnectingAnim(g, width / 2, height / 2 + 12, false);
        // Painted last, so that the black lies over the mascot and the text and uncovers them as
        // it thins out.
        if (state_ == STATE_FADEIN)
            g.FillRect(0, 0, width, height, Graphics.GetColorOfRGB(0, 0, 0, Graph.Easing(255, 0, FADE_MAX, frame_, 0)));
    }

    public override bool Finish()
    {
        base.Finish();
        SetSoftLabel("", "", "", "");
        // Without Init the saved value is merely the field's default, false, and restoring it
        // would switch the layout off for the forms that follow.
        if (isInit_)
            Graphics.SetAutoTextLayout(saveAutoTextLayout_);
        return true;
    }
}
