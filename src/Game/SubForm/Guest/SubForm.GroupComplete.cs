/*
 * Celebrates a complete circle on two pages, the news and then the bonus. groupData_ must be set
 * before opening, since the members and the name come from it. The hearts are added once the event
 * has been read, right before the screen closes.
 */
namespace form;

// The player knows all members of a circle. They give a bonus.
partial class SubForm
{
    public const int TYPE_EVNET_GROUPALLMEMBER = 103;

    const int WORKI_EVENT_GLM_JINGLE = 0;
    const int WORKI_EVENT_GLM_MAX = 1;

    /// <summary>Hearts.</summary>
    public const int GROUP_ALLMEMBERBONUS_HEARTVALUE = 100;

    void Init_type_event_groupAllMember()
    {
        workI_ = new int[WORKI_EVENT_GLM_MAX];
        ary1_ = new Vector();
        // Member ids are used directly as indexes into characterData_.
        foreach (var member in groupData_.memberDataIds_)
            ary1_.Add(apdat_.characterData_[member]);
        var args = $"{AppData.COLOR_TAG_BLUE}\t{groupData_.name_}";
        textAry_ = [LT("<0><1></co>のメンバーが", args), LT("全員そろいました！", args)];
    }

    void Update_type_event_groupAllMember()
    {
        if (!IsEventRead())
            return;
        // The same constant is paid here and drawn below, so text and payment stay equal.
        udat_.Add_researchPoint(UserData.RESEARCHP_SATISFY, GROUP_ALLMEMBERBONUS_HEARTVALUE);
        Pop();
    }

    void Draw_type_event_groupAllMember(Graphics g)
    {
        apdat_.Draw_window(g, 224, 174, 0, LT("メンバーそろう"), 0);
        apdat_.Draw_box(g, 13, 136, 227, 201, 0);
        DrawStage(g);
        DrawJumpingGuests(g);
        BeginReveal(g, 144, RevealHeight);
        if (page_ == 0)
        {
            DrawEventLine(g, textAry_[0], 150);
            DrawEventLine(g, textAry_[1], 174);
        }
        else
        {
            DrawEventLine(g, LT("ボーナスで"), 144);
            // Room for the icon, the digits and a gap: 16 + 8 * 3 + 2 = 42 pixels for 100 hearts.
            var (text, w) = (LT("を"), 16 + 8 * AppData.GetFig(GROUP_ALLMEMBERBONUS_HEARTVALUE) + 2);
            var x = GetLineStart(g, w, text);
            apdat_.Draw_researchPoint(g, x, 165, UserData.RESEARCHP_SATISFY, GROUP_ALLMEMBERBONUS_HEARTVALUE, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_LEFT, 0);
            DrawString_colorAndFontSize(g, text, x + w, 163, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
            DrawEventLine(g, LT("いただきました！"), 180);
        }
        EndReveal(g);
        DrawNextCursor(g, 213, 191, textAsks);
        AddConfirmTouch();
    }
}
