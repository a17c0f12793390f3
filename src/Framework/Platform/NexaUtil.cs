using System.Collections.Concurrent;

namespace vanto.nexa.util;

/// <summary>Answers which version of the drawing engine runs below, for code that knows several.</summary>
public static partial class NexaUtil
{
    /// <summary>Every "from version ... on" in the framework is met by this one, up to 6000.</summary>
    public const string Version = "2021.3.45f1";

    // Loader threads ask as well.
    static readonly ConcurrentDictionary<string, bool> checkNexaVersionCache_ = [];

    public static bool CheckNexaVersion(string version) =>
        checkNexaVersionCache_.TryGetValue(version, out var known) ? known
        : checkNexaVersionCache_[version] = IsAtLeast(Version, version);

    /// <summary>Compares number by number, as far as both versions go.</summary>
    internal static bool IsAtLeast(string running, string asked)
    {
        var (a, b) = (ToNumbers(running), ToNumbers(asked));
        for (var i = 0; i < Math.Min(a.Length, b.Length); i++)
        {
            if (a[i] != b[i])
                return a[i] > b[i];
        }
        return true;
    }

    static int[] ToNumbers(string version)
    {
        version = version.Trim();
        var end = 0;
        while (end < version.Length && version[end] is '.' or (>= '0' and <= '9'))
            end++;
        return [.. version[..end].Split('.', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
    }

    /// <summary>Writes what the window shows as a PNG file.</summary>
    public static void CaptureScreenshot(string path) => UiThread.Run(() =>
    {
        var (width, height) = (Machine.Window.Width, Machine.Window.Height);
        var pixels = new int[width * height];
        Machine.Gpu.Read(0, 0, width, height, pixels);
        AtomicFile.Write(path, new Picture(width, height, pixels).ToPng());
    });

    public static byte[] EncodeToPNG(ITexture texture) => (byte[])UiThread.Run(() =>
    {
        var pixels = new int[texture.Width * texture.Height];
        texture.Read(0, 0, texture.Width, texture.Height, pixels);
        return new Picture(texture.Width, texture.Height, pixels).ToPng();
    });

    /// <summary>Replaces the texture by the picture of a PNG or JPEG file. False: the file is damaged, nothing changed.</summary>
    public static bool LoadImage(ref ITexture texture, byte[] file)
    {
        if (Picture.Decode(file) is not { } picture || !Resize(ref texture, picture.Width, picture.Height))
            return false;
        texture.Write(0, 0, picture.Width, picture.Height, picture.Pixels);
        return true;
    }

    /// <summary>Gives the texture another size. Its pixels are to be written anew.</summary>
    public static bool Resize(ref ITexture texture, int width, int height)
    {
        if (width < 1 || height < 1 || Math.Max(width, height) > Machine.Gpu.MaxTextureSize)
            return false;
        if (texture != null && (texture.Width, texture.Height) == (width, height))
            return true;
        texture?.Dispose();
        texture = Machine.Gpu.CreateTexture(width, height);
        return true;
    }

    /// <summary>Memory of the script engine, which this build doesn't have.</summary>
    public static long GetScriptHeapSize() => 0;
    public static long GetScriptUsedSize() => 0;
}
