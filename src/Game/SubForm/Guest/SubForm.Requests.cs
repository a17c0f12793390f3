namespace form;

// What guests wish for: to use a facility, to play a hole with a certain feature, or to have a lesson. Lists hold such wishes as
// {kind, guest, hole, points}.
partial class SubForm
{
    public const int GUESTREQUEST_IDX_REQUESTTYPE = 0;
    public const int GUESTREQUEST_IDX_CHARADATAID = 1;
    public const int GUESTREQUEST_IDX_COURSEOBJID = 2;

    /// <summary>Points that the feature needs.</summary>
    public const int GUESTREQUEST_IDX_TERMVALUE = 3;

    /// <summary>A guest wants to learn how to play a hole.</summary>
    public const int GUESTREQUEST_TYPE_LESSON = 0;
    public const int GUESTREQUEST_TYPE_GUEST = 1;

    /// <summary>The player may give a lesson to anybody.</summary>
    public const int GUESTREQUEST_TYPE_LESSONALL = 2;

    static readonly string[] lessonRequests = ["攻略したいコースがあります！", "レッスンしてほしいコースがあるのですが…", "もっとうまくなりたいです！", "あのコースをなんとかして！"];

    /// <param name="list">Takes the wishes.</param>
    /// <param name="isClearWindow">With those that are fulfilled.</param>
    public static void Create_guestRequestList(Vector list, bool addLessonAll, bool isClearWindow)
    {
        foreach (var guest in apdat_.characterData_)
        {
            if (IsRegular(guest) && guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD)
                && (isClearWindow || !guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_CLEAR)))
                list.Add(MakeGuestRequest(guest, guest.Get_memberCardId()));
        }
        foreach (var course in apdat_.courseList_)
        {
            if (course.Is_creatingCourse())
                continue;
            foreach (var guest in course.guestRequestLessonList_)
            {
                if (IsRegular(guest))
                    list.Add(new[] { GUESTREQUEST_TYPE_LESSON, guest.id_, course.Get_objId(), 0 });
            }
        }
        if (addLessonAll)
            list.Add(new[] { GUESTREQUEST_TYPE_LESSONALL, 0, 0, 0 });
    }

    static bool IsRegular(CharacterData guest) => guest.state_ != CharacterData.STATE_UNFINDED && !guest.Is_rivalData();

    /// <param name="card">Each member card has a request of its own.</param>
    static int[] MakeGuestRequest(CharacterData guest, int card) =>
        [GUESTREQUEST_TYPE_GUEST, guest.id_, 0, GetRequestTerm(guest, card) is [_, _, _, var points, ..] ? points : 0];

    /// <returns>Null when the guest wants nothing.</returns>
    static int[] GetRequestTerm(CharacterData guest, int card) => guest.Get_termScript_request(card) is [var term, ..] ? term : null;

    /// <summary>Puts a wish into words. Texts that it has none for stay as they are.</summary>
    /// <param name="str1">What the guest says.</param>
    /// <param name="str2">What has to be done.</param>
    /// <param name="str3">The same in short.</param>
    /// <param name="overwrite_memberCardId">-1: the card that the guest has.</param>
    public static void Set_requestStr(int[] ary, ref string str1, ref string str2, ref string str3, int overwrite_memberCardId)
    {
        switch (ary[GUESTREQUEST_IDX_REQUESTTYPE])
        {
            case GUESTREQUEST_TYPE_LESSONALL:
                str1 = LT("お客さんにﾚｯｽﾝをしましょう!");
                break;
            case GUESTREQUEST_TYPE_LESSON:
                var course = Course.Get_course_fromObjId(ary[GUESTREQUEST_IDX_COURSEOBJID]);
                str1 = $"<pic=counum{course.Get_courseNumber() - 1}>{LT(lessonRequests[ary[GUESTREQUEST_IDX_CHARADATAID] % 4])}";
                str2 = str3 = LT("『<0>』のレッスンをする。", course.Get_courseNumberName());
                break;
            case GUESTREQUEST_TYPE_GUEST:
                var guest = apdat_.characterData_[ary[GUESTREQUEST_IDX_CHARADATAID]];
                var card = overwrite_memberCardId == -1 ? guest.Get_memberCardId() : overwrite_memberCardId;
                switch (GetRequestTerm(guest, card))
                {
                    case [_, EventData.TERM_GUESTREQUEST_TENANT, var id, ..]:
                        var tenant = apdat_.tenantData_[id];
                        str1 = Replace(guest.Get_requestComment(), tenant.Get_name(true));
                        str2 = LT("<0>を建設し利用してもらう。", tenant.Get_name(false));
                        str3 = LT("<0>を建設", tenant.Get_name(false));
                        break;
                    case [_, EventData.TERM_GUESTREQUEST_ATTRIBUTE, var id, ..]:
                        var (feature, points) = (apdat_.attributeData_[id], ary[GUESTREQUEST_IDX_TERMVALUE]);
                        var (icon, blue) = (feature.Get_drawIconPic(), AppData.COLOR_TAG_BLUE);
                        str1 = Replace(guest.Get_requestComment(), icon + LT(feature.name_));
                        str2 = LT("<0><1><2></co>の特徴が<3><4>点</co>以上のｺｰｽを作成し利用してもらう。", $"{icon}\t{blue}\t{feature.name_}\t{blue}\t{points}");
                        str3 = LT("特徴<0><1>が<2>以上", $"{icon}\t{feature.name_}\t{points}");
                        break;
                }
                break;
        }
    }

    /// <summary>Wide letters in a line of a wish.</summary>
    const float WishColumns = 11.1f;

    /// <summary>Words for a wish that a list or a page shows.</summary>
    sealed record WishText(string Speech, string Condition, string Label);

    static WishText GetWishText(int[] request, int card = -1)
    {
        var (speech, condition, label) = ("", "", "");
        Set_requestStr(request, ref speech, ref condition, ref label, card);
        return new(Phrases.Fold(speech, WishColumns), condition, label);
    }

    static Course GetCourse(int[] request) => Course.Get_course_fromObjId(request[GUESTREQUEST_IDX_COURSEOBJID]);
    static CharacterData GetGuest(int[] request) => apdat_.characterData_[request[GUESTREQUEST_IDX_CHARADATAID]];

    // A wish looks the same in the list and on its own page: who wishes, what he says, and what he gives for it.

    /// <param name="x">Where the guest stands, as y.</param>
    static void DrawWisher(Graphics g, int x, int y, CharacterData guest, int step)
    {
        DrawGuestFigure(g, x, y, guest, Character2.SEB_H_WALK, step, 1);
        DrawMood(g, x - 24, y - 40, guest);
        DrawString_colorAndFontSizeLimit(g, guest.Get_name(), x + 1, y + 4, nameColor, 10, Graphics.ANCHOR_CENTER, 50);
    }

    /// <param name="x">Of the balloon, as y.</param>
    /// <param name="w">Room for the text.</param>
    static void DrawWishBalloon(Graphics g, int x, int y, string speech, int w)
    {
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_REQUEST_FUKIDASHI], x, y);
        PushFontSize(g, Language.Japanese() ? 10 : 9);
        TextLayout.Draw(g, speech, x + 14, y + 4, w + 3, 35, AppData.COLOR_BLACK, Language.Japanese() ? 2 : 3, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
        BackFontSize(g);
    }

    /// <summary>The present for a request, or the price of a lesson.</summary>
    static void DrawWishValue(Graphics g, int x, int y, int[] request)
    {
        if (request[GUESTREQUEST_IDX_REQUESTTYPE] == GUESTREQUEST_TYPE_GUEST)
        {
            g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_REWARD_FRAME], x, y);
            var guest = GetGuest(request);
            if (guest.Get_requestBonus_tenantData() is { } tenant)
                Draw_icon(g, x + 8, y + 8, ICON_TENANTINFO, tenant.icon_);
            else
                Draw_icon(g, x + 8, y + 8, ICON_RESEARCHP, guest.Get_requestBonus_researchPointId());
        }
        else if (request[GUESTREQUEST_IDX_REQUESTTYPE] == GUESTREQUEST_TYPE_LESSON)
        {
            DrawString_colorAndFontSizeLimit(g, LT("費用"), x + 16, y + 5, AppData.COLOR_BLACK, 8, Graphics.ANCHOR_CENTER, 32);
            var cost = GetCourse(request).Get_lessonCost();
            apdat_.Draw_researchPoint(g, x + 16, y + 18, UserData.RESEARCHP_SATISFY, cost, GetPriceDigits(UserData.COSTTYPE_RP_SATISFY, cost), Graphics.ANCHOR_CENTER, 0);
        }
    }
}
