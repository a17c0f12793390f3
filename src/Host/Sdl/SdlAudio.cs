/*
 * Plays the mixed sum of all voices through an SDL audio stream. Open starts the stream, and from
 * then on SDL calls Fill, which finds the object again through its GCHandle and has Put mix one
 * block after the other. The list of voices is shared between SDL's thread and the callers of
 * CreateVoice, so it is touched only under its lock. Dispose ends the stream before it frees the
 * handle.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Larkmoor.Host;

/// <summary>The real loudspeaker: SDL asks for samples on its own thread, and all decoding happens there.</summary>
public sealed unsafe class SdlAudio : IAudio
{
    /// <summary>
    /// The largest block that is mixed at once. One frame is a left and a right sample, so the
    /// output buffer has two floats for each.
    /// </summary>
    const int Frames = 1024;

    readonly List<AudioVoice> voices = [];
    readonly float[] output = new float[Frames * 2];
    /// <summary>
    /// Keeps this object alive while native code knows it, and gives SDL a plain number to hand
    /// back to Fill.
    /// </summary>
    readonly GCHandle self;
    SDL_AudioStream* stream;
    bool paused;

    SdlAudio() => self = GCHandle.Alloc(this);

    /// <summary>The loudspeaker, or a silent stand-in where the machine has none.</summary>
    public static IAudio Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return new SilentAudio();
        // The library would ask for half of that, and on a busy machine the music then has gaps.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8);
        var audio = new SdlAudio();
        // Has to match what Put writes: floats, left and right in turn.
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = AudioClip.Rate };
        audio.stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(audio.self));
        if (audio.stream == null)
        {
            audio.self.Free();
            return new SilentAudio();
        }
        // SDL opens such a stream paused, so without this call no sample would ever be asked for.
        SDL_ResumeAudioStreamDevice(audio.stream);
        return audio;
    }

    public AudioClip? Load(string path) => AudioFiles.Load(path);

    public AudioVoice CreateVoice()
    {
        var voice = new AudioVoice(static _ => { });
        lock (voices)
            voices.Add(voice);
        return voice;
    }

    public bool Paused
    {
        get => paused;
        set
        {
            if (paused == value)
                return;
            paused = value;
            if (value)
                SDL_PauseAudioStreamDevice(stream);
            else
                SDL_ResumeAudioStreamDevice(stream);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(IntPtr self, SDL_AudioStream* stream, int wanted, int total)
    {
        var audio = (SdlAudio)GCHandle.FromIntPtr(self).Target!;
        // The amount comes in bytes, and a frame takes 8. For 20000 bytes that is 2500 frames, put
        // as blocks of 1024, 1024 and 452.
        for (int left = wanted / (2 * sizeof(float)); left > 0; left -= Frames)
            audio.Put(stream, Math.Min(left, Frames));
    }

    void Put(SDL_AudioStream* stream, int frames)
    {
        var block = output.AsSpan(0, frames * 2);
        // The buffer is used again for each block and still holds the last one. With no voices,
        // silence goes out.
        block.Clear();
        lock (voices)
        {
            // From the end, so that removing a voice doesn't move those still to be visited.
            for (int i = voices.Count - 1; i >= 0; i--)
            {
                if (voices[i].IsDisposed)
                    voices.RemoveAt(i);
                else
                    voices[i].Mix(block);
            }
        }
        for (int i = 0; i < block.Length; i++)
            block[i] = Soften(block[i]);
        fixed (float* samples = block)
            SDL_PutAudioStreamData(stream, (IntPtr)samples, block.Length * sizeof(float));
    }

    /// <summary>Leaves ordinary levels alone and bends the rare sum of several loud clips under full scale.</summary>
    static float Soften(float x)
    {
        // What is over the knee goes through tanh, which starts with a slope of 1, so the curve
        // has no kink, and levels off at 0.97. An input of 1 is 0.2 over and comes out at about
        // 0.94; -1 gives the same with a minus.
        const float knee = 0.8f;
        float over = MathF.Abs(x) - knee;
        return over <= 0 ? x : MathF.CopySign(knee + (0.97f - knee) * MathF.Tanh(over / (0.97f - knee)), x);
    }

    public void Dispose()
    {
        if (stream == null)
            return;
        // This also closes the device, so Fill no longer runs when the handle it needs is freed.
        SDL_DestroyAudioStream(stream);
        stream = null;
        self.Free();
    }
}
