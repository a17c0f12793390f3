namespace data;

/// <summary>A row of events.txt: when something happens, and what.</summary>
public partial class EventData : BaseData
{
    public string name_;
    public int type_;

    /// <summary>Conditions: [negate, term, arguments...].</summary>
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

    /// <summary>Reads a script cell: commands with "&amp;" between them, numbers with ",".</summary>
    public static int[][] ReadScript(string cell) =>
        string.IsNullOrEmpty(cell) ? [] : Array.ConvertAll(StringUtil.Split(cell, "&"), ReadCommand);

    static int[] ReadCommand(string command) => Array.ConvertAll(StringUtil.Split(command, ","), JInteger.ParseInt);
}
