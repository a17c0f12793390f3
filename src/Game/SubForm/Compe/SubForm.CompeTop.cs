/*
 * Presents one competition per page, with its hints, and leads on to the choice of holes. Init
 * lets FindCompetitions run, tidies the list of holes that udat_ keeps, and prepares the page.
 * Each page turn must load the members into ary2_ again, because DrawHostPicture reads them there.
 * select_ counts from the button at the bottom upwards, and updating and drawing have to agree on
 * that. The member list and the host picture also serve the satisfaction screen.
 */
namespace form;

// A competition, its host and what makes holes good for it. From here the player chooses the holes. Circles show it as well.
partial class SubForm
{
    public const int TYPE_COMPE_COURSE_TOP = 81;

    /// <summary>Holes that a competition begins with when none of the last one is left.</summary>
    const int UsualHoles = 3;

    /// <summary>A circle shows its competition: nothing can be held.</summary>
    bool IsCompetitionShown => value1_ == 1;

    static readonly int plateColor = Graphics.GetColorOfRGB(34, 96, 95), plateLineColor = Graphics.GetColorOfRGB(22, 63, 72);

    void Init_type_compe_course_top()
    {
        FindCompetitions();
        // This is the list of udat_ itself, so what is removed or added here outlasts the screen.
        var holes = udat_.compeCourseList_;
        // Since the last competition a hole may have closed, or made room for another one with its number.
        for (var i = holes.Size() - 1; i >= 0; i--)
        {
            // Nothing is removed while a competition runs. Otherwise a hole stays only if it is
            // still in courseList_ and available; going backwards keeps a removal from shifting
            // holes not yet checked.
            if (!udat_.Is_compeNow() && !(apdat_.courseList_.Contains(holes.Get(i)) && holes.Get(i).Is_compeAvailable()))
                holes.Remove(i);
        }
        if (holes.IsEmpty())
        {
            foreach (var hole in apdat_.courseList_)
            {
                // Takes the first available holes in the order of courseList_. With fewer than
                // three available the list stays shorter, or even empty.
                if (holes.Size() < UsualHoles && hole.Is_compeAvailable())
                    holes.Add(hole);
            }
        }
        Init_compeCourseTop_page(page_);
    }

    void Init_compeCourseTop_page(int page)
    {
        Proc_updateCompeComment();
        // Reads ary1_ at the given page, so the competitions must have been found before.
        ary2_ = FindMembers(((CompeData)ary1_.Get(page)).Get_groupData());
    }

    /// <summary>Those whom the player knows come first.</summary>
    static Vector FindMembers(GroupData circle)
    {
        var members = new Vector();
        // One pass per state puts known members first and keeps the circle's order within each
        // group. A member in any other state is left out.
        foreach (var state in (int[])[CharacterData.STATE_FINDED, CharacterData.STATE_UNFINDED])
        {
            foreach (var id in circle.memberDataIds_)
            {
                if (apdat_.characterData_[id].state_ == state)
                    members.Add(apdat_.characterData_[id]);
            }
        }
        return members;
    }

    void Update_type_compe_course_top()
    {
        if (IsDoneBelow())
            return;
        if (TurnToCompetition())
            Init_compeCourseTop_page(page_);
        // The button lies below the hints, so up leads to the last of them.
        var (competition, rows) = (ShownCompetition, ShownCompetition.Get_termScripts().Length + 1);
        // 0 is the button and 1 the lowest hint. With three hints there are 4 rows, so up from the
        // topmost, 3, returns to the button.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + 1) % rows;
        // Adding rows - 1 steps back without going below zero: from 0 of 4 rows it gives 3, the
        // topmost hint.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + rows - 1) % rows;
        // After a page turn the new competition may have fewer hints, which would leave select_
        // beyond its rows.
        select_ = Math.Clamp(select_, 0, rows - 1);
        if (IsConfirmed())
        {
            // Turns the count from below into the hint's index from above: with 4 rows, 1 becomes
            // 2 and 3 becomes 0.
            if (select_ > 0)
                Push(new SubForm(TYPE_COMPE_COURSE_SCORE) { compeData_ = competition, value1_ = rows - 1 - select_ });
            else if (IsCompetitionShown)
                Pop();
            else
                GoOnToHoles(competition);
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void GoOnToHoles(CompeData competition)
    {
        var usable = Course.Get_availableCourseNum();
        // Exactly one event runs before the next screen. An ordinary competition goes through the
        // two introductions first, one per visit, the second only once more than three holes are
        // usable; open tournaments skip both.
        if (!competition.Is_openTournament() && !apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_COMPE_COURSESELECT))
            apdat_.ExecEvent(AppData.EVENT_INIT_COMPE_COURSESELECT, null, null);
        else if (!competition.Is_openTournament() && !apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_COMPECOURSE4) && usable > UsualHoles)
            apdat_.ExecEvent(AppData.EVENT_INIT_COMPECOURSE4, LT("<0>つ", usable), null);
        else
            apdat_.ExecEvent(AppData.EVENT_COMPE_COURSESELECT, null, null);
        subForm_ = new SubForm(TYPE_COMPE_COURSE_TOP2) { compeData_ = competition };
        Push(subForm_);
    }

    void Draw_type_compe_course_top(Graphics g)
    {
        var competition = ShownCompetition;
        DrawPagedWindow(g, 240, 210, "コンペ情報<0>", ary1_.Size());
        DrawHostPicture(g, 10, 31, competition.Get_groupData(), false, true);
        DrawSpeechPanel(g, 92, 30);
        DrawCompePlate(g, 94, 68, 138, competition);

        apdat_.Draw_box(g, 5, 89, 235, 181, 0);
        DrawStrip(g, 7, 91, 226, LT(CompeData.COMPE_STR_HIGHSCORETERM));
        var (hints, terms) = (GetHints(competition), competition.Get_termScripts().Length);
        // One size for all hints, so that the longest fits and the rows look alike.
        var size = GetListFontSize(g, 138, hints);
        for (var i = 0; i < terms; i++)
        {
            var y = 110 + 23 * i;
            competition.Draw_termScriptIcon(g, 12, y, i);
            DrawListText(g, hints[i], 31, y + 2, AppData.COLOR_BLACK, size);
            // The number counts from below to match select_: of three hints the top one has 3.
            // Changing it here means changing Update too.
            Draw_systemButton1Mini_select(g, 193, y - 2, LT("確認"), 44, terms - i, select_ == terms - i);
        }
        Draw_systemButton1_select(g, 120, 186, LT(IsCompetitionShown ? "了解" : "コースを決定する"), 116, 0, select_ == 0);
    }

    /// <summary>The members of a circle in their meadow.</summary>
    void DrawHostPicture(Graphics g, int x, int y, GroupData host, bool isHappy, bool hasName)
    {
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_COMPE_GROUP_BACK], x, y);
        var step = isHappy ? frame_ % 12 / 6 : 0;
        if (host.Is_associationData())
            Draw_windowCharaFrame(g, WINDOWCHARAID_ASSOCIATION, isHappy ? WINDOWCHARA_SEB_CHEER : WINDOWCHARA_SEB_TATI, 1, step, x + 46, y + 53, 0);
        else
        {
            // Drawn from last to first, so that members in the front row cover those behind them.
            for (var i = ary2_.Size() - 1; i >= 0; i--)
            {
                // Four stand in a row, and each row behind is 9 pixels further left and 15 higher.
                // Member 5 has column 1 and row 1, which gives x + 45 and y + 38.
                var (member, dx, dy) = ((CharacterData)ary2_.Get(i), x + 70 - i % 4 * 16 - i / 4 * 9, y + 53 - i / 4 * 15);
                if (member.state_ == CharacterData.STATE_FINDED)
                    DrawGuestFigure(g, dx, dy, member, isHappy ? Character2.SEB_H_CHEER : Character2.SEB_H_WALK, step, 1);
                else
                    Draw_unknownChara(g, dx, dy, 1, member.Is_child());
            }
        }
        if (!hasName)
            return;
        // The mode applies to the bright band behind the name and must be taken back before the
        // text is drawn.
        g.PushRenderMode(Graphics.OP_ADD, 170, 85);
        g.FillRect(x + 1, y + 1, 78, 11, AppData.COLOR_WHITE);
        g.PopRenderMode();
        DrawString_colorAndFontSizeLimit(g, host.name_, x + 40, y + 2, nameColor, 9, Graphics.ANCHOR_CENTER, 77);
    }

    /// <summary>Name of the competition, and how strong its host is.</summary>
    static void DrawCompePlate(Graphics g, int x, int y, int w, CompeData competition)
    {
        var host = competition.Get_groupData();
        // The fills build on each other: the second leaves a border of one pixel, and the third
        // lays a light field for the numbers over its right end.
        g.FillRect(x, y, w, 21, plateLineColor);
        g.FillRect(x + 1, y + 1, w - 2, 19, plateColor);
        g.FillRect(x + w - 28, y + 1, 27, 19, AppData.COLOR_PAPER);
        DrawCompetitionName(g, competition, x + 4, y + 1, AppData.COLOR_WHITE, 10, 87);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, host.Get_lv(), x + w - 4, y + 1, 0, Graphics.ANCHOR_RIGHT);
        Draw_strLv(g, x + w - 40, y + 2, false);
        DrawGauge(g, x + 4, y + 12, UserData.METERID_GAGE_REVIEW02, GetExperience(host));
        DrawString_colorAndFontSizeLimit(g, LT("集客"), x + w - 32, y + 11, AppData.COLOR_WHITE, 8, Graphics.ANCHOR_RIGHT, 36);
        apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, host.Get_customerNum(), x + w - 4, y + 10, 0, 0, Graphics.ANCHOR_RIGHT);
    }

    /// <returns>Percent of what the next level needs.</returns>
    static int GetExperience(GroupData host) => GameUtil.RateConvert(host.Get_exp(), 0, host.Get_nextLvUpExp(host.Get_lv()), 0, 100, true);
}
