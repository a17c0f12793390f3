/*
 * Lets the player accept or put off the tickets that friends have earned, and pays them with a
 * receipt. UpdateOffer counts frame_, which times the whole of DrawOffer, and heeds keys once the
 * animation has ended. Accepting opens one receipt for the minutes played or, after some talk, one
 * for each new friend. UpdateReceipt credits the tickets when the player closes the receipt. By
 * then TakePlayBonus has already cleared the minutes, whereas a new friend stays in newFriendList_
 * until his receipt is closed.
 */
namespace system.form;

// A bonus is first offered on a band across the view, and then handed over.
partial class FriendForm
{
    /// <summary>
    /// The title starts when the band has its full size, and the panel when the title has ended its
    /// slide of 8 frames.
    /// </summary>
    const int TitleFrame = 8, PanelFrame = 16;

    void UpdateOffer(bool isConfirmed, bool isBack)
    {
        if (++frame_ < PLAY_BONUS_END_FRAME)
            return;
        Toggle(canvas_.CheckKeyRepeat, Canvas.KEY_LEFT, Canvas.KEY_RIGHT);
        if (isConfirmed && select_ == 0)
        {
            // Taking the bonus sets the saved minutes to 0, so the receipt can't work out the
            // value again and must carry it in value1_.
            if (type_ == TYPE_PLAY_BONUS1)
                Push(new FriendForm(TYPE_PLAY_BONUS2) { value1_ = friendData_.TakePlayBonus() });
            else
                WelcomeFriends();
        }
        else if (!isConfirmed && !isBack)
            return;
        else if (type_ == TYPE_PLAY_BONUS1)
            friendData_.alreadyCheckPlayTimeBonus_ = true;
        else
            friendData_.alreadyCheckNewFriendBonus_ = true;
        // Reached by accepting and by putting off. Putting off sets a flag that keeps
        // UpdatePlayTime from offering again until ForgetBonusChecks, but the minutes and the new
        // friends are kept.
        Pop();
    }

    void WelcomeFriends()
    {
        foreach (var text in (string[])["おめでとうございます!<br>新しい<co=60,100,200>フレンド</co>が登録されボーナスが入りました!",
            "一緒にプレイしていれば今後もボーナスが入っていきますよ!",
            "ちなみに<co=255,0,0>アプリは削除しないで</co>下さいね。削除するとフレンドが全部消えて戻せなくなってしまいます。"])
            Push(SubForm.MakeTalkForm2(VantoText.LT(text), "", 0, -1, 0));
        // Each receipt needs the very object from the list: GrantNewFriendBonus removes it by
        // reference, and pays nothing if it is no longer there.
        foreach (var friend in friendData_.newFriendList_)
            Push(new FriendForm(TYPE_NEW_FRIEND_BONUS2) { friend_ = friend, value1_ = FriendData.PLAY_NEW_FRIEND_BONUS });
    }

    void UpdateReceipt(bool isConfirmed, bool isBack)
    {
        if (++frame_ < PLAY_BONUS2_END_FRAME)
        {
            // The first press just skips the animation. The return below keeps it from closing the
            // receipt as well, so the player sees what he gets.
            if (isConfirmed)
                frame_ = PLAY_BONUS2_END_FRAME;
            return;
        }
        if (!isConfirmed && !isBack)
            return;
        // Confirming and going back both pay, as the bonus was accepted before. A save that fails
        // is logged and doesn't keep the receipt open.
        if (type_ == TYPE_PLAY_BONUS2)
            friendData_.GrantPlayBonus(value1_);
        else
            friendData_.GrantNewFriendBonus(friend_);
        Pop();
    }

    /// <summary>The game behind steps back. The window may end in the midst of a pixel.</summary>
    void DarkenGame(Graphics g)
    {
        // Without a save or in low quality the origin stays as it was, otherwise it ends at 0, 0.
        // Callers therefore set their own after this call.
        if (apdat_.save_ == null || !apdat_.Is_qualityDraw())
            return;
        g.SetOrigin(0, 0);
        g.PushRenderMode(Graphics.OP_ADD, 48, 207);
        BillingForm.FillRect(g, 0, 0, view_.GetGameWidth() + 1, view_.GetGameHeight() + 1, AppData.COLOR_BLACK);
        g.PopRenderMode();
    }

    /// <summary>
    /// Draws from the edges inwards: 5 rows of c1, one of c2, and c3 between. A height of 13 leaves
    /// a single row for c3, the full 66 leaves 54; each check keeps out a strip that has no room.
    /// </summary>
    static void DrawBonusObi(Graphics g, int x, int y, int width, int height, int c1, int c2, int c3)
    {
        if (height <= 5)
            return;
        BillingForm.FillRect(g, x, y, width, 5, c1);
        BillingForm.FillRect(g, x, y + height - 5, width, 5, c1);
        if (height > 6)
        {
            BillingForm.FillRect(g, x, y + 5, width, 1, c2);
            BillingForm.FillRect(g, x, y + height - 6, width, 1, c2);
        }
        if (height > 12)
            BillingForm.FillRect(g, x, y + 6, width, height - 12, c3);
    }

    void DrawOffer(Graphics g)
    {
        DarkenGame(g);
        var (width, m) = (view_.GetGameWidth(), view_.GetGameHeight() / 2);
        g.SetOrigin(0, 0);
        // Height and width grow together. In a view 240 wide, frame 5 gives 65 by 225, and frame 6
        // reaches the limits of 66 and 241.
        var bandHeight = Math.Min(13 * frame_, 66);
        g.PushRenderMode(Graphics.OP_ADD, 192, 63);
        DrawBonusObi(g, 0, m - bandHeight / 2, Math.Min(width + 1, frame_ * ((width - 60) / 4)), bandHeight,
            Graphics.GetColorOfRGB(241, 178, 50), Graphics.GetColorOfRGB(234, 215, 12), Graphics.GetColorOfRGB(246, 222, 12));
        g.PopRenderMode();
        if (frame_ >= TitleFrame)
            DrawOfferTitle(g, SlideIn(153, TitleFrame), m - 39);
        if (frame_ >= PanelFrame)
            DrawOfferPanel(g, SlideIn(204, PanelFrame), m - 16);
        // The same limit as in UpdateOffer, so the buttons appear just when keys begin to count.
        // Their numbers 0 and 1 are the values of select_.
        if (frame_ < PLAY_BONUS_END_FRAME)
            return;
        DrawCommand(g, 0, "受け取る", width / 2 - 96, m + 44, 94);
        DrawCommand(g, 1, "あとで", width / 2 + 2, m + 44, 94);
    }

    /// <returns>The left edge, which comes from outside the view.</returns>
    int SlideIn(int width, int begin) =>
        Graph.Easing(-width, (view_.GetGameWidth() - width) / 2, 8, Math.Min(frame_ - begin, 8), 80);

    void DrawOfferTitle(Graphics g, int x, int y)
    {
        BillingForm.FillRect3(g, x, y, 153, 19, Graphics.GetColorOfRGB(255, 210, 25), Graphics.GetColorOfRGB(255, 224, 72), Graphics.GetColorOfRGB(255, 250, 226));
        var title = type_ == TYPE_PLAY_BONUS1 ? VantoText.LT("ﾌﾚﾝﾄﾞﾎﾞｰﾅｽ(<0>分毎)", FriendData.PLAY_BONUS_INTERVAL_MINUTE) : VantoText.LT("ﾌﾚﾝﾄﾞﾎﾞｰﾅｽ");
        SubForm.DrawString_colorAndFontSizeLimit(g, title, x + 76, y + 3, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 143);
    }

    void DrawOfferPanel(Graphics g, int x, int y)
    {
        const int Width = 204, Height = 54;
        BillingForm.FillRect2(g, x, y, Width, Height, Graphics.GetColorOfRGB(7, 56, 158), Graphics.GetColorOfRGB(206, 217, 152));
        BillingForm.DrawGradation(g, x + 2, y + 2, 0, 0, Width - 4, Height - 4, 114, 142, 176, 80, 86, 155);
        var (minutes, friends) = (friendData_.friSave_.ints[FriendData.FRISAVEI_MINUTE_DIFF], friendData_.newFriendList_.Count);
        var isPlayBonus = type_ == TYPE_PLAY_BONUS1;
        // The tab separates the values for the two places in the text: 95 minutes become 1 hour
        // and 35 minutes.
        var text = isPlayBonus
            ? VantoText.LT("ﾌﾚﾝﾄﾞから <co=254,233,1><0></co>時間<co=254,233,1><1></co>分 取得", $"{minutes / 60}\t{minutes % 60}")
            : VantoText.LT("フレンドが<co=254,233,1><0>人</co>増えました!", friends);
        TextLayout.Draw(g, text, x + 4, y + 5, Width - 8, 14, AppData.COLOR_WHITE, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_TOP, false);
        if (resFriend_ is not { seb: var pictures })
            return;
        var isThere = frame_ >= PLAY_BONUS_END_FRAME;
        var step = frame_ / 4 % 4;
        pictures[isThere ? AppData.RESFRIEND_SEB_CLAP_ASSIST01R : AppData.RESFRIEND_SEB_TALK_ASSIST01R].Draw(g, x + 16, y + Height - 2, step, -1);
        pictures[isThere ? AppData.RESFRIEND_SEB_CLAP_ASSIST00D : AppData.RESFRIEND_SEB_TALK_ASSIST00D].Draw(g, x + 188, y + Height - 2, step, -1);
        // Reads the bonus without taking it, since this runs with each drawing. 95 minutes show 2
        // tickets; from 800 on it stays at 20, and the note for the maximum appears.
        var tickets = isPlayBonus ? friendData_.GetPlayBonus() : FriendData.PLAY_NEW_FRIEND_BONUS * friends;
        pictures[AppData.RESFRIEND_SEB_TICKET].Draw(g, x + 52, y + 20);
        DrawNumImage(g, AppData.RESFRIEND_SEB_NUM_TICKET, tickets, x + 87, y + 30, 0, Graphics.ANCHOR_CENTER);
        pictures[AppData.RESFRIEND_SEB_GET].Draw(g, x + 104, y + 28);
        if (isPlayBonus && tickets == FriendData.PLAY_BONUS_MAX)
            SubForm.DrawString_colorAndFontSizeLimit(g, VantoText.LT("(最大)"), x + 140, y + 29, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_LEFT, 34);
    }

    /// <summary>A number in digits of a sprite set.</summary>
    static void DrawNumImage(Graphics g, int seb, int value, int x, int y, int padding, int anchor)
    {
        // Needs resFriend_ to be loaded, which the caller has checked, and a value of at least 0,
        // since a minus sign has no picture. All digits take the width of picture 0.
        var digits = resFriend_.seb[seb];
        var width = digits.GetBRect(0).Width + padding;
        var text = $"{value}";
        // The last digit has no padding behind it, so one is taken off before halving: two digits
        // of 10 with a padding of 2 are 22 wide and begin 11 left of x.
        if (anchor == Graphics.ANCHOR_CENTER)
            x -= (text.Length * width - padding) / 2;
        foreach (var digit in text)
        {
            digits.Draw(g, x, y, digit - '0', -1);
            x += width;
        }
    }

    void DrawReceipt(Graphics g)
    {
        const int Ground = 146;
        DarkenGame(g);
        g.SetOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2);
        DrawWindow(g, "ﾌﾚﾝﾄﾞﾎﾞｰﾅｽ");
        if (resFriend_ is { seb: var pictures })
        {
            var step = frame_ / 4 % 4;
            pictures[AppData.RESFRIEND_SEB_JUMP_ASSIST00].Draw(g, 52, Ground, step, -1);
            // Half a cycle of four pictures behind the other assistant, so the two don't jump in
            // step.
            pictures[AppData.RESFRIEND_SEB_JUMP_ASSIST01].Draw(g, 188, Ground, (step + 2) % 4, -1);
            pictures[AppData.RESFRIEND_SEB_FOUNDATION].Draw(g, Middle - 24, Ground - 16);
            pictures[AppData.RESFRIEND_SEB_TICKET].Draw(g, Middle - 10, Ground - 46 + frame_ / 10 % 2);
            pictures[AppData.RESFRIEND_SEB_EFFECT00].Draw(g, Middle + 16, Ground - 40, step, -1);
        }
        if (friend_ != null)
            DrawText(g, VantoText.LT("<0>さん", friend_.name_), 64, AppData.COLOR_BLACK, 180);
        // Without a friend, as for the minutes played, there is no line with a name and this one
        // moves up to 72.
        DrawText(g, VantoText.LT("ﾁｹｯﾄを<0>枚受け取りました!", value1_), friend_ == null ? 72 : 80, AppData.COLOR_BLACK, 180);
        if (frame_ >= PLAY_BONUS2_END_FRAME)
            DrawCommand(g, 0, "了解", Middle - 40, 157, 80);
    }
}
