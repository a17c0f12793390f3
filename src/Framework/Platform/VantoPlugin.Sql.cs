using vanto.nexa.system;

namespace vanto.nexa.native;

// Small tables that the maker's companion application shares with its games. Rows cross as a sequence of names and
// values, each with a tag for its type.
partial class VantoPlugin
{
    const byte SQL_INT = 0, SQL_STRING = 1, SQL_BYTES = 2, SQL_NULL = 3;

    /// <param name="records">Values are int, string, byte[] or null.</param>
    public static byte[] PackRecords(Dictionary<string, object> records)
    {
        var os = new ByteArrayOutputStream();
        foreach (var (name, value) in records)
        {
            StreamUtil.WriteString(os, name);
            switch (value)
            {
                case null:
                    StreamUtil.WriteByte(os, SQL_NULL);
                    break;
                case int number:
                    StreamUtil.WriteByte(os, SQL_INT);
                    StreamUtil.WriteInt(os, number);
                    break;
                case byte[] bytes:
                    StreamUtil.WriteByte(os, SQL_BYTES);
                    StreamUtil.Write(os, bytes, true);
                    break;
                default:
                    StreamUtil.WriteByte(os, SQL_STRING);
                    StreamUtil.WriteString(os, (string)value);
                    break;
            }
        }
        return os.ToByteArray();
    }

    static Dictionary<string, object> UnpackRecords(byte[] row)
    {
        var records = new Dictionary<string, object>();
        var stream = new ByteArrayInputStream(row);
        while (stream.Available() > 0)
        {
            var name = StreamUtil.ReadString(stream);
            switch (StreamUtil.ReadUnsignedByte(stream))
            {
                case SQL_INT:
                    records[name] = StreamUtil.ReadInt(stream);
                    break;
                case SQL_STRING:
                    records[name] = StreamUtil.ReadString(stream);
                    break;
                case SQL_BYTES:
                    records[name] = StreamUtil.Read(stream, true);
                    break;
                case SQL_NULL:
                    records[name] = null;
                    break;
            }
        }
        return records;
    }

    public static void InsertSQL(string table, Dictionary<string, object> records) => Tell("InsertSQL", table, PackRecords(records));

    public static void UpdateSQL(string table, Dictionary<string, object> records, string where, string[] whereArgs) =>
        Tell("UpdateSQL", table, PackRecords(records), where, whereArgs);

    public static void DeleteSQL(string table, string where, string[] whereArgs) => Tell("DeleteSQL", table, where, whereArgs);

    /// <param name="where">"column=value", or null for any row.</param>
    public static bool ExistsSQL(string table, string where)
    {
        var column = where?.IndexOf('=') is >= 0 and var end ? where[..end] : null;
        return Ask<byte[]>("SelectSQL", null, table, column, where) != null;
    }

    /// <summary>The rows that match. Null: there is no such table.</summary>
    public static Dictionary<string, object>[] SelectSQL(string table, string get, string where) =>
        Ask<byte[]>("SelectSQL", null, table, get, where) is { } answer ? UnpackRows(answer) : null;

    static Dictionary<string, object>[] UnpackRows(byte[] answer)
    {
        var rows = new List<Dictionary<string, object>>();
        var stream = new ByteArrayInputStream(answer);
        while (stream.Available() > 0)
            rows.Add(UnpackRecords(StreamUtil.Read(stream, true)));
        return [.. rows];
    }

    /// <summary>Who is signed in to the companion application. Null: nobody, or it isn't installed.</summary>
    public static string GetAccount() =>
        IsInstalledVantoClub() && ExistsSQL("club_user", null) && SelectSQL("club_user", null, null) is [var user, ..]
            ? user.GetValueOrDefault("account") as string
            : null;

    /// <summary>A block of data that belongs to the account, whatever device it plays on. Null: there is none.</summary>
    public static byte[] GetCloudData() => AskCloud("get_data", null) is { Length: > 0 } data ? data : null;
    public static void SetCloudData(byte[] data) => AskCloud("set_data", data);

    static byte[] AskCloud(string mode, byte[] data) => GetAccount() is not { } account ? null
        : VantoBase.SConnect(Config.SERVICE_DEV.TrimEnd('/'),
            "/android/gm3/cgi/user.php" + VantoBase.MakeQuery("mode", mode) + VantoBase.MakeQuery("userid", account), data);
}
