/*
 * Asks for a review while guests the player has already found jump on a stage. Init_review gathers
 * and shuffles them into ary1_, which Draw_review reads in each frame. Update_review has two
 * pages: page 0 takes the answer, and a yes sets page 1 and pushes the save form; when control
 * returns, page 1 opens the store and pops.
 */
namespace form;

// Asks for a review in the store. The game is saved before the store's page opens.
partial class SubForm
{
    public const int TYPE_REVIEW = 50;

    void Init_review()
    {
        ary1_ = new Vector();
        foreach (var guest in apdat_.characterData_)
        {
            if (guest.id_ != 0 && guest.state_ != CharacterData.STATE_UNFINDED)
                ary1_.Add(guest);
        }
        // Shuffled once here and not while drawing, so the fans keep their places on the stage.
        for (var i = 0; i < ary1_.Size(); i++)
            Swap(ary1_, i, GameUtil.Random(ary1_.Size()));
    }

    static void Swap<T>(Vector<T> list, int i, int j)
    {
        var first = list.Get(i);
        list.SetElementAt(list.Get(j), i);
        list.SetElementAt(first, j);
    }

    void Update_review()
    {
        // Nowhere to write one: no question, and no present for an answer.
        if (!Config.HasStorePage)
        {
            Pop();
            return;
        }
        if (page_ == 1)
        {
            Lib.OpenStoreReview();
            Pop();
            return;
        }
        // With two buttons, a step in either direction just flips 0 and 1.
        if (GetPageStep() != 0)
            select_ = 1 - select_;
        if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            return;
        if (select_ == 1)
        {
            Pop();
            return;
        }
        page_ = 1;
        // Set before the save form is pushed, so the mark is in place when saving runs.
        apdat_.sysSave_.ints[AppData.SYSSAVEI_REVIEWED] = 1;
        Push(new SubForm(TYPE_SAVE));
    }

    void Draw_review(Graphics g)
    {
        const int Most = 10, Stars = 5;
        apdat_.Draw_window(g, 208, 182, 0, LT("イベント"), 0);
        apdat_.Draw_box(g, 21, 137, 219, 166, 0);
        var stage = apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_PRESENT];
        g.DrawImage(stage, 30, 48);
        Draw_confetti(g, 30, 48, stage.width_, stage.height_, frame_, 0);
        var banner = apdat_.resEvent_.img[AppData.RESEVENT_IMG_RANKUP_BACK01];
        g.DrawImage(banner, 120 - banner.width_ / 2, 51);
        for (var i = 0; i < Stars; i++)
            apdat_.DrawSeb(g, 94 + 13 * i, 58, apdat_.resCom_, AppData.RESCOM_SEB_RANKUP_STAR, 0);

        var count = Math.Min(ary1_.Size(), Most);
        // Three fans spread from 80 to 160, ten from 50 to 190.
        var (left, right) = (GameUtil.RateConvert(count, 3, Most, 80, 50, true), GameUtil.RateConvert(count, 3, Most, 160, 190, true));
        // A single fan has no range to spread over (0 to 0), so it takes the left end.
        for (var i = 0; i < count; i++)
            DrawFan(g, (CharacterData)ary1_.Get(i), count == 1 ? left : GameUtil.RateConvert(i, 0, count - 1, left, right, true));
        DrawString_colorAndFontSizeLimit(g, LT("ぜひ、レビューをお願いします!"), 120, 145, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 190);
        Draw_systemButton1_select(g, 73, 171, LT("レビューする"), 87, 0, select_ == 0);
        Draw_systemButton1_select(g, 169, 171, LT("しない"), 87, 1, select_ == 1);
    }

    /// <summary>All jump together.</summary>
    void DrawFan(Graphics g, CharacterData guest, int x)
    {
        const int Floor = 120, Round = 26, Rest = 10;
        // Runs from -10 to 15: ten frames standing, then sixteen in the air. Frame 30 gives 4 - 10
        // = -6, still standing.
        var time = frame2_ % Round - Rest;
        var lift = time >= 0 ? (int)GameUtil.GetParabolaValue(8, Round - Rest, time, true) : 0;
        // Drawn without the lift, so the shadow stays on the floor during the jump.
        Character2.Draw_charaShadow_insert(g, x, Floor, false, 0);
        DrawGuestPose(g, x, Floor - lift, guest, time >= 0 ? Character2.SEB_H_CHEER : Character2.SEB_H_WALK, time >= 0 ? 1 : 0, 2);
    }
}
