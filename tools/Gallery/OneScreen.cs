/*
 * Runs the game and keeps one SubForm screen open over a prepared resort. Names collects the
 * screen types by reflection, Find turns what a user typed into a type, and OnUpdate leads from
 * the title to the main form and pushes the screen whenever that form is on top.
 */
using form;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using main;
using vanto.nexa.ui;

namespace Larkmoor.Gallery;

/// <summary>The real game, which opens one small screen over a new resort and opens it again whenever it closes.</summary>
sealed class OneScreen(int type) : Main
{
    const string Prefix = "TYPE_";

    /// <summary>Types of all screens.</summary>
    public static readonly Dictionary<string, int> Names = typeof(SubForm).GetFields()
        .Where(field => field.IsLiteral && field.Name.StartsWith(Prefix, StringComparison.Ordinal))
        .ToDictionary(field => field.Name[Prefix.Length..], field => (int)field.GetRawConstantValue()!);

    /// <summary>
    /// Case and the prefix don't matter: guest_list and TYPE_GUEST_LIST both find GUEST_LIST. A
    /// number counts only if some screen has it as its type; anything else gives null.
    /// </summary>
    public static int? Find(string name) =>
        Names.TryGetValue(name.ToUpperInvariant().Replace(Prefix, ""), out var type) || int.TryParse(name, out type) && Names.ContainsValue(type) ? type : null;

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
            // The game must exist before the resort is filled, and both come before the main form
            // is shown.
            hub.NewGame(0, "Larkmoor", true, 0);
            PlayedResort.Make();
            forms.ChangeCurrentForm(hub.frmGame_, false);
        }
        else if (top == hub.frmGame_ && top.IsAlive())
            forms.Push(PlayedResort.MakeScreen(type));
    }
}
