namespace game;

// The bar at the bottom of the map: it slides up and tells who or what is under the cursor. Other things rest on it.
partial class UserData
{
    // Who asks how high the bottom is.
    public const int BTMBAR_TYPE_TOURNAMENT = 0;
    public const int BTMBAR_TYPE_BAR1 = 1;
    public const int BTMBAR_TYPE_BAR2 = 2;
    public const int BTMBAR_TYPE_TUTORIAL = 3;
    public const int BTMBAR_TYPE_POPUP = 4;
    public const int BTMBAR_TYPE_BUSINESSACT = 5;

    public const int BTMBAR_H = 22;

    /// <summary>Ticks that the bar slides.</summary>
    public const int DISPBTMBAR_ANIME = 6;

    public const int BTMBARMSG_MODE_ARRIVE = 0;
    public const int BTMBARMSG_MODE_DEPART = 1;

    const int LastMessageTime = 60;
    const int MessageTime = 20;

    /// <summary>Ticks since the bar was last shown or hidden. Each new small screen sets it to the end of the slide.</summary>
    public static int drawAbleBtmBarCnt;

    public bool isDrawAbleBtmBar;

    /// <summary>Messages for the bar, the second number of each being its age. Nobody sends any.</summary>
    readonly Vector<int[]> btmBarMsgList_ = new();
    public Vector<int[]> effBtmBarList_ = new();

    /// <summary>Guests come and go without a word.</summary>
    public void Regist_btmBarMsg(int mode, int charaDataId) { }

    public void Update_btmBarMsg()
    {
        if (btmBarMsgList_.IsEmpty())
            return;
        var age = ++btmBarMsgList_.FirstElement()[1];
        if (age >= (btmBarMsgList_.Size() == 1 ? LastMessageTime : MessageTime))
            btmBarMsgList_.RemoveElementAt(0);
    }

    public void Set_btmBarDrawInfo(bool isDrawAble)
    {
        if (isDrawAbleBtmBar == isDrawAble)
            return;
        isDrawAbleBtmBar = isDrawAble;
        drawAbleBtmBarCnt = 0;
    }

    /// <summary>Where free room ends, above all that has slid up for this type.</summary>
    public int Get_btmBarAy(int type)
    {
        var y = GameForm.VIEW_Y + GameForm.VIEW_H;
        if (type == BTMBAR_TYPE_TOURNAMENT)
            return y;
        y -= GetCompeStripHeight();
        if (type == BTMBAR_TYPE_BAR1)
            return y;
        if (isDrawAbleBtmBar)
            y -= GameUtil.RateConvert(drawAbleBtmBarCnt, 0, DISPBTMBAR_ANIME, 0, BTMBAR_H, true);
        return type is BTMBAR_TYPE_BAR2 or BTMBAR_TYPE_TUTORIAL ? y : y - TutorialData.Get_tutorialHeight();
    }
}
