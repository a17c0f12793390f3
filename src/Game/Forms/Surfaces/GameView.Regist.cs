/*
 * Takes a touch area from the screen that draws it to the list of components. _addTouch draws the
 * decoration, asks whether the screen may take touches, moves the area to view coordinates, draws
 * the highlights and calls Register. Register widens the area, applies the exceptions of its kind,
 * clips it, converts it to the view's scale and parts it from its neighbours. Highlights come
 * before the margins, so they show the item and not its wider reach. A new area can also shrink
 * ones that were registered earlier.
 */
namespace surface;

// What becomes of a touch area on its way into the list: its decoration is drawn, it grows by the margins of its kind, and
// neighbours that reach into each other meet halfway.
partial class GameView
{
    /// <summary>
    /// Columns of a row in TOUCHPARAMS, with left and right before top and bottom. The margin array
    /// of an option replaces only these four and needs the same order; the two columns after them
    /// are read from the table in either case.
    /// </summary>
    const int TPARAM_LEFT = 0;
    const int TPARAM_RIGHT = 1;
    const int TPARAM_TOP = 2;
    const int TPARAM_BOTTOM = 3;

    /// <summary>1: areas of this kind share the room where they overlap.</summary>
    const int TPARAM_COLLISION = 4;

    /// <summary>1: the area ends where the view does.</summary>
    const int TPARAM_SCREEN = 5;

    /// <summary>By kind. The first four are margins around what is drawn.</summary>
    static readonly int[][] TOUCHPARAMS =
    [
        /* TITLEMENU */ [10, 10, 10, 10, 1, 1],
        /* DLGPAGE */ [120, 120, 120, 20, 1, 1],
        /* DLGCMD */ [31, 31, 18, 18, 1, 1],
        /* DLGSEL */ [16, 16, 8, 8, 1, 1],
        /* KEYCLICK */ [0, 0, 0, 0, 0, 1],
        /* KEYPRESS */ [0, 0, 0, 0, 1, 1],
        /* KEYDOWN */ [0, 0, 0, 0, 1, 1],
        /* KEYUP */ [0, 0, 0, 0, 1, 1],
        /* MAINMENU */ [40, 40, 10, 10, 1, 1],
        /* SUBMENU */ [40, 40, 10, 10, 1, 1],
        /* LIST */ [240, 240, 10, 10, 1, 1],
        /* SLIST */ [80, -10, 3, 3, 1, 1],
        /* VSCROLLBAR */ [20, 40, 0, 0, 0, 1],
        /* VSCROLLBTN */ [0, 0, 0, 0, 0, 0],
        /* VSCROLLBAR2 */ [20, 40, 0, 0, 0, 1],
        /* VSCROLLBAR3 */ [20, 40, 0, 0, 0, 1],
        /* UNMARKER */ [0, 0, 0, 0, 0, 1],
        /* CAMERA */ [0, 0, 0, 0, 0, 1],
        /* ARROW */ [0, 0, 0, 0, 1, 1],
        /* TRACKBAR */ [0, 0, 0, 0, 0, 0],
        /* PLUS */ [0, 0, 0, 0, 1, 1],
        /* MINUS */ [0, 0, 0, 0, 1, 1],
        /* OVER */ [0, 0, 0, 0, 1, 1],
        /* ARROW_UD */ [0, 0, 0, 0, 1, 1],
        /* RECT */ [0, 0, 0, 0, 1, 1],
        /* RECT_NOTSELECT */ [0, 0, 0, 0, 1, 1],
        /* SLIST_2LINE */ [0, 0, 0, 0, 1, 1],
        /* VSCROLLBAR_2LINE */ [20, 40, 0, 0, 0, 1],
        /* VSCROLLBTN_2LINE */ [0, 0, 0, 0, 0, 0],
        /* SLIST_3LINE */ [0, 0, 0, 0, 1, 1],
        /* VSCROLLBAR_3LINE */ [20, 40, 0, 0, 0, 1],
        /* VSCROLLBTN_3LINE */ [0, 0, 0, 0, 0, 0],
        /* SLIST_4LINE */ [0, 0, 0, 0, 1, 1],
        /* VSCROLLBAR_4LINE */ [20, 40, 0, 0, 0, 1],
        /* VSCROLLBTN_4LINE */ [0, 0, 0, 0, 0, 0],
        /* SCROLLBG */ [0, 0, 0, 0, 1, 1],
    ];

    static readonly int lightColor = Graphics.GetColorOfRGB(239, 154, 22);

    /// <summary>
    /// Includes ID_VSCROLLBAR2, which EndTouchRegist has to leave out by itself.
    /// </summary>
    static bool IsScrollBar(int id) =>
        id is ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3 or ID_VSCROLLBAR_2LINE or ID_VSCROLLBAR_3LINE or ID_VSCROLLBAR_4LINE;
    static bool IsListRow(int id) => id is ID_SLIST or ID_SLIST_2LINE or ID_SLIST_3LINE or ID_SLIST_4LINE;
    static bool IsScrollZone(int id) => id is ID_VSCROLLBTN or ID_VSCROLLBTN_2LINE or ID_VSCROLLBTN_3LINE or ID_VSCROLLBTN_4LINE;

    /// <param name="g">Null: draws nothing, and the place counts from the view's corner.</param>
    TouchComponent _addTouch(Graphics g, int id, int x, int y, int w, int h, int value, TouchOption opt)
    {
        var area = new Rect(x, y, w, h);
        if (id == ID_DLGCMD)
            AddFlags(ref opt, TouchOption.FLAG_SAME_ID);
        // Comes before the test for touches, so a screen that lies under another one still shows
        // its bars and buttons.
        if (g != null)
            Decorate(g, id, value, opt, ref area);
        if (!CanTouch(FormManagerBase.GetInstance().GetCurrentForm()) || opt != null && opt.Check(TouchOption.FLAG_CANCEL_COMPONENT))
            return null;
        if (value < 0 && Config.PRINT)
            StopForWrongValue(value);
        if (g == null)
            return Register(null, id, area, value, opt);

        // The area takes up the caller's origin here, and the origin is then zero until the
        // finally block. Otherwise the highlights would be shifted twice.
        var origin = (X: g.GetOriginX(), Y: g.GetOriginY());
        area = new Rect(area.X + origin.X, area.Y + origin.Y, area.Width, area.Height);
        g.PushOrigin(0, 0, false);
        try
        {
            if (opt != null)
                Highlight(g, id, area, value, opt, origin);
            return Register(g, id, area, value, opt);
        }
        finally
        {
            g.PopOrigin();
        }
    }

    /// <summary>
    /// An option that the caller passed in is changed itself, so the flag stays on it if it is used
    /// for another area.
    /// </summary>
    static void AddFlags(ref TouchOption opt, int flags)
    {
        opt ??= TouchOption.Create();
        opt.flag |= flags;
    }

    /// <summary>Only the screen on top takes touches. A menu under another menu does so too.</summary>
    static bool CanTouch(FormBase form)
    {
        // With two menus on top of each other, the lower one stays open to touches, so that
        // another of its items can be chosen directly.
        var top = FormManagerBase.GetInstance().GetTopForm();
        return form == top || form is SubForm lower && lower.IsMenu() && top is SubForm upper && upper.IsMenu();
    }

    public override bool CanForceRegistTouch(FormBase form) => CanTouch(form);

    /// <summary>
    /// A negative value has lost its kind to the sign bits. This is checked only while Config.PRINT
    /// is set.
    /// </summary>
    static void StopForWrongValue(int value)
    {
        var dialog = new Dialog(Dialog.DIALOG_ERROR, "GameTouch._addTouch");
        dialog.SetText(Language.LT("valueの値が不正です(value=<0>)", value));
        dialog.Show();
        IApplication.GetCurrentApp().Terminate();
    }

    /// <summary>Draws what belongs to the kind, and cuts the area down to what can be grabbed.</summary>
    void Decorate(Graphics g, int id, int value, TouchOption opt, ref Rect area)
    {
        var (x, y, w, h) = (area.X, area.Y, area.Width, area.Height);
        switch (id)
        {
            // The two drawing methods get the area by reference and may change it; plus and minus
            // leave it as it is.
            case var _ when IsScrollBar(id):
                DrawScrollBar(g, id, value, opt, ref area);
                break;
            case ID_TRACKBAR:
                DrawTrackBar(g, value, opt, ref area);
                break;
            case ID_PLUS:
                DrawImage(g, x + 15, y + h / 2, CheckTouch(id, value) ? TEX_PLUS_L : TEX_PLUS);
                break;
            case ID_MINUS:
                DrawImage(g, x + w - 15, y + h / 2, CheckTouch(id, value) ? TEX_MINUS_L : TEX_MINUS);
                break;
        }
    }

    /// <param name="origin">Where the caller's origin lies.</param>
    void Highlight(Graphics g, int id, Rect area, int value, TouchOption opt, (int X, int Y) origin)
    {
        var color = g.GetColor();
        // Four or more args name another rectangle to light up, counted from the caller's origin.
        // The outlines still follow the area itself.
        var light = opt.args is { Length: >= 4 } a ? new Rect(a[0] + origin.X, a[1] + origin.Y, a[2], a[3]) : area;
        // Only noted here, with the current scale, since screens drawn later would cover it.
        // DrawMarkers paints it at the end of the pass.
        if (opt.Check(TouchOption.FLAG_MARKER) && CheckMarker(id, value) && !touch_)
            delayPaintBuffer_.Add(new Outline(area.X, area.Y, area.Width, area.Height, (int)g.GetScale()));
        // A value other than 0 pulses only while its low half differs from what Get returns for
        // it.
        if (opt.Check(TouchOption.FLAG_TOUCH_F_RECT) && (value == 0 || Get(value) != (short)value))
        {
            // Half a sine wave over 45 pictures: the strength is 0 at first, about 95 at picture
            // 22 (88 degrees) and near 0 again at the end, so it is never negative.
            var ratio = (int)(Math.Sin(loopFrame_ % 45 * 4 * Math.PI / 180) * 96);
            g.PushRenderMode(Graphics.OP_ADD, ratio, 255 - ratio);
            g.FillRect(light.X, light.Y, light.Width, light.Height, lightColor);
            g.PopRenderMode();
        }
        if (opt.Check(TouchOption.FLAG_TOUCH_RECT))
        {
            // The frame jumps one unit inwards and back every 12 pictures.
            var inset = loopFrame_ / 12 % 2;
            g.DrawRect(area.X + inset, area.Y + inset, area.Width - 2 * inset, area.Height - 2 * inset, lightColor);
        }
        if (opt.Check(TouchOption.FLAG_TOUCH_LIGHT) && CheckTouch(id, value))
        {
            g.PushRenderMode(Graphics.OP_ADD, 64, 255);
            g.FillRect(light.X, light.Y, light.Width, light.Height, Graphics.WHITE);
            g.PopRenderMode();
        }
        g.SetColor(color);
    }

    TouchComponent Register(Graphics g, int id, Rect area, int value, TouchOption opt)
    {
        if (!registTouch)
            return null;
        // A row of a list (ID_SLIST) at x 100 with width 100 reaches from 20 to 190: 80 more on
        // the left, and 10 less on the right because that margin is negative.
        var margin = opt?.margin ?? TOUCHPARAMS[id];
        var (left, top) = (area.X - margin[TPARAM_LEFT], area.Y - margin[TPARAM_TOP]);
        var (right, bottom) = (area.X + area.Width + margin[TPARAM_RIGHT], area.Y + area.Height + margin[TPARAM_BOTTOM]);
        // Before clipping, so that what a kind adds is cut at the view's edge as well.
        AdjustToKind(id, area, value, ref opt, ref left, ref top, ref right, ref bottom);

        // Without graphics the numbers already count in the view's own scale, and the conversion
        // below falls away.
        var scale = g?.GetScale() ?? scaleRatio_;
        if (TOUCHPARAMS[id][TPARAM_SCREEN] == 1 && !(opt != null && opt.Check(TouchOption.FLAG_CANCEL_SCREEN_LIMIT)))
        {
            // The size of the view in units of the current scale: 480 pixels at 200 percent are
            // 240. The small addition keeps a quotient just under a whole number from losing a
            // unit in the cast.
            right = Math.Min(right, (int)(width_ * 100 / scale + 0.01f));
            bottom = Math.Min(bottom, (int)(height_ * 100 / scale + 0.01f));
            (left, top) = (Math.Max(left, 0), Math.Max(top, 0));
        }
        var (w, h) = (right - left, bottom - top);
        // Components are kept in one scale, whatever the screen drew in. At 150 percent in a view
        // of 200, x 40 becomes 30, which is the same pixel 60.
        if (scale != scaleRatio_)
        {
            var ratio = (double)scale / scaleRatio_;
            (left, top, w, h) = ((int)(ratio * left), (int)(ratio * top), (int)(ratio * w), (int)(ratio * h));
        }

        var component = AddTouchComponent(id, left, top, w, h, value, opt);
        // The place as drawn, without margins. The AddTouch methods for pictures and sprites set
        // their own afterwards.
        component?.SetPaint(area.X, area.Y);
        if (component != null)
            PartFromOthers(component);
        return component;
    }

    void AdjustToKind(int id, Rect area, int value, ref TouchOption opt, ref int left, ref int top, ref int right, ref int bottom)
    {
        // A main menu under another screen gives up its right margin, and a submenu beside it its
        // left one. The table lets a kind share room only with itself, so these two would
        // otherwise overlap by their margins.
        if (id == ID_MAINMENU && FormManagerBase.GetInstance() is var forms && forms.GetCurrentForm() != forms.GetTopForm())
            right = area.X + area.Width;
        else if (id == ID_SUBMENU && GetComponentId(ID_MAINMENU) != null)
            left = area.X;
        else if (IsListRow(id) && addScrollMargin_)
            right += 120;
        else if (IsScrollBar(id))
        {
            // A bar that is being dragged goes before its neighbours. At rest it reaches 20 units
            // further at both ends, which makes the ends easier to hit.
            if (CheckFirstTouch(id, value))
                AddFlags(ref opt, TouchOption.FLAG_TOP_PRIORITY);
            else
                (top, bottom) = (top - 20, bottom + 20);
        }
        else if (IsScrollZone(id))
            KeepButtonsFree(value, left, ref top, right, ref bottom);
        else if (id == ID_TRACKBAR && CheckFirstTouch(id, value))
        {
            // While it is held, the track bar takes the whole view, so the finger may leave the
            // bar without losing it.
            AddFlags(ref opt, TouchOption.FLAG_TOP_PRIORITY);
            (left, top, right, bottom) = (0, 0, GetGameWidth(), GetGameHeight());
        }
    }

    void PartFromOthers(TouchComponent added)
    {
        var bits = GetCollisionBits(added);
        var priority = added.GetPriority();
        for (var i = 0; i < GetComponentLength(); i++)
        {
            var other = GetComponent(i);
            // It is enough that one of the two names the other's kind. Areas of different priority
            // keep their overlap. The loop reads the new area afresh each time, so a cut already
            // made counts for the next neighbour.
            if (other != added && ((bits >> other.id & 1) != 0 || (GetCollisionBits(other) >> added.id & 1) != 0)
                && other.GetPriority() == priority
                && CheckHitRect(added.x, added.y, added.width, added.height, other.x, other.y, other.width, other.height))
                Part(added, other);
        }
    }

    /// <summary>Kinds with which an area shares its room.</summary>
    static long GetCollisionBits(TouchComponent c) =>
        (TOUCHPARAMS[c.id][TPARAM_COLLISION] == 1 ? 1L << c.id : 0) | (uint)(c.option?.collisionBits ?? 0);

    /// <summary>
    /// The halves always add up to the overlap, even an odd one. With a at 0, width 100, and b at
    /// 93, the overlap is 7: a shrinks by 3 to 97, and b loses 4 and starts at 97.
    /// </summary>
    static void Part(TouchComponent a, TouchComponent b)
    {
        var overlapX = b.x < a.x ? b.x + b.width - a.x : a.x + a.width - b.x;
        var overlapY = b.y < a.y ? b.y + b.height - a.y : a.y + a.height - b.y;
        // Equal top and height mean neighbours in a row, which are cut side by side however far
        // they overlap. Equal left and width mean a column, which is cut between upper and lower.
        // For others the smaller overlap decides.
        var isSameRow = b.y == a.y && b.height == a.height;
        if (isSameRow || overlapX < overlapY && (a.x != b.x || a.width != b.width))
        {
            var (left, right) = b.x < a.x ? (b, a) : (a, b);
            left.width -= overlapX / 2;
            right.x += overlapX - overlapX / 2;
            right.width -= overlapX - overlapX / 2;
        }
        else
        {
            var (upper, lower) = b.y < a.y ? (b, a) : (a, b);
            upper.height -= overlapY / 2;
            lower.y += overlapY - overlapY / 2;
            lower.height -= overlapY - overlapY / 2;
        }
    }
}
