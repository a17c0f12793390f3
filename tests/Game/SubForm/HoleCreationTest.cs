/*
 * Follows a hole from its plan to its opening through the menu of steps. The constructor leaves
 * one hole in the resort and marks it as still being created, and each test then takes something
 * from it or adds to it. OpenSteps shows the menu, whose select_ tells which step it proposes, and
 * FinishHole goes on to the last step and confirms. Whether the hole has opened is seen from
 * Is_creatingCourse.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class HoleCreationTest : ResortTest
{
    /// <summary>The first hole of the map, as if the player had just laid it out.</summary>
    readonly Course plan;

    public HoleCreationTest()
    {
        plan = Hub.courseList_.Get(0);
        // The story would open its own screens.
        Array.Fill(Hub.eventNum_, 1);
        // The first hole is kept in plan before the list is emptied and goes back as its only
        // entry, so that the tests know how many holes there are.
        Hub.courseList_.RemoveAllElements();
        Hub.courseList_.Add(plan);
        plan.On_gameFlag(Course.GAMEFLAG_CREATING | Course.GAMEFLAG_CREATE_OK);
    }

    /// <summary>Next, what is said about it, and done.</summary>
    void FinishHole()
    {
        // Overrides the step that the menu proposes. If the game refuses to open the hole, the
        // loop ends after ten presses with the hole still in creation, which the test of the guide
        // sign relies on.
        OpenSteps().select_ = 3;
        for (var i = 0; i < 10 && plan.Is_creatingCourse(); i++)
            resort.Game.Press(Key.Return);
    }

    SubForm OpenSteps()
    {
        var steps = new SubForm(SubForm.TYPE_COURSE_CREATE);
        GameStage.Forms.Push(steps);
        // The menu needs these frames before select_ can be read or set.
        resort.Game.Frames(4);
        return steps;
    }

    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(1, 0, true)]
    [InlineData(1, 1, false)]
    public void Each_further_hole_is_rewarded_but_not_one_in_place_of_another(int others, int rewarded, bool isRewarded)
    {
        for (var i = 0; i < others; i++)
            Course.Generate_course();
        // A ref into the player's array: the value set here is what the game reads, and the check
        // at the end sees what the game has made of it.
        ref var rewards = ref ResortStage.Player.paramI_[UserData.PARAMI_COURSECREATE_BONUSNUM];
        rewards = rewarded;
        FinishHole();
        Assert.Equal((false, others + 1), (plan.Is_creatingCourse(), plan.Get_courseNumber()));
        // One further hole with no reward so far brings the counter from 0 to 1 and the months to
        // 0. With no other hole, or with one already rewarded, the counter stays and the months
        // are 12.
        Assert.Equal((rewarded + (isRewarded ? 1 : 0), isRewarded ? 0 : 12), (rewards, plan.paramI_[Course.PARAMI_ATTRIBUTE_MONTHCNT]));
    }

    [Fact]
    public void A_hole_does_not_open_without_a_guide_sign()
    {
        // The constructor has marked all events as seen; this one is opened again, so that the
        // check can show it came up now.
        Hub.eventNum_[AppData.EVENT_CREATECOURSE_COMMENT03] = 0;
        plan.Set_course_signBoard(-1, -1);
        FinishHole();
        Assert.True(plan.Is_creatingCourse() && Hub.CheckAlreadyEvent(AppData.EVENT_CREATECOURSE_COMMENT03));
    }

    [Fact]
    public void The_steps_open_at_what_is_missing()
    {
        Assert.Equal(3, OpenSteps().select_);
        plan.Set_course_signBoard(-1, -1);
        // 3 means that nothing is missing, 2 that the sign is.
        Assert.Equal(2, OpenSteps().select_);
        var tee = plan.StartAddress;
        (plan.paramI_[Course.PARAMI_PIN_ADDRESS_X], plan.paramI_[Course.PARAMI_PIN_ADDRESS_Y]) = (tee.X, tee.Y);
        // A pin on the tile of the tee counts as missing. The sign is still gone as well, so the
        // earlier step wins: 1 and not 2.
        Assert.Equal(1, OpenSteps().select_);
    }

    [Fact]
    public void A_plan_that_shares_ground_offers_a_path()
    {
        // Starts in another mode than the one waited for, or the loop below would end before the
        // first key.
        TenantData.tenantBuildMode = TenantData.TBMODE_B_TENANT;
        plan.On_gameFlag(Course.GAMEFLAG_OVERLAP);
        Course.sharedTiles_.Add(plan.mapchipList_.Get(3));
        Assert.Equal(3, OpenSteps().select_);
        // What is wrong is said first.
        var seen = new List<int>();
        for (var i = 0; i < 20 && TenantData.tenantBuildMode != TenantData.TBMODE_B_ROAD1; i++)
        {
            resort.Game.Press(Key.Return).Frames(4);
            // Forms that are no SubForm, such as the map, are left out, and pages of the same type
            // in a row count once.
            if (GameStage.Forms.GetTopForm() is SubForm { type_: var type } && seen.LastOrDefault(-1) != type)
                seen.Add(type);
        }
        Assert.Equal([SubForm.TYPE_TALK, SubForm.TYPE_DIALOG], seen);
        // The player now holds the public road, ready to build the path.
        Assert.Equal((TenantData.data_publicRoad.id_, TenantData.TBMODE_B_ROAD1), (TenantData.tenantBuildId, TenantData.tenantBuildMode));
        // The list is static and would carry the tile into other tests.
        Course.sharedTiles_.RemoveAllElements();
    }

    [Fact]
    public void The_way_back_from_the_map_leads_over_the_steps()
    {
        // Has to be set before Escape: it tells the map that the player came from the steps.
        ResortStage.Player.Set_fromCreateCourse(true);
        ResortStage.Screen.TakeInHand(TenantData.TBMODE_B_ROAD1, TenantData.Get_baseGreenData().id_);
        resort.Game.Frames(4).Press(Key.Escape);
        Assert.True(SubForm.Is_topSubForm(SubForm.TYPE_COURSE_CREATE));
        resort.Game.Press(Key.Escape);
        Assert.Same(ResortStage.Screen, GameStage.Forms.GetTopForm());
    }
}
