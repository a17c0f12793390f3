/*
 * Shows the manual page by page. Init_type_manual sets up the text layout and puts up to five
 * random guests into ary1_; LayOutManual renews title and text and has to follow a change of
 * page_. The last page shows no text from the data but its title: DrawManualGuests fills it with
 * the guests and the name of the game.
 */
namespace form;

// How to play: the pages of the manual, and at last some guests who swing their clubs.
partial class SubForm
{
    public const int TYPE_MANUAL = 9;

    /// <summary>
    /// Updates at which the steps of the swing end, counted from its start; the last is also the
    /// length of the cycle.
    /// </summary>
    static readonly int[] MANUAL_ANIME_SWINTTIME = [12, 20, 22, 24, 49];

    const int MANUAL_TEXTLAY_W = 174;
    const int MANUAL_TEXTLAY_H = 138;
    const int MostGuestsInManual = 5;

    /// <summary>
    /// Also true when there are no pages (0 &gt;= -1), which keeps LayOutManual from reading the
    /// data.
    /// </summary>
    bool IsLastManualPage => page_ >= apdat_.manualData_.Length - 1;

    void Init_type_manual()
    {
        page_ = 0;
        textLay_ = new TextLayout(false, true);
        textLay_.SetSize(MANUAL_TEXTLAY_W, MANUAL_TEXTLAY_H);
        textLay_.SetLineSpace(7);
        textLay_.SetColor(AppData.COLOR_BLACK);
        LayOutManual();

        // FindAll makes a new array, so the swaps below leave characterData_ in its order.
        var known = Array.FindAll(apdat_.characterData_, guest => guest.state_ != 0);
        // Not the simulation's chance: looking at the manual must not change the weather.
        var random = new JRandom();
        ary1_ = new Vector();
        for (var i = 0; i < Math.Min(known.Length, MostGuestsInManual); i++)
        {
            // Swaps in a guest from the part not yet taken, so nobody is picked twice; with 8
            // known, the second comes from places 1 to 7.
            var other = i + random.NextInt(known.Length - i);
            (known[i], known[other]) = (known[other], known[i]);
            ary1_.Add(known[i]);
        }
    }

    void LayOutManual()
    {
        str_ = LT("遊び方 <0>/<1>", $"{page_ + 1}\t{apdat_.manualData_.Length}");
        if (IsLastManualPage)
            return;
        textLay_.SetText(LT(apdat_.manualData_[page_].text_));
        textLay_.Flush();
    }

    void Update_type_manual()
    {
        var pages = Math.Max(apdat_.manualData_.Length, 1);
        var step = GetPageStep();
        if (step != 0)
        {
            // Adding pages keeps the sum from going below zero: one back from page 0 of 7 gives (0
            // + 7 - 1) % 7 = 6.
            page_ = (page_ + pages + step) % pages;
            LayOutManual();
        }
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_manual(Graphics g)
    {
        DrawTurningWindow(g, 208, 186, str_);
        apdat_.Draw_box(g, 21, 48, 219, 207, 0);
        if (page_ < apdat_.manualData_.Length)
        {
            g.FillRect(23, 50, 194, 23, headingColor);
            DrawString_colorAndFontSizeLimit(g, LT(apdat_.manualData_[page_].title_), 120, 55, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 180);
        }
        if (IsLastManualPage)
            DrawManualGuests(g);
        else if (En())
            TextLayout.Draw(g, LT(apdat_.manualData_[page_].text_), 29, 76, 180, 128, AppData.COLOR_BLACK, 6, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, false);
        else
        {
            for (var line = 0; line < 6; line++)
                g.FillRect(29, 90 + 19 * line, 182, 1, tableLineColor);
            textLay_.Draw(g, 35, 75);
        }
        AddConfirmTouch();
    }

    void DrawManualGuests(Graphics g)
    {
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_HAPPY], 30, 81);
        // The remainder is below 49, so the search ends inside the array: frame_ 70 gives time 21
        // and step 2, since 21 is before 22.
        var (time, step) = (frame_ % MANUAL_ANIME_SWINTTIME[^1], 0);
        while (time >= MANUAL_ANIME_SWINTTIME[step])
            step++;
        for (var i = 0; i < ary1_.Size(); i++)
        {
            var guest = (CharacterData)ary1_.Get(i);
            var x = GameUtil.RateConvert(i, 0, ary1_.Size() - 1, 59, 181, true);
            Character2.Draw_charaShadow_insert(g, x, 154, false, 0);
            udat_.Push_dispHuman_charaDataId(guest.id_);
            UserData.Set_drawParam_subFormFrame(Character2.SEB_H_SWING, guest.Get_imgInfo(), step, 1, frame_, 0);
            UserData.Draw_player_subForm(g, x, 154);
        }
        DrawString_colorAndFontSizeLimit(g, MyConfig.Get_appliName(), 120, 168, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 180);
    }
}
