using java.native;

namespace java.util;

/// <summary>A language with the country in which it is spoken, "" for any.</summary>
public sealed class JLocale(string language, string country)
{
    public static readonly JLocale CANADA = new("en", "CA");
    public static readonly JLocale CANADA_FRENCH = new("fr", "CA");
    public static readonly JLocale CHINA = new("zh", "CN");
    public static readonly JLocale CHINESE = new("zh");
    public static readonly JLocale ENGLISH = new("en");
    public static readonly JLocale FRANCE = new("fr", "FR");
    public static readonly JLocale FRENCH = new("fr");
    public static readonly JLocale GERMAN = new("de");
    public static readonly JLocale GERMANY = new("de", "DE");
    public static readonly JLocale ITALIAN = new("it");
    public static readonly JLocale ITALY = new("it", "IT");
    public static readonly JLocale JAPAN = new("ja", "JP");
    public static readonly JLocale JAPANESE = new("ja");
    public static readonly JLocale KOREA = new("ko", "KR");
    public static readonly JLocale KOREAN = new("ko");
    public static readonly JLocale PRC = new("zh", "CN");
    public static readonly JLocale ROOT = new("");
    public static readonly JLocale SIMPLIFIED_CHINESE = new("zh", "CN");
    public static readonly JLocale TAIWAN = new("zh", "TW");
    public static readonly JLocale TRADITIONAL_CHINESE = new("zh", "TW");
    public static readonly JLocale UK = new("en", "GB");
    public static readonly JLocale US = new("en", "US");

    static JLocale defaultLocale;

    readonly string language_ = language;
    readonly string country_ = country;

    public JLocale(string language) : this(language, "") { }

    public string GetLanguage() => language_;
    public string GetCountry() => country_;

    /// <summary>The player's locale at the first call. It stays, even when the machine's settings change.</summary>
    public static JLocale GetDefault() => defaultLocale ??= CreateDefault();

    static JLocale CreateDefault()
    {
        // Translators try a language without changing their machine: "en-US".
        var emulated = Config.IsEditor ? PlayerPrefs.GetString("LANGUAGE_EMULATION", "") : "";
        var parts = emulated != "" ? emulated.Split('-') : JavaPlugin.GetDefaultLocale();
        return new JLocale(parts[0], parts.Length > 1 ? parts[1] : "");
    }

    public override bool Equals(object obj) =>
        obj is JLocale other && other.language_ == language_ && other.country_ == country_;

    public override int GetHashCode() => HashCode.Combine(language_, country_);
    public override string ToString() => string.IsNullOrEmpty(country_) ? language_ : language_ + "-" + country_;
    public static bool operator ==(JLocale a, JLocale b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(JLocale a, JLocale b) => !(a == b);
}
