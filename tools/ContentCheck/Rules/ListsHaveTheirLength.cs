/*
 * Compares the lengths of tables and of lists in their rows with a least and a most, both allowed,
 * and turns each mismatch into a fault. Check holds the demands; Rows counts the rows of a table,
 * Length takes a number from each row, and both word the limits through Range. CheckSteps stands
 * apart because its limit isn't fixed: it is the number of steps of the figure that a part belongs
 * to. One row can give several faults.
 */
using data;
using game;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>Code takes these lists by position, without asking how long they are.</summary>
sealed class ListsHaveTheirLength : TableRule
{
    /// <summary>
    /// Stands for no upper limit: no length exceeds it, and Range words it as "or more".
    /// </summary>
    const int Any = int.MaxValue;
    const int Rotations = 4, Ages = 6;

    /// <summary>
    /// Some lists are held to two demands: competitions have 1 to 3 terms, but exactly 3 with
    /// SPPROCTYPE_OPENTOURNAMENT, and figures at least 2 steps, but 5 with SPPROCTYPE_SWING. The
    /// pictures of tiles are optional, so their lists hold 0 or 2 numbers. For
    /// effectAroundTenantValue_ the number is a difference: 3 amounts for 2 types give 1, where 0
    /// is demanded.
    /// </summary>
    protected override IEnumerable<Fault> Check(Tables t)
    {
        // Kinds count from 0, so the highest in use plus one is the number of opinions each
        // facility needs: 8 when the highest is 7. An item with a new highest kind therefore
        // lengthens the demand on every facility. Max throws when there are no items.
        int presentKinds = t.Items.Rows.Max(row => row.type_present_) + 1;
        return
        [
            .. Rows(t.Ages, Ages, Ages), .. Rows(t.Ranks, 5, 5), .. Rows(t.Figures, 12, 12), .. Rows(t.FigureParts, 48, 48), .. Rows(t.Balloons, 26, Any),
            .. Rows(t.Popups, 26, Any), .. Rows(t.Manual, 2, Any),

            .. Length(t.Tiles, "depths by rotation", row => row.addDepth_.Length, Rotations, Any, row => row.tenantDataId_ != -1),
            .. Length(t.Tiles, "picture and set under it", row => row.mapchipGroundImgId_.Length, 2, 2, row => row.mapchipGroundImgId_.Length > 0),
            .. Length(t.Tiles, "picture and set on the ground", row => row.mapchipOverWriteImgId_groundUp_.Length, 2, 2, row => row.mapchipOverWriteImgId_groundUp_.Length > 0),
            .. Length(t.Tiles, "picture and set over it", row => row.mapchipOverWriteImgId_.Length, 2, 2, row => row.mapchipOverWriteImgId_.Length > 0),

            .. t.Facilities.Rows.Where(row => row.mapchipDataId_.Length != TenantData.SETMAPCHIP_SIZE[row.mapchipPattern_])
                .Select(row => t.Facilities.Fault(row, $"has {row.mapchipDataId_.Length} tiles, but covers {TenantData.SETMAPCHIP_SIZE[row.mapchipPattern_]}")),
            .. Length(t.Facilities, "values for a hole", row => row.xls_courseParam_.Length, 3, 4),
            .. Length(t.Facilities, "costs to strengthen it", row => row.courseDevelCost_.Length, 2, 2),
            .. Length(t.Facilities, "opinions on presents", row => row.presentItemType_.Length, presentKinds, Any),
            .. Length(t.Facilities, "facings of guests", row => row.use_humanDirect_.Length, Rotations, Rotations),
            .. Length(t.Facilities, "amounts for its neighbours", row => row.effectAroundTenantValue_.Length - row.effectAroundTenantType_.Length, 0, 0),
            .. Length(t.Facilities, "numbers of its place in windows", row => row.eventWindow_offPos_.Length, 2, 2),
            .. from row in t.Facilities.Rows
               from seat in row.use_offPos_
               where seat.Length is not (0 or Rotations) || seat.Any(place => place.Length != 2)
               select t.Facilities.Fault(row, "has a seat without x and y for each rotation"),

            .. Length(t.Guests, "golf skills", row => row.init_baseParam_.Length, 3, 3),
            .. Length(t.Guests, "comments on requests", row => row.requestCommentIndex_.Length, 3, 3),
            .. Length(t.Guests, "numbers of the face's place", row => row.drawFaceOnly_faceOffset_.Length, 2, 2),
            .. Length(t.Guests, "requests", row => row.termsScript_request_.Count(request => request.Length > 0), 3, 3, row => !row.IsSpProc(CharacterData.SPPROCTYPE_COMPE_RIVAL | CharacterData.SPPROCTYPE_HERO)),

            .. Length(t.Items, "numbers of its icon", row => row.iconParam_.Length, 2, 2),
            .. Length(t.Features, "numbers of its icon", row => row.iconParams_.Length, 3, 3),
            .. Length(t.Features, "age groups", row => row.generationPopular_.Length, Ages, Ages),
            .. Length(t.Features, "kinds of weather", row => row.weatherRateBase_.Length, 3, 3),
            .. Length(t.Features, "weathers", row => row.weatherRateDetail_.Length, 1, UserData.WEATHERID_MAX),
            .. Length(t.Features, "names for holes", row => row.courseName_parts_.Length, 1, Any),
            .. Length(t.Balloons, "lines", row => row.comment_.Length, 1, Any),
            .. Length(t.CourseNames, "texts", row => row.comment_.Length, 1, Any),
            .. Length(t.Campaigns, "age groups", row => row.generationPopularBonus_.Length, Ages, Ages),
            .. Length(t.Combinations, "values for a hole", row => row.upCourseParam_.Length, 0, 4),
            .. Length(t.Land, "numbers of its place", row => row.addressOffset2_.Length, 2, 2),
            .. Length(t.Ranks, "terms", row => row.terms_.Length, RankUpTermData.TermCount, RankUpTermData.TermCount),
            .. Length(t.Ranks, "targets", row => row.termValues_.Length, RankUpTermData.TermCount, RankUpTermData.TermCount),
            .. Length(t.Competitions, "terms", row => row.termsScript_.Length, 1, 3),
            .. Length(t.Competitions, "terms", row => row.termsScript_.Length, 3, 3, row => row.IsSpProc(CompeData.SPPROCTYPE_OPENTOURNAMENT)),
            .. Length(t.Circles, "members by level", row => row.memberOkAry_.Length, 1, Any),
            .. Length(t.Circles, "rivals", row => row.memberDataIds_.Length, 6, Any, row => row.Check(GroupData.FLAG_ASSOCIATION)),

            .. Length(t.Figures, "directions", row => row.sebDataId_.Length, Rotations, Rotations),
            .. Length(t.Figures, "steps", row => row.animeFrame_.Length, 2, Any),
            .. Length(t.Figures, "steps", row => row.animeFrame_.Length, 5, Any, row => row.IsSpProc(CharaSebSetData.SPPROCTYPE_SWING)),
            .. t.FigureParts.Rows.SelectMany(row => CheckSteps(t, row)),
        ];
    }

    static IEnumerable<Fault> Rows<T>(Table<T> table, int least, int most) where T : BaseData =>
        table.Rows.Length < least || table.Rows.Length > most ? [new Fault(table.File, table.Rows.Length, $"has {table.Rows.Length} rows, not {Range(least, most)}")] : [];

    /// <summary>
    /// Rows that the optional filter turns down are not measured, and it is asked before the count
    /// is taken.
    /// </summary>
    static IEnumerable<Fault> Length<T>(Table<T> table, string what, Func<T, int> count, int least, int most, Func<T, bool>? concerns = null) where T : BaseData =>
        from row in table.Rows
        where concerns == null || concerns(row)
        where count(row) < least || count(row) > most
        select table.Fault(row, $"has {count(row)} {what}, not {Range(least, most)}");

    /// <summary>
    /// Limits of 6 and 6 give "6", 26 and Any give "26 or more", 3 and 4 give "3 to 4".
    /// </summary>
    static string Range(int least, int most) => least == most ? $"{least}" : most == Any ? $"{least} or more" : $"{least} to {most}";

    /// <summary>Every part of a figure needs its place in every step of the movement.</summary>
    static IEnumerable<Fault> CheckSteps(Tables t, CharaSebData row)
    {
        // The figure is taken by position, so charaSebSetDataId_ must be a row number of Figures.
        int steps = t.Figures.Rows[row.charaSebSetDataId_].animeFrame_.Length;
        int[] lengths =
        [
            .. row.offset_.Select(part => part.Length), .. row.offsetHeadSp_.Select(head => head.Length),
            row.weapon_seb_.Length, row.weapon_sebF_.Length, row.weapon_degree_.Length, row.weapon_inversion_.Length, row.weapon_drawTop_.Length,
            row.weaponEffect_act_.Length, row.weaponEffect_type_.Length, row.weaponEffect_sebF_.Length, row.weaponEffect_offset_.Length,
            row.food_offset_.Length, row.ballHaveInfo_.Length,
        ];
        // Longer lists pass. The message gives the lengths in the order gathered above, so the
        // place of a number tells which list is short: the last eleven are the single lists, those
        // before them come from offset_ and then offsetHeadSp_.
        if (Array.Exists(lengths, length => length < steps))
            yield return t.FigureParts.Fault(row, $"has a list with fewer than {steps} steps: {string.Join(", ", lengths)}");
        // This counts parts, not steps, so it doesn't depend on the figure and can come on top of
        // the fault above.
        if (row.sebId_.Length < 5)
            yield return t.FigureParts.Fault(row, "needs a sprite set for each of five parts");
    }
}
