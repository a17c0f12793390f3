using system.form;
using system.service;
using vanto.nexa.surface;
using vanto.nexa.ui;

namespace Larkmoor.Helpers;

/// <summary>
/// The badge of the player's account, the button of the rankings, and the one that moves the game to another machine. Return fetches
/// the bonus for installed applications. The account's pages open in the browser.
/// </summary>
public sealed class AccountButtons() : form.MyFormBase(LoginForm.FORMID_LOGIN)
{
    public override bool Init()
    {
        base.Init();
        apdat_.SaveGame(false, true);
        VantoService.Open().ConnectLogin(false, false);
        return true;
    }

    public override bool Update()
    {
        if (MyMigration.GetInstance().Update(this) && canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            Push(new InstallForm());
        return base.Update();
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        var (x, y) = (view_.GetGameWidth() / 2, view_.GetGameHeight() / 2);
        LoginForm.DrawButton(g, x - 50, y);
        RankingForm.DrawButton(g, x, y, 1, "1,234,567", RankingForm.PROC_TYPE_SET_VIEW);
        Migration.DrawButton(g, x + 50, y, 1);
        MyMigration.GetInstance().Draw(g);
    }

    public override bool OnTouchEvent(TouchEvent e) => LoginForm.OnTouchEvent(e) && RankingForm.OnTouchEvent(e) && Migration.OnTouchEvent(e);
}
