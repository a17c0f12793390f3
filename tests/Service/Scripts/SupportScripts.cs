using System.Text;

namespace Larkmoor.Service.Scripts;

/// <summary>Takes saves from players in need, and gives them back under a code. A person would look at them in between.</summary>
public sealed class SupportScripts : ScriptGroup
{
    const int NotFound = -200;

    readonly Dictionary<string, (string Code, string Information, SortedDictionary<int, byte[]> Pieces)> uploads = [];

    /// <summary>What lies under each code.</summary>
    public Dictionary<string, byte[]> Files { get; } = [];

    /// <summary>What each upload told of itself.</summary>
    public IEnumerable<string> Information => uploads.Values.Select(upload => upload.Information);

    [Script("save.php"), Script("save_debug.php")]
    byte[] Answer(Request request) =>
        request["file"] != "" ? Take(request)
        : request["delete"] is { Length: > 0 } file ? Files.Remove(GetCode(file)) ? Ok() : Refuse(NotFound, "")
        : !Files.TryGetValue(GetCode(request["load"]), out byte[]? data) ? Refuse(NotFound, "")
        : request["size"] != "" ? Encoding.UTF8.GetBytes(data.Length.ToString())
        : data.AsSpan(request.Number("pos"), request.Number("len")).ToArray();

    static string GetCode(string file) => Path.GetFileNameWithoutExtension(file);

    byte[] Take(Request request)
    {
        // All pieces of one upload have the same date or name.
        string owner = request["date"] + request["name"] + request["uid"];
        if (!uploads.TryGetValue(owner, out var upload))
            uploads[owner] = upload = ($"help{uploads.Count + 1}", "", []);
        if (request["file"] == "info")
        {
            uploads[owner] = upload with { Information = Encoding.UTF8.GetString(request.Body!) };
            Say($"Saves for the support came in. Their code: {upload.Code}");
        }
        else
        {
            upload.Pieces[request.Number("index")] = request.Body!;
            Files[upload.Code] = [.. upload.Pieces.Values.SelectMany(piece => piece)];
        }
        return Ok();
    }
}
