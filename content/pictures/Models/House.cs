namespace Larkmoor.Pictures.Models;

/// <summary>
/// What all shops share. A shop is told by its roof colour, the sign on its roof edge, and what stands before its door;
/// its back has a door and windows too, because half of the rotations show it.
/// </summary>
static class House
{
    /// <summary>Walls from the given front line to the back of the footprint, with windows at the sides and a back door.</summary>
    public static Solid Walls(this Model m, double front, double height, Material material)
    {
        double x1 = m.Width * 30 - 4, y1 = m.Depth * 30 - 3;
        var walls = m.Next().Box(4, front, 1, x1, y1, height, material);
        int deep = (int)(y1 - front), wide = (int)(x1 - 4);
        for (int u = 3; u + 8 < deep; u += 11)
            walls.Put(Right, u, 8, "window").Put(Left, u, 8, "window");
        walls.Put(Back, 3, 0, "back door");
        for (int u = 15; u + 8 < wide; u += 13)
            walls.Put(Back, u, 9, u == 15 ? "vent" : "window");
        return walls;
    }

    /// <summary>A tiled roof over the whole house, its ridge capped in a lighter tone.</summary>
    public static Model Tiled(this Model m, double front, double eaves, double rise, Ramp ramp, double hip = 0)
    {
        double x1 = m.Width * 30 - 1.5, y1 = m.Depth * 30, middle = (front + y1) / 2;
        m.Next().Roof(1.5, front, x1, y1, eaves, rise, 'x', hip, RoofTiles(ramp));
        m.Next().Box(1 + hip, middle - 1, eaves + rise - 1.5, x1 + .5 - hip, middle + 1, eaves + rise + 1, Plain(ramp, 1));
        return m.Next();
    }

    /// <summary>A flat roof with a rim.</summary>
    public static Model Flat(this Model m, double front, double height, Ramp ramp)
    {
        m.Next().Box(2.5, front, height, m.Width * 30 - 2.5, m.Depth * 30 - 1, height + 3, Plain(ramp));
        return m.Next();
    }

    /// <summary>A board with a picture of 14 x 14 on both sides.</summary>
    public static Model Board(this Model m, double x, double y, double z, Layer picture, Ramp? frame = null, Ramp? ground = null)
    {
        var board = new Layer(18, 17).Box(0, 0, 18, 17, frame ?? Wood, 1).Box(1, 1, 16, 15, ground ?? Cream, 4).Put(picture, 2, 2);
        m.Next().Box(x, y, z, x + 18, y + 2, z + 17, Plain(frame ?? Wood)).PutBoth(0, 0, board).Sign = true;
        return m.Next();
    }

    /// <summary>An opening to sell through, with a shelf before it.</summary>
    public static Model Counter(this Model m, double x0, double x1, double front, Ramp ramp, int height = 8)
    {
        m.Next().Box(x0, front - 3.4, 1, x1, front, height, Boards(ramp, 4));
        m.Next().Box(x0 - .8, front - 4.2, height, x1 + .8, front + .4, height + 1.4, Plain(ramp, 1));
        return m.Next();
    }

    /// <summary>The dark inside seen through an opening.</summary>
    public static string Opening(int width, int height) =>
        new string('k', width) + string.Concat(Enumerable.Repeat("/k" + new string('i', width - 2) + "k", height - 1));

    public static Model Wheels(this Model m, params double[] x)
    {
        foreach (double at in x)
            foreach (double y in new[] { 6.4, 21.6 })
            {
                m.Next().Box(at - 3, y, .4, at + 3, y + 1.6, 6.2, Plain(Ink, 1));
                m.Box(at - 1, y - .2, 2.2, at + 1, y + 1.8, 4.2, Plain(Yellow));
            }
        return m.Next();
    }

    public static Model Ball(this Model m, double x, double y, double z, double r, Ramp ramp, int lighter = 0)
    {
        m.Ball(x, y, z, r, r, Plain(ramp, lighter)).Round = true;
        return m;
    }
}
