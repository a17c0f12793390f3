/*
 * Writes a facility to a save and reads it back. Serialize and Deserialize go through the fields
 * in the same order and widths, with no names between them, so a change to one needs the same
 * change in the other. A kind, tile or number of bonus rows that can't be right stops the load
 * with IllegalFileException, and several other numbers are bounded at the end. Guests are only
 * noted by Deserialize; Deserialize_final looks them up later.
 */
namespace game;

partial class Tenant
{
    /// <summary>Guests inside by kind and number, until all objects are loaded.</summary>
    int[][] deserializeFinal_tenantUserParam_ = [];

    /// <summary>What is handed out one by one: far more goods than a guest buys, and more bonus points than anybody lets pile up.</summary>
    const int Most = 999;

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteInt(os, tenantUId_);
        StreamUtil.WriteShort(os, (short)tenantDataId_);
        StreamUtil.WriteShort(os, (short)state_);
        StreamUtil.WriteInt(os, stateCnt_);
        StreamUtil.WriteShort(os, (short)build_townPopular);
        StreamUtil.WriteInt(os, flag_);
        SaveStream.WriteGuests16(os, tenantUserList_);
        StreamUtil.WriteShort(os, (short)tenantFukidashi.Size());
        foreach (var balloon in tenantFukidashi)
            WritePair(os, balloon);
        WritePair(os, baseAddress_);
        // No count is written for bonusValue_ and records_: the reader relies on the lengths of
        // its own arrays.
        foreach (var bonus in bonusValue_)
            StreamUtil.WriteInt(os, bonus);
        foreach (var record in records_)
            WriteIntPair(os, record);
        StreamUtil.WriteShort(os, (short)tenantBonusList_.Size());
        foreach (var giver in tenantBonusList_)
            WriteIntPair(os, giver);
        StreamUtil.WriteInt(os, buildTime_);
        WriteIntPair(os, strenBonusData);
        SaveStream.WriteInts16(os, paramI_);
        StreamUtil.WriteShort(os, (short)mapchips_.Length);
        foreach (var tile in mapchips_)
            WritePair(os, tile.address_);
        StreamUtil.WriteShort(os, (short)useGPosAry_.Length);
        foreach (var seat in useGPosAry_)
        {
            StreamUtil.WriteShort(os, (short)seat.Length);
            foreach (var place in seat)
                StreamUtil.WriteVector3D(os, place);
        }
        StreamUtil.WriteShort(os, (short)bonusI_.Length);
        foreach (var bonus in bonusI_)
            SaveStream.WriteInts16(os, bonus);
    }

    /// <summary>
    /// Expects a new facility, because balloons and bonus givers are added to the lists and don't
    /// replace what is there. The map must be loaded already, since the tiles are looked up in it.
    /// </summary>
    public void Deserialize(InputStream stream)
    {
        tenantUId_ = StreamUtil.ReadInt(stream);
        tenantDataId_ = StreamUtil.ReadShort(stream);
        // Checked at once, since GetUse further down finds the kind by this index.
        if (tenantDataId_ < 0 || tenantDataId_ >= apdat_.tenantData_.Length)
            throw new IllegalFileException($"A saved facility is of kind {tenantDataId_} of {apdat_.tenantData_.Length}.");
        state_ = StreamUtil.ReadShort(stream);
        stateCnt_ = StreamUtil.ReadInt(stream);
        build_townPopular = StreamUtil.ReadShort(stream);
        flag_ = StreamUtil.ReadInt(stream);
        deserializeFinal_tenantUserParam_ = SaveStream.ReadGuests16(stream);
        // An entry of two shorts takes 4 bytes; the other counts likewise pass the least size of
        // an entry, such as 8 for two ints.
        for (var rest = SaveStream.ReadCount16(stream, 4); rest > 0; rest--)
            tenantFukidashi.Add(ReadPair(stream));
        baseAddress_ = ReadPair(stream);
        for (var i = 0; i < bonusValue_.Length; i++)
            bonusValue_[i] = StreamUtil.ReadInt(stream);
        for (var i = 0; i < records_.Length; i++)
            records_[i] = ReadIntPair(stream);
        for (var rest = SaveStream.ReadCount16(stream, 8); rest > 0; rest--)
            tenantBonusList_.Add(ReadIntPair(stream));
        buildTime_ = StreamUtil.ReadInt(stream);
        strenBonusData = ReadIntPair(stream);
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        mapchips_ = new Mapchip[SaveStream.ReadCount16(stream, 4)];
        for (var i = 0; i < mapchips_.Length; i++)
            mapchips_[i] = ReadTile(stream);
        useGPosAry_ = new Vector3D[SaveStream.ReadCount16(stream, 2)][];
        for (var i = 0; i < useGPosAry_.Length; i++)
        {
            useGPosAry_[i] = new Vector3D[SaveStream.ReadCount16(stream, 12)];
            for (var j = 0; j < useGPosAry_[i].Length; j++)
                useGPosAry_[i][j] = StreamUtil.ReadVector3D(stream);
        }
        ReadBonuses(stream);
        // The bounds on paramI_ must come after ReadInts16, which replaces the whole array. Saved
        // shorts can be negative, and such an address would fail as an index into
        // Map.MAPCHIP_SPOS.
        SaveStream.Limit(ref baseAddress_[0], 0, Map.MAPCHIP_WNUM - 1);
        SaveStream.Limit(ref baseAddress_[1], 0, Map.MAPCHIP_HNUM - 1);
        SaveStream.Limit(ref paramI_[PARAMI_WAITPLACE_STATE], WAITPLACESTATE_NONE, WAITPLACESTATE_TALK);
        SaveStream.Limit(ref paramI_[PARAMI_ROTATE], 0, GameUtil.DIRECT.Length - 1);
        // The length itself is allowed, as steps count from 1 and 0 means no visit: eating has 3
        // times, so 0 to 3 pass.
        SaveStream.Limit(ref paramI_[PARAMI_TENANTUSE_STATE], 0, TimesByUse[(int)GetUse()].Length);
        SaveStream.Limit(ref paramI_[PARAMI_TENANTUSE_BUYGOODSNUM], 0, Most);
        SaveStream.Limit(ref paramI_[PARAMI_LVUP_BONUS], 0, Most);
    }

    /// <summary>
    /// Only addresses are saved, so the facility gets its tiles from the loaded map.
    /// </summary>
    static Mapchip ReadTile(InputStream stream)
    {
        var address = ReadPair(stream);
        return apdat_.map_.Get_mapchip(address[0], address[1])
            ?? throw new IllegalFileException($"A saved facility stands at {address[0]}, {address[1]}, outside the map.");
    }

    void ReadBonuses(InputStream stream)
    {
        bonusI_ = new int[SaveStream.ReadCount16(stream, 2)][];
        if (bonusI_.Length < BONUSI_INDEX_MAX)
            throw new IllegalFileException($"A saved facility has {bonusI_.Length} kinds of bonus.");
        for (var i = 0; i < bonusI_.Length; i++)
            bonusI_[i] = SaveStream.ReadInts16(stream, TENANTPARAM_MAX);
    }

    /// <summary>
    /// To be called once the guests themselves are loaded; the notes are dropped afterwards.
    /// </summary>
    public void Deserialize_final()
    {
        SaveStream.FindGuests(tenantUserList_, deserializeFinal_tenantUserParam_);
        deserializeFinal_tenantUserParam_ = [];
    }

    static void WritePair(OutputStream os, int[] pair)
    {
        StreamUtil.WriteShort(os, (short)pair[0]);
        StreamUtil.WriteShort(os, (short)pair[1]);
    }

    static void WriteIntPair(OutputStream os, int[] pair)
    {
        StreamUtil.WriteInt(os, pair[0]);
        StreamUtil.WriteInt(os, pair[1]);
    }

    /// <summary>
    /// Elements are evaluated from left to right, so the number written first is read first.
    /// </summary>
    static int[] ReadPair(InputStream stream) => [StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream)];
    static int[] ReadIntPair(InputStream stream) => [StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream)];
}
