/*
 * Lists the circles on two pages that share rows and selection: name, level and guest number on
 * the first, members on the second. Circles not yet found keep their row but hide name, figures
 * and members. Confirming a found circle opens its competition, and the back key clears the new
 * marks and closes the list. The window frame and the row of members are separate methods that
 * take all they need from the list or the circle.
 */
namespace form;

// All circles of guests: how strong they are, and who belongs to them. A choice shows the competition that a circle holds.
partial class SubForm
{
    public const int TYPE_GROUP_LIST = 98;

    void Init_type_group_list()
    {
        ary1_ = new Vector();
        foreach (var circle in apdat_.groupData_)
            ary1_.Add(circle);
        // One found circle is enough to open the list. Otherwise a message is pushed and the list
        // closes at once.
        if (Array.Exists(apdat_.groupData_, circle => circle.state_ == GroupData.STATE_FINDED))
            return;
        Push(LT("まだグループがありません"));
        Pop();
    }

    void Update_type_group_list()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        // The 2 keeps the sum from going below 0 when paging back: from page 0 a step of -1 gives
        // 1.
        page_ = (page_ + 2 + GetPageStep()) % 2;
        if (IsConfirmed())
        {
            var circle = (GroupData)ary1_.Get(select_);
            // Confirming a circle that is not found, or one without a competition, does nothing.
            if (circle.state_ == GroupData.STATE_FINDED && circle.Get_compeData() is { } competition)
                Push(new SubForm(TYPE_COMPE_COURSE_TOP) { compeData_ = competition, value1_ = 1 });
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // The marks are cleared on leaving, so they stay visible while the list is open and
            // after a visit to a competition.
            GroupData.Remove_newAll();
            Pop();
        }
    }

    void Draw_type_group_list(Graphics g)
    {
        DrawCircleListFrame(g, LT("グループ一覧 <0>/2", page_ + 1), LT("選択でコンペ情報を確認"));
        if (page_ == 0)
        {
            Draw_strLv(g, 145, 46, false);
            DrawString_colorAndFontSizeLimit(g, LT("集客"), 200, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 60);
        }
        // One size for the whole list, measured on the names as shown, question marks included, so
        // hidden names are not taken into account.
        var size = GetListFontSize<GroupData>(g, ary1_, static circle => (GetKnownName(circle), 117));
        foreach (var (i, circle, y) in Rows<GroupData>(GuestListTop))
        {
            DrawListRow(g, i, 7, y, 215, 18, 5);
            if (page_ == 0)
                DrawCircle(g, y, size, circle);
            else
                DrawCircleMembers(g, y, circle);
        }
    }

    /// <summary>Window of a list whose second page shows the members of each circle.</summary>
    void DrawCircleListFrame(Graphics g, string title, string foot)
    {
        DrawTurningWindow(g, 240, 189, title);
        apdat_.Draw_box(g, 5, 60, 235, 187, 0);
        if (page_ == 1)
            DrawString_colorAndFontSizeLimit(g, LT("メンバー"), 120, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 150);
        Draw_scrollBar(g, 224, 62, 123, ary1_.Size() - 1, BASE_LISTNUM);
        DrawString_colorAndFontSizeLimit(g, foot, 120, 192, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 200);
    }

    static string GetKnownName(GroupData circle) => circle.state_ == GroupData.STATE_FINDED ? circle.name_ : "？？？？";

    void DrawCircle(Graphics g, int y, int size, GroupData circle)
    {
        var isKnown = circle.state_ == GroupData.STATE_FINDED;
        DrawCircleFace(g, 11, y + 1, circle, isKnown);
        if (circle.new_)
            Draw_newMark(g, 7, y - 1, frame_);
        DrawListText(g, GetKnownName(circle), 32, y + 3, AppData.COLOR_BLACK, size);
        // Level and guest number are left out for a circle that is not found.
        if (!isKnown)
            return;
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, circle.Get_lv(), 160, y + 4, 0, Graphics.ANCHOR_CENTER);
        apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, circle.Get_customerNum(), 214, y + 4, 0, 0, Graphics.ANCHOR_RIGHT);
    }

    /// <summary>
    /// Nobody is known in a circle that is not found. For the association circle the rivals of the
    /// open tournament count as known; elsewhere the member himself must have been found.
    /// </summary>
    static bool IsMemberKnown(GroupData circle, CharacterData member) => circle.state_ == GroupData.STATE_FINDED
        && (circle.Is_associationData() ? CompeData.data_openTournament.Get_rivalDataList().Contains(member) : member.state_ == CharacterData.STATE_FINDED);

    static void DrawCircleMembers(Graphics g, int y, GroupData circle)
    {
        // The row counts the known members while drawing them, so it has to run before the count
        // is drawn.
        DrawMembersInRow(g, y, circle, out var known);
        DrawMemberCount(g, y, known, circle.memberDataIds_.Length);
    }

    /// <summary>Heads side by side. Those whom the player has yet to meet are shadows.</summary>
    static void DrawMembersInRow(Graphics g, int y, GroupData circle, out int known)
    {
        const int Left = 23, Step = 18;
        var members = circle.memberDataIds_;
        known = 0;
        // Keeps the heads inside the row, and needs the PopClip after the loop. Leaving the loop
        // early by a return would leave the clip in place.
        g.ClipRect(7, y, 215, 18, true);
        for (var i = 0; i < members.Length; i++)
        {
            var (member, x) = (apdat_.characterData_[members[i]], Left + Step * i);
            // Children have a different head depth, so their feet are placed separately to fit the
            // row.
            var feet = y + 1 + GetHeadDepth(member.Is_child());
            if (!IsMemberKnown(circle, member))
            {
                Draw_unknownChara(g, x, feet, 1, member.Is_child());
                continue;
            }
            known++;
            DrawGuestPose(g, x, feet, member, Character2.SEB_H_WALK, 0, 1);
            if (member.new_)
                g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_NEW_MEMBER], x - 9, y + 1);
        }
        g.PopClip();
        // A second pass, after the clip is gone, lets the text reach beyond the row and lie over
        // the neighbouring heads.
        for (var i = 0; i < members.Length && circle.state_ == GroupData.STATE_FINDED; i++)
        {
            // Tests the member's own state, so a rival known only through the open tournament gets
            // no text.
            if (apdat_.characterData_[members[i]] is { state_: CharacterData.STATE_FINDED, new_: true })
                g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_NEW_MEMBER_TEXT], Left + Step * i - 10, y + 9);
        }
    }

    static void DrawMemberCount(Graphics g, int y, int known, int all)
    {
        // The digits change once everybody is known: 3 of 5 uses NUMBER03, 5 of 5 uses NUMBER02.
        var digits = known < all ? AppData.RESCOMNUMBER_SEB_NUMBER03 : AppData.RESCOMNUMBER_SEB_NUMBER02;
        apdat_.Draw_divValue_new(g, 219, y + 4, known, all, digits, digits, 0, Graphics.ANCHOR_RIGHT, AppData.NUMF_DIV);
    }
}
