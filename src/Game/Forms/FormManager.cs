namespace form;

public partial class FormManager : FormManagerBase
{
    public static new FormManager GetInstance() => (FormManager)(instance_ ??= new FormManager());
}
