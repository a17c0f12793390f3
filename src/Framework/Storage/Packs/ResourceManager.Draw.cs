/*
 * Draws numbered sprite sets at a point, optionally shifted to an anchor or placed at a depth.
 * Shorter overloads fill in the current frame or layer -1 and pass on, until the innermost DrawSeb
 * hands the set the pack's pictures and CustomImages. Anchored drawing puts a temporary offset on
 * the set around that call; depth drawing first sets the depth on the graphics.
 */
namespace vanto.nexa.ui;

// Sprite sets by number, drawn with the pack's pictures. A layer of -1 means all; frames beyond the last start again.
partial class ResourceManager
{
    /// <summary>The current frame. It runs from picture to picture of the screen.</summary>
    public void DrawSeb(Graphics g, float x, float y, int seb)
    {
        // Comes before the current frame is read; RenderSeb and RenderSebAnchor read that frame
        // without this call.
        this.seb[seb].PushThisFrameRender();
        DrawSeb(g, x, y, seb, this.seb[seb].GetCurFrame());
    }

    public void DrawSeb(Graphics g, float x, float y, int seb, int frame) => DrawSeb(g, x, y, seb, frame, -1);

    public void DrawSeb(Graphics g, float x, float y, int seb, int frame, int layer) =>
        this.seb[seb]._draw(g, x, y, img, CustomImages, WrapFrame(seb, frame), layer);

    /// <summary>
    /// With 4 frames, 9 becomes 1, while -1 stays -1. A set with 0 frames keeps the number, since
    /// the remainder would divide by zero.
    /// </summary>
    int WrapFrame(int seb, int frame) => this.seb[seb].GetMaxFrame() is not 0 and var frames ? frame % frames : frame;

    public void DrawSebAnchor(Graphics g, float x, float y, int seb, int anchor)
    {
        this.seb[seb].PushThisFrameRender();
        DrawSebAnchor(g, x, y, seb, this.seb[seb].GetCurFrame(), anchor);
    }

    public void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int anchor) => DrawSebAnchor(g, x, y, seb, frame, -1, anchor);

    public void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int layer, int anchor)
    {
        // Measured from 0, 0 because x and y go to DrawSeb on their own; here they would count
        // twice.
        var offset = GetSebAnchorPosition(0, 0, seb, WrapFrame(seb, frame), anchor);
        this.seb[seb].SetOffset(offset[0], offset[1]);
        try
        {
            DrawSeb(g, x, y, seb, frame, layer);
        }
        finally
        {
            // The offset is kept on the set itself, so it is cleared even when drawing throws;
            // later draws would be shifted too.
            this.seb[seb].ClearOffset();
        }
    }

    public float[] GetSebAnchorPosition(float x, float y, int seb, int frame, int anchor)
    {
        var r = this.seb[seb].GetBRect(frame);
        return Graphics.GetAnchorPositionF(x - r.X, y - r.Y, r.Width, r.Height, anchor);
    }

    public float[] GetSebAnchorPositionF(float x, float y, int seb, int frame, int anchor) => GetSebAnchorPosition(x, y, seb, frame, anchor);

    // In a scene that is sorted by depth: each group of layers at its own.

    public void RenderSeb(Graphics g, float x, float y, float depth, int seb) => RenderSeb(g, x, y, depth, seb, this.seb[seb].GetCurFrame());

    public void RenderSeb(Graphics g, float x, float y, float depth, int seb, int frame)
    {
        // Null groups draw nothing. A group with start 2 and length 3 draws layers 2, 3 and 4 at
        // one depth.
        foreach (var group in this.seb[seb].GetDepthInfo(frame, 1, 0, int.MaxValue) ?? [])
        {
            g.SetDepth(group.depth + depth);
            for (var layer = group.start; layer < group.start + group.length; layer++)
                DrawSeb(g, x, y, seb, frame, layer);
        }
    }

    public void RenderSeb(Graphics g, float x, float y, float depth, int seb, int frame, int layer)
    {
        g.SetDepth(depth);
        DrawSeb(g, x, y, seb, frame, layer);
    }

    public void RenderSebAnchor(Graphics g, float x, float y, float depth, int seb, int anchor) =>
        RenderSebAnchor(g, x, y, depth, seb, this.seb[seb].GetCurFrame(), anchor);

    public void RenderSebAnchor(Graphics g, float x, float y, float depth, int seb, int frame, int anchor)
    {
        foreach (var group in this.seb[seb].GetDepthInfo(frame, 1, 0, int.MaxValue) ?? [])
        {
            g.SetDepth(group.depth + depth);
            // The shift is worked out from the frame without regard to the layer, so it is the
            // same for each layer.
            for (var layer = group.start; layer < group.start + group.length; layer++)
                DrawSebAnchor(g, x, y, seb, frame, layer, anchor);
        }
    }

    public void RenderSebAnchor(Graphics g, float x, float y, float depth, int seb, int frame, int layer, int anchor)
    {
        g.SetDepth(depth);
        DrawSebAnchor(g, x, y, seb, frame, layer, anchor);
    }
}
