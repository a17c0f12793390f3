using System.Collections.Specialized;

namespace Larkmoor.Service;

/// <summary>A request as a script reads it: its fields in clear, its body without the mark at the end.</summary>
/// <param name="Path">The whole path, as "/gm1/cgi/login.php".</param>
/// <param name="Fields">Those of the scrambled query first, then the plain ones.</param>
/// <param name="Body">Null when nothing was posted.</param>
public sealed record Request(string Path, NameValueCollection Fields, byte[]? Body)
{
    /// <summary>Its name without folders.</summary>
    public string Script => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>The field's first value, "" when it is missing.</summary>
    public string this[string field] => Fields.GetValues(field)?[0] ?? "";

    /// <summary>The field's number, 0 when it has none.</summary>
    public int Number(string field) => int.TryParse(this[field], out var number) ? number : 0;
}
