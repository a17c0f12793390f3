/*
 * Leads the player through deleting the account page by page and does the deletion on a worker
 * thread. ReadKeys moves between the pages, and ChangePage sets up the one that is entered.
 * Entering PAGE_3_DELETE starts Run, which calls the server and clears the stores, while Update
 * watches thState_ and reads no keys until EndWork has taken the outcome. Success leads to the
 * last page, where the select key removes all forms. Failure pushes a dialog, and its answer
 * either starts the work again or closes this form.
 */
using System.Security.Cryptography;
using System.Text;
using vanto.nexa.system;

namespace vanto.nexa.form;

/// <summary>
/// Deletes the player's account and saves. Nobody gets here by accident: the button works only once the locks in all four
/// corners are open, and then the player is asked again. Beside this file: .Draw.
/// </summary>
public partial class AccountDeleteForm : LibraryFormBase
{
    public const int TYPE_GAME_ACCOUNT = 0;

    /// <summary>
    /// ReadKeys and GoBack step with page_ + 1 and page_ - 1, and the number is also the index into
    /// messages, so the pages must stay consecutive and in this order.
    /// </summary>
    public const int PAGE_0_SELECT = 0;
    public const int PAGE_1_FOURCORNERS = 1;
    public const int PAGE_2_FINALANSWER = 2;
    public const int PAGE_3_DELETE = 3;
    public const int PAGE_4_EXIT = 4;

    public const int SELECT_YES = 0;
    public const int SELECT_NO = 1;

    public const int RESLUT_NONE = -1;
    public const int RESLUT_CANCEL = 0;
    public const int RESLUT_DELETE = 1;

    const int THMODE_DELETE = 0;

    const int THSTATE_NONE = -1;
    const int THSTATE_RUN = 0;
    const int THSTATE_SUCCEED = 1;
    const int THSTATE_FAILURE = 2;

    const int FRAME_MAX = 24;

    /// <summary>The saves, and what lies beside them.</summary>
    static readonly int[] SaveStores = [0, 2];

    static readonly string[] messages =
    [
        "<co=ff0000>アカウントの削除</co>を行います。<br><br>ゲーム内の全データが削除され、<br>有償アイテムの権利も全て失います。<br>※削除後は<co=ff0000>復旧不可</co>となります<br><br>アカウントを削除しますか？",
        "四隅の<co=0000ff>ロックを解除</co>してから、<br>中央の<co=ff0000>削除ボタン</co>を押してください。",
        "最終確認です。<br><br>本当に<co=ff0000>アカウントを削除</co>してもよろしいですか？",
        "通信中",
        "アカウントの削除が完了しました。<br>ゲームを終了します。",
    ];

    readonly int type_, TOUCH_ID_DLGCMD = ID_DLGCMD, TOUCH_ID_SWITCH = ID_SWITCH;

    /// <summary>What the server is told, and a text with it.</summary>
    readonly string sendInfoOperationMode_, sendInfoOther_;

    public int page_, result_ = RESLUT_NONE;
    int frame_;

    /// <summary>True: locked. Two above, two below.</summary>
    readonly bool[] lock_ = [true, true, true, true];
    /// <summary>
    /// The position is the answer: 0 is SELECT_YES, 1 is SELECT_NO. The last page swaps in a single
    /// button, which DrawButtons places and registers differently.
    /// </summary>
    string[] buttonTexts_ = [LT("はい"), LT("いいえ")];
    TextLayout textLay_;
    DialogForm dialogForm_;

    JThread thread_;
    int thMode_;

    /// <summary>Written by the worker, last of all.</summary>
    volatile int thState_ = THSTATE_NONE;

    /// <summary>Runs when the records are gone; may be null.</summary>
    public ThreadStart deleteFunc_;

    /// <summary>
    /// Leaves textLay_ null, so ResizeWindow has to run before the first ChangePage. The choice
    /// starts on no, so pressing select alone cancels.
    /// </summary>
    public AccountDeleteForm() : base(FORMID_ACCOUNT_DELETE) => select_ = SELECT_NO;

    public AccountDeleteForm(int type, string operation_mode, string other, int touchDlgCmd, int touchSwitch) : this()
    {
        (type_, sendInfoOperationMode_, sendInfoOther_) = (type, operation_mode, other);
        (TOUCH_ID_DLGCMD, TOUCH_ID_SWITCH) = (touchDlgCmd, touchSwitch);
        ResizeWindow(WindowWidth, WindowHeight, 0);
    }

    bool IsUnlocked => !Array.Exists(lock_, isLocked => isLocked);

    public override bool Init()
    {
        base.Init();
        frame_ = 0;
        SetSoftLabel("", "戻る", null, null);
        return true;
    }

    public override int GetTouchValue(int type, int index) => (type & ~0xFFFF) == VALUE_BOOL ? lock_[index] ? 1 : 0 : base.GetTouchValue(type, index);

    /// <summary>
    /// For a lock, value is its index and not its new state: 2 turns the lower left lock over,
    /// whatever it was.
    /// </summary>
    public override void SetTouchValue(int type, int value)
    {
        if ((type & ~0xFFFF) == VALUE_BOOL)
            lock_[value] = !lock_[value];
        else
            base.SetTouchValue(type, value);
    }

    public override bool OnTouchEvent(TouchEvent e)
    {
        // A lock reacts only to TYPE_UP; taking the press as well would flip it twice in one tap.
        if (e.component.id == TOUCH_ID_DLGCMD)
            OnTouchDlgCmd(e.type, e.component.value, e);
        else if (e.component.id == TOUCH_ID_SWITCH && e.type == TouchEvent.TYPE_UP)
            Set(e.component.value, e.component);
        return false;
    }

    public void ChangePage(int page)
    {
        (select_, page_) = (SELECT_NO, page);
        SetText(messages[page]);
        switch (page)
        {
            case PAGE_1_FOURCORNERS:
                // Also reached by going back from the final question, so the locks must then be
                // opened anew.
                Array.Fill(lock_, true);
                break;
            case PAGE_3_DELETE:
                StartThread(THMODE_DELETE);
                break;
            case PAGE_4_EXIT:
                buttonTexts_ = [LT("了解")];
                SetSoftLabel("", "", null, null);
                break;
        }
    }

    public override bool Update()
    {
        base.Update();
        // A dialogForm_ that is set is taken as one that has closed. Any answer but yes closes
        // this form too, with result_ still at RESLUT_NONE.
        if (dialogForm_ is { } asked)
        {
            dialogForm_ = null;
            if (page_ == PAGE_3_DELETE && asked.result_ == Dialog.BUTTON_YES)
                ChangePage(PAGE_3_DELETE);
            else
            {
                Pop();
                return true;
            }
        }
        frame_ = (frame_ + 1) % FRAME_MAX;
        // While the server is asked there is no way back: the answer decides.
        if (thState_ == THSTATE_NONE)
            ReadKeys();
        else if (thState_ != THSTATE_RUN)
            EndWork();
        return true;
    }

    void ReadKeys()
    {
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            // Tested first because ChangePage has set select_ to no: otherwise the key would lead
            // back from the last page.
            if (page_ == PAGE_4_EXIT)
            {
                result_ = RESLUT_DELETE;
                formManager_.RemoveAllForms();
            }
            // A key finds no button behind a lock.
            else if (select_ == SELECT_YES && page_ == PAGE_1_FOURCORNERS && !IsUnlocked)
                select_ = SELECT_NO;
            else if (select_ == SELECT_YES)
                ChangePage(page_ + 1);
            else
                GoBack();
        }
        else if (IsPushSoftLabel("戻る", 0))
            GoBack();
    }

    void GoBack()
    {
        if (page_ > PAGE_0_SELECT)
            ChangePage(page_ - 1);
        else
        {
            result_ = RESLUT_CANCEL;
            Pop();
        }
    }

    void EndWork()
    {
        var isDeleted = thState_ == THSTATE_SUCCEED;
        // Reset at once, so that the outcome is handled a single time and Update reads keys again.
        thState_ = THSTATE_NONE;
        if (thMode_ != THMODE_DELETE)
            return;
        if (isDeleted)
        {
            ChangePage(PAGE_4_EXIT);
            return;
        }
        dialogForm_ = new DialogForm(Dialog.DIALOG_YESNO, LT("メッセージ"), LT("エラーが発生しました<br>リトライしますか？"), null, false);
        Push(dialogForm_);
    }

    void StartThread(int thMode)
    {
        SetSoftLabel("", "", null, null);
        thMode_ = thMode;
        // Must precede Start: set afterwards, it could overwrite an outcome the worker had already
        // written, and the form would go on waiting.
        thState_ = THSTATE_RUN;
        thread_ = new JThread(Run);
        thread_.Start();
    }

    void Run()
    {
        try
        {
            if (thMode_ == THMODE_DELETE)
                Delete();
            thState_ = THSTATE_SUCCEED;
        }
        catch (Exception e)
        {
            Log.Error(e);
            thState_ = THSTATE_FAILURE;
        }
        finally
        {
            thread_ = null;
        }
    }

    void Delete()
    {
        // The server goes first: if this throws, no store has been cleared. If a later step
        // throws, a retry repeats them all, the server call included.
        VantoBase.GetInstance().ConnectUser(sendInfoOperationMode_, sendInfoOther_);
        foreach (var store in SaveStores)
            RecordStore.OpenRecordStore(store).RemoveAllRecord();
        // Runs on the worker thread, and an exception from it counts as a failed deletion.
        deleteFunc_?.Invoke();
    }

    /// <summary>Tells the support that a request comes from this very account.</summary>
    public string MakePassword()
    {
        // Takes characters 22 to 37 of the hex text. Both hashes are long enough, with 40
        // characters for SHA1 and 64 for SHA256; Start + Length above 40 would throw in debug.
        const int Start = 22, Length = 16;
        var service = VantoBase.GetInstance();
        var ids = Encoding.UTF8.GetBytes(service.GetFriendId() + service.GetUserId());
        return Convert.ToHexStringLower(Config.DEBUG ? SHA1.HashData(ids) : SHA256.HashData(ids)).Substring(Start, Length);
    }

    public override bool Finish()
    {
        base.Finish();
        textLay_ = null;
        return true;
    }
}
