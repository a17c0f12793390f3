namespace vanto.nexa.ui;

// Boxes of nine parts in reading order: corners, edges and a centre. Edges and centre repeat; a centre without a picture is
// left out. As with bars, the first corner says whether the frame lies around the box or inside it.
partial class Seb
{
    /// <param name="head">The first of nine frames.</param>
    public void DrawRect(Graphics g, float x, float y, int width, int height, int head)
    {
        g.BeginLocalCoordination(ref x, ref y);
        var parts = new Part(head, -1);
        var (topLeft, topRight, bottomLeft) = (GetBRect(parts), GetBRect(parts.Next(2)), GetBRect(parts.Next(6)));
        if (topLeft.X < 0)
        {
            if (bottomLeft.Y + height - topLeft.Bottom is > 0 and var between)
            {
                Repeat(g, x, y + topLeft.Bottom, -1, between, parts.Next(3));
                DrawCentre(g, x, y, width, height, parts);
                Repeat(g, x + width, y + topRight.Bottom, -1, between, parts.Next(5));
            }
            DrawHorizontal(g, x, y, width, head);
            DrawHorizontal(g, x, y + height, width, head + 6);
        }
        else
        {
            width = Math.Max(width, topLeft.Width + topRight.Width);
            height = Math.Max(height, topLeft.Height + bottomLeft.Height);
            var (w, h) = (width - topLeft.Width - topRight.Width, height - topLeft.Height - bottomLeft.Height);
            if (w > 0 && h > 0)
            {
                Repeat(g, x, y + topLeft.Height, -1, h, parts.Next(3));
                DrawCentre(g, x + topLeft.Width, y + topLeft.Height, w, h, parts);
                Repeat(g, x + width - topRight.Width, y + topRight.Height, -1, h, parts.Next(5));
            }
            DrawHorizontal(g, x, y, width, head);
            DrawHorizontal(g, x, y + height - bottomLeft.Height, width, head + 6);
        }
        g.EndLocalCoordination();
    }

    /// <summary>
    /// From nine layers of a frame. Where the frame lies inside the box, left edge and centre stand where their own places
    /// put them: draw the set as a small box.
    /// </summary>
    public void DrawRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer)
    {
        g.BeginLocalCoordination(ref x, ref y);
        var parts = new Part(frame, headLayer);
        var (topLeft, topRight, bottomLeft) = (GetBRect(parts), GetBRect(parts.Next(2)), GetBRect(parts.Next(6)));
        if (topLeft.X < 0)
        {
            if (height > 0)
            {
                Repeat(g, x, y + topLeft.Bottom, -1, height, parts.Next(3));
                DrawCentre(g, x, y, width, height, parts);
                Repeat(g, x + width - topRight.X, y + topRight.Bottom, -1, height, parts.Next(5));
            }
            DrawHorizontalLayer(g, x, y + topLeft.Y, width, frame, headLayer);
            DrawHorizontalLayer(g, x, y + height, width, frame, headLayer + 6);
        }
        else
        {
            width = Math.Max(width, topLeft.Width + topRight.Width);
            height = Math.Max(height, topLeft.Height + bottomLeft.Height);
            var (w, h) = (width - topLeft.Width - topRight.Width, height - topLeft.Height - bottomLeft.Height);
            if (w > 0 && h > 0)
            {
                Repeat(g, x, y, -1, h, parts.Next(3));
                DrawCentre(g, x, y, w, h, parts);
                Repeat(g, x + width - GetBRect(parts.Next(5)).X - topRight.Width, y, -1, h, parts.Next(5));
            }
            DrawHorizontalLayer(g, x, y, width, frame, headLayer);
            DrawHorizontalLayer(g, x, y + height - bottomLeft.Height, width, frame, headLayer + 6);
        }
        g.EndLocalCoordination();
    }

    void DrawCentre(Graphics g, float x, float y, int width, int height, Part parts)
    {
        var centre = parts.Next(4);
        if (GetSprite(centre.Frame, Math.Max(centre.Layer, 0)) is { } sp && sp[SP_TEX_ID] != TEXID_NONE)
            Repeat(g, x, y, width, height, centre);
    }
}
