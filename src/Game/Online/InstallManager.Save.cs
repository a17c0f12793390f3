/*
 * Turns the state of the bonus into bytes and back. WriteSendData describes the game and its past
 * bonuses for the companion application and the account server, while Write and Load keep the same
 * state in two blocks of a Property. The streams carry no field names, so order and width of the
 * fields are the format: a change in Write needs the same change in Load. WriteInstallations
 * serves both the message and the save.
 */
namespace system.service;

// What the companion application and the account server are told, and what a save keeps.
partial class InstallManager
{
    // Blocks of the save.
    const int INSTALLSAVEB_INSTALL_BONUS = 0;
    const int INSTALLSAVEB_GAME_APPLI_STATE_LIST = 1;

    /// <param name="objId">The player's account; null for none.</param>
    public byte[] WriteSendData(string objId)
    {
        // LaunchBonusFlow passes no account, which goes out as a single space; the requests of
        // InstallForm pass the player's.
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteString(os, string.IsNullOrEmpty(objId) ? " " : objId);
        StreamUtil.WriteInt(os, Config.PID);
        StreamUtil.WriteString(os, IApplication.GetCurrentApp()?.GetPackageName() ?? VantoPlugin.GetPackageName());
        StreamUtil.WriteByte(os, (byte)0);
        // The number of rows goes first: the default table gives 2, then its two rows.
        var rates = GetBonusItemRateTable();
        StreamUtil.WriteInt(os, rates.Length);
        foreach (var row in rates)
            StreamUtil.WriteArray(os, row, sizeof(int));
        StreamUtil.WriteString(os, BONUS_NAME);
        StreamUtil.WriteByte(os, hasReceivedToday_);
        StreamUtil.WriteLong(os, lastReceivedTimeMillis_);
        StreamUtil.WriteInt(os, LAYOUT_ID);
        StreamUtil.WriteByte(os, (byte)1);
        StreamUtil.WriteInt(os, state_);
        StreamUtil.WriteInt(os, BONUS_MAX);
        WriteInstallations(os);
        GameAppliState.WriteList(os, gameAppliStateList_);
        return os.ToByteArray();
    }

    void WriteInstallations(OutputStream os)
    {
        // The count is a short, so it holds up to 32767 entries; Load reads it to know how many
        // pairs follow.
        StreamUtil.WriteShort(os, (short)installList_.Count);
        foreach (var (gid, time) in installList_)
        {
            StreamUtil.WriteInt(os, gid);
            StreamUtil.WriteLong(os, time);
        }
    }

    public byte[] Write()
    {
        VantoService.GetInstance().On(VantoService.FLAG_INSTALL_BONUS_SYSTEM_SAVE_DATA);
        var bonus = new ByteArrayOutputStream();
        StreamUtil.WriteByte(bonus, hasReceivedToday_);
        StreamUtil.WriteLong(bonus, lastReceivedTimeMillis_);
        StreamUtil.WriteInt(bonus, state_);
        WriteInstallations(bonus);
        var states = new ByteArrayOutputStream();
        GameAppliState.WriteList(states, gameAppliStateList_);
        return MakeSave(bonus.ToByteArray(), states.ToByteArray()).ToByteArray();
    }

    /// <summary>The number, the text and the last two blocks are always empty.</summary>
    static Property MakeSave(byte[] bonus, byte[] states) => new([], [0], [], [""], [bonus, states, [], []]);

    public void Load(byte[] data)
    {
        // The empty save gives Load the same block layout that Write used.
        var save = MakeSave([], []);
        save.Load(data);
        if (save.bins[INSTALLSAVEB_INSTALL_BONUS] is { Length: > 0 } bonus)
        {
            // The parts of a tuple are evaluated from left to right, so the reads follow the order
            // of Write: byte, long, int. The same holds for the arguments of each entry below.
            var stream = new ByteArrayInputStream(bonus);
            (hasReceivedToday_, lastReceivedTimeMillis_, state_) = ((sbyte)stream.Read(), StreamUtil.ReadLong(stream), StreamUtil.ReadInt(stream));
            // Starts afresh, so that loading replaces the entries instead of adding to them. An
            // empty block never gets here and leaves the present state as it is.
            installList_ = [];
            for (int count = StreamUtil.ReadShort(stream); count > 0; count--)
                installList_.Add(new(StreamUtil.ReadInt(stream), StreamUtil.ReadLong(stream)));
        }
        if (save.bins[INSTALLSAVEB_GAME_APPLI_STATE_LIST] is { Length: > 0 } states)
            gameAppliStateList_ = GameAppliState.ReadList(new ByteArrayInputStream(states));
    }

    // A game keeps nothing of its own.
    public void NewGame(bool take) { }
    public void LoadGame(byte[] data) { }

    /// <summary>
    /// The flag is turned on though the block is empty; LoadGame accordingly ignores its data.
    /// </summary>
    public byte[] WriteGame()
    {
        VantoService.GetInstance().On(VantoService.FLAG_INSTALL_BONUS_GAME_SAVE_DATA);
        return [];
    }
}
