namespace form;

public partial class TitleForm() : MyFormBase(AppData.FORMID_TITLE)
{
    /// <summary>The new game takes over what the player earned in a finished one.</summary>
    public static bool isUse_continueGameData_;

    /// <summary>Name of the resort that starts next.</summary>
    public string newGameParam_townName_ = "";
}
