namespace vanto.nexa.surface;

partial class SurfaceBase
{
    /// <summary>Pixels of the housing's side that never cover anything.</summary>
    const int HousingTolerance = 14;

    static readonly int[] screenTouchToLocal_result = new int[2];
    static readonly int[] localTouchToScreen_result = new int[2];

    /// <summary>Contexts that a window shrank, and the scales they had.</summary>
    readonly List<float> windowsScaleBackup_ = [];
    readonly List<Graphics> windowsScaleGraphics_ = [];

    public virtual int GetGameWidth() => GetGameSize(width_);
    public virtual int GetGameHeight() => GetGameSize(height_);

    int GetGameSize(int pixels)
    {
        var size = (int)(pixels * 100 / scaleRatio_ + 0.01f);
        if (graphics_ != null && graphics_.GetScale() != scaleRatio_)
            size = (int)(size * 100 / (graphics_.GetScale() * 100 / scaleRatio_));
        return size;
    }

    public void OnDraw(Graphics g)
    {
        graphics_ = g;
        ClearWindows();
        try
        {
            Draw(g);
        }
        finally
        {
            graphics_ = null;
            ClearWindows();
        }
    }

    void ClearWindows()
    {
        windowsScaleBackup_.Clear();
        windowsScaleGraphics_.Clear();
    }

    public void BeginWindow(Graphics g)
    {
        var viewport = IApplication.GetCurrentApp().GetViewport();
        BeginWindow(g, viewport[0], viewport[1]);
    }

    /// <summary>Shrinks what is drawn until <see cref="EndWindow"/>, so that a layout of this size fits the surface.</summary>
    public void BeginWindow(Graphics g, int viewWidth, int viewHeight)
    {
        var ratio = Math.Min(100, Math.Min(GetGameWidth() * 100 / viewWidth, GetGameHeight() * 100 / viewHeight));
        if (ratio == 100)
            return;
        windowsScaleGraphics_.Add(g);
        windowsScaleBackup_.Add(g.GetScale());
        g.Scale(scaleRatio_ * ratio / 100);
    }

    public void EndWindow()
    {
        if (!IsWindowMode())
            return;
        windowsScaleGraphics_[^1].Scale(windowsScaleBackup_[^1]);
        windowsScaleGraphics_.RemoveAt(windowsScaleGraphics_.Count - 1);
        windowsScaleBackup_.RemoveAt(windowsScaleBackup_.Count - 1);
    }

    public bool IsWindowMode() => windowsScaleBackup_.Count > 0 && windowsScaleGraphics_.Count > 0;

    /// <returns>x and y in an array that the next call uses again.</returns>
    public int[] ScreenTouchToLocal(int x, int y)
    {
        var local = ToLocal(x, y + GetTouchOffset());
        (screenTouchToLocal_result[0], screenTouchToLocal_result[1]) = local;
        return screenTouchToLocal_result;
    }

    /// <returns>x and y in an array that the next call uses again.</returns>
    public int[] LocalTouchToScreen(int x, int y)
    {
        var scale = (double)scaleRatio_ / 100;
        localTouchToScreen_result[0] = (int)(x * scale + x_);
        localTouchToScreen_result[1] = (int)(y * scale + y_ - GetTouchOffset());
        return localTouchToScreen_result;
    }

    public bool IsBezelless()
    {
        if (!VantoPlugin.IsBezelless())
            return false;
        var canvas = Canvas.GetInstance();
        return canvas.GetWidth() >= canvas.GetHeight() || y_ + height_ >= canvas.GetHeight();
    }

    public Alignment GetSensorHousing() => IsBezelless() ? VantoPlugin.GetSensorHousing() : Alignment.None;

    /// <summary>What corners and sensors of the screen cover, in local units.</summary>
    public Padding GetBezellessSafeArea()
    {
        if (!IsBezelless())
            return new Padding(0, 0, 0, 0);
        var area = VantoPlugin.GetSafeArea(false);
        var housing = GetSensorHousing();
        var canvas = Canvas.GetInstance();
        return new Padding(
            housing == Alignment.Left ? ToLocalInset(area[0] - HousingTolerance) : 0,
            0,
            housing == Alignment.Right ? ToLocalInset(area[2] - HousingTolerance) : 0,
            canvas.GetWidth() > canvas.GetHeight() ? ToLocalInset(area[3]) : 0);
    }

    // The platform counts in points of three pixels.
    int ToLocalInset(int points) => (int)(Math.Max(points, 0) * 300 / scaleRatio_);

    /// <summary>The mouse in local units; the empty point while there is none.</summary>
    public Point GetMouseCursor()
    {
        var cursor = IApplication.GetMouseCursor();
        return cursor.IsEmpty
            ? cursor
            : new Point((int)((cursor.X - x_) * 100 / scaleRatio_), (int)((cursor.Y - y_) * 100 / scaleRatio_), cursor.H);
    }

    /// <summary>The mouse in a view that scrolls and zooms; where there is no mouse, the cursor as it was.</summary>
    /// <param name="zoom">Percent, not 0.</param>
    public Point GetMouseCursor(int viewX, int viewY, int cursorX, int cursorY, int camX, int camY, int zoom)
    {
        if (Canvas.IsMouseButton(0))
            return Point.Null;
        var cursor = GetMouseCursor();
        if (!cursor.IsEmpty)
        {
            cursorX = camX + (cursor.X - viewX) * 100 / zoom;
            cursorY = camY + (cursor.Y - viewY) * 100 / zoom;
        }
        return new Point(cursorX, cursorY, 0);
    }
}
