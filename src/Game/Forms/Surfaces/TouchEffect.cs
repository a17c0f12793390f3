namespace surface;

/// <summary>A short picture over a surface that answers a tap. Objects are used again: keep none.</summary>
public class TouchEffect
{
    public const int ID_BUTTON = 0;
    public const int ID_BUILDTAB = 1;
    public const int ID_HUMAN = 2;
    public const int ID_MAPCHIP = 3;
    public const int ID_BTMBAR = 4;

    const int LifeMillis = 400;

    /// <summary>All kinds change in steps of this length.</summary>
    const int StepMillis = 50;

    public SurfaceBase surface_;

    /// <summary>Place in units of the surface, speed in units a second, and what the speed gains in a second.</summary>
    public float x_, y_, vx_, vy_, ax_, ay_;
    public long time_, lastFrameTime_;

    /// <summary>Of the touch area; 0 = none.</summary>
    public long key_;
    public int id_;

    /// <summary>
    /// Button: {picture, float[] {width, height, and the piece of the picture}}; guest: the guest; tile: int[] {tile x,
    /// tile y, facility row}.
    /// </summary>
    public object arg_;

    public void Init(SurfaceBase surface, int id, float x, float y, TouchComponent component) => Init(surface, id, x, y, component, null);

    public void Init(SurfaceBase surface, int id, float x, float y, TouchComponent component, object arg)
    {
        (surface_, id_, x_, y_, arg_) = (surface, id, x, y, arg);
        (vx_, vy_, ax_, ay_) = (0, 0, 0, 0);
        time_ = lastFrameTime_ = JSystem.CurrentTimeMillis();
        key_ = component?.GetKey() ?? 0;
    }

    /// <returns>True: it is over.</returns>
    public bool Frame()
    {
        var now = JSystem.CurrentTimeMillis();
        // Before it began: the clock was set back.
        if (now - time_ is < 0 or >= LifeMillis)
            return true;
        var seconds = (now - lastFrameTime_) / 1000f;
        (x_, y_) = (x_ + vx_ * seconds, y_ + vy_ * seconds);
        (vx_, vy_) = (Accelerate(vx_, ax_ * seconds), Accelerate(vy_, ay_ * seconds));
        lastFrameTime_ = now;
        return false;
    }

    /// <summary>What is slowed down stands still in the end; it does not turn back.</summary>
    static float Accelerate(float v, float gain) => v * (v + gain) < 0 ? 0 : v + gain;

    /// <summary>In pixels of the window. Whoever calls restores the drawing state.</summary>
    public void Draw(Graphics g)
    {
        var step = (int)(JSystem.CurrentTimeMillis() - time_) / StepMillis;
        switch (id_)
        {
            case ID_BUTTON when arg_ is object[] picture:
                DrawButton(g, step, (Image)picture[0], (float[])picture[1]);
                break;
            case ID_HUMAN when arg_ is Character2 guest && AppData.GetInstance().guestList_.Contains(guest):
                var (x, y) = (guest.effect_pos[0], guest.effect_pos[1]);
                GrowOnMap(g, step, 2 + 0.3f * step, x, guest.Is_objTypeGuest() ? y - 12 : y);
                DrawGuest(g, guest, x, y);
                break;
            case ID_MAPCHIP when arg_ is int[] tile:
                var (tx, ty) = (TenantData.effect_pos[0], TenantData.effect_pos[1]);
                GrowOnMap(g, step, 1 + 0.05f * step, tx + AppData.STEP_X, ty + AppData.STEP_Y);
                MapchipData.Draw_mapchip(g, tx, ty, tile[2], TenantData.tenantBuildRotate, 0, false);
                break;
        }
    }

    /// <summary>The picture grows and fades.</summary>
    /// <param name="piece">Width and height in surface units, and the piece of the picture.</param>
    void DrawButton(Graphics g, int step, Image image, float[] piece)
    {
        var scale = surface_.GetScaleRatio() / 100;
        var grown = scale * 2.5f * step;
        g.SetRenderMode(Graphics.OP_ADD, 160 - 18 * step, 95 + 18 * step);
        g.DrawScaledImage(image, scale * x_ + surface_.x_ - grown / 2, scale * y_ + surface_.y_ - grown / 2,
            grown + scale * piece[0], grown + scale * piece[1],
            (int)(piece[2] + 0.5f), (int)(piece[3] + 0.5f), (int)(piece[4] + 0.5f), (int)(piece[5] + 0.5f));
    }

    /// <summary>What stands on the map is drawn again from here on, larger and fading.</summary>
    /// <param name="growth">How much larger, around this point of the view.</param>
    void GrowOnMap(Graphics g, int step, float growth, int centerX, int centerY)
    {
        var scale = surface_.GetScaleRatio() / 100;
        var zoom = AppData.GetInstance().frmGame_.scale_ / 100f;
        // First the growth around the point, then the zoom of the map around the corner of the view.
        var pixels = scale * growth * zoom;
        var left = surface_.x_ + zoom * scale * centerX * (1 - growth);
        var top = surface_.y_ + zoom * scale * centerY * (1 - growth) + scale * (1 - zoom) * GameForm.VIEW_Y;
        g.Scale(100 * pixels);
        g.SetOrigin(left / pixels, top / pixels);
        g.SetRenderMode(Graphics.OP_ADD, 128 - 15 * step, 127 + 15 * step);
    }

    static void DrawGuest(Graphics g, Character2 guest, int x, int y)
    {
        var row = guest.Get_characterData();
        var seb = guest.Get_seb();
        var frame = guest.Check_gameFlag(Character2.GAMEFLAG_ANIME) ? Character2.GetAnimeIndex(seb, guest.paramI_[Character2.PARAMI_SEBCNT]) : 0;
        UserData.GetInstance().Push_dispHuman_charaDataId(row.id_);
        UserData.Set_drawParam_subFormFrame(seb, row.Get_imgInfo(), frame, guest.Get_direct(), guest.paramI_[Character2.PARAMI_STATECNT], 0);
        UserData.Draw_player_subForm(g, x, y);
    }
}
