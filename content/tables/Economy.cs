namespace Larkmoor.Tables;

/// <summary>
/// Prices and effects by the town rank at which a thing is sold. The curves belong together: income of a rank pays one
/// or two wishes of the next. Change a factor here, not single rows.
/// </summary>
static class Economy
{
    public sealed record Shop(int Cost, int Upkeep, (int, int) Price, (int, int) Quality, (int, int) Stock, (int, int) Guests, (int, int) Fee, int Points);

    public static readonly Shop[] Shops =
    [
        new(900, 25, (16, 22), (6, 20), (20, 44), (6, 30), (60, 95), 6),
        new(2_400, 70, (24, 36), (8, 22), (20, 44), (7, 34), (90, 145), 45),
        new(5_500, 140, (42, 68), (10, 24), (22, 46), (8, 38), (150, 240), 55),
        new(11_000, 240, (75, 130), (12, 26), (22, 46), (9, 42), (280, 480), 70),
        new(28_000, 440, (105, 180), (14, 28), (24, 48), (10, 46), (430, 720), 80),
        new(75_000, 800, (140, 235), (16, 30), (24, 48), (11, 50), (560, 920), 90),
    ];

    /// <summary>A thing on a hole, for each of its tiles.</summary>
    public sealed record Scenery(int Cost, (int, int) Price, (int, int) View, (int, int) Difficulty, int Upkeep, int Points, int[] Strengthen);

    public static readonly Scenery[] Objects =
    [
        new(100, (1, 2), (5, 12), (2, 5), 1, 6, [10, 30]),
        new(420, (2, 4), (8, 19), (4, 10), 3, 10, [10, 40]),
        new(1_000, (3, 7), (12, 28), (6, 15), 8, 16, [20, 60]),
        new(2_000, (6, 15), (17, 38), (9, 22), 18, 24, [20, 80]),
        new(3_600, (11, 26), (23, 52), (12, 30), 34, 36, [30, 100]),
        new(6_000, (18, 42), (30, 66), (16, 38), 56, 50, [40, 120]),
    ];

    public const int ShopLevels = 8, ObjectLevels = 5, LevelUpBonus = 3;

    public static int BuildingTicks(int rank) => 60 + 40 * rank;

    /// <summary>Factors of larger footprints on cost and upkeep, price, stock, points.</summary>
    public static (double Cost, double Price, double Stock, double Points) Size(Footprint footprint) => footprint switch
    {
        Footprint.One => (1, 1, 1, 1),
        Footprint.OneByTwo => (1.6, 1.2, 1.5, 1.2),
        _ => (2.4, 1.5, 2.1, 1.5),
    };

    /// <summary>A big object stands on four tiles and costs a little less than four small ones.</summary>
    public const double BigObjectCost = 3.5;

    /// <summary>To two digits: 1,440 becomes 1,400.</summary>
    public static int Round(double value)
    {
        if (value < 100)
            return (int)Math.Round(value);
        double unit = Math.Pow(10, Math.Floor(Math.Log10(value)) - 1);
        return (int)(Math.Round(value / unit) * unit);
    }
}
