namespace vanto.nexa.ui;

// Screens are laid out for Japanese. Other languages need more room, so their texts are a little smaller.
partial class Font
{
    static bool localizeSettingLock_;
    static readonly StateStack<bool> localizeSettingStack_ = new();

    /// <summary>Between these two texts keep their size: the one that is being drawn is small already.</summary>
    public static void LockLocalizeSetting() => localizeSettingLock_ = true;
    public static void UnlockLocalizeSetting() => localizeSettingLock_ = false;
    internal static bool IsLocalizeSettingLocked => localizeSettingLock_;

    /// <summary>Overrules the configuration up to <see cref="PopLocalizeSetting"/>.</summary>
    public static void PushLocalizeSetting(bool scale) => localizeSettingStack_.Push() = scale;

    public static void PopLocalizeSetting()
    {
        if (localizeSettingStack_.Count > 0)
            localizeSettingStack_.Pop();
    }

    public static void ClearLocalizeSettings() => localizeSettingStack_.Clear();

    public bool IsNeedLocalizeScale() =>
        (localizeSettingStack_.Count > 0 ? localizeSettingStack_.Peek() : Config.LOCALIZE_FONT_SCALE)
        && !localizeSettingLock_ && !Language.Japanese() && usedSize_ > 5;

    public int GetLocalizeScale()
    {
        var factor = 0.83f;
        if (Config.ASIA_FONT_SCALE && Language.GetLanguageCode() is { } code
            && (code.StartsWith("ko", StringComparison.OrdinalIgnoreCase) || code.StartsWith("zh", StringComparison.OrdinalIgnoreCase)))
            factor = 0.98f;
        var size = (int)(factor * usedSize_ + 0.1f);
        // Small texts lose one unit at most, or nobody could read them.
        return usedSize_ < 10 ? Math.Max(size, usedSize_ - 1) : size;
    }

    /// <summary>Takes the size in which a text is shown: the one its format names, else the one for the language.</summary>
    internal void SetTextSize(TextFormat lf)
    {
        if (lf != null && lf.font_ != -1)
        {
            if (lf.font_ != size_ && !Language.Japanese())
                SetSize(lf.font_, true);
        }
        else if (IsNeedLocalizeScale())
            SetHeight(GetLocalizeScale());
    }
}
