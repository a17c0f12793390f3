/*
 * Paints the final score from back to front, so the order of calls in Draw_clearPoint2 decides
 * what covers what: scenery, board, staff, plate with the best score, message. Positions belong to
 * a screen of 240 by 240 with its middle at x = 120; the scenery and the message strip stretch
 * beyond it when the view is wider, and the scenery when it is higher. Points come from workI_,
 * which the update counts up, and ScoreState decides on the poses, the text and the kind of touch.
 */
namespace form;

// The final score on a board at dusk, with the staff and the guests around it.
partial class SubForm
{
    /// <summary>
    /// Indexed by the CP_ measures, so both have to keep the same order.
    /// </summary>
    static readonly string[] CP_NAME = ["所持金", "世代人気Lv", "ｺｰｽ満足度", "うでまえ", "ｸﾞﾙｰﾌﾟLv"];

    const int ScoreSkyTop = 26, ScoreRowTop = 56, ScoreRowHeight = 16;

    static readonly int scoreEdgeColor = Graphics.GetColorOfRGB(115, 227, 228), scoreColumnColor = Graphics.GetColorOfRGB(239, 238, 255);
    static readonly int lampColor = Graphics.GetColorOfRGB(255, 226, 112);

    void Draw_clearPoint2(Graphics g)
    {
        DrawScoreScenery(g);
        DrawScoreBoard(g);
        DrawScoreStaff(g);
        DrawBestScore(g);
        DrawScoreMessage(g);
        if (ScoreState == ScoreCounts)
        {
            // Whoever keeps the screen pressed hurries the count.
            GameView.AddTouch(GameView.ID_KEYPRESS, GameView.KEYID_SELECT);
            return;
        }
        // The cursor appears at the same time from which Update_clearPoint2 accepts a press.
        if (ScoreTime >= CLEARPOINT_ANIME[ScoreState])
            Draw_btmCursor(g, 225, 210, frame_);
        AddConfirmTouch();
    }

    /// <summary>
    /// Tiles sky and lawn from the left edge, but steps the hedge back from x = 54 in whole widths,
    /// so that a copy starts at 54 in a view of any width.
    /// </summary>
    void DrawScoreScenery(Graphics g)
    {
        var pictures = apdat_.resRankUp_.img;
        var (sky, lawn, crowd) = (pictures[AppData.RESRANKUP_IMG_CLEARPOINT_SKY], pictures[AppData.RESRANKUP_IMG_CLEARPOINT_FLOOR], pictures[AppData.RESRANKUP_IMG_CLEARPOINT_CROWD]);
        var width = view_.GetGameWidth();
        var (left, right) = (120 - width / 2, 120 + width / 2 + 1);
        for (var x = left; x < right; x += sky.width_)
        {
            g.DrawImage(sky, x, ScoreSkyTop);
            g.DrawImage(lawn, x, 162);
        }
        DrawScoreSurroundings(g, sky, lawn, left, right);
        DrawLights(g, left, right);
        if (width <= 240)
            g.FillRect(left, 162 + lawn.height_, right - left, 1, scoreEdgeColor);
        // The hedge joins its neighbours.
        for (var x = 54 - crowd.width_ * (width / 2 / crowd.width_ + 1); x < right; x += crowd.width_)
            g.DrawImage(crowd, x, 117);
    }

    /// <summary>A cord with lamps across the sky. None hang behind the title: their upper edges would look out.</summary>
    static void DrawLights(Graphics g, int left, int right)
    {
        const int Pitch = 12, TitleHalf = 80;
        g.FillRect(left, ScoreSkyTop - 1, right - left, 1, scoreEdgeColor);
        // Lamps keep to multiples of 12 from the middle, whatever the width: a left edge of -5
        // gives a remainder of 5 and a first lamp at 0.
        for (var x = left + (120 - left) % Pitch; x < right; x += Pitch)
        {
            // Leaves out 41 to 199; the nearest lamps hang at 36 and 204.
            if (Math.Abs(x - 120) < TitleHalf)
                continue;
            g.FillRect(x - 1, ScoreSkyTop, 3, 2, lampColor);
            g.FillRect(x, ScoreSkyTop + 2, 1, 1, lampColor);
        }
    }

    /// <summary>In a high view the night goes on above the scene, and the lawn below it.</summary>
    void DrawScoreSurroundings(Graphics g, Image sky, Image lawn, int left, int right)
    {
        // The lawn repeats after so many rows; its first two are its edge.
        const int Night = 15, Stripes = 60, Edge = 2;
        var margin = GetSceneMargin();
        // The top 15 rows of the sky are stacked upwards, each strip moved sideways by 23 more
        // than the last, so that they do not repeat straight above each other. With 240 lines the
        // margin is 2, and strips at 11 and -4 are enough.
        for (var (y, shift) = (ScoreSkyTop - Night, 17); y > -margin - Night; y -= Night, shift = (shift + 23) % sky.width_)
            for (var x = left - shift; x < right; x += sky.width_)
                g.DrawImage(sky, x, y, 0, 0, sky.width_, Night);
        // Repeats rows 2 to 61 of the lawn from y = 224 down, leaving out its edge.
        for (var y = 162 + Edge + Stripes; y < 240 + margin; y += Stripes)
            for (var x = left; x < right; x += lawn.width_)
                g.DrawImage(lawn, x, y, 0, Edge, lawn.width_, Stripes);
    }

    /// <summary>What a high view shows above and below the 240 lines of a small screen.</summary>
    int GetSceneMargin() => (view_.GetGameHeight() - 240) / 2 + 2;

    void DrawScoreBoard(Graphics g)
    {
        var pictures = apdat_.resRankUp_.img;
        var ribbon = pictures[AppData.RESRANKUP_IMG_CLEARPOINT_TITLE];
        g.DrawImage(pictures[AppData.RESRANKUP_IMG_CLEARPOINT_BOARD], 26, 44);
        g.DrawImage(ribbon, 120 - ribbon.width_ / 2, 27);
        DrawString_colorAndFontSizeLimit(g, LT("クリアポイント発表"), 120, 30, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 141);

        g.FillRect(141, ScoreRowTop - 2, 64, 5 * ScoreRowHeight - 1, scoreColumnColor);
        g.FillRect(35, ScoreRowTop + 5 * ScoreRowHeight - 3, 170, 2, chosenValueColor);
        // The row after the last measure is the sum, one line lower to clear the rule above it.
        for (var row = 0; row <= CP_MAX; row++)
            DrawScoreRow(g, row, ScoreRowTop + ScoreRowHeight * row + (row == CP_MAX ? 1 : 0));
    }

    void DrawScoreRow(Graphics g, int row, int y)
    {
        const int Right = 202;
        DrawString_colorAndFontSizeLimit(g, LT(row < CP_MAX ? CP_NAME[row] : "合計"), 39, y, AppData.COLOR_BLACK, 11, Graphics.ANCHOR_LEFT, 104);
        // Money has no amount beside its points, and the sum has no entry in clear_point to read.
        if (row is > CP_MONEY and < CP_MAX)
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER03, clear_point[row][0], 135, y + 1, 0, 0, Graphics.ANCHOR_RIGHT);
        var unit = LT("点");
        // The size at which the unit fitted decides how wide it is, and so where the number in
        // front of it ends.
        var size = DrawString_colorAndFontSizeLimit(g, unit, Right, y, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_RIGHT, 20);
        apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, workI_[WORKI_CLEARPOINT2_DISP00 + row], Right - Get_strLen(g, unit, size) - 2, y + 1, 0, 0, Graphics.ANCHOR_RIGHT);
        if (row < CP_MAX - 1)
            g.FillRect(35, y + 13, 170, 1, tableLineColor);
    }

    void DrawScoreStaff(Graphics g)
    {
        const int Floor = 187;
        var (pose, step) = IsNewRecord ? (WINDOWCHARA_SEB_APPLAUSE, frame_ % 6 / 3) : (WINDOWCHARA_SEB_TATI, 0);
        DrawHostFigure(g, 21, Floor, WINDOWCHARAID_SECRETARY, pose, 1, step);
        DrawHostFigure(g, 41, Floor, WINDOWCHARAID_PRESIDENT, pose, 1, step);
        DrawHostFigure(g, 198, Floor, WINDOWCHARAID_ASSOCIATION, pose, 2, step);
        DrawHostFigure(g, 218, Floor, WINDOWCHARAID_MARROW, pose, 2, step);
    }

    void DrawBestScore(Graphics g)
    {
        const int Left = 71, Right = 169;
        var plate = apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_HIGHSCORE_PLATE];
        g.DrawImage(plate, 120 - plate.width_ / 2, 172);
        // The text is built again when the number changes; the -1 it starts with makes a best of 0
        // count as a change.
        if (bestScore_.Score != ShownBest)
            bestScore_ = (ShownBest, LT("<co=F64000><0></co>点", AppData.CommaSeparate(ShownBest)));
        var size = Get_strFitLen_fontSize_pic(g, bestScore_.Text, 11, 58, 7);
        DrawString2_colorAndFontSize(g, bestScore_.Text, Right, 176 + (12 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_RIGHT);
        // The label gets what the number leaves of 96: a number 50 wide leaves 46.
        var room = Right - Get_strLen_pic(g, bestScore_.Text, size) - Left - 2;
        DrawString_colorAndFontSizeLimit(g, LT("ﾊｲｽｺｱ"), Left, 176, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, room);
    }

    (int Score, string Text) bestScore_ = (-1, "");

    void DrawScoreMessage(Graphics g)
    {
        const int Y = 198;
        var width = view_.GetGameWidth() + 1;
        apdat_.Draw_extendImg_yoko(g, apdat_.resRankUp_.img[AppData.RESRANKUP_IMG_CLEARPOINT_MSG], 120 - width / 2, Y, width, 26, 0, 0, 10, 26, 10, 0, 40, 26, 50, 0, 10, 26);
        var (pose, cnt, text) = ScoreState != ScoreResult ? (WINDOWCHARA_SEB_SPECIAL, 0, "ｸﾘｱﾎﾟｲﾝﾄの発表です！")
            : IsNewRecord ? (WINDOWCHARA_SEB_CHEER, 6, "記録を更新しました!")
            : (WINDOWCHARA_SEB_TATI, 0, "記録更新はできませんでした…");
        // Cuts off the lower end of the figure, which is drawn at Y + 28 while the clip ends at Y
        // + 24.
        g.ClipRect(-7, Y + 2, 40, 22, true);
        Draw_windowChara(g, WINDOWCHARAID_ASSOCIATION, pose, 1, cnt, 13, Y + 28);
        g.PopClip();
        DrawString_colorAndFontSizeLimit(g, LT(text), 27, Y + 7, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 195);
    }
}
