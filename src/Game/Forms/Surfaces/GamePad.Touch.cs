/*
 * Turns touches on the pad's areas into key presses for the canvas or into actions of the pad.
 * OnTouchEvent chooses by the id that was registered with the area: arrows and a few others are
 * held from touch to release, most of the rest act on a click through ClickKey. HoldSite and
 * HoldPadSwitch also measure how long a key is held, from a start time that is 0 while none runs.
 * A click ends in FlyOff, which starts the effect, except on the pad's switch.
 */
namespace surface;

partial class GamePad
{
    /// <summary>How long the site key is held on the title screen to get help.</summary>
    const int SupportHoldMillis = 5000;
    const int DebugHoldMillis = 1000;

    /// <summary>When the key went down; 0 = it isn't held.</summary>
    long webTouchBegin_, padTouchBegin_;

    public override void OnTouchEvent(TouchEvent evt)
    {
        var (id, type, key) = (evt.component.id, evt.type, evt.component.value);
        switch (id)
        {
            case ID_WEB:
                if (type != TouchEvent.TYPE_CLICK)
                    HoldSite(type);
                else
                    canvas_.KeyClick(key);
                break;
            // The arrows act as held keys, so their click sends nothing more.
            case >= ID_UP and <= ID_RIGHT:
                HoldKey(type, key);
                break;
            // Only the held state is dealt with here. A click on the same key fails this condition
            // and goes on to ClickKey.
            case ID_SELECT when type == TouchEvent.TYPE_ON:
                UserData.PAD_KEY_SELECT_ON = true;
                break;
            case ID_SKIP or ID_DIALOG or ID_SLOW:
                // A finger may rest on the key while the canvas no longer has it down; then it is
                // pressed again. HoldKey alone would not do that, as it ignores TYPE_ON.
                if (type == TouchEvent.TYPE_ON && !canvas_.CheckKeyState(key) && CheckFirstTouch(id))
                    canvas_.KeyDown(key, true);
                else
                    HoldKey(type, key);
                break;
            case ID_PAD_ON or ID_PAD_OFF:
                // HoldPadSwitch keeps every type but the click, so a short press still switches
                // the pad.
                if (Config.DEBUG && !Config.PTW && HoldPadSwitch(type, id))
                    break;
                if (type == TouchEvent.TYPE_CLICK)
                    SwitchPad(id == ID_PAD_ON ? MODE_FULL : MODE_PLAIN);
                break;
            // Acts at the touch, not at the release. The click that follows reaches ClickKey,
            // which leaves ID_PAUSE out, so no key is sent.
            case ID_PAUSE when type == TouchEvent.TYPE_DOWN:
                var forms = FormManagerBase.GetInstance();
                forms.SetPause(!forms.IsPause());
                effMan_.Clear();
                break;
            // Takes the clicks that no case above has claimed, so it must stay the last one.
            case var _ when type == TouchEvent.TYPE_CLICK:
                ClickKey(id, key);
                break;
        }
        if (type == TouchEvent.TYPE_CLICK && id is not (ID_PAD_ON or ID_PAD_OFF))
            FlyOff(evt.component);
    }

    /// <summary>The player presses a soft key, or has just done so.</summary>
    public bool IsSoftKeyPressed() =>
        CheckPress(ID_SOFT1) || CheckPress(ID_SOFT2) || CheckPress(ID_SOFT3) || CheckPress(ID_SOFT4) || CheckPress(ID_SOFTM);

    /// <summary>The mouse is on one of the keys.</summary>
    public bool IsUnderMouse()
    {
        var mouse = GetMouseCursor();
        // Without a mouse position the loop does not even start, and the answer is false.
        for (var i = 0; !mouse.IsEmpty && i < GetComponentLength(); i++)
        {
            var c = GetComponent(i);
            if (CheckHitPointRect(mouse.X, mouse.Y, c.x, c.y, c.width, c.height))
                return true;
        }
        return false;
    }

    /// <summary>
    /// A key that went down comes up when the touch is lost or cancelled; other types change
    /// nothing here.
    /// </summary>
    void HoldKey(int type, int key)
    {
        if (type == TouchEvent.TYPE_DOWN)
            canvas_.KeyDown(key, true);
        else if (type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL)
            canvas_.KeyUp(key);
    }

    void HoldSite(int type)
    {
        var now = JSystem.CurrentTimeMillis();
        if (type == TouchEvent.TYPE_DOWN)
            webTouchBegin_ = now;
        else if (type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL)
            webTouchBegin_ = 0;
        else if (type == TouchEvent.TYPE_ON && webTouchBegin_ > 0 && now - webTouchBegin_ > SupportHoldMillis && Config.HasSupport
            && CheckFirstTouch(ID_WEB) && FormManagerBase.GetInstance() is { Top.id_: AppData.FORMID_TITLE } forms)
        {
            // Set to 0 before the form opens, so one hold opens it once. A touch begun at 1000
            // gets there with the first TYPE_ON after 6000.
            webTouchBegin_ = 0;
            forms.Push(new SpForm());
        }
    }

    /// <summary>The player's choice lasts.</summary>
    public void SwitchPad(int mode)
    {
        // Takes effect with the next Draw. The choice is written to the system save at once.
        mode_ = mode;
        var hub = AppData.GetInstance();
        hub.sysSave_.ints[AppData.SYSSAVEI_PADMODE] = mode;
        hub.SaveSystem();
    }

    void ClickKey(int id, int key)
    {
        switch (id)
        {
            case ID_HITTEST:
                visibleTouchRange_ = !visibleTouchRange_;
                break;
            case ID_OPTION:
                optionPage_ = (optionPage_ + 1) % optionPageMax_;
                break;
            case ID_LAYOUT:
                layoutMode_ = (layoutMode_ + 1) % 2;
                SetLayoutMode(layoutMode_);
                break;
            case ID_CAPTCHA:
                FormManagerBase.GetInstance().Capture(GameView.GetInstance(), null, null, false, false);
                break;
            case ID_HIDE:
                hide_ = !hide_;
                break;
            case ID_PROFILER:
                Profiler.ChangePattern();
                break;
            // A soft key press that the form manager counts as missed ends here, before the canvas
            // hears of it.
            case ID_SOFT1 or ID_SOFT2 when FormManager.GetInstance().IsMissed(key):
                break;
            case not ID_PAUSE:
                canvas_.KeyClick(key);
                break;
        }
    }

    /// <summary>Held for a while, the pad's switch hides the developers' keys.</summary>
    /// <returns>True: the touch did not mean the pad.</returns>
    bool HoldPadSwitch(int type, int id)
    {
        var now = JSystem.CurrentTimeMillis();
        if (type == TouchEvent.TYPE_DOWN)
            padTouchBegin_ = now;
        else if (type == TouchEvent.TYPE_LOST)
            padTouchBegin_ = 0;
        else if (type == TouchEvent.TYPE_ON && padTouchBegin_ > 0 && now - padTouchBegin_ > DebugHoldMillis && CheckFirstTouch(id))
        {
            // Back to 0, or each further TYPE_ON of the same hold would toggle the keys again.
            padTouchBegin_ = 0;
            hideDebugButton_ = !hideDebugButton_;
            // Drops the areas of keys that are no longer drawn; the next Draw registers those that
            // are.
            ClearTouchComponent();
        }
        return type != TouchEvent.TYPE_CLICK;
    }

    void FlyOff(TouchComponent c)
    {
        // There is no effect for an area without a painted place, such as the unseen strip of
        // ID_HIDE, nor for a picture that has none.
        if (c.paintX == int.MaxValue || COMPONENTS[c.id][C_TEX_ON] is not (not -1 and var image) || pictures.GetEffect(image) is not { } effect)
            return;
        var row = TEXTURES[image];
        // Starts where the held picture was: for a soft key 5 to the left of the painted place and
        // 7 above it.
        effMan_.AddEffect(this, TouchEffect.ID_BUTTON, c.paintX + row[TouchPictures.T_X], c.paintY + row[TouchPictures.T_Y], c, effect);
    }
}
