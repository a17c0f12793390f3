using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>
/// Every facility and course object, in the game's four rotations. Larger ones are cut into one sheet for each tile of
/// their footprint, so that guests can walk between the parts.
/// </summary>
public sealed class FacilityPictures : IDrawings
{
    static readonly (int X, int Y)[][] oneTile = [.. Enumerable.Repeat(new[] { (0, 0) }, 4)];

    /// <summary>Tiles from the place a facility is set on, by rotation, in the order of its pictures.</summary>
    static readonly (int X, int Y)[][] twoTiles = [[(0, 0), (0, 1)], [(0, 0), (1, 0)], [(0, 0), (0, -1)], [(0, 0), (-1, 0)]];
    static readonly (int X, int Y)[][] fourTiles = [.. Enumerable.Repeat(new[] { (-1, 1), (-1, 0), (0, 1), (0, 0) }, 4)];

    Catalog catalog = null!;

    public void Register(Catalog target)
    {
        catalog = target;
        FixedNumbers();
        SmallGreen("GREEN", joined => Ground.Green(joined));
        SmallGreen("GREEN2", joined => Ground.Green(joined, Leaf));
        One("FIR", CourseObjects.SnowyFir);
        One("BAMBOO", CourseObjects.Bamboo);
        One("FLOWERBED", CourseObjects.Flowers);
        One("BOULDER", CourseObjects.Boulder);
        One("STONELANTERN", CourseObjects.StoneLantern);
        One("SHEEP", CourseObjects.Sheep);
        One("COW", CourseObjects.Cow);
        One("CACTUS", CourseObjects.Cactus);
        One("CAMEL", CourseObjects.Camel);
        One("GIANTSHELL", CourseObjects.GiantShell);
        One("DUCKFAMILY", CourseObjects.DuckFamily);
        One("SNOWMAN", CourseObjects.Snowman);
        One("PENGUIN", CourseObjects.Penguin);
        One("MOONROCK", CourseObjects.MoonRock);
        One("STARLAMP", CourseObjects.StarLamp);
        One("SCARECROW", CourseObjects.Scarecrow);
        One("OLDSTATUE", CourseObjects.OldStatue);
        One("PUMPKIN", CourseObjects.Pumpkin);
        One("WEATHERCOCK", CourseObjects.Weathercock);
        One("GOLDENLARK", CourseObjects.GoldenLark);
        One("VICTORYSTONE", CourseObjects.VictoryStone);
        One("ELDERSTUMP", CourseObjects.ElderStump);
        Four("FOUNTAIN", Landmarks.Fountain);
        Four("WINDMILL", Landmarks.Windmill);
        Four("REDGATE", Landmarks.RedGate);
        Four("PYRAMID", Landmarks.Pyramid);
        Four("ICECASTLE", Landmarks.IceCastle);
        Four("SAUCER", Landmarks.Saucer);

        One("DRINKSTAND", Shops.DrinkStand);
        One("RICEBALLBAR", Shops.RiceBallBar);
        One("ICECREAMBAR", Shops.IceCreamBar);
        One("HOTDOGSTAND", Shops.HotDogStand);
        One("KIOSK", Shops.Kiosk);
        One("HATSHOP", Shops.HatShop);
        One("FLORIST", Shops.Florist);
        One("MASSAGENOOK", Shops.MassageNook);
        One("BARBER", Shops.Barber);
        One("POTTEDFERN", Furniture.PottedFern);
        One("GOLDFISHBOWL", Furniture.GoldfishBowl);
        Two("CAFE", WideShops.Cafe);
        Two("BAKERY", WideShops.Bakery);
        Two("RAMENBAR", WideShops.RamenBar);
        Two("SUSHICOUNTER", WideShops.SushiCounter);
        Two("GOLFSHOP", WideShops.GolfShop);
        Two("SOUVENIRSHOP", WideShops.SouvenirShop);
        Two("BOOKSHOP", WideShops.Bookshop);
        Two("JEWELLER", WideShops.Jeweller);
        Four("CURRYKITCHEN", LargeShops.CurryKitchen);
        Four("GRANDDINER", LargeShops.GrandDiner);
        Four("BOUTIQUE", LargeShops.Boutique);
        Four("CLUBMAKER", LargeShops.ClubMaker);
        Four("TINYTHEATRE", LargeShops.TinyTheatre);
    }

    /// <summary>Facilities that code looks up have numbers, names and heights of their own.</summary>
    void FixedNumbers()
    {
        One("SIGNBOARD", CourseObjects.GuideSign, 61);
        One("WAITINGPLACE", Furniture.MeetingBench, 61);
        One("SOFA", Furniture.Sofa, 61);
        One("CHEERPLACE", Furniture.CheerStand, 61);
        One("LOOKPLACE", Furniture.Lookout, 61);
        One("TREE01", () => Nature.Tree(seed: 21));
        One("TREE02", () => Nature.Tree(Palette.Blossom, 7));
        One("TREE03", Nature.Palm);
        One("TALLOBJECT", CourseObjects.Rocket, 106);
        Two("TABLE2", Furniture.TableForTwo, 61);
        Two("GOLFRANGE", Furniture.DrivingBay, 61);
        Two("PUTTINGRANGE", Furniture.PuttingMat, 61);
        Four("TABLE4", Furniture.TableForFour, 61);
        Four("LANDMARK01", Landmarks.PocketPeak);
        Four("LANDMARK02", Landmarks.GreatOctopus);
        Four("LANDMARK03", LargeShops.HotSpring, 76);
    }

    void One(string name, Func<Model> model, int height = 76)
    {
        Sheets(name, model, oneTile, height, rotation => (2 - rotation) & 3);
        Small(name, model);
    }

    void Two(string name, Func<Model> model, int height = 76)
    {
        Sheets(name, model, twoTiles, height, rotation => (1 - rotation) & 3);
        Small(name, model);
    }

    void Four(string name, Func<Model> model, int height = 106)
    {
        Sheets(name, model, fourTiles, height, rotation => (2 - rotation) & 3);
        Small(name, model);
    }

    /// <summary>
    /// For fields of windows that the facility itself doesn't fit into: rows of lists, cells that have badges in their upper
    /// corners, and the facility's own window. It stands on the last row of its cell, in the middle.
    /// </summary>
    void Small(string name, Func<Model> model) => catalog.Picture($"RESMAPCHIP_IMG_{name}_SMALL", () =>
        Brush.Row([.. new[] { (60, 28), (56, 44), (72, 66) }.Select(room => Fit(model(), room.Item1, room.Item2))]));

    /// <summary>Only rows of lists are too low for a green with its pin.</summary>
    void SmallGreen(string name, Func<int, Pixmap> green) => catalog.Picture($"RESMAPCHIP_IMG_{name}_SMALL", () =>
    {
        var cell = new Pixmap(76, 66).Draw(green(0), 8, 39).Draw(CourseMapPictures.Pin(1).Part(0, 0, 18, 20), 30, 35);
        return Brush.Row(cell, cell, cell);
    });

    static Pixmap Fit(Model model, int widthInSight, int heightInSight)
    {
        const int Width = 76, Height = 66;
        for (double size = 1; ;)
        {
            var whole = model.Render(height: 110, size: size).Picture;
            var (left, top, right, bottom) = (whole.Width, whole.Height, 0, 0);
            for (int y = 0; y < whole.Height; y++)
                for (int x = 0; x < whole.Width; x++)
                    if (whole[x, y] >> 24 == 255)
                        (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), y + 1);
            double tooLarge = Math.Max((right - left) / (double)widthInSight, (bottom - top) / (double)heightInSight);
            if (tooLarge <= 1)
                return new Pixmap(Width, Height).Draw(whole, (Width - left - right) / 2, Height - bottom);
            size *= Math.Max(tooLarge, 1.01);
        }
    }

    void Sheets(string name, Func<Model> model, (int X, int Y)[][] footprint, int height, Func<int, int> turns)
    {
        int tiles = footprint[0].Length;
        for (int i = 0; i < tiles; i++)
        {
            int tile = i;
            catalog.Picture($"RESMAPCHIP_IMG_{name}{(tiles > 1 ? $"_{tile + 1}" : "")}", () => Brush.Row([.. Enumerable.Range(0, 4).Select(rotation =>
            {
                var places = footprint[rotation];
                int x = places[tile].X - places.Min(p => p.X), y = places[tile].Y - places.Min(p => p.Y);
                var part = model().Render(turns(rotation), 90, cell: tiles > 1 ? (x, y) : null);
                return new Pixmap(60, height).Draw(part, -30 * (x + y), height - 15 - 15 * (x - y));
            })]));
        }
    }
}
