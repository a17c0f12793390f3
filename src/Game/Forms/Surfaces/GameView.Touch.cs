namespace surface;

// What touches do. Screens know little of them: they see keys that are pressed, and their own numbers changing.
partial class GameView
{
    /// <summary>Speed at which a tapped arrow flies off, in logical pixels a second.</summary>
    const int ArrowSpeed = 10;

    /// <summary>The touch has hardly moved.</summary>
    bool isTap_;

    /// <summary>Whoever moves the map goes on for a while when a window comes up over it. That answers nothing: only a tap does.</summary>
    bool IsDragOverWindow(TouchEvent e)
    {
        if (e.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_CLICK)
            isTap_ = e.type == TouchEvent.TYPE_CLICK;
        return e.type == TouchEvent.TYPE_UP && !isTap_ && e.component.id == ID_DLGCMD;
    }

    public override void OnTouchEvent(TouchEvent e)
    {
        if (IsDragOverWindow(e))
            return;
        if (FormManagerBase.GetInstance().GetTopForm() is MyFormBase form && !form.OnTouchEvent(e))
            return;
        var (type, v) = (e.type, e.component.value);
        switch (e.component.id)
        {
            case ID_TITLEMENU:
                OnTouchTitleMenu(type, v, e);
                break;
            case ID_DLGPAGE:
                OnTouchDlgPage2(type, v, e);
                break;
            case ID_DLGCMD:
                OnTouchDlgCmd(type, v, e);
                break;
            case ID_DLGSEL:
                OnTouchDlgSel(type, v, e);
                break;
            case ID_KEYCLICK or ID_PLUS or ID_MINUS:
                OnTouchKeyClick(type, v, e);
                break;
            case ID_KEYPRESS:
                OnTouchKeyPress(type, v, e);
                break;
            case ID_KEYDOWN:
                OnTouchKeyDown(type, v, e);
                break;
            case ID_KEYUP:
                OnTouchKeyUp(type, v, e);
                break;
            case ID_MAINMENU:
                OnTouchMainMenu(type, v, e);
                break;
            case ID_SUBMENU:
                OnTouchSubMenu(type, v, e);
                break;
            case ID_LIST:
                OnTouchList(type, v, e);
                break;
            case ID_UNMARKER:
                OnTouchUnMarker(type, v, e);
                break;
            case ID_ARROW:
                OnTouchDlgPage_arrow(type, v, e);
                break;
            case ID_TRACKBAR:
                OnTouchTrackBar(type, v, e);
                break;
            case ID_OVER:
                OnTouchOver(type, v, e);
                break;
            case ID_ARROW_UD:
                OnTouchDlgPage(type, v, e);
                break;
            case ID_RECT:
                OnTouchRect(type, v, e);
                break;
            case ID_RECT_NOTSELECT:
                onTouchRectNotSelect(type, v, e);
                break;
            case var id when IsListRow(id):
                OnTouchScrollList(type, v, e);
                break;
            case var id when IsScrollBar(id):
                OnTouchVScrollBar(type, v, e);
                break;
            case var id when IsScrollZone(id):
                OnTouchVScrollButton(type, v, e);
                break;
        }
    }

    #region Items

    void OnTouchDlgSel(int type, int v, TouchEvent e) => SelectItem(type, v, e.component);
    void OnTouchList(int type, int v, TouchEvent e) => SelectItem(type, v, e.component);
    void OnTouchScrollList(int type, int v, TouchEvent e) => SelectItem(type, v, e.component);
    void OnTouchRect(int type, int v, TouchEvent e) => SelectItem(type, v, e.component);

    /// <summary>A finger that slides over items selects them; lifting it chooses, or marks an item that wants a second tap.</summary>
    void SelectItem(int type, int v, TouchComponent c)
    {
        if (type is not (TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER))
            return;
        Set(v, c);
        if (type != TouchEvent.TYPE_UP)
            return;
        if (c.Check(TouchOption.FLAG_MARKER) && markComponentKey_ != c.GetKey())
            markComponentKey_ = c.GetKey();
        else
            canvas_.KeyClick(GetKey(c, Canvas.KEY_SELECT));
    }

    void OnTouchTitleMenu(int type, int v, TouchEvent e)
    {
        if (type == TouchEvent.TYPE_UP)
            canvas_.KeyClick(GetKey(e.component, Canvas.KEY_SELECT));
        else if (type == TouchEvent.TYPE_ENTER)
            Set(VALUE_SELMENU, v, e.component);
    }

    void OnTouchDlgPage2(int type, int v, TouchEvent e) => onTouchRectNotSelect(type, v, e);

    void onTouchRectNotSelect(int type, int v, TouchEvent e)
    {
        if (type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER)
            Set(v, e.component);
    }

    void OnTouchSubMenu(int type, int v, TouchEvent e) => OnTouchDlgCmd(type, v, e);

    void OnTouchDlgCmd(int type, int v, TouchEvent e)
    {
        onTouchRectNotSelect(type, v, e);
        if (type == TouchEvent.TYPE_UP)
            canvas_.KeyClick(GetKey(e.component, Canvas.KEY_SELECT));
    }

    /// <summary>Another item of the main menu opens in place of the menu that is open beside it.</summary>
    void OnTouchMainMenu(int type, int v, TouchEvent e)
    {
        if (type is not (TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER))
            return;
        var menu = FindMainMenu();
        if (menu == FormManagerBase.GetInstance().GetTopForm())
        {
            Set(v, e.component);
            if (type == TouchEvent.TYPE_UP)
                canvas_.KeyClick(Canvas.KEY_SELECT);
        }
        else if (menu != null && Get(menu, v) != (short)v)
        {
            FormManagerBase.GetInstance().Pop();
            Set(menu, v, e.component);
            // Not by a key: the menu that closes would take it along.
            menu.OpenMenuEntry();
        }
    }

    /// <returns>Null: the main menu isn't open.</returns>
    public static SubForm FindMainMenu()
    {
        var forms = FormManagerBase.GetInstance();
        for (var i = 0; i < forms.GetFormsNum(); i++)
        {
            if (forms.GetForm(i) is SubForm { type_: SubForm.TYPE_MAIN_MENU } menu)
                return menu;
        }
        return null;
    }

    void OnTouchOver(int type, int v, TouchEvent e)
    {
        if (type == TouchEvent.TYPE_ON)
            Set(v, e.component);
    }

    void OnTouchTrackBar(int type, int v, TouchEvent e)
    {
        if (type == TouchEvent.TYPE_CELL_DRAG)
            Set(v, e.dx, e.component);
    }

    /// <summary>A touch that did not hit the marked item takes the mark away. Scrolling leaves it.</summary>
    void OnTouchUnMarker(int type, int v, TouchEvent e)
    {
        if (type == TouchEvent.TYPE_DOWN)
            markComponentFrame_ = 0;
        else if (type is not (TouchEvent.TYPE_UP or TouchEvent.TYPE_DRAG))
            return;
        if (markComponentKey_ == -1 || type != TouchEvent.TYPE_DRAG && IsOnScrollBar(type))
            return;
        if (GetTouchEventKey(markComponentKey_, type) == null)
            ClearMarker();
    }

    bool IsOnScrollBar(int type) => GetTouchEventId(ID_VSCROLLBAR, type) != null
        || GetTouchEventId(ID_VSCROLLBAR2, type) != null || GetTouchEventId(ID_VSCROLLBAR3, type) != null;

    #endregion

    #region Keys

    // The value of these areas is the number of a key's bit, or a touch value. 0 stands for the select key.

    static int GetKeyBit(int v) => 1 << (v == 0 ? KEYID_SELECT : v);
    static bool IsTouchValue(int v) => (v & TypeBits) != 0;

    void OnTouchKeyClick(int type, int v, TouchEvent e)
    {
        if (type == TouchEvent.TYPE_CLICK)
            ClickKey(v, e.component);
    }

    void OnTouchKeyUp(int type, int v, TouchEvent e)
    {
        if (type == TouchEvent.TYPE_UP)
            ClickKey(v, e.component);
    }

    void ClickKey(int v, TouchComponent c)
    {
        if (IsTouchValue(v))
            Set(v, c);
        else
            canvas_.KeyClick(GetKey(c, GetKeyBit(v)));
    }

    void OnTouchKeyDown(int type, int v, TouchEvent e)
    {
        // A press, not a hold: the area may be gone before the finger is, and nothing would ever let go of the key.
        if (type == TouchEvent.TYPE_DOWN)
            ClickKey(v, e.component);
    }

    void OnTouchKeyPress(int type, int v, TouchEvent e)
    {
        if (type == TouchEvent.TYPE_DOWN)
        {
            if (IsTouchValue(v))
                Set(v, e.component);
            else
                canvas_.KeyDown(GetKey(e.component, GetKeyBit(v)), pulse: false);
        }
        else if (type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL && !IsTouchValue(v))
            canvas_.KeyUp(GetKey(e.component, GetKeyBit(v)));
    }

    /// <summary>An arrow that stands for a direction key, as long as it is held.</summary>
    void OnTouchDlgPage(int type, int v, TouchEvent e)
    {
        var c = e.component;
        var key = GetKey(c, 1 << v);
        if (type == TouchEvent.TYPE_DOWN)
        {
            canvas_.KeyDown(key, true);
            FlyArrow(c, c.paintFrame);
        }
        else if (type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL)
            canvas_.KeyUp(key);
    }

    /// <summary>Frames for which an arrow is held before it repeats, and from one turn to the next.</summary>
    const int ArrowDelay = 8, ArrowInterval = 3;
    int arrowFrames_;

    /// <summary>An arrow that turns a page; held for longer than a tap lasts, it goes on turning.</summary>
    void OnTouchDlgPage_arrow(int type, int v, TouchEvent e)
    {
        if (type == TouchEvent.TYPE_DOWN)
            arrowFrames_ = 0;
        var isTurn = type switch
        {
            TouchEvent.TYPE_ON => ++arrowFrames_ >= ArrowDelay && (arrowFrames_ - ArrowDelay) % ArrowInterval == 0,
            TouchEvent.TYPE_CLICK => arrowFrames_ < ArrowDelay,
            _ => false,
        };
        if (!isTurn)
            return;
        var c = e.component;
        Set(v, c);
        canvas_.KeyClick(1 << v);
        if (type == TouchEvent.TYPE_CLICK && GetArrowDirection(v, c) is var direction and not -1)
            FlyArrow(c, direction);
    }

    /// <returns>-1: the arrow stays where it is.</returns>
    static int GetArrowDirection(int v, TouchComponent c) => v switch
    {
        0 or KEYID_LEFT => AppData.DIRECT_LEFT,
        1 or KEYID_RIGHT => AppData.DIRECT_RIGHT,
        KEYID_UP => AppData.DIRECT_UP,
        KEYID_DOWN => AppData.DIRECT_DOWN,
        _ when (v & TypeBits) == VALUE_PAGE && c.option?.args is [var key, ..] =>
            key switch { KEYID_RIGHT => AppData.DIRECT_RIGHT, KEYID_LEFT => AppData.DIRECT_LEFT, _ => -1 },
        _ => -1,
    };

    void FlyArrow(TouchComponent c, int direction)
    {
        var isArrow = direction is >= AppData.DIRECT_UP and <= AppData.DIRECT_LEFT;
        var effect = AddEffect(TouchEffect.ID_BUTTON, c.paintX, c.paintY, isArrow ? GetArrow(direction, true) : TEX_LEFT_ARW, c);
        if (isArrow)
            (effect.vx_, effect.vy_) = (ArrowSpeed * AppData.DIRECT1[direction][0], ArrowSpeed * AppData.DIRECT1[direction][1]);
    }

    #endregion

    #region Scrolling

    void OnTouchVScrollBar(int type, int v, TouchEvent e)
    {
        var c = e.component;
        if (type is not (TouchEvent.TYPE_CELL_DRAG or TouchEvent.TYPE_GRID_DRAG) || e.dy == int.MaxValue)
            return;
        var (count, visible) = (c.option.args[0], c.option.args[1]);
        var top = Get(v);
        var wanted = type == TouchEvent.TYPE_CELL_DRAG ? e.dy : top + e.dy;
        var way = Math.Max(Math.Min(wanted, count - visible), 0) - top;
        if (way == 0)
            return;
        Set(v, top + way, c);
        if (c.option.args is not [_, _, var selection and not -1, ..])
            return;
        var lines = GetLineCount(c.id);
        var selected = Get(selection) + lines * way;
        Set(selection, Math.Max(lines == 1 ? Math.Min(selected, count - 1) : selected, 0), c);
    }

    /// <summary>A finger that rests beyond the end of a list walks through it, a line in each frame.</summary>
    void OnTouchVScrollButton(int type, int v, TouchEvent e)
    {
        var c = e.component;
        if (type != TouchEvent.TYPE_ON || c.option?.args is not [var count, var visible, var selection and not -1, ..])
            return;
        var lines = GetLineCount(c.id);
        var selected = Get(selection);
        var isDown = (short)v == 1;
        if (isDown ? selected / lines < count - 1 : selected >= lines)
            Set(selection, selected += isDown ? lines : -lines, c);

        // The scroll value counts lines, the selection items.
        var (line, top) = (selected / lines, Get(v));
        var wanted = Math.Min(Math.Clamp(top, Math.Max(line - visible + 1, 0), line), Math.Max(count - visible, 0));
        if (wanted != top)
            Set(v, wanted, c);
    }

    #endregion
}
