using form;
using main;
using vanto.nexa.form;

namespace Larkmoor.Gallery;

/// <summary>The real game, which opens one screen over a resort of some years and opens it again whenever it closes.</summary>
/// <param name="isOnce">It stays closed, and the resort can be played.</param>
sealed class OverResort(Func<FormBase> make, bool isOnce) : Main
{
    bool isDone;

    public static void Run(string title, Func<FormBase> make, int width = 1280, int height = 720, bool isOnce = false) =>
        GameWindow.Run(title, width, height, () => new OverResort(make, isOnce));

    public override void OnUpdate()
    {
        base.OnUpdate();
        var (hub, forms) = (AppData.GetInstance(), FormManager.GetInstance());
        var top = forms.GetTopForm();
        if (top == hub.frmTitle_ && top.IsAlive())
        {
            hub.NewGame(0, "Larkmoor", true, 0);
            PlayedResort.Make();
            forms.ChangeCurrentForm(hub.frmGame_, false);
        }
        else if (top == hub.frmGame_ && top.IsAlive() && !isDone)
        {
            forms.Push(make());
            isDone = isOnce;
        }
    }
}
