/*
 * Darkens the whole screen and draws a centred message window; Init empties the soft labels and
 * Update reads no key, so nothing here leads out of the screen.
 */
namespace vanto.nexa.form;

/// <summary>Asks for a restart where a program may not end itself. It never closes.</summary>
public partial class GameoverForm() : LibraryFormBase(FORMID_GAMEOVER)
{
    public const int FRAME_MAX = 24;

    public int frame_;

    public override bool Init()
    {
        base.Init();
        frame_ = 0;
        SetSoftLabel("", "", null, null);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        // Runs from 0 to 23 and starts again.
        frame_ = (frame_ + 1) % FRAME_MAX;
        return true;
    }

    public override void Draw(Graphics g)
    {
        g.PushOrigin(0, 0, false);
        var (width, height) = GetScreenSize(g);
        g.FillRect(0, 0, width, height, Graphics.GetColorOfRGB(0, 0, 0, 192));
        // Half of the window's 200 by 110 is taken off the middle, which centres it.
        var (x, y) = (width / 2 - 100, height / 2 - 55);
        DrawWindow(g, x, y, 200, 110);
        g.SetColor(TitleColor);
        g.DrawString(LT("メッセージ"), width / 2, y + 5, Graphics.ANCHOR_CENTER);
        DrawText(g, LT("ゲームを再起動して下さい。"), x, y + 21, 200, 89, TextColor, 6);
        g.PopOrigin();
    }
}
