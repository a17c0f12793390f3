/*
 * Takes the place of the Java bridge by setting JavaClassRef.Opener, so that VantoPlugin talks to
 * objects that only write down their calls. Answers are looked up by bare method or field name,
 * whatever the class, and a method without one returns null. The platform type and the opener are
 * static, so a Phone must be disposed of before other tests run.
 */
using java.native;
using vanto.nexa.native;

namespace Larkmoor.Tests.Framework.Platform;

/// <summary>A phone's Java runtime that notes each call and gives the answers that the test has set.</summary>
sealed class Phone : IDisposable
{
    sealed class Class(Phone phone, string name) : JavaClassRef
    {
        public override JavaObjectRef New(params object[] args) => phone.Note(name, args, new Object(phone));
        public override object CallStatic(string methodName, object[] args) => phone.Note(methodName, args, phone.Answers.GetValueOrDefault(methodName));
        /// <summary>
        /// Reading a field is not noted, and one without an answer yields an object rather than
        /// null.
        /// </summary>
        public override object GetStatic(string fieldName) => phone.Answers.GetValueOrDefault(fieldName) ?? new Object(phone);
        public override void SetStatic(string fieldName, object value) { }
    }

    sealed class Object(Phone phone) : JavaObjectRef
    {
        public override object? Call(string methodName, object[] args) => phone.Note(methodName, args, phone.Answers.GetValueOrDefault(methodName));
        public override object? Get(string fieldName) => null;
        public override void Dispose() { }
        public override string ToString() => "object";
    }

    /// <summary>
    /// Read before the constructor body changes the platform, so Dispose can put it back.
    /// </summary>
    readonly int type = Config.APPLI_TYPE;

    public readonly List<string> Calls = [];
    public readonly Dictionary<string, object> Answers = new() { ["getNotificationFilter"] = 0, ["getID"] = "UTC", ["getRawOffset"] = 0 };

    public Phone()
    {
        // These must be in place before Init, which already makes calls; those are then cleared,
        // so a test sees only its own.
        Answers["getDefault"] = Answers["getTimeZone"] = NewObject();
        Config.APPLI_TYPE = Config.APPLITYPE_ANDROID;
        JavaClassRef.Opener = name => new Class(this, name);
        VantoPlugin.Init(0, false);
        Calls.Clear();
    }

    public object NewObject() => new Object(this);

    T Note<T>(string method, object[] args, T answer)
    {
        // A call reads like "setType(image/png)", with arguments parted by semicolons and null
        // written out.
        Calls.Add(method + "(" + string.Join("; ", args.Select(arg => arg ?? "null")) + ")");
        return answer;
    }

    public void Dispose()
    {
        Config.APPLI_TYPE = type;
        JavaClassRef.Opener = null;
        VantoPlugin.Init(0, false);
    }
}
