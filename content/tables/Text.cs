namespace Larkmoor.Tables;

public enum Language
{
    Japanese,
    English,
}

/// <summary>What the player reads, in both languages of the game: <c>("池", "Pond")</c>.</summary>
public readonly record struct Text(string Ja, string En)
{
    public static implicit operator Text((string Ja, string En) pair) => new(pair.Ja, pair.En);

    /// <summary>A name that is the same in both languages, or a text that is never shown.</summary>
    public static implicit operator Text(string both) => new(both, both);

    public string In(Language language) => language == Language.Japanese ? Ja
        : En.AsSpan().IndexOfAnyInRange('ぁ', 'ﾟ') < 0 ? En : throw new InvalidDataException($"\"{En}\" in content/tables has no English beside it");
}
