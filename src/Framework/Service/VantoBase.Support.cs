using System.Text;

namespace vanto.nexa.system;

// Saves on their way to the support and back. They need no login.
partial class VantoBase
{
    public const int SupportPiece = 1 << 20;

    /// <summary>A piece of what is sent: "info" or "save", and which of its pieces.</summary>
    public readonly record struct SpTask(string File, byte[] Data, int Position);

    /// <summary>The support's script; further fields follow, each with its "&amp;". "" while no address is set.</summary>
    public static string URL_SP =>
        Config.Below(Config.SUPPORT_ROOT, $"/{Config.PORTAL_FOLDER}/{(IsDevelopment ? "save_debug.php" : "save.php")}?pid={Config.PID}");

    /// <summary><see cref="URL_SP"/> with the game's version. It is an error when no address is set.</summary>
    public static string GetSupportScript() => $"{Required(URL_SP)}&ver={Config.APPLI_VERSION}";

    public static void SpOut(byte[] data, string name, string information, Exception error) => SpOut(null, data, name, information, error);

    /// <summary>Sends data to the support.</summary>
    /// <param name="name">Under which the support finds it, null for the date alone.</param>
    /// <param name="information">Lines for the support, or null.</param>
    public static void SpOut(Progress progress, byte[] data, string name, string information, Exception error)
    {
        progress?.Value = 0;
        var package = VantoPlugin.GetPackageName();
        var url = $"{GetSupportScript()}{(error == null ? "" : "&err=1")}&pkg={package}";
        var tasks = MakeSendDataTask(data, "pkg=" + package + "\n" + information, error);
        var title = MakeTitle(name);
        for (var i = 0; i < tasks.Length; i++)
        {
            Http.Connect($"{url}&file={tasks[i].File}&index={tasks[i].Position}&name={title}", tasks[i].Data, true);
            progress?.Value = (i + 1) * 100 / tasks.Length;
        }
    }

    static string MakeTitle(string name)
    {
        var date = new JCalendar().GetString("([YYYY].[MM].[DD]_[HH].[mm].[ss])");
        name = string.Concat((name ?? "").Where(c => c is not ('\b' or '\r' or '\n' or '\t'))).Trim();
        return name == "" ? date : date + URLEncoder.Encode(" " + name);
    }

    public static SpTask[] MakeSendDataTask(byte[] data, string information, Exception error)
    {
        var tasks = new List<SpTask> { new("info", Encoding.UTF8.GetBytes(MakeInformation(information, error)), 0) };
        for (var begin = 0; begin < data.Length; begin += SupportPiece)
            tasks.Add(new("save", data[begin..Math.Min(begin + SupportPiece, data.Length)], begin / SupportPiece));
        return [.. tasks];
    }

    static string MakeInformation(string information, Exception error)
    {
        var text = new StringBuilder();
        text.Append($"dev={Config.GetPlatform()}[{(Config.IsEditor ? "Editor" : VantoPlugin.GetModel())}]\n");
        text.Append($"ver={Config.APPLI_VERSION}\n");
        if (GetInstance().CheckUserId())
            text.Append($"userid={GetInstance().GetUserId()}\n");
        text.Append($"locale={JLocale.GetDefault()}\n");
        if (!string.IsNullOrEmpty(information))
            text.Append(information).Append(information.EndsWith('\n') ? "" : "\n");
        if (error != null)
            text.Append("error=").Append(Describe(error));
        return text.ToString();
    }

    static string Describe(Exception error)
    {
        var url = Http.GetErrorUrl() ?? "";
        var request = url == "" ? "" : $"{Path.GetFileNameWithoutExtension(url.Split('?')[0])},{Http.GetErrorCode()}\n";
        var text = error.ToString();
        var status = error switch { ConnectionException c => "," + c.GetStatus(), UIException u => "," + u.GetStatus(), _ => "" };
        return request + text[Math.Max(0, text.IndexOf(error.GetType().Name))..] + status;
    }

    public static byte[] SpIn(string code) => SpIn(null, code);

    /// <summary>Fetches what the support has put under the code. Empty: nothing.</summary>
    public static byte[] SpIn(Progress progress, string code)
    {
        progress?.Value = 0;
        var download = new SupportDownload(code, SupportPiece);
        var data = download.Run(progress);
        if (Config.DEBUG || string.IsNullOrEmpty(code))
            return data;
        try
        {
            download.Delete();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            // The data is here, and that is what counts.
            Log.Info("Support data", e);
        }
        return data;
    }
}
