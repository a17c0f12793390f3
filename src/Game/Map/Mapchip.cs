namespace game;

/// <summary>One tile of the map.</summary>
public partial class Mapchip
{
    public bool[] routeSp_ = [];
}
