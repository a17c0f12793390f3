/*
 * Starts the whole game in a GameStage and lets frames pass until a certain form is on top or the
 * game quits. Faults in the content are made in a ContentCopy, never in the real files. What the
 * player is told is read from game.System.Messages, and the details from error.log in the data
 * folder. Some switches, such as LOAD_ATLAS and SUPPORT_ROOT, are static and outlive a test, so
 * they are set back in finally blocks.
 */
namespace Larkmoor.Tests.Game.Forms;

public class BootTest
{
    /// <summary>
    /// Asks for the numbers 0 to 99 of each family and counts the names that have a picture. The
    /// total shows whether a start has registered all of them, and whether a second one did so
    /// again.
    /// </summary>
    static int CountPictographs()
    {
        string[] families =
        [
            "para02_", "star", "ranup", "pr", "sea", "cou", "cou2_", "cou3_", "gene_", "goo", "typ", "ran", "fea", "fea2_", "fea3_",
            "cha", "chs", "wea", "mem", "mon", "mem2_", "res", "counum", "num19_",
        ];
        return families.Sum(family => Enumerable.Range(0, 100).Count(number => TextLayout.GetPictograph(family + number) != null));
    }

    [Fact]
    public void A_first_start_leads_to_the_title_and_a_second_one_leaves_nothing_behind()
    {
        using var game = new GameStage().ToTitle();
        Assert.Empty(game.System.Messages);
        Assert.Equal(244, CountPictographs());
        Assert.NotEmpty(File.ReadAllBytes(Path.Combine(Machine.DataFolder, "rs/0000")));
        // Loaded packs and pictures on the first page are counted before the second start. If it
        // failed to release the old ones, the numbers would grow.
        var before = Count();

        // As when the player changes the language.
        Forms.ChangeCurrentForm(GameStage.Hub.frmBoot_, false);
        // Waits for the boot form first, so that ToTitle follows the new start and doesn't meet
        // the title that is still there.
        game.Until(() => Forms.GetTopForm() == GameStage.Hub.frmBoot_).ToTitle();
        Assert.Equal(before, Count());
        Assert.Equal(244, CountPictographs());

        static (int Packs, int Pictures) Count()
        {
            ImageAtlasManager.GetInstance().GetAtlas(0).GetAtlasInfo(out _, out _, out _, out var pictures, out _);
            return (ResourceManager.All.Length, pictures);
        }
    }

    static FormManagerBase Forms => GameStage.Forms;

    [Theory]
    [InlineData("ja", "読み込みに失敗しました。")]
    [InlineData("en", "Loading failed.")]
    public void A_missing_table_is_told_and_ends_the_game(string language, string message)
    {
        // Declared before the game and therefore disposed after it, so the files stay in place as
        // long as the game runs.
        using var content = new ContentCopy();
        content.RemoveFromTables("item.txt");
        using var game = new GameStage(content.Path, language).Until(() => MainLoop.IsQuitting);
        Assert.Equal(message, Assert.Single(game.System.Messages).Text);
        Assert.Contains("item.txt", File.ReadAllText(Path.Combine(Machine.DataFolder, "error.log")));
    }

    [Fact]
    public void A_broken_table_pack_is_told_in_the_same_words()
    {
        using var content = new ContentCopy();
        content.Cut("xls.dat");
        using var game = new GameStage(content.Path).Until(() => MainLoop.IsQuitting);
        Assert.Equal("Loading failed.", Assert.Single(game.System.Messages).Text);
    }

    /// <summary>
    /// On some keyboards the number sign has a key of its own, so the first case presses the same
    /// key twice. On others it is Shift and 3.
    /// </summary>
    [Theory]
    [InlineData('#', '#')]
    [InlineData('3', Key.RightShift)]
    public void After_an_error_who_holds_the_number_sign_can_send_his_saves(int key, int shift)
    {
        using var content = new ContentCopy();
        content.Cut("xls.dat");
        Config.SUPPORT_ROOT = "https://example.org";
        try
        {
            using var game = new GameStage(content.Path);
            // The keys go down before the game runs on, so they are already held when it meets the
            // broken pack.
            Machine.Input.SetKey(shift, true);
            Machine.Input.SetKey(key, true);
            game.Until(() => Forms.GetTopForm() is SpForm);
        }
        finally
        {
            Config.SUPPORT_ROOT = "";
            Machine.Input.ReleaseAll();
        }
    }

    [Fact]
    public void Without_the_shared_page_the_game_starts_all_the_same()
    {
        using var content = new ContentCopy();
        content.Remove("atlas/ImageAtlas0.png");
        using var game = new GameStage(content.Path).ToTitle();
        Assert.Empty(game.System.Messages);
    }

    [Fact]
    public void Pictures_that_were_packed_once_lie_at_their_places_after_the_next_start()
    {
        // Without the ready-made pages the game has to pack its pictures itself, and
        // IS_CREATE_IMAGEATLAS tells that it did.
        cfg.MyConfig.LOAD_ATLAS = false;
        try
        {
            using var game = new GameStage().ToTitle();
            Assert.True(BootForm.IS_CREATE_IMAGEATLAS);
            var places = GetPlaces();
            Assert.NotEmpty(places);

            // Cleared by hand, so that the check below shows whether the second start has packed
            // again. It must find the places of the first one.
            BootForm.IS_CREATE_IMAGEATLAS = false;
            Forms.ChangeCurrentForm(GameStage.Hub.frmBoot_, false);
            game.Until(() => Forms.GetTopForm() == GameStage.Hub.frmBoot_).ToTitle();
            Assert.False(BootForm.IS_CREATE_IMAGEATLAS);
            Assert.Equal(places, GetPlaces());
        }
        finally
        {
            cfg.MyConfig.LOAD_ATLAS = true;
            BootForm.IS_CREATE_IMAGEATLAS = false;
        }

        static string[] GetPlaces()
        {
            var pages = ImageAtlasManager.GetInstance();
            // Takes the lines that name a picture from the hints of all pages. They are sorted,
            // because their order is of no interest here.
            return [.. Enumerable.Range(0, pages.GetAtlasCount()).SelectMany(id => pages.GetAtlas(id).GetHint().Split('\n')).Where(line => line.Contains(".png")).Order()];
        }
    }

    [Fact]
    public void Events_lie_at_their_ids()
    {
        using var stage = new HubStage();
        var rows = new[] { 1, 3, 7 }.Select(id => new data.EventData($"{id}\tname\t0\t0,0\t")).ToArray();
        var events = (data.EventData[])stage.Hub.AdjustDataList(rows, main.AppData.DATA_EVENT);
        // The result has a place for each id from 0 to 7. Ids without a row stay null and print as
        // a dash: 0, 2, 4, 5 and 6.
        Assert.Equal("-1-3---7", string.Concat(events.Select(row => row?.id_.ToString() ?? "-")));
    }

    /// <summary>
    /// A form whose first update fails, to bring an error into a running frame.
    /// </summary>
    internal class Broken() : MyFormBase(50)
    {
        public override bool Update() => throw new InvalidOperationException("the pond is dry");
    }

    [Fact]
    public void An_error_in_a_frame_is_written_down_and_ends_the_game_without_touching_a_save()
    {
        using var game = new GameStage().ToTitle();
        var hub = GameStage.Hub;
        hub.NewGame(0, "Larkmoor", true, 0);
        hub.SaveGame(false, true);
        // The bytes of a good save, to compare with after the error.
        var save = File.ReadAllBytes(Path.Combine(Machine.DataFolder, "rs/0001"));

        // A value that must not get into the file. With false as the second argument the save
        // isn't to be written now, and the error must not write it on the way out either.
        hub.save_.lngs[main.AppData.SAVEL_MONEY] = -1;
        hub.SaveGame(false, false);
        Forms.Push(new Broken());
        game.Until(() => MainLoop.IsQuitting);
        Assert.Contains("error.log", Assert.Single(game.System.Messages).Text);
        Assert.Contains("the pond is dry", File.ReadAllText(Path.Combine(Machine.DataFolder, "error.log")));
        Assert.Equal(save, File.ReadAllBytes(Path.Combine(Machine.DataFolder, "rs/0001")));
    }
}
