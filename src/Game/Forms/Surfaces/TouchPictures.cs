namespace surface;

/// <summary>
/// Pictures of buttons, and the pieces that lie on them. Places count on a picture of the width that the surface names;
/// the real one may be larger or smaller.
/// </summary>
/// <param name="widths">Width of each picture on which the pieces were measured.</param>
/// <param name="pieces">Rows of picture, place x and y, source x, y, width and height.</param>
/// <param name="scale">Size in which the surface draws.</param>
public sealed class TouchPictures(string[] files, int[] widths, int[][] pieces, float scale)
{
    public const int T_IMG = 0;
    public const int T_X = 1;
    public const int T_Y = 2;
    public const int T_U = 3;
    public const int T_V = 4;
    public const int T_W = 5;
    public const int T_H = 6;

    readonly Image[] images = new Image[files.Length];
    readonly float[] rect = new float[4];

    /// <summary>Pictures that the archive lacks stay empty, and nothing is drawn for them.</summary>
    public void Load(JarInflater archive)
    {
        for (var i = 0; i < files.Length; i++)
        {
            if (archive.GetSize(files[i]) != -1)
                images[i] = Image.Load(archive.GetData(files[i]), Image.Format.Default, Image.Filter.Default);
        }
    }

    public Image GetImage(int index) => images[index];

    /// <summary>Place and size {x, y, width, height} in which a piece is drawn. The next call uses the array again.</summary>
    public float[] GetRect(int piece)
    {
        var row = pieces[piece];
        (rect[0], rect[1], rect[2], rect[3]) = (scale * row[T_X], scale * row[T_Y], scale * row[T_W], scale * row[T_H]);
        return rect;
    }

    public void Draw(Graphics g, float x, float y, int piece) =>
        Draw(g, x, y, scale * pieces[piece][T_W], scale * pieces[piece][T_H], piece);

    public void Draw(Graphics g, float x, float y, float w, float h, int piece)
    {
        var row = pieces[piece];
        if (images[row[T_IMG]] is not { } image)
            return;
        var ratio = GetRatio(row);
        g.DrawScaledImage(image, x + scale * row[T_X], y + scale * row[T_Y], w, h,
            (int)(ratio * row[T_U] + 0.5f), (int)(ratio * row[T_V] + 0.5f), (int)(ratio * row[T_W] + 0.5f), (int)(ratio * row[T_H] + 0.5f));
    }

    float GetRatio(int[] row) => (float)images[row[T_IMG]].GetWidth() / widths[row[T_IMG]];

    /// <summary>What a touch effect needs to let a piece fly off; null without a picture.</summary>
    public object GetEffect(int piece)
    {
        var row = pieces[piece];
        if (images[row[T_IMG]] is not { } image)
            return null;
        var ratio = GetRatio(row);
        return new object[]
        {
            image,
            new[] { scale * row[T_W], scale * row[T_H], ratio * row[T_U], ratio * row[T_V], ratio * row[T_W], ratio * row[T_H] },
        };
    }
}
