namespace main;

// What the online service keeps: the player's part in a record of its own, the game's in one beside each save. While the
// service is closed, both stay as they are.
partial class AppData
{
    static VantoBase OpenService => VantoBase.GetInstance() is { } service && service.IsInit() ? service : null;

    /// <summary>
    /// The record keeps the service's last state. Each saved game writes it too; what the service hands over to the game has
    /// left it for good only when all records of that game have it.
    /// </summary>
    public bool IsServiceHeld { get; set; }

    /// <summary>The game's part, as it was loaded.</summary>
    byte[] serviceOfGame_ = [];

    void WriteService()
    {
        if (!IsServiceHeld && OpenService is { } service)
            RecordStore.WriteRecord(RS_BESIDE, RSBESIDE_SERVICE, service.Write());
    }

    /// <summary>Empty before the service was opened for the first time.</summary>
    public static byte[] ReadService() => TryRead(RS_BESIDE, RSBESIDE_SERVICE);

    /// <summary>Empty also for what can't be read: the game goes on without.</summary>
    static byte[] TryRead(int store, int number)
    {
        try
        {
            return RecordStore.ReadRecord(store, number);
        }
        catch (IOException e)
        {
            Log.Error(e);
            return [];
        }
    }

    /// <summary>
    /// Goes before the save, beside the part of the save that is still there: whichever of the two the disk has in the end, it
    /// finds its own.
    /// </summary>
    void WriteServiceOfGame(int number, byte[] save)
    {
        if (OpenService is { } service)
            serviceOfGame_ = service.WriteGame();
        if (serviceOfGame_.Length == 0)
            return;
        var old = TryRead(RS_SYSTEM, number);
        var parts = new Property([], [], [CRC64.GetValue(save), CRC64.GetValue(old)], [], [serviceOfGame_, ReadServiceOfGame(number, old)]);
        RecordStore.WriteRecord(RS_BESIDE, number, parts.ToByteArray());
    }

    static byte[] ReadServiceOfGame(int number, byte[] save)
    {
        var parts = ReadBeside(number);
        var part = Array.IndexOf(parts.lngs ?? [], CRC64.GetValue(save));
        return part >= 0 && part < parts.Size(PropertyBase.TYPE_BIN) ? parts.bins[part] : ReadOldServiceOfGame(save);
    }

    /// <summary>Without contents when it can't be read, or is something else: nobody is locked out because of it.</summary>
    static Property ReadBeside(int number)
    {
        try
        {
            var stored = new Property();
            if (TryRead(RS_BESIDE, number) is { Length: > 0 } record)
                stored.Load(record);
            return stored;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error(e);
            return new();
        }
    }

    /// <summary>A save from before the service was opened has no part: it begins like a new game.</summary>
    public void UnpackServiceOfGame()
    {
        if (serviceOfGame_.Length > 0)
            OpenService?.LoadGame(serviceOfGame_);
        else
            StartServiceOfGame();
    }

    /// <summary>What the player has bought for games holds in each new one.</summary>
    public void StartServiceOfGame() => OpenService?.NewGame(true);
}
