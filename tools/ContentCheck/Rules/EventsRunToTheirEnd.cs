using System.Text;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>
/// A script that names a row which no table has ends the running game. So do events that call each other in a circle
/// without a pause.
/// </summary>
sealed class EventsRunToTheirEnd : IRule
{
    const int CallEvent = 1;
    const int Pause = 6;

    // What the first value of a command is the number of, and the third element of a condition.
    static readonly Dictionary<int, string> commands = new()
    {
        [CallEvent] = "events.txt", [2] = "talk.txt", [3] = "talk.txt", [4] = "news.txt", [5] = "evtmsgs.txt",
        [21] = "tenantData.txt", [22] = "character.txt", [49] = "compeData.txt", [51] = "character.txt",
    };

    static readonly Dictionary<int, string> conditions = new()
    {
        [2] = "events.txt", [12] = "tenantData.txt", [13] = "events.txt", [19] = "generationData.txt", [20] = "extendData.txt",
    };

    public IEnumerable<Fault> Check(Content content)
    {
        string[][] rows = [.. Read("events.txt", '\n').Select(line => line.Split('\t'))];
        var numbers = commands.Values.Concat(conditions.Values).Distinct().ToDictionary(file => file, file => file == "events.txt"
            ? rows.Select(row => int.Parse(row[0])).ToHashSet()
            : [.. Enumerable.Range(0, Read(file, file is "talk.txt" or "news.txt" or "evtmsgs.txt" ? '|' : '\n').Length)]);
        var scripts = rows.ToDictionary(row => int.Parse(row[0]), row => ReadScript(row[4]));

        for (int line = 1; line <= rows.Length; line++)
        {
            var (id, terms, script) = (int.Parse(rows[line - 1][0]), ReadScript(rows[line - 1][3]), scripts[int.Parse(rows[line - 1][0])]);
            foreach (int[] command in script)
                if (commands.TryGetValue(command[0], out string? file) && !numbers[file].Contains(command[1]))
                    yield return new Fault("events.txt", line, $"event {id} names row {command[1]} of {file}, which is not there");
            foreach (int[] term in terms)
                if (conditions.TryGetValue(term[1], out string? file) && !numbers[file].Contains(term[2]))
                    yield return new Fault("events.txt", line, $"event {id} waits for row {term[2]} of {file}, which is not there");
            if (Reaches(id, id, []))
                yield return new Fault("events.txt", line, $"event {id} calls itself without a pause");
        }

        string[] Read(string file, char end) => Encoding.UTF8.GetString(content.Pack("xls").GetData(file)).Split(end);

        bool Reaches(int from, int goal, HashSet<int> seen) => scripts.TryGetValue(from, out var script)
            && script.TakeWhile(command => command[0] != Pause).Where(command => command[0] == CallEvent)
                .Any(call => call[1] == goal || seen.Add(call[1]) && Reaches(call[1], goal, seen));
    }

    static int[][] ReadScript(string cell) =>
        [.. cell.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(command => Array.ConvertAll(command.Split(','), int.Parse))];
}
