/*
 * Checks that a looping voice crosses its seam without a step, and that a voice of SilentAudio
 * ends by the clock alone. Both tests turn a sine from Hum into Ogg bytes with Encode and hand
 * them to an AudioClip through a callback. The first pulls the samples out itself with Mix; the
 * second puts a HandClock into Machine.Clock and restores the old clock afterwards.
 */
using Larkmoor.Music;

namespace Larkmoor.Tests;

public class AudioVoiceTest
{
    internal static byte[] Encode(Larkmoor.Music.Sound sound, bool loop)
    {
        string file = Path.GetTempFileName();
        Ogg.Write(file, sound, "test", loop);
        byte[] bytes = File.ReadAllBytes(file);
        File.Delete(file);
        return bytes;
    }

    /// <summary>A sine whose whole turns fill the clip, so that its end meets its start.</summary>
    internal static Larkmoor.Music.Sound Hum(double seconds)
    {
        var sound = new Larkmoor.Music.Sound((int)(seconds * AudioClip.Rate));
        // The sine makes 200 * seconds turns, 100 for 0.5 s and 1800 for 9 s. That product must be
        // whole, or the clip itself has a step at its seam.
        for (int i = 0; i < sound.Length; i++)
            sound.Left[i] = sound.Right[i] = 0.5f * (float)Math.Sin(2 * Math.PI * 200 * seconds * i / sound.Length);
        return sound;
    }

    [Theory]
    [InlineData(0.5)]   // decoded once
    [InlineData(9.0)]   // decoded while it plays
    public void A_loop_goes_on_without_a_gap(double seconds)
    {
        using var voice = new AudioVoice(_ => { }) { Clip = new AudioClip("hum", () => Encode(Hum(seconds), true)), Loop = true };
        voice.Play();
        // Left and right alternate, hence two floats per sample. The 40,000 extra floats reach
        // 20,000 samples past the end, so the seam lies inside what is heard.
        var heard = new float[(int)(seconds * AudioClip.Rate) * 2 + 40_000];
        for (int at = 0; at < heard.Length; at += 2000)
            voice.Mix(heard.AsSpan(at, Math.Min(2000, heard.Length - at)));

        float worst = 0;
        // Two floats back is the same channel's previous sample. The lower bound below makes
        // silence fail too.
        for (int i = 2000; i < heard.Length; i += 2)
            worst = Math.Max(worst, Math.Abs(heard[i] - heard[i - 2]));
        // The steepest step of the sine is 0.0143; the encoder adds a little, a gap would add ten times as much.
        Assert.InRange(worst, 0.013f, 0.03f);
        Assert.True(voice.IsPlaying);
    }

    [Fact]
    public void Without_a_loudspeaker_a_clip_still_ends_after_its_own_length()
    {
        var clock = new HandClock();
        var before = Machine.Clock;
        Machine.Clock = clock;
        try
        {
            var voice = new SilentAudio().CreateVoice();
            voice.Clip = new AudioClip("hum", () => Encode(Hum(0.5), false));
            voice.Play();
            // The clip lasts 500 ms: at 400 it still plays, at 550 it has ended, though nobody
            // called Mix.
            clock.Advance(400);
            Assert.True(voice.IsPlaying);
            Assert.Equal(0.4f, voice.Time, 0.001f);
            clock.Advance(150);
            Assert.False(voice.IsPlaying);
        }
        finally
        {
            Machine.Clock = before;
        }
    }
}
