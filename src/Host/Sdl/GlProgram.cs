using System.Numerics;
using Silk.NET.OpenGL;

namespace Larkmoor.Host.Sdl;

/// <summary>
/// The shader program for one way of drawing. What differs between them are constants: a drawing that has to ask at every
/// pixel takes twice as long where the processor draws.
/// </summary>
sealed unsafe class GlProgram
{
    const string vertexText = """
        uniform vec2 size;
        uniform mat4 placement;
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 texcoord;
        layout(location = 2) in vec4 color;
        out vec2 at;
        out vec4 tint;
        out float depth;

        void main()
        {
            vec4 p = placement * vec4(position, 1.0);
            // Neighbouring shapes lie barely one step of a 24-bit depth buffer apart: nothing may be lost on the way.
            depth = clamp(p.z * (1.0 / FAR), 0.0, 1.0);
            #if CLIP_CONTROL
            gl_Position = vec4(p.xy / size * 2.0 - 1.0, depth, 1.0);
            #else
            gl_Position = vec4(p.xy / size * 2.0 - 1.0, depth * 2.0 - 1.0, 1.0);
            #endif
            at = texcoord;
            tint = color;
        }
        """;

    const string fragmentText = """
        uniform sampler2D picture;
        uniform vec4 mixColor;
        in vec2 at;
        in vec4 tint;
        in float depth;
        out vec4 result;

        vec4 read()
        {
            #if SMOOTH
            vec2 pixels = vec2(textureSize(picture, 0));
            vec2 p = at * pixels;
            vec2 dots = 1.0 / max(fwidth(p), 0.0001);
            vec2 b = floor(p - 0.5);
            return texture(picture, (b + 0.5 + clamp((p - b - 1.0) * dots + 0.5, 0.0, 1.0)) / pixels);
            #else
            return texture(picture, at);
            #endif
        }

        void main()
        {
            #if SHADE == COLOR
            vec4 c = tint;
            #else
            vec4 c = read();
            #if SHADE == MIXED
            c.rgb = mix(c.rgb, mixColor.rgb * c.a, mixColor.a);
            #endif
            #if SHADE != TEXTURE
            c *= tint;
            #endif
            #endif
            #if CUT != NONE
            if (CUT == INVISIBLE && c.a < 0.01 || CUT == SOFT && c.a <= 0.99 || CUT == SOLID && c.a > 0.99)
                discard;
            #endif
            result = c;
            #if !CLIP_CONTROL
            gl_FragDepth = depth;
            #endif
        }
        """;

    readonly GL gl;
    readonly uint program;
    readonly int size, placement, mixColor;

    Vector2 lastSize;
    Matrix4x4 lastPlacement;
    Rgba lastMix;

    public GlProgram(GL gl, bool hasClipControl, Shade shade, Cut cut, bool isSmooth)
    {
        this.gl = gl;
        var head = "#version 330 core\n"
            + "#define CLIP_CONTROL " + (hasClipControl ? "1" : "0") + "\n"
            + "#define FAR " + IGpu.FarDepth.ToString("F1") + "\n"
            + Define(Shade.Color) + Define(Shade.Texture) + Define(Shade.Mixed)
            + Define(Cut.None) + Define(Cut.Invisible) + Define(Cut.Soft) + Define(Cut.Solid)
            + "#define SHADE " + (int)shade + "\n#define CUT " + (int)cut + "\n#define SMOOTH " + (isSmooth ? "1" : "0") + "\n";

        program = gl.CreateProgram();
        gl.AttachShader(program, Compile(ShaderType.VertexShader, head + vertexText));
        gl.AttachShader(program, Compile(ShaderType.FragmentShader, head + fragmentText));
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException("The shader program can't be linked: " + gl.GetProgramInfoLog(program));

        size = gl.GetUniformLocation(program, "size");
        placement = gl.GetUniformLocation(program, "placement");
        mixColor = gl.GetUniformLocation(program, "mixColor");
    }

    static string Define<T>(T value) where T : Enum => "#define " + value.ToString().ToUpperInvariant() + " " + Convert.ToInt32(value) + "\n";

    uint Compile(ShaderType type, string text)
    {
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, text);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException(type + " can't be compiled: " + gl.GetShaderInfoLog(shader));
        return shader;
    }

    public void Use() => gl.UseProgram(program);

    /// <summary>Sets what differs from one drawing to the next. The program must be in use.</summary>
    public void Set(Rgba mix, Vector2 targetSize, in Matrix4x4 meshPlacement)
    {
        if (targetSize != lastSize)
            gl.Uniform2(size, lastSize = targetSize);
        if (meshPlacement != lastPlacement)
        {
            lastPlacement = meshPlacement;
            fixed (float* m = &lastPlacement.M11)
                gl.UniformMatrix4(placement, 1, false, m);
        }
        if (mix != lastMix)
        {
            lastMix = mix;
            gl.Uniform4(mixColor, mix.R, mix.G, mix.B, mix.A);
        }
    }
}
