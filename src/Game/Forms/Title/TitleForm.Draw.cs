/*
 * Paints the title from what Update leaves in titleFrame_, state_ and selMenu_. A pass goes from
 * back to front: picture, guests, logo, then the menu or the window with the saves, and last the
 * corner buttons. What belongs to the 240-wide column is drawn with the origin moved there;
 * picture and buttons count from the edge of the view. Touch areas are added in the same pass, so
 * they follow what is shown.
 */
namespace form;

partial class TitleForm
{
    // The logo hops for eleven of so many updates. Height in thousandths of a pixel.
    const int HopInterval = 44;
    const int HopHeight = 6000;
    const int HopHalf = 6;

    static readonly int skyColor = Graphics.GetColorOfRGB(61, 143, 255);
    static readonly int nameBackColor = Graphics.GetColorOfRGB(0, 0, 0, 96);

    /// <summary>In the player's language.</summary>
    string[] menuTexts;

    /// <summary>The texts load anew in another language.</summary>
    static readonly ThreadStart restart = () => FormManagerBase.GetInstance().ChangeCurrentForm(apdat_.frmBoot_, false);

    /// <summary>A broken picture never stops the title.</summary>
    public override void Draw(Graphics g)
    {
        base.Draw(g);
        try
        {
            _draw(g);
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
    }

    void _draw(Graphics g)
    {
        var (width, height) = (view_.GetGameWidth(), view_.GetGameHeight());
        DrawPicture(g, width, height);
        // Guests, logo and menu count from the left edge of a 240-wide column in the middle. A
        // view 400 wide moves them 80 to the right.
        g.SetOrigin((width - 240) / 2, 0);
        Draw_titleAnime(g);
        DrawLogo(g, height);
        if (titleFrame_ < title_anime[1])
            GameView.AddTouch(GameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
        else if (state_ == STATE_MENU)
            DrawMenu(g, height);
        if (STAR && titleFrame_ >= title_anime[1])
            SubForm.DrawString_colorAndFontSize(g, "☆", 2, 16, AppData.COLOR_RED, 12, 0);
        g.SetOrigin(0, 0);
        if (titleFrame_ < title_anime[1])
            return;

        var top = formMan_.GetTopForm();
        // The window stays visible below a menu opened from it, but not below other forms.
        if (state_ == STATE_SAVESLOT && (top == this || top is SubForm screen && screen.IsMenu()))
        {
            g.SetOrigin((width - 240) / 2, (height - 240) / 2);
            Draw_saveSlot(g);
            g.SetOrigin(0, 0);
        }
        // Language and controller buttons show only while the menu itself is on top, so they can't
        // be tapped through a dialog.
        if (state_ != STATE_MENU || top != this)
            return;
        LanguageForm.DrawButton(g, restart, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_TOP);
        SteamInputManager.DrawButton(g, 20, 20, GameView.ID_DLGSEL, GameView.AddTouch);
        SteamInputManager.DrawKeyboardButton(g, 50, 20, GameView.ID_DLGSEL, GameView.AddTouch);
    }

    /// <summary>A clear sky. The picture covers it.</summary>
    public void SmartBeginPaint(Graphics g) => g.FillRect(0, 0, view_.GetGameWidth(), view_.GetGameHeight(), Graphics.GetColorOfRGB(41, 198, 255));

    void DrawPicture(Graphics g, int width, int height)
    {
        g.FillRect(0, 0, width, height, width > height ? Graphics.BLACK : skyColor);
        var picture = resTitle_.img[AppData.RESTITLE_IMG_TITLE_BACK];
        // Centred, with its lower edge on that of the view. Higher views show the fill above it;
        // in lower ones its top is cut off.
        var (x, y) = ((width - picture.width_) / 2, height - picture.height_);
        g.DrawImage(picture, x, y);
        // The flag is tied to the picture, not to the view. Its frames 0 to 2 last ten updates
        // each: frame_ 25 gives 2.
        apdat_.DrawSeb(g, x + 241, y + 282, resTitle_, AppData.RESTITLE_SEB_TITLE_FLAG, frame_ % 30 / 10);
    }

    void DrawLogo(Graphics g, int height)
    {
        if (titleFrame_ < title_anime[0])
            return;
        // Views up to 270 high use -166. At 240 the logo falls from -116 to 65, its last step one
        // update before the menu shows.
        var top = Math.Max(height / 2 - 301, -166);
        var fall = GameUtil.RateConvert(titleFrame_, title_anime[0], title_anime[1] - 1, 0, 181, true);
        apdat_.DrawSeb(g, 120, top + fall + GetHop() / 1000 + 50, resTitle_, AppData.RESTITLE_SEB_LOGO, 0);
    }

    /// <summary>
    /// Offset from the resting place, negative is up. Until titleFrame_ passes the last entry of
    /// title_anime the remainder is zero or negative, so there is no hop while the logo falls.
    /// </summary>
    int GetHop()
    {
        var step = (titleFrame_ - title_anime[^1]) % HopInterval;
        if (step is < 1 or >= 2 * HopHalf)
            return 0;
        // The way down mirrors the way up: steps 1 to 11 give 1 to 6 and back to 1.
        var f = Math.Min(step, 2 * HopHalf - step);
        var (v, a) = ((int)GameUtil.SetVStop(-HopHeight, HopHalf), (int)GameUtil.SetAStop(-HopHeight, HopHalf));
        // Sum of the speeds v + a * i for i from 1 to f, so the height needs no state between
        // updates.
        return v * f + a * f * (f + 1) / 2;
    }

    void DrawMenu(Graphics g, int height)
    {
        DrawTranslatedName(g, height / 2);
        // Views over 334 high keep the menu 130 above the lower edge. Lower ones place it by the
        // middle: at 240 the items begin at 157 and 192.
        var y = Math.Max(height - 130, height / 2 + 37);
        for (var i = 0; i < 2; i++, y += 35)
            DrawMenuItem(g, i, Get_titleMenuStrs()[i], y);
    }

    /// <summary>Drawn logos speak Japanese and English; players of other languages read the name below.</summary>
    static void DrawTranslatedName(Graphics g, int y)
    {
        var code = Language.GetLanguageCode();
        if (Jp() || string.IsNullOrEmpty(code) || code == "en-US" || code.StartsWith('*'))
            return;
        const int size = 9;
        var name = MyConfig.Get_appliName();
        // At least 82 wide, so that a short name still gets a proper bar.
        var w = Math.Max(SubForm.Get_strLen(g, name, size), 80) + 2;
        g.FillRect(120 - w / 2, y, w, size + (code == "th" ? 7 : 1), nameBackColor);
        SubForm.DrawString_colorAndFontSize(g, name, 120, y, AppData.COLOR_WHITE, size, Graphics.ANCHOR_CENTER);
    }

    /// <summary>
    /// Kept after the first call; Init clears them so that a new language takes effect.
    /// </summary>
    public string[] Get_titleMenuStrs() => menuTexts ??= [LT("スタート"), LT("ハイスコア")];

    void DrawMenuItem(Graphics g, int item, string label, int y)
    {
        var isSelected = item == selMenu_;
        // Both sizes have their middle at 170, where the label is centred. The touch area keeps
        // the larger size, whichever item is selected.
        var (x, w) = isSelected ? (122, 96) : (127, 86);
        apdat_.Draw_extendImg_yoko(g, apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_BUTTON05], x, y, w, 30, 0, 0, 10, 30, 10, 0, 62, 30, 72, 0, 10, 30);
        GameView.AddTouch(g, GameView.ID_TITLEMENU, 122, y, 96, 30, item);
        if (isSelected)
        {
            apdat_.DrawSeb(g, 117, y + 5, resTitle_, AppData.RESTITLE_SEB_IVON_TITLE, 0);
            apdat_.DrawSeb(g, 204, y + 5, resTitle_, AppData.RESTITLE_SEB_IVON_TITLE, 1);
        }
        // White one pixel lower, then black over it: the letters get a light lower edge. The order
        // matters.
        SubForm.DrawString_colorAndFontSizeLimit(g, label, 170, y + 9, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, 64);
        SubForm.DrawString_colorAndFontSizeLimit(g, label, 170, y + 8, Graphics.BLACK, 12, Graphics.ANCHOR_CENTER, 64);
    }
}
