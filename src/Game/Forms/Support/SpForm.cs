/*
 * Runs a menu and two kinds of transfer as three states. Update first takes the answer to an open
 * question from dialog_, then either serves the menu or waits for th_ to become null. The worker
 * thread only moves data and sets succeed_; EndSending and EndReceiving then run in the update and
 * do the saving, the messages and the closing. A failed transfer keeps its state while the player
 * is asked, so that a yes can go on with it. Received data is read, and where possible tried,
 * before it is stored.
 */
namespace form;

/// <summary>
/// Sends all records to the support, and fetches mended ones back with a code that the support gives. It also opens after an
/// error, when nothing else may work any more: then it does without the game's pictures. Beside this file: .Draw, .Transfer.
/// </summary>
public partial class SpForm : MyFormBase, JRunnable
{
    public const int STATE_MAIN = 0;
    public const int STATE_SEND = 1;
    public const int STATE_RECV = 2;

    // What the player can choose: number, text, bytes (-1: none are told).
    const int SendAll = -1;
    const int EnterCode = -4;

    const int LongestCode = 12;

    /// <summary>
    /// One row for each state, in the order of the STATE_ numbers. Only the menu has a back label.
    /// </summary>
    static readonly int[][] softLabels_ =
        [[AppData.SOFT_NONE, AppData.SOFT_MODORU], [AppData.SOFT_NONE, AppData.SOFT_NONE], [AppData.SOFT_NONE, AppData.SOFT_NONE]];

    /// <summary>Begins with "error_" after a crash, so that the support finds it; else null.</summary>
    readonly string str_uid_;
    readonly bool is_forceStopError_;

    /// <summary>The game has loaded everything, and could play a save.</summary>
    readonly bool canPlay_ = true;

    int frame_, state_, select_;
    readonly List<(int Id, string Label, int Size)> commands_ = [];
    string recvDataId_ = "";

    public SpForm() : base(AppData.FORMID_RANK) { }

    /// <param name="th">The hub has written it down already.</param>
    /// <param name="str_uid">Empty after an error at the start.</param>
    public SpForm(Exception th, string str_uid) : this()
    {
        str_uid_ = str_uid;
        // Both follow from the same test: an empty str_uid means that the start failed, so
        // received data can't be tried later and the store is not offered after sending.
        is_forceStopError_ = canPlay_ = !string.IsNullOrEmpty(str_uid);
    }

    public override bool Init()
    {
        base.Init();
        commands_.Clear();
        AddCommand(SendAll, LT("全てのﾃﾞｰﾀを送信"));
        AddCommand(EnterCode, LT("お問合せコードを入力"));
        // Taken once for each opening, so all pieces and retries carry the same date.
        date_ = MakeDate();
        ChangeState(STATE_MAIN);
        return true;
    }

    /// <summary>The support files what comes under it.</summary>
    internal static string MakeDate() => new JCalendar().GetString("[YYYY].[MM].[DD]_[HH].[mm].[ss]");

    public void AddCommand(int id, string str) => commands_.Add((id, str, id == SendAll ? GetRecordsSize() : -1));

    static int GetRecordsSize()
    {
        try
        {
            using var store = RecordStore.OpenRecordStore(AppData.RS_SYSTEM);
            // A negative size counts as 0 instead of lowering the sum.
            return Enumerable.Range(0, store.GetNumRecords()).Sum(record => Math.Max(0, store.GetRecordSize(record)));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("Records", e);
            return 0;
        }
    }

    public void ChangeState(int state)
    {
        state_ = state;
        SetSoftLabel();
    }

    public void SetSoftLabel() => SetSoftLabel(AppData.softLabels_[softLabels_[state_][0]], AppData.softLabels_[softLabels_[state_][1]], "", "");

    public override bool Update()
    {
        base.Update();
        // The text entry puts back what it found.
        SetSoftLabel();
        if (dialog_ != null)
        {
            // Only 0, the first button, is a yes. The -1 of a question left without a choice
            // counts as no.
            var isYes = dialog_.result_ == 0;
            dialog_ = null;
            // Has to come before th_ is looked at: after a failure th_ is null, and EndSending or
            // EndReceiving would ask the same question again.
            Answer(isYes);
        }
        frame_ = (frame_ + 1) % int.MaxValue;
        if (state_ == STATE_MAIN)
            return UpdateMenu();
        return th_ != null || (state_ == STATE_SEND ? EndSending() : EndReceiving());
    }

    /// <summary>To the question whether to send, or whether to try again.</summary>
    void Answer(bool isYes)
    {
        // StartTransfer drops the old pieces and begins anew, while StartWorker keeps them and
        // goes on. A no in the menu needs no step.
        if (state_ == STATE_MAIN && isYes)
            StartTransfer(STATE_SEND);
        else if (state_ != STATE_MAIN && isYes)
            StartWorker();
        else if (state_ != STATE_MAIN)
            ChangeState(STATE_MAIN);
    }

    bool UpdateMenu()
    {
        // Both keys step forward, which is right only while the menu has two entries: 0 goes to 1,
        // and 1 to 2 % 2 = 0. Pressed together they cancel out.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) != canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % commands_.Count;
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (commands_[select_].Id == SendAll)
                ShowDialog(LT("全てのデータを送信します"), LT(SubForm.BUTTONSTR_HAI_IIE));
            else
                AskForCode();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            return Pop();
        return true;
    }

    void AskForCode()
    {
        var isTrial = MyConfig.DEBUG && !MyConfig.PTW;
        new panel.InputPanel(LT("サポート専用\nお問合せｺｰﾄﾞを入力して下さい"), isTrial ? "save" : recvDataId_, LongestCode, 0, LT("お問合せｺｰﾄﾞ"))
            .Show(canvas_, code =>
            {
                // Null leaves the menu and the earlier code as they were. An entered code is kept
                // and offered the next time, except in trial builds, which offer a fixed one.
                if (code == null)
                    return;
                recvDataId_ = code;
                StartTransfer(STATE_RECV);
            });
    }

    bool EndSending()
    {
        if (!succeed_)
            return AskToRetry();
        // Cleared only after success, because MakeInformation sends this text; after a failure it
        // has to be there still.
        apdat_.sysSave_.strs[AppData.SYSSAVES_ERROR] = "";
        apdat_.SaveSystem();
        if (is_forceStopError_ && Config.HasStorePage)
        {
            if (Tell(Dialog.DIALOG_YESNO, "完了", "送信を完了しました。<br>ご協力ありがとうございます。<br>念のためストアで最新版をご確認ください。") == Dialog.BUTTON_YES)
                Lib.OpenStoreReview();
        }
        else
            Thank();
        return Pop();
    }

    internal static void Thank() => Tell(Dialog.DIALOG_INFO, "完了", Config.HasSite
        ? "送信を完了しました。<br>ご協力ありがとうございます。<br>今後も公式サイトを宜しくお願い致します。"
        : "送信を完了しました。<br>ご協力ありがとうございます。");

    bool EndReceiving()
    {
        if (!succeed_)
            return AskToRetry();
        // Set before anything can fail, so each early return below leaves the player in the menu.
        ChangeState(STATE_MAIN);
        // An empty answer means that there is no file for the code; it is not a failed transfer,
        // so no retry is offered.
        if (recv_.Length == 0)
        {
            Tell(Dialog.DIALOG_INFO, "失敗", "ファイルが見つかりません。");
            return true;
        }
        try
        {
            var received = AppData.ReadSupportPackage(recv_);
            // Comes before Store, so that an IllegalFileException from here or from the reading
            // leaves the stored records untouched.
            if (canPlay_)
                apdat_.TryReceived(received);
            return Store(received);
        }
        catch (IllegalFileException e)
        {
            Log.Info("Data from the support", e);
            Tell(Dialog.DIALOG_ERROR, "エラー", "データに互換性がありません");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e);
            Tell(Dialog.DIALOG_ERROR, "エラー", "データを保存できませんでした。<br>セーブデータは元のままです。");
        }
        return true;
    }

    bool Store(AppData.ReceivedRecords received)
    {
        // Without system data there is nothing to ask, and the answer counts as no. Cancel stores
        // nothing at all and stays on this screen.
        var answer = received.System == null ? Dialog.BUTTON_NO : Tell(Dialog.DIALOG_YESNOCANCEL, "ﾒｯｾｰｼﾞ", "システムデータも上書きしますか？");
        if (answer == Dialog.BUTTON_CANCEL)
            return true;
        var isNewSystem = answer == Dialog.BUTTON_YES;
        apdat_.StoreReceived(received, isNewSystem);
        Tell(Dialog.DIALOG_INFO, "完了", LT("受信完了しました。<0>").Replace("<0>", isNewSystem ? LT("\nｱﾌﾟﾘを終了します") : "").TrimEnd());
        // A new system save closes all screens, which ends the game as the message says; otherwise
        // only this one closes.
        return isNewSystem ? formMan_.RemoveAllForms() : Pop();
    }

    bool AskToRetry()
    {
        // The state stays as it is, since Answer tells a retry from a first sending by it.
        ShowDialog(LT("エラーが発生しました<br>リトライしますか？"), LT(SubForm.BUTTONSTR_HAI_IIE));
        return true;
    }

    /// <summary>Asks in the game's own way where its pictures are loaded. <see cref="MyFormBase.dialog_"/> has the answer in the next update.</summary>
    public void ShowDialog(string text, string buttons)
    {
        // Without pictures the system's dialog asks instead. A tab in buttons marks a question,
        // and its answer is put into a SubForm as 0 or 1, so Update reads both kinds alike.
        if (HasDialogPictures)
            Push(text, buttons);
        else if (buttons.Contains('\t'))
            dialog_ = new SubForm(1) { result_ = Tell(Dialog.DIALOG_YESNO, "メッセージ", text) == Dialog.BUTTON_YES ? 0 : 1 };
        else
            Tell(Dialog.DIALOG_INFO, "メッセージ", text);
    }

    /// <summary>
    /// Returns the button pressed. SaveSender also calls this from its worker thread, so it must
    /// not rely on running in an update.
    /// </summary>
    internal static int Tell(int type, string title, string text)
    {
        var dialog = new Dialog(type, title);
        dialog.SetText(text);
        return dialog.Show();
    }

    public override int GetTouchValue(int type, int index) => type == GameView.VALUE_SELECT ? select_ : base.GetTouchValue(type, index);

    public override void SetTouchValue(int type, int value)
    {
        if (type == GameView.VALUE_SELECT)
            select_ = value;
        else
            base.SetTouchValue(type, value);
    }

    public override string ToString() => "SpForm:" + state_;
}
