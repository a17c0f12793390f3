namespace form;

partial class GameForm
{
    /// <summary>Whether the selected facility can stand on a tile.</summary>
    /// <param name="updateHelpMsg">Tells the player why not.</param>
    public bool Ch_build(int x, int y, int tenantBuildMode, bool updateHelpMsg) =>
        AppData.GetInstance().map_.Get_mapchip(x, y) is { state_: not (Mapchip.STATE_TENANT or Mapchip.STATE_MAPCHIPOBJ) }
        && !Proc_checkTournamentBuild(x, y, tenantBuildMode, updateHelpMsg);

    /// <summary>A running competition forbids it.</summary>
    public bool Proc_checkTournamentBuild(int x, int y, int tenantBuildMode, bool updateHelpMsg) => false;
}
