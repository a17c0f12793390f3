namespace vanto.nexa.system;

// A game on its way to another device: the old one leaves it at the service and gets a code, which the new one takes it with.
partial class VantoBase
{
    /// <returns>The code for the other device; null offline.</returns>
    public string ConnectMigrationStart(byte[] data) =>
        offlineMode_ ? null : ToText(Connect("migration.php" + MakeQuery("mode", "start"), data));

    public byte[] ConnectMigrationRead(string pw) => offlineMode_ ? null : Expand(ConnectMigration("read", pw));

    // The service answers with one of the MIGRATION_ numbers.
    public int ConnectMigrationComplete(string pw) => GetMigrationState("complete", pw);
    public int ConnectMigrationCancel(string pw) => GetMigrationState("cancel", pw);
    public int ConnectMigrationState(string pw) => GetMigrationState("state", pw);

    /// <returns>When the game that waits was sent; -1: none waits.</returns>
    public long ConnectMigrationCheck(string pw, int backUserid) =>
        !offlineMode_ && long.TryParse(ToText(ConnectMigration("check", pw, MakeQuery("back_userid", backUserid))), out var time)
        && time is >= 1 and <= ClockTime.LastTime / 1000 ? time : -1;

    int GetMigrationState(string mode, string pw) => offlineMode_ ? MIGRATION_NONE : int.Parse(ToText(ConnectMigration(mode, pw)));

    static byte[] ConnectMigration(string mode, string pw, string more = "") =>
        Connect("migration.php" + MakeQuery("mode", mode) + MakeQuery("pw", pw) + more);
}
