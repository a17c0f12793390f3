namespace form;

// Stories come up over the map by themselves, also under a hand that is about to click. What was meant for "Menu" or "Save"
// answers no story, and works when the map is back.
partial class FormManager
{
    /// <summary>For so many updates after a story has come up, somebody may still press what was there before.</summary>
    const int Surprise = 6 * FramesPerSecond;

    /// <summary>Updates since a story came up. The player's first answer ends the surprise.</summary>
    int surprise_ = Surprise;

    /// <summary>The soft key of the map that a story has covered before the click; 0 = none.</summary>
    int missedKey_;

    /// <summary>Updates for which another click on a key means the same one: the player sees only now that it works.</summary>
    int echo_;

    /// <summary>Nobody could have seen the story by then: the click was surely meant for the map.</summary>
    bool wasTooSoon_;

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
    /// <param name="isShown">The screen on top has a key of its own there. It takes the second click.</param>
    /// <returns>True: the click was meant for the map.</returns>
    internal bool IsMissed(int key, bool isShown)
    {
        if (echo_ > 0)
            return true;
        if (!IsSurprise || !GamePad.GetInstance().IsKeyMeant(surprise_))
            return false;
        if (isShown && missedKey_ != 0)
        {
            if (!wasTooSoon_)
                missedKey_ = 0;
            return false;
        }
        (missedKey_, wasTooSoon_) = (key, surprise_ < GamePad.TooSoon);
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
