using vanto.nexa.system.appli;

namespace vanto.nexa.system;

// The publisher's games.
partial class VantoBase
{
    /// <param name="languageOnly">Leaves out those in a language that the player does not use.</param>
    /// <param name="releaseOnly">Leaves out those that this machine's store does not have.</param>
    public GameAppli[] GetAppList(bool languageOnly, bool releaseOnly) => [];
}
