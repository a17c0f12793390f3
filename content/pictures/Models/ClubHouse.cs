using Larkmoor.ArtKit;
using static Larkmoor.ArtKit.Materials;
using static Larkmoor.ArtKit.Palette;
using static Larkmoor.ArtKit.Side;

namespace Larkmoor.Pictures.Models;

/// <summary>Walls of the club house. Far walls stand full height; near ones are low planters, or they would hide the guests.</summary>
public static class ClubHouse
{
    const string window = "kkkkkkkkkkkkkkkkkk/kHHHGGGGkGGGGGGGGk/kHHGGGGGkGGGGGGGgk/kHGGGGGGkGGGGGGggk/kGGGGGGGkGGGGGgggk/kGGGGGGGkGGGGgggGk/kGGGGGGGkGGGgggGGk/kGGGGGGGkGGgggGGGk/kkkkkkkkkkkkkkkkkk/VVVVVVVVVVVVVVVVVV";

    static string Repeat(string text, int count) => string.Concat(Enumerable.Repeat(text, count));

    /// <summary>
    /// A run along x, one letter per tile: . plain, w window, ( and ) pillars beside the doorway, &lt;&gt; the doorway with
    /// its sliding leaves. Cut it per tile when rendering: single tiles would get an outline at every joint.
    /// </summary>
    public static Model FarWall(string plan, double open = 0)
    {
        var m = new Model(plan.Length, 1);
        for (int from = 0; from < plan.Length;)
        {
            if (plan[from] is '<' or '>')
            {
                from++;
                continue;
            }
            int to = from + 1;
            while (to < plan.Length && plan[to] is not ('<' or '>' or ')'))
                to++;
            Run(m, plan, from, to);
            from = to;
        }
        for (int i = 0; i < plan.Length; i++)
            if (plan[i] is '(' or ')')
                Pillar(m, i * 30 + (plan[i] == '(' ? 22 : 0));
            else if (plan[i] == '<')
                Doorway(m, i * 30, open);
        return m;
    }

    static void Run(Model m, string plan, int from, int to)
    {
        int x0 = from * 30, x1 = to * 30, width = x1 - x0;
        var wall = m.Next().Box(x0, 0, 0, x1, 4, 28, Plain(Cream))
            .Put(Front, 0, 0, Repeat("w", width) + Repeat("/" + Repeat("VWWWWW", width / 6), 7));
        for (int i = from; i < to; i++)
            if (plan[i] == 'w')
                wall.Put(Front, (i - from) * 30 + 6, 12, window);
        m.Next().Box(x0, -.8, 28, x1, 5, 31, Plain(Teal));
    }

    static void Pillar(Model m, double x)
    {
        m.Next().Box(x, -2, 0, x + 8, 5, 37, Brick(Stone));
        m.Next().Box(x - 1, -3, 37, x + 9, 6, 40, Plain(Teal));
    }

    static void Doorway(Model m, double x, double open)
    {
        m.Next().Box(x, 0, 32, x + 60, 3, 38, Plain(Cream));
        m.Next().Box(x, -1, 38, x + 60, 4, 40.5, Plain(Teal));
        m.Next().Ball(x + 30, -1, 35, 5.5, 5.5, Plain(White)).Round = true;
        foreach (double left in new[] { x - open, x + 30 + open })
        {
            var leaf = m.Next().Box(left, 1.2, 0, left + 30, 2.2, 32, Plain(Glass)).Put(Front, 0, 0, DoorLeaf);
            leaf.NoShadow = true;
            leaf.Hole = (p, _) => p.X < x || p.X >= x + 60;
        }
    }

    /// <summary>Glass with slanting reflections and a handle bar.</summary>
    static readonly string DoorLeaf = string.Join('/', Enumerable.Range(0, 30)
        .Select(row => $"k{string.Concat(Enumerable.Range(0, 28).Select(x => row == 16 ? 'M' : (x + row) % 26 is < 3 or 5 ? 'H' : 'G'))}k")
        .Prepend(new string('k', 30)).Append(new string('k', 30)));

    /// <summary>A planter on the near edge of a tile: the right one, or the front one.</summary>
    public static Model NearWall(Side side)
    {
        var m = new Model(1, 1);
        if (side == Right)
            m.Box(0, 0, 0, 5, 30, 6, Brick(Stone));
        else
            m.Box(0, 25, 0, 30, 30, 6, Brick(Stone));
        m.Next();
        for (int i = 0; i < 8; i++)
            m.Ball(side == Right ? 2.5 : 2 + i * 3.75, side == Right ? 2 + i * 3.75 : 27.5, 8.5, 4.2, 4, Plain(Leaf)).Round = true;
        return m;
    }
}
