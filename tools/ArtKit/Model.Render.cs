/*
 * Casts rays from a picture's pixels at the model's solids and turns the hits into a sprite.
 * Render makes a Frame for each picture: its constructor sizes the buffers, Trace fills them with
 * the hits nearest the viewer, and Shade, which reads them, must come after. Shade sends hits
 * through Light, which runs the material and then the stencils, and Line adjusts the tone by
 * comparing neighbouring pixels. The solids are never rotated; rays, points and light are turned
 * into the model's axes instead.
 */
namespace Larkmoor.ArtKit;

public sealed partial class Model
{
    /// <summary>
    /// Pixels left, right and below the footprint, the same at any size. Above, the room comes from
    /// the height argument alone, and Trace cuts off what reaches past the picture.
    /// </summary>
    const int Border = 12;

    /// <summary>
    /// Of length 1, so its product with a unit normal is a cosine from -1 to 1, which Light holds
    /// against fixed limits.
    /// </summary>
    static readonly V3 light = new V3(-.34, -.60, .80) * (1 / new V3(-.34, -.60, .80).Length);

    /// <summary>Towards the light, for walls and roofs: narrow shadows under eaves.</summary>
    static readonly V3 flatLight = new(light.X / 1.4142, light.Y / 1.4142, light.Z / 1.1547);

    /// <summary>For the ground and flat tops: short shadows that fall to the right and stay on their tile.</summary>
    static readonly V3 steepLight = new(-.20, -.26, 1);

    /// <summary>All points that one pixel sees lie along this line, so height alone tells what is nearer.</summary>
    static readonly V3 view = new(1, -1, 1);

    /// <summary>
    /// Draws the model; the sprite's point is the left corner of the footprint. <paramref name="turns"/>: the front looks
    /// 0 down-left, 1 down-right, 2 up-right, 3 up-left. <paramref name="cell"/> keeps what stands over one map cell,
    /// <paramref name="keep"/> what it answers true for. <paramref name="size"/> is how much of the model goes into a pixel: a
    /// small picture is drawn anew, with lines as thin as those of a large one.
    /// </summary>
    public Sprite Render(int turns = 0, int height = 64, bool groundShadow = true, (int X, int Y)? cell = null, Func<V3, bool>? keep = null, double size = 1)
    {
        var frame = new Frame(this, turns, height, size);
        frame.Trace();
        var picture = frame.Shade(groundShadow, cell, keep);
        return new Sprite(picture, frame.Left, frame.Base);
    }

    sealed class Frame
    {
        /// <summary>
        /// The pixel where the map's point (0, 0, 0) is drawn, which Render hands on as the
        /// sprite's point.
        /// </summary>
        public readonly int Left, Base;
        readonly Model model;
        readonly int turns, tilesX, tilesY, width, height;
        readonly double size;
        readonly Solid[] solids;
        /// <summary>
        /// This and the next two share the index y * width + x; null means that nothing was hit.
        /// Depth counts from the ground along toViewer, whose Z is 1, so it is also the height of
        /// the hit. Normals are in model axes and need not have length 1.
        /// </summary>
        readonly Solid?[] solid;
        readonly double[] depth;
        readonly V3[] normal;
        readonly V3 toViewer, toLight, toSteepLight;

        public Frame(Model model, int turns, int above, double size)
        {
            (this.model, this.turns, this.size) = (model, turns, size);
            // Signs grow with the pixel size, and Stamp divides their U and V by it again, so
            // their dots stay one to a pixel. Later checks compare solids by reference and must
            // use this array, not the model's list.
            solids = [.. model.solids.Select(s => s.Sign && size != 1 ? s.Grow(size) : s)];
            (tilesX, tilesY) = turns % 2 == 0 ? (model.Width, model.Depth) : (model.Depth, model.Width);
            (Left, Base) = (Border, (int)Math.Ceiling((above + tilesY * 15) / size));
            width = (int)Math.Ceiling((tilesX + tilesY) * 30 / size) + 2 * Border;
            height = Base + (int)Math.Ceiling(tilesX * 15 / size) + Border;
            solid = new Solid?[width * height];
            depth = new double[width * height];
            normal = new V3[width * height];
            // Far below any hit, so that the first one wins even where its depth is negative.
            Array.Fill(depth, -1e9);
            (toViewer, toLight, toSteepLight) = (Turn(view), Turn(flatLight), Turn(steepLight));
        }

        /// <summary>From the map's axes to the model's own.</summary>
        V3 Turn(V3 v) => turns switch { 0 => v, 1 => new(v.Y, -v.X, v.Z), 2 => new(-v.X, -v.Y, v.Z), _ => new(-v.Y, v.X, v.Z) };

        /// <summary>
        /// Unlike Turn, moves points as well, so that the turned footprint begins at (0, 0) again.
        /// With turns 1 and a model 2 by 1 tiles, map point (0, 0) is the model's (0, 30), and
        /// PlaceBack leads from there to (0, 0).
        /// </summary>
        V3 Place(V3 p)
        {
            double w = model.Width * 30, d = model.Depth * 30;
            return turns switch { 0 => p, 1 => new(p.Y, d - p.X, p.Z), 2 => new(w - p.X, d - p.Y, p.Z), _ => new(w - p.Y, p.X, p.Z) };
        }

        V3 TurnBack(V3 v) => turns switch { 0 => v, 1 => new(-v.Y, v.X, v.Z), 2 => new(-v.X, -v.Y, v.Z), _ => new(v.Y, -v.X, v.Z) };

        V3 PlaceBack(V3 p)
        {
            double w = model.Width * 30, d = model.Depth * 30;
            return turns switch { 0 => p, 1 => new(d - p.Y, p.X, p.Z), 2 => new(w - p.X, d - p.Y, p.Z), _ => new(p.Y, w - p.X, p.Z) };
        }

        /// <summary>The ground point under a pixel's centre.</summary>
        V3 Ground(int px, int py)
        {
            // Undoes the projection used in Trace, where the screen's x is X + Y and its y is (X -
            // Y) / 2 - Z. At size 1, the pixel 29 right of Left in row Base has x 29.5 and y .5,
            // which gives (15.25, 14.25, 0).
            double x = (px - Left + .5) * size, y = (py - Base + .5) * size;
            return new V3(x / 2 + y, x / 2 - y, 0);
        }

        public void Trace()
        {
            foreach (var s in solids)
                Trace(s);
        }

        void Trace(Solid s)
        {
            int x0 = width, y0 = height, x1 = -1, y1 = -1;
            for (int corner = 0; corner < 8; corner++)
            {
                // Pixels outside this box are not tried for the solid. It begins 3 below Low.Z
                // because Low can lie above the real underside: Awning sets it to low, while the
                // slab reaches down by its thickness.
                var p = PlaceBack(new V3((corner & 1) == 0 ? s.Low.X : s.High.X, (corner & 2) == 0 ? s.Low.Y : s.High.Y, (corner & 4) == 0 ? s.Low.Z - 3 : s.High.Z));
                double sx = (p.X + p.Y) / size + Left, sy = ((p.X - p.Y) / 2 - p.Z) / size + Base;
                (x0, x1) = (Math.Min(x0, (int)sx - 1), Math.Max(x1, (int)sx + 1));
                (y0, y1) = (Math.Min(y0, (int)sy - 1), Math.Max(y1, (int)sy + 1));
            }
            for (int y = Math.Max(y0, 0); y <= Math.Min(y1, height - 1); y++)
                for (int x = Math.Max(x0, 0); x <= Math.Min(x1, width - 1); x++)
                {
                    int i = y * width + x;
                    var start = Place(Ground(x, y));
                    // The greatest distance is nearest the viewer. Where two faces lie within 1e-6
                    // of each other, the solid added first keeps the pixel. A hit in a Hole is
                    // dropped, so what stands behind shows through.
                    if (s.Cast(start, toViewer, out double to, out V3 n) && to > depth[i] + 1e-6 && (s.Hole == null || !s.Hole(start + toViewer * to, turns)))
                        (solid[i], depth[i], normal[i]) = (s, to, n);
                }
        }

        public Pixmap Shade(bool groundShadow, (int X, int Y)? cell, Func<V3, bool>? keep)
        {
            var picture = new Pixmap(width, height);
            var hits = new Hit[width * height];
            var face = new int[width * height];
            var lit = new bool[width * height];
            var kept = new bool[width * height];
            // Kept takes points in map axes: cells are counted in turned tiles, while keep is
            // asked in model axes. Overhang is clamped to the edge cell, X -3 to cell 0, so each
            // pixel belongs to just one cell and the pieces neither overlap nor leave gaps.
            for (int y = 0, i = 0; y < height; y++)
                for (int x = 0; x < width; x++, i++)
                    kept[i] = solid[i] != null && Kept(Ground(x, y) + view * depth[i]);
            for (int y = 0, i = 0; y < height; y++)
                for (int x = 0; x < width; x++, i++)
                {
                    var ground = Ground(x, y);
                    // Asks for any solid, kept or not: ground hidden by a part that is left out
                    // stays clear and gets no shadow.
                    if (solid[i] == null)
                    {
                        // Beyond the footprint a shadow ends in a clean edge.
                        if (groundShadow && ground.X < tilesX * 30 + 5 && ground.Y < tilesY * 30 + 5 && Kept(ground) && Shadowed(null, Place(ground), toSteepLight))
                            picture.Pixels[i] = Palette.Shadow;
                        continue;
                    }
                    // Lines look at the next pixel and the one below.
                    if (kept[i] || x > 0 && kept[i - 1] || y > 0 && kept[i - width])
                        hits[i] = Light(i, Place(ground) + toViewer * depth[i], out face[i], out lit[i]);
                }
            // Needs a pass of its own, because Line reads the face of the right and lower
            // neighbours, which the pass above reaches later. It looks at solids whether kept or
            // not, so a cut between cells gets no outline.
            for (int y = 0, i = 0; y < height; y++)
                for (int x = 0; x < width; x++, i++)
                    if (kept[i])
                        picture.Pixels[i] = hits[i].Ramp[Line(x, y, hits[i].Tone, face, lit)];
            return picture;

            bool Kept(V3 p) => (keep == null || keep(Place(p)))
                && (cell is not { } c || ((int)Math.Clamp(Math.Floor(p.X / 30), 0, tilesX - 1), (int)Math.Clamp(Math.Floor(p.Y / 30), 0, tilesY - 1)) == c);
        }

        /// <summary>
        /// With own null the point is on the ground, where thin solids and those with a Hole cast
        /// nothing. On a solid, those marked NoShadow are passed over instead, and round ones of
        /// the same group do not shade each other.
        /// </summary>
        bool Shadowed(Solid? own, V3 p, V3 towards)
        {
            foreach (var s in solids)
                if (s != own && !(own == null ? s.Thin || s.Hole != null : s.NoShadow || own.Round && s.Round && s.Group == own.Group) && s.Blocks(p, towards))
                    return true;
            return false;
        }

        Hit Light(int i, V3 p, out int face, out bool lit)
        {
            var s = solid[i]!;
            var n = normal[i];
            if (s.Crown.Share > 0)
            {
                // Bends the normal towards the direction away from the crown's centre, so that
                // several balls are lit like one large shape; a Share of 1 would leave nothing of
                // the ball's own normal.
                var crown = p - s.Crown.Centre;
                var mixed = n.Unit() * (1 - s.Crown.Share) + new V3(crown.X * 2, crown.Y * 2, crown.Z * 1.33).Unit() * s.Crown.Share;
                n = new V3(mixed.X * 1.4142, mixed.Y * 1.4142, mixed.Z * 1.1547);
            }
            double length = n.Length, brightness = V3.Dot(TurnBack(n).Unit(), light);
            // The normal is turned back to map axes, so the light stays put while the model turns.
            // Unturned, a flat top has .757 and gets tone 4, the front .568 and 3, the right side
            // -.322 and 2.
            int tone = brightness < -.5 ? 1 : brightness < .18 ? 2 : brightness < .70 ? 3 : brightness < .965 ? 4 : 5;
            // The limit lies at a slope of 3 in 4: a roof rising 1 in 2 has n.Z at .894 of the
            // length and takes the steep light, one rising 1 in 1 has .707 and does not.
            var towards = n.Z > .8 * length ? toSteepLight : toLight;
            // Faces turned away from the light are dark already.
            bool dark = brightness > 0 && Shadowed(s, p + towards * .3 + n * (.02 / length), towards);
            if (dark)
                tone = Math.Max(1, tone - 1);

            var hit = new Hit { X = p.X, Y = p.Y, Z = p.Z, U = p.X, V = p.Y, Tone = tone };
            double level = Math.Sqrt(n.X * n.X + n.Y * n.Y);
            // Only faces within 1 in 40 of level keep X and Y as U and V; even shallow roofs count
            // as a side. There U runs from left to right as seen from outside, and V is the height
            // above Low.Z.
            if (level > 1e-6 && Math.Abs(n.Z) < level * 40)
            {
                hit.Side = Math.Abs(n.X) > Math.Abs(n.Y) ? n.X > 0 ? Side.Right : Side.Left : n.Y > 0 ? Side.Back : Side.Front;
                hit.U = hit.Side switch { Side.Front => p.X - s.Low.X, Side.Right => p.Y - s.Low.Y, Side.Back => s.High.X - p.X, _ => s.High.Y - p.Y };
                hit.V = p.Z - s.Low.Z;
            }
            s.Material(ref hit);
            // Comes after the material, since stencils paint over it, and only on upright faces.
            // The tone passed is already lowered by shadow, so a dot of tone 4 on the front stays
            // 4 in the light but falls to 2 in shadow, losing one for each flag.
            if (Math.Abs(n.Z) < 1e-9)
                Stamp(s, ref hit, tone <= 2, dark);
            lit = !dark;
            // A number that differs between faces of one solid when their side or their slant in
            // tenths differs; Line finds edges by it.
            face = (int)hit.Side + (s.Round ? 0 : (int)Math.Round(n.Z * 10 / length) * 256);
            return hit;
        }

        void Stamp(Solid s, ref Hit hit, bool shade, bool dark)
        {
            foreach (var (side, u, v, picture) in s.Stencils)
            {
                if (side != hit.Side || (s.Sign ? Pick(picture, hit.U / size - u, hit.V / size - v, 1) : Pick(picture, hit.U - u, hit.V - v, size)) is not { } dot)
                    continue;
                hit.Ramp = dot.Ramp;
                hit.Tone = dot.Tone == 0 ? 0 : Math.Max(1, dot.Tone - (shade ? 1 : 0) - (dark ? 1 : 0));
            }
        }

        /// <summary>The dot of a stencil so far from its lower left corner. Where several fall into a pixel, the rarest: a sign lives by its thin lines.</summary>
        static (Ramp Ramp, int Tone)? Pick(Layer picture, double x, double y, double size)
        {
            if (size == 1)
                return picture[(int)Math.Floor(x), picture.Height - 1 - (int)Math.Floor(y)];
            (Ramp Ramp, int Tone)? best = null;
            int fewest = int.MaxValue;
            // Takes the dots whose centres fall within the pixel, so neighbouring pixels share
            // none: at size 2 and x 5, First gives 4 and 6, hence columns 4 and 5. Rows are
            // flipped because y counts from the bottom.
            for (int row = First(y); row < First(y + size); row++)
                for (int column = First(x); column < First(x + size); column++)
                    if (picture[column, picture.Height - 1 - row] is { } dot && picture.Count(dot) is var count && count < fewest)
                        (best, fewest) = (dot, count);
            return best;

            int First(double middle) => (int)Math.Ceiling(middle - size / 2 - .5);
        }

        /// <summary>Outline, contact lines and light on edges: what makes a rendered model look drawn.</summary>
        int Line(int x, int y, int tone, int[] face, bool[] lit)
        {
            int i = y * width + x;
            var a = solid[i]!;
            if (a.Thin)
                return tone;
            bool lightSide = false, shadeSide = false, contact = false, fold = false, rim = false;
            for (int k = 0; k < 4; k++)
            {
                // The neighbours in turn: right, left, below, above. One beyond the picture counts
                // as empty.
                int nx = x + (k == 0 ? 1 : k == 1 ? -1 : 0), ny = y + (k == 2 ? 1 : k == 3 ? -1 : 0), j = ny * width + nx;
                var b = nx < 0 || ny < 0 || nx >= width || ny >= height ? null : solid[j];
                if (b == null)
                {
                    if (k is 1 or 3)
                        lightSide = true;
                    else
                        shadeSide = true;
                    continue;
                }
                // Positive where the neighbour is nearer the viewer, so contact and fold lines
                // fall on the solid behind. Dividing by size measures the step in pixels, which
                // keeps the limits right for small pictures.
                double step = (depth[j] - depth[i]) / size;
                if (b != a && a.Round && b.Round && a.Group == b.Group)
                    fold |= step > 1.9;
                else if (b != a)
                    contact |= step > 3.2 && !b.Thin;
                else if (!a.Round && face[j] != face[i] && k is 0 or 2 && lit[i])
                    rim = true;
            }
            // The first that applies wins, outline before contact, fold and rim. At a contact tone
            // 3 becomes 1 and tone 2 becomes 0, though round solids stop at 1.
            return shadeSide ? 0 : lightSide ? Math.Min(tone, 1) : contact ? Math.Max(a.Round ? 1 : 0, tone - 2)
                : fold ? Math.Max(1, tone - 1) : rim ? Math.Min(5, tone + 1) : tone;
        }
    }
}
