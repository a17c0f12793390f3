/*
 * Turns a set of name bits into a Shader with its queue and one or two draw states. ToShader deals
 * with clip shapes first and returns early; other ids get a queue, a state from the local function
 * State and, with USECLIP, the same state again with a stencil test. ToBlend picks the blending of
 * these states. Each call builds a new Shader and neither asks nor fills ShaderManager.
 */
namespace vanto.nexa.graphics;

// What the bits mean to the graphics card.
partial class ShaderBuilder
{
    const int SolidQueue = 2000;
    const int CutOutQueue = 2450;
    const int TranslucentQueue = 3000;

    public Shader ToShader() => ToShader(GetNameId());

    public static Shader ToShader(int id)
    {
        bool Has(int bit) => (id & bit) != 0;

        var name = GetName(id);
        Log.Info("ｼｪｰﾀﾞｰのﾗﾝﾀｲﾑ生成:" + name, null);
        if (Has(NAMEBIT_SETCLIP))
        {
            return new Shader(name, TranslucentQueue, new DrawState
            {
                Shade = Has(NAMEBIT_TEXTURE) ? Shade.Texture : Shade.Color,
                Cut = Cut.Invisible,
                Stencil = Has(NAMEBIT_MASKMODE) ? Stencil.Reset : Stencil.Set,
                WritesColor = false,
            }, null);
        }

        var isGUI = Has(NAMEBIT_GUI);
        var queue = isGUI ? SolidQueue
            : Has(NAMEBIT_TRANSPARENT) ? TranslucentQueue
            : Has(NAMEBIT_ALPHATEST) ? CutOutQueue
            : SolidQueue;

        // For 528, which is TEXTURE and TRANSPARENT, the queue is 3000, the shade Tinted and the
        // blend Over, and depth is tested but not written.
        DrawState State(Stencil stencil) => new()
        {
            Shade = !Has(NAMEBIT_TEXTURE) ? Shade.Color
                : Has(NAMEBIT_BLEND) ? Shade.Mixed
                : Has(NAMEBIT_UNTICOLOR) ? Shade.Texture
                : Shade.Tinted,
            Blend = ToBlend(id),
            Cut = isGUI ? Cut.None
                : Has(NAMEBIT_OPATRANS1) ? Cut.Soft
                : Has(NAMEBIT_OPATRANS2) ? Cut.Solid
                : queue == CutOutQueue ? Cut.Invisible
                : Cut.None,
            TestsDepth = !isGUI,
            WritesDepth = !isGUI && !Has(NAMEBIT_TRANSPARENT),
            Stencil = stencil,
        };

        return new Shader(name, queue, State(Stencil.Off), Has(NAMEBIT_USECLIP) ? State(Stencil.Test) : null);
    }

    /// <summary>
    /// ADD wins over SUB, and both win over OPAQUE. SUB gives Subtract for INDEX0 and INDEX1 alike.
    /// </summary>
    static Blend ToBlend(int id)
    {
        if ((id & NAMEBIT_ADD) != 0)
            return (id & NAMEBIT_INDEX0) != 0 ? Blend.Over : (id & NAMEBIT_INDEX1) != 0 ? Blend.Add : Blend.Dim;
        if ((id & NAMEBIT_SUB) != 0)
            return (id & NAMEBIT_INDEX2) != 0 ? Blend.Dim : Blend.Subtract;
        return (id & NAMEBIT_OPAQUE) != 0 ? Blend.Off : Blend.Over;
    }
}
