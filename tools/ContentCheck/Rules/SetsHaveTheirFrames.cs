/*
 * Compares the number of frames that a row's sprite set has in its pack with the number that the
 * row needs, and reports the rows whose set has too few. Check gives the local Frames, for each
 * kind of row, a pack, a way to the set's number and a way to the needed count. Figure parts take
 * their count from the figure that they belong to, tiles from what they are and from the facility
 * on them.
 */
using data;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>A frame that a sprite set doesn't have shows nothing, or something else.</summary>
sealed class SetsHaveTheirFrames : IRule
{
    const int Rotations = 4;

    /// <summary>Pieces that join their neighbours: one frame for each way to join.</summary>
    const int Joints = 16;

    public IEnumerable<Fault> Check(Content content)
    {
        // Steps and FramesOf find rows of other tables by their index. A line that could not be
        // read is left out of Rows and would shift those behind it, so one such line turns the
        // rule off.
        if (content.Japanese is not { Unreadable: [] } t)
            return [];
        return
        [
            .. Frames(t.Tiles, "image", row => row.seb_, row => FramesOf(t, row)),
            .. Frames(t.Items, "golf_com", row => row.iconParam_[0], row => row.iconParam_[1] + 1),
            .. Frames(t.Features, "golf_com", row => row.iconParams_[1], row => row.iconParams_[2] + 1),
            .. Frames(t.FigureParts, "chara_body", row => row.sebId_[CharaSebData.PARTS_SEBID_BODY], row => Steps(t, row)),
            .. Frames(t.FigureParts, "chara_hand", row => row.sebId_[CharaSebData.PARTS_SEBID_HAND], row => Steps(t, row)),
            .. Frames(t.FigureParts, "chara_head", row => row.sebId_[CharaSebData.PARTS_SEBID_HEAD], _ => Rotations),
        ];

        // More frames than needed are no fault: a set of 6 passes where 4 are needed.
        IEnumerable<Fault> Frames<T>(Table<T> table, string pack, Func<T, int> set, Func<T, int> needed) where T : BaseData =>
            from row in table.Rows
            let frames = content.FramesOf(pack, set(row))
            where frames < needed(row)
            select table.Fault(row, $"needs {needed(row)} frames of set {set(row)} of {pack}, which has {frames}");
    }

    static int Steps(Tables t, CharaSebData row) => t.Figures.Rows[row.charaSebSetDataId_].animeFrame_.Length;

    static int FramesOf(Tables t, MapchipData tile)
    {
        var facility = tile.tenantDataId_ == -1 ? null : t.Facilities.Rows[tile.tenantDataId_];
        // The first case that fits decides, so the order matters: a road tile whose facility can
        // rotate needs 16 frames, not 4. A tile without a facility leaves null here, and its own
        // flags decide alone.
        return tile.IsSpProc(MapchipData.SPPROCTYPE_ROAD_MAPCHIP) || facility?.IsSpProc(TenantData.SPPROCTYPE_EDGE_ROAD) == true ? Joints
            : tile.IsSpProc(MapchipData.SPPROCTYPE_FENCE) ? 6
            : tile.IsSpProc(MapchipData.SPPROCTYPE_GOLF_START) || facility?.Check(TenantData.FLAG_ROTATE) == true ? Rotations
            : tile.IsSpProc(MapchipData.SPPROCTYPE_ENTRANCEOBJ) ? 3
            : tile.IsSpProc(MapchipData.SPPROCTYPE_CLUBHOUSE_PLAIN | MapchipData.SPPROCTYPE_BUILD_AUTODOOR) ? 2
            : 1;
    }
}
