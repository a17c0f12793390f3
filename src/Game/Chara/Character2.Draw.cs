/*
 * Turns what a guest does into a picture in two steps. Set_drawParam first copies pose, direction,
 * step, pictures and flags into draw_param; Draw_chara then draws the figure from that copy, so
 * later changes show only after the next Set_drawParam. The work is done by the static
 * Draw_chara_static, which needs no guest object. It lets SetDrawOrder fill work_drawOrder, then
 * goes through it from back to front, finds the place of each part, and hands pictures to DrawPart
 * and the club to DrawClub.
 */
namespace game;

// How a guest looks. A figure is put together from body, hands, head and club; the table of figures says where each lies in
// every step of a pose. Steady frames allocate nothing, so the work arrays are shared: drawing runs on one thread.
partial class Character2
{
    // What a drawing needs to know.
    public const int DRAW_OX = 0;
    public const int DRAW_OY = 1;
    public const int DRAW_SEB = 2;
    public const int DRAW_DIRECT = 3;
    public const int DRAW_ANIMEINDEX = 4;
    public const int DRAW_CHARADATAID = 5;
    public const int DRAW_GAMEFLAG = 6;
    /// <summary>
    /// This slot and the four after it are filled by one Array.Copy from charaImgInfo_, so they
    /// must stay together and in the order of Set_imgInfoAll.
    /// </summary>
    public const int DRAW_IMG_BODY = 7;
    public const int DRAW_IMG_HAND = 8;
    public const int DRAW_IMG_HAT = 9;
    public const int DRAW_IMG_HEAD = 10;
    public const int DRAW_WEAPONDATAID = 11;
    public const int DRAW_ITEMDATAID = 12;
    public const int DRAW_UPDATECNT = 13;
    public const int DRAW_WEAPON_AY = 14;
    public const int DRAW_END = 15;

    /// <summary>Where the hands hold the club on its picture.</summary>
    static readonly int[] CLUB_OFFSET = [20, 29];

    /// <summary>More parts than this are not drawn.</summary>
    const int MostParts = 7;

    readonly int[] draw_param = new int[DRAW_END];

    /// <summary>Where the figure was drawn last, for the touch marker that follows it.</summary>
    public readonly int[] effect_pos = new int[2];

    /// <summary>The ground under the figure.</summary>
    public Vector3D shadowPos_;

    /// <summary>
    /// Parts from back to front; -1 marks an empty place. Valid only until the next SetDrawOrder.
    /// </summary>
    static readonly int[] work_drawOrder = new int[MostParts];
    static readonly Matrix matrix_draw = new();

    /// <summary>
    /// Hands out the guest's own array, not a copy: writing to it changes the guest's looks from
    /// the next Set_drawParam on.
    /// </summary>
    public int[] Get_imgInfo() => charaImgInfo_;
    public void Set_imgInfoIndex(int index, int imgId) => charaImgInfo_[index] = imgId;
    public void Set_imgInfoAll(int body, int hand, int hat, int head, int weaponDataId) =>
        (charaImgInfo_[0], charaImgInfo_[1], charaImgInfo_[2], charaImgInfo_[3], charaImgInfo_[4]) = (body, hand, hat, head, weaponDataId);

    /// <summary>Step of a pose after so many ticks.</summary>
    public static int GetAnimeIndex(int seb, int frame) => apdat_.charaSebSetData_[seb].Get_animeIndex(frame);

    /// <inheritdoc cref="GetAnimeIndex"/>
    public static int Get_sebAnimeIndex(int seb, int updateCnt) => GetAnimeIndex(seb, updateCnt);

    /// <summary>Takes pose, face and step from what the guest does.</summary>
    public int Set_drawParam()
    {
        // Without GAMEFLAG_ANIME the figure holds the step of tick 0.
        var frame = Check_gameFlag(GAMEFLAG_ANIME) ? paramI_[PARAMI_SEBCNT] : 0;
        var (seb, flags) = (Get_seb(), paramI_[PARAMI_GAMEFLAG]);
        switch (seb)
        {
            // Ticks 0 to 5 of each 12 keep the face, 6 to 11 add the talking one, so the face
            // keeps changing.
            case SEB_H_SITEAT when paramI_[PARAMI_SEBCNT_FACE] % 12 >= 6:
                flags |= GAMEFLAG_FACE_TALK;
                break;
            case SEB_H_CHEER:
                flags |= GAMEFLAG_NOTDRAW_CLUB;
                break;
            // Comes before the next case, since both can match. With the cart the figure keeps
            // still at tick 0.
            case SEB_H_WALK when Is_useCartDraw():
                (seb, frame) = (SEB_H_HAVEWALK1, 0);
                break;
            case SEB_H_WALK when !Is_playingGolf():
                seb = Is_haveItem() ? SEB_H_HAVEWALK1 : Is_haveBag() ? SEB_H_HAVEWALK2 : SEB_H_WALK;
                break;
        }
        // Several face flags may be set now; GetFace picks the first in its own order, so
        // GAMEFLAG_FACE_NORMAL beats the talking face from above.
        flags |= paramI_[PARAMI_FACEFLAG_ID];
        // For others than guests the step is not looked up, and the overload below stores pose and
        // direction as 0 too.
        return Set_drawParam(charaImgInfo_, seb, Get_direct(), Is_objTypeGuest() ? GetAnimeIndex(seb, frame) : 0, frame, flags);
    }

    public int Set_drawParam(int[] imgInfo, int seb, int direct, int animeIndex, int updateCnt, int gameFlag)
    {
        var p = draw_param;
        (p[DRAW_OX], p[DRAW_OY]) = (0, 0);
        (p[DRAW_SEB], p[DRAW_DIRECT], p[DRAW_ANIMEINDEX]) = Is_objTypeGuest() ? (seb, direct, animeIndex) : (0, 0, 0);
        (p[DRAW_CHARADATAID], p[DRAW_GAMEFLAG]) = (paramI_[PARAMI_DATAID], gameFlag);
        // Copied, so that a change to imgInfo does not reach a figure that is already prepared.
        // imgInfo needs at least CHARA_IMGINFO_MAX entries.
        Array.Copy(imgInfo, 0, p, DRAW_IMG_BODY, CHARA_IMGINFO_MAX);
        (p[DRAW_ITEMDATAID], p[DRAW_UPDATECNT], p[DRAW_WEAPON_AY]) = (Get_haveItemDataId(), updateCnt, paramI_[PARAMI_BUYWEAPON_EFFAY]);
        return 0;
    }

    /// <summary>Draws the figure as its parameters say, with the marks and balloons over its head.</summary>
    /// <param name="x">Of its feet.</param>
    /// <param name="layer_id">Not used.</param>
    public void Draw_chara(Graphics g, int x, int y, int layer_id)
    {
        var (hub, p) = (apdat_, draw_param);
        if (Is_objTypeGuest() && Is_equalObj(hub.camera.cursorChara_))
        {
            var beat = p[DRAW_UPDATECNT] % 12;
            // The arrow's pictures run 0, 1, 2, 1, three ticks each: beat 7 shows 2 and beat 10
            // shows 1.
            hub.DrawSeb(g, x, y - 32, hub.resQuillonCom_, AppData.RESQUILLONCOM_SEB_SELECT_CHARA_ARROW, beat < 9 ? beat / 3 : 1);
            hub.DrawSeb(g, x, y, hub.resQuillonCom_, AppData.RESQUILLONCOM_SEB_SELECT_CHARA, 0);
        }
        Draw_chara_static(g, x, y, p[DRAW_SEB], p[DRAW_DIRECT], p[DRAW_ANIMEINDEX], p[DRAW_IMG_BODY], p[DRAW_IMG_HAND], p[DRAW_IMG_HAT],
            p[DRAW_IMG_HEAD], p[DRAW_WEAPONDATAID], p[DRAW_ITEMDATAID], p[DRAW_GAMEFLAG], p[DRAW_CHARADATAID], p[DRAW_WEAPON_AY]);
        if (udat_.Is_compeNow() && GameForm.IsTopFormMain() && !BitUtil.Check(p[DRAW_GAMEFLAG], GAMEFLAG_FACE_ONLY) && GetLeaderMark() is >= 0 and var mark)
        {
            var img = hub.resGolfCom_.img[mark];
            g.DrawImage(img, x - img.width_ / 2, y - img.height_ - 24);
        }
        // DRAW_OX and DRAW_OY move only what is drawn here, not the figure.
        Draw_effect(g, x + p[DRAW_OX], y + p[DRAW_OY]);
        (effect_pos[0], effect_pos[1]) = (x, y);
    }

    /// <returns>The picture over the head of whoever leads the competition; -1 = this guest does not.</returns>
    int GetLeaderMark()
    {
        var state = udat_.paramI_;
        var isRival = Get_characterData().Is_rivalData();
        // Rivals have a leader of their own, so two guests can wear a mark at once.
        var (id, score, obj) = isRival
            ? (UserData.PARAMI_OPENTOURNAMENT_LT_DATAID2, UserData.PARAMI_OPENTOURNAMENT_LT_SCORE2, UserData.PARAMI_OPENTOURNAMENT_LT_OBJID2)
            : (UserData.PARAMI_OPENTOURNAMENT_LT_DATAID1, UserData.PARAMI_OPENTOURNAMENT_LT_SCORE1, UserData.PARAMI_OPENTOURNAMENT_LT_OBJID1);
        // The score has to agree as well: a guest whose score has changed since the leader was
        // noted has no mark until the two match again.
        if (state[id] != paramI_[PARAMI_DATAID] || state[score] != Get_tournamentScore() || state[obj] != Get_objId())
            return -1;
        return isRival ? AppData.RESGOLFCOM_IMG_COMPE_TOP_RIVAL
            : udat_.Get_compeData()?.Is_openTournament() == true ? AppData.RESGOLFCOM_IMG_COMPE_TOP_OPEN
            : AppData.RESGOLFCOM_IMG_COMPE_TOP;
    }

    /// <param name="ox">Place of the feet.</param>
    /// <param name="seb">Pose.</param>
    /// <param name="animeIndex">Step of the pose.</param>
    /// <param name="itemDataId">What it carries; -1 = nothing.</param>
    /// <param name="gameFlag">Chooses the face, and what is left out.</param>
    public static void Draw_chara_static(Graphics g, float ox, float oy, int seb, int direct, int animeIndex, int img_body, int img_hand, int img_hat,
        int img_head, int weaponDataId, int itemDataId, int gameFlag, int charaDataId, int weaponAy)
    {
        var hub = apdat_;
        var (guest, pose) = (hub.characterData_[charaDataId], hub.charaSebSetData_[seb]);
        var row = CharaSebSetData.Get_charaSebData(seb, direct);
        SetDrawOrder(row, animeIndex);
        var (x, y) = (ox + (direct >= 2 ? 1 : 0), oy + 3);
        // Kept from part to part. What the cases below add for head or club therefore also moves a
        // later part that has no offset.
        int dx = 0, dy = 0;
        foreach (var part in work_drawOrder)
        {
            if (part == -1 || part != CharaSebData.PARTS_SEBID_HEAD && BitUtil.Check(gameFlag, GAMEFLAG_FACE_ONLY))
                continue;
            // A part without a place of its own lies where the one before it does.
            if (GetOffsets(row, part) is { } offsets && animeIndex < offsets.Length && offsets[animeIndex] is { } offset)
                (dx, dy) = (offset[0], offset[1]);
            // A part whose condition fails is not drawn, yet its offset has already been taken
            // over.
            switch (part)
            {
                case CharaSebData.PARTS_SEBID_BODY:
                    DrawPart(g, hub.resCharaBody_, row.sebId_[0], img_body, animeIndex, x + dx, y + dy);
                    break;
                case CharaSebData.PARTS_SEBID_HAND:
                    DrawPart(g, hub.resCharaHand_, row.sebId_[1], img_hand, animeIndex, x + dx, y + dy);
                    break;
                case CharaSebData.PARTS_SEBID_HEAD:
                    if (GetHeadOffsets(guest, row) is { } headOffsets && animeIndex < headOffsets.Length)
                        (dx, dy) = (dx + headOffsets[animeIndex][0], dy + headOffsets[animeIndex][1]);
                    if (guest.Is_child() && pose.IsSpProc(CharaSebSetData.SPPROCTYPE_SITACTION))
                        dy--;
                    // The pose's own face, sebId_[3], serves only when GetFace names no other. The
                    // frame follows where the guest looks, not simply the step of the pose.
                    DrawPart(g, hub.resCharaHead_, GetFace(gameFlag, seb) ?? row.sebId_[3], img_head, GetHeadFrame(pose, direct, animeIndex), x + dx, y + dy);
                    break;
                case CharaSebData.PARTS_SEBID_WEAPON when !BitUtil.Check(gameFlag, GAMEFLAG_NOTDRAW_CLUB) && HasClub(row, animeIndex):
                    dy += weaponAy;
                    if (seb == SEB_H_SWING && animeIndex == 1 && direct is 0 or 3 && !guest.Is_child())
                        (dx, dy) = MoveClubUp(guest, direct, dx, dy);
                    DrawClub(g, row, animeIndex, x + dx, y + dy);
                    break;
                // GAMEFLAG_NOTDRAW_CLUB does not matter here; only an entry other than 0 for this
                // step does.
                case CharaSebData.PARTS_SEBID_WEAPONEFFECT when animeIndex < row.weaponEffect_act_.Length && row.weaponEffect_act_[animeIndex] != 0:
                    var swish = row.weaponEffect_type_[animeIndex];
                    DrawPart(g, hub.resWeaponEffect_, swish, swish, row.weaponEffect_sebF_[animeIndex], x + dx, y + dy);
                    break;
                // An id of -1 or beyond the table shows no item, nor does a guest in the pose
                // SEB_H_SITEAT, whatever it carries.
                case CharaSebData.PARTS_SEBID_ITEM when seb != SEB_H_SITEAT && itemDataId >= 0 && itemDataId < hub.itemData_.Length:
                    var icon = hub.itemData_[itemDataId].iconParam_;
                    DrawPart(g, hub.resGolfCom_, icon[0], icon[0], icon[1], x + dx, y + dy);
                    break;
            }
        }
    }

    /// <summary>Mostly the order of the table. In some steps the club lies directly under the hands instead.</summary>
    static void SetDrawOrder(CharaSebData row, int step)
    {
        var (order, count) = (row.food_drawOrder_, 0);
        var isClubUnderHand = step < row.weapon_drawTop_.Length && row.weapon_drawTop_[step] == 1;
        var hasHand = false;
        // Clears what the figure before left, as the loop in Draw_chara_static reads all places.
        Array.Fill(work_drawOrder, -1);
        foreach (var part in order)
        {
            // In such a step both club parts lose their place in the table and are added anew: the
            // club before the first hand, its effect at the very end. Body, hand, weapon, head
            // becomes body, weapon, hand, head, effect. An order without a hand therefore shows no
            // club.
            if (isClubUnderHand && part is CharaSebData.PARTS_SEBID_WEAPON or CharaSebData.PARTS_SEBID_WEAPONEFFECT)
                continue;
            if (isClubUnderHand && part == CharaSebData.PARTS_SEBID_HAND && !hasHand)
            {
                hasHand = true;
                Add(CharaSebData.PARTS_SEBID_WEAPON);
            }
            Add(part);
        }
        if (hasHand)
            Add(CharaSebData.PARTS_SEBID_WEAPONEFFECT);

        void Add(int part)
        {
            if (count < MostParts)
                work_drawOrder[count++] = part;
        }
    }

    static int[][] GetOffsets(CharaSebData row, int part) => part switch
    {
        CharaSebData.PARTS_SEBID_WEAPONEFFECT => row.weaponEffect_offset_,
        CharaSebData.PARTS_SEBID_ITEM => row.food_offset_,
        _ => part < row.offset_.Length ? row.offset_[part] : null,
    };

    static int[][] GetHeadOffsets(CharacterData guest, CharaSebData row) =>
        guest.IsSpProc(CharacterData.SPPROCTYPE_OFFSETHEADSP_FAIRY) ? row.offsetHeadSp_[0]
        : guest.IsSpProc(CharacterData.SPPROCTYPE_OFFSETHEADSP_PIG) ? row.offsetHeadSp_[1]
        : null;

    /// <summary>Null: the face of the pose.</summary>
    static int? GetFace(int gameFlag, int seb) =>
        BitUtil.Check(gameFlag, GAMEFLAG_FACE_NORMAL) ? 0
        : BitUtil.Check(gameFlag, GAMEFLAG_FACE_TALK) ? 1
        : BitUtil.Check(gameFlag, GAMEFLAG_FACE_SMILE) || seb == SEB_H_CHEER ? 2
        : BitUtil.Check(gameFlag, GAMEFLAG_FACE_SLEEP) ? 3
        : BitUtil.Check(gameFlag, GAMEFLAG_FACE_SURPRISE) ? 4
        : null;

    /// <summary>Players look at the ball, not where they play to, until it flies.</summary>
    static int GetHeadFrame(CharaSebSetData pose, int direct, int step)
    {
        // When putting, the head is turned to the ball in every step; in a swing, in all but the
        // last: with 5 steps, 0 to 3.
        var looksAtBall = pose.IsSpProc(CharaSebSetData.SPPROCTYPE_PAT)
            || pose.IsSpProc(CharaSebSetData.SPPROCTYPE_SWING) && step < pose.animeFrame_.Length - 1;
        return !looksAtBall ? direct : direct is 0 or 2 ? 1 : 2;
    }

    /// <summary>
    /// DrawClub reads weapon_sebF_, weapon_inversion_ and weapon_degree_ without a check, so these
    /// must be at least as long as weapon_seb_, the one tested here.
    /// </summary>
    static bool HasClub(CharaSebData row, int step) =>
        step < row.ballHaveInfo_.Length && row.ballHaveInfo_[step] != 0 && step < row.weapon_seb_.Length;

    /// <summary>Grown-ups lift their arms higher.</summary>
    static (int X, int Y) MoveClubUp(CharacterData guest, int direct, int x, int y)
    {
        // Called for directions 0 and 3 only, which mirror each other: 2 right or 2 left, and 4
        // up. Guests with SPPROCTYPE_CLUBPOS_VANTO keep the place from the table in direction 0
        // and go 1 down in direction 3.
        if (guest.IsSpProc(CharacterData.SPPROCTYPE_CLUBPOS_VANTO))
            return direct == 0 ? (x, y) : (x, y + 1);
        return (x + (direct == 0 ? 2 : -2), y - 4);
    }

    static void DrawClub(Graphics g, CharaSebData row, int step, float x, float y)
    {
        var hub = apdat_;
        // Frames come in pairs, plain and inverted: entry 3 is frame 6, or 7 when inverted.
        var frame = row.weapon_sebF_[step] * 2 + (row.weapon_inversion_[step] == 1 ? 1 : 0);
        // First the grip moves to the origin, then the club turns about it; the other way round it
        // would swing around the corner of its picture.
        g.PushMatrix(matrix_draw.SetTranslate(-CLUB_OFFSET[0], -CLUB_OFFSET[1]).PostRotate(row.weapon_degree_[step], 0, 0));
        g.BeginLocalCoordination(ref x, ref y);
        hub.DrawSeb(g, x, y, hub.resWeapon_.seb[row.weapon_seb_[step]], hub.resWeapon_.img[0], frame);
        // Undone in reverse order; otherwise the parts drawn after the club would be turned with
        // it.
        g.EndLocalCoordination();
        g.PopMatrix();
    }

    static void DrawPart(Graphics g, ResourceManager pack, int seb, int image, int frame, float x, float y)
    {
        // A picture number out of range, such as -1, draws nothing, which leaves the part out. seb
        // is not checked and must exist in the pack.
        if (image >= 0 && image < pack.img.Length && pack.img[image] is { } img)
            apdat_.DrawSeb(g, x, y, pack.seb[seb], img, frame);
        else if (Config.PRINT)
            Log.DebugLog($"No picture {image} for set {seb}, frame {frame}");
    }

    /// <param name="insert">Onto the map's drawing list; else at once.</param>
    public static void Draw_charaShadow_insert(Graphics g, int ox, int oy, bool insert, int depth)
    {
        var (hub, set) = (apdat_, AppData.RESGOLFCOM_SEB_CHARA_SHADOW);
        // depth counts only with insert; both ways place the shadow 1 above the given point.
        if (insert)
            hub.InsertGameObject(AppData.GOBJTYPE_GOLFCOM_SEB, 0, depth, set, set, 0, ox, oy - 1, false, 0, 255, 100);
        else
            hub.DrawSeb(g, ox, oy - 1, hub.resGolfCom_, set, 0);
    }

    public bool Is_aura() => Check_gameFlag(GAMEFLAG_AURA);
    public void Draw_stateInfo(Graphics g, int dx, int dy) { }
    public void Draw_monster_insert(Graphics g) { }
}
