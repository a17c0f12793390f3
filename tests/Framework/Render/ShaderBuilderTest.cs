/*
 * Checks how ShaderBuilder turns a set of bits into a shader's name and into its text. The bits
 * are separate flags, so adding them in the first test and joining them with | in the second comes
 * to the same.
 */
using vanto.nexa.graphics;

namespace Larkmoor.Tests.Framework.Render;

public class ShaderBuilderTest
{
    [Theory]
    [InlineData(1 + 16 + 256, "Vanto/GUI/Texture-Opaque")]
    [InlineData(16 + 64 + 512 + 8192, "Vanto/Texture-Add0-Trans")]
    [InlineData(16 + 64 + 262144 + 524288, "Vanto/Clear/DepthStencil")]
    [InlineData(4, "Vanto/ClippedShape")]
    [InlineData(1 + 2 + 8, "Vanto/GUI/Mask/Shape")]
    public void Bits_give_the_name(int bits, string name) => Assert.Equal(name, ShaderBuilder.GetName(bits));

    [Theory]
    [InlineData(ShaderBuilder.NAMEBIT_CLEAR_DEPTH, "ZWrite On", "ColorMask 0")]
    [InlineData(ShaderBuilder.NAMEBIT_SETCLIP | ShaderBuilder.NAMEBIT_TEXTURE, "Ref 1 Comp always", "combine texture }")]
    [InlineData(ShaderBuilder.NAMEBIT_TEXTURE | ShaderBuilder.NAMEBIT_BLEND | ShaderBuilder.NAMEBIT_TRANSPARENT, "ZWrite Off", "lerp(constant)")]
    [InlineData(ShaderBuilder.NAMEBIT_SUB | ShaderBuilder.NAMEBIT_INDEX2 | ShaderBuilder.NAMEBIT_TRANSPARENT, "\"Transparent-1\"", "Blend Zero OneMinusSrcAlpha,")]
    public void The_text_has_no_gap_left(int bits, string part, string otherPart)
    {
        var code = ShaderBuilder.GetCode(bits);
        Assert.Contains(part, code);
        Assert.Contains(otherPart, code);
        // An apostrophe or a word in angle brackets would be a piece of a template that was not
        // replaced. Equal numbers of braces show that no block was left open, though not that the
        // blocks are nested rightly.
        Assert.DoesNotContain("'", code);
        Assert.DoesNotMatch("<[a-zA-Z_]+>", code);
        Assert.Equal(code.Count(c => c == '{'), code.Count(c => c == '}'));
    }
}
