namespace vanto.nexa.util;

/// <summary>Marks a field whose value a component hands to the property of the same name when it starts.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class VantoFrameworkFieldAttribute(
    string foldout, string summary, double minimum, double maximum, bool playingReadOnly, bool onCreate) : Attribute
{
    // For the development tools: where the field is listed, its help text, whether it is locked while the game runs.
    public string Folder = foldout, Summary = summary;

    /// <summary>Handed over already when the component is made, not only at its first frame.</summary>
    public bool OnCreate = onCreate;

    public bool PlayingReadOnly = playingReadOnly;

    /// <summary>NaN where there is no limit.</summary>
    public double Minimum = minimum, Maximum = maximum;

    public VantoFrameworkFieldAttribute(string foldout, string summary, bool playingReadOnly, bool onCreate)
        : this(foldout, summary, double.NaN, double.NaN, playingReadOnly, onCreate) { }
}
