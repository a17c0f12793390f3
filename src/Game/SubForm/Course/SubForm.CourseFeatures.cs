/*
 * Lists the features of course_ as a form of type TYPE_COURSE_ATTRIBUTELIST, so whoever pushes it
 * has to set course_ first. Init fills ary1_ with the features, Update moves select_ through them
 * and turns page_, and Draw shows ary1_ with the columns of that page. Confirming a row pushes a
 * form for that one feature.
 */
namespace form;

// What a hole is known for: points of each feature, or how often it has been advertised. A choice shows what gives the points.
partial class SubForm
{
    public const int TYPE_COURSE_ATTRIBUTELIST = 56;

    void Init_type_courseAttributeList()
    {
        var features = new Vector<AttributeData>();
        UserData.Create_courseAttributeList(course_, ref features);
        course_.Set_attributeInfo();
        ary1_ = new Vector();
        foreach (var feature in features)
            ary1_.Add(feature);
        // With no features the form leaves at once, since a choice would have no row in ary1_ to
        // take.
        if (ary1_.IsEmpty())
            Pop();
    }

    void Update_type_courseAttributeList()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        // Adding 2 keeps the sum from going below zero: from page 0 a step of -1 gives (0 + 2 - 1)
        // % 2 = 1.
        page_ = (page_ + 2 + GetPageStep()) % 2;
        if (IsConfirmed())
            Push(new SubForm(TYPE_ATTRIBUTE_TEST_INFO) { attributeData_ = (AttributeData)ary1_.Get(select_) });
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_courseAttributeList(Graphics g)
    {
        DrawTurningWindow(g, 240, 201, LT("コースの特徴情報 <0>/2", page_ + 1));
        apdat_.Draw_box(g, 5, 54, 235, 183, 0);
        DrawString_colorAndFontSizeLimit(g, LT("特徴一覧"), 10, 39, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 90);
        if (page_ == 0)
        {
            DrawString_colorAndFontSizeLimit(g, LT("要素数"), 129, 39, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 56);
            DrawString_colorAndFontSizeLimit(g, LT("ﾎﾟｲﾝﾄ"), 206, 39, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 60);
        }
        else
            DrawString_colorAndFontSizeLimit(g, LT("宣伝回数"), 198, 39, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 80);
        // One size is worked out over the whole list for a width of 100, so that rows do not
        // differ in font size.
        var size = GetListFontSize<AttributeData>(g, ary1_, static feature => (feature.name_, 100));
        foreach (var (i, feature, y) in Rows<AttributeData>(62))
            DrawFeatureRow(g, i, y, size, feature);
        Draw_scrollBar(g, 224, 56, 123, ary1_.Size() - 1, BASE_LISTNUM);
        DrawString_colorAndFontSizeLimit(g, LT("選択でポイントの内訳を確認できます"), 120, 193, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 220);
    }

    void DrawFeatureRow(Graphics g, int index, int y, int size, AttributeData feature)
    {
        const int Right = 212;
        DrawListRow(g, index, 7, y, 215, 18, 5);
        feature.Draw_icon(g, 11, y + 1);
        DrawListText(g, feature.name_, 31, y + 3, AppData.COLOR_BLACK, size);
        // The values have to stand under the headings that Draw_type_courseAttributeList picks by
        // the same page_: count at 129 and points ending at 212, or the advertising count at 198.
        if (page_ == 0)
        {
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, feature.elementList_.Size(), 129, y + 4, 0, Graphics.ANCHOR_CENTER);
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, feature.Get_elementPointSum(), Right, y + 4, 0, 0, Graphics.ANCHOR_RIGHT);
        }
        else
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, feature.Get_advertiseActNum(), 198, y + 4, 0, Graphics.ANCHOR_CENTER);
    }
}
