/*
 * Keeps the table of balloon texts with their chance and timing, and picks out the rows for guest
 * information. Load fills a row from its line, then Setting goes through the finished table and
 * collects those with the SPPROCTYPE_GUESTINFO bit in data_guestInfoList. With MyConfig.DEBUG_CMD
 * on, loading also gathers the texts in work_translateStr, which LogOut_translateStr prints.
 */
using System.Text;

namespace data;

/// <summary>What guests say on an occasion: one of several lines, now and then.</summary>
public partial class CharaFukidashiData : BaseData
{
    public const int SPPROCTYPE_GUESTINFO = 1;
    public const int FLAG_STRCOLOR_RED = 1;

    public static Vector<CharaFukidashiData> data_guestInfoList = new();

    /// <summary>All lines, for those who translate them. Collected only for developers.</summary>
    public static readonly StringBuilder work_translateStr = new();

    public string tag_;
    public int spProcType_;

    /// <summary>Chance in a thousand.</summary>
    public int dispRate_;

    // In ticks.
    public int dispTime_, wait_;
    public string[] comment_;

    public CharaFukidashiData() { }
    public CharaFukidashiData(string line) => Load(line);

    public void Load(string line)
    {
        // Each call takes the next cell, so these reads must keep the order of the columns.
        var cells = new TableLine(line, 8);
        id_ = cells.Int();
        tag_ = cells.Text();
        spProcType_ = cells.Int();
        dispRate_ = cells.Int();
        dispTime_ = cells.Int();
        wait_ = cells.Int();
        comment_ = cells.Texts();
        flag_ = cells.Int();
        // Joined so that a row fills one line of the log: "a" and "b" become "a&b".
        Add_translateStr(string.Join('&', comment_));
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting()
    {
        // Starting from a new list keeps rows from appearing twice if this runs again.
        data_guestInfoList = new Vector<CharaFukidashiData>();
        foreach (var row in apdat_.charaFukidashiData_)
        {
            if (row.IsSpProc(SPPROCTYPE_GUESTINFO))
                data_guestInfoList.Add(row);
        }
    }

    public bool IsSpProc(int spProcType) => BitUtil.Check(spProcType_, spProcType);
    /// <summary>
    /// The count restarts even if the state stays the same.
    /// </summary>
    public void ChangeState(int nextState) => (state_, stateCnt_) = (nextState, 0);

    public static void Add_translateStr(string str)
    {
        if (MyConfig.DEBUG_CMD)
            work_translateStr.Append(str).Append('\n');
    }

    public static void LogOut_translateStr()
    {
        if (MyConfig.DEBUG_CMD)
            Log.Println($"Balloon texts\n{work_translateStr}");
    }

    public void Init() { }
    public void NewGame() { }
}
