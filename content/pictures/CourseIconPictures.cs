/*
 * Enters the golf pack's icons in the catalog, most of them as rows or sheets in which the place
 * of an icon is its frame number. Layers from Icons are the raw material; the methods here cut
 * them smaller, centre them, put them on plates, or draw what only this pack needs, such as cards,
 * medals and word signs. Feature icons come from one list that two sheets read at different
 * offsets, and stars fill the frames without an icon. Register only stores delegates, so the
 * drawing is done when they are called.
 */
namespace Larkmoor.Pictures;

/// <summary>Golf pack: icons. Texts call them by set and frame, so their order is fixed.</summary>
public sealed class CourseIconPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESGOLFCOM_IMG_{name}", draw);

        Picture("ICON_CHECK", () => Icons.Row(Icons.Check(), Icons.EmptyBox()));
        Picture("ICON_COURSE01", () => Icons.Row(Icons.Spade(), Icons.Flag(), Icons.Sign(), Icons.Green(), Icons.Trophy(), Icons.Megaphone(), Icons.Plan(), Icons.Tee(), Icons.Bunker(), Icons.Pond(), Icons.OneLeaf(), Icons.Guests()));
        Picture("ICON_GOODBAD", () => Icons.Row(Icons.Heart(), Icons.BrokenHeart(), Icons.Sprout()));
        Picture("ICON_TYPE", () => Icons.Row(Icons.Green(), Icons.Fairway(), Icons.Bunker(), Icons.Rough(), Icons.Pond(), Icons.Bridge(), Icons.Tee(), Icons.Dome(), Icons.Bag(), Icons.Clubs(), Icons.OneLeaf(), Icons.Bench()));
        Picture("ICON_CHARASTATUS", () => Icons.Row(Icons.FlyingBall(), Icons.Target(), Icons.Cup()));
        Picture("ICON_CHSTATUS", () => Icons.Row(Icons.Tag(), Icons.StarOf(Yellow), Icons.Box(), Icons.Wrench()));
        Picture("ICON_CHSTATUS_L", () => Brush.Row(Large(Icons.Tag()), Large(Icons.StarOf(Yellow)), Large(Icons.Box())));
        Picture("ICON_RANKUP01", () => Icons.Row(Icons.Coins(), Icons.Flag(), Icons.Shop(), Icons.Megaphone(), Icons.Trophy(), Icons.Guests(), Icons.Group()));
        Picture("ICON_MONEY", () => Icons.Coins().Done());
        Picture("ICON_PROMOTION", () => Icons.Megaphone().Done());
        Picture("ICON_ADVERTISE", () => new Pixmap(17, 17).Draw(Icons.Megaphone().Done(), 0, 0));
        Picture("ICON_TROPHY", () => Icons.Trophy().Done());
        Picture("ICON_COMBI", () => Icons.Row(Combination(true), Combination(false)));
        Picture("ICON_COURSE_FLAG", () => Icons.Flag().Done());
        // The index is cast to the kind of face, so the colours must stand in the order of that
        // enum. Frames 0 and 1 share yellow and differ by the face alone.
        Picture("ICON_FEELING", () => Icons.Row([.. new[] { Yellow, Yellow, Orange, Teal, Blue }.Select((ramp, i) => Icons.Face(ramp, (Icons.Face5)i))]));
        Picture("ICON_GENERATION", () => Icons.Row([.. Generations.Select(Icons.Person)]));
        Picture("ICON_WEATHER01", () => Brush.Row([.. Enumerable.Range(0, Icons.Weathers).Select(i => Icons.Weather(i, 16))]));
        Picture("ICON_WEATHER02", () => Brush.Row([.. Enumerable.Range(0, Icons.Weathers).Select(i => Icons.Weather(i, 32))]));
        Picture("ICON_MEMBERCARD01", () => Icons.Row(Card(Bronze), Card(Metal), Card(Yellow)));
        // The empty card comes first and moves the others up by one: bronze is frame 0 in the set
        // above and frame 1 here.
        Picture("ICON_MEMBERCARD02", () => Icons.Row(EmptyCard(), Card(Bronze), Card(Metal), Card(Yellow)));
        // Numbers start at 1, so frame 0 shows 1 and frame 19 shows 20.
        Picture("ICON_COURSENUM", () => Brush.Row([.. Enumerable.Range(1, 20).Select(NumberPlate)]));
        Picture("ICON_PLACE01", () => Brush.Row([.. new[] { Icons.Road(), Icons.Flag(), Icons.Gate(), Icons.Shop(), Icons.Sign(), Icons.ClubHouse() }.Select(OnPlate)]));
        // Each sign stands here twice in a row, so frames 2n and 2n + 1 look the same.
        Picture("ICON_PLACE02", () => Icons.Row(Icons.Guests(), Icons.Guests(), Icons.Flag(), Icons.Flag(), Icons.ClubHouse(), Icons.ClubHouse()));

        // Frame 0 is row 3 of the feature table and frame 19 is row 22. A feature inserted near
        // the top of the list would move the frames here as well.
        Picture("ICON_FEATURE", () => Icons.Sheet(20, Features().Skip(3).Take(20)));
        // Nothing is skipped here, so the frame is the row of the table. The list has 40 icons,
        // and stars follow as frames 40 to 59.
        Picture("ICON_ATTRIBUTE01", () => Icons.Sheet(20, Features().Concat(Spare(20))));
        Picture("ICON_ATTRIBUTE04", () => Icons.Sheet(20, Spare(40)));
        Picture("ICON_ITEM01", Goods.Sheet);

        // Smaller than 16 x 16
        Picture("ICON_RESULT", () => Brush.Row([.. new[] { Purple, Yellow, Metal, Leaf, Blue, Wood }.Select(Medal)]));
        Picture("ICON_COURSEPARAM", () => Brush.Row(Small(Icons.Coin()), Small(Icons.Mountain()), Small(Icons.Bunker()), Small(Icons.Wrench())));
        Picture("ICON_INCOME", () => Small(Icons.Coins()));
        Picture("ICON_MARK01", ResultMarks);
        Picture("ICON_COURSE04", () => new Layer(12, 12).Box(3, 1, 1, 10, White, 4).Add(Red, Poly(4, 1, 11, 3.6, 4, 6.6)).Outline().ToPixmap());
        Picture("POINT01", () => Lettering.Small.Word(10, 9, "PT", Wood, Cream, 5, 1));
        Picture("NEW_MEMBER", () => new Layer(8, 8).Add(Red, Disc(4, 4, 2.9)).Done());
        Picture("NEW_MEMBER_TEXT", () => Lettering.Small.Word(16, 7, "NEW", Yellow, Red));
        Picture("PLESENT00", () => Present(24));

        // Words
        Picture("TEXT_PAR", () => Lettering.Normal.Word(19, 9, "PAR", Teal, Cream, 5, 2));
        Picture("TEXT_YARD", () => Lettering.Small.Word(14, 9, "YD", Teal, Cream, 5, 2));
        Picture("NEW02", () => Signs.Blinking(40, 14, "NEW!", Lettering.Bold));
        Picture("LVUP01", () => Brush.Row(Banner(Yellow), Banner(Orange)));
        Picture("NEWRECORD", () => Lettering.Small.Word(60, 10, "NEW RECORD!", Yellow, Red));
        Picture("REQUEST_CLEAR", ClearStamp);
        Picture("ADVERTISE_GUEST", GuestFlag);
    }

    /// <summary>
    /// The same ramp under another name: a change to Orange changes the bronze cards too.
    /// </summary>
    static readonly Ramp Bronze = Orange;

    /// <summary>Boys, girls, men, women, gentlemen, ladies.</summary>
    static readonly Look[] Generations =
    [
        new() { Hair = HairBrown, Hat = "cap", HatColour = Red }, new() { Hair = HairRed, Style = "pony" }, new() { Hair = HairBlack },
        new() { Hair = HairBlond, Style = "bob" }, new() { Hair = HairGrey, Style = "old" }, new() { Hair = HairGrey, Style = "bun", Glasses = true },
    ];

    /// <summary>One icon for each row of the feature table; rows 3 to 9 are the worlds.</summary>
    static Layer[] Features() =>
    [
        Icons.Grumble(), Icons.Wide(), Icons.Cosy(), Icons.Torii(), Icons.Wave(), Icons.Sheep(), Icons.Cactus(), Icons.Palm(), Icons.Snowflake(), Icons.Planet(),
        Icons.OneLeaf(), Icons.Flower(Red, Yellow), Icons.Flower(Blossom, Yellow), Icons.Wool(), Icons.Paw(), Icons.Bow(), Icons.Compass(), Icons.Arm(), Icons.Gear(), Icons.Moon(),
        Icons.Mountain(), Icons.Paints(), Icons.Hourglass(), Icons.Crown(), Icons.Eye(), Icons.Ghost(), Icons.Clown(), Icons.Cake(), Icons.Dome(), Icons.TeaCup(),
        Icons.Sunglasses(), Icons.Tag(), Icons.Apple(), Icons.Candle(), Icons.Bath(), Icons.Dumbbell(), Icons.CrossedFlags(), Icons.Family(), Icons.TwoHearts(), Icons.Gem(),
    ];

    /// <summary>Frames that no row uses yet: stars, so that a new feature is visible before it has an icon of its own.</summary>
    static IEnumerable<Layer> Spare(int count)
    {
        // The colours start again after eight: star 7 is blossom and star 8 is yellow again.
        Ramp[] ramps = [Yellow, Red, Blue, Leaf, Purple, Orange, Teal, Blossom];
        return Enumerable.Range(0, count).Select(i => Icons.StarOf(ramps[i % ramps.Length]));
    }

    /// <summary>Icons of 14 x 14 leave out the outer ring, which holds nothing but parts of the outline.</summary>
    static Pixmap Small(Layer icon) => icon.Done().Part(1, 1, 14, 14);

    /// <summary>
    /// A margin of two on each side centres an icon of 16 in 20 pixels.
    /// </summary>
    static Pixmap Large(Layer icon) => new Pixmap(20, 20).Draw(icon.Done(), 2, 2);

    static Layer Combination(bool found)
    {
        Ramp first = found ? Orange : Metal, second = found ? Blue : Metal;
        // Two pieces of a puzzle. The knob of the first has radius 2.4 and the notch of the second
        // radius 3 around the same centre, which leaves a gap of .6. When the combination is not
        // found both are metal, and only the tones 2 and 4 keep them apart.
        return new Layer(16, 16).Add(first, Rect(2, 3, 8, 13).Or(Disc(8.4, 8, 2.4)), found ? 3 : 2).Add(second, Rect(8.6, 3, 14, 13).Without(Disc(8.4, 8, 3)), found ? 3 : 4);
    }

    /// <summary>
    /// Metal takes tone 4 where the other ramps take 3. The strip at the foot uses tone 1 of the
    /// card's own ramp.
    /// </summary>
    static Layer Card(Ramp ramp) => new Layer(16, 16).Add(ramp, Rect(1, 3, 15, 13), ramp == Metal ? 4 : 3).Flat(White, Disc(5.4, 7.4, 2.4), 5).Flat(Red, Star(5.4, 7.6, 1.9, .9), 3).Box(9, 6, 4, 1, White, 5).Box(9, 8, 3, 1, White, 5).Box(2, 11, 12, 1, ramp, 1);

    static Layer EmptyCard() => new Layer(16, 16).Add(White, Rect(1, 3, 15, 13), 3).Box(3, 6, 4, 3, White, 2).Box(9, 6, 4, 1, White, 2).Box(9, 8, 3, 1, White, 2);

    static Pixmap NumberPlate(int number)
    {
        var p = new Layer(16, 16).Add(Teal, Rect(1, 2, 15, 14)).Flat(Cream, Rect(2, 3, 14, 12), 5).Done();
        // The paper inside the plate is only 12 pixels wide. A single digit is written in the bold
        // font, and from 10 on the normal one has to hold two digits.
        if (number < 10)
            Lettering.Bold.Centre(p, 8, 4, $"{number}", Wood[1]);
        else
            Lettering.Normal.Centre(p, 8, 4, $"{number}", Wood[1]);
        return p;
    }

    /// <summary>A number is written over the lower right corner of the hole's plate.</summary>
    static Pixmap OnPlate(Layer icon)
    {
        var p = new Pixmap(16, 16);
        Ui.Frame(p, 0, 0, 16, 16, Teal, 4);
        // Cut from 1,1 and drawn at 1,1, the icon keeps its place and loses only its outer ring,
        // where the frame of the plate has to stay visible.
        return p.Draw(icon.Done().Part(1, 1, 14, 14), 1, 1);
    }

    /// <summary>Hole in one, eagle, birdie, par, bogey, worse.</summary>
    static Pixmap Medal(Ramp ramp, int result)
    {
        // Two ribbons, mirrored around x = 6.5, cross behind the medal. The disc is added after
        // them, and its top at 3.5 hides their ends at 5.
        var medal = new Layer(13, 12).Add(Red, Poly(3, 1, 6, 1, 7.6, 5, 5, 5).Or(Poly(10, 1, 7, 1, 5.4, 5, 8, 5)), 3).Add(ramp, Disc(6.5, 7.4, 3.9), 4);
        // Results 0 and 1 share the star, so only the colour of the medal tells them apart.
        // Anything above 3 gets the cross, which covers both 4 and 5.
        return (result switch
        {
            0 or 1 => medal.Flat(White, Star(6.5, 7.6, 2.8, 1.3), 5),
            2 => medal.Flat(White, Ring(6.5, 7.5, 2.3, 1.2), 5),
            3 => medal.Flat(White, Poly(6.5, 5.4, 8.8, 9, 4.2, 9), 5),
            _ => medal.Flat(White, Stroke(.5, 5, 6, 8, 9).Or(Stroke(.5, 8, 6, 5, 9)), 5),
        }).Done();
    }

    /// <summary>Double circle, circle, triangle, cross.</summary>
    static Pixmap ResultMarks() => Brush.Row(
        new Layer(12, 12).Flat(Red, Ring(6, 6, 4.9, 3.7).Or(Disc(6, 6, 2)), 3).Done(), new Layer(12, 12).Flat(Red, Ring(6, 6, 4.6, 2.9), 3).Done(),
        new Layer(12, 12).Flat(Blue, Poly(6, 1, 11.2, 10.6, .8, 10.6).Without(Poly(6, 4.8, 8.2, 9, 3.8, 9)), 3).Done(), new Layer(12, 12).Flat(Metal, Stroke(1.2, 3, 3, 9, 9).Or(Stroke(1.2, 9, 3, 3, 9)), 1).Done());

    public static Pixmap Present(int size)
    {
        // The shapes below are laid out on a grid of 16, and k stretches them to the size asked
        // for. At 24 it is 1.5, so the pixel at 12 asks the shape at 8.
        double k = size / 16.0;
        Shape Big(Shape shape) => (x, y) => shape(x / k, y / k);
        // The lid is added after the box and stands out .8 on each side. The ribbon crosses both,
        // and the two rings of the bow go on last.
        return new Layer(size, size).Add(Red, Big(Rect(2, 7, 14, 14.6))).Add(Red, Big(Rect(1.2, 5, 14.8, 8)), 4).Flat(Yellow, Big(Rect(7, 5, 9, 14)), 4)
            .Add(Yellow, Big(Ring(5.4, 3.4, 2.6, 1).Or(Ring(10.6, 3.4, 2.6, 1))), 4).Done();
    }

    static Pixmap Banner(Ramp ramp)
    {
        var p = new Pixmap(90, 20);
        BigLetters.Write(p, "LEVEL UP", 45, 3, 1.35, 1.75, 1.45, ramp, Red, gap: 1.1, border: 1.1);
        return p;
    }

    static Pixmap ClearStamp()
    {
        var p = new Pixmap(44, 26);
        p.Fill(Disc(22, 13, 21.6, 12.6), Red[2]).Fill(Disc(22, 13, 19.6, 10.8), White[5]).Fill(Disc(22, 13, 18.4, 9.8), Red[3]);
        // The word has a pixmap of the stamp's own size, so it is laid over it at 0,0 without any
        // shift.
        return p.Draw(Lettering.Bold.Word(44, 26, "CLEAR", White, Red), 0, 0);
    }

    static Pixmap GuestFlag()
    {
        var p = new Pixmap(24, 12);
        // The frame also gives the red ground for the word, so it must be drawn before the white
        // letters.
        Ui.Frame(p, 0, 0, 24, 12, Red);
        Lettering.Small.Centre(p, 12, 3, "GUEST", White[5]);
        return p;
    }
}
