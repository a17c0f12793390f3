namespace main;

// Short notices at the bottom of the main screen: a bar slides up, stays, and slides down again. At most the two oldest show
// at once; the others wait. Times count updates of the main screen.
partial class AppData
{
    public const int POPUPMESSAGE_INDEX_TEXT = 0;
    public const int POPUPMESSAGE_INDEX_INTARY = 1;
    public const int POPUPMESSAGE_INDEX_PARAMARY = 2;
    public const int POPUPMESSAGE_INDEX_DATAID = 3;
    public const int POPUPMESSAGE_INDEX_MONSTERLV = 4;
    public const int POPUPMESSAGE_INDEX_MAX = 5;

    public const int POPUPMESSAGE_ARY_INDEX_ID = 0;

    /// <summary>It waits while this is below 0.</summary>
    public const int POPUPMESSAGE_ARY_INDEX_CNT = 1;
    public const int POPUPMESSAGE_ARY_INDEX_TIME = 2;
    public const int POPUPMESSAGE_ARY_INDEX_MAX = 3;

    /// <summary>How long a bar slides.</summary>
    public const int POPUPMESSAGE_SPEED = 8;

    const int PopupHeight = 24;

    /// <summary>Pictures of the bar: left end, middle, right end.</summary>
    static readonly int[] popupLeft = [0, 0, 25, 24], popupCenter = [25, 0, 46, 24], popupRight = [71, 0, 6, 24];

    static readonly int popupTextColor = Graphics.GetColorOfRGB(30, 30, 30);

    /// <summary>Oldest first. What each holds is named above; most have only text and numbers.</summary>
    public Vector<object[]> popupMessages_ = new();

    /// <summary>Scripts with the popups that belong to them. Nothing runs them.</summary>
    public readonly Vector<object[]> popupScriptBuffer_ = new();

    /// <summary>How much of each shown popup is up.</summary>
    readonly int[] drawPopupMessage_heights = new int[100];

    static int[] GetPopupInts(object[] popup) => (int[])popup[POPUPMESSAGE_INDEX_INTARY];

    public void AddPopupMessage(int id, string args) => AddPopupMessage(id, args, popupData_[id].wait_);

    /// <param name="wait">Updates until it shows.</param>
    public void AddPopupMessage(int id, string args, int wait) =>
        AddPopupMessage(id, GetPopupText(id, args), -wait, popupData_[id].dispTime_);

    /// <param name="msg">As it is shown.</param>
    /// <param name="wait">What its counter begins with: below 0 it still waits.</param>
    public void AddPopupMessage(int id, string msg, int wait, int time) => popupMessages_.Add([MakePopupLayout(msg), new[] { id, wait, time }]);

    string GetPopupText(int id, string args) => StringUtil.Replace(MyFormBase.LT(popupData_[id].str_), args);

    static TextLayout MakePopupLayout(string text)
    {
        var layout = new TextLayout();
        layout.SetColor(popupTextColor);
        layout.SetText(text);
        layout.Flush();
        return layout;
    }

    /// <summary>Shows at once, and the shorter the longer the table lets it wait. With icon.</summary>
    /// <param name="charaDataId">Row of the table that the popup speaks of.</param>
    public void AddPopuupMessageLvUp(int id, string args, int[][] param, int charaDataId, int monsterLv)
    {
        if (GetExistPopupNum(0) < 2)
            popupMessages_.Add([MakePopupLayout(GetPopupText(id, args)), new[] { id, popupData_[id].wait_, popupData_[id].dispTime_ }, param, charaDataId, monsterLv]);
    }

    /// <inheritdoc cref="AddPopuupMessageLvUp"/>
    public void AddPopuupMessageBossExist(int id, string args, int dataId) =>
        popupMessages_.Add([MakePopupLayout(GetPopupText(id, args)), new[] { id, popupData_[id].wait_, popupData_[id].dispTime_ }, null, dataId]);

    public bool Cheack_existPopup(int id) => GetExistPopupNum(id) > 0;

    public int GetExistPopupNum(int id)
    {
        var count = 0;
        foreach (var popup in popupMessages_)
            if (GetPopupInts(popup)[POPUPMESSAGE_ARY_INDEX_ID] == id)
                count++;
        return count;
    }

    public void RemovePopupMessages(int id)
    {
        for (var i = popupMessages_.Size() - 1; i >= 0; i--)
            if (GetPopupInts(popupMessages_.Get(i))[POPUPMESSAGE_ARY_INDEX_ID] == id)
                popupMessages_.RemoveElementAt(i);
    }

    public void ClearPopupMessages() => popupMessages_.RemoveAllElements();

    /// <returns>The newest popup with this number, or null.</returns>
    public object[] GetPopupMessage(int id)
    {
        for (var i = popupMessages_.Size() - 1; i >= 0; i--)
            if (GetPopupInts(popupMessages_.Get(i))[POPUPMESSAGE_ARY_INDEX_ID] == id)
                return popupMessages_.Get(i);
        return null;
    }

    public void AddPopupScriptBuffer(int[] script, int popId, string popMsg) => popupScriptBuffer_.Add([script ?? [], popId, popMsg ?? ""]);

    public void Update_popupMessage()
    {
        var shown = Math.Min(popupMessages_.Size(), 2);
        foreach (var popup in popupMessages_)
            if (GetPopupInts(popup) is var ints && ints[POPUPMESSAGE_ARY_INDEX_CNT] < 0)
                ints[POPUPMESSAGE_ARY_INDEX_CNT]++;

        for (var i = shown - 1; i >= 0; i--)
        {
            var ints = GetPopupInts(popupMessages_.Get(i));
            if (ints[POPUPMESSAGE_ARY_INDEX_CNT] < 0)
                continue;
            if (ints[POPUPMESSAGE_ARY_INDEX_CNT]++ == 0)
                PlaySe(RESSOUND_SND_SE_BU);
            if (ints[POPUPMESSAGE_ARY_INDEX_CNT] > ints[POPUPMESSAGE_ARY_INDEX_TIME] + 2 * POPUPMESSAGE_SPEED)
                popupMessages_.RemoveElementAt(i);
        }
    }

    /// <param name="bottom">Top of the bottom bar, in logical pixels.</param>
    public void Draw_popupMessage(Graphics g, int bottom)
    {
        var (shown, y) = (Math.Min(popupMessages_.Size(), 2), bottom);
        for (var i = 0; i < shown; i++)
        {
            drawPopupMessage_heights[i] = GetPopupHeight(GetPopupInts(popupMessages_.Get(i)), i == 0 ? PopupHeight : PopupHeight - 2);
            y -= drawPopupMessage_heights[i];
        }
        for (var i = shown - 1; i >= 0; i--)
        {
            if (drawPopupMessage_heights[i] == 0)
                continue;
            var (popup, height) = (popupMessages_.Get(i), drawPopupMessage_heights[i]);
            // One that slides ends where the next one begins.
            var end = Math.Min(height >= PopupHeight - 2 ? y + PopupHeight : y + height, bottom);
            g.ClipRect(GameForm.VIEW_X, GameForm.VIEW_Y, GameForm.VIEW_W, end - GameForm.VIEW_Y, true);
            Draw_helpMessage(g, GetPopupInts(popup)[POPUPMESSAGE_ARY_INDEX_ID], ((TextLayout)popup[POPUPMESSAGE_INDEX_TEXT]).GetText(), y, popup);
            g.PopClip();
            y += height;
        }
    }

    /// <returns>0 while it waits.</returns>
    static int GetPopupHeight(int[] ints, int full)
    {
        var (cnt, end) = (ints[POPUPMESSAGE_ARY_INDEX_CNT], ints[POPUPMESSAGE_ARY_INDEX_TIME] + POPUPMESSAGE_SPEED);
        return cnt switch
        {
            <= 0 => 0,
            <= POPUPMESSAGE_SPEED => GameUtil.RateConvert(cnt, 0, POPUPMESSAGE_SPEED, 0, full, true),
            _ when cnt >= end => GameUtil.RateConvert(cnt, end, end + POPUPMESSAGE_SPEED, full, 0, true),
            _ => full,
        };
    }

    /// <param name="popupId">-1: a hint that belongs to no popup.</param>
    /// <param name="objs">The popup, or null.</param>
    public void Draw_helpMessage(Graphics g, int popupId, string text, int y, object[] objs)
    {
        var width = Draw_helpMessageMain(g, false, popupId, text, y, 0, objs);
        Draw_helpMessageMain(g, true, popupId, text, y, width, objs);
    }

    /// <param name="isDraw">False: only measures.</param>
    /// <returns>How wide the bar must be.</returns>
    int Draw_helpMessageMain(Graphics g, bool isDraw, int popupId, string text, int y, int backLen, object[] objs)
    {
        var view = GameView.GetInstance();
        var side = view.GetSideSoftWidth();
        var row = popupId < 0 ? null : popupData_[popupId];
        if (isDraw)
        {
            var back = resQuillonCom_.img[row is { backColor_: 1 } ? RESQUILLONCOM_IMG_POPUPBER04 : RESQUILLONCOM_IMG_POPUPBER03];
            Draw_extendImg_yoko2(g, back, side, y, backLen, PopupHeight, popupLeft, popupCenter, popupRight, 1);
            SubForm.Draw_windowChara(g, row?.windowCharaId_ ?? 0, row?.windowCharaSeb_ ?? SubForm.WINDOWCHARA_SEB_SPECIAL, 1, 0, side + 9, y + 22);
        }

        var x = side + 26;
        var dataId = objs is { Length: > POPUPMESSAGE_INDEX_DATAID } ? (int)objs[POPUPMESSAGE_INDEX_DATAID] : 0;
        var iconWidth = DrawPopupIcon(g, isDraw, popupId, dataId, x, y + 6);
        x += iconWidth;
        // In a small window the soft keys leave less room.
        var widest = view.GetGameWidth() - 2 * side - 4 + (side < 1 ? 4 : 0);
        var size = SubForm.Get_strFitLen_fontSize(g, text, 12, Math.Min(HasPopupIcon(popupId) ? 191 : 207, widest - (x - side) - 4), 7);
        if (isDraw)
            SubForm.DrawString2_colorAndFontSize(g, text, x, y + 6 + (13 - size) / 2, COLOR_BLACK, size, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
        return Math.Min(widest, x + SubForm.Get_strLen(g, text, size) + 8);
    }

    static bool HasPopupIcon(int popupId) => popupId is 0 or 4 or 14 or 16 or 20 or 24 or 25;

    /// <returns>How far the text moves to the right.</returns>
    int DrawPopupIcon(Graphics g, bool isDraw, int popupId, int dataId, int x, int y)
    {
        switch (popupId)
        {
            case 0 or 4 or 20:
                return DrawPopupChara(g, isDraw, characterData_[dataId], x, y);
            case 14:
                if (isDraw)
                {
                    DrawSeb(g, x, y - 2, resGolfCom_, RESGOLFCOM_SEB_ICON_PROMOTION, 0);
                    DrawSeb(g, x + 9, y + 7, resQuillonCom_, RESQUILLONCOM_SEB_ICON_RANK, advertiseData_[dataId].advertiseRank_);
                }
                return 19;
            case 16 or 24 or 25:
                var group = popupId == 25 ? compeData_[dataId].Get_groupData() : groupData_[dataId];
                return group.Is_associationData() ? 0 : DrawPopupChara(g, isDraw, group.Get_drawIconChara(), x, y);
            default:
                return 0;
        }
    }

    static int DrawPopupChara(Graphics g, bool isDraw, CharacterData chara, int x, int y)
    {
        if (isDraw && chara != null)
        {
            SubForm.Draw_charaBackRect(g, x, y - 2, 16, 16);
            SubForm.Draw_charaIcon2(g, x + 1, y - 1, chara, 1, 14, 14);
        }
        return 19;
    }
}
