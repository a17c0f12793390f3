namespace form;

// The world as the player sees it: sky, map, weather, cursor and confetti.
partial class GameForm
{
    /// <summary>
    /// Rain and confetti change the whole window all the time. Where the processor draws, the world gets them in a small picture, in
    /// which a logical pixel is one pixel and not nine or more.
    /// </summary>
    static Offscreen sight_;

    /// <summary>It shows this frame. While screens change, nothing is drawn into it.</summary>
    bool isSightDrawn;

    /// <summary>The small picture is worth its copy, and has all that there is to see: between two whole sizes it would be blurred.</summary>
    bool IsSightApart => Machine.Gpu.IsProcessor && (udat_.IsFalling || udat_.Is_compeState(UserData.COMPESTATE_02_MAIN))
        && scale_ == 100 && view_.GetScaleRatio() % 100 == 0;

    /// <summary>Updates between two steps of the confetti: longer ones when the processor has to draw it in the window itself.</summary>
    int ConfettiStep => Machine.Gpu.IsProcessor && !IsSightApart ? 5 : 1;

    void CreateSight()
    {
        if (Machine.Gpu.IsProcessor)
            sight_ = Offscreen.CreateOffscreen(RenderSight, null, GetSightLayout, 1, 1);
    }

    void GetSightLayout(ref int width, ref int height, ref Image.Format format, ref Image.Filter filterMode) =>
        (width, height, format, filterMode) = (view_.GetGameWidth() + ViewMargin, view_.GetGameHeight() + ViewMargin, Image.Format.ARGB32, Image.Filter.Point);

    bool RenderSight(Graphics g, Offscreen offscreen)
    {
        isSightDrawn = IsSightApart;
        if (isSightDrawn)
            DrawSight(g);
        return isSightDrawn;
    }

    void DrawSight(Graphics g)
    {
        if (!isLandOnly)
            udat_.Draw_weather_back(g);
        DrawMap(g);
        udat_.Draw_weather_front(g);
        if (udat_.Is_compeState(UserData.COMPESTATE_02_MAIN))
            SubForm.Draw_confetti(g, -1, -1, VIEW_W + 3, VIEW_H + 3, frame_ / ConfettiStep * ConfettiStep, 0);
    }

    /// <summary>What lies over all weather: texts of the map, what people say, and the cursor with what belongs to it.</summary>
    void DrawOverSight(Graphics g)
    {
        var (width, height) = (GetGameWidth() + ViewMargin, GetGameHeight() + ViewMargin);
        g.DrawImageTasks(offscreen_.Image, VIEW_X, VIEW_Y, width * scale_ / 100f, height * scale_ / 100f, VIEW_X, VIEW_Y, width, height);
        if (state_ == STATE_BUILD && IsDraggingCursor())
            DrawScrollMarks(g);
        apdat_.camera.Draw_cursor(g);
        if (state_ == STATE_BUILD)
            DrawDragCost(g);
    }
}
