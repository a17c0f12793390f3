/*
 * Maps each event id to the events it starts before its first delay, then follows that map to find
 * events that lead back to themselves.
 */
using data;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>An event that starts itself again without a pause between never lets the player go on.</summary>
sealed class EventsRunToTheirEnd : TableRule
{
    protected override IEnumerable<Fault> Check(Tables t)
    {
        var next = t.Events.Rows.ToDictionary(row => row.id_, StartedAtOnce);
        return from row in t.Events.Rows
               where Reaches(next, row.id_, row.id_, [])
               select t.Events.Fault(row, $"event {row.id_} calls itself without a pause");
    }

    static int[] StartedAtOnce(EventData row) =>
    [
        .. row.execsScript_.TakeWhile(command => command[0] != EventData.SCR_DELAY).Where(command => command[0] == EventData.SCR_EVENT).Select(command => command[1]),
    ];

    /// <summary>
    /// If 5 starts 7 and 7 starts 5, both are reported. The set of seen ids ends the search in
    /// loops that don't pass through the target.
    /// </summary>
    static bool Reaches(Dictionary<int, int[]> next, int from, int target, HashSet<int> seen) =>
        seen.Add(from) && next.TryGetValue(from, out var started) && started.Any(id => id == target || Reaches(next, id, target, seen));
}
