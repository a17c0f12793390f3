namespace form;

// Writing the game down. The page says at once whether it worked; a save that failed leaves the old one as it was.
partial class SubForm
{
    const int SaveAsked = 0, SaveDone = 1, SaveFailed = 2;

    /// <summary>What the page tells.</summary>
    ref int SaveStep => ref value1_;

    static readonly string[] saveChoices = ["書きとめる", "まだいい"];

    void Update_type_save()
    {
        if (SaveStep != SaveAsked)
        {
            if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
                Pop(SaveStep == SaveDone ? 0 : -1);
            return;
        }
        if (BrowseLines(saveChoices.Length))
        {
            if (select_ == 0)
                WriteSave();
            else
                Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void WriteSave()
    {
        try
        {
            apdat_.OnSaveGame(false);
            SaveStep = SaveDone;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or NotPermitException)
        {
            Log.Error(e);
            SaveStep = SaveFailed;
        }
    }

    void Draw_type_save(Graphics g)
    {
        DrawPage(g, LT("記録する"));
        if (SaveStep == SaveAsked)
        {
            for (var i = 0; i < saveChoices.Length; i++)
                DrawLine(g, i, LT(saveChoices[i]), "");
            DrawNote(g, LT("前の記録は、新しいものに替わります。"));
            return;
        }
        DrawFact(g, 0, LT(SaveStep == SaveDone ? "インクも乾きました。" : "書けませんでした。"), "");
        DrawNote(g, LT(SaveStep == SaveDone ? "安心して、お茶をどうぞ。" : "前の記録は無事です。ディスクの空きを見てください。"));
        AddConfirmTouch();
    }
}
