namespace Larkmoor.ArtKit;

/// <summary>
/// Six tones of one material: 0 line, 1 deep, 2 shade, 3 base, 4 light, 5 high. Pictures are made of ramps and tones,
/// never of free colours, so that everything in the game fits together.
/// </summary>
public sealed class Ramp(params uint[] tones)
{
    /// <summary>Light and shadow may count past the ends.</summary>
    public uint this[int tone] => tones[Math.Clamp(tone, 0, 5)];
}

/// <summary>All ramps. Add one only where none of these will do, with the same steps in lightness.</summary>
public static class Palette
{
    /// <summary>Shadows on the ground and under windows: the only half-transparent colour of ordinary pictures.</summary>
    public const uint Shadow = 0x50202848;

    public static readonly Ramp Grass = new(0xff2c5b3a, 0xff4b8a3c, 0xff64a543, 0xff7cba4a, 0xff93cb55, 0xffb4dd6c); // plain ground
    public static readonly Ramp Fairway = new(0xff3c7a3e, 0xff5fa544, 0xff7dc04c, 0xff94d156, 0xffaade66, 0xffcbee86); // mown grass
    public static readonly Ramp Green = new(0xff2f7a4f, 0xff4fa95c, 0xff74cc6c, 0xff8fdd7c, 0xffabea92, 0xffcff7b2); // putting green, tee, mats, nets
    public static readonly Ramp Rough = new(0xff244a38, 0xff396f3b, 0xff4b853d, 0xff5d9843, 0xff75ab4c, 0xff92c05a); // rough
    public static readonly Ramp Leaf = new(0xff1d4038, 0xff2b5f40, 0xff3e7f43, 0xff5a9f47, 0xff82bd50, 0xffb2d866); // crowns, hedges, bushes, icons
    public static readonly Ramp Pine = new(0xff17353a, 0xff1f5046, 0xff2d6c4c, 0xff418752, 0xff62a35c, 0xff92c470); // conifers
    public static readonly Ramp Blossom = new(0xff7a3558, 0xffb4547e, 0xffdd7c9f, 0xfff5a3b8, 0xfffdc6d0, 0xfffff0ee); // cherry trees, pink cloth
    public static readonly Ramp Sand = new(0xff8e6844, 0xffbd9158, 0xffdcb873, 0xfff0d391, 0xfff9e4b0, 0xfffff6d8); // bunker, shores
    public static readonly Ramp Water = new(0xff1f4a80, 0xff2c6cab, 0xff3f8dcb, 0xff5aabe0, 0xff8bcff0, 0xffdcf7fb); // ponds, fountains, baths
    public static readonly Ramp Stone = new(0xff6b5a58, 0xff978374, 0xffb9a68f, 0xffd5c5a9, 0xffe7dbc2, 0xfff8f2e2); // paths, plinths, chimneys
    public static readonly Ramp Road = new(0xff5a5160, 0xff837a84, 0xffa39b9f, 0xffbdb6b5, 0xffd2ccc8, 0xffe9e5df); // cart path, public road
    public static readonly Ramp Wood = new(0xff45262a, 0xff6e3d30, 0xff935a3a, 0xffb87b4a, 0xffd69f62, 0xfff0c68a); // doors, frames, benches, window frames of the screens
    public static readonly Ramp Cream = new(0xff7d5a50, 0xffb08d70, 0xffd6b78e, 0xfff0d9ae, 0xfffaebca, 0xfffffaea); // plaster, warm walls, floor, paper
    public static readonly Ramp White = new(0xff5c5a7a, 0xff9294b4, 0xffbcc2d8, 0xffe2e7f0, 0xfff4f6fa, 0xffffffff); // siding, cloth, balls, bubbles
    public static readonly Ramp Red = new(0xff5c1c30, 0xff94293a, 0xffc23c3e, 0xffe05a48, 0xfff48261, 0xffffb58a); // roofs, signs, flags
    public static readonly Ramp Blue = new(0xff202a58, 0xff2c4688, 0xff3c69b2, 0xff5490d4, 0xff7db5ea, 0xffb4dbf8); // roofs, cloth, second button
    public static readonly Ramp Teal = new(0xff163f48, 0xff22605f, 0xff338577, 0xff4ea78c, 0xff7cc6a2, 0xffb2e4c2); // roofs, trim of the club house, title bars
    public static readonly Ramp Orange = new(0xff74341e, 0xffad521f, 0xffda7a2a, 0xfff49c3c, 0xffffbd5c, 0xffffe094); // roofs, awnings, main button
    public static readonly Ramp Yellow = new(0xff7a4c1e, 0xffb57e22, 0xffe0ac30, 0xfff7cd48, 0xffffe274, 0xfffff4b4); // signs, lamps, coins
    public static readonly Ramp Purple = new(0xff35224f, 0xff573a80, 0xff7a55a8, 0xff9d78c8, 0xffbe9fe0, 0xffdfcbf4); // cloth, flowers
    public static readonly Ramp Metal = new(0xff33334a, 0xff565a74, 0xff7f869c, 0xffa7aebf, 0xffcbd1dc, 0xffeef1f5); // posts, rocks, clubs
    public static readonly Ramp Glass = new(0xff29406c, 0xff3c6596, 0xff5c92bf, 0xff86bddc, 0xffb6e0ee, 0xfff0fcff); // windows, doors, sky
    public static readonly Ramp Skin = new(0xff7c3f38, 0xffb9694f, 0xffe39b74, 0xfffac69a, 0xffffdcb8, 0xffffefdc);
    public static readonly Ramp Tan = new(0xff4e2830, 0xff7c4436, 0xffa3663f, 0xffc68955, 0xffdca674, 0xfff0c79a);
    public static readonly Ramp HairBrown = new(0xff3a2030, 0xff55302e, 0xff744434, 0xff945c3c, 0xffb47c4c, 0xffd6a468);
    public static readonly Ramp HairBlack = new(0xff1f1a30, 0xff2c2740, 0xff3b3a58, 0xff505376, 0xff6f7698, 0xff9aa3be);
    public static readonly Ramp HairGrey = new(0xff4c4860, 0xff77748c, 0xff9f9eb2, 0xffc2c3d0, 0xffdcdee6, 0xfff6f7fa);
    public static readonly Ramp HairBlond = new(0xff6a4028, 0xff9c6a34, 0xffc9954a, 0xffe8bd68, 0xfff6d98c, 0xfffff0ba);
    public static readonly Ramp HairRed = new(0xff5c2626, 0xff8c3e2c, 0xffb85c36, 0xffdb7f46, 0xfff0a264, 0xffffcb92);
    public static readonly Ramp Ink = new(0xff241a2e, 0xff2f2238, 0xff3d2c44, 0xff523c54, 0xff6e5468, 0xff8f7484); // eyes, tyres, text
    public static readonly Ramp Tatami = new(0xff5c5a3a, 0xff8a8a4c, 0xffabac62, 0xffc5c57a, 0xffd9d896, 0xffeeecb8); // bamboo, mats

    public static readonly IReadOnlyList<Ramp> All =
    [
        Grass, Fairway, Green, Rough, Leaf, Pine, Blossom, Sand, Water, Stone, Road, Wood, Cream, White, Red, Blue,
        Teal, Orange, Yellow, Purple, Metal, Glass, Skin, Tan, HairBrown, HairBlack, HairGrey, HairBlond, HairRed, Ink, Tatami,
    ];

    static readonly Dictionary<uint, uint> darker = All.SelectMany(ramp => Enumerable.Range(0, 6).Select(tone => (Colour: ramp[tone], Darker: ramp[tone - 1])))
        .DistinctBy(pair => pair.Colour).ToDictionary(pair => pair.Colour, pair => pair.Darker);

    /// <summary>What a colour becomes in the shade: the next tone of its ramp, so that painted shadows stay on the palette.</summary>
    public static uint Shaded(uint colour) => darker.TryGetValue(colour, out uint shade) ? shade : Mix(colour, Shadow | 0xff000000, .3);

    /// <summary>Blends two colours, for the few pictures that glow or fade. <paramref name="share"/> 0 gives the first.</summary>
    public static uint Mix(uint first, uint second, double share)
    {
        uint Part(int shift) => (uint)Math.Round((first >> shift & 255) * (1 - share) + (second >> shift & 255) * share);
        return Part(24) << 24 | Part(16) << 16 | Part(8) << 8 | Part(0);
    }

    public static uint WithAlpha(uint colour, double alpha) =>
        (uint)Math.Clamp(Math.Round(alpha), 0, 255) << 24 | colour & 0xffffff;
}
