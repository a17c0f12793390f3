namespace system.service;

public class MyMigration : Migration
{
    public static new MyMigration GetInstance() => (MyMigration)(instance_ is MyMigration ? instance_ : instance_ = new MyMigration());

    public override void Init()
    {
        base.Init();
        CANCEL_SOFT_KEY = AppData.SOFT_CANCEL;
    }
}
