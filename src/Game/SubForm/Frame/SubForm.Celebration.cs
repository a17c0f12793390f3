namespace form;

// What happy events have in common: people on a stage under confetti, and below them a text that appears from the top. It comes on
// pages; a tap before all of it is there only shows the rest.
partial class SubForm
{
    /// <summary>Updates at which a text begins to appear, is complete, and asks to go on.</summary>
    static readonly int[] EVENTMSG_ANIME = [5, 45, 55];
    static int textDone => EVENTMSG_ANIME[1];
    static int textAsks => EVENTMSG_ANIME[2];

    /// <summary>The sound that opens the event has been played.</summary>
    ref int IsJinglePlayed => ref workI_[0];

    void OpenWithJingle(int jingle)
    {
        if (page_ != 0 || frame_ <= 1 || IsJinglePlayed != 0)
            return;
        apdat_.PlayJingle(jingle);
        IsJinglePlayed = 1;
    }

    /// <param name="time">Updates that the text takes.</param>
    /// <returns>The player has read the page and goes on.</returns>
    bool IsPageRead(int time)
    {
        if (!IsConfirmed())
            return false;
        if (frame_ >= time)
            return true;
        frame_ = time;
        return false;
    }

    /// <summary>An event of two pages that begins with a jingle.</summary>
    /// <returns>The player has read both.</returns>
    bool IsEventRead()
    {
        OpenWithJingle(AppData.RESSOUND_SND_JINGLE01_HAPPY_RE01);
        if (!IsPageRead(textDone))
            return false;
        if (page_ != 0)
            return true;
        TurnEventPage();
        return false;
    }

    void TurnEventPage() => (page_, frame_) = (page_ + 1, 0);

    void DrawStage(Graphics g)
    {
        var stage = apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_PRESENT];
        g.DrawImage(stage, 30, 49);
        Draw_confetti(g, 30, 49, stage.width_, stage.height_, frame_, 0);
    }

    /// <summary>Guests in a row who jump for joy. The more there are, the wider they stand.</summary>
    void DrawJumpingGuests(Graphics g)
    {
        const int Rest = 10, Round = 26;
        var (count, time) = (ary1_.Size(), frame2_ % Round - Rest);
        var left = GameUtil.RateConvert(count, 2, 10, 100, 50, true);
        var right = GameUtil.RateConvert(count, 2, 10, 140, 190, true);
        var lift = time >= 0 ? (int)GameUtil.GetParabolaValue(8, Round - Rest, time, true) : 0;
        for (var i = 0; i < count; i++)
        {
            var x = count == 1 ? 120 : GameUtil.RateConvert(i, 0, count - 1, left, right, true);
            var guest = (CharacterData)ary1_.Get(i);
            Character2.Draw_charaShadow_insert(g, x, 121, false, 0);
            DrawGuestPose(g, x, 121 - lift, guest, time >= 0 ? Character2.SEB_H_CHEER : Character2.SEB_H_WALK, time >= 0 ? 1 : 0, 1);
        }
    }

    /// <summary>A line in the middle of the window, with tags. It gets smaller when it is too long.</summary>
    static void DrawEventLine(Graphics g, string text, int y, int size = 12)
    {
        PushFontSize(g, size);
        TextLayout.Draw(g, text, 20, y, 200, size + 2, AppData.COLOR_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_TOP, false);
        BackFontSize(g);
    }

    /// <summary>From here to <see cref="EndReveal"/> only so much of the text is drawn as has appeared.</summary>
    void BeginReveal(Graphics g, int y, int height) => g.ClipRect(0, y, 240, GameUtil.RateConvert(frame_, EVENTMSG_ANIME[0], textDone, 0, height, true), true);
    static void EndReveal(Graphics g) => g.PopClip();

    /// <summary>Latin letters reach lower.</summary>
    static int RevealHeight => Language.Japanese() ? 48 : 52;

    void DrawNextCursor(Graphics g, int x, int y, int from)
    {
        if (frame_ >= from)
            Draw_btmCursor(g, x, y, frame_ - from);
    }

    // Lines with an amount in them: the amount stands at x, the rest of the line behind it.

    /// <summary>Where a line begins that is centred.</summary>
    /// <param name="amountW">Width of the amount.</param>
    static int GetLineStart(Graphics g, int amountW, string text, int size = 12) => 120 - (amountW + Get_strLen(g, text, size)) / 2;

    static int GetMoneyWidth(long money) => 8 * AppData.GetFig(money) + 10;

    /// <summary>In Chinese the money comes last.</summary>
    static void DrawMoneyLine(Graphics g, long money, string text, int y, int size = 12)
    {
        var (w, isLast) = (GetMoneyWidth(money), Zh() || Zh_CN());
        var x = GetLineStart(g, w, text, size);
        apdat_.Draw_money(g, isLast ? x + Get_strLen(g, text, size) + 2 : x, y + 2, money, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_LEFT, 0);
        DrawString_colorAndFontSize(g, text, isLast ? x : x + w, y, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
    }
}
