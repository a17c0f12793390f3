/*
 * Draws pictures as polygons of their own making: a sector of a rectangle, or a rectangle filled
 * with repeated tiles. Both write corners and the matching image pixels into the shared
 * polygonCorners and polygonParts, then call DrawPolygons, which changes these arrays, so they are
 * filled anew for each call. The pivot is the upper left point of the whole shape, which lets
 * matrices turn all tiles together.
 */
using System.Numerics;

namespace vanto.nexa.ui;

partial class Graphics
{
    /// <summary>The middle, the two ends of the arc and up to four corners.</summary>
    static readonly int[] pieTriangles = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6];

    public void DrawImageArc(Image image, float x, float y, float startAngle, float arcAngle)
    {
        if (!CheckImage(image))
            return;
        image.CheckUse();
        DrawImageArc(image, x, y, 0, 0, image.width_, image.height_, startAngle, arcAngle);
    }

    /// <summary>The part of a rectangle that the hand of a clock sweeps over. 0 degrees point right, 90 up.</summary>
    public void DrawImageArc(Image image, float x, float y, int sx, int sy, int width, int height, float startAngle, float arcAngle)
    {
        var sweep = Math.Min(Math.Abs(arcAngle), 360);
        if (!CheckImage(image) || sweep < 0.1f)
            return;
        // A negative arc is turned into a positive one that starts at its other end: start 30 and
        // arc -90 become start 300 and sweep 90.
        var start = (arcAngle < 0 ? startAngle + arcAngle : startAngle) % 360;
        if (start < 0)
            start += 360;

        // Only the target grows by imageExpand_. Add divides by this enlarged half, so the
        // outermost corners still show the exact edges of the source part.
        var half = new Vector2(width + imageExpand_, height + imageExpand_) / 2;
        var middle = new Vector2(x + width / 2f, y + height / 2f);
        var sourceMiddle = new Vector2(sx + width / 2f, sy + height / 2f);
        var count = 0;
        void Add(Vector2 way)
        {
            polygonCorners[count] = new Vector3(middle + way, 0);
            polygonParts[count++] = sourceMiddle + way / half * new Vector2(width, height) / 2;
        }

        Add(default);
        Add(GetEdge(half, start));
        // Twice around: the arc may go beyond 360 degrees.
        var diagonal = MathF.Atan2(half.Y, half.X) * 180 / MathF.PI;
        // The corners must come in the order of their angles, as the triangles form a fan around
        // the middle. In a square, start 350 and sweep 90 end at 440, so the upper right corner is
        // only found as 405 in the second turn.
        for (var turn = 0; turn <= 360; turn += 360)
        {
            AddCorner(turn + diagonal, 1, -1);
            AddCorner(turn + 180 - diagonal, -1, -1);
            AddCorner(turn + 180 + diagonal, -1, 1);
            AddCorner(turn + 360 - diagonal, 1, 1);
        }
        Add(GetEdge(half, start + sweep));
        // At most 7 points: the middle, two ends and four corners. A fan of count points has count
        // - 2 triangles.
        DrawPolygons(image, count, null, pieTriangles.AsSpan(0, 3 * (count - 2)), new Vector2(x, y));

        void AddCorner(float angle, int right, int down)
        {
            if (angle > start && angle < start + sweep)
                Add(half * new Vector2(right, down));
        }
    }

    /// <summary>Where a ray from the middle meets the edge of a rectangle.</summary>
    static Vector2 GetEdge(Vector2 half, float angle)
    {
        var way = new Vector2(FastMath.Cos(angle), -FastMath.Sin(angle));
        // Scales the ray until its first coordinate reaches the edge: half (20, 10) at 45 degrees
        // gives (10, -10).
        return way / Math.Max(Math.Abs(way.X) / half.X, Math.Abs(way.Y) / half.Y);
    }

    /// <summary>Fills a rectangle with the picture, which starts again beyond its edges.</summary>
    /// <param name="sx">Where in the picture the rectangle begins.</param>
    public void DrawImageRepeat(Image image, float x, float y, int sx, int sy, int width, int height)
    {
        if (!CheckImage(image))
            return;
        image.CheckUse();
        var (w, h) = (image.width_, image.height_);
        if (w <= 0 || h <= 0)
            return;
        // The remainder of a negative number is negative in C#, hence the second step: -3 in a
        // width of 10 becomes 7.
        sx = (sx % w + w) % w;
        sy = (sy % h + h) % h;
        for (var top = 0; top < height; )
        {
            var v = (sy + top) % h;
            var partHeight = Math.Min(h - v, height - top);
            for (var left = 0; left < width; )
            {
                var u = (sx + left) % w;
                // Each tile ends at the picture's edge or the rectangle's. A picture 10 wide,
                // begun at 7, fills 25 with tiles of 3, 10, 10 and 2.
                var partWidth = Math.Min(w - u, width - left);
                DrawPart(image, new Vector2(x, y), new Vector2(x + left, y + top), new Vector2(u, v), new Vector2(partWidth, partHeight));
                left += partWidth;
            }
            top += partHeight;
        }
    }

    void DrawPart(Image image, Vector2 pivot, Vector2 place, Vector2 part, Vector2 size)
    {
        for (var i = 0; i < 4; i++)
        {
            // Goes around the rectangle: upper left, upper right, lower right, lower left.
            var corner = size * new Vector2(i is 1 or 2 ? 1 : 0, i / 2);
            polygonCorners[i] = new Vector3(place + corner, 0);
            polygonParts[i] = part + corner;
        }
        DrawPolygons(image, 4, null, quadIndices, pivot);
    }
}
