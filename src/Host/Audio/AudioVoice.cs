namespace Larkmoor.Host;

/// <summary>
/// One playback channel. The game thread sets it, the audio thread reads from it; both hold the voice's lock for the
/// length of one small block at most.
/// </summary>
public sealed class AudioVoice : IDisposable
{
    const int Block = 512; // pairs of samples decoded at a time

    readonly Lock door = new();
    readonly Action<AudioVoice> catchUp;
    readonly float[] block = new float[Block * 2];
    ISampleSource? source;
    AudioClip? clip;
    float volume = 1, heard = 1, pitch = 1;
    bool loop, playing;
    long position;      // the next sample to be decoded
    int filled, next;   // floats in the block; the next one to be played
    double between;     // how far the playback stands between two samples
    (float Left, float Right) last, now;

    /// <param name="catchUp">Called before the state is read, where no loudspeaker drives the voice.</param>
    internal AudioVoice(Action<AudioVoice> catchUp) => this.catchUp = catchUp;

    public AudioClip? Clip
    {
        get => clip;
        set
        {
            lock (door)
            {
                playing = false;
                source?.Dispose();
                clip = value;
                source = value?.OpenSource();
                MoveTo(0);
            }
        }
    }

    /// <summary>0 to 1. A change is spread over the next block, so it doesn't click.</summary>
    public float Volume { get => volume; set => volume = Math.Clamp(value, 0, 1); }

    public float Pitch { get => pitch; set => pitch = Math.Clamp(value, 0.01f, 10); }

    public bool Loop { get => loop; set => loop = value; }

    public bool IsPlaying
    {
        get
        {
            catchUp(this);
            return playing;
        }
    }

    /// <summary>Position in seconds.</summary>
    public float Time
    {
        get
        {
            catchUp(this);
            lock (door)
                return (float)(position - (filled - next) / 2) / AudioClip.Rate;
        }
        set
        {
            catchUp(this);
            lock (door)
                MoveTo(clip == null || !(value > 0 && float.IsFinite(value)) ? 0 : Math.Clamp((long)(value * AudioClip.Rate), 0, clip.Length));
        }
    }

    public void Play()
    {
        catchUp(this);
        lock (door)
        {
            if (source == null)
                return;
            heard = volume;
            playing = true;
        }
    }

    public void Stop()
    {
        lock (door)
        {
            playing = false;
            MoveTo(0);
        }
    }

    internal bool IsDisposed { get; private set; }

    public void Dispose()
    {
        Clip = null;
        IsDisposed = true;
    }

    void MoveTo(long sample)
    {
        source?.Seek(sample);
        position = sample;
        filled = next = 0;
        between = 2; // both neighbours are read before the first sample sounds
        last = now = default;
    }

    /// <summary>Adds what this voice plays next to the two sides of the output.</summary>
    internal void Mix(Span<float> output)
    {
        lock (door)
        {
            if (!playing)
                return;
            float step = (volume - heard) / (output.Length / 2);
            for (int i = 0; i < output.Length; i += 2, between += pitch)
            {
                for (; between >= 1; between--)
                {
                    if (!Advance())
                        return;
                }
                heard += step;
                float part = (float)between;
                output[i] += heard * (last.Left + (now.Left - last.Left) * part);
                output[i + 1] += heard * (last.Right + (now.Right - last.Right) * part);
            }
            heard = volume;
        }
    }

    /// <summary>Moves on without decoding: a silent machine only needs to know where the clip stands.</summary>
    internal void Skip(double samples)
    {
        lock (door)
        {
            if (!playing || clip == null)
                return;
            long to = position + (long)(samples * pitch);
            if (to >= clip.Length && !loop)
            {
                playing = false;
                to = 0;
            }
            position = clip.Length > 0 ? to % clip.Length : 0;
        }
    }

    bool Advance()
    {
        if (next == filled && !Fill())
        {
            playing = false;
            MoveTo(0);
            return false;
        }
        last = now;
        now = (block[next], block[next + 1]);
        next += 2;
        return true;
    }

    bool Fill()
    {
        next = 0;
        filled = source!.Read(block);
        if (filled == 0 && loop)
        {
            source.Seek(position = 0);
            filled = source.Read(block);
        }
        position += filled / 2;
        return filled > 0;
    }
}
