/*
 * Moves a voice by the clock instead of by decoding: the voice calls CatchUp before its state is
 * read or playback starts, and the milliseconds since the last call go to Skip as samples.
 */
namespace Larkmoor.Host;

/// <summary>A machine without a loudspeaker. Clips run by the clock, so a jingle still ends and the music comes back.</summary>
public sealed class SilentAudio : IAudio
{
    readonly Dictionary<AudioVoice, long> seen = [];

    public bool Paused { get; set; }

    public AudioClip? Load(string path) => AudioFiles.Load(path);

    public AudioVoice CreateVoice()
    {
        var voice = new AudioVoice(CatchUp);
        lock (seen)
            seen[voice] = Machine.Clock.UtcMillis;
        return voice;
    }

    void CatchUp(AudioVoice voice)
    {
        long now = Machine.Clock.UtcMillis, passed;
        lock (seen)
        {
            passed = now - seen[voice];
            // Stored even when nothing is skipped below, so time noticed during a pause isn't made
            // up by a later call.
            seen[voice] = now;
        }
        if (passed > 0 && !Paused)
            voice.Skip(passed * (AudioClip.Rate / 1000.0));
    }

    public void Dispose() { }
}

static class AudioFiles
{
    public static AudioClip? Load(string path)
    {
        string file = Path.Combine(Machine.ContentFolder, path + ".ogg");
        return File.Exists(file) ? new AudioClip(path, () => File.ReadAllBytes(file)) : null;
    }
}
