/*
 * Offers the kinds of campaign that the town can run and starts the one the player confirms and
 * pays for. The shelf is filled once by its Init method. Choosing a poster checks the cost without
 * paying and pushes the question, which receives the plan in advertise_ and the kind in
 * advertiseData_. The question pays and hands both to StartCampaign. The outcome travels back as a
 * result: 0 after a start, 1 after a refusal, and on 0 the shelf closes with 0 too.
 */
namespace form;

// The kinds of campaigns as a shelf of posters, and the last question before hearts are paid for one.
partial class SubForm
{
    public const int TYPE_ADVERTISE_LIST = 93;
    public const int TYPE_ADVERTISE_INFO = 95;

    /// <summary>
    /// These sizes also cut the poster sheet in Draw_fanActBack: id 5 is taken from column 1, row
    /// 1, at 45, 54. A different column count or poster size therefore needs a sheet with the same
    /// layout.
    /// </summary>
    const int PosterColumns = 4, PosterRows = 2, PosterWidth = 45, PosterHeight = 54;

    /// <summary>Popup of a campaign that begins.</summary>
    const int PopupCampaign = 14;

    /// <summary>Null: the place on the shelf is empty.</summary>
    AdvertiseData GetPoster(int index) => index < ary1_.Size() ? (AdvertiseData)ary1_.Get(index) : null;

    void Init_type_advertise_list()
    {
        ary1_ = new Vector();
        foreach (var kind in apdat_.advertiseData_)
        {
            // A kind is offered only when it has been found and the town's rank has reached its
            // appearRank_. Kinds are added without gaps, so empty places come only after the last
            // poster.
            if (kind.state_ != AdvertiseData.STATE_UNFINDED && kind.appearRank_ <= udat_.Get_townRank())
                ary1_.Add(kind);
        }
    }

    void Update_type_advertise_list()
    {
        // This must come before subForm_ is cleared, because the result is read from that screen.
        if (IsCampaignStarted)
        {
            Pop(0);
            return;
        }
        // Forgets a question that was refused, so the shelf goes on as usual.
        subForm_ = null;
        MoveOnShelf();
        if (IsConfirmed())
        {
            // Enter on an empty place does nothing. The check passes no isPaid, so it only tells
            // the player about missing hearts; the question makes the same check again with
            // payment.
            if (GetPoster(select_) is { } kind && CanPayCampaign(kind, isAsked: true))
                Push(subForm_ = new SubForm(TYPE_ADVERTISE_INFO) { advertise_ = advertise_, advertiseData_ = kind });
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void MoveOnShelf()
    {
        // Rounds up to whole rows but keeps at least the two that are visible: 9 posters give (9 +
        // 3) / 4 = 3 rows, and none give 2. The cursor can therefore stand on an empty place, and
        // select_ may lie beyond the end of ary1_.
        var rows = Math.Max((ary1_.Size() + PosterColumns - 1) / PosterColumns, PosterRows);
        var (row, column) = (select_ / PosterColumns, select_ % PosterColumns);
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            row = (row + rows - 1) % rows;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            row = (row + 1) % rows;
        // Left and right wrap within the row. PosterColumns is added first because a remainder in
        // C# keeps the sign: from column 0 a step of -1 gives 3.
        column = (column + PosterColumns + GetPageStep()) % PosterColumns;
        select_ = row * PosterColumns + column;
        // Scrolls no further than needed to keep the chosen row among the two visible ones. For
        // row 2 the first visible row must be 1 or 2, so a value of 0 becomes 1 and a value of 2
        // stays.
        scrollValue_ = Math.Clamp(scrollValue_, Math.Max(row - PosterRows + 1, 0), row);
    }

    /// <param name="isAsked">Tells the player when there are not enough hearts.</param>
    static bool CanPayCampaign(AdvertiseData kind, bool isAsked, bool isPaid = false) =>
        udat_.CheckPay_costType_value(UserData.COSTTYPE_RP_SATISFY, kind.cost_, isAsked, isPaid, -1) == 1;

    void Draw_type_advertise_list(Graphics g)
    {
        if (IsCampaignStarted)
            return;
        apdat_.Draw_window(g, 240, 187, 0, LT("宣伝一覧"), 0);
        apdat_.Draw_box(g, 5, 42, 235, 208, 0);
        // Goes over places and not posters, so the empty ones get their touch area and cursor too.
        // With scrollValue_ 1 the first place drawn is index 4.
        for (var i = 0; i < PosterColumns * PosterRows; i++)
            DrawPoster(g, scrollValue_ * PosterColumns + i, 19 + 52 * (i % PosterColumns), 53 + 63 * (i / PosterColumns));
        // They reach into the next row, whose posters begin a little lower.
        for (var i = 0; i < PosterColumns * PosterRows && GetPoster(scrollValue_ * PosterColumns + i) is { } poster; i++)
            DrawString_colorAndFontSizeLimit(g, poster.Get_popularBonusStr(), 41 + 52 * (i % PosterColumns), 109 + 63 * (i / PosterColumns),
                AppData.COLOR_BLACK, 10, Graphics.ANCHOR_CENTER, 42);
        g.FillRect(7, 186, 226, 2, cellMarkColor);
        // On an empty place there is no name or cost to show below the line.
        if (GetPoster(select_) is not { } kind)
            return;
        DrawString_colorAndFontSizeLimit(g, kind.name_, 13, 191, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 117);
        g.FillRect(141, 188, 40, 18, captionColor);
        DrawString_colorAndFontSizeLimit(g, LT("費用"), 161, 191, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, 34);
        // The number is aligned to its right edge, so one with three digits is moved 6 pixels
        // right to keep clear of the caption, which ends at 181.
        DrawCampaignCost(g, IsDear(kind) ? 221 : 215, 192, kind);
    }

    /// <summary>The cost has three digits.</summary>
    static bool IsDear(AdvertiseData kind) => kind.cost_ >= 100;

    void DrawPoster(Graphics g, int index, int x, int y)
    {
        var kind = GetPoster(index);
        if (index == select_)
        {
            // Two frames of one pixel each lie just outside the poster, so the picture drawn later
            // does not cover them.
            g.DrawRect(x - 2, y - 2, PosterWidth + 3, PosterHeight + 3, cellMarkColor);
            g.DrawRect(x - 1, y - 1, PosterWidth + 1, PosterHeight + 1, cellMarkColor);
            if (kind != null)
                g.FillRect(x, y, PosterWidth, PosterHeight, cellMarkColor);
        }
        var option = TouchOption.Create(kind == null ? 0 : TouchOption.FLAG_MARKER).Margin(10, 10, 10, 10);
        // The value holds the index in the whole list, not the place on the screen, so it already
        // includes the scrolling.
        GameView.AddTouch(g, GameView.ID_SLIST_4LINE, x, y, PosterWidth, PosterHeight, GameView.VALUE_SELECT + index, option);
        if (kind != null)
        {
            Draw_fanActBack(g, kind.id_, x, y);
            Draw_icon(g, x + 1, y + 38, ICON_RANK, kind.advertiseRank_);
        }
        // Drawn last, so that the finger lies over the poster.
        if (index == select_)
            DrawMovingFinger(g, x - 8, y + 29);
    }

    /// <summary>The poster of a kind of campaign.</summary>
    void Draw_fanActBack(Graphics g, int backId, int dx, int dy) => g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_PROMOTION], dx, dy,
        backId % PosterColumns * PosterWidth, backId / PosterColumns * PosterHeight, PosterWidth, PosterHeight);

    /// <summary>
    /// The check runs at each drawing, so it must neither ask nor pay; its answer only picks the
    /// set of digits.
    /// </summary>
    static void DrawCampaignCost(Graphics g, int right, int y, AdvertiseData kind) =>
        apdat_.Draw_researchPoint(g, right, y, UserData.RESEARCHP_SATISFY, kind.cost_,
            CanPayCampaign(kind, isAsked: false) ? AppData.RESCOMNUMBER_SEB_NUMBER02 : AppData.RESCOMNUMBER_SEB_NUMBER06, Graphics.ANCHOR_RIGHT, 0);

    void Update_type_advertise_info()
    {
        // With two buttons, a step in either direction is a change to the other one: 0 is yes and
        // 1 is no.
        if (GetPageStep() != 0)
            select_ = 1 - select_;
        if (IsConfirmed())
        {
            // The result must differ from 0, or the shelf would take the refusal for a started
            // campaign and close.
            if (select_ == 1)
                Pop(1);
            else if (CanPayCampaign(advertiseData_, isAsked: true, isPaid: true))
            {
                // Reached only when the check above has returned true with isPaid set. If it
                // fails, the question stays open and nothing is started.
                StartCampaign(advertise_, advertiseData_);
                Pop(0);
            }
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop(1);
    }

    /// <summary>
    /// Turns the plan into a running campaign; the caller has already paid. The plan gets its kind
    /// and its time bar here, before the screens close and LeavePlans removes the unused plans.
    /// </summary>
    static void StartCampaign(Advertise plan, AdvertiseData kind)
    {
        plan.Set_advertiseDataId(kind.id_);
        udat_.Regist_timeBar(UserData.TIMEBAR_TYPE_ADVERTISE, plan.Get_objId());
        apdat_.ExecEvent(AppData.EVENT_START_ADVERTISEPRIPARE, null, null);
        apdat_.AddPopuupMessageLvUp(PopupCampaign, "", null, kind.id_, 0);
        udat_.Set_advertiseOkFlag(plan.course_, false, false);
        plan.On_gameFlag(Advertise.GAMEFLAG_BUSBONUS);
        // A plan may have no main feature. It still starts, but without the guest flag and without
        // a count for the feature.
        if (plan.Get_mainAttributeData() is { } feature)
        {
            if (UserData.FindUnknownGuest(feature) != null)
                plan.On_gameFlag(Advertise.GAMEFLAG_BUSBONUS_GUEST);
            // This is the number that the second page of the plan list shows for the feature.
            feature.Add_advertiseActNum();
        }
        udat_.Count_testLogParam(UserData.TESTLOG_51_ADVERTISE_NUM, 1);
    }

    void Draw_type_advertise_info(Graphics g)
    {
        apdat_.Draw_window(g, 240, 181, 0, LT("宣伝をする"), 0);
        apdat_.Draw_box(g, 5, 60, 235, 166, 0);
        // Only a window of 20 by 22 pixels of the character is shown. The clip has to be popped
        // before the rest is drawn.
        g.ClipRect(13, 38, 20, 22, true);
        Draw_windowCharaFrame(g, WINDOWCHARAID_ADVERTISER, WINDOWCHARA_SEB_SPECIAL, 1, 0, 23, 68, 0);
        g.PopClip();
        Draw_icon(g, 42, 44, ICON_RANK, advertiseData_.advertiseRank_);
        DrawString_colorAndFontSizeLimit(g, advertiseData_.name_, 58, 45, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 111);
        // The cost ends at 228 and grows to the left, so the caption moves 8 pixels left when
        // there are three digits.
        DrawString_colorAndFontSizeLimit(g, LT("費用"), IsDear(advertiseData_) ? 181 : 189, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_RIGHT, 37);
        DrawCampaignCost(g, 228, 46, advertiseData_);
        Draw_generationUpInfo(g, 7, 62, TYPE_ADVERTISE_INFO);
        // The button numbers 0 and 1 are the values of select_ that the update method tests.
        Draw_systemButton1_select(g, 73, 170, LT("宣伝する"), 82, 0, select_ == 0);
        Draw_systemButton1_select(g, 167, 170, LT("宣伝しない"), 82, 1, select_ == 1);
    }
}
