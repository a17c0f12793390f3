namespace vanto.nexa.system;

// Rows of the players, which the service keeps in tables, and what it makes of them: searches and rankings.
partial class VantoBase
{
    const string GAMEDATA_CGI = "gamedata.php";

    public GameDataRecord ConnectGameData(GameDataRecord record) => ConnectGameData(null, record);
    public GameDataRecord ConnectGameData(string tbname, GameDataRecord record) => ConnectGameData(tbname, [record])[0];
    public GameDataRecord[] ConnectGameData(GameDataRecord[] list) => ConnectGameData(null, list);

    /// <summary>Writes and reads columns of several rows in one request.</summary>
    /// <param name="tbname">Null: the players' own table.</param>
    /// <returns>Copies in the given order, with what was read. The rows themselves where there was nothing to ask.</returns>
    public GameDataRecord[] ConnectGameData(string tbname, GameDataRecord[] list)
    {
        if (list.Length == 0 || offlineMode_)
            return list;
        var rows = list.OrderBy(record => record.GetFriendId() * 1000L + record.GetNumber()).ToArray();
        var body = new ByteArrayOutputStream();
        var modes = new List<string>();
        AddGroup("set", rows.Where(record => record.isInsert_).Select(record => record.Copy(true)));
        AddGroup("upd", rows.Where(record => !record.isInsert_).Select(record => record.Copy(true)));
        AddGroup("get", rows.Select(record => record.Copy(false)));
        if (modes.Count == 0)
            return list;

        var cgi = GAMEDATA_CGI + MakeQuery("mode", string.Join(',', modes)) + MakeQuery("tbname", tbname);
        return Connect(cgi, body.ToByteArray(), true, true) is { } answer ? TakeColumns(list, answer) : list;

        void AddGroup(string mode, IEnumerable<GameDataRecord> columns)
        {
            var group = columns.Where(record => !record.IsEmpty).ToArray();
            if (group.Length == 0)
                return;
            modes.Add(mode);
            StreamUtil.WriteInt(body, group.Length);
            foreach (var record in group)
                record.Pack(body);
        }
    }

    /// <summary>Each block of the answer holds the columns of one row that exists.</summary>
    static GameDataRecord[] TakeColumns(GameDataRecord[] list, byte[][] answer)
    {
        var results = Array.ConvertAll(list, record =>
        {
            var copy = record.Clone();
            copy.exist_ = false;
            return copy;
        });
        foreach (var block in answer.Where(block => block is { Length: > 0 }))
        {
            var stream = new ByteArrayInputStream(block);
            var (userId, friendId, number) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
            var record = Array.Find(results, record => record.IsOf(userId, friendId, number))
                ?? throw new IOException($"The service answers with a row that nobody asked for: {userId}, {friendId}, {number}.");
            record.exist_ = true;
            for (var count = StreamUtil.ReadInt(stream); count > 0; count--)
            {
                var name = StreamUtil.ReadString(stream);
                record.Acquire(name, FromDBValue(GAMEDATA_TABLE, name, StreamUtil.Read(stream, true)));
            }
        }
        return results;
    }

    public int[] ConnectGameDataNumbers() => ConnectGameDataNumbers(null);

    /// <summary>The numbers of this player's rows.</summary>
    public int[] ConnectGameDataNumbers(string tbname) => offlineMode_ ? []
        : StringUtil.SplitIntegers(ToText(Connect(GAMEDATA_CGI + MakeQuery("mode", "num") + MakeQuery("tbname", tbname))), ",");

    static string ToText(byte[] answer) => answer == null ? "" : JString.New(answer);

    /// <summary>Every column of a list "a, b".</summary>
    public static string CorrectGetGameData(string get) => get == null ? null : string.Join(',', StringUtil.Split(get, ","));

    /// <summary>Puts the texts that columns are compared with in quotes, as in "s_name='Rose',v0=5".</summary>
    public static string CorrectWhereGameData(string where) =>
        where == null ? null : string.Join(',', StringUtil.Split(where, ",").Select(CorrectCondition));

    static string CorrectCondition(string condition)
    {
        foreach (var comparison in new[] { "<=>", "<>", "!=", "=" })
        {
            var end = condition.IndexOf(comparison, StringComparison.Ordinal);
            if (end < 1 || condition.Length <= end + 1 || GetColumnType(GAMEDATA_TABLE, condition[..end]) != COLUMN_STRING)
                continue;
            return condition[..end] + comparison + Quote(condition[(end + comparison.Length)..]);
        }
        return condition;
    }

    public GameDataRecord[] ConnectGameDataSearch(string get, string where, string order, string count, int logic) =>
        ConnectGameDataSearch(null, get, where, order, null, long.MinValue, 0, 0, count, logic);

    public GameDataRecord[] ConnectGameDataSearch(
        string get, string where, string order, string column, long value, long low, long high, string count, int logic) =>
        ConnectGameDataSearch(null, get, where, order, column, value, low, high, count, logic);

    /// <summary>Looks for other players' rows.</summary>
    /// <param name="where">Null: players of this game who take friends.</param>
    /// <param name="column">
    /// Looks for rows where this is near <paramref name="value"/>, and between <paramref name="low"/> and
    /// <paramref name="high"/>. Null: anywhere.
    /// </param>
    /// <param name="value"><see cref="long.MinValue"/>: none, or the middle where <paramref name="logic"/> needs one.</param>
    /// <param name="logic">How the service chooses among them, -1 as it likes.</param>
    public GameDataRecord[] ConnectGameDataSearch(string tbname, string get, string where, string order, string column,
        long value, long low, long high, string count, int logic)
    {
        if (offlineMode_)
            return [];
        var columns = CorrectGetGameData(get ?? "friendid,number,v0");
        var cgi = GAMEDATA_CGI + MakeQuery("tbname", tbname) + MakeQuery("mode", "search") + MakeQuery("get", columns)
            + MakeQuery("where", CorrectWhereGameData(where ?? $"pid={Config.PID},ban=,is_alive=1,reg_friend=1")) + MakeQuery("order", order);
        if (!string.IsNullOrEmpty(column))
        {
            if (value == long.MinValue && logic is 1 or 2 && high - low >= 1)
                value = low + (high - low) / 2;
            cgi += MakeQuery("value", value == long.MinValue ? column : column + "," + JLong.ToString(value))
                + MakeQuery("low", JLong.ToString(low)) + MakeQuery("high", JLong.ToString(high));
        }
        cgi += MakeQuery("count", count) + MakeQuery("logic", logic < 0 ? null : logic.ToString());
        return Array.ConvertAll(Connect(cgi, true), block => ReadRow(new ByteArrayInputStream(block), columns, false));
    }

    /// <summary>The values follow in the order in which their columns were asked for.</summary>
    static GameDataRecord ReadRow(InputStream stream, string columns, bool hasRank)
    {
        var record = new GameDataRecord(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), true);
        if (hasRank)
            record.Add("_rank", StreamUtil.ReadInt(stream));
        foreach (var column in columns.Split(','))
            record.Add(column, StreamUtil.Read(stream, true));
        return record;
    }

    public GameDataRecord[][] ConnectGameDataRanking(string friendId, string get, string where, string column, string top, bool self, string order) =>
        ConnectGameDataRanking(null, friendId, get, where, column, top, self, order);

    /// <summary>Orders the rows of all players by a column. The rank is column "_rank".</summary>
    /// <param name="self">Adds the rows around the player.</param>
    /// <returns>{the first ones, those around the player}; null for a list that the service left out.</returns>
    public GameDataRecord[][] ConnectGameDataRanking(string tbname, string friendId, string get, string where, string column,
        string top, bool self, string order)
    {
        if (offlineMode_)
            return [[], []];
        var columns = CorrectGetGameData(get ?? "friendid,number,v0");
        var cgi = GAMEDATA_CGI + MakeQuery("tbname", tbname) + MakeQuery("mode", "rank") + MakeQuery("friendid", friendId) + MakeQuery("get", columns)
            + MakeQuery("where", CorrectWhereGameData(where ?? $"pid={Config.PID},ban=,is_alive=1")) + MakeQuery("column", column)
            + MakeQuery("top", top) + MakeQuery("self", self ? "1" : null) + MakeQuery("order", order ?? "DESC");
        var lists = new GameDataRecord[2][];
        foreach (var (i, block) in Connect(cgi, true).Take(lists.Length).Index())
        {
            var stream = new ByteArrayInputStream(block);
            var records = new List<GameDataRecord>();
            for (var count = StreamUtil.ReadInt(stream); count > 0; count--)
                records.Add(ReadRow(stream, columns, true));
            lists[i] = [.. records];
        }
        return lists;
    }

    public byte[] ConnectRegistScore(string m, string s, string r, string all) => offlineMode_ ? null
        : Connect("regist_score.php" + MakeQuery("m", m) + MakeQuery("s", s) + MakeQuery("r", r) + MakeQuery("all", all));

    public byte[] ConnectGetScore(string m) => offlineMode_ ? null : Connect("get_score.php" + MakeQuery("m", m));

    public byte[] ConnectRanking(string m, string r, string p) => offlineMode_ ? null
        : Connect("ranking.php" + MakeQuery("m", m) + MakeQuery("r", r) + MakeQuery("p", p));

    /// <summary>The adverts for the publisher's other games.</summary>
    /// <param name="time">Of the list that the player has. Null comes back when there is no newer one.</param>
    public byte[][] ConnectLineupList(string time) =>
        IsUpdateLineup && ConnectLineup("list", "time", time) is { Length: > 0 } blocks ? blocks : null;

    public byte[][] ConnectLineupImage(string files) => ConnectLineup("img", "files", files);

    byte[][] ConnectLineup(string mode, string field, string value) =>
        Connect(GetCommonServer() + "com/cgi/lineup.php" + MakeQuery("mode", mode) + MakeQuery(field, value), null, true, false);
}
