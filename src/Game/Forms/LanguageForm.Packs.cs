using vanto.nexa.io;

namespace system.form;

// Languages that players translate: downloaded from where one has put his, and templates for new ones. The work runs behind a HttpForm.
partial class LanguageForm
{
    const string Pack = "pack", OriginalFile = "orgFile", CopyFile = "copyFile";

    static void Download(HttpForm form, HttpForm.ResultData data) => data.Add(Pack, Http.Connect(langDownloadUrl_, null, false));

    void UseDownload(HttpForm form, HttpForm.ResultData data)
    {
        if (data.Succeed)
        {
            SetLanguage(langDownloadUrl_, (byte[])data.Get(Pack));
            return;
        }
        // The picker comes back when the player has read what went wrong.
        formMan_.Push(new LanguageForm { mode_ = ModeAfterFailure });
        formMan_.Push(SubForm.MakeDialog(data.Error, "", 0));
    }

    static void SendTemplate(bool isJapanese, HttpForm.ResultData data)
    {
        Language.MakeLangPackTemplate(isJapanese, AppData.APPLI_VERSION, out var file, out var original, out var copy, true);
        if (copy == null)
        {
            Send(OriginalFile, file, original, data);
            return;
        }
        var name = Path.GetFileNameWithoutExtension(file);
        Send(OriginalFile, name + "(org).csv", original, data);
        Send(CopyFile, name + "(cpy).csv", copy, data);
    }

    static void Send(string key, string file, string text, HttpForm.ResultData data)
    {
        var (service, hash) = (VantoBase.GetInstance(), GetHash(text));
        if (service.ConnectLangPackCheck(file, AppData.APPLI_VERSION, hash))
            service.ConnectLangPackSet(file, AppData.APPLI_VERSION, hash, text);
        data.Add(key, file);
    }

    /// <summary>The same for the same text on every machine.</summary>
    static int GetHash(string text) => text.Aggregate(0, (hash, c) => unchecked(hash * 31 + c));

    static void ShowTemplate(HttpForm form, HttpForm.ResultData data) =>
        VantoBase.GetInstance().ConnectLangPackWeb((string)data.Get(OriginalFile), (string)data.Get(CopyFile));
}
