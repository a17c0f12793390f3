/*
 * Runs three small screens: a scrolling list, a menu with one button that leads on to the list of
 * features, and an event message for a feature that has passed a number of points. They share the
 * selection, list and frame counter of the form, and the Update methods react to input while the
 * Draw methods read what these left. The event message takes its feature from attributeData_ and
 * its points from value1_, so whoever creates that screen has to set both first.
 */
namespace form;

// More about what the resort is known for. Nothing opens these screens.
partial class SubForm
{
    public const int TYPE_ATTRIBUTE_NICKNAME_INFO = 43;
    public const int TYPE_ATTRIBUTE_TOWN_INFO = 44;
    public const int TYPE_EVENT_ATTRIBUTEBONUS = 45;

    /// <summary>The resort has no nicknames: the list is empty and does not show.</summary>
    void Update_type_attribute_nickNameInfo()
    {
        // A missing list counts as zero rows.
        MoveInList(ary1_?.Size() ?? 0, BASE_LISTNUM);
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Update_type_attribute_townInfo()
    {
        if (IsConfirmed())
            apdat_.Push(new SubForm(select_ == 0 ? TYPE_ATTRIBUTE_CLUBHOUSE_ALL : TYPE_ATTRIBUTE_NICKNAME_LIST));
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_attribute_townInfo(Graphics g)
    {
        apdat_.Draw_window(g, 208, 84, 0, LT("特徴"), 0);
        Draw_systemButton_one(g, 120, 112, LT("特徴一覧"), 82, AppData.RESGOLFCOM_IMG_BUTTON01, select_ == 0);
    }

    // A feature has got so many points.

    int PassedPoints => value1_;

    void Update_type_event_attributeBonus()
    {
        // Tied to one frame, so the jingle starts once and not again in each update.
        if (frame_ == 1)
            apdat_.PlayJingle(AppData.RESSOUND_SND_JINGLE01_HAPPY_RE01);
        GoOnWithMessage();
    }

    void Draw_type_event_attributeBonus(Graphics g)
    {
        apdat_.Draw_window(g, 208, 182, 0, LT("イベント"), 0);
        apdat_.Draw_box(g, 21, 133, 219, 205, 0);
        Draw_type_eventMessage_anime(g, EVENTTYPE_HAPPY, frame_);
        BeginReveal(g, 143, 52);
        DrawEventLine(g, LT("街の特徴の"), 143);
        var name = LT("<0>が", attributeData_.name_);
        // Icon and text are placed as one line: the text starts 20 after the icon, and its limit
        // shrinks by the same 20, from 160 to 140.
        var x = GetLineStart(g, FeatureIcon, name);
        attributeData_.Draw_icon(g, x, 161);
        DrawString_colorAndFontSizeLimit(g, name, x + FeatureIcon, 163, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 160 - FeatureIcon);
        DrawEventLine(g, LT("<0><1></co>を突破しました!", $"{AppData.COLOR_TAG_BLUE}\t{AppData.CommaSeparate(PassedPoints)}"), 183);
        EndReveal(g);
        DrawNextCursor(g, 204, 192, textAsks);
        AddConfirmTouch();
    }

    const int FeatureIcon = 20;
}
