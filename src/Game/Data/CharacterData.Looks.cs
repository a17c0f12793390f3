namespace data;

// Pictures of a guest.
partial class CharacterData
{
    /// <summary>Face of the player's own figure when it is a woman.</summary>
    const int HeroineFace = 201;

    public const int IMGINFO_MAX = 5;

    /// <summary>Body, hands, hat, head, club.</summary>
    public int[] imgInfo_;

    public int Get_bodyImgId() => xls_bodyImgId_;
    public int Get_faceImgId() => this == data_hero ? Get_heroFaceImgId(Get_gender()) : xls_faceImgId_;
    public static int Get_heroFaceImgId(int gender) => gender == 0 ? data_hero.xls_faceImgId_ : HeroineFace;

    public int[] Get_imgInfo()
    {
        if (imgInfo_ == null)
            Init_imgInfo();
        return imgInfo_;
    }

    public void Set_imgInfoIndex(int index, int imgId)
    {
        imgInfo_ ??= new int[IMGINFO_MAX];
        imgInfo_[index] = imgId;
    }

    /// <summary>The club stays as it is.</summary>
    public void Init_imgInfo() => imgInfo_ = [xls_bodyImgId_, xls_bodyImgId_, 0, Get_faceImgId(), imgInfo_?[4] ?? 0];
}
