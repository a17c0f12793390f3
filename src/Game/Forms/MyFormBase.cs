namespace form;

/// <summary>What every screen of the game has: the hub, the views, texts and money in the player's language.</summary>
public partial class MyFormBase(int id) : FormBase(id)
{
    public static string LT(string text) => Language.TranslateText(text, true);
    public static bool Jp() => Language.Japanese();
    public static bool Korea() => Language.GetLanguageCode() == "ko";
    public static string YEN(string unit, long value) => AppData.CommaSeparate(value) + unit;

    public static bool En() => Language.GetLanguageCode() == "en-US";
    public static bool Zh() => Language.GetLanguageCode() == "zh";
    public static bool Zh_CN() => Language.GetLanguageCode() == "zh-CN";
}
