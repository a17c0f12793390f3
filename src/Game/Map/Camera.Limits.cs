namespace game;

// How far the view can go.
partial class Camera
{
    /// <summary>Room around the map.</summary>
    const int Margin = 120;

    public static bool CAMERA_LIMIT = true;

    /// <summary>How close the cursor may come to the limits: top, bottom, left, right.</summary>
    public static readonly int[] CURSOR_LIMIT_OFF = [0, 5, 0, -5];

    /// <summary>Left and top, right and bottom of the map with the room around it, in map pixels.</summary>
    public int[][] CAMERA_RECT = [[0, 420], [1380, -330]];

    /// <summary>Brings the camera and the cursor back to the land that the player can use.</summary>
    public void SetCameraRect()
    {
        var places = Map.MAPCHIP_SPOS;
        if (!CAMERA_LIMIT || places.Length == 0)
            return;
        var (last, top) = (places[0].Length - 1, Math.Min(Get_cameraRect_leftTopY(), places.Length - 1));
        var (min, max) = (CAMERA_RECT[0], CAMERA_RECT[1]);
        (min[0], min[1]) = (places[0][0][0] - Margin, places[top][0][1] + Margin);
        (max[0], max[1]) = (places[top][last][0] + Margin, places[0][last][1] - Margin);
        pos.Set(Limit(pos.x_, min[0] + Margin, max[0] - Margin), Limit(pos.y_, max[1] + Margin, min[1] - Margin), pos.z_);

        var (halfW, halfH) = (GameForm.GAME_VIEW_W / 2, GameForm.GAME_VIEW_H / 2);
        var x = Limit(cursor_pos.x_, pos.x_ - halfW, pos.x_ + halfW);
        var y = Limit(cursor_pos.y_, pos.y_ - halfH, pos.y_ + (halfH - GameForm.VIEW_Y));
        cursor_pos.Set(Limit(x, min[0] + CURSOR_LIMIT_OFF[2], max[0] + CURSOR_LIMIT_OFF[3]),
            Limit(y, max[1] + CURSOR_LIMIT_OFF[1], min[1] + CURSOR_LIMIT_OFF[0] - GameForm.VIEW_Y), cursor_pos.z_);
    }

    /// <summary>A range can be empty on a small map: then its end counts.</summary>
    static float Limit(float value, float min, float max) => Math.Min(Math.Max(value, min), max);

    /// <summary>The highest row that is for use at one of its ends: not for sale, or bought.</summary>
    public int Get_cameraRect_leftTopY() => Math.Max(GetTopRow(0), GetTopRow(Map.MAPCHIP_WNUM - 1));

    static int GetTopRow(int x)
    {
        for (var y = Map.MAPCHIP_HNUM - 1; y > 0; y--)
        {
            if (!IsForSale(x, y))
                return y;
        }
        return 0;
    }

    static bool IsForSale(int x, int y)
    {
        if (Map.extendBaseAddressList_.IsEmpty())
            return false;
        var isForSale = false;
        foreach (var land in apdat_.extendData_)
        {
            if (land.type_ == ExtendData.TYPE_EXTEND_CLUBHOUSE || !land.Covers(x, y))
                continue;
            if (land.Is_finsh())
                return false;
            isForSale = true;
        }
        return isForSale;
    }
}
