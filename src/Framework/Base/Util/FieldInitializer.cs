using System.Reflection;

namespace vanto.nexa.util;

/// <summary>
/// Remembers fields and later puts back those that changed. Knows simple values, texts and arrays of them; of all other
/// types it only restores that they were empty.
/// </summary>
public static class FieldInitializer
{
    /// <summary>A field as it was. Arrays are copies.</summary>
    public sealed record Data(string name, Type type, object value);

    static readonly Dictionary<Type, Data[]> staticFields = [];
    static readonly Dictionary<object, Data[]> instanceFields = new(ReferenceEqualityComparer.Instance);
    static bool backupAssembly;

    static Type[] GameTypes =>
        Array.FindAll(IApplication.GetEntryAssembly().GetTypes(), type => !type.ContainsGenericParameters);

    /// <summary>The first call remembers, every later one restores.</summary>
    public static void Execute(Type type)
    {
        if (IsBackupFields(type))
            RestoreFields(type);
        else
            BackupFields(type);
    }

    public static bool IsBackupFields(Type type) => staticFields.ContainsKey(type);
    public static void BackupFields(Type type) => staticFields[type] = Backup(GetFields(type), null);

    public static void RestoreFields(Type type)
    {
        if (staticFields.TryGetValue(type, out var data))
            Restore(type, GetFields(type), null, data);
    }

    public static void Execute(object obj)
    {
        if (IsBackupFields(obj))
            RestoreFields(obj);
        else
            BackupFields(obj);
    }

    public static bool IsBackupFields(object obj) => obj != null && instanceFields.ContainsKey(obj);

    /// <summary>Keeps the object alive as long as the program runs.</summary>
    public static void BackupFields(object obj)
    {
        if (obj != null)
            instanceFields[obj] = Backup(GetFields(obj), obj);
    }

    public static void RestoreFields(object obj)
    {
        if (obj != null && instanceFields.TryGetValue(obj, out var data))
            Restore(obj.GetType(), GetFields(obj), obj, data);
    }

    public static void ExecuteAll()
    {
        if (IsBackupAllFields())
            RestoreAllFields();
        else
            BackupAllFields();
    }

    public static bool IsBackupAllFields() => backupAssembly;

    public static void BackupAllFields()
    {
        Array.ForEach(GameTypes, BackupFields);
        backupAssembly = true;
    }

    public static void RestoreAllFields() => Array.ForEach(GameTypes, RestoreFields);

    static FieldInfo[] GetFields(Type type) =>
        GetChangeable(type, BindingFlags.Static | BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic);

    static FieldInfo[] GetFields(object obj) =>
        GetChangeable(obj.GetType(), BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);

    static FieldInfo[] GetChangeable(Type type, BindingFlags flags) =>
        Array.FindAll(type.GetFields(flags), field => !field.IsInitOnly && !field.IsLiteral);

    static Data[] Backup(FieldInfo[] fields, object obj) =>
    [
        .. from field in fields
           let value = field.GetValue(obj)
           where value == null || IsSupported(field.FieldType)
           select new Data(field.Name, field.FieldType, Copy(value)),
    ];

    static bool IsSupported(Type type)
    {
        if (type.IsSZArray)
            type = type.GetElementType()!;
        return !type.IsEnum && Type.GetTypeCode(type) is TypeCode.Boolean or TypeCode.String or (>= TypeCode.SByte and <= TypeCode.Double);
    }

    static object Copy(object value) => value is Array array ? array.Clone() : value;

    static void Restore(Type owner, FieldInfo[] fields, object obj, Data[] data)
    {
        var report = new List<string>();
        foreach (var field in fields)
        {
            var before = Array.Find(data, entry => entry.name == field.Name);
            var now = field.GetValue(obj);
            if (before == null || IsSame(now, before.value))
                continue;
            report.Add(Describe(before, now));
            if (before.value == null && now is ResourceManager resources)
                resources.Dispose();
            field.SetValue(obj, Copy(before.value));
        }
        if (report.Count > 0)
            Log.Info($"[RESTORE FIELDS]  {owner.Name} ({report.Count})\n{string.Join('\n', report)}", null);
    }

    static bool IsSame(object a, object b)
    {
        if (a is not Array x || b is not Array y)
            return Equals(a, b) && a is not (float.NaN or double.NaN);
        if (x.Length != y.Length)
            return false;
        for (var i = 0; i < x.Length; i++)
        {
            if (!IsSame(x.GetValue(i), y.GetValue(i)))
                return false;
        }
        return true;
    }

    static string Describe(Data before, object now)
    {
        var type = StringUtil.FormatString(before.type.Name, 15, ' ', true);
        var name = StringUtil.FormatString(before.name, 20, ' ', true);
        var value = JString.ValueOf(before.value);
        return $"{type} : {name} ( {(before.type.IsArray ? value : JString.ValueOf(now) + " ⇒ " + value)} )";
    }
}
