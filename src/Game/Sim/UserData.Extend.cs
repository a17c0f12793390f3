namespace game;

partial class UserData
{
    // Frames of a fence: its corners, then its sides.
    const int FenceLeftTop = 0;
    const int FenceRightBottom = 1;
    const int FenceRightTop = 2;
    const int FenceLeftBottom = 3;
    const int FenceAlongY = 4;
    const int FenceAlongX = 5;

    /// <summary>Shows the golf land that is not bought yet: wild ground with a fence around.</summary>
    public void Proc_updateExtendMapchip()
    {
        if (MyConfig.DEBUG_NOTUSE_EXTEND)
            return;
        var hub = AppData.GetInstance();
        foreach (var land in hub.extendData_)
        {
            if (land.type_ != ExtendData.TYPE_EXTEND_GOLFCOURSE || land.extendH_ <= 0)
                continue;
            var corner = Map.extendBaseAddressList_.Get(land.addressOffset_);
            var (right, bottom) = (corner[0] + land.addressOffset2_[0], corner[1] + land.addressOffset2_[1]);
            var (left, top) = (right - land.extendW_ + 1, bottom + land.extendH_ - 1);
            foreach (var address in land.Get_extendAddressList())
            {
                var tile = hub.map_.Get_mapchip(address[0], address[1]);
                tile.Set_tenantDataId(-1, Mapchip.DATALAYER_GROUND1);
                tile.Set_mapchipDataId(MapchipData.data_extend_plain.id_, Mapchip.DATALAYER_GROUND1, 0);
                if (GetFence(address[0], address[1], left, bottom, right, top) is >= 0 and var fence)
                {
                    tile.Set_tenantDataId(-1, Mapchip.DATALAYER_TOP);
                    tile.Set_mapchipDataId(MapchipData.data_fence.id_, Mapchip.DATALAYER_TOP, fence);
                }
                tile.Change_state(tile.Get_groundState());
            }
        }
    }

    static int GetFence(int x, int y, int left, int bottom, int right, int top)
    {
        if (x == left)
            return y == bottom ? FenceLeftBottom : y == top ? FenceLeftTop : FenceAlongY;
        if (x == right)
            return y == bottom ? FenceRightBottom : y == top ? FenceRightTop : FenceAlongY;
        return y == bottom || y == top ? FenceAlongX : -1;
    }
}
