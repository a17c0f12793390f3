using System.Text.RegularExpressions;

namespace main;

// Frames of sprite sets, in logical pixels.
partial class AppData
{
    /// <summary>
    /// Draws a frame with all its pieces cut from one picture, whatever picture they name: sheets of a pack carry the number
    /// of their set.
    /// </summary>
    public void DrawSeb(Graphics g, float x, float y, Seb seb, Image img, int frame)
    {
        foreach (var sp in seb.GetSpritesLocal(frame))
        {
            if (sp == null || sp[Seb.SP_TEX_ID] < 0)
                continue;
            var flip = sp[Seb.SP_REVERS_U] + 2 * sp[Seb.SP_REVERS_V];
            if (flip != Graphics.FLIP_NONE)
                g.SetFlipMode(flip);
            g.DrawImage(img, x + sp[Seb.SP_TRANS_X], y + sp[Seb.SP_TRANS_Y], sp[Seb.SP_U], sp[Seb.SP_V], sp[Seb.SP_W], sp[Seb.SP_H]);
            if (flip != Graphics.FLIP_NONE)
                g.SetFlipMode(Graphics.FLIP_NONE);
        }
    }

    /// <summary>Draws the set and the picture of the same number, as most sheets are stored.</summary>
    public void DrawSeb(Graphics g, float x, float y, ResourceManager pack, int number, int frame) =>
        DrawSeb(g, x, y, pack.seb[number], pack.img[number], frame);

    /// <param name="width">Of each piece; -1: its own.</param>
    public void DrawSebScale(Graphics g, float x, float y, Seb seb, int frame, int width, int height)
    {
        foreach (var sp in seb.GetSpritesLocal(frame))
        {
            if (sp == null || sp[Seb.SP_TEX_ID] < 0)
                continue;
            var (w, h) = (sp[Seb.SP_W], sp[Seb.SP_H]);
            g.DrawScaledImage(seb.GetImage(sp[Seb.SP_TEX_ID]), x + sp[Seb.SP_TRANS_X], y + sp[Seb.SP_TRANS_Y],
                width == -1 ? w : width, height == -1 ? h : height, sp[Seb.SP_U], sp[Seb.SP_V], w, h);
        }
    }

    /// <summary>For sets of one layer that starts at the point itself: places are not halved.</summary>
    /// <param name="img">Not used: the set brings its own.</param>
    public void DrawSeb_halfSize(Graphics g, float x, float y, Seb seb, Image img, int frame)
    {
        if (seb.GetSpriteLocal(frame, 0) is { } sp)
            DrawSebScale(g, x, y, seb, frame, sp[Seb.SP_W] / 2, sp[Seb.SP_H] / 2);
    }

    public void DrawImage_halfSize(Graphics g, float x, float y, Image img) =>
        g.DrawScaledImage(img, x, y, img.width_ / 2, img.height_ / 2, 0, 0, img.width_, img.height_);

    /// <summary>Width of a frame's first piece; 0 when there is none.</summary>
    public static int GetSebWidth(Seb seb, int frame) => seb.GetSpriteLocal(frame, 0) is { } sp ? sp[Seb.SP_W] : 0;

    // Other ways to draw a frame. No screen uses them.

    /// <summary>Takes what lies so many widths further right on the sheet.</summary>
    public void DrawSeb(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int ucnt) => DrawSebMoved(g, x, y, seb, imgs, frame, ucnt, 0);

    /// <summary>Takes what lies so many heights further down on the sheet.</summary>
    public void DrawSebV(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int vcnt) => DrawSebMoved(g, x, y, seb, imgs, frame, 0, vcnt);

    static void DrawSebMoved(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int ucnt, int vcnt)
    {
        foreach (var sp in seb.GetSpritesLocal(frame))
        {
            if (sp != null && sp[Seb.SP_TEX_ID] >= 0)
                g.DrawImage(imgs[sp[Seb.SP_TEX_ID]], x + sp[Seb.SP_TRANS_X], y + sp[Seb.SP_TRANS_Y],
                    sp[Seb.SP_U] + ucnt * sp[Seb.SP_W], sp[Seb.SP_V] + vcnt * sp[Seb.SP_H], sp[Seb.SP_W], sp[Seb.SP_H]);
        }
    }

    /// <summary>The pieces change sides; what they show stays as it is.</summary>
    public void DrawSebReverse(Graphics g, float x, float y, Seb seb, int frame, Image[] imgs)
    {
        foreach (var sp in seb.GetSpritesLocal(frame))
        {
            if (sp != null && sp[Seb.SP_TEX_ID] >= 0)
                g.DrawImage(imgs[sp[Seb.SP_TEX_ID]], x - sp[Seb.SP_TRANS_X] - sp[Seb.SP_W], y + sp[Seb.SP_TRANS_Y],
                    sp[Seb.SP_U], sp[Seb.SP_V], sp[Seb.SP_W], sp[Seb.SP_H]);
        }
    }

    public float DrawSeb(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int w1000, int h1000) =>
        DrawSeb(g, x, y, seb, imgs, frame, w1000, h1000, -1, -1);

    /// <summary>Shows the upper left part of each piece, as a gauge that fills.</summary>
    /// <param name="w1000">Thousandths of the width.</param>
    /// <param name="maxWidth">What counts as the whole width; -1: that of the piece.</param>
    /// <returns>Where the part ends on the right.</returns>
    public float DrawSeb(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int w1000, int h1000, int maxWidth, int maxHeight)
    {
        var right = x;
        if (w1000 < 1 || h1000 < 1)
            return right;
        foreach (var sp in seb.GetSpritesLocal(frame))
        {
            if (sp == null || sp[Seb.SP_TEX_ID] < 0)
                continue;
            var w = (maxWidth == -1 ? sp[Seb.SP_W] : maxWidth) * Math.Min(w1000, 1000) / 1000;
            var h = (maxHeight == -1 ? sp[Seb.SP_H] : maxHeight) * Math.Min(h1000, 1000) / 1000;
            g.DrawImage(imgs[sp[Seb.SP_TEX_ID]], x + sp[Seb.SP_TRANS_X], y + sp[Seb.SP_TRANS_Y], sp[Seb.SP_U], sp[Seb.SP_V], w, h);
            right = Math.Max(right, x + sp[Seb.SP_TRANS_X] + w);
        }
        return right;
    }

    /// <summary>x, y, width and height of all that the set can cover. The next call reuses the array.</summary>
    /// <param name="frame">Not used.</param>
    public int[] GetBRectSeb(Seb seb, int x, int y, int frame)
    {
        var r = seb.GetBRect();
        (tmpInt4_[0], tmpInt4_[1], tmpInt4_[2], tmpInt4_[3]) = (x + r.X, y + r.Y, r.Width, r.Height);
        return tmpInt4_;
    }

    /// <summary>Strictly inside.</summary>
    public static bool ColRect(int x, int y, int left, int top, int right, int bottom) => left < x && x < right && top < y && y < bottom;

    /// <summary>They overlap or touch.</summary>
    public static bool ColRect(int left1, int top1, int right1, int bottom1, int left2, int top2, int right2, int bottom2) =>
        top1 <= bottom2 && left1 <= right2 && bottom1 >= top2 && right1 >= left2;

    /// <inheritdoc cref="ColRect(int, int, int, int, int, int, int, int)"/>
    public static bool ColRect(float left1, float top1, float right1, float bottom1, float left2, float top2, float right2, float bottom2) =>
        top1 <= bottom2 && left1 <= right2 && bottom1 >= top2 && right1 >= left2;

    [GeneratedRegex("<.*?>")]
    private static partial Regex Tag { get; }

    [GeneratedRegex("<co=......>|</co>")]
    private static partial Regex ColorTag { get; }

    [GeneratedRegex(@"<pic=[^\<]*\>")]
    private static partial Regex PictureTag { get; }

    public static string Get_removeTagStr(string text) => Tag.Replace(text, "");
    public static int Get_picTagNum(string text) => PictureTag.Count(text);

    static (string Coloured, string Plain) lastPlainText;

    public static string Get_removeColorTagStr(string text)
    {
        // Whoever draws the result asks again in each frame.
        if (lastPlainText.Coloured != text)
            lastPlainText = (text, ColorTag.Replace(text, ""));
        return lastPlainText.Plain;
    }
}
