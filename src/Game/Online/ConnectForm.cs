namespace system.form;

/// <summary>
/// A turning wheel while the game waits for a server. Somebody may push it and close it from his worker, or have it drawn over
/// his own screen with <see cref="DrawConnect"/>.
/// </summary>
public class ConnectForm() : MyFormBase(FORMID_CONNECT)
{
    public const int FORMID_CONNECT = 902;

    const int Spokes = 12, UpdatesASpoke = 2;

    public static int frame_;

    /// <summary>Closes the open form with its next update. Whoever opens one clears this before his worker starts: that may end before the form begins.</summary>
    public static volatile bool close_;

    static ConnectForm form_;
    static ResourceManager resConnect_;

    public override bool Init()
    {
        base.Init();
        resConnect_ ??= LoadPack("connect.dat");
        frame_ = 0;
        SetSoftLabel("", "", "", "");
        return true;
    }

    public override bool Update()
    {
        base.Update();
        frame_ = (frame_ + 1) % int.MaxValue;
        if (close_)
            Pop();
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        g.SetOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2 + 13);
        try
        {
            _draw(g);
        }
        finally
        {
            g.SetOrigin(0, 0);
        }
    }

    void _draw(Graphics g)
    {
        if (resConnect_ == null)
            return;
        g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
        resConnect_.seb[AppData.RESCONNECT_SEB_CONNECTING_BG].Draw(g, 120, 107);
        g.PushMatrix(Matrix.RotateTemporary(frame_ / UpdatesASpoke % Spokes * 360f / Spokes, 0, 0));
        resConnect_.seb[AppData.RESCONNECT_SEB_CONNECTING_ANIM].Draw(g, 120, 107);
        g.PopMatrix();
        g.PopMatrix();
    }

    /// <summary>For screens whose own worker runs.</summary>
    public static void DrawConnect(Graphics g)
    {
        if (form_ == null)
        {
            form_ = new ConnectForm();
            form_.Init();
        }
        form_.Draw(g);
        form_.Update();
    }

    public override string ToString() => "ConnectForm";
}
