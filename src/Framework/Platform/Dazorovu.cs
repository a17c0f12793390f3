/*
 * Gives the rest of the framework named access to the pictures, animations and sounds of one
 * shared resource pack. The arrays are read from resource, and the named animations are picked
 * from seb by index. Nothing is cached, so each access looks at the pack that is set at that
 * moment. While resource is null, the null passes through the whole chain, which is why the
 * drawing code calls these with ?.Draw or tests them first.
 */
namespace R.Library;

/// <summary>
/// The framework's own pack. It is loaded once at the start and stays. Where it is missing, everything here is null and
/// nothing is drawn.
/// </summary>
public static partial class Dazorovu
{
    // Layers of the screen cursor.
    public const int SCREEN_CURSOR_WINDOW = 0;
    public const int SCREEN_CURSOR_FINGER = 1;
    public const int SCREEN_CURSOR_VANTOKUN = 2;
    public const int SCREEN_CURSOR_VANTOKUN_PS4 = 3;

    public static ResourceManager resource { get; set; }

    public static Image[] img => resource?.img;
    public static Seb[] seb => resource?.seb;
    public static SoundBase[] sound => resource?.sound;

    /// <summary>
    /// The ?. covers a missing array only. The index constant must still lie inside the array of
    /// the loaded pack, or the access throws.
    /// </summary>
    public static Seb ButtonLanguage => seb?[BUTTON_LANGUAGE];
    public static Seb ConnectingBg => seb?[CONNECTING_BG];
    public static Seb ConnectingAnim => seb?[CONNECTING_ANIM];
    public static Seb Balloon => seb?[BALLOON];
    public static Seb ButtonCancel => seb?[BUTTON_CANCEL];
    public static Seb Ranking => seb?[RANKING];
    public static Seb Linked => seb?[LINKED];
    public static Seb Unlinked => seb?[UNLINKED];
    public static Seb SafeareaBg => seb?[SAFEAREA_BG];
    public static Seb IPhoneX => seb?[IPHONEX];
    public static Seb ScreenCursor => seb?[SCREEN_CURSOR];
    public static Seb ButtonMigration => seb?[BUTTON_MIGRATION];
    public static Seb DataTransfer => seb?[DATA_TRANSFER];
    public static Seb ButtonsSwitch => seb?[BUTTONS_SWITCH];
    public static Seb Window => seb?[WINDOW];
    public static Seb PrivacyPolicy => seb?[PRIVACY_POLICY];
    public static Seb CurrencyPolicy => seb?[CURRENCY_POLICY];
    public static Seb AutoSave => seb?[AUTO_SAVE];
    public static Seb Vantokun => seb?[VANTOKUN];
    public static Seb ButtonsPs4 => seb?[BUTTONS_PS4];
    public static Seb Emoji => seb?[EMOJI];
    public static Seb NewText => seb?[NEW];
    public static Seb SteamBg => seb?[STEAM_BG];
    public static Seb ButtonGamePad => seb?[BUTTON_GAMEPAD];
    public static Seb Splash => seb?[SPLASH];
    public static Seb ButtonKeyboard => seb?[BUTTON_KEYBOARD];
    public static Seb ButtonReview => seb?[BUTTON_REVIEW];
    public static Seb RightClick => seb?[RIGHT_CLICK];
    public static Seb ButtonStorageDelete => seb?[BUTTON_STORAGE_DELETE];
    public static Seb ButtonsXbox => seb?[BUTTONS_XBOX];
    public static Seb Review => seb?[REVIEW];
}
