using System.Globalization;

namespace vanto.nexa.ui;

/// <summary>One line of text with a caret and a selection, as every system lets players edit it.</summary>
public sealed class TextLine(string text)
{
    public string Text { get; private set; } = Clean(text);

    /// <summary>Between two characters: what is typed comes in here.</summary>
    public int Caret { get; private set; } = Clean(text).Length;

    /// <summary>The other end of the selection; where the caret is when nothing is selected.</summary>
    public int Anchor { get; private set; } = Clean(text).Length;

    public (int Begin, int End) Selection => (Math.Min(Caret, Anchor), Math.Max(Caret, Anchor));

    /// <summary>Tabs and line ends would part the events that carry the text later on.</summary>
    static string Clean(string text) => string.Concat((text ?? "").Where(c => c != '\b').Select(c => char.IsControl(c) ? ' ' : c));

    public void Edit(in Input.Stroke stroke)
    {
        if (stroke.Key == 0)
            Insert(stroke.Text);
        else if (stroke.IsControl)
            EditSelection(stroke.Key);
        else
            Press(stroke.Key, stroke.IsShift);
    }

    void Press(int key, bool select)
    {
        switch (key)
        {
            case Key.Left:
                MoveTo(select || Caret == Anchor ? Before(Caret) : Selection.Begin, select);
                break;
            case Key.Right:
                MoveTo(select || Caret == Anchor ? After(Caret) : Selection.End, select);
                break;
            case Key.Home:
                MoveTo(0, select);
                break;
            case Key.End:
                MoveTo(Text.Length, select);
                break;
            case Key.Backspace:
                if (Caret == Anchor)
                    Anchor = Before(Caret);
                Insert("");
                break;
            case Key.Delete:
                if (Caret == Anchor)
                    Anchor = After(Caret);
                Insert("");
                break;
        }
    }

    void EditSelection(int key)
    {
        var (begin, end) = Selection;
        switch (key)
        {
            case 'a':
                (Anchor, Caret) = (0, Text.Length);
                break;
            case 'c' or 'x' when begin < end:
                Machine.System.Clipboard = Text[begin..end];
                if (key == 'x')
                    Insert("");
                break;
            case 'v':
                Insert(Machine.System.Clipboard);
                break;
        }
    }

    public void MoveTo(int caret, bool select)
    {
        Caret = Math.Clamp(caret, 0, Text.Length);
        if (!select)
            Anchor = Caret;
    }

    /// <summary>Takes the place of the selection.</summary>
    void Insert(string typed)
    {
        typed = Clean(typed);
        var (begin, end) = Selection;
        Text = Text[..begin] + typed + Text[end..];
        Caret = Anchor = begin + typed.Length;
    }

    // A letter with its accents, or a picture letter, is one step.
    int After(int position) => position + StringInfo.GetNextTextElementLength(Text, position);

    int Before(int position)
    {
        var before = 0;
        for (var i = 0; i < position; i = After(i))
            before = i;
        return before;
    }
}
