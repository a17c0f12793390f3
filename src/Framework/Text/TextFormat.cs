namespace vanto.nexa.ui;

/// <summary>Another size, place and anchor for one text, for languages that need them.</summary>
public partial class TextFormat
{
    /// <summary>-1 keeps the size.</summary>
    public int font_ = -1;

    public float GetX(float x) => x;
    public float GetY(float y) => y;
    public int GetAnchor(int anchor) => anchor;
}
