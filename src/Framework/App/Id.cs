using System.Diagnostics;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace vanto.nexa.ui;

/// <summary>A number that knows which class declared it, and under which name.</summary>
public sealed class Id : ISerializable
{
    static readonly HashSet<string> cache_ = [];

    public static readonly Id Empty = new(-1, null);

    public int Value { get; private set; }
    /// <summary>Full name of the declaring class, "" without one.</summary>
    public string Type { get; private set; }
    /// <summary>Class and value as one text; equal keys are the same object.</summary>
    public string Key { get; private set; }

    string name_;
    Type type_;

    public Id() => Init(-1, null);

    /// <summary>Declared by the class whose code calls this.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public Id(int id) => Init(id, new StackFrame(1, false).GetMethod()?.DeclaringType);

    public Id(int id, Type declaringClass) => Init(id, declaringClass);

    public void Init(int id, Type declaringClass)
    {
        type_ = declaringClass;
        Value = id;
        Type = declaringClass?.FullName ?? "";
        Key = Regist(id == -1 ? "" : declaringClass == null ? id.ToString() : Type + "." + id);
    }

    /// <summary>The one string object that stands for this text.</summary>
    public static string Regist(string s)
    {
        if (s == null)
            return null;
        lock (cache_)
        {
            if (cache_.TryGetValue(s, out var known))
                return known;
            cache_.Add(s);
            return s;
        }
    }

    /// <summary>The static field that holds this id.</summary>
    public string Name => name_ ??= type_?
        .GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        .LastOrDefault(f => f.FieldType == typeof(Id) && ReferenceEquals(f.GetValue(null), this))?.Name ?? "Unknown";

    public void Serialize(OutputStream stream)
    {
        StreamUtil.WriteString(stream, Name);
        StreamUtil.WriteString(stream, Type);
        StreamUtil.WriteString(stream, Key);
        StreamUtil.WriteInt(stream, Value);
    }

    /// <summary>The name stays the one that was read: the declaring class is not looked up again.</summary>
    public void Deserialize(InputStream stream)
    {
        type_ = null;
        name_ = Regist(StreamUtil.ReadString(stream));
        Type = Regist(StreamUtil.ReadString(stream));
        Key = Regist(StreamUtil.ReadString(stream));
        Value = StreamUtil.ReadInt(stream);
    }

    public override string ToString() =>
        (Type.Contains('.') ? Type[(Type.LastIndexOf('.') + 1)..] + "." : "") + Name + "(" + Value + ")";

    public override bool Equals(object other) => other switch
    {
        int number => number == Value,
        Id id => id.Value == Value,
        _ => false,
    };

    public override int GetHashCode() => Value;

    public static bool operator ==(Id a, Id b) => a is null ? b is null : b is not null && a.Value == b.Value;
    public static bool operator !=(Id a, Id b) => !(a == b);
    public static bool operator ==(Id a, int b) => a is not null && a.Value == b;
    public static bool operator !=(Id a, int b) => !(a == b);
    public static implicit operator int(Id id) => id.Value;
}
