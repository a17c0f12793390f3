/*
 * Plays the award of a star as a sequence driven by frame_: GetCeremonyStep turns the frame into a
 * step, and the Draw methods choose poses, places and texts from it. Init has to run first, as it
 * creates the cheer counter in workI_ and the shuffled guests in ary1_. During the cheer a second
 * clock, CheerTime, drives jumps, clapping, confetti and the closing text. The rank rises on the
 * confirming tap at the very end, so until then the drawing adds the new star itself.
 */
namespace form;

// The resort gets its next star: the association hands it over, it swells on the banner, and everybody cheers. The player's last tap
// makes it count.
partial class SubForm
{
    public const int TYPE_AS_RANKUP_TOWN_ANIME_NEW = 23;

    /// <summary>
    /// The frame at which each step ends. Step 0 covers the frames before 30, step 1 those from 30
    /// to 59, and the last entry, 225, is also when the player may leave.
    /// </summary>
    static readonly int[] TOWNRANKUP_NEW_ANIME1 = [30, 60, 75, 95, 105, 125, 165, 225];
    /// <summary>
    /// A jump takes the first 20 updates of a round of 30; the other 10 are spent on the ground.
    /// </summary>
    static readonly int[] TOWNRANKUPANIMENEW_JUMP_ANIME = [20, 30];
    /// <summary>
    /// Places relative to the stage, three for the staff and then three for guests.
    /// </summary>
    static readonly int[][] RANKUPANIMENEW_BACKCHARA_POS = [[48, 58], [33, 63], [18, 68], [136, 58], [151, 63], [166, 68]];
    /// <summary>
    /// The giver of the star, then the owner. Unlike the places above, these are used as they are,
    /// without CeremonyX and CeremonyY.
    /// </summary>
    static readonly int[][] WORK_RANKUPANIMENEW_CHARAPOSDATA = [[89, 115], [120, 115]];
    static readonly int[] work_rankUpAnimeNew_charaPos = new int[2];

    const int TOWNRANKUP_NEW_ANIME_IDX_01_SEND = 1;
    const int TOWNRANKUP_NEW_ANIME_IDX_02_RECEIVE = 2;
    const int TOWNRANKUP_NEW_ANIME_IDX_04_STARANIME = 4;
    const int TOWNRANKUP_NEW_ANIME_IDX_06_JUMPCHEER = 6;
    const int TOWNRANKUP_NEW_ANIME_IDX_07_WAIT = 7;

    const int WORKI_TOWNRANKUPANIMENEW_CONFETTI_CNT = 0;
    const int WORKI_TOWNRANKUPANIMENEW_MAX = 1;
    const int TOWNRANKUPANIMENEW_JUMP_HEIGHT = 8;

    const int CeremonyX = 30, CeremonyY = 52, ShopNewsPopup = 8;

    /// <summary>The star itself, for <see cref="Get_rankUpAnimeNew_charaPos"/>.</summary>
    const int AwardStar = -1;

    /// <summary>
    /// A reference into workI_, so counting it up changes the array itself.
    /// </summary>
    ref int CheerTime => ref workI_[WORKI_TOWNRANKUPANIMENEW_CONFETTI_CNT];
    bool IsCheering => GetCeremonyStep() >= TOWNRANKUP_NEW_ANIME_IDX_06_JUMPCHEER;

    void Init_type_town_rankUpAnimeNew()
    {
        workI_ = new int[WORKI_TOWNRANKUPANIMENEW_MAX];
        // Guests in any state but STATE_FINDED stay out of the audience.
        CharacterData[] guests = [.. apdat_.characterData_.Where(guest => guest.state_ == CharacterData.STATE_FINDED)];
        for (var i = 0; i < guests.Length; i++)
        {
            // Each guest swaps places with a random one. DrawSpectators takes the first three, so
            // the faces can differ from one ceremony to the next.
            var other = GameUtil.Random(guests.Length);
            (guests[i], guests[other]) = (guests[other], guests[i]);
        }
        ary1_ = new Vector();
        foreach (var guest in guests)
            ary1_.Add(guest);
    }

    int GetCeremonyStep()
    {
        // The first end that is still ahead gives the step: at frame 100 the ends 30 to 95 have
        // passed and 105 has not, so it is step 4. From frame 225 on nothing is found, and the
        // last step stays.
        var step = Array.FindIndex(TOWNRANKUP_NEW_ANIME1, end => frame_ < end);
        return step == -1 ? TOWNRANKUP_NEW_ANIME_IDX_07_WAIT : step;
    }

    void Update_type_town_rankUpAnimeNew()
    {
        if (frame_ == 1)
            apdat_.PlayBgm(AppData.RESSOUND_SND_BGM05_MINI_GAME);
        // Step 6 begins at the end of step 5, frame 125, so the jingle plays at frame 126, and
        // just once.
        if (frame_ == TOWNRANKUP_NEW_ANIME1[TOWNRANKUP_NEW_ANIME_IDX_06_JUMPCHEER - 1] + 1)
            apdat_.PlayJingle(AppData.RESSOUND_SND_JINGLE03_RANK_UP);
        if (IsCheering)
            CheerTime++;
        // Taps before frame 225 do nothing, so the ceremony cannot be cut short.
        if (!IsConfirmed() || frame_ < TOWNRANKUP_NEW_ANIME1[^1])
            return;
        // Has to come before the check below, which looks for facilities sold from exactly the new
        // rank.
        udat_.Add_townRank(1);
        // One message is enough, however many facilities that are still unfound and not yet seen
        // in the shop come with this rank.
        if (apdat_.tenantData_.Any(row => row.sellTownRank_ == udat_.townRank_ && row.state_ == TenantData.STATE_UNFINDED && !row.Check_gameFlag(TenantData.GAMEFLAG_IS_SHOPSEE)))
            apdat_.AddPopupMessage(ShopNewsPopup, "");
        apdat_.PlayBgmMain();
        Pop();
    }

    /// <summary>How high those who jump for joy are.</summary>
    int GetCheerLift()
    {
        // A cheer time of 40 gives 10, halfway through a jump; 55 gives 25, which is past the 20
        // of the jump and means standing on the ground.
        var time = CheerTime % TOWNRANKUPANIMENEW_JUMP_ANIME[1];
        return IsCheering && time < TOWNRANKUPANIMENEW_JUMP_ANIME[0]
            ? (int)GameUtil.GetParabolaValue(TOWNRANKUPANIMENEW_JUMP_HEIGHT, TOWNRANKUPANIMENEW_JUMP_ANIME[0], time, true) : 0;
    }

    /// <param name="animeCnt">Not used.</param>
    /// <returns>Where somebody or the star is. The next call reuses the array.</returns>
    public int[] Get_rankUpAnimeNew_charaPos(int windowCharaId, int animeIndex, int animeCnt)
    {
        var (giver, owner) = (WORK_RANKUPANIMENEW_CHARAPOSDATA[0], WORK_RANKUPANIMENEW_CHARAPOSDATA[1]);
        var lift = GetCheerLift();
        // The two people stand still, and any other id is taken as the star, which moves with the
        // step. In step 2 it is at 120 - 9 = 111 and 115 - 10 = 105. While the owner jumps it is
        // held above him: a lift of 8 puts it at 110 and 87.
        var (place, x, y) = windowCharaId switch
        {
            WINDOWCHARAID_PRESIDENT => (owner, 0, 0),
            WINDOWCHARAID_ASSOCIATION => (giver, 0, 0),
            _ when animeIndex == 0 => (giver, 6, -11),
            _ when animeIndex == TOWNRANKUP_NEW_ANIME_IDX_01_SEND => (giver, 9, -10),
            _ when animeIndex == TOWNRANKUP_NEW_ANIME_IDX_02_RECEIVE => (owner, -9, -10),
            _ when lift > 0 => (owner, -10, -20 - lift),
            _ => (owner, -7, -10),
        };
        (work_rankUpAnimeNew_charaPos[0], work_rankUpAnimeNew_charaPos[1]) = (place[0] + x, place[1] + y);
        return work_rankUpAnimeNew_charaPos;
    }

    void Draw_type_town_rankUpAnimeNew(Graphics g)
    {
        var step = GetCeremonyStep();
        apdat_.Draw_window(g, 224, 174, 0, LT("ランクアップ"), 0);
        apdat_.Draw_box(g, 13, 137, 227, 202, 0);
        var stage = apdat_.resEvent_.img[AppData.RESEVENT_IMG_RANKUP_STAGE];
        g.DrawImage(stage, CeremonyX, CeremonyY);
        DrawCeremonyStars(g, step);
        // The last value runs from minus the stage's height to 0 in the first 50 updates of the
        // cheer. Drawn before the people, the confetti stays behind them.
        if (IsCheering)
            Draw_confetti(g, CeremonyX, CeremonyY, stage.width_, stage.height_, CheerTime, GameUtil.RateConvert(CheerTime, 0, 50, -stage.height_, 0, true));
        DrawSpectators(g);
        DrawAwardGiver(g, step);
        DrawAwardedOwner(g, step);
        // Fetched after both figures are drawn, so the star lies in front of whoever holds it.
        var star = Get_rankUpAnimeNew_charaPos(AwardStar, step, 0);
        apdat_.DrawSeb(g, star[0] - 6, star[1] - 6, apdat_.resCom_, AppData.RESCOM_SEB_RANKUP_STAR, 0);
        DrawCeremonyText(g);
        // The cursor gets the same frame from which a tap counts.
        DrawNextCursor(g, 213, 190, TOWNRANKUP_NEW_ANIME1[^1]);
        AddConfirmTouch();
    }

    void DrawCeremonyStars(Graphics g, int step)
    {
        const int Step = 23, Top = 62, First = 64, SwellTime = 5;
        var img = apdat_.resCom_.img[AppData.RESCOM_IMG_RANKUP_STAR];
        // townRank_ is still the old rank, so the new star is added here from step 4 on: a resort
        // of rank 2 shows two stars and then three.
        var stars = udat_.townRank_ + (step >= TOWNRANKUP_NEW_ANIME_IDX_04_STARANIME ? 1 : 0);
        for (var i = 0; i < stars; i++)
        {
            var scale = 1f;
            if (step == TOWNRANKUP_NEW_ANIME_IDX_04_STARANIME && i == stars - 1)
            {
                // Runs from 0 to 9 during step 4. The distance from 5 sets the size: normal at 0,
                // double at 5, then shrinking again until the next step draws it at normal size.
                var time = frame_ - TOWNRANKUP_NEW_ANIME1[TOWNRANKUP_NEW_ANIME_IDX_04_STARANIME - 1];
                scale = GameUtil.RateConvert(Math.Abs(time - SwellTime), (float)SwellTime, 0f, 1f, 2f, true);
            }
            var (w, h) = ((int)(img.width_ * scale), (int)(img.height_ * scale));
            // Half of the growth is taken off the position, so the star swells from its middle and
            // not from its corner.
            g.DrawScaledImage(img, First + Step * i + (img.width_ - w) / 2, Top + (img.height_ - h) / 2, w, h, 0, 0, img.width_, img.height_);
        }
    }

    /// <summary>Three of the staff on the left, three guests on the right. A new resort may have fewer.</summary>
    void DrawSpectators(Graphics g)
    {
        int[] staff = [WINDOWCHARAID_ASSOCIATION2, WINDOWCHARAID_ADVERTISER, WINDOWCHARAID_SECRETARY];
        for (var i = 0; i < RANKUPANIMENEW_BACKCHARA_POS.Length; i++)
        {
            var (x, y) = (CeremonyX + RANKUPANIMENEW_BACKCHARA_POS[i][0], CeremonyY + RANKUPANIMENEW_BACKCHARA_POS[i][1]);
            // While cheering, the frame of the pose changes every 3 updates: 0, 0, 0, 1, 1, 1.
            if (i < staff.Length)
                DrawHostFigure(g, x, y, staff[i], IsCheering ? WINDOWCHARA_SEB_APPLAUSE : WINDOWCHARA_SEB_WALK, 1, IsCheering ? CheerTime % 6 / 3 : 0);
            else if (i - staff.Length < ary1_.Size())
            {
                Character2.Draw_charaShadow_insert(g, x, y, false, 0);
                DrawGuestPose(g, x, y, (CharacterData)ary1_.Get(i - staff.Length), IsCheering ? Character2.SEB_H_CHEER : Character2.SEB_H_WALK, IsCheering ? CheerTime % 6 / 3 : 0, 2);
            }
        }
    }

    void DrawAwardGiver(Graphics g, int step)
    {
        var place = WORK_RANKUPANIMENEW_CHARAPOSDATA[0];
        var pose = IsCheering ? WINDOWCHARA_SEB_APPLAUSE : step == TOWNRANKUP_NEW_ANIME_IDX_01_SEND ? WINDOWCHARA_SEB_PASS : WINDOWCHARA_SEB_TATI;
        DrawHostFigure(g, place[0], place[1], WINDOWCHARAID_ASSOCIATION, pose, 1, IsCheering ? CheerTime % 6 / 3 : 0);
        if (step == TOWNRANKUP_NEW_ANIME_IDX_01_SEND)
            apdat_.Draw_fukidashi(g, LT("おめでとう!"), place[0] + 4, place[1] - 47);
    }

    void DrawAwardedOwner(Graphics g, int step)
    {
        var (place, lift) = (WORK_RANKUPANIMENEW_CHARAPOSDATA[1], GetCheerLift());
        var pose = IsCheering ? WINDOWCHARA_SEB_GLAD_FRONT : step == TOWNRANKUP_NEW_ANIME_IDX_02_RECEIVE ? WINDOWCHARA_SEB_PASS : WINDOWCHARA_SEB_TATI;
        // The shadow ignores the lift and stays on the ground, while the figure and the speech
        // bubble go up together.
        Character2.Draw_charaShadow_insert(g, place[0], place[1], false, 0);
        Draw_windowCharaFrame(g, WINDOWCHARAID_PRESIDENT, pose, 2, lift > 0 ? 1 : 0, place[0], place[1] - lift, 0);
        if (IsCheering)
            apdat_.Draw_fukidashi(g, LT("やったー!"), place[0] - 1, place[1] - 53 - lift);
    }

    void DrawCeremonyText(Graphics g)
    {
        const int Star = 15, RevealTime = 40;
        if (!IsCheering)
        {
            DrawString_colorAndFontSizeLimit(g, LT("ランクアップの表彰式"), 120, 162, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 200);
            return;
        }
        // The clip opens downwards during the first 40 updates of the cheer, so the lines appear
        // from the top. It has to be popped at the end.
        g.ClipRect(0, 144, 240, GameUtil.RateConvert(CheerTime, 0, RevealTime, 0, RevealHeight, true), true);
        DrawEventLine(g, LT("<0><1></co>のランクが", $"{AppData.COLOR_TAG_BLUE}\t{apdat_.save_.strs[AppData.SAVES_NAME]}"), 150);
        // The rank counts as raised when the player leaves, so the new one is worked out here.
        var (text, rank) = (LT("になりました！"), udat_.townRank_ + 1);
        var size = Get_strFitLen_fontSize(g, text, 12, 150, 7);
        // The width of star and number with a gap of 2: 25 for one digit, 33 for two. It both
        // centres the line and places the text behind the number.
        var w = Star + 8 * AppData.GetFig(rank) + 2;
        var x = GetLineStart(g, w, text, size);
        DrawQuillonSeb(g, x, 173, AppData.RESQUILLONCOM_SEB_ICON_STAR, 1);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_QUILLON1_NUMBER03_2, rank, x + Star, 175);
        DrawString_colorAndFontSize(g, text, x + w, 174 + (12 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
        g.PopClip();
    }
}
