namespace form;

// When the game could be saved, so that whoever leaves finds it again as it was.
partial class FormManager
{
    /// <summary>Updates until the running game is kept in mind again, and for which that waits at most.</summary>
    const int KeepInterval = FramesPerSecond, LongestWait = 10 * FramesPerSecond;

    int sinceKept_;

    /// <summary>Before an update. What the player does comes after a press, what the story does comes over the map.</summary>
    void KeepGameInMind(FormBase top)
    {
        sinceKept_++;
        var isNew = Canvas.GetInstance().GetKeyPulse(Presses) || top is GameForm && lastTopFormId_ != AppData.FORMID_GAME;
        if ((isNew || sinceKept_ >= KeepInterval && top is GameForm) && CanSave()
            && AppData.GetInstance().KeepInMind(canWait: !isNew && sinceKept_ < LongestWait))
            sinceKept_ = 0;
    }

    /// <summary>Nothing lies over the map but what the player has opened, and can close again.</summary>
    bool CanSave()
    {
        var map = AppData.GetInstance().frmGame_;
        var index = GetFormIndex(map);
        if (index == -1 || !map.CanSave || map.IsInterrupted && GetTopForm() != map)
            return false;
        while (++index < GetFormsNum())
        {
            if (GetForm(index) is SubForm screen && screen.GetRightSoftLabel() != AppData.softLabels_[AppData.SOFT_MODORU])
                return false;
        }
        return true;
    }

    /// <summary>The program ends, whoever has asked for it.</summary>
    public override void OnProcessEvent(AppEvent evt)
    {
        if (evt.Type == AppEventType.Exit)
            Leave();
    }

    /// <summary>Who would lose what he has played since the last save may stay, and make room for it.</summary>
    public override void EndGame()
    {
        if (Leave() is not { } trouble || IsLeftAllTheSame(trouble))
            base.EndGame();
    }

    Exception Leave()
    {
        var hub = AppData.GetInstance();
        return GetFormIndex(hub.frmGame_) == -1 ? null : hub.Leave(CanSave());
    }

    static bool IsLeftAllTheSame(Exception trouble)
    {
        var question = new Dialog(Dialog.DIALOG_YESNO, "確認");
        question.SetText(Language.LT("セーブに失敗しました【<0>】", AppData.GetInstance().saveLine_) + "<br>" + SaveTrouble.Explain(trouble)
            + "<br><br>" + Language.LT("ゲームを終了します"));
        question.SetSelected(1);
        return question.ShowSelection() == Dialog.BUTTON_YES;
    }
}
