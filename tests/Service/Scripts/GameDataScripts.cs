/*
 * Keeps rows of named columns in memory, and apart from them boards of scores. Handle picks the
 * work by mode: num, search and rank only read rows, and other modes go to Exchange, which takes
 * its records from the body. Values stay bytes until GetNumber reads them for filtering and
 * sorting. Both Pack methods build the blocks of the answers, one with column names and one
 * without.
 */
using System.Buffers.Binary;
using System.Text;

namespace Larkmoor.Service.Scripts;

/// <summary>The players' rows. Values are kept as they are: nothing in them can change what a search does.</summary>
public sealed class GameDataScripts : ScriptGroup
{
    /// <summary>Columns by friend id and row number.</summary>
    public Dictionary<(int Friend, int Number), Dictionary<string, byte[]?>> Rows { get; } = [];

    /// <summary>
    /// The userid that created each row; later writers don't replace it. The num mode looks up
    /// every row here, so a row put into Rows needs an entry too.
    /// </summary>
    readonly Dictionary<(int Friend, int Number), string> writers = [];

    /// <summary>Scores by board, the best one first.</summary>
    public Dictionary<string, List<string>> Scores { get; } = [];

    [Script("gamedata.php")]
    byte[] Handle(Request request) => request["mode"] switch
    {
        "num" => Ok(string.Join(',', Rows.Keys.Where(row => writers[row] == request["userid"]).Select(row => row.Number))),
        "search" => Blocks(Search(request).Select(row => Pack(row, request, null))),
        "rank" => Blocks(Rank(request)),
        _ => Exchange(request),
    };

    /// <summary>Writes first, then reads.</summary>
    byte[] Exchange(Request request)
    {
        var body = new BodyReader(request.Body!);
        var answer = new Dictionary<(int, int), List<string>>();
        // The body holds one list of records for each mode, in the order of the modes.
        foreach (string mode in request["mode"].Split(','))
        {
            for (int records = body.Number(); records > 0; records--)
            {
                // Not used, but it must be read to keep the place in the body.
                _ = body.Number();
                var key = (body.Number(), body.Number());
                // Only set creates rows. A get for an unknown row leaves it out of the answer.
                if (mode == "set" && Rows.TryAdd(key, []))
                    writers[key] = request["userid"];
                Dictionary<string, byte[]?>? row = Rows.GetValueOrDefault(key);
                // Written rows get an entry as well, so one that was only set comes back without
                // columns.
                if (row != null)
                    answer.TryAdd(key, []);
                for (int columns = body.Number(); columns > 0; columns--)
                {
                    (string name, byte[]? value) = (body.Text()!, body.Bytes());
                    // Name and value have been read by now, so the next record is still found
                    // behind a missing row.
                    if (row == null)
                        continue;
                    // Only notes the name. Pack fetches the value after all modes are done, so it
                    // includes what this request wrote.
                    if (mode == "get")
                        answer[key].Add(name);
                    else
                        row[name] = Unquote(value);
                }
            }
        }
        return Blocks(answer.Select(row => Pack(row.Key, row.Value)));
    }

    /// <summary>Texts come as 'O''Hara'.</summary>
    static byte[]? Unquote(byte[]? value) => value is [(byte)'\'', .., (byte)'\'']
        ? Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(value[1..^1]).Replace("''", "'"))
        : value;

    byte[] Pack((int Friend, int Number) key, List<string> columns)
    {
        var block = new BodyWriter();
        block.Number(0).Number(key.Friend).Number(key.Number).Number(columns.Count);
        foreach (string column in columns)
            block.Text(column).Bytes(GetValue(key, column));
        return block.ToArray();
    }

    /// <summary>
    /// The two parts of the key can be asked for like columns. A column that the row lacks gives
    /// null.
    /// </summary>
    byte[]? GetValue((int Friend, int Number) key, string column) => column switch
    {
        "friendid" => Encoding.UTF8.GetBytes(key.Friend.ToString()),
        "number" => Encoding.UTF8.GetBytes(key.Number.ToString()),
        _ => Rows[key].GetValueOrDefault(column),
    };

    /// <summary>
    /// Missing values and those that aren't whole numbers count as 0, also in ranges and sorting.
    /// </summary>
    long GetNumber((int, int) key, string column) =>
        GetValue(key, column) is { } value && long.TryParse(Encoding.UTF8.GetString(value), out long number) ? number : 0;

    IEnumerable<(int, int)> Search(Request request)
    {
        // Either a column or a column and a number: "level,20" puts the levels 18, 25 and 21 in
        // the order 21, 18, 25, by their distance from 20.
        string[] near = request["value"].Split(',');
        IEnumerable<(int, int)> found = Rows.Keys;
        if (near[0] != "")
            found = found.Where(row => GetNumber(row, near[0]) >= long.Parse(request["low"]) && GetNumber(row, near[0]) <= long.Parse(request["high"]));
        if (near.Length > 1)
            found = found.OrderBy(row => Math.Abs(GetNumber(row, near[0]) - long.Parse(near[1])));
        // Without a count above 0 all rows found are returned.
        return request.Number("count") is > 0 and int count ? found.Take(count) : found;
    }

    /// <summary>
    /// Sends values without names, in the order of the get field, so the caller has to know that
    /// order.
    /// </summary>
    byte[] Pack((int Friend, int Number) key, Request request, int? rank)
    {
        var block = new BodyWriter();
        block.Number(key.Friend).Number(key.Number);
        if (rank is { } number)
            block.Number(number);
        foreach (string column in request["get"].Split(','))
            block.Bytes(GetValue(key, column));
        return block.ToArray();
    }

    IEnumerable<byte[]> Rank(Request request)
    {
        // DESC sorts by the negative number: 10, 30 and 20 become -10, -30 and -20, which gives
        // 30, 20, 10. Equal rows keep their order.
        var rows = Rows.Keys.OrderBy(row => GetNumber(row, request["column"]) * (request["order"] == "DESC" ? -1 : 1)).ToList();
        yield return PackAll(rows.Take(request.Number("top") is > 0 and int top ? top : rows.Count));
        if (request["self"] == "1")
            yield return PackAll(rows.Where(row => row.Friend == request.Number("friendid")));

        byte[] PackAll(IEnumerable<(int, int)> list)
        {
            // The rank is the place among all rows, not in this list: a player's own row in fourth
            // place says 4 even when it is sent alone.
            byte[][] packed = [.. list.Select(row => Pack(row, request, rows.IndexOf(row) + 1))];
            var count = new byte[4];
            BinaryPrimitives.WriteInt32BigEndian(count, packed.Length);
            return [.. count, .. packed.SelectMany(row => row)];
        }
    }

    [Script("regist_score.php")]
    byte[] AddScore(Request request)
    {
        List<string> board = Scores.TryGetValue(request["m"], out var known) ? known : Scores[request["m"]] = [];
        board.Add(request["s"]);
        // Comparing b with a puts the highest score first.
        board.Sort((a, b) => long.Parse(b).CompareTo(long.Parse(a)));
        // Finds the first equal score, so ties share the better place: a second 200 below 300 is
        // also number 2.
        return Ok((board.IndexOf(request["s"]) + 1).ToString());
    }

    [Script("ranking.php")]
    byte[] ListScores(Request request) => Ok(string.Join('\n', Scores.GetValueOrDefault(request["m"], [])));
}
