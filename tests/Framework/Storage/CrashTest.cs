/*
 * Kills processes in the middle of writing a record and checks that the file left behind is whole.
 * The test starts copies of its own program, which run only Write_until_killed, each in a folder
 * handed over in an environment variable. The parent waits for the first record, lets the child go
 * on for a random time, kills it and compares length and checksum.
 */
using System.Buffers.Binary;
using System.Diagnostics;

namespace Larkmoor.Tests.Framework.Storage;

[Collection("record writers in processes of their own")]
public class CrashTest
{
    const string FOLDER = "LARKMOOR_CRASH_FOLDER";
    const int SIZE = 300_000;

    /// <summary>Runs in the child: the same record again and again, each time filled with the next number.</summary>
    [Fact(Explicit = true)]
    public void Write_until_killed()
    {
        Machine.DataFolder = Environment.GetEnvironmentVariable(FOLDER);
        RecordStore.Setup();
        // The cast wraps from 255 to 0, so the loop runs until the process is killed. One repeated
        // value per record means that a mix of two records fails the checksum.
        for (var i = 0; ; i++)
            RecordStore.WriteRecord(0, 1, Enumerable.Repeat((byte)i, SIZE).ToArray());
    }

    [Fact]
    public void A_process_killed_while_it_writes_leaves_the_old_or_the_new_record()
    {
        var folder = Directory.CreateTempSubdirectory("larkmoor-test-").FullName;
        var random = new System.Random();
        Parallel.For(0, 6, i => KillWriter(Path.Combine(folder, i.ToString()), random.Next(150)));
        Directory.Delete(folder, recursive: true);
    }

    static void KillWriter(string folder, int delay)
    {
        using var child = Process.Start(new ProcessStartInfo(Environment.ProcessPath, ["-explicit", "only", "-method", $"*.{nameof(Write_until_killed)}"])
        {
            RedirectStandardOutput = true,
            Environment = { [FOLDER] = folder },
        });
        var record = Path.Combine(folder, "rs", "0001");
        // Without a first complete record there would be no old one to keep. The check inside ends
        // the wait if the child fails early.
        while (!File.Exists(record))
        {
            Assert.False(child.HasExited, "The child ended before it wrote.");
            Thread.Sleep(1);
        }
        Thread.Sleep(delay);
        child.Kill();
        child.WaitForExit();

        var stored = File.ReadAllBytes(record);
        Assert.Equal(CRC64.SIZE + SIZE, stored.Length);
        // Either record passes, the old or the new, as long as the checksum in front belongs to
        // the payload behind it.
        Assert.Equal(BinaryPrimitives.ReadInt64BigEndian(stored), CRC64.GetValue(stored[CRC64.SIZE..]));
    }
}
