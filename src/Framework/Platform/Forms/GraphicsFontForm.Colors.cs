/*
 * Turns a screen picture of a text in signal colours into the finished image with the ordered
 * font, outline and shadow colours. Capture reads the pixels from the GPU, cuts them to the text
 * and lets Smooth soften stepped edges. Convert then judges from the mix of red, black, white and
 * blue in a pixel which part it belongs to and how far it covers the ground. Capture depends on
 * captureRect_, so a Draw must have set it before.
 */
namespace vanto.nexa.form;

// From the colours on the screen to those of the title: blue is the ground, red the letters, black and white are outlines.
partial class GraphicsFontForm
{
    /// <summary>
    /// Convert searches for exactly this value to find the top and bottom rows of the letters;
    /// softened reds don't count.
    /// </summary>
    static readonly Rgba Letter = new(1, 0, 0, 1);

    /// <summary>The text as the screen shows it, with soft edges.</summary>
    Image Capture()
    {
        // In percent. The 0.1 keeps a ratio a hair below a whole number from being cut to the next
        // lower one.
        var scale = (int)(app_.GetScaleRatio(false) + 0.1f);
        // Drawing units become pixels: 10 units at scale 150 are 15 pixels.
        var (left, top) = ((int)(view_?.x_ ?? 0) + (int)captureRect_.X * scale / 100, (int)(view_?.y_ ?? 0) + (int)captureRect_.Y * scale / 100);
        var (width, height) = ((int)captureRect_.Width * scale / 100, (int)captureRect_.Height * scale / 100);
        (width, height) = (Math.Min(width, Machine.Window.Width - left), Math.Min(height, Machine.Window.Height - top));
        var screen = new int[width * height];
        Machine.Gpu.Read(left, top, width, height, screen);

        var text = ArrayUtil.GetTrimArea(width, height, (x, y) => (screen[y * width + x] | Graphics.BLACK) == Graphics.BLUE);
        // A border of ground, 7 pixels at scale 150, which leaves room for the shadow that Convert
        // puts two rows lower.
        var margin = scale * 5 / 100;
        var (cutWidth, cutHeight) = ((int)text.Width + 2 * margin, (int)text.Height + 2 * margin);
        var pixels = new Rgba[cutWidth * cutHeight];
        for (var i = 0; i < pixels.Length; i++)
        {
            // The border can reach beyond what was read; such pixels are filled with ground
            // instead of being looked up.
            var (x, y) = ((int)text.X - margin + i % cutWidth, (int)text.Y - margin + i / cutWidth);
            var isInside = x >= 0 && x < width && y >= 0 && y < height;
            pixels[i] = Graphics.ArgbToColor(isInside ? screen[y * width + x] | Graphics.BLACK : Graphics.BLUE);
        }
        Smooth(pixels, cutWidth, cutHeight);
        return MakeImage(pixels, cutWidth, cutHeight);
    }

    static Image MakeImage(Rgba[] pixels, int width, int height)
    {
        var image = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Default);
        image.SetPixels(0, 0, width, height, pixels, 0);
        return image;
    }

    static void Smooth(Rgba[] pixels, int width, int height)
    {
        // Averages come from this untouched copy, so the second pass doesn't blur what the first
        // has blurred. The steps themselves are searched in the changing pixels.
        var source = (Rgba[])pixels.Clone();
        for (var pass = 0; pass < 2; pass++)
        {
            for (var y = 0; y < height; y++)
                SmoothLine(pixels, source, y * width, 1, width);
            for (var x = 0; x < width; x++)
                SmoothLine(pixels, source, x, width, height);
        }
    }

    /// <summary>
    /// Works on a row (step 1) or a column (step is the image width), so one search serves both
    /// directions.
    /// </summary>
    static void SmoothLine(Rgba[] pixels, Rgba[] source, int first, int step, int length)
    {
        var (line, isStair) = (new Rgba[length], new bool[length]);
        for (var i = 0; i < length; i++)
            line[i] = pixels[first + i * step];
        AntiAliasing(line, isStair);
        for (var i = 0; i < length; i++)
        {
            if (!isStair[i])
                continue;
            var (sum, count) = (new Rgba(0, 0, 0, 1), 0);
            for (var near = Math.Max(i - 1, 0); near <= Math.Min(i + 1, length - 1); near++)
            {
                // Letter pixels are left out of the average, or their red would bleed into outline
                // and ground.
                if (source[first + near * step] is var color && IsLetter(color))
                    continue;
                sum = new Rgba(sum.R + color.R, sum.G + color.G, sum.B + color.B, 1);
                count++;
            }
            if (count > 0)
                pixels[first + i * step] = new Rgba(sum.R / count, sum.G / count, sum.B / count, 1);
        }
    }

    /// <summary>Finds the steps of slanted edges: a short pattern that comes again and again along the line.</summary>
    public static void AntiAliasing(Rgba[] line, bool[] check)
    {
        // Takes two runs of like pixels as the pattern and marks its repeats, not its first
        // occurrence. In A A B A A B A the pattern from 0 is A A B, length 3, and pixels 3 to 5
        // are marked.
        for (var start = 0; start < line.Length; start++)
        {
            if (IsLetter(line[start]))
                continue;
            var length = 0;
            for (var changes = 0; changes < 2 && start + length + 1 < line.Length; length++)
                changes += IsAlike(start + length) ? 0 : 1;
            if (length is < 2 or > 4)
                continue;
            // Colour is compared with the previous repeat, shape with the first, so a slow drift
            // of colour doesn't end the run. The upper bound keeps IsAlike, which reads one pixel
            // ahead, inside the line.
            for (var at = start + length; at < line.Length - length && CheckPixel(line[at], line[at - length], 100); at += length)
            {
                if (!Enumerable.Range(0, length).All(i => IsAlike(at + i) == IsAlike(start + i) && !IsLetter(line[at + i])))
                    break;
                Array.Fill(check, true, at, length);
            }
        }

        bool IsAlike(int i) => CheckPixel(line[i], line[i + 1], 50);
    }

    /// <summary>
    /// The limit counts in steps of 255 while channels run from 0 to 1. A difference equal to the
    /// limit fails, and alpha is ignored.
    /// </summary>
    public static bool CheckPixel(Rgba p1, Rgba p2, int max) =>
        Math.Abs(p1.R - p2.R) < max / 255f && Math.Abs(p1.G - p2.G) < max / 255f && Math.Abs(p1.B - p2.B) < max / 255f;

    static bool IsLetter(Rgba color) => color.R - color.G > 30 / 255f && color.R - color.B > 30 / 255f;

    /// <summary>Gives a text from the screen the colours that were ordered, and cuts off what is empty around it.</summary>
    public static Image Convert(GraphicsFont.Data data, Image img)
    {
        var (width, height) = (img.width_, img.height_);
        var pixels = img.GetPixels(0, 0, width, height, null, 0);
        // Pure blue becomes fully transparent, and black blended with ground becomes partly
        // transparent black: a blue of 0.75 gives alpha 0.25.
        for (var i = 0; i < pixels.Length; i++)
            if (pixels[i] is { R: 0, G: 0, B: > 0, A: > 0 } ground)
                pixels[i] = new Rgba(0, 0, 0, 1 - ground.B);

        // The text's shape moved two rows down. It is built before the colouring loop, which
        // overwrites the pixels it is taken from.
        var shadows = new Rgba[pixels.Length];
        if (data.ShadowColor.A > 0)
            for (var i = 0; i + 2 * width < pixels.Length; i++)
                if (pixels[i].A > 0)
                    shadows[i + 2 * width] = data.ShadowColor with { A = pixels[i].A == 1 && data.OutlineColors.Length < 2 ? 1 - pixels[i].B : pixels[i].A };

        // Without any pure letter pixel both searches give -1, which the division turns into row 0
        // if the width is above 1.
        var (first, last) = (Array.IndexOf(pixels, Letter) / width, Array.LastIndexOf(pixels, Letter) / width);
        for (var i = 0; i < pixels.Length; i++)
        {
            var (color, shadow) = (Color(data, pixels[i], shadows[i], i / width - first, last - first + 1), shadows[i]);
            // Lays a translucent colour over the shadow. Where Color returned the shadow itself,
            // mixing is skipped, since adding the alphas would count it twice.
            pixels[i] = color.A < 1 && shadow.A > 0 && color != shadow
                ? Mix(shadow, color, color.A) with { A = Math.Min(color.A + shadow.A, 1) }
                : color;
        }

        var area = ArrayUtil.GetTrimArea(width, height, (x, y) => pixels[y * width + x].A == 0);
        var (left, top, cutWidth, cutHeight) = (Math.Max((int)area.X, 0), Math.Max((int)area.Y, 0), (int)area.Width, (int)area.Height);
        return MakeImage([.. Enumerable.Range(0, cutWidth * cutHeight).Select(i => pixels[(top + i / cutWidth) * width + left + i % cutWidth])], cutWidth, cutHeight);
    }

    /// <param name="row">Of the letters, which have so many.</param>
    static Rgba Color(GraphicsFont.Data data, Rgba p, Rgba shadow, int row, int rows)
    {
        // One outline is black on the screen. Of two, the inner one is white.
        var (black, white) = (data.OutlineColors.LastOrDefault(), data.OutlineColors.FirstOrDefault());
        var (hasOutline, isDouble) = (data.OutlineColors.Length > 0, data.OutlineColors.Length > 1);
        // Red over blue is demanded only with an outline; without one, letters border directly on
        // the ground and may hold much blue.
        if (p.R > p.G && p.A == 1 && (p.R > p.B || !hasOutline))
        {
            var color = GetLetterColor(data, row, rows);
            // Against a white inner outline green measures the outline's share, against a black
            // one the missing red does: red 0.75 is a quarter outline.
            return isDouble ? Mix(color, white, p.G) : hasOutline ? Mix(color, black, 1 - p.R) : color;
        }
        // Must come before the grey test, which black would pass too, losing the alpha that
        // Convert gave it.
        if (p is { R: 0, G: 0, B: 0 })
            return black with { A = hasOutline ? p.A : 0 };
        // Comparing the channels with themselves in rotated order tests for grey, the blend of the
        // black and white outlines; red is then the share of white.
        if (CheckPixel(p, new Rgba(p.G, p.B, p.R, 1), 128))
            return isDouble ? Mix(black, white, p.R) : black;
        // An outline's soft edge on the ground: with two outlines, (0.25, 0.25, 1) becomes the
        // inner colour at alpha 0.25.
        return p.R == p.G && p.B > p.R ? isDouble ? white with { A = p.G } : black with { A = 1 - p.B } : shadow;
    }

    /// <summary>From top to bottom through one, two or three colours.</summary>
    static Rgba GetLetterColor(GraphicsFont.Data data, int row, int rows)
    {
        var (colors, easing) = (data.FontColors, data.FontColorEasing ?? []);
        if (colors.Length < 2)
            return colors.FirstOrDefault();
        // With three colours an odd row goes to the lower half: 7 rows split into 3 and 4.
        var upper = colors.Length == 2 ? rows : rows / 2;
        return row < upper
            ? Fade(colors[0], colors[1], upper, row, easing.ElementAtOrDefault(0))
            : Fade(colors[1], colors[2], rows - upper, row - upper, easing.Length > 1 ? easing[1] : easing.ElementAtOrDefault(0));
    }

    /// <summary>
    /// Rows count from 0, so the last one is rows - 1, and that is passed as the length of the
    /// fade.
    /// </summary>
    static Rgba Fade(Rgba from, Rgba to, int rows, int row, int easing) => Mix(from, to, Graph.Easing(0f, 1f, rows - 1, row, easing));
    static Rgba Mix(Rgba from, Rgba to, float share) => Image.ColorLerpUnclamped(from, to, share);
}
