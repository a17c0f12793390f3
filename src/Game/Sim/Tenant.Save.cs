namespace game;

partial class Tenant
{
    /// <summary>Two numbers for each month; nothing fills them.</summary>
    public int[][] records_ = [.. Enumerable.Range(0, 12).Select(_ => new int[2])];

    /// <summary>Who gives a bonus: kind and number among its kind.</summary>
    public Vector<int[]> tenantBonusList_ = new();

    /// <summary>Balloons that wait: kind and counter.</summary>
    public Vector<int[]> tenantFukidashi = new();
    public int[] strenBonusData = new int[2];
    public int[][] bonusI_ = [new int[4], new int[4]];

    /// <summary>Where guests sit or stand: by seat, then by rotation.</summary>
    public Vector3D[][] useGPosAry_ = [];
    public Vector<Character2> tenantUserList_ = new();

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteInt(os, tenantUId_);
        StreamUtil.WriteShort(os, (short)tenantDataId_);
        StreamUtil.WriteShort(os, (short)state_);
        StreamUtil.WriteInt(os, stateCnt_);
        StreamUtil.WriteShort(os, (short)build_townPopular);
        StreamUtil.WriteInt(os, flag_);
        // Guests don't know yet how to be found again.
        StreamUtil.WriteShort(os, (short)0);
        StreamUtil.WriteShort(os, (short)tenantFukidashi.Size());
        foreach (var balloon in tenantFukidashi)
            WritePair(os, balloon);
        WritePair(os, baseAddress_);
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

    public void Deserialize(InputStream stream)
    {
        tenantUId_ = StreamUtil.ReadInt(stream);
        tenantDataId_ = StreamUtil.ReadShort(stream);
        state_ = StreamUtil.ReadShort(stream);
        stateCnt_ = StreamUtil.ReadInt(stream);
        build_townPopular = StreamUtil.ReadShort(stream);
        flag_ = StreamUtil.ReadInt(stream);
        for (var rest = SaveStream.ReadCount16(stream, 8); rest > 0; rest--)
            ReadIntPair(stream);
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
        {
            var address = ReadPair(stream);
            mapchips_[i] = apdat_.map_.Get_mapchip(address[0], address[1])
                ?? throw new IllegalFileException($"A saved facility stands at {address[0]}, {address[1]}, outside the map.");
        }
        useGPosAry_ = new Vector3D[SaveStream.ReadCount16(stream, 2)][];
        for (var i = 0; i < useGPosAry_.Length; i++)
        {
            useGPosAry_[i] = new Vector3D[SaveStream.ReadCount16(stream, 12)];
            for (var j = 0; j < useGPosAry_[i].Length; j++)
                useGPosAry_[i][j] = StreamUtil.ReadVector3D(stream);
        }
        bonusI_ = new int[SaveStream.ReadCount16(stream, 2)][];
        for (var i = 0; i < bonusI_.Length; i++)
            bonusI_[i] = SaveStream.ReadInts16(stream);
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

    static int[] ReadPair(InputStream stream) => [StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream)];
    static int[] ReadIntPair(InputStream stream) => [StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream)];

    public void Deserialize_final() { }
}
