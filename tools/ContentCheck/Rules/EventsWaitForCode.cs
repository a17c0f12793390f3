using data;
using main;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>An event that code starts must not start by itself too: without the condition "never" it would at the first chance.</summary>
sealed class EventsWaitForCode : TableRule
{
    /// <summary>They have names in the code, but only the calendar starts them.</summary>
    static readonly int[] startByThemselves = [AppData.EVENT_INTRODUCTION, AppData.EVENT_NEWS_FIRST, AppData.EVENT_NEWS_FIRST_TACTICS100];

    protected override IEnumerable<Fault> Check(Tables t)
    {
        var started = typeof(AppData).GetFields()
            .Where(field => field.IsLiteral && field.Name.StartsWith("EVENT_", StringComparison.Ordinal))
            .Select(field => (int)field.GetRawConstantValue()!)
            .ToHashSet();
        return from row in t.Events.Rows
               where started.Contains(row.id_) && !startByThemselves.Contains(row.id_) && !row.termsScript_.Any(term => term is [0, EventData.TERM_NG])
               select t.Events.Fault(row, $"event {row.id_} is started by code, but can start by itself");
    }
}
