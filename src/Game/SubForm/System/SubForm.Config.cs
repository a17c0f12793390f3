/*
 * Lets the player change six settings, whose current values live in the view's touch values and
 * not in fields of this screen. Update_type_config moves the chosen row and steps its value by
 * key, while the draw methods lay out the rows and register the touch areas that select rows and
 * change values. Both sides translate between what is stored and the button shown through
 * GetConfigChoice and GetConfigValue, which must stay inverse to each other. Tables and row
 * constants share one order, so a new row needs an entry in each table.
 */
namespace form;

// Settings. Each row shows its value and changes it at once; the system save is written when the screen closes.
partial class SubForm
{
    public const int TYPE_CONFIG = 8;

    static readonly string[] CONFIG_NAMES = ["画質", "スピード", "画面", "運営者", "BGM", "効果音"];
    /// <summary>
    /// Captions of the two buttons, by choice. Volumes have none, because DrawConfigRow returns
    /// before it draws buttons for them.
    /// </summary>
    static readonly string[][] CONFIG_VALUE_NAMES = [["高", "低"], ["高速", "普通"], ["ウィンドウ", "全画面"], ["男", "女"], [], []];
    static readonly int[] CONFIG_VALUES =
    [
        GameView.VALUE_QUALITY, GameView.VALUE_GAMESPEED, GameView.VALUE_ORIENTATION,
        GameView.VALUE_USERGENDER, GameView.VALUE_BGM_VOLUME, GameView.VALUE_SE_VOLUME,
    ];

    /// <summary>The highest value comes first.</summary>
    static readonly bool[] CONFIG_VALUE_REVERSE = [true, true, false, false, false, false];
    /// <summary>
    /// The number of choices, used as a modulus, not the highest one: stepping a volume gives 0 to
    /// 5.
    /// </summary>
    static readonly int[] CONFIG_VALUE_MAX = [2, 2, 2, 2, 6, 6];
    static readonly string[] CONFIG_EXPLAIN =
    [
        "低くすると一部の演出や表示がカットされ速度が改善します",
        "ゲームの動作速度を変更します<br><co=FF1800>ｹﾞｰﾑをｸﾘｱすると変更できます</co>",
        "ウィンドウ表示と全画面表示を切り替えます",
        "運営者の性別を変更します",
        "ゲーム中のボリュームを設定します",
        "ゲーム中のボリュームを設定します",
    ];

    const int CONFIG_QUALITY = 0;
    const int CONFIG_SPEED = 1;
    const int CONFIG_ORIENTATION = 2;
    const int CONFIG_USERGENDER = 3;
    const int CONFIG_BGM = 4;
    const int CONFIG_SE = 5;
    const int CONFIG_MAX = 6;

    /// <summary>
    /// Rows start at 53 + 21 * row, so the last is at 158 and its highlight ends at 172, just
    /// inside the column, which ends at 173.
    /// </summary>
    const int ConfigTop = 53;
    const int ConfigRowHeight = 21;

    static readonly int configColumnColor = Graphics.GetColorOfRGB(194, 242, 255);
    static readonly int choiceColor = Graphics.GetColorOfRGB(252, 150, 75);
    static readonly int otherLineColor = Graphics.GetColorOfRGB(167, 164, 231), otherTextColor = Graphics.GetColorOfRGB(147, 145, 193);

    void Init_type_config() => select_ = 0;

    // A choice is the number of a button, or a volume. What is stored for it differs: the first button may stand for the
    // highest value, and a window is -1.

    static int GetConfigChoice(int row, int stored) => CONFIG_VALUE_REVERSE[row] ? (stored + 1) % 2
        : row == CONFIG_ORIENTATION ? (stored == -1 ? 0 : 1)
        : stored;

    /// <summary>
    /// Undoes GetConfigChoice. On a reversed row choice 0 is stored as 1 and choice 1 as 0; for the
    /// window, choice 0 is stored as -1 and choice 1 as 1.
    /// </summary>
    static int GetConfigValue(int row, int choice) => CONFIG_VALUE_REVERSE[row] ? (choice + 1) % 2
        : row == CONFIG_ORIENTATION && choice == 0 ? -1
        : choice;

    /// <summary>The fast speed has to be earned.</summary>
    static bool IsConfigLocked(int row) => row == CONFIG_SPEED && !apdat_.Is_openHighSpeed();

    void Update_type_config()
    {
        // Adding CONFIG_MAX - 1 goes one row up without a negative remainder: from row 0, (0 + 5)
        // % 6 gives 5.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + CONFIG_MAX - 1) % CONFIG_MAX;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % CONFIG_MAX;

        // A key that is held would throw the window to and fro.
        var isPressedAnew = canvas_.GetKeyPulse(Canvas.KEY_LEFT | Canvas.KEY_RIGHT);
        var step = select_ != CONFIG_ORIENTATION || isPressedAnew ? GetPageStep() : 0;
        // A locked row ignores the keys altogether, whereas by touch just its first button is
        // barred.
        if (step != 0 && !IsConfigLocked(select_))
        {
            var (choices, type) = (CONFIG_VALUE_MAX[select_], CONFIG_VALUES[select_]);
            // The step is taken in choices and then turned back into the stored form. Adding the
            // count first keeps the sum from going negative: a step of -1 from volume 0 gives (0 +
            // 6 - 1) % 6 = 5.
            SetTouchValue(type, GetConfigValue(select_, (GetConfigChoice(select_, GetTouchValue(type, 0)) + choices + step) % choices));
        }
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            apdat_.SaveSystem();
            Pop();
        }
    }

    void Draw_type_config(Graphics g)
    {
        apdat_.Draw_window(g, 208, 193, 0, LT("設定"), 0);
        apdat_.Draw_box(g, 21, 45, 219, 177, 0);
        g.FillRect(23, 47, 67, 126, configColumnColor);
        // One letter size serves all buttons: the smallest that any row's captions need for a
        // width of 55, and at most 12.
        var choiceSize = 12;
        foreach (var choices in CONFIG_VALUE_NAMES)
            choiceSize = Math.Min(choiceSize, GetListFontSize(g, 55, choices));
        for (var row = 0; row < CONFIG_MAX; row++)
            DrawConfigRow(g, row, ConfigTop + ConfigRowHeight * row, choiceSize);

        // Once the fast speed is open, the hint on how to earn it gives way to a description of
        // its effect.
        var explanation = LT(select_ == CONFIG_SPEED && apdat_.Is_openHighSpeed()
            ? "ゲームの動作速度を変更します<br>ゲームの全体の速度が高速になります"
            : CONFIG_EXPLAIN[select_]);
        // English breaks its lines by itself.
        if (En())
            explanation = explanation.Replace("<br>", "");
        DrawPhrases(g, explanation, 29, 181, 183, 31, 11, 4, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
    }

    void DrawConfigRow(Graphics g, int row, int y, int choiceSize)
    {
        // Chinese labels are longer.
        var (left, right) = Zh_CN() ? (-2, 6) : (0, 0);
        if (row == select_)
            g.FillRect(23 + left, y - 2, 67, 16, AppData.COLOR_SELECTRECT);
        DrawString_colorAndFontSizeLimit(g, LT(CONFIG_NAMES[row]), 29 + left, y, AppData.COLOR_BLACK, 12, 0, row == CONFIG_USERGENDER ? 38 : 55);
        // Selects the row. The area ends at x = 78, short of the minus at 87 and the buttons at
        // 94, so it does not cover them.
        GameView.AddTouch(g, GameView.ID_KEYDOWN, -120, y - 4, 198, 24, GameView.VALUE_SELECT + row);

        var choice = GetConfigChoice(row, GetTouchValue(CONFIG_VALUES[row], 0));
        if (row is CONFIG_BGM or CONFIG_SE)
        {
            DrawVolume(g, row, y, choice, 79 + right);
            return;
        }
        if (row == CONFIG_USERGENDER)
        {
            // The portrait stands between label and buttons, which is why this label gets 38
            // instead of 55. The figure is placed at y + 20 but the clip ends at y + 13, so its
            // lower part is cut off. The clip must be popped before the buttons are drawn, as they
            // reach far beyond its right edge.
            g.ClipRect(59 + right, y - 7, 40, 20, true);
            Draw_windowCharaFrame(g, WINDOWCHARAID_PRESIDENT, WINDOWCHARA_SEB_TATI, 1, 0, 79 + right, y + 20, 0);
            g.PopClip();
        }
        for (var i = 0; i < 2; i++)
            DrawConfigButton(g, row, i, 94 + 56 * i, y - 2, choiceSize, i == choice);
    }

    void DrawConfigButton(Graphics g, int row, int choice, int x, int y, int size, bool isChosen)
    {
        if (isChosen)
            g.FillRect(x, y, 56, 15, choiceColor);
        else
            g.DrawRect(x, y, 55, 14, otherLineColor);
        // Beside the padlock, or in the middle.
        var (isLocked, lockWidth) = (IsConfigLocked(row) && choice == 0, apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_LOCK].width_);
        // The caption is centred in what the padlock leaves free. With a lock 12 wide, room is 44
        // and the centre lies at x + 34, midway between x + 12 and x + 56; without a lock it is x
        // + 28.
        var room = isLocked ? 56 - lockWidth : 56;
        DrawString_colorAndFontSizeLimit(g, LT(CONFIG_VALUE_NAMES[row][choice]), x + 56 - room / 2, y + 2 + (12 - size) / 2, isChosen ? AppData.COLOR_WHITE : otherTextColor,
            size, Graphics.ANCHOR_CENTER, room - 1);
        if (isLocked)
        {
            g.DrawImage(apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_LOCK], x, y);
            // The explanation of the row says what opens it.
            GameView.AddTouch(g, GameView.ID_KEYDOWN, x, y, 57, 15, GameView.VALUE_SELECT + row);
        }
        else
            GameView.AddTouch(g, GameView.ID_KEYDOWN, x, y, 57, 15, Tv(CONFIG_VALUES[row], GetConfigValue(row, choice)),
                TouchOption.Create().ExtendValues(GameView.VALUE_SELECT + row));
    }

    void DrawVolume(Graphics g, int row, int y, int level, int x)
    {
        DrawString_colorAndFontSize(g, JInteger.ToString(level), x, y, stateColor, 12, Graphics.ANCHOR_RIGHT);
        // Minus and plus select the row and pass on a left or right key, so the change itself is
        // left to the key handling in Update_type_config.
        GameView.AddTouch(g, GameView.ID_MINUS, 87, y - 9, 31, 30, GameView.VALUE_SELECT + row,
            TouchOption.Create().ExtendValues(GameView.VALUE_KEY + GameView.KEYID_LEFT));
        GameView.AddTouch(g, GameView.ID_PLUS, 184, y - 9, 31, 30, GameView.VALUE_SELECT + row,
            TouchOption.Create().ExtendValues(GameView.VALUE_KEY + GameView.KEYID_RIGHT));
        // The bar sets the stored value directly, which works because a volume is stored as its
        // own choice. Its track starts at 120 plus the origin, since Draw has shifted the origin
        // to the screen's corner.
        GameView.AddTouch(g, GameView.ID_TRACKBAR, 117, y - 5, 69, 22, CONFIG_VALUES[row],
            TouchOption.Drag(g.GetOriginX() + 120, 0, 62, 0, CONFIG_VALUE_MAX[row], 1, TouchOption.FLAG_MAX_PRIORITY).ExtendValues(GameView.VALUE_SELECT + row));
    }
}
