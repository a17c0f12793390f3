namespace Larkmoor.Host;

public static class WebAddress
{
    /// <summary>The address in its plain written form, null unless it is an absolute http or https address.</summary>
    public static string? Check(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" && uri.Host != ""
            ? uri.AbsoluteUri
            : null;

    /// <summary>For logs: the query may hold ids and keys of the player.</summary>
    public static string WithoutQuery(string? address) => address?.Split('?')[0] ?? "";
}
