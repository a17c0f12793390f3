namespace form;

// Touches and keys that all small screens understand.
partial class SubForm
{
    /// <summary>A talk takes no touch for so long after it has opened over the main screen.</summary>
    const int TouchLockMillis = 500;

    /// <summary>Half the width of what belongs to a small screen, in pixels. Farther out a tap leaves it.</summary>
    const int ReachOfWindow = 170;

    public override int GetTouchValue(int type, int index) => (type & ValueTypes) switch
    {
        GameView.VALUE_SELECT => select_,
        GameView.VALUE_SELECT2 => select2_,
        GameView.VALUE_SCROLL => scrollValue_,
        GameView.VALUE_PAGE or GameView.VALUE_BUILDCATEGORY => page_,
        _ => base.GetTouchValue(type, index),
    };

    public override void SetTouchValue(int type, int value)
    {
        switch (type & ValueTypes)
        {
            case GameView.VALUE_SELECT:
                select_ = value;
                break;
            case GameView.VALUE_SELECT2:
                select2_ = value;
                break;
            case GameView.VALUE_SCROLL:
                scrollValue_ = value;
                break;
            case GameView.VALUE_PAGE or GameView.VALUE_BUILDCATEGORY:
                page_ = value;
                break;
            case GameView.VALUE_UDARROWCNT:
                udArrowCnt = value;
                break;
            default:
                base.SetTouchValue(type, value);
                break;
        }
    }

    /// <summary>Escape never confirms. Screens with a soft key for back have seen it already.</summary>
    public override bool ProcessBackKey()
    {
        if (MyConfig.Is_androidAppli())
            canvas_.KeyClick(Canvas.KEY_SELECT);
        return true;
    }

    /// <summary>A tap beside the window goes back.</summary>
    void Touch_outWindow()
    {
        if (pad_.mode_ == GamePad.MODE_FULL || rightSoftLabel_ != AppData.softLabels_[AppData.SOFT_MODORU])
            return;
        var (width, height) = (view_.GetGameWidth(), view_.GetGameHeight());
        if (width <= 240)
        {
            var bottom = height / 2 + ReachOfWindow;
            if (height > bottom)
                AddBackTouch(0, bottom, 240, height - bottom);
        }
        else if (width > 2 * ReachOfWindow + 1)
        {
            AddBackTouch(0, 0, width / 2 - ReachOfWindow, height);
            AddBackTouch(width / 2 + ReachOfWindow, 0, width / 2 - ReachOfWindow, height);
        }
    }

    static void AddBackTouch(int x, int y, int w, int h) =>
        GameView.AddTouch(GameView.ID_KEYCLICK, GameView.KEYID_SOFT2, x, y, w, h, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));

    /// <summary>A tap anywhere that hits nothing else confirms.</summary>
    static void AddConfirmTouch() => GameView.AddTouch(GameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));

    /// <summary>A clock that was set back doesn't lock it for hours.</summary>
    bool IsTouchLocked => JSystem.CurrentTimeMillis() - touchInvalidTime_ is >= 0 and < TouchLockMillis;

    /// <summary>What this screen has opened is done, and so is the screen itself.</summary>
    bool IsDoneBelow()
    {
        var isDone = subForm_?.result_ == 0;
        subForm_ = null;
        if (isDone)
            Pop(0);
        return isDone;
    }
}
