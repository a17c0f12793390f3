/*
 * Collects the pictures that are to lie together on a page. Page 0 receives the map tiles, the
 * figures and the small signs drawn over the map; other pages stay empty. The pictures come from
 * the packs in apdat_, which must be loaded before. Both public methods return static work lists,
 * so a result holds only until the next call.
 */
namespace form;

// Which pictures share a page, so that the map and its guests are drawn in few steps. It counts where no page comes with the
// game.
partial class BootForm
{
    static readonly int[] golfPictures =
    [
        AppData.RESGOLFCOM_IMG_TOPBAR_LEFT, AppData.RESGOLFCOM_IMG_ICON_WEATHER01, AppData.RESGOLFCOM_IMG_TOPBAR_MONEY,
        AppData.RESGOLFCOM_IMG_TOPBAR_RP_HEART, AppData.RESGOLFCOM_IMG_TOPBAR_RP_NATURE, AppData.RESGOLFCOM_IMG_HOLL,
        AppData.RESGOLFCOM_IMG_FLAG, AppData.RESGOLFCOM_IMG_GOLF_BALL01,
    ];

    /// <summary>Sets of the number pack that the map and its bars use.</summary>
    static readonly int[] numberSets = [1, 2, 7, 101, 102];

    static readonly Vector<Image> work_imageList = new();
    static readonly Vector<Image>[] work_imageListAll = [.. Enumerable.Range(0, IMAGEATLAS_NUM).Select(_ => new Vector<Image>())];

    /// <summary>A list for each page. The next call fills the same lists.</summary>
    public static Vector<Image>[] Get_imageAtlas_imageListAll()
    {
        // The pictures are copied over because Get_imageAtlas_imageList returns the same list for
        // each page and clears it first.
        for (var page = 0; page < IMAGEATLAS_NUM; page++)
        {
            work_imageListAll[page].Clear();
            foreach (var image in Get_imageAtlas_imageList(page))
                work_imageListAll[page].Add(image);
        }
        return work_imageListAll;
    }

    public static Vector<Image> Get_imageAtlas_imageList(int imageAtlasIndex)
    {
        work_imageList.Clear();
        if (imageAtlasIndex != 0)
            return work_imageList;
        AddAll(apdat_.resMapChip_);
        // Has to follow the adding of the tile pack. One tile with this mark takes its picture off
        // the page, even if tiles without the mark use it too.
        foreach (var tile in apdat_.mapchipData_)
        {
            if (tile.IsSpProc(MapchipData.SPPROCTYPE_NOT_IMAGEATLAS))
                work_imageList.Remove(apdat_.resMapChip_.img[tile.img_]);
        }
        AddAll(apdat_.resImageElse_);
        foreach (var tile in apdat_.mapchipData_)
        {
            // -1 means that the tile has no such picture. Several tiles may name the same one,
            // hence AddOnce.
            if (tile.mapchipRoadBlockImgId_ != -1)
                AddOnce(apdat_.resCom_.img[tile.mapchipRoadBlockImgId_]);
        }
        foreach (var id in golfPictures)
            AddOnce(apdat_.resGolfCom_.img[id]);
        AddOnce(apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_FUKIDASHI]);
        AddOnce(apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_FUKIDASHI_TAIL]);
        AddOnce(apdat_.resCom_.img[AppData.RESCOM_IMG_ICON_SEASON]);
        foreach (var id in numberSets)
            AddPicturesOf(apdat_.resComNumber_.seb[id]);
        AddAll(apdat_.resCharaBody_);
        AddAll(apdat_.resCharaHand_);
        AddAll(apdat_.resCharaHead_);
        AddAll(apdat_.resWeapon_);
        return work_imageList;
    }

    /// <summary>
    /// Skips empty places in the pack but does not look for duplicates, unlike AddOnce.
    /// </summary>
    static void AddAll(ResourceManager pack)
    {
        foreach (var image in pack.img)
        {
            if (image != null)
                work_imageList.Add(image);
        }
    }

    static void AddOnce(Image image)
    {
        if (image != null && !work_imageList.Contains(image))
            work_imageList.Add(image);
    }

    static void AddPicturesOf(Seb seb)
    {
        for (var frame = 0; frame < seb.GetMaxFrame(); frame++)
        {
            foreach (var sprite in seb.GetSpritesLocal(frame))
            {
                // Sprites without a picture have a negative number, which must not be used as an
                // index.
                if (sprite != null && sprite[Seb.SP_TEX_ID] >= 0)
                    AddOnce(apdat_.resComNumber_.img[sprite[Seb.SP_TEX_ID]]);
            }
        }
    }
}
