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

    public static void Draw_player_subForm(Graphics g, int x, int y, int weaponId, int animeIndex) => Draw_player_subForm(g, x, y);

    public static void Draw_player_subForm(Graphics g, int x, int y)
    {
        var p = dispHuman_.paramI_;
        dispHuman_.Set_drawParam(dispHuman_.charaImgInfo_, p[Character2.PARAMI_SEB], p[Character2.PARAMI_DIRECT], p[Character2.PARAMI_ANIMEINDEX],
            p[Character2.PARAMI_SEBCNT], p[Character2.PARAMI_GAMEFLAG]);
        dispHuman_.Draw_chara(g, x, y, 0);
    }
}
