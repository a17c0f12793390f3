namespace vanto.nexa.ui;

// Areas of any size from one sprite. Mirrors and blends are left out here.
partial class Seb
{
    public enum WrapModes
    {
        /// <summary>Side by side; the last one is cut off.</summary>
        Repeat,

        /// <summary>In its own size, and stretched only where there is more room.</summary>
        Magnify,

        /// <summary>All of it, stretched or pressed together.</summary>
        Scale,

        /// <summary>As <see cref="Magnify"/>, with the size given in percent.</summary>
        Ratio,

        /// <summary>Once, and then its last line of pixels up to the end.</summary>
        Clamp,
    }

    public void DrawRatio(Graphics g, float x, float y, int widthRatio, int heightRatio, int frame)
    {
        for (var layer = 0; layer < GetLayersNum(); layer++)
            DrawRatioLayer(g, x, y, widthRatio, heightRatio, frame, layer);
    }

    /// <summary>Repeats the sprite over an area given in percent of its size.</summary>
    public void DrawRatioLayer(Graphics g, float x, float y, int widthRatio, int heightRatio, int frame, int layer)
    {
        if (widthRatio > 0 && heightRatio > 0 && GetSprite(frame, layer) is { } sp)
            DrawTiles(g, x, y, sp[SP_W] * widthRatio / 100, sp[SP_H] * heightRatio / 100, sp);
    }

    public void DrawRepeat(Graphics g, float x, float y, int width, int height, int frame) => DrawRepeatLayer(g, x, y, width, height, frame, 0);

    /// <param name="width">-1: that of the sprite.</param>
    public void DrawRepeatLayer(Graphics g, float x, float y, float width, float height, int frame, int layer)
    {
        if (GetSprite(frame, layer) is { } sp)
            DrawTiles(g, x, y, width == -1 ? sp[SP_W] : width, height == -1 ? sp[SP_H] : height, sp);
    }

    void DrawTiles(Graphics g, float x, float y, float width, float height, int[] sp)
    {
        if (sp[SP_W] <= 0 || sp[SP_H] <= 0)
            return;
        g.BeginLocalCoordination(ref x, ref y);
        for (float top = 0, h; top < height; top += h)
        {
            h = Math.Min(sp[SP_H], height - top);
            for (float left = 0, w; left < width; left += w)
            {
                w = Math.Min(sp[SP_W], width - left);
                DrawPart(g, sp, x + left, y + top, w, h, sp[SP_U], sp[SP_V], (int)w, (int)h);
            }
        }
        g.EndLocalCoordination();
    }

    /// <summary>Fills a box with a part of the sprite's picture, or with its colour.</summary>
    void DrawPart(Graphics g, int[] sp, float x, float y, float width, float height, int u, int v, int sourceWidth, int sourceHeight)
    {
        (x, y) = (x + sp[SP_TRANS_X], y + sp[SP_TRANS_Y]);
        if (sp[SP_TEX_ID] == TEXID_FRECT)
        {
            SetColor(g, sp);
            g.FillRect(x, y, width, height);
        }
        else if (sp[SP_TEX_ID] >= 0)
            g.DrawScaledImage(GetImage(img, sp[SP_TEX_ID]), x, y, width, height, u, v, sourceWidth, sourceHeight);
    }

    public void DrawRect(Graphics g, float x, float y, float width, float height, int frame, WrapModes horizontalWrap, WrapModes verticalWrap) =>
        DrawRectLayer(g, x, y, width, height, frame, 0, horizontalWrap, verticalWrap);

    /// <summary>Fits the sprite into a box.</summary>
    /// <param name="width">-1: that of the sprite.</param>
    public void DrawRectLayer(Graphics g, float x, float y, float width, float height, int frame, int layer, WrapModes horizontalWrap, WrapModes verticalWrap)
    {
        if (GetSprite(frame, layer) is not { } sp || sp[SP_W] <= 0 || sp[SP_H] <= 0)
            return;
        width = BoxSize(width, sp[SP_W], horizontalWrap);
        height = BoxSize(height, sp[SP_H], verticalWrap);
        g.BeginLocalCoordination(ref x, ref y);
        var (isClampedX, isClampedY) = (horizontalWrap == WrapModes.Clamp, verticalWrap == WrapModes.Clamp);
        var (u, v) = (sp[SP_U], sp[SP_V]);
        for (float top = 0, h; top < height; top += h)
        {
            (h, var sourceHeight) = Fit(sp[SP_H], height - top, verticalWrap);
            for (float left = 0, w; left < width; left += w)
            {
                (w, var sourceWidth) = Fit(sp[SP_W], width - left, horizontalWrap);
                DrawPart(g, sp, x + left, y + top, w, h, u, v, sourceWidth, sourceHeight);
                // The last column, row and pixel fill what a clamped sprite leaves free.
                if (isClampedY && height > h)
                    DrawPart(g, sp, x + left, y + h, w, height - h, u, v + (int)h - 1, sourceWidth, 1);
                if (isClampedX && width > w)
                    DrawPart(g, sp, x + w, y + top, width - w, h, u + (int)w - 1, v, 1, sourceHeight);
                if (isClampedX && isClampedY && width > w && height > h)
                    DrawPart(g, sp, x + w, y + h, width - w, height - h, u + (int)w - 1, v + (int)h - 1, 1, 1);
                if (isClampedX)
                    break;
            }
            if (isClampedY)
                break;
        }
        g.EndLocalCoordination();
    }

    static float BoxSize(float size, int spriteSize, WrapModes wrap) => size switch
    {
        -1 => spriteSize,
        >= 0 when wrap == WrapModes.Ratio => spriteSize * size / 100,
        _ => size,
    };

    /// <summary>Size of the next cell, and how much of the sprite it shows.</summary>
    static (float Size, int Source) Fit(int sprite, float room, WrapModes wrap) => (
        wrap is WrapModes.Repeat or WrapModes.Clamp ? Math.Min(sprite, room) : room,
        wrap == WrapModes.Scale ? sprite : (int)(Math.Min(sprite, room) + 0.001f));
}
