using System.Reflection;
using System.Text.RegularExpressions;

namespace vanto.nexa.util;

/// <summary>
/// Finds types and members by name. A type name may start with its module, "[Module] a.b.Type"; without that the text
/// before the first point names the module. Static members come before instance members of the same name.
/// </summary>
public static partial class ReflectionUtil
{
    const BindingFlags Static = BindingFlags.Public | BindingFlags.Static;
    const BindingFlags Instance = BindingFlags.Public | BindingFlags.Instance;

    [GeneratedRegex(@"\[([a-zA-Z0-9_.]+)\]\s*([a-zA-Z0-9_.]+)")]
    private static partial Regex NameWithModule { get; }

    static (string Module, string Type) Split(string typeFullName)
    {
        var match = NameWithModule.Match(typeFullName);
        if (match.Success)
            return (match.Groups[1].Value, match.Groups[2].Value);
        var point = typeFullName.IndexOf('.');
        return point > 0
            ? (typeFullName[..point], typeFullName)
            : throw new ArgumentException($"\"{typeFullName}\" names no module.", nameof(typeFullName));
    }

    public static Assembly GetAssembly(string typeFullName)
    {
        var module = Split(typeFullName).Module;
        try
        {
            return Assembly.Load(module);
        }
        catch (Exception e) when (e is IOException or BadImageFormatException)
        {
            throw new Exception("DLLが見つかりません:" + module, e);
        }
    }

    public static Type GetType(string typeFullName)
    {
        var assembly = GetAssembly(typeFullName);
        var name = Split(typeFullName).Type;
        // A nested type is written a.b.Outer+Inner in the module: try it from the last point on.
        for (var candidate = name; ;)
        {
            if (assembly.GetType(candidate) is { } type)
                return type;
            var point = candidate.LastIndexOf('.');
            if (point < 0)
                throw new Exception("クラスが見つかりません:" + name);
            candidate = candidate[..point] + "+" + candidate[(point + 1)..];
        }
    }

    public static FieldInfo GetField(string typeFullName, string fieldName) => GetField(GetType(typeFullName), fieldName);

    public static FieldInfo GetField(Type type, string fieldName) =>
        type.GetField(fieldName, Static) ?? type.GetField(fieldName, Instance)
        ?? throw new Exception("フィールド名が見つかりません:" + type.FullName + "." + fieldName);

    public static PropertyInfo GetProperty(string typeFullName, string propertyName) => GetProperty(GetType(typeFullName), propertyName);

    public static PropertyInfo GetProperty(Type type, string propertyName) =>
        type.GetProperty(propertyName, Static) ?? type.GetProperty(propertyName, Instance)
        ?? throw new Exception("プロパティ名が見つかりません:" + type.FullName + "." + propertyName);

    public static MethodInfo GetMethod(string typeFullName, string methodName, object[] args) =>
        GetMethod(GetType(typeFullName), methodName, args);

    /// <param name="methodName">May carry its parameter list, "Run(int)", which is ignored.</param>
    /// <param name="args">Their types choose among methods of the same name. Null: there is only one.</param>
    public static MethodInfo GetMethod(Type type, string methodName, object[] args)
    {
        var list = methodName.LastIndexOf('(');
        var name = list < 0 ? methodName : methodName[..list];
        var method = args == null
            ? type.GetMethod(name, Static) ?? type.GetMethod(name, Instance)
            : type.GetMethod(name, Static | Instance, Array.ConvertAll(args, arg => arg.GetType()));
        return method ?? throw new Exception("メソッド名が見つかりません:" + type.FullName + "." + name);
    }

    public static void Invoke(string typeFullName, string methodName, object[] args) => Call(GetType(typeFullName), null, methodName, args);
    public static void Invoke(object obj, string methodName, object[] args) => Call(obj.GetType(), obj, methodName, args);
    public static T Invoke<T>(string typeFullName, string methodName, object[] args) => (T)Call(GetType(typeFullName), null, methodName, args);
    public static T Invoke<T>(object obj, string methodName, object[] args) => (T)Call(obj.GetType(), obj, methodName, args);

    /// <summary>What the method throws reaches the caller as it is.</summary>
    static object Call(Type type, object obj, string methodName, object[] args) =>
        GetMethod(type, methodName, args).Invoke(obj, BindingFlags.DoNotWrapExceptions, null, args, null);

    /// <summary>A field, or the property of that name.</summary>
    public static T GetValue<T>(string typeFullName, string fieldName) => GetValue<T>(GetType(typeFullName), null, fieldName);
    public static T GetValue<T>(object obj, string fieldName) => GetValue<T>(obj.GetType(), obj, fieldName);

    static T GetValue<T>(Type type, object obj, string fieldName)
    {
        try
        {
            return (T)GetField(type, fieldName).GetValue(obj);
        }
        catch (Exception)
        {
            return (T)GetProperty(type, fieldName).GetValue(obj);
        }
    }

    public static void SetValue(string typeFullName, string fieldName, object value) => SetValue(GetType(typeFullName), null, fieldName, value);
    public static void SetValue(object obj, string fieldName, object value) => SetValue(obj.GetType(), obj, fieldName, value);

    static void SetValue(Type type, object obj, string fieldName, object value)
    {
        try
        {
            GetField(type, fieldName).SetValue(obj, value);
        }
        catch (Exception)
        {
            GetProperty(type, fieldName).SetValue(obj, value);
        }
    }

    public static object GetEnum(string typeFullName, int value) => Enum.ToObject(GetType(typeFullName), value);
}
