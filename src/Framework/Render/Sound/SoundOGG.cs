/*
 * Plays a clip through a port of SoundPlayer. Play and SetVolume go through Guarded, which moves
 * the work to the UI thread if needed and turns an exception into a log entry and a stop. Start
 * restarts a sound that still plays, or claims a port and sets volume, loop, pitch and position
 * before the voice begins. Looped sounds also enter the playing list, and Stop gives up both port
 * and list entry.
 */
namespace vanto.nexa.ui;

/// <summary>A compressed clip from the game's content folder.</summary>
public class SoundOGG : SoundBase
{
    public SoundOGG(AudioClip clip, int type, int loop) : base(clip, type, loop) { }

    public static SoundOGG Load(string file)
    {
        // Cuts the extension off: "bgm/title.ogg" is loaded as "bgm/title".
        int dot = file.LastIndexOf('.');
        string path = dot < 0 ? file : file[..dot];
        AudioClip clip = null;
        // The next line reads clip, so the closure must have finished when Run returns.
        UiThread.Run(() => clip = Machine.Audio.Load(path));
        return new SoundOGG(clip, SoundPlayer.TYPE_SE, SoundPlayer.LOOP_NONE);
    }

    public static SoundOGG Load(InputStream stream) => throw new Exception("load:ストリームからのロードは対応していません。");

    public static SoundOGG Load(byte[] data) => throw new Exception("load:バイナリからのロードは対応していません。");

    public override void Play(int volume, bool mute) => Guarded("Play", volume, mute, static (sound, volume, mute) => sound.Start(volume, mute));

    void Start(int volume, bool mute)
    {
        var player = SoundPlayer.GetInstance();
        // A sound that still plays keeps its port and jumps to the reserved time, or to 0 without
        // one.
        if (GetState() == PLAYING)
        {
            SetVolume(volume, mute);
            Bound.Time = TakeReserve();
            return;
        }
        // Clears what an earlier play left bound, so the early returns below leave no port or list
        // entry behind.
        Stop();
        // A muted effect is dropped, but muted music starts at volume 0, so that unmuting can
        // bring a looped piece back.
        if (mute && type_ == SoundPlayer.TYPE_SE)
            return;

        bool looped = loop_ != SoundPlayer.LOOP_NONE;
        // With these values a one-shot effect can only push out another one, while a looped sound
        // may take any port.
        priority_ = looped ? MAX_PRIORITY : type_ == SoundPlayer.TYPE_SE ? MIN_PRIORITY : NORM_PRIORITY;
        // Other music replaces the piece kept for after the jingle; without a reserve, EndJingle
        // skips that piece.
        if (type_ == SoundPlayer.TYPE_BGM && player.jinglePauseBgm_ is { } paused && paused != this)
        {
            paused.playTimeReserve_ = float.NaN;
            player.jinglePauseBgm_ = null;
        }

        int port = player.GetPort(priority_);
        if (port == -1)
            return;
        player.RemovePort(port);
        player.SetPort(port, this);
        // Only now, since SetVolume does nothing before the port is bound.
        SetVolume(volume, mute);

        var source = Bound;
        source.Loop = looped;
        if (looped)
            player.AddPlayingList(this);
        source.Pitch = pitch_;
        source.Time = TakeReserve();
        source.Play();
    }

    /// <summary>
    /// Hands the reserve out once: 12.5 comes back the first time, 0 the next.
    /// </summary>
    float TakeReserve()
    {
        float time = float.IsNaN(playTimeReserve_) ? 0 : playTimeReserve_;
        playTimeReserve_ = float.NaN;
        return time;
    }

    public override void SetVolume(int volume, bool mute)
    {
        if (Bound != null)
            Guarded("SetVolume", volume, mute, static (sound, volume, mute) =>
                sound.Bound.Volume = mute ? 0 : Math.Clamp(Level(volume) * sound.baseVolume_ / SoundPlayer.MAX_VOLUME, 0, 1));
    }

    static float Level(int volume)
    {
        // Whole-number division: 127 becomes 12, and anything from 0 to 9 becomes 0.
        if (Config.NEXA_EDITOR)
            volume = volume * 10 / 100;
        if (Config.APPLI_TYPE != Config.APPLITYPE_STEAM)
            return volume / 255f;
        // On a desktop the lower steps of the volume setting must stay audible beside other programs.
        return volume > 254 ? 1 : Graph.Easing(0f, 0.6f, 204, volume, -50);
    }

    public override void Stop()
    {
        if (!UiThread.IsCurrent)
        {
            UiThread.Run(Stop);
            return;
        }
        var player = SoundPlayer.GetInstance();
        // The voice must stop before the port is removed, because afterwards Bound no longer finds
        // it.
        Bound?.Stop();
        player.RemovePort(this);
        if (loop_ != SoundPlayer.LOOP_NONE)
            player.RemovePlayingList(this);
    }

    public override void Dispose()
    {
        // The voice has to let go of the clip before the base class disposes it.
        Stop();
        base.Dispose();
    }

    /// <summary>
    /// Only a definite false from the app sends the query to the UI thread; with no current app it
    /// runs right here.
    /// </summary>
    public override int GetState()
    {
        // Asked in every frame while a jingle plays: no closure on the usual road.
        if (IApplication.GetCurrentApp()?.CheckUiThread() != false)
            return QueryState();
        return (int)UiThread.Run(() => (object)QueryState());
    }

    /// <summary>A sound that fails is stopped and told in the log; the game goes on without it.</summary>
    void Guarded(string step, int volume, bool mute, Action<SoundOGG, int, bool> work)
    {
        // Guarded runs again on the UI thread, so the try block surrounds the work there.
        if (!UiThread.IsCurrent)
        {
            HandOver(step, volume, mute, work);
            return;
        }
        try
        {
            work(this, volume, mute);
        }
        catch (Exception e)
        {
            Log.Info(this + " " + step, e);
            Stop();
        }
    }

    // Apart from its caller, which would make the closure even where nothing is handed over.
    void HandOver(string step, int volume, bool mute, Action<SoundOGG, int, bool> work) => UiThread.Run(() => Guarded(step, volume, mute, work));
}
