using form;

namespace Larkmoor.Helpers;

/// <summary>Small screens by the names of their types.</summary>
public static class OneScreen
{
    const string Prefix = "TYPE_";

    public static readonly Dictionary<string, int> Names = typeof(SubForm).GetFields()
        .Where(field => field.IsLiteral && field.Name.StartsWith(Prefix, StringComparison.Ordinal))
        .ToDictionary(field => field.Name[Prefix.Length..], field => (int)field.GetRawConstantValue()!);

    /// <param name="name">Or the number of the type.</param>
    public static int? Find(string name) =>
        Names.TryGetValue(name.ToUpperInvariant().Replace(Prefix, ""), out var type) || int.TryParse(name, out type) && Names.ContainsValue(type) ? type : null;
}
