using System.Globalization;

namespace vanto.nexa.util;

// Which language the game starts in: the player's choice, else the one that the machine speaks.
partial class Language
{
    const string LANGUAGE_ARCHIVE = "language.dat", SETTINGS_FILE = "config.inf", FORMAT_FILE = "language_pack_format.txt";

    // Names of stored preferences.
    public static string PREF_LANG_PACK = "_language_pack";

    /// <summary>1: nobody chose, the machine's language was taken.</summary>
    public static string PREF_LANG_MATCH = "_language_pack_match";

    /// <summary>The machine's language at the last start.</summary>
    public static string PREF_LAST_LOCALE = "_language_pack_locale";
    public static string PREF_CUSTOM_LANG_LOCATION = "_language_pack_location";
    public static string PREF_CUSTOM_LANG_SEND = "_language_pack_send";
    public static string PREF_LANG_NEW = "_language_pack_new";

    /// <summary>1 once the player has changed the language.</summary>
    public static string PREF_USER_CHANGED = "_language_pack_userchanged";

    /// <summary>The pack of a start that has not come to the title screen yet.</summary>
    const string PREF_LANG_TRIAL = "_language_pack_trial";

    /// <summary>Stands before the pack when it is the second such start in a row.</summary>
    const string SecondTrial = "again:";

    /// <summary>
    /// The languages to choose from, best first: {title, file, code}. Two packs that belong together are one row with both
    /// files.
    /// </summary>
    public static string[][] systemLangPackFiles_;

    /// <summary>Rows that are not offered.</summary>
    static string[][] disableLangPackFiles_;
    static LanguageConfig.Settings[] systemLangPackSettings_;
    static LanguageConfig langConfig_;
    static bool initialized_;

    /// <summary>Once at the start, before the first form.</summary>
    public static void Init()
    {
        UseResourceLanguage = true;
        initialized_ = false;
        if (Config.MULTIPLE_PACKAGE)
        {
            InitStaticFields();
            (Font.requestFontScale_, Font.requestFontOffset_) = (100, 0);
        }
        JOYSTICK_EMULATION = PlayerPrefs.GetString("JOYSTICK_EMULATION");
        if (systemLangPackFiles_ == null)
            ListLanguages();
        systemLangPackSettings_ = Array.ConvertAll(systemLangPackFiles_, row => langConfig_.GetLanguageSettings(row[2]));
        langConfig_.switchable_ |= Array.Exists(systemLangPackSettings_, s => s.Check(LanguageConfig.Flag.Switch));
        langConfig_.creatable_ |= Array.Exists(systemLangPackSettings_, s => s.Check(LanguageConfig.Flag.Create));

        var locale = JLocale.GetDefault();
        DropOutdatedChoice(locale);
        PreferenceStore.SetString(PREF_LAST_LOCALE, locale.ToString());
        if (!PreferenceStore.HasKey(PREF_LANG_PACK))
            MatchLocale(locale);
        PreferenceStore.Save();

        if (Storage.Read(Storage.MEDIA_RESOURCE, false, FORMAT_FILE) is { } formats)
        {
            langPackFormats_ = ReadFormats(formats);
            if (!SetLanguagePack(GetSafeChoice(), null, false))
                SetLanguagePack(null, null, true);
            ClearCache();
        }
        IApplication.GetCurrentApp()?.AddUpdatedEvent(RemoveExpiredTranslateCache);
        CheckNewLanguage();
        MakeBuiltInMultiLangTable();
        if ((Config.DEBUG || ActionReplay.Mode != ActionReplay.Modes.None) && PreferenceStore.GetString("DEVCMD_FORCE_TRANSLATION") == "on")
            StartForceTranslation();
        initialized_ = true;
    }

    /// <summary>For a program that runs several games after each other.</summary>
    public static void InitStaticFields()
    {
        language_ = priorityLanguage_ = -1;
        builtInTextTable_ = null;
        builtInSoftLabels_ = null;
        translateTableMethod_ = null;
        langConfig_ = null;
        langPackRecords_ = null;
        langPackLines_ = null;
        langPackFormats_ = null;
        langPackFolders_ = null;
        langPackFile_ = langPackCode_ = langPackTitle_ = langPackAuthor_ = null;
        langPackScale_ = -1;
        langPackDefines_ = [];
        (builtInMultiLangTable_, builtInMultiLangCode_, consoleTextTable_) = ([], null, []);
        systemLangPackFiles_ = disableLangPackFiles_ = null;
        systemLangPackSettings_ = null;
        translateEnable_ = true;
        ClearTextTable();
        ClearSoftLabelTable();
        ClearCache();
        IApplication.GetCurrentApp()?.RemoveUpdatedEvent(RemoveExpiredTranslateCache);
    }

    /// <summary>The packs that came with the game; null when there are none.</summary>
    static JarInflater OpenLanguageArchive() =>
        Storage.Read(Storage.MEDIA_RESOURCE, false, LANGUAGE_ARCHIVE) is { } data ? new JarInflater(data) : null;

    static void ListLanguages()
    {
        langConfig_ = new LanguageConfig();
        LanguageConfig.ClearCache();
        var rows = new List<string[]> { new[] { "日本語", VANTO_JAPANESE, "ja-JP" }, new[] { "English", VANTO_ENGLISH, "en-US" } };
        try
        {
            if (OpenLanguageArchive() is { } archive)
                using (archive)
                {
                    langConfig_.enable_ = true;
                    if (archive.Exist(SETTINGS_FILE))
                        langConfig_.Load(archive.GetData(SETTINGS_FILE));
                    AddPacks(rows, archive);
                }
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            ReportDamagedArchive(e);
        }
        foreach (var row in rows)
            SwitchOff(langConfig_.GetLanguageSettings(row[2]));

        // A stable order: of equal priorities, the archive's.
        var sorted = rows.OrderByDescending(row => langConfig_.GetLanguageSettings(row[2]).priority_).ToLookup(IsDisabled);
        (systemLangPackFiles_, disableLangPackFiles_) = (sorted[false].ToArray(), sorted[true].ToArray());

        static bool IsDisabled(string[] row) => langConfig_.GetLanguageSettings(row[2]).Check(LanguageConfig.Flag.Disable);
    }

    static void AddPacks(List<string[]> rows, JarInflater archive)
    {
        var known = new Dictionary<string, string[]>();
        foreach (var name in archive.GetFiles())
        {
            if (name.Contains('/') || !name.EndsWith(".csv", StringComparison.OrdinalIgnoreCase))
                continue;
            LanguagePackInfo info;
            try
            {
                info = GetLanguagePackInfo(archive.GetData(name));
            }
            catch (Exception e) when (e is not ThreadEnd)
            {
                // One damaged pack hides no other.
                Log.Info(name, e);
                continue;
            }
            // Packs in two files have one identity.
            var identity = info.Title + "." + info.Code + "." + info.Author;
            if (known.TryGetValue(identity, out var row))
                row[1] = name.Contains("(cpy)") ? row[1] + "," + name : name + "," + row[1];
            else
                rows.Add(known[identity] = [info.Title ?? info.Code, name, info.Code]);
        }
    }

    static void ReportDamagedArchive(Exception e)
    {
        if (!Config.PRINT)
            return;
        Log.Info(LANGUAGE_ARCHIVE, e);
        var dialog = new Dialog(Dialog.DIALOG_ERROR, "error");
        dialog.SetText(e.Message ?? "");
        dialog.Show();
        IApplication.Sleep(1000);
    }

    /// <summary>Takes a language out when the build has it switched off.</summary>
    static void SwitchOff(LanguageConfig.Settings settings)
    {
        var isOn = settings.code_ switch
        {
            "zh-cn" => Config.LANG_CN_ENABLE,
            "zh-hk" => Config.LANG_HK_ENABLE,
            "zh" => Config.LANG_TW_ENABLE,
            "th" => Config.LANG_TH_ENABLE,
            "ko" => Config.LANG_KR_ENABLE,
            "fr" => Config.LANG_FR_ENABLE,
            "de" => Config.LANG_DE_ENABLE,
            "it" => Config.LANG_IT_ENABLE,
            "es" => Config.LANG_ES_ENABLE,
            "pt" => Config.LANG_PT_ENABLE,
            "ru" => Config.LANG_RU_ENABLE,
            "ar" => Config.LANG_AR_ENABLE,
            "hi" => Config.LANG_HI_ENABLE,
            "tr" => Config.LANG_TR_ENABLE,
            "id" => Config.LANG_ID_ENABLE,
            _ => true,
        };
        if (!isOn)
            settings.flag_ |= LanguageConfig.Flag.Disable;
    }

    /// <summary>A choice is kept until the machine's language changes or the chosen language is no longer offered.</summary>
    static void DropOutdatedChoice(JLocale locale)
    {
        if (!PreferenceStore.HasKey(PREF_LANG_PACK))
            return;
        var choice = PreferenceStore.GetString(PREF_LANG_PACK);
        var isMatched = PreferenceStore.GetInt(PREF_LANG_MATCH) != 0;
        var isBuiltIn = choice.StartsWith('*') && PreferenceStore.GetInt(PREF_USER_CHANGED) == 0;
        if (langConfig_.switchable_
            && (isMatched || choice != "" && !isBuiltIn)
            && PreferenceStore.GetString(PREF_LAST_LOCALE) == locale.ToString()
            && !Array.Exists(disableLangPackFiles_, row => row[1] == choice))
            return;
        PreferenceStore.DeleteKey(PREF_LANG_PACK);
        Log.Print("PlayerPrefs.DeleteKey(PREF_LANG_PACK)");
    }

    static void MatchLocale(JLocale locale)
    {
        var match = FindLanguage(systemLangPackFiles_, locale);
        PreferenceStore.SetInt(PREF_LANG_MATCH, match != null ? 1 : 0);
        if ((match ?? systemLangPackFiles_.FirstOrDefault()) is { } chosen)
            PreferenceStore.SetString(PREF_LANG_PACK, chosen[1]);
    }

    /// <summary>
    /// The stored choice. A pack can spoil the game's tables, and then no start would ever end: when two in a row never came
    /// to the title with this pack, the built-in language takes its place. One alone says nothing against it, as the player may
    /// have ended the game while it was loading, or the power failed.
    /// </summary>
    static string GetSafeChoice()
    {
        var choice = PreferenceStore.GetString(PREF_LANG_PACK, null);
        // In a second copy of the game, the mark may be that of the first one, which is just starting.
        if (string.IsNullOrEmpty(choice) || choice[0] == '*' || Machine.IsDataFolderTaken)
            return choice;
        var trial = PreferenceStore.GetString(PREF_LANG_TRIAL);
        if (trial != SecondTrial + choice)
        {
            PreferenceStore.SetString(PREF_LANG_TRIAL, trial == choice ? SecondTrial + choice : choice);
            PreferenceStore.Save();
            IApplication.GetCurrentApp()?.AddUpdatedEvent(WaitForTitle);
            return choice;
        }
        Log.Info($"The game did not start with the language pack {choice}.", null);
        PreferenceStore.SetString(PREF_LANG_PACK, choice = Japanese() ? VANTO_JAPANESE : VANTO_ENGLISH);
        PreferenceStore.SetInt(PREF_LANG_MATCH, 1);
        ConfirmLanguagePack();
        return choice;
    }

    static void WaitForTitle(object sender, EventArgs e)
    {
        if (((IApplication)sender).GetFormManager()?.GetTopForm() is not { } top || !top.GetTypeName().Contains("Title"))
            return;
        ConfirmLanguagePack();
        ((IApplication)sender).RemoveUpdatedEvent(WaitForTitle);
    }

    /// <summary>The game runs with the loaded pack.</summary>
    public static void ConfirmLanguagePack()
    {
        PreferenceStore.DeleteKey(PREF_LANG_TRIAL);
        PreferenceStore.Save();
    }

    /// <summary>The row for the machine's language and country, else one for its language. Of several, the last.</summary>
    static string[] FindLanguage(string[][] rows, JLocale locale)
    {
        var language = locale.GetLanguage().ToLowerInvariant();
        var country = locale.GetCountry().ToLowerInvariant();
        if (language == "ja" && Config.LANGUAGE == ENGLISH)
            return null;
        if (language == "zh")
            country = country switch { "sg" => "cn", "hk" or "mo" => "tw", _ => country };
        return Array.FindLast(rows, row => row[2].ToLowerInvariant() == language + "-" + country)
            ?? Array.FindLast(rows, row => row[2].ToLowerInvariant().Split('-')[0] == language);
    }

    /// <summary>How text files are cut into lines and segments: "talk,124,9", separators by their character codes.</summary>
    static Dictionary<string, LangPackFormat> ReadFormats(byte[] data)
    {
        var formats = new Dictionary<string, LangPackFormat>();
        foreach (var line in StringUtil.GetString(data).Replace("\r", "").Split('\n'))
        {
            if (line.Split(',') is not [var file, var lineCode, var segCode, ..])
                throw new IllegalFileException("language_pack_format.txt の解析に失敗");
            formats[file.ToLowerInvariant()] = new LangPackFormat
            {
                File = file,
                LineCode = (char)int.Parse(lineCode, CultureInfo.InvariantCulture),
                SegCode = (char)int.Parse(segCode, CultureInfo.InvariantCulture),
            };
        }
        return formats;
    }

    public static LanguageConfig.Settings GetSettings() => langConfig_?.GetLanguageSettings(GetLanguageCode());

    /// <summary>The player may choose another language.</summary>
    public static bool IsLanguageSwitch() => GetSettings()?.Check(LanguageConfig.Flag.Switch) ?? false;

    /// <summary>The language screen offers the tools for translators.</summary>
    public static bool IsLanguageCreate() => Config.DEBUG;

    public static string[][] GetSystemLanguagePackFiles() => systemLangPackFiles_;
}
