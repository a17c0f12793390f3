namespace main;

// Whoever leaves a running game finds it again as it was. But no save holds screens, and what a story still has in store for the
// player would be lost with them. So the game is packed again and again while none is open: the story comes again.
partial class AppData
{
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
    /// <returns>Why it can't be written, or null.</returns>
    public Exception Leave(bool isNow)
    {
        if (packed_ == null)
            return null;
        try
        {
            if (isNow)
                SaveGame(true, true);
            else
                WritePacked(true);
            // The end of the program asks for it once more.
            packed_ = null;
            return null;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error(e);
            return e;
        }
    }

    /// <inheritdoc/>
    public override void AbandonSaves()
    {
        base.AbandonSaves();
        packed_ = null;
    }
}
