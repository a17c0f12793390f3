/*
 * Shows a help window over the darkened screen that explains the pointer mode. Start pushes the
 * form on its first call and does nothing on later ones, because the static disp is set and not
 * cleared here. Update runs the animation counter and closes the form on select, on back, or as
 * soon as the screen cursor is off. Draw takes its pictures from the framework's pack and leaves
 * only the dark veil when they are missing.
 */
namespace vanto.nexa.form;

/// <summary>Explains once in a run how a game pad moves a pointer over the screen.</summary>
public class ControllerForm() : LibraryFormBase(FORMID_CONTROLLER)
{
    public const int FRAME_MAX = 24;

    const string HelpText = "<btn=10>ボタンを押すとカーソルモードになります。<br><btn=16,1>/<btn=29,0>でカーソルを移動して<br>"
        + "<btn=3>/<btn=0>ボタンでタッチしたのと同じ動きをするよ<br>もう一度、<btn=10>ボタンを押すと元に戻ります。";

    static readonly int helpColor = Graphics.GetColorOfRGB(30, 30, 30), veilColor = Graphics.GetColorOfRGB(0, 0, 0, 128);

    /// <summary>Has been shown.</summary>
    static bool disp;

    int frame_;

    public static void Start()
    {
        if (disp)
            return;
        disp = true;
        FormManagerBase.GetInstance().Push(new ControllerForm());
    }

    public override bool Init()
    {
        base.Init();
        frame_ = 0;
        SetSoftLabel("", "戻る", null, null);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        frame_ = (frame_ + 1) % FRAME_MAX;
        if (!canvas_.IsScreenCursor() || canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || IsPushSoftLabel("戻る", 0))
            Pop();
        return true;
    }

    public override void Draw(Graphics g)
    {
        g.PushOrigin(0, 0, false);
        var (width, height) = GetScreenSize(g);
        var (left, top) = (width / 2 - 155, height / 2 - 85);
        g.FillRect(0, 0, width, height, veilColor);
        if (R.Library.Dazorovu.ScreenCursor is { } pictures)
        {
            // Two pictures in turn: frames 0 to 11 give 0, frames 12 to 23 give 1.
            var step = frame_ / (FRAME_MAX / 2);
            pictures.Draw(g, left, top, 0, R.Library.Dazorovu.SCREEN_CURSOR_WINDOW);
            TextLayout.Draw(g, LT(HelpText), left + 24, top + 16, 263, 80, helpColor, 6, 0, false);
            // Halves the finger only; the window and the other figure are drawn outside this
            // scale.
            g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
            pictures.Draw(g, left + 100, top + 120, step, R.Library.Dazorovu.SCREEN_CURSOR_FINGER);
            g.PopMatrix();
            pictures.Draw(g, left + 171, top + 102, step, R.Library.Dazorovu.SCREEN_CURSOR_VANTOKUN_PS4);
        }
        AddTouch(ID_DLGCMD, null);
        g.PopOrigin();
    }
}
