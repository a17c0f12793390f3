namespace form;

// Stories come up over the map by themselves, also under a hand that is about to click. What was meant for "Menu" or "Save"
// answers no story, and works when the map is back.
partial class FormManager
{
    /// <summary>Nobody sees a story and stops his hand sooner: for so many updates a press means what was there before.</summary>
    const int Surprise = 14;

    /// <summary>Updates since a story came up. The player's first answer ends the surprise.</summary>
    int surprise_ = Surprise;

    /// <summary>The soft key of the map that a story has covered before the click; 0 = none.</summary>
    int missedKey_;

    /// <summary>Updates for which another click on a key means the same one: the player sees only now that it works.</summary>
    int echo_;

    internal bool IsSurprise => surprise_ < Surprise;

    void FollowSurprise(FormBase top)
    {
        echo_ = Math.Max(echo_ - 1, 0);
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

    /// <summary>A soft key was clicked.</summary>
    /// <returns>True: the click was meant for the map.</returns>
    internal bool IsMissed(int key)
    {
        if (echo_ > 0)
            return true;
        if (!IsSurprise)
            return false;
        missedKey_ = key;
        // The next clicks were meant for what the key would have opened.
        if (GetTopForm() is SubForm screen)
            screen.touchInvalidTime_ = JSystem.CurrentTimeMillis();
        return true;
    }

    /// <summary>The story may have left the map on its way to a guest: then the keys come back a little later.</summary>
    void PressMissedKey(GameForm map)
    {
        var canvas = Canvas.GetInstance();
        if (map.state_ != GameForm.STATE_MAIN || canvas.GetSoftLabelR() != AppData.softLabels_[AppData.SOFT_MENU])
            return;
        canvas.KeyClick(missedKey_);
        (missedKey_, echo_) = (0, FramesPerSecond);
    }
}
