namespace form;

/// <summary>The game's stack of screens.</summary>
public partial class FormManager : FormManagerBase
{
    const int FramesPerSecond = 20;

    /// <summary>Updates for which a talk stays hidden after one with another speaker.</summary>
    const int SpeakerPause = 5;

    /// <summary>Updates for which a press on a soft key was meant for the map below what has come up by itself.</summary>
    const int Surprise = 5 * FramesPerSecond;

    int lastTopFormId_ = -1, lastTopFormType_ = -1, lastTopFormChara_;

    /// <summary>Updates since something came up over the map by itself. It ends with the player's first answer.</summary>
    int surprise_ = Surprise;

    /// <summary>The soft key that he missed by it.</summary>
    int keyForLater_;

    public FormManager() => tagFps_ = FramesPerSecond;

    public static new FormManager GetInstance() => (FormManager)(instance_ ??= new FormManager());

    /// <summary>A screen has just come up over the map, and nobody had asked for it.</summary>
    internal bool IsSurprise => surprise_ < Surprise;

    public override void PreUpdate()
    {
        var top = GetTopForm();
        base.PreUpdate();
        if (keyForLater_ != 0 && top is GameForm map)
            PressKeptKey(map);
        GamePad.GetInstance().FollowHand();
        FollowSurprise(top);
        if (top is SubForm screen)
            OpenTalk(screen);
        else if (top is GameForm game && lastTopFormId_ == AppData.FORMID_SUB && lastTopFormType_ == SubForm.TYPE_TALK)
            game.EndTalk();
        lastTopFormId_ = top?.id_ ?? -1;
    }

    void FollowSurprise(FormBase top)
    {
        const int Answers = Canvas.KEY_SELECT | Canvas.KEY_SOFT1 | Canvas.KEY_SOFT2;
        var isNew = lastTopFormId_ == AppData.FORMID_GAME && AppData.GetInstance().frmGame_.IsInterrupted
            // Nobody sees the moves of the camera as a screen.
            || IsSurprise && lastTopFormType_ == SubForm.TYPE_CAMERAMOVE;
        if (top is not SubForm || Canvas.GetInstance().GetKeyPulse(Answers))
            surprise_ = Surprise;
        else if (isNew)
            surprise_ = 0;
        else if (IsSurprise)
            surprise_++;
    }

    void PressKeptKey(GameForm map)
    {
        var canvas = Canvas.GetInstance();
        if (map.state_ == GameForm.STATE_MAIN && canvas.GetSoftLabelR() != AppData.softLabels_[AppData.SOFT_MENU])
            return;
        if (map.state_ == GameForm.STATE_MAIN)
            canvas.KeyClickImmediate(keyForLater_);
        keyForLater_ = 0;
    }

    /// <summary>A soft key was clicked. If it belonged to the map, which something has covered meanwhile, it works when the map is back.</summary>
    internal bool KeepForLater(int key)
    {
        if (!IsSurprise || !GamePad.GetInstance().IsKeyMeant(surprise_))
            return false;
        keyForLater_ = key;
        // The next clicks were meant for what the key would have opened.
        if (GetTopForm() is SubForm screen)
            screen.touchInvalidTime_ = JSystem.CurrentTimeMillis();
        return true;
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
