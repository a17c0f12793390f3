namespace main;

partial class AppData
{
    public const int SOFT_NONE = 0;
    public const int SOFT_END = 1;
    public const int SOFT_MODORU = 2;
    public const int SOFT_SAVE = 3;
    public const int SOFT_MENU = 4;
    public const int SOFT_SITE = 5;
    public const int SOFT_INFO = 6;
    public const int SOFT_SCOPE = 7;
    public const int SOFT_ROTATE = 8;
    public const int SOFT_CANCEL = 9;
    public const int SOFT_REMOVE = 10;
    public const int SOFT_ATTRIBUTE = 11;
    public const int SOFT_COURSENUMBER = 12;
    public const int SOFT_GROUP = 13;

    /// <summary>Labels of the soft keys. They are stored like this on every screen and translated when drawn.</summary>
    public static readonly string[] softLabels_ =
        ["", "終了", "戻る", "セーブ", "メニュー", "ｻｲﾄ", "情報", "追跡", "回転", "中止", "外す", "特徴情報", "No.変更", "ｸﾞﾙｰﾌﾟ", ""];

    /// <summary>The soft key with this label was just pressed.</summary>
    public bool IsPushSoftLabel(int softlabel) => IsPushSoftLabel(softlabel, 0);

    /// <param name="key">Other keys that count too.</param>
    public bool IsPushSoftLabel(int softlabel, int key)
    {
        var label = softLabels_[softlabel];
        return canvas_.GetSoftLabelL() == label && canvas_.CheckKeyPulse(Canvas.KEY_SOFT1)
            || canvas_.GetSoftLabelR() == label && canvas_.CheckKeyPulse(Canvas.KEY_SOFT2)
            || canvas_.CheckKeyPulse(key);
    }

    /// <summary>The soft key with this label is held.</summary>
    public bool IsPushStateSoftLabel(int softlabel)
    {
        var label = softLabels_[softlabel];
        return canvas_.GetSoftLabelL() == label && canvas_.CheckKeyState(Canvas.KEY_SOFT1)
            || canvas_.GetSoftLabelR() == label && canvas_.CheckKeyState(Canvas.KEY_SOFT2);
    }
}
