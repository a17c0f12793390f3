using System.Reflection;

namespace vanto.nexa.util;

/// <summary>One job of a <see cref="ResourceLoader"/>: loads a pack into a field that is still empty, or calls a method.</summary>
public class LoadTask
{
    public enum States { None, Loading, Complete, Failure }

    public delegate void TaskMethod(string name);

    /// <summary>Owner of the field; null for a static one.</summary>
    public object Object;
    public string Name;
    public FieldInfo FieldInfo;

    /// <summary>The pack's record in the resource store; -1 when it is a folder.</summary>
    public int ResRecord = -1;
    public string ResDirectory;
    public TaskMethod Method;

    /// <summary>Loads the pack; null takes a new one.</summary>
    public ResourceManager Resource;
    public volatile States state_;
    public Exception error_;

    public LoadTask(FieldInfo field, int resRecord, object obj, ResourceManager res) => (FieldInfo, ResRecord, Object, Resource) = (field, resRecord, obj, res);
    public LoadTask(FieldInfo field, string resDirectory, object obj, ResourceManager res) => (FieldInfo, ResDirectory, Object, Resource) = (field, resDirectory, obj, res);
    public LoadTask(TaskMethod method, string name) => (Method, Name) = (method, name);

    public void Execute()
    {
        if (FieldInfo == null)
        {
            Method?.Invoke(Name);
            return;
        }
        if (FieldInfo.GetValue(Object) != null)
            return;
        var pack = Resource ?? new ResourceManager();
        if (ResRecord == -1)
            pack.Load(ResDirectory, 3);
        else
            pack.Load(RecordStore.ReadRecord(RecordStore.RESOURCE_STORE, ResRecord), 3);
        FieldInfo.SetValue(Object, pack);
    }
}
