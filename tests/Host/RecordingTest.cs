/*
 * Checks music both as it leaves the output and as it lies in its files. One test starts the test
 * program again as a child that runs only Play_over_the_loop_point, while SDL's disk driver writes
 * the sound to a temporary file. The child notes in a second file when it played the effect. The
 * parent finds the piece in the recording, subtracts it and looks for the effect in the rest. The
 * last test measures loudness and peaks of the music files without playing them.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Larkmoor.Host.Sdl;
using Larkmoor.Music;

namespace Larkmoor.Tests;

/// <summary>Listens to the real output: SDL writes what it would play into a file.</summary>
[Collection("sound in a process of its own")]
public class RecordingTest
{
    const string MUSIC = "sound/sound_bgm01_main1", EFFECT = "sound/sound_se_shot_cup";

    /// <summary>Runs in the child: the last second of a piece, its first two, and an effect over them.</summary>
    [Fact(Explicit = true)]
    public void Play_over_the_loop_point()
    {
        Machine.Audio = SdlAudio.Open();
        Assert.IsType<SdlAudio>(Machine.Audio);
        var player = SoundPlayer.GetInstance();
        player.SetVolume(SoundPlayer.TYPE_BGM, 255);
        player.SetVolume(SoundPlayer.TYPE_SE, 255);
        var music = SoundOGG.Load(MUSIC);
        music.SetSoundType(SoundPlayer.TYPE_BGM);
        music.SetLoop(SoundPlayer.LOOP_INFINITY);
        // Starting one second before the end puts the loop point one second into the recording,
        // well before the effect, which waits for more than two seconds.
        music.SetTime((float)music.GetData().Seconds - 1);
        player.Play(music);
        // Waits for the recording, not for the clock: a busy machine plays late.
        var recording = new FileInfo(Environment.GetEnvironmentVariable("SDL_AUDIO_DISK_OUTPUT_FILE"));
        Assert.True(SpinWait.SpinUntil(() => Recorded() > 2, 60000));
        double before = Recorded();
        player.Play(SoundOGG.Load(EFFECT));
        // The two numbers are the recorded seconds just before and just after the effect was
        // started. The parent expects it to begin between them, with a little delay allowed.
        File.WriteAllText(recording.FullName + ".effect", FormattableString.Invariant($"{before} {Recorded()}"));
        Assert.True(SpinWait.SpinUntil(() => Recorded() > before + 1.5, 60000));
        Machine.Audio.Dispose();

        double Recorded()
        {
            recording.Refresh();
            // A sample is two floats, 8 bytes. FileInfo keeps the length it once read, so without
            // Refresh the waiting would not see the file grow.
            return recording.Length / 8.0 / Sound.Rate;
        }
    }

    [Fact]
    public void Music_goes_through_its_loop_point_sample_by_sample_and_an_effect_fits_on_top()
    {
        string file = Path.GetTempFileName();
        using (var child = Process.Start(new ProcessStartInfo(Environment.ProcessPath, ["-explicit", "only", "-method", $"*.{nameof(Play_over_the_loop_point)}", "-noColor"])
        {
            RedirectStandardOutput = true,
            Environment = { ["SDL_AUDIO_DRIVER"] = "disk", ["SDL_AUDIO_DISK_OUTPUT_FILE"] = file },
        }))
        {
            // Reading comes before waiting: a child that fills the pipe would otherwise block and
            // never exit.
            string output = child.StandardOutput.ReadToEnd();
            child.WaitForExit();
            Assert.True(child.ExitCode == 0, output);
        }
        var pairs = MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(file));
        double[] played = [.. File.ReadAllText(file + ".effect").Split(' ').Select(double.Parse)];
        File.Delete(file);
        File.Delete(file + ".effect");
        var heard = new Sound(pairs.Length / 2);
        for (int i = 0; i < heard.Length; i++)
            (heard.Left[i], heard.Right[i]) = (pairs[2 * i], pairs[2 * i + 1]);
        var music = Ogg.Read(Path.Combine(AppContext.BaseDirectory, "Data", MUSIC + ".ogg"));
        int start = FindStart(heard, music);

        // Without the music only the effect is left, from the moment it was played.
        var rest = new float[heard.Length - start];
        // The recording starts Sound.Rate samples before the end of the piece, and the remainder
        // wraps round: i = 0 is the start of the last second, i = Sound.Rate is sample 0. A gap or
        // slip at the loop point would leave a rest there, a second or more before the effect is
        // due, and fail the check below.
        for (int i = 0; i < rest.Length; i++)
            rest[i] = heard.Left[start + i] - music.Left[(music.Length - Sound.Rate + i) % music.Length];
        double effect = (start + Array.FindIndex(rest, sample => Math.Abs(sample) > 0.02)) / (double)Sound.Rate;
        Assert.InRange(effect, played[0], played[1] + 0.3);
        Assert.InRange(Measure.TruePeak(heard), -12, -1);
    }

    /// <summary>The sample at which the last second of the piece begins.</summary>
    static int FindStart(Sound heard, Sound music)
    {
        int first = Array.FindIndex(heard.Left, sample => Math.Abs(sample) > 0.001f);
        // Tries the 1000 places around the first audible sample and takes the one where 2000
        // samples differ least from the piece. Places before the start of the recording are left
        // out, as they would give a negative index.
        return Enumerable.Range(first - 500, 1000).Where(at => at >= 0).MinBy(at =>
        {
            double off = 0;
            for (int i = 5000; i < 7000; i++)
                off += Math.Abs(heard.Left[at + i] - music.Left[music.Length - Sound.Rate + i]);
            return off;
        });
    }

    [Fact]
    public void All_music_is_equally_loud_and_leaves_room_for_effects()
    {
        var pieces = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Data", "sound"), "sound_bgm*.ogg").AsParallel().Select(file =>
        {
            var piece = Ogg.Read(file);
            return (Name: Path.GetFileName(file), Loudness: Measure.Loudness(piece).Gated, Peak: Measure.TruePeak(piece));
        }).ToArray();

        // A piece added or removed needs a new number here; the count also shows that the search
        // found the files.
        Assert.Equal(7, pieces.Length);
        Assert.InRange(pieces.Max(p => p.Loudness) - pieces.Min(p => p.Loudness), 0, 1);
        Assert.All(pieces, p => Assert.True(p.Peak < -1, $"{p.Name}: {p.Peak}"));
    }
}
