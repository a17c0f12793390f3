/*
 * Captures the drawing state in Init, packs it into an int in GetNameId and spells that int as a
 * name in GetName. Init has to run before the others are used, since they only read the fields it
 * left. The bits are a common key: ToShader decodes the same ids and OutputShaders names its
 * output by them, so a change to a bit or its text touches all of these. Names are cached by id,
 * shared between builders.
 */
namespace vanto.nexa.graphics;

/// <summary>
/// Tells from the state of a drawing context how the graphics card is to draw: as a set of bits, each with its part of the
/// shader's name.
/// </summary>
public sealed partial class ShaderBuilder
{
    public const int NAMEBIT_GUI = 1;
    public const int NAMEBIT_SETCLIP = 2;
    public const int NAMEBIT_USECLIP = 4;
    public const int NAMEBIT_MASKMODE = 8;
    public const int NAMEBIT_TEXTURE = 16;
    public const int NAMEBIT_BLEND = 32;
    public const int NAMEBIT_ADD = 64;
    public const int NAMEBIT_SUB = 128;
    public const int NAMEBIT_OPAQUE = 256;
    public const int NAMEBIT_TRANSPARENT = 512;
    public const int NAMEBIT_ALPHATEST = 1024;
    public const int NAMEBIT_OPATRANS1 = 2048;
    public const int NAMEBIT_OPATRANS2 = 4096;
    public const int NAMEBIT_INDEX0 = 8192;
    public const int NAMEBIT_INDEX1 = 16384;
    public const int NAMEBIT_INDEX2 = 32768;
    public const int NAMEBIT_UNTICOLOR = 65536;
    public const int NAMEBIT_CLEAR_COLOR = 131072;
    public const int NAMEBIT_CLEAR_DEPTH = 262144;
    public const int NAMEBIT_CLEAR_STENCIL = 524288;
    public const int NAMEBIT_CLEAR = NAMEBIT_CLEAR_COLOR | NAMEBIT_CLEAR_DEPTH | NAMEBIT_CLEAR_STENCIL;

    static readonly Dictionary<int, string> nameCache_ = [];

    bool setClip, useClip, maskMode;
    bool useTexture, useBlendColor;
    int renderOperator, renderSrcAlpha, renderDstAlpha;
    bool isGUI;

    /// <summary>Kind of the picture's pixels, as in <see cref="Image.GetAlphaType()"/>; -1: no picture.</summary>
    int alphaType;
    int opaTransOrder;

    /// <summary>The corners' colours would change nothing, so there are none.</summary>
    public bool untiColor;
    bool clearDepth, clearColor, clearStencil;

    public void Init(Graphics g, Image img, float alpha, bool clipRegion, int opaTransOrder, bool clearDepth, bool clearColor, bool clearStencil) =>
        Init(g, img, null, alpha, clipRegion, opaTransOrder, clearDepth, clearColor, clearStencil);

    /// <param name="colors">Colours of the corners, null: white.</param>
    /// <param name="clipRegion">The shape is a clip.</param>
    /// <param name="opaTransOrder">1: the solid pixels of a picture with soft edges, 2: its others, else all.</param>
    public void Init(Graphics g, Image img, Rgba[] colors, float alpha, bool clipRegion, int opaTransOrder, bool clearDepth, bool clearColor, bool clearStencil)
    {
        useTexture = img != null;
        (renderOperator, renderSrcAlpha, renderDstAlpha) = (g.renderOperator_, g.renderSrcRatio_, g.renderDstRatio_);
        // Adding the full source to nothing of the target is plain replacement. Treating it as
        // OP_REPL lets the picture's own alpha type and untiColor count below, which they do only
        // for that operator.
        if (renderOperator == Graphics.OP_ADD && renderSrcAlpha >= 255 && renderDstAlpha == 0)
            renderOperator = Graphics.OP_REPL;
        isGUI = g.IsRenderGUIMode();

        setClip = clipRegion || g.setFigureClip_;
        // A clip asked for through clipRegion alone is no mask; only the context's own figure clip
        // can be one.
        maskMode = setClip && g.setFigureClip_ && g.isFigureClipMask_;
        useClip = g.clipEnable_;
        useBlendColor = !setClip && g.blendMode_ == Graphics.BLEND_COLOR;
        // A single factor that alters the picture's colour is enough to need the tinted shade, so
        // every condition has to hold before ToShader may use the bare texture.
        untiColor = !setClip && useTexture && alpha >= 0.99f && renderOperator == Graphics.OP_REPL && renderSrcAlpha >= 255
            && g.blendMode_ == Graphics.BLEND_NONE && IsWhite(colors);
        (this.clearDepth, this.clearColor, this.clearStencil) = (clearDepth, clearColor, clearStencil);

        alphaType = img?.GetAlphaType() ?? -1;
        this.opaTransOrder = opaTransOrder;
        // The order number doubles as the alpha type and replaces the picture's own. The tests
        // below can still override it, while GetNameId takes the OPATRANS bit from the order
        // number itself.
        if (opaTransOrder is 1 or 2)
            alphaType = opaTransOrder;
        // An operator other than OP_REPL mixes with what lies behind, so it counts as transparent
        // at any alpha. For OP_REPL the alpha decides: 0.5 gives transparent, 0.995 keeps the type
        // found above, and 0.005 turns an opaque picture into an alpha-tested one.
        if (renderOperator != Graphics.OP_REPL)
            alphaType = Image.ALPHATYPE_TRANSPARENT;
        else if (alpha < 0.01f)
            // Cut out whole: what nobody sees must not hide what lies behind it.
            alphaType = alphaType <= Image.ALPHATYPE_OPAQUE ? Image.ALPHATYPE_ALPHATEST : alphaType;
        else if (alpha <= 0.99f)
            alphaType = Image.ALPHATYPE_TRANSPARENT;
    }

    static bool IsWhite(Rgba[] colors)
    {
        // Null colours count as white. A corner's own alpha is not looked at, and channels above 1
        // pass.
        foreach (var c in colors ?? [])
            if (c.R < 1 || c.G < 1 || c.B < 1)
                return false;
        return true;
    }

    public int GetNameId()
    {
        // Clearing excludes drawing: with any clear flag the rest of the state is ignored. Colour
        // and depth give 131072 + 262144 = 393216, whose name ends in Clear/ColorDepth.
        var clear = (clearDepth ? NAMEBIT_CLEAR_DEPTH : 0) | (clearColor ? NAMEBIT_CLEAR_COLOR : 0) | (clearStencil ? NAMEBIT_CLEAR_STENCIL : 0);
        if (clear != 0)
            return clear;

        var id = (isGUI ? NAMEBIT_GUI : 0) | (useTexture ? NAMEBIT_TEXTURE : 0);
        // Setting a clip writes no colour, so blending, opacity and the use of another clip stay
        // out of the id. A GUI mask with a picture is 1 + 16 + 2 + 8 = 27.
        if (setClip)
            return id | NAMEBIT_SETCLIP | (maskMode ? NAMEBIT_MASKMODE : 0);

        id |= (useClip ? NAMEBIT_USECLIP : 0) | (useBlendColor ? NAMEBIT_BLEND : 0) | (untiColor ? NAMEBIT_UNTICOLOR : 0);
        var isWhole = renderSrcAlpha + renderDstAlpha == 255;
        // The sum is tested first, so an add with ratios 0 and 255 gets INDEX0, not INDEX1. Ratios
        // 255 and 255 make 510 and get INDEX1; 100 and 100 get INDEX2.
        id |= renderOperator switch
        {
            Graphics.OP_ADD => NAMEBIT_ADD | (isWhole ? NAMEBIT_INDEX0 : renderDstAlpha == 255 ? NAMEBIT_INDEX1 : NAMEBIT_INDEX2),
            Graphics.OP_SUB => NAMEBIT_SUB | (isWhole ? NAMEBIT_INDEX0 : renderSrcAlpha >= 1 ? NAMEBIT_INDEX1 : NAMEBIT_INDEX2),
            _ => alphaType == Image.ALPHATYPE_OPAQUE ? NAMEBIT_OPAQUE : 0,
        };
        // ToShader gives GUI shaders the solid queue without cut or depth whatever their opacity,
        // so the bits below would only split one shader into several names.
        if (isGUI)
            return id;
        // A switch expression binds tighter than the | operator, so two separate results are
        // joined to id.
        return id | alphaType switch
        {
            Image.ALPHATYPE_TRANSPARENT => NAMEBIT_TRANSPARENT,
            Image.ALPHATYPE_ALPHATEST => NAMEBIT_ALPHATEST,
            _ => 0,
        } | opaTransOrder switch { 1 => NAMEBIT_OPATRANS1, 2 => NAMEBIT_OPATRANS2, _ => 0 };
    }

    public string GetName() => GetName(GetNameId());

    public static string GetName(int nameBits)
    {
        if (nameCache_.TryGetValue(nameBits, out var name))
            return name;

        string Part(int bit, string text) => (nameBits & bit) != 0 ? text : "";

        name = "Vanto/";
        if ((nameBits & NAMEBIT_CLEAR) != 0)
            name += "Clear/" + Part(NAMEBIT_CLEAR_COLOR, "Color") + Part(NAMEBIT_CLEAR_DEPTH, "Depth") + Part(NAMEBIT_CLEAR_STENCIL, "Stencil");
        else
        {
            // Equals and the output paths go by these texts and their order. The bits 4, 16, 32,
            // 64, 512 and 16384 make 17012, whose name ends in ClippedTextureBlend-Add1-Trans.
            name += Part(NAMEBIT_GUI, "GUI/")
                + Part(NAMEBIT_SETCLIP, (nameBits & NAMEBIT_MASKMODE) != 0 ? "Mask/" : "Clip/")
                + Part(NAMEBIT_UNTICOLOR, "Unc/")
                + Part(NAMEBIT_USECLIP, "Clipped")
                + ((nameBits & NAMEBIT_TEXTURE) != 0 ? "Texture" : "Shape")
                + Part(NAMEBIT_BLEND, "Blend")
                + Part(NAMEBIT_ADD, "-Add") + Part(NAMEBIT_SUB, "-Sub")
                + Part(NAMEBIT_INDEX0, "0") + Part(NAMEBIT_INDEX1, "1") + Part(NAMEBIT_INDEX2, "2")
                + Part(NAMEBIT_OPAQUE, "-Opaque") + Part(NAMEBIT_TRANSPARENT, "-Trans") + Part(NAMEBIT_ALPHATEST, "-Alpha")
                + Part(NAMEBIT_OPATRANS1, "OT1") + Part(NAMEBIT_OPATRANS2, "OT2");
        }
        return nameCache_[nameBits] = name;
    }

    /// <summary>
    /// A shader or a string is compared by name, but another builder only by reference, even when
    /// its state is the same.
    /// </summary>
    public override bool Equals(object obj) => obj switch
    {
        Shader shader => shader.name == GetName(),
        string name => name == GetName(),
        _ => ReferenceEquals(this, obj),
    };

    /// <summary>
    /// Follows the name and so changes when Init changes the state; a builder used as a key must
    /// not be set up again meanwhile.
    /// </summary>
    public override int GetHashCode() => GetName().GetHashCode();
}
