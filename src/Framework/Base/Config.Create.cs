using System.Reflection;
using System.Text.RegularExpressions;

namespace vanto.common.cfg;

partial class Config
{
    /// <summary>Settings that belong to the whole program: a game inside another one can't change them.</summary>
    public static readonly string[] SKIP_OVERRIDE_STATIC_FIELD_NAMES =
    [
        "DEBUG", "PTW", "COUNT_ENABLE", "PRINT", "USE_UNUSE_CHECK", "NUMPADCONTROL", "NEXA_EDITOR", "AD_UNIT_ID",
        "DEBUG_CMD", "DEBUG_SEND_SC", "DEBUG_CMD_DEV", "SHOW_DEBUG", "SHOW_FPS", "SHOW_MEM", "MUTE_SE", "FPS_UNLIMITED",
        "SHOW_GUIDEPOINT", "DEBUG_SLOW", "DEBUG_FAST", "DEBUG_MONEYUP", "MU_VC_APPEND_JA",
    ];

    /// <summary>Copies each static field that the game's class declares over the one of the same name here.</summary>
    public static void Create(Type config)
    {
        if (config == null)
            return;
        USE_FORMEDITOR = config.Assembly.GetType("MyFormEditor.Random") != null;
        const BindingFlags own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var field in config.GetFields(own))
        {
            if (!ApplicationManager.IsRootApplication && SKIP_OVERRIDE_STATIC_FIELD_NAMES.Contains(field.Name))
                continue;
            // The kind of program is decided by who builds it: saves, packages and keys depend on it.
            if (field.Name != nameof(APPLI_TYPE))
                Copy(field);
        }
        if (IsEditor)
        {
            Copy(config.GetField(nameof(APPLI_TYPE), own));
            EmulateBuild();
        }
        if (DEBUG)
            EnableAllLanguages();
    }

    static void Copy(FieldInfo field)
    {
        var target = typeof(Config).GetField(field.Name, BindingFlags.Static | BindingFlags.Public);
        if (target is { IsLiteral: false, IsInitOnly: false })
            target.SetValue(null, field.GetValue(null));
    }

    /// <summary>A developer plays what another build would be.</summary>
    static void EmulateBuild()
    {
        LANGUAGE = PlayerPrefs.GetString("BUILD_EMULATION", "") switch { "mu" => -1, "ja" => 0, "en" => 1, _ => LANGUAGE };
        if (BUILD_TIMESTAMP == "")
            BUILD_TIMESTAMP = new JCalendar().GetString("[YY]/[M]/[D] [HH]:[mm]");
    }

    static void EnableAllLanguages() =>
        LANG_IT_ENABLE = LANG_ES_ENABLE = LANG_PT_ENABLE = LANG_RU_ENABLE = LANG_AR_ENABLE = LANG_HI_ENABLE = LANG_TR_ENABLE
            = LANG_ID_ENABLE = LANG_EN_ENABLE = LANG_CN_ENABLE = LANG_TW_ENABLE = LANG_HK_ENABLE = LANG_KR_ENABLE
            = LANG_TH_ENABLE = LANG_FR_ENABLE = LANG_DE_ENABLE = true;

    /// <summary>A developer's own setting, "key = value" in config.inf beside the saves. Null when it isn't there.</summary>
    public static string GetConfigValue(string key)
    {
        var file = Path.Combine(Machine.DataFolder, "config.inf");
        if (!File.Exists(file))
            return null;
        var line = Regex.Match(File.ReadAllText(file), $@"^\s*{Regex.Escape(key)}\s*=\s*([a-zA-Z0-9]+)", RegexOptions.Multiline);
        return line.Success ? line.Groups[1].Value : null;
    }
}
