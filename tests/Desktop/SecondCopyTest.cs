/*
 * Starts the built program as separate processes to test its hold on a save folder: a second copy
 * must end while the first one runs, and a killed copy must not block the next.
 */
using System.Diagnostics;

namespace Larkmoor.Tests.Desktop;

/// <summary>Two copies of the program and one folder with saves.</summary>
public sealed class SecondCopyTest : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("larkmoor").FullName;
    string SystemRecord => Path.Combine(folder, "rs", "0000");

    Process Start() => Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Larkmoor"), ["--headless", "--data", folder])
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
    })!;

    Process StartGame()
    {
        var game = Start();
        // WaitForExit(10) is both the pause between two looks and the test for an early end. The
        // error text is read only after an exit, since ReadToEnd would block before it.
        while (!File.Exists(SystemRecord))
            Assert.False(game.WaitForExit(10), game.HasExited ? game.StandardError.ReadToEnd() : "");
        return game;
    }

    static void Kill(Process game)
    {
        game.Kill();
        game.WaitForExit();
    }

    [Fact]
    public void The_second_one_ends_and_a_killed_one_locks_nobody_out()
    {
        using (var first = StartGame())
        {
            using var second = Start();
            // ReadToEnd returns once the second copy has closed its error stream, so the first
            // must run until then.
            Assert.Contains(folder, second.StandardError.ReadToEnd());
            Kill(first);
        }
        // Otherwise StartGame would find the old record and not wait for the third copy to write
        // its own.
        File.Delete(SystemRecord);
        using var third = StartGame();
        Kill(third);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
