using System.Numerics;

namespace Larkmoor.Host;

/// <summary>
/// Spares the card behind it: a picture is drawn only where it differs from the one before, and not shown again when nothing does.
/// What it is drawn with is gathered first. A small square that gets the same triangles with the same textures in the same order
/// as before stays as it is. Whoever tests depths or the stencil clears them first: the last picture may have left anything there.
/// </summary>
/// <remarks>Beside this file: Canvas (what one picture is drawn with), Squares (what has changed), and its meshes and textures.</remarks>
public sealed partial class SparingGpu : IGpu
{
    readonly ICard card;
    readonly Canvas screen;

    /// <summary>What is drawn into now. Only this one and the screen ever hold something that waits to be drawn.</summary>
    Canvas canvas;

    /// <summary>Tells apart what was never the same.</summary>
    ulong lastStamp;

    // Large things that a picture needs only for a moment. They serve all pictures, or each change of the window's size would
    // leave as much behind as they hold.

    /// <summary>Triangles that <see cref="canvas"/> gathers, unless it is the screen.</summary>
    readonly Triangles gathered = new();

    /// <summary>Those that are sent to the card now, and where it has them.</summary>
    readonly Triangles needed = new();
    readonly IMesh mesh;

    /// <summary>Those of the mesh that is being added.</summary>
    Canvas.Corner[] corners = [];
    int adding;

    public SparingGpu(ICard card)
    {
        this.card = card;
        mesh = card.CreateMesh();
        canvas = screen = new Canvas(this, null, new Triangles());
        Shapes = new ShapeBatch(this);
    }

    public bool IsProcessor => card.IsProcessor;
    public int MaxTextureSize => card.MaxTextureSize;
    public ShapeBatch Shapes { get; }

    public ITexture? Target
    {
        get => canvas.Target;
        set
        {
            if (value == canvas.Target)
                return;
            Shapes.Flush();
            if (canvas != screen)
                canvas.Finish();
            canvas = value is Texture texture ? texture.Canvas! : screen;
        }
    }

    public ITexture CreateTexture(int width, int height) => new Texture(this, card.CreateTexture(width, height));
    public ITexture CreateTarget(int width, int height, TargetFormat format) => new Texture(this, card.CreateTarget(width, height, format));
    public IMesh CreateMesh() => new Mesh();

    public void Draw(IMesh mesh, int first, int count, in Brush brush, in Matrix4x4 placement)
    {
        BeginDrawing();
        canvas.Add((Mesh)mesh, first, count, brush, placement);
    }

    public void Clear(Rgba? color, bool depth, bool stencil)
    {
        BeginDrawing();
        canvas.AddClear(color, depth, stencil);
    }

    void BeginDrawing()
    {
        Shapes.Flush();
        if (canvas.IsEmpty && canvas.Target is { } picture)
            BeforeChange(picture);
    }

    public bool Present(bool isLost)
    {
        Target = null;
        Shapes.Flush();
        return screen.Finish() | isLost && card.Present(isLost);
    }

    public void Read(int x, int y, int width, int height, Span<int> argb)
    {
        Shapes.Flush();
        canvas.DrawNow();
        card.Target = canvas.Target?.Card;
        card.Read(x, y, width, height, argb);
    }

    /// <summary>What waits to be drawn with this texture must be drawn before it changes.</summary>
    void BeforeChange(Texture texture)
    {
        Shapes.Flush();
        if (screen.Uses(texture))
            screen.DrawNow();
        if (canvas != screen && canvas.Uses(texture))
            canvas.DrawNow();
    }

    public void Dispose() => card.Dispose();
}
