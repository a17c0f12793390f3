/*
 * Makes sure that for each role at least one row of its table fits, and reports the roles that
 * stay empty. Check is the list of roles, each a table, a name for the message and a test on a
 * row; Need runs the test over the table, and NeedBits does the same for a series of flags. Only
 * presence counts: several rows may fill one role, and one row may fill several. A row that should
 * fill a role must pass its whole test, so changing a flag, layer or type in a table can empty a
 * role though the row is still there.
 */
using data;
using game;
using main;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>Code looks for some rows by what they are for, and can't do without them.</summary>
sealed class RolesAreFilled : TableRule
{
    /// <summary>
    /// Where a test has two parts, one row must meet both: a green among the tiles counts only on
    /// DATALAYER_GROUND3, and an event with the right id only if its script holds the command. The
    /// cart path among the facilities is known by its first tile instead of a flag of its own, so
    /// the facilities tested need at least one tile, and its number must be a row of Tiles. For
    /// Features the bits 8 and 16 are left out of the series, so no row is demanded for them.
    /// </summary>
    protected override IEnumerable<Fault> Check(Tables t) =>
    [
        .. Need(t.Tiles, "ordinary grass", row => row.IsSpProc(MapchipData.SPPROCTYPE_BASE_PLAIN) && row.dataState_ == Mapchip.STATE_PLAIN),
        .. Need(t.Tiles, "a tee", row => row.IsSpProc(MapchipData.SPPROCTYPE_GOLF_START)),
        .. Need(t.Tiles, "a green", row => row.IsSpProc(MapchipData.SPPROCTYPE_GOLF_GREEN) && row.layerId_ == Mapchip.DATALAYER_GROUND3),
        .. Need(t.Tiles, "a fairway", row => row.IsSpProc(MapchipData.SPPROCTYPE_GOLF_FAIRWAY)),
        .. Need(t.Tiles, "rough", row => row.IsSpProc(MapchipData.SPPROCTYPE_GOLF_ROUGH)),
        .. Need(t.Tiles, "a bunker", row => row.IsSpProc(MapchipData.SPPROCTYPE_GOLF_BUNKER)),
        .. Need(t.Tiles, "water", row => row.IsSpProc(MapchipData.SPPROCTYPE_GOLF_LAKE)),
        .. Need(t.Tiles, "a cart path", row => row.IsSpProc(MapchipData.SPPROCTYPE_GOLF_PUBLICROAD)),
        .. Need(t.Tiles, "a guide sign", row => row.IsSpProc(MapchipData.SPPROCTYPE_GOLF_COURSE_SIGNBOARD)),
        .. Need(t.Tiles, "an entrance", row => row.IsSpProc(MapchipData.SPPROCTYPE_ENTRANCEOBJ)),
        .. Need(t.Tiles, "a floor for the club house", row => row.IsSpProc(MapchipData.SPPROCTYPE_CLUBHOUSE_PLAIN)),
        .. Need(t.Tiles, "a door", row => row.IsSpProc(MapchipData.SPPROCTYPE_BUILD_AUTODOOR) && row.layerId_ != Mapchip.DATALAYER_TOP),
        .. Need(t.Tiles, "ground of land for sale", row => row.IsSpProc(MapchipData.SPPROCTYPE_EXTEND_GROUND)),
        .. Need(t.Tiles, "a fence", row => row.IsSpProc(MapchipData.SPPROCTYPE_FENCE)),
        .. Need(t.Tiles, "a place to meet the first guest", row => row.IsSpProc(MapchipData.SPPROCTYPE_FIRST_GUESTEVENT)),
        .. Need(t.Tiles, "a wild tree", row => row.IsSpProc(MapchipData.SPPROCTYPE_EXTENDAREA_TREE)),
        .. Need(t.Tiles, "a bridge", row => row.IsSpProc(MapchipData.SPPROCTYPE_BRIDGE)),

        .. Need(t.Facilities, "the cart path", row => t.Tiles.Rows[row.mapchipDataId_[0]].IsSpProc(MapchipData.SPPROCTYPE_GOLF_PUBLICROAD)),
        .. Need(t.Facilities, "a footpath", row => row.IsSpProc(TenantData.SPPROCTYPE_TENANT_ROAD)),
        .. Need(t.Facilities, "the guide sign", row => row.IsSpProc(TenantData.SPPROCTYPE_SIGNBOARD)),
        .. Need(t.Facilities, "a green", row => row.IsSpProc(TenantData.SPPROCTYPE_GREEN) && row.type_ == TenantData.TYPE_ROAD),
        .. Need(t.Facilities, "a fairway", row => row.IsSpProc(TenantData.SPPROCTYPE_FAIRWAY)),
        .. Need(t.Facilities, "a bunker", row => row.IsSpProc(TenantData.SPPROCTYPE_BUNKER)),
        .. Need(t.Facilities, "water", row => row.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER) && row.type_ == TenantData.TYPE_RIVER),
        .. Need(t.Facilities, "glowing water", row => row.IsSpProc(TenantData.SPPROCTYPE_LIGHT_LAKE)),
        .. Need(t.Facilities, "a bridge", row => row.IsSpProc(TenantData.SPPROCTYPE_TENANT_BRIDGE) && row.type_ == TenantData.TYPE_BRIDGE),
        .. Need(t.Facilities, "a place where guests wait", row => row.IsSpProc(TenantData.SPPROCTYPE_WAITINGPLACE)),
        .. Need(t.Facilities, "a table for two", row => row is { role_: TenantData.ROLE_TABLEEAT, mapchipPattern_: TenantData.MAPCHIPPATTERN_1_2 }),
        .. Need(t.Facilities, "a table for four", row => row.role_ == TenantData.ROLE_TABLEEAT && row.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_TABLE4)),
        .. Need(t.Facilities, "a sofa", row => row.IsSpProc(TenantData.SPPROCTYPE_SOFA)),
        .. Need(t.Facilities, "a tree", row => row.IsSpProc(TenantData.SPPROCTYPE_EQUIP_TREE)),
        .. Need(t.Facilities, "a mountain", row => row.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_MOUNTAIN)),
        .. Need(t.Facilities, "a special green", row => row.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_SPGREEN)),
        .. Need(t.Facilities, "an octopus", row => row.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_MADAKO)),
        .. Need(t.Facilities, "a hot spring", row => row.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_SPA)),

        .. NeedBits(t.Features, row => row.spProcType_, 1, 2, 4, 32, 64, 128, 256, 512, 1024, 2048),
        .. NeedBits(t.Figures, row => row.spProcType_, 1, 2, 4, 8),
        .. NeedBits(t.CourseNames, row => row.spProcType_, 1, 2, 4, 8, 16, 32, 64, 128, 256, 512, 1024, 2048, 4096),
        .. NeedBits(t.Competitions, row => row.spProcType_, CompeData.SPPROCTYPE_OPENTOURNAMENT, CompeData.SPPROCTYPE_FIRST_FINDCOMPE),
        .. Need(t.Circles, "the association", row => row.Check(GroupData.FLAG_ASSOCIATION)),
        .. Need(t.Events, "the event that greets new guests", row => Contains(row, AppData.EVENT_TEMPLATE_GENERATIONLVUP_GUEST, EventData.SCR_CHARA)),
        .. Need(t.Events, "the event that asks for a request", row => Contains(row, AppData.EVENT_GUEST_REQUEST, EventData.SCR_CONFIRM_GUESTREQUEST)),
        .. Need(t.Guests, "the player's figure", row => row.IsSpProc(CharacterData.SPPROCTYPE_HERO)),
    ];

    /// <summary>Code puts a guest into this command of the event.</summary>
    static bool Contains(EventData row, int id, int command) => row.id_ == id && EventData.CheckScript(row.execsScript_, command);

    static IEnumerable<Fault> Need<T>(Table<T> table, string role, Predicate<T> isFilled) where T : BaseData =>
        Array.Exists(table.Rows, isFilled) ? [] : [new Fault(table.File, table.Rows.Length, $"no row is {role}")];

    /// <summary>
    /// Each bit is looked for by itself and gives its own fault. A row with the value 3 fills the
    /// bits 1 and 2, but not 4. Pass single bits: for a value such as 12, a row with only 4 or only
    /// 8 would be enough.
    /// </summary>
    static IEnumerable<Fault> NeedBits<T>(Table<T> table, Func<T, int> get, params int[] bits) where T : BaseData =>
        bits.SelectMany(bit => Need(table, $"the one for bit {bit}", row => (get(row) & bit) != 0));
}
