namespace main;

// Events and their scripts. A screen that a script opens lies directly above the one that runs it, so of several the first
// is on top, and the player meets them in the order of the script.
partial class AppData
{
    /// <summary>The event table among those of <see cref="AdjustDataList"/>.</summary>
    public const int DATA_EVENT = 1;

    // Fields of a talk record.
    public const int TALK_INDEX_CHARATYPE = 0;
    public const int TALK_INDEX_DATAID = 1;
    public const int TALK_INDEX_SPPROCTYPE = 2;
    public const int TALK_INDEX_NEXT = 3;

    /// <summary>By event id, with gaps.</summary>
    public EventData[] eventData_ = [];

    /// <summary>How often each event has started in this game; null before one.</summary>
    public int[] eventNum_;

    /// <summary>Scripts that go on later.</summary>
    public Vector<DelayEvent> delayEvents_ = new();

    /// <summary>Records of evtmsgs.txt.</summary>
    public string[] eventMsgs_;

    /// <summary>Puts each row at the place of its id.</summary>
    public BaseData[] AdjustDataList(BaseData[] list, int id)
    {
        if (id != DATA_EVENT)
            return null;
        var rows = new EventData[list.Select(row => row.id_ + 1).DefaultIfEmpty().Max()];
        foreach (var row in list)
            rows[row.id_] = (EventData)row;
        return rows;
    }

    bool IsEvent(int id) => id >= 0 && id < eventData_.Length && eventData_[id] != null;

    /// <summary>The event has started at least once in this game.</summary>
    public bool CheckAlreadyEvent(int id) => id >= 0 && id < eventData_.Length && (eventNum_ == null || eventNum_[id] > 0);

    /// <summary>Starts an event.</summary>
    /// <param name="args">Texts for the placeholders, tabs between them; null = the resort's name.</param>
    /// <param name="argi">Numbers that the script refers to, or null.</param>
    /// <returns>The last screen that it opened, or null.</returns>
    public SubForm ExecEvent(int id, string args, int[] argi) => ExecEvent2(id, args, argi, 0, -1, 0);

    /// <summary>Starts an event that comes only once in a game.</summary>
    public void ExecOnce(int id, string args = null)
    {
        if (!CheckAlreadyEvent(id))
            ExecEvent(id, args, null);
    }

    /// <param name="talkCharaIndex">Who speaks in place of the one that the script names; -1 = nobody.</param>
    /// <param name="talkSpProc">Not used.</param>
    public SubForm ExecEvent2(int id, string args, int[] argi, int talkCharaType, int talkCharaIndex, int talkSpProc)
    {
        if (!IsEvent(id))
            return null;
        eventNum_[id]++;
        var script = eventData_[id].execsScript_;
        if (script.Length == 0)
            Log.Info($"ID[{id}] のイベントは存在しません", null);
        return ExecuteScript(script, true, args ?? save_.strs[SAVES_NAME], argi, 0, talkCharaType, talkCharaIndex);
    }

    /// <param name="popup">Not used.</param>
    /// <param name="line">The command to begin with.</param>
    /// <returns>The last screen that it opened, or null.</returns>
    public SubForm ExecuteScript(int[][] script, bool popup, string args, int[] argi, int line) =>
        ExecuteScript(script, popup, args, argi, line, 0, -1);

    public SubForm ExecuteScript(int[][] script, bool popup, string args, int[] argi, int line, int talkCharaType, int talkCharaIndex)
    {
        SubForm last = null;
        for (; line < (script?.Length ?? 0); line++)
        {
            var cmd = script[line];
            if (cmd[0] == EventData.SCR_DELAY)
            {
                delayEvents_.Add(new DelayEvent(script, line + 1, cmd[1], cmd.Length > 2 ? cmd[2] : -1,
                    save_.ints[SAVEI_RIDE_TALK_CHARA], args, argi));
                break;
            }
            last = ExecuteScript(cmd, popup, args, argi) ?? last;
            if (talkCharaIndex != -1)
                SetSpeaker(last, talkCharaType, talkCharaIndex);
        }
        return last;
    }

    void SetSpeaker(SubForm talk, int type, int index)
    {
        if (talk?.humanCharaIndex_ == null)
            return;
        if (talk.humanCharaIndex_[0] == -1)
        {
            talk.humanCharaType_ = type;
            talk.humanCharaIndex_[0] = index;
        }
        if (type == 1)
            talk.charaData_ = characterData_[index];
    }

    /// <summary>
    /// What the main screen starts by itself in each step of its main state: warnings of an empty purse, events whose time
    /// has come, scripts that waited, anniversaries.
    /// </summary>
    /// <returns>True: a script ran, and the rest of the step has to wait for it.</returns>
    public bool Update_event()
    {
        if (save_.lngs[SAVEL_MONEY] < 0)
            WarnOfDebt();
        if (StartDueEvent() || ResumeDelayedEvent())
            return true;
        StartAnniversary(EVENT_NEWS_YEAR10, 10);
        StartAnniversary(EVENT_NEWS_YEAR20, 20);
        StartAnniversary(EVENT_NEWS_YEAR50, 50);
        return false;
    }

    void WarnOfDebt()
    {
        if (!CheckAlreadyEvent(EVENT_MONEY_MINUS))
            ExecEvent(EVENT_MONEY_MINUS, null, null);
        else if (udat_.paramI_[UserData.PARAMI_FIRSTMINUSEVENT_MONTHNUM] > 2)
            ExecOnce(EVENT_INIT_MONEY_MINUS2);
    }

    bool StartDueEvent()
    {
        for (var id = 0; id < eventData_.Length; id++)
        {
            if (eventData_[id] is not { } row || CheckAlreadyEvent(id) || !CheckTermScript(row.termsScript_))
                continue;
            // During a competition nobody could buy it.
            if (udat_.Is_compeNow() && EventData.OffersLand(row.execsScript_))
                continue;
            ExecEvent(id, null, null);
            return true;
        }
        return false;
    }

    /// <summary>Only one goes on at a time, and those behind it don't count this step.</summary>
    bool ResumeDelayedEvent()
    {
        for (var i = 0; i < delayEvents_.Size(); i++)
        {
            var waiting = delayEvents_.Get(i);
            if (--waiting.wait_ > 0)
                continue;
            delayEvents_.Remove(i);
            save_.ints[SAVEI_RIDE_TALK_CHARA] = waiting.rideChara_;
            ExecuteScript(waiting.exeScript_, true, waiting.args_, waiting.argi_, waiting.line_);
            return true;
        }
        return false;
    }

    void StartAnniversary(int id, int year)
    {
        if (save_.ints[SAVEI_MONTH] == 3 && save_.ints[SAVEI_YEAR] + 1 >= year)
            ExecOnce(id);
    }

    public void UpdatePassiveScript() { }

    public void SerializeScripts(OutputStream os, Vector<int[]> scripts)
    {
        StreamUtil.WriteInt(os, scripts.Size());
        foreach (var command in scripts)
            SaveStream.WriteInts(os, command);
    }

    public Vector<int[]> DeserializeScripts(InputStream stream)
    {
        var scripts = new Vector<int[]>();
        for (var rest = SaveStream.ReadCount(stream, sizeof(int)); rest > 0; rest--)
            scripts.Add(SaveStream.ReadInts(stream));
        return scripts;
    }
}
