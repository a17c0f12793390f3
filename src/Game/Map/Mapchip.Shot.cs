/*
 * Holds the tile's scratch values for judging a shot, and draws the marker on the tile aimed at.
 * The WORKI numbers are indexes into workI_, which the constructor sizes by WORKI_MAX.
 */
namespace game;

// How well the tile suits as the target of a shot.
partial class Mapchip
{
    public const int WORKI_DIS_PLAYER = 0;
    public const int WORKI_DIS_PIN = 1;
    public const int WORKI_EVA_ADDRESSDIS_PIN = 2;
    public const int WORKI_EVA_MAPCHIP = 3;
    public const int WORKI_EVA_MAPCHIPAROUND = 4;
    public const int WORKI_EVA_LINE = 5;
    public const int WORKI_EVA_SHOT = 6;
    public const int WORKI_MAX = 7;

    const int MarkAboveTile = 60;

    /// <summary>
    /// Shared by all tiles and overwritten by each marker drawn, so the values hold only within one
    /// call.
    /// </summary>
    static readonly int[] camera_pos = new int[2], camera_pos_depth = new int[2];

    public int[] workI_;

    /// <summary>Marks the tile that somebody aims at.</summary>
    public void Draw_golfTest(Graphics g)
    {
        if (!Check_gameFlag(GAMEFLAG_GOLF_TARGET))
            return;
        // Row first: y, then x.
        var place = Map.MAPCHIP_SPOS[address_[1]][address_[0]];
        Camera.ConvertScreenToCamera(place[0], place[1], camera_pos);
        if (!GameUtil.ChRectHitRect(camera_pos[0], camera_pos[1], AppData.SIZE_W, AppData.SIZE_H,
            GameForm.VIEW_X, GameForm.VIEW_Y, GameForm.GAME_VIEW_W, GameForm.GAME_VIEW_H, false))
            return;
        // The second conversion serves the depth alone: a y of 200 here passes 260, while the
        // marker is still drawn at camera_pos.
        Camera.ConvertScreenToCamera_dynamicRender(place[0], place[1], camera_pos_depth);
        apdat_.InsertGameObject(AppData.GOBJTYPE_GOLFCOM_SEB, 0, camera_pos_depth[1] + MarkAboveTile,
            AppData.RESGOLFCOM_IMG_GOLF_TARGET, AppData.RESGOLFCOM_SEB_GOLF_TARGET, 0, camera_pos[0], camera_pos[1], false, 0, 255, 100);
    }

    public void Draw(Graphics g, bool offscreen) { }
    public static void BackUp_mapchipDataId() { }
}
