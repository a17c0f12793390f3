namespace vanto.nexa.ui;

static class LineBreak
{
    /// <summary>Signs that may not begin a line.</summary>
    const string Closing = "、。，．・：；？！）」』】〕〉》ーぁぃぅぇぉっゃゅょァィゥェォッャュョ,.:;?!)";

    /// <summary>Cuts a text into lines that fit. Latin words stay whole where they can.</summary>
    public static void Split(string text, float width, Func<string, float> measure, List<string> lines)
    {
        while (text != "" && measure(text) > width)
        {
            var end = 1;
            while (end < text.Length && measure(text[..(end + 1)]) <= width)
                end++;
            var cut = end;
            while (cut > 1 && !MayBreak(text[cut - 1], text[cut]))
                cut--;
            if (cut <= 1)
                cut = end;
            lines.Add(text[..cut].TrimEnd(' '));
            text = text[cut..].TrimStart(' ');
        }
        lines.Add(text);
    }

    static bool MayBreak(char before, char after) =>
        !Closing.Contains(after) && !char.IsLowSurrogate(after) && (before == ' ' || after == ' ' || before >= 0x2E80 || after >= 0x2E80);
}
