namespace system.service;

/// <summary>Where a game stands on its way to another machine.</summary>
public partial class Migration
{
    protected static Migration instance_;

    public static Migration GetInstance() => instance_ ??= new Migration();

    public virtual void Init() { }
    public virtual void Load(byte[] data) { }

    public virtual byte[] Write()
    {
        VantoBase.GetInstance().On(VantoService.FLAG_MIGRATION_SYSTEM_SAVE_DATA);
        return [];
    }
}
