/*
 * Draws a part of an image whose pixels are stored as trimmed pieces, possibly in other images.
 * DrawPieces picks the lookup: DrawSubImage searches a list of known rectangles, DrawCell computes
 * the cell of a regular grid. Both go through the passes of the part found and give each piece to
 * DrawPiece, with the offset of the part within that piece. DrawPiece cuts the part to what the
 * piece holds and shifts the target by the same share, so that the trimmed pieces land where they
 * belong.
 */
namespace vanto.nexa.ui;

// Pictures that are put together from pieces of others.
partial class Graphics
{
    void DrawPieces(Image image, float dx, float dy, float width, float height, int sx, int sy, float swidth, float sheight)
    {
        if (image.optimizeSeb_ != null)
            DrawSubImage(image, dx, dy, width, height, sx, sy, swidth, sheight);
        else
            DrawCell(image, dx, dy, width, height, sx, sy, swidth, sheight);
    }

    /// <summary>
    /// Only an exact match of all four numbers counts, and the first one ends the search. A
    /// rectangle that isn't in the list draws nothing.
    /// </summary>
    void DrawSubImage(Image image, float dx, float dy, float width, float height, int sx, int sy, float swidth, float sheight)
    {
        for (var k = 0; k < image.optimizeSeb_.Length / 4; k++)
        {
            var rect = image.GetOptimizeSeb(k);
            if (rect[0] != sx || rect[1] != sy || rect[2] != swidth || rect[3] != sheight)
                continue;
            // Each rectangle owns optimizePass_ entries in a row: with 3 passes, rectangle 2 has
            // entries 6 to 8.
            for (var pass = k * image.optimizePass_; pass < (k + 1) * image.optimizePass_; pass++)
            {
                var piece = image.optimizeAccess_ != null
                    ? image.GetOptimize(image.optimizeAccess_[pass])
                    : image.GetOptimize(image.optimizeAccessL_[pass]);
                if (piece != null)
                    DrawPiece(image, piece, dx, dy, width, height, -piece[Image.OPT_X], -piece[Image.OPT_Y], swidth, sheight);
            }
            return;
        }
    }

    /// <summary>The part asked for lies in one cell of the grid.</summary>
    void DrawCell(Image image, float dx, float dy, float width, float height, int sx, int sy, float swidth, float sheight)
    {
        var (cellWidth, cellHeight) = (image.optimizeBlockWidth_, image.optimizeBlockHeight_);
        // Callers count in the standard size, the grid in stored pixels. With 4 cells of 64 and a
        // standard width of 128 the ratio is 2, so sx 40 becomes 80: column 1, 16 pixels into the
        // cell. A standard size below 1 means no scaling.
        ToPixels(cellWidth * image.optimizeWidthNum_, image.standardWidth_, ref sx, ref swidth);
        ToPixels(cellHeight * image.optimizeHeightNum_, image.standardHeight_, ref sy, ref sheight);
        var (column, row) = (sx / cellWidth, sy / cellHeight);
        if (column < 0 || row < 0 || column >= image.optimizeWidthNum_ || row >= image.optimizeHeightNum_)
            return;
        for (var pass = 0; pass < image.optimizePass_; pass++)
        {
            if (image.GetOptimize(column, row, pass) is { } piece)
                DrawPiece(image, piece, dx, dy, width, height,
                    sx - column * cellWidth - piece[Image.OPT_X], sy - row * cellHeight - piece[Image.OPT_Y], swidth, sheight);
        }

        static void ToPixels(int pixels, int standard, ref int s, ref float size)
        {
            if (standard < 1)
                return;
            var ratio = (float)pixels / standard;
            (s, size) = ((int)(ratio * s), (int)(ratio * size));
        }
    }

    /// <param name="ox">Where the part asked for begins in the piece; negative: before it.</param>
    void DrawPiece(Image image, int[] piece, float dx, float dy, float width, float height, float ox, float oy, float swidth, float sheight)
    {
        // A reference of -1 means that the pixels lie in the image itself, otherwise it is an
        // index into images_.
        var source = piece[Image.OPT_REF] == -1 ? image : image.images_[piece[Image.OPT_REF]];
        if (source == null)
            return;
        source.CheckUse();
        var (x, y) = (dx, dy);
        CutToPiece(ref x, ref width, ref ox, ref swidth, piece[Image.OPT_SRCW]);
        CutToPiece(ref y, ref height, ref oy, ref sheight, piece[Image.OPT_SRCH]);

        // Matrices act around the place of the whole picture, not of its piece.
        var isMoved = CheckLocalMatrix();
        // With a local matrix the place stays that of the whole picture and the cut-off margin
        // becomes a translation. Without one the shifted place can be used directly.
        if (isMoved)
            PushMatrix(Matrix.TranslateTemporary(x - dx, y - dy));
        else
            (dx, dy) = (x, y);
        try
        {
            _drawBitmap(source, dx, dy, width, height, ox + piece[Image.OPT_SRCX], oy + piece[Image.OPT_SRCY], swidth, sheight, FLIP_NONE);
        }
        finally
        {
            if (isMoved)
                PopMatrix();
        }
    }

    static void CutToPiece(ref float d, ref float size, ref float offset, ref float ssize, int pieceSize)
    {
        // Target units per source pixel, taken before anything is cut. Place 100, size 40, offset
        // -5, source size 20 and a piece of 10 give ratio 2: the front cut leaves place 110, size
        // 30 and source size 15, the end cut size 20 and source size 10.
        var ratio = size / ssize;
        if (offset < 0)
        {
            d -= ratio * offset;
            size += ratio * offset;
            ssize += offset;
            offset = 0;
        }
        if (offset + ssize > pieceSize)
        {
            size -= ratio * (offset + ssize - pieceSize);
            ssize = pieceSize - offset;
        }
    }
}
