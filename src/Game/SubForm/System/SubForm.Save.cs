namespace form;

// Writes the game down and tells how that went. There is no button before it is over.
partial class SubForm
{
    public const int TYPE_SAVE = 10;

    const int SaveAsked = 0, SaveRunning = 1, SaveOver = 2;

    int saveState_;

    void Init_type_save()
    {
        InitDialog(LT("ゲームセーブ中"), "");
        saveState_ = SaveAsked;
    }

    void Update_type_save()
    {
        switch (saveState_)
        {
            case SaveAsked:
                // One picture first, so that the player knows what he waits for.
                saveState_ = SaveRunning;
                break;
            case SaveRunning:
                text_ = WriteSave();
                saveState_ = SaveOver;
                break;
            default:
                if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
                    Pop();
                break;
        }
    }

    /// <returns>What the player reads.</returns>
    static string WriteSave()
    {
        try
        {
            apdat_.SaveGame(false, true);
            return LT("ゲームセーブ完了");
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error(e);
            var text = LT("セーブに失敗しました【<0>】", apdat_.saveLine_) + "<br>";
            NoteError(text + e.Message);
            return text + SaveTrouble.Explain(e);
        }
    }

    /// <summary>Keeps the end of all errors for the support.</summary>
    static void NoteError(string text)
    {
        const int Most = 1024;
        ref var errors = ref apdat_.sysSave_.strs[AppData.SYSSAVES_ERROR];
        errors += ":" + text;
        if (errors.Length > Most)
            errors = errors[^Most..];
        apdat_.SaveSystem();
    }
}
