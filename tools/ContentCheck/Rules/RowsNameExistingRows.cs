/*
 * Checks the row numbers that tables hold of one another against the length of the table they
 * point into. Check lists the links, and Find tests each number of each row, so one row can give
 * several faults. Numbers are positions counted from 0, so taking a row out of a table shifts the
 * meaning of all numbers behind it.
 */
using data;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>A number of a row that another table doesn't have stops the game as soon as somebody asks for it.</summary>
sealed class RowsNameExistingRows : TableRule
{
    /// <summary>
    /// Links marked canBeNone may hold -1. Where a list holds pairs, only the first number is a
    /// row, so each entry needs at least one.
    /// </summary>
    protected override IEnumerable<Fault> Check(Tables t) =>
    [
        .. Find(t.Tiles, row => [row.tenantDataId_], t.Facilities, canBeNone: true),
        .. Find(t.Tiles, row => [row.lakeAnimeDataId_], t.Tiles, canBeNone: true),
        .. Find(t.Facilities, row => row.mapchipDataId_, t.Tiles),
        .. Find(t.Facilities, row => [row.itemDataId_], t.Items, canBeNone: true),
        .. Find(t.Facilities, row => row.attributeParam_.Select(feature => feature[0]), t.Features),
        .. Find(t.Guests, row => [row.xls_generationDataId_], t.Ages),
        .. Find(t.Guests, row => [row.advertiseAttributeDataId_], t.Features, canBeNone: true),
        .. Find(t.Items, row => row.attributeParam_.Select(feature => feature[0]), t.Features),
        .. Find(t.Features, row => [row.itemDataId_], t.Items, canBeNone: true),
        .. Find(t.Figures, row => row.sebDataId_, t.FigureParts),
        .. Find(t.FigureParts, row => [row.charaSebSetDataId_], t.Figures),
        .. Find(t.Combinations, row => row.tenantDataIds_, t.Facilities),
        .. Find(t.Combinations, row => row.attributeDataIds_, t.Features),
        .. Find(t.Competitions, row => [row.groupDataId_], t.Circles),
        .. Find(t.Circles, row => row.memberIconIds_, t.Guests),
        .. Find(t.Circles, row => row.memberDataIds_, t.Guests),
        .. Find(t.Circles, row => row.attributeDataIdAry_.SelectMany(ids => ids), t.Features),
    ];

    /// <summary>
    /// With 10 rows in the target, 0 to 9 pass and 10 is a fault; -1 passes only with canBeNone. An
    /// empty list passes.
    /// </summary>
    static IEnumerable<Fault> Find<T, TTarget>(Table<T> table, Func<T, IEnumerable<int>> get, Table<TTarget> target, bool canBeNone = false)
        where T : BaseData where TTarget : BaseData =>
        from row in table.Rows
        from id in get(row)
        where (id < 0 || id >= target.Rows.Length) && !(canBeNone && id == -1)
        select table.Fault(row, $"names row {id} of {target.File}, which has {target.Rows.Length}");
}
