/*
 * Writes a tile to the save and reads it back in the same field order, so a change to Serialize
 * needs its twin in Deserialize. Loading takes two passes: Deserialize fills the tile and keeps
 * the facility's id, then Deserialize_final turns that id into tenant_ once the facilities can be
 * looked up.
 */
namespace game;

// The tile's record: 80 bytes, whatever lies on it.
partial class Mapchip
{
    /// <summary>
    /// The fields before paramI_ take 66 bytes, which leaves 14 for paramI_; another field or layer
    /// changes the sum.
    /// </summary>
    public const int SAVE_SIZE = 80;

    int deserializeFinal_tenantObjId_;

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteInt(os, tenant_?.Get_objId() ?? -1);
        SaveStream.PutShorts(os, tenantDataId_);
        StreamUtil.WriteShort(os, (short)state_);
        StreamUtil.WriteShort(os, (short)routeState_);
        SaveStream.PutShorts(os, mapchipDataId_);
        SaveStream.PutShorts(os, mapchipFrame_);
        SaveStream.PutShorts(os, address_);
        foreach (var isOpen in routeSp_)
            StreamUtil.WriteBoolean(os, isOpen);
        StreamUtil.WriteInt(os, gameFlag_);
        StreamUtil.WriteInt(os, sideLineFlag_);
        StreamUtil.WriteInt(os, bridgeFlag_);
        // GetWall answers -1 for a tile without a wall scan, so four shorts are written even while
        // wallSebF_ is empty.
        for (var side = 0; side < WallSides; side++)
            StreamUtil.WriteShort(os, (short)GetWall(side));
        SaveStream.WriteInts16(os, paramI_);
    }

    public void Deserialize(InputStream stream)
    {
        deserializeFinal_tenantObjId_ = StreamUtil.ReadInt(stream);
        SaveStream.FillShorts(stream, tenantDataId_);
        state_ = StreamUtil.ReadShort(stream);
        routeState_ = StreamUtil.ReadShort(stream);
        SaveStream.FillShorts(stream, mapchipDataId_);
        SaveStream.FillShorts(stream, mapchipFrame_);
        // The address is compared, not loaded: the constructor has set it, and routes share the
        // array.
        if (StreamUtil.ReadShort(stream) != address_[0] || StreamUtil.ReadShort(stream) != address_[1])
            throw new IllegalFileException($"The saved map has another tile at {address_[0]}, {address_[1]}.");
        for (var i = 0; i < routeSp_.Length; i++)
            routeSp_[i] = StreamUtil.ReadBoolean(stream);
        gameFlag_ = StreamUtil.ReadInt(stream);
        sideLineFlag_ = StreamUtil.ReadInt(stream);
        bridgeFlag_ = StreamUtil.ReadInt(stream);
        wallSebF_ = new int[WallSides];
        SaveStream.FillShorts(stream, wallSebF_);
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        CheckRows(mapchipDataId_, apdat_.mapchipData_);
        CheckRows(tenantDataId_, apdat_.tenantData_);
        // Questions such as Is_fairWay use the top piece without a null check, so a tile with no
        // piece must not get through.
        if (mapchipDataId_[DATALAYER_GROUND1] == -1)
            throw new IllegalFileException($"The saved tile {address_[0]}, {address_[1]} has no ground.");
    }

    /// <summary>A damaged number would fail much later, in the middle of the game.</summary>
    void CheckRows(int[] ids, BaseData[] table)
    {
        foreach (var id in ids)
        {
            // -1 marks an empty layer. With a table of 10 rows, -1 to 9 pass, while -2 and 10
            // throw.
            if (id < -1 || id >= table.Length)
                throw new IllegalFileException($"The saved tile {address_[0]}, {address_[1]} holds row {id} of a table of {table.Length}.");
        }
    }

    public void Deserialize_final() => tenant_ = Tenant.Get_tenant_fromObjId(deserializeFinal_tenantObjId_);
}
