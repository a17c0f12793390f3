namespace data;

/// <summary>A row of events.txt: when something happens, and what.</summary>
public partial class EventData : BaseData
{
    public const int TYPE_SYSTEM = 0;
    public const int TYPE_ONCE_EVENT = 1;
    public const int SUBFORMID_RANKUPJUDGE = 0;
    public const int EVENT_COURSE_CREATED = 304;

    /// <summary>Texts that messages can name by row.</summary>
    public static string[] stringTable_ = [];

    public string name_;

    /// <summary>Tells the author; nothing asks for it.</summary>
    public int type_;

    /// <summary>Conditions: [negate, term, arguments...]. Without any, the event starts by itself.</summary>
    public int[][] termsScript_;

    /// <summary>Commands: [opcode, values...].</summary>
    public int[][] execsScript_;

    public EventData() { }
    public EventData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        name_ = cells[1];
        type_ = JInteger.ParseInt(cells[2]);
        termsScript_ = ReadScript(cells[3]);
        execsScript_ = ReadScript(cells[4]);
    }

    /// <summary>Reads the script cell of any table: commands with "&amp;" between them, their numbers with ",".</summary>
    public static int[][] ReadScript(string cell) => Array.ConvertAll(StringUtil.Split(cell, "&"), ReadCommand);

    static int[] ReadCommand(string command) => Array.ConvertAll(StringUtil.Split(command, ","), JInteger.ParseInt);

    /// <summary>The script holds this command.</summary>
    public static bool CheckScript(int[][] script, int scrId) => Array.Exists(script, command => command[0] == scrId);

    /// <summary>The script gives the player the right to buy land, or runs an event that does.</summary>
    public static bool OffersLand(int[][] script) => Array.Exists(script, static command => command switch
    {
        [SCR_BONUSGET_FROM_ASSOCIATION, SubForm.ANIME_GETOBJEVENT_PRIZETYPE_EXTEND, ..] => true,
        [SCR_EVENT, var id, ..] => OffersLand(apdat_.eventData_[id].execsScript_),
        _ => false,
    });

    /// <returns>Position of the row, -1 when there is none.</returns>
    public static int Search(EventData[] events, int id) => Array.FindIndex(events, row => row.id_ == id);

    public static void LoadStringTable(string text) => stringTable_ = StringUtil.Split(text, "\n");
}
