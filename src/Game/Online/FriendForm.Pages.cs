/*
 * Turns keys and touches into steps between pages. Update calls UpdatePage only while no worker
 * runs; it moves select_, select2_ and page_, and on a confirmation opens a page, closes this one
 * or starts a worker that asks the service. The list finds its people through GetInRow, which the
 * drawing shares. An approval page stays open beneath the page it opens, remembers it in next_,
 * and afterwards goes on to the next applicant until none is left.
 */
using vanto.nexa.panel;

namespace system.form;

// What the keys do on each page.
partial class FriendForm
{
    // An id is written with commas: the player may copy it as he sees it.
    const int LongestName = 12, LongestId = 11;

    // Of the row of buttons below the list.
    const int ButtonAbout = 0;

    void UpdatePage(bool isConfirmed, bool isBack)
    {
        switch (type_)
        {
            case TYPE_INPUT_NAME or TYPE_RENAME:
                Toggle(canvas_.CheckKeyRepeat, Canvas.KEY_UP, Canvas.KEY_DOWN);
                if (isConfirmed && select_ == 0)
                    AskForText("ﾆｯｸﾈｰﾑ", LongestName, TextBox.KANA);
                else if (isConfirmed)
                    TakeName();
                else if (isBack)
                    Pop();
                break;
            case TYPE_FRIEND_LIST:
                MoveInList();
                if (isConfirmed)
                    ChooseInList();
                else if (isBack)
                    Pop();
                break;
            case TYPE_SEARCH:
                UpdateSearch(isConfirmed, isBack);
                break;
            // Must stand before the general case, which would take the keys as an answer about an
            // applicant already dealt with.
            case TYPE_APPROVE when next_ != null:
                GoOnToNextApplicant();
                break;
            case TYPE_APPLY or TYPE_APPLY_CONFIRM or TYPE_APPROVE or TYPE_REFUSE or TYPE_REFUSE2:
                Toggle(canvas_.CheckKeyPulse, Canvas.KEY_LEFT, Canvas.KEY_RIGHT);
                if (isConfirmed)
                    Answer(select_ == 0);
                else if (isBack)
                    Pop();
                break;
            case TYPE_APPROVE2:
                // The count comes first in the condition so that it rises on each update, not only
                // when a key is down. Updates 1 to 23 ignore the keys; from the 24th on they close
                // the page.
                if (++frame_ >= PLAY_BONUS_END_FRAME && (isConfirmed || isBack))
                    Pop();
                break;
            case TYPE_ERROR_MSG or TYPE_ABOUT_FRIEND:
                if (isConfirmed || isBack)
                    Pop();
                break;
            case TYPE_PLAY_BONUS1 or TYPE_NEW_FRIEND_BONUS1:
                UpdateOffer(isConfirmed, isBack);
                break;
            case TYPE_PLAY_BONUS2 or TYPE_NEW_FRIEND_BONUS2:
                UpdateReceipt(isConfirmed, isBack);
                break;
        }
    }

    /// <summary>
    /// Only for pages with the two choices 0 and 1. Either key flips between them, and both at once
    /// flip only once.
    /// </summary>
    void Toggle(Func<int, bool> isPressed, int key1, int key2)
    {
        if (isPressed(key1) || isPressed(key2))
            select_ ^= 1;
    }

    void AskForText(string label, int longest, int mode) =>
        new panel.InputPanel(VantoText.LT(label), text_, longest, mode, VantoText.LT(label)).Show(canvas_, text =>
        {
            // An empty result keeps what was typed before.
            if (!string.IsNullOrEmpty(text))
                text_ = text;
        });

    void TakeName()
    {
        // An unchanged name closes the page without asking the service. The other checks run from
        // the plainest fault to the rarest, so the player gets one message at a time.
        if (type_ == TYPE_RENAME && text_ == friendData_.GetFriendName())
            Pop();
        else if (text_ == "")
            Push(VantoText.LT("ﾆｯｸﾈｰﾑを入力してください"));
        else if (text_.Trim('\b').Trim() == "")
            Push(VantoText.LT("空白以外で入力してください"));
        else if (!FriendData.IsEffectiveRegistName(text_))
            Push(VantoText.LT("利用できない文字があります"));
        else
            Register();
    }

    void UpdateSearch(bool isConfirmed, bool isBack)
    {
        Toggle(canvas_.CheckKeyPulse, Canvas.KEY_UP, Canvas.KEY_DOWN);
        // Set by a touch on the player's own id. It is tested before select_, which that touch
        // doesn't move, and cleared at once, or the next confirmation would send the invitation
        // again.
        if (isConfirmed && select2_ != 0)
        {
            select2_ = 0;
            Invite();
        }
        else if (isConfirmed && select_ == 0)
            AskForText("フレンドのID", LongestId, 0);
        else if (isConfirmed && text_.Replace(",", "").Trim() == "")
            Push(VantoText.LT("フレンドIDを入力してください"));
        else if (isConfirmed)
            Search();
        else if (isBack)
            Pop();
    }

    void Invite() => Mail(FriendData.INTRODUCTION_SUBJECT, FriendData.INTRODUCTION_TEXT.Replace("<0>", friendData_.GetFriendID()));

    void Mail(string subject, string text)
    {
        try
        {
            FriendData.ActionSendMail(subject, text);
        }
        catch (Exception e)
        {
            Log.Info(e);
            Push(MakeErrorDialog());
        }
    }

    /// <summary>
    /// With 12 places and 5 rows there would be (12 + 4) / 5 = 3 pages, and the last would end at
    /// row 11 % 5 = 1.
    /// </summary>
    const int ListPages = (FriendData.FRIEND_MAX + FRIEND_LIST_MAX - 1) / FRIEND_LIST_MAX, LastRow = (FriendData.FRIEND_MAX - 1) % FRIEND_LIST_MAX;

    /// <summary>
    /// True only for rows missing from a short last page; the row of buttons is never beyond.
    /// </summary>
    bool IsBeyondList => select_ < FRIEND_LIST_MAX && select_ + FRIEND_LIST_MAX * page_ >= FriendData.FRIEND_MAX;

    void MoveInList()
    {
        // The cursor has six stops: rows 0 to 4 and the buttons at 5. Up from row 0 gives (0 + 5)
        // % 6 = 5. On a short page, missing rows are skipped both ways.
        const int Rows = FRIEND_LIST_MAX + 1;
        if (canvas_.CheckKeyPulse(Canvas.KEY_UP))
        {
            select_ = (select_ + Rows - 1) % Rows;
            if (IsBeyondList)
                select_ = LastRow;
        }
        if (canvas_.CheckKeyPulse(Canvas.KEY_DOWN))
        {
            select_ = (select_ + 1) % Rows;
            if (IsBeyondList)
                select_ = FRIEND_LIST_MAX;
        }
        var step = (canvas_.CheckKeyPulse(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas_.CheckKeyPulse(Canvas.KEY_LEFT) ? 1 : 0);
        if (select_ == FRIEND_LIST_MAX)
        {
            // Both 1 and -1 have the lowest bit set, so left and right alike change the button; 0
            // changes nothing.
            select2_ ^= step & 1;
            return;
        }
        // Adding ListPages keeps the sum from going negative: left from page 0 of 3 gives (0 - 1 +
        // 3) % 3 = 2.
        page_ = (page_ + step + ListPages) % ListPages;
        if (IsBeyondList)
            select_ = LastRow;
    }

    /// <summary>Who stands in a row of the list. Somebody who asks takes a free place: the last one of a short list, the first of a long one.</summary>
    /// <returns>Null: the place is free.</returns>
    Friend GetInRow(int row)
    {
        var (friends, asking) = (friendData_.friendList_, friendData_.applyList_);
        // Only the first applicant gets a row, and none does when the list is full, so no friend
        // is pushed out.
        if (asking.Count > 0 && friends.Count < FriendData.FRIEND_MAX)
        {
            var place = FriendData.FRIEND_MAX <= FRIEND_LIST_MAX ? FriendData.FRIEND_MAX - 1 : 0;
            if (row == place)
                return asking[0];
            // Friends behind the applicant stand one row lower. With the applicant in row 0, row 3
            // shows friends[2].
            if (row > place)
                row--;
        }
        return row < friends.Count ? friends[row] : null;
    }

    void ChooseInList()
    {
        if (select_ == FRIEND_LIST_MAX)
        {
            if (select2_ == ButtonAbout)
                Push(new FriendForm(TYPE_ABOUT_FRIEND));
            else
                Invite();
            return;
        }
        // GetInRow would return null here, and the search would open from a row that isn't there.
        if (IsBeyondList)
            return;
        var friend = GetInRow(select_ + FRIEND_LIST_MAX * page_);
        Push(new FriendForm(friend == null ? TYPE_SEARCH : friend.state_ == Friend.STATE_FRIEND ? TYPE_REFUSE : TYPE_APPROVE) { friend_ = friend });
    }

    void Answer(bool isYes)
    {
        switch (type_)
        {
            case TYPE_APPLY when isYes:
                Apply();
                break;
            case TYPE_APPLY_CONFIRM when isYes:
                Mail(FriendData.INTRODUCTION_APPLY_SUBJECT, FriendData.INTRODUCTION_APPLY_TEXT);
                break;
            case TYPE_APPROVE when isYes:
                Approve();
                break;
            case TYPE_APPROVE:
                next_ = new FriendForm(TYPE_REFUSE) { friend_ = friend_ };
                Push(next_);
                break;
            // To lose a friend takes a second question.
            case TYPE_REFUSE when isYes && friend_.state_ == Friend.STATE_FRIEND:
                // Only a friend comes here; an applicant falls to the next case and is refused
                // without a second question.
                Push(new FriendForm(TYPE_REFUSE2) { friend_ = friend_ });
                Pop();
                break;
            case TYPE_REFUSE or TYPE_REFUSE2 when isYes:
                Refuse();
                break;
            default:
                Pop();
                break;
        }
    }

    void GoOnToNextApplicant()
    {
        var isApproved = next_.type_ == TYPE_APPROVE2;
        // Cleared first, or each later update would come here again.
        next_ = null;
        // An approval has not yet refreshed the lists, so that happens first. Refuse has done it
        // already, and a refusal called off leaves the same applicant first, who is asked about
        // again.
        if (isApproved)
            RefreshApplicants();
        else
            AskAboutNext();
    }

    /// <summary>
    /// Runs on the worker after an approval, and straight from Update after a refusal.
    /// </summary>
    void AskAboutNext()
    {
        (friend_, select_) = (friendData_.applyList_.FirstOrDefault(), 0);
        if (friend_ == null)
            Pop();
    }
}
