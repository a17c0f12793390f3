using system.form;
using vanto.nexa.ui;
using vanto.nexa.surface;

namespace Larkmoor.Gallery;

/// <summary>The badge of the player's account beside the button of the rankings. A touch opens the server's pages in the browser.</summary>
sealed class AccountButtons() : form.MyFormBase(LoginForm.FORMID_LOGIN)
{
    public override void Draw(Graphics g)
    {
        base.Draw(g);
        var (x, y) = (view_.GetGameWidth() / 2, view_.GetGameHeight() / 2);
        LoginForm.DrawButton(g, x - 40, y);
        RankingForm.DrawButton(g, x + 40, y, 1, "1,234,567", RankingForm.PROC_TYPE_SET_VIEW);
    }

    public override bool OnTouchEvent(TouchEvent e) => LoginForm.OnTouchEvent(e) && RankingForm.OnTouchEvent(e);
}
