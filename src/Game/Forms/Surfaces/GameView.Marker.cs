namespace surface;

// An item that wants to be confirmed: the first tap marks it with a pulsing outline, the second one chooses it. Any key,
// and a touch elsewhere, takes the mark away.
partial class GameView
{
    /// <summary>Steps in which the outline fades, and the copy around it grows.</summary>
    const int MarkerSteps = 6;

    /// <summary>An outline that is drawn over all screens, and the percentage at which its screen drew.</summary>
    readonly record struct Outline(int X, int Y, int W, int H, int Scale);

    readonly List<Outline> delayPaintBuffer_ = [];

    /// <summary>Key of the marked area; -1 = none.</summary>
    long markComponentKey_ = -1;
    int markComponentFrame_;

    public static void ClearMarker()
    {
        if (instance_ != null)
            (instance_.markComponentKey_, instance_.markComponentFrame_) = (-1, 0);
    }

    public static bool CheckMarker(int id, int value) => CheckMarker(TouchComponent.GetKey(id, value));
    public static bool CheckMarker(long key) => instance_ != null && instance_.markComponentKey_ == key;

    void DrawMarkers(Graphics g)
    {
        if (delayPaintBuffer_.Count == 0)
            return;
        g.SetOrigin((int)(x_ * 100 / scaleRatio_ + 0.01f), (int)(y_ * 100 / scaleRatio_ + 0.01f));
        foreach (var outline in delayPaintBuffer_)
        {
            g.Scale(outline.Scale);
            DrawMarker(g, outline.X, outline.Y, outline.W, outline.H);
        }
        delayPaintBuffer_.Clear();
    }

    void DrawMarker(Graphics g, int x, int y, int w, int h)
    {
        // Large items have room for it inside.
        var isLarge = w >= 31 && h >= 31;
        if (isLarge)
            (x, y, w, h) = (x + 4, y + 3, w - 8, h - 6);
        var step = markComponentFrame_ / (isLarge ? 3 : 2) % MarkerSteps;
        var ratio = step == 0 ? 255 : 256 - 32 * step;
        g.PushRenderMode(Graphics.OP_ADD, ratio, ratio ^ 255);
        DrawMarkerFrame(g, x, y, w, h);
        if (step >= 1)
            DrawMarkerFrame(g, x - step, y - step, w + 2 * step, h + 2 * step);
        g.PopRenderMode();
        DrawMarkerHint(g, x + w / 2, y, h);
        markComponentFrame_ = (markComponentFrame_ + 1) % int.MaxValue;
    }

    /// <summary>Beside the window and its finger, where it covers nothing. A narrow view has room only above the item.</summary>
    void DrawMarkerHint(Graphics g, int middle, int y, int h)
    {
        const int HalfWindow = 120, Finger = 16, Size = 9;
        var (text, right) = (Language.LT("もう一度クリック"), GetGameWidth() / 2 - HalfWindow - Finger);
        var (x, top, anchor) = SubForm.Get_strLen(g, text, Size) < right ? (right, y + (h - Size) / 2, Graphics.ANCHOR_RIGHT) : (middle, y - 4, Graphics.ANCHOR_CENTER);
        SubForm.DrawStringBold_colorAndFontSize(g, text, x, top, AppData.COLOR_WHITE, AppData.COLOR_BLACK, Size, anchor);
    }

    void DrawMarkerFrame(Graphics g, int x, int y, int w, int h)
    {
        DrawScaledImage(g, x - 3, y - 3, 5, h + 6, TEX_MARKER_LEFT);
        DrawScaledImage(g, x + 2, y - 3, w - 4, h + 6, TEX_MARKER_CENTER);
        DrawScaledImage(g, x + w - 2, y - 3, 5, h + 6, TEX_MARKER_RIGHT);
    }
}
