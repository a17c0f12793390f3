namespace vanto.nexa.form;

/// <summary>Asks for a restart where a program may not end itself.</summary>
public partial class GameoverForm() : FormBase(FORMID_GAMEOVER)
{
}
