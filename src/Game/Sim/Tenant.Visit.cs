namespace game;

// How a party is served, step by step.
partial class Tenant
{
    /// <summary>The facility has moved: nobody is inside, nothing lies on its tables.</summary>
    public void ForgetGuests()
    {
        Init_waitPlace();
        (paramI_[PARAMI_TENANTUSE_STATE], paramI_[PARAMI_TENANTUSE_STATECNT]) = (0, 0);
        Set_tableItemData(-1, 0);
        Off_gameFlag(GAMEFLAG_TABLE_DRAW_ITEM0 | GAMEFLAG_TABLE_DRAW_ITEM1 | GAMEFLAG_TABLE_DRAW_ITEM2 | GAMEFLAG_TABLE_DRAW_ITEM3);
    }
}
