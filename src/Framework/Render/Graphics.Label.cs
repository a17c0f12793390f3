namespace vanto.nexa.ui;

partial class Graphics
{
    /// <summary>Draws a text at once, in one line.</summary>
    /// <param name="position">Pixels from the corner of the clip.</param>
    void DrawLabel(GUIStyle style, RectF position, string text) { }
}
