namespace Larkmoor.Tables;

/// <summary>
/// How a guest is put together from body, arms, head and club in each pose, facing and step. The picture of a part
/// leaves room for all its movements, so most parts keep their place; only the head nods and the club follows the hands.
/// </summary>
static class Figures
{
    // Parts in the drawing order.
    const int Body = 0, Hand = 1, Head = 3, Club = 4, Item = 6;

    const int Swing = 1, Putt = 2, HoldsOne = 4, HoldsGoods = 8, Sits = 16;

    /// <summary>Upper left corners of the part pictures, from the foot point.</summary>
    static readonly (int X, int Y) body = (-8, -21), hand = (-11, -23), head = (-7, -27);

    /// <summary>Code draws figures three pixels below their foot point. This brings the soles back onto the shadow.</summary>
    const int Raise = 2;

    /// <param name="Nod">How far the head sinks in each step; it rises while the legs pass each other.</param>
    /// <param name="Grips">Where the hands hold the club when the player's chest looks right; none in the other poses.</param>
    /// <param name="Degrees">How the club is turned there.</param>
    sealed record Pose(string Name, int Bits, int[] Ends, int[] Nod, (int X, int Y)[] Grips, int[] Degrees);

    static readonly Pose[] poses =
    [
        new("walk", 0, [4, 8, 12, 16], [0, -1, 0, -1], [], []),
        new("stand", 0, [20, 40], [0, 0], [], []),
        new("cheer", 0, [5, 10], [0, -1], [], []),
        new("hold", HoldsOne, [10, 20], [0, 0], [], []),
        new("hold goods", HoldsGoods, [10, 20], [0, 0], [], []),
        new("swing", Swing, [6, 7, 9, 11, 16], [0, 0, 0, 0, 0], [(3, -8), (-6, -10), (-7, -15), (3, -8), (5, -15)], [-24, 109, 166, -42, -161]),
        new("putt", Putt, [6, 8, 10], [0, 0, 0], [(3, -8), (3, -8), (3, -8)], [-19, 3, -40]),
        new("sit", Sits, [20, 40], [1, 1], [], []),
        new("eat", Sits, [10, 20], [1, 1], [], []),
        new("applaud", 0, [4, 8], [0, 0], [], []),
        new("carry", 0, [4, 8, 12, 16], [0, -1, 0, -1], [], []),
        new("carry bag", 0, [4, 8, 12, 16], [0, -1, 0, -1], [], []),
    ];

    public static Table Sets()
    {
        var table = new Table("charaSebSetData.txt", 6);
        foreach (var pose in poses)
            table.Add(pose.Name, Enumerable.Range(4 * table.Count, 4).ToArray(), pose.Ends, pose.Bits, 0);
        return table;
    }

    public static Table Parts()
    {
        var table = new Table("charaSebData.txt", 35);
        for (int set = 0; set < poses.Length; set++)
            for (int facing = 0; facing < 4; facing++)
                Add(table, poses[set], set, facing);
        return table;
    }

    static void Add(Table table, Pose pose, int set, int facing)
    {
        bool back = facing is 0 or 3, mirrored = facing is 2 or 3;
        int steps = pose.Ends.Length;
        bool plays = pose.Grips.Length > 0;
        // Players look across their line of play: for 0 and 2 the chest turns right, for 1 and 3 left.
        bool turnedLeft = back == mirrored;
        (int, int)[] Still((int X, int Y) place) => [.. Enumerable.Repeat((mirrored ? -place.X - 2 * Middle(place) : place.X, place.Y - Raise), steps)];
        (int, int)[] heads = [.. pose.Nod.Select(nod => (head.X, head.Y + nod - Raise))];
        (int X, int Y)[] clubs = plays ? [.. pose.Grips.Select(g => (turnedLeft ? -g.X : g.X, g.Y - Raise))] : Still((0, 0));
        // Code lifts the backswing of grown-ups by 4 here and children's not: the middle suits both.
        if (pose.Bits == Swing && back)
            clubs[1] = (clubs[1].X + (mirrored ? 1 : -1), clubs[1].Y + 2);
        int[] all(int value) => [.. Enumerable.Repeat(value, steps)];
        // A white sickle follows the club in the step that hits the ball.
        int[] swish = [.. Enumerable.Range(0, steps).Select(step => pose.Bits == Swing && step == 3 ? 1 : 0)];

        table.Add(
            $"{pose.Name} {facing}", set, facing, new[] { 4 * set + facing, 4 * set + facing, 0, 0, 0 },
            Still(body), Still(hand), Still(head), heads, clubs,
            heads.Select(_ => (0, -2)).ToArray(), heads.Select(_ => (0, 1)).ToArray(),
            all(0), all(pose.Bits == Putt ? 2 : 0), plays ? pose.Degrees.Select(d => turnedLeft ? -d : d).ToArray() : all(0), all(turnedLeft ? 1 : 0), swish,
            swish, all(0), all(turnedLeft ? 1 : 0), all(0).Select(_ => (-22, -36 - Raise)).ToArray(),
            "", "", "", "", "", "", "", "", "", "",
            Order(plays, back), Enumerable.Repeat((mirrored ? -12 : -4, -17 - Raise), steps).ToArray(), all(plays ? 1 : 0), 0);
    }

    /// <summary>Pictures are as wide to the left of the foot as to the right, so a mirrored one starts at the same place.</summary>
    static int Middle((int X, int Y) place) => -place.X;

    /// <summary>Back to front.</summary>
    static int[] Order(bool plays, bool back) => (plays, back) switch
    {
        (true, _) => [Body, Head, Club, Hand],
        (false, false) => [Body, Hand, Item, Head],
        (false, true) => [Item, Body, Hand, Head],
    };
}
