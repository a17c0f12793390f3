using form;
using game;
using Larkmoor.Host;
using main;

namespace Larkmoor.Bench;

/// <summary>A resort in its eighth year, at the beginning of a competition, as a sensible player leaves it. Played once, then kept.</summary>
static class ResortSave
{
    const int Year = 8 - 1;

    /// <returns>The folder with the save, which is the player's own one in the first slot.</returns>
    public static string Get()
    {
        var folder = Path.Combine(AppContext.BaseDirectory, "resort");
        if (Directory.Exists(folder))
            return folder;
        var hub = NewGame.Open();
        Console.WriteLine("a sensible player builds the resort first, which takes him a minute");
        new SensiblePlayer(hub).Play(1, 10, _ => hub.save_.ints[AppData.SAVEI_YEAR] >= Year
            && UserData.GetInstance() is var state && state.Is_compeState(UserData.COMPESTATE_02_MAIN) && state.compeHoleOutInfoList_.IsEmpty()
            && hub.frmGame_.state_ == GameForm.STATE_MAIN);
        hub.OnSaveGame(false);
        Copy(Machine.DataFolder, folder);
        return folder;
    }

    public static void Copy(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy));
            File.Copy(file, copy);
        }
    }
}
