namespace vanto.nexa.util;

// Data comes from other players and programs. Whatever it holds, it ends in bytes or in null.
partial class Compressor
{
    /// <summary>A tree with a leaf for each byte value.</summary>
    const int MAX_NODES = 511;

    /// <summary>Null when the data is damaged.</summary>
    public static byte[] Expand(byte[] data)
    {
        if (data == null || data.Length == 0)
            return data;
        var start = JSystem.CurrentTimeMillis();
        using var header = new ByteArrayInputStream(data);
        var count = StreamUtil.ReadInt(header);
        if (count < 0 || count > (data.Length - sizeof(int)) * 8L)
            return null;

        var bits = new Reader(data, count);
        // A root without children would give bytes for ever, as its code has no bits.
        if (bits.ReadNode() is not { left_: not null } root || bits.Left < 0)
            return null;
        var result = new MemoryStream();
        while (bits.Left > 0)
        {
            var node = root;
            while (node?.left_ != null)
                node = bits.Read() switch { 0 => node.left_, 1 => node.right_, _ => null };
            if (node == null)
                return null;
            result.WriteByte((byte)node.value_);
        }
        LogTime("解凍時間=", start);
        return result.ToArray();
    }

    sealed class Reader(byte[] data, int count)
    {
        readonly BitArrayInputStream bits = new(data, sizeof(int));
        int nodes;

        public int Left { get; private set; } = count;

        /// <summary>-1 behind the last bit.</summary>
        public int Read() => Left-- > 0 ? bits.Read() : -1;

        /// <summary>Null when the tree is damaged.</summary>
        public Node ReadNode()
        {
            if (++nodes > MAX_NODES)
                return null;
            switch (Read())
            {
                case 1:
                    var value = 0;
                    for (var bit = 0; bit < 8; bit++)
                        value |= Read() << bit;
                    return value < 0 ? null : new Node { value_ = value };
                case 0 when ReadNode() is { } left:
                    var hasRight = Read() == 0;
                    var right = hasRight ? ReadNode() : null;
                    return hasRight && right == null ? null : new Node { left_ = left, right_ = right };
                default:
                    return null;
            }
        }
    }
}
