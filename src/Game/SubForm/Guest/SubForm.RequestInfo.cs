/*
 * Shows one guest wish at a time in one of three modes, told apart by value1_ and value2_: just
 * told, fulfilled, or browsing. Init builds the list of wishes, picks the page and puts each wish
 * into words. Update then turns pages and answers the keys, while the draw method reads page_,
 * ary1_ and wishTexts_, so the two lists have to keep the same order. Whoever pushes the screen
 * sets charaData_ for the first two modes, or value3_ for browsing, beforehand, because Init reads
 * them.
 */
namespace form;

// One wish with all that belongs to it. Shown when a guest has just told it, from the list of wishes, and when it is fulfilled.
partial class SubForm
{
    public const int TYPE_GUEST_REQUEST_NEWVER = 72;

    /// <summary>From the first to the second over ten updates.</summary>
    static readonly int[] EFFECT_ALPHA = [50, 0];
    static readonly float[] EFFECT_SCALE = [1, 2, 0];

    const int PopupOfNewRequest = 21;

    /// <summary>The guest has just told it.</summary>
    bool IsNewRequest => value1_ == 1;

    /// <summary>The guest got what it wanted.</summary>
    bool IsFulfilledRequest => value2_ == 1;

    /// <summary>The player may turn to other wishes.</summary>
    bool IsBrowsingRequests => !IsNewRequest && !IsFulfilledRequest;

    /// <summary>
    /// An index taken from the list screen. It fits the list built here too, because both come from
    /// Create_guestRequestList in the same order, and the row for lessons to anybody, left out
    /// here, is the last one there.
    /// </summary>
    int FirstRequest => value3_;

    void Init_type_guest_requestNewVer()
    {
        ary1_ = new Vector();
        Create_guestRequestList(ary1_, false, IsFulfilledRequest);
        page_ = IsBrowsingRequests ? FirstRequest : FindRequest(charaData_);
        if (page_ == -1)
        {
            // The wish was closed a moment ago. It is still the one to show.
            page_ = ary1_.Size();
            // The entry lands at the old size of the list, which page_ has just taken.
            ary1_.Add(MakeGuestRequest(charaData_, charaData_.Get_memberCardId()));
        }
        // Concerns browsing, as the other modes have found or added their page by now. With no
        // wishes at all, an index of 0 is already past the end.
        if (page_ >= ary1_.Size())
        {
            Pop();
            return;
        }
        wishTexts_ = new WishText[ary1_.Size()];
        for (var i = 0; i < wishTexts_.Length; i++)
            wishTexts_[i] = GetWishText((int[])ary1_.Get(i));
    }

    /// <summary>
    /// Skips lessons, because one guest can have both a lesson and a wish of his own in the list.
    /// Gives -1 when his wish is not there.
    /// </summary>
    int FindRequest(CharacterData guest)
    {
        for (var i = 0; i < ary1_.Size(); i++)
        {
            if (ary1_.Get(i) is int[] request && request[GUESTREQUEST_IDX_REQUESTTYPE] == GUESTREQUEST_TYPE_GUEST && request[GUESTREQUEST_IDX_CHARADATAID] == guest.id_)
                return i;
        }
        return -1;
    }

    void Update_type_guest_requestNewVer()
    {
        if (IsDoneBelow())
            return;
        // Adding the size first keeps the remainder from going negative: with 5 wishes, page 0 and
        // a step of -1 give (0 + 5 - 1) % 5 = 4.
        if (IsBrowsingRequests)
            page_ = (page_ + ary1_.Size() + GetPageStep()) % ary1_.Size();
        var request = (int[])ary1_.Get(page_);
        if (IsConfirmed())
            ConfirmRequest(request);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            if (!IsNewRequest && !IsFulfilledRequest)
                Proc_requestNewVer_explainAttribute();
            Pop();
        }
    }

    /// <summary>
    /// The mode decides first and the kind of wish only after it. Confirming a fulfilled wish takes
    /// away the guest's GAMEFLAG_REQUEST_ADD, which Create_guestRequestList asks for, so the wish
    /// is gone from lists built later.
    /// </summary>
    void ConfirmRequest(int[] request)
    {
        if (IsNewRequest)
        {
            udat_.Open_menu(UserData.MENUOPENID_13_GUESTREQUEST, true, true);
            apdat_.AddPopupMessage(PopupOfNewRequest, "");
        }
        else if (IsFulfilledRequest)
            GetGuest(request).Off_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD);
        else if (request[GUESTREQUEST_IDX_REQUESTTYPE] == GUESTREQUEST_TYPE_LESSON)
        {
            subForm_ = new SubForm(TYPE_GUEST_LESSON_INFO) { charaData_ = GetGuest(request), course_ = GetCourse(request) };
            Push(subForm_);
            // Skips the Pop below, so that this page stays underneath the lesson screen.
            return;
        }
        else
            Proc_requestNewVer_explainAttribute();
        Pop();
    }

    /// <summary>The first time that a guest wishes for a feature, somebody explains how holes get it.</summary>
    void Proc_requestNewVer_explainAttribute()
    {
        var request = (int[])ary1_.Get(page_);
        if (apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_GUESTREQUEST_ATTRIBUTE) || request[GUESTREQUEST_IDX_REQUESTTYPE] != GUESTREQUEST_TYPE_GUEST)
            return;
        var guest = GetGuest(request);
        // The pattern fails for a null term and for a wish for a facility, so neither of them runs
        // the event.
        if (GetRequestTerm(guest, guest.Get_memberCardId()) is [_, EventData.TERM_GUESTREQUEST_ATTRIBUTE, var id, ..])
            apdat_.ExecEvent(AppData.EVENT_INIT_GUESTREQUEST_ATTRIBUTE, apdat_.attributeData_[id].Get_drawIconPic() + LT(apdat_.attributeData_[id].name_), null);
    }

    void Draw_type_guest_requestNewVer(Graphics g)
    {
        DrawPagedWindow(g, 224, 184, "要望情報<0>", IsBrowsingRequests ? ary1_.Size() : 1);
        apdat_.Draw_box(g, 13, 45, 227, 167, 0);
        var (request, texts) = ((int[])ary1_.Get(page_), wishTexts_[page_]);
        DrawWisher(g, 41, 90, GetGuest(request), 0);
        DrawWishBalloon(g, 58, 58, texts.Speech, 108);
        DrawWishValue(g, 186, 63, request);

        g.FillRect(17, 105, 206, 58, headingColor);
        g.FillRect(18, 121, 204, 41, paperColor);
        DrawString_colorAndFontSize(g, LT("条件"), 120, 107, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER);
        // A fulfilled wish gets less width: from x 29, 149 ends at 178, about where the stamp at
        // 177 begins.
        DrawPhrases(g, texts.Condition, 29, 126, IsFulfilledRequest ? 149 : 191, 35, 10, 6, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
        // The stamp waits five frames, and its own count then starts at 0.
        if (IsFulfilledRequest && frame_ >= 5)
            Draw_guestInfoEffect(g, 177, 136, frame_ - 5);
        Draw_systemButton1_select(g, 120, 171, LT(request[GUESTREQUEST_IDX_REQUESTTYPE] == GUESTREQUEST_TYPE_LESSON ? "レッスンする" : "了解"), 87, 0, true);
    }

    /// <summary>A stamp comes down, and its echo spreads.</summary>
    public void Draw_guestInfoEffect(Graphics g, int ox, int oy, int updateCnt)
    {
        const int EchoTime = 10;
        var stamp = apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_REQUEST_CLEAR];
        g.DrawImage(stamp, ox, oy);
        // The echo starts three updates after the stamp and covers counts 3 to 13. Before and
        // after that the stamp is drawn alone.
        var time = updateCnt - 3;
        if (time is < 0 or > EchoTime)
            return;
        var scale = GameUtil.RateConvert((float)time, 0, EchoTime, EFFECT_SCALE[0], EFFECT_SCALE[1], true);
        // Percent become 0 to 255: the echo starts at 50 * 255 / 100 = 127 and ends at 0.
        var alpha = GameUtil.RateConvert(time, 0, EchoTime, EFFECT_ALPHA[0], EFFECT_ALPHA[1], true) * 255 / 100;
        var (w, h) = ((int)(stamp.width_ * scale), (int)(stamp.height_ * scale));
        g.SetRenderMode(Graphics.OP_ADD, alpha, 255);
        // Half the difference in size keeps the echo centred on the stamp: 40 wide at scale 2
        // gives 80, so it starts 20 further left.
        g.DrawScaledImage(stamp, ox + (stamp.width_ - w) / 2, oy + (stamp.height_ - h) / 2, w, h, 0, 0, stamp.width_, stamp.height_);
        g.SetRenderMode();
    }
}
