/*
 * Draws sample pages of the game's own interface parts, so that windows, numbers, labels, people
 * and notices can be looked at side by side. The constructor lists the page methods and puts one
 * dialog screen on top of the form stack, and Draw then paints one page by its index. Pages draw
 * through the shared AppData hub, through static SubForm and Character2 methods, or through that
 * screen. The update counter passed to Draw drives the animations. Most positions are fixed
 * numbers chosen to fit the page, so a longer table or list needs its spacing checked.
 */
using form;
using game;
using main;
using surface;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.Gallery;

/// <summary>Pages of 426 × 240 units, a window of 1280 × 720 at three pixels a unit.</summary>
sealed partial class KitPages
{
    /// <summary>
    /// 1280 / 3 is 426.67, so the width is rounded up to cover the last, partly visible unit.
    /// </summary>
    const int Width = 427, Height = 240;
    /// <summary>
    /// The literals exceed int.MaxValue because their top byte is ff, so the constant casts compile
    /// only inside unchecked.
    /// </summary>
    const int Grass = unchecked((int)0xff7cba4a), Paper = unchecked((int)0xfffffaea), Wood = unchecked((int)0xff45262a), Guide = unchecked((int)0xfff5a3b8);

    readonly Action<Graphics, int>[] pages;
    readonly AppData hub = AppData.GetInstance();

    /// <summary>Buttons work on the top screen only.</summary>
    readonly SubForm screen = new(SubForm.TYPE_DIALOG);

    /// <summary>
    /// The screen goes onto the form stack here, before the first page is drawn, because its
    /// buttons depend on being on top.
    /// </summary>
    public KitPages()
    {
        // The position in this list is the page number. The list is filled here because a field
        // initializer can't refer to instance methods.
        pages = [DrawWindows, DrawNumbers, DrawValues, DrawPeople, DrawNotices, DrawPoses, DrawShots, DrawSeasonReport, DrawNews, DrawEdges, DrawWeather];
        screen.Init_systemButton();
        FormManager.GetInstance().Push(screen);
    }

    public int Count => pages.Length;

    /// <summary>
    /// The page must lie between 0 and Count - 1, or the array access throws. The screen gets its
    /// frame number before the page draws with it, and the grass covers what the previous page
    /// left.
    /// </summary>
    public void Draw(Graphics g, int page, int update)
    {
        screen.frame_ = update;
        g.FillRect(0, 0, Width, Height, Grass);
        pages[page](g, update);
    }

    static void Write(Graphics g, string text, int x, int y) => SubForm.DrawString_colorAndFontSize(g, text, x, y, AppData.COLOR_BLACK, 8, 17);

    void DrawWindows(Graphics g, int update)
    {
        // Each PushOrigin needs its PopOrigin, or the shift would also apply to what is drawn
        // afterwards. The two groups on this page have separate origins.
        g.PushOrigin(-5, -40, true);
        hub.Draw_window(g, 223, 127, 0, "ショップ", 0);
        hub.Draw_box(g, 20, 84, 220, 140, 0);
        SubForm.DrawString2_colorAndFontSize(g, "ゲームを終了します", 28, 92, AppData.COLOR_BLACK, 12, 17);
        screen.Draw_systemButton(g, 120, 147, "はい\tいいえ", 60);
        screen.Draw_titleBarArrow(g, 223, 127, "ショップ");
        g.PopOrigin();

        g.PushOrigin(195, -30, true);
        hub.Draw_window(g, 190, 100, -20, "ｸﾗﾌﾞﾊｳｽ施設を買う。ｺｰｽｵﾌﾞｼﾞｪを買う", 0);
        hub.Draw_window(g, 100, 40, 70, null, AppData.DRAWWINDOWFLAG_TITLEBAR_NOTDRAW);
        g.PopOrigin();

        screen.Draw_systemButton_one(g, 50, 160, "決定", 60, AppData.RESGOLFCOM_IMG_BUTTON01, true);
        screen.Draw_systemButton_one(g, 130, 160, "戻る", 60, AppData.RESGOLFCOM_IMG_BUTTON02, false);
        screen.Draw_systemButton1Mini_select(g, 50, 200, "セーブ", 48, 3, true);
        screen.Draw_systemButton1Mini_select(g, 130, 200, "宣伝をする", 48, 4, false);
        hub.Draw_fukidashi(g, "ﾅｲｽﾊﾟｯﾄ!", 210, 160);
        hub.Draw_fukidashi(g, "ﾅｲｽｼｮｯﾄ!", 210, 190, 0, 10);
        screen.Draw_scrollBar(g, 400, 130, 80, 20, 5);
        g.SetColor(AppData.COLOR_BLACK);
        hub.DrawCommand(g, "情報", 290, 215, 17, true, 4);
        hub.DrawCommand(g, "設定変更", 330, 215, 17, false, 4);
        // The meter runs from 0 to 99 of 100 and then starts again, one step for each update.
        hub.DrawMeter(g, 260, 216, update % 100, 100, 10, false, 4);
    }

    void DrawNumbers(Graphics g, int update)
    {
        g.FillRect(4, 4, Width - 8, Height - 8, Paper);
        var y = 8;
        // Fifteen sets at 15 units a row put the last one at y = 8 + 14 * 15 = 218, just inside
        // the paper. Another set would need closer rows.
        foreach (var set in new[] { 0, 1, 2, 5, 6, 7, 15, 16, 17, 25, 26, 27, 101, 102, 107 })
        {
            Write(g, $"{set}", 8, y);
            hub.DrawNumImage(g, set, 1234567890, 26, y);
            hub.DrawNumImageComma(g, set, 1234567, 205, y, 0, 0, 4);
            // Frames 10 to 21 follow the ten digits of a set. They stand 17 units apart, from x =
            // 215 to 402.
            for (var frame = 10; frame < 22; frame++)
                hub.resComNumber_.seb[set].DrawFrame(g, 215 + (frame - 10) * 17, y, hub.resComNumber_.img, frame, -1);
            y += 15;
        }
    }

    void DrawValues(Graphics g, int update)
    {
        g.FillRect(4, 4, Width - 8, Height - 8, Paper);
        // Each value at the left, in the middle and at the right of its line.
        foreach (var (x, anchor) in new[] { (110, 1), (250, 2), (410, 4) })
        {
            // The guide line marks the exact x handed to the calls below, so a value with a wrong
            // anchor shows at once. It is drawn first and lies beneath them.
            g.FillRect(x, 4, 1, Height - 8, Guide);
            hub.Draw_money(g, x, 8, 128450, 2, anchor, 0);
            hub.Draw_money(g, x, 22, 128450, 1, anchor, 0);
            hub.Draw_plusMoney(g, x, 36, 1500, 2, anchor, 0);
            hub.Draw_minusMoney(g, x, 50, 1500, 7, anchor);
            hub.Draw_plusValue(g, x, 64, 1250, 2, anchor, 0, 14);
            hub.Draw_plusValue(g, x, 78, 150, 15, anchor, 0, 10);
            hub.Draw_minusValue(g, x, 92, 150, 16, anchor, 0, 11);
            hub.Draw_multiValue(g, x, 106, 12, 2, 16, 0, anchor);
            hub.Draw_divValue_new(g, x, 120, 3, 18, 2, 2, 1, anchor, 21);
            hub.Draw_divValue_new(g, x, 134, 3, 18, 17, 17, 1, anchor, 14);
            hub.Draw_researchPoint(g, x, 150, 0, 164, 2, anchor, 0);
            hub.Draw_point(g, x, 166, 1200, 2, anchor);
            hub.Draw_score(g, x, 180, 1200, 102, anchor, 2);
            hub.DrawNumImage_decimal_sign(g, 2, 35, x, 194, 0, anchor, false);
            hub.Draw_star(g, x, 208, 2, 5, anchor, false);
            hub.Draw_star(g, x, 224, 2, 5, anchor, true);
        }

        SubForm.Draw_strLv(g, 10, 10, false);
        SubForm.Draw_strLv(g, 40, 10, true);
        SubForm.Draw_strMax(g, 10, 26);
        SubForm.Draw_strGet(g, 40, 26, update);
        SubForm.Draw_strNewRecord(g, 10, 44, 17);
        SubForm.Draw_newMark(g, 10, 60, update);
        SubForm.Draw_newMark_big(g, 40, 60, update);
        // The unit stands 8 units further right for each digit before it: 4 has one digit, so 10 +
        // 8 = 18, and 152 below has three, so 10 + 24 = 34.
        hub.DrawNumImage(g, 2, 4, 10, 80);
        SubForm.Draw_strPer(g, 18, 80, 1);
        hub.DrawNumImage(g, 2, 152, 10, 94);
        SubForm.Draw_strYard(g, 34, 94, 1);
        hub.Draw_count(g, 60, 110, 12, 2);
        screen.Draw_arrowAnime(g, 10, 126, update, 1);
        screen.Draw_miniRectWindow(g, 10, 144, 40, 24, 0);
        screen.Draw_miniRectWindow(g, 54, 144, 40, 24, 1);
    }

    void DrawPeople(Graphics g, int update)
    {
        // Twelve poses at 24 units end at x = 280, left of the icon panel that starts at 296. The
        // argument pose % 2 + 1 alternates between 1 and 2.
        for (var id = 0; id < 6; id++)
            for (var pose = 0; pose < 12; pose++)
                SubForm.Draw_windowChara(g, id, pose, pose % 2 + 1, update, 16 + pose * 24, 36 + id * 36);

        // Guests as lists show them: whole, and only the face.
        for (var i = 0; i < 8; i++)
        {
            SubForm.Draw_charaBackRect(g, 8 + i * 18, 222, 16, 16);
            SubForm.Draw_charaIcon2(g, 9 + i * 18, 223, hub.characterData_[i * 6], i % 2 + 1, 14, 14);
            SubForm.Draw_charaBackRect(g, 152 + i * 18, 222, 16, 16);
            SubForm.Draw_charaIcon3_faceOnly(g, 153 + i * 18, 223, hub.characterData_[i * 6], i % 2 + 1, 14, 14);
        }

        g.FillRect(296, 4, Width - 300, Height - 8, Paper);
        // The index is the icon type and the value is how many icons of it are drawn. Types 0 and
        // 1 have none, so rows are counted from type 2, while type 3 leaves an empty row. Type 13
        // lands at y = 8 + 11 * 19 = 217.
        int[] counts = [0, 0, 7, 0, 3, 6, 4, 3, 2, 7, 3, 3, 5, 1];
        for (var type = 0; type < counts.Length; type++)
            for (var i = 0; i < counts[type]; i++)
                SubForm.Draw_icon(g, 300 + i * 17, 8 + (type - 2) * 19, type, i);
    }

    /// <summary>Rows are the four facings. Every column is another guest.</summary>
    void DrawPoses(Graphics g, int update)
    {
        // Columns use guests 0, 4, 8 and so on up to 44, so the character table needs at least 45
        // rows. Halving update runs the animation at half speed. Poses 3, 4 and 10 are drawn with
        // item 5, the others with -1.
        for (var pose = 0; pose < 12; pose++)
            for (var facing = 0; facing < 4; facing++)
                DrawGuest(g, 22 + pose * 35, 50 + facing * 55, pose * 4, pose, facing, Character2.GetAnimeIndex(pose, update / 2), pose is 3 or 4 or 10 ? 5 : -1);
    }

    /// <summary>All steps of a swing and of a putt, a grown-up above a child.</summary>
    void DrawShots(Graphics g, int update)
    {
        for (var facing = 0; facing < 4; facing++)
            for (var step = 0; step < 8; step++)
            {
                // Columns 0 to 4 are the five swing steps and columns 5 to 7 the three putt steps,
                // counted from 0 again: column 6 is putt step 1.
                var (pose, index) = step < 5 ? (Character2.SEB_H_SWING, step) : (Character2.SEB_H_PAT, step - 5);
                DrawGuest(g, 25 + step * 50, 35 + facing * 60, 18, pose, facing, index, -1);
                DrawGuest(g, 50 + step * 50, 60 + facing * 60, 1, pose, facing, index, -1);
            }
    }

    /// <summary>
    /// The shadow is drawn before the guest, so that it lies under the feet. The guest number picks
    /// the row of looks, which must hold at least five entries, and is also passed on to the
    /// drawing call.
    /// </summary>
    void DrawGuest(Graphics g, int x, int y, int guest, int pose, int facing, int step, int item)
    {
        var looks = hub.characterData_[guest].Get_imgInfo();
        Character2.Draw_charaShadow_insert(g, x, y, false, 0);
        Character2.Draw_chara_static(g, x, y, pose, facing, step, looks[0], looks[1], looks[2], looks[3], looks[4], item, 0, guest, 0);
    }

    void DrawNotices(Graphics g, int update)
    {
        // These are settings of the whole game and stay changed after the page is left. The view
        // is Width * 3 by Height * 3 pixels, which matches the ratio of 300 percent.
        GameForm.VIEW_W = GameForm.GAME_VIEW_W = Width;
        GameView.GetInstance().SetSize(Width * 3, Height * 3);
        GameView.GetInstance().SetScaleRatio(300);
        // Messages are added only when the list has run empty. Without this test every frame would
        // add four more.
        if (hub.popupMessages_.Size() == 0)
        {
            hub.AddPopupMessage(3, "12,000G", 0);
            hub.AddPopupMessage(8, "", 5);
            hub.AddPopupMessage(11, "ショップ", 0);
            hub.AddPopuupMessageLvUp(14, "", null, 0, 0);
        }
        // The effects likewise start again together, once the last of them has gone.
        if (hub.effect_.Size() == 0)
        {
            hub.AddEffectMoneyUp(60, -80, 1234, 0);
            hub.AddEffectMoneyUp(120, -80, 50, 4);
            hub.AddEffectSatSmokeDestruct(0, 180, -80);
            hub.Add_effectDropItem(0, 230, -80);
            hub.AddEffectVStop(AppData.EFF_GET_ICON, 280, -80, 0, [SubForm.ICON_FEELING, 0]);
            hub.Add_effectAnime(AppData.EFF_EFFECT_SPLASH, 0, 320, -80, 0);
            hub.Add_effectAnime(AppData.EFF_EFFECT_SPLASH, 0, 360, -80, 1);
        }
        // Drawing also advances both lists by one step, so this page must be drawn once per frame
        // to run at its proper speed.
        hub.Update_popupMessage();
        hub.Update_effect();
        hub.DrawEffect(g);
        hub.Draw_helpMessage(g, -1, "どこに建てますか", 110, null);
        hub.Draw_popupMessage(g, 220);
        // The strip comes last and hides whatever reaches below y = 220.
        g.FillRect(0, 220, Width, 20, Wood);
    }
}
