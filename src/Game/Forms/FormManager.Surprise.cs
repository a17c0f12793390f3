namespace form;

// Stories come up over the map by themselves, also under a hand that is about to click. What was meant for "Menu" or "Save"
// answers no story, and works when the map is back.
partial class FormManager
{
    /// <summary>Nobody sees a story and stops his hand sooner: for so many updates a press means what was there before.</summary>
    const int Surprise = 14;

    /// <summary>Updates for which that still holds. The player's first answer ends it.</summary>
    int surprise_;

    /// <summary>The soft key of the map that a story has covered before the click; 0 = none.</summary>
    int missedKey_;

    /// <summary>Updates for which another click on a key means the same one: the player sees only now that it works.</summary>
    int echo_;

    internal bool IsSurprise => surprise_ > 0;

    void FollowSurprise(FormBase top)
    {
        echo_ = Math.Max(echo_ - 1, 0);
        if (top is not SubForm screen || Canvas.GetInstance().GetKeyPulse(Presses))
            surprise_ = 0;
        else if (lastTopFormId_ == AppData.FORMID_GAME && AppData.GetInstance().frmGame_.IsInterrupted)
            surprise_ = Surprise;
        // Nobody sees a move of the camera as a screen.
        else if (IsSurprise && screen.type_ != SubForm.TYPE_CAMERAMOVE)
            surprise_--;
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
        (missedKey_, echo_) = (0, Surprise);
    }
}
