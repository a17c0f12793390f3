/*
 * Names the winner on page 0 and offers the results on page 1. Init sorts a copy of the finished
 * records into ary2_, and GetPlayer turns a place in it into a character for both the text and the
 * podium. Looking at the records leaves this form open underneath; going on runs CloseCompetition,
 * which shows the comments, hands out the gains and counts the competition, and then the form
 * closes.
 */
namespace form;

// The winner of a competition on the podium. What the competition brings follows when the player goes on.
partial class SubForm
{
    public const int TYPE_COMPE_CLOSE = 87;

    const int COMPE_BONUS_SATISFY = 5;
    const int PopupOfHappyGroup = 24;

    /// <summary>Who stands beside the podium: place and direction.</summary>
    static readonly int[][] podiumGuests = [[0, 0, 1], [20, 0, 1], [107, -3, 2], [97, 0, 2], [117, 0, 2]];

    void Init_type_compe_close()
    {
        // A copy, so that sorting leaves the order of compeHoleOutInfoList_ alone. The records in
        // it are the same arrays.
        ary2_ = new Vector();
        foreach (var record in udat_.compeHoleOutInfoList_)
            ary2_.Add(record);
        GameUtil.ExchangeSort(ary2_, (a, b) => GetFinalOrder((int[])a) < GetFinalOrder((int[])b));
        // The text and the podium both rely on at least one finished record, as place 0 is the
        // winner.
        var args = $"{AppData.COLOR_TAG_BLUE}\t{GetPlayer(0).xls_name_}";
        textAry_ = [LT("<0>で", compeData_.Get_name()), LT("<0><1></co>さんが", args), LT("見事優勝しました！", args), LT("<0>は大成功でした！", compeData_.Get_name())];
    }

    /// <summary>The lowest is first. Of several with the best score, the one who had it first wins.</summary>
    static int GetFinalOrder(int[] record) => record[UserData.COMPE_HOLEOUTINFO_SCORE_ORDER] + (IsLeader(record) ? 0 : 1);

    static bool IsLeader(int[] record)
    {
        // Guests and rivals have a slot each for their leader. In GetFinalOrder, two records of
        // order 3 thus become 3 for a leader and 4 for another player, which settles the tie.
        var id = record[UserData.COMPE_HOLEOUTINFO_DATAID];
        var slot = apdat_.characterData_[id].Is_rivalData() ? UserData.PARAMI_OPENTOURNAMENT_LT_DATAID2 : UserData.PARAMI_OPENTOURNAMENT_LT_DATAID1;
        return udat_.paramI_[slot] == id;
    }

    /// <param name="place">From 0.</param>
    CharacterData GetPlayer(int place) => apdat_.characterData_[((int[])ary2_.Get(place))[UserData.COMPE_HOLEOUTINFO_DATAID]];

    void Update_type_compe_close()
    {
        if (page_ == 0 && frame_ == 1)
        {
            apdat_.PlayBgm(AppData.RESSOUND_SND_BGM05_MINI_GAME);
            apdat_.PlayJingle(AppData.RESSOUND_SND_JINGLE01_HAPPY_RE01);
        }
        if (page_ == 1 && GetPageStep() != 0)
            select_ = 1 - select_;
        if (!IsConfirmed())
            return;
        if (page_ == 0)
        {
            // Before textAsks a press jumps to the next time in EVENTMSG_ANIME. The table has to
            // ascend and reach textAsks at least, since Array.Find gives 0 when no entry is later,
            // and the text would start over.
            if (frame_ >= textAsks)
                TurnEventPage();
            else
                frame_ = Array.Find(EVENTMSG_ANIME, time => time > frame_);
        }
        else if (select_ == 1)
            Push(new SubForm(TYPE_COMPE_RECORD_LIST) { compeData_ = compeData_ });
        else
        {
            // This must run once per competition, as it raises counters and satisfaction. The way
            // through the record list does not touch it.
            CloseCompetition(GetPlayer(0));
            Pop();
        }
    }

    /// <summary>All that a competition leads to. The player sees it in this order.</summary>
    void CloseCompetition(CharacterData winner)
    {
        var (host, resort, name) = (compeData_.Get_groupData(), apdat_.save_.strs[AppData.SAVES_NAME], compeData_.Get_name());
        var (isOpen, isLost) = (compeData_.Is_openTournament(), winner.Is_rivalData());
        if (isOpen)
        {
            // Stored before Is_openTournamentWin is asked further down for the popularity of the
            // generations.
            udat_.Set_openTournamentWinInfo(!isLost);
            // The special event needs a victory at the highest rank and must not have been shown.
            // Any other open tournament, won or lost, gets the usual comment.
            var isLastVictory = !isLost && compeData_.Get_openTournamentRank() == CompeData.OPENTOURNAMENT_RANK_MAX
                && !apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_OPENTOURNAMENTS_WIN);
            apdat_.ExecEvent(isLastVictory ? AppData.EVENT_INIT_OPENTOURNAMENTS_WIN : AppData.EVENT_COMPE_OPENTOURNAMENT_COMMENT, name, null);
        }
        else
            host.Speak(AppData.EVENT_COMPE_MAINTARGET_COMMENT, null);
        Push(new SubForm(TYPE_COMPE_TARGET_EXP) { compeData_ = compeData_, value1_ = compeData_.Get_compe_groupExp() });

        // Three cases: a host's competition, a lost tournament and a won one. The text for a loss
        // gets the name of the competition where the one for a victory gets the winner's.
        if (!isOpen)
            apdat_.ExecEvent(AppData.EVENT_COMPE_PRI_GENERATIONEXP, null, null);
        else if (isLost)
            apdat_.ExecEvent(AppData.EVENT_COMPE_OPENTOURNAMENT_GENE_LOSE, $"{name}\t{resort}", null);
        else
            apdat_.ExecEvent(AppData.EVENT_COMPE_OPENTOURNAMENT_GENE_WIN, $"{winner.xls_name_}\t{resort}", null);
        GenerationData.Push_generationPopularUp(compeData_.Get_compe_generationUpAry(), winner, isOpen, udat_.Is_openTournamentWin());

        // The first defeat by a rival has its own event. Later defeats, victories and the
        // competitions of hosts share the other one.
        var isFirstDefeat = isOpen && isLost && !apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_OPENTOURNAMENT_RIVALWIN);
        apdat_.ExecEvent(isFirstDefeat ? AppData.EVENT_INIT_OPENTOURNAMENT_RIVALWIN : AppData.EVENT_INIT_COMPE_CONTINUE, null, null);
        udat_.paramI_[UserData.PARAMI_COMPENUM]++;
        apdat_.ExecOnce(AppData.EVENT_NEWS_FIRST_COMPE, $"{resort}\t{host.name_}");
        apdat_.PlayBgmMain();
        if (!isOpen)
            PleaseFinishers(host);
    }

    /// <summary>Whoever has finished goes home happier, once.</summary>
    static void PleaseFinishers(GroupData host)
    {
        // workValue_ is a scratch field of the characters, so it is cleared before use. Below it
        // counts the records of a guest: the first one brings the bonus, and further ones are
        // skipped.
        foreach (var guest in apdat_.characterData_)
            guest.workValue_ = 0;
        var isAny = false;
        foreach (var record in udat_.compeHoleOutInfoList_)
        {
            var guest = apdat_.characterData_[record[UserData.COMPE_HOLEOUTINFO_DATAID]];
            if (guest.workValue_++ > 0)
                continue;
            guest.Add_satisfy(COMPE_BONUS_SATISFY, false);
            isAny = true;
        }
        if (isAny)
            apdat_.AddPopuupMessageLvUp(PopupOfHappyGroup, $"{host.name_}\t{COMPE_BONUS_SATISFY}", null, host.id_, 0);
    }

    void Draw_type_compe_close(Graphics g)
    {
        apdat_.Draw_window(g, 222, 174, 0, LT("コンペ表彰式"), 0);
        apdat_.Draw_box(g, 14, 134, 226, page_ == 0 ? 202 : 162, 0);
        DrawPodium(g);
        if (page_ == 1)
        {
            DrawEventLine(g, textAry_[3], 142);
            DrawTwoButtons(g, LT("次へ"), LT("成績を確認"));
            return;
        }
        BeginReveal(g, 140, 56);
        for (var line = 0; line < 3; line++)
            DrawEventLine(g, textAry_[line], 144 + 18 * line);
        EndReveal(g);
        DrawNextCursor(g, 212, 191, textAsks);
        AddConfirmTouch();
    }

    void DrawPodium(Graphics g)
    {
        var stage = apdat_.resEvent_.img[AppData.RESEVENT_IMG_COMPE_STAGE];
        g.DrawImage(stage, 30, 50);
        Draw_confetti(g, 30, 50, stage.width_, stage.height_, frame_, 0);
        var podium = apdat_.resEvent_.img[AppData.RESEVENT_IMG_COMPE_PODIUM];
        g.DrawImage(podium, 120 - podium.width_ / 2, 104);

        var step = frame2_ % 6 / 3;
        // The winner is left out, so there is one figure fewer than records, and at most five.
        // Index 0 is the second place, at x 60, y 116; a single record leaves the sides empty.
        for (var i = 0; i < Math.Min(podiumGuests.Length, ary2_.Size() - 1); i++)
        {
            var place = podiumGuests[i];
            DrawGuestFigure(g, 60 + place[0], 116 + place[1], GetPlayer(i + 1), Character2.SEB_H_APPLUSE, step, place[2]);
        }
        DrawHostFigure(g, 45, 119, WINDOWCHARAID_SECRETARY, WINDOWCHARA_SEB_APPLAUSE, 1, step);
        DrawHostFigure(g, 195, 119, WINDOWCHARAID_ASSOCIATION, WINDOWCHARA_SEB_APPLAUSE, 2, step);

        // The jump starts again every 30 updates. The trophy takes the same lift as the winner, so
        // it stays above the head.
        var lift = (int)GameUtil.GetParabolaValue(12, 20, frame2_ % 30, true);
        DrawGuestPose(g, 120, 110 - lift, GetPlayer(0), Character2.SEB_H_CHEER, 1, 1);
        DrawGolfSeb(g, 112, 66 - lift, AppData.RESGOLFCOM_SEB_ICON_TROPHY, 0);
    }
}
