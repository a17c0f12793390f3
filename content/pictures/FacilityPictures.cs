using System.Reflection;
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

    /// <summary>Each method that returns a model draws the facility of its name.</summary>
    static readonly Type[] models = [typeof(CourseObjects), typeof(Landmarks), typeof(Furniture), typeof(Shops), typeof(WideShops), typeof(LargeShops)];

    readonly HashSet<MethodInfo> drawn = [];
    Catalog catalog = null!;

    public void Register(Catalog target)
    {
        catalog = target;
        FixedNumbers();
        SmallGreen("GREEN", joined => Ground.Green(joined));
        SmallGreen("GREEN2", joined => Ground.Green(joined, Leaf));
        var drawings = models.SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .Where(method => method.ReturnType == typeof(Model) && method.GetParameters() is []);
        foreach (var method in drawings.Except(drawn))
            Facility(method.Name.ToUpperInvariant(), method.CreateDelegate<Func<Model>>());
    }

    /// <summary>Facilities that code looks up have numbers, names and heights of their own.</summary>
    void FixedNumbers()
    {
        Facility("SIGNBOARD", CourseObjects.GuideSign, 61);
        Facility("WAITINGPLACE", Furniture.MeetingBench, 61);
        Facility("SOFA", Furniture.Sofa, 61);
        Facility("CHEERPLACE", Furniture.CheerStand, 61);
        Facility("LOOKPLACE", Furniture.Lookout, 61);
        Facility("TREE01", () => Nature.Tree(seed: 21));
        Facility("TREE02", () => Nature.Tree(Palette.Blossom, 7));
        Facility("TREE03", Nature.Palm);
        Facility("TALLOBJECT", CourseObjects.Rocket, 106);
        Facility("TABLE2", Furniture.TableForTwo, 61);
        Facility("GOLFRANGE", Furniture.DrivingBay, 61);
        Facility("PUTTINGRANGE", Furniture.PuttingMat, 61);
        Facility("TABLE4", Furniture.TableForFour, 61);
        Facility("LANDMARK01", Landmarks.PocketPeak);
        Facility("LANDMARK02", Landmarks.GreatOctopus);
        Facility("LANDMARK03", LargeShops.HotSpring, 76);
    }

    /// <param name="height">Of its pictures. Big buildings tower over their rear tiles.</param>
    void Facility(string name, Func<Model> model, int? height = null)
    {
        drawn.Add(model.Method);
        var whole = model();
        var (footprint, front) = (whole.Width * whole.Depth) switch { 1 => (oneTile, 2), 2 => (twoTiles, 1), _ => (fourTiles, 2) };
        Sheets(name, model, footprint, height ?? (footprint == fourTiles ? 106 : 76), rotation => (front - rotation) & 3);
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
