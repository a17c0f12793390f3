namespace vanto.nexa.mono;

public delegate object GetDelegate();
public delegate void SetDelegate(object value);

/// <summary>Reads and applies a marked field that has no property of its own.</summary>
public struct VantoFrameworkFieldAccessor
{
    /// <summary>The field's own name.</summary>
    public string Name;

    public GetDelegate GetMethod;
    public SetDelegate SetMethod;
}
