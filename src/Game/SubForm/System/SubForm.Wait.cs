namespace form;

// Screens without a picture: one lets time pass for the screens below, one only changes the game's state.
partial class SubForm
{
    public const int TYPE_WAIT = 12;
    public const int TYPE_TP_LOCKOFF = 37;

    ref int WaitFrames => ref value1_;

    /// <summary>Holds the screen below for some updates.</summary>
    public static SubForm MakeWait(int wait) => new(TYPE_WAIT) { wait_ = wait };

    /// <summary>Runs when the hidden time is over.</summary>
    void Update_type_wait()
    {
        if (--WaitFrames <= 0)
            Pop();
    }

    void Update_type_tpLockOff()
    {
        udat_.townPopularBarLock_ = false;
        Pop();
    }
}
