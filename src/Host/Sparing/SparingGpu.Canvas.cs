using System.Numerics;

namespace Larkmoor.Host;

partial class SparingGpu
{
    /// <summary>All that one picture is drawn with, from when it is begun until it is needed.</summary>
    /// <param name="target">Null: the window.</param>
    /// <param name="gathered">Empty, and used by no other picture until this one is drawn.</param>
    sealed class Canvas(SparingGpu gpu, Texture? target, Triangles gathered)
    {
        /// <summary>Pictures that are shown larger than they are have smaller squares.</summary>
        const int ScreenSquare = 32, PictureSquare = 8;

        /// <summary>In more pieces than this, finding them costs more than they spare.</summary>
        const int MostPieces = 16;

        /// <summary>The same for areas that are cleared.</summary>
        const int MostCleared = 3;

        /// <summary>Smaller opaque areas hide too little to ask for them.</summary>
        const int LeastCover = 100;

        /// <summary>Triangles with their brush; without one, it clears.</summary>
        readonly record struct Command(Brush Brush, int First, int Count, Area Area, Rgba? Color = null, bool Depth = false, bool Stencil = false)
        {
            public bool IsClear => Brush.State == null;

            /// <summary>It leaves nothing behind but colours, so whatever is drawn over it later hides it.</summary>
            public bool CanBeHidden => IsClear || !Brush.State.WritesDepth && !Brush.State.WritesStencil;
        }

        public struct Corner
        {
            /// <summary>What it was last needed for. Anything older is worth nothing.</summary>
            public int Adding;
            public Vector3 Place;

            /// <summary>Its number among those gathered, or -1.</summary>
            public int Copy;
            public ulong Hash;
        }

        static readonly DrawState clearing = new();

        readonly List<Command> commands = [];

        /// <summary>Large opaque areas, each with the number of its command.</summary>
        readonly List<(int Command, Area Area)> covers = [];
        readonly List<Area> pieces = [], tested = [];

        /// <summary>What each command adds to each piece: triangles are expensive, also those that lie beside it.</summary>
        readonly List<(Area Area, int First, int Count)> parts = [];

        /// <summary>A part of the picture was needed before it was complete.</summary>
        bool isBegun;

        public Squares Squares { get; } = new(target == null ? ScreenSquare : PictureSquare);
        public Texture? Target => target;
        public bool IsEmpty => commands.Count == 0;
        Area Whole => new(0, 0, target?.Width ?? Machine.Window.Width, target?.Height ?? Machine.Window.Height);

        public bool Uses(Texture texture)
        {
            foreach (var command in commands)
                if (command.Brush.Texture == texture.Card)
                    return true;
            return false;
        }

        Area Begin()
        {
            var whole = Whole;
            Squares.Resize(whole.Width, whole.Height);
            return whole;
        }

        public void AddClear(Rgba? color, bool depth, bool stencil)
        {
            var whole = Begin();
            if (color is { } c)
            {
                Squares.Cover(whole);
                Squares.Add(whole, Squares.MixBits(0, c), clearing, default);
                covers.Add((commands.Count, whole));
                commands.Add(new Command(default, 0, 0, whole, color));
            }
            if (!depth && !stencil)
                return;
            Squares.Clear(depth, stencil);
            commands.Add(new Command(default, 0, 0, whole, null, depth, stencil));
        }

        public void Add(Mesh m, int first, int length, in Brush brush, in Matrix4x4 placement)
        {
            var clip = Begin().Cut(brush.Clip);
            if (clip.IsEmpty)
                return;
            if (gpu.corners.Length < m.Vertices)
                gpu.corners = new Corner[2 * m.Vertices];
            gpu.adding++;

            var texture = (Texture?)brush.Texture;
            var seed = Squares.MixBits(Squares.MixBits(Squares.Mix((ulong)brush.State.Number, texture?.Stamp ?? 0), clip), brush.Mix);
            var (begin, all) = (gathered.Count, default(Area));
            for (var i = first; i < first + length; i += 3)
            {
                var triangle = m.Indices.AsSpan(i, 3);
                ref var a = ref Place(m, triangle[0], placement);
                ref var b = ref Place(m, triangle[1], placement);
                ref var c = ref Place(m, triangle[2], placement);
                var area = Triangles.GetArea(a.Place, b.Place, c.Place, clip);
                if (area.IsEmpty)
                    continue;
                all = all.Join(area);
                Copy(m, triangle[0], ref a);
                Copy(m, triangle[1], ref b);
                Copy(m, triangle[2], ref c);
                gathered.Add(a.Copy, b.Copy, c.Copy);
                if (brush.State.IsOpaque && i + 3 < first + length && m.Indices[i + 3] == triangle[0] && m.Indices[i + 4] == triangle[2])
                    Cover(a.Place, b.Place, c.Place, Place(m, m.Indices[i + 5], placement).Place, clip);
                var view = texture?.Canvas is { Squares.IsEmpty: false } picture ? gathered.View(texture, picture.Squares, a.Copy, b.Copy, c.Copy) : default;
                Squares.Add(area, Squares.Mix(Squares.Mix(Squares.Mix(seed, a.Hash), b.Hash), c.Hash), brush.State, view);
            }
            if (gathered.Count > begin)
                AddCommand(new Command(new Brush(brush.State, texture?.Card, brush.Mix, clip), begin, gathered.Count - begin, all));
        }

        ref Corner Place(Mesh m, int number, in Matrix4x4 placement)
        {
            ref var corner = ref gpu.corners[number];
            if (corner.Adding != gpu.adding)
                corner = new Corner { Adding = gpu.adding, Copy = -1, Place = Vector3.Transform(m.Positions[number], placement) };
            return ref corner;
        }

        void Copy(Mesh m, int number, ref Corner corner)
        {
            if (corner.Copy >= 0)
                return;
            var (part, color) = (m.Texcoords[number], m.HasColors ? m.Colors[number] : Rgba.White);
            corner.Copy = gathered.AddVertex(corner.Place, part, color);
            corner.Hash = Squares.MixBits(Squares.MixBits(Squares.MixBits(0, corner.Place), part), color);
        }

        /// <summary>Four corners in turn. When they are a rectangle, whatever lies below its pixels is hidden.</summary>
        void Cover(Vector3 a, Vector3 b, Vector3 c, Vector3 d, in Area clip)
        {
            if (!(a.X == b.X && c.X == d.X && b.Y == c.Y && d.Y == a.Y || a.Y == b.Y && c.Y == d.Y && b.X == c.X && d.X == a.X))
                return;
            // A pixel is drawn when its middle lies inside. The card rounds places to a small part of a pixel.
            const float Middle = 0.5f, Rounding = 0.01f;
            var (least, most) = (Vector3.Min(a, c), Vector3.Max(a, c));
            var (left, bottom) = ((int)MathF.Ceiling(least.X - Middle + Rounding), (int)MathF.Ceiling(least.Y - Middle + Rounding));
            var (right, top) = ((int)MathF.Floor(most.X - Middle - Rounding) + 1, (int)MathF.Floor(most.Y - Middle - Rounding) + 1);
            var area = new Area(left, bottom, right - left, top - bottom).Cut(clip);
            Squares.Cover(area);
            if (area.Width >= LeastCover && area.Height >= LeastCover)
                covers.Add((commands.Count, area));
        }

        void AddCommand(in Command next)
        {
            // One that hides what came before must stay apart from it.
            var isCover = covers.Count > 0 && covers[^1].Command == commands.Count;
            if (!isCover && commands.Count > 0 && commands[^1] is { IsClear: false } last && last.Brush.IsSame(next.Brush))
                commands[^1] = last with { Count = last.Count + next.Count, Area = last.Area.Join(next.Area) };
            else
                commands.Add(next);
        }

        /// <summary>Draws all that was gathered, as somebody needs the picture before it is complete.</summary>
        public void DrawNow()
        {
            if (IsEmpty)
                return;
            pieces.Clear();
            pieces.Add(Whole);
            isBegun = true;
            DrawPieces();
        }

        /// <summary>Draws what has changed.</summary>
        /// <returns>False: nothing has.</returns>
        public bool Finish()
        {
            if (IsEmpty && !isBegun)
                return false;
            pieces.Clear();
            Squares.Finish(pieces);
            if (isBegun)
            {
                pieces.Clear();
                pieces.Add(Whole);
            }
            isBegun = false;
            while (pieces.Count > MostPieces)
                JoinNearest(pieces);
            DrawPieces();
            return pieces.Count > 0;
        }

        /// <summary>Joins the two pieces that waste the least by it, and whatever the new one touches: nothing may be drawn twice.</summary>
        static void JoinNearest(List<Area> pieces)
        {
            var (best, first, second) = (long.MaxValue, 0, 0);
            for (var i = 0; i < pieces.Count; i++)
            {
                for (var k = i + 1; k < pieces.Count; k++)
                {
                    var waste = pieces[i].Join(pieces[k]).Size - pieces[i].Size - pieces[k].Size;
                    if (waste < best)
                        (best, first, second) = (waste, i, k);
                }
            }
            var joined = pieces[first].Join(pieces[second]);
            for (var i = 0; i < pieces.Count; i++)
            {
                if (pieces[i].Cut(joined).IsEmpty)
                    continue;
                joined = joined.Join(pieces[i]);
                pieces.RemoveAt(i);
                i = -1;
            }
            pieces.Add(joined);
        }

        /// <summary>What a command adds to a piece that nothing hides later.</summary>
        Area GetVisible(int command, in Area piece)
        {
            var area = commands[command].Area.Cut(piece);
            if (!commands[command].CanBeHidden)
                return area;
            foreach (var (number, cover) in covers)
            {
                if (number > command)
                    area = area.Without(cover);
            }
            return area;
        }

        /// <summary>Clears depths, or the stencil, where they will be asked for before they are cleared again.</summary>
        void Clear(ICard card, int number, in Area piece)
        {
            var (depth, stencil) = (commands[number].Depth, commands[number].Stencil);
            tested.Clear();
            for (var i = number + 1; i < commands.Count && (depth || stencil); i++)
            {
                var command = commands[i];
                (depth, stencil) = (depth && !command.Depth, stencil && !command.Stencil);
                if (command.IsClear || !(depth && command.Brush.State.TestsDepth || stencil && command.Brush.State.Stencil == Stencil.Test))
                    continue;
                if (GetVisible(i, piece) is { IsEmpty: false } area)
                    tested.Add(area);
                if (tested.Count > MostCleared)
                    JoinNearest(tested);
            }
            if (isBegun && (depth || stencil))
            {
                // Nobody knows yet what follows.
                tested.Clear();
                tested.Add(piece);
            }
            // The two share their memory: both at once are much faster than one.
            (depth, stencil) = (commands[number].Depth, commands[number].Stencil || !IsStencilTested(number));
            foreach (var area in tested)
                card.Clear(null, depth, stencil, GetClip(area));
        }

        bool IsStencilTested(int clear)
        {
            for (var i = clear + 1; i < commands.Count; i++)
            {
                if (commands[i].Stencil)
                    return false;
                if (commands[i].Brush.State?.Stencil == Stencil.Test)
                    return true;
            }
            return isBegun;
        }

        void DrawPieces()
        {
            if (pieces.Count > 0)
            {
                var card = gpu.card;
                card.Target = target?.Card;
                SendTriangles();
                for (var i = 0; i < parts.Count; i++)
                {
                    var (piece, number) = Math.DivRem(i, commands.Count);
                    if (commands[number].Depth || commands[number].Stencil)
                        Clear(card, number, pieces[piece]);
                    else if (!parts[i].Area.IsEmpty)
                        Draw(card, commands[number], parts[i]);
                }
            }
            commands.Clear();
            covers.Clear();
            gathered.Clear();
        }

        void Draw(ICard card, in Command command, in (Area Area, int First, int Count) part)
        {
            var clip = GetClip(part.Area);
            if (command.IsClear)
                card.Clear(command.Color, false, false, clip);
            else if (part.Count > 0)
                card.Draw(gpu.mesh, part.First, part.Count, new Brush(command.Brush.State, command.Brush.Texture, command.Brush.Mix, clip), Matrix4x4.Identity);
        }

        Area GetClip(in Area area) => area == Whole ? Area.Everything : area;

        /// <summary>Only those that will be seen.</summary>
        void SendTriangles()
        {
            var needed = gpu.needed;
            needed.Clear();
            needed.BeginTaking(gathered);
            parts.Clear();
            foreach (var piece in pieces)
            {
                for (var i = 0; i < commands.Count; i++)
                {
                    var (command, area, begin) = (commands[i], GetVisible(i, piece), needed.Count);
                    if (!command.IsClear && !area.IsEmpty)
                        needed.Take(gathered, command.First, command.Count, area);
                    parts.Add((area, begin, needed.Count - begin));
                }
            }
            needed.CopyTo(gpu.mesh);
        }
    }
}
