/*
 * Lists the competitions whose circle is not in the unfound state and opens the chosen one. Init
 * collects them in ary1_ and leaves again at once when there are none. Each update first looks at
 * a child screen that has ended, then moves select_ and page_, and only then acts on confirm or
 * back. A confirm has to pass the cost check before the course screen is pushed and kept in
 * subForm_, whose result_ later decides whether this list closes too. Drawing shares ary1_,
 * select_ and page_, with costs on page 0 and players on page 1.
 */
namespace form;

// Competitions that the player can hold: what they cost, and who plays. The open tournament always comes first.
partial class SubForm
{
    public const int TYPE_COMPE_LIST = 79;

    void Init_type_compe_list()
    {
        ary1_ = new Vector();
        // Two passes with opposite tests put open tournaments first without a sort. A row passes
        // just one of the tests, so it is not listed twice, and each group keeps the order of
        // compeData_.
        AddKnownCompetitions(row => row.Is_openTournament());
        AddKnownCompetitions(row => !row.Is_openTournament());
        (select_, scrollValue_) = (0, 0);
        if (!ary1_.IsEmpty())
            return;
        // An empty list offers nothing for select_ to point at, so the screen reports this by an
        // event and closes.
        apdat_.ExecEvent(AppData.EVENT_NONE_COMPE, null, null);
        Pop();
    }

    /// <summary>Whoever knows a circle knows its competition.</summary>
    void AddKnownCompetitions(Predicate<CompeData> counts)
    {
        foreach (var row in apdat_.compeData_)
        {
            if (counts(row) && row.Get_groupData().state_ != GroupData.STATE_UNFINDED)
                ary1_.Add(row);
        }
    }

    void Update_type_compe_list()
    {
        if (subForm_ != null)
        {
            // The reference is cleared before the result is judged, so one ending is handled once.
            // A result of 0 closes the list as well; with any other value the list takes input in
            // this same call.
            var result = subForm_.result_;
            subForm_ = null;
            if (result == 0)
            {
                Pop();
                return;
            }
        }
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        // The added 2 keeps a step of -1 from giving a negative page: (0 + 2 - 1) % 2 = 1.
        page_ = (page_ + 2 + GetPageStep()) % 2;
        if (IsConfirmed())
            ChooseCompetition((CompeData)ary1_.Get(select_));
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            CompeData.Remove_newMark();
            Pop();
        }
    }

    void ChooseCompetition(CompeData competition)
    {
        if (udat_.CheckPay_costType_value(competition.Get_compeCostType(), competition.Get_cost(), true, false, 0) == 0)
        {
            Pop();
            return;
        }
        apdat_.ExecOnce(AppData.EVENT_INIT_COMPE_INFO);
        // Opening clears the mark of this one competition, while the back key calls Remove_newMark
        // on the class.
        competition.new_ = false;
        subForm_ = new SubForm(TYPE_COMPE_COURSE_TOP) { compeData_ = competition };
        Push(subForm_);
    }

    void Draw_type_compe_list(Graphics g)
    {
        DrawCircleListFrame(g, LT("コンペ一覧 <0>/2", page_ + 1), LT("開催するｺﾝﾍﾟを選んでください"));
        if (page_ == 0)
        {
            DrawWeather(g, 10, 43, 80);
            Draw_strLv(g, 146, 46, false);
            DrawString_colorAndFontSizeLimit(g, LT("費用"), 198, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 50);
        }
        foreach (var (i, competition, y) in Rows<CompeData>(GuestListTop))
        {
            DrawListRow(g, i, 7, y, 215, 18, 5);
            if (page_ == 0)
                DrawCompetition(g, y, competition);
            else
                DrawCompetitors(g, y, competition);
        }
    }

    /// <summary>It decides how many players come.</summary>
    static void DrawWeather(Graphics g, int x, int y, int w)
    {
        const int Icon = 17;
        var (label, weather, size) = (LT("天気"), LT(UserData.WEATHER_NAME[udat_.Get_weatherId()]), 12);
        // Label and name share one size, lowered from 12 until both fit beside the icon or 7 is
        // reached.
        while (size > 7 && Get_strLen(g, label, size) + Icon + Get_strLen(g, weather, size) > w)
            size--;
        // Smaller text moves down by half of what it lost, 2 pixels at size 8, to stay level with
        // the icon.
        var line = y + 2 + (12 - size) / 2;
        DrawString_colorAndFontSize(g, label, x, line, AppData.COLOR_BLUE, size, Graphics.ANCHOR_LEFT);
        x += Get_strLen(g, label, size) + 2;
        DrawGolfSeb(g, x, y, AppData.RESGOLFCOM_SEB_ICON_WEATHER01, udat_.Get_weatherId());
        DrawString_colorAndFontSize(g, weather, x + Icon, line, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
    }

    void DrawCompetition(Graphics g, int y, CompeData competition)
    {
        DrawCircleFace(g, 11, y + 1, competition.Get_groupData(), true);
        if (competition.new_)
            Draw_newMark(g, 7, y - 1, frame_);
        DrawCompetitionName(g, competition, 32, y + 3, AppData.COLOR_BLACK, 12, 105);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, competition.Get_groupData().Get_lv(), 155, y + 5, 0, Graphics.ANCHOR_CENTER);
        apdat_.Draw_money(g, 219, y + 5, competition.Get_cost(), GetPriceDigits(competition.Get_compeCostType(), competition.Get_cost()), Graphics.ANCHOR_RIGHT, 0);
    }

    /// <summary>The open tournament has its rank in the name, as a picture.</summary>
    static void DrawCompetitionName(Graphics g, CompeData competition, int x, int y, int color, int size, int w)
    {
        PushFontSize(g, size);
        TextLayout.Draw(g, competition.Get_name(), x, y, w, size + 2, color, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, false);
        BackFontSize(g);
    }

    static void DrawCompetitors(Graphics g, int y, CompeData competition)
    {
        var host = competition.Get_groupData();
        // The row drawing also returns the count of known members, which only the ordinary
        // competitions show.
        DrawMembersInRow(g, y, host, out var known);
        if (competition.Is_openTournament())
            DrawString_colorAndFontSizeLimit(g, LT("ライバルたち"), 219, y + 4, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_RIGHT, 70);
        else
            DrawMemberCount(g, y, known, host.memberDataIds_.Length);
    }
}
