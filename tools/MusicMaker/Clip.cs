namespace Larkmoor.Music;

/// <summary>One sound of the game: a <c>.score</c> (music, jingles) or a <c>.sound</c> (effects).</summary>
sealed record Clip(string Path, string File)
{
    public string Name => System.IO.Path.GetFileNameWithoutExtension(Path);

    /// <summary>The score stays at hand for the report; an effect has none.</summary>
    public sealed record Take(string Title, Sound Mix, Score? Score, Dictionary<string, Sound> Stems)
    {
        public bool Loop => Score is { Loop: true };
    }

    public Take Render()
    {
        if (Path.EndsWith(".sound"))
        {
            var (title, sound) = Effect.Read(Path);
            return new Take(title, sound, null, []);
        }
        var score = Score.Read(Path);
        var (mix, stems) = Mixer.Mix(score);
        return new Take(score.Title, mix, score, stems);
    }
}
