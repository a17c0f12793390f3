/*
 * Puts a guest and what goes with him (shadow, cart halves, aura, sand) on the drawing list.
 * Draw_charaObj_insert stops early for a guest who is hidden or out of view, else takes one depth
 * from his place on the ground and gives the pieces fixed steps around it. The static vector and
 * arrays are scratch space shared between guests and hold only within one call. The other methods
 * store a depth without drawing, play sounds for guests in view and tell when a hidden follower
 * may appear.
 */
namespace game;

// Guests among all that stands on the map: each puts its pieces on the drawing list, from back to front.
partial class Character2
{
    /// <summary>Ticks until the club of a swing reaches the sand.</summary>
    const int SandTime = 10;

    /// <summary>Sprays of sand: by facing the near and the far one, each x, y and frame.</summary>
    static readonly int[][][] BUNKERSHOT_EFFPOS =
    [
        [[2, -27, 4], [11, -42, 6]],
        [[-6, -23, 0], [12, -29, 2]],
        [[-27, -23, 1], [-45, -29, 3]],
        [[-35, -27, 5], [-44, -42, 7]],
    ];

    static readonly int[][] CART_OFFPOS = [[0, -3], [2, -2], [-1, -2], [1, -3]];

    static readonly Vector3D work_drawPos = new();
    static readonly int[] camera_pos_shadow = new int[2], camera_pos_shadow_depth = new int[2];

    /// <summary>Place in the view.</summary>
    readonly int[] camera_pos = new int[2];

    /// <param name="index">Its place in the list of guests.</param>
    public void Draw_charaObj_insert(Graphics g, int index)
    {
        if (Check_gameFlag(GAMEFLAG_NOTDISP))
            return;
        var tile = Tile;
        var ground = tile?.Get_mapchipData(-1)?.groundAy_ ?? 0;
        work_drawPos.Set(pos_.x_, pos_.y_ + ground + paramF_[PARAMF_EFF_JUMPY], pos_.z_);
        Camera.ConvertGlobalToCamera(work_drawPos, camera_pos);
        var (x, y) = (camera_pos[0], camera_pos[1]);
        // The box is 14 wide and 30 high, with the feet at the middle of its lower edge. Outside
        // the view shadowPos_ and the stored depth keep their former values.
        if (!AppData.IsInGameView(x - 7, y - 30, 14, 30))
            return;

        // Leaves out the hop, so the shadow stays on the ground and jumping does not change the
        // depth. GetDepth reads shadowPos_, so this comes first.
        shadowPos_.Set(work_drawPos.x_, ground, work_drawPos.z_);
        Camera.ConvertGlobalToCamera(shadowPos_, camera_pos_shadow);
        var depth = GetDepth() + paramI_[PARAMI_ADDDEPTH_SOFA];
        var (cnt, ridesCart) = (paramI_[PARAMI_STATECNT], Is_useCartDraw());
        Set_drawParam();
        var direct = draw_param[DRAW_DIRECT];
        var lift = ridesCart ? Get_cart_oy(cnt) : 0;

        if (Is_objTypeGuest())
            Draw_charaShadow_insert(g, camera_pos_shadow[0], camera_pos_shadow[1], true, depth - 4);
        if (ridesCart)
            Draw_cart_insert(g, x, y, direct, cnt, false, true, depth - 3);
        if (Is_aura() || MyConfig.DEBUG_CHECK_AURA)
            apdat_.InsertGameObject(AppData.GOBJTYPE_EFFECT_SEB, index, depth - 2, AppData.RESEFFECT_IMG_EFFECT_AURA, AppData.RESEFFECT_SEB_EFFECT_AURA,
                cnt % 10 / 5, x, y + 2 + lift, false, 0, 255, 100);
        apdat_.InsertGameObject(AppData.GOBJTYPE_GUEST, index, depth + 1, 0, 0, 0, x, y + lift, false, 0, 255, 100);
        if (ridesCart)
            Draw_cart_insert(g, x, y, direct, cnt, true, true, depth + 2);
        if (index != -1 && Is_seb(SEB_H_SWING) && tile?.Is_existBunker() == true && GetSandSpray() is >= 0 and var spray)
            Draw_bunkerShotEff_insert(g, x, y, direct, spray, depth + 2);
        paramI_[PARAMI_DEPTH] = depth + 1;
    }

    int GetDepth()
    {
        Camera.ConvertGlobalToCamera_dynamicRender(shadowPos_, camera_pos_shadow_depth);
        return camera_pos_shadow_depth[1];
    }

    /// <summary>
    /// Gives a depth without drawing: the ground counts as 0, and neither the sofa's share nor the
    /// 1 that drawing adds is in it.
    /// </summary>
    public void Set_drawDepth()
    {
        shadowPos_.Set(pos_.x_, 0, pos_.z_);
        paramI_[PARAMI_DEPTH] = GetDepth();
    }

    /// <returns>The spray that flies now, -1 when none does.</returns>
    int GetSandSpray()
    {
        var (time, ends) = (paramI_[PARAMI_SEBCNT2] - SandTime, apdat_.charaSebSetData_[SEB_H_SWING].animeFrame_);
        // Looks for the last step that has begun, leaving out the final entry. If the entries were
        // 2, 4, 6, 8, 10, counts 16 and 17 would give step 2 and the first spray, 18 and 19 step 3
        // and the second; at 20 its two ticks are over.
        var step = ends.Length - 2;
        while (step >= 0 && time < ends[step])
            step--;
        return step == 2 ? 0 : step == 3 && time - ends[3] <= 1 ? 1 : -1;
    }

    public static void Draw_bunkerShotEff_insert(Graphics g, float ox, float oy, int direct, int index, int depth)
    {
        var spray = BUNKERSHOT_EFFPOS[direct][index];
        apdat_.InsertGameObject(AppData.GOBJTYPE_EFFECT_SEB, 0, depth, AppData.RESEFFECT_IMG_BUNKERSHOT, AppData.RESEFFECT_SEB_BUNKERSHOT, spray[2],
            (int)(ox + spray[0]), (int)(oy + spray[1]), false, 0, 255, 100);
    }

    /// <summary>Half a golf cart: guests sit between the two.</summary>
    /// <param name="isInsert">Onto the map's drawing list; else at once.</param>
    public static void Draw_cart_insert(Graphics g, int ox, int oy, int direct, int updateCnt, bool isFront, bool isInsert, int depth)
    {
        var (hub, set) = (apdat_, AppData.RESGOLFCOM_SEB_VEHICLE_CART);
        // Get_cart_oy gives 0 or -1, so this picks the named picture or the one after it: count 5
        // the first, count 13 the second. Each pair must have neighbouring numbers.
        var image = (isFront ? AppData.RESGOLFCOM_IMG_VEHICLE_CART_FRONT1 : AppData.RESGOLFCOM_IMG_VEHICLE_CART_BACK1) - Get_cart_oy(updateCnt);
        var (x, y) = (ox + CART_OFFPOS[direct][0], oy + CART_OFFPOS[direct][1]);
        if (isInsert)
            hub.InsertGameObject(AppData.GOBJTYPE_GOLFCOM_SEB, 0, depth, image, set, direct, x, y, false, 0, 255, 100);
        else
            hub.DrawSeb(g, x, y, hub.resGolfCom_.seb[set], hub.resGolfCom_.img[image], direct);
    }

    /// <summary>A running cart rocks.</summary>
    public static int Get_cart_oy(int updateCnt) => updateCnt % 20 > 9 ? -1 : 0;

    public bool Is_inDisp() => Camera.IsInView(shadowPos_);

    public void PlaySe_inDisp(int soundId)
    {
        if (Is_inDisp())
            apdat_.PlaySe(soundId);
    }

    /// <summary>False while a hidden guest still walks close behind his leader.</summary>
    public bool Is_drawAble_checkGroupLeader()
    {
        const int followScript = 15, close = 100;
        if (Get_leader() is not { } leader || !Check_gameFlag(GAMEFLAG_NOTDISP) || script_.FirstElement() is not [followScript, ..])
            return true;
        var (x, z) = (pos_.x_ - leader.pos_.x_, pos_.z_ - leader.pos_.z_);
        // Comparing squares spares the root, and height does not count. At 60 and 80 apart, 3600 +
        // 6400 = 10000 just reaches the limit and gives true.
        return x * x + z * z >= close * close;
    }
}
