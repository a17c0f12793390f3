namespace vanto.nexa.plugin;

/// <summary>What a hosted game tells about itself while it doesn't run.</summary>
public interface IContainerPlugin
{
    Dictionary<string, object> GetGamePlayData(string[] args);

    /// <summary>The key that its records are scrambled with.</summary>
    byte[] GetEncryptionKey();
}
