/*
 * Replays key strokes on a one-line text editor and compares the text that is left. Edit turns
 * strings, key codes and key pairs into strokes. Caret and text stay in the line object, so a
 * second Edit on the same line goes on where the first one stopped.
 */
namespace Larkmoor.Tests.Framework.App;

public class TextLineTest
{
    static string Edit(TextLine line, params object[] strokes)
    {
        foreach (var stroke in strokes)
        {
            line.Edit(stroke switch
            {
                string typed => new Input.Stroke(0, typed, false, false),
                int key => new Input.Stroke(key, "", false, false),
                (int key, "shift") => new Input.Stroke(key, "", true, false),
                (char key, "control") => new Input.Stroke(key, "", false, true),
                _ => throw new ArgumentException(stroke.ToString()),
            });
        }
        return line.Text;
    }

    [Fact]
    public void What_is_typed_takes_the_place_of_the_selection()
    {
        var line = new TextLine("Larkmoor");
        Assert.Equal("Larkhill", Edit(line, (Key.Left, "shift"), (Key.Left, "shift"), (Key.Left, "shift"), (Key.Left, "shift"), "hill"));
        Assert.Equal("Parkhill", Edit(line, Key.Home, Key.Delete, "P"));
        Assert.Equal("Parkhil", Edit(line, Key.End, Key.Backspace));
    }

    /// <summary>
    /// Left steps over b, then one Backspace takes e with its accent and the next takes the whole
    /// joined picture.
    /// </summary>
    [Fact]
    public void A_letter_made_of_several_codes_goes_in_one_step() =>
        Assert.Equal("ab", Edit(new TextLine("a👩‍🌾e\u0301b"), Key.Left, Key.Backspace, Key.Backspace));

    [Fact]
    public void Pasted_tabs_and_lines_become_blanks()
    {
        // Tab, return and line feed give one blank each, hence two before c, while the backspace
        // is dropped.
        Machine.System.Clipboard = "a\tb\r\nc\b";
        Assert.Equal("x a b  c", Edit(new TextLine("x "), ('v', "control")));
    }
}
