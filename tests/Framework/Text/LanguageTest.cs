/*
 * Checks how the game picks its language, translates texts and copes with packs that are
 * incomplete or damaged. A Translator sets up a machine with a locale and a content folder and
 * starts once by itself. Ship then replaces the packs on disk, Start makes the program read them
 * anew, and SetLanguagePack switches as the player would. The language state is static, so each
 * Translator must be disposed, which brings back Japanese for other tests.
 */
using System.Diagnostics;
using System.Text;
using System.Text.RegularExpressions;

namespace Larkmoor.Tests.Framework.Text;

public class LanguageTest
{
    /// <summary>
    /// Kana, kanji and half-width katakana. The full-width long sound mark and middle dot lie
    /// outside the ranges and may stay in a translation.
    /// </summary>
    static readonly Regex japaneseLetters = new("[\u3041-\u3096\u30A1-\u30FA\u4E00-\u9FFF\uFF66-\uFF9D]");

    static IEnumerable<string> FrameworkTexts => Language.BUILTIN_TRANSLATE_TABLE.Concat(Language.BUILTIN_SOFTLABEL_TABLE).Select(row => row[0]);

    [Fact]
    public void An_English_machine_gets_English()
    {
        using var _ = new Translator("en", "GB");
        Assert.Equal("Menu", Language.TranslateSoftLabel("メニュー"));
        Assert.Equal("Lark Open", Language.LT("ｵｰﾌﾟﾝ大会"));
        Assert.All(FrameworkTexts, text => Assert.DoesNotMatch(japaneseLetters, Language.LT(text)));
    }

    [Fact]
    public void A_Japanese_machine_gets_Japanese()
    {
        using var _ = new Translator("ja", "JP");
        Assert.Equal("メニュー", Language.TranslateSoftLabel("メニュー"));
        // Backslashes come back as yen signs, and upper and lower case count as equal. One text is
        // left out of the comparison.
        Assert.All(FrameworkTexts.Where(text => text != "電源キーを押さないでください。"), text => Assert.Equal(text.Replace('\\', '¥'), Language.LT(text), ignoreCase: true));
    }

    [Fact]
    public void The_player_switches_languages_at_any_time()
    {
        using var _ = new Translator("en", "US");
        // Japanese comes twice, the second time after German and English, so words left over from
        // an earlier pack would show.
        foreach (var (file, texts) in new[]
        {
            (Language.VANTO_JAPANESE, "メニュー はい ｵｰﾌﾟﾝ大会 特徴情報"), ("de.csv", "Menü Ja Lerchen-Open Themen"),
            (Language.VANTO_ENGLISH, "Menu Yes Lark Open Features"), (Language.VANTO_JAPANESE, "メニュー はい ｵｰﾌﾟﾝ大会 特徴情報"),
        })
        {
            Assert.True(Language.SetLanguagePack(file, null, true));
            Assert.Equal(texts, string.Join(' ', Language.TranslateSoftLabel("メニュー"), Language.LT("はい"), Language.LT("ｵｰﾌﾟﾝ大会"), Language.TranslateSoftLabel("特徴情報")));
        }
    }

    [Fact]
    public void A_German_machine_gets_the_German_pack()
    {
        // No pack is chosen here. The start alone finds the German one, though it is made for
        // another country.
        using var _ = new Translator("de", "AT");
        Assert.Equal(["de-DE", "Menü", "Lerchen-Open"], [Language.GetLanguageCode(), Language.TranslateSoftLabel("メニュー"), Language.LT("ｵｰﾌﾟﾝ大会")]);
        Assert.Equal(["Deutsch", "English", "日本語"], Language.systemLangPackFiles_.Select(row => row[0]).Order(StringComparer.Ordinal));
        Assert.Contains("\tGrün\t", ReadTable("tenantData.txt"));
        // The table stands in the program; only a few words of the framework are in its own packs.
        Assert.Equal("Rekorde", Language.LT("ﾊｲｽｺｱ"));
    }

    [Fact]
    public void A_chosen_pack_speaks_everywhere_until_its_file_is_gone()
    {
        using var machine = new Translator("en", "US");
        var pack = Pack("fr-FR", ("lib.language", "はい", "Oui"), ("lib.language", "メニュー", "Carte"), ("text", "ｵｰﾌﾟﾝ大会", "Coupe"), ("tenantdata", "グリーン", "Vert"));
        // Ship writes the whole language.dat, so the German pack is gone from here on. The running
        // program learns of it only at the next start.
        machine.Ship(("fr.csv", pack));
        machine.Start();
        Assert.Equal(["English", "日本語", "Français"], Language.systemLangPackFiles_.Select(row => row[0]));
        // This layout gets its text while the language is English and is drawn only after the
        // switch, which must translate it anew.
        var kept = new TextLayout();
        kept.SetText("はい");
        Assert.True(Language.SetLanguagePack("fr.csv", null, true));

        // The first pass checks the switch itself, the second the choice as it was stored, after a
        // new start.
        for (var start = 0; start < 2; start++, machine.Start())
        {
            Assert.Equal("fr-FR", Language.GetLanguageCode());
            Assert.Equal(["Oui", "Carte", "Coupe"], [Language.LT("はい"), Language.TranslateSoftLabel("メニュー"), Language.LT("ｵｰﾌﾟﾝ大会")]);
            // What it leaves out is English.
            Assert.Equal("No", Language.LT("いいえ"));
            Assert.Contains("\tVert\t", ReadTable("tenantData.txt"));
        }
        kept.Draw(new Graphics(), 0, 0);
        Assert.Equal("Oui", kept.textBlocks_[0].text_);

        // The chosen fr.csv is no longer there, so the start falls back to the language of the
        // machine. The German pack does not fit it and is not taken.
        machine.Ship(("de.csv", Pack("de-DE")));
        machine.Start();
        Assert.Equal(["Yes", "Menu", "Lark Open"], [Language.LT("はい"), Language.TranslateSoftLabel("メニュー"), Language.LT("ｵｰﾌﾟﾝ大会")]);
        Assert.Equal("en-US", Language.GetLanguageCode());
    }

    /// <summary>
    /// Hong Kong gets the Taiwan pack and Singapore that of China, Canada shares the French one,
    /// and Polish, which has no pack, ends at English.
    /// </summary>
    [Theory]
    [InlineData("zh", "HK", "zh-TW")]
    [InlineData("zh", "SG", "zh-CN")]
    [InlineData("fr", "CA", "fr-FR")]
    [InlineData("pl", "PL", "en-US")]
    public void The_machine_gets_the_closest_language(string language, string country, string code)
    {
        using var machine = new Translator(language, country);
        machine.Ship(("a.csv", Pack("zh-CN")), ("b.csv", Pack("zh-TW")), ("c.csv", Pack("fr-FR")));
        // The Translator has already started once with the shipped packs. Without the stored
        // preferences the next start chooses like a first one.
        PreferenceStore.DeleteAll();
        machine.Start();
        Assert.Equal(code, Language.GetLanguageCode());
    }

    [Fact]
    public void A_hostile_pack_does_no_harm()
    {
        using var machine = new Translator("en", "US");
        // The numbers serve for two formulas that point at each other and one that points at a
        // number without a text. All three texts must stay English.
        var (first, second, third) = (Number("text", "池"), Number("text", "橋"), Number("text", "雨"));
        machine.Ship(("fr.csv", Pack("fr-FR", ("tenantdata", "グリーン", "V\te\tr\tt"), ("text", "雪", "<si=99999999><bl=2147483647><st=9><co=zz><kr=2><btn=x,y><pic=?,∞>Neige<ff"))
            + $"\n\"@scale\",\"2147483647\"\n\"#99999999999999\",\"?\"\n\"#{first}\",\"=#{second}\"\n\"#{second}\",\"=#{first}\"\n\"#{third}\",\"=#99999\""));
        machine.Start();
        // Tabs per line, counted before the switch, to compare with the table after it.
        var columns = ReadTable("tenantData.txt").Split('\n').Select(line => line.Count(c => c == '\t')).ToArray();
        Assert.True(Language.SetLanguagePack("fr.csv", null, true));
        // A tab in a name moves no other column.
        Assert.Equal(columns, ReadTable("tenantData.txt").Split('\n').Select(line => line.Count(c => c == '\t')));
        Assert.Equal(["Pond", "Bridge", "Rain"], [Language.LT("池"), Language.LT("橋"), Language.LT("雨")]);
        // The upper bound shows that the huge scale and tag values do not reach the layout
        // unchecked.
        Assert.InRange(TextLayout.Draw(new Graphics(), "雪", 0, 0, 100, 40, 0, 2, 17, false).Width, 1, 10_000);
    }

    [Fact]
    public void A_ring_of_all_texts_takes_no_time()
    {
        using var machine = new Translator("en", "US");
        var numbers = File.ReadLines(Path.Combine(Repository.Root, "content/language/numbers.tsv")).Select(line => line.Split('\t')[0]).Where(n => int.TryParse(n, out _)).ToArray();
        // Each text points to the next, and the modulo leads the last back to the first: of three,
        // 1 to 2, 2 to 3, 3 to 1. Following the whole ring anew from each text would take steps by
        // the square of their count.
        var ring = numbers.Select((number, i) => $"\"#{number}\",\"=#{numbers[(i + 1) % numbers.Length]}\"");
        machine.Ship(("fr.csv", Pack("fr-FR") + "\n" + string.Join('\n', ring)));
        machine.Start();
        var watch = Stopwatch.StartNew();
        Assert.True(Language.SetLanguagePack("fr.csv", null, true));
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 1);
        Assert.Equal("Pond", Language.LT("池"));
    }

    /// <summary>
    /// An unknown number, a formula that starts at letter 5000 of a text, and a line without a
    /// comma. Only the second has a place for the number that Format fills in.
    /// </summary>
    [Theory]
    [InlineData("\"#99999\",\"?\"")]
    [InlineData("\"#{0}\",\"=MID(#1,5000,1)\"")]
    [InlineData("no comma")]
    public void A_damaged_pack_leaves_the_language_as_it_was(string line)
    {
        using var machine = new Translator("ja", "JP");
        machine.Ship(("fr.csv", Pack("fr-FR") + "\n" + string.Format(line, Number("text", "池"))));
        machine.Start();
        Assert.False(Language.SetLanguagePack("fr.csv", null, true));
        Assert.Equal(["はい", "ja-JP"], [Language.LT("はい"), Language.GetLanguageCode()]);
    }

    [Fact]
    public void A_language_is_given_up_when_two_starts_in_a_row_never_came_to_the_title()
    {
        using var machine = new Translator("de", "DE");
        // One may be a power cut, or the player's own doing.
        foreach (var comesToTitle in new[] { false, true, false, false })
        {
            // The failed start before the good one no longer counts. In the last pass just one
            // failure lies behind, so German still holds; the start after it finds two in a row.
            machine.Start(comesToTitle);
            Assert.Equal("de-DE", Language.GetLanguageCode());
        }
        // The second start shows that English stays, although the first one came to the title.
        for (var start = 0; start < 2; start++)
        {
            machine.Start();
            Assert.Equal("en-US", Language.GetLanguageCode());
        }
    }

    [Fact]
    public void A_template_is_a_pack_of_the_original_texts()
    {
        using var machine = new Translator("en", "US");
        Language.MakeLangPackTemplate(true, 138, out var file, out var template);
        Assert.Equal("output_ja.csv", file);
        // The contents are passed in as bytes, so no file in language.dat is needed. The second
        // pass shows that they outlast a start.
        Assert.True(Language.SetLanguagePack("https://example.org/pack", Encoding.UTF8.GetBytes(template), true));
        for (var start = 0; start < 2; start++, machine.Start())
        {
            Assert.Equal(["メニュー", "ｵｰﾌﾟﾝ大会", "ｸﾗﾌﾞﾊｳｽ"], [Language.TranslateSoftLabel("メニュー"), Language.LT("ｵｰﾌﾟﾝ大会"), Language.LT("ｸﾗﾌﾞﾊｳｽ")]);
            Assert.Contains("\tグリーン\t", ReadTable("tenantData.txt"));
        }
    }

    [Fact]
    public void Formulas_build_names_from_others()
    {
        using var machine = new Translator("en", "US");
        var (pond, bridge, rain) = (Number("text", "池"), Number("text", "橋"), Number("text", "雨"));
        // MID with 1 and -1 drops the last letter, so Étangs gives Étang. The third text points to
        // a formula, which must be worked out first.
        machine.Ship(("fr.csv", Pack("fr-FR", ("text", "池", "Étangs"), ("text", "橋", $"=MID(#{pond},1,-1)&' vert'"), ("text", "雨", $"=#{bridge}"))));
        machine.Start();
        Assert.True(Language.SetLanguagePack("fr.csv", null, true));
        Assert.Equal(["Étang vert", "Étang vert"], [Language.LT("橋"), Language.LT("雨")]);
    }

    [Fact]
    public void One_text_is_found_however_it_is_written()
    {
        using var _ = new Translator("en", "US");
        // The last two rows, one empty and one without a translation, must not disturb the others.
        Language.SetTextTable([["甲<br>乙", "A"], ["<co=0070FF>丙</co>", "B"], ["<co=1,2,3>丁", "C"], ["戊～", "D"], ["", ""], ["己"]]);
        Assert.Equal("A", Language.LT("甲\n乙"));
        // A tag that is not part of the key stays where it was, in front here and behind in the
        // next line.
        Assert.Equal("<po=c>A", Language.LT("<po=c>甲<br>乙"));
        Assert.Equal("A</co></si>", Language.LT("甲<br>乙</co></si>"));
        // Hex 0070FF equals 0,112,255, since 70 is 112. The case of the digits, a closing tag at
        // the end and the two kinds of wave make no difference either.
        Assert.Equal(["B", "B", "C", "C", "D"], [Language.LT("<co=0070ff>丙</co>"), Language.LT("<co=0,112,255>丙</co>"), Language.LT("<co=010203>丁"), Language.LT("<co=1,2,3>丁</co>"), Language.LT("戊〜")]);
        // Names that players gave are not translated.
        Assert.Equal("はい", Language.LT("\bはい"));
    }

    /// <summary>
    /// The code hi turns on the codes of the font, hi-IN leaves Unicode as it is. The letter क
    /// becomes 00B7 00A4, and the vowel sign that follows it in Unicode moves in front. Latin
    /// letters, digits and signs keep their codes.
    /// </summary>
    [Theory]
    [InlineData("hi", "कि", "00E7 00B7 00A4")]
    [InlineData("hi", "कर्म", "00B7 00A4 00D7 00FC")]
    [InlineData("hi", "12, a!", "0031 0032 002C 0020 0061 0021")]
    [InlineData("hi-IN", "कि", "0915 093F")]
    public void Hindi_is_written_for_its_font(string language, string text, string codes)
    {
        using var machine = new Translator("hi");
        machine.Ship(("hi.csv", Pack(language)));
        machine.Start();
        Assert.True(Language.SetLanguagePack("hi.csv", null, true));
        Assert.Equal(codes, string.Join(' ', Language.UnicodeToChanakya(text).Select(c => $"{(int)c:X4}")));
    }

    /// <summary>
    /// Three head lines, then one line per text with its number and translation. The translation is
    /// not escaped, so a quote in it would end the cell early.
    /// </summary>
    static string Pack(string code, params (string File, string Japanese, string Translation)[] texts) =>
        string.Join('\n', [$"\"@title\",\"{(code == "fr-FR" ? "Français" : code)}\"", $"\"@language\",\"{code}\"", "\"@scale\",\"100%\"",
            .. texts.Select(text => $"\"#{Number(text.File, text.Japanese)}\",\"{text.Translation}\"")]);

    static int Number(string file, string japanese) => Translator.GetNumber(file, japanese);

    /// <summary>
    /// Opens the pack on each call, so the lines are read in the language that holds at that
    /// moment.
    /// </summary>
    static string ReadTable(string name)
    {
        using var pack = new JarInflater(AssetReader.GetData("xls.dat"));
        return string.Join('\n', StringUtil.LoadStringArray(pack, name));
    }
}
