namespace Larkmoor.PackBuilder;

/// <summary>Letters with accents, put together from letter and mark: the fonts have few of them.</summary>
static class Accents
{
    /// <param name="Letters">Each with the letter that carries the mark.</param>
    /// <param name="Wide">For letters of even width, where it can't stand in the middle otherwise.</param>
    sealed record Mark(string Letters, string Dots, string? Wide = null, bool IsBelow = false);

    static readonly Mark[] marks =
    [
        new("ÀAÈEÌIÒOÙUàaèeìiòoùu", "#./.#"),
        new("ÁAÉEÍIÓOÚUÝYáaéeíióoúuýyĆCćcĹLĺlŃNńnŔRŕrŚSśsŹZźzģg", ".#/#."),
        new("ÂAÊEÎIÔOÛUâaêeîiôoûuĈCĉcĜGĝgĤHĥhĴJĵjŜSŝsŴWŵwŶYŷy", ".#./#.#", ".##./#..#"),
        new("ÃAÑNÕOãañnõoĨIĩiŨUũu", ".#.#/#.#."),
        new("ÄAËEÏIÖOÜUŸYäaëeïiöoüuÿy", "#.#", "#..#"),
        new("ÅAåaŮUůu", ".#./#.#/.#.", "##/##"),
        new("ĀAāaĒEēeĪIīiŌOōoŪUūu", "###", "####"),
        new("ĂAăaĔEĕeĞGğgĬIĭiŎOŏoŬUŭu", "#.#/.#.", "#..#/.##."),
        new("ĊCċcĖEėeĠGġgİIŻZżz", "#", "##"),
        new("ŐOőoŰUűu", ".#..#/#..#."),
        new("ČCčcĎDďdĚEěeŇNňnŘRřrŠSšsŤTťtŽZžz", "#.#/.#."),
        new("ÇCçcĢGĶKķkĻLļlŅNņnŖRŗrŞSşsŢTţtȘSșsȚTțt", ".#/#.", IsBelow: true),
        new("ĄAąaĘEęeĮIįiŲUųu", "#./.#", IsBelow: true),
    ];

    /// <param name="letters">Takes them. Those that it has stay, but for wide ones made for Japanese texts.</param>
    public static void Add(SortedDictionary<int, DotLetter> letters)
    {
        const int EndOfLatin1 = 0x100;
        letters['ı'] = letters['i'].WithoutDot();
        foreach (var mark in marks)
            foreach (var pair in mark.Letters.Chunk(2))
            {
                if (pair[0] < EndOfLatin1 && letters.ContainsKey(pair[0]))
                    continue;
                var letter = letters[pair[1]];
                string[] dots = (letter.Width % 2 == 0 && mark.Wide != null ? mark.Wide : mark.Dots).Split('/');
                letters[pair[0]] = mark.IsBelow ? letter.Over(dots) : (pair[1] is 'i' or 'j' ? letter.WithoutDot() : letter).Under(dots);
            }
    }
}
