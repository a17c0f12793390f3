namespace form;

// The part of the view that shows the map, and how large the map is in it.
partial class GameForm
{
    const int SCALE_MIN1 = 65;

    /// <summary>A view that is no wider than the design shows more of the map.</summary>
    const int SCALE_MIN2 = 50;
    const int SCALE_MAX = 200;

    /// <summary>How far two fingers have to move around the true size before the zoom leaves it.</summary>
    const int PINCH_SACLE_PADDING = 40;
    const int TrueSize = 100;

    /// <summary>In the middle of where the zoom stays at the true size.</summary>
    const int InitialPinch = TrueSize + PINCH_SACLE_PADDING / 2;

    /// <summary>Milliseconds between two pinches that make them two gestures.</summary>
    const int PinchPause = 150;

    /// <summary>The map's place in the game view, in logical pixels.</summary>
    public static int VIEW_X, VIEW_Y, VIEW_W = 240, VIEW_H = 240;

    /// <summary>Size of the visible map in map pixels, which follows the zoom.</summary>
    public static int GAME_VIEW_W = 240, GAME_VIEW_H = 240;

    /// <summary>Logical pixels for a hundred map pixels.</summary>
    public int scale_ = 100;

    /// <summary>Sum of all pinches. From it follows the zoom.</summary>
    int pinchScaleValue_ = InitialPinch;
    long lastPinchTime_;

    readonly int[] getScaleRange_tmp = new int[2];

    public int GetScaleMin() => GameView.GetInstance().GetGameWidth() <= 240 ? SCALE_MIN2 : SCALE_MIN1;
    public int GetScaleMax() => SCALE_MAX;

    /// <returns>The smallest and the largest. The next call reuses the array.</returns>
    public int[] GetScaleRange()
    {
        (getScaleRange_tmp[0], getScaleRange_tmp[1]) = (GetScaleMin(), GetScaleMax());
        return getScaleRange_tmp;
    }

    public void SetScale(int scale)
    {
        scale = Math.Clamp(scale, GetScaleMin(), GetScaleMax());
        if (scale == scale_)
            return;
        scale_ = scale;
        update_staticRender(2);
    }

    /// <param name="pinch">How much further the fingers are apart.</param>
    void Pinch(int pinch)
    {
        var now = JSystem.CurrentTimeMillis();
        // A new gesture begins at the edge of the pause around the true size, so that its first movement already shows.
        var isNew = now - lastPinchTime_ > PinchPause || RawInput.IsMouseWheelMove();
        if (isNew && pinch != 0 && pinchScaleValue_ is >= TrueSize and <= TrueSize + PINCH_SACLE_PADDING)
            pinchScaleValue_ = pinch < 0 ? TrueSize : TrueSize + PINCH_SACLE_PADDING;
        lastPinchTime_ = now;
        (touchDragCamera_, touchBuildDrag_) = (false, false);
        pinchScaleValue_ = Math.Clamp(pinchScaleValue_ + pinch, GetScaleMin(), SCALE_MAX + PINCH_SACLE_PADDING);
        SetScale(pinchScaleValue_ <= TrueSize ? pinchScaleValue_ : Math.Max(pinchScaleValue_ - PINCH_SACLE_PADDING, TrueSize));
    }

    /// <summary>Logical pixels to map pixels.</summary>
    int ToMapPixels(int length) => scale_ == 0 ? 0 : length * 100 / scale_;

    /// <summary>Size of the visible map in map pixels.</summary>
    public int GetGameWidth() => ToMapPixels(GameView.GetInstance().GetGameWidth() - VIEW_X);

    /// <inheritdoc cref="GetGameWidth"/>
    public int GetGameHeight() => ToMapPixels(GameView.GetInstance().GetGameHeight() - VIEW_Y);
}
