/*
 * Plays the announcement of the yearly ranking, timed by frame_. Init_type_yearAwars picks the
 * hole and has its place and prize worked out before anything is shown; Draw_type_yearAwars
 * derives what is visible from frame_, and Update_type_yearAwars adds the sounds and lets a tap
 * jump to the end of a step. A tap after the last step calls GiveAward, which opens the following
 * windows and stores a new record, and then closes this one. Place, earlier best place and prize
 * live in workI_.
 */
namespace form;

// The country's ranking at the end of the year. The place of the resort's best hole rolls into sight, digit by digit; a tap skips
// to the next step. Prize, comments and the result follow when the player closes the announcement.
partial class SubForm
{
    public const int TYPE_YEAR_AWARS = 96;

    /// <summary>
    /// Counted from the end of the drum roll at 60. The marks 40, 60 and 80 stop the first three
    /// digits, at frames 100, 120 and 140; 20 stops none, and 100 is the end, where the last digit
    /// stands still.
    /// </summary>
    static readonly int[] YEARAWARS_COUNTANIME = [20, 40, 60, 80, 100];
    /// <summary>
    /// Works out to 60, 160, 172 and 192. Static fields are set in the order they are written, and
    /// this one reads YEARAWARS_COUNTANIME, so it has to stay below it.
    /// </summary>
    static readonly int[] YEARAWARS_ANIME_DATA = [60, YEARAWARS_COUNTANIME[^1] + 60, YEARAWARS_COUNTANIME[^1] + 72, YEARAWARS_COUNTANIME[^1] + 92];

    const int WORKI_YEARAWARS_ORDER = 0;
    const int WORKI_YEARAWARS_ORDER_PRI = 1;
    const int WORKI_YEARAWARS_BONUSVALUE = 2;
    const int WORKI_YEARAWARS_MAX = 3;

    // Ends of the steps, in updates.
    static int drumRollEnds => YEARAWARS_ANIME_DATA[0];
    static int digitsEnd => YEARAWARS_ANIME_DATA[1];
    static int awardEnds => YEARAWARS_ANIME_DATA[^1];

    const int PlaceDigits = 4;

    /// <summary>
    /// These three are references into workI_: they work once Init has made the array, and writing
    /// to one changes its slot.
    /// </summary>
    ref int AwardPlace => ref workI_[WORKI_YEARAWARS_ORDER];
    ref int BestPlaceBefore => ref workI_[WORKI_YEARAWARS_ORDER_PRI];
    ref int AwardMoney => ref workI_[WORKI_YEARAWARS_BONUSVALUE];

    void Init_type_yearAwars()
    {
        workI_ = new int[WORKI_YEARAWARS_MAX];
        // Kept from before the award, because GiveAward overwrites the stored record. Digits,
        // record sign and guests compare with this copy.
        BestPlaceBefore = udat_.paramI_[UserData.PARAMI_YEARAWARS_RECORD_ORDER];
        course_ = YearRankingData.Get_yearAwarsCourse();
        // Without a hole to award the window closes at once. Draw checks course_ for the same
        // reason.
        if (course_ == null)
            Pop();
        else
            YearRankingData.Set_yearRankingData(course_, out AwardPlace, ref AwardMoney);
    }

    void Update_type_yearAwars()
    {
        if (frame_ == 1)
            apdat_.PlayBgm(AppData.RESSOUND_SND_BGM05_MINI_GAME);
        // The first three digits stop.
        if (frame_ < digitsEnd && Array.IndexOf(YEARAWARS_COUNTANIME, frame_ - drumRollEnds) is >= 1 and <= 3)
            apdat_.PlaySe(AppData.RESSOUND_SND_06DECIDE);
        if (frame_ == digitsEnd + 1)
            AddEffectAnime(EFID_WIN_KIRAN_EFF_SE, 123, PlacePanelTop + 17, 0, 0);
        if (!IsConfirmed())
            return;
        if (frame_ < awardEnds)
        {
            // Goes to the next step's end: a tap at 75 gives 160. The check above guarantees a
            // hit; without it Find would return 0 and the show would start over.
            frame_ = Array.Find(YEARAWARS_ANIME_DATA, end => end > frame_);
            return;
        }
        GiveAward();
        Pop();
    }

    /// <summary>The player sees all this in the same order.</summary>
    void GiveAward()
    {
        apdat_.Push(new SubForm(TYPE_YEAR_AWARS_RESULT, AwardPlace) { course_ = course_ });
        apdat_.Push(Make_getObj_event(ANIME_GETOBJEVENT_TYPE_PRESENT_FROMCHARA,
            [ANIME_GETOBJEVENT_PRIZETYPE_MONEY, AwardMoney, 0, ANIME_GETOBJEVENT_CHARATYPE_ASSOCIATION, 0, 0]));

        apdat_.ExecOnce(AppData.EVENT_INIT_YEAR_RIVALRANKING_RESULT2);
        // The comments add up: place 80 brings those for 1000, 500 and 100, first place brings the
        // five, a place beyond 1000 none. The news below takes just the best tier that fits.
        foreach (var (place, comment) in placeComments)
        {
            if (AwardPlace <= place)
                apdat_.ExecOnce(comment);
        }
        var news = AwardPlace switch
        {
            1 => AppData.EVENT_NEWS_YEARRANKING_1,
            <= 10 => AppData.EVENT_NEWS_YEARRANKING_10,
            <= 100 => AppData.EVENT_NEWS_YEARRANKING_100,
            <= 500 => AppData.EVENT_NEWS_YEARRANKING_500,
            _ => -1,
        };
        if (news != -1)
            apdat_.ExecOnce(news, $"{apdat_.save_.strs[AppData.SAVES_NAME]}\t{course_.Get_courseName()}");
        apdat_.ExecEvent(AppData.EVENT_YEAR_RIVALRANKING_RESULT2, null, null);

        // A tie goes on, so the record passes to the newer hole. The record sign in DrawPlacePanel
        // needs a strictly better place and stays away on a tie.
        if (AwardPlace > BestPlaceBefore)
            return;
        udat_.paramI_[UserData.PARAMI_YEARAWARS_RECORD_ORDER] = AwardPlace;
        udat_.paramI_[UserData.PARAMI_YEARAWARS_COURSEOBJID] = course_.Get_objId();
    }

    static readonly (int Place, int Comment)[] placeComments =
    [
        (1000, AppData.EVENT_INIT_YEAR_RANKING_1000_LESS), (500, AppData.EVENT_INIT_YEAR_RANKING_500_LESS), (100, AppData.EVENT_INIT_YEAR_RANKING_100_LESS),
        (10, AppData.EVENT_INIT_YEAR_RANKING_10_LESS), (1, AppData.EVENT_INIT_YEAR_RANKING_1),
    ];

    const int AwardTop = 22, PlaceTop = 38, PlacePanelTop = PlaceTop + 13;

    static readonly int awardLineColor = Graphics.GetColorOfRGB(218, 122, 42);
    static readonly int awardShadeColor = Graphics.GetColorOfRGB(69, 38, 42, 130);

    void Draw_type_yearAwars(Graphics g)
    {
        if (course_ == null)
            return;
        DrawAwardStage(g);
        var ribbon = apdat_.resRankUp_.img[AppData.RESRANKUP_IMG_CLEARPOINT_TITLE];
        g.DrawImage(ribbon, 120 - ribbon.width_ / 2, AwardTop - 7);
        DrawString_colorAndFontSizeLimit(g, LT("人気ｺｰｽ ﾗﾝｷﾝｸﾞ"), 120, AwardTop - 4, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 108);
        DrawPlacePanel(g);
        DrawHoleMap(g, course_, 74, 119);
        apdat_.Draw_researchPoint(g, 120, 163, UserData.RESEARCHP_SATISFY, course_.Get_pointGood(), AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_CENTER, 0);

        // Built at the first drawing and kept for the later ones.
        var text = awardedHole_ ??= LT("『<0><1></co>』", $"{AppData.COLOR_TAG_BLUE}\t{course_.Get_courseNumberName()}");
        var size = Get_strFitLen_fontSize_pic(g, text, 10, 170, 7);
        var w = Get_strLen_pic(g, text, size) + 12;
        g.FillRect(120 - w / 2, 102, w, 15, awardLineColor);
        g.FillRect(121 - w / 2, 103, w - 2, 13, AppData.COLOR_PAPER);
        // Text smaller than 10 moves down by half the difference to stay in the middle of its
        // frame: size 8 goes 1 lower.
        DrawString2_colorAndFontSize(g, text, 120, 104 + (10 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_CENTER);
        DrawAwardGuests(g);
        Draw_systemButton_one(g, 120, 181, LT("了解"), 87, AppData.RESGOLFCOM_IMG_BUTTON01, frame_ >= awardEnds);
        AddConfirmTouch();
    }

    string awardedHole_;

    /// <summary>Stage and banner reach from side to side, however wide the view is.</summary>
    void DrawAwardStage(Graphics g)
    {
        const int Fold = 7, StarStep = 24;
        var (stage, banner) = (apdat_.resEvent_.img[AppData.RESEVENT_IMG_YEARAWARD_STAGE], apdat_.resEvent_.img[AppData.RESEVENT_IMG_YEARAWARD_BANNER]);
        var (left, right) = (120 - stage.width_ / 2, 120 + stage.width_ / 2);
        DrawAwardCurtain(g, stage, -GetSceneMargin(), AwardTop);
        DrawAwardCurtain(g, stage, AwardTop + stage.height_, 240 + GetSceneMargin());
        g.DrawImage(stage, left, AwardTop);
        g.DrawImage(banner, left, PlaceTop);
        // Half of what the stage leaves open, plus 1 against rounding. A view of 320 with a stage
        // of 240 gives 41, and the loop below sets six strips of 7 on either side, which reach 42.
        var missing = (view_.GetGameWidth() - stage.width_) / 2 + 1;
        for (var x = Fold; x < missing + Fold; x += Fold)
        {
            g.DrawImage(stage, left - x, AwardTop, 0, 0, Fold, stage.height_);
            g.DrawImage(stage, right + x - Fold, AwardTop, stage.width_ - Fold, 0, Fold, stage.height_);
        }
        for (var x = StarStep; x < missing + StarStep; x += StarStep)
        {
            // Uses the edges of the stage, so the banner has to be as wide as the stage to join
            // its strips without a gap.
            g.DrawImage(banner, left - x, PlaceTop, 0, 0, StarStep, banner.height_);
            g.DrawImage(banner, right + x - StarStep, PlaceTop, banner.width_ - StarStep, 0, StarStep, banner.height_);
        }
    }

    /// <summary>The curtain at the sides of the stage also hangs above and below it, in the dark.</summary>
    void DrawAwardCurtain(Graphics g, Image stage, int top, int bottom)
    {
        const int Cloth = 49, Border = 4;
        var width = view_.GetGameWidth() + 2;
        for (var x = 120 - width / 2; x < 120 + width / 2; x += Cloth)
            g.DrawImage(stage, x, top, 0, Border, Cloth, bottom - top);
        g.FillRect(120 - width / 2, top, width, bottom - top, awardShadeColor);
    }

    void DrawPlacePanel(Graphics g)
    {
        const int Left = 55, Cell = 11;
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_YEARAWARD_PANEL], Left, PlacePanelTop);
        apdat_.DrawSeb(g, Left - 22, PlacePanelTop + 2, apdat_.resEvent_, AppData.RESEVENT_SEB_YEARAWARD_DECO, 0);
        apdat_.DrawSeb(g, Left + 132, PlacePanelTop + 2, apdat_.resEvent_, AppData.RESEVENT_SEB_YEARAWARD_DECO, 1);
        var firstDigit = DrawPlaceLabels(g, PlaceDigits * Cell);
        for (var (i, unit) = (0, 1000); i < PlaceDigits; i++, unit /= 10)
        {
            if (GetPlaceDigit(i, unit) is >= 0 and var digit)
                apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER05_2, digit, firstDigit + Cell * i, PlacePanelTop + 12);
        }
        if (frame_ < digitsEnd || AwardPlace >= BestPlaceBefore)
            return;
        g.FillRect(86, PlacePanelTop - 9, 68, 12, awardLineColor);
        g.FillRect(87, PlacePanelTop - 8, 66, 10, AppData.COLOR_PAPER);
        Draw_strNewRecord(g, 120, PlacePanelTop - 8, Graphics.ANCHOR_CENTER);
    }

    /// <summary>What stands around the digits.</summary>
    /// <returns>Where the digits begin.</returns>
    int DrawPlaceLabels(Graphics g, int digits)
    {
        const int FirstDigit = 107, Y = PlacePanelTop + 11, Gap = 5;
        if (Language.Japanese())
        {
            DrawString_colorAndFontSize(g, "全国", 71, Y, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
            DrawString_colorAndFontSize(g, "位", FirstDigit + digits + 2, Y, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
            return FirstDigit;
        }
        var label = LT("全国");
        var width = Math.Min(Get_strLen(g, label, 12), 64);
        // Label, gap and digits are centered as one: a label 40 wide gives 120 - 89 / 2 = 76, and
        // the digits begin at 121.
        var left = 120 - (width + Gap + digits) / 2;
        DrawString_colorAndFontSizeLimit(g, label, left, Y, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 65);
        return left + width + Gap;
    }

    /// <param name="position">From the left.</param>
    /// <returns>-1: the place stays empty.</returns>
    int GetPlaceDigit(int position, int unit)
    {
        var time = frame_ - drumRollEnds;
        if (time >= 0 && frame_ < digitsEnd)
        {
            // Position 0 rolls until two marks have passed, position 1 until three, position 2
            // until four. The last position would need five, so it rolls until digitsEnd ends this
            // branch.
            var stopped = Math.Min(Array.FindLastIndex(YEARAWARS_COUNTANIME, mark => mark <= time) + 1, PlaceDigits);
            // The rolling digit comes from frame_ and the position, without chance: at frame 61
            // position 0 shows (61 * 7 + 20) % 10 = 7 and position 1 shows 9.
            if (stopped < position + 2)
                return (frame_ * (7 + 2 * position) + frame_ / 3) % 10;
        }
        // During the drum roll the panel shows the earlier best, or nothing if that equals the
        // order_ of the first ranking entry: place 0 is below the four units, so the cells stay
        // empty.
        var isUnranked = BestPlaceBefore == apdat_.yearRankingData_[0].order_;
        var place = time >= 0 ? AwardPlace : isUnranked ? 0 : BestPlaceBefore;
        // Place 57 leaves the two left cells empty and shows 57 / 10 % 10 = 5 and 57 % 10 = 7. In
        // 105 the inner zero stays, as 105 is not below 10.
        return place < unit ? -1 : place / unit % 10;
    }

    /// <summary>A hole from above, in a white frame.</summary>
    static void DrawHoleMap(Graphics g, Course course, int x, int y)
    {
        g.FillRect(x, y, 92, 56, AppData.COLOR_WHITE);
        g.FillRect(x + 1, y + 1, 90, 54, planBackColor);
        g.ClipRect(x + 1, y + 1, 90, 54, true);
        Course.Draw_courseMiniMap(g, x + 46, y + 28, 0, course, course.GetMiniMapScale(90, 54));
        g.PopClip();
    }

    void DrawAwardGuests(Graphics g)
    {
        const int Floor = 180;
        // The poses wait for frame 192, so they don't give the result away. A tie counts as good
        // and the four applaud; after a worse place the left pair thinks and the right pair just
        // stands.
        var (isOver, isWorse) = (frame_ >= awardEnds, AwardPlace > BestPlaceBefore);
        var left = !isOver ? WINDOWCHARA_SEB_TATI : isWorse ? WINDOWCHARA_SEB_THINK : WINDOWCHARA_SEB_APPLAUSE;
        var right = isOver && !isWorse ? WINDOWCHARA_SEB_APPLAUSE : WINDOWCHARA_SEB_TATI;
        DrawHostFigure(g, 26, Floor, WINDOWCHARAID_SECRETARY, left, 1, GetStep(left));
        DrawHostFigure(g, 52, Floor, WINDOWCHARAID_PRESIDENT, left, 1, GetStep(left));
        DrawHostFigure(g, 188, Floor, WINDOWCHARAID_ASSOCIATION, right, 2, GetStep(right));
        DrawHostFigure(g, 214, Floor, WINDOWCHARAID_MARROW, right, 2, GetStep(right));
        if (frame_ < drumRollEnds)
            apdat_.Draw_fukidashi(g, LT("ドキドキ"), 52, Floor - 48);

        // Applause changes its picture after three updates: frames 0 to 2 give 0, frames 3 to 5
        // give 1, and 6 begins again.
        int GetStep(int pose) => pose == WINDOWCHARA_SEB_APPLAUSE ? frame_ % 6 / 3 : 0;
    }
}
