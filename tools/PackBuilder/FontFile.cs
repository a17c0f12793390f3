/*
 * Gets the bytes of a font and of its licence, as a pair or not at all. Get takes the installed
 * files where the font exists; otherwise it asks Pieces.Get for the npm archive, with Download as
 * the means to fetch it, and Extract pulls both files out of that archive in memory. A failed
 * download ends in null, but an archive without one of the two files throws.
 */
using System.Diagnostics;
using System.Formats.Tar;
using System.IO.Compression;

namespace Larkmoor.PackBuilder;

/// <summary>
/// DotGothic16, for letters that the game's dots lack. It may be passed on with its licence, but is not ours: so it comes
/// from a package, either the one that the system has installed or the one of npm.
/// </summary>
static class FontFile
{
    const string SystemFont = "/usr/share/fonts/truetype/dotgothic16/DotGothic16-Regular.ttf", SystemLicence = "/usr/share/doc/fonts-dotgothic16/copyright";
    const string Package = "@expo-google-fonts/dotgothic16@0.4.1", PackedFont = "package/400Regular/DotGothic16_400Regular.ttf", PackedLicence = "package/LICENSE_FONT";

    public static (byte[] Font, byte[] Licence)? Get()
    {
        if (File.Exists(SystemFont))
            return (File.ReadAllBytes(SystemFont), File.ReadAllBytes(SystemLicence));
        byte[] archive;
        try
        {
            archive = Pieces.Get(Package, Download, out _);
        }
        catch (Exception e) when (e is IOException or System.ComponentModel.Win32Exception)
        {
            // Process.Start throws Win32Exception where npm can't be started, and Download throws
            // IOException where npm leaves no archive.
            return null;
        }
        return (Extract(archive, PackedFont), Extract(archive, PackedLicence));
    }

    static byte[] Download()
    {
        var folder = Directory.CreateTempSubdirectory("larkmoor-font");
        try
        {
            var npm = new ProcessStartInfo(OperatingSystem.IsWindows() ? "npm.cmd" : "npm", ["pack", "--silent", Package]) { WorkingDirectory = folder.FullName, RedirectStandardOutput = true };
            using (var process = Process.Start(npm)!)
            {
                // Reading comes before waiting: npm would block on a full pipe while this side
                // waits for its exit.
                process.StandardOutput.ReadToEnd();
                process.WaitForExit();
            }
            return folder.GetFiles("*.tgz") is [var archive] ? File.ReadAllBytes(archive.FullName) : throw new IOException($"npm gave no {Package}");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static byte[] Extract(byte[] archive, string name)
    {
        // A TarReader only goes forward, so each call unpacks from the start, and the order of the
        // files doesn't matter.
        using var reader = new TarReader(new GZipStream(new MemoryStream(archive), CompressionMode.Decompress));
        while (reader.GetNextEntry() is { } entry)
            if (entry.Name == name)
            {
                var file = new MemoryStream();
                entry.DataStream!.CopyTo(file);
                return file.ToArray();
            }
        throw new InvalidDataException($"{Package} holds no {name}");
    }
}
