/*
 * Writes ShaderLab source for one variant from the bits of its name id. GetCode picks the clear,
 * clip or draw template, in that order when several bits are set, and GetDrawCode fills the last
 * with the help of GetBlendCode and GetBinding. Clip and draw variants meet in the stencil buffer:
 * clips write 1 or 0 there, and clipped drawing passes only where it isn't 0.
 */
using System.Text;

namespace vanto.nexa.graphics;

// Each variant as text for engines that take shaders in this form. Our own card takes the state of ShaderBuilder.State.cs.
partial class ShaderBuilder
{
    /// <summary>
    /// ZTest Always lets the clear reach pixels whatever depth they hold. A buffer whose bit isn't
    /// set keeps its content.
    /// </summary>
    const string clearTemplate = """

        Shader '<name>' {
        SubShader {
        Tags {'Queue'='Geometry' 'IgnoreProjector'='True' 'RenderType'='Opaque'}
        Pass {
        Lighting Off <depth> Cull Off ZTest Always
        <colorMask>
        <bind>
        <stencil>
        }
        }
        }
        """;

    /// <summary>
    /// Blend Zero One leaves the colours on the target as they are, so only the stencil changes.
    /// The alpha test drops pixels with an opacity below 0.01: a picture clips by its visible
    /// outline, not by its rectangle.
    /// </summary>
    const string clipTemplate = """

        Shader '<name>' {
        Properties {
        _MainTex ('Base (RGB)', 2D)  = 'white' {}
        }
        SubShader {
        Tags {'Queue'='Transparent' 'IgnoreProjector'='True' 'RenderType'='Transparent'}
        Pass {
        Lighting Off ZWrite Off Cull Off
        Blend Zero One
        AlphaTest GEqual 0.01
        Stencil { Ref <stencil> Comp always Pass replace }
        <tex>
        }
        }
        }
        """;

    const string drawTemplate = """

        Shader '<name>' {
        Properties {
        _MainTex ('Base (RGB)', 2D)  = 'white' {}
        <prop_color>
        <prop_blend>
        }
        SubShader {
        Tags {'Queue'='<tag_queue>' 'IgnoreProjector'='True' 'RenderType'='<tag_render>'}
        Pass {
        Lighting Off <depth> Cull Off
        <alpha>
        <blend>
        <clip>
        <bind>
        <tex>
        }
        }
        }
        """;

    /// <summary>
    /// The first stage makes the tint times the picture's opacity, the second mixes that with the
    /// picture, the third applies the corner colours. _BlendAlpha 0 keeps the picture, 1 leaves
    /// only the tint.
    /// </summary>
    const string mixedTexture = """
        SetTexture [_MainTex] {
        ConstantColor [_BlendColor]
        combine constant * texture alpha
        }
        SetTexture [_MainTex] {
        ConstantColor (1,1,1,[_BlendAlpha])
        combine previous lerp(constant) texture
        }
        SetTexture [_MainTex] {
        combine previous * primary
        }
        """;

    const string mixProperties = """
        _BlendColor ('BlendColor', Color) = (1,1,1,1)
        _BlendAlpha ('BlendAlpha', Range(0,1)) = 1
        """;

    public string GetCode() => GetCode(GetNameId());

    public static string GetCode(int nameId)
    {
        bool Has(int bit) => (nameId & bit) != 0;

        var text = Has(NAMEBIT_CLEAR) ? clearTemplate
                .Replace("<depth>", Has(NAMEBIT_CLEAR_DEPTH) ? "ZWrite On" : "ZWrite Off")
                .Replace("<colorMask>", Has(NAMEBIT_CLEAR_COLOR) ? "" : "ColorMask 0")
                .Replace("<bind>", GetBinding("vertex", "color"))
                .Replace("<stencil>", Has(NAMEBIT_CLEAR_STENCIL) ? "Stencil { Ref 0 Comp always Pass replace }" : "")
            : Has(NAMEBIT_SETCLIP) ? clipTemplate
                .Replace("<stencil>", Has(NAMEBIT_MASKMODE) ? "0" : "1")
                .Replace("<tex>", Has(NAMEBIT_TEXTURE) ? "SetTexture [_MainTex] { combine texture }" : "")
            : GetDrawCode(nameId);
        // Quotes are turned last because the templates and GetBinding both write them as
        // apostrophes.
        return text.Replace("<name>", GetName(nameId)).Replace('\'', '"').Replace("\n", "\r\n");
    }

    static string GetDrawCode(int nameId)
    {
        bool Has(int bit) => (nameId & bit) != 0;

        var isGUI = Has(NAMEBIT_GUI);
        // The first bit that matches wins. Only the two solid kinds write depth; the others rely
        // on the order of drawing.
        var (queue, render, depth, alpha) =
            isGUI ? ("Geometry", "Opaque", "ZWrite Off", "")
            : Has(NAMEBIT_TRANSPARENT) ? ("Transparent", "Transparent", "ZWrite Off", "")
            : Has(NAMEBIT_ALPHATEST) ? ("AlphaTest", "TransparentCutout", "ZWrite On", "AlphaTest GEqual 0.01")
            : ("Geometry", "Opaque", "ZWrite On", "");
        if (!isGUI)
        {
            queue += Has(NAMEBIT_INDEX2) ? "-1" : "";
            // The two tests split a picture without overlap: opacity 1 passes only the first, 0.5
            // only the second. Either one replaces the cut-out test chosen above.
            alpha = Has(NAMEBIT_OPATRANS1) ? "AlphaTest Greater 0.99" : Has(NAMEBIT_OPATRANS2) ? "AlphaTest LEqual  0.99" : alpha;
        }
        var isMixed = Has(NAMEBIT_TEXTURE) && Has(NAMEBIT_BLEND);
        return drawTemplate
            .Replace("<prop_color>", "")
            .Replace("<prop_blend>", isMixed ? mixProperties : "")
            .Replace("<tag_queue>", queue)
            .Replace("<tag_render>", render)
            .Replace("<depth>", depth)
            .Replace("<alpha>", alpha)
            .Replace("<blend>", GetBlendCode(nameId))
            .Replace("<clip>", Has(NAMEBIT_USECLIP) ? "Stencil { Ref 0 Comp NotEqual }" : "")
            .Replace("<bind>", Has(NAMEBIT_UNTICOLOR) ? "" : GetBinding("vertex", "texcoord", "color"))
            .Replace("<tex>", isMixed ? mixedTexture
                : !Has(NAMEBIT_TEXTURE) ? ""
                : Has(NAMEBIT_UNTICOLOR) ? "SetTexture [_MainTex] { combine texture }"
                : "SetTexture [_MainTex] { combine texture * primary }");
    }

    static string GetBlendCode(int nameId)
    {
        // The cases match a single index bit; none or several give no Blend line at all.
        var index = nameId & (NAMEBIT_INDEX0 | NAMEBIT_INDEX1 | NAMEBIT_INDEX2);
        const string Over = "Blend SrcAlpha OneMinusSrcAlpha, One OneMinusSrcAlpha";
        // The source adds no colour and only darkens: at opacity 0.25, three quarters of what is
        // there remain.
        const string Dim = "Blend Zero OneMinusSrcAlpha, One OneMinusSrcAlpha";
        if ((nameId & NAMEBIT_ADD) != 0)
            return index switch { NAMEBIT_INDEX0 => Over, NAMEBIT_INDEX1 => "Blend SrcAlpha One", NAMEBIT_INDEX2 => Dim, _ => "" };
        if ((nameId & NAMEBIT_SUB) != 0)
        {
            // RevSub takes the source from the target: 0.8 under a source of 0.5 at opacity 0.4
            // becomes 0.8 - 0.2 = 0.6.
            return index switch
            {
                NAMEBIT_INDEX0 => "Blend SrcAlpha One, One OneMinusSrcAlpha BlendOp RevSub",
                NAMEBIT_INDEX1 => "Blend SrcAlpha One BlendOp RevSub",
                NAMEBIT_INDEX2 => Dim,
                _ => "",
            };
        }
        return (nameId & NAMEBIT_OPAQUE) != 0 ? "Blend Off" : Over;
    }

    static string GetBinding(params string[] channels)
    {
        var text = new StringBuilder("BindChannels {\n");
        foreach (var channel in channels)
            text.Append("Bind '").Append(channel).Append("', ").Append(channel).Append('\n');
        return text.Append('}').ToString();
    }
}
