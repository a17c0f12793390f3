/*
 * Reads and changes settings by a number whose upper 16 bits name the setting. GetTouchValue and
 * SetTouchValue both mask the lower bits away and then go to the system save, the save or the user
 * data. A change takes effect at once: volumes go to the sound player, and new quality, currency
 * or orientation makes the forms draw again. Types that neither switch lists end in
 * TellUnknownValue.
 */
namespace form;

// Settings that touch areas read and change through the top form. Nothing is saved here: the settings screen does that
// when it closes.
partial class MyFormBase
{
    /// <summary>
    /// Keeps the upper 16 bits. Tv fills the lower ones with the number, where -1 becomes 0xFFFF,
    /// so a type must leave them zero.
    /// </summary>
    protected const int ValueTypes = ~0xFFFF;

    /// <summary>A touch value: what it sets, and the number it sets it to.</summary>
    public int Tv(int type, int value) => type | value & 0xFFFF;

    /// <param name="index">Not used.</param>
    public override int GetTouchValue(int type, int index)
    {
        var system = apdat_.sysSave_.ints;
        switch (type & ValueTypes)
        {
            case GameView.VALUE_QUALITY:
                return apdat_.Get_qualityDraw();
            case GameView.VALUE_GAMESPEED:
                return apdat_.save_.ints[AppData.SAVEI_GAME_SPEED];
            case GameView.VALUE_BGM_VOLUME:
                return system[AppData.SYSSAVEI_BGM_LEVEL];
            case GameView.VALUE_SE_VOLUME:
                return system[AppData.SYSSAVEI_SE_LEVEL];
            case GameView.VALUE_CURRENCY:
                return system[AppData.SYSSAVEI_CURRENCY];
            case GameView.VALUE_ORIENTATION:
                return system[AppData.SYSSAVEI_SCREEN_ORIENTATION];
            case GameView.VALUE_USERGENDER:
                return UserData.GetInstance().paramI_[UserData.PARAMI_PRESIDENT_GENDER];
            // These have no state to show. They are listed so that they don't count as unknown,
            // which throws when Config.PRINT is on.
            case GameView.VALUE_KEY or GameView.VALUE_VANTOAD or GameView.VALUE_AUTOEQUIP:
                return 0;
            default:
                TellUnknownValue("getTouchValue", type);
                return 0;
        }
    }

    public override void SetTouchValue(int type, int value)
    {
        var system = apdat_.sysSave_.ints;
        switch (type & ValueTypes)
        {
            case GameView.VALUE_KEY:
                // KeyClick gets a bit, not a number: key 5 becomes 32. The mask keeps the shift
                // within 0 to 31.
                canvas_.KeyClick(1 << (value & 31));
                break;
            case GameView.VALUE_QUALITY:
                // Must come before the filter is set, because Is_qualityDraw is asked for the new
                // state there.
                apdat_.Set_qualityDraw(value);
                canvas_.SetLinearFilterEnable(apdat_.Is_qualityDraw());
                formMan_.DrawAllForms();
                apdat_.frmGame_.Set_allDraw(2);
                break;
            case GameView.VALUE_GAMESPEED:
                apdat_.save_.ints[AppData.SAVEI_GAME_SPEED] = value;
                break;
            case GameView.VALUE_BGM_VOLUME:
                SetVolume(SoundPlayer.TYPE_BGM, ref system[AppData.SYSSAVEI_BGM_LEVEL], value);
                break;
            case GameView.VALUE_SE_VOLUME:
                // The sound lets the player hear the new level, so it has to follow the change.
                // Choosing the same level again stays silent.
                if (SetVolume(SoundPlayer.TYPE_SE, ref system[AppData.SYSSAVEI_SE_LEVEL], value))
                    apdat_.PlaySe(AppData.RESSOUND_SND_06DECIDE);
                break;
            case GameView.VALUE_CURRENCY:
                system[AppData.SYSSAVEI_CURRENCY] = value;
                // Amounts turn into yen or dollars when YEN builds their text, so what is already
                // on the screen keeps the old currency until it is drawn again.
                formMan_.DrawAllForms();
                apdat_.frmGame_.Set_allDraw(2);
                break;
            case GameView.VALUE_ORIENTATION:
                // With ADMOB_ENABLE on, the request is dropped and the stored orientation stays as
                // it was.
                if (!Config.ADMOB_ENABLE)
                    SetOrientation(value);
                break;
            case GameView.VALUE_USERGENDER:
                UserData.GetInstance().paramI_[UserData.PARAMI_PRESIDENT_GENDER] = value;
                break;
            // Accepted without effect, which keeps them out of the default branch and its
            // exception.
            case GameView.VALUE_SELECT or GameView.VALUE_VANTOAD or GameView.VALUE_AUTOEQUIP:
                break;
            default:
                TellUnknownValue("setTouchValue", type);
                break;
        }
    }

    /// <returns>False: it was as loud before.</returns>
    static bool SetVolume(int type, ref int level, int value)
    {
        if (level == value)
            return false;
        // The reference points into the system save's array, so this changes the setting itself,
        // and GetTouchValue returns it from now on.
        level = value;
        var player = SoundPlayer.GetInstance();
        player.SetVolume(type, value * AppData.VOLUME_OF_LEVEL);
        // Level 0 mutes as well as setting the volume to 0, and any other level lifts the mute
        // again.
        player.SetMute(type, value == 0);
        player.ReflectVolumeAndMute();
        return true;
    }

    /// <summary>The shop calls this on whatever screen is on top, also on one that has not begun.</summary>
    /// <param name="value">-1: a window, else the full screen.</param>
    static void SetOrientation(int value)
    {
        var app = IApplication.GetCurrentApp();
        // Stored before the application switches. If OnFullScreen is then called for the same
        // mode, it finds the sign already right and returns without saving.
        apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION] = value;
        // Only -1 is passed on as it is. For any other value the application gets its own current
        // orientation, while the save keeps the value that was asked for.
        app.SetOrientation(value == -1 ? -1 : app.GetOrientation());
        FormManager.GetInstance().DrawAllForms();
        Canvas.GetInstance().GetSurfaceManager().CheckScreenRotation(true);
    }

    static void TellUnknownValue(string method, int type)
    {
        // Without Config.PRINT an unknown type does no harm to the flow: reading gives 0 and
        // setting changes nothing. The message shows the type without its lower 16 bits.
        if (Config.PRINT)
            throw new ArgumentException($"{method}() : not found value type ({type & ValueTypes})");
    }
}
