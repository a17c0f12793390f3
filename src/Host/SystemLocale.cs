namespace Larkmoor.Host;

public static class SystemLocale
{
    public static readonly (string Language, string Country) Default = ("en", "US");

    /// <summary>
    /// Language and country from what a system tells, which may put a script where the country should be, or both.
    /// </summary>
    public static (string Language, string Country) Parse(string? language, string? country)
    {
        if (string.IsNullOrEmpty(language) || language is "C" or "POSIX")
            return Default;
        var script = "";
        foreach (var part in (country ?? "").Split('_', '-', '.', '@'))
        {
            if (part.Length == 4)
                script = part;
            else if (part.Length is 2 or 3)
                return (language.ToLowerInvariant(), part.ToUpperInvariant());
        }
        return language.ToLowerInvariant() switch
        {
            "zh" => ("zh", script == "Hant" ? "TW" : "CN"),
            "ja" => ("ja", "JP"),
            "ko" => ("ko", "KR"),
            "en" => Default,
            var other => (other, ""),
        };
    }
}
