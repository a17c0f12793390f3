/*
 * Checks golf from single formulas, such as reach and the chance of a miss, up to whole holes
 * played by parties. DrawHoles lays out two holes, SendParty places guests and starts them on one,
 * and TickUntil runs UserData.Update until a condition holds. Tests that play a hole seed
 * GameUtil.random before they generate guests, so that the same strokes come out in each run.
 */
namespace Larkmoor.Tests.Game;

public sealed class GolfTest : IDisposable
{
    readonly Meadow meadow = new();

    static UserData State => UserData.GetInstance();

    public void Dispose() => meadow.Dispose();

    /// <summary>
    /// Both strengths get the same value here, and every 100 points of it add 15 yards: 210 + 5 *
    /// 15 = 285.
    /// </summary>
    [Theory]
    [InlineData(0, 210)]
    [InlineData(500, 285)]
    [InlineData(1000, 360)]
    public void Stronger_guests_reach_farther(int eva, int yards) => Assert.Equal(yards, Character2.Get_shotMaxDis_yard(eva, eva));

    /// <summary>Not the line that one would draw, but the one that guests judge a hole by.</summary>
    [Fact]
    public void The_line_of_play_turns_half_way()
    {
        var line = Character2.Get_lineMapchipList(meadow[0, 0], meadow[1, 9]);
        // The line runs up column 0 to row 5, steps across there and goes on in column 1. Both
        // ends belong to it, and no step is diagonal, which makes 11 tiles.
        Assert.Equal([(0, 0), (0, 1), (0, 2), (0, 3), (0, 4), (0, 5), (1, 5), (1, 6), (1, 7), (1, 8), (1, 9)],
            line.Select(tile => (tile.address_[0] - Meadow.Left, tile.address_[1] - Meadow.Bottom)));
    }

    /// <summary>
    /// The base chance of 15 holds at a control rate of 100 and grows as the rate falls, but a rate
    /// of 0 leaves it at 15 as well.
    /// </summary>
    [Theory]
    [InlineData(100, 15)]
    [InlineData(50, 27)]
    [InlineData(30, 40)]
    [InlineData(0, 15)]
    public void Bad_ground_makes_bad_shots(int controlRate, int chance) => Assert.Equal(chance, Character2.GetMissChance(15, controlRate));

    Course DrawHoles()
    {
        // The last string is row 0. So the tee at (8, 1) falls on the 't' in the second string
        // from the bottom, and the pin at (3, 4) on the middle of the square of 'g'. Moving a
        // letter means changing the addresses below.
        meadow.Draw(
            "=========================",
            "=ffffffffff==fffffffffff=",
            "=fgggffffff==fgggfffffff=",
            "=fgggffffff==fgggfffffff=",
            "=fgggffffff==fgggfffffff=",
            "=ffffffffff==fffffffffff=",
            "=ffffffftff==ffffffffftf=",
            "=========================");
        var first = meadow.AddHole((8, 1), (3, 4));
        meadow.AddHole((22, 1), (15, 4));
        meadow.Refresh();
        return first;
    }

    /// <summary>
    /// The guests all start on one tile in the bottom row between the holes, and have to walk to
    /// the tee from there.
    /// </summary>
    Group SendParty(int size, Course hole)
    {
        State.Set_appearCnt_chara(int.MaxValue);
        var guests = new Vector<Character2>();
        for (; size > 0; size--)
        {
            var guest = Character2.Generate_guest(0);
            meadow.Player.SetInitPosData(meadow[11, 0].address_, guest);
            guests.Add(guest);
        }
        var party = Group.Generate_group(guests);
        party.Start_playGolf(hole);
        return party;
    }

    /// <summary>
    /// The condition is asked before the first tick, so nothing runs if it holds already. With a
    /// limit of 10 it is asked once more after the tenth tick before the test fails.
    /// </summary>
    static void TickUntil(Func<bool> isReached, int limit = 5000)
    {
        for (; !isReached(); limit--)
        {
            Assert.True(limit > 0, "It never happens.");
            State.Update();
        }
    }

    [Fact]
    public void Four_friends_tee_off_in_turn_play_the_hole_and_go_on_to_the_next()
    {
        GameUtil.random = new(3);
        var hole = DrawHoles();
        Assert.Equal(2, Course.Get_availableCourseNum());
        var party = SendParty(4, hole);
        var members = party.memberList_;

        TickUntil(() =>
        {
            // The condition doubles as a check in every tick: at most one member may be busy with
            // a stroke while the others wait.
            Assert.InRange(members.Count(guest => guest.Get_golfStep() != Character2.GOLFSTEP_000_WAIT), 0, 1);
            // Reached when each member has struck once and waits again, while the party has not
            // yet left its starting step.
            return party.Get_step() == Group.STEP_GOLF_01_START && members.All(guest => guest.paramI_[Character2.PARAMI_GOLF_SHOTNUM] > 0 && guest.Get_golfStep() == 0);
        });
        var pin = hole.Get_pinPos();
        // The order is fixed before the party updates: nearest to the pin first.
        var order = members.OrderBy(guest => GameUtil.Get_posDis_xz(guest.ball_.pos_, pin)).ToArray();
        party.Update();
        Assert.Equal(Group.STEP_GOLF_02_MAIN, party.Get_step());
        // The first wait in each script grows by 5 with the distance from the pin, so the nearest
        // guest sets off at once and the farthest after 15 ticks.
        Assert.Equal([0, 5, 10, 15], order.Select(guest => guest.script_.First(command => command[0] == Character2.SCR_WAIT)[1]));

        TickUntil(() => members.All(guest => guest.Check_gameFlag(Character2.GAMEFLAG_GOLF_HOLEOUT)));
        Assert.Equal(4, State.paramI_[UserData.PARAMI_COURSE_HOLEOUTNUM]);
        TickUntil(() => party.Get_course() != hole, 10);
        // The party is on course 2 and still playing, and the first hole no longer lists it.
        Assert.Equal((2, Group.STATE_GOLF, 0), (party.Get_course().Get_courseNumber(), party.Get_state(), hole.groupList_.Size()));
    }

    /// <summary>Whoever stands badly steps aside first, and may end up at the ball.</summary>
    [Fact]
    public void A_guest_who_is_at_the_ball_already_plays_on()
    {
        GameUtil.random = new(3);
        var guest = SendParty(1, DrawHoles()).Get_leader();
        TickUntil(() => guest.Get_golfStep() == Character2.GOLFSTEP_015_MOVE_BALLPOS);
        // Dropping the route and putting the guest on the tile of his ball leaves him with an
        // order to go where he already stands. The second stroke shows that he does not get stuck
        // on it.
        guest.Clear_routeData();
        guest.Add_commandGoTenant(Character2.GOTYPE_GOLF_BALLPOS);
        State.SetInitPosData(guest.ball_.address_, guest);
        TickUntil(() => guest.paramI_[Character2.PARAMI_GOLF_SHOTNUM] == 2);
    }

    [Fact]
    public void Better_guests_need_fewer_strokes()
    {
        var hole = DrawHoles();
        Assert.True(Play(0) > Play(1000) + 0.1);

        // Both skills start from the same seed and play 150 rounds, so that luck hardly counts in
        // the average. Strokes of a guest who gives up and goes home count too.
        double Play(int skill)
        {
            GameUtil.random = new(1);
            var (strokes, rounds) = (0, 150);
            for (var round = 0; round < rounds; round++)
            {
                var guest = SendParty(1, hole).Get_leader();
                Array.Fill(guest.Get_characterData().golfParam_, skill);
                TickUntil(() => guest.Check_gameFlag(Character2.GAMEFLAG_GOLF_HOLEOUT) || guest.Get_state() == Character2.STATE_GOHOME);
                strokes += guest.paramI_[Character2.PARAMI_GOLF_SHOTNUM];
                // Guest and group must be gone from the lists before the next round, or they would
                // still be there while the next guest plays.
                Group.Remove_group(guest.Get_group());
                guest.Delete_registProc();
                hole.groupList_.RemoveAllElements();
                meadow.Hub.guestList_.RemoveAllElements();
            }
            return (double)strokes / rounds;
        }
    }
}
