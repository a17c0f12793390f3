namespace system.service;

// Each part of the service writes a block of its own behind its length, so that a part may change without the others.
partial class VantoService
{
    protected override void OnWrite(OutputStream os)
    {
        foreach (var block in (byte[][])[migration_.Write(), billing_.Write(), friend_.Write(), lineup_.Write()])
            StreamUtil.Write(os, block, true);
    }

    protected override void OnLoad(InputStream stream)
    {
        // States from before games could move have no block for it.
        if (Check(FLAG_MIGRATION_SYSTEM_SAVE_DATA))
            migration_.Load(StreamUtil.Read(stream, true));
        AnnounceMigration();
        billing_.Load(StreamUtil.Read(stream, true));
        friend_.Load(StreamUtil.Read(stream, true));
        lineup_.Load(StreamUtil.Read(stream, true));
    }

    /// <summary>The flags stand before the blocks: the next state must already say that it has this one.</summary>
    void AnnounceMigration() => On(FLAG_MIGRATION_SYSTEM_SAVE_DATA);

    protected override void OnNewGame(bool take)
    {
        billing_.NewGame(take);
        friend_.ForgetBonusChecks();
    }

    protected override void OnLoadGame(InputStream stream)
    {
        billing_.LoadGame(StreamUtil.Read(stream, true));
        StreamUtil.Read(stream, true);
        friend_.ForgetBonusChecks();
    }

    protected override void OnWriteGame(OutputStream os)
    {
        StreamUtil.Write(os, billing_.WriteGame(), true);
        StreamUtil.Write(os, friend_.WriteGame(), true);
    }

    /// <summary>What belongs to the player. From any thread; throws where it can't be written.</summary>
    public override void Save() => UiThread.Run(apdat_.WriteSystem);

    /// <summary>The running game as well, in both of its records: what was bought is in whichever the player loads.</summary>
    public override void SaveAll() => UiThread.Run(() =>
    {
        apdat_.IsServiceHeld = true;
        try
        {
            if (apdat_.save_ != null)
            {
                apdat_.SaveGame(true, true);
                apdat_.SaveGame(false, true);
            }
        }
        finally
        {
            apdat_.IsServiceHeld = false;
        }
        apdat_.WriteSystem();
    });
}
