namespace form;

/// <summary>
/// What every screen of the game has: the hub, the views, and what opens and closes screens. Beside this file: .Texts,
/// .Values (the settings that touch areas change), .Window, and the buttons.
/// </summary>
public partial class MyFormBase(int id) : FormBase(id)
{
    /// <summary>Set when the first screen starts.</summary>
    public static AppData apdat_;

    public IApplication app_;
    public Canvas canvas_;
    public FormManager formMan_;
    public GameView view_;
    public GamePad pad_;

    /// <summary>Updates and drawings so far.</summary>
    public int update_, draw_;

    /// <summary>The question that this screen asked last. Whoever reads its result clears this.</summary>
    public SubForm dialog_;

    /// <summary>What the screen hands to the one below it; -1 = the player went back.</summary>
    public int result_ = -1;

    public override bool Init()
    {
        app_ = IApplication.GetCurrentApp();
        apdat_ = AppData.GetInstance();
        canvas_ = Canvas.GetInstance();
        formMan_ = FormManager.GetInstance();
        (view_, pad_) = (GameView.GetInstance(), GamePad.GetInstance());
        result_ = -1;
        canvas_.DecideKeyState();
        TouchEffectManager.GetInstance().RemoveSurface(view_);
        return true;
    }

    public override bool Update()
    {
        update_ = (update_ + 1) % int.MaxValue;
        return true;
    }

    public override void Draw(Graphics g) => draw_ = (draw_ + 1) % int.MaxValue;

    public override bool Resume() => true;

    public override bool Finish()
    {
        TouchEffectManager.GetInstance().RemoveSurface(view_);
        return true;
    }

    /// <summary>Sees every touch before the game view does.</summary>
    /// <returns>False: the view does nothing with it.</returns>
    public virtual bool OnTouchEvent(TouchEvent e) => true;

    /// <summary>After an error at the start the game's own dialogs may have nothing to draw with.</summary>
    protected static bool HasDialogPictures => apdat_ is { resCom_: not null, resGolfCom_: not null, resQuillonCom_: not null };

    /// <summary>Shows a text that the player closes.</summary>
    public void Push(string text) => Push(SubForm.Make_dialog(text, "", 0));

    /// <summary>Asks the player. The answer is the result of <see cref="dialog_"/>.</summary>
    /// <param name="cmds">Texts of the buttons with tabs between them.</param>
    public void Push(string text, string cmds) => Push(text, cmds, 0);

    public void Push(string text, string cmds, int defaultSelect)
    {
        dialog_ = SubForm.Make_dialog(text, cmds, defaultSelect);
        Push(dialog_);
    }

    public void Pop(int result)
    {
        result_ = result;
        Pop();
    }

    /// <summary>The player looks at this screen.</summary>
    public bool Active() => formMan_.GetTopForm() == this && app_.Focus();

    public bool Check(int flag, int bit) => (flag & bit) != 0;

    /// <summary>This screen, or one of the same kind, is on top.</summary>
    public bool Is_topForm() => formMan_.GetTopForm() is { } top && top.id_ == id_;

    public static bool Is_existForm(int formId)
    {
        var forms = FormManager.GetInstance();
        for (var i = forms.GetFormsNum() - 1; i >= 0; i--)
        {
            if (forms.GetForm(i).id_ == formId)
                return true;
        }
        return false;
    }
}
