namespace vanto.nexa.util;

// Languages with longer texts are drawn smaller.
partial class Language
{
    static void ChooseFontScale(Dictionary<string, List<LangPackRecord>> files)
    {
        (Font.requestFontScale_, Font.requestFontOffset_) = (100, 0);
        if (files == null)
            return;
        if (langPackScale_ == -1 && files.TryGetValue(TEXT_TABLE, out var texts))
            langPackScale_ = MeasureScale(texts);
        if (langPackScale_ < 1)
            langPackScale_ = 100;
        // Packs come from anywhere: whatever they say, the player can read the way back.
        langPackScale_ = Math.Clamp(langPackScale_, 50, 200);
        if (langPackCode_.StartsWith("th", StringComparison.OrdinalIgnoreCase))
            langPackScale_ = (int)(langPackScale_ * 0.85);
        Font.requestFontScale_ = langPackScale_;
    }

    /// <summary>How much of the width of an average original its translation may take, in percent, from some 20 long texts.</summary>
    static int MeasureScale(List<LangPackRecord> texts)
    {
        const int Samples = 20;
        var samples = texts.FindAll(record => record.From is [{ Length: >= 50 and < 200 }] && record.To.Count == 1);
        var font = new Font();
        var (sum, count) = (0, 0);
        for (var i = 0; i < samples.Count; i += Math.Max(samples.Count / Samples, 1))
        {
            var original = font.StringWidth(TextLayout.RemoveTag(samples[i].From[0]));
            var translation = font.StringWidth(TextLayout.RemoveTag(samples[i].To[0]));
            sum += translation == 0 ? 0 : original * 100 / translation;
            count++;
        }
        var scale = count == 0 ? 100 : sum / count;
        return scale >= 96 ? 100 : Math.Max(scale, 75);
    }
}
