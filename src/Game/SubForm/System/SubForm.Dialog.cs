/*
 * Shows a text with one or more buttons and hands the choice back through result_. The Make
 * methods build the form, with InitDialog splitting the button texts; the update then moves
 * select_ with the arrow keys and, on a decision, writes result_ before Pop. Going back pops
 * without touching result_. The drawing also serves the save screen, where a notice takes the
 * place of the buttons until saveState_ is SaveOver.
 */
namespace form;

// A message with buttons. Its result is the number of the chosen button, or -1 when the player went back.
partial class SubForm
{
    public const int TYPE_DIALOG = 1;
    public const int TYPE_NO_MYMENU = 14;

    public const int DIALOGTYPE_NORMAL = 0;
    public const int DIALOGTYPE_3LINE = 3;
    public const string BUTTONSTR_HAI_IIE = "はい\tいいえ";

    public string[] selectButtons_;
    public int dialogType_;

    /// <param name="buttons">Texts with tabs between them; empty = one to go on.</param>
    public static SubForm Make_dialog(string text, string buttons, int defaultSelect)
    {
        var dialog = new SubForm(TYPE_DIALOG);
        dialog.InitDialog(text, buttons);
        // Must follow InitDialog, which sets select_ back to 0.
        dialog.select_ = defaultSelect;
        return dialog;
    }

    /// <inheritdoc cref="Make_dialog"/>
    public static SubForm MakeDialog(string text, string buttons, int defaultSelect) => Make_dialog(text, buttons, defaultSelect);

    public static SubForm Make_dialog2(string text, string buttons, int defaultSelect, int dialogType)
    {
        var dialog = Make_dialog(text, buttons, defaultSelect);
        dialog.dialogType_ = dialogType;
        return dialog;
    }

    /// <summary>Asks whether to open the site.</summary>
    public static SubForm MakeNoMymenu(string text)
    {
        var dialog = Make_dialog(text, LT(BUTTONSTR_HAI_IIE), 0);
        // Swapped in after the dialog is built, so that Update_type_dialog opens the site when
        // button 0, the yes of this pair, is chosen.
        dialog.type_ = TYPE_NO_MYMENU;
        return dialog;
    }

    void InitDialog(string text, string buttons)
    {
        (x_, y_, select_, text_) = (0, 0, 0, text);
        selectButtons_ = StringUtil.Split(buttons.Length > 0 ? buttons : LT("了解"), "\t");
    }

    void Draw_type_dialog(Graphics g)
    {
        apdat_.Draw_window(g, 206, 127, 0, LT("メッセージ"), 0);
        apdat_.Draw_box(g, 32, 75, 207, 135, 0);
        if (text_ != null)
        {
            var (y, height, lineSpace) = dialogType_ == DIALOGTYPE_3LINE ? (79, 52, 7) : (88, 32, 8);
            TextLayout.Draw(g, Phrases.Fold(text_, 165 / 12f), 38, y, 165, height, AppData.COLOR_BLACK, lineSpace, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        }
        if (type_ == TYPE_SAVE && saveState_ != SaveOver)
        {
            DrawString_colorAndFontSize(g, LT("※このままお待ちください※"), 120, 121, AppData.COLOR_BLACK, 8, Graphics.ANCHOR_CENTER);
            return;
        }
        // Buttons are 82 wide with gaps of 12, and the row is centred on 120: two take 176, so
        // they start at 32 and 126; one starts at 79.
        var (step, x) = (94, 120 - (94 * selectButtons_.Length - 12) / 2);
        for (var i = 0; i < selectButtons_.Length; i++)
        {
            // An empty text leaves a gap in the row, but the keys can still land on its number.
            if (selectButtons_[i].Length > 0)
                DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON, x + step * i, 143, selectButtons_[i], 82, AppData.RESGOLFCOM_IMG_BUTTON01, i, i == select_);
        }
    }

    void Update_type_dialog()
    {
        var count = selectButtons_.Length;
        var isDecided = canvas_.CheckKeyPulse(Canvas.KEY_SELECT);
        // Both ends wrap round; adding count - 1 steps left without a negative remainder, so with
        // two buttons 0 goes to 1.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
            select_ = (select_ + 1) % count;
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT))
            select_ = (select_ + count - 1) % count;
        if (isDecided)
        {
            // Callers may have asked for a button that a single one does not have.
            result_ = select_ = count == 1 ? 0 : select_;
            if (type_ == TYPE_NO_MYMENU && result_ == 0)
                Canvas.OpenBrowser(AppData.SITE_URL);
            Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }
}
