namespace vanto.nexa.ui;

/// <summary>A picture that texts show between their letters. Sizes count for letters of height 12.</summary>
public class Pictograph
{
    public string Key { get; }
    public Seb Seb { get; set; }

    /// <summary>-1: it runs.</summary>
    public int Frame { get; set; }

    /// <summary>Drawings for each frame.</summary>
    public int Wait { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    /// <summary>Additional room behind it.</summary>
    public int Margin { get; set; }
    public Matrix Transform { get; set; }

    /// <summary>Percent.</summary>
    public int Scale { get; set; }

    /// <summary>It takes the colour of the text.</summary>
    public bool EnableColor { get; set; }

    public Pictograph(string key, Seb seb, int frame, int wait, int x, int y, int margin, int scale, bool enableColor)
    {
        Key = key;
        Set(seb, frame, wait, x, y, margin, scale, enableColor);
    }

    internal void Set(Seb seb, int frame, int wait, int x, int y, int margin, int scale, bool enableColor)
    {
        (Seb, Frame, Wait, X, Y) = (seb, frame, Math.Max(wait, 1), x, y);
        (Margin, Transform, Scale, EnableColor) = (margin, new Matrix(), scale, enableColor);
    }
}
