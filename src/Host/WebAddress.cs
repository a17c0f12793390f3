namespace Larkmoor.Host;

public static class WebAddress
{
    /// <summary>The address in its plain written form, null unless it is an absolute http or https address.</summary>
    public static string? Check(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" && uri.Host != ""
            ? uri.AbsoluteUri
            : null;
}
