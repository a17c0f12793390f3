using System.Text;

namespace Larkmoor.Service.Scripts;

/// <summary>The publisher's news, and adverts for its other games.</summary>
public sealed class NewsScripts : ScriptGroup
{
    /// <summary>As the game reads them.</summary>
    public string News { get; set; } = "";

    /// <summary>Compressed, with the time since when it is the newest; null while there is none.</summary>
    public (byte[] List, string Time)? Lineup { get; set; }

    /// <summary>Pictures by their names.</summary>
    public Dictionary<string, byte[]> Banners { get; } = [];

    [Script("com/cgi/getNews.php")]
    byte[] GetNews(Request request) => Ok(News);

    [Script("com/gm4/news/res/getImgData.php")]
    byte[] GetNewsBanner(Request request) => Banners.GetValueOrDefault(request["img"], []);

    [Script("com/cgi/lineup.php")]
    byte[] GetLineup(Request request) => request["mode"] switch
    {
        "list" when Lineup is { } lineup && lineup.Time != request["time"] => Blocks(lineup.List, Encoding.UTF8.GetBytes(lineup.Time)),
        "img" when Banners.TryGetValue(request["files"], out var banner) => Blocks(banner),
        _ => Blocks(),
    };
}
