/*
 * Keeps meshes in ordinary memory and wraps the card's textures, so that a Canvas can compare
 * triangles before the card gets them. Whatever changes a texture calls BeginChange first, which
 * draws what still waits for the old contents and then takes a new Stamp from the gpu's counter.
 * Canvas.Add mixes that stamp into each triangle's hash, so squares that show the texture count as
 * changed.
 */
using System.Numerics;

namespace Larkmoor.Host;

partial class SparingGpu
{
    /// <summary>Its triangles, kept where they can be looked at.</summary>
    sealed class Mesh : IMesh
    {
        public Vector3[] Positions = [];
        public Vector2[] Texcoords = [];
        public Rgba[] Colors = [];
        public int[] Indices = [];
        public int Vertices;
        public bool HasColors;

        public void Set(ReadOnlySpan<Vector3> positions, ReadOnlySpan<Vector2> texcoords, ReadOnlySpan<Rgba> colors, ReadOnlySpan<int> indices)
        {
            (Vertices, HasColors) = (positions.Length, !colors.IsEmpty);
            Keep(ref Positions, positions);
            Keep(ref Texcoords, texcoords);
            Keep(ref Colors, colors);
            Keep(ref Indices, indices);
        }

        /// <summary>
        /// Arrays only grow, by a quarter more than needed: 100 entries make room for 125, so 110
        /// fit later. Entries past the new data are stale, hence Vertices and HasColors.
        /// </summary>
        static void Keep<T>(ref T[] all, ReadOnlySpan<T> data)
        {
            if (all.Length < data.Length)
                all = new T[data.Length + data.Length / 4];
            data.CopyTo(all);
        }

        public void Dispose() { }
    }

    sealed class Texture : ITexture
    {
        readonly SparingGpu gpu;
        public readonly ITexture Card;

        /// <summary>Of a target: what is drawn into it.</summary>
        public readonly Canvas? Canvas;

        /// <summary>Another one after each change, except for what is drawn into it.</summary>
        public ulong Stamp { get; private set; }

        public Texture(SparingGpu gpu, ITexture card)
        {
            (this.gpu, Card, Stamp) = (gpu, card, ++gpu.lastStamp);
            // Targets can share one list, as setting SparingGpu.Target finishes the old canvas,
            // which empties it.
            if (card.IsTarget)
                Canvas = new Canvas(gpu, this, gpu.gathered);
        }

        public int Width => Card.Width;
        public int Height => Card.Height;
        public bool IsTarget => Card.IsTarget;

        public bool IsSmooth
        {
            get => Card.IsSmooth;
            set
            {
                if (value == Card.IsSmooth)
                    return;
                BeginChange();
                Card.IsSmooth = value;
            }
        }

        public bool IsRepeated
        {
            get => Card.IsRepeated;
            set
            {
                if (value == Card.IsRepeated)
                    return;
                BeginChange();
                Card.IsRepeated = value;
            }
        }

        public void Write(int x, int y, int width, int height, ReadOnlySpan<int> argb)
        {
            BeginChange();
            // These pixels bypass the canvas, so its squares no longer tell what the picture
            // holds.
            Canvas?.Squares.Forget();
            Card.Write(x, y, width, height, argb);
        }

        void BeginChange()
        {
            gpu.BeforeChange(this);
            Canvas?.Finish();
            Stamp = ++gpu.lastStamp;
        }

        public void Read(int x, int y, int width, int height, Span<int> argb)
        {
            // Gathered shapes may belong to this picture, so they must reach its canvas before
            // that is drawn.
            gpu.Shapes.Flush();
            Canvas?.DrawNow();
            Card.Read(x, y, width, height, argb);
        }

        public void Dispose()
        {
            BeginChange();
            // Without a canvas this is never true, as gpu.canvas is not null.
            if (gpu.canvas == Canvas)
                gpu.canvas = gpu.screen;
            Card.Dispose();
        }
    }
}
