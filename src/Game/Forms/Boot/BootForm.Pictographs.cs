/*
 * Registers the small pictures that texts can name, once the packs are loaded. Set_pic empties the
 * register and then calls Add for each family of icons; Add gives each frame a name made of the
 * prefix and a number from 0 on. A family may be spread over several sets of FramesOfFeatures
 * frames each.
 */
namespace form;

partial class BootForm
{
    /// <summary>Frames of a set that goes on in the next one.</summary>
    const int FramesOfFeatures = 20;

    /// <summary>
    /// Small pictures in texts: "&lt;pic=wea3&gt;" is frame 3 of the weather icons. x and y move the picture from its place in
    /// the line, the margin is room behind it.
    /// </summary>
    void Set_pic()
    {
        Graphics.SetAutoTextLayout(true);
        // Loading runs again after a change of language, so names that point into the replaced
        // packs have to go first.
        TextLayout.ClearPictographs();
        // Read anew on each run, to get the packs that were just loaded. If one of them is null,
        // Add throws and Run shows the error.
        var (golf, common, quillon, number) = (apdat_.resGolfCom_, apdat_.resCom_, apdat_.resQuillonCom_, apdat_.resComNumber_);

        Add("para02_", 7, quillon, 2, -2, 2, AppData.RESQUILLONCOM_SEB_ICON_PARAMETER_02);
        Add("star", 2, quillon, 1, -1, 1, AppData.RESQUILLONCOM_SEB_ICON_STAR);
        Add("ranup", 5, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_RANKUP01);
        Add("pr", 5, quillon, 2, -2, 2, AppData.RESQUILLONCOM_SEB_ICON_RIBBON);
        Add("sea", 4, common, 2, -3, 2, AppData.RESCOM_SEB_ICON_SEASON_02);
        Add("cou", 12, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_COURSE01);
        // The underscore keeps the families apart: "cou" gives cou0 to cou11, this one cou2_0 to
        // cou2_3.
        Add("cou2_", 4, golf, 1, -1, 1, AppData.RESGOLFCOM_SEB_ICON_COURSEPARAM);
        Add("cou3_", 6, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_PLACE01);
        Add("gene_", 6, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_GENERATION);
        Add("goo", 3, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_GOODBAD);
        Add("typ", 12, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_TYPE);
        Add("ran", 7, quillon, 1, -1, 1, AppData.RESQUILLONCOM_SEB_RANK_GRADE);
        // Three sets of 20 make the 60 names. The order of the sets decides the numbers, so
        // swapping them would change the icons in existing texts.
        Add("fea", 60, golf, 2, -3, 2,
            AppData.RESGOLFCOM_SEB_ICON_ATTRIBUTE01, AppData.RESGOLFCOM_SEB_ICON_ATTRIBUTE02, AppData.RESGOLFCOM_SEB_ICON_ATTRIBUTE03);
        Add("fea2_", 40, golf, 2, -3, 2, AppData.RESGOLFCOM_SEB_ICON_ATTRIBUTE04, AppData.RESGOLFCOM_SEB_ICON_ATTRIBUTE05);
        Add("fea3_", 20, golf, 2, -3, 2, AppData.RESGOLFCOM_SEB_ICON_FEATURE);
        Add("cha", 3, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_CHARASTATUS);
        Add("chs", 3, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_CHSTATUS);
        Add("wea", 6, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_WEATHER01);
        Add("mem", 3, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_MEMBERCARD01);
        Add("mon", 1, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_MONEY);
        Add("mem2_", 4, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_MEMBERCARD02);
        Add("res", 6, golf, 0, 0, 0, AppData.RESGOLFCOM_SEB_ICON_RESULT);
        Add("counum", 20, golf, 2, -2, 2, AppData.RESGOLFCOM_SEB_ICON_COURSENUM);
        Add("num19_", 5, number, 1, 1, 2, AppData.RESCOMNUMBER_SEB_NUMBER19);
    }

    /// <summary>
    /// With several sets, count may be at most 20 times their number, or the index runs past the
    /// last set.
    /// </summary>
    static void Add(string prefix, int count, ResourceManager pack, int x, int y, int margin, params ReadOnlySpan<int> sets)
    {
        for (var i = 0; i < count; i++)
        {
            // A single set is counted straight through, whatever its length. With several, fea45
            // lands in set 45 / 20 = 2, the third, at frame 45 % 20 = 5.
            var (set, frame) = sets.Length == 1 ? (sets[0], i) : (sets[i / FramesOfFeatures], i % FramesOfFeatures);
            TextLayout.AddPictograph(prefix + i, pack.seb[set], frame, 0, x, y, margin, 100, false);
        }
    }
}
