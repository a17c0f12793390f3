using System.Runtime.InteropServices;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;

namespace Larkmoor.Desktop;

/// <summary>
/// Says in a window of the system why the game can't start: who starts it by a click sees no console. The texts stand here in both
/// languages, because all others lie in files that may be missing.
/// </summary>
static partial class StartFailure
{
    const int ErrorIcon = 0x10, JapaneseLanguage = 0x11;

    /// <summary>Finds files that were left behind or cut off when the game was copied. The game would start, and show half of it.</summary>
    public static void CheckContent(string folder)
    {
        foreach (var line in File.ReadLines(Path.Combine(folder, "sizes")))
        {
            var parts = line.Split(' ', 2);
            using var file = File.OpenRead(Path.Combine(folder, parts[1]));
            if (file.Length != long.Parse(parts[0]))
                throw new IOException("Damaged: " + file.Name);
        }
    }

    public static void Tell(Exception e)
    {
        var log = main.Main.WriteLog(e.ToString());
        if (e is IOException or UnauthorizedAccessException or FormatException or DllNotFoundException)
            Show("ゲームのファイルが足りないか、壊れています。\nフォルダーをまるごと入れ直してください。\n\n" + e.Message,
                "A file of the game is missing or damaged.\nPlease unpack the whole folder once more.\n\n" + e.Message);
        else
            Show("ゲームの画面を開けません。\nOpenGL 3.3以上が必要です。\nグラフィックドライバーを更新してみてください。\n\n" + log,
                "The game can't open its window.\nIt needs OpenGL 3.3 or newer.\nA new driver for the graphics card may help.\n\n" + log);
    }

    static void Show(string japanese, string english)
    {
        const string Title = "Larkmoor Links";
        // Not through SDL, whose library may be what is missing.
        if (OperatingSystem.IsWindows())
        {
            var isJapanese = (GetUserDefaultUILanguage() & 0x3ff) == JapaneseLanguage;
            MessageBox(0, isJapanese ? japanese : english, Title, ErrorIcon);
            return;
        }
        try
        {
            var system = new SdlSystem();
            system.ShowMessage(Title, system.Locale.Language == "ja" ? japanese : english, ["OK"]);
        }
        catch (DllNotFoundException)
        {
            Console.Error.WriteLine(english);
        }
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, int type);

    [LibraryImport("kernel32")]
    private static partial ushort GetUserDefaultUILanguage();
}
