namespace Larkmoor.Pictures.Models;

/// <summary>Walls of the club house. Far walls stand full height; near ones are low planters, or they would hide the guests.</summary>
public static class ClubHouse
{
    const string window = "kkkkkkkkkkkkkkkkkk/kHHHGGGGkGGGGGGGGk/kHHGGGGGkGGGGGGGgk/kHGGGGGGkGGGGGGggk/kGGGGGGGkGGGGGgggk/kGGGGGGGkGGGGgggGk/kGGGGGGGkGGGgggGGk/kGGGGGGGkGGgggGGGk/kkkkkkkkkkkkkkkkkk/VVVVVVVVVVVVVVVVVV";

    static string Repeat(string text, int count) => string.Concat(Enumerable.Repeat(text, count));

    // The doorway spans four tiles: its pillars leave just the width of the two leaves between them.
    const double DoorwayLeft = 126, DoorwayRight = 171;

    /// <summary>
    /// Eight tiles along x: left corner, plain, window, four of doorway, right corner. The wall stands on the far edge of
    /// its tiles. Cut it per tile when rendering: single tiles would get an outline at every joint.
    /// </summary>
    public static Model BackWall()
    {
        var m = new Model(8, 1);
        Run(m, 0, DoorwayLeft, 2 * 30 + 6, 30 * 3 + 2);
        Run(m, DoorwayRight, 236, 183, 212);
        Pillars(m, 37, DoorwayLeft, DoorwayRight);
        m.Next().Box(229.6, 24, 0, 236, 30.4, 31, Brick(Stone));
        m.Next().Box(228.6, 23, 31, 237, 31.4, 34, Plain(Teal));
        m.Next().Box(DoorwayLeft, 26, 32, DoorwayRight, 29.4, 38, Plain(Cream));
        m.Next().Box(DoorwayLeft, 25, 38, DoorwayRight, 30, 40.5, Plain(Teal));
        m.Next().Ball((DoorwayLeft + DoorwayRight) / 2, 27.5, 44, 5.5, 5.5, Plain(White)).Round = true;
        return m;
    }

    static void Run(Model m, double x0, double x1, params int[] windows)
    {
        int width = (int)(x1 - x0);
        var wall = m.Next().Box(x0, 26, 0, x1, 30, 28, Plain(Cream))
            .Put(Front, 0, 0, Repeat("w", width) + Repeat("/" + Repeat("VWWWWW", width / 6 + 1)[..width], 7));
        foreach (int x in windows)
            if (x + 18 < x1)
                wall.Put(Front, (int)(x - x0), 12, window);
        m.Next().Box(x0, 25.2, 28, x1, 30.8, 31, Plain(Teal));
    }

    static void Pillars(Model m, double height, double left, double right)
    {
        foreach (double x in new[] { left - 8, right })
        {
            m.Next().Box(x, 24, 0, x + 8, 31, height, Brick(Stone));
            m.Next().Box(x - 1, 23, height, x + 9, 32, height + 3, Plain(Teal));
        }
    }

    /// <summary>How far the near hedges run on to meet at their corner; the edges of their cells cut the mitre.</summary>
    public const double Corner = 5;

    /// <summary>The same eight tiles on the near side: a hedge that hides nobody. The leaves of its door slide past panes that stand still.</summary>
    public static Model Planter()
    {
        const double Left = DoorwayLeft - DoorLeafWidth, Right = DoorwayRight + DoorLeafWidth;
        var m = new Model(8, 1);
        Pillars(m, 33, Left, Right);
        foreach (double x in new[] { Left, DoorwayRight })
            m.Next().Box(x, 28, 0, x + DoorLeafWidth, 29, 32, Plain(Glass)).Put(Front, 0, 0, DoorLeaf);
        m.Next().Box(Left, 26, 32, Right, 30, 34, Plain(Cream));
        m.Next().Box(Left, 25, 34, Right, 31, 36, Plain(Teal));
        foreach (var (x0, x1) in new[] { (0.0, Left - 8), (Right + 8, 240 + Corner) })
        {
            m.Next().Box(x0, 25, 0, x1, 30, 6, Brick(Stone));
            m.Next();
            for (double x = x0 + 2; x < x1; x += 3.75)
                m.Ball(x, 27.5, 8.5, 4.2, 4, Plain(Palette.Leaf)).Round = true;
        }
        return m;
    }

    /// <summary>Along y on the far left, four tiles; the inner two are meant to be used in turn.</summary>
    public static Model SideWall()
    {
        var m = new Model(1, 4);
        m.Box(0, 0, 0, 4, 120, 28, Plain(Cream)).Put(Right, 0, 0, Repeat("w", 120) + Repeat("/" + Repeat("VWWWWW", 20), 7)).Put(Right, 66, 12, window);
        m.Next().Box(-.8, 0, 28, 4.8, 120, 31, Plain(Teal));
        return m;
    }

    /// <summary>Along y on the near right: two tiles to use in turn, then the far corner.</summary>
    public static Model SidePlanter()
    {
        var m = new Model(1, 4);
        m.Box(0, 0, 0, 5, 119, 6, Brick(Stone));
        m.Next();
        for (double y = 2; y < 119; y += 3.75)
            m.Ball(2.5, y, 8.5, 4.2, 4, Plain(Palette.Leaf)).Round = true;
        return m;
    }

    /// <summary>A leaf ends below the near lintel, though it is drawn over it.</summary>
    const int DoorLeafWidth = 24, DoorLeafHeight = 29;

    /// <summary>One leaf of the sliding door.</summary>
    public static Model Leaf()
    {
        var m = new Model(1, 1);
        m.Box(0, 0, 0, DoorLeafWidth, 1, DoorLeafHeight, Plain(Glass)).Put(Front, 0, 0, DoorLeaf);
        return m;
    }

    /// <summary>Glass with slanting reflections and a handle bar.</summary>
    static readonly string DoorLeaf = string.Join('/', Enumerable.Range(0, DoorLeafHeight - 2)
        .Select(row => $"k{string.Concat(Enumerable.Range(0, 22).Select(x => row == 16 ? 'M' : (x + row) % 26 is < 3 or 5 ? 'H' : 'G'))}k")
        .Prepend(new string('k', DoorLeafWidth)).Append(new string('k', DoorLeafWidth)));
}
