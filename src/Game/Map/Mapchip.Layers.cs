namespace game;

// What lies on the tile, from the things on top down to the soil. The soil is never missing.
partial class Mapchip
{
    public const int DATALAYER_TOP = 0;
    public const int DATALAYER_ROAD = 1;
    public const int DATALAYER_GROUND3 = 2;
    public const int DATALAYER_GROUND2 = 3;
    public const int DATALAYER_GROUND1 = 4;
    public const int DATALAYER_MAX = 5;

    /// <summary>For each layer a row of the tile table, or -1.</summary>
    public int[] mapchipDataId_ = new int[DATALAYER_MAX];

    /// <summary>For each layer the frame of its picture: of facilities and bridges their rotation.</summary>
    public int[] mapchipFrame_ = new int[DATALAYER_MAX];

    public int Get_mapchipDataId(int layer) => mapchipDataId_[layer];
    public int Get_mapchipFrame(int layer) => mapchipFrame_[layer];
    public void Set_mapchipFrame(int layer, int frame) => mapchipFrame_[layer] = frame;
    public void Set_tenantDataId(int tenantDataId, int layer) => tenantDataId_[layer] = tenantDataId;

    public void Set_mapchipDataId(int mapchipDataId, int layerId, int mapchipFrame) =>
        (mapchipDataId_[layerId], mapchipFrame_[layerId]) = (mapchipDataId, mapchipFrame);

    void ClearLayer(int layer) => Set_mapchipDataId(-1, layer, 0);

    /// <param name="layer">-1 for the highest one that holds something.</param>
    /// <returns>Null for an empty layer.</returns>
    public MapchipData Get_mapchipData(int layer)
    {
        if (layer == -1)
            layer = Get_existDataLayer();
        return layer == -1 || mapchipDataId_[layer] == -1 ? null : apdat_.mapchipData_[mapchipDataId_[layer]];
    }

    /// <summary>The highest layer that holds something, or -1.</summary>
    public int Get_existDataLayer()
    {
        for (var layer = 0; layer < DATALAYER_MAX; layer++)
        {
            if (mapchipDataId_[layer] != -1)
                return layer;
        }
        return -1;
    }

    /// <summary>Frame of what is seen on top.</summary>
    public int Get_mapchipFrame() => mapchipFrame_[Get_existDataLayer() is >= 0 and var layer ? layer : DATALAYER_GROUND1];

    /// <param name="layer">-1 for the highest one with a piece of a facility.</param>
    /// <returns>Null for none.</returns>
    public TenantData Get_tenantData(int layer)
    {
        if (layer == -1)
            layer = Array.FindIndex(tenantDataId_, static id => id >= 0);
        return layer == -1 || tenantDataId_[layer] < 0 ? null : apdat_.tenantData_[tenantDataId_[layer]];
    }
}
