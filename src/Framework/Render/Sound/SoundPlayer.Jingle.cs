/*
 * Takes a jingle through three states. StartJingle saves the music's volume and positions,
 * silences it and plays the jingle; UpdateJingle has to be called repeatedly, as it notices the
 * end and lets the wait pass before EndJingle puts the music back. PlayJingle with null ends
 * everything at once. While playJingleNow_ is set, SetVolume keeps the saved volume, which any
 * other change of music volume discards.
 */
namespace vanto.nexa.ui;

// A short piece silences the music, which goes on unheard and is then put back to where it was.
public partial class SoundPlayer
{
    internal enum JingleState
    {
        None = 0,
        Play = 1,
        End = 2,
    }

    internal JingleState jingleState_;
    SoundBase jingle_;
    long jingleEndTime_;
    /// <summary>Music volume from before the jingle; -1 while none is kept.</summary>
    int jingleBgmVolume_ = -1;
    internal SoundBase jinglePauseBgm_;
    int jingleAfterWait_ = 20;
    bool playJingleNow_;

    public void PlayJingle(SoundBase sound) => PlayJingle(sound, 1000);

    /// <param name="afterWait">Milliseconds between the end of the jingle and the return of the music.</param>
    public void PlayJingle(SoundBase sound, int afterWait)
    {
        playJingleNow_ = true;
        try
        {
            if (sound != null)
                StartJingle(sound, afterWait);
            else
                EndJingle();
        }
        finally
        {
            playJingleNow_ = false;
        }
    }

    void StartJingle(SoundBase sound, int afterWait)
    {
        // A jingle started over another finds the music already at 0, so the volume saved first
        // must stay.
        if (jingleBgmVolume_ == -1)
            jingleBgmVolume_ = volume_[TYPE_BGM];
        jingleAfterWait_ = afterWait;
        for (int i = 0; i < playingList_.Size(); i++)
        {
            var music = playingList_.ElementAt(i);
            if (music.GetSoundType() != TYPE_BGM)
                continue;
            // NaN for a piece without a port, which EndJingle then skips.
            music.playTimeReserve_ = music.GetTime();
            jinglePauseBgm_ = music;
        }
        jingleState_ = JingleState.Play;
        jingle_ = sound;
        SetVolume(TYPE_BGM, 0);
        Play(sound);
    }

    void EndJingle()
    {
        // Must come before SetTime below, which in state Play would only reserve the time again
        // instead of moving the voice.
        jingleState_ = JingleState.None;
        jingle_?.Stop();
        jingle_ = null;
        // With no saved volume, as after a change from outside during the jingle, volume and
        // positions stay as they are.
        if (jingleBgmVolume_ == -1)
            return;
        for (int i = 0; i < playingList_.Size(); i++)
        {
            var music = playingList_.ElementAt(i);
            if (music.GetSoundType() != TYPE_BGM || float.IsNaN(music.playTimeReserve_))
                continue;
            music.SetTime(music.playTimeReserve_);
            music.playTimeReserve_ = float.NaN;
        }
        jinglePauseBgm_ = null;
        SetVolume(TYPE_BGM, jingleBgmVolume_);
        jingleBgmVolume_ = -1;
    }

    public void UpdateJingle()
    {
        switch (jingleState_)
        {
            case JingleState.Play:
                // A jingle that lost its port reports PAUSED too, and so counts as ended.
                if (jingle_ != null && jingle_.GetState() is not (SoundBase.PAUSED or SoundBase.NO_DATA))
                    return;
                jingleState_ = JingleState.End;
                jingle_ = null;
                jingleEndTime_ = JSystem.CurrentTimeMillis();
                break;
            case JingleState.End:
                long waited = JSystem.CurrentTimeMillis() - jingleEndTime_;
                // A negative wait means the clock was set back; the music then returns at once.
                // The 1000 has no effect, as ending ignores it.
                if (waited < 0 || waited >= jingleAfterWait_)
                    PlayJingle(null, 1000);
                break;
        }
    }
}
