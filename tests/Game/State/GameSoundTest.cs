/*
 * Checks that PlayBgm swaps one piece of music for another and leaves a piece that already plays
 * alone. Clock and audio of the Machine are replaced before SoundPlayer.Init and the stage are set
 * up, and Dispose takes everything down in reverse, with the Machine put back last.
 */
namespace Larkmoor.Tests.Game.State;

public sealed class GameSoundTest : IDisposable
{
    readonly MachineBefore before = new();
    readonly HandClock time = new();
    readonly HubStage stage;
    readonly SoundBase[] sounds;

    public GameSoundTest()
    {
        Machine.Clock = time;
        Machine.Audio = new SilentAudio();
        SoundPlayer.Init(true);
        stage = new HubStage();
        var second = AudioVoiceTest.Encode(AudioVoiceTest.Hum(1), false);
        // Numbers listed in AppData.BGM become endless music and the others single effects, all
        // sharing one hummed clip.
        sounds = [.. Enumerable.Range(0, 31).Select(id => AppData.BGM.Contains(id)
            ? new SoundOGG(new AudioClip("music", () => second), SoundPlayer.TYPE_BGM, SoundPlayer.LOOP_INFINITY)
            : new SoundOGG(new AudioClip("effect", () => second), SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE))];
        stage.Hub.resSound_ = new ResourceManager { sound = sounds };
    }

    public void Dispose()
    {
        stage.Hub.resSound_ = null;
        stage.Dispose();
        SoundPlayer.GetInstance().Dispose();
        before.Dispose();
    }

    [Fact]
    public void Other_music_takes_the_place_of_what_plays_and_the_same_music_goes_on()
    {
        stage.Hub.PlayBgm(13);
        stage.Hub.PlayBgm(14);
        Assert.NotEqual(SoundBase.PLAYING, sounds[13].GetState());
        Assert.Equal(SoundBase.PLAYING, sounds[14].GetState());

        // The clock moves only by hand, here by 300 milliseconds. An equal time after the second
        // PlayBgm therefore shows that the music was not started again.
        time.Advance(300);
        var played = sounds[14].GetTime();
        stage.Hub.PlayBgm(14);
        Assert.InRange(played, 0.2, 0.4);
        Assert.Equal(played, sounds[14].GetTime());
    }
}
