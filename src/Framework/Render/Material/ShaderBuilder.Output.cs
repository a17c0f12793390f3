using System.Text;

namespace vanto.nexa.graphics;

// Writes the text of every variant into the data folder, for whoever wants to read or ship them.
partial class ShaderBuilder
{
    // Each row is one choice: a variant takes one of its bits, or none where it says 0.
    static readonly int[][] clears =
    [
        [NAMEBIT_CLEAR_COLOR, NAMEBIT_CLEAR_DEPTH, NAMEBIT_CLEAR_STENCIL],
        [NAMEBIT_CLEAR_COLOR, NAMEBIT_CLEAR_DEPTH, NAMEBIT_CLEAR_STENCIL],
        [NAMEBIT_CLEAR_COLOR, NAMEBIT_CLEAR_DEPTH, NAMEBIT_CLEAR_STENCIL],
    ];

    static readonly int[][] clips = [[0, NAMEBIT_GUI], [0, NAMEBIT_TEXTURE], [NAMEBIT_SETCLIP], [0, NAMEBIT_MASKMODE]];

    static readonly int[] modes =
    [
        NAMEBIT_ADD | NAMEBIT_INDEX0, NAMEBIT_ADD | NAMEBIT_INDEX1, NAMEBIT_ADD | NAMEBIT_INDEX2,
        NAMEBIT_SUB | NAMEBIT_INDEX0, NAMEBIT_SUB | NAMEBIT_INDEX1, NAMEBIT_SUB | NAMEBIT_INDEX2,
        NAMEBIT_OPAQUE, 0,
    ];

    static readonly int[][] immediate =
        [[NAMEBIT_GUI], [0, NAMEBIT_TEXTURE], [0, NAMEBIT_USECLIP], [0, NAMEBIT_BLEND, NAMEBIT_UNTICOLOR], modes];

    static readonly int[][] batched =
    [
        [0, NAMEBIT_TEXTURE], [0, NAMEBIT_USECLIP], [0, NAMEBIT_BLEND, NAMEBIT_UNTICOLOR], modes,
        [0, NAMEBIT_TRANSPARENT, NAMEBIT_ALPHATEST], [0, NAMEBIT_OPATRANS1, NAMEBIT_OPATRANS2],
    ];

    public static void OutputShaders()
    {
        foreach (var choices in (int[][][])[clears, clips, immediate, batched])
            OutputShaders(choices, 0);
    }

    static void OutputShaders(ReadOnlySpan<int[]> choices, int flag)
    {
        if (choices.IsEmpty)
        {
            Storage.Write(1, false, "shader/" + GetName(flag) + ".shader", Encoding.UTF8.GetBytes(Indent(GetCode(flag))));
            return;
        }
        foreach (var f in choices[0])
            OutputShaders(choices[1..], flag | f);
    }

    static string Indent(string code)
    {
        var text = new StringBuilder();
        var depth = 0;
        foreach (var row in code.Split('\n'))
        {
            var line = row.Trim();
            if (line == "")
                continue;
            text.Append('\t', depth - (line[0] == '}' ? 1 : 0)).Append(line).Append('\n');
            depth += line.Count(c => c == '{') - line.Count(c => c == '}');
        }
        return text.ToString().TrimEnd('\n');
    }
}
