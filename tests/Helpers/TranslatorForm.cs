using form;
using system.form;
using vanto.common.cfg;
using vanto.nexa.ui;

namespace Larkmoor.Helpers;

/// <summary>What a picker of the machine's own may answer. Return does it: page 0 sends a template to the server, page 1 fetches a pack from there.</summary>
public sealed class TranslatorForm(int page) : LanguageForm
{
    public override bool Update()
    {
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            Choose(page == 0 ? AnswerTemplate : AnswerDownload, page == 0 ? "en" : Config.COM_DEV + "translator/pack.csv");
        return true;
    }
}
