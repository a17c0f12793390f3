/*
 * Draws one line of text through Letters.Current, placed from the corner of the clip and cut to
 * the GUI group, and reports it to TextWatch.
 */
namespace vanto.nexa.ui;

partial class Graphics
{
    /// <summary>Draws a text at once, in one line.</summary>
    /// <param name="position">Pixels from the corner of the clip.</param>
    void DrawLabel(GUIStyle style, RectF position, string text)
    {
        if (style.Face is not { } face)
            return;
        UpdateGUIGroup();
        var left = clipRegion_.left + position.X;
        var top = clipRegion_.top + position.Y + (style.isCentred ? (position.Height - style.fontSize) / 2 : 0);
        // This rectangle counts from the bottom: with a height of 1080, a group ending at 300
        // starts at 780. Sizes below zero become 0.
        var clip = new Area(guiGroupRect_.left, height_ - guiGroupRect_.bottom, Math.Max(guiGroupRect_.Width(), 0), Math.Max(guiGroupRect_.Height(), 0));
        TextWatch.Drawn?.Invoke(text, new RectF(left, top, style.CalcWidth(text), style.fontSize),
            new RectF(guiGroupRect_.left, guiGroupRect_.top, guiGroupRect_.Width(), guiGroupRect_.Height()));
        Letters.Current.Draw(text, left, top, height_, face, style.fontSize, style.fontStyle, style.textColor, clip);
        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall("* DrawString", 1);
    }
}
