using system.billing;

namespace system.form;

/// <summary>Asks the store for what the player has bought before, and tells him how it went.</summary>
/// <param name="next">Shown before that; may be null.</param>
public class RestoreForm(FormBase next) : MyFormBase(FORMID_RESTORE)
{
    public const int FORMID_RESTORE = 906;

    readonly FormBase next_ = next;
    string message_;

    /// <summary>-1 while the worker runs; written after the message.</summary>
    volatile int answer = -1;

    public override bool Init()
    {
        base.Init();
        SetSoftLabel("", "", "", "");
        new JThread(() => answer = MyBilling.GetInstance().CallRestoreFlow(out message_) ? 1 : 0).Start();
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (answer == -1)
            ConnectForm.DrawConnect(g);
    }

    public override bool Update()
    {
        base.Update();
        if (answer == -1)
            return true;
        if (next_ != null)
            Push(next_);
        if (!string.IsNullOrEmpty(message_))
            Push(message_);
        Pop(answer);
        return true;
    }

    public override bool CheckMainWindow() => false;
    public override string ToString() => "RestoreForm";
}
