/*
 * Measures one clip for the report command. Run writes the .ogg, decodes it and lets each method
 * append its figures to the shared writer, so the order of calls is the order of the text, and an
 * instance serves for one Run. Levels suits effects too, while sections, seam, Check and balance
 * need a score. Balance works on the stems from before encoding; Levels, Sections and Seam work on
 * the decoded sound.
 */
namespace Larkmoor.Music;

/// <summary>Renders a clip, reads the result back as the game will, and says what it is like.</summary>
sealed class Report(Clip clip, string target)
{
    readonly StringWriter report = new();

    public string Run()
    {
        var take = clip.Render();
        string file = Path.Combine(target, clip.Name + ".ogg");
        Ogg.Write(file, take.Mix, take.Title, take.Loop);
        var heard = Ogg.Read(file);
        report.WriteLine($"== {clip.Name}: {take.Title}  {(double)heard.Length / Sound.Rate:0.00} s, {new FileInfo(file).Length / 1024} KB{(heard.Length == take.Mix.Length ? "" : ", WRONG LENGTH")}");
        Levels(heard);
        Picture.Draw(Path.Combine(target, clip.Name + ".png"), heard, take.Score);
        if (take.Score is not { } score)
            return report.ToString();
        Sections(heard, score);
        if (score.Loop)
            Seam(heard, score);
        Check.Run(score, report);
        Balance(score, take.Stems);
        return report.ToString();
    }

    void Levels(Sound heard)
    {
        var (whole, brief, moment) = Measure.Loudness(heard);
        double peak = Measure.TruePeak(heard);
        report.WriteLine($"  loudness {whole:0.0} LUFS, 3 s {brief:0.0}, 0.4 s {moment:0.0}, strike {Measure.Strike(heard):0.0}; true peak {peak:0.0} dB; crest {peak - whole:0.0}; "
            + $"correlation {Measure.Correlation(heard):0.00}, below 150 Hz {Measure.Correlation(heard, 150):0.00}");
        var bands = Measure.Bands(heard);
        // Shown against the third band, which therefore reads 0.
        report.WriteLine("  octaves to 250 Hz: " + string.Join("  ", bands.Select((b, i) => $"{Measure.Octaves[i]}: {b - bands[2]:+0;-0;0}")));
    }

    void Sections(Sound heard, Score score)
    {
        double bar = score.Beats * score.BeatSeconds * Sound.Rate;
        // A section ends where the next begins, and the last with the piece: marks at bars 0 and 8
        // of 16 give the ends 8 and 16.
        var ends = score.Marks.Skip(1).Select(m => m.Bar).Append(score.BarCount);
        report.WriteLine("  sections: " + string.Join("  ", score.Marks.Zip(ends, (mark, end) =>
            $"{mark.Name} {Measure.Loudness(heard.Cut((int)(mark.Bar * bar), (int)((end - mark.Bar) * bar))).Gated:0.0}")));
    }

    void Seam(Sound heard, Score score)
    {
        // Only the bar lines inside the piece, as a yardstick for the seam at 0: 16 bars of 2 s
        // give 2, 4 and so on to 30.
        var bars = Enumerable.Range(1, score.BarCount - 1).Select(b => b * score.Beats * score.BeatSeconds);
        report.WriteLine($"  seam: step {Math.Abs(heard.Left[0] - heard.Left[^1]):0.000}, treble {Measure.Click(heard, [0]):0.0} dB; worst bar line {Measure.Click(heard, bars):0.0} dB");
    }

    /// <summary>Level of each part, and how far the lead stands above everything else together in its own octaves.</summary>
    void Balance(Score score, Dictionary<string, Sound> stems)
    {
        var bands = stems.ToDictionary(s => s.Key, s => Measure.Bands(s.Value));
        foreach (var part in score.Parts)
            report.WriteLine($"  {part.Name,-9} {Measure.Loudness(stems[part.Name]).Gated,6:0.0} LUFS  " + string.Join(" ", bands[part.Name].Select(b => $"{b,5:0}"))
                + (part.Instrument == "kit" ? "" : $"   click {Measure.Click(stems[part.Name], part.Notes.Select(n => n.Start)):0}"));

        // Decibels can't simply be added, so the others are summed as powers: two at -20 give
        // 0.02, about -17, and a lead at -14 stands 3.0 above them. A stem named "lead" must
        // exist.
        var over = Enumerable.Range(3, 4).Select(b => bands["lead"][b] - 10 * Math.Log10(bands.Where(s => s.Key != "lead").Sum(s => Math.Pow(10, s.Value[b] / 10))));
        report.WriteLine("  lead over all others at 500, 1k, 2k, 4k: " + string.Join("  ", over.Select(o => $"{o:+0.0;-0.0}")));
    }
}
