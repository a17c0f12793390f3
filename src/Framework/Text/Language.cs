using System.Text.RegularExpressions;

namespace vanto.nexa.util;

/// <summary>
/// The language of the game. Every visible text is written in Japanese, in code and data, and goes through
/// <see cref="TranslateText"/> or <see cref="LT(string, string)"/> right before it is drawn, so that the player can change
/// the language at any time.
/// </summary>
/// <remarks>
/// Japanese and English are built in; all other languages are packs of translations. One file for each task: .Start
/// (which language), .Choice (the player's choice), .Translate (the way of a text through the tables), .Tables and
/// .BuiltIn... (the tables), .Pack... (languages from packs), .Templates (tools for translators).
/// </remarks>
public static partial class Language
{
    /// <summary>Families of languages.</summary>
    public enum Languages
    {
        Japanese,
        English,
        Chinese,
        TraditionalChinese,
        Korean,
        Thai,
        French,
        German,
        Italian,
        Spanish,
        Portuguese,
        Russian,
        Arabic,
        Hindi,
        Turkish,
        Indonesia,
        Other,
    }

    const int JAPANESE = 0, ENGLISH = 1;

    /// <summary>Names of the built-in languages, where a pack has the name of its file.</summary>
    public const string VANTO_JAPANESE = "*Japanese", VANTO_ENGLISH = "*English";

    static readonly string[] FOLDERS = ["Japanese.lproj", "English.lproj"];

    /// <summary>Japanese or English, whichever the machine speaks; -1 until somebody asks.</summary>
    static int language_ = -1;

    /// <summary>Overrules <see cref="language_"/> once the player has chosen; else -1.</summary>
    static int priorityLanguage_ = -1;

    /// <summary>0 Japanese, 1 English. Languages from packs are built on English.</summary>
    public static int Get()
    {
        if (priorityLanguage_ != -1)
            return priorityLanguage_;
        if (language_ == -1)
            language_ = Config.LANGUAGE != -1 ? Config.LANGUAGE
                : Config.LANG_EN_ENABLE && Config.TRANSLATE ? Get(JLocale.GetDefault())
                : JAPANESE;
        return language_;
    }

    public static int Get(JLocale locale) =>
        priorityLanguage_ != -1 ? priorityLanguage_
        : locale == JLocale.JAPAN || locale == JLocale.JAPANESE ? JAPANESE
        : ENGLISH;

    public static bool Japanese() => Get() == JAPANESE;
    public static bool English() => Get() == ENGLISH;

    /// <summary>Code of the language that is shown, as in "fr-FR".</summary>
    public static string GetLanguageCode() => !string.IsNullOrEmpty(langPackCode_) ? langPackCode_ : Japanese() ? "ja-JP" : "en-US";

    /// <summary>The program itself was made for Japan, whatever language it speaks now.</summary>
    public static bool JapanesePackage()
    {
        const int EitherLanguage = 31, JapaneseOnly = 32;
        var name = VantoPlugin.GetPackageName();
        if (string.IsNullOrEmpty(name) || Config.PID == EitherLanguage)
            return Japanese();
        bool EndsWith(string end) => name.EndsWith(end, StringComparison.OrdinalIgnoreCase);
        if (EndsWith("ja") || EndsWith("jaL"))
            return true;
        if (EndsWith("en") || EndsWith("enL"))
            return false;
        return Config.PID == JapaneseOnly || Japanese();
    }

    public static bool IsUSA() => !Japanese() && GetLanguageCode() == "en-US" && TranslateEnable;

    public static Languages GetLanguage()
    {
        var code = GetLanguageCode().ToLowerInvariant();
        return code[..Math.Min(2, code.Length)] switch
        {
            "" or "ja" => Languages.Japanese,
            "en" => Languages.English,
            "ko" => Languages.Korean,
            "th" => Languages.Thai,
            "fr" => Languages.French,
            "de" => Languages.German,
            "it" => Languages.Italian,
            "es" => Languages.Spanish,
            "pt" => Languages.Portuguese,
            "ru" => Languages.Russian,
            "ar" => Languages.Arabic,
            "hi" => Languages.Hindi,
            "tr" => Languages.Turkish,
            "id" => Languages.Indonesia,
            "zh" => code == "zh-cn" ? Languages.Chinese : Languages.TraditionalChinese,
            _ => Languages.Other,
        };
    }

    [GeneratedRegex("^(ja|zh|ko)", RegexOptions.IgnoreCase)]
    private static partial Regex YearMonthDay { get; }

    [GeneratedRegex("^(ja|zh|th)", RegexOptions.IgnoreCase)]
    private static partial Regex WithoutSpaces { get; }

    [GeneratedRegex("^(ja|zh|th|ar)", RegexOptions.IgnoreCase)]
    private static partial Regex BreaksAnywhere { get; }

    /// <summary>Dates read year, month, day.</summary>
    public static bool IsJapaneseStyleCalendar() => YearMonthDay.IsMatch(GetLanguageCode());

    /// <summary>Words are separated by spaces.</summary>
    public static bool IsWakachiStyle() => !WithoutSpaces.IsMatch(GetLanguageCode());

    /// <summary>A line may end after any character.</summary>
    public static bool IsJapaneseStyleTextLayout() => BreaksAnywhere.IsMatch(GetLanguageCode());

    /// <summary>Words are short enough to fit without a smaller font.</summary>
    public static bool IsShortWords() => Japanese() || langPackScale_ != -1 && langPackScale_ >= 100;
}
