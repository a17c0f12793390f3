namespace vanto.nexa.native;

// Pictures for the player lie in a folder of their own beside the records.
partial class VantoPlugin
{
    static readonly string TMP_CAPTURE = Path.Combine("tmp", "capture");

    public static bool SaveToSd(string file, byte[] data) => SaveToSd(file, data, out _);

    /// <param name="file">"{date}" becomes date and time; without a dot it is an extension.</param>
    /// <param name="save">Path of the saved file, null when that failed.</param>
    public static bool SaveToSd(string file, byte[] data, out string save) => SavePicture("pictures", file, data, out save);

    public static bool SaveToTmpCaptureDirectory(string file, byte[] data, out string save) =>
        SavePicture(TMP_CAPTURE, file, data, out save);

    public static void DeleteTmpCaptureDirectory() => DeleteFolder(Path.Combine(Machine.DataFolder, TMP_CAPTURE));

    static bool SavePicture(string folder, string file, byte[] data, out string save)
    {
        var now = DateTimeOffset.FromUnixTimeMilliseconds(Machine.Clock.UtcMillis).ToOffset(Machine.System.UtcOffset);
        var date = now.ToString("yyyyMMdd-HHmmss");
        file = Path.GetFileName(file.Contains('.') ? file.Replace("{date}", date) : $"{date}.{file}");
        save = Path.Combine(Machine.DataFolder, folder, file);
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(save));
            File.WriteAllBytes(save, data);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info(save, e);
            save = null;
            return false;
        }
    }
}
