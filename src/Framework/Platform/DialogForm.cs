namespace vanto.nexa.form;

/// <summary>A dialog that the game draws itself.</summary>
public partial class DialogForm() : FormBase(FORMID_DIALOG)
{
}
