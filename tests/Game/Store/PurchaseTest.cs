/*
 * Checks that what is bought arrives once, even if the game is killed, restarted or played without
 * a shop in between. A purchase becomes an apply task, the task brings up a BillingForm, and
 * TakeArrived closes that form as a player would. TicketShop then turns the ticket into money, so
 * counting grants is reading the balance. Restart drops the static shop and service and loads the
 * save again, while ScriptedStore remembers what the platform's store would.
 */
using System.Text.RegularExpressions;
using Larkmoor.Host;
using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using form;
using main;
using system.billing;
using system.billing.ui;
using system.form;
using system.service;
using vanto.nexa.form;
using vanto.nexa.io;

namespace Larkmoor.Tests.Game.Store;

public sealed class PurchaseTest : IDisposable
{
    /// <summary>
    /// Ticket is the number of an item in the shop, Worth the money it brings here, and Begin the
    /// money a new game has.
    /// </summary>
    const int Ticket = 10, Worth = 100, Begin = 10_000;

    readonly HubStage stage = new();
    readonly IPlatformStore previous = StoreBase.platform_;
    ScriptedStore store = new();

    public PurchaseTest()
    {
        stage.StartGame();
        Open(new TicketService());
    }

    /// <summary>
    /// Store, service and shop are static, so they are put back or removed before the next test.
    /// </summary>
    public void Dispose()
    {
        StoreBase.platform_ = previous;
        TicketService.Remove();
        stage.Dispose();
    }

    /// <summary>
    /// The scripted store has to be in place before the service opens. Step is handed over last, so
    /// opening reports no steps.
    /// </summary>
    void Open(TicketService service)
    {
        StoreBase.platform_ = store;
        VantoService.Open();
        service.Step = store.Step;
    }

    static long Money => AppData.GetInstance().save_.lngs[AppData.SAVEL_MONEY];

    readonly HashSet<FormBase> seen = [];

    /// <summary>What a player does: he looks at what has arrived, and closes it. No screen runs here, so closed ones stay on the stack.</summary>
    void TakeArrived()
    {
        var forms = FormManager.GetInstance();
        for (var i = 0; i < forms.GetFormsNum(); i++)
        {
            // Add returns false for a form that was met before. Without it, forms still on the
            // stack would be taken again at the next call and the money counted twice.
            if (forms.GetForm(i) is BillingForm { type_: BillingForm.TYPE_RECEIVED_MARKET } arrived && seen.Add(arrived))
                arrived.TakeArrived();
        }
    }

    /// <summary>
    /// Records a copy of disk and store at each step of a purchase, then starts the game from every
    /// copy and compares the money.
    /// </summary>
    [Fact]
    public void A_ticket_is_granted_once_whatever_moment_the_game_is_killed_at()
    {
        // Each moment is what is on the disk and in the store right then.
        var moments = new List<(string Folder, ScriptedStore Store)>();
        var data = Machine.DataFolder;
        store.Step = () =>
        {
            // A save writes its records one after the other: what lies beside it, itself, and the system save.
            var before = moments.Count > 0 ? moments[^1].Folder : data;
            // Each folder begins as a copy of the one before and gets one more group of new files:
            // 2001 to 2004, then the game records as well, then every file. So there are moments
            // in which old and new records lie side by side.
            foreach (var written in (string[])["200[1-4]", ".00[1-4]", "..."])
            {
                var folder = Directory.CreateTempSubdirectory("larkmoor-moment-").FullName;
                CopyFolder(before, folder);
                CopyFolder(data, folder, new Regex(written));
                moments.Add((folder, store.Copy()));
            }
        };
        var service = (TicketService)VantoService.GetInstance();
        // Runs before Step is handed on, so it leaves no moments of its own. It makes sure that
        // the first moment already has a save to load.
        service.SaveAll();
        service.Step = store.Step;

        MyBilling.GetInstance().LaunchPurchaseFlow(MyBilling.GetInstance().GetItem(Ticket));
        TakeArrived();
        service.SaveAll();
        Assert.Equal(Begin + Worth, Money);

        // The first moment at which the store counts the ticket as sold. Earlier ones must end
        // with 10000, this and later ones with 10100.
        var bought = moments.FindIndex(moment => moment.Store.Owned.Count > 0);
        // Guards the recording itself: with hardly any moments the loop below would prove little.
        Assert.InRange(moments.Count - bought, 24, 300);
        try
        {
            // The index is compared along with the money so that a failure names its moment.
            for (var i = 0; i < moments.Count; i++)
                Assert.Equal((i, i < bought ? Begin : Begin + Worth), (i, PlayOn(moments[i])));
        }
        finally
        {
            // The first folder is taken into use again before the copies are deleted.
            UseFolder(data);
            moments.ForEach(moment => Directory.Delete(moment.Folder, recursive: true));
        }
    }

    /// <summary>Starts the game as it was left, twice, and returns the player's money.</summary>
    long PlayOn((string Folder, ScriptedStore Store) moment)
    {
        UseFolder(moment.Folder);
        // Has to precede Restart, which opens the service with the store in this field.
        store = moment.Store;
        // The first start may have to grant the ticket. The second must not do so again after the
        // save.
        for (var start = 0; start < 2; start++)
        {
            Restart(hasShop: true);
            MyBilling.GetInstance().UpdateBillingItems(false);
            MyBilling.GetInstance().UpdateApplyTask(true);
            TakeArrived();
            VantoService.GetInstance().SaveAll();
        }
        return Money;
    }

    /// <summary>The shop opens with the adverts. Whoever plays without them has its blocks in his saves, and never reads them.</summary>
    [Fact]
    public void Saves_go_from_a_game_without_a_shop_to_one_with_it_and_back()
    {
        var hub = stage.Hub;
        // Without the service the save is written with no blocks of the shop in it, which the next
        // start has to bear.
        TicketService.Remove();
        hub.SaveGame(false, true);

        Restart(hasShop: true);
        var adOff = MyBilling.GetInstance().GetItem(MyBilling.ITEM_AD_OFF);
        adOff.ChangeState(BillingItem.STATE_PURCHASED);
        adOff.SetProvision(true);
        // Bought but not taken, so at this point the ticket exists only as a waiting task, and the
        // save has to carry it.
        MyBilling.GetInstance().LaunchPurchaseFlow(MyBilling.GetInstance().GetItem(Ticket));
        VantoService.GetInstance().SaveAll();

        Restart(hasShop: false);
        // This game has no shop to read the blocks, yet writing its save must keep them. The
        // checks below look for both the bought item and the waiting ticket.
        hub.SaveGame(false, true);

        Restart(hasShop: true);
        Assert.True(MyBilling.GetInstance().GetItem(MyBilling.ITEM_AD_OFF).CheckProvision(false));
        MyBilling.GetInstance().UpdateApplyTask(true);
        TakeArrived();
        Assert.Equal(Begin + Worth, Money);
    }

    [Fact]
    public void A_gift_from_an_unknown_speaker_is_still_there_after_the_next_start()
    {
        // The part before the tab names the speaker, the part after it is what he says. The text
        // has to survive even though the name is not known.
        MyBilling.GetInstance().AddApplyTask(new ApplyTask("the mayor\tWell played!"), false);
        VantoService.GetInstance().SaveAll();
        Restart(hasShop: true);
        Assert.Equal("Well played!", Assert.Single(MyBilling.GetInstance().applyTaskList_).talkText_);
    }

    void Restart(bool hasShop)
    {
        // A killed game loses its screens, but here they stay on the stack. Marking them as seen
        // keeps TakeArrived from handing out what the old game had not yet taken.
        for (var i = 0; i < FormManager.GetInstance().GetFormsNum(); i++)
            seen.Add(FormManager.GetInstance().GetForm(i));
        TicketService.Remove();
        stage.Hub.save_ = null;
        stage.Hub.LoadSystem();
        // The service opens before LoadGame, so that the shop is there when its blocks in the save
        // are read.
        if (hasShop)
            Open(new TicketService());
        stage.Hub.LoadGame(0, false);
    }

    static void UseFolder(string folder)
    {
        Machine.DataFolder = folder;
        RecordStore.Setup();
    }

    /// <summary>
    /// Without names everything is copied. Otherwise the pattern may match anywhere in the file's
    /// name, folders not included, and files in the target that do not match are left alone.
    /// </summary>
    static void CopyFolder(string from, string to, Regex names = null)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            if (names?.IsMatch(Path.GetFileName(file)) == false)
                continue;
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy));
            File.Copy(file, copy, overwrite: true);
        }
    }

    [Fact]
    public void A_cancelled_purchase_takes_nothing_away()
    {
        store.IsCancelled = true;
        var item = MyBilling.GetInstance().GetItem(20);
        // Set beforehand, so that a cancelled purchase that cleared it would be noticed.
        item.SetProvision(true);

        Assert.False(MyBilling.GetInstance().LaunchPurchaseFlow(item));

        Assert.True(item.provision_);
    }

    [Fact]
    public void The_server_hears_of_each_step_and_remembers_what_the_store_forgot()
    {
        using var server = new StandInServer();
        Config.ReadServices(server.Settings.Split('\n'));
        try
        {
            // Restart loads slot 0, so there has to be a save first. It follows the settings so
            // that the service opens with the server's address.
            stage.Hub.SaveGame(false, true);
            Restart(hasShop: true);
            VantoService.GetInstance().ConnectLogin(false, false);
            var (shop, known) = (MyBilling.GetInstance(), server.Get<StoreScripts>());
            shop.LaunchPurchaseFlow(shop.GetItem(Ticket));
            // The third field is the step of the purchase: 1 when bought, 2 once the ticket has
            // been taken.
            Assert.Matches("^ticket_1_case0,order ticket_1_case0,1,1000,[0-9]+,-1$", known.Reports["order ticket_1_case0"]);
            TakeArrived();
            // The report may come in later than the call returns, so it is awaited for up to five
            // seconds.
            Assert.True(SpinWait.SpinUntil(() => known.Reports["order ticket_1_case0"].Split(',')[2] == "2", 5000));

            // An order that only the server knows. It counts as a second ticket: 10000 + 2 * 100.
            known.Open.Add("ticket_1_case0,lost");
            shop.UpdateBillingItems(false);
            shop.UpdateApplyTask(true);
            TakeArrived();
            Assert.Equal(Begin + 2 * Worth, Money);
        }
        finally
        {
            // Nobody may find the server's address any more.
            Config.ReadServices(server.Settings.Split('\n').Select(line => line[..(line.IndexOf('=') + 1)]));
        }
    }

    /// <summary>
    /// The 45 items are asked for 20 at a time. A refused list is halved, 20, 10, 5, 2, 1, and the
    /// size that works is kept. With a limit of 0 even a single item is refused, and only the way
    /// down to 1 is checked.
    /// </summary>
    [Theory]
    [InlineData(int.MaxValue, "20 20 5")]
    [InlineData(1, "20 10 5 2 1 1 1")]
    [InlineData(0, "20 10 5 2 1")]
    public void Prices_are_asked_for_in_lists_that_the_store_accepts(int limit, string expected)
    {
        var table = Enumerable.Range(0, 45).Select(id => new[] { $"{id}", "0", $"thing_{id}", "Thing", "", "0", "" }).ToArray();
        MyBilling.GetInstance().Init(table);
        store.DetailsLimit = limit;

        MyBilling.GetInstance().UpdateBillingItems(true, false);

        Assert.StartsWith(expected, string.Join(' ', store.Questions));
    }

    /// <summary>A ticket is worth money, so that each grant can be counted in the game's save.</summary>
    sealed class TicketShop : MyBilling
    {
        /// <summary>
        /// Registers itself as the instance, so MyBilling.GetInstance() leads the game to this
        /// shop.
        /// </summary>
        public TicketShop() => instance_ = this;
        public static void Remove() => instance_ = null;

        public override void Provisioning(ApplyTask task)
        {
            if (task.provisionType_ == TICKET_PRODUCT)
                AppData.GetInstance().save_.lngs[AppData.SAVEL_MONEY] += Worth;
            base.Provisioning(task);
        }
    }

    /// <summary>Tells of each record that it has written.</summary>
    sealed class TicketService : VantoService
    {
        public Action Step { get; set; } = () => { };

        /// <summary>
        /// The shop is made as an argument, and thus before the constructor of VantoService runs,
        /// so it is in place by then.
        /// </summary>
        public TicketService() : this(new TicketShop()) { }
        TicketService(TicketShop _) { }

        public static void Remove()
        {
            instance_ = null;
            TicketShop.Remove();
        }

        public override void OnSaveGameEnd() => Step();

        /// <summary>
        /// Reports before and after writing, so a kill on either side of the service's own record
        /// is among the moments.
        /// </summary>
        public override void Save()
        {
            Step();
            base.Save();
            Step();
        }
    }
}
