/*
 * Gives the pose of a figure for a set, a view from front or behind, and a step, and the order in
 * which its parts are laid. Get answers directly for still sets and goes through Walk, Swing or
 * Grip for the others. Order is asked separately with the same three values and has to agree with
 * Get. Nothing is stored between calls.
 */
namespace Larkmoor.ArtKit;

/// <summary>
/// The steps of the twelve sets: 0 walk, 1 stand, 2 cheer, 3 hold a cup, 4 hold goods, 5 swing, 6 putt, 7 sit, 8 eat,
/// 9 applaud, 10 carry an item, 11 carry a bag.
/// </summary>
public static class Poses
{
    /// <summary>
    /// Indexed by set. Get does not check a step against it: Walk, for one, takes anything but 0 to
    /// 2 as its last step.
    /// </summary>
    public static readonly int[] Steps = [4, 2, 2, 1, 1, 5, 3, 1, 2, 2, 4, 4];

    /// <summary>
    /// Places of the feet; the wide pair, one further out on each side, is used by Grip.
    /// </summary>
    static readonly (int, int) left = (-4, 0), right = (1, 0), wideLeft = (-5, 0), wideRight = (2, 0);

    public static Pose Get(int set, bool back, int step)
    {
        switch (set)
        {
            case 0:
                return Walk(back, step);
            case 1:
                return new(0, left, right, (4, -9 + step), (-6, -9 + step));
            case 2:
                // From step 0 to 1 the hands go from -18 to -20, since higher places have smaller
                // y.
                return new(-step, left, right, (6, -18 - 2 * step), (-8, -18 - 2 * step));
            case 3:
                return new(0, left, right, (4, -9), (2, -11)) { Item = "cup", Joined = true };
            case 4:
                return new(0, left, right, (4, -11), (-2, -11)) { Item = "box", Joined = true };
            case 5:
                return Swing(back, step);
            case 6:
                return Grip((3, -8), step switch { 0 => (.35, 1), 1 => (-.05, 1), _ => (.75, .9) });
            case 7:
                return new(1, left, right, (3, -8), (-1, -8)) { Seated = true, Joined = true };
            case 8:
                return new(1, left, right, step == 0 ? (3, -8) : (4, -14), (-1, -8)) { Seated = true, Joined = true, Item = step == 0 ? null : "bite" };
            case 9:
                return new(0, left, right, step == 0 ? (3, -12) : (5, -12), step == 0 ? (0, -12) : (-5, -12)) { Joined = true };
            case 10:
                var walk = Walk(back, step);
                // Only the near hand is replaced; feet and far hand go on walking. Adding Bob
                // moves the cup along with the body.
                return walk with { NearHand = (2, -11 + walk.Bob), Item = "cup" };
            default:
                // The variable is declared under case 10 but belongs to the whole switch, so that
                // case cannot be removed alone.
                walk = Walk(back, step);
                return walk with { NearHand = (-6, -8 + walk.Bob), Item = "bag" };
        }
    }

    // From behind the line of walking runs the other way, so feet and hands swap their pixel of height.
    static Pose Walk(bool back, int step) => (step, back) switch
    {
        (0, false) => new(0, (2, 0), (-5, -1), (2, -10), (-4, -8)),
        (0, true) => new(0, (2, -1), (-5, 0), (2, -8), (-4, -10)),
        (1, _) => new(-1, (-2, -2), (0, 0), (4, -10), (-6, -10)),
        (2, false) => new(0, (-5, -1), (2, 0), (6, -8), (-8, -10)),
        (2, true) => new(0, (-5, 0), (2, -1), (6, -10), (-8, -8)),
        _ => new(-1, (-3, 0), (0, -2), (4, -10), (-6, -10)),
    };

    /// <summary>
    /// Steps 2 and 4, with the club up, are the same from both views; the others have a hand and
    /// club of their own from behind.
    /// </summary>
    static Pose Swing(bool back, int step) => (step, back) switch
    {
        (0, false) => Grip((3, -8), (.45, 1)),
        (0, true) => Grip((2, -9), (.9, .55)),
        (1, false) => Grip((-6, -10), (-1, -.35)),
        (1, true) => Grip((-5, -10), (-1, .1)),
        (2, _) => Grip((-7, -15), (-.25, -1)),
        (3, false) => Grip((3, -8), (.8, .9)),
        (3, true) => Grip((3, -9), (1, .45)),
        _ => Grip((5, -15), (.35, -1)),
    };

    /// <summary>
    /// Both hands hold the club, the second one pixel to the left of the first at the same height.
    /// </summary>
    static Pose Grip((double X, double Y) hand, (double X, double Y) club) =>
        new(0, wideLeft, wideRight, hand, (hand.X - 1, hand.Y)) { Club = club, Joined = true };

    /// <summary>How the parts lie over each other; see <see cref="Figure.Order"/>.</summary>
    public static string Order(int set, bool back, int step)
    {
        // Names the same sets that Get marks as Joined; a change there has to be made here too. It
        // counts only from behind, where the step plays no part.
        bool joined = set is 3 or 4 or 5 or 6 or 7 or 8 or 9;
        if (back)
            return joined ? "ichbf" : set == 11 ? "bhif" : set == 10 ? "ihbf" : "bhf";
        // The two swing steps with the club up must stand before the general line for sets 5 and
        // 6: step 3 of the swing falls through to "bfch".
        return (set, step) switch { (5, 2) => "bchf", (5, 4) => "cbfh", (5 or 6, _) => "bfch", (8, _) => "bfhi", _ => "bhif" };
    }
}
