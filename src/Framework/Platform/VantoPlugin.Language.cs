namespace vanto.nexa.native;

partial class VantoPlugin
{
    static LanguageSelectForm languageDialog_;
    static string[] languageResults_;

    /// <summary>Opens the language picker. The form that calls goes on once it has closed.</summary>
    /// <param name="index">The language in use.</param>
    public static void StartLanguagePanel(string[] languages, int index, string customPackLocation, int mode)
    {
        UiThread.Run(() =>
        {
            var app = IApplication.GetCurrentApp();
            app.Deactivate();
            if (!Config.FORM_LANGUAGESELECT)
            {
                Tell("startLanguagePanel", languages, index, customPackLocation, mode);
                return;
            }
            languageResults_ = null;
            languageDialog_ = new LanguageSelectForm(languages, index, customPackLocation);
            app.GetFormManager().Push(languageDialog_);
        });
        Language.SaveNewLanguage();
    }

    public static bool IsLanguagePanelFinish() =>
        Config.FORM_LANGUAGESELECT || Config.BUILD_TYPE == Config.BUILDTYPE_HATCH || Ask("isLanguagePanelFinish", true);

    /// <summary>{choice, what belongs to it}. No choice: the player went back.</summary>
    public static string[] GetLanguagePanelResult()
    {
        if (!Config.FORM_LANGUAGESELECT)
            return util.StringUtil.GetStrArray(Ask<string>("getLanguagePanelResult", null)) ?? new string[2];
        if (languageDialog_ == null)
            return new string[2];
        languageResults_ = languageDialog_.GetResults();
        languageDialog_ = null;
        return languageResults_;
    }
}
