/*
 * Draws a panel with the main feature and popularity value of a hole or campaign, then a cell for
 * each age group with its level, progress and gain. Draw_generationUpInfo asks GetGenerationUp for
 * the figures that belong to the screen type, has the feature split the value into gains, and
 * passes one gain to each DrawGenerationUp.
 */
namespace form;

// By how much a new hole or a campaign will please each age group.
partial class SubForm
{
    /// <summary>
    /// Colours for the two pixel lines of a bar. One index reads both arrays, so they need the same
    /// length.
    /// </summary>
    static readonly int[] expBackColors = [Graphics.GetColorOfRGB(4, 6, 34), Graphics.GetColorOfRGB(62, 64, 100)];
    static readonly int[] expColors = [Graphics.GetColorOfRGB(7, 227, 0), Graphics.GetColorOfRGB(0, 195, 29)];

    /// <param name="type">The screen: its hole under construction or its campaign counts.</param>
    public void Draw_generationUpInfo(Graphics g, int ox, int oy, int type)
    {
        var (name, value, feature, kind) = GetGenerationUp(type);
        g.FillRect(ox, oy, 226, 21, headingColor);
        var text = LT("特徴:<0><1></co>", $"{AppData.COLOR_TAG_BLUE}\t{name}").Replace("<1>", "");
        var titleSize = Get_strFitLen_fontSize_pic(g, text, 12, 134, 7);
        DrawString2_colorAndFontSize(g, text, ox + 5, oy + 4 + (12 - titleSize) / 2, AppData.COLOR_BLACK, titleSize, Graphics.ANCHOR_LEFT);
        DrawString_colorAndFontSizeLimit(g, LT("世代人気"), ox + 145, oy + 4, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 50);
        apdat_.Draw_plusValue(g, ox + 222, oy + 6, value, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0, AppData.NUMF_PLUS);

        // Gains are in the order of generationData_. Without a feature gains is null and each
        // group counts as 0.
        var gains = feature?.Get_generationAddAry_plusNum(value, kind);
        var size = GetListFontSize<GenerationData>(g, apdat_.generationData_, static generation => (LT(generation.name_), 40));
        // Two cells stand in a row: i = 3 goes to the right one of the second row, at ox + 115 and
        // oy + 54.
        for (var i = 0; i < apdat_.generationData_.Length; i++)
            DrawGenerationUp(g, ox + 2 + 113 * (i % 2), oy + 27 + 27 * (i / 2), size, apdat_.generationData_[i], gains?[i] ?? 0);
    }

    (string Name, int Value, AttributeData Feature, AdvertiseData Kind) GetGenerationUp(int type)
    {
        if (type == TYPE_COURSE_CREATE)
        {
            var course = Course.Get_createCourse();
            return (course.Get_courseName(), Advertise.Convert_attributeValueToGenerationPopular(course.paramI_[Course.PARAMI_ATTRIBUTE_SCORE]),
                course.Get_mainAttributeData(), null);
        }
        // Another type, or a campaign not yet set, gives an empty name and no gains, while the
        // levels are still drawn.
        if (type != TYPE_ADVERTISE_INFO || advertise_ == null)
            return ("", 0, null, null);
        return (advertise_.Get_name(), advertise_.Get_attributeValueToGenerationPopularSum() + advertiseData_.Get_generationPopularBonusValue(),
            advertise_.Get_mainAttributeData(), advertiseData_);
    }

    static void DrawGenerationUp(Graphics g, int x, int y, int size, GenerationData generation, int gain)
    {
        const int Bar = 20;
        DrawGolfSeb(g, x, y, AppData.RESGOLFCOM_SEB_ICON_GENERATION, generation.id_);
        DrawListText(g, LT(generation.name_), x + 18, y + 2, AppData.COLOR_BLACK, size);
        Draw_strLv(g, x + 60, y + 4, false);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, generation.Get_lv(), x + 76, y + 4);
        // Multiplied before the division, which drops fractions: 50 of 200 gives 20 * 50 / 200 =
        // 5, while 50 / 200 alone would give 0.
        var filled = Bar * generation.Get_exp() / GenerationData.Get_nextLvUpExp(generation.Get_lv());
        for (var line = 0; line < expColors.Length; line++)
        {
            g.FillRect(x + 60, y + 14 + line, Bar + 2, 1, expBackColors[line]);
            g.FillRect(x + 61, y + 14 + line, filled, 1, expColors[line]);
        }
        if (gain > 0)
            Draw_up(g, x + 85, y + 4, gain, -2);
    }
}
