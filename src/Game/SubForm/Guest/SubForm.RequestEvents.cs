/*
 * Plays two scenes of applause, one for a fulfilled request and one for a new member card. Both
 * share DrawApplause and BeginRewardText, and both wait until IsPageRead lets them go on. The
 * request scene has a single page and changes nothing about the guest. The card scene has two, the
 * card and then the higher fee, and gives the guest his card when the second page is left.
 */
namespace form;

// A wish has come true: the owner and the secretary applaud, and later the guest gets a better member card, with which he pays more.
partial class SubForm
{
    public const int TYPE_EVENT_MEMBER = 99;
    public const int TYPE_EVENT_CLEAR_REQUEST = 100;

    /// <summary>
    /// Indexed by page_: the frame up to which each page plays before the cursor invites a press.
    /// </summary>
    static readonly int[] EVENTMEMBER_ANIME = [45, 45];
    static readonly int[] EVENTCLEARREQUEST_ANIME = [45];
    const int WORKI_EVENTMEMBER_JINGLE = 0;
    const int WORKI_EVENTMEMBER_MAX = 1;
    const int WORKI_EVENTCLEARREQUEST_JINGLE = 0;
    const int WORKI_EVENTCLEARREQUEST_MAX = 1;

    /// <summary>The card that the guest gets.</summary>
    int NewCard => value1_;

    void Init_type_event_clearRequest()
    {
        (workI_, anime_) = (new int[WORKI_EVENTCLEARREQUEST_MAX], new int[9]);
        textAry_ = [LT("<0>さんの要望を", charaData_.Get_name()), LT("達成しました!", charaData_.Get_name())];
    }

    void Update_type_event_clearRequest()
    {
        OpenWithJingle(AppData.RESSOUND_SND_JINGLE01_HAPPY_RE01);
        if (IsPageRead(EVENTCLEARREQUEST_ANIME[0]))
            Pop();
    }

    void Draw_type_event_clearRequest(Graphics g)
    {
        DrawApplause(g, 109, frame_ - EVENTCLEARREQUEST_ANIME[0]);
        BeginRewardText(g, 149);
        DrawEventLine(g, textAry_[0], 151, 11);
        DrawEventLine(g, textAry_[1], 173, 11);
        EndReveal(g);
        DrawNextCursor(g, 205, 192, EVENTCLEARREQUEST_ANIME[0]);
        AddConfirmTouch();
    }

    void Init_type_event_member()
    {
        (workI_, anime_) = (new int[WORKI_EVENTMEMBER_MAX], new int[9]);
        // The tab parts two arguments, the colour for <0> and the card's picture and name for <1>.
        // Pictures count from 0 but the cards shown here from 1, so card 1 takes mem0.
        var card = $"{AppData.COLOR_TAG_BLUE}\t<pic=mem{NewCard - 1}>{LT(CharacterData.MEMBERCARD_NAME2[NewCard])}";
        textAry_ = [LT("<0>さんが", charaData_.Get_name()), LT("<0><1></co>に", card), LT("なりました!", card)];
    }

    void Update_type_event_member()
    {
        OpenWithJingle(AppData.RESSOUND_SND_JINGLE01_HAPPY_RE01);
        // One frame after the applause starts, and only on the first page.
        if (page_ == 0 && frame_ == EVENTMEMBER_ANIME[0] + 1)
            AddEffectAnime(EFID_WIN_KIRAN_EFF_SE, 120, 71, 0, 0);
        if (!IsPageRead(EVENTMEMBER_ANIME[page_]))
            return;
        if (page_ == 0)
        {
            TurnEventPage();
            return;
        }
        // Set only now, so the guest keeps his old card while both pages are shown. The card that
        // equals the cart's card id also brings a report about the cart.
        charaData_.Set_memberCardId(NewCard);
        if (NewCard == Character2.Get_cartRideAble_memberCardId())
            Push(new SubForm(TYPE_REPORT) { reportId_ = REPORTID_CART_GET, charaData_ = charaData_ });
        Pop();
    }

    void Draw_type_event_member(Graphics g)
    {
        DrawApplause(g, 112, page_ == 0 ? frame_ - EVENTMEMBER_ANIME[0] : frame_);
        DrawGolfSeb(g, 112, 65, AppData.RESGOLFCOM_SEB_ICON_MEMBERCARD01, NewCard - 1);
        BeginRewardText(g, 143);
        if (page_ == 0)
        {
            for (var line = 0; line < 3; line++)
                DrawEventLine(g, textAry_[line], 145 + 18 * line, 11);
        }
        else
        {
            var money = CharacterData.MEMBERCARD_ADDMONEY;
            DrawEventLine(g, LT("コース利用料金が"), 151);
            // The table holds the whole surcharge of each card, and the line tells the difference
            // to the card below: entries of 10 and 25 would show 15. Card 0 has none below it and
            // shows its own entry.
            DrawMoneyLine(g, NewCard < 1 ? money[0] : money[NewCard] - money[NewCard - 1], LT("増えました！"), 173);
        }
        EndReveal(g);
        DrawNextCursor(g, 205, 192, EVENTMEMBER_ANIME[page_]);
        AddConfirmTouch();
    }

    /// <summary>
    /// Uncovers the text from top to bottom, 54 pixels in 45 frames, so 18 are open at frame 15. It
    /// sets a clip that the caller ends with EndReveal.
    /// </summary>
    void BeginRewardText(Graphics g, int y) => g.ClipRect(0, y, 240, GameUtil.RateConvert(frame_, 0, 45, 0, 54, true), true);

    /// <summary>The guest stands between the secretary and the owner.</summary>
    /// <param name="guestY">His feet.</param>
    /// <param name="time">Updates since all are happy; less than 0 before.</param>
    void DrawApplause(Graphics g, int guestY, int time)
    {
        apdat_.Draw_window(g, 208, 182, 0, LT("イベント"), 0);
        apdat_.Draw_box(g, 21, 133, 219, 205, 0);
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_PRESENT], 30, 49);
        var frame = apdat_.resEvent_.img[AppData.RESEVENT_IMG_PRESENTBACK01];
        g.DrawImage(frame, 120 - frame.width_ / 2, 56);
        // Before time 0 all stand still on step 0. Afterwards the guest changes pose every 6
        // frames, while the hosts clap faster, 4 frames on one step and 2 on the other.
        var isHappy = time >= 0;
        DrawGuestFigure(g, 120, guestY, charaData_, isHappy ? Character2.SEB_H_CHEER : Character2.SEB_H_WALK, isHappy && time % 12 < 6 ? 1 : 0, 1);
        var (pose, step) = isHappy ? (WINDOWCHARA_SEB_APPLAUSE, time % 6 < 4 ? 1 : 0) : (WINDOWCHARA_SEB_TATI, 0);
        DrawHostFigure(g, 60, 120, WINDOWCHARAID_SECRETARY, pose, 1, step);
        DrawHostFigure(g, 179, 120, WINDOWCHARAID_PRESIDENT, pose, 2, step);
    }
}
