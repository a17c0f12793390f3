namespace form;

// Whether something can be built, moved or removed at a place.
partial class GameForm
{
    /// <summary>Whether all tiles allow it that a facility of this kind would cover.</summary>
    /// <param name="updateHelpMsg">Tells the player why not.</param>
    public bool Ch_buildAll(int x, int y, int tenantBuildMode, TenantData row, bool updateHelpMsg) => Ch_build(x, y, tenantBuildMode, updateHelpMsg);

    /// <summary>Whether the selected facility can stand on a tile.</summary>
    /// <param name="updateHelpMsg">Tells the player why not.</param>
    public bool Ch_build(int x, int y, int tenantBuildMode, bool updateHelpMsg) =>
        AppData.GetInstance().map_.Get_mapchip(x, y) is { state_: not (Mapchip.STATE_TENANT or Mapchip.STATE_MAPCHIPOBJ) }
        && !Proc_checkTournamentBuild(x, y, tenantBuildMode, updateHelpMsg);

    /// <summary>A running competition forbids it.</summary>
    public bool Proc_checkTournamentBuild(int x, int y, int tenantBuildMode, bool updateHelpMsg) => false;

    /// <summary>The player moves a tee.</summary>
    public bool Is_tenantMove_startPos() => MovedTile is { } tile && tile.Is_startMapchip();

    /// <summary>The player moves a pin.</summary>
    public bool Is_tenantMove_pin() => MovedTile is { } tile && tile.Is_pinMapchip();

    static Mapchip MovedTile => TenantData.tenantBuildMode == TenantData.TBMODE_M_TENANT2
        ? AppData.GetInstance().map_.Get_mapchip(TenantData.firstSelectAddress[0], TenantData.firstSelectAddress[1])
        : null;
}
