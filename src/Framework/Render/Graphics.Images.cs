/*
 * Draws pictures whole, in part or stretched, turned by the current flip mode and cut to the image
 * clip. The public methods turn null away and pass a target and a source rectangle to _drawImage.
 * That one drops what lies outside the culling area, lets ClipImage shrink both rectangles, and
 * then draws the bitmap directly or in pieces, under a pushed matrix where a flip needs it. The
 * flip mode and the clip are state of the context and hold for later pictures too.
 */
namespace vanto.nexa.ui;

// Pictures. Source rectangles count in the picture's standard units, which are its pixels unless it names another size.
partial class Graphics
{
    /// <summary>
    /// Up to FLIP_ROTATE the values are bits, 1 for horizontal and 2 for vertical, and the code
    /// tests them so. The quarter turns are plain numbers: 5 also has bit 1 set, so they must be
    /// sorted out before any such test.
    /// </summary>
    public const int FLIP_NONE = 0;

    /// <summary>Left and right change places.</summary>
    public const int FLIP_HORIZONTAL = 1;
    public const int FLIP_VERTICAL = 2;

    /// <summary>Half a turn.</summary>
    public const int FLIP_ROTATE = 3;
    public const int FLIP_ROTATE_LEFT = 4;
    public const int FLIP_ROTATE_RIGHT = 5;

    static bool imageClipWarning_;

    int flipmode_;

    /// <summary>How the next pictures are turned around. Whoever sets it sets it back.</summary>
    public void SetFlipMode(int flipmode) => flipmode_ = flipmode;

    public void DrawImage(Image image, float x, float y)
    {
        if (!CheckImage(image))
            return;
        image.CheckUse();
        if (image.optimizePass_ == 0)
        {
            // A standard size below 1 counts as none, and the size in pixels takes its place.
            var width = image.standardWidth_ >= 1 ? image.standardWidth_ : image.width_;
            var height = image.standardHeight_ >= 1 ? image.standardHeight_ : image.height_;
            _drawImage(image, x, y, width, height, 0, 0, width, height);
            return;
        }
        // Each block is drawn as a picture of its own, so blocks out of sight are culled singly.
        // With blocks 256 wide, column 2 lands at x + 512 and reads from 512.
        var (w, h) = (image.optimizeBlockWidth_, image.optimizeBlockHeight_);
        for (var row = 0; row < image.optimizeHeightNum_; row++)
            for (var column = 0; column < image.optimizeWidthNum_; column++)
                _drawImage(image, x + column * w, y + row * h, w, h, column * w, row * h, w, h);
    }

    /// <summary>A part of the picture in its own size.</summary>
    public void DrawImage(Image image, float dx, float dy, int sx, int sy, int width, int height)
    {
        if (CheckImage(image))
            _drawImage(image, dx, dy, width, height, sx, sy, width, height);
    }

    /// <summary>A part of the picture, stretched.</summary>
    public void DrawScaledImage(Image image, float dx, float dy, float width, float height, int sx, int sy, int swidth, int sheight)
    {
        if (CheckImage(image))
            _drawImage(image, dx, dy, width, height, sx, sy, swidth, sheight);
    }

    static bool CheckImage(Image image)
    {
        if (image == null)
            Log.Info("[drawImage] image=null", null);
        return image != null;
    }

    public void _drawImage(Image image, float dx, float dy, float width, float height, int sx, int sy, float swidth, float sheight)
    {
        // With matrices at work, x and y are not yet the place on the target, so they can't be
        // compared with the culling area.
        if (!culling_.IsEmpty && !CheckLocalMatrix() && IsCulled(dx, dy, width, height))
            return;
        image.CheckUse();
        if (hasImageClip_ && !ClipImage(image, ref dx, ref dy, ref width, ref height, ref sx, ref sy, ref swidth, ref sheight))
            return;

        // All turn about the middle of their own size. Mirrored pictures only show their texture the other way round, which
        // moves them when they are stretched. Pieces and quarter turns need more, and so does a move that a matrix changes.
        var isStretched = width != swidth || height != sheight;
        if (image.optimizePass_ == 0 && flipmode_ <= FLIP_ROTATE && (flipmode_ == FLIP_NONE || !isStretched || !CheckLocalMatrix()))
        {
            // Mirroring about the middle of the unstretched size moves a stretched picture. 100
            // units drawn 200 wide at 10 turn about 60, so 10 to 210 becomes -90 to 110, and 10 +
            // 100 - 200 is that -90.
            if ((flipmode_ & FLIP_HORIZONTAL) != 0)
                dx += swidth - width;
            if ((flipmode_ & FLIP_VERTICAL) != 0)
                dy += sheight - height;
            _drawBitmap(image, dx, dy, width, height, sx, sy, swidth, sheight, flipmode_);
            return;
        }
        if (flipmode_ != FLIP_NONE)
            PushMatrix(GetFlipMatrix(swidth / 2, sheight / 2));
        try
        {
            if (image.optimizePass_ == 0)
                _drawBitmap(image, dx, dy, width, height, sx, sy, swidth, sheight, FLIP_NONE);
            else
                DrawPieces(image, dx, dy, width, height, sx, sy, swidth, sheight);
        }
        finally
        {
            if (flipmode_ != FLIP_NONE)
                PopMatrix();
        }
    }

    /// <summary>
    /// The comparisons are strict: a picture that only touches the edge is still drawn.
    /// </summary>
    bool IsCulled(float x, float y, float width, float height) =>
        x > culling_.X + culling_.Width || y > culling_.Y + culling_.Height || x + width < culling_.X || y + height < culling_.Y;

    Matrix GetFlipMatrix(float px, float py) => flipmode_ switch
    {
        FLIP_ROTATE_LEFT => Matrix.RotateTemporary(-90, px, py),
        FLIP_ROTATE_RIGHT => Matrix.RotateTemporary(90, px, py),
        _ => Matrix.ScaleTemporary((flipmode_ & FLIP_HORIZONTAL) != 0 ? -1 : 1, (flipmode_ & FLIP_VERTICAL) != 0 ? -1 : 1, px, py),
    };

    /// <summary>Cuts the picture down to the image clip. False: nothing is left.</summary>
    bool ClipImage(Image image, ref float dx, ref float dy, ref float width, ref float height, ref int sx, ref int sy, ref float swidth, ref float sheight)
    {
        // These pictures are drawn unclipped. The flag is set even when no message is shown, so
        // there is one message at most.
        if (image.optimizePass_ != 0 && image.optimizeSeb_ != null)
        {
            if (!imageClipWarning_ && Config.PRINT)
                VantoPlugin.ShowToast("sebを使って最適化した画像に ImageClip は使えません。", 0);
            imageClipWarning_ = true;
            return true;
        }
        return ClipAxis(imageClip_[0], imageClip_[2], ref dx, ref width, ref sx, ref swidth, flipmode_ is FLIP_HORIZONTAL or FLIP_ROTATE or FLIP_ROTATE_RIGHT)
            && ClipAxis(imageClip_[1], imageClip_[3], ref dy, ref height, ref sy, ref sheight, flipmode_ is FLIP_VERTICAL or FLIP_ROTATE);
    }

    static bool ClipAxis(float clip, float clipSize, ref float d, ref float size, ref int s, ref float ssize, bool isMirrored)
    {
        // NaN in either value leaves this axis unclipped.
        if (float.IsNaN(clip) || float.IsNaN(clipSize))
            return true;
        var first = Math.Max(clip, d);
        var last = Math.Min(clip + clipSize, d + size);
        // The cut is carried over to the source in proportion. A target from 10, 100 long, showing
        // source 0 to 50 and clipped to 30 to 70, reads from 10 for a length of 20. Mirrored, the
        // same stretch is counted from the other end and starts at 20.
        var source = (first - d) / size * ssize + s;
        var sourceSize = (last - d) / size * ssize + s - source;
        s = isMirrored ? (int)(2 * s + ssize - (sourceSize + (int)source)) : (int)source;
        (d, size, ssize) = (first, last - first, sourceSize);
        // A target size of zero or less also ends here as false; the float division above doesn't
        // throw.
        return size > 0 && ssize > 0;
    }
}
