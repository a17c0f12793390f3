/*
 * Checks the scores of the looping music for their form, and the renderer and Ogg writer for
 * giving the same result twice. The score test looks at the written notes without rendering them.
 * The other renders a clip, writes it to temporary files and reads one back.
 */
using Larkmoor.Music;

namespace Larkmoor.Tests;

public class MusicTest
{
    static readonly string Folder = Path.Combine(Repository.Root, "content/sound");

    public static TheoryData<string> Loops => new(["main", "main2", "title", "lesson", "merry", "competition", "ceremony"]);

    [Theory, MemberData(nameof(Loops))]
    public void Each_piece_of_music_is_a_whole_composition(string name)
    {
        var score = Score.Read(Path.Combine(Folder, name + ".score"));

        Assert.True(score.Loop);
        Assert.InRange(score.Length, 59, 120);
        foreach (string part in new[] { "lead", "comp", "bass", "drums" })
            Assert.True(score.Parts.Single(p => p.Name == part).Notes.Count > 40, part);

        // Two sections of eight bars that differ in their tune.
        var lead = score.Parts.Single(p => p.Name == "lead");
        // Beats are counted from the section's first bar, so the same tune gives the same text
        // wherever it stands. With 4 beats to a bar and a mark at bar 8, a note at beat 33.5 is
        // written as beat 1.5.
        var tunes = score.Marks.Select(m => string.Join(' ', lead.Notes
            .Where(n => n.Beat >= m.Bar * score.Beats && n.Beat < (m.Bar + 8) * score.Beats)
            .Select(n => $"{n.Beat - m.Bar * score.Beats:0.##}:{n.Pitch}")));
        Assert.True(tunes.Distinct().Count() >= 2);
    }

    [Fact]
    public void Rendering_twice_gives_the_same_file_and_the_reader_gets_every_sample_back()
    {
        string one = Path.GetTempFileName(), two = Path.GetTempFileName();
        // One clip is rendered twice, so anything it kept from the first time and used again would
        // show in the second file.
        var clip = new Clip(Path.Combine(Folder, "decide.sound"), "decide.ogg");
        var take = clip.Render();
        Ogg.Write(one, take.Mix, take.Title, take.Loop);
        var again = clip.Render();
        Ogg.Write(two, again.Mix, again.Title, again.Loop);

        Assert.Equal(File.ReadAllBytes(one), File.ReadAllBytes(two));
        Assert.Equal(take.Mix.Length, Ogg.Read(one).Length);
        File.Delete(one);
        File.Delete(two);
    }
}
