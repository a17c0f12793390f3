namespace R.Library;

// What the framework lays over any screen.
partial class Dazorovu
{
    const int SpokeAngle = 30, Spokes = 360 / SpokeAngle;

    // The wheel keeps the time of the clock, not of the frames. All wheels on the screen share these.
    static long lastConnectingTime_;
    static int connectingFrame_;

    static int autosaveFrame_, autosaveX_, autosaveY_;

    public static void DrawConnectingAnim(Graphics g, bool bg)
    {
        var surface = SurfaceManagerBase.CurrentSurface;
        DrawConnectingAnim(g, surface.GetGameWidth() / 2, surface.GetGameHeight() / 2, bg);
    }

    /// <summary>A wheel that turns while the game waits for an answer.</summary>
    public static void DrawConnectingAnim(Graphics g, int x, int y, bool bg)
    {
        var now = JSystem.CurrentTimeMillis();
        if (now - lastConnectingTime_ > 10000)
            (lastConnectingTime_, connectingFrame_) = (now, 0);
        else
        {
            var steps = (now - lastConnectingTime_) / 100;
            connectingFrame_ += (int)steps;
            lastConnectingTime_ += steps * 100;
        }
        if (bg)
            ConnectingBg?.Draw(g, x, y);
        DrawWheel(g, x, y, connectingFrame_);
    }

    static void DrawWheel(Graphics g, float x, float y, int step)
    {
        g.PushMatrix(Matrix.RotateTemporary(step * SpokeAngle % 360, 0, 0));
        ConnectingAnim?.Draw(g, x, y, 0, -1);
        g.PopMatrix();
    }

    public static void SetAutoSavePosition(int x, int y) => (autosaveX_, autosaveY_) = (x, y);

    /// <summary>Shows that a save is being written: the player must not switch off now.</summary>
    /// <param name="scaling">Grows with the window.</param>
    public static void DrawAutoSaveAnim(Graphics g, bool bg, bool scaling)
    {
        var scale = scaling ? ScreenScale : 1;
        var (x, y) = (autosaveX_, autosaveY_);
        autosaveFrame_ = (autosaveFrame_ + 1) % Spokes;
        // Scales work about the point that is drawn at, so the places themselves are multiplied by hand.
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        if (bg)
            g.FillRect(scale * (x - 30), scale * y, 61, 61, Graphics.GetColorOfRGB(0, 0, 0, 128));
        g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
        DrawWheel(g, scale * x, scale * (y + 37), autosaveFrame_);
        g.PopMatrix();
        AutoSave?.Draw(g, scale * x, scale * y, 0, -1);
        g.PopMatrix();
    }

    static float ScreenScale => IApplication.GetCurrentApp().GetScaleRatio(false) / 100;

    /// <summary>The badge on what is new, with a glint that runs over it.</summary>
    public static void DrawNewText(Graphics g, float x, float y, int frame, float scale)
    {
        if (scale != 1)
            g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        NewText?.Draw(g, x, y, frame % 16, -1);
        if (scale != 1)
            g.PopMatrix();
    }

    /// <summary>A ring that grows and fades where the player touched.</summary>
    public static void DrawTouchEffect(Graphics g, float x, float y, int frame, int maxFrame)
    {
        const int size = 80;
        maxFrame = Math.Max(maxFrame, 1);
        var alpha = Graph.Easing(255, 0, maxFrame, frame, 0);
        if (alpha <= 0 || img == null)
            return;
        var shown = ScreenScale * size * Graph.Easing(1f, 1.5f, maxFrame, frame, 0f);
        g.SetRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
        g.DrawScaledImage(img[IMG_TOUCH_EFFECT], x - shown / 2, y - shown / 2, shown, shown, 0, 0, size, size);
        g.SetRenderMode();
    }
}
