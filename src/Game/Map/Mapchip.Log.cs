/*
 * Writes the tile's current fields to the log as text, one line per group of values and one per
 * layer, and changes nothing.
 */
namespace game;

partial class Mapchip
{
    /// <summary>Describes the tile to developers.</summary>
    public void LogOut_info()
    {
        Log.Println($"■Mapchip x = {address_[0]}, y = {address_[1]}");
        Log.Println($"state = {state_}, routeState = {routeState_}, addCost = {Get_mapchipData(-1).addCost_}, routeSp = {string.Join(", ", routeSp_)}");
        Log.Println($"wall = {string.Join(", ", wallSebF_)}, autoDoor = {Check_gameFlag(GAMEFLAG_AUTODOOR)}, workFlag = {Check_gameFlag(GAMEFLAG_WORK_FLAG)}");
        // Range takes a count as its second argument, so the list ends at SIDELINEFLAG_DOWN_LEFT
        // as long as SIDELINEFLAG_UP is 0.
        Log.Println($"sideLine = {string.Join(", ", Enumerable.Range(SIDELINEFLAG_UP, SIDELINEFLAG_DOWN_LEFT + 1).Select(Check_sideLineFlag))}");
        for (var layer = 0; layer < DATALAYER_MAX; layer++)
            Log.Println($"layer {layer}: data = {mapchipDataId_[layer]}, frame = {mapchipFrame_[layer]}, tenantData = {tenantDataId_[layer]}");
        if (tenant_ != null)
            Log.Println($"bonusValue = {string.Join(", ", tenant_.bonusValue_)}");
    }
}
