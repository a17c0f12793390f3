/*
 * Draws the lesson window: the lane with its marks, balls and figures, then the meter and the
 * button. Draw_type_guest_lessonAnime_newVer is the entry and calls the other methods in an order
 * that depends on whether the lane moves. They change nothing in the lesson; they read the stage,
 * step, scroll and ball slots that the update methods advance. Positions along the lane become
 * screen positions by adding BallX and taking off LaneScroll, which brings the ball of the current
 * shot to the guest's feet.
 */
namespace form;

// The lane on which a lesson is played. The guest stays in sight and the lane moves.
partial class SubForm
{
    /// <summary>
    /// Indexed by shot, then by grade from 0 to 2: a putt of grade 1 takes the second word of the
    /// third row.
    /// </summary>
    static readonly string[][] LANEWVER_FUKIDASHI = [["うーむ", "なかなか", "ﾅｲｽｼｮｯﾄ!"], ["うーむ", "なかなか", "ﾅｲｽｼｮｯﾄ!"], ["うーむ", "おしい!", "ﾅｲｽﾊﾟｯﾄ!"]];
    /// <summary>
    /// Drawing order, back to front. The first row is for standing, with the balls on top of the
    /// figures; the second is for walking, where the balls (5) come before guest (3) and hosts (4),
    /// so that these pass in front of them.
    /// </summary>
    static readonly int[][] LESSONANIME_DRAWID_ARY = [[0, 1, 2, 3, 4, 5], [0, 1, 2, 5, 3, 4]];

    const int LaneX = 30, LaneY = 70, LaneH = 132;

    /// <summary>Where the ball lies that is played next.</summary>
    const int BallX = 87, BallY = 139;

    /// <summary>Where the guest stands.</summary>
    const int PupilX = 92, PupilY = 135;

    /// <summary>Updates and height of a present's jump.</summary>
    const int PresentRise = 12;

    static readonly string[] shotNames = ["ドライバー", "アプローチ", "パット"];
    static readonly int laneLineColor = Graphics.GetColorOfRGB(121, 133, 98);

    bool IsLaneMoving => LessonStage is LESSONANIME_NEWVER_02_MOVE or LESSONANIME_NEWVER_04_MOVE;
    bool IsLessonThanks => LessonStage == LESSONANIME_NEWVER_07_RESULT;

    /// <summary>The hosts have seen how good the shot was.</summary>
    bool IsShotJudged => IsShooting && ShotStep >= LESSONANIME_STEP_03_FUKIDASHI;

    void Draw_type_guest_lessonAnime_newVer(Graphics g)
    {
        apdat_.Draw_window(g, 224, 184, 0, LT("ゴルフレッスン"), 0);
        apdat_.Draw_box(g, 13, 46, 227, 206, 0);
        course_.Draw_courseIcon(g, 18, 51, true, false);
        DrawString_colorAndFontSizeLimit(g, course_.Get_courseName(), 36, 53, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 92);
        apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, LessonDifficulty, 223, 55, 0, 0, Graphics.ANCHOR_RIGHT);
        DrawDifficultyName(g, 190, 51, Graphics.ANCHOR_RIGHT, 44);

        foreach (var element in LESSONANIME_DRAWID_ARY[IsLaneMoving ? 1 : 0])
        {
            switch (element)
            {
                case 0:
                    DrawLane(g);
                    break;
                case 2:
                    DrawLaneMarks(g);
                    break;
                case 3:
                    DrawPupilOnLane(g);
                    break;
                case 4:
                    DrawLessonHosts(g);
                    break;
                case 5:
                    DrawLessonBalls(g);
                    break;
            }
        }
        DrawShotMeter(g);

        // Lit during the opening wait and until the meter is stopped, dark from the swing on. The
        // walk is tested separately because ShotStep is back at 0 by then and would light the
        // button.
        var isReady = IsLessonThanks || !IsLaneMoving && ShotStep < LESSONANIME_STEP_02_ACTION;
        Draw_systemButton_one(g, 120, 168, LT(IsLessonThanks ? "レッスン完了" : "ショット！"), 86,
            isReady ? AppData.RESGOLFCOM_IMG_BUTTON01 : AppData.RESGOLFCOM_IMG_BUTTON02, isReady);
        // The touch appears at the same stage time from which NextLessonStage accepts the press
        // that ends the shots.
        if (IsLessonThanks && LessonStageTime >= LESSONANIME_NEWVER_ANIME[LESSONANIME_NEWVER_07_RESULT])
            AddConfirmTouch();
        // The meter stops with the press, wherever it is; a button would wait until it is let go.
        if (IsShooting && ShotStep == LESSONANIME_STEP_01_METER)
            GameView.AddTouch(g, GameView.ID_KEYDOWN, 13, 46, 214, 160, GameView.KEYID_SELECT, TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY));
    }

    /// <summary>
    /// Every caller has to end with g.PopClip(), or what is drawn next stays cut to the lane.
    /// </summary>
    static void ClipLane(Graphics g) => g.ClipRect(LaneX, LaneY, LaneLength, LaneH, true);

    void DrawLane(Graphics g)
    {
        ClipLane(g);
        // The three tiles lie side by side and the clip cuts off what is outside. Halfway through
        // the first walk LaneScroll is half of LaneLength, so half of the first and half of the
        // second tile show.
        for (var shot = 0; shot < LessonShots; shot++)
        {
            var tile = apdat_.resEvent_.img[shot == Putt ? AppData.RESEVENT_IMG_LESSON_LANE02 : AppData.RESEVENT_IMG_LESSON_LANE01];
            g.DrawImage(tile, LaneX + LaneLength * shot - LaneScroll, LaneY);
        }
        if (IsShooting)
        {
            var banner = apdat_.resEvent_.img[AppData.RESEVENT_IMG_LESSON_BANNER];
            // Slides in from behind the right edge during the first 3 updates of the stage; the
            // clip hides the part still outside.
            var x = LaneX + LaneLength - banner.width_ - 4 + GameUtil.RateConvert(LessonStageTime, 0, 3, banner.width_, 0, true);
            g.DrawImage(banner, x, LaneY + 4);
            DrawString_colorAndFontSizeLimit(g, LT(shotNames[Shot]), x + banner.width_ / 2, LaneY + 6, AppData.COLOR_BLUE, 10, Graphics.ANCHOR_CENTER, 54);
        }
        if (IsShotJudged && Shot == Drive)
        {
            // Slides only in step 3. ShotStepTime starts again at 0 with each step, so without
            // this test the number would slide in anew in the steps that follow.
            var slide = ShotStep == LESSONANIME_STEP_03_FUKIDASHI ? GameUtil.RateConvert(ShotStepTime, 0, 4, 60, 0, true) : 0;
            Ball.Draw_yardNum(g, LaneX + LaneLength - 4 + slide, LaneY + 26, DriveYards, Graphics.ANCHOR_RIGHT, AppData.RESCOMNUMBER_SEB_NUMBER03, 0);
        }
        g.PopClip();
        g.DrawRect(LaneX, LaneY, LaneLength - 1, LaneH - 1, laneLineColor);
    }

    void DrawLaneMarks(Graphics g)
    {
        ClipLane(g);
        var (mark, cup) = (apdat_.resEvent_.img[AppData.RESEVENT_IMG_LESSON_APPROACH], apdat_.resEvent_.img[AppData.RESEVENT_IMG_LESSON_CUP]);
        // The mark's place is stored in the same lane measure as the balls' X. Z points away from
        // the player and therefore goes up the screen.
        var (x, y) = (workI_[WORKI_LANEWVER_PIN_POSX1] + BallX - LaneScroll, BallY - (int)ApproachZ);
        g.DrawImage(mark, x, y - mark.height_ / 2);
        DrawGolfSeb(g, x + (int)ApproachX, y, AppData.RESGOLFCOM_SEB_LESSON_TARGET, frame_ % 12 / 4);

        x = workI_[WORKI_LANEWVER_PIN_POSX2] + BallX - LaneScroll;
        g.DrawImage(cup, x, BallY - cup.height_ / 2);
        Course.Draw_pin_insert(g, x + (int)CupX, BallY, frame_, false, 0);
        g.PopClip();
    }

    void DrawPupilOnLane(Graphics g)
    {
        if (IsLaneMoving)
            DrawGuestFigure(g, PupilX, PupilY, charaData_, Character2.SEB_H_WALK, frame_ % 16 / 4, 1);
        else if (IsLessonThanks)
        {
            DrawGuestFigure(g, PupilX, PupilY, charaData_, Character2.SEB_H_CHEER, LessonStageTime % 12 / 6, 1);
            // The present jumps up between him and his words.
            apdat_.Draw_fukidashi(g, LT("ありがとう!"), PupilX, BringsPresent == 1 ? 67 : 78);
            if (BringsPresent == 1)
                Draw_icon(g, 83, 82 - (int)GameUtil.GetParabolaValue(PresentRise, PresentRise, LessonStageTime, true), ICON_PLESENT00, 0);
        }
        else
        {
            var swing = GetSwing(Shot);
            // The entries are the times at which each pose ends, so the first one above SwingTime
            // gives the pose. With ends of 3, 6 and 9, time 6 would give pose 2. Past the last
            // entry FindIndex returns -1 and the last pose is held, for example while a putt is
            // still rolling.
            var step = Array.FindIndex(swing, time => time > SwingTime);
            DrawGuestFigure(g, PupilX, PupilY, charaData_, Shot == Putt ? Character2.SEB_H_PAT : Character2.SEB_H_SWING, step == -1 ? swing.Length - 1 : step, 1);
        }
    }

    /// <summary>The owner and the secretary watch.</summary>
    void DrawLessonHosts(Graphics g)
    {
        const int OwnerX = 62;
        var (pose, step) = (WINDOWCHARA_SEB_TATI, 0);
        if (IsLaneMoving)
            (pose, step) = (WINDOWCHARA_SEB_WALK, frame_ % 16 / 4);
        else if (IsLessonThanks)
            (pose, step) = (WINDOWCHARA_SEB_CHEER, frame_ % 12 / 6);
        else if (IsShotJudged)
        {
            // The pose follows the grade and is kept until the stage ends, whereas the owner's
            // words below show only during step 3.
            pose = GetShot(Shot).Grade switch { 0 => WINDOWCHARA_SEB_THINK, 1 => WINDOWCHARA_SEB_CHEER, _ => WINDOWCHARA_SEB_APPLAUSE };
            step = frame_ % 6 / 3;
        }
        DrawHostFigure(g, OwnerX, 132, WINDOWCHARAID_PRESIDENT, pose, 1, step);
        DrawHostFigure(g, 43, 138, WINDOWCHARAID_SECRETARY, pose, 1, step);
        if (IsShooting && ShotStep == LESSONANIME_STEP_01_METER)
            apdat_.Draw_fukidashi(g, LT("印で止めて!"), OwnerX, 75);
        else if (IsShotJudged && ShotStep == LESSONANIME_STEP_03_FUKIDASHI)
            apdat_.Draw_fukidashi(g, LT(LANEWVER_FUKIDASHI[Shot][GetShot(Shot).Grade]), OwnerX, 75);
    }

    void DrawLessonBalls(Graphics g)
    {
        const int ShadowFrame = 4;
        ClipLane(g);
        for (var shot = 0; shot < LessonShots; shot++)
        {
            // A putt that went in is left out, since its ball is in the cup.
            if (workI_[WORKI_LANEWVER_BALL_DRAW1 + shot] == 0 || shot == Putt && IsHoled == 1)
                continue;
            var ball = GetBall(shot);
            // Z moves the spot on the ground and Y lifts the ball off it. With Z 10 and Y 25 the
            // shadow is at 129 and the ball at 104. The shadow is drawn first so that a ball on
            // the ground covers it.
            var (x, ground) = ((int)ball.X + BallX - LaneScroll, BallY - ball.Z);
            DrawGolfSeb(g, x, (int)ground, AppData.RESGOLFCOM_SEB_GOLF_BALL01, ShadowFrame);
            DrawGolfSeb(g, x, (int)(ground - ball.Y), AppData.RESGOLFCOM_SEB_GOLF_BALL01, 0);
        }
        g.PopClip();
    }

    void DrawShotMeter(Graphics g)
    {
        const int X = 64, Y = 147, FullWidth = 109;
        var (shot, value) = (GetShot(Shot), 0);
        // Empty while waiting, then running, then fixed at the player's Power. UpdateShot reads
        // ShotStepTime before raising it, so a press stops the meter at the value drawn here last.
        if (IsShooting && ShotStep > LESSONANIME_STEP_00_WAIT)
            value = ShotStep == LESSONANIME_STEP_01_METER ? shot.GetMeter(ShotStepTime) : shot.Power;
        DrawGauge(g, X, Y, UserData.METERID_LESSON_ANIME, value);
        if (!IsShooting)
            return;
        var marker = apdat_.resEvent_.img[AppData.RESEVENT_IMG_LESSON_METER_MARK];
        // Target runs from 0 to 100 over the 109 pixels of the gauge. A drive always has 100,
        // which puts the middle of its mark at 64 + 2 + 109 = 175.
        g.DrawImage(marker, X + 2 + GameUtil.RateConvert(shot.Target, 0, 100, 0, FullWidth, true) - marker.width_ / 2, Y - marker.height_ + 1);
    }
}
