/*
 * Walks through the screens of a competition by pressing Return, from choosing one and its holes
 * to the bus and the awards. The constructor prepares a competition whose host group is already
 * found. A test then sets up holes, money or scores, pushes a screen with GameStage.Forms.Push and
 * confirms until TopType names the screen it waits for. The results are read from the player's
 * state and not only from the screens, since paying, picking players and pleasing guests happen
 * while the screens go by.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class CompetitionScreensTest : ResortTest
{
    readonly CompeData competition;

    public CompetitionScreensTest()
    {
        // Takes the first row that is not an open tournament. There has to be one: without it the
        // next line would fail on null.
        competition = Array.Find(Hub.compeData_, row => !row.Is_openTournament())!;
        competition.Get_groupData().state_ = GroupData.STATE_FINDED;
        State.Set_appearCnt_chara(int.MaxValue);
    }

    /// <summary>
    /// Ten frames pass before the key, so that a loop over this method also moves the screens' own
    /// time on.
    /// </summary>
    void Confirm() => resort.Game.Frames(10).Press(Key.Return);

    void ReadTalks()
    {
        // There is no limit here: the loop ends when something other than a talk is on top.
        while (TopType == SubForm.TYPE_TALK)
            Confirm();
    }

    /// <summary>From the list to the screen with the holes.</summary>
    void ChooseCompetition()
    {
        var list = new SubForm(SubForm.TYPE_COMPE_LIST);
        GameStage.Forms.Push(list);
        resort.Game.Frames(4);
        // The row is looked up in the list that the open screen has built, which is why some
        // frames have to pass first.
        list.select_ = list.ary1_.IndexOf(competition);
        for (var i = 0; i < 20 && TopType != SubForm.TYPE_COMPE_COURSE_TOP2; i++)
            Confirm();
        // The loop also ends after 20 tries, so this tells an arrival from giving up.
        Assert.Equal(SubForm.TYPE_COMPE_COURSE_TOP2, TopType);
    }

    [Fact]
    public void It_needs_three_holes_and_is_paid_once()
    {
        // Exactly the cost, so that one payment leaves 0 and a refused attempt leaves the whole
        // sum.
        ResortStage.Money = competition.Get_cost();
        ChooseCompetition();
        Confirm();
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_COMPECOURSE_NEED));
        ReadTalks();
        Assert.Equal((competition.Get_cost(), false), (ResortStage.Money, State.Is_compeNow()));
        // Leaves the screens of the refused attempt before the second one pushes a new list.
        resort.Game.Press(Key.Escape, Key.Escape, Key.Escape);

        var first = Hub.courseList_.Get(0);
        for (var i = 0; i < 2; i++)
            Course.Generate_course().Set_courseMain_test(first.StartAddress.X, first.StartAddress.Y, first.PinAddress.X, first.PinAddress.Y, true);
        // Emptied, so that the three holes counted at the end can only come from the second
        // attempt.
        State.compeCourseList_.RemoveAllElements();
        ChooseCompetition();
        Confirm();
        ReadTalks();
        Assert.Same(ResortStage.Screen, GameStage.Forms.GetTopForm());
        Assert.Equal((0, true, 3), (ResortStage.Money, State.Is_compeState(UserData.COMPESTATE_01_PRIPARE), State.compeCourseList_.Size()));
    }

    [Fact]
    public void It_forgets_holes_of_the_last_one_that_nobody_can_play()
    {
        var first = Hub.courseList_.Get(0);
        Course AddHole()
        {
            var hole = Course.Generate_course();
            hole.Set_courseMain_test(first.StartAddress.X, first.StartAddress.Y, first.PinAddress.X, first.PinAddress.Y, true);
            return hole;
        }
        // All three holes go into the list of the last competition. Then one loses its pin and the
        // other leaves the resort, which makes two different reasons to be dropped.
        var (closed, removed) = (AddHole(), AddHole());
        foreach (var hole in new[] { first, closed, removed })
            State.compeCourseList_.Add(hole);
        closed.On_gameFlag(Course.GAMEFLAG_NONE_PIN);
        Hub.courseList_.RemoveElement(removed);
        // The next hole gets the object id of the removed one. The old entry must therefore not
        // pass for a hole of the resort just because its id is in use again.
        Assert.Equal(removed.Get_objId(), AddHole().Get_objId());
        ChooseCompetition();
        Assert.Equal([first], State.compeCourseList_);
        // Nor are they on offer.
        resort.Game.Press(Key.Down, Key.Return);
        Assert.Equal((SubForm.TYPE_COMPE_COURSE_ADD, false), (TopType, Top!.ary1_.Contains(closed)));
    }

    [Fact]
    public void Players_are_chosen_when_their_bus_arrives()
    {
        State.Set_compeData(competition.id_);
        var screen = new SubForm(SubForm.TYPE_COMPE_BUSCOME) { compeData_ = competition };
        GameStage.Forms.Push(screen);
        // The bus screen has to give way by itself to the next one; nothing else ends this loop.
        while (TopType == SubForm.TYPE_COMPE_BUSCOME)
            Confirm();
        // Without this, two empty lists would pass the comparison that follows.
        Assert.NotEmpty(State.compeCharaDataList_);
        // It shows everybody who plays, each of them once.
        Assert.Equal(State.compeCharaDataList_.OrderBy(player => player.id_), screen.ary1_.Cast<CharacterData>().OrderBy(player => player.id_));
        Assert.True(competition.Check_gameFlag(CompeData.GAMEFLAG_BUS_ARRIVE));
        Assert.Equal(State.compeCharaDataList_.Size(), State.paramI_[UserData.PARAMI_COMPE_BUSNUM_MAX]);
    }

    [Fact]
    public void The_awards_please_host_ages_and_players_in_this_order_and_once()
    {
        // Needs at least two guests who are already found; the range fails on fewer.
        var players = Array.FindAll(Hub.characterData_, row => row.state_ == CharacterData.STATE_FINDED)[..2];
        State.Set_compeData(competition.id_);
        State.compeCourseList_.Add(Hub.courseList_.Get(0));
        // The second player has come in twice.
        foreach (var (player, score) in new[] { (players[0], 1), (players[1], -2), (players[1], 3) })
            State.compeHoleOutInfoList_.Add([player.id_, score, 0, 0, 100 * score, 0]);
        // Read before the awards, as the guests' satisfaction changes while the screens are open.
        var moods = Array.ConvertAll(players, player => player.Get_satisfy());
        var (host, experience) = (competition.Get_groupData(), competition.Get_groupData().Get_exp());

        GameStage.Forms.Push(new SubForm(SubForm.TYPE_COMPE_CLOSE) { compeData_ = competition });
        // Holds a type once, at its first appearance, so it gives the order but doesn't show a
        // screen that comes back.
        var seen = new List<int>();
        for (var i = 0; i < 100 && TopType != -1; i++)
        {
            if (!seen.Contains(TopType))
                seen.Add(TopType);
            Confirm();
        }
        // Only the first four are fixed; other screens may follow them until nothing is open and
        // TopType is -1.
        Assert.Equal([SubForm.TYPE_COMPE_CLOSE, SubForm.TYPE_TALK, SubForm.TYPE_COMPE_TARGET_EXP, SubForm.TYPE_GENERATION_LIST], seen[..4]);
        // Both gain 5. The second player has two entries, so a reward for each entry would show
        // here as 10.
        Assert.Equal(moods.Select(mood => mood + 5), players.Select(player => player.Get_satisfy()));
        // After a new level the experience may be no higher than before, so a level above 1 counts
        // as a gain too.
        Assert.True(host.Get_lv() > 1 || host.Get_exp() > experience);
        Assert.Equal(1, State.paramI_[UserData.PARAMI_COMPENUM]);
    }
}
