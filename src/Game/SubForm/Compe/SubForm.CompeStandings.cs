/*
 * Ranks the players of a competition on three pages: score, skill and the single holes. Both
 * screen types work on int[] records in ary2_, sorted so that the smallest order value leads.
 * Final records come from the stored hole-out list, while interim ones are built from the guests
 * who are playing, so their scores are those at the moment of opening. Drawing looks up the guest
 * again by object id and must cope with one who is gone. A confirm follows the selected player
 * during play; after the end it may trigger advice about a green and closes the screen.
 */
namespace form;

// Who plays how well: the final results, or those of a competition that is still going on. Records are those of UserData.
partial class SubForm
{
    public const int TYPE_COMPE_RECORD_LIST = 88;
    public const int TYPE_COMPE_RECORD_LIST_GAME = 89;

    const int RetiredScore = 100;
    /// <summary>
    /// A score of 5 gives an order of 500 or 550, so this value puts those who gave up behind the
    /// others.
    /// </summary>
    const int RetiredOrder = 10000;
    const int CoursePitch = 33;

    /// <summary>The competition is over.</summary>
    bool IsFinal => type_ == TYPE_COMPE_RECORD_LIST;

    /// <summary>Players remember their score for so many.</summary>
    static int ScoredHoles => Math.Min(udat_.compeCourseList_.Size(), CompeSlots);

    void Init_type_compe_record_list()
    {
        // Here ary2_ holds int[] records, not the CharacterData that FindMembers puts there for
        // other screens; the casts in this screen depend on it.
        ary2_ = new Vector();
        if (IsFinal)
        {
            // Copying the references lets the sort leave the list in udat_ as it is. The records
            // themselves are shared, so they must not be changed here.
            foreach (var record in udat_.compeHoleOutInfoList_)
                ary2_.Add(record);
            GameUtil.ExchangeSort(ary2_, (a, b) => GetFinalOrder((int[])a) < GetFinalOrder((int[])b));
        }
        else
        {
            foreach (var guest in udat_.compeCharaList_)
                ary2_.Add(MakeInterimRecord(guest));
            GameUtil.ExchangeSort(ary2_, (a, b) => GetInterimOrder((int[])a) < GetInterimOrder((int[])b));
        }
        // Without a record there is nothing to select, and a confirm would ask for a row that does
        // not exist.
        if (ary2_.IsEmpty())
            Pop();
    }

    /// <summary>
    /// Gives an interim record the layout of a final one, so that drawing can treat both alike. The
    /// order of the values must match the COMPE_HOLEOUTINFO indices in UserData.
    /// </summary>
    static int[] MakeInterimRecord(Character2 guest)
    {
        var (id, score, isRival) = (guest.Get_characterData().id_, guest.Get_tournamentScore(), guest.Get_characterData().Is_rivalData());
        // A guest without a group does not count as retired: the flag check then gives null, and
        // null == false is false.
        var isOut = HasRetired(guest);
        // A stroke weighs 100 and a rival adds 50, so at 3 strokes a rival has 350 and stands
        // behind another guest with 300. That 50 equals five holes of difference in
        // GetInterimOrder.
        return
        [
            id, isOut ? RetiredScore : score, guest.Is_compeMainTarget() ? 1 : 0, guest.Get_objId(),
            isOut ? RetiredOrder : score * 100 + (isRival ? 50 : 0), guest.paramI_[Character2.PARAMI_COMPE_COURSEINDEX],
        ];
    }

    /// <summary>The guest has gone, or his party has given up.</summary>
    static bool HasRetired(Character2 guest) => guest == null || FindPlayer(guest.Get_objId()) == null
        || guest.Get_group()?.Check_gameFlag(Group.GAMEFLAG_JOINCOMPE | Group.GAMEFLAG_COMPE_HOLEOUT) == false;

    /// <summary>
    /// Gives null once no guest has this id, which HasRetired, the green advice and the page of
    /// holes test for.
    /// </summary>
    static Character2 FindPlayer(int objId) => Character2.Get_charaObj(Character2.OBJTYPE_GUEST, objId);

    /// <summary>At equal scores whoever has finished more holes is ahead, then who leads.</summary>
    static int GetInterimOrder(int[] record)
    {
        // Each hole further lowers the order by 10, less than the 100 of a stroke, so progress
        // matters mainly between equal scores. The last 1 separates the leader from the others and
        // is left out while the index is still negative.
        var finished = record[UserData.COMPE_HOLEOUTINFO_COURSEINDEX];
        return record[UserData.COMPE_HOLEOUTINFO_SCORE_ORDER] + (CompeSlots - finished) * 10 + (finished >= 0 && !IsLeader(record) ? 1 : 0);
    }

    void Update_type_compe_record_list()
    {
        MoveInList(ary2_.Size(), BASE_LISTNUM);
        // The added 3 keeps a step back from page 0 from going negative: (0 + 3 - 1) % 3 = 2.
        page_ = (page_ + 3 + GetPageStep()) % 3;
        var isConfirmed = IsConfirmed();
        // While play goes on, a confirm hands the guest to the chase command and does not reach
        // the Pop below; only the back key does.
        if (isConfirmed && !IsFinal)
        {
            udat_.ProcChaseCommandFromInfoWindow_chara(FindPlayer(((int[])ary2_.Get(select_))[UserData.COMPE_HOLEOUTINFO_OBJID]));
            return;
        }
        if (!isConfirmed && !apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            return;
        // The advice reads the records in ary2_, so it is checked before the screen closes.
        if (IsFinal)
            Proc_type_compe_event_spreadGreen();
        Pop();
    }

    /// <summary>Somebody advises once to widen the green of a hole that was too hard for at least half of the players.</summary>
    void Proc_type_compe_event_spreadGreen()
    {
        const int LeastPlayers = 6, SmallGreen = 10;
        if (apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_SPRED_GREEN))
            return;
        for (var i = 0; i < ScoredHoles; i++)
        {
            var (players, overPar) = (0, 0);
            foreach (int[] record in ary2_)
            {
                // Guests who have left have no hole scores to read, so they count neither as
                // players nor as over par.
                if (FindPlayer(record[UserData.COMPE_HOLEOUTINFO_OBJID]) is not { } guest)
                    continue;
                players++;
                // Hole scores are stored with the sign reversed, so a negative value means over
                // par. DrawStanding turns the sign for the same reason.
                overPar += guest.paramI_[Character2.PARAMI_COMPE_COURSECORE1 + i] < 0 ? 1 : 0;
            }
            var hole = udat_.compeCourseList_.Get(i);
            // The half is rounded down: of 7 players 3 are enough. Fewer than 6 players, or a
            // green of 10 tiles or more, rule the hole out.
            if (players < LeastPlayers || overPar < players / 2 || CountGreen(hole) >= SmallGreen)
                continue;
            // The first hole that qualifies ends the search, so one closing names one hole at
            // most.
            apdat_.ExecEvent(AppData.EVENT_INIT_SPRED_GREEN, hole.Get_courseNumberName(), null);
            return;
        }
    }

    static int CountGreen(Course hole)
    {
        var count = 0;
        foreach (var tile in hole.mapchipList_)
            count += tile.Is_green() ? 1 : 0;
        return count;
    }

    void Draw_type_compe_record_list(Graphics g)
    {
        // The title is built again only when the page changes or no text exists yet, not at every
        // draw.
        if (pageText_.Page != page_ || pageText_.Text == null)
            pageText_ = (page_, 3, $"{LT(IsFinal ? "コンペの成績" : "コンペの途中成績")} {page_ + 1}/3");
        DrawTurningWindow(g, 240, 189, pageText_.Text);
        apdat_.Draw_box(g, 5, 60, 235, 187, 0);
        if (page_ == 2)
        {
            // The icons use the same pitch as the scores below, whose right edge lies 16 pixels
            // further, so both must move together.
            for (var i = 0; i < ScoredHoles; i++)
                udat_.compeCourseList_.Get(i).Draw_courseIcon(g, 71 + CoursePitch * i, 42, true, true);
        }
        else
        {
            // Pages 0 and 1 name the competition, so whoever opens this screen must have set
            // compeData_.
            DrawCompetitionName(g, compeData_, 30, 45, AppData.COLOR_BLUE, 12, 130);
            DrawString_colorAndFontSizeLimit(g, LT(page_ == 0 ? "スコア" : "うでまえ"), 196, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 50);
        }
        var size = GetListFontSize<int[]>(g, ary2_, static record => (GetPlayer(record).Get_name(), 80));
        foreach (var (i, record, y) in Rows<int[]>(GuestListTop, list: ary2_))
            DrawStanding(g, y, size, i, record);
        Draw_scrollBar(g, 224, 62, 123, ary2_.Size() - 1, BASE_LISTNUM);
        DrawString_colorAndFontSizeLimit(g, LT(IsFinal ? "お疲れ様でした" : "タッチで追跡します"), 120, 192, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 113);
        DrawHostFigure(g, 35, 209, WINDOWCHARAID_SECRETARY, WINDOWCHARA_SEB_TATI, 1, frame_ % 12 / 6);
        DrawHostFigure(g, 205, 209, WINDOWCHARAID_PRESIDENT, WINDOWCHARA_SEB_TATI, 2, frame_ % 12 / 6);
    }

    /// <summary>
    /// The id serves directly as the position in characterData_.
    /// </summary>
    static CharacterData GetPlayer(int[] record) => apdat_.characterData_[record[UserData.COMPE_HOLEOUTINFO_DATAID]];

    void DrawStanding(Graphics g, int y, int size, int index, int[] record)
    {
        var player = GetPlayer(record);
        DrawListRow(g, index, 7, y, 215, 18, 5);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, index + 1, 24, y + 5, 0, Graphics.ANCHOR_RIGHT);
        DrawString_colorAndFontSize(g, LT("位"), 25, y + 4, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_LEFT);
        DrawListFace(g, 37, y + 1, player, false);
        if (record[UserData.COMPE_HOLEOUTINFO_ISMAINTARGET] == 1)
            DrawGolfSeb(g, 47, y, AppData.RESGOLFCOM_SEB_LIST_MARK, 0);
        if (page_ < 2)
            DrawListText(g, player.Get_name(), 57, y + 3, AppData.COLOR_BLACK, size);

        // May be null, so each page below decides what it can show without the guest.
        var guest = FindPlayer(record[UserData.COMPE_HOLEOUTINFO_OBJID]);
        switch (page_)
        {
            case 0:
                if (IsFinal && index == 0)
                    DrawGolfSeb(g, 150, y + 1, AppData.RESGOLFCOM_SEB_ICON_TROPHY, 0);
                // Whoever has finished has a result, also when he has gone home.
                if (!IsFinal && HasRetired(guest))
                    DrawString_colorAndFontSizeLimit(g, LT("ﾘﾀｲﾔ"), 196, y + 4, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_CENTER, 40);
                else
                    DrawToPar(g, 196, y + 5, record[UserData.COMPE_HOLEOUTINFO_SCORE], index == 0, Graphics.ANCHOR_CENTER);
                break;
            case 1:
                var skill = GetSkillSum(player);
                // A skill of four digits starts 2 pixels further left to make room.
                Character2.Draw_golfRankValue2(g, skill > 999 ? 180 : 182, y + 1, skill, Graphics.ANCHOR_LEFT, Character2.MENTALICON_DRAWTYPE_ONLYICON);
                break;
            // HasRetired is true for null, so the guest exists in this branch. After the end, one
            // whose party no longer has the flags still shows his holes; otherwise the row stays
            // without scores.
            case 2 when !HasRetired(guest) || IsFinal && guest != null:
                // During play the record holds the index of the last hole, so 1 means two columns,
                // and -1 means none.
                var finished = IsFinal ? ScoredHoles : record[UserData.COMPE_HOLEOUTINFO_COURSEINDEX] + 1;
                for (var i = 0; i < Math.Min(finished, ScoredHoles); i++)
                    DrawToPar(g, 87 + CoursePitch * i, y + 5, -guest.paramI_[Character2.PARAMI_COMPE_COURSECORE1 + i], false, Graphics.ANCHOR_RIGHT);
                break;
        }
    }

    /// <summary>Strokes above or below par.</summary>
    static void DrawToPar(Graphics g, int x, int y, int strokes, bool isBest, int anchor)
    {
        var digits = isBest ? AppData.RESCOMNUMBER_SEB_NUMBER02 : strokes <= 0 ? AppData.RESCOMNUMBER_SEB_NUMBER03 : AppData.RESCOMNUMBER_SEB_NUMBER06;
        // Zero takes the plus branch. Below par the amount is passed as a positive number, -2 as
        // 2, and the flag brings the sign.
        if (strokes < 0)
            apdat_.Draw_minusValue(g, x, y, -strokes, digits, anchor, 0, AppData.NUMF_MINUS);
        else
            apdat_.Draw_plusValue(g, x, y, strokes, digits, anchor, 0, AppData.NUMF_PLUS);
    }
}
