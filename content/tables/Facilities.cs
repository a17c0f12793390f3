namespace Larkmoor.Tables;

/// <summary>Facilities and course objects. The list stands in the order of <see cref="Place"/>.</summary>
static partial class Facilities
{
    // Roles that code looks rows up by.
    const int Waiting = 2, PrizePiece = 8, Mountain = 64, SpecialGreen = 4096, Octopus = 8192, Spa = 16384, FourSeats = 32768, Background = 65536,
        Path = 262144, Water = 524288, Crossing = 1048576, JoinsNeighbours = 2097152, IsFairway = 4194304, IsBunker = 8388608, Sign = 16777216,
        IsGreen = 67108864, IsSofa = 134217728, PlantedTree = 536870912, Shining = int.MinValue;

    internal enum Kind { Object = 2, Shop = 3, Ground = 6, Lake = 14, Bridge = 15 }
    internal enum Icon { Green, Fairway, Bunker, Rough, Pond, Bridge, Object, Food, Shopping, Golf, Nature, Equipment }
    internal enum Page { Base, Object, ClubHouse }
    internal enum Role { None, Shop, Table }
    internal enum Use { None, Inside = 1, Stop = 2, Seat = 5 }
    internal enum Pose { Stand, Sit, Cheer, Putt, Swing }

    [Flags]
    internal enum Flags
    {
        Start = 1, Buildable = 4, Turns = 8, TakesTime = 32, NoIncome = 64, SellsGoods = 128, HandsFood = 256, HandsBag = 512, EarnsAndLevels = 1024,
    }

    /// <summary>Not sold by the merchant: owned from the start, or given by an event.</summary>
    const int NotSold = -1;

    internal sealed record Row(Place Id, Text Name, Text Explain)
    {
        public Footprint Footprint;
        public int Special, Item = -1, PointCost, Cost, Ticks, SoldFrom = NotSold, Rank, NaturePoints, ResearchPoint = -1, MaxLevel = 1, LevelUpBonus;
        public Kind Kind;
        public Icon Icon;
        public Page Page;
        public Role Role;
        public Use Use;
        public Pose Pose;
        public Flags Flags;
        public (int, int) Price, Quality, Stock, Upkeep, GuestsToLevelUp;
        public int[] NeighbourKind = [], NeighbourValue = [], Strengthen = [0, 0];
        public (int, int)[] Hole = [(0, 0), (0, 0), (0, 0), (0, 0)];
        public int[][] Features = [];
        /// <summary>Screen offsets of each seat for the four rotations.</summary>
        public (int, int)[][] Seats = [];
    }

    public static IReadOnlyList<Row> Rows { get; } = Check([.. Grounds(), .. Objects(), .. ClubHouse()]);

    static Row[] Check(Row[] rows)
    {
        foreach (var id in Enum.GetValues<Place>())
        {
            if (rows.Count(row => row.Id == id) is not 1 and var count)
                throw new InvalidDataException($"{id} needs one row in content/tables/Facilities.ClubHouse.cs or Facilities.Course.cs, and has {count}");
        }
        return [.. rows.OrderBy(row => row.Id)];
    }

    public static Items.Present Sells(Place shop) => (Rows[(int)shop].Flags & Flags.HandsFood) != 0 ? Items.Present.Food : Items.Present.Goods;

    public static Table Build()
    {
        var table = new Table("tenantData.txt", 53);
        foreach (var row in Rows)
        {
            table.Add(
                row.Name, 0, 0, 0, 0, row.Special, row.Icon, row.Item, row.Kind, row.Role, row.Page, Tiles.Of(row.Id), row.Footprint,
                row.PointCost, row.Cost, 0, row.Ticks,
                row.Price.Item1, row.Price.Item2, row.Quality.Item1, row.Quality.Item2, row.Stock.Item1, row.Stock.Item2, row.Upkeep.Item1, row.Upkeep.Item2,
                row.GuestsToLevelUp.Item1, row.GuestsToLevelUp.Item2, row.LevelUpBonus, row.NeighbourKind, row.NeighbourValue, row.Explain, row.SoldFrom,
                Liking(row), row.Features, InWindows(row), -1, MenuOrder(row), row.Use,
                Seat(row, 0), Seat(row, 1), Seat(row, 2), Seat(row, 3), new[] { 0, 1, 2, 3 }, row.Pose,
                0, "", row.Hole, row.Strengthen, row.MaxLevel, row.ResearchPoint, row.NaturePoints, row.Flags);
        }
        return table;
    }

    static object Seat(Row row, int seat) => seat < row.Seats.Length ? row.Seats[seat] : "";

    /// <summary>How its picture moves in windows. Those that don't fit there are in the middle anyway.</summary>
    static int[] InWindows(Row row) =>
    [
        // These stand at the back of their tile.
        row.Id is Place.MeetingBench or Place.CheerStand ? -6 : 0,
        (row.Special & PlantedTree) != 0 || row.Id is Place.MeetingBench ? 7 : row.Page == Page.ClubHouse ? 4 : 0,
    ];

    /// <summary>How a facility takes to the kinds of items: 2 well, 0 badly, 1 neither.</summary>
    static int[] Liking(Row row)
    {
        var liking = new int[12];
        Array.Fill(liking, 1);
        if (row.Item >= 0)
        {
            liking[(int)Sells(row.Id)] = 2;
            liking[(int)Items.Present.Keepsake] = 0;
        }
        return liking;
    }

    /// <summary>Cheap things first; what belongs to every hole stands on top, and the stand that is built first.</summary>
    static int MenuOrder(Row row) => row.Id switch
    {
        Place.CartPath or Place.DrinkStand => 0,
        <= Place.HeatherRough => 1 + (int)row.Id,
        _ => 100 * (row.Rank + 1) + (int)row.Id,
    };

    static int[][] FeaturePoints((int First, int Top) points, Feature[] features) => [.. features.Select(f => new[] { (int)f, points.First, points.Top })];
}
