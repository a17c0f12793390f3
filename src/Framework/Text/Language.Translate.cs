namespace vanto.nexa.util;

partial class Language
{
    public static bool TranslateEnable { get; set; } = true;
}
