using System.Text;

namespace Larkmoor.Service.Scripts;

/// <summary>Languages that players translate.</summary>
public sealed class LanguagePackScripts : ScriptGroup
{
    /// <summary>Templates by file name, with the checksums of their texts.</summary>
    public Dictionary<string, (int Hash, string Text)> Packs { get; } = [];

    /// <summary>Where a translator has put his pack.</summary>
    [Script("translator/pack.csv")]
    byte[] Download(Request request) => Encoding.UTF8.GetBytes(Packs.Values.LastOrDefault().Text ?? "");

    [Script("com/cgi/langpack.php")]
    byte[] Handle(Request request)
    {
        string file = request["file"];
        switch (request["mode"])
        {
            case "check":
                return Ok(Packs.TryGetValue(file, out var known) && known.Hash == request.Number("hash") ? "0" : "1");
            case "set":
                Packs[file] = (request.Number("hash"), Encoding.UTF8.GetString(request.Body!));
                return Ok();
            case "lib":
                return Blocks(Packs.Where(pack => pack.Key.Contains(request["lang"])).Select(pack => Encoding.UTF8.GetBytes(pack.Value.Text)));
            default:
                // The page for the browser.
                return Encoding.UTF8.GetBytes($"Thank you for translating. We have {file} {request["file2"]}.");
        }
    }
}
