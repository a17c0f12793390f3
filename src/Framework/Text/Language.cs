namespace vanto.nexa.util;

public static partial class Language
{
    /// <summary>The text in the current language; the text itself where it has no translation.</summary>
    public static string TranslateText(string text, bool tabCheck) => text;

    public static string LT(string text) => TranslateText(text, true);

    /// <summary>The translated text with the tab-separated items of <paramref name="arg"/> in it.</summary>
    public static string LT(string text, string arg) => StringUtil.Replace(LT(text), arg);
    public static string LT(string text, long arg) => LT(text, JLong.ToString(arg));
    /// <summary>0 is Japanese, 1 every other language.</summary>
    public static int Get() => Japanese() ? 0 : 1;
    public static bool Japanese() => true;

    /// <summary>The program itself was made for Japan, whatever language it speaks now.</summary>
    public static bool JapanesePackage() => Japanese();

    /// <summary>Words are short enough to fit without a smaller font.</summary>
    public static bool IsShortWords() => true;
    public static string GetLanguageCode() => "ja-JP";

    /// <summary>Shows controller hints in a development build.</summary>
    public static bool IsJoystickEmulation() => false;

    /// <summary>Texts are translated when they are drawn.</summary>
    public static bool InternalTranslateEnable { get; set; } = true;

    /// <summary>The text as the letters of the Hindi font are numbered.</summary>
    public static string UnicodeToChanakya(string text) => text;
}
