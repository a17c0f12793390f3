namespace vanto.nexa.util;

partial class Language
{
    /// <summary>Picks the language to start with.</summary>
    public static void Init() { }
}
