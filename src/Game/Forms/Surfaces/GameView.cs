namespace surface;

/// <summary>
/// The part of the window where the game's screens draw and take touches. It counts in logical pixels, of which the shorter
/// side has 240. Beside this file: .Kinds (what can be touched), .AddTouch (how screens say so), .Pass (what surrounds a
/// repaint), .Touch (what touches do), .ScrollBar, .Marker, .Pictures.
/// </summary>
public partial class GameView : SurfaceBase
{
    static GameView instance_;

    readonly Canvas canvas_ = Canvas.GetInstance();
    readonly TouchEffectManager effMan_ = TouchEffectManager.GetInstance();
    readonly Font font_ = new(), oldFont_ = new();

    /// <summary>Repaints so far. Lights blink with it.</summary>
    int loopFrame_;

    GameView() => SetScrollComponent(ID_SCROLLBG,
        [ID_VSCROLLBAR, ID_VSCROLLBAR2, ID_VSCROLLBAR3, ID_VSCROLLBAR_2LINE, ID_VSCROLLBAR_3LINE, ID_VSCROLLBAR_4LINE]);

    public static GameView GetInstance() => instance_ ??= new GameView();

    public override bool IsGameSurface() => true;
    public override void RotateClear() => ClearMarker();
    public override void OnKeyDown(int key) => ClearMarker();

    public override int GetGameHeight() => base.GetGameHeight() - GetBezellessSafeArea().Bottom;

    /// <summary>Room that the pad's soft keys take in the lower corners; 0 where they lie beside the view.</summary>
    public int GetSideSoftWidth() => ToPadSize(GamePad.GetInstance().GetSideSize());
    public int GetSideSoftHeight() => ToPadSize(GamePad.GetInstance().GetSideHeightSize());

    int ToPadSize(int size)
    {
        var pad = GamePad.GetInstance();
        return pad.GetMode() == GamePad.MODE_OVERLAP ? (int)(pad.GetScaleRatio() * size / scaleRatio_ + 0.01f) : 0;
    }

    public override void Draw(Graphics g)
    {
        var forms = FormManager.GetInstance();
        g.GetFont(oldFont_);
        try
        {
            g.SetRenderRect(x_, y_, width_, height_);
            g.Scale(scaleRatio_);
            g.SetFont(font_);
            forms.Draw(g);
        }
        finally
        {
            g.SetFont(oldFont_);
            g.Scale(100);
            g.ClearRenderRect();
        }
        if (forms.IsPause() || GamePad.GetInstance().hide_)
            return;
        if (GamePad.GetInstance().visibleTouchRange_)
            DrawLastTouch(g);
        if (Config.SHOW_FPS)
            DrawCounters(g, forms.GetFps());
    }

    void DrawLastTouch(Graphics g)
    {
        var (x, y) = (x_ + scaleRatio_ * lastTouchX / 100, y_ + scaleRatio_ * lastTouchY / 100);
        g.SetColor(255, 0, 0);
        g.DrawLine(x_, y, x_ + width_, y);
        g.DrawLine(x, y_, x, y_ + height_);
    }

    void DrawCounters(Graphics g, int fps)
    {
        var unit = height_ / 240;
        g.PushFont(unit + 12);
        DrawCounter(g, 1, $"{fps} fps");
        DrawCounter(g, 2, $"{JRuntime.GetRuntime().FreeMemory() / 1024} KB");
        g.PopFont();

        void DrawCounter(Graphics g, int line, string text)
        {
            var y = y_ + line * unit * 25;
            g.PushRenderMode(Graphics.OP_ADD, 128, 128);
            g.FillRect(x_, y, g.StringWidth(text) + 4, unit + 14, Graphics.BLACK);
            g.PopRenderMode();
            g.SetColor(Graphics.WHITE);
            g.DrawString(text, x_ + 2, y + 1);
        }
    }

    /// <summary>Lets something answer a tap for a moment.</summary>
    /// <param name="id">Kind of the <see cref="TouchEffect"/>.</param>
    /// <param name="imgId">Picture that flies off; -1 = none.</param>
    public TouchEffect AddEffect(int id, float x, float y, int imgId, TouchComponent c)
    {
        if (imgId == -1)
            return effMan_.AddEffect(this, id, x, y, c);
        var rect = pictures.GetRect(imgId);
        return effMan_.AddEffect(this, id, x + rect[0], y + rect[1], c, pictures.GetEffect(imgId));
    }

    /// <summary>They overlap or touch.</summary>
    public bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
        x1 + w1 >= x2 && x2 + w2 >= x1 && y2 + h2 >= y1 && y1 + h1 >= y2;
}
