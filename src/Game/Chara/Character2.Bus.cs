namespace game;

partial class Character2
{
    public const int VEHICLEID_BUS = 1;
    public const int BUS_EVENTTYPE_GENERATION_LVUP = 1;

    /// <summary>The bus still has to tell whom it brings.</summary>
    public const int GAMEFLAG_BUS_EVENTFLAG = 268435456;

    /// <param name="objDataId">Whose level rose.</param>
    /// <param name="busGroupDataId">The circle that comes.</param>
    public void Set_busParam(int busEventType, int objDataId, int busGroupDataId) { }
    public void On_gameFlag(int flag) { }
    public void Add_effectLvUp(int wait) { }
}
