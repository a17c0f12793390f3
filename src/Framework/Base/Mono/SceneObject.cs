namespace vanto.nexa.mono;

/// <summary>A named place that carries components which exist once. It stays until the program ends.</summary>
public sealed class SceneObject
{
    static readonly Dictionary<string, SceneObject> all_ = [];

    public readonly string Name;
    public readonly SceneObject Parent;
    public readonly List<object> Components = [];

    public SceneObject(string name, SceneObject parent)
    {
        (Name, Parent) = (name, parent);
        all_.Add(name, this);
    }

    /// <summary>Null when there is none of that name.</summary>
    public static SceneObject Find(string name) => all_.GetValueOrDefault(name);
}
