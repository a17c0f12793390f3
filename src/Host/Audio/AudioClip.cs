using System.Buffers.Binary;
using NVorbis;

namespace Larkmoor.Host;

/// <summary>
/// An encoded sound. Nothing of it is read before it plays. A short effect is then decoded once, in the background, for the
/// next time; music is decoded while it plays.
/// </summary>
/// <param name="read">Gives the encoded sound.</param>
public sealed class AudioClip(string name, Func<byte[]> read) : IDisposable
{
    public const int Rate = 44100;

    /// <summary>Longer clips stay encoded: a minute of music takes 1 MB instead of 20.</summary>
    const double WholeSeconds = 8;

    byte[] Encoded => field ??= read();
    Task<float[]>? whole;

    public string Name => name;

    /// <summary>In samples of one side. The head of the file's last page tells it, which spares a reader.</summary>
    public long Length
    {
        get
        {
            const int PlaceInHead = 6;
            if (field == 0)
                field = BinaryPrimitives.ReadInt64LittleEndian(Encoded.AsSpan(Encoded.AsSpan().LastIndexOf("OggS"u8) + PlaceInHead));
            return field;
        }
    }

    public double Seconds => (double)Length / Rate;

    public bool IsDisposed { get; private set; }

    VorbisReader OpenReader()
    {
        var reader = new VorbisReader(new MemoryStream(Encoded, writable: false), closeOnDispose: true);
        if (reader.SampleRate == Rate && reader.Channels == 2)
            return reader;
        reader.Dispose();
        throw new InvalidDataException($"sound {Name}: needs two sides at {Rate} Hz");
    }

    float[] DecodeWhole()
    {
        var samples = new float[Length * 2];
        using var decoder = new Decoder(this);
        decoder.Read(samples);
        return samples;
    }

    internal ISampleSource OpenSource()
    {
        if (whole is { IsCompletedSuccessfully: true })
            return new Samples(whole.Result);
        if (Seconds <= WholeSeconds)
            whole ??= Task.Run(DecodeWhole);
        return new Decoder(this);
    }

    public void Dispose() => IsDisposed = true;

    sealed class Samples(float[] samples) : ISampleSource
    {
        int at;

        public int Read(Span<float> pairs)
        {
            int count = Math.Min(pairs.Length, samples.Length - at);
            samples.AsSpan(at, count).CopyTo(pairs);
            at += count;
            return count;
        }

        public void Seek(long sample) => at = (int)Math.Clamp(sample * 2, 0, samples.Length);

        public void Dispose() { }
    }

    sealed class Decoder(AudioClip clip) : ISampleSource
    {
        /// <summary>Opened beside the game: its head takes as long to read as a picture to draw.</summary>
        Task<VorbisReader> opening = Task.Run(clip.OpenReader);
        long at;

        public int Read(Span<float> pairs)
        {
            VorbisReader reader;
            try
            {
                reader = opening.GetAwaiter().GetResult();
            }
            catch (Exception e)
            {
                // Nobody could catch it on the thread of the loudspeaker.
                Console.Error.WriteLine($"Sound {clip.Name}: {e.Message}");
                return 0;
            }
            // The last packet may hold more samples than belong to the piece: a loop would stumble over them.
            int wanted = (int)Math.Min(pairs.Length, (clip.Length - at) * 2), done = 0;
            while (done < wanted)
            {
                int count = reader.ReadSamples(pairs[done..wanted]);
                if (count == 0)
                {
                    pairs[done..wanted].Clear();
                    done = wanted;
                }
                done += count;
            }
            at += done / 2;
            return done;
        }

        public void Seek(long sample)
        {
            if (sample == at)
                return;
            // Starting again with a new reader gives the very first samples; seeking to 0 does not always.
            if (sample == 0)
            {
                Dispose();
                opening = Task.Run(clip.OpenReader);
            }
            else
            {
                opening.GetAwaiter().GetResult().SeekTo(sample);
            }
            at = sample;
        }

        public void Dispose() => opening.ContinueWith(static opened => opened.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
    }
}

/// <summary>Samples of both sides in turn, from a place that can be set.</summary>
interface ISampleSource : IDisposable
{
    /// <returns>How many floats were written; fewer than asked for at the end of the clip.</returns>
    int Read(Span<float> pairs);

    void Seek(long sample);
}
