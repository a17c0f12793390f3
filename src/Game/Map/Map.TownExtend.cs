namespace game;

// The land that is open from the start, when a map file names several pieces of it. This map has one.
partial class Map
{
    /// <summary>Corners of the visible map: in map pixels, and the tiles there.</summary>
    public static readonly int[][] DISP_RECT_SPOS = [[0, 0], [0, 0], [0, 0], [0, 0]], DISP_RECT_ADDRESS = [[0, 0], [0, 0], [0, 0], [0, 0]];

    public void SetTownExtend(int i)
    {
        udat_.townExtendIndex_ = i;
        Proc_updateMapchip(true);
    }

    public void SetNextTownExtend()
    {
        if (udat_.townExtendIndex_ + 1 < EXTENDSTART_ADDRESS.Length)
            SetTownExtend(udat_.townExtendIndex_ + 1);
    }

    /// <summary>The way from a tile to the middle of the open land, by the longer side.</summary>
    public int GetDirectToTown(int[] address)
    {
        var land = EXTENDSTART_ADDRESS[udat_.townExtendIndex_];
        var (dx, dy) = ((land[0][0] + land[1][0]) / 2 - address[0], (land[0][1] + land[1][1]) / 2 - address[1]);
        return Math.Abs(dx) > Math.Abs(dy) ? (dx > 0 ? 1 : 3) : dy >= 0 ? 0 : 2;
    }

    public void SetDispRectAddress()
    {
        var (width, height) = (GameForm.GAME_VIEW_W / 2, GameForm.GAME_VIEW_H / 2);
        for (var i = 0; i < DISP_RECT_SPOS.Length; i++)
        {
            var corner = DISP_RECT_SPOS[i];
            corner[0] = (int)Camera.pos.x_ + (i % 2 == 0 ? -width : width);
            corner[1] = (int)Camera.pos.y_ + (i < 2 ? height : -height);
            Camera.ConvertGlobalToAddress(ChangeScreenToGlobal(corner[0], corner[1]), DISP_RECT_ADDRESS[i]);
        }
    }
}
