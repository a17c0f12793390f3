/*
 * Types names into a MainPanel and checks what its confirm button hands back and which message
 * appears.
 */
using Larkmoor.Tests.Framework.App;
using vanto.panel;

namespace Larkmoor.Tests.Framework.Platform;

public class NamePanelTest
{
    /// <summary>A panel whose player has already typed.</summary>
    class Typed(string shown, int maxLength) : MainPanel("名前", shown, maxLength, 2, null)
    {
        /// <summary>
        /// The result stays null unless the press calls back, which is how a refusal shows.
        /// </summary>
        public string? Confirm(Canvas canvas, string text)
        {
            string? result = null;
            Show(canvas, name => result = name);
            text_.text_ = text;
            ComponentAction(btn1_, BUTTON_PRESSED, 0);
            return result;
        }
    }

    /// <summary>
    /// Full-width characters count double against the limit of 12, so six fit and seven (14) do
    /// not. An accepted name that differs from the one shown gains a trailing \b. The last case is
    /// both too long and has forbidden characters, and only the latter are reported.
    /// </summary>
    [Theory]
    [InlineData("そよかぜ", "そよかぜ", "")]
    [InlineData("ひばりの丘", "ひばりの丘\b", "")]
    [InlineData("六文字の名前", "六文字の名前\b", "")]
    [InlineData("七文字の名前だ", null, "全角6文字以内にして下さい")]
    [InlineData("Twelve chars", "Twelve chars\b", "")]
    [InlineData("  ", null, "名前を入力して下さい")]
    [InlineData("a/b", null, "システムの都合上 / | < > は使えません")]
    [InlineData("ひどく長い名前';", null, "システムの都合上 '; は使えません")]
    public void Names_that_would_break_a_save_are_refused_with_a_reason(string typed, string? name, string message)
    {
        using var stage = new LoopStage();
        stage.Frame();
        Assert.Equal(name, new Typed("そよかぜ", 12).Confirm(Canvas.GetInstance(), typed));
        Assert.Equal(message, string.Concat(stage.System.Messages.Select(m => m.Text)));
    }
}
