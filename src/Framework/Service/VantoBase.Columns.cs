using System.Text;

namespace vanto.nexa.system;

// How a column travels depends on its name: some are texts, which go in quotes, some are compressed bytes.
partial class VantoBase
{
    public const string GAMEDATA_TABLE = "t_gamedata";

    const int COLUMN_UNKNOWN = -1, COLUMN_PLAIN = 0, COLUMN_STRING = 1, COLUMN_COMPRESSED = 2;

    public static int GetColumnType(string table, string column)
    {
        column = column?.Trim();
        return (table, column) switch
        {
            (_, null) => COLUMN_UNKNOWN,
            ("t_user", "name") => COLUMN_STRING,
            (GAMEDATA_TABLE, "country" or "ins_date" or "login" or "upload") => COLUMN_STRING,
            (GAMEDATA_TABLE, _) when HasPrefix(column, 's', "str") => COLUMN_STRING,
            (GAMEDATA_TABLE, _) when HasPrefix(column, 'd', "dat") => COLUMN_COMPRESSED,
            (GAMEDATA_TABLE, _) => COLUMN_PLAIN,
            _ => COLUMN_UNKNOWN,
        };
    }

    /// <summary>What stands before the first "_" is the letter, the word, or the letter with a number.</summary>
    static bool HasPrefix(string column, char letter, string word)
    {
        var prefix = column.Split('_')[0];
        return prefix == word || prefix.StartsWith(letter) && (prefix.Length == 1 || int.TryParse(prefix[1..], out _));
    }

    public static byte[] ToDBValue(string table, string name, byte[] value) => (value, GetColumnType(table, name)) switch
    {
        (not null, COLUMN_STRING) => Encoding.UTF8.GetBytes(Quote(JString.New(value))),
        (not null, COLUMN_COMPRESSED) => Compressor.Compress(value) is var data && data.Length < value.Length ? [1, .. data] : [0, .. value],
        _ => value,
    };

    static string Quote(string text)
    {
        text = text.Trim();
        return text == "CURRENT_TIMESTAMP()" ? text : "'" + text.Replace("'", "''") + "'";
    }

    public static byte[] FromDBValue(string table, string name, byte[] value) => (value, GetColumnType(table, name)) switch
    {
        (not null, COLUMN_STRING) => Encoding.UTF8.GetBytes(JString.New(value)),
        ([1, .. var data], COLUMN_COMPRESSED) => Compressor.Expand(data) ?? throw new IOException("damaged column " + name),
        ([_, .. var data], COLUMN_COMPRESSED) => data,
        _ => value,
    };
}
