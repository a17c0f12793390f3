using System.Text.RegularExpressions;
using vanto.nexa.analytics;

namespace vanto.nexa.util;

// Changing the language.
partial class Language
{
    /// <summary>The player's own pack, in the data folder.</summary>
    const string CUSTOM_LANG_FILE = "_custom_lang_pack.csv";

    /// <summary>The choice in force: a built-in language, one or two packs joined by a comma, or where a player's own pack came from.</summary>
    public static string langPackFile_;

    [GeneratedRegex(@"^[a-zA-Z0-9_\-\(\)]+\.csv(,[a-zA-Z0-9_\-\(\)]+\.csv)?$")]
    private static partial Regex PackNames { get; }

    /// <summary>Where the player's own pack came from, null when there is none.</summary>
    public static string GetCustomLanguagePackLocation() => PreferenceStore.GetString(PREF_CUSTOM_LANG_LOCATION, null);
    public static string GetLanguagePackFile() => langPackFile_;

    /// <summary>Changes the language of everything that is drawn from now on.</summary>
    /// <param name="file">See <see cref="langPackFile_"/>. Null or empty: the built-in language of the machine.</param>
    /// <param name="data">The pack itself, when it is the player's own and new.</param>
    /// <param name="save">The choice also counts for the next start.</param>
    /// <returns>False: the pack cannot be used. Then nothing has changed.</returns>
    public static bool SetLanguagePack(string file, byte[] data, bool save)
    {
        Log.Print($"SetLanguagePack[{file ?? "null"}]");
        var restore = RememberState();
        try
        {
            ChooseBuiltInTexts(file);
            if (file is VANTO_JAPANESE or VANTO_ENGLISH)
                LoadBuiltIn(file, save);
            else if (!LoadPack(file, data, save))
            {
                restore();
                return false;
            }
            if (initialized_ && file != null)
                PreferenceStore.SetInt(PREF_USER_CHANGED, 1);
            PreferenceStore.Save();
            TextLayout.ClearCache();
            return true;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            restore();
            TextLayout.ClearCache();
            if (file is VANTO_JAPANESE or VANTO_ENGLISH)
                throw;
            Log.Info("SetLanguagePack", e);
            if (!IsShipped(file))
                ReportDamagedPack(e);
            return false;
        }
    }

    /// <summary>Packs are built on the English texts, whatever the machine speaks.</summary>
    static void ChooseBuiltInTexts(string file)
    {
        if (file == null)
            return;
        priorityLanguage_ = -1;
        if (English())
        {
            if (file == VANTO_JAPANESE)
                priorityLanguage_ = JAPANESE;
        }
        else if (Japanese() && file is not ("" or VANTO_JAPANESE))
            priorityLanguage_ = ENGLISH;
    }

    static void LoadBuiltIn(string file, bool save)
    {
        LoadLanguagePack(null, null);
        langPackFile_ = file;
        if (save)
            PreferenceStore.SetString(PREF_LANG_PACK, file);
        TrackChoice(save, file);
    }

    static bool IsShipped(string file) => string.IsNullOrEmpty(file) || PackNames.IsMatch(file);

    static bool LoadPack(string file, byte[] data, bool save)
    {
        var (pack, partner) = (data, default(byte[]));
        if (data == null && !string.IsNullOrEmpty(file))
        {
            if (IsShipped(file))
                (pack, partner) = ReadShippedPack(file);
            else if (Storage.Exists(Storage.MEDIA_DATAFOLDER, CUSTOM_LANG_FILE))
                pack = Storage.Read(Storage.MEDIA_DATAFOLDER, false, CUSTOM_LANG_FILE);
            else
                return false;
        }
        // A pack that is no longer there: back to the machine's own language.
        if (pack == null)
            priorityLanguage_ = -1;
        LoadLanguagePack(pack, partner);
        if (IsShipped(file))
        {
            langPackTitle_ = GetTitle(langPackCode_) ?? langPackTitle_;
            langPackAuthor_ = MAKER;
            TrackChoice(save, langPackCode_);
        }
        else
        {
            if (save)
            {
                Storage.Write(Storage.MEDIA_DATAFOLDER, false, CUSTOM_LANG_FILE, pack);
                PreferenceStore.SetString(PREF_CUSTOM_LANG_LOCATION, file);
            }
            if (PreferenceStore.GetInt(PREF_CUSTOM_LANG_SEND) == 1)
                TrackChoice(save, langPackCode_, langPackAuthor_, URLEncoder.Encode(file));
            else
                TrackChoice(save, langPackCode_);
        }
        if (save)
            PreferenceStore.SetString(PREF_LANG_PACK, file ?? "");
        langPackFile_ = file;
        return true;
    }

    /// <summary>Two files: the second holds what the first leaves out.</summary>
    static (byte[] Pack, byte[] Partner) ReadShippedPack(string file)
    {
        using var archive = OpenLanguageArchive();
        var names = file.Split(',');
        return (archive?.GetData(names[0]), names.Length > 1 ? archive?.GetData(names[1]) : null);
    }

    static void ReportDamagedPack(Exception e)
    {
        var dialog = new Dialog(Dialog.DIALOG_INFO, "Error");
        dialog.SetText(e.Message.Trim() is { Length: > 0 } message ? message : "An error has occurred.");
        dialog.Show();
    }

    static void TrackChoice(bool send, params string[] page)
    {
        AnalyticsTracker.TrackPageView(true, "", string.Join('/', page));
        if (!send)
            return;
        Log.Print($"DispatchPageView[SetLanguagePack{(page[0] is VANTO_JAPANESE or VANTO_ENGLISH ? "    MultiType" : "")}]");
        AnalyticsTracker.DispatchPageView();
    }
}
