/*
 * Gives each buildable thing and each ground size a number by its position. Facilities sorts its
 * rows by Place and uses the number as an index, as in Rows[(int)shop], so Check demands exactly
 * one row for each name.
 */
namespace Larkmoor.Tables;

/// <summary>Everything that can be built. Saves hold the place in this list: new names go to the end.</summary>
public enum Place
{
    /// <summary>
    /// The thirteen names up to HeatherRough (0 to 12) form a range: MenuOrder lifts them to the
    /// top.
    /// </summary>
    Green, Fairway, Bunker, Rough, Pond, Bridge, GuideSign, CartPath, Footpath, VelvetGreen,
    WhiteBunker, GlowingPond, HeatherRough, Oak, Cherry, Palm, Fir, Bamboo, FlowerBed, Boulder,
    StoneLantern, Sheep, Cow, Cactus, Camel, GiantShell, DuckFamily, Snowman, Penguin, MoonRock,
    StarLamp, Scarecrow, OldStatue, Pumpkin, Weathercock, Fountain, Windmill, RedGate, Pyramid, IceCastle,
    PocketPeak, GreatOctopus, Saucer, GoldenLark, VictoryStone, ElderStump, MeetingBench, TableForTwo, TableForFour, Sofa,
    DrinkStand, RiceBallBar, IceCreamBar, HotDogStand, Cafe, Bakery, RamenBar, CurryKitchen, SushiCounter, GrandDiner,
    Kiosk, HatShop, Florist, GolfShop, SouvenirShop, Bookshop, Boutique, Jeweller, ClubMaker, PuttingMat,
    DrivingBay, CheerStand, PottedFern, GoldfishBowl, Lookout, MassageNook, HotSpring, Barber, Rocket, TinyTheatre,
}

public enum Footprint
{
    One,
    OneByTwo,
    TwoByTwo,
}
