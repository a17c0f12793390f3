namespace form;

// Texts and numbers in the player's language. Placeholders "<0>", "<1>" ... take the items of one text with tabs between
// them, each translated first.
partial class MyFormBase
{
    /// <summary>Yen that count as a dollar.</summary>
    const int YenPerDollar = 100;

    public static string LT(string text) => Language.TranslateText(text, true);
    public static string LT(string text, string arg) => Language.LT(text, arg);
    public static string LT(string text, long arg) => Language.LT(text, JLong.ToString(arg));
    public static string Replace(string text, string arg) => StringUtil.Replace(text, arg);
    public string Replace(string text, string oldStr, string newStr) => StringUtil.Replace(text, oldStr, newStr);

    public static bool Jp() => Language.Japanese();
    public static bool En() => Language.GetLanguageCode() == "en-US";
    public static bool Korea() => Language.GetLanguageCode() == "ko";
    public static bool Zh() => Language.GetLanguageCode() == "zh";
    public static bool Zh_CN() => Language.GetLanguageCode() == "zh-CN";

    /// <param name="cs">Groups the digits by three.</param>
    public static string Unit(long value, bool cs) => cs ? Comma(value) : JLong.ToString(value);
    public static string Comma(long value) => AppData.CommaSeparate(value);

    public static string YEN(string text, long value) => YEN(text, value, true);

    /// <summary>An amount of yen in the money that the player wants to see.</summary>
    /// <param name="text">The unit of the value. Those for ten thousand yen become thousands.</param>
    public static string YEN(string text, long value, bool comma)
    {
        var isDollar = AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_CURRENCY] == 1;
        string N(long x) => Unit(x, comma);

        if (text == "G" || text == LT("Ｇ"))
            return N(value) + text;
        if (text == LT("万円") || text == LT("万"))
        {
            if (isDollar)
                return $"${(value is < 0 and > -10 ? "-" : "")}{N(value / 10)}.{Math.Abs(value % 10)}K";
            return Jp() ? N(value) + text : $"¥{N(value * 10)}K";
        }
        if (text == LT("円"))
            return isDollar ? "$" + N(value / YenPerDollar) : Jp() ? N(value) + text : "¥" + N(value);
        if (text == "\\")
            return (isDollar ? "$" : Jp() ? "\\" : "¥") + N(isDollar ? value / YenPerDollar : value);
        return N(isDollar ? value / YenPerDollar : value) + text;
    }

    /// <summary>Pads from the left to a width that counts UTF-8 bytes.</summary>
    public string Format(string str, int len) => StringUtil.FormatString(str, len);
    public string Format(string str, int len, char padding) => StringUtil.FormatString(str, len, padding);
    public string Format(int v, int len) => StringUtil.FormatString(v, len);
    public string Format(int v, int len, char padding) => StringUtil.FormatString(v, len, padding);
    public string Format(long v, int len) => StringUtil.FormatString(v, len);
    public string Format(long v, int len, char padding) => StringUtil.FormatString(v, len, padding);

    public TextFormat LF(string format) => TextFormat.Create(format);
}
