/*
 * Packs bytes by giving frequent values short bit codes. Compress counts the bytes into leaves,
 * MakeTree joins these into one tree, and the tree is written ahead of the codes so that Expand
 * can rebuild it from the data alone. Parent links serve GetCode on the way up, child links serve
 * WriteNode on the way down.
 */
namespace vanto.nexa.util;

/// <summary>
/// Huffman coding of our own: the number of bits (int32), the code tree, the codes. Stored and sent data depends on how
/// the tree is built, down to the order of equal weights.
/// </summary>
public static partial class Compressor
{
    sealed class Node
    {
        public Node parent_, left_, right_;
        public int weight_;
        /// <summary>The byte of a leaf.</summary>
        public int value_;
    }

    public static byte[] Compress(byte[] data)
    {
        if (data == null || data.Length == 0)
            return data;
        var start = JSystem.CurrentTimeMillis();
        var leaves = new Node[256];
        var root = MakeTree(data, leaves);
        LogTime("符号化時間=", start);

        start = JSystem.CurrentTimeMillis();
        var bits = new BitArrayOutputStream();
        WriteNode(bits, root);
        var codes = Array.ConvertAll(leaves, GetCode);
        foreach (var value in data)
            foreach (var bit in codes[value])
                bits.Write(bit);
        LogTime("圧縮時間=", start);

        var os = new ByteArrayOutputStream();
        // Expand needs the exact count, tree included, because the last byte may be only partly
        // used.
        StreamUtil.WriteInt(os, bits.BitCount());
        StreamUtil.Write(os, bits.ToByteArray());
        return os.ToByteArray();
    }

    static Node MakeTree(byte[] data, Node[] leaves)
    {
        foreach (var value in data)
            (leaves[value] ??= new Node { value_ = value }).weight_++;

        var nodes = leaves.Where(leaf => leaf != null).ToList();
        // A lone leaf would be the root and have a code without bits. Joined with itself it gets
        // the code 0: "aaa" takes 20 bits of tree and 3 of codes.
        if (nodes.Count == 1)
            return Join(nodes[0], nodes[0]);
        while (nodes.Count > 1)
        {
            var lowest = GetLowest(nodes, null);
            var second = GetLowest(nodes, lowest);
            // The later of two equal weights goes right, and the joined node goes to the end,
            // where it wins the next tie. For "abcc", b and a join first, then c with that pair,
            // which gives c 0, a 10 and b 11.
            nodes.Add(Join(second, lowest));
            nodes.Remove(second);
            nodes.Remove(lowest);
        }
        return nodes[0];
    }

    static Node Join(Node left, Node right) =>
        left.parent_ = right.parent_ = new Node { left_ = left, right_ = right, weight_ = left.weight_ + right.weight_ };

    /// <summary>The last one of the smallest weight.</summary>
    static Node GetLowest(List<Node> nodes, Node except)
    {
        Node lowest = null;
        foreach (var node in nodes)
            if (node != except && (lowest == null || node.weight_ <= lowest.weight_))
                lowest = node;
        return lowest;
    }

    /// <summary>The way from the root to a leaf: 0 goes left, 1 right.</summary>
    static int[] GetCode(Node leaf)
    {
        var code = new List<int>();
        // Climbs from the leaf, so the bits come last one first and are reversed below. A byte
        // that doesn't occur has no leaf and gets an empty code.
        for (var node = leaf; node?.parent_ != null; node = node.parent_)
            code.Add(node == node.parent_.left_ ? 0 : 1);
        code.Reverse();
        return [.. code];
    }

    static void WriteNode(BitArrayOutputStream bits, Node node)
    {
        if (node.left_ == null)
        {
            bits.Write(1);
            // Lowest bit first, the order in which ReadNode puts the value together.
            for (var bit = 0; bit < 8; bit++)
                bits.Write(node.value_ >> bit);
            return;
        }
        bits.Write(0);
        WriteNode(bits, node.left_);
        // Tells ReadNode that a right child follows; without it the reader would be one bit off
        // from here on.
        bits.Write(0);
        WriteNode(bits, node.right_);
    }

    static void LogTime(string text, long start)
    {
        if (Config.PRINT && Config.LOG_COMPRESS)
            Log.Info(text + (JSystem.CurrentTimeMillis() - start), null);
    }
}
