namespace Larkmoor.Pictures;

/// <summary>Short animations: sparkles, dust, splashes, sand, and the shouts over a good shot.</summary>
public sealed class EffectPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Steps(string name, int count, Func<int, Pixmap> step) => catalog.Picture($"RESEFFECT_IMG_{name}", () => Brush.Row([.. Enumerable.Range(0, count).Select(step)]));

        Steps("EFFECT_CHANGE", 5, Sparkles);
        Steps("SATSMOKE00", 5, Dust);
        Steps("DROPITEM", 3, StarBurst);
        Steps("EFFECT_AURA", 2, Aura);
        Steps("EFFECT_SPLASH", 2, step => Splash(step, Water));
        Steps("EFFECT_SPLASH02", 2, step => Splash(step, Teal));
        Steps("NICE_SHOT", 2, step => Shout(step, "NICE SHOT", Orange));
        Steps("NICE_ON", 2, step => Shout(step, "NICE ON!", Leaf));
        Steps("NICE_PUTT", 2, step => Shout(step, "NICE PUTT", Blue));
        Steps("BUNKERSHOT", 8, Sand);
        Steps("EFFECT_TROPHY", 3, step => Glint(16, new[] { 2, 6, 4 }[step]));
    }

    static Pixmap Glint(int size, int arm) => SharedMapPictures.Glint(size, arm);

    static Pixmap Sparkles(int step)
    {
        var p = new Pixmap(44, 24);
        (int X, int Y)[] places = [(6, 12), (14, 6), (22, 16), (30, 7), (38, 13)];
        for (int i = 0; i < places.Length; i++)
        {
            int arm = new[] { 0, 1, 4, 2, 1 }[(step - i + 5) % 5];
            if (arm > 0)
                p.Draw(Glint(11, arm), places[i].X - 5, places[i].Y - 5);
        }
        return p;
    }

    /// <summary>Puffs swell, drift outwards and break up.</summary>
    static Pixmap Dust(int step)
    {
        var p = new Pixmap(50, 36);
        double[] size = [5, 7.5, 8, 5.6, 3], spread = [3, 8, 12, 15, 17];
        var puffs = new List<(double X, double Y, double R)>();
        for (int i = 0; i < 9; i++)
        {
            double angle = i * Math.Tau / 9 + .4;
            if (step < 4 || i % 2 == 0)
                puffs.Add((25 + Math.Cos(angle) * spread[step], 22 - step * 1.2 + Math.Sin(angle) * spread[step] * .45, size[step] * (.75 + .3 * Noise.Unit(i, 2))));
        }
        return p.Billows(puffs, Cream, size[step] * 1.4, 99);
    }

    /// <summary>A ring from the start: what it celebrates stays visible.</summary>
    static Pixmap StarBurst(int step)
    {
        var layer = new Layer(22, 28);
        double distance = 7.6 + step * 1.7, size = 3.4 - step * .6;
        for (int i = 0; i < 5; i++)
        {
            double angle = i * Math.Tau / 5 - Math.PI / 2;
            layer.Flat(Yellow, Star(11 + Math.Cos(angle) * distance, 14 + Math.Sin(angle) * distance, size, size * .3, 4, 0), 5);
        }
        return layer.Outline(Orange, 3).ToPixmap();
    }

    /// <summary>Light round a guest: clean rings instead of a soft edge, so that the figure stays sharp.</summary>
    static Pixmap Aura(int step) => Brush.Paint(26, 34, (x, y) =>
    {
        double dx = (x + .5 - 13) / 12, dy = (y + .5 - 17.5) / 16.5, d = dx * dx + dy * dy, flame = .14 * Math.Sin(Math.Atan2(dy, dx) * 9 + step * Math.PI);
        return d + flame > .86 ? 0 : WithAlpha(Yellow[d + flame > .6 ? 4 : 5], d + flame > .6 ? 150 : d > .34 ? 96 : 48);
    });

    static Pixmap Splash(int step, Ramp water)
    {
        var layer = new Layer(20, 20);
        if (step == 0)
            layer.Flat(water, Disc(10, 15, 5, 2), 5).Add(water, Poly(6, 15, 4, 6, 8, 11, 10, 3, 12, 11, 16, 6, 14, 15), 4);
        else
        {
            layer.Flat(water, Disc(10, 15, 8, 3).Without(Disc(10, 15, 6, 1.8)), 5);
            foreach (var (x, y) in new[] { (4, 5), (8, 2), (13, 3), (16, 7), (10, 8) })
                layer.Add(water, Disc(x, y, 1.4), 4);
        }
        return layer.Done();
    }

    /// <summary>First a flash, then the word on its plate.</summary>
    static Pixmap Shout(int step, string text, Ramp ramp)
    {
        if (step == 0)
            return new Layer(56, 18).Flat(ramp, Disc(28, 9, 26, 7), 4).Flat(White, Disc(28, 9, 22, 4.6), 5).Done();
        var p = new Pixmap(56, 18);
        Ui.Frame(p, 0, 1, 56, 15, ramp, 3, 3);
        p.Fill(25, 15, 6, 1, ramp[2]).Fill(26, 16, 4, 1, ramp[0]).Fill(27, 17, 2, 1, ramp[0]);
        return p.Draw(Lettering.Normal.Word(56, 16, text, White, ramp), 0, 0);
    }

    /// <summary>
    /// Sand that a club throws up. Frames 0 to 3 belong to shots towards the viewer, 4 to 7 to those away from him; odd ones
    /// fly left. Of each four, the first two burst from the ground and the others are the grains that come down further on.
    /// </summary>
    static Pixmap Sand(int frame)
    {
        bool falling = frame % 4 >= 2, left = frame % 2 == 1, away = frame >= 4;
        var layer = new Layer(33, 28);
        double x0 = away ? 4 : 9, y0 = 25;
        if (!falling)
        {
            // A cloud that leans the way of the ball, and grains ahead of it
            double steep = away ? 1.2 : .9;
            Shape plume = Disc(x0 + 1, y0, 4.6, 2.4);
            foreach (var (dx, dy, r) in new[] { (3, 3, 3.8), (7, 8, 3.6), (11, 12, 2.8), (2, 9, 2.4), (15, 14, 1.8), (10, 5, 2.2), (5, 14, 1.5) })
                plume = plume.Or(Disc(x0 + dx, y0 - dy * steep, r, r));
            foreach (var (dx, dy) in new[] { (20, 14), (17, 8), (9, 18), (1, 15), (15, 3), (14, 18) })
                layer.Box((int)x0 + dx, (int)(y0 - dy * steep), 2, dx % 2 + 1, Palette.Sand, 4);
            layer.Add(Palette.Sand, plume, 4);
        }
        else
            for (int i = 0; i < 20; i++)
            {
                double way = (i + .7 * Noise.Unit(i, frame / 4)) / 20, height = (away ? 17 : 12) * 4 * way * (1 - way) * (.2 + Noise.Unit(i, 7));
                layer.Box((int)(2 + 27 * way), (int)((away ? 22 : 16 + 7 * way) - height), i % 3 == 0 ? 2 : 1, i % 3 == 1 ? 1 : 2, Palette.Sand, i % 2 + 3);
            }
        return new Pixmap(33, 28).Draw(layer.Outline(Palette.Sand, 1).ToPixmap(), 0, 0, mirror: left);
    }
}
