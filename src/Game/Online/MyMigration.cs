namespace system.service;

public class MyMigration : Migration
{
    public static new MyMigration GetInstance() => (MyMigration)(instance_ is MyMigration ? instance_ : instance_ = new MyMigration());
}
