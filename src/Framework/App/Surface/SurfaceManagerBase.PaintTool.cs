/*
 * Keeps a list of frames and works on it in two passes. DoEvents runs UpdatePaintTool once the
 * surfaces have ended their touch, and there the mouse buttons create, grab, drag or delete a
 * frame. Draw runs DrawPaintTool after the surfaces, so the frames lie on top. Both passes share
 * GetPaintMouse and FindHandle. The held frame is remembered as an index into the list, so
 * whatever removes a frame must also drop the hold.
 */
namespace vanto.nexa.surface;

// A developer draws frames over the picture with Shift and the mouse and reads where they lie, in local units of the
// first surface.
partial class SurfaceManagerBase
{
    const int GrabDistance = 6;
    const int LabelSize = 6;
    const int LabelShade = unchecked((int)0x96000000);

    /// <summary>Two opposite corners.</summary>
    sealed class PaintRect
    {
        /// <summary>
        /// Slots 0 and 1 are in no fixed order, because a drag may cross the opposite corner; Box
        /// sorts them.
        /// </summary>
        public readonly float[] X = new float[2], Y = new float[2];

        public (int X, int Y, int Width, int Height) Box
        {
            get
            {
                // The 0.1 lifts values just below a whole number before the cast cuts them: 20.95
                // becomes 21. Width is the difference of two cut edges: 10.5 and 20.95 give x 10,
                // width 11.
                var (x, y) = ((int)(Math.Min(X[0], X[1]) + 0.1f), (int)(Math.Min(Y[0], Y[1]) + 0.1f));
                return (x, y, (int)(Math.Max(X[0], X[1]) + 0.1f) - x, (int)(Math.Max(Y[0], Y[1]) + 0.1f) - y);
            }
        }

        /// <summary>One unit outside each corner, from the upper left one clockwise.</summary>
        public (int X, int Y) GetHandle(int corner)
        {
            var (x, y, width, height) = Box;
            return (corner is 0 or 3 ? x - 1 : x + width, corner is 0 or 1 ? y - 1 : y + height);
        }

        /// <summary>Makes this corner the one that moves.</summary>
        /// <returns>Its number in the arrays.</returns>
        public int Grab(int corner)
        {
            // Box is read before the arrays are overwritten. Left corners move in slot 0, right
            // ones in slot 1, and the opposite corner stays put in the other slot. For 10,20 sized
            // 30x40, corner 3 puts 10,60 in slot 0 and 40,20 in slot 1.
            var (x, y, width, height) = Box;
            var (left, top) = (corner is 0 or 3, corner is 0 or 1);
            var moving = left ? 0 : 1;
            (X[moving], Y[moving]) = (left ? x : x + width, top ? y : y + height);
            (X[1 - moving], Y[1 - moving]) = (left ? x + width : x, top ? y + height : y);
            return moving;
        }
    }

    readonly List<PaintRect> paintRects_ = [];

    /// <summary>Frame and corner that the mouse holds, -1 = none.</summary>
    int currentPaintRect_ = -1, currentPaintPoint_ = -1;

    bool CanPaint => !Config.JOYSTICK_ENABLE && surfaceList_.Count > 0 && IApplication.IsPaintModeEnable()
        && (RawInput.GetKey(Key.LeftShift) || RawInput.GetKey(Key.RightShift));

    (float X, float Y) GetPaintMouse()
    {
        // MouseY is measured from the bottom edge, local units from the top, hence the subtraction
        // from the window height.
        var view = surfaceList_[0];
        return ((Machine.Input.MouseX - view.x_) * 100 / view.scaleRatio_,
            (VantoPlugin.GetHeight() - Machine.Input.MouseY - view.y_) * 100 / view.scaleRatio_);
    }

    void UpdatePaintTool()
    {
        var input = Machine.Input;
        // Releasing Shift or the left button ends the hold; the frames stay.
        if (!CanPaint || !input.IsButtonHeld(0) && !input.ButtonWentDown(1))
        {
            currentPaintRect_ = -1;
            return;
        }
        var (x, y) = GetPaintMouse();
        // Only stored corners are clamped. FindHandle needs the raw position, since a frame at 0
        // has its handle at -1.
        var insideX = Math.Clamp(x, 0, surfaceList_[0].GetGameWidth());
        var insideY = Math.Clamp(y, 0, surfaceList_[0].GetGameHeight());
        if (input.ButtonWentDown(0))
        {
            (currentPaintRect_, var corner) = FindHandle(x, y);
            if (currentPaintRect_ == -1)
            {
                // Taken before the Add, so it is the new frame's index. Slot 0 stays as anchor
                // while slot 1 follows the mouse.
                currentPaintRect_ = paintRects_.Count;
                currentPaintPoint_ = 1;
                paintRects_.Add(new PaintRect { X = { [0] = insideX, [1] = insideX }, Y = { [0] = insideY, [1] = insideY } });
            }
            else
                currentPaintPoint_ = paintRects_[currentPaintRect_].Grab(corner);
        }
        else if (input.ButtonWentDown(1))
        {
            // Deletes the held frame, else the newest.
            if (paintRects_.Count > 0)
                paintRects_.RemoveAt(currentPaintRect_ == -1 ? paintRects_.Count - 1 : currentPaintRect_);
            currentPaintRect_ = currentPaintPoint_ = -1;
        }
        else if (currentPaintRect_ != -1)
        {
            var rect = paintRects_[currentPaintRect_];
            (rect.X[currentPaintPoint_], rect.Y[currentPaintPoint_]) = (insideX, insideY);
        }
    }

    /// <summary>The nearest handle; of two at the same distance the later one.</summary>
    (int Rect, int Corner) FindHandle(float x, float y)
    {
        // Distances are compared squared: the limit is 36, and a handle exactly 6 units away still
        // counts.
        var (found, nearest) = ((-1, -1), (float)GrabDistance * GrabDistance);
        for (var i = 0; i < paintRects_.Count; i++)
        {
            for (var corner = 0; corner < 4; corner++)
            {
                var handle = paintRects_[i].GetHandle(corner);
                var distance = (handle.X - x) * (handle.X - x) + (handle.Y - y) * (handle.Y - y);
                if (distance <= nearest)
                    (found, nearest) = ((i, corner), distance);
            }
        }
        return found;
    }

    void DrawPaintTool(Graphics g)
    {
        // Shift is not asked for here, so finished frames stay readable without it.
        if (!Config.DEBUG || paintRects_.Count == 0 || surfaceList_.Count == 0 || !IApplication.IsPaintModeEnable())
            return;
        var view = surfaceList_[0];
        g.SetRenderRect(view.x_, view.y_, view.width_, view.height_);
        g.Scale(view.scaleRatio_);
        var (x, y) = GetPaintMouse();
        var hovered = currentPaintRect_ == -1 ? FindHandle(x, y) : (-1, -1);
        for (var i = 0; i < paintRects_.Count; i++)
            DrawPaintRect(g, view, i, hovered);
        g.Scale(100);
        g.ClearRenderRect();
    }

    void DrawPaintRect(Graphics g, SurfaceBase view, int index, (int Rect, int Corner) hovered)
    {
        var rect = paintRects_[index];
        var (x, y, width, height) = rect.Box;
        g.SetColor(255, 0, 0);
        // The outline runs just outside the measured area, through the handle positions.
        g.DrawRect(x - 1, y - 1, width + 1, height + 1);
        for (var corner = 0; CanPaint && index != currentPaintRect_ && corner < 4; corner++)
        {
            var handle = rect.GetHandle(corner);
            if (hovered == (index, corner))
                g.SetColor(Graphics.WHITE);
            else
                g.SetColor(255, 150, 255);
            g.FillRect(handle.X, handle.Y, 2, 2);
        }
        var canvas = Canvas.GetInstance();
        g.PushFont(LabelSize);
        // Near the top edge the label slides into the frame: y 3 would give -5, so 0 is used.
        canvas.DrawStringBG(g, $"{x},{y}", x, Math.Max(y - LabelSize - 2, 0), LabelSize, Graphics.WHITE, LabelShade, Graphics.ANCHOR_LEFT);
        canvas.DrawStringBG(g, $"{width}x{height}", x + width, Math.Min(y + height + 1, view.GetGameHeight() - LabelSize - 1), LabelSize,
            Graphics.WHITE, LabelShade, Graphics.ANCHOR_RIGHT);
        g.PopFont();
    }
}
