using System.Reflection;

namespace vanto.nexa.ui;

// Every start of a game begins with the same static values: they are kept at its first start and put back at the next.
partial class ApplicationManager
{
    const BindingFlags StaticFields = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.FlattenHierarchy;

    /// <summary>By module, then simple class name, then field. Classes of one simple name share an entry.</summary>
    static readonly Dictionary<string, Dictionary<string, Dictionary<string, object>>> assemblyTable_ = [];

    /// <summary>Puts the running module's first values back, or remembers them when this is its first start.</summary>
    internal static void PrepareStaticFields()
    {
        var module = current?.Assembly;
        if (CheckBackupedStaticFields(module))
            RestoreStaticFields(module);
        else
            BackupStaticFields(module);
    }

    static Assembly ModuleOrRoot(Assembly module) => module ?? IApplication.GetEntryAssembly();

    public static bool CheckBackupedStaticFields(Assembly module) => assemblyTable_.ContainsKey(ModuleOrRoot(module).FullName);

    public static void BackupStaticFields(Assembly module)
    {
        module = ModuleOrRoot(module);
        var types = assemblyTable_[module.FullName] = [];
        foreach (var type in module.GetTypes())
        {
            var fields = new Dictionary<string, object>();
            foreach (var field in MutableFields(type))
                Try(field, () => fields[field.Name] = CopyValue(field.GetValue(null)));
            types[type.Name] = fields;
        }
    }

    public static void RestoreStaticFields(Assembly module)
    {
        module = ModuleOrRoot(module);
        if (!assemblyTable_.TryGetValue(module.FullName, out var types))
            return;
        foreach (var type in module.GetTypes())
        {
            if (!types.TryGetValue(type.Name, out var fields))
                continue;
            foreach (var field in MutableFields(type))
            {
                if (fields.TryGetValue(field.Name, out var value))
                    Try(field, () => field.SetValue(null, CopyValue(value)));
            }
        }
    }

    static IEnumerable<FieldInfo> MutableFields(Type type) =>
        type.ContainsGenericParameters ? [] : type.GetFields(StaticFields).Where(f => !f.IsLiteral && !f.IsInitOnly
            && !typeof(java.native.JavaClassRef).IsAssignableFrom(f.FieldType)
            && !typeof(java.native.JavaObjectRef).IsAssignableFrom(f.FieldType));

    /// <summary>One field that can't be read or written must not spoil the others.</summary>
    static void Try(FieldInfo field, Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            Log.Info(field.DeclaringType + "." + field.Name, e);
        }
    }

    /// <summary>Copies arrays at every level. Objects in them are shared.</summary>
    public static object CopyValue(object value)
    {
        if (value is not Array array)
            return value;
        var copy = (Array)array.Clone();
        if (array.Rank == 1 && array.GetType().GetElementType() is { IsValueType: false })
        {
            for (var i = 0; i < array.Length; i++)
                copy.SetValue(CopyValue(array.GetValue(i)), i);
        }
        return copy;
    }
}
