/*
 * Lists the guests' wishes and opens the screen that belongs to the chosen one. Init fills ary1_
 * and, in the same order, wishTexts_, which the rows read by index. A confirmed row pushes another
 * screen and keeps it in subForm_; the next update here finds that field set, takes the result and
 * decides whether the list must be built anew.
 */
namespace form;

// All that guests wish for, three to a page. The last row is a lesson for whom the player likes.
partial class SubForm
{
    public const int TYPE_GUEST_REQUEST_LIST = 71;

    const int GUEST_REQUESTLIST_ELEMENTNUM = 3;
    const int RequestRowHeight = 55;

    /// <summary>In the order of the list.</summary>
    WishText[] wishTexts_;

    void Init_type_guest_requestList()
    {
        ary1_ = new Vector();
        Create_guestRequestList(ary1_, true, false);
        if (ary1_.IsEmpty())
        {
            apdat_.ExecEvent(AppData.EVENT_GUEST_REQUEST_NONE, null, null);
            Pop();
        }
        wishTexts_ = new WishText[ary1_.Size()];
        for (var i = 0; i < wishTexts_.Length; i++)
            wishTexts_[i] = GetWishText((int[])ary1_.Get(i));
        (select_, scrollValue_) = (0, 0);
    }

    void Update_type_guest_requestList()
    {
        if (subForm_ != null)
        {
            var result = subForm_.result_;
            subForm_ = null;
            var now = new Vector();
            Create_guestRequestList(now, true, false);
            // A fresh list is built just to compare sizes. If a wish has come or gone, or the
            // result is 0, Init starts over with the first row selected; otherwise selection and
            // scrolling stay as they were.
            if (result == 0 || now.Size() != ary1_.Size())
            {
                Init_type_guest_requestList();
                return;
            }
        }
        MoveInList(ary1_.Size(), GUEST_REQUESTLIST_ELEMENTNUM);
        if (IsConfirmed())
        {
            var request = (int[])ary1_.Get(select_);
            // The row for everybody has no guest, so it leads to the courses instead. For other
            // rows select_ serves as page number, which works because that special row comes last.
            subForm_ = request[GUESTREQUEST_IDX_REQUESTTYPE] == GUESTREQUEST_TYPE_LESSONALL
                ? new SubForm(TYPE_GUEST_LESSON_COURSELIST)
                : new SubForm(TYPE_GUEST_REQUEST_NEWVER) { charaData_ = GetGuest(request), value3_ = select_ };
            Push(subForm_);
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            udat_.Reset_lessonAnounceNum();
            Pop();
        }
    }

    void Draw_type_guest_requestList(Graphics g)
    {
        apdat_.Draw_window(g, 240, 196, 0, LT("お客の要望一覧"), 0);
        apdat_.Draw_box(g, 5, 39, 235, 212, 0);
        foreach (var (i, request, y) in Rows<int[]>(43, RequestRowHeight, GUEST_REQUESTLIST_ELEMENTNUM))
            DrawRequestRow(g, i, request, y);
        Draw_scrollBar(g, 224, 41, 169, ary1_.Size() - 1, GUEST_REQUESTLIST_ELEMENTNUM);
    }

    void DrawRequestRow(Graphics g, int index, int[] request, int y)
    {
        var isSelected = index == select_;
        DrawListRow(g, index, 9, y, 213, RequestRowHeight, 5);
        // The strip for the name fills the foot of the row: 44 + 11 = 55, the row height.
        g.FillRect(9, y + 44, 213, 11, valueColor);
        var isForAll = request[GUESTREQUEST_IDX_REQUESTTYPE] == GUESTREQUEST_TYPE_LESSONALL;
        if (isForAll)
        {
            // The figure moves only in the selected row: frame_ % 12 / 6 switches between 0 and 1
            // every six frames. Guests below go through four steps, 0 to 3, of four frames each.
            Draw_windowCharaFrame(g, WINDOWCHARAID_SECRETARY, isSelected ? WINDOWCHARA_SEB_CHEER : WINDOWCHARA_SEB_TATI, 1, isSelected ? frame_ % 12 / 6 : 0, 33, y + 41, 0);
            DrawString_colorAndFontSizeLimit(g, LT("お客全員"), 34, y + 45, nameColor, 10, Graphics.ANCHOR_CENTER, 50);
        }
        else
            DrawWisher(g, 33, y + 41, GetGuest(request), isSelected ? frame_ % 16 / 4 : 0);
        // DrawWishValue draws nothing for the row for everybody, so its text may be wider. For
        // others, 55 + 14 + 108 = 177 ends before the value at 183.
        DrawWishBalloon(g, 55, y + 5, wishTexts_[index].Speech, isForAll ? 140 : 108);
        DrawWishValue(g, 183, y + 10, request);
    }
}
