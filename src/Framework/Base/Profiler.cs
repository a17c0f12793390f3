using System.Diagnostics;

namespace vanto.nexa.util;

/// <summary>
/// Measures how long the named parts of a frame take. Samples nest in the order in which they are opened. UI thread only.
/// </summary>
public static partial class Profiler
{
    public enum Modes
    {
        /// <summary>The time of a sample includes the samples inside it.</summary>
        Normal,
        /// <summary>It doesn't.</summary>
        Unit,
        /// <summary>As <see cref="Unit"/>, and samples of one name count as one, wherever they are opened.</summary>
        Flat,
    }

    /// <summary>Ends its sample when it is disposed.</summary>
    public struct Controller : IDisposable
    {
        public bool Enabled { get; internal set; }

        public void Dispose()
        {
            if (Enabled)
                EndSample();
            Enabled = false;
        }
    }

    public sealed class Record(string name, int rank)
    {
        internal readonly string name_ = name;
        internal readonly Stopwatch timer_ = new();
        internal int call_;
        internal readonly OrderedDictionary<string, Record> childs_ = [];
        internal readonly int rank_ = rank;
        /// <summary>Ticks of this frame that the profiler itself took.</summary>
        internal long subTicks_;
        internal long secondTicks_;
        internal int secondCount_;

        /// <summary>Milliseconds per frame.</summary>
        public double Time { get; internal set; }
        /// <summary>Calls per frame.</summary>
        public int Count { get; internal set; }
    }

    static readonly OrderedDictionary<string, Record> records_ = [];
    static readonly List<Record> stacks_ = [];
    /// <summary>Runs while the profiler itself works in <see cref="Modes.Normal"/>.</summary>
    static readonly Stopwatch stopwatch_ = new();
    static bool visible_;
    static bool enabled_;
    static Modes mode_;
    static bool readySample_;

    /// <summary>
    /// The last full second, one row per sample: indent, name with calls, milliseconds with unit, bare name, bare
    /// milliseconds.
    /// </summary>
    public static string[][] Logs { get; private set; } = [];

    public static bool Visible
    {
        get => visible_;
        set
        {
            visible_ = value;
            if (value)
                Reset();
        }
    }

    public static bool Enabled
    {
        get => enabled_;
        set
        {
            enabled_ = value;
            if (value)
                Reset();
        }
    }

    public static Modes Mode
    {
        get => mode_;
        set
        {
            mode_ = value;
            Reset();
        }
    }

    public static void Reset()
    {
        FrameUpdate();
        records_.Clear();
        Logs = [];
    }

    /// <summary>Hidden, then measuring and stopped in each mode, then hidden again.</summary>
    public static void ChangePattern()
    {
        if (!visible_)
        {
            Visible = true;
            Enabled = true;
            Mode = Modes.Normal;
        }
        else if (enabled_)
        {
            Enabled = false;
        }
        else if (mode_ == Modes.Flat)
        {
            Mode = Modes.Normal;
            Visible = false;
        }
        else
        {
            Mode++;
            Enabled = true;
        }
    }

    /// <summary>Starts to count the profiler's own time, for a caller that still has to build the name of its sample.</summary>
    public static void ReadySample()
    {
        if (!enabled_)
            return;
        if (mode_ == Modes.Normal)
            stopwatch_.Start();
        else if (stacks_.Count > 0)
            stacks_[^1].timer_.Stop();
        readySample_ = true;
    }

    public static Controller BeginSample(string name)
    {
        if (!enabled_)
            return default;
        if (!readySample_)
            ReadySample();
        readySample_ = false;

        var parent = mode_ == Modes.Flat || stacks_.Count == 0 ? null : stacks_[^1];
        var table = parent?.childs_ ?? records_;
        if (!table.TryGetValue(name, out var record))
            table.Add(name, record = new Record(name, parent == null ? 0 : parent.rank_ + 1));

        if (mode_ == Modes.Normal)
            ChargeOwnTime();
        record.timer_.Start();
        record.call_++;
        stacks_.Add(record);
        return new Controller { Enabled = true };
    }

    public static void EndSample()
    {
        if (!enabled_ || stacks_.Count == 0)
            return;
        if (mode_ == Modes.Normal)
            stopwatch_.Start();
        var record = stacks_[^1];
        record.timer_.Stop();
        if (mode_ == Modes.Normal)
            ChargeOwnTime();
        stacks_.RemoveAt(stacks_.Count - 1);
        if (mode_ != Modes.Normal && stacks_.Count > 0)
            stacks_[^1].timer_.Start();
    }

    /// <summary>Takes the profiler's own time off every open sample.</summary>
    static void ChargeOwnTime()
    {
        stopwatch_.Stop();
        foreach (var open in stacks_)
            open.subTicks_ += stopwatch_.ElapsedTicks;
        stopwatch_.Reset();
    }

    /// <summary>Closes the frame. A sample that is still open is dropped.</summary>
    public static void FrameUpdate()
    {
        if (!enabled_)
            return;
        CloseFrame(records_);
        stacks_.Clear();
    }

    static void CloseFrame(OrderedDictionary<string, Record> records)
    {
        foreach (var (_, record) in records)
        {
            record.secondTicks_ += record.timer_.ElapsedTicks - record.subTicks_;
            record.subTicks_ = 0;
            record.secondCount_++;
            record.timer_.Reset();
            CloseFrame(record.childs_);
        }
    }

    /// <summary>Turns the past second into <see cref="Logs"/>.</summary>
    public static void SecondUpdate()
    {
        if (!enabled_)
            return;
        var rows = new List<string[]>();
        CloseSecond(records_, rows);
        Logs = [.. rows];
    }

    static void CloseSecond(OrderedDictionary<string, Record> records, List<string[]> rows)
    {
        foreach (var (_, record) in records)
        {
            var frames = record.secondCount_;
            if (record.call_ > 0)
            {
                var ticks = record.secondTicks_ + record.timer_.ElapsedTicks;
                record.Time = frames < 1 ? 0 : (double)(ticks / frames) / Stopwatch.Frequency * 1000;
                record.Count = frames < 1 ? 0 : record.call_ / frames;
                var isNoteworthy = record.Time >= 0.01 && (record.Count >= 1 || record.Time >= 1);
                if (isNoteworthy)
                    rows.Add(GetRow(record));
            }
            // Also without a call: the next second must not be spread over the frames of this one.
            record.secondTicks_ = record.secondCount_ = record.call_ = 0;
            CloseSecond(record.childs_, rows);
        }
    }

    static string[] GetRow(Record record)
    {
        var indent = new string('\u3000', record.rank_);
        var time = record.Time.ToString(3, 2);
        return [indent, $"{indent}{record.name_} ({record.Count})", time + " ms ", record.name_, time];
    }

    /// <summary>Milliseconds per frame of all samples of this name.</summary>
    public static double GetSampleTime(string name)
    {
        var sum = 0d;
        foreach (var row in Logs)
        {
            if (row[3] == name)
                sum += JDouble.ParseDouble(row[4]);
        }
        return sum;
    }
}
