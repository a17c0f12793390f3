/*
 * Sends the pieces that the hub makes from text on a thread of its own, once the player presses
 * select. sendState_ in the hub tells waiting from connecting, and th_ tells whether the thread
 * still runs. When the state is connecting and th_ is null again, the next Update closes the
 * screen, whether the sending worked or the player gave up.
 */
namespace form;

/// <summary>Runs <see cref="AppData.SendSaveData"/>: waits for the player, then for the support.</summary>
public sealed class SaveSender(string text, bool scratchpad) : MyFormBase(AppData.FORMID_RANK)
{
    readonly string date_ = SpForm.MakeDate();

    /// <summary>Null when none runs.</summary>
    volatile JThread th_;

    /// <summary>Pieces still to be sent, null until they are made. After an error the one that failed comes first.</summary>
    Queue<(string File, int Index, byte[] Data)> pieces_;

    public override bool Init()
    {
        base.Init();
        SetSoftLabel("", "", "", "");
        apdat_.sendState_ = AppData.SENDSTATE_WAIT;
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (apdat_.sendState_ == AppData.SENDSTATE_CONNECTING)
            return th_ != null || Pop();
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            apdat_.sendState_ = AppData.SENDSTATE_CONNECTING;
            // Assigned before Start, because a quick Run could otherwise clear th_ first, and the
            // screen would wait for a finished thread.
            th_ = new JThread(Run);
            th_.Start();
        }
        return true;
    }

    /// <summary>Nobody has to send anything.</summary>
    public override bool ProcessBackKey() => apdat_.sendState_ == AppData.SENDSTATE_CONNECTING || Pop();

    void Run()
    {
        try
        {
            while (!Send())
            {
                // No leaves without saving or thanks; the finally block still clears th_, so the
                // screen closes.
                if (SpForm.Tell(Dialog.DIALOG_YESNO, "ｴﾗｰ", "エラーが発生しました。リトライしますか？") == Dialog.BUTTON_NO)
                    return;
            }
            apdat_.SaveSystem();
            SpForm.Thank();
        }
        finally
        {
            th_ = null;
        }
    }

    bool Send()
    {
        try
        {
            // Made once and kept for retries. If making them throws, the field stays null and the
            // next try makes them again.
            pieces_ ??= new(apdat_.MakeSenderPieces(text, scratchpad));
            while (pieces_.TryPeek(out var piece))
            {
                apdat_.Post(AppData.GetSenderUrl(), piece.File, piece.Index.ToString(), date_, piece.Data);
                // Taken off only after Post has returned, so a retry starts with the piece that
                // failed.
                pieces_.Dequeue();
            }
            return true;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("Support", e);
            return false;
        }
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        g.SetOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2);
        apdat_.Draw();
        g.SetOrigin(0, 0);
        GameView.AddTouch(GameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
    }
}
