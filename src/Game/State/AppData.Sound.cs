namespace main;

partial class AppData
{
    /// <summary>Sound volume, of 255, for each of the five levels that the player can choose.</summary>
    public const int VOLUME_OF_LEVEL = 51;

    /// <summary>Sounds of the pack that are music and repeat; all others are effects.</summary>
    public static readonly int[] BGM = [9, 12, 13, 14, 15, 16, 17];
    public static readonly int[] SE = [0, 1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30];

    /// <summary>Null when the pack could not be loaded: the game is silent then.</summary>
    SoundBase GetSound(int id) => resSound_?.sound?[id];

    bool IsPlaying(int id) => GetSound(id)?.GetState() == SoundBase.PLAYING;

    /// <summary>Changes the music. What already plays goes on as it is.</summary>
    public void PlayBgm(int bgm)
    {
        if (platform_.StartsWith("ap") || IsPlaying(bgm))
            return;
        foreach (var other in BGM)
        {
            if (IsPlaying(other))
                StopBgm(other);
        }
        PlaySe(bgm);
    }

    public void PlayBgmMain() => PlayBgm(
        udat_.Is_compeState(2) ? RESSOUND_SND_BGM04_GAMES_RE01
        : udat_.townRank_ < 3 ? RESSOUND_SND_BGM01_MAIN1
        : RESSOUND_SND_BGM02_MAIN2);

    public void StopBgm(int bgm)
    {
        if (GetSound(bgm) is { } sound)
            SoundPlayer.GetInstance().Stop(sound);
    }

    public void PlaySe(int se)
    {
        if (GetSound(se) is { } sound)
            SoundPlayer.GetInstance().Play(sound);
    }

    /// <summary>Plays an effect that the music makes room for.</summary>
    public void PlayJingle(int jingle)
    {
        Main.SetJingle(GetSound(jingle), Main.JINGLE_WAIT);
        PlaySe(jingle);
    }
}
