namespace vanto.nexa.ui;

/// <summary>Another size, place and anchor for one text, for languages that need them.</summary>
public partial class TextFormat;
