/*
 * Extends Model with small furnishings that can be chained inside a shop's builder. The helpers
 * add their solids to the model they are given and end with Next(), so whatever the caller adds
 * afterwards starts a thing of its own. Apart from Plinth they also call Next() first, which parts
 * them from what came before.
 */
namespace Larkmoor.Pictures.Models;

/// <summary>Small things that many models share. Each begins and ends a thing of its own.</summary>
public static class Parts
{
    /// <summary>The plinth hides the border of the tile below.</summary>
    public static Model Plinth(this Model m, Material material)
    {
        // A tile is 30 units wide, so a 2 x 2 model gets a slab from .5 to 59.5. Its top at 1 is
        // the ground on which the shops build.
        m.Box(.5, .5, 0, m.Width * 30 - .5, m.Depth * 30 - .5, 1, material);
        return m.Next();
    }

    public static Model Lantern(this Model m, double x, double y, double z)
    {
        m.Next().Ball(x, y, z, 3, 3.4, Plain(Red)).Round = true;
        return m.Next();
    }

    public static Model Bush(this Model m, double x, double y, double radius, Ramp? ramp = null)
    {
        // The ball reaches .2 of its radius below 0, so the bush looks rooted and not like a
        // resting ball.
        m.Next().Ball(x, y, radius * .7, radius, radius * .9, Plain(ramp ?? Leaf)).Round = true;
        return m.Next();
    }

    public static Model Pot(this Model m, double x, double y, Ramp flowers, int seed = 1)
    {
        m.Next().Post(x, y, 2.6, 1, 5, Plain(Orange));
        m.Next().Ball(x, y, 8, 3.8, 3.6, (ref Hit h) =>
        {
            // Rounding turns the surface into small cells, and about one in three blooms. The seed
            // changes which ones, so neighbouring pots should get different seeds.
            bool blooms = Hash(Whole(h.X + h.Y), Whole(h.Z * 1.3), seed) % 3 == 0;
            h.Ramp = blooms ? flowers : Leaf;
            h.Tone = blooms ? 4 : h.Tone;
        }).Round = true;
        return m.Next();
    }

    /// <summary>A table with two stools under a sunshade.</summary>
    public static Model Parasol(this Model m, double x, double y, Ramp first, Ramp second)
    {
        m.Next().Box(x - .5, y - .5, 1, x + .5, y + .5, 18, Plain(Wood));
        m.Next().Post(x, y, 6, 6.5, 8, Plain(White));
        m.Next().Post(x - 6, y, 2.2, 1, 5, Plain(Wood));
        m.Post(x + 6, y, 2.2, 1, 5, Plain(Wood));
        // The angle becomes 4 to 12, and its whole part names one of eight wedges; even ones take
        // the first ramp. Straight along +x gives 8, so first; 50 degrees gives 9, so second.
        // Adding 8 keeps the number positive.
        m.Next().Cone(x, y, 12, 17, 24, (ref Hit h) =>
            h.Ramp = ((int)Math.Floor(Math.Atan2(h.Y - y, h.X - x) / Math.PI * 4 + 8) & 1) == 0 ? first : second);
        return m.Next();
    }

    /// <summary>A row of low bushes along x.</summary>
    public static Model Hedge(this Model m, double x, double y, int count, double step = 5, double radius = 3.6)
    {
        m.Next();
        // Bushes 5 apart with radius 3.6 overlap into one hedge. A count of 0 adds none.
        for (int i = 0; i < count; i++)
            m.Ball(x + i * step, y, radius + .4, radius, radius * .89, Plain(Leaf)).Round = true;
        return m.Next();
    }

    public static Model Crate(this Model m, double x, double y, double width = 5, double height = 5)
    {
        m.Next().Box(x, y, 1, x + width, y + 2, 1 + height, Boards(Wood, 2));
        return m.Next();
    }
}
