namespace vanto.nexa.ui;

// Sets in a scene that is sorted by depth. A set can stand at several depths at once: marks among its layers begin a group
// that has a depth of its own.
partial class Seb
{
    public delegate float DepthDelegate(float x, float y);

    /// <summary>Asks for the value that was set by <see cref="SetDefaultDepth"/>, or for no depth to be ignored.</summary>
    const int NOT_GIVEN = int.MaxValue;

    static int defaultDepth_;

    /// <summary>By frame; made when first asked for.</summary>
    DepthInfo[][] depthInfoList_;

    /// <summary>The scene's depth at a point of the screen. Null: the set's own numbers count.</summary>
    public static DepthDelegate DepthMethod { get; set; }

    /// <summary>For groups without a mark.</summary>
    public static void SetDefaultDepth(int depth) => defaultDepth_ = depth;

    // A depth that is not a number means none: then the lower screen lies in front.

    public void Render(Graphics g, float x, float y, int frame) => RenderLayer(g, x, y, frame, -1);
    public void Render(Graphics g, float x, float y, float depth, int frame) => RenderLayer(g, x, y, depth, frame, -1);
    public void Render(Graphics g, PointF pos, int frame) => RenderLayer(g, pos, float.NaN, frame, -1);
    public void Render(Graphics g, PointF pos, float depth, int frame) => RenderLayer(g, pos, depth, frame, -1);
    public void RenderLayer(Graphics g, float x, float y, int frame, int layer) => RenderLayer(g, new PointF(x, y, 0), float.NaN, frame, layer);
    public void RenderLayer(Graphics g, float x, float y, float depth, int frame, int layer) => RenderLayer(g, new PointF(x, y, 0), depth, frame, layer);
    public void RenderLayer(Graphics g, PointF pos, int frame, int layer) => RenderLayer(g, pos, float.NaN, frame, layer);

    public void RenderLayer(Graphics g, PointF pos, float depth, int frame, int layer)
    {
        if (layer != -1)
        {
            g.SetDepth(depth);
            Draw(g, pos.X, pos.Y - pos.H, frame, layer);
            return;
        }
        var ground = float.IsNaN(depth) ? pos.Y : depth;
        var delta = !float.IsNaN(depth) && DepthMethod != null ? ground - DepthMethod(pos.X, pos.Y) : 0;
        foreach (var group in GetDepthInfo(frame, 1) ?? [])
        {
            g.SetDepth(DepthMethod != null ? delta + DepthMethod(pos.X + group.x, pos.Y + group.y) : ground + group.depth);
            DrawGroup(g, pos, frame, group);
        }
    }

    /// <summary>One group.</summary>
    public void Render(Graphics g, PointF pos, float depth, int frame, DepthInfo di)
    {
        g.SetDepth(DepthMethod != null ? DepthMethod(pos.X + di.x, pos.Y + di.y) : di.depth + depth);
        DrawGroup(g, pos, frame, di);
    }

    void DrawGroup(Graphics g, PointF pos, int frame, DepthInfo group)
    {
        for (var layer = group.start; layer < group.start + group.length; layer++)
            Draw(g, pos.X, pos.Y - pos.H, frame, layer);
    }

    public void RenderAnchor(Graphics g, float x, float y, float depth, int anchor) => RenderAnchor(g, new PointF(x, y, 0), depth, anchor);
    public void RenderAnchor(Graphics g, float x, float y, float depth, int frame, int anchor) => RenderAnchor(g, new PointF(x, y, 0), depth, frame, anchor);
    public void RenderAnchor(Graphics g, float x, float y, float depth, int frame, int layer, int anchor) =>
        RenderAnchor(g, new PointF(x, y, 0), depth, frame, layer, anchor);

    public void RenderAnchor(Graphics g, PointF pos, float depth, int anchor)
    {
        PushThisFrameRender();
        RenderAnchor(g, pos, depth, currentFrame_, anchor);
    }

    public void RenderAnchor(Graphics g, PointF pos, float depth, int frame, int layer, int anchor)
    {
        if (layer == -1)
        {
            RenderAnchor(g, pos, depth, frame, anchor);
            return;
        }
        g.SetDepth(depth);
        DrawAnchor(g, pos.X, pos.Y - pos.H, frame, layer, anchor);
    }

    public void RenderAnchor(Graphics g, PointF pos, float depth, int frame, int anchor)
    {
        var delta = DepthMethod != null ? depth - DepthMethod(pos.X, pos.Y) : 0;
        foreach (var group in GetDepthInfo(frame, 1) ?? [])
        {
            g.SetDepth(DepthMethod != null ? delta + DepthMethod(pos.X + group.x, pos.Y + group.y) : group.depth + depth);
            for (var layer = group.start; layer < group.start + group.length; layer++)
                DrawAnchor(g, pos.X, pos.Y - pos.H, frame, layer, anchor);
        }
    }

    public DepthInfo[] GetDepthInfo(int frame, int scale) => GetDepthInfo(frame, scale, NOT_GIVEN, NOT_GIVEN);
    public DepthInfo[] GetDepthInfo(int frame, int scale, int defaultDepth) => GetDepthInfo(frame, scale, defaultDepth, NOT_GIVEN);

    /// <summary>
    /// The groups of a frame. They are the set's own: the next call gives the same ones, brought to its scale and default.
    /// </summary>
    /// <param name="ignoreDepth">A mark with this depth counts as having none.</param>
    public DepthInfo[] GetDepthInfo(int frame, int scale, int defaultDepth, int ignoreDepth)
    {
        if (defaultDepth == NOT_GIVEN)
            defaultDepth = defaultDepth_;
        frame %= MIRRORED;
        if (frame < 0 || frame >= maxFrame_)
            return null;
        depthInfoList_ ??= new DepthInfo[maxFrame_][];
        if (depthInfoList_[frame] is not { } groups)
            return depthInfoList_[frame] = MakeDepthInfo(GetSprites(frame), scale, defaultDepth, ignoreDepth);

        foreach (var group in groups)
        {
            if (group.isDefaultDepth)
                group.depth = defaultDepth * scale;
            else if (group.scale != scale)
                group.depth = group.depth / group.scale * scale;
            group.scale = scale;
        }
        return groups;
    }

    DepthInfo[] MakeDepthInfo(int[][] sprites, int scale, int defaultDepth, int ignoreDepth)
    {
        var groups = new List<DepthInfo>();
        var group = new DepthInfo(this) { scale = scale, depth = defaultDepth * scale, isDefaultDepth = true };
        var start = 0;
        for (var i = 0; i <= sprites.Length; i++)
        {
            var texture = i == sprites.Length ? TEXID_HIDERECT : sprites[i]?[SP_TEX_ID] ?? TEXID_NONE;
            if (texture is not (TEXID_HIDELINE or TEXID_HIDERECT))
            {
                // Empty layers at the beginning don't belong to the group.
                if (i == start && texture is < 0 and not (TEXID_FRECT or TEXID_RECT or TEXID_LINE))
                    start = i + 1;
                continue;
            }
            if (i > start)
            {
                (group.start, group.length) = (start, i - start);
                if (Measure(sprites.AsSpan(start, i - start)) is var (left, top, right, bottom))
                    group.SetBoundingRect(left, top, right - left + 1, bottom - top + 1);
                groups.Add(group);
            }
            if (i < sprites.Length)
                group = Begin(sprites[i], scale, defaultDepth, ignoreDepth);
            start = i + 1;
        }
        return [.. groups];
    }

    /// <param name="mark">The layer that says where the layers after it stand.</param>
    DepthInfo Begin(int[] mark, int scale, int defaultDepth, int ignoreDepth)
    {
        var group = new DepthInfo(this) { scale = scale, depth = defaultDepth * scale, isDefaultDepth = true };
        if (mark[SP_TEX_ID] == TEXID_HIDELINE)
        {
            group.CreateDepthLines(mark, scale);
            group.depth = group.depthLines[0];
            for (var i = 2; i < group.depthLines.Length; i += 2)
                group.depth = Math.Min(group.depth, group.depthLines[i]);
            return group;
        }
        var depth = mark[SP_H] == 1 ? mark[SP_TRANS_Y] : mark[SP_H];
        group.isDefaultDepth = depth == ignoreDepth;
        if (!group.isDefaultDepth)
            group.depth = depth * scale;
        (group.x, group.y) = (mark[SP_TRANS_X] + mark[SP_W] / 2, mark[SP_TRANS_Y] + mark[SP_H] - 1);
        return group;
    }
}
