/*
 * Edits the number of course_ in two steps: a row where left and right change it, and a button
 * that applies it. The number under edit lives in workI_[0] and reaches the holes only through
 * SwapNumbers, so going back leaves them as they were. select_ says which of the two is active,
 * for the keys in Update and for the finger, arrows and touch areas in Draw.
 */
namespace form;

// A hole gets another number. Whichever hole had it takes the old one.
partial class SubForm
{
    public const int TYPE_COURSE_CHANGE_COURSENO = 55;

    const int NumberRow = 0, NumberButton = 1;

    /// <summary>The number as the player has set it.</summary>
    ref int ChosenNumber => ref workI_[0];

    void Init_type_changeCourseNo()
    {
        (workI_, ary1_) = ([course_.Get_courseNumber()], ListHoles());
        // While Is_compeNow holds, the number cannot be edited: the event runs and the form
        // closes.
        if (!udat_.Is_compeNow())
            return;
        apdat_.ExecEvent(AppData.EVENT_COMPE_NOTCHANGE_COURSENO, null, null);
        Pop();
    }

    void Update_type_changeCourseNo()
    {
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) || canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = 1 - select_;
        if (select_ == NumberRow && GetPageStep() is not 0 and var step)
        {
            // The number stops at 1 and at the size of ary1_ rather than wrapping, and a step
            // against either end plays no sound.
            var number = step < 0 ? Math.Max(ChosenNumber - 1, 1) : Math.Min(ChosenNumber + 1, ary1_.Size());
            if (number != ChosenNumber)
                apdat_.PlaySe(AppData.RESSOUND_SND_06DECIDE);
            ChosenNumber = number;
        }
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            // On the number row the key just moves on to the button; a second press applies the
            // number.
            if (select_ == NumberRow)
                select_ = NumberButton;
            else
            {
                SwapNumbers(course_, ChosenNumber);
                Pop();
            }
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    static void SwapNumbers(Course course, int number)
    {
        // The old number is read first and course gets the new one last. Set before the loop,
        // course would match number itself and be given the old one back. For a change from 2 to
        // 5, the hole with 5 takes 2, then course takes 5; with an unchanged number each hole
        // keeps its own.
        var old = course.Get_courseNumber();
        foreach (var other in apdat_.courseList_)
        {
            if (other.Get_courseNumber() == number)
                other.Set_courseNumber(old);
        }
        course.Set_courseNumber(number);
        apdat_.ExecEvent(AppData.EVENT_CHANGE_COURSENUMBER, $"{course.Get_courseName()}\t{number}", null);
        apdat_.frmGame_.Set_allDraw(2);
    }

    void Draw_type_changeCourseNo(Graphics g)
    {
        apdat_.Draw_window(g, 208, 127, 0, LT("コースNo.の変更"), 0);
        apdat_.Draw_box(g, 21, 72, 219, 139, 0);
        DrawHoleTitle(g, course_, 88);

        const int X = 25, Y = 115, FieldX = 148, FieldW = 47;
        g.FillRect(X, Y, 190, 20, headingColor);
        DrawGolfSeb(g, X + 5, Y + 4, AppData.RESGOLFCOM_SEB_LIST_MARK, 0);
        DrawString_colorAndFontSizeLimit(g, LT("コースNo."), X + 22, Y + 4, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 80);
        g.FillRect(FieldX, Y + 1, FieldW, 17, AppData.COLOR_WHITE);
        g.FillRect(FieldX + 1, Y + 2, FieldW - 2, 15, AppData.COLOR_SELECTRECT);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, ChosenNumber, FieldX + FieldW / 2 + 1, Y + 6, 0, Graphics.ANCHOR_CENTER);
        if (select_ == NumberRow)
        {
            DrawMovingFinger(g, X - 4, Y + 10);
            DrawValueArrows(g, FieldX - 15, FieldX + FieldW + 3, Y + 4);
        }
        else
            GameView.AddTouch(g, GameView.ID_SLIST, X, Y, 190, 20, GameView.VALUE_SELECT + NumberRow);
        Draw_systemButton1_select(g, 120, 143, LT("決定"), 82, NumberButton, select_ == NumberButton);
    }

    /// <summary>Icon and name of a hole, in the middle of the window.</summary>
    static void DrawHoleTitle(Graphics g, Course course, int y)
    {
        var size = Get_strFitLen_fontSize(g, course.Get_courseName(), 12, 159, 7);
        // Icon and name are centred as one block, with 20 pixels for the icon: a name 80 wide
        // gives left = 70 and text from 90 to 170, around 120.
        var left = 120 - (Get_strLen(g, course.Get_courseName(), size) + 20) / 2;
        course.Draw_courseIcon(g, left, y - 2, true, false);
        DrawString_colorAndFontSize(g, course.Get_courseName(), left + 20, y + (12 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
    }

    /// <summary>Arrows beside a value. They are keys for left and right.</summary>
    static void DrawValueArrows(Graphics g, int left, int right, int y)
    {
        var arrows = apdat_.resCom_.seb[AppData.RESCOM_SEB_ARROW02];
        GameView.AddTouch(g, GameView.ID_ARROW, left, y, arrows, AppData.DIRECT_LEFT, GameView.KEYID_LEFT, TouchOption.Create().Margin(20, 5, 12, 8));
        GameView.AddTouch(g, GameView.ID_ARROW, right, y, arrows, AppData.DIRECT_RIGHT, GameView.KEYID_RIGHT, TouchOption.Create().Margin(5, 20, 12, 8));
    }
}
