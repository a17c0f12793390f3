/*
 * Shows the result of the ranking on two pages: first the hole and its place, revealed as text,
 * then congratulations with the choice to close or to look at the hole. GiveAward opens it with
 * the place and course_, from which Init_type_yearAwarsResult makes the two lines of the first
 * page. Update and Draw then branch on page_.
 */
namespace form;

// What the country's ranking has brought: the hole and its place, then the wish to look at it.
partial class SubForm
{
    public const int TYPE_YEAR_AWARS_RESULT = 97;

    const int WORKI_YAR_JINGLE = 0;
    const int WORKI_YAR_MAX = 1;

    int PlaceInCountry => value1_;

    void Init_type_yearAwarsResult()
    {
        workI_ = new int[WORKI_YAR_MAX];
        // The opener sets course_ in an object initializer, which runs after the constructor, so
        // Init has to run later than both.
        textAry_ = [LT("<0>が", course_.Get_courseNumberName()), LT("<0><1>位</co>を獲得！", $"{AppData.COLOR_TAG_BLUE}\t{AppData.CommaSeparate(PlaceInCountry)}")];
    }

    void Update_type_yearAwarsResult()
    {
        const int ButtonWait = 10;
        OpenWithJingle(AppData.RESSOUND_SND_JINGLE01_HAPPY_RE01);
        if (page_ == 1 && GetPageStep() != 0)
            select_ = 1 - select_;
        if (!IsPageRead(page_ == 0 ? textDone : ButtonWait))
            return;
        // Choosing the course list opens it without closing this window; the other choice brings
        // back the main music and closes it.
        if (page_ == 0)
            TurnEventPage();
        else if (select_ == 1)
            Push(new SubForm(TYPE_COURSE_LIST) { course_ = course_ });
        else
        {
            apdat_.PlayBgmMain();
            Pop();
        }
    }

    void Draw_type_yearAwarsResult(Graphics g)
    {
        apdat_.Draw_window(g, 224, 174, 0, LT("結果発表"), 0);
        // Shorter on the second page, which has its two buttons below.
        apdat_.Draw_box(g, 13, 136, 227, page_ == 0 ? 201 : 164, 0);
        DrawStage(g);
        DrawHoleMap(g, course_, 74, 58);
        apdat_.Draw_researchPoint(g, 120, 119, UserData.RESEARCHP_SATISFY, course_.Get_pointGood(), AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_CENTER, 0);
        var isGlad = page_ == 1 || frame_ >= textDone;
        var (pose, step) = isGlad ? (WINDOWCHARA_SEB_APPLAUSE, frame2_ % 6 / 3) : (WINDOWCHARA_SEB_TATI, 0);
        DrawHostFigure(g, 55, 121, WINDOWCHARAID_SECRETARY, pose, 1, step);
        DrawHostFigure(g, 185, 121, WINDOWCHARAID_PRESIDENT, pose, 2, step);
        AddConfirmTouch();
        if (page_ == 1)
        {
            DrawEventLine(g, LT("おめでとうございます！"), 144);
            DrawTwoButtons(g, LT("了解"), LT("コース確認"));
            return;
        }
        // The cursor is drawn after EndReveal, so the reveal covers just the two lines.
        BeginReveal(g, 144, RevealHeight);
        DrawEventLine(g, textAry_[0], 150);
        DrawEventLine(g, textAry_[1], 174);
        EndReveal(g);
        DrawNextCursor(g, 213, 191, textAsks);
    }
}
