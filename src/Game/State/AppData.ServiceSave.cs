namespace main;

// What the online service keeps: the player's part in the system save, the game's in each saved game. While the service is
// closed, both blocks stay as they were loaded.
partial class AppData
{
    static VantoBase OpenService => VantoBase.GetInstance() is { } service && service.IsInit() ? service : null;

    /// <summary>
    /// The system save keeps the service's last state. Each saved game writes the system save too; what the service hands
    /// over to the game has left it for good only when all records of that game have it.
    /// </summary>
    public bool IsServiceHeld { get; set; }

    void PackService()
    {
        if (!IsServiceHeld && OpenService is { } service)
            sysSave_.bins[SYSSAVEB_SERVICE] = service.Write();
    }

    void PackServiceOfGame()
    {
        if (OpenService is { } service)
            save_.bins[SAVEB_SERVICE] = service.WriteGame();
    }

    /// <summary>A save from before the service was opened has no block: it begins like a new game.</summary>
    public void UnpackServiceOfGame()
    {
        if (save_.bins[SAVEB_SERVICE] is { Length: > 0 } block)
            OpenService?.LoadGame(block);
        else
            StartServiceOfGame();
    }

    /// <summary>What the player has bought for games holds in each new one.</summary>
    public void StartServiceOfGame() => OpenService?.NewGame(true);
}
