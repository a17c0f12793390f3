namespace vanto.nexa.plugin;

/// <summary>What the first game offers to those that run inside it.</summary>
public interface IRootPlugin
{
    int GetCoin();
    bool CheckCoin(int num);

    /// <summary>False when there are too few.</summary>
    bool UseCoin(int num);
}
