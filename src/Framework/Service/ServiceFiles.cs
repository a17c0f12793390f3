using System.Text.RegularExpressions;

namespace vanto.nexa.system;

/// <summary>What the service has sent, kept in a folder on the player's machine for when there is no network.</summary>
/// <param name="folder">Ends in "/".</param>
public sealed partial class ServiceFiles(string folder)
{
    /// <summary>A banner is as wide as a phone.</summary>
    const int BannerPixels = 1024 * 1024;

    /// <summary>Null for a damaged banner, and for one that nobody could show.</summary>
    public static Image DecodeBanner(byte[] file) =>
        file != null && Picture.Decode(file, BannerPixels) is { } picture ? Image.Load(picture, Image.Format.Default, Image.Filter.Default) : null;

    public bool Exists(string name) => Storage.Exists(Storage.MEDIA_DATAFOLDER, GetPath(name));

    /// <summary>Null when there is no such file.</summary>
    public byte[] Read(string name) => Storage.Read(Storage.MEDIA_DATAFOLDER, true, GetPath(name));

    public void Write(string name, byte[] data) => Storage.Write(Storage.MEDIA_DATAFOLDER, true, GetPath(name), data);

    /// <summary>The service chooses the names, and none may lead out of the folder.</summary>
    string GetPath(string name) => PlainName.IsMatch(name) ? folder + name : throw new IOException($"\"{name}\" is not the name of a file.");

    [GeneratedRegex(@"^(?!.*\.\.)[A-Za-z0-9_-][A-Za-z0-9_.-]*\z")]
    private static partial Regex PlainName { get; }
}
