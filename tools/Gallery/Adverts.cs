using cfg;
using Larkmoor.Tests.Game.Store;
using main;
using system.billing;
using system.billing.ui;
using system.form;
using system.service;

namespace Larkmoor.Gallery;

/// <summary>The real game from its start, with adverts on and a store that sells without money.</summary>
sealed class Adverts : Main
{
    public static void Run(int width, int height) => GameWindow.Run("adverts", width, height, () =>
    {
        MyConfig.ADMOB_ENABLE = true;
        OpenStore();
        return new Adverts();
    });

    static void OpenStore() => StoreBase.platform_ = new ScriptedStore { AnswerTime = 500 };

    public static RestoreForm MakeRestore()
    {
        OpenStore();
        VantoService.Open();
        return new(null);
    }

    /// <param name="page">The type of the screen, and ten times the number of a product in the shop's list.</param>
    public static BillingForm MakeScreen(int page)
    {
        OpenStore();
        VantoService.Open();
        var item = MyBilling.GetInstance().GetItemListAll()[page / 10];
        return new BillingForm(page % 10, new ApplyTask(item, ApplyTask.TYPE_PROVISION, true)) { item_ = item };
    }
}
