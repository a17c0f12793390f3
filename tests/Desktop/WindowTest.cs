using System.Diagnostics;

namespace Larkmoor.Tests.Desktop;

/// <summary>The real program in a real window, on a display that nobody sees, played with real keys and a real mouse.</summary>
[Collection("a window of its own")]
public sealed class WindowTest : IDisposable
{
    const int Seconds = 60;

    readonly string folder = Directory.CreateTempSubdirectory("larkmoor").FullName;
    readonly Process display = null!;
    readonly string displayName;

    public WindowTest()
    {
        // Two displays that start at the same moment may want the same number; one of them then ends without telling any.
        string? number = null;
        for (var attempt = 0; attempt < 10 && string.IsNullOrEmpty(number); attempt++)
        {
            display = Start("Xvfb", "-displayfd", "1", "-screen", "0", "1280x800x24", "-nolisten", "tcp");
            number = display.StandardOutput.ReadLine();
        }
        Assert.NotEmpty(number ?? "");
        displayName = ":" + number;
    }

    static Process Start(string program, params string[] arguments) => Process.Start(new ProcessStartInfo(program, arguments)
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
    })!;

    /// <returns>What it wrote, null when it failed.</returns>
    string? Run(string program, params string[] arguments)
    {
        using var process = Start("env", ["DISPLAY=" + displayName, program, .. arguments]);
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? output : null;
    }

    /// <remarks>Without a runtime folder the search for another kind of display complains.</remarks>
    Process Play() => Start("env", "DISPLAY=" + displayName, "SDL_AUDIODRIVER=dummy", "XDG_RUNTIME_DIR=" + folder,
        Path.Combine(AppContext.BaseDirectory, "Larkmoor"), "--data", folder);

    /// <summary>Somewhere on the left button of the question, in the middle of the screen.</summary>
    static readonly string[] clickYes = ["mousemove", "520", "524", "sleep", "0.2", "click", "1"];

    [Fact]
    public void Escape_asks_and_a_click_on_yes_ends_the_program()
    {
        using var game = Play();
        var watch = Stopwatch.StartNew();
        while (Run("xdotool", "search", "--name", "^Larkmoor Links$") == null && watch.Elapsed.TotalSeconds < Seconds)
            Assert.False(game.WaitForExit(100), game.HasExited ? game.StandardError.ReadToEnd() : "");

        // The question begins on "no", so a lone Return leaves the game running.
        Run("xdotool", "key", "--delay", "200", "Escape", "Return");
        Assert.False(game.HasExited);
        while (!game.WaitForExit(100) && watch.Elapsed.TotalSeconds < Seconds)
            Run("xdotool", ["key", "--delay", "200", "Escape", .. clickYes]);
        Assert.True(game.HasExited);
        Assert.Equal((0, ""), (game.ExitCode, game.StandardError.ReadToEnd()));
    }

    public void Dispose()
    {
        display.Kill();
        display.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
