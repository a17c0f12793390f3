namespace system.form;

/// <summary>
/// Fetches the bonus for installed applications from the account server, and shows the server's list of them. It is four
/// screens: the exchange itself, where to get the companion application, waiting for the bonus, and the list.
/// </summary>
public partial class InstallForm(int type) : MyFormBase(FORMID_INSTALL_BONUS)
{
    public const int FORMID_INSTALL_BONUS = 905;

    public const int TYPE_INSTALL_BONUS = 0;
    public const int TYPE_NO_INSTALL = 1;
    public const int TYPE_BOOT_WAIT = 2;
    public const int TYPE_WEB_VIEW = 3;

    /// <summary>Closes the waiting screen with its next update.</summary>
    public static volatile bool close_;

    readonly int type_ = type;
    int processStep_;
    WebBox web_;

    /// <summary>The page of the list.</summary>
    string url_;

    /// <summary>Good for one bonus.</summary>
    string arg_;

    public InstallForm() : this(TYPE_INSTALL_BONUS) { }

    public static InstallForm CreateWeb(string url) => new(TYPE_WEB_VIEW) { url_ = url };
    public static InstallForm MakeInstallBootWait(string arg) => new(TYPE_BOOT_WAIT) { arg_ = arg };

    public override string ToString() => "InstallForm:" + type_;
    public override bool CheckMainWindow() => false;

    public override bool Init()
    {
        base.Init();
        VantoService.Open();
        processStep_ = 0;
        if (type_ == TYPE_BOOT_WAIT)
            close_ = false;
        SetSoftlabel();
        return true;
    }

    /// <summary>No way back while the server is at it.</summary>
    void SetSoftlabel()
    {
        var isBack = threadState_ == THSTATE_NONE && type_ is TYPE_INSTALL_BONUS or TYPE_WEB_VIEW;
        SetSoftLabel("", AppData.softLabels_[isBack ? AppData.SOFT_MODORU : AppData.SOFT_NONE], "", "");
    }

    public override bool Update()
    {
        base.Update();
        if (type_ == TYPE_BOOT_WAIT && close_)
            Pop();
        else if (EndWork())
            UpdateStep(processStep_++);
        SetSoftlabel();
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        return true;
    }

    void UpdateStep(int step)
    {
        switch (type_, step)
        {
            case (TYPE_INSTALL_BONUS, 0):
                Save();
                break;
            case (TYPE_INSTALL_BONUS, 1) when LoginForm.IsLogined():
                ThreadStart(THTYPE_INSTALL_BONUS);
                break;
            case (TYPE_INSTALL_BONUS, 1):
                app_.StartCoroutine(new LoginForm(-1).OpenLoginPage());
                Pop();
                break;
            case (TYPE_NO_INSTALL, 1):
                if (!Canvas.OpenBrowser(VantoClub.SITE_URL))
                    Push(VantoText.LT("通信に失敗しました"));
                break;
            // Who only waits for the companion application to close has no code.
            case (TYPE_BOOT_WAIT, 0) when arg_ != null:
                ThreadStart(THTYPE_INSTALL_RECIEVE);
                break;
            case (TYPE_WEB_VIEW, 1):
                ShowList();
                break;
            case (TYPE_NO_INSTALL or TYPE_WEB_VIEW, 2):
                Pop();
                break;
        }
    }

    /// <summary>A full disk does not keep the player from his bonus.</summary>
    static void Save()
    {
        try
        {
            VantoService.GetInstance().SaveAll();
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
    }

    void ShowList()
    {
        web_ = WebBox.Create(null, WebBoxFlags.Default);
        web_.LoadUrl(url_);
        var (fullWidth, fullHeight) = (view_.GetGameWidth(), view_.GetGameHeight());
        var (width, height) = (fullWidth * 95 / 100, fullHeight * 80 / 100);
        web_.SetViewRect(view_, (fullWidth - width) / 2, (fullHeight - height) / 2, width, height);
    }

    public override bool Finish()
    {
        web_?.Dispose();
        return base.Finish();
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if ((threadState_ != THSTATE_NONE || type_ == TYPE_BOOT_WAIT) && Active())
            formMan_.DrawLoading(g, 128, Graphics.BLACK, "Loading");
    }
}
