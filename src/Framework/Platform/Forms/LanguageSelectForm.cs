/*
 * Shows a list of languages over the darkened game and hands back the chosen number through
 * GetResults. Update and Draw both branch on state_, which ChangeState sets together with the soft
 * labels and a fresh frame_. Keys and touches meet in select_: a touch area stores its index there
 * and then clicks KEY_SELECT, so UpdateSelection confirms both alike. Results are written before
 * Pop, so the caller should read them after the screen has closed.
 */
namespace vanto.nexa.form;

/// <summary>
/// The language picker: each language by the name that it has for itself. For translators it also writes templates and reads
/// packs from a spreadsheet; see .Packs.
/// </summary>
public partial class LanguageSelectForm : LibraryFormBase, JRunnable
{
    public const int STATE_SELECT = 0;
    public const int STATE_SHEET_SELECT = 1;
    public const int STATE_LOADING = 2;
    public const int STATE_TEST = 3;
    public const int STATE_END = 4;

    public const int FRAME_MAX = 128;

    /// <summary>More languages than this stand in two columns.</summary>
    const int LongestColumn = 6;

    /// <summary>Picture with names in letters that the font lacks: Thai, below it Hindi.</summary>
    const int ForeignNames = 16;

    /// <summary>
    /// Right soft label by state number; ChangeState uses it as an index.
    /// </summary>
    static readonly string[] softLabels_ = ["戻る", "戻る", "ｷｬﾝｾﾙ", "戻る"];

    /// <summary>
    /// frame_ restarts at 0 with each change of state and drives the dots of the loading message.
    /// </summary>
    int frame_, state_;
    readonly string[] langs_;

    /// <summary>The language in use.</summary>
    readonly int index_;
    readonly string location_;
    readonly bool draw2rows_;

    /// <summary>{number of the chosen language, null}; both are null when the player went back.</summary>
    readonly string[] results_ = new string[2];

    public LanguageSelectForm() : base(FORMID_LANGUAGESELECT) => langs_ = [];

    /// <param name="languages">Names; one that the fonts spell differently is replaced in this array.</param>
    public LanguageSelectForm(string[] languages, int index, string customPackLocation) : base(FORMID_LANGUAGESELECT)
    {
        // Works on the caller's own array, which langs_ then keeps, so later changes to it from
        // outside would show here.
        for (var i = 0; i < languages.Length; i++)
        {
            if (languages[i] == "हिंदी")
                languages[i] = "हिन्दी";
        }
        (langs_, index_, location_, select_) = (languages, index, customPackLocation, index);
        draw2rows_ = languages.Length > LongestColumn;
    }

    /// <summary>
    /// Hands out the array itself, not a copy. Before a choice both entries are null, the same as
    /// after going back.
    /// </summary>
    public string[] GetResults() => results_;

    public override bool Init()
    {
        base.Init();
        InitPacks();
        ChangeState(STATE_SELECT);
        return true;
    }

    void ChangeState(int state)
    {
        // UpdateSelection finds the CSV commands by these label texts, so a text changed here must
        // be changed there too.
        if (state == STATE_SELECT && Config.DEBUG)
            SetSoftLabel("CSV出力", "戻る", "CSV入力", null);
        else
            SetSoftLabel("", softLabels_[state], null, null);
        (frame_, state_) = (0, state);
    }

    public override bool Update()
    {
        base.Update();
        // Ends this update after the dialog, so the key that closed it isn't also read by the code
        // of the current state.
        if (dialogForm_ != null)
        {
            HandleDialog();
            return true;
        }
        frame_ = (frame_ + 1) % FRAME_MAX;
        switch (state_)
        {
            case STATE_SELECT:
                UpdateSelection();
                break;
            case STATE_SHEET_SELECT:
                UpdateSheets();
                break;
            case STATE_LOADING:
                UpdateLoading();
                break;
        }
        return true;
    }

    void UpdateSelection()
    {
        // Neighbours in the list stand side by side in two columns, so up and down skip 2 and left
        // and right move 1.
        var step = draw2rows_ ? 2 : 1;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            Move(-step);
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            Move(step);
        else if (draw2rows_ && canvas_.CheckKeyRepeat(Canvas.KEY_LEFT))
            Move(-1);
        else if (draw2rows_ && canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
            Move(1);

        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            // The number is the position in the array that the constructor got, as text. The
            // second entry stays null.
            results_[0] = JInteger.ToString(select_);
            Pop();
        }
        else if (IsPushSoftLabel("CSV出力", 0))
            CreateLangPack();
        else if (IsPushSoftLabel("CSV入力", 0))
            OpenSheets();
        else if (IsPushSoftLabel("戻る", 0))
            Leave();

        // Adding the length first avoids a negative remainder. With 7 languages, going up from 0
        // gives (0 + 7 - 2) % 7 = 5, which stands in the other column.
        void Move(int way) => select_ = (select_ + langs_.Length + way) % langs_.Length;
    }

    /// <summary>
    /// Also serves as the cancel of a running load, so that way out too reports no choice.
    /// </summary>
    void Leave()
    {
        results_[0] = results_[1] = null;
        Pop();
    }

    public override void Draw(Graphics g)
    {
        g.PushOrigin(0, 0, false);
        var (width, height) = GetScreenSize(g);
        g.FillRect(0, 0, width, height, Graphics.GetColorOfRGB(0, 0, 0, 128));
        switch (state_)
        {
            case STATE_SELECT:
                DrawSelection(g, width, height);
                break;
            case STATE_SHEET_SELECT:
                DrawSheets(g, width, height);
                break;
            case STATE_LOADING:
                DrawLoading(g, width, height);
                break;
        }
        g.PopOrigin();
    }

    void DrawSelection(Graphics g, int width, int height)
    {
        // Two columns on a screen under 400 wide that is wider than high; the list is then drawn
        // at three quarters of its size.
        var isNarrow = draw2rows_ && width < 400 && height < width;
        // One column takes 152. Two take 302, or the screen less 16 if that is smaller: a width of
        // 300 gives 284, and columns of 141.
        var windowWidth = !draw2rows_ ? 152 : !isNarrow && width - 16 < 302 ? width - 16 : 302;
        var (rowHeight, columnWidth) = (draw2rows_ ? 26 : 28, draw2rows_ ? (windowWidth - 2) / 2 : 150);
        // Rounded up, so an odd last language gets its own row: 7 make 4 rows of 26, 104 in all.
        var listHeight = (draw2rows_ ? (langs_.Length + 1) / 2 : langs_.Length) * rowHeight;
        float top = height / 2 - (listHeight + 24) / 2, left = width / 2 - windowWidth / 2;
        if (!isNarrow)
        {
            DrawList(g, left, top, windowWidth, listHeight, rowHeight, columnWidth, 0, 0, 1);
            return;
        }
        // Two full columns are too wide for a small screen that lies on its side.
        const float scale = 0.75f;
        (left, top) = (left + width / 2 * (1 - scale), top + height / 2 * (1 - scale));
        // The list is drawn from 0, 0 in scaled coordinates, while left and top go along as touch
        // offsets: DrawList has to scale the touch areas itself.
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        g.BeginLocalCoordination(left, top);
        DrawList(g, 0, 0, windowWidth, listHeight, rowHeight, columnWidth, left, top, scale);
        g.EndLocalCoordination();
        g.PopMatrix();
    }

    /// <param name="left">Where to draw it.</param>
    /// <param name="touchLeft">What touch areas add, after they are scaled.</param>
    void DrawList(Graphics g, float left, float top, int windowWidth, int listHeight, int rowHeight, int columnWidth, float touchLeft, float touchTop, float scale)
    {
        DrawWindow(g, left, top, windowWidth, listHeight + 24);
        g.SetColor(TitleColor);
        g.DrawString("Select Language(" + langs_.Length + ")", left + windowWidth / 2, top + 5, Graphics.ANCHOR_CENTER);
        for (var i = 0; i < langs_.Length; i++)
        {
            var (column, row) = draw2rows_ ? (i % 2, i / 2) : (0, i);
            var (x, y) = (left + column * (windowWidth / 2), top + 24 + rowHeight * row);
            // Reaches 2 further out on the left and on top than the bar below, so a rim of it
            // stays visible when the language in use is also selected.
            if (i == index_)
                DrawBar(g, x + 14, y + 4, columnWidth - 28, 3);
            // Skipped for the language in use while another is selected, which leaves its own bar
            // uncovered.
            if (i == select_ || i != index_)
                DrawBar(g, x + 16, y + 6, columnWidth - 32, i == select_ ? 2 : 1);
            DrawLanguageTitle(g, langs_[i], x, y, columnWidth, i == select_);
            // Offsets are added after scaling. The index in the lower half of the value ends up in
            // select_ through SetTouchValue.
            AddTouch(ID_DLGCMD, (int)(touchLeft + scale * x), (int)(touchTop + scale * y), (int)(scale * columnWidth), (int)(scale * rowHeight), i | VALUE_SELECT, null);
        }
    }

    /// <summary>Names in letters that no font of the game has are pictures.</summary>
    static void DrawLanguageTitle(Graphics g, string title, float dx, float dy, int width, bool isSelected)
    {
        // The number is the top edge of the name in the picture; names are 42 high, so 210 + 42
        // leads to 252. Both spellings of Hindi are accepted.
        var picture = title switch { "ไทย" => 210, "हिंदी" or "हिन्दी" => 252, _ => 0 };
        // Without the picture pack these names too are drawn as plain text.
        if (picture == 0 || R.Library.Dazorovu.img is not { } images)
        {
            DrawLabel(g, title, dx + 20, dy + 6, width - 40, isSelected);
            return;
        }
        const float third = 0.333f;
        g.PushMatrix(Matrix.ScaleTemporary(third, third, 0, 0));
        // The 152 wide cutout is drawn at a third, so half its drawn width is 152 / 6; taking that
        // off the column's middle centres it.
        g.BeginLocalCoordination(dx + width / 2 - 152f / 6, dy + 7);
        g.DrawImage(images[ForeignNames], 0, 0, 104, picture, 152, 42);
        g.EndLocalCoordination();
        g.PopMatrix();
    }
}
