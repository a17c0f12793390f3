namespace vanto.nexa.form;

/// <summary>A dialog that the game draws itself.</summary>
public partial class DialogForm() : FormBase(FORMID_DIALOG)
{
    /// <summary>What the player chose in the last one.</summary>
    public static int dialogResult_;

    public static void Start(int type, string title, string message, string buttons) { }
}
