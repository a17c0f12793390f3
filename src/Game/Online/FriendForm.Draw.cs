/*
 * Paints the page that type_ names and lays its touch areas in the same pass. Draw steps aside for
 * another FriendForm on top and for a running worker; otherwise it moves the origin to the page's
 * square and DrawPage picks the routine. Entries, rows and buttons carry the index that select_
 * holds, with select2_ for the list's buttons, and the key handling acts on those fields, so an
 * index changed here must change there too. DrawRandomFriend stands apart: it needs no open page
 * and paints in the caller's coordinates.
 */
namespace system.form;

// Everything stands in a square of 240 units in the middle of the view.
partial class FriendForm
{
    /// <summary>
    /// Middle halves the 240-unit square. Five rows of 28 units fill 140, from 36 to 176, and so
    /// end above the list's buttons at 187.
    /// </summary>
    const int Middle = 120, RowHeight = 28;

    static readonly int paleColor = Graphics.GetColorOfRGB(207, 245, 255), quietColor = Graphics.GetColorOfRGB(150, 140, 125), hintColor = Graphics.GetColorOfRGB(166, 167, 179);
    static readonly int firstColor = Graphics.GetColorOfRGB(164, 168, 178);
    static readonly int entryLineColor = Graphics.GetColorOfRGB(184, 184, 184);

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        // A window that looks out from behind another one reads badly.
        if (formMan_.GetTopForm() is FriendForm top && top != this)
            return;
        // While th_ is set, nothing of the page is painted and none of its touch areas is laid.
        // The thread clears the field when it ends, also after a failure.
        if (th_ != null)
        {
            ConnectForm.DrawConnect(g);
            return;
        }
        g.SetOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2);
        try
        {
            DrawPage(g);
        }
        finally
        {
            // Also after an exception, or whatever is drawn next would be shifted.
            g.SetOrigin(0, 0);
        }
    }

    void DrawPage(Graphics g)
    {
        switch (type_)
        {
            case TYPE_INPUT_NAME or TYPE_RENAME:
                DrawNameEntry(g);
                break;
            case TYPE_FRIEND_LIST:
                DrawList(g);
                break;
            case TYPE_SEARCH:
                DrawSearch(g);
                break;
            case TYPE_APPLY:
                DrawQuestion(g, "フレンド申請", "<0>さんに<br>フレンドを申請しますか?", "申請する", "やめる");
                break;
            case TYPE_APPLY_CONFIRM:
                DrawQuestion(g, "フレンド申請", "<0>さんに申請しました。<br>許可されるまでお待ちください", "友達に知らせよう", "閉じる");
                break;
            case TYPE_APPROVE:
                DrawQuestion(g, "フレンドの承認", "<0>さんから<br>申請があります。", "承認する", "拒否する");
                break;
            // UpdatePage ignores the keys until frame_ reaches PLAY_BONUS_END_FRAME, so the button
            // appears only once it works.
            case TYPE_APPROVE2 when frame_ < PLAY_BONUS_END_FRAME:
                DrawQuestion(g, "フレンドの承認", "<0>さんと<br>フレンドになりました!");
                break;
            case TYPE_APPROVE2:
                DrawQuestion(g, "フレンドの承認", "<0>さんと<br>フレンドになりました!", "了解");
                break;
            // One page type both refuses an applicant and drops a friend; state_ tells which.
            // Without a friend_ this case holds too, and the window then has no question text.
            case TYPE_REFUSE when friend_?.state_ != Friend.STATE_FRIEND:
                DrawQuestion(g, "フレンドの承認", "<0>さんの申請を<br>拒否しますか?", "はい", "いいえ");
                break;
            case TYPE_REFUSE:
                DrawQuestion(g, "フレンド", "<0>さんを<br>フレンドから外しますか?", "はい", "いいえ");
                break;
            case TYPE_REFUSE2:
                DrawQuestion(g, "フレンド", "本当に<0>さんを<br>フレンドから外しますか?", "はい", "いいえ");
                break;
            case TYPE_ERROR_MSG:
                DrawWindow(g, "メッセージ");
                textLay_?.Draw(g, 35, 66);
                TextLayout.Draw(g, text_, 35, 116, 170, 30, quietColor, 3, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
                DrawCommand(g, 0, "了解", Middle - 40, 157, 80);
                break;
            case TYPE_ABOUT_FRIEND:
                apdat_.Draw_window(g, 212, 196, 1, VantoText.LT("フレンド"), 0);
                apdat_.Draw_box(g, 20, 42, 220, 168, 0);
                // Init lays out this text, so the page must be initialized before it is drawn. An
                // error page gets its layout from MakeErrorMsgForm instead.
                textLay_.Draw(g, 30, 49);
                DrawCommand(g, 0, "閉じる", Middle - 40, 175, 80);
                break;
            case TYPE_PLAY_BONUS1 or TYPE_NEW_FRIEND_BONUS1:
                DrawOffer(g);
                break;
            case TYPE_PLAY_BONUS2 or TYPE_NEW_FRIEND_BONUS2:
                DrawReceipt(g);
                break;
        }
    }

    static void DrawWindow(Graphics g, string title)
    {
        apdat_.Draw_window(g, 204, 160, 1, VantoText.LT(title), 0);
        apdat_.Draw_box(g, 24, 58, 216, 151, 0);
    }

    /// <summary>A button that a touch presses. The finger shows where the keys are.</summary>
    void DrawCommand(Graphics g, int index, string label, int x, int y, int width)
    {
        // On the list page the buttons follow the rows: indices 5 and 6 mean select_ 5 with
        // select2_ 0 or 1, and SetTouchValue splits a touched index the same way. Elsewhere the
        // index is compared with select_ itself.
        var isSelected = type_ == TYPE_FRIEND_LIST ? select_ == FRIEND_LIST_MAX && select2_ == index - FRIEND_LIST_MAX : select_ == index;
        systemButton_.Draw(g, x, y, GetTouchCommand_select(GameView.VALUE_SELECT + index, 0, 0, 0, 0, -1),
            MakeLabelButton(SYSTEMBUTTON_BASE_BUTTON, VantoText.LT(label), width, AppData.RESGOLFCOM_IMG_BUTTON01, isSelected));
    }

    /// <summary>
    /// Shows the text as given. Callers translate it first, because names and ids come through here
    /// as well.
    /// </summary>
    static void DrawText(Graphics g, string text, int y, int color, int width = 200) =>
        SubForm.DrawString_colorAndFontSizeLimit(g, text, Middle, y, color, 12, Graphics.ANCHOR_CENTER, width);

    /// <summary>
    /// 135 minutes give 2 and 15. The tab parts the values for the two places in the text.
    /// </summary>
    static string GetPlayTime(Friend friend) => VantoText.LT("<0>時間<1>分", $"{friend.minute_ / 60}\t{friend.minute_ % 60}");

    /// <summary>The player at the left, and whom he has to do with at the right.</summary>
    void DrawQuestion(Graphics g, string title, string text, params ReadOnlySpan<string> answers)
    {
        DrawWindow(g, title);
        if (resFriend_ is { seb: var pictures })
        {
            pictures[AppData.RESFRIEND_SEB_STUDENT].Draw(g, 32, 146, 2, -1);
            pictures[AppData.RESFRIEND_SEB_STUDENT].Draw(g, 191, 146, 1, -1);
        }
        if (friend_ != null)
        {
            TextLayout.Draw(g, VantoText.LT(text, friend_.name_), 30, 64, 180, 40, AppData.COLOR_BLACK, 4, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            DrawText(g, VantoText.LT("プレイ時間"), 112, quietColor, 130);
            DrawText(g, GetPlayTime(friend_), 128, AppData.COLOR_BLACK, 130);
        }
        const int Width = 92, Gap = 4;
        // Centres the row: n buttons take n * 96 - 4 units, since no gap follows the last. Two
        // take 188 and start at 26 and 122; one takes 92 and starts at 74. Without answers the
        // loop draws none.
        var x = Middle - (answers.Length * (Width + Gap) - Gap) / 2;
        for (var i = 0; i < answers.Length; i++)
            DrawCommand(g, i, answers[i], x + i * (Width + Gap), 157, Width);
    }

    static void DrawPanel(Graphics g)
    {
        BillingForm.FillRect2(g, 12, 60, 216, 128, Graphics.GetColorOfRGB(149, 149, 171), Graphics.GetColorOfRGB(204, 206, 241));
        BillingForm.DrawGradation(g, 14, 62, 0, 0, 212, 124, 1, 125, 255, 107, 220, 255);
    }

    /// <summary>A box to write in, which opens the text entry.</summary>
    void DrawEntry(Graphics g, int y, string hint)
    {
        BillingForm.FillRect2(g, 36, y, 171, 24, entryLineColor, AppData.COLOR_WHITE);
        // The hint is only painted: text_ stays empty, and the checks on it still see that nothing
        // was typed.
        DrawText(g, text_ == "" ? VantoText.LT(hint) : text_, y + 6, text_ == "" ? hintColor : AppData.COLOR_BLACK, 160);
        // The key handling opens the text entry for select_ 0, so this touch must carry index 0
        // and the page's button index 1.
        GameView.AddTouch(g, GameView.ID_DLGSEL, 36, y, 171, 24, GameView.VALUE_SELECT, TouchOption.Create().Margin(5, 5, 5, 5));
        if (select_ == 0 && Is_topForm())
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_L].Draw(g, 207, y + 12);
    }

    void DrawNameEntry(Graphics g)
    {
        DrawPanel(g);
        if (type_ == TYPE_INPUT_NAME)
            DrawText(g, VantoText.LT("ゲームの前に"), 69, firstColor);
        DrawText(g, VantoText.LT(type_ == TYPE_INPUT_NAME ? "あなたのﾆｯｸﾈｰﾑを入力してね" : "新しいﾆｯｸﾈｰﾑを入力してね"), 87, paleColor);
        DrawEntry(g, 107, "ここをタッチ");
        DrawText(g, VantoText.LT("※あとで変更できます※"), 137, paleColor);
        DrawCommand(g, 1, "OK", Middle - 40, 153, 80);
    }

    void DrawSearch(Graphics g)
    {
        DrawPanel(g);
        DrawText(g, VantoText.LT("あなたのIDはこちら(ﾀｯﾁしてね)"), 69, paleColor);
        BillingForm.FillRect2(g, 36, 85, 171, 24, Graphics.GetColorOfRGB(106, 106, 106), Graphics.GetColorOfRGB(152, 152, 152));
        // An id that is no number leaves the box empty instead of failing the whole page.
        DrawText(g, long.TryParse(friendData_.GetFriendID(), out var id) ? Comma(id) : "", 91, AppData.COLOR_WHITE);
        // Goes to select2_ through SetTouchValue and leaves select_ alone. UpdateSearch takes a
        // select2_ other than 0 as the wish to send the id.
        GameView.AddTouch(g, GameView.ID_DLGSEL, 36, 85, 171, 24, OwnIdTouch | 1, TouchOption.Create());
        DrawText(g, VantoText.LT("検索はこちら"), 115, paleColor);
        DrawEntry(g, 131, "ここに入力");
        DrawCommand(g, 1, "検索", Middle - 40, 157, 80);
    }

    void DrawList(Graphics g)
    {
        apdat_.Draw_window(g, 216, 214, 1, VantoText.LT("フレンド"), 0);
        apdat_.Draw_box(g, 17, 34, 223, 179, 0);
        // The second condition ends a short last page at the last place. ChooseInList finds its
        // person through GetInRow too, so the row that is shown is the one that opens.
        for (var i = 0; i < FRIEND_LIST_MAX && i + FRIEND_LIST_MAX * page_ < FriendData.FRIEND_MAX; i++)
            DrawRow(g, GetInRow(i + FRIEND_LIST_MAX * page_), i, 36 + RowHeight * i);
        DrawCommand(g, FRIEND_LIST_MAX, "ﾌﾚﾝﾄﾞ説明", 21, 187, 97);
        DrawCommand(g, FRIEND_LIST_MAX + 1, "IDを教える", 122, 187, 97);
    }

    /// <summary>
    /// A null friend is a free place, which leads to the search. The index counts within the page,
    /// from 0 to 4, as select_ does.
    /// </summary>
    void DrawRow(Graphics g, Friend friend, int index, int y)
    {
        const int X = 19, Width = 202;
        GameView.AddTouch(g, GameView.ID_DLGSEL, X, y, Width, RowHeight, GameView.VALUE_SELECT + index, TouchOption.Create(TouchOption.FLAG_MARKER));
        // Comes before the text, which would otherwise be painted over.
        if (index == select_)
            BillingForm.FillRect(g, X, y, Width, RowHeight - 1, AppData.COLOR_SELECTRECT);
        if (friend == null)
            DrawText(g, VantoText.LT("フレンドを探す"), y + 8, quietColor);
        else if (friend.state_ != Friend.STATE_FRIEND)
            DrawText(g, VantoText.LT("<0>さんから申請があります。", friend.name_), y + 8, Graphics.GetColorOfRGB(196, 84, 32), Width - 20);
        else
        {
            SubForm.DrawString_colorAndFontSizeLimit(g, friend.name_, X + 10, y + 8, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 100);
            SubForm.DrawString_colorAndFontSizeLimit(g, GetPlayTime(friend), X + Width - 8, y + 8, quietColor, 12, Graphics.ANCHOR_RIGHT, 80);
        }
        if (index == select_)
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Draw(g, X - 2, y + RowHeight / 2);
    }

    /// <summary>The card of somebody whom the service suggests.</summary>
    /// <returns>Where it lies; null for nobody.</returns>
    public static int[] DrawRandomFriend(Graphics g, int center, int top)
    {
        // No FriendForm need have been initialized yet, so the pictures are loaded here; a pack
        // already loaded is kept.
        LoadResource();
        if (resFriend_ is not { seb: var pictures } || FriendData.GetInstance()?.GetRandomFriend() is not { } friend)
            return null;
        g.PushRenderMode(Graphics.OP_ADD, 200, 55);
        BillingForm.DrawGradation(g, center - 74, top + 1, 0, 0, 148, 51, 99, 84, 149, 159, 128, 186);
        g.PopRenderMode();
        BillingForm.DrawRect(g, center - 75, top, 148, 51, Graphics.GetColorOfRGB(92, 50, 104));
        void Line(string text, int y, int color) => SubForm.DrawString_colorAndFontSizeLimit(g, text, center, top + y, color, 12, Graphics.ANCHOR_CENTER, 104);
        Line(VantoText.LT("<0>さん", friend.name_), 4, AppData.COLOR_WHITE);
        Line(GetPlayTime(friend), 20, AppData.COLOR_WHITE);
        Line(VantoText.LT("申請してみる"), 37, Graphics.GetColorOfRGB(255, 246, 222));
        pictures[AppData.RESFRIEND_SEB_STUDENT].Draw(g, center - 71, top + 50, 2, -1);
        pictures[AppData.RESFRIEND_SEB_STUDENT].Draw(g, center + 54, top + 50, 1, -1);
        pictures[AppData.RESFRIEND_SEB_TRIAL].Draw(g, center - 33, top - 11);
        // Left, top, width and height: center 120 and top 10 give 45, 10, 150, 53.
        return [center - 75, top, 150, 53];
    }
}
