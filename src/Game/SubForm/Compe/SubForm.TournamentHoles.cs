/*
 * Lets the player fix the number of holes of a tournament and then pick that many in playing
 * order. The first form lists the counts and pushes the second with the selected row, which is an
 * index into the count table and not a count itself. The second form gathers picks in ary2_, asks
 * for confirmation once the number is reached, and copies them to udat_.compeCourseList_ on a yes.
 * Both forms take their rows from ary1_, so an Init must fill it before the shared window is
 * drawn.
 */
namespace form;

// Holes of a tournament: how many, and then which, in playing order.
partial class SubForm
{
    public const int TYPE_TOURNAMENT_COURSENUM = 64;
    public const int TYPE_TOURNAMENT_COURSESELECT = 65;

    static readonly string[] TOURNAMENT_COURSENUM_NAME = ["３コース", "４コース", "５コース", "６コース", "７コース", "８コース", "９コース"];
    static readonly int[] TOURNAMENT_COURSENUM_DATA = [3, 4, 5, 6, 7, 8, 9];

    const int TournamentListTop = 67, TournamentRowHeight = 18;

    /// <summary>Shown for every hole.</summary>
    const int PopularityOfHole = 33;

    /// <summary>Holes to choose.</summary>
    int WantedHoles => TOURNAMENT_COURSENUM_DATA[value1_];

    /// <summary>
    /// Opening this list empties the stored holes, so backing out leaves the course step of the
    /// tournament menu undone. ary1_ holds bare row numbers, since its size is what drives the
    /// cursor and the scroll bar.
    /// </summary>
    void Init_tournament_courseNum()
    {
        ary1_ = new Vector();
        for (var i = 0; i < TOURNAMENT_COURSENUM_DATA.Length; i++)
            ary1_.Add(i);
        udat_.compeCourseList_.RemoveAllElements();
    }

    void Update_tournament_courseNum()
    {
        if (IsDoneBelow())
            return;
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed())
            Push(subForm_ = new SubForm(TYPE_TOURNAMENT_COURSESELECT, select_));
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_tournament_courseNum(Graphics g)
    {
        const int Hole = 1;
        DrawTournamentHoleWindow(g, LT("大会コース"));
        var size = GetListFontSize(g, 120, TOURNAMENT_COURSENUM_NAME);
        foreach (var (i, _, y) in Rows<object>(TournamentListTop, TournamentRowHeight))
        {
            DrawTournamentHoleRow(g, i, y);
            DrawGolfSeb(g, 19, y + 1, AppData.RESGOLFCOM_SEB_ICON_COURSE01, Hole);
            DrawListText(g, LT(TOURNAMENT_COURSENUM_NAME[i]), 40, y + 3, AppData.COLOR_BLACK, size);
        }
        DrawString_colorAndFontSizeLimit(g, LT("大会のコース数を選択してください"), 120, 184, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 200);
    }

    void DrawTournamentHoleWindow(Graphics g, string title)
    {
        apdat_.Draw_window(g, 224, 176, 0, title, 0);
        apdat_.Draw_box(g, 13, 62, 227, 202, 0);
        DrawString_colorAndFontSizeLimit(g, LT("人気"), 196, 48, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 58);
        g.FillRect(15, 178, 210, 1, AppData.COLOR_SELECTRECT);
        Draw_scrollBar(g, 216, 64, 113, ary1_.Size() - 1, BASE_LISTNUM);
    }

    void DrawTournamentHoleRow(Graphics g, int index, int y)
    {
        DrawListRow(g, index, 17, y, 197, 18, 13);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, PopularityOfHole, 211, y + 5, 0, Graphics.ANCHOR_RIGHT);
    }

    void Init_tournament_courseSelect()
    {
        (ary1_, ary2_) = (ListHoles(), new Vector());
        if (!ary1_.IsEmpty())
            return;
        Push(MakeDialog(LT("コースがありません"), "", 0));
        Pop();
    }

    void Update_tournament_courseSelect()
    {
        if (dialog_ != null)
        {
            // Answer 0 is yes. After another answer the last pick is dropped, because a full list
            // would bring the question up again at once: with 3 wanted, ary2_ falls back to 2 and
            // the list takes input in the same call.
            var answer = dialog_.result_;
            dialog_ = null;
            if (answer == 0)
            {
                UseChosenHoles();
                return;
            }
            ary2_.Remove(ary2_.Size() - 1);
        }
        // Tested before input is read, so the question comes on the update after the last pick was
        // added.
        if (ary2_.Size() == WantedHoles)
        {
            Push(LT("コース決定でよろしいですか？"), LT(BUTTONSTR_HAI_IIE));
            return;
        }
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed())
        {
            // A hole that is already picked is ignored, which keeps ary2_ free of duplicates.
            if (!ary2_.Contains(ary1_.Get(select_)))
                ary2_.Add(ary1_.Get(select_));
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // Back undoes the picks from the last to the first and leaves the form once none
            // remain.
            if (ary2_.IsEmpty())
                Pop();
            else
                ary2_.Remove(ary2_.Size() - 1);
        }
    }

    void UseChosenHoles()
    {
        udat_.compeCourseList_.RemoveAllElements();
        foreach (Course hole in ary2_)
            udat_.compeCourseList_.Add(hole);
        Pop(0);
    }

    void Draw_tournament_courseSelect(Graphics g)
    {
        const int SlotPitch = 22;
        DrawTournamentHoleWindow(g, LT("コンペコース"));
        var size = GetListFontSize<Course>(g, ary1_, static hole => (hole.Get_courseNumberName(), 140));
        foreach (var (i, hole, y) in Rows<Course>(TournamentListTop, TournamentRowHeight))
        {
            DrawTournamentHoleRow(g, i, y);
            hole.Draw_courseIcon(g, 19, y + 1, true, false);
            DrawListText(g, hole.Get_courseNumberName(), 40, y + 3, ary2_.Contains(hole) ? nameColor : AppData.COLOR_BLACK, size);
        }
        // The row of slots is centred near x 121. Three holes start at 121 - 33 = 88 and go on at
        // 110 and 132; nine run from 22 to 198. Slots beyond the picks made so far get null and
        // are drawn empty.
        for (var i = 0; i < WantedHoles; i++)
            DrawHoleSlot(g, 121 - SlotPitch * WantedHoles / 2 + SlotPitch * i, 181, i < ary2_.Size() ? (Course)ary2_.Get(i) : null);
    }
}
