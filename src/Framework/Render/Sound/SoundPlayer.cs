/*
 * Lends a small set of voices to sounds and keeps volume, mute and master switch for music and
 * effects. Play hands the type's values to the sound, which asks GetPort for a place, binds itself
 * with SetPort and, if looped, enters playingList_; its Stop takes both back. Reflect carries
 * later changes to the listed sounds. GetInstance creates the shared player on first use, and
 * again after Dispose, with default settings. No lock guards this state, so SoundOGG changes ports
 * and list on the UI thread.
 */
namespace vanto.nexa.ui;

/// <summary>
/// Four playback ports shared by music and effects. A sound takes a free port, or the port of the least important
/// sound that is not more important than itself.
/// </summary>
public partial class SoundPlayer
{
    public const int MAX_VOLUME = 255;
    public const int MAX_PRIO = 255;
    public const int TYPE_BGM = 0;
    public const int TYPE_SE = 1;
    public const int TYPE_MAX = 2;
    public const int LOOP_NONE = 0;
    public const int LOOP_INFINITY = -1;
    public const int LOOP_MAX = 255;

    const int PORTS = 4;

    /// <summary>A port is free while it has no sound.</summary>
    internal sealed class Port
    {
        public AudioVoice component;
        public SoundBase sound;
    }

    static SoundPlayer instance_;

    int[] volume_;
    bool[] mute_;
    /// <summary>Only looped sounds stand here: they alone follow a change of volume while they play.</summary>
    Vector<SoundBase> playingList_;
    Port[] port_;
#pragma warning disable CS0414 // Nothing reads it yet.
    bool suspend2_;
#pragma warning restore CS0414
    bool isSilentMode_;
    /// <summary>
    /// A switch for each type, 0 or 1, multiplied into the volume that a sound receives.
    /// </summary>
    int[] masterVolume_;

    public static SoundPlayer GetInstance()
    {
        if (instance_ == null)
        {
            instance_ = new SoundPlayer();
            instance_.Init();
        }
        return instance_;
    }

    /// <summary>
    /// Starts afresh: listed sounds stop, the old voices are disposed and volumes return to their
    /// defaults.
    /// </summary>
    public static void Init(bool usePort)
    {
        instance_?.Dispose();
        GetInstance();
    }

    public void Init()
    {
        playingList_ = new Vector<SoundBase>();
        volume_ = [127, 127];
        mute_ = [false, false];
        masterVolume_ = [1, 1];
        port_ = new Port[PORTS];
        for (int i = 0; i < port_.Length; i++)
            port_[i] = new Port { component = Machine.Audio.CreateVoice() };
        isSilentMode_ = false;
    }

    public void Dispose()
    {
        if (instance_ == null)
            return;
        // Stopping comes first, while the voices still exist, and instance_ is cleared last:
        // SoundOGG.Stop calls GetInstance, which would otherwise create a new player in the middle
        // of this.
        StopAll();
        foreach (var port in port_)
            port.component.Dispose();
        instance_ = null;
    }

    #region Volume

    public int GetVolume(int type) => volume_[type];

    public void SetVolume(int type, int volume)
    {
        // A music volume set from outside the jingle code is the one to keep, so the saved one is
        // dropped and EndJingle cannot overwrite it.
        if (type == TYPE_BGM && !playJingleNow_)
            jingleBgmVolume_ = -1;
        volume_[type] = volume;
        Reflect(type);
    }

    public bool IsMute(int type) => mute_[type];

    public void SetMute(int type, bool mute)
    {
        mute_[type] = mute;
        Reflect(type);
    }

    public void SetMasterVolume(int type, int vol)
    {
        // Works as a switch, not a scale: 80 counts as 1 and leaves the type's own volume, 0
        // silences it.
        masterVolume_[type % TYPE_MAX] = vol > 0 ? 1 : 0;
        // Setting the present value again makes Reflect pass on the new product.
        SetVolume(type, volume_[type]);
    }

    public void ReflectVolumeAndMute()
    {
        for (int type = 0; type < TYPE_MAX; type++)
        {
            SetVolume(type, volume_[type]);
            SetMute(type, mute_[type]);
        }
    }

    void Reflect(int type)
    {
        for (int i = 0; i < playingList_.Size(); i++)
        {
            var sound = playingList_.ElementAt(i);
            if (sound.GetSoundType() == type)
                sound.SetVolume(volume_[type] * masterVolume_[type], mute_[type]);
        }
    }

    #endregion

    #region Playing

    public void Play(SoundBase s)
    {
        if (isSilentMode_)
            return;
        int type = s.GetSoundType();
        // With the master switch at 0 a sound still starts, at volume 0. Mute goes separately,
        // because SoundOGG does not start a muted effect at all.
        s.Play(volume_[type] * masterVolume_[type], mute_[type]);
    }

    public void Stop(SoundBase s) => s.Stop();

    /// <summary>
    /// Reaches the listed sounds only; a one-shot plays on to its end.
    /// </summary>
    public void StopAll()
    {
        // From the end: each stop takes its sound off the list.
        for (int i = playingList_.Size() - 1; i >= 0; i--)
            playingList_.ElementAt(i).Stop();
        // Stop leaves a sound listed if its loop setting has become LOOP_NONE since it started;
        // this takes out such entries.
        playingList_.RemoveAllElements();
    }

    /// <summary>The game stands still without focus, and its sound with it. Called in every such frame.</summary>
    public void Suspend()
    {
        suspend2_ = true;
        Machine.Audio.Paused = true;
    }

    public void Resume()
    {
        suspend2_ = false;
        Machine.Audio.Paused = false;
    }

    public bool IsSilentMode() => false;

    public bool IsOtherAudioPlay() => false;

    public void UpdateOtherAudioPlay() { }

    public void OnReceive(object context, object intent) { }

    #endregion

    #region Ports

    public int GetPortMax() => port_.Length;

    /// <summary>
    /// Going from 4 to 2 empties ports 2 and 3 and disposes their voices before the array drops
    /// them. Growing adds empty ports and leaves the present ones playing.
    /// </summary>
    public void SetPortMax(int max)
    {
        if (max == port_.Length)
            return;
        for (int i = max; i < port_.Length; i++)
        {
            RemovePort(i);
            port_[i].component.Dispose();
        }
        int old = port_.Length;
        Array.Resize(ref port_, max);
        for (int i = old; i < max; i++)
            port_[i] = new Port { component = Machine.Audio.CreateVoice() };
    }

    /// <returns>-1 when all ports play something more important.</returns>
    public int GetPort(int priority)
    {
        // A sound that ran out may still hold its port; such ports are freed here, when the next
        // one is asked for.
        for (int i = 0; i < port_.Length; i++)
        {
            if (port_[i].sound != null && !port_[i].component.IsPlaying)
                RemovePort(i);
        }
        for (int i = 0; i < port_.Length; i++)
        {
            if (port_[i].sound == null)
                return i;
        }
        // Every port has a sound by now. Going up from 0 finds the least important first, and the
        // lowest index among equals. Priorities 2, 1, 0, 1 with a request of 1 give port 2; four
        // times 2 gives -1. The port is only chosen here, and the caller has to empty it.
        for (int p = 0; p <= priority; p++)
        {
            for (int i = 0; i < port_.Length; i++)
            {
                if (port_[i].sound.priority_ == p)
                    return i;
            }
        }
        return -1;
    }

    /// <summary>
    /// Null tells SoundBase that the sound has no port, and so no voice to change or ask.
    /// </summary>
    public AudioVoice GetAudioSource(SoundBase sound)
    {
        foreach (var port in port_)
        {
            if (port.sound == sound)
                return port.component;
        }
        return null;
    }

    public void SetPort(int port, SoundBase sound)
    {
        if (port_[port].sound != null)
            RemovePort(port);
        port_[port].component.Clip = sound.GetData();
        port_[port].sound = sound;
    }

    /// <summary>
    /// Unbinds without calling the sound's Stop, so a looped sound pushed out by another stays in
    /// the playing list, where volume changes pass it by until it has a port again.
    /// </summary>
    public void RemovePort(int port)
    {
        port_[port].component.Clip = null;
        port_[port].sound = null;
    }

    public void RemovePort(SoundBase sound)
    {
        for (int i = 0; i < port_.Length; i++)
        {
            if (port_[i].sound == sound)
                RemovePort(i);
        }
    }

    public void AddPlayingList(SoundBase sound)
    {
        // Listed once at most, so that Reflect reaches each sound once.
        if (!playingList_.Contains(sound))
            playingList_.AddElement(sound);
    }

    public void RemovePlayingList(SoundBase sound) => playingList_.RemoveElement(sound);

    /// <summary>
    /// The live list, not a copy: stopping a looped sound while walking it forward shifts the
    /// entries behind it.
    /// </summary>
    public Vector<SoundBase> GetPlayingList() => playingList_;

    #endregion
}
