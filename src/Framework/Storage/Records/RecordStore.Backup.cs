namespace vanto.nexa.io;

// A second copy of a record, as it is stored. Phones only; saves are replaced as a whole and don't need it.
partial class RecordStore
{
    public static bool IsSupportsBackup() =>
        !usePreference_ && Config.APPLI_TYPE is Config.APPLITYPE_ANDROID or Config.APPLITYPE_IPHONE;

    public static string GetBackupFileName(int rsId, int rcId)
    {
        var name = GetFileName(rsId, rcId);
        var dot = name.LastIndexOf('.');
        return name.Insert(dot < 0 ? name.Length : dot, "_backup");
    }

    /// <summary>False when there is nothing to copy.</summary>
    public static bool Backup(int rsId, int rcId) =>
        IsSupportsBackup() && Copy(OpenRecordStore(rsId).storage_, GetFileName(rsId, rcId), GetBackupFileName(rsId, rcId));

    /// <summary>The copy becomes the record again.</summary>
    public static bool Restore(int rsId, int rcId)
    {
        if (!IsSupportsBackup())
            return false;
        var storage = OpenRecordStore(rsId).storage_;
        var backup = GetBackupFileName(rsId, rcId);
        if (!Copy(storage, backup, GetFileName(rsId, rcId)))
            return false;
        storage.Delete(backup);
        return true;
    }

    public static bool ExistBackup(int rsId, int rcId) =>
        IsSupportsBackup() && OpenRecordStore(rsId).storage_.Exists(GetBackupFileName(rsId, rcId));

    static bool Copy(Storage storage, string from, string to)
    {
        var data = storage.Read(from);
        if (data == null || data.Length == 0)
            return false;
        storage.Write(to, data);
        return true;
    }
}
