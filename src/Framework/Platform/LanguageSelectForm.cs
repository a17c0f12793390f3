namespace vanto.nexa.form;

/// <summary>The language picker.</summary>
public partial class LanguageSelectForm : FormBase
{
    /// <summary>{number of the chosen language, null}; both are null when the player went back.</summary>
    readonly string[] results_ = new string[2];

    public LanguageSelectForm(string[] languages, int index, string customPackLocation) : base(FORMID_LANGUAGESELECT) { }

    public string[] GetResults() => results_;
}
