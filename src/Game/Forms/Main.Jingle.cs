namespace main;

// The music is silent while a jingle plays, and for a moment after it.
partial class Main
{
    /// <summary>Frames of silence behind a jingle.</summary>
    public const int JINGLE_WAIT = 20;

    static SoundBase jingle_;
    static int jingleWait_;

    public static SoundBase GetJingle() => jingle_;

    /// <param name="sound">Null brings the music back.</param>
    public static void SetJingle(SoundBase sound, int wait)
    {
        (jingle_, jingleWait_) = (sound, wait);
        var level = AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL];
        SoundPlayer.GetInstance().SetVolume(SoundPlayer.TYPE_BGM, sound != null ? 0 : level * AppData.VOLUME_OF_LEVEL);
    }

    static void UpdateJingle()
    {
        if (jingle_?.GetState() is SoundBase.PAUSED or SoundBase.NO_DATA && jingleWait_-- <= 0)
            SetJingle(null, JINGLE_WAIT);
    }
}
