using System.Reflection;
using System.Text.RegularExpressions;

namespace vanto.nexa.mono;

/// <summary>
/// A component that exists once, on a scene object of its own. Its settings come from a text of the content folder, and
/// go from the marked fields into the properties of the same names, whose setters do the work.
/// </summary>
/// <typeparam name="Interface">The derived class itself.</typeparam>
public abstract partial class InterfaceBase<Interface> where Interface : InterfaceBase<Interface>, new()
{
    const BindingFlags AnyAccess = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    bool initialized_;
    List<VantoFrameworkFieldAccessor> fieldAccessors_ = [];

    protected static IApplication App => IApplication.GetCurrentApp();

    /// <summary>VantoSoundInterface lives on an object named Sound; other classes give it their whole name.</summary>
    static string Name =>
        Regex.Match(typeof(Interface).Name, "Vanto([a-zA-Z0-9]+)Interface") is { Success: true } match
            ? match.Groups[1].Value
            : typeof(Interface).Name;

    internal static bool Exist() => SceneObject.Find(Name) != null;

    /// <summary>Null before <see cref="Instantiate"/>.</summary>
    public static Interface GetInstance() => SceneObject.Find(Name)?.Components.OfType<Interface>().FirstOrDefault();

    /// <summary>Finds the component's object, or makes both.</summary>
    public static SceneObject Instantiate()
    {
        SceneObject parent = null;
        if (typeof(Interface).FullName.Contains("framework"))
            parent = SceneObject.Find("VantoFramework") ?? new SceneObject("VantoFramework", null);

        var scene = SceneObject.Find(Name);
        if (scene is { Components.Count: > 0 })
            return scene;
        scene ??= new SceneObject(Name, parent);
        var component = new Interface();
        scene.Components.Add(component);
        component.OnCreate();
        App.RunOnUpdate(component.Start);
        return scene;
    }

    /// <summary>Once, when the component is made.</summary>
    internal void OnCreate()
    {
        if (initialized_)
            return;
        initialized_ = true;
        if (!Config.NEXA_EDITOR)
            LoadSerializedObjects();
        Init();
    }

    protected virtual void Init() => InitField(true);

    /// <summary>Before the first frame that the component sees.</summary>
    protected void Start()
    {
        if (!initialized_)
            LoadSerializedObjects();
        InitField(false);
    }

    /// <summary>Hands the values of the marked fields over.</summary>
    void InitField(bool onCreate)
    {
        var accessors = GetFieldAccessor();
        foreach (var field in GetType().GetFields(AnyAccess))
        {
            if (field.GetCustomAttribute<VantoFrameworkFieldAttribute>()?.OnCreate != onCreate)
                continue;
            var name = char.ToUpperInvariant(field.Name[0]) + field.Name[1..];
            if (name.EndsWith('_'))
                name = name[..^1];
            if (GetType().GetProperty(name) is { } property)
                property.SetValue(this, field.GetValue(this));
            else if (Array.FindLastIndex(accessors, accessor => accessor.Name == field.Name) is >= 0 and var i)
                accessors[i].SetMethod?.Invoke(field.GetValue(this));
            else
                Log.Error("プロパティ「" + name + "」が見つかりません", null);
        }
    }

    /// <summary>Asks the derived class anew each time.</summary>
    public VantoFrameworkFieldAccessor[] GetFieldAccessor()
    {
        fieldAccessors_ = [];
        OnInitFieldAccessor();
        return fieldAccessors_.ToArray();
    }

    /// <summary>The place to <see cref="Add"/> accessors.</summary>
    protected virtual void OnInitFieldAccessor() { }

    public void Add(string fieldName, GetDelegate getMethod, SetDelegate setMethod) =>
        fieldAccessors_.Add(new VantoFrameworkFieldAccessor { Name = fieldName, GetMethod = getMethod, SetMethod = setMethod });
}
