/*
 * Checks which sounds SoundPlayer lets play at once, and how it silences music for a jingle and
 * brings it back. The constructor gives Machine a clock moved by hand and a silent audio output,
 * then sets up the shared player, so no test waits in real time. The tests play sounds, move the
 * clock and read states and volumes. Player and Machine are static, so Dispose has to undo both
 * after each test.
 */
using Larkmoor.Music;

namespace Larkmoor.Tests;

public sealed class SoundPlayerTest : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so this exists before Machine is
    /// changed there.
    /// </summary>
    readonly MachineBefore before = new();
    readonly HandClock clock = new();

    public SoundPlayerTest()
    {
        Machine.Clock = clock;
        Machine.Audio = new SilentAudio();
        SoundPlayer.Init(true);
    }

    public void Dispose()
    {
        // The player goes first, while the clock and audio it was set up with are still in place.
        SoundPlayer.GetInstance().Dispose();
        before.Dispose();
    }

    static readonly byte[] second = AudioVoiceTest.Encode(AudioVoiceTest.Hum(1), false);

    static SoundOGG Make(int type, int loop) => new(new AudioClip("hum", () => second), type, loop);
    static SoundOGG Music() => Make(SoundPlayer.TYPE_BGM, SoundPlayer.LOOP_INFINITY);
    static SoundOGG Effect() => Make(SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE);

    [Fact]
    public void A_new_effect_takes_the_port_of_the_first_effect_and_the_music_goes_on()
    {
        var player = SoundPlayer.GetInstance();
        var music = Music();
        SoundOGG[] effects = [Effect(), Effect(), Effect(), Effect()];
        player.Play(music);
        foreach (var effect in effects)
            player.Play(effect);

        // The music and four effects are one sound more than there are ports. The oldest effect
        // gives way, not the music, although the music started earlier.
        Assert.Equal(SoundBase.PLAYING, music.GetState());
        Assert.Equal(SoundBase.PAUSED, effects[0].GetState());
        Assert.All(effects[1..], effect => Assert.Equal(SoundBase.PLAYING, effect.GetState()));
    }

    [Fact]
    public void Four_loops_leave_no_port_for_an_effect()
    {
        var player = SoundPlayer.GetInstance();
        for (int i = 0; i < 4; i++)
            player.Play(Music());
        var effect = Effect();
        player.Play(effect);
        // Sounds that loop without end don't give up their ports, and a sound that was never
        // started also reports PAUSED.
        Assert.Equal(SoundBase.PAUSED, effect.GetState());
    }

    [Fact]
    public void Music_comes_back_after_the_jingle_at_the_place_where_it_was()
    {
        var player = SoundPlayer.GetInstance();
        var music = Music();
        player.SetVolume(SoundPlayer.TYPE_BGM, 153);
        player.Play(music);
        clock.Advance(300);

        player.PlayJingle(Effect(), 500);
        Assert.Equal(0, player.GetVolume(SoundPlayer.TYPE_BGM));
        // 20 frames of 50 ms are the second of the jingle, and two more let the player notice its
        // end. The 11 frames further down last 550 ms, just over the 500 asked for.
        for (int frame = 0; frame < 22; frame++)    // the jingle's second, then its end is seen
            NextFrame(player);
        Assert.Equal(0, player.GetVolume(SoundPlayer.TYPE_BGM));
        for (int frame = 0; frame < 11; frame++)
            NextFrame(player);

        Assert.Equal(153, player.GetVolume(SoundPlayer.TYPE_BGM));
        Assert.InRange(music.GetTime(), 0.3f, 0.46f); // a second later than that without the jump back
    }

    void NextFrame(SoundPlayer player)
    {
        // The clock has to move first, because UpdateJingle acts on the time it finds.
        clock.Advance(50);
        player.UpdateJingle();
    }

    [Fact]
    public void The_frames_of_the_application_bring_the_music_back()
    {
        using var stage = new Framework.App.LoopStage();
        var player = SoundPlayer.GetInstance();
        player.SetVolume(SoundPlayer.TYPE_BGM, 153);
        player.Play(Music());
        player.PlayJingle(Effect(), 500);
        // Nothing here calls UpdateJingle, so the frames of the stage must do it.
        for (int frame = 0; frame < 40; frame++)
            stage.Frame();
        Assert.Equal(153, player.GetVolume(SoundPlayer.TYPE_BGM));
    }

    [Fact]
    public void A_muted_effect_is_not_started_but_muted_music_is()
    {
        var player = SoundPlayer.GetInstance();
        var (music, effect) = (Music(), Effect());
        player.SetMute(SoundPlayer.TYPE_BGM, true);
        player.SetMute(SoundPlayer.TYPE_SE, true);
        player.Play(music);
        player.Play(effect);
        Assert.Equal(SoundBase.PLAYING, music.GetState());
        Assert.Equal(SoundBase.PAUSED, effect.GetState());
    }
}
