using R.Library;
using vanto.nexa.ad;
using vanto.nexa.component;

namespace vanto.nexa.form;

/// <summary>Draws in place of the loading screen.</summary>
/// <param name="deltaTime">Milliseconds since loading began.</param>
public delegate void AsyncMethod(Graphics g, long deltaTime);

// A form that was updated waits for the next paint; only then may it be updated again.
partial class FormManagerBase
{
    const string LoadingText = "Loading";

    /// <summary>The next paint draws every form, also those that others cover.</summary>
    bool drawall_ = true;
    bool drawskip_;
    bool surfaceChanged_;

    /// <summary>Drawn above everything else.</summary>
    FormBase printForm_;
    long asyncBeginTime_;
    AsyncMethod asyncMethod_;
    readonly Font fontBuf_ = new(), loadingFont_ = new();

    public void DrawAllForms() => drawall_ = true;
    public void DrawAllForms(bool flush) => drawall_ = true;
    public void DrawSkip() => drawskip_ = true;
    public bool IsDrawSkip() => drawskip_;
    public void SurfaceChanged() => surfaceChanged_ = true;
    public void SetAsyncMethod(AsyncMethod method) => asyncMethod_ = method;

    /// <summary>Called at the start and at the end of every paint.</summary>
    public virtual void PreDraw() { }
    public virtual void Drawn() { }

    /// <summary>One paint of the window.</summary>
    public virtual void OnDraw()
    {
        if (GetFormsNum() == 0)
            return;
        var canvas = Canvas.GetInstance();
        if (asyncThread_ is not null)
            canvas.SetSoftLabel("", "", null, null);
        PreDraw();
        if (Config.COUNT_ENABLE)
            ResetCounts();
        Config.checkCount_ = (Config.checkCount_ + 1) % int.MaxValue;
        canvas.surfaceManager_?.ClearTouchComponent();
        if (!drawskip_)
        {
            canvas.surfaceManager_?.DoAdjustSurfaceLayout();
            if (canvas.BeginPaint() is { } g)
                Paint(canvas, g);
            StepCapture();
        }
        if (IsReady(GetTopForm()))
            GetTopForm().SetProcessMode(MODE_PREUPDATE);
        drawskip_ = false;
        Drawn();
        ResourceManager.CloseJarCache();
        StopWhenTerminating();
    }

    static void ResetCounts()
    {
        Config.drawImageCount_ = Config.drawStringCount_ = Config.drawShapeCount_ = 0;
        Config.drawImageArea_ = Config.drawSourceImageArea_ = 0;
    }

    void Paint(Canvas canvas, Graphics g)
    {
        try
        {
            canvas.ResetJoystickButtonDraw();
            drawall_ |= surfaceChanged_;
            surfaceChanged_ = false;
            DrawBackdrop(canvas, g);
            Joystick.UpdateOnceButtons();
            var surfaces = canvas.surfaceManager_;
            surfaces?.BeginTouchRegist(g);
            surfaces?.Draw(g);
            if (printForm_ != null)
                DrawPrintForm(g);
            surfaces?.EndTouchRegist(g);
            surfaces?.DrawComponents(g);
            InterstitialAd.DrawLoading(g);
            canvas.DrawJoystickButtons(g);
            canvas.DrawTouchEffect(g);
            if (Profiler.Visible && surfaces is { surfaceList_: [var first, ..] })
                Profiler.Draw(g, first.x_, first.y_, first.width_, first.height_);
        }
        finally
        {
            canvas.EndPaint();
        }
        Image.UnuseExpirationImages();
    }

    /// <summary>Tiles what the surfaces leave free of the window.</summary>
    static void DrawBackdrop(Canvas canvas, Graphics g)
    {
        if (Config.IsDesktop && Dazorovu.resource != null)
            Dazorovu.SteamBg.DrawRect(g, 0, 0, canvas.GetWidth(), canvas.GetHeight(), 0, Seb.WrapModes.Repeat, Seb.WrapModes.Repeat);
    }

    /// <summary>Draws the forms on the surface that calls.</summary>
    public void Draw(Graphics g)
    {
        try
        {
            if (asyncThread_ is not null)
                DrawLoadingScreen(g);
            else
                DrawForms(g);
        }
        catch (Exception e)
        {
            // The next paint tries again. A picture that fails must not end the game.
            Log.Info("A form could not be drawn", e);
        }
        finally
        {
            drawall_ = false;
        }
    }

    void DrawForms(Graphics g)
    {
        var stack = formStack_;
        var surface = SurfaceManagerBase.CurrentSurface;
        var (start, end) = Config.FRAMEWORK ? GetVisibleRange(stack) : (0, stack.Length - 1);
        g.GetFont(fontBuf_);

        // A form shows when it is on top, fills the screen, or has only forms above it that let it through.
        var firstShown = end;
        while (firstShown > start && stack[firstShown].IsShowLowerForm)
            firstShown--;
        for (var i = start; i <= end; i++)
        {
            var form = stack[i];
            if (drawall_ || i >= firstShown || (Config.FRAMEWORK ? form.IsFilledScreen : form.CheckMainWindow()))
                DrawForm(g, surface, form, !IsWait() && (i == end || surface != null && surface.CanForceRegistTouch(form)));
        }
        DrawFloatingComponents(g, surface, stack);
    }

    /// <summary>From the topmost form that hides all below it, up to the one that asked to wait.</summary>
    (int Start, int End) GetVisibleRange(FormBase[] stack)
    {
        drawall_ = false;
        var start = stack.Length - 1;
        while (start > 0 && !(stack[start].IsFilledScreen && IsReady(stack[start]) && !stack[start].IsShowLowerForm))
            start--;
        var end = IsWait() ? Array.IndexOf(stack, waitForm_) : -1;
        return (start, end >= start ? end : stack.Length - 1);
    }

    void DrawForm(Graphics g, SurfaceBase surface, FormBase form, bool canTouch)
    {
        var isOpen = surface is { registTouch_: true };
        currentForm_ = form;
        try
        {
            if (!canTouch && isOpen)
                surface.registTouch_ = false;
            if (!IsReady(form))
                return;
            var isBlock = SurfaceManagerBase.IsAutoGLRender();
            if (isBlock)
                g.BeginGLRender(true);
            g.SetFont(fontBuf_);
            DoMethod(form, CallMethodType.Draw, g);
            if (isBlock)
                g.EndGLRender(false);
        }
        finally
        {
            currentForm_ = null;
            if (!canTouch && isOpen)
                surface.registTouch_ = true;
        }
    }

    void DrawFloatingComponents(Graphics g, SurfaceBase surface, FormBase[] stack)
    {
        var isClosed = IsWait() && surface is { registTouch_: true };
        if (isClosed)
            surface.registTouch_ = false;
        try
        {
            foreach (var form in stack)
            {
                foreach (var component in form.Components)
                {
                    if (component.DisplayMode == UIComponent.DisplayModes.Float)
                        component.Draw(g);
                }
            }
        }
        finally
        {
            if (isClosed)
                surface.registTouch_ = true;
        }
    }

    void DrawLoadingScreen(Graphics g)
    {
        var now = JSystem.CurrentTimeMillis();
        if (asyncBeginTime_ == 0)
            asyncBeginTime_ = now;
        if (asyncMethod_ != null)
        {
            asyncMethod_(g, now - asyncBeginTime_);
            return;
        }
        var surface = SurfaceManagerBase.CurrentSurface;
        g.SetColor(Graphics.BLACK);
        g.FillRect(0, 0, surface.GetGameWidth(), surface.GetGameHeight());
        DrawSpinner(g, LoadingText);
    }

    /// <summary>Darkens the screen and shows that something is being loaded.</summary>
    /// <param name="screenAlpha">0 = only the spinner and the text, 255 = nothing of the screen is seen.</param>
    public void DrawLoading(Graphics g, int screenAlpha, int screenColor, string text)
    {
        if (asyncMethod_ != null)
        {
            asyncMethod_(g, JSystem.CurrentTimeMillis() - asyncBeginTime_);
            return;
        }
        var surface = SurfaceManagerBase.CurrentSurface;
        g.PushOrigin(0, 0, false);
        g.SetColor(screenColor);
        if (screenAlpha > 0)
        {
            if (screenAlpha < 255)
                g.PushRenderMode(Graphics.OP_ADD, screenAlpha, 255 - screenAlpha);
            g.FillRect(0, 0, surface.GetGameWidth(), surface.GetGameHeight());
            if (screenAlpha < 255)
                g.PopRenderMode();
        }
        DrawSpinner(g, text);
        g.PopOrigin();
    }

    void DrawSpinner(Graphics g, string text)
    {
        var surface = SurfaceManagerBase.CurrentSurface;
        var (width, height) = (surface.GetGameWidth(), surface.GetGameHeight());
        g.PushFont(8);
        var textWidth = g.GetFont(loadingFont_).StringWidth(text);
        if (IApplication.GetCurrentApp()?.GetResource() is { } resource)
        {
            var steps = (JSystem.CurrentTimeMillis() - asyncBeginTime_) / 100;
            g.PushMatrix(Matrix.ScaleTemporary(0.13f, 0.13f, 0, 0));
            g.PushMatrix(Matrix.RotateTemporary(steps % 12 * 30, 0, 0));
            resource.DrawSeb(g, width - textWidth / 2 - 4, height - 20, 2);
            g.PopMatrix();
            g.PopMatrix();
        }
        g.SetColor(Graphics.WHITE);
        g.DrawString(text, width - textWidth - 4, height - 4, Graphics.ANCHOR_BOTTOM);
        g.PopFont();
    }

    /// <param name="form">Null removes the form that is drawn above all others.</param>
    public void SetPrintForm(FormBase form)
    {
        if (printForm_ != null)
            DoMethod(printForm_, CallMethodType.Finish, null);
        printForm_ = form;
        if (form != null)
            DoMethod(form, CallMethodType.Init, null);
    }

    public void DrawPrintForm(Graphics g)
    {
        g.SetOrigin(0, 0);
        g.ClearClip();
        try
        {
            DoMethod(printForm_, CallMethodType.Draw, g);
        }
        catch (Exception e)
        {
            Log.Info("The print form could not be drawn", e);
        }
    }
}
