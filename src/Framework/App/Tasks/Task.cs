namespace vanto.nexa.task;

/// <summary>
/// One step of a script that runs for some frames. What it does is up to the controller's method, which knows it by its id;
/// the task itself only carries parameters, its place in the chain and the chains that run before it ends.
/// </summary>
public class Task : ISerializable
{
    /// <summary>Where and how a task shows something.</summary>
    public class PaintInfo : ISerializable
    {
        public delegate void RenderMethod(Graphics g, float x, float y, float h, int sebId, int frame);

        public PointF Pos { get; set; }
        // -1: none.
        public int Seb { get; set; } = -1;
        public int Frame { get; set; } = -1;
        public int Dir { get; set; } = -1;
        public int State { get; set; } = -1;
        public int[] Args { get; set; }
        /// <summary>Each step begins with nothing to show.</summary>
        public bool AutoReset { get; set; }
        public RenderMethod Render { get; set; }

        public PaintInfo(bool autoReset) => AutoReset = autoReset;

        public void Reset()
        {
            Pos = default;
            Seb = Frame = Dir = State = -1;
        }

        public void SetSeb(int seb, int frame) => (Seb, Frame) = (seb, frame);

        public PaintInfo SetArgs(int[] args)
        {
            Args = args;
            return this;
        }

        public PaintInfo SetRender(RenderMethod render)
        {
            Render = render;
            return this;
        }

        public void Serialize(OutputStream os)
        {
            StreamUtil.WritePointF(os, Pos);
            StreamUtil.WriteInt(os, Seb);
            StreamUtil.WriteInt(os, Frame);
            StreamUtil.WriteInt(os, Dir);
            StreamUtil.WriteInt(os, State);
            StreamUtil.WriteArray(os, Args, sizeof(int));
            StreamUtil.WriteBoolean(os, AutoReset);
        }

        public void Deserialize(InputStream stream)
        {
            Pos = StreamUtil.ReadPointF(stream);
            Seb = StreamUtil.ReadInt(stream);
            Frame = StreamUtil.ReadInt(stream);
            Dir = StreamUtil.ReadInt(stream);
            State = StreamUtil.ReadInt(stream);
            Args = StreamUtil.ReadArray<int[]>(stream, sizeof(int));
            AutoReset = StreamUtil.ReadBoolean(stream);
        }
    }

    /// <summary>Kinds of <see cref="Opt"/> that were written in this run. Data may name no other type.</summary>
    static readonly Dictionary<string, Type> optionTypes_ = [];

    /// <summary>Empty: the task has ended.</summary>
    public Id Id { get; set; } = Id.Empty;
    /// <summary>-1 before the first step.</summary>
    public int Frame { get; set; } = -1;
    /// <summary>Steps so far, -1 before the first.</summary>
    public int Count { get; set; } = -1;

    // Parameters.
    public int[] I { get; set; }
    public long[] L { get; set; }
    public float[] F { get; set; }
    public string[] S { get; set; }
    public object Opt { get; set; }

    /// <summary>Follows in the same chain.</summary>
    public Task Next { get; set; }
    /// <summary>The heads of chains that run side by side, before this task.</summary>
    public List<Task> Childs { get; private set; } = [];
    public PaintInfo Paint { get; set; }
    public TaskFrameChecker FrameChecker { get; } = new();

    public Task() { }
    public Task(Id id, int[] param) => (Id, I) = (id, param);

    public Task(Id id, int[] ints, long[] longs, float[] floats, string[] strs, object option) : this(id, ints) =>
        (L, F, S, Opt) = (longs, floats, strs, option);

    public int this[int index]
    {
        get => I[index];
        set => I[index] = value;
    }

    public int Length => I.Length;

    /// <summary>Nothing is left to do.</summary>
    internal bool IsFinished => Id == -1 && Childs.Count == 0;

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteObject(os, Id);
        StreamUtil.WriteInt(os, Frame);
        StreamUtil.WriteInt(os, Count);
        StreamUtil.WriteArray(os, I, sizeof(int));
        StreamUtil.WriteArray(os, L, sizeof(int));
        StreamUtil.WriteArray(os, F, sizeof(int));
        StreamUtil.WriteArray(os, S, sizeof(int));
        WriteOption(os);
        StreamUtil.WriteObject(os, Next);
        StreamUtil.WriteInt(os, Childs.Count);
        foreach (var child in Childs)
            child.Serialize(os);
        StreamUtil.WriteObject(os, Paint);
    }

    public void Deserialize(InputStream stream)
    {
        Id = StreamUtil.ReadObject<Id>(stream);
        Frame = StreamUtil.ReadInt(stream);
        Count = StreamUtil.ReadInt(stream);
        I = StreamUtil.ReadArray<int[]>(stream, sizeof(int));
        L = StreamUtil.ReadArray<long[]>(stream, sizeof(int));
        F = StreamUtil.ReadArray<float[]>(stream, sizeof(int));
        S = StreamUtil.ReadArray<string[]>(stream, sizeof(int));
        Opt = ReadOption(stream);
        Next = StreamUtil.ReadObject<Task>(stream);
        Childs = [];
        for (var count = StreamUtil.ReadInt(stream); count > 0; count--)
        {
            var child = new Task();
            child.Deserialize(stream);
            Childs.Add(child);
        }
        Paint = (PaintInfo)StreamUtil.ReadObject(stream, new PaintInfo(true));
    }

    void WriteOption(OutputStream os)
    {
        StreamUtil.WriteBoolean(os, Opt is ISerializable);
        if (Opt is not ISerializable option)
            return;
        var type = option.GetType();
        optionTypes_[type.FullName] = type;
        StreamUtil.WriteInt(os, TextTable.Regist(type.FullName));
        StreamUtil.WriteObject(os, option);
    }

    static object ReadOption(InputStream stream)
    {
        if (!StreamUtil.ReadBoolean(stream))
            return null;
        var name = TextTable.Get(StreamUtil.ReadInt(stream)) ?? "";
        return optionTypes_.TryGetValue(name, out var type)
            ? StreamUtil.ReadObject(stream, type)
            : throw new IllegalFileException($"A task's option is of an unknown kind: \"{name}\".");
    }

    public override string ToString() => $"[{Id},Frame={Frame}] ";
}
