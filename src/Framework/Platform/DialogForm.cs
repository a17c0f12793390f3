namespace vanto.nexa.form;

/// <summary>A dialog that the game draws itself.</summary>
public partial class DialogForm() : FormBase(FORMID_DIALOG)
{
    public static void Start(int type, string title, string message, string buttons) { }
}
