/*
 * Holds the settings of one clip and passes changes on to the voice of the port that SoundPlayer
 * gave it, if there is one. Bound looks that voice up at each use, so pitch and loop can be set
 * without a port and wait in their fields for the next start. Derived classes supply playing,
 * stopping, volume and state, with QueryState as a common answer for the last. The constructor
 * enters each sound in a shared list and Dispose takes it out, both under the list's lock.
 */
using System.Runtime.CompilerServices;

namespace vanto.nexa.ui;

/// <summary>A clip with its type, loop setting and priority. It is heard while it is bound to a port of the player.</summary>
public abstract class SoundBase
{
    public const int MAX_VOLUME_SPF = 127;
    public const int EVENT_END = -1;
    public const int EVENT_LOOP = -2;
    public const int EVENT_PAUSE = -3;

    public const int NO_DATA = 0;
    public const int READY = 1;
    public const int PLAYING = 2;
    public const int PAUSED = 3;

    public const int MIN_PRIORITY = 0;
    public const int NORM_PRIORITY = 1;
    public const int MAX_PRIORITY = 2;

    protected static readonly Vector<SoundBase> soundList_ = new();

    protected string name_ = "";
    protected AudioClip data_;
    protected int type_;
    /// <summary>0 plays once, anything else for ever.</summary>
    protected int loop_;
    /// <summary>
    /// GetPort compares it when all ports are taken; SoundOGG works it out again when it starts on
    /// a port.
    /// </summary>
    protected internal int priority_ = NORM_PRIORITY;
    protected float pitch_ = 1;
    protected int baseVolume_ = SoundPlayer.MAX_VOLUME;
    /// <summary>Seconds at which the next play starts; NaN = at the beginning.</summary>
    protected internal float playTimeReserve_ = float.NaN;

    protected SoundBase(AudioClip clip, int type, int loop)
    {
        (data_, type_, loop_) = (clip, type, loop);
        // Clips are made on the loader's thread while the game's own thread may release others.
        lock (soundList_)
            soundList_.AddElement(this);
    }

    public abstract void Play(int volume, bool mute);
    public abstract void SetVolume(int volume, bool mute);
    public abstract void Stop();
    public abstract int GetState();

    public virtual void Dispose()
    {
        // The delegate holds the clip itself, not the field, so clearing data_ next does not take
        // the clip away from the call.
        if (data_ != null)
            UiThread.Run(data_.Dispose);
        data_ = null;
        type_ = SoundPlayer.TYPE_BGM;
        lock (soundList_)
            soundList_.RemoveElement(this);
    }

    public void SetName(string name) => name_ = name;
    public string GetName() => name_;
    public int GetSoundType() => type_;
    public void SetSoundType(int type) => type_ = type;
    public int GetLoop() => loop_;
    public float GetPitch() => pitch_;
    public AudioClip GetData() => data_;

    protected AudioVoice Bound => SoundPlayer.GetInstance().GetAudioSource(this);

    public void SetLoop(int loop)
    {
        loop_ = loop;
        if (Bound is { } source)
            source.Loop = loop == SoundPlayer.LOOP_INFINITY;
    }

    public void SetPitch(float pitch)
    {
        pitch_ = pitch;
        // The voice is looked up inside the closure, so a port lost before it runs leaves nothing
        // to set.
        UiThread.Run(() =>
        {
            if (Bound is { } source)
                source.Pitch = pitch;
        });
    }

    public void SetBaseVolume(int volume)
    {
        baseVolume_ = volume;
        var player = SoundPlayer.GetInstance();
        SetVolume(player.GetVolume(type_), player.IsMute(type_));
    }

    /// <summary>Seconds, or NaN while nothing of it plays.</summary>
    public float GetTime() => Bound is { } source ? source.Time : float.NaN;

    public void SetTime(float time)
    {
        // During a jingle the time is only reserved; EndJingle applies it to listed music. Without
        // a port it waits for the next start.
        if (Bound is { } source && SoundPlayer.GetInstance().jingleState_ != SoundPlayer.JingleState.Play)
            source.Time = time;
        else
            playTimeReserve_ = time;
    }

    protected int QueryState()
    {
        if (data_ == null)
            return NO_DATA;
        // PAUSED also covers a sound that has run out or has no port.
        return Bound is { IsPlaying: true } ? PLAYING : PAUSED;
    }

    public override string ToString() => "[" + name_ + "] " + base.ToString();

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);
}
