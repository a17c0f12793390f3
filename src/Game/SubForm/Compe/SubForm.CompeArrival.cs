/*
 * Shows the arrival on two pages: players walk in and are counted on page 0, and the total stands
 * above two buttons on page 1. Init fills ary1_ with the host in front, Update advances the
 * counters in workI_ and answers presses, and Draw paints from that state. The guest list opens on
 * top and leaves this form in place; the other button sets the arrival flag, stores the record and
 * closes.
 */
namespace form;

// The players of a competition get off their bus, and somebody counts them.
partial class SubForm
{
    public const int TYPE_COMPE_BUSCOME = 86;

    /// <summary>
    /// Places in workI_, reached through the two ref properties below. They need the array of two
    /// that Init makes; other screens of this class put something else in workI_.
    /// </summary>
    const int WORKI_COMPEBUSCOME_VALUE = 0;
    const int WORKI_COMPEBUSCOME_MAXCNT = 1;

    /// <summary>Updates for which the buttons don't work yet, so that a tap for the text before them does not hit one.</summary>
    const int ButtonWait = 10;

    static readonly int counterColor = Graphics.GetColorOfRGB(254, 254, 0);

    /// <summary>Players that were counted.</summary>
    ref int CountedPlayers => ref workI_[WORKI_COMPEBUSCOME_VALUE];

    /// <summary>Updates since all were.</summary>
    ref int TimeSinceCounted => ref workI_[WORKI_COMPEBUSCOME_MAXCNT];

    void Init_type_compe_busCome()
    {
        udat_.Create_compeMember();
        ary1_ = new Vector();
        foreach (var player in udat_.compeCharaDataList_)
            ary1_.Add(player);
        // The host leads them.
        if (compeData_.Get_requestCharaData() is { } host && ary1_.Contains(host))
        {
            ary1_.Remove(host);
            ary1_.Add(0, host);
        }
        workI_ = new int[2];
        var args = $"{AppData.COLOR_TAG_BLUE}\t{compeData_.Get_name()}";
        textAry_ =
        [
            LT("<0><1></co>の参加者が", args), LT("来場しました！", args),
            LT("<0><1></co>名の参加者が集まりました!", $"{AppData.COLOR_TAG_BLUE}\t{ary1_.Size()}"),
        ];
    }

    /// <summary>
    /// A press on page 0 jumps to greetingStarts, then to greetingEnds, then turns the page. The
    /// back key counts as a confirmation, so on page 1 it too follows select_.
    /// </summary>
    void Update_type_compe_busCome()
    {
        if (page_ == 0 && frame_ == 1)
            apdat_.PlayJingle(AppData.RESSOUND_SND_JINGLE01_HAPPY_RE01);
        // One player per update from greetingStarts on. With 12 players the count is full after 12
        // updates, and TimeSinceCounted runs from the 13th. Turning to page 1 does not stop the
        // count.
        if (CountedPlayers >= ary1_.Size())
            TimeSinceCounted++;
        else if (page_ == 1 || frame_ >= greetingStarts)
            CountedPlayers++;
        if (page_ == 1 && GetPageStep() != 0)
            select_ = 1 - select_;
        if (!IsConfirmed() && !apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            return;
        if (page_ == 0)
        {
            if (frame_ >= greetingEnds)
                TurnEventPage();
            else
                frame_ = frame_ < greetingStarts ? greetingStarts : greetingEnds;
        }
        else if (frame_ < ButtonWait)
            frame_ = ButtonWait;
        else if (select_ == 1)
            Push(new SubForm(TYPE_GUEST_LIST_COMPE) { ary1_ = SortRivalsLast(ary1_) });
        else
        {
            compeData_.On_gameFlag(CompeData.GAMEFLAG_BUS_ARRIVE);
            // Written on leaving, because DrawPlayerCounter compares the number of players with
            // the old record while the form is open.
            ref var record = ref udat_.paramI_[UserData.PARAMI_COMPE_BUSNUM_MAX];
            record = Math.Max(record, ary1_.Size());
            Pop();
        }
    }

    /// <summary>
    /// Two passes, guests and then rivals, keep the order within both groups. The new Vector leaves
    /// ary1_ here with the host in front.
    /// </summary>
    static Vector SortRivalsLast(Vector players)
    {
        var sorted = new Vector();
        foreach (var isRival in (bool[])[false, true])
        {
            foreach (CharacterData player in players)
            {
                if (player.Is_rivalData() == isRival)
                    sorted.Add(player);
            }
        }
        return sorted;
    }

    void Draw_type_compe_busCome(Graphics g)
    {
        apdat_.Draw_window(g, 208, 182, 0, LT("コンペ参加者来客"), 0);
        apdat_.Draw_box(g, 21, 133, 219, page_ == 0 ? 205 : 166, 0);
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_COMPE_ARRIVAL], 30, 49);
        DrawArrivingPlayers(g);
        DrawPlayerCounter(g, 32, 52);
        DrawGolfSeb(g, 192, 51, AppData.RESGOLFCOM_SEB_ICON_WEATHER01, udat_.Get_weatherId());
        DrawString_colorAndFontSizeLimit(g, LT(UserData.WEATHER_NAME[udat_.Get_weatherId()]), 190, 55, AppData.COLOR_BLACK, 9, Graphics.ANCHOR_RIGHT, 36);
        if (page_ == 1)
        {
            DrawEventLine(g, textAry_[2], 143);
            DrawTwoButtons(g, LT("了解"), LT("参加者確認"));
            return;
        }
        BeginReveal(g, 144, RevealHeight);
        DrawEventLine(g, textAry_[0], 150);
        DrawEventLine(g, textAry_[1], 172);
        EndReveal(g);
        DrawNextCursor(g, 205, 192, textAsks);
        AddConfirmTouch();
    }

    /// <summary>Buttons under a result.</summary>
    void DrawTwoButtons(Graphics g, string left, string right)
    {
        Draw_systemButton1_select(g, 73, 171, left, 82, 0, select_ == 0);
        Draw_systemButton1_select(g, 167, 171, right, 82, 1, select_ == 1);
    }

    /// <summary>They come in rows. The first row stands in front.</summary>
    void DrawArrivingPlayers(Graphics g)
    {
        g.ClipRect(30, 49, 180, 80, true);
        var step = frame2_ % 6 / 3;
        DrawHostFigure(g, 45, 121, WINDOWCHARAID_SECRETARY, WINDOWCHARA_SEB_APPLAUSE, 1, step);
        DrawHostFigure(g, 66, 121, WINDOWCHARAID_PRESIDENT, WINDOWCHARA_SEB_APPLAUSE, 1, step);
        var count = ary1_.Size();
        // Up to 18 players stand six to a row. More of them widen the rows, so that three are
        // enough: 19 gives 19 / 3 + 1 = 7, in rows of 7, 7 and 5.
        var inRow = count >= 19 ? count / 3 + 1 : 6;
        var offset = page_ == 0 ? GameUtil.RateConvert(frame_, 0, greetingStarts, 100, 0, true) : 0;
        // Backwards, so that the front row is painted over those behind. With six in a row, index
        // 7 ends at x 122 + 14 + 7 = 143, y 113.
        for (var i = count - 1; i >= 0; i--)
        {
            var row = i / inRow;
            DrawGuestFigure(g, 122 + i % inRow * 14 + row % 2 * 7 + offset, 121 - 8 * row, (CharacterData)ary1_.Get(i), Character2.SEB_H_WALK, frame2_ % 16 / 4, 2);
        }
        g.PopClip();
        if (page_ == 1 || frame_ >= greetingStarts)
            apdat_.Draw_fukidashi(g, LT("よろしく！"), 122, 73);
    }

    void DrawPlayerCounter(Graphics g, int x, int y)
    {
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_COMPE_NUM], x, y);
        var (before, after, size) = (LT("参加"), LT("人"), 10);
        // The words shrink together until they take less than 51 of the 80 pixels between them and
        // the number has about 30. Size 7 is the limit, fitting or not.
        while (size > 7 && Get_strLen(g, before, size) + Get_strLen(g, after, size) >= 51)
            size--;
        var line = y + 4 + (10 - size) / 2;
        DrawString_colorAndFontSize(g, before, x + 8, line, counterColor, size, Graphics.ANCHOR_LEFT);
        DrawString_colorAndFontSize(g, after, x + 88, line, counterColor, size, Graphics.ANCHOR_RIGHT);
        // Halfway between the words: at x 32, with words 20 and 10 wide, the gap runs from 60 to
        // 110 and the middle is 85.
        var middle = (x + 8 + Get_strLen(g, before, size) + x + 88 - Get_strLen(g, after, size)) / 2;
        if (page_ == 0 && frame_ < greetingStarts)
            DrawString_colorAndFontSize(g, "??", middle, line, AppData.COLOR_WHITE, 10, Graphics.ANCHOR_CENTER);
        else
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, CountedPlayers, middle, y + 5 - (int)GameUtil.GetParabolaValue(4, 6, TimeSinceCounted, true), 0, Graphics.ANCHOR_CENTER);

        var record = udat_.paramI_[UserData.PARAMI_COMPE_BUSNUM_MAX];
        // No mark while the stored record is 0. Presses in Update move frame_ but not frame2_, so
        // skipping the text does not bring the mark forward.
        if (record > 0 && ary1_.Size() > record && frame2_ >= greetingEnds)
            Draw_strNewRecord(g, x, y + 20, Graphics.ANCHOR_LEFT);
    }
}
