/*
 * Serves two form types with the same methods. For TYPE_GUEST_LIST init collects the guests into
 * ary1_ and works out their wishes; for TYPE_GUEST_LIST_COMPE ary1_ has to be set before init, and
 * the page of wishes is never reached. Update moves select_ and page_, and drawing chooses the
 * heading and the columns by page_. Confirming opens the selected guest from the full list but
 * merely closes the list of entrants.
 */
namespace form;

// All kinds of guests that the resort has met, on three pages: how happy and how skilled they are, how they play, what they wish
// for. Those who arrive for a competition are shown on the first two.
partial class SubForm
{
    public const int TYPE_GUEST_LIST = 68;
    public const int TYPE_GUEST_LIST_COMPE = 69;

    bool IsEntrantsList => type_ == TYPE_GUEST_LIST_COMPE;

    /// <summary>What each listed guest wishes for.</summary>
    string[] guestWishes_;

    void Init_type_guest_list()
    {
        if (!IsEntrantsList)
        {
            ary1_ = ListKnownGuests();
            // Runs parallel to ary1_, index by index, and is worked out just this once. The list
            // must therefore not be reordered or resized while the screen is open. For entrants
            // the array is not built.
            guestWishes_ = new string[ary1_.Size()];
            for (var i = 0; i < guestWishes_.Length; i++)
                guestWishes_[i] = GetWish((CharacterData)ary1_.Get(i));
        }
        // With no rows there is nothing for select_ to point at, so the screen closes at once.
        // Null can only come from the entrants' side, where the list is handed in.
        if (ary1_ == null || ary1_.IsEmpty())
            Pop();
    }

    /// <summary>
    /// Makes a new Vector at each call, in the order of characterData_, but with the same guest
    /// objects, so a change to an entry changes the guest himself. The lesson's list of guests is
    /// built here too.
    /// </summary>
    static Vector ListKnownGuests()
    {
        var guests = new Vector();
        foreach (var guest in apdat_.characterData_)
        {
            if (guest.state_ != CharacterData.STATE_UNFINDED)
                guests.Add(guest);
        }
        return guests;
    }

    /// <summary>The request that is open or was met last. A card that it brought belongs to the next one already.</summary>
    static string GetWish(CharacterData guest)
    {
        if (!guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD | CharacterData.GAMEFLAG_REQUEST_FINISH))
            return "？？？？？";
        // After a finished request the card has already moved on by one: a guest who now holds
        // card 2 gets the text of the request made at card 1. For a request that is not finished,
        // the present card is right as it is.
        var card = guest.Get_memberCardId() - (guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_FINISH) ? 1 : 0);
        return GetWishText(MakeGuestRequest(guest, card), card).Label;
    }

    void Update_type_guest_list()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        var pages = IsEntrantsList ? 2 : 3;
        // Wraps both ways, as the added count keeps the sum from going negative: of 3 pages, a
        // step of -1 from page 0 gives (0 + 3 - 1) % 3 = 2.
        page_ = (page_ + pages + GetPageStep()) % pages;
        if (IsConfirmed())
        {
            if (IsEntrantsList)
                Pop();
            else
                Push(new SubForm(TYPE_GUEST_INFO) { charaData_ = (CharacterData)ary1_.Get(select_) });
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // The marks for new guests last as long as the list is open and go only when the
            // player leaves with this label. Opening a guest and coming back keeps them.
            if (!IsEntrantsList)
                ForgetNewGuests();
            Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_GROUP))
            Push(new SubForm(TYPE_GROUP_LIST));
    }

    /// <summary>
    /// Needs ary1_ to hold guests and nothing else, since the loop casts each entry. The lesson's
    /// list of guests calls it as well when the player goes back.
    /// </summary>
    void ForgetNewGuests()
    {
        foreach (CharacterData guest in ary1_)
            guest.new_ = false;
    }

    void Draw_type_guest_list(Graphics g)
    {
        // The page counts written into the two titles have to agree with the 2 and 3 in the update
        // method. page_ starts at 0, hence the + 1.
        DrawTurningWindow(g, 240, 189, LT(IsEntrantsList ? "コンペ参加者 <0>/2" : "お客一覧 <0>/3", page_ + 1));
        apdat_.Draw_box(g, 5, 60, 235, 187, 0);
        DrawGuestListHead(g);
        // One size for the whole list and not for each row, so that rows look alike however far it
        // is scrolled. The page of skills draws only numbers and does not use it.
        var size = page_ == 2 ? GetWishFontSize(g) : GetListFontSize<CharacterData>(g, ary1_, static guest => (guest.Get_name(), 117));
        foreach (var (i, guest, y) in Rows<CharacterData>(GuestListTop))
        {
            DrawListRow(g, i, 7, y, 215, 18, 5);
            DrawListFace(g, 11, y + 1, guest, guest.new_);
            switch (page_)
            {
                case 0:
                    DrawGuestMood(g, y, size, guest);
                    break;
                case 1:
                    // Right edges of the three numbers are 80, 140 and 200.
                    for (var skill = 0; skill < CharacterData.GOLFPARAM_MAX; skill++)
                        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, guest.Get_golfParam(skill), 80 + 60 * skill, y + 4, 0, Graphics.ANCHOR_RIGHT);
                    break;
                case 2:
                    DrawWish(g, y, size, guest, guestWishes_[i]);
                    break;
            }
        }
        Draw_scrollBar(g, 224, 62, 123, ary1_.Size() - 1, BASE_LISTNUM);
        DrawGuestListFoot(g);
    }

    void DrawGuestListHead(Graphics g)
    {
        switch (page_)
        {
            case 0:
                DrawMoodHead(g, 45);
                break;
            case 1:
                for (var skill = 0; skill < CharacterData.GOLFPARAM_MAX; skill++)
                {
                    Draw_icon(g, 32 + 70 * skill, 43, ICON_CHARA_GOLF_PARAM, skill);
                    DrawString_colorAndFontSizeLimit(g, LT(CharacterData.GOLFPARAM_NAME[skill]), 49 + 70 * skill, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 40);
                }
                break;
            case 2:
                DrawString_colorAndFontSizeLimit(g, LT("お客さんからの要望"), 120, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 150);
                break;
        }
    }

    static void DrawMoodHead(Graphics g, int y)
    {
        DrawString_colorAndFontSizeLimit(g, LT("満足"), 145, y, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 36);
        DrawString_colorAndFontSizeLimit(g, LT("うでまえ"), 200, y, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 50);
    }

    void DrawGuestListFoot(Graphics g)
    {
        var (x, y, color) = (120, 192, AppData.COLOR_BLACK);
        // The tab parts the two values for <0> and <1>, the colour tag and the count.
        if (IsEntrantsList)
            DrawString2_colorAndFontSize(g, guestCountText_ ??= LT("<0><1></co>名の参加者が集まりました!", $"{AppData.COLOR_TAG_BLUE}\t{ary1_.Size()}"), x, y, color, 12, Graphics.ANCHOR_CENTER);
        else
            DrawString_colorAndFontSizeLimit(g, LT("お客を選んでください"), x, y, color, 12, Graphics.ANCHOR_CENTER, 180);
    }

    /// <summary>
    /// Built at the first drawing and then kept, so the number in it does not follow later changes
    /// to ary1_.
    /// </summary>
    string guestCountText_;

    static void DrawGuestMood(Graphics g, int y, int size, CharacterData guest)
    {
        DrawListText(g, guest.Get_name(), 32, y + 3, AppData.COLOR_BLACK, size);
        DrawMood(g, 147, y + 1, guest);
        var skill = GetSkillSum(guest);
        // A sum of four digits starts two pixels further left: 999 is drawn at 189, 1000 at 187.
        Character2.Draw_golfRankValue2(g, skill > 999 ? 187 : 189, y + 1, skill, Graphics.ANCHOR_LEFT, Character2.MENTALICON_DRAWTYPE_ONLYICON);
    }

    static int GetSkillSum(CharacterData guest) => guest.Get_golfParam(0) + guest.Get_golfParam(1) + guest.Get_golfParam(2);

    int GetWishFontSize(Graphics g)
    {
        var size = 10;
        // The longest wish sets the size for all, between 10 and 7. Where the wish is met the text
        // may take only 146 pixels, because it starts at 30 and the picture at 177; otherwise it
        // has 188.
        for (var i = 0; i < guestWishes_.Length; i++)
            size = Math.Min(size, Get_strFitLen_fontSize(g, guestWishes_[i], 10, IsWishMet((CharacterData)ary1_.Get(i)) ? 146 : 188, 7));
        return size;
    }

    /// <summary>
    /// Decides both whether the picture is drawn and how much width the text gets. If the two used
    /// different tests, a long wish could run under the picture.
    /// </summary>
    static bool IsWishMet(CharacterData guest) => guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_FINISH) || guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_CLEAR);

    static void DrawWish(Graphics g, int y, int size, CharacterData guest, string wish)
    {
        DrawListText(g, wish, 30, y + 3, AppData.COLOR_BLACK, size);
        if (IsWishMet(guest))
            g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_REQUEST_CLEAR], 177, y - 3);
    }
}
