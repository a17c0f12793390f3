namespace game;

partial class Character2
{
    public const int PARAMI_OBJID = 34;

    // Where golfers wait: before the tee, behind the last hole of a competition, before the tee as a party.
    public const int WAITPOS_START = 0;
    public const int WAITPOS_END = 1;
    public const int WAITPOS_START_GROUP = 2;

    public int Get_objId() => paramI_[PARAMI_OBJID];
    public void GoHome() { }
}
