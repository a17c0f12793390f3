namespace game;

// What a guest or a vehicle still has to do: commands with their arguments, done one after the other.
partial class Character2
{
    public const int SCR_WAIT = 2;
    public const int SCR_GAMEFLAG_ON = 11;
    public const int SCR_GAMEFLAG_OFF = 12;
    public const int SCR_GOTENANT = 13;

    public void Add_command(int[] command)
    {
        if (insertScriptIndex_ == -1)
            script_.Add(command);
        else
            script_.InsertElementAt(command, insertScriptIndex_++);
    }

    /// <param name="flg_disp">0 hides it from then on.</param>
    public void Add_commandWait(int wait, int flg_disp) => Add_command([SCR_WAIT, wait, flg_disp == 0 ? 1 : 0]);
    public void Add_commandGameFlagOn(int bits) => Add_command([SCR_GAMEFLAG_ON, bits]);
    public void Add_commandGameFlagOff(int bits) => Add_command([SCR_GAMEFLAG_OFF, bits]);

    /// <param name="goType">See the GOTYPE_ constants.</param>
    public void Add_commandGoTenant(int goType) => Add_command([SCR_GOTENANT, goType]);
}
