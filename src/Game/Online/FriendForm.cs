namespace system.form;

/// <summary>
/// The player's friends: one class for all pages, each of which opens the next. Beside this file: .Pages (keys), .Worker
/// (what waits for the service), .Draw, .Bonus (the two offers that slide in).
/// </summary>
public partial class FriendForm : MyFormBase
{
    public const int FORMID_FRIEND = 901;

    public const int TYPE_INPUT_NAME = 0;
    public const int TYPE_RENAME = 1;
    public const int TYPE_FRIEND_LIST = 2;
    public const int TYPE_SEARCH = 3;
    public const int TYPE_APPLY = 4;
    public const int TYPE_APPLY_CONFIRM = 5;
    public const int TYPE_APPROVE = 6;
    public const int TYPE_APPROVE2 = 7;
    public const int TYPE_REFUSE = 8;
    public const int TYPE_REFUSE2 = 9;
    public const int TYPE_ERROR_MSG = 10;
    public const int TYPE_ABOUT_FRIEND = 11;
    public const int TYPE_PLAY_BONUS1 = 12;
    public const int TYPE_PLAY_BONUS2 = 13;
    public const int TYPE_NEW_FRIEND_BONUS1 = 14;
    public const int TYPE_NEW_FRIEND_BONUS2 = 15;

    /// <summary>Rows on a page of the list. Below them is a row of buttons.</summary>
    public const int FRIEND_LIST_MAX = 5;

    /// <summary>Until then a page moves, and cannot be clicked away.</summary>
    const int PLAY_BONUS_END_FRAME = 24, PLAY_BONUS2_END_FRAME = 50;

    /// <summary>A touch on the player's own id, which is no row of the cursor.</summary>
    const int OwnIdTouch = 0x3E80000;

    static ResourceManager resFriend_;

    /// <summary>Which page it is.</summary>
    public int type_;
    int frame_, select_, select2_, page_;

    /// <summary>Tickets that this page hands over.</summary>
    public int value1_;

    /// <summary>The page that this one has opened.</summary>
    FriendForm next_;

    /// <summary>What the player has typed, or the second part of an error.</summary>
    string text_ = "";
    TextLayout textLay_;
    FriendData friendData_;

    /// <summary>Whom it is about.</summary>
    public Friend friend_;

    public FriendForm() : base(FORMID_FRIEND) { }
    public FriendForm(int type) : this() => type_ = type;

    public override string ToString() => "FriendForm:" + type_;

    public static FriendForm MakeErrorMsgForm(string msg, string msg_sub) => new(TYPE_ERROR_MSG) { textLay_ = MakeText(msg, 170, 44), text_ = msg_sub };

    public static FormBase MakeErrorDialog() => MakeErrorDialog(null, null);

    /// <param name="msg">From the service: lines with bars between, and perhaps a second part behind "&amp;".</param>
    /// <param name="args">For the places in the text, with tabs between.</param>
    public static FormBase MakeErrorDialog(string msg, string args)
    {
        if (string.IsNullOrEmpty(msg))
            msg = VantoText.LT("通信できませんでした。|設定を確認し時間を|おいて挑戦して下さい。&ﾌﾚﾝﾄﾞは<friend_max>人まで登録できます");
        msg = msg.Replace("<friend_max>", $"{FriendData.FRIEND_MAX}");
        if (args != null)
            msg = StringUtil.Replace(msg, args);
        var parts = msg.Replace("|", Jp() ? "" : " ").Split('&');
        return parts.Length == 1 ? SubForm.Make_dialog(parts[0], "", 0) : MakeErrorMsgForm(parts[0], parts[1]);
    }

    static TextLayout MakeText(string text, int width, int height)
    {
        var layout = new TextLayout();
        layout.SetSize(width, height);
        layout.SetLineSpace(4);
        layout.SetAnchor(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
        layout.SetText(Phrases.Fold(text, width / 12f));
        layout.Flush();
        return layout;
    }

    public static void LoadResource() => resFriend_ ??= LoadPack("friend.dat");

    public override int GetTouchValue(int type, int index) => (type & ValueTypes) switch
    {
        GameView.VALUE_SELECT => select_,
        OwnIdTouch => select2_,
        _ => base.GetTouchValue(type, index),
    };

    public override void SetTouchValue(int type, int value)
    {
        switch (type & ValueTypes)
        {
            case GameView.VALUE_SELECT when type_ == TYPE_FRIEND_LIST && value >= FRIEND_LIST_MAX:
                (select_, select2_) = (FRIEND_LIST_MAX, value - FRIEND_LIST_MAX);
                break;
            case GameView.VALUE_SELECT:
                select_ = value;
                break;
            case OwnIdTouch:
                select2_ = value;
                break;
            default:
                base.SetTouchValue(type, value);
                break;
        }
    }

    public override bool Init()
    {
        base.Init();
        Init_systemButton();
        LoadResource();
        friendData_ = MyFriend.GetInstance();
        switch (type_)
        {
            case TYPE_RENAME:
                text_ = friendData_.GetFriendName();
                break;
            case TYPE_FRIEND_LIST:
                UpdateList();
                ExplainOnce();
                break;
            case TYPE_ABOUT_FRIEND:
                textLay_ = MakeText(VantoText.LT("全国に散らばるユーザーを<br>フレンドとして最大<0>人まで<br>登録できます。<br>フレンドの合計ﾌﾟﾚｲ時間に<br>よって起動時にボーナスが<br>入ります。IDを聞いて友達<br>に申請してみましょう。", FriendData.FRIEND_MAX), 180, 112);
                break;
        }
        ShowSoftLabels();
        return true;
    }

    void ExplainOnce()
    {
        ref var flags = ref friendData_.friSave_.ints[FriendData.FRISAVEI_FLAG];
        if (Check(flags, FriendData.FRISAVE_FLAG_ABOUT_FRIEND))
            return;
        flags |= FriendData.FRISAVE_FLAG_ABOUT_FRIEND;
        Push(new FriendForm(TYPE_ABOUT_FRIEND));
    }

    void ShowSoftLabels()
    {
        var hasBack = th_ == null && type_ is <= TYPE_ABOUT_FRIEND and not TYPE_APPROVE2;
        SetSoftLabel(AppData.softLabels_[AppData.SOFT_NONE], AppData.softLabels_[hasBack ? AppData.SOFT_MODORU : AppData.SOFT_NONE], "", "");
    }

    public override bool Update()
    {
        try
        {
            base.Update();
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_L].Frame();
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Frame();
            if (th_ == null)
                UpdatePage(canvas_.CheckKeyPulse(Canvas.KEY_SELECT), apdat_.IsPushSoftLabel(AppData.SOFT_MODORU));
        }
        finally
        {
            ShowSoftLabels();
        }
        return true;
    }
}
