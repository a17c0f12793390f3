namespace form;

/// <summary>A small screen over the game: a talk, a menu, a list. Its type decides what it is.</summary>
public partial class SubForm : MyFormBase
{
    public int type_, value1_, value2_, value3_, select_, page_;

    /// <summary>First row in sight.</summary>
    public int scrollValue_;

    /// <summary>Updates since the screen opened.</summary>
    public int frame_;

    /// <summary>Who speaks: a kind of character, and rows of it. -1 first = nobody chosen.</summary>
    public int humanCharaType_;
    public int[] humanCharaIndex_;
    public CharacterData charaData_;

    /// <summary>When a talk opened over the main screen, in milliseconds. The tap that opened it must not answer it.</summary>
    public long touchInvalidTime_;

    public SubForm() : base(AppData.FORMID_SUB) { }
    public SubForm(int type) : this() => type_ = type;

    public bool IsMenu() => type_ is >= TYPE_MAIN_MENU and <= TYPE_SYSTEM_MENU or TYPE_SAVE_MENU;

    /// <summary>The pad shows its clock under a menu.</summary>
    public bool IsMenuWatchDisp() => type_ is >= TYPE_MAIN_MENU and <= TYPE_SYSTEM_MENU;
    public override bool CheckMainWindow() => false;

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
