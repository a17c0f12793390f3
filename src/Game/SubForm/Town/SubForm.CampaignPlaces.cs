/*
 * Lists the places that can be advertised and leads from the chosen one to the shelf of campaign
 * kinds. Init asks Advertise for a plan for each place, and a place without one is left out. The
 * chosen plan goes to the shelf in advertise_, and a result of 0 from there closes this list as
 * well. Two pages show the same plans with different columns, while the age groups below follow
 * the selected plan. Once the list holds plans, it has to be left through LeavePlans, which clears
 * the unused ones.
 */
namespace form;

// A campaign begins with its place: the club house or a finished hole. Each is offered as a plan that tells what the place is known
// for and whom that pleases.
partial class SubForm
{
    public const int TYPE_ADVERTISE_LIST_PLAN = 94;

    /// <summary>The screen opened from here has started a campaign. This one closes too, without showing itself again.</summary>
    bool IsCampaignStarted => subForm_ is { result_: 0 };

    void Init_type_advertise_list_plan()
    {
        ary1_ = new Vector();
        // Null stands for the club house, which therefore comes first in the list, before the
        // holes.
        AddPlan(null);
        foreach (Course course in ListHoles())
            AddPlan(course);
        if (!ary1_.IsEmpty())
            return;
        // Without a single plan an event runs and the screen closes at once. Nothing was added, so
        // LeavePlans is not needed.
        apdat_.ExecEvent(AppData.EVENT_ADVERTISE_NUM0, null, null);
        Pop();

        void AddPlan(Course course)
        {
            // Generate_advertise may return null, and such a place gets no row.
            if (Advertise.Generate_advertise(course) is { } plan)
                ary1_.Add(plan);
        }
    }

    void Update_type_advertise_list_plan()
    {
        // Read before subForm_ is cleared below, since the result is kept in that screen.
        if (IsCampaignStarted)
        {
            LeavePlans(0);
            return;
        }
        subForm_ = null;
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        // Adding 2 keeps the remainder from going negative: from page 0 a step of -1 gives page 1.
        page_ = (page_ + 2 + GetPageStep()) % 2;
        if (IsConfirmed())
        {
            apdat_.ExecEvent(AppData.EVENT_ADVERTISE_MEDIA, null, null);
            // The plan goes along to the shelf and from there to the question, where StartCampaign
            // fills it in.
            Push(subForm_ = new SubForm(TYPE_ADVERTISE_LIST) { advertise_ = (Advertise)ary1_.Get(select_) });
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            LeavePlans(-1);
    }

    void LeavePlans(int result)
    {
        // Init made a plan for each place it could, but at most one of them is started. A started
        // plan already has its kind and time bar at this point.
        udat_.Remove_notUseAdvertise();
        Pop(result);
    }

    void Draw_type_advertise_list_plan(Graphics g)
    {
        // The list can be empty here because Init may close the screen without a plan, and the
        // selected plan is needed further down.
        if (IsCampaignStarted || ary1_.IsEmpty())
            return;
        DrawTurningWindow(g, 240, 187, LT("宣伝プラン <0>/2", page_ + 1));
        apdat_.Draw_box(g, 5, 55, 235, 208, 0);
        if (page_ == 0)
        {
            Draw_strLv(g, 138, 41, false);
            DrawString_colorAndFontSizeLimit(g, LT("世代人気"), 194, 41, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 70);
        }
        else
        {
            DrawString_colorAndFontSizeLimit(g, LT("主な特徴"), 34, 41, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 60);
            DrawString_colorAndFontSizeLimit(g, LT("実行回数"), 194, 41, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 70);
        }
        // One size serves all rows, so that they look alike. It depends on the page: names have
        // 105 pixels and features 85, and a plan without a feature counts as empty text.
        var size = GetListFontSize<Advertise>(g, ary1_, page_ == 0 ? static plan => (plan.Get_name(), 105) : static plan => (plan.Get_mainAttributeData()?.name_ ?? "", 85));
        foreach (var (i, plan, y) in Rows<Advertise>(59, 20))
            DrawPlanRow(g, i, y, size, plan);
        Draw_scrollBar(g, 224, 57, 123, ary1_.Size() - 1, BASE_LISTNUM);
        g.FillRect(7, 180, 226, 2, cellMarkColor);
        DrawPleasedAges(g, (Advertise)ary1_.Get(select_));
    }

    void DrawPlanRow(Graphics g, int index, int y, int size, Advertise plan)
    {
        DrawListRow(g, index, 9, y, 213, 18, 4);
        plan.Draw_icon(g, 10, y + 1);
        if (page_ == 0)
        {
            DrawListText(g, plan.Get_name(), 31, y + 3, AppData.COLOR_BLACK, size);
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, plan.Get_nickNameDataLv(), 146, y + 5, 0, Graphics.ANCHOR_CENTER);
            apdat_.Draw_plusValue(g, 219, y + 5, plan.Get_attributeValueToGenerationPopularSum(), AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0, AppData.NUMF_PLUS);
        }
        else if (plan.Get_mainAttributeData() is { } feature)
        {
            feature.Draw_icon(g, 31, y);
            DrawListText(g, feature.name_, 51, y + 3, AppData.COLOR_BLACK, size);
            // The count belongs to the feature and not to the plan; StartCampaign raises it.
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, feature.Get_advertiseActNum(), 203, y + 5, 0, Graphics.ANCHOR_RIGHT);
        }
        else
            DrawString_colorAndFontSize(g, "---", 51, y + 3, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
    }

    /// <summary>Each age group with its level, and plus signs for how much it will like the campaign.</summary>
    static void DrawPleasedAges(Graphics g, Advertise plan)
    {
        const int Pitch = 37;
        // Spreads the same sum that the first page shows in the plan's row over the age groups.
        // Without a main feature the result is null.
        var gains = plan.Get_mainAttributeData()?.Get_generationAddAry_plusNum(plan.Get_attributeValueToGenerationPopularSum(), null);
        foreach (var generation in apdat_.generationData_)
        {
            // The id gives the column as well as the index into gains, so group 2 stands at 9 + 37
            // * 2 = 83.
            var x = 9 + Pitch * generation.id_;
            DrawGolfSeb(g, x, 188, AppData.RESGOLFCOM_SEB_ICON_GENERATION, generation.id_);
            Draw_strLv(g, x + 17, 192, false);
            Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, generation.Get_lv(), x + 29, 194, Graphics.ANCHOR_LEFT);
            // Neither a missing array nor a gain of 0 or less matches, so such a group is drawn
            // without plus signs.
            if (gains?[generation.id_] is > 0 and var gain)
                Draw_up(g, x + 8, 182, gain, -2);
        }
    }
}
