namespace form;

// Commands for the screens of a story, one after the other. Nothing queues any.
partial class GameForm
{
    const int SCR_EVENT = 0;
    const int SCR_WAIT = 1;
    const int SCR_SCENE = 2;
    const int SCR_SPECIAL = 3;
    const int SCR_SUBFORM = 4;

    /// <summary>Each command is followed by its arguments.</summary>
    public Vector<int[]> script_ = new();

    public int[] GetFirstScript() => script_.IsEmpty() ? null : script_.Get(0);
    public void ClearScript() => script_.RemoveAllElements();
    public void AddCommandEvent(int evtId) => script_.Add([SCR_EVENT, evtId]);
    public void AddCommandWait(int wait) => script_.Add([SCR_WAIT, wait]);
    public void AddCommandScene(int on) => script_.Add([SCR_SCENE, on]);
    public void AddCommandSpecial(int[] arg) => script_.Add([SCR_SPECIAL, .. arg ?? []]);
    public void AddCommandSubForm(int type) => script_.Add([SCR_SUBFORM, type]);

    /// <summary>Runs commands up to the first that takes its time.</summary>
    public void Script()
    {
        while (GetFirstScript() is { } command && command[0] is >= SCR_EVENT and <= SCR_SUBFORM)
        {
            script_.RemoveElementAt(0);
            switch (command[0])
            {
                case SCR_EVENT:
                    apdat_.ExecEvent(command[1], apdat_.save_.strs[AppData.SAVES_NAME], null);
                    return;
                case SCR_WAIT:
                    Push(SubForm.MakeWait(command[1]));
                    return;
                case SCR_SPECIAL:
                    return;
                case SCR_SUBFORM:
                    Push(new SubForm(command[1]));
                    break;
            }
        }
    }
}
