namespace form;

/// <summary>The game's stack of screens.</summary>
public partial class FormManager : FormManagerBase
{
    const int FramesPerSecond = 20;

    /// <summary>Keys with which a player answers, or opens something.</summary>
    const int Presses = Canvas.KEY_SELECT | Canvas.KEY_SOFT1 | Canvas.KEY_SOFT2;

    /// <summary>Updates for which a talk stays hidden after one with another speaker.</summary>
    const int SpeakerPause = 5;

    int lastTopFormId_ = -1, lastTopFormType_ = -1, lastTopFormChara_;

    public FormManager() => tagFps_ = FramesPerSecond;

    public static new FormManager GetInstance() => (FormManager)(instance_ ??= new FormManager());

    public override void PreUpdate()
    {
        var top = GetTopForm();
        if (missedKey_ != 0 && top is GameForm map)
            PressMissedKey(map);
        base.PreUpdate();
        GamePad.GetInstance().FollowHand();
        FollowSurprise(top);
        if (top is SubForm screen)
            OpenTalk(screen);
        else if (top is GameForm game && lastTopFormId_ == AppData.FORMID_SUB)
        {
            if (lastTopFormType_ == SubForm.TYPE_TALK)
                game.EndTalk();
            // The view may have been led to the land because the player wants it.
            if (lastTopFormType_ != SubForm.TYPE_CAMERAMOVE)
                game.EndScreen();
        }
        KeepGameInMind(top);
        lastTopFormId_ = top?.id_ ?? -1;
    }

    /// <summary>Keeps the player from answering a talk that has only just appeared, and parts two speakers.</summary>
    void OpenTalk(SubForm screen)
    {
        var speaker = screen.humanCharaIndex_ is [var first, ..] ? first : 0;
        var isTalk = screen.type_ == SubForm.TYPE_TALK;
        if (isTalk && lastTopFormId_ == AppData.FORMID_GAME)
            screen.touchInvalidTime_ = JSystem.CurrentTimeMillis();
        else if (isTalk && lastTopFormId_ == AppData.FORMID_SUB && lastTopFormType_ == SubForm.TYPE_TALK
            && screen.humanCharaIndex_ != null && speaker != lastTopFormChara_)
            screen.wait_ = SpeakerPause;
        (lastTopFormType_, lastTopFormChara_) = (screen.type_, speaker);
    }
}
