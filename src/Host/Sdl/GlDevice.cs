/*
 * Draws meshes and shapes with OpenGL, into the texture chosen as Target or, when that is null,
 * into a screen texture that Present draws to the window's own framebuffer. Drawing, clearing and
 * reading first flush Shapes, so that waiting shapes land in the right target and in order. The
 * public Draw picks the framebuffer, the private one sets clip, state, texture and program. Fields
 * mirror what the context is set to and save repeated calls, so changes must go through Bind,
 * SetClip, SetState and UseProgram, or reset the field as Clear does.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Larkmoor.Host.Sdl;

/// <summary>The graphics card behind OpenGL. Made for 4.5; 3.3 does, a little slower.</summary>
public sealed class GlDevice : ICard
{
    static readonly DrawState copying = new() { Shade = Shade.Texture };

    /// <summary>
    /// Searched for as parts of the renderer's name, ignoring case; one match is enough to set
    /// IsProcessor.
    /// </summary>
    static readonly string[] softwareRenderers = ["llvmpipe", "softpipe", "swrast", "software", "swiftshader", "basic render", "gdi generic"];

    readonly IWindow window;
    readonly GL gl;
    readonly bool hasClipControl;
    readonly Dictionary<(Shade, Cut, bool IsSmooth), GlProgram> programs = [];
    /// <summary>
    /// Only for reading textures back: Read attaches the wanted texture to it each time.
    /// </summary>
    readonly uint readBuffer;

    /// <summary>
    /// The window's picture. It outlives the frame, so that it can be read, and shown again, until the next one is drawn.
    /// </summary>
    GlTexture screen;

    /// <summary>Shows the whole of it.</summary>
    readonly GlMesh sheet;
    (int, int) sheetSize;

    // What the context is set to. Changes cost more than comparisons.
    GlTexture? target;
    uint framebuffer;
    GlProgram? program;
    /// <summary>
    /// Null means unknown, and makes the next SetState set everything.
    /// </summary>
    DrawState? state;
    Area clip = Area.Everything;

    public GlDevice(IWindow window)
    {
        this.window = window;
        gl = GL.GetApi(window.GetProcAddress);
        // Both the function and version 4.5 are needed: 4.6 and 4.5 pass, 4.1 and 3.3 don't. Each
        // GlProgram gets the answer too, because its shader must write depth for the same range, 0
        // to 1 or -1 to 1.
        hasClipControl = window.GetProcAddress("glClipControl") != 0
            && (gl.GetInteger(GetPName.MajorVersion), gl.GetInteger(GetPName.MinorVersion)) is (> 4, _) or (4, >= 5);
        if (hasClipControl)
            gl.ClipControl(ClipControlOrigin.LowerLeft, ClipControlDepth.ZeroToOne);
        readBuffer = gl.GenFramebuffer();
        var renderer = gl.GetStringS(StringName.Renderer);
        IsProcessor = Array.Exists(softwareRenderers, name => renderer.Contains(name, StringComparison.OrdinalIgnoreCase));
        MaxTextureSize = gl.GetInteger(GetPName.MaxTextureSize);

        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Dither);
        gl.DepthFunc(DepthFunction.Lequal);
        // The colour of meshes without colours of their own: GlMesh switches their colour array
        // off, and the shader then multiplies by this white.
        gl.VertexAttrib4(GlMesh.ColorAttribute, 1f, 1f, 1f, 1f);
        // Must exist before CreateScreen, whose Clear flushes it through Begin.
        Shapes = new ShapeBatch(this);
        sheet = new GlMesh(gl);
        screen = CreateScreen();
    }

    GlTexture CreateScreen()
    {
        // The field is set here and not only by the caller, because Bind and Clear already reach
        // the new screen through it. Target must be null, or they would work on that texture
        // instead.
        screen = new GlTexture(gl, this, window.Width, window.Height, true);
        Bind();
        Clear(new Rgba(0, 0, 0, 1), depth: true, stencil: true);
        return screen;
    }

    public bool IsProcessor { get; }

    public int MaxTextureSize { get; }
    public ShapeBatch Shapes { get; }

    public ITexture? Target
    {
        get => target;
        set
        {
            if (value == target)
                return;
            // The waiting shapes were meant for the old target, so they are drawn before it
            // changes.
            Shapes.Flush();
            target = (GlTexture?)value;
            Bind();
        }
    }

    /// <summary>Draws what waits, and tells what is drawn into now. The window may have changed its size.</summary>
    GlTexture Begin()
    {
        Shapes.Flush();
        // The screen follows the window's size only while it is the target. A new one starts
        // black; the old picture is not carried over.
        if (target == null && (screen.Width, screen.Height) != (window.Width, window.Height))
        {
            screen.Dispose();
            CreateScreen();
        }
        return target ?? screen;
    }

    void Bind() => Bind((target ?? screen).Framebuffer);

    internal void Bind(uint next)
    {
        if (next != framebuffer)
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer = next);
    }

    public bool Present(bool isLost)
    {
        Target = null;
        var picture = Begin();
        var (width, height) = (picture.Width, picture.Height);
        // The corners are in pixels, as the shader divides by the target's size: in a width of
        // 800, x = 0 becomes -1 and x = 800 becomes 1. So the sheet is filled again only when the
        // size changes.
        if (sheetSize != (width, height))
        {
            sheetSize = (width, height);
            sheet.Set([new(0, 0, 0), new(width, 0, 0), new(width, height, 0), new(0, height, 0)], [new(0, 0), new(1, 0), new(1, 1), new(0, 1)], [], [0, 1, 2, 0, 2, 3]);
        }
        // A blit would do, but where the processor draws, it takes three times as long.
        Bind(0);
        // The private Draw, because the public one would bind the screen's framebuffer again in
        // place of the window's.
        Draw(sheet, 0, 6, new Brush(copying, picture, default, Area.Everything), Matrix4x4.Identity, width, height);
        Bind();
        return true;
    }

    public ITexture CreateTexture(int width, int height) => new GlTexture(gl, this, width, height, false);

    public ITexture CreateTarget(int width, int height, TargetFormat format)
    {
        // Clear flushes too, but by then the new texture is the target and would receive shapes
        // meant for the old one.
        Shapes.Flush();
        var texture = new GlTexture(gl, this, width, height, true, format);
        var old = target;
        target = texture;
        Bind();
        Clear(default(Rgba), depth: true, stencil: true);
        target = old;
        Bind();
        return texture;
    }

    public IMesh CreateMesh() => new GlMesh(gl);

    public void Draw(IMesh mesh, int first, int count, in Brush brush, in Matrix4x4 placement)
    {
        var into = Begin();
        Bind(IsProcessor && IsExactWhenFlat(brush) ? into.FlatFramebuffer : into.Framebuffer);
        Draw((GlMesh)mesh, first, count, brush, placement, into.Width, into.Height);
    }

    /// <summary>
    /// Without depths, Mesa takes a fast way that rounds differently in each part of a picture. That shows nowhere in pictures without
    /// soft edges that are shown in a whole multiple of their size, as other targets are.
    /// </summary>
    static bool IsExactWhenFlat(in Brush brush) =>
        brush is { State: { IsFlat: true, Shade: Shade.Texture }, Texture: { IsTarget: true, IsSmooth: false } };

    /// <summary>
    /// Draws into whatever framebuffer is bound, so the caller binds it first. Width and height
    /// must be those of that framebuffer: they make both the viewport and the shader's scale.
    /// </summary>
    void Draw(GlMesh mesh, int first, int count, in Brush brush, in Matrix4x4 placement, int width, int height)
    {
        gl.Viewport(0, 0, (uint)width, (uint)height);
        SetClip(brush.Clip);
        SetState(brush.State);
        if (brush.Texture is GlTexture texture)
        {
            texture.Allocate();
            gl.BindTexture(TextureTarget.Texture2D, texture.Id);
        }
        // The program is put in use before Set, since uniforms go to the current program.
        UseProgram(brush).Set(brush.Mix, new Vector2(width, height), placement);
        mesh.Draw(first, count);
    }

    /// <summary>
    /// Programs are built at the first use of a combination and then kept. A brush without a
    /// texture counts as not smooth.
    /// </summary>
    GlProgram UseProgram(in Brush brush)
    {
        var (shade, cut, isSmooth) = (brush.State.Shade, brush.State.Cut, brush.Texture?.IsSmooth ?? false);
        if (!programs.TryGetValue((shade, cut, isSmooth), out var next))
            programs[(shade, cut, isSmooth)] = next = new GlProgram(gl, hasClipControl, shade, cut, isSmooth);
        if (next != program)
            (program = next).Use();
        return next;
    }

    void SetClip(Area next)
    {
        if (next == clip)
            return;
        clip = next;
        if (next == Area.Everything)
            gl.Disable(EnableCap.ScissorTest);
        else
        {
            gl.Enable(EnableCap.ScissorTest);
            gl.Scissor(next.X, next.Y, (uint)next.Width, (uint)next.Height);
        }
    }

    void SetState(DrawState next)
    {
        if (next == state)
            return;
        state = next;
        gl.ColorMask(next.WritesColor, next.WritesColor, next.WritesColor, next.WritesColor);
        // Depth is written only while it is tested.
        Enable(EnableCap.DepthTest, next.TestsDepth);
        gl.DepthMask(next.WritesDepth);
        SetBlend(next.Blend);

        Enable(EnableCap.StencilTest, next.Stencil != Stencil.Off);
        if (next.Stencil == Stencil.Test)
        {
            // Passes where the stencil is not 0, and leaves it as it is.
            gl.StencilFunc(StencilFunction.Notequal, 0, 255);
            gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Keep);
        }
        else
        {
            // Every pixel passes the stencil test, and where the depth test passes too, Set writes
            // 1 and other values write 0. With Off the test is disabled, so nothing is written.
            gl.StencilFunc(StencilFunction.Always, next.Stencil == Stencil.Set ? 1 : 0, 255);
            gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Replace);
        }
    }

    void SetBlend(Blend blend)
    {
        Enable(EnableCap.Blend, blend != Blend.Off);
        // Only colours are ever subtracted; opacity is always added. Reverse means target minus
        // source: 0.8 in the target and a source of 0.5 with opacity 0.4 give 0.8 - 0.2 = 0.6.
        gl.BlendEquationSeparate(
            blend == Blend.Subtract ? BlendEquationModeEXT.FuncReverseSubtract : BlendEquationModeEXT.FuncAdd, BlendEquationModeEXT.FuncAdd);
        switch (blend)
        {
            case Blend.Over:
                // Opacity has its own factors, so that it isn't multiplied by itself: 0.5 over 0.5
                // gives 0.5 + 0.5 * 0.5 = 0.75.
                gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
                break;
            case Blend.Add:
                gl.BlendFunc(BlendingFactor.SrcAlpha, BlendingFactor.One);
                break;
            case Blend.Subtract:
                gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, BlendingFactor.One, BlendingFactor.Zero, BlendingFactor.One);
                break;
            case Blend.Dim:
                // The source's colour counts for nothing, only its opacity darkens: 0.25 leaves
                // three quarters of the target's colour.
                gl.BlendFuncSeparate(BlendingFactor.Zero, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
                break;
        }
    }

    void Enable(EnableCap cap, bool on)
    {
        if (on)
            gl.Enable(cap);
        else
            gl.Disable(cap);
    }

    public void Clear(Rgba? color, bool depth, bool stencil) => Clear(color, depth, stencil, Area.Everything);

    public void Clear(Rgba? color, bool depth, bool stencil, in Area part)
    {
        Bind(Begin().Framebuffer);
        // OpenGL clears only inside the scissor rectangle, so one left by an earlier drawing would
        // cut the clearing short.
        SetClip(part);
        // Masks would hold back what they are set to.
        state = null;
        ClearBufferMask mask = 0;
        // Null keeps the colours as they are.
        if (color is { } c)
        {
            gl.ColorMask(true, true, true, true);
            gl.ClearColor(c.R, c.G, c.B, c.A);
            mask |= ClearBufferMask.ColorBufferBit;
        }
        if (depth)
        {
            gl.DepthMask(true);
            mask |= ClearBufferMask.DepthBufferBit;
        }
        if (stencil)
            mask |= ClearBufferMask.StencilBufferBit;
        gl.Clear(mask);
    }

    public void Read(int x, int y, int width, int height, Span<int> argb)
    {
        var picture = Begin();
        Bind();
        // Callers count y from the top, OpenGL from the bottom: in a height of 600, 20 rows from y
        // = 10 start at 570.
        ReadRows(x, picture.Height - y - height, width, height, argb);
    }

    internal void Read(GlTexture texture, int x, int y, int width, int height, Span<int> argb)
    {
        Shapes.Flush();
        Bind(readBuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture.Id, 0);
        ReadRows(x, texture.Height - y - height, width, height, argb);
        Bind();
    }

    /// <summary>
    /// The span must hold width times height numbers, as OpenGL gets only a pointer. The format
    /// gives ARGB numbers, but with the bottom row first, hence the turning.
    /// </summary>
    unsafe void ReadRows(int x, int bottom, int width, int height, Span<int> argb)
    {
        fixed (int* pixels = argb)
            gl.ReadPixels(x, bottom, (uint)width, (uint)height, PixelFormat.Bgra, PixelType.UnsignedInt8888Rev, pixels);
        GlTexture.TurnRows(argb, width, height);
    }

    /// <summary>What was drawn with this texture must be drawn before it changes.</summary>
    internal void BeforeChange(GlTexture texture)
    {
        Shapes.Flush();
        if (texture == target)
            Target = null;
    }

    public void Dispose() => gl.Dispose();
}
