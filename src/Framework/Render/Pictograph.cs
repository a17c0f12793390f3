namespace vanto.nexa.ui;

/// <summary>A picture that texts show between their letters. Sizes count for letters of height 12.</summary>
/// <param name="frame">-1: it runs.</param>
/// <param name="wait">Drawings for each frame.</param>
/// <param name="margin">Additional room behind it.</param>
/// <param name="scale">Percent.</param>
/// <param name="enableColor">It takes the colour of the text.</param>
public class Pictograph(string key, Seb seb, int frame, int wait, int x, int y, int margin, int scale, bool enableColor)
{
    public string Key { get; } = key;
    public Seb Seb { get; set; } = seb;
    public int Frame { get; set; } = frame;
    public int Wait { get; set; } = Math.Max(wait, 1);
    public int X { get; set; } = x;
    public int Y { get; set; } = y;
    public int Margin { get; set; } = margin;
    public Matrix Transform { get; set; } = new();
    public int Scale { get; set; } = scale;
    public bool EnableColor { get; set; } = enableColor;
}
