namespace game;

// A place where two guests who came alone meet and talk.
partial class Tenant
{
    public const int WAITPLACESTATE_NONE = 0;

    /// <summary>One guest is on the way or waits.</summary>
    public const int WAITPLACESTATE_RESERVE1 = 1;
    public const int WAITPLACESTATE_RESERVE2 = 2;
    public const int WAITPLACESTATE_TALK = 3;

    public void Init_waitPlace()
    {
        Change_waitingPlaceState(WAITPLACESTATE_NONE);
        paramI_[PARAMI_WAITPLACE_RESERVE_CHARAID1] = paramI_[PARAMI_WAITPLACE_RESERVE_CHARAID2] = -1;
        paramI_[PARAMI_WAITPLACE_TALKPREPARE_OK] = 0;
    }

    public void Change_waitingPlaceState(int state) => (paramI_[PARAMI_WAITPLACE_STATE], paramI_[PARAMI_WAITPLACE_STATECNT]) = (state, 0);

    public void Update_waitPlace() => paramI_[PARAMI_WAITPLACE_STATECNT]++;
}
