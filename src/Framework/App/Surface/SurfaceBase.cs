namespace vanto.nexa.surface;

/// <summary>
/// A rectangle of the window that draws itself and takes touches. It counts in local units: screen pixels × 100 / scale
/// ratio, from its top left corner.
/// </summary>
public abstract partial class SurfaceBase
{
    /// <summary>Position and size in screen pixels.</summary>
    public int x_, y_, width_, height_;

    /// <summary>Percent: 300 = three screen pixels for each local unit.</summary>
    public float scaleRatio_ = 100;

    /// <summary>The drawing context while the surface draws, else null.</summary>
    public Graphics graphics_;

    public int GetX() => x_;
    public void SetX(int x) => x_ = x;
    public int GetY() => y_;
    public void SetY(int y) => y_ = y;
    public int GetWidth() => width_;
    public void SetWidth(int width) => width_ = width;
    public int GetHeight() => height_;
    public void SetHeight(int height) => height_ = height;
    public void SetLocation(int x, int y) => (x_, y_) = (x, y);
    public void SetSize(int width, int height) => (width_, height_) = (width, height);
    public float GetScaleRatio() => scaleRatio_;
    public void SetScaleRatio(float scale) => scaleRatio_ = scale;

    public abstract void OnTouchEvent(TouchEvent evt);
    public abstract void Draw(Graphics g);

    /// <summary>True for the view in which the forms draw.</summary>
    public abstract bool IsGameSurface();
    public abstract void RotateClear();

    public virtual void OnKeyDown(int key) { }
    public virtual void OnKeyDown(int keyCode, KeyEvent evt) { }
    public virtual void OnKeyUp(int keyCode, KeyEvent evt) { }
    public void OnKeyUp(int key) { }

    /// <summary>False: areas are made, but no touch reaches them.</summary>
    public virtual bool CanRegistComponent() => true;
    public virtual bool CanRegistTouch(FormBase form) => true;

    /// <summary>True: this form's areas count although another form lies above it.</summary>
    public virtual bool CanForceRegistTouch(FormBase form) => false;
    public bool CanForceRegistTouch() => CanForceRegistTouch(FormManagerBase.GetInstance().GetCurrentForm());
    public virtual bool CanRegistComponent(FormBase form) => false;

    /// <summary>1: the wheel acts as arrow keys, 2: it zooms, 0: the canvas decides.</summary>
    public virtual int GetMouseWheelMode() => 0;

    /// <summary>1: up and down, other values: left and right, 0: the canvas decides.</summary>
    public virtual int GetMouseWheelOrientation() => 0;
}
