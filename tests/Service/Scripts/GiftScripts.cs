namespace Larkmoor.Service.Scripts;

/// <summary>Codes that bring a gift.</summary>
public sealed class GiftScripts : ScriptGroup
{
    /// <summary>What each code brings, one gift a line.</summary>
    public Dictionary<string, string> Gifts { get; } = new() { ["LARK"] = "ticket\nmedal" };

    [Script("gift.php")]
    byte[] Gift(Request request) => Gifts.TryGetValue(request["pw"], out var gift) ? Ok(gift) : Refuse(210, "No such code.|Look again.");
}
