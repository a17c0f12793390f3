/*
 * Checks the terms for the next star, lists them, explains a chosen one, and starts the promotion
 * when they are met. Init has RankUpTermData check the terms, and both Update and Draw read the
 * flags and values it keeps. Update sends a confirmed term to its explanation and the button to
 * closing, RaiseRank or a refusal. RaiseRank leaves townRank_ alone: it pushes the ceremony, which
 * adds the star, and lines up the events that follow.
 */
namespace form;

// The four terms for the resort's next star. From the menu and at the end of a month the player can apply for it; the story only
// shows the list.
partial class SubForm
{
    public const int TYPE_AS_RANKUP_TOWN = 21;
    public const int TYPE_AS_RANKUP_TOWN_AUTO = 22;

    /// <summary>
    /// Selections 0 to 3 are the terms and 4 is the button below them, so the number of terms is
    /// also the index of the button.
    /// </summary>
    const int RankUpButton = 4, RankUpTerms = 4;

    static readonly int termLineColor = Graphics.GetColorOfRGB(32, 196, 243);

    /// <summary>
    /// Both screen types run the same code, and this tells them apart: without it the keys do not
    /// move the selection and the button just closes.
    /// </summary>
    bool CanApply => type_ == TYPE_AS_RANKUP_TOWN;
    bool IsOpenedFromMenu => value1_ == 1;
    bool IsMonthOver => value2_ == 1;
    static int MetTerms => RankUpTermData.rankUpTerm_ch.Count(isMet => isMet);

    void Init_type_town_rankUp()
    {
        // At the highest rank there is no next star to list. The Draw method stops on the same
        // condition.
        if (udat_.townRank_ >= UserData.TOWNRANK_MAX)
        {
            apdat_.ExecEvent(AppData.EVENT_RANKUP_MAX, null, null);
            Pop();
            return;
        }
        RankUpTermData.ChRankUpTerm(udat_.townRank_, IsMonthOver);
        // The selection starts on the button, so confirming straight away applies, or closes the
        // plain list.
        select_ = RankUpButton;
    }

    void Update_type_town_rankUp()
    {
        if (CanApply)
            MoveInList(RankUpButton + 1, RankUpButton + 1);
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (IsConfirmed())
        {
            if (select_ != RankUpButton)
            {
                // The explanation is found by adding the kind of the term to the first event
                // number, so these events have to be numbered in the order of the term kinds.
                apdat_.ExecEvent(AppData.EVENT_RANKUP_EXPLAIN + RankUpTermData.Get_rankUpTerm().terms_[select_], null, null);
                // Only a tap gets there. Keys have to find the way out again.
                if (!CanApply)
                    select_ = RankUpButton;
            }
            else if (!CanApply)
                Pop();
            else if (MetTerms == RankUpTerms)
                RaiseRank();
            else
                apdat_.ExecEvent(MetTerms == RankUpTerms - 1 ? AppData.EVENT_RANKUP_YET_REST1 : AppData.EVENT_RANKUP_YET, null, null);
        }
    }

    /// <summary>The ceremony gives the star when it ends; all the story has to say about it waits behind it.</summary>
    void RaiseRank()
    {
        // The rank is still the old one, so the last star is the one won from one below the
        // maximum.
        var (rank, isLast) = (udat_.townRank_, udat_.townRank_ == UserData.TOWNRANK_MAX - 1);
        if (IsOpenedFromMenu)
            apdat_.ExecEvent(AppData.EVENT_RANKUP_ACHIEVE_ONESELF, null, null);
        Push(new SubForm(TYPE_AS_RANKUP_TOWN_ANIME_NEW));
        apdat_.ExecEvent(AppData.EVENT_RANKUP1, null, null);
        apdat_.ExecEvent(isLast ? AppData.EVENT_RANKUP_AFTER_ACHIEVE_LAST : AppData.EVENT_RANKUP_NEXT, null, null);
        // The script gets the resort's name and the new rank with a tab between them; coming from
        // rank 2 it is told 3.
        apdat_.ExecuteScript(RankUpTermData.Get_rankUpTerm().execsScript_, true, $"{apdat_.save_.strs[AppData.SAVES_NAME]}\t{rank + 1}", null, 0);
        // The request for a review comes with the last star, if there is a store page and
        // Is_review_getPrezent is still false.
        if (isLast && Config.HasStorePage && !udat_.Is_review_getPrezent())
            apdat_.ExecEvent(AppData.EVENT_REVIEW_PLEASE, "", null);
        // Counted from the old rank: rank 0 leads to the first news event, rank 1 to the next, so
        // their numbers have to be consecutive.
        apdat_.ExecEvent(AppData.EVENT_NEWS_RANKUP1 + rank, null, null);
        Pop();
    }

    void Draw_type_town_rankUp(Graphics g)
    {
        const int RowHeight = 17;
        if (udat_.townRank_ >= UserData.TOWNRANK_MAX)
            return;
        apdat_.Draw_window(g, 240, 189, 0, LT("ｺﾞﾙﾌ場のﾗﾝｸｱｯﾌﾟ"), 0);
        apdat_.Draw_box(g, 5, 76, 235, 170, 0);
        DrawRankBanner(g, 60);
        DrawNextRank(g, 82);
        var row = RankUpTermData.Get_rankUpTerm();
        var size = 12;
        // The term that needs the smallest letters sets the size for all four, so the rows look
        // alike.
        for (var i = 0; i < RankUpTerms; i++)
            size = Math.Min(size, FitTerm(g, row.terms_[i], row.termValues_[i]));
        for (var i = 0; i < RankUpTerms; i++)
            DrawTerm(g, i, 99 + RowHeight * i, size, row.terms_[i], row.termValues_[i]);
        // The label follows what confirming will do: close the list, raise the rank, or apply
        // although terms are still missing.
        var label = LT(!CanApply ? "了解" : MetTerms == RankUpTerms ? "ランクアップする!" : "申請する");
        Draw_systemButton1_select(g, 120, 174, label, Get_strLen(g, label, 12) + 32, RankUpButton, select_ == RankUpButton);
        if (!RankUpTermData.LacksSales)
            return;
        // The smaller letters hold for this note alone, and BackFontSize has to follow so that
        // later drawing is not affected.
        PushFontSize(g, 8);
        TextLayout.Draw(g, LT("売上は<br>12月末まで"), 170, 177, 62, 24, nameColor, 3, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        BackFontSize(g);
    }

    static void DrawNextRank(Graphics g, int y)
    {
        const int Star = 15, Digit = 10;
        var text = LT("のランクアップ条件");
        // Star, number and text are centred together, with room for a number of one digit.
        var x = 120 - (Star + Digit + Get_strLen(g, text, 12)) / 2;
        DrawQuillonSeb(g, x, y, AppData.RESQUILLONCOM_SEB_ICON_STAR, 1);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, udat_.townRank_ + 1, x + Star, y + 2);
        DrawString_colorAndFontSize(g, text, x + Star + Digit, y, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
    }

    /// <summary>
    /// What target means depends on the kind: the index of a facility, part of a picture's name for
    /// a tournament, or an amount. An amount is not in the label, as DrawTerm draws it by itself.
    /// </summary>
    static string GetTermLabel(int kind, int target) => LT(RankUpTermData.TERM_NAME[kind][0], kind switch
    {
        RankUpTermData.TERMTYPE_TENANT => apdat_.tenantData_[target].name_,
        RankUpTermData.TERMTYPE_OPENTOURNAMENT_VICTORY => $"<pic=ran{target}>",
        _ => "",
    });

    /// <returns>The letter size that the term has room for.</returns>
    static int FitTerm(Graphics g, int kind, int target)
    {
        // Sales in the millions need more room.
        var room = kind == RankUpTermData.TERMTYPE_SEASONSELL ? 145 - 30 - GetMoneyWidth(target) : int.MaxValue;
        // A sales amount ends at 145 and the label starts at 30, so an amount 60 wide leaves 55
        // for the label. The other kinds keep the limit of their table, since int.MaxValue does
        // not lower it.
        return Get_strFitLen_fontSize_pic(g, GetTermLabel(kind, target), 12, Math.Min(RankUpTermData.TERMTYPE_STR_LIMIT[kind], room), 7);
    }

    void DrawTerm(Graphics g, int index, int y, int size, int kind, int target)
    {
        var (value, isMet) = (RankUpTermData.rankUpTerm_value[index], RankUpTermData.rankUpTerm_ch[index]);
        GameView.AddTouch(g, GameView.ID_SLIST, 9, y, 205, 16, GameView.VALUE_SELECT + index, TouchOption.Create(TouchOption.FLAG_MARKER));
        g.FillRect(9, y, 205, 16, cellColor);
        // The field is 1 smaller on each side than this rectangle, which leaves a thin border.
        g.FillRect(147, y, 66, 15, termLineColor);
        g.FillRect(148, y + 1, 64, 13, index == select_ ? chosenValueColor : AppData.COLOR_WHITE);
        DrawGolfSeb(g, 12, y, AppData.RESGOLFCOM_SEB_ICON_RANKUP01, RankUpTermData.TERMTYPE_ICON_INDEX[kind]);
        DrawString2_colorAndFontSize(g, GetTermLabel(kind, target), 30, y + 2 + (12 - size) / 2, AppData.COLOR_BLUE, size, Graphics.ANCHOR_LEFT);

        // These kinds are either done or not, and target names a thing rather than an amount, so a
        // word stands where the others show their progress.
        if (kind is RankUpTermData.TERMTYPE_TENANT or RankUpTermData.TERMTYPE_OPENTOURNAMENT_VICTORY)
            DrawString_colorAndFontSizeLimit(g, LT(isMet ? "済" : "未"), 180, y + 2, stateColor, 12, Graphics.ANCHOR_CENTER, 60);
        else if (kind == RankUpTermData.TERMTYPE_SEASONSELL)
        {
            apdat_.Draw_money(g, 145, y + 4, target, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
            apdat_.Draw_money(g, 180, y + 4, value, AppData.RESCOMNUMBER_SEB_NUMBER03, Graphics.ANCHOR_CENTER, 0);
        }
        else
        {
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, target, 145, y + 4, 0, 0, Graphics.ANCHOR_RIGHT);
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER03, value, 180, y + 4, 0, 0, Graphics.ANCHOR_CENTER);
        }
        DrawGolfSeb(g, 216, y + 1, AppData.RESGOLFCOM_SEB_ICON_CHECK, isMet ? 0 : 1);
        if (index == select_)
            DrawMovingFinger(g, 10, y + 9);
    }
}
