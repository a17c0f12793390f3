namespace form;

// Colours that several screens share. A screen's own colours stand in its file.
partial class SubForm
{
    // Behind headings, captions, values, lists and texts.
    static readonly int headingColor = Graphics.GetColorOfRGB(135, 230, 255), captionColor = Graphics.GetColorOfRGB(154, 185, 199);
    static readonly int valueColor = Graphics.GetColorOfRGB(204, 226, 232), panelColor = Graphics.GetColorOfRGB(217, 239, 245);
    static readonly int trackColor = Graphics.GetColorOfRGB(230, 246, 250), paperColor = Graphics.GetColorOfRGB(251, 254, 255);

    // Cells and tables.
    static readonly int cellColor = Graphics.GetColorOfRGB(193, 251, 255), cellLineColor = Graphics.GetColorOfRGB(172, 202, 208);
    static readonly int cellMarkColor = Graphics.GetColorOfRGB(149, 244, 123), tableLineColor = Graphics.GetColorOfRGB(223, 222, 255);
    static readonly int chosenValueColor = Graphics.GetColorOfRGB(138, 232, 255);

    // Texts.
    static readonly int nameColor = Graphics.GetColorOfRGB(143, 122, 81), labelColor = Graphics.GetColorOfRGB(0, 6, 255);
    static readonly int stateColor = Graphics.GetColorOfRGB(137, 87, 53), unknownColor = Graphics.GetColorOfRGB(150, 150, 150);
}
