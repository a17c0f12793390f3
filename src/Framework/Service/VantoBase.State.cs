namespace vanto.nexa.system;

// What is kept of the service: its own state, a small block in every saved game, and saves that wait for the end of a frame.
partial class VantoBase
{
    public void Load(byte[] data) { }
    public byte[] Write() => [];

    public void NewGame(bool take) => GetInstance().SetGameState(true);
    public void LoadGame(byte[] data) => GetInstance().SetGameState(true);
    public byte[] WriteGame() => [];

    /// <summary>Any of the bits is set.</summary>
    public bool Check(int bits) => (Volatile.Read(ref flag_) & bits) != 0;
    public void On(int bits) => Interlocked.Or(ref flag_, bits);
    public void Off(int bits) => Interlocked.And(ref flag_, ~bits);

    /// <summary>Saves at the end of this frame.</summary>
    /// <param name="all">The running game too.</param>
    public void SetReserveSave(bool all) => reserveSave = Math.Max(reserveSave, all ? 2 : 1);
    public void SetReserveSaveEnable(bool enable) => reserveSaveEnable = enable;
}
