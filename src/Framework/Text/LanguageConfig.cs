using System.Globalization;
using System.Text.RegularExpressions;

namespace vanto.nexa.util;

/// <summary>
/// Which languages a build offers, in which order, and what players may do with them: the file "config.inf" beside the
/// language packs. What it leaves open follows from the language that the build is made for.
/// </summary>
public partial class LanguageConfig
{
    [Flags]
    public enum Flag
    {
        None = 0,

        /// <summary>The player may switch to the language.</summary>
        Switch = 1,

        /// <summary>Packs for it may be made.</summary>
        Create = 2,

        /// <summary>It is not offered.</summary>
        Disable = 4,

        /// <summary>Not said.</summary>
        Empty = 255,
    }

    public class Settings(string code, int priority, Flag flag)
    {
        public string code_ = code.ToLowerInvariant().Trim();

        /// <summary>Higher ones come first. -1: not said.</summary>
        public int priority_ = priority;
        public Flag flag_ = flag;

        public Settings(Settings settings) : this(settings.code_, settings.priority_, settings.flag_) { }

        public bool Check(Flag flag) => (flag_ & flag) != 0;
    }

    enum Section { None, Config, Global, Languages }

    /// <summary>Answers by the code as it was asked. Whoever switches a language off changes the answer itself.</summary>
    static readonly Dictionary<string, Settings> settingCache_ = [];

    public int version_;
    public Flag flag_ = Flag.Empty;
    public readonly List<Settings> settings_ = [];

    /// <summary>Some offered language may be switched to; packs may be made for some.</summary>
    public bool switchable_, creatable_;

    /// <summary>There are language packs at all.</summary>
    public bool enable_;

    public static void ClearCache() => settingCache_.Clear();

    [GeneratedRegex(@"\[\s*config\s*\]", RegexOptions.IgnoreCase)]
    private static partial Regex ConfigHead { get; }

    [GeneratedRegex(@"\[\s*(global|language)\s*settings\s*.?(ja|en|mu)?\s*\]", RegexOptions.IgnoreCase)]
    private static partial Regex SettingsHead { get; }

    [GeneratedRegex(@"([a-zA-Z0-9]+)\s*=\s*(.*)")]
    private static partial Regex KeyLine { get; }

    public void Load(byte[] src)
    {
        if (src == null)
            return;
        settings_.Clear();
        flag_ = Flag.Empty;
        var section = Section.None;
        var accepted = new HashSet<Section>();
        var number = 0;
        foreach (var full in StringUtil.GetString(src).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            number++;
            var line = full.Trim();
            if (line == "" || line[0] == ';')
                continue;
            if (ConfigHead.IsMatch(line))
                section = Section.Config;
            else if (SettingsHead.Match(line) is { Success: true } head)
                section = Accept(head, accepted);
            else if (section != Section.None && !ReadKey(section, line))
                throw new IllegalFileException($"Failed to load language setting.\r\n{number}:{line.Replace('\t', ' ')}");
        }
        // Of equal priorities, the one that stands first in the file comes first.
        for (var i = 0; i < settings_.Count; i++)
            settings_[i].priority_ += settings_.Count - i;
    }

    /// <summary>A section may be marked for one kind of build. Without a mark it serves all, unless an earlier one did.</summary>
    static Section Accept(Match head, HashSet<Section> accepted)
    {
        var section = char.ToLowerInvariant(head.Groups[1].Value[0]) == 'g' ? Section.Global : Section.Languages;
        var own = Config.LANGUAGE switch { 0 => "ja", 1 => "en", _ => "mu" };
        var mark = head.Groups[2].Value.ToLowerInvariant();
        if (mark != own && (mark != "" || accepted.Contains(section)))
            return Section.None;
        accepted.Add(section);
        return section;
    }

    bool ReadKey(Section section, string line)
    {
        if (KeyLine.Match(line) is not { Success: true } match)
            return false;
        var value = match.Groups[2].Value.Trim();
        switch (section, match.Groups[1].Value.ToLowerInvariant())
        {
            case (Section.Config, "version"):
                return TryReadInt(value, out version_);
            case (Section.Global, "flag"):
                return TryReadFlag(value, out flag_);
            case (Section.Languages, "code"):
                settings_.Add(new Settings(value.Replace("!", ""), -1, value.Contains('!') ? Flag.Disable : Flag.Empty));
                return true;
            case (Section.Languages, "priority"):
                if (settings_.Count == 0 || !TryReadInt(value, out var priority))
                    return false;
                settings_[^1].priority_ = priority * 100;
                return true;
            case (Section.Languages, "flag"):
                if (settings_.Count == 0 || !TryReadFlag(value, out var flag))
                    return false;
                var last = settings_[^1];
                last.flag_ = last.flag_ == Flag.Empty ? flag : last.flag_ | flag;
                return true;
            default:
                return true;
        }
    }

    static bool TryReadInt(string value, out int v)
    {
        v = -1;
        return value == "" || int.TryParse(value, CultureInfo.InvariantCulture, out v);
    }

    static bool TryReadFlag(string value, out Flag v)
    {
        v = value == "" ? Flag.Empty : Flag.None;
        foreach (var word in value.Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            Flag? flag = word.Trim().ToLowerInvariant() switch
            {
                "switch" => Flag.Switch,
                "create" => Flag.Create,
                "disable" => Flag.Disable,
                _ => null,
            };
            if (flag == null)
                return false;
            v |= flag.Value;
        }
        return true;
    }

    /// <summary>What counts for a language, whether the file names it, its family or neither.</summary>
    public Settings GetLanguageSettings(string code) => settingCache_.TryGetValue(code, out var known) ? known : FindSettings(code);

    Settings FindSettings(string code)
    {
        var full = code.ToLowerInvariant().Trim();
        var family = full.Split('-')[0];
        var found = settings_.FindLast(s => s.code_ == full) ?? settings_.FindLast(s => s.code_ == family);
        var settings = found != null ? new Settings(found) : new Settings(full, -1, Flag.Empty);
        if (settings.flag_ == Flag.Empty)
            settings.flag_ = flag_;

        var (priority, flag) = GetDefaults(family);
        if (settings.priority_ == -1)
            settings.priority_ = Math.Max(priority, 0);
        if (settings.flag_ == Flag.Empty)
            settings.flag_ = flag == Flag.Empty ? Flag.None : flag;
        return settingCache_[code] = settings;
    }

    (int Priority, Flag Flag) GetDefaults(string family)
    {
        const Flag Free = Flag.Switch | Flag.Create;
        var isJapanese = family == "ja";
        var isEnglish = family == "en";
        switch (Config.LANGUAGE)
        {
            case 0:
            case -1 when !Config.LANG_EN_ENABLE:
                return isJapanese ? (enable_ ? 200 : 0, Flag.None) : (0, Flag.Disable);
            case 1 when enable_:
                return (isEnglish ? 200 : isJapanese ? 100 : 0, Free);
            case 1:
                return (0, isEnglish ? Flag.None : Flag.Disable);
            case -1:
                var isCurrent = Language.Japanese() ? isJapanese : Language.English() && isEnglish;
                if (enable_)
                    return (isCurrent ? 200 : isJapanese || isEnglish ? 100 : 0, Free);
                return isCurrent ? (200, Flag.None) : (0, Flag.Disable);
            default:
                return (-1, Flag.Empty);
        }
    }
}
