/*
 * Draws a guest in windows by dressing up one shared Character2. MakeDisplayGuest must run first;
 * after that a caller picks the character with Push_dispHuman_charaDataId, stores looks and pose
 * with Set_drawParam_subFormFrame, and draws with Draw_player_subForm or queues it with
 * Draw_player_subForm_ZSort. The pose stays in the guest's paramI_ until another is stored, and
 * TakePose reads it from there just before drawing.
 */
namespace game;

// The guest that the small screens show. It is never on the map: each picture gives it the looks and the pose that it needs.
partial class UserData
{
    public static Character2 dispHuman_;

    /// <summary>Whom it played before <see cref="Push_dispHuman_charaDataId"/>. There is room for one.</summary>
    static int dispHuman_charaDataId_;

    static void MakeDisplayGuest()
    {
        dispHuman_ = new Character2();
        dispHuman_.Init_param(Character2.OBJTYPE_GUEST, -1, 0);
    }

    public void Push_dispHuman_charaDataId(int dataId)
    {
        dispHuman_charaDataId_ = dispHuman_.paramI_[Character2.PARAMI_DATAID];
        dispHuman_.Set_characterDataId(dataId);
    }

    public void Back_dispHuman_charaDataId() => dispHuman_.Set_characterDataId(dispHuman_charaDataId_);

    /// <summary>
    /// imgInfo needs at least five entries. gameFlag replaces the guest's flags as a whole, so none
    /// is left over from the last picture.
    /// </summary>
    public static void Set_drawParam_subFormFrame(int seb, int[] imgInfo, int animeIndex, int direct, int updateCnt, int gameFlag)
    {
        var guest = dispHuman_;
        guest.paramI_[Character2.PARAMI_SEB] = seb;
        guest.Set_animeIndex(animeIndex);
        guest.Change_direct(direct);
        guest.paramI_[Character2.PARAMI_SEBCNT] = updateCnt;
        guest.paramI_[Character2.PARAMI_GAMEFLAG] = gameFlag;
        guest.Set_imgInfoAll(imgInfo[0], imgInfo[1], imgInfo[2], imgInfo[3], imgInfo[4]);
    }

    /// <summary>
    /// weaponId and animeIndex have no effect; the picture shows the pose that was stored last.
    /// </summary>
    public static void Draw_player_subForm(Graphics g, int x, int y, int weaponId, int animeIndex) => Draw_player_subForm(g, x, y);

    public static void Draw_player_subForm(Graphics g, int x, int y)
    {
        TakePose();
        dispHuman_.Draw_chara(g, x, y, 0);
    }

    // A guest walks up and down: direction, from, to, ticks.
    const int MOA_DIRECT = 0;
    const int MOA_FROM_X = 1;
    const int MOA_TO_X = 2;
    const int MOA_TIME = 3;
    const int WalkTime = 100;

    /// <summary>
    /// The times add up to WalkTime, 100, and must go on doing so: with less, the search in
    /// Draw_charaInfoChara can run past the last row; with more, the walk is cut off before its
    /// end.
    /// </summary>
    static readonly int[][] MOVE_DATA = [[1, 75, 75, 10], [1, 75, 98, 30], [1, 98, 98, 10], [2, 98, 98, 10], [2, 98, 75, 30], [2, 75, 75, 10]];

    /// <param name="chara">Not used.</param>
    public void Draw_charaInfoChara(Graphics g, Character2 chara, CharacterData charaData, int temp_frame)
    {
        var (time, leg) = (temp_frame % WalkTime, 0);
        // Takes off whole legs until the rest lies inside one. Frame 125 leaves 25; the first leg
        // takes 10, and 15 of the second leg's 30 ticks put the guest about halfway from 75 to 98.
        while (time >= MOVE_DATA[leg][MOA_TIME])
            time -= MOVE_DATA[leg++][MOA_TIME];
        var move = MOVE_DATA[leg];
        Push_dispHuman_charaDataId(charaData.id_);
        Set_drawParam_subFormFrame(Character2.SEB_H_WALK, charaData.Get_imgInfo(), Character2.GetAnimeIndex(Character2.SEB_H_WALK, temp_frame),
            move[MOA_DIRECT], temp_frame, 0);
        Draw_player_subForm(g, GameUtil.RateConvert(time, 0, move[MOA_TIME], move[MOA_FROM_X], move[MOA_TO_X], true), 106);
    }

    /// <summary>Two guests face each other.</summary>
    public void Draw_twoFaceCharaIcon(Graphics g, int dx1, int dx2, int dy, CharacterData data1, CharacterData data2)
    {
        DrawBust(g, dx1, dy, data1, AppData.DIRECT_RIGHT);
        DrawBust(g, dx2, dy, data2, AppData.DIRECT_DOWN);
    }

    void DrawBust(Graphics g, int x, int y, CharacterData guest, int direct)
    {
        // Only a window of 15 by 15 stays open, and the guest is shifted below so that the head
        // falls into it. PopClip has to follow, or later drawing would be cut as well.
        g.ClipRect(x - 1, y - 2, 15, 15, true);
        Push_dispHuman_charaDataId(guest.id_);
        Set_drawParam_subFormFrame(Character2.SEB_H_WALK, guest.Get_imgInfo(), 0, direct, 0, 0);
        Draw_player_subForm(g, x + 7, y - 2 + SubForm.GetHeadDepth(guest.Is_child()));
        g.PopClip();
    }

    /// <summary>Onto the map's drawing list.</summary>
    public static void Draw_player_subForm_ZSort(Graphics g, int x, int y) => AppData.GetInstance().InsertGameObject(
        AppData.GOBJTYPE_PLAYER_USERMODE, 0, y + 1, -1, -1, -1, x, y, false, TakePose(), 255, 100);

    static int TakePose()
    {
        var p = dispHuman_.paramI_;
        return dispHuman_.Set_drawParam(dispHuman_.charaImgInfo_, p[Character2.PARAMI_SEB], p[Character2.PARAMI_DIRECT], p[Character2.PARAMI_ANIMEINDEX],
            p[Character2.PARAMI_SEBCNT], p[Character2.PARAMI_GAMEFLAG]);
    }
}
