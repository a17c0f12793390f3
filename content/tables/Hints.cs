namespace Larkmoor.Tables;

/// <summary>
/// One line at a time above the bottom bar: the way to the next thing worth doing. The first that waits for its deed shows
/// and hides those behind it, so each names exactly the deed that ends it, and where to find it. Short, so that it fits into
/// a square window. Saves know hints by their place: new ones go to the end, and what is no longer used stays.
/// </summary>
static class Hints
{
    const int FirstStar = 53;

    /// <summary>Before the first star there is nothing to do with more land: three holes are the most.</summary>
    static string CanBuyLandAfter(int @event) => $"{Happened(@event)}&{Happened(FirstStar)}&{Has(Land.LeastCost)}";

    public static Table Build()
    {
        var table = new Table("tutorialData.txt", 7);
        void Add(Text text, string when, string done, int delay = 100, int flag = 0) => table.Add(text, when, done, delay, 0, flag);
        void Unused() => Add(("", ""), Happened(7), Happened(7), flag: 1);

        Add(("メニューの「建設」で、ドリンク台を建てよう", "Menu, Build: set up a drink stand."), Happened(7), Stands(Place.DrinkStand), 40);
        Unused();
        Text second = ("「コース」→「コース作成」で、2番コースを作ろう", "Menu, Hole: create hole No. 2.");
        Add(second, Happened(460), Happened(304), 40);
        Add(second, Happened(335), Happened(304), 40);
        Add(("「役場」→「宣伝をする」で、宣伝をしよう", "Menu, Office: advertise."), Happened(355), Happened(365));
        // Whoever has advertised once knows how. More guests are the only income that costs no money.
        Add(("お金が少ない時は、ハートで宣伝しよう", "Short of money? Advertise. It costs hearts."), $"{Happened(365)}&{HasLess(1_200)}", Has(2_000));
        Add(("「コース」→「ゴルフコンペ」で、コンペを開こう", "Menu, Hole: hold a competition."), Happened(377), Happened(316));
        Add(("「コース」→「コース強化」で、コースをよくしよう", "Menu, Hole, Improve: make a hole better."), Happened(384), Happened(402));
        Add(("「コース」→「コース作成」で、3番コースを作ろう", "Menu, Hole: create hole No. 3."), Happened(384), Happened(377));
        Add(("「役場」→「ショップ」で店を買って、建てよう", "Menu, Office, Shop: buy a shop. Then build it."), Stands(Place.DrinkStand), Built(2));
        Add(("メニューの「建設」で、お店のそばに二人席を置こう", "Menu, Build: put a Table for 2 near the stand."), Built(2), Stands(Place.TableForTwo));
        Add(("「役場」→「お客の要望」を、1つかなえよう", "Menu, Office: grant a guest's request."), Happened(436), Happened(438));
        Text land = ($"柵の外の、マス目の土地を{Land.LeastCost:N0}Gで買おう", $"Buy land: click the moor with the grid ({Land.LeastCost:N0}G).");
        Add(land, CanBuyLandAfter(389), HasLand(0));
        // The plan was found without the guests' help.
        Add(second, Happened(461), Happened(304), 40);
        // In older saves the neighbour may have sold before Wren heard of it.
        Add(land, CanBuyLandAfter(462), HasLand(0));
        Add(("「役場」→「ランクアップ」で、星を取ろう", "Menu, Office, Rank Up: earn the next star."), Happened(384), Happened(FirstStar));
        // Nothing else may be left to do until the plan is found, which has a hint of its own.
        Add(("お客さまを見守ろう。もうすぐ2番コースが作れるよ", "Let guests play: a plan for hole No. 2 will turn up."), Stands(Place.TableForTwo), Happened(304));
        return table;
    }
}
