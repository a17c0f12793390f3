namespace vanto.nexa.util;

// Which variant of a file suits the language.
partial class Language
{
    // The switch is kept per thread, and a new thread starts with it on.
    [ThreadStatic] static bool ignoresResourceLanguage;

    /// <summary>Whether lookups of this thread include the folders of the loaded language pack.</summary>
    public static bool UseResourceLanguage
    {
        get => !ignoresResourceLanguage;
        set => ignoresResourceLanguage = !value;
    }

    public static string GetFolder() => GetFolder(Get());
    public static string GetFolder(int language) => FOLDERS[language];

    /// <summary>Folders with files for the loaded language pack, null when there is none.</summary>
    public static string[] GetLanguagePackFolders() => langPackFolders_;
}
