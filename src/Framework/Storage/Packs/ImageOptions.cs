using System.Text.RegularExpressions;

namespace vanto.nexa.ui;

/// <summary>What a line of a pack's picture list says after the file: "title.png,bin,q+1".</summary>
sealed partial record ImageOptions(string File)
{
    /// <summary>Decoded only while it is in use.</summary>
    public bool StaysEncoded { get; private set; }

    /// <summary>Lies beside the pack.</summary>
    public bool IsLoose { get; private set; }
    public Image.Filter Filter { get; private set; } = Image.Filter.Default;
    public Image.Format Format { get; private set; } = Image.Format.Default;

    /// <summary>A file with colours in place of the picture's own.</summary>
    public string Palette { get; private set; }
    public int RenderQueue { get; private set; }
    public int Atlas { get; private set; } = -1;

    /// <summary>The size it is drawn in, where that is not the size in pixels.</summary>
    public int Width { get; private set; }
    public int Height { get; private set; }

    public static ImageOptions Read(string text)
    {
        var parts = StringUtil.Split(text, ",");
        var options = new ImageOptions(parts[0]);
        var isKnown = true;
        foreach (var option in parts.Skip(1))
            isKnown &= options.Take(option, option.ToLowerInvariant());
        if (!isKnown && Config.PRINT)
            Log.Info("ｲﾒｰｼﾞのｵﾌﾟｼｮﾝが[bin][res][pt][bi][tri][24][32][565][4444][*.pal][q][@]のどれにも当てはまりません:" + text, null);
        return options;
    }

    bool Take(string text, string option)
    {
        switch (option)
        {
            case "bin": StaysEncoded = true; break;
            case "res": IsLoose = true; break;
            case "pt": Filter = Image.Filter.Point; break;
            case "bi": Filter = Image.Filter.Bilinear; break;
            case "tri": Filter = Image.Filter.Trilinear; break;
            case "24": Format = Image.Format.RGB24; break;
            case "565": Format = Image.Format.RGB565; break;
            case "32": Format = Image.Format.ARGB32; break;
            case "4444": Format = Image.Format.ARGB4444; break;
            case "@": Atlas = 0; break;
            case ['@', .. var id]: Atlas = JInteger.ParseInt(id); break;
            case ['q', '+' or '-', ..]: RenderQueue = JInteger.ParseInt(option[1..]); break;
            default:
                if (option.EndsWith(".pal", StringComparison.Ordinal))
                    Palette = text;
                else if (Resolution.Match(option) is { Success: true } size)
                {
                    if (size.Groups[1].Length == 0 || Language.English())
                        (Width, Height) = (JInteger.ParseInt(size.Groups[2].Value), JInteger.ParseInt(size.Groups[3].Value));
                }
                else
                    return false;
                break;
        }
        return true;
    }

    /// <summary>"240x320"; with an "e" in front it counts in English only.</summary>
    [GeneratedRegex(@"^(e?)(\d+)x(\d+)$")]
    private static partial Regex Resolution { get; }
}
