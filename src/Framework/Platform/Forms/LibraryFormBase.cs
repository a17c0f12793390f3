namespace vanto.nexa.form;

/// <summary>
/// What the framework's own screens have in common. They draw with the framework's pack and know no game: touches reach them
/// through a hook on whatever surface shows the game.
/// </summary>
public partial class LibraryFormBase : FormBase
{
    // Kinds of touch areas. The game's view counts them in the same way.
    public const int ID_DLGCMD = 2;
    public const int ID_ARROW = 18;
    public const int ID_SWITCH = 31;

    // A touch value is a type, and a number in its lower half.
    public const int VALUE_KEY = 0x10000;
    public const int VALUE_SELECT = 0x20000;
    public const int VALUE_SELMENU = 0x30000;
    public const int VALUE_BOOL = 0x50000;
    const int ValueTypes = ~0xFFFF;

    protected static readonly int TitleColor = Graphics.GetColorOfRGB(250, 250, 225), TextColor = Graphics.GetColorOfRGB(44, 21, 10);

    // On buttons, which are dark.
    protected static readonly int ButtonColor = TitleColor, SelectedColor = Graphics.WHITE;

    public IApplication app_;
    public Canvas canvas_;

    /// <summary>The surface that shows the game, null where there is none.</summary>
    public SurfaceBase view_;

    /// <summary>Updates and drawings since <see cref="Init"/>.</summary>
    public int update_, draw_;
    public int select_;

    public LibraryFormBase(int id) : base(id) { }

    public override bool Init()
    {
        app_ = IApplication.GetCurrentApp();
        canvas_ = Canvas.GetInstance();
        formManager_ = FormManagerBase.GetInstance();
        (update_, draw_) = (0, 0);
        canvas_.DecideKeyState();
        foreach (var surface in canvas_.surfaceManager_?.surfaceList_ ?? [])
        {
            if (!surface.GetType().Name.Contains("GameView"))
                continue;
            view_ = surface;
            view_.RegistTouchEventHook(this, OnTouchEvent);
            break;
        }
        return true;
    }

    public override bool Update()
    {
        update_ = (update_ + 1) % int.MaxValue;
        return true;
    }

    public override void Draw(Graphics g) => draw_ = (draw_ + 1) % int.MaxValue;
    public override bool Resume() => true;

    public override bool Finish()
    {
        view_?.UnregistTouchEventHook(this);
        return true;
    }

    public static string LT(string text) => Language.TranslateText(text, true);
    public static string LT(string text, string arg) => StringUtil.Replace(LT(text), arg);
    public static string LT(string text, long arg) => StringUtil.Replace(LT(text), JLong.ToString(arg));
    public static string Replace(string text, string arg) => StringUtil.Replace(text, arg);
    public static string Replace(string text, string oldStr, string newStr) => StringUtil.Replace(text, oldStr, newStr);

    /// <summary>Logical size of the picture, with the unit that its right and lower edge may lie in.</summary>
    protected static (int Width, int Height) GetScreenSize(Graphics g)
    {
        var rect = g.GetRenderRect();
        return ToLogical((int)rect[2], (int)rect[3]);
    }

    protected static (int Width, int Height) ToLogical(int width, int height)
    {
        var scale = IApplication.GetCurrentApp().GetScaleRatio(false);
        return ((int)Math.Ceiling(width * 100 / scale), (int)Math.Ceiling(height * 100 / scale));
    }

    /// <summary>A window with its title bar.</summary>
    protected static void DrawWindow(Graphics g, float x, float y, int width, int height)
    {
        if (R.Library.Dazorovu.Window is not { } window)
            return;
        window.DrawRectLayer(g, x - 8, y - 8, width + 16, height + 16, 0, 0);
        window.DrawHorizontalLayer(g, x, y, width, 0, 9);
    }

    /// <param name="look">1 normal, 2 selected, 3 in use.</param>
    protected static void DrawBar(Graphics g, float x, float y, int width, int look) =>
        R.Library.Dazorovu.Window?.DrawHorizontalLayer(g, x, y, width, look, 0);

    /// <summary>On a bar, whose lower edge is thicker than the upper one.</summary>
    protected static void DrawLabel(Graphics g, string text, float x, float y, float width, bool isSelected) =>
        DrawText(g, text, x, y - 1, width, 16, isSelected ? SelectedColor : ButtonColor, 6);

    /// <summary>In the middle of a box.</summary>
    protected static void DrawText(Graphics g, string text, float x, float y, float width, float height, int color, int lineSpace) =>
        TextLayout.Draw(g, text, x, y, width, height, color, lineSpace, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);

    // Input.

    /// <param name="key">Another key that counts too; 0 = none.</param>
    public bool IsPushSoftLabel(string softlabel, int key) =>
        canvas_.GetSoftLabelL() == softlabel && canvas_.CheckKeyPulse(Canvas.KEY_SOFT1)
        || canvas_.GetSoftLabelR() == softlabel && canvas_.CheckKeyPulse(Canvas.KEY_SOFT2)
        || canvas_.GetSoftLabel(2) == softlabel && canvas_.CheckKeyPulse(Canvas.KEY_SOFT3)
        || canvas_.CheckKeyPulse(key);

    /// <returns>False: the surface does nothing with it.</returns>
    public virtual bool OnTouchEvent(TouchEvent e)
    {
        var value = e.component.value;
        switch (e.component.id)
        {
            case ID_ARROW:
                OnTouchArrow(e.type, value, e);
                return false;
            case ID_DLGCMD:
                OnTouchDlgCmd(e.type, value, e);
                return false;
            default:
                return true;
        }
    }

    /// <summary>A finger that slides onto a button selects it; lifting it there confirms.</summary>
    public void OnTouchDlgCmd(int type, int v, TouchEvent e)
    {
        if (type is not (TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER))
            return;
        Set(v, e.component);
        if (type == TouchEvent.TYPE_UP)
            canvas_.KeyClick(GetKey(e.component, Canvas.KEY_SELECT));
    }

    public void OnTouchArrow(int type, int v, TouchEvent e)
    {
        if (type == TouchEvent.TYPE_CLICK)
            Set(v, e.component);
    }

    public override int GetTouchValue(int type, int index) => (type & ValueTypes) == VALUE_SELECT ? select_ : 0;

    public override void SetTouchValue(int type, int value)
    {
        switch (type & ValueTypes)
        {
            case VALUE_SELECT:
                select_ = value;
                break;
            case VALUE_KEY:
                canvas_.KeyClick(1 << (value & 31));
                break;
        }
    }

    public static int Tv(int type, int value) => type | value & 0xFFFF;

    /// <param name="type">As a constant, or its number.</param>
    public static int Join(int type, int v) => BitUtil.Join((short)(type == (short)type ? type : type >> 16), (short)v);
    public static TouchValueAccessor GetTouchValueAccessor() => FormManagerBase.GetInstance().GetTopForm();

    public static void Set(int value, TouchComponent c) => Set(GetTouchValueAccessor(), value, c);
    public static void Set(TouchValueAccessor va, int value, TouchComponent c) => Set(va, value & ValueTypes, value & 0xFFFF, c);
    public static void Set(int type, int value, TouchComponent c) => Set(GetTouchValueAccessor(), type, value, c);

    /// <param name="c">Its option may hold more values to set along with this one.</param>
    public static void Set(TouchValueAccessor va, int type, int value, TouchComponent c)
    {
        if ((type & ValueTypes) != 0)
            va.SetTouchValue(type & ValueTypes, value);
        foreach (var extra in c?.option?.extendValues ?? [])
            va.SetTouchValue(extra & ValueTypes, extra & 0xFFFF);
    }

    public static int Get(int type) => Get(GetTouchValueAccessor(), type);
    public static int Get(TouchValueAccessor va, int type) => va.GetTouchValue(type & ValueTypes, 0);
    public static int GetKey(TouchComponent c, int defaultKey) => c.option?.keys is [var key, ..] ? key : defaultKey;

    // Touch areas of the screen on top. One below it registers none.

    /// <summary>The whole screen.</summary>
    public static void AddTouch(int ID, TouchOption option)
    {
        var app = IApplication.GetCurrentApp();
        var (width, height) = ToLogical(app.GetWidth(), app.GetHeight());
        AddTouch(ID, 0, 0, width, height, option);
    }

    public static void AddTouch(int ID, int x, int y, int w, int h, TouchOption option) => AddTouch(ID, x, y, w, h, 0, option);
    public static void AddTouch(Graphics g, int ID, int x, int y, int w, int h, TouchOption option) => AddTouch(g, ID, x, y, w, h, 0, option);
    public static void AddTouch(Graphics g, int ID, int x, int y, int w, int h, int value, TouchOption option) =>
        AddTouch(ID, x + g.GetOriginX(), y + g.GetOriginY(), w, h, value, option);

    public static void AddTouch(int ID, int x, int y, int w, int h, int value, TouchOption option)
    {
        var forms = FormManagerBase.GetInstance();
        if (forms.GetCurrentForm() == forms.GetTopForm())
            SurfaceManagerBase.CurrentSurface?.AddTouchComponent(ID, x, y, w, h, value, option);
    }
}
