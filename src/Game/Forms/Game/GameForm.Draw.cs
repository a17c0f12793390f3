namespace form;

// The picture of the main screen. Drawing also says what can be touched, so no part of it may be left out to save time.
partial class GameForm
{
    public const int BOTTOM_INFO_BAR = 22;

    // How near to an edge a dragged build cursor scrolls the map. The camera knows the same distances.
    const int ScrollZone = 24;
    const int ScrollZoneBottom = 46;

    public override void Draw(Graphics g)
    {
        (VIEW_W, VIEW_H) = (view_.GetGameWidth() - VIEW_X, view_.GetGameHeight() - VIEW_Y);
        (errFunc_, errLine_) = (2, 0);
        var start = JSystem.CurrentTimeMillis();
        _draw(g);
        draw_time = JSystem.CurrentTimeMillis() - start;
        errFunc_ = -1;
        if (MyConfig.DEBUG_CHECK_APPEARNUM)
            DrawAppearInfo(g);
    }

    public void _draw(Graphics g)
    {
        Draw_main(g);
        TutorialData.Draw_tutorialAll(g);
        udat_.Draw_btmBarMsg(g);
        if (state_ == STATE_BUILD)
            DrawBuildState(g);
        else if (state_ == STATE_MAIN)
            DrawMainState(g);
        Draw_rightTopInfo(g, VIEW_W, VIEW_Y, false, 0);
    }

    void DrawMainState(Graphics g)
    {
        // The board of the season stands still behind a screen, and would look out from behind it.
        if (IsTopFormMain() && udat_.IsEndMonth)
            udat_.Draw_endMonth(g);
        else if (IsTopFormMain())
            apdat_.Draw_popupMessage(g, udat_.Get_btmBarAy(UserData.BTMBAR_TYPE_POPUP));
        if (udat_.Is_compeState(UserData.COMPESTATE_02_MAIN))
            DrawCompetition(g);
        // Behind a screen it would stand still half in sight.
        if (IsTopFormMain())
            udat_.Draw_bonusReport(g);
    }

    static readonly object[] compeButton = [SYSTEMBUTTON_GAMEFORM_COMPEBUTTON, AppData.RESGOLFCOM_IMG_COMPE_INFO];
    static readonly object[] openTournamentButton = [SYSTEMBUTTON_GAMEFORM_COMPEBUTTON, AppData.RESGOLFCOM_IMG_COMPE_INFO_OPEN];

    /// <summary>The leaders of the running competition; a tap shows everybody.</summary>
    void DrawCompetition(Graphics g)
    {
        var button = udat_.Get_compeData().Is_openTournament() ? openTournamentButton : compeButton;
        var image = (int)button[1];
        var x = view_.GetGameWidth() - apdat_.resGolfCom_.img[image].width_;
        if (IsTopFormMain())
            systemButton_.Draw(g, x, 44, GetTouchCommand_click(GameView.KEYID_3, 0, 0, 1, 0, -1), button);
        else
            udat_.Draw_openTournamentInfo(g, x, 44, image);
    }

    public void Draw_main(Graphics g)
    {
        if (udat_.Check_gameFlag(UserData.GAMEFLAG_MAP_ALLBLACK))
        {
            g.FillRect(0, 0, view_.GetGameWidth(), view_.GetGameHeight(), Graphics.BLACK);
            return;
        }
        if (isSightDrawn)
            DrawPicture(g, sight_.Image, isOpaque: true);
        else
            DrawSight(g);
        isSightDrawn = false;
        DrawOverSight(g);
        if (state_ != STATE_EXTEND)
            RegisterTouches(g);

        Draw_topBar(g);
        // Here texts lie over all pictures. Whatever can do without stays outside: depths are expensive where the processor draws.
        g.BeginGLRender(true);
        udat_.Draw_timeBarMeter(g, view_.GetSideSoftWidth(), udat_.Get_btmBarAy(UserData.BTMBAR_TYPE_BUSINESSACT));
        udat_.Draw_slideMsg(g);
        g.EndGLRender(false);
        if (state_ is not (STATE_BUILD or STATE_EXTEND))
            udat_.Draw_tournamentRecordOrder(g, udat_.Get_btmBarAy(UserData.BTMBAR_TYPE_TOURNAMENT));
    }

    void DrawMap(Graphics g)
    {
        // Its texts follow when the weather is drawn.
        offscreen_.Image.AreTasksApart = true;
        DrawPicture(g, offscreen_.Image, isLandOnly);
    }

    void DrawPicture(Graphics g, Image picture, bool isOpaque)
    {
        var (width, height) = (GetGameWidth() + ViewMargin, GetGameHeight() + ViewMargin);
        // Pictures are drawn a little larger to hide the seams between them, which would blur this one.
        g.PushImageExpand(0);
        picture.SetAlphaType(isOpaque ? Image.ALPHATYPE_OPAQUE : Image.ALPHATYPE_ALPHATEST);
        g.DrawScaledImage(picture, VIEW_X, VIEW_Y, width * scale_ / 100f, height * scale_ / 100f, VIEW_X, VIEW_Y, width, height);
        g.PopImageExpand();
    }

    void RegisterTouches(Graphics g)
    {
        // A touch that began on the map keeps it, wherever the finger goes.
        if (view_.CheckFirstTouch(GameView.ID_CAMERA))
            GameView.AddTouch(g, GameView.ID_CAMERA, -1000, -1000, 2000, 2000, 0,
                TouchOption.Drag(1, 1, TouchOption.FLAG_TOP_PRIORITY | TouchOption.FLAG_CANCEL_SCREEN_LIMIT));
        else
            GameView.AddTouch(g, GameView.ID_CAMERA, VIEW_X, VIEW_Y, VIEW_W, VIEW_H, 0, TouchOption.Drag(1, 1, TouchOption.FLAG_MIN_PRIORITY));
        if (state_ == STATE_MAIN)
            GameView.AddTouch(g, GameView.ID_KEYCLICK, VIEW_X, -200, VIEW_W, VIEW_Y + 210, GameView.KEYID_SOFT2,
                TouchOption.Create(TouchOption.FLAG_CANCEL_SCREEN_LIMIT));
    }

    /// <summary>Lights up the edges at which the map scrolls under the dragged cursor.</summary>
    void DrawScrollMarks(Graphics g)
    {
        touchBuildDragFrame_++;
        var (x, y, height) = (view_.lastTouchX, view_.lastTouchY, VIEW_H - BOTTOM_INFO_BAR);
        var (right, bottom) = (VIEW_X + VIEW_W, VIEW_Y + height);
        g.ClipRect(VIEW_X, VIEW_Y, VIEW_W, VIEW_H, true);
        if (y < VIEW_Y + ScrollZone)
            DrawScrollMark(g, AppData.DIRECT_UP, VIEW_X, VIEW_Y, VIEW_W, -1);
        if (x > right - ScrollZone)
            DrawScrollMark(g, AppData.DIRECT_RIGHT, right - ScrollZone, VIEW_Y, -1, height);
        if (y > VIEW_Y + VIEW_H - ScrollZoneBottom)
            DrawScrollMark(g, AppData.DIRECT_DOWN, VIEW_X, bottom, VIEW_W, -1);
        if (x < VIEW_X + ScrollZone)
            DrawScrollMark(g, AppData.DIRECT_LEFT, VIEW_X, VIEW_Y, -1, height);
        g.PopClip();
    }

    /// <summary>A bar along the edge, and an arrow in its middle.</summary>
    /// <param name="width">-1: the bar's own.</param>
    static void DrawScrollMark(Graphics g, int direction, int x, int y, int width, int height)
    {
        var pack = apdat_.resCom2_;
        apdat_.DrawSebScale(g, x, y, pack.seb[AppData.RESCOM2_SEB_SCROLL_BAR], direction, width, height);
        var (arrowX, arrowY) = direction == AppData.DIRECT_RIGHT ? (x + ScrollZone, y) : (x, y);
        apdat_.DrawSeb(g, arrowX + Math.Max(width, 0) / 2, arrowY + Math.Max(height, 0) / 2, pack, AppData.RESCOM2_SEB_SCROLL_ARROW, direction);
    }
}
