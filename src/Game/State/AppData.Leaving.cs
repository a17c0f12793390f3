namespace main;

// Whoever leaves a running game finds it again as it was. But no save holds screens, and what a story still has in store for the
// player would be lost with them. So the game is packed again and again while none is open: the story comes again.
partial class AppData
{
    /// <summary>The game as it was packed last, without its sections; null: not yet.</summary>
    Property packed_;

    /// <summary>They keep their room, so that packing takes no memory.</summary>
    readonly ByteArrayOutputStream[] sections_ = [.. Enumerable.Range(0, SAVEB_SAVELAST).Select(_ => new ByteArrayOutputStream())];

    void Pack()
    {
        saveLine_ = 0;
        BookEffects();
        Set_saveDataVersion();
        save_.pros[SAVEP_EVENT_NUM].ints = eventNum_;
        saveLine_ = 1;
        var packed = packed_ ?? new Property(save_);
        // Half of one game and half of another would be worse than none.
        packed_ = null;
        save_.ints.CopyTo(packed.ints, 0);
        save_.lngs.CopyTo(packed.lngs, 0);
        save_.strs.CopyTo(packed.strs, 0);
        eventNum_.CopyTo(packed.pros[SAVEP_EVENT_NUM].ints, 0);
        for (var section = 0; section < SAVEB_SAVELAST; section++)
        {
            sections_[section].Reset();
            WriteSection(section, sections_[section]);
            saveLine_ = 100 + section;
        }
        packed_ = packed;
    }

    /// <summary>Packs the running game, which could be saved now.</summary>
    /// <param name="canWait">Does nothing while money rises over somebody, who would have to hand it over at once.</param>
    /// <returns>False: it has waited.</returns>
    public bool KeepInMind(bool canWait)
    {
        if (canWait && HasUnbookedEffects())
            return false;
        try
        {
            Pack();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error(e);
        }
        return true;
    }

    /// <summary>The player leaves the running game. Where that can't be written, the old auto-save stays.</summary>
    /// <param name="isNow">The game could be saved now.</param>
    public void Leave(bool isNow)
    {
        if (packed_ == null)
            return;
        try
        {
            if (isNow)
                SaveGame(true, true);
            else
                WritePacked(true);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error(e);
        }
    }

    /// <inheritdoc/>
    public override void AbandonSaves()
    {
        base.AbandonSaves();
        packed_ = null;
    }
}
