namespace main;

partial class AppData
{
    /// <summary>By event id, with gaps.</summary>
    public EventData[] eventData_ = [];

    /// <summary>How often each event has started in this game.</summary>
    public int[] eventNum_;

    /// <summary>Scripts that go on later.</summary>
    public Vector<DelayEvent> delayEvents_ = new();

    /// <summary>Records of evtmsgs.txt.</summary>
    public string[] eventMsgs_;

    /// <summary>Starts an event.</summary>
    /// <param name="args">Texts for the placeholders, tabs between them; null = the resort's name.</param>
    /// <param name="argi">Numbers that the script refers to, or null.</param>
    /// <returns>The last screen that it opened, or null.</returns>
    public SubForm ExecEvent(int id, string args, int[] argi) => null;
    public SubForm ExecEvent2(int id, string args, int[] argi, int talkCharaType, int talkCharaIndex, int talkSpProc) => null;

    /// <param name="line">The command to begin with.</param>
    public SubForm ExecuteScript(int[][] script, bool popup, string args, int[] argi, int line) => null;
    public SubForm ExecuteScript(int[][] script, bool popup, string args, int[] argi, int line, int talkCharaType, int talkCharaIndex) => null;
    public SubForm ExecuteScript(int[] cmd, bool popup, string args, int[] argi) => null;

    /// <summary>The event has started at least once in this game.</summary>
    public bool CheckAlreadyEvent(int id) => id >= 0 && id < eventData_.Length && (eventNum_ == null || eventNum_[id] > 0);

    /// <summary>All conditions hold.</summary>
    public bool CheckTermScript(int[][] script) => script.Length == 0;
    public void UpdatePassiveScript() { }
    public BaseData[] AdjustDataList(BaseData[] list, int id) => null;
}
