using System.Buffers;
using Silk.NET.OpenGL;

namespace Larkmoor.Host.Sdl;

sealed unsafe class GlTexture : ITexture
{
    readonly GL gl;
    readonly GlDevice device;
    readonly uint depth;
    bool isAllocated;

    /// <summary>
    /// The whole picture as the card has it, for whoever reads pixels: a real card needs a long time to answer. What others draw into
    /// has none, and the memory is free for better use at any time.
    /// </summary>
    readonly WeakReference<int[]?> copy = new(null);

    /// <summary>Of a picture that gets a copy before somebody asks for it, in pixels.</summary>
    const int LargestCopy = 1 << 20;

    public readonly uint Id;

    /// <summary>To draw into it: with depth and stencil, and with colours alone, which is twice as fast where the processor draws.</summary>
    public readonly uint Framebuffer, FlatFramebuffer;

    public GlTexture(GL gl, GlDevice device, int width, int height, bool isTarget, TargetFormat format = TargetFormat.Argb32)
    {
        (this.gl, this.device) = (gl, device);
        (Width, Height) = (width, height);
        Id = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Id);
        if (isTarget)
            AllocateUnwritten(format);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, 0);
        IsSmooth = false;
        IsRepeated = false;
        if (!isTarget)
            return;

        FlatFramebuffer = CreateFramebuffer();
        Framebuffer = CreateFramebuffer();
        depth = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, depth);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment, RenderbufferTarget.Renderbuffer, depth);
    }

    uint CreateFramebuffer()
    {
        var framebuffer = gl.GenFramebuffer();
        device.Bind(framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Id, 0);
        return framebuffer;
    }

    /// <summary>Before its first use. Most pictures are written as a whole before, and have their memory from then on.</summary>
    public void Allocate()
    {
        if (isAllocated)
            return;
        AllocateUnwritten();
        var most = GetStrip(Height, Width);
        fixed (int* transparent = new int[most * Width])
        {
            for (var row = 0; row < Height; row += most)
                WriteRows(0, row, Width, Math.Min(most, Height - row), transparent);
        }
    }

    /// <summary>It shows whatever was in that memory before.</summary>
    void AllocateUnwritten(TargetFormat format = TargetFormat.Argb32)
    {
        // The order of the colours is left to the card, so that it can take pixels as they are.
        var colors = format switch
        {
            TargetFormat.Argb4444 => InternalFormat.Rgba4,
            TargetFormat.Rgb565 => InternalFormat.Rgb565,
            _ => InternalFormat.Rgba,
        };
        isAllocated = true;
        gl.BindTexture(TextureTarget.Texture2D, Id);
        gl.TexImage2D(TextureTarget.Texture2D, 0, colors, (uint)Width, (uint)Height, 0, PixelFormat.Bgra, PixelType.UnsignedInt8888Rev, null);
    }

    public int Width { get; }
    public int Height { get; }
    public bool IsTarget => Framebuffer != 0;

    public bool IsSmooth
    {
        get;
        set
        {
            field = value;
            var filter = (int)(value ? GLEnum.Linear : GLEnum.Nearest);
            SetParameters(TextureParameterName.TextureMinFilter, TextureParameterName.TextureMagFilter, filter);
        }
    }

    public bool IsRepeated
    {
        get;
        set
        {
            field = value;
            var wrap = (int)(value ? GLEnum.Repeat : GLEnum.ClampToEdge);
            SetParameters(TextureParameterName.TextureWrapS, TextureParameterName.TextureWrapT, wrap);
        }
    }

    void SetParameters(TextureParameterName first, TextureParameterName second, int value)
    {
        device.BeforeChange(this);
        gl.BindTexture(TextureTarget.Texture2D, Id);
        gl.TexParameter(TextureTarget.Texture2D, first, value);
        gl.TexParameter(TextureTarget.Texture2D, second, value);
    }

    public void Write(int x, int y, int width, int height, ReadOnlySpan<int> argb)
    {
        device.BeforeChange(this);
        if (!isAllocated && width == Width && height == Height)
            AllocateUnwritten();
        else
            Allocate();
        gl.BindTexture(TextureTarget.Texture2D, Id);
        KeepCopy(x, y, width, height, argb);

        var most = GetStrip(height, width);
        var rows = ArrayPool<int>.Shared.Rent(most * width);
        for (var (row, count) = (0, 0); row < height; row += count)
        {
            count = Math.Min(most, height - row);
            TurnRows(argb.Slice(row * width, count * width), rows, width);
            fixed (int* pixels = rows)
                WriteRows(x, Height - y - row - count, width, count, pixels);
        }
        ArrayPool<int>.Shared.Return(rows);
    }

    /// <summary>Rows that are written at once: a copy of a large picture would take longer than all the rest.</summary>
    static int GetStrip(int height, int width) => Math.Min(height, Math.Max(1, (1 << 16) / width));

    /// <param name="y">Counted from below, as OpenGL does.</param>
    void WriteRows(int x, int y, int width, int height, int* pixels) =>
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, PixelFormat.Bgra, PixelType.UnsignedInt8888Rev, pixels);

    void KeepCopy(int x, int y, int width, int height, ReadOnlySpan<int> argb)
    {
        if (!copy.TryGetTarget(out var all))
        {
            if (IsTarget || device.IsProcessor || width != Width || height != Height || argb.Length > LargestCopy)
                return;
            copy.SetTarget(all = GC.AllocateUninitializedArray<int>(width * height));
        }
        for (var row = 0; row < height; row++)
            argb.Slice(row * width, width).CopyTo(all.AsSpan((Height - 1 - y - row) * Width + x));
    }

    public void Read(int x, int y, int width, int height, Span<int> argb)
    {
        if (IsTarget)
        {
            device.Read(this, x, y, width, height, argb);
            return;
        }
        if (!copy.TryGetTarget(out var all))
        {
            Allocate();
            all = new int[Width * Height];
            device.Read(this, 0, 0, Width, Height, all);
            TurnRows(all, Width, Height);
            copy.SetTarget(all);
        }
        for (var row = 0; row < height; row++)
            all.AsSpan((Height - 1 - y - row) * Width + x, width).CopyTo(argb[(row * width)..]);
    }

    /// <summary>OpenGL counts rows from below.</summary>
    static void TurnRows(ReadOnlySpan<int> from, Span<int> to, int width)
    {
        for (var (top, bottom) = (0, from.Length - width); bottom >= 0; top += width, bottom -= width)
            from.Slice(top, width).CopyTo(to[bottom..]);
    }

    public static void TurnRows(Span<int> pixels, int width, int height)
    {
        Span<int> row = new int[width];
        for (int top = 0, bottom = height - 1; top < bottom; top++, bottom--)
        {
            var upper = pixels.Slice(top * width, width);
            var lower = pixels.Slice(bottom * width, width);
            upper.CopyTo(row);
            lower.CopyTo(upper);
            row.CopyTo(lower);
        }
    }

    public void Dispose()
    {
        device.BeforeChange(this);
        gl.DeleteTexture(Id);
        if (!IsTarget)
            return;
        // The next one may get the same number.
        device.Bind(0);
        gl.DeleteFramebuffer(Framebuffer);
        gl.DeleteFramebuffer(FlatFramebuffer);
        gl.DeleteRenderbuffer(depth);
    }
}
