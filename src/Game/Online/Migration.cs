namespace system.service;

/// <summary>
/// Where a game stands on its way to another machine. Beside this file: .Notice (what a screen shows meanwhile, and the button
/// that begins it).
/// </summary>
public partial class Migration
{
    // Ints of the record.
    public const int MIGSAVEI_MIGRATION_VER = 0;
    /// <summary>One of the service's MIGRATION_ numbers.</summary>
    public const int MIGSAVEI_MIGRATION_STATE = 1;
    /// <summary>1: the player may call it off without a question.</summary>
    public const int MIGSAVEI_FORCE_MIGRATION = 2;

    /// <summary>String of the record: what the player types on the other machine.</summary>
    public const int MIGSAVES_MIGRATION_CODE = 0;

    const int Version = 138;

    protected static Migration instance_;
    protected static FormManager fm_;
    protected static AppData apdat_;

    public Property migSave_ = MakeDefault();

    public static Migration GetInstance() => instance_ ??= new Migration();

    static Property MakeDefault() => new([], [100, VantoBase.MIGRATION_NONE, 0], [], [""], []);

    public int State => migSave_.ints[MIGSAVEI_MIGRATION_STATE];
    public string Code => migSave_.strs[MIGSAVES_MIGRATION_CODE];

    /// <summary>The code is out, or the other machine already has the game.</summary>
    public static bool IsMigrationStarted() => MyMigration.GetInstance().State is VantoBase.MIGRATION_START or VantoBase.MIGRATION_COMPLETE;

    /// <summary>The service starts with another player's state, which may know nothing of a move.</summary>
    public virtual void Init()
    {
        (fm_, apdat_) = (FormManager.GetInstance(), AppData.GetInstance());
        migSave_ = MakeDefault();
    }

    /// <param name="data">Empty in states from before games could move.</param>
    public virtual void Load(byte[] data)
    {
        migSave_ = MakeDefault();
        if (data.Length > 0)
            migSave_.Load(data);
    }

    public virtual byte[] Write()
    {
        migSave_.ints[MIGSAVEI_MIGRATION_VER] = Version;
        return migSave_.ToByteArray();
    }
}
