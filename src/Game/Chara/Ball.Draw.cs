/*
 * Queues a ball's sprites and carry number for drawing, and plays its sounds only while its ground
 * point is in view. Draw_insert sets that point, gets the depth through GetDepth and passes ground
 * sprite and ball to Insert. Is_inDisp and PlaySe_inDisp test the stored point, so a ball that is
 * no longer drawn is judged by where it last was. Draw_yardNum reads no ball: it lays out a number
 * with its unit.
 */
namespace game;

// How a ball looks and sounds.
partial class Ball
{
    const int DRAWCARRYVALUE_TIME = 60;

    // Frames of its sprite set.
    const int BallFrame = 0, TeeFrame = 3, ShadowFrame = 4;

    /// <summary>
    /// Scratch shared by all balls, good only within one draw. There are two because GetDepth fills
    /// the second before Draw_insert reads the first.
    /// </summary>
    static readonly int[] camera_pos_shadow = new int[2], camera_pos_shadow_depth = new int[2];

    /// <summary>The ground under the ball, when it was last drawn.</summary>
    public Vector3D shadowPos_;

    /// <summary>Place in the view.</summary>
    public readonly int[] camera_pos = new int[2];

    public void Draw_insert(Graphics g)
    {
        if (Check_gameFlag(GAMEFLAG_NOTDRAW))
            return;
        Camera.ConvertGlobalToCamera(pos_, camera_pos);
        var (x, y) = (camera_pos[0], camera_pos[1]);
        if (!AppData.IsInGameView(x - 5, y - 10, 10, 10))
            return;
        // Must come before GetDepth, which off the tee sorts by this point: a ball high in the air
        // keeps the depth of the ground below it.
        shadowPos_.Set(pos_.x_, 0, pos_.z_);
        Camera.ConvertGlobalToCamera(shadowPos_, camera_pos_shadow);
        var depth = GetDepth();
        var below = Check_gameFlag(GAMEFLAG_TEESHOT) ? TeeFrame : ShadowFrame;
        Insert(depth - 1, below, camera_pos_shadow[0], camera_pos_shadow[1]);
        Insert(depth, BallFrame, x, y);
        if (paramI_[PARAMI_CARRY_DRAWCNT] > 0)
            apdat_.InsertGameObject(AppData.GOBJTYPE_BALL_YARDNUM, paramI_[PARAMI_CARRY_VALUE], depth, 2, 0, 0, x + 5, y - 21, false, 0, 255, 100);
    }

    /// <summary>On the tee the ball lies before or behind its player, whatever their places say.</summary>
    int GetDepth()
    {
        // With the player at depth 50, directions 1 and 2 put the ball at 53 and the tee at 52,
        // the others at 49 and 48.
        if (Check_gameFlag(GAMEFLAG_TEESHOT) && chara_ != null)
            return chara_.paramI_[Character2.PARAMI_DEPTH] + (chara_.Get_direct() is 1 or 2 ? 3 : -1);
        Camera.ConvertGlobalToCamera_dynamicRender(shadowPos_, camera_pos_shadow_depth);
        return camera_pos_shadow_depth[1] + 1;
    }

    static void Insert(int depth, int frame, int x, int y) => apdat_.InsertGameObject(AppData.GOBJTYPE_GOLFCOM_SEB, 0, depth,
        AppData.RESGOLFCOM_IMG_GOLF_BALL01, AppData.RESGOLFCOM_SEB_GOLF_BALL01, frame, x, y, false, 0, 255, 100);

    public bool Is_inDisp() => Camera.IsInView(shadowPos_);

    public void PlaySe_inDisp(int soundId)
    {
        if (Is_inDisp())
            apdat_.PlaySe(soundId);
    }

    /// <param name="anchor">2: around ox, 4: left of it.</param>
    /// <param name="padding">More space before the unit.</param>
    public static void Draw_yardNum(Graphics g, int ox, int oy, int value, int anchor, int sebId, int padding)
    {
        var hub = apdat_;
        var unit = hub.resGolfCom_.img[AppData.RESGOLFCOM_IMG_TEXT_YARD];
        var digit = AppData.GetSebWidth(hub.resComNumber_.seb[SubForm.Get_spSebId(sebId)], 0);
        var digits = digit * AppData.GetFig(value);
        var space = SubForm.Get_textYard_leftSpace() + padding - 3;
        var width = digits + space + unit.width_ + SubForm.Get_textYard_rightSpace();
        // If digits take 15, space 2, the unit 10 and the right space 1, width is 28: anchor 2
        // moves the start left by 14, anchor 4 by 28, neither leaves it at ox.
        ox -= BitUtil.Check(anchor, 2) ? width / 2 : BitUtil.Check(anchor, 4) ? width : 0;
        hub.DrawNumImage(g, sebId, value, ox, digit == 5 ? oy + 1 : oy);
        g.DrawImage(unit, ox + digits + space, oy - 2);
    }
}
