/*
 * Lays out the combinations of name bits as a tree and writes one shader text for each path
 * through it. A path takes one flag from each node on the way down; OutputShaders joins them with
 * OR, and at a node without children Output turns the result into a name and its code. A node is
 * copied whenever it is added, so the same branch can hang in several places, but later changes to
 * it do not reach the copies.
 */
using System.Text;

namespace vanto.nexa.graphics;

// Writes the text of every variant into the data folder, for whoever wants to read or ship them.
partial class ShaderBuilder
{
    /// <summary>One choice: a variant takes one of its flags, and goes on with the choices below.</summary>
    public sealed class Node
    {
        public Node Parent { get; private set; }
        public int[] Flags { get; private init; }
        public List<Node> Nodes { get; } = [];

        /// <summary>
        /// Null or empty flags become the single choice 0, which adds no bit; with no flag at all
        /// the walk would skip the whole branch.
        /// </summary>
        public static Node New(int[] flags) => new() { Flags = flags is { Length: > 0 } ? [.. flags] : [0] };

        /// <summary>Copies all below it too.</summary>
        public static Node New(Node copy)
        {
            var node = New(copy.Flags).Add([.. copy.Nodes]);
            // Only the link upward is taken over: the parent's list does not hold the copy. Append
            // sets the link anew when a copy is hung below a node.
            node.Parent = copy.Parent;
            return node;
        }

        /// <returns>The new choice below this one.</returns>
        public Node Add(int[] flags) => Append(New(flags));

        /// <inheritdoc cref="Add(int[])"/>
        public Node Add(Node node) => Append(New(node));

        Node Append(Node child)
        {
            child.Parent = this;
            Nodes.Add(child);
            return child;
        }

        /// <summary>These take the place of all choices below this one.</summary>
        /// <returns>This one.</returns>
        public Node Add(Node[] nodes)
        {
            Nodes.Clear();
            foreach (var node in nodes)
                Add(node);
            return this;
        }

        public Node Top() => Parent?.Top() ?? this;
        public Node Clone() => New(this);
    }

    public static void OutputShaders()
    {
        int[] clears = [NAMEBIT_CLEAR_COLOR, NAMEBIT_CLEAR_DEPTH, NAMEBIT_CLEAR_STENCIL];
        var clip = Node.New([NAMEBIT_SETCLIP]).Add([0, NAMEBIT_MASKMODE]).Top();
        // This ends at the index node, not at the ADD/SUB node, so a later mix.Add lands below the
        // index; mix.Top() gives the whole branch.
        var mix = Node.New([NAMEBIT_ADD, NAMEBIT_SUB]).Add([NAMEBIT_INDEX0, NAMEBIT_INDEX1, NAMEBIT_INDEX2]);
        var plain = Node.New([NAMEBIT_OPAQUE, 0]);
        var opacity = Node.New([0, NAMEBIT_TRANSPARENT, NAMEBIT_ALPHATEST]).Add([0, NAMEBIT_OPATRANS1, NAMEBIT_OPATRANS2]).Top();

        Node Draw(int flag, Node[] modes) => Node.New([flag]).Add([0, NAMEBIT_TEXTURE]).Add(
        [
            clip,
            Node.New([0, NAMEBIT_USECLIP]).Add([0, NAMEBIT_BLEND, NAMEBIT_UNTICOLOR]).Add(modes).Top(),
        ]).Top();

        var immediate = Draw(NAMEBIT_GUI, [mix.Top(), plain]);
        // The order matters: immediate already holds copies without opacity, so these two calls
        // reach only the second Draw.
        mix.Add(opacity);
        plain.Add(opacity);
        // Three levels of clears give 27 paths but only 7 different sets, since a repeated flag
        // changes nothing.
        OutputShaders(Node.New([0]).Add([Node.New(clears).Add(clears).Add(clears).Top(), immediate, Draw(0, [mix.Top(), plain])]), 0);
    }

    public static void OutputShaders(Node node, int flag)
    {
        foreach (var f in node.Flags)
        {
            foreach (var next in node.Nodes)
                OutputShaders(next, flag | f);
            if (node.Nodes.Count == 0)
                Output(flag | f);
        }
    }

    static void Output(int nameBits) =>
        Storage.Write(1, false, "shader/" + GetName(nameBits) + ".shader", Encoding.UTF8.GetBytes(Indent(GetCode(nameBits))));

    static string Indent(string code)
    {
        var text = new StringBuilder();
        var depth = 0;
        foreach (var row in code.Split('\n'))
        {
            var line = row.Trim();
            if (line == "")
                continue;
            // Depth counts the braces of earlier lines only, so a line that begins with a closing
            // brace steps back one tab by itself. At depth 2 the line "} else {" gets one tab and
            // leaves the depth at 2.
            text.Append('\t', depth - (line[0] == '}' ? 1 : 0)).Append(line).Append('\n');
            depth += line.Count(c => c == '{') - line.Count(c => c == '}');
        }
        return text.ToString().TrimEnd('\n');
    }
}
