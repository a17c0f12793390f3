namespace form;

public partial class BootForm() : MyFormBase(AppData.FORMID_BOOT)
{
}
