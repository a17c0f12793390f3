using static Larkmoor.ArtKit.Palette;

namespace Larkmoor.ArtKit;

/// <summary>What a person wears. Hair and hats are part of the head's picture.</summary>
public sealed record Look
{
    public Ramp Skin { get; init; } = Palette.Skin;
    public Ramp Hair { get; init; } = HairBrown;
    public Ramp Shirt { get; init; } = Red;
    public Ramp Legs { get; init; } = Blue;
    public Ramp Shoes { get; init; } = White;
    public Ramp Trim { get; init; } = White;

    /// <summary>short, pony, bob, bun, long, curly, bald, old (moustache), beard or spiky.</summary>
    public string Style { get; init; } = "short";

    /// <summary>none, cap, visor, sun, top, beanie or helmet.</summary>
    public string Hat { get; init; } = "none";
    public Ramp HatColour { get; init; } = White;
    public bool Skirt { get; init; }
    public bool Vest { get; init; }
    public bool Glasses { get; init; }
    public bool Child { get; init; }

    /// <summary>Bare legs below the knee.</summary>
    public bool Shorts { get; init; }

    /// <summary>A stencil over everything, seen from the front and from behind; its corner is counted from the foot point.</summary>
    public (int X, int Y, string Front, string Back)? Extra { get; init; }
}

public enum Face { Normal, Talking, Smiling, Asleep, Surprised, Crying }

/// <summary>Shoes, hands and club of one step, in pixels from the foot point, for the views that look to the right.</summary>
public readonly record struct Pose(int Bob, (int X, int Y) FarFoot, (int X, int Y) NearFoot, (double X, double Y) FarHand, (double X, double Y) NearHand)
{
    public (double X, double Y)? Club { get; init; }
    public bool Seated { get; init; }

    /// <summary>cup, box, bag or bite.</summary>
    public string? Item { get; init; }

    /// <summary>Both arms work together and lie in the hand's picture; else the far arm belongs to the body.</summary>
    public bool Joined { get; init; }
}

/// <summary>The parts of a figure in one step, each in the same box of 48 x 52 with the foot at 24, 46.</summary>
public sealed partial class Figure
{
    public const int Width = 48, Height = 52, FootX = 24, FootY = 46;

    /// <summary>How much lower a child's head is.</summary>
    public const int Smaller = 3;

    public Layer Body { get; private init; } = new(Width, Height);
    public Layer Hand { get; private init; } = new(Width, Height);
    public Layer Head { get; private init; } = new(Width, Height);
    public Layer? Club { get; private init; }
    public Layer? Item { get; private init; }

    /// <summary>Back to front: b body, h hand, f head, c club, i item.</summary>
    public string Order { get; private init; } = "bhf";

    static Layer Empty => new(Width, Height);

    /// <summary>A step of one of the game's twelve sets, seen from the front or from behind, looking right.</summary>
    public static Figure Make(Look look, int set, bool back, int step, Face face = Face.Normal) =>
        Make(look, Poses.Get(set, back, step), back, face, Poses.Order(set, back, step));

    public static Figure Make(Look look, Pose pose, bool back, Face face, string order)
    {
        if (look.Child)
        {
            // Hands on a club stay where they are: all ages share one set of grips
            int lower = pose.Club == null ? Smaller : 0;
            pose = pose with { Bob = pose.Bob + (pose.Seated ? Smaller - 1 : Smaller), FarHand = (pose.FarHand.X, pose.FarHand.Y + lower), NearHand = (pose.NearHand.X, pose.NearHand.Y + lower) };
        }
        int bob = pose.Bob;
        var body = DrawBody(look, pose, back);
        var far = Arm(look, 2, -14 + bob, pose.FarHand, pose.Joined ? 3 : 2);
        var near = Arm(look, pose.Joined ? -4 : -5, -14 + bob, pose.NearHand, 3);
        return new Figure
        {
            Body = pose.Joined ? body : Empty.Put(far).Put(body),
            Hand = pose.Joined ? Empty.Put(near).Put(far) : near,
            Head = Empty.Put(DrawHead(look, back, face), 0, bob),
            Club = pose.Club is { } club ? DrawClub(pose.FarHand, club, look.Child ? 9 : 12) : null,
            Item = pose.Item == null ? null : DrawItem(pose),
            Order = order,
        };
    }

    public Layer Whole()
    {
        var whole = Empty;
        foreach (char part in Order)
            if (part switch { 'b' => Body, 'h' => Hand, 'f' => Head, 'c' => Club, _ => Item } is { } layer)
                whole.Put(layer);
        return whole;
    }

    /// <summary>The whole figure with its foot point. Facing: 0 right-up, 1 right-down, 2 left-down, 3 left-up.</summary>
    public static Sprite Draw(Look look, int set = 1, int facing = 1, int step = 0, Face face = Face.Normal) =>
        Turned(Make(look, set, facing is 0 or 3, step, face).Whole(), facing >= 2);

    public static Sprite Turned(Layer whole, bool left) => left
        ? new Sprite(Empty.Put(whole, mirror: true).ToPixmap(), Width - 1 - FootX, FootY)
        : new Sprite(whole.ToPixmap(), FootX, FootY);

    static Layer DrawBody(Look k, Pose pose, bool back)
    {
        // Two of the three pixels that a child is smaller come off the chest
        int bob = pose.Bob, shorter = k.Child ? Smaller - 1 : 0, hips = FootY - 6 + bob - shorter;
        var legs = Empty;
        if (pose.Seated)
        {
            Box(legs, -3, -6, 7, 3, k.Legs, 3);
            for (int leg = 0; leg < 2; leg++)
            {
                int x = (back ? -3 : 1) + leg * 3;
                Box(legs, x, -4, 2, 4, k.Legs, 2 + leg);
                Box(legs, x, -1, 3, 1, k.Shoes, 3 + leg);
            }
        }
        else
        {
            Leg(pose.FarFoot, -3, 2);
            Leg(pose.NearFoot, 1, 3);
        }
        legs.Outline();

        var torso = Empty;
        int top = -15 + bob, waist = top + 7 - shorter;
        for (int j = 0; j < 8 - shorter; j++)
            for (int x = j < 1 ? -3 : -4; x < (j < 1 ? 3 : 4); x++)
                Box(torso, x, top + j, 1, 1, k.Shirt, x <= -3 ? 4 : x >= 2 ? 2 : 3);
        if (k.Vest && !back)
            Box(torso, -1, top + 1, 2, 5 - shorter, k.Trim, 4);
        if (k.Skirt)
            for (int j = 0; j < 4; j++)
                for (int i = 0, w = j > 1 ? 10 : 8; i < w; i++)
                    Box(torso, i - w / 2, waist - 1 + j, 1, 1, k.Legs, i < 2 ? 4 : i > w - 3 || i % 3 == 2 ? 2 : 3);
        else
            Box(torso, -4, waist, 8, 1, k.Legs, 2);
        if (!back && !k.Vest)
            Box(torso, 0, top, 2, 1, k.Trim, 4);
        return legs.Put(torso.Outline());

        void Leg((int X, int Y) foot, int hip, int tone)
        {
            legs.Line(FootX + hip, hips, FootX + foot.X, FootY - 3 + foot.Y, 2, k.Skirt || k.Shorts ? k.Skin : k.Legs, tone);
            if (k.Shorts)
                legs.Box(FootX + hip, hips, 3, 2, k.Legs, tone);
            Box(legs, foot.X, -2 + foot.Y, 3, 2, k.Shoes, tone);
        }
    }

    static void Box(Layer layer, int x, int y, int w, int h, Ramp? ramp, int tone) => layer.Box(FootX + x, FootY + y, w, h, ramp, tone);

    static Layer Arm(Look k, double x, double y, (double X, double Y) hand, int tone)
    {
        double elbowX = x + (hand.X - x) * .45, elbowY = y + (hand.Y - y) * .45;
        var arm = Empty.Line(FootX + elbowX, FootY + elbowY, FootX + hand.X, FootY + hand.Y, 2, k.Skin, tone);
        arm.Line(FootX + x, FootY + y, FootX + elbowX, FootY + elbowY, 2, k.Shirt, tone);
        Box(arm, (int)Math.Round(hand.X), (int)Math.Round(hand.Y), 2, 2, k.Skin, tone + 1);
        return arm.Outline();
    }

    /// <summary>Dark shaft, light head: a light shaft is lost on grass.</summary>
    static Layer DrawClub((double X, double Y) hand, (double X, double Y) direction, double length)
    {
        double size = Math.Sqrt(direction.X * direction.X + direction.Y * direction.Y), dx = direction.X / size, dy = direction.Y / size;
        double x = FootX + hand.X, y = FootY + hand.Y;
        var club = Empty.Line(x, y, x + dx * 3, y + dy * 3, 1, Ink, 1).Line(x + dx * 3, y + dy * 3, x + dx * length, y + dy * length, 1, Metal, 1);
        int hx = (int)Math.Round(x + dx * length), hy = (int)Math.Round(y + dy * length);
        return club.Put(Empty.Box(hx - 1, hy - 1, 3, 2, Metal, 4).Dot(hx - 1, hy - 1, Metal, 5).Outline());
    }

    static Layer DrawItem(Pose pose)
    {
        var item = Empty;
        int x = (int)pose.NearHand.X, y = (int)pose.NearHand.Y;
        switch (pose.Item)
        {
            case "cup":
                Box(item, x + 2, y - 3, 3, 4, White, 4);
                Box(item, x + 2, y - 2, 3, 1, Red, 3);
                break;
            case "box":
                Box(item, x, y - 4, 6, 5, Orange, 3);
                Box(item, x, y - 4, 6, 1, Orange, 5);
                Box(item, x + 2, y - 4, 1, 5, Red, 3);
                break;
            case "bag":
                Box(item, x - 1, y + 3, 5, 5, Teal, 3);
                Box(item, x, y + 2, 1, 1, Teal, 1);
                Box(item, x + 2, y + 2, 1, 1, Teal, 1);
                Box(item, x, y + 5, 3, 1, Yellow, 4);
                break;
            default:
                Box(item, (int)pose.FarHand.X, (int)pose.FarHand.Y - 2, 2, 2, Yellow, 4);
                break;
        }
        return item.Outline();
    }
}
