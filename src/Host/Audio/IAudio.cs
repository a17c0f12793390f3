namespace Larkmoor.Host;

public interface IAudio : IDisposable
{
    /// <param name="path">Below the content folder, without extension: "sound/sound_06decide".</param>
    /// <returns>null where there is no such clip.</returns>
    AudioClip? Load(string path);

    AudioVoice CreateVoice();

    /// <summary>Holds all voices where they are, for as long as the game is paused.</summary>
    bool Paused { get; set; }
}
