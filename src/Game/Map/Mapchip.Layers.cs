namespace game;

partial class Mapchip
{
    public const int STATE_PLAIN = 4;

    public const int DATALAYER_TOP = 0;
    public const int DATALAYER_ROAD = 1;
    public const int DATALAYER_GROUND3 = 2;
    public const int DATALAYER_GROUND2 = 3;
    public const int DATALAYER_GROUND1 = 4;
    public const int DATALAYER_MAX = 5;

    /// <summary>x and y.</summary>
    public int[] address_ = new int[2];

    /// <summary>What lies on each layer, -1 for nothing.</summary>
    public int[] mapchipDataId_ = [-1, -1, -1, -1, -1];

    /// <param name="layer">-1 for the highest one that holds something.</param>
    /// <returns>Null for an empty layer.</returns>
    public MapchipData Get_mapchipData(int layer)
    {
        if (layer == -1)
            layer = Get_existDataLayer();
        return layer == -1 || mapchipDataId_[layer] == -1 ? null : AppData.GetInstance().mapchipData_[mapchipDataId_[layer]];
    }

    public int Get_existDataLayer() => Array.FindIndex(mapchipDataId_, id => id != -1);
}
