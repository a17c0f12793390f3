using form;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using main;
using vanto.nexa.ui;

namespace Larkmoor.Gallery;

/// <summary>The real game, which opens one small screen over a new resort and opens it again whenever it closes.</summary>
sealed class OneScreen(int type) : Main
{
    public static void Run(int type, int width, int height)
    {
        Machine.DataFolder = Directory.CreateTempSubdirectory("larkmoor-gallery").FullName;
        try
        {
            using var window = SdlWindow.Open("Larkmoor Links: screen " + type, width, height);
            using var audio = Machine.Audio = SdlAudio.Open();
            MainLoop.Run(new OneScreen(type));
        }
        finally
        {
            Directory.Delete(Machine.DataFolder, recursive: true);
        }
    }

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
        else if (top == hub.frmGame_ && top.IsAlive())
            forms.Push(PlayedResort.MakeScreen(type));
    }
}
