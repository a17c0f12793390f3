using cfg;
using main;

namespace Larkmoor.Gallery;

/// <summary>The real game from its start, with adverts on and a store that sells without money.</summary>
sealed class Adverts : Main
{
    public static void Run(int width, int height) => GameWindow.Run("adverts", width, height, () =>
    {
        MyConfig.ADMOB_ENABLE = true;
        OneForm.OpenStore();
        return new Adverts();
    });
}
