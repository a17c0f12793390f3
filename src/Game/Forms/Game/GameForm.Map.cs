namespace form;

// The map's picture: the ground, which is kept and only moved, and over it all that changes or stands up.
partial class GameForm
{
    /// <summary>The view may end within a logical pixel, so a little more than fits is shown.</summary>
    const int ViewMargin = 2;

    static Offscreen offscreen_;

    /// <summary>Pictures that still draw the ground anew.</summary>
    int updateStaticRenderNum;

    void CreateOffscreen()
    {
        DisposeOffscreen();
        offscreen_ = Offscreen.CreateOffscreen(DynamicRender, StaticRender, GetLayoutMethod, 0, 1);
        CreateSight();
    }

    static void DisposeOffscreen()
    {
        offscreen_?.Dispose();
        sight_?.Dispose();
        offscreen_ = sight_ = null;
    }

    /// <summary>Large enough for the smallest zoom, so that zooming never needs a new picture.</summary>
    /// <remarks>The mouse wheel zooms on a screen that has such a method itself.</remarks>
    public void GetLayoutMethod(ref int width, ref int height, ref Image.Format format, ref Image.Filter filterMode)
    {
        width = view_.GetGameWidth() * 100 / SCALE_MIN2 + 1;
        height = view_.GetGameHeight() * 100 / SCALE_MIN2 + 1;
        // Between two whole sizes, hard pixels would change their width while the map moves.
        var isWhole = view_.GetScaleRatio() * scale_ % 10000 == 0;
        (format, filterMode) = (Image.Format.ARGB32, isWhole ? Image.Filter.Point : Image.Filter.Bilinear);
    }

    /// <summary>Draws the ground again in the next pictures.</summary>
    /// <param name="updateNum">How many. With 1, an older picture of the ground may stay.</param>
    public void update_staticRender(int updateNum)
    {
        updateStaticRenderNum = updateNum;
        // Also while another screen is open: the map shows behind it.
        if (offscreen_ != null)
            offscreen_.isEmpty_ = true;
    }

    /// <inheritdoc cref="update_staticRender"/>
    public void Set_allDraw(int updateNum) => update_staticRender(updateNum);

    /// <summary>Behind another screen or window the map stands still, and its last picture is good enough.</summary>
    bool IsPictureGood(Offscreen offscreen) => !offscreen.IsEmpty && !Active();

    /// <summary>The whole ground, as if the view stood at the map's origin.</summary>
    public bool StaticRender(Graphics g, Offscreen offscreen)
    {
        var (pos, kept) = (Camera.pos, apdat_.camera.staticRender_cameraPos);
        kept.Set(pos);
        pos.Set(0, 0, 0);
        try
        {
            (GAME_VIEW_W, GAME_VIEW_H) = (GetGameWidth(), GetGameHeight());
            apdat_.camera.SetDrawCenter(VIEW_X, VIEW_Y, GAME_VIEW_W, GAME_VIEW_H);
            apdat_.ClearZSortObjects();
            apdat_.map_.Draw_staticRender(g);
            DrawSorted(g);
        }
        finally
        {
            pos.Set(kept);
        }
        return true;
    }

    void DrawSorted(Graphics g)
    {
        apdat_.zsort(AppData.ZLIST_TMP);
        apdat_.DrawZSortObjects(g, true);
    }

    static readonly int[] corner = new int[2];

    /// <summary>The picture shows no edge of the map, so nothing behind it is seen.</summary>
    bool isLandOnly;

    bool IsLandOnly()
    {
        // A tile further, as places are rounded.
        var (x, y) = (GetGameWidth() / 2 + Camera.MAP_STEP_SW, GetGameHeight() / 2 + Camera.MAP_STEP_SH);
        return IsLand(-x, -y) && IsLand(x, -y) && IsLand(-x, y) && IsLand(x, y);
    }

    /// <param name="x">Map pixels from the middle of the view.</param>
    static bool IsLand(int x, int y)
    {
        Camera.ConvertScreenToAddress((int)Camera.pos.x_ + x, (int)Camera.pos.y_ + y, corner);
        return Map.Is_inMap(corner[0], corner[1]);
    }

    public bool DynamicRender(Graphics g, Offscreen offscreen)
    {
        const int Front = 3000;
        // The view may have grown since the last picture.
        SetScale(scale_);
        // A bit more than is taken from it, as its pixels may be blended.
        offscreen.SetShown(VIEW_X + GetGameWidth() + ViewMargin + 1, VIEW_Y + GetGameHeight() + ViewMargin + 1);
        if (IsPictureGood(offscreen))
            return false;
        isLandOnly = IsLandOnly();
        // Nothing to see, but this colour mixes into the edge of the land.
        offscreen.Clear(69, 40, 36, 0);
        g.SetClipEnable(false);
        offscreen.SetStaticsTransform(-(int)Camera.pos.x_, (int)Camera.pos.y_, 0, 1, 1);
        Offscreen.SetLowDepthScaling(1024f / AppData.ZSCALE);
        if (updateStaticRenderNum > 0)
        {
            updateStaticRenderNum--;
            offscreen.RenderStatics();
        }

        apdat_.ClearZSortObjects();
        apdat_.map_.Draw_dynamicRender(g);
        udat_.Draw_dynamicRender(g);
        DrawSorted(g);

        g.GetMeshManager().SetDepth(Front, false);
        udat_.Draw_afterZSort(g);
        apdat_.DrawEffect(g);
        apdat_.camera.Draw_cameraPos(g);
        if (state_ == STATE_BUILD)
        {
            Draw_buildObj(g);
            DrawDragArrows(g);
        }
        // On its way to a menu the mouse means no land.
        else if (state_ == STATE_MAIN && GameView.FindMainMenu() == null)
            udat_.Draw_extendArea(g, Camera.camera_address);
        return true;
    }

    /// <summary>The finger holds the build cursor.</summary>
    bool IsDraggingCursor() => touchBuildDrag_ && !isBuildTrack_ && view_.CheckFirstTouch(GameView.ID_CAMERA);

    /// <summary>Shows for a moment that the cursor follows the finger.</summary>
    void DrawDragArrows(Graphics g)
    {
        const int Fade = 20;
        if (!IsDraggingCursor() || !Map.Is_inMap(Camera.camera_address[0], Camera.camera_address[1]))
            return;
        var ratio = Graph.Easing(255, 0, Fade, touchBuildDragFrame_ - Fade, 0);
        if (ratio < 1)
            return;
        var (x, y) = GetTilePlace(Camera.camera_address[0], Camera.camera_address[1]);
        g.PushRenderMode(Graphics.OP_ADD, ratio, 255 - ratio);
        DrawArrow(0, x + 90, y - 15);
        DrawArrow(1, x + 90, y + 45);
        DrawArrow(2, x - 30, y + 45);
        DrawArrow(3, x - 32, y - 22);
        g.PopRenderMode();

        void DrawArrow(int frame, int ax, int ay) => apdat_.DrawSeb(g, ax, ay, apdat_.resCom2_, AppData.RESCOM2_SEB_DRAG_ARROW, frame);
    }

    static readonly int[] tilePlace = new int[2];

    /// <summary>Where a tile is drawn in the view.</summary>
    static (int X, int Y) GetTilePlace(int addressX, int addressY)
    {
        var spos = Map.MAPCHIP_SPOS[addressY][addressX];
        Camera.ConvertScreenToCamera(spos[0], spos[1], tilePlace);
        return (tilePlace[0], tilePlace[1]);
    }
}
