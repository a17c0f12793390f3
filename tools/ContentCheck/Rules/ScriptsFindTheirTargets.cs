/*
 * Checks that the conditions and commands in the tables' scripts have a known form and point at
 * something that exists. Check gathers the scripts by table; Terms and Commands go through them
 * and report each entry that IsKnownTerm or IsKnownCommand turns down. Those two choose by the
 * kind of entry and its length, then look up the number it names, with IsPrize for commands that
 * give something. What matches no form is a fault, so a new kind of condition or command must be
 * added here before a table can use it.
 */
using data;
using form;
using main;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>A script that names something which isn't there stops the game in the middle of an event.</summary>
sealed class ScriptsFindTheirTargets : TableRule
{
    /// <summary>Menus that can be opened.</summary>
    static readonly int[] menus = [2, 3, 8, 9, 10, 11, 12, 13];

    /// <summary>
    /// Terms and Commands take a flat list of entries, so scripts that are grouped, such as the
    /// requests of a guest, are flattened first. The fault then names the row, but not the group.
    /// </summary>
    protected override IEnumerable<Fault> Check(Tables t) =>
    [
        .. Terms(t, t.Events, row => row.termsScript_), .. Commands(t, t.Events, row => row.execsScript_),
        .. Terms(t, t.Guests, row => [.. row.termsScript_getFriend_, .. row.termsScript_request_.SelectMany(terms => terms)]),
        .. Commands(t, t.Guests, row => [.. row.execsScript_, .. row.execsScript_golfParam_.SelectMany(script => script)]),
        .. Terms(t, t.Hints, row => [.. row.termsScript_discover_, .. row.termsScript_finish_]),
        .. Terms(t, t.Land, row => [.. row.termsScript_, .. row.termsScript2_]),
        .. Terms(t, t.Comments, row => row.termsScript_),
        .. Terms(t, t.Competitions, row => row.termsScript_),
        .. Commands(t, t.Ranks, row => row.execsScript_), .. Commands(t, t.Features, row => row.execsScript_),
    ];

    static IEnumerable<Fault> Terms<T>(Tables t, Table<T> table, Func<T, int[][]> get) where T : BaseData =>
        from row in table.Rows
        from term in get(row)
        where !IsKnownTerm(t, term)
        select table.Fault(row, $"a condition leads nowhere: {string.Join(',', term)}");

    static IEnumerable<Fault> Commands<T>(Tables t, Table<T> table, Func<T, int[][]> get) where T : BaseData =>
        from row in table.Rows
        from command in get(row)
        where !IsKnownCommand(t, command)
        select table.Fault(row, $"a command leads nowhere: {string.Join(',', command)}");

    /// <summary>
    /// Events are known by their id_, not by their position, so they are searched for; the other
    /// tables are checked by position.
    /// </summary>
    static bool IsEvent(Tables t, int id) => Array.Exists(t.Events.Rows, row => row.id_ == id);
    static bool IsRow<T>(Table<T> table, int id) where T : BaseData => id >= 0 && id < table.Rows.Length;
    /// <summary>
    /// Only the position counts; an empty text passes too.
    /// </summary>
    static bool IsRecord(string[] records, int id) => id >= 0 && id < records.Length;

    /// <summary>
    /// The first number isn't looked at; the second is the kind, and what it names comes third. So
    /// [0, TERM_EVENT, 12] passes only if an event has the id 12, and [0, TERM_EVENT] fails for
    /// being too short. TERM_NG must stand without further numbers, while the other forms allow
    /// more at the end.
    /// </summary>
    static bool IsKnownTerm(Tables t, int[] term) => term switch
    {
        [_, EventData.TERM_EVENT or EventData.TERM_EVENT_EXECUTE, var id, ..] => IsEvent(t, id),
        [_, EventData.TERM_TENANT_EXIST or EventData.TERM_GUESTREQUEST_TENANT, var id, ..] => IsRow(t.Facilities, id),
        [_, EventData.TERM_COMPE_ATTRIBUTE or EventData.TERM_GUESTREQUEST_ATTRIBUTE, var id, _, ..] => IsRow(t.Features, id),
        [_, EventData.TERM_COMPE_COURSEPARAM, >= 0 and < 3, _, ..] => true,
        [_, EventData.TERM_GENERATION_LV, var id, _, ..] => IsRow(t.Ages, id),
        [_, EventData.TERM_EXTEND, var id, ..] => IsRow(t.Land, id),
        [_, EventData.TERM_NG] => true,
        [_, EventData.TERM_MONEY or EventData.TERM_YEAR or EventData.TERM_MONTH or EventData.TERM_WEEK or EventData.TERM_TOWN_POPULAR or EventData.TERM_ACT_BUILD, _, ..] => true,
        _ => false,
    };

    /// <summary>
    /// The kind comes first here, unlike in conditions. Prizes from a character or guest have one
    /// more number before kind and value, which is skipped. Of the last two groups, the first needs
    /// at least one number after the kind, whose value isn't checked, and the second needs none.
    /// </summary>
    static bool IsKnownCommand(Tables t, int[] command) => command switch
    {
        [EventData.SCR_EVENT, var id, ..] => IsEvent(t, id),
        [EventData.SCR_TALK, var id, ..] => IsRecord(t.Talks, id),
        [EventData.SCR_TALK_CHARA, var id, _, _, ..] => IsRecord(t.Talks, id),
        [EventData.SCR_NEWS, var id, ..] => IsRecord(t.News, id),
        [EventData.SCR_EVTMSG, var id, ..] => IsRecord(t.Messages, id),
        [EventData.SCR_TENANT, var id, ..] => IsRow(t.Facilities, id),
        [EventData.SCR_CHARA or EventData.SCR_CONFIRM_GUESTREQUEST, var id, ..] => IsRow(t.Guests, id),
        [EventData.SCR_COMPE, var id, ..] => IsRow(t.Competitions, id),
        [EventData.SCR_MENU_OPEN, var id, ..] => Array.IndexOf(menus, id) >= 0,
        [EventData.SCR_BONUSGET_FROM_CHARA or EventData.SCR_BONUSGET_FROM_GUEST, _, var kind, var value, ..] => IsPrize(t, kind, value),
        [EventData.SCR_BONUSGET_NORMAL or EventData.SCR_BONUSGET_FROM_ASSOCIATION or EventData.SCR_BONUSGET_FROM_TOWNGUIDE
            or EventData.SCR_BONUSGET_FROM_MARROW or EventData.SCR_BONUSGET_FROM_CHARACTERS, var kind, var value, ..] => IsPrize(t, kind, value),
        [EventData.SCR_MONEY or EventData.SCR_DELAY or EventData.SCR_WAIT or EventData.SCR_FLAG_ON or EventData.SCR_FLAG_OFF or EventData.SCR_TOWNPOPULAR
            or EventData.SCR_RESEARCHP_TOWNPOINT or EventData.SCR_RESEARCHP_DIAPONIT or EventData.SCR_SUBFORM or EventData.SCR_FADEIN
            or EventData.SCR_FADEOUT or EventData.SCR_MOVE_CAMERA, _, ..] => true,
        [EventData.SCR_RANKUP or EventData.SCR_TOWNPOPULAR_STOCK or EventData.SCR_TP_LOCKOFF or EventData.SCR_TAX_INCOME or EventData.SCR_FIRST_CHARA
            or EventData.SCR_SUBWINDOW_REVIEW or EventData.SCR_CHANGEBGM_MAIN, ..] => true,
        _ => false,
    };

    /// <summary>
    /// Items and facilities must exist. For the other kinds from 0 up to
    /// ANIME_GETOBJEVENT_PRIZETYPE_SPECIAL the value isn't checked, and a kind outside that range
    /// is a fault.
    /// </summary>
    static bool IsPrize(Tables t, int kind, int value) => kind switch
    {
        SubForm.ANIME_GETOBJEVENT_PRIZETYPE_ITEM or SubForm.ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI => IsRow(t.Items, value),
        SubForm.ANIME_GETOBJEVENT_PRIZETYPE_TENANT or SubForm.ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY => IsRow(t.Facilities, value),
        _ => kind is >= 0 and <= SubForm.ANIME_GETOBJEVENT_PRIZETYPE_SPECIAL,
    };
}
