/*
 * Shows level and progress of each age group, either as a plain list or as an animated count of
 * new popularity. Gains handed to Regist_areaListAddValue are copied at opening into
 * AREALIST_ANIMEVALUE, one row of numbers for each group, and the animation changes only these
 * copies. frame_ alone decides the step, through GetCountingStep, for both updating and drawing.
 * The last confirmation calls ApplyPopularity, which gives the full gains to the real groups and
 * opens a level-up screen for each group that rose.
 */
namespace form;

// How fond each age group is of the resort. New popularity hops over the groups, then counts into their gauges; the groups
// themselves change when the screen closes.
partial class SubForm
{
    public const int TYPE_GENERATION_LIST = 91;

    /// <summary>
    /// The frame at which each step ends, in rising order. Hopping thus lasts from frame 2 to 13
    /// and counting from 24 to 78; from 85 on a confirmation closes the screen.
    /// </summary>
    static readonly int[] AREALIST_ANIME_DATA = [2, 14, 24, 79, 85];
    static readonly int[] work_generationList_effPos = new int[2];

    /// <summary>
    /// Places in a group's row of AREALIST_ANIMEVALUE. Init_type_generation_list fills the row by
    /// position, so the order there must match these numbers.
    /// </summary>
    const int AREALIST_ANIMEINDEX_00_VALUE = 0;
    const int AREALIST_ANIMEINDEX_01_LV = 1;
    /// <summary>
    /// The whole gain, which stays as it is for drawing and for ApplyPopularity; only ADD_WORK
    /// counts down.
    /// </summary>
    const int AREALIST_ANIMEINDEX_02_ADD = 2;
    const int AREALIST_ANIMEINDEX_03_ADD_WORK = 3;
    const int AREALIST_ANIMEINDEX_04_ISLVUP = 4;
    /// <summary>
    /// Updates since the level rose, which time the hop of the number.
    /// </summary>
    const int AREALIST_ANIMEINDEX_05_LVUPCNT = 5;
    const int AREALIST_ANIMEINDEX_MAX = 6;

    // Steps of the animation.
    const int AREALIST_ANIME_00_WAIT = 0;
    const int AREALIST_ANIME_01_JUMPEFF = 1;
    const int AREALIST_ANIME_02_WAIT = 2;
    const int AREALIST_ANIME_03_CNTANIME = 3;
    const int AREALIST_ANIME_04_WAIT = 4;

    const int GenerationTop = 52;
    const int GenerationHeight = 20;

    /// <summary>Popularity that has yet to be counted, by age group.</summary>
    int[] AREALIST_ADDVALUE;

    /// <summary>There is some.</summary>
    bool AREALIST_ISANIME;

    /// <summary>What the gauges show, by age group.</summary>
    int[][] AREALIST_ANIMEVALUE;

    static readonly int generationStripeColor = Graphics.GetColorOfRGB(239, 246, 248);

    /// <summary>Who won the competition that made the resort popular, or null.</summary>
    CharacterData Winner => charaData_;
    bool IsFromOpenTournament => value1_ == 1;
    bool IsOpenTournamentWon => value2_ == 1;

    /// <summary>
    /// Page 1 is the count and page 0 the plain list; the page is chosen once, at opening.
    /// </summary>
    bool IsCountingPopularity => page_ == 1;

    /// <summary>Call it before the screen opens. Several gains add up.</summary>
    /// <param name="ary">By age group.</param>
    public void Regist_areaListAddValue(int[] ary)
    {
        AREALIST_ADDVALUE ??= new int[apdat_.generationData_.Length];
        // A shorter array leaves the remaining groups without a gain, and surplus entries are
        // ignored.
        for (var i = 0; i < Math.Min(ary.Length, AREALIST_ADDVALUE.Length); i++)
            AREALIST_ADDVALUE[i] += ary[i];
        // Set even when all gains are 0, so the screen still opens with the count.
        AREALIST_ISANIME = true;
    }

    void Init_type_generation_list()
    {
        // Without a registered gain the array is still needed, as zeros, by the loop below.
        AREALIST_ADDVALUE ??= new int[apdat_.generationData_.Length];
        AREALIST_ANIMEVALUE = new int[apdat_.generationData_.Length][];
        ary1_ = new Vector();
        foreach (var generation in apdat_.generationData_)
        {
            // The size of ary1_ serves as the index of the current group, so the Add has to stay
            // last in the loop.
            var add = AREALIST_ADDVALUE[ary1_.Size()];
            AREALIST_ANIMEVALUE[ary1_.Size()] = [generation.Get_exp(), generation.Get_lv(), add, add, 0, 0];
            ary1_.Add(generation);
        }
        // The gains now live in the rows; clearing them keeps a later opening from counting them
        // twice.
        Array.Clear(AREALIST_ADDVALUE);
        if (AREALIST_ISANIME)
            page_ = 1;
        else
            SetSoftLabel("", AppData.softLabels_[AppData.SOFT_MODORU], "", "");
    }

    void Update_type_generation_list()
    {
        if (IsCountingPopularity)
        {
            CountPopularity();
            return;
        }
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed() || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    int GetCountingStep()
    {
        var step = 0;
        // Frame 20 has passed 2 and 14 but not 24, so it is step 2. The limit keeps the result at
        // 4 however long the screen stays open.
        while (step < AREALIST_ANIME_04_WAIT && frame_ >= AREALIST_ANIME_DATA[step])
            step++;
        return step;
    }

    void CountPopularity()
    {
        var step = GetCountingStep();
        for (var i = 0; i < AREALIST_ANIMEVALUE.Length; i++)
        {
            var gauge = AREALIST_ANIMEVALUE[i];
            if (step == AREALIST_ANIME_03_CNTANIME)
            {
                var time = AREALIST_ANIME_DATA[AREALIST_ANIME_03_CNTANIME] - AREALIST_ANIME_DATA[AREALIST_ANIME_02_WAIT];
                // Rounding down and adding 1 is enough to finish within the 55 updates of this
                // step: a gain of 120 goes in by 3 and needs 40. The second limit stops at what is
                // left, and a gain of 0 adds nothing.
                var add = Math.Min(gauge[AREALIST_ANIMEINDEX_02_ADD] / time + 1, gauge[AREALIST_ANIMEINDEX_03_ADD_WORK]);
                if (add > 0 && FillGauge(i, add))
                    gauge[AREALIST_ANIMEINDEX_04_ISLVUP] = 1;
            }
            else if (step == AREALIST_ANIME_04_WAIT && gauge[AREALIST_ANIMEINDEX_03_ADD_WORK] > 0)
                FillGauge(i, gauge[AREALIST_ANIMEINDEX_03_ADD_WORK]);
            // ISLVUP is 0 or 1, so this counts updates only after a rise.
            gauge[AREALIST_ANIMEINDEX_05_LVUPCNT] += gauge[AREALIST_ANIMEINDEX_04_ISLVUP];
        }
        if (!IsConfirmed())
            return;
        if (frame_ < AREALIST_ANIME_DATA[^1])
        {
            // A confirmation jumps to the end of the current step instead of closing: frame 30
            // goes to 79. The points skipped are then poured in at once by the last step.
            frame_ = AREALIST_ANIME_DATA[GetCountingStep()];
            return;
        }
        // Comes before Pop, and works from the whole gain, so skipping the animation does not
        // change the result.
        ApplyPopularity();
        Pop();
    }

    /// <summary>What shows rises by one level at most, however much is added.</summary>
    /// <returns>It has.</returns>
    bool FillGauge(int index, int add)
    {
        var gauge = AREALIST_ANIMEVALUE[index];
        gauge[AREALIST_ANIMEINDEX_00_VALUE] += add;
        gauge[AREALIST_ANIMEINDEX_03_ADD_WORK] -= add;
        // The need is that of the level shown, so it must be read before the level goes up. With a
        // need of 100, a value of 90 and 15 added, 5 remain in the next level.
        var need = GenerationData.Get_nextLvUpExp(gauge[AREALIST_ANIMEINDEX_01_LV]);
        if (gauge[AREALIST_ANIMEINDEX_00_VALUE] < need)
            return false;
        gauge[AREALIST_ANIMEINDEX_00_VALUE] -= need;
        gauge[AREALIST_ANIMEINDEX_01_LV]++;
        var place = Get_generationList_effPos(index);
        AddEffectAnime(EFID_WIN_KIRAN_EFF_SE, place[0], place[1], 0, 0);
        return true;
    }

    void ApplyPopularity()
    {
        for (var i = 0; i < AREALIST_ANIMEVALUE.Length; i++)
        {
            // Add_exp reports whether the real group rose, and only then is there a level-up
            // screen. It gets one screen even if several groups before it got theirs.
            if (apdat_.generationData_[i].Add_exp(AREALIST_ANIMEVALUE[i][AREALIST_ANIMEINDEX_02_ADD]))
                Push(new SubForm(TYPE_GENERATION_LVUP) { generationData_ = apdat_.generationData_[i] });
        }
    }

    /// <summary>Where a new level sparkles. The next call reuses the array.</summary>
    public int[] Get_generationList_effPos(int index)
    {
        (work_generationList_effPos[0], work_generationList_effPos[1]) = (144, 60 + GenerationHeight * index);
        // The array is shared by all callers, so read both numbers before calling again, as
        // FillGauge does. Group 3 gives 144 and 120.
        return work_generationList_effPos;
    }

    void Draw_type_generation_list(Graphics g)
    {
        var step = GetCountingStep();
        // Frames since the step began: frame 20 is in step 2, which began at 14, so 6.
        var time = step == 0 ? frame_ : frame_ - AREALIST_ANIME_DATA[step - 1];
        apdat_.Draw_window(g, 224, 174, 0, LT("世代人気"), 0);
        apdat_.Draw_box(g, 13, 50, 227, 174, 0);
        var size = GetListFontSize<GenerationData>(g, ary1_, static generation => (LT(generation.name_), 90));
        foreach (var (i, generation, y) in Rows<GenerationData>(GenerationTop, GenerationHeight))
            DrawGeneration(g, i, generation, y, size, step, time);
        if (Winner != null)
            DrawWinnerBonus(g);
        else
            DrawString_colorAndFontSizeLimit(g, LT("各世代の人気が高まっています！"), 120, 180, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 196);
        if (!IsCountingPopularity)
            return;
        DrawNextCursor(g, 214, 190, AREALIST_ANIME_DATA[^1]);
        AddConfirmTouch();
    }

    void DrawGeneration(Graphics g, int index, GenerationData generation, int y, int size, int step, int time)
    {
        // Level and gauge are drawn from the copies, because the group itself keeps its old values
        // until the count is over.
        var gauge = AREALIST_ANIMEVALUE[index];
        if (index % 2 == 0)
            g.FillRect(15, y, 210, GenerationHeight, generationStripeColor);
        DrawGolfSeb(g, 18, y + 2, AppData.RESGOLFCOM_SEB_ICON_GENERATION, generation.id_);
        DrawListText(g, LT(generation.name_), 39, y + 4, AppData.COLOR_BLACK, size);
        Draw_strLv(g, 132, y + 5, false);

        var level = gauge[AREALIST_ANIMEINDEX_01_LV];
        var isUp = gauge[AREALIST_ANIMEINDEX_04_ISLVUP] == 1;
        var hop = isUp ? (int)GameUtil.GetParabolaValue(6, 8, gauge[AREALIST_ANIMEINDEX_05_LVUPCNT], true) : 0;
        apdat_.DrawNumImage(g, isUp ? AppData.RESCOMNUMBER_SEB_NUMBER02 : AppData.RESCOMNUMBER_SEB_NUMBER03, level, 150, y + 6 - hop);
        // The gauge takes a share of 100: 30 points out of a need of 120 show as 25.
        DrawGauge(g, 169, y + 8, UserData.METERID_GENERATION_EXP,
            GameUtil.RateConvert(gauge[AREALIST_ANIMEINDEX_00_VALUE], 0, GenerationData.Get_nextLvUpExp(level), 0, 100, true));
        if (!IsCountingPopularity || gauge[AREALIST_ANIMEINDEX_02_ADD] <= 0)
            return;
        // The 12 equals the length of the hopping step, 14 - 2, so a change in AREALIST_ANIME_DATA
        // has to be made here too.
        var jump = step == AREALIST_ANIME_01_JUMPEFF ? (int)GameUtil.GetParabolaValue(6, 12, time, true) : 0;
        apdat_.Draw_plusValue(g, 195, y + 1 - jump, gauge[AREALIST_ANIMEINDEX_02_ADD], AppData.RESCOMNUMBER_SEB_NUMBER15, Graphics.ANCHOR_CENTER, 0, AppData.NUMF_SMALL_PLUS);
    }

    /// <summary>The winner's age group likes the resort more, and an open tournament that was won pleases all.</summary>
    void DrawWinnerBonus(Graphics g)
    {
        // Only a number to show. What the groups gain comes from Regist_areaListAddValue, so
        // changing this alone changes no popularity.
        const int Bonus = 10;
        DrawListFace(g, 18, 179, Winner, false);
        DrawString_colorAndFontSizeLimit(g, LT("優勝ﾎﾞｰﾅｽ"), 38, 181, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 115);
        // Three cases: an ordinary competition shows the icon of the winner's group, a won open
        // tournament shows ALL, and one that was not won shows no group and, below, no bonus.
        if (!IsFromOpenTournament)
            DrawGolfSeb(g, 169, 179, AppData.RESGOLFCOM_SEB_ICON_GENERATION, Winner.xls_generationDataId_);
        else if (IsOpenTournamentWon)
            DrawString_colorAndFontSize(g, "ALL", 173, 181, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER);
        if (IsFromOpenTournament && !IsOpenTournamentWon)
            DrawString_colorAndFontSize(g, LT("なし"), 214, 182, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_RIGHT);
        else
            apdat_.Draw_plusValue(g, 214, 182, Bonus, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0, AppData.NUMF_PLUS);
    }
}
