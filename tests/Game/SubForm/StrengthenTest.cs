/*
 * Tests the paid strengthening of things on the first hole, with points for nature as the money.
 * OpenFirst sets the points, opens the list of the hole and picks its first row. The tests then
 * confirm or are refused, and compare the points, the level in tenantDataLv_ and the screen on
 * top.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class StrengthenTest : ResortTest
{
    readonly Course hole;

    /// <summary>
    /// Field initializers run before the base constructor in C#, when there is no resort to take
    /// the hole from.
    /// </summary>
    public StrengthenTest() => hole = Hub.courseList_.Get(0);

    static int Points => State.Get_researchPoint(UserData.RESEARCHP_NATURE);

    /// <summary>The first thing on the hole, ready to be made stronger.</summary>
    TenantData OpenFirst(int points)
    {
        State.Set_researchPoint(UserData.RESEARCHP_NATURE, points);
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_COURSE_DEVEL_OBJLIST) { course_ = hole });
        resort.Game.Frames(4).Press(Key.Return);
        return Top!.tenantData_;
    }

    [Theory]
    [InlineData(Device.Keys)]
    [InlineData(Device.Mouse)]
    public void Each_step_is_paid_once_and_shows_the_hole_before_the_report(Device device)
    {
        var kind = OpenFirst(1000);
        // Both are read before the step, because the level they depend on is about to change.
        var (cost, price) = (hole.Get_courseDevelCost(kind.id_), hole.Get_courseParam(Course.COURSEPARAM_INCOME));
        Confirm();
        Assert.Equal((SubForm.TYPE_COURSE_DEVEL_RESULT_COURSE, 1000 - cost, 2), (Top!.type_, Points, hole.tenantDataLv_[kind.id_]));
        Assert.True(hole.Get_courseParam(Course.COURSEPARAM_INCOME) > price);
        Confirm();
        Assert.Equal(SubForm.TYPE_REPORT, Top!.type_);
        resort.Game.Frames(10).Press(Key.Return);
        // The points are compared a second time, so a payment on the way through the report would
        // show.
        Assert.Equal((SubForm.TYPE_COURSE_DEVEL_INFO2, 1000 - cost), (Top!.type_, Points));

        void Confirm()
        {
            if (device == Device.Keys)
                resort.Game.Press(Key.Return);
            else
                resort.Game.Tap(device, GameView.ID_DLGSEL, GameView.VALUE_SELECT);
        }
    }

    [Fact]
    public void Neither_the_poor_nor_the_perfect_get_a_step()
    {
        var kind = OpenFirst(1000);
        // Too few for the step, while the level still allows it: only the points can be the reason
        // for the refusal.
        State.Set_researchPoint(UserData.RESEARCHP_NATURE, 9);
        resort.Game.Press(Key.Return);
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_NONE_NATUREPOINT));
        resort.Game.Frames(10).Press(Key.Return, Key.Return);

        State.Set_researchPoint(UserData.RESEARCHP_NATURE, 1000);
        // Now the points suffice and the level is at its end, so the other reason is tested alone.
        // Neither points nor level may move.
        hole.tenantDataLv_[kind.id_] = (short)kind.xlsMaxLv_;
        resort.Game.Press(Key.Return);
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_COURSETENANTLVUP_MAX));
        Assert.Equal((1000, kind.xlsMaxLv_), (Points, (int)hole.tenantDataLv_[kind.id_]));
    }
}
