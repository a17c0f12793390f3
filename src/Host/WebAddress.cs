namespace Larkmoor.Host;

public static class WebAddress
{
    /// <summary>The address in its plain written form, null unless it is an absolute http or https address.</summary>
    public static string? Check(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" && uri.Host != ""
            ? uri.AbsoluteUri
            : null;

    /// <summary>The same for what the player's own programs may open: mail addresses too.</summary>
    public static string? CheckLink(string? link) =>
        Uri.TryCreate(link, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeMailto ? uri.AbsoluteUri : Check(link);

    /// <summary>For logs: the query may hold ids and keys of the player.</summary>
    public static string WithoutQuery(string? address) => address?.Split('?')[0] ?? "";
}
