/*
 * Runs the same drawing on two devices so that their pictures can be compared. Calls reach the
 * first device at once, while a matching action for the second joins the queue in later. Present
 * presents and reads the first device, changes to the second context, replays the queue in the
 * order of the calls, reads the second device and hands both pictures to Compare. Mesh and Texture
 * pair the objects of the two devices, and their second halves don't exist until the queue has
 * run.
 */
using System.Numerics;

namespace Larkmoor.Tests.Host;

/// <summary>
/// Two graphics devices that draw the same. The second one belongs to another context: what it has to do waits until the picture is
/// shown.
/// </summary>
/// <param name="useSecond">Changes to the context of the second device, or back.</param>
sealed class TwinGpu(IGpu first, IGpu second, Action<bool> useSecond) : IGpu
{
    sealed class Mesh(TwinGpu gpu) : IMesh
    {
        public readonly IMesh First = gpu.First.CreateMesh();
        /// <summary>
        /// Null until a queued Set has run, because that action creates it.
        /// </summary>
        public IMesh? Second;

        public void Set(ReadOnlySpan<Vector3> positions, ReadOnlySpan<Vector2> texcoords, ReadOnlySpan<Rgba> colors, ReadOnlySpan<int> indices)
        {
            First.Set(positions, texcoords, colors, indices);
            // A lambda can't capture spans, and the caller may reuse their memory before Present,
            // so the queue keeps copies.
            var (p, t, c, i) = (positions.ToArray(), texcoords.ToArray(), colors.ToArray(), indices.ToArray());
            gpu.later.Add(() => (Second ??= gpu.Second.CreateMesh()).Set(p, t, c, i));
        }

        public void Dispose()
        {
            First.Dispose();
            // Waits behind the queued draws that still need the mesh. One that was never set has
            // no second half to dispose.
            gpu.later.Add(() => Second?.Dispose());
        }
    }

    sealed class Texture : ITexture
    {
        readonly TwinGpu gpu;
        public readonly ITexture First;
        public ITexture Second = null!;

        public Texture(TwinGpu gpu, int width, int height, bool isTarget)
        {
            this.gpu = gpu;
            First = isTarget ? gpu.First.CreateTarget(width, height) : gpu.First.CreateTexture(width, height);
            // Queued before anything else about this texture, so the later actions find Second in
            // place.
            gpu.later.Add(() => Second = isTarget ? gpu.Second.CreateTarget(width, height) : gpu.Second.CreateTexture(width, height));
        }

        public int Width => First.Width;
        public int Height => First.Height;
        public bool IsTarget => First.IsTarget;

        public bool IsSmooth
        {
            get => First.IsSmooth;
            set
            {
                First.IsSmooth = value;
                gpu.later.Add(() => Second.IsSmooth = value);
            }
        }

        public bool IsRepeated
        {
            get => First.IsRepeated;
            set
            {
                First.IsRepeated = value;
                gpu.later.Add(() => Second.IsRepeated = value);
            }
        }

        public void Write(int x, int y, int width, int height, ReadOnlySpan<int> argb)
        {
            First.Write(x, y, width, height, argb);
            var pixels = argb.ToArray();
            gpu.later.Add(() => Second.Write(x, y, width, height, pixels));
        }

        public void Read(int x, int y, int width, int height, Span<int> argb) => First.Read(x, y, width, height, argb);

        public void Dispose()
        {
            First.Dispose();
            gpu.later.Add(() => Second.Dispose());
        }
    }

    readonly List<Action> later = [];

    IGpu First => first;
    IGpu Second => second;

    /// <summary>Gets the pictures of both, before the first one is shown.</summary>
    public Action<int[], int[]>? Compare { get; set; }

    public bool IsProcessor { get; set; } = true;
    public int MaxTextureSize => first.MaxTextureSize;
    /// <summary>
    /// The batch gets this twin and not the first device, so what it draws is queued for the second
    /// one too.
    /// </summary>
    public ShapeBatch Shapes => field ??= new ShapeBatch(this);

    public ITexture? Target
    {
        get;
        set
        {
            // Shapes collected so far belong to the old target and have to be drawn before it
            // changes.
            Shapes.Flush();
            field = value;
            first.Target = (value as Texture)?.First;
            // Second is looked up when the action runs. Here it may still be null.
            later.Add(() => second.Target = (value as Texture)?.Second);
        }
    }

    public ITexture CreateTexture(int width, int height) => new Texture(this, width, height, false);
    public ITexture CreateTarget(int width, int height, TargetFormat format) => new Texture(this, width, height, true);
    public IMesh CreateMesh() => new Mesh(this);

    public void Draw(IMesh mesh, int firstIndex, int count, in Brush brush, in Matrix4x4 placement)
    {
        Shapes.Flush();
        // A lambda can't capture in parameters, hence the copies.
        var (m, texture, b, p) = ((Mesh)mesh, brush.Texture as Texture, brush, placement);
        first.Draw(m.First, firstIndex, count, new Brush(b.State, texture?.First, b.Mix, b.Clip), p);
        later.Add(() => second.Draw(m.Second!, firstIndex, count, new Brush(b.State, texture?.Second, b.Mix, b.Clip), p));
    }

    public void Clear(Rgba? color, bool depth, bool stencil)
    {
        Shapes.Flush();
        first.Clear(color, depth, stencil);
        later.Add(() => second.Clear(color, depth, stencil));
    }

    public bool Present(bool isLost)
    {
        // The setter flushes waiting shapes and queues the same change for the second device, so
        // both leave their target before they are read.
        Target = null;
        var isNew = first.Present(isLost);
        var (width, height) = (Machine.Window.Width, Machine.Window.Height);
        var (one, other) = (new int[width * height], new int[width * height]);
        first.Read(0, 0, width, height, one);
        useSecond(true);
        // Actions must speak to the second device directly: one that added to later would make
        // this loop throw.
        foreach (var action in later)
            action();
        later.Clear();
        second.Read(0, 0, width, height, other);
        useSecond(false);
        Compare?.Invoke(one, other);
        return isNew;
    }

    /// <summary>
    /// Asks the first device alone, as the second one lags behind until Present.
    /// </summary>
    public void Read(int x, int y, int width, int height, Span<int> argb)
    {
        Shapes.Flush();
        first.Read(x, y, width, height, argb);
    }

    public void Dispose() { }
}
