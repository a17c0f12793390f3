using System.Numerics;

namespace vanto.nexa.ui;

/// <summary>A copy of what the window shows, to draw something over it more than once.</summary>
sealed class LastPicture : IDisposable
{
    static readonly DrawState plain = new() { Shade = Shade.Texture };

    readonly ITexture texture;

    LastPicture(ITexture texture) => this.texture = texture;

    public static LastPicture Take()
    {
        var (width, height) = (Machine.Window.Width, Machine.Window.Height);
        var pixels = new int[width * height];
        Machine.Gpu.Read(0, 0, width, height, pixels);
        var texture = Machine.Gpu.CreateTexture(width, height);
        texture.Write(0, 0, width, height, pixels);
        return new LastPicture(texture);
    }

    /// <summary>Fills the window, also when its size has changed meanwhile.</summary>
    public void Draw()
    {
        var (width, height) = (Machine.Window.Width, Machine.Window.Height);
        Machine.Gpu.Clear(new Rgba(0, 0, 0, 1), depth: true, stencil: true);
        var shapes = Machine.Gpu.Shapes;
        shapes.Use(new Brush(plain, texture, default, Area.Everything));
        ReadOnlySpan<Vector3> corners = [new(0, height, 0), new(width, height, 0), new(width, 0, 0), new(0, 0, 0)];
        shapes.AddQuad(corners, new Rgba(1, 1, 1, 1), 0, 0, 1, 1);
    }

    public void Dispose() => texture.Dispose();
}
