/*
 * Builds the golf cars and the buses, lengthwise along x with their fronts at high x, so
 * headlights and windscreens belong on the Right side. Wheels come first and start near the
 * ground; the bodies begin higher and cover their upper parts. Next() parts the pieces, while a
 * hub follows its wheel without it and so belongs to it. There is no plinth, and heights count
 * from the ground at 0. Bus and Shuttle colour their bodies by height and side, then paint windows
 * and doors over that.
 */
using static System.Math;

namespace Larkmoor.Pictures.Models;

/// <summary>They drive towards +x.</summary>
public static class Vehicles
{
    public static Model Cart()
    {
        var m = new Model(1, 1);
        // The near and far edge of the cart. Most parts measure from one of them, so changing
        // these two widens or narrows it as a whole.
        double y0 = 8, y1 = 21;
        foreach (var (x, y) in new[] { (6.5, y0), (22.5, y0), (6.5, y1 - 2), (22.5, y1 - 2) })
        {
            m.Next().Box(x - 2.5, y, .4, x + 2.5, y + 2, 5.2, Plain(Ink, 1));
            m.Box(x - 1, y - .3, 2, x + 1, y + .2, 3.8, Plain(Metal, 1));
        }
        m.Next().Box(2, y0 + .6, 3, 27, y1 - .6, 6.5, Plain(White));
        // An awning serves as the sloping nose.
        m.Next().Awning(21, y0 + .6, 27.5, y1 - .6, 8, 12, 9, Right, Plain(White));
        m.Next().Box(9, y0 + 1.6, 6.5, 15, y1 - 1.6, 10, Plain(Red));
        m.Next().Box(8, y0 + 1.6, 8, 9.6, y1 - 1.6, 16, Plain(Red));
        m.Next().Box(2.5, y0 + 2, 6.5, 7.5, y0 + 5.5, 15, Plain(Blue));
        m.Next().Box(2.5, y1 - 5.5, 6.5, 7.5, y1 - 2, 15, Plain(Orange));
        // One Next() for all four posts, so the frame under the roof counts as a single thing.
        m.Next();
        foreach (var (x, y) in new[] { (3.0, y0 + 1), (24.0, y0 + 1), (3.0, y1 - 2), (24.0, y1 - 2) })
            m.Box(x, y, 6, x + 1, y + 1, 33, Plain(Metal));
        m.Next().Box(1, y0 - .5, 33, 27, y1 + .5, 35.5, Plain(Teal)).NoShadow = true;
        // The body ends at 27, so lamps from 27.4 stand clear in front of it.
        m.Next().Box(27.4, y0 + 2, 6, 27.9, y0 + 4, 8, Plain(Yellow, 1));
        m.Box(27.4, y1 - 4, 6, 27.9, y1 - 2, 8, Plain(Yellow, 1));
        return m;
    }

    public static Model Bus()
    {
        const string frontWindow = "kkkkkkkkkkkkkkk/kHHHGGGGGGGGGgk/kHHGGGGGGGGGggk/kHGGGGGGGGGggGk/kHGGGGGGGGggGGk/kGGGGGGGGggGGGk/kGGGGGGGggGGGGk/kkkkkkkkkkkkkkk";
        const string backWindow = "kkkkkkkkkkkkk/kHHGGGGGGGGgk/kHGGGGGGGGggk/kHGGGGGGGggGk/kGGGGGGGggGGk/kkkkkkkkkkkkk";
        // Six letters each, since a side row repeats one of them six times: 1 + 36 + 2 = 39, the
        // length of the line above and below.
        const string pane = "HHGGGk", middle = "HGGGgk", low = "GGGggk";
        // The door has 7 + 7 + 3 = 17 rows. The repeated row only makes it taller, so its count
        // can change without harming the width.
        string line = new('k', 39), door = "kkkkkkkk/kHGkHGGk/kHGkHGgk/kGGkGGgk/kGGkGGgk/kGgkGggk/kGgkGggk" + string.Concat(Enumerable.Repeat("/kGGkGGgk", 7)) + "/kkkkkkkk/kkkkkkkk/kkkkkkkk";
        // Three kinds of row make six, and the two lines close them to eight. On the front this
        // covers 3 to 42 of the body and leaves room for the door at 43.
        string side = string.Join('/', new[] { pane, middle, middle, low, low, low }.Select(row => $"k{string.Concat(Enumerable.Repeat(row, 6))}kk").Prepend(line).Append(line));

        var m = new Model(2, 1);
        foreach (double x in new[] { 10.0, 42.0 })
            foreach (double y in new[] { 5.0, 22.0 })
            {
                m.Next().Box(x - 4, y, .4, x + 4, y + 2.4, 7, Plain(Ink, 1));
                // The hub sticks out .3 on both sides of the wheel, so it shows from front and
                // back.
                m.Box(x - 1.5, y - .3, 2.5, x + 1.5, y + 2.7, 5, Plain(Metal, 1));
            }
        m.Next().Box(2, 6, 3, 54, 23.5, 25, (ref Hit h) =>
            {
                // The order of the tests matters. The top lies at 25 and would turn Cream by
                // height alone, so it is asked for first. On the sides, 5 gives Red, 12 White and
                // 20 Cream.
                h.Ramp = h.Side == Side.Top || h.Z is >= 11 and < 12.5 ? White : h.Z < 11 ? Red : Cream;
                h.Tone = h.Side == Side.Top ? 4 : h.Tone;
            })
            .Put(Front, 3, 11, side).Put(Back, 10, 11, side).Put(Front, 43, 1, door)
            .Put(Right, 1, 10, frontWindow).Put(Right, 1, 2, "YY...........YY/YY.kkkkkkkkk.YY/...kMMMMMMMk...")
            .Put(Left, 2, 12, backWindow).Put(Left, 1, 4, "RR...........RR/rr...........rr");
        m.Next().Box(12, 10, 25, 34, 20, 27.5, Plain(White));
        return m;
    }

    /// <summary>An open buggy, short enough for the map. Its seat stands at x 9 to 14.</summary>
    public static Model Buggy()
    {
        var m = new Model(1, 1);
        // As in Cart, the width hangs on these two; they are 11 apart here and 13 there.
        const double y0 = 9.5, y1 = 20.5;
        foreach (double x in new[] { 7.5, 21.5 })
            foreach (double y in new[] { y0 - .6, y1 - 1.4 })
            {
                m.Next().Box(x - 2.4, y, .3, x + 2.4, y + 2, 4.6, Plain(Ink, 1));
                // Slightly wider than the wheel, so the hub shows by .2 on either side.
                m.Box(x - .9, y - .2, 1.6, x + .9, y + 2.2, 3.2, Plain(Metal, 1));
            }
        m.Next().Box(4, y0 + .4, 2.6, 25.5, y1 - .4, 5, Plain(White));
        m.Next().Awning(18, y0 + .4, 25.8, y1 - .4, 6, 9, 5, Right, Plain(White));
        m.Next().Box(9, y0 + 1, 5, 14.4, y1 - 1, 7, Plain(Red));
        // The backrest runs to 9.2 and the seat starts at 9, so the two overlap and leave no slit.
        m.Next().Box(8, y0 + 1, 5, 9.2, y1 - 1, 10, Plain(Red));
        m.Next().Box(4.2, y0 + 1.4, 5, 7.2, y0 + 4.6, 8.6, Plain(Blue));
        m.Next().Box(4.2, y1 - 4.6, 5, 7.2, y1 - 1.4, 8.6, Plain(Orange));
        m.Next().Box(25.6, y0 + 1.4, 4.4, 26, y0 + 3, 6, Plain(Yellow, 1));
        m.Box(25.6, y1 - 3, 4.4, 26, y1 - 1.4, 6, Plain(Yellow, 1));
        return m;
    }

    /// <summary>The little bus that brings guests from the station.</summary>
    public static Model Shuttle(bool wheelsTurned)
    {
        // Seven letters wide and placed 7 apart on the front, so the three windows touch and end
        // at 23, before the door at 25. On the back they are 8 apart.
        const string glass = "kkkkkkk/kHHGGGk/kHGGGgk/kGGGggk/kkkkkkk";
        var m = new Model(2, 1);
        foreach (double x in new[] { 8.0, 28.0 })
            foreach (double y in new[] { 5.4, 20.6 })
            {
                m.Next().Box(x - 3, y, .3, x + 3, y + 2, 5.8, Plain(Ink, 1));
                // Two pictures of one hub for a rolling wheel. Unturned it is a bar 1.2 wide and
                // 3.4 high; turned it is 3.6 wide and 1.4 high. Both are centred at height 3.1, so
                // the wheel does not hop when the pictures alternate.
                m.Box(x - (wheelsTurned ? 1.8 : .6), y - .2, wheelsTurned ? 2.4 : 1.4, x + (wheelsTurned ? 1.8 : .6), y + 2.2, wheelsTurned ? 3.8 : 4.8, Plain(Metal, 1));
            }
        m.Next().Box(1, 6, 3, 37, 22, 17, (ref Hit h) =>
            {
                // The same bands as on Bus, set lower for a lower body: Red below 7, White up to
                // 8.4, then Cream, with the top tested first.
                h.Ramp = h.Side == Side.Top || h.Z is >= 7 and < 8.4 ? White : h.Z < 7 ? Red : Cream;
                h.Tone = h.Side == Side.Top ? 4 : h.Tone;
            })
            .Put(Front, 2, 6, glass).Put(Front, 9, 6, glass).Put(Front, 16, 6, glass).Put(Front, 25, 0, "kkkkkkkk/kHGkHGGk/kHGkHGgk/kGGkGGgk/kGGkGGgk/kGgkGggk/kGgkGggk/kGGkGGgk/kGGkGGgk/kGGkGGgk/kGGkGGgk/kkkkkkkk")
            .Put(Back, 2, 6, glass).Put(Back, 10, 6, glass).Put(Back, 18, 6, glass).Put(Back, 26, 6, glass)
            .Put(Right, 1, 6, "kkkkkkkkkkkkkk/kHHHGGGGGGGggk/kHHGGGGGGGggGk/kHGGGGGGGggGGk/kkkkkkkkkkkkkk").Put(Right, 1, 1, "YY..........YY/YY.kMMMMMMk.YY")
            .Put(Left, 1, 6, "kkkkkkkkkkkkkk/kHHGGGGGGGGGgk/kHGGGGGGGGGggk/kGGGGGGGGGggGk/kkkkkkkkkkkkkk").Put(Left, 1, 1, "RR..........RR");
        m.Next().Box(8, 10, 17, 22, 18, 18.6, Plain(White));
        return m;
    }
}
