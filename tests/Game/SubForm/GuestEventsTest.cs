/*
 * Checks what happens around single guests: a circle that becomes complete, a request, a wish
 * fulfilled and a member card. The tests put flags and states straight into the rows of Hub, then
 * push a screen or raise a guest's satisfaction. Read presses Return through whatever opens and
 * gives back the types in their order, so a test can compare the whole chain or ask whether a page
 * was in it.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class GuestEventsTest : ResortTest
{
    /// <summary>Goes on until all screens are read.</summary>
    /// <returns>Their types in the order in which they came.</returns>
    List<int> Read()
    {
        var seen = new List<int>();
        // Ends when no screen is left or after 100 presses. With nothing open the result is an
        // empty list.
        for (var i = 0; i < 100 && Top is { } screen; i++)
        {
            // Compares with the last type only: several pages of one screen count once, but a
            // screen that returns is listed again. A, A, B, A gives A, B, A.
            if (seen.LastOrDefault(-1) != screen.type_)
                seen.Add(screen.type_);
            resort.Game.Frames(10).Press(Key.Return);
        }
        return seen;
    }

    [Fact]
    public void The_last_member_of_a_circle_brings_its_bonus_once()
    {
        // Marks the bonus of all groups as given and then takes the mark from one circle, so that
        // no other group can open the bonus screen.
        foreach (var row in Hub.groupData_)
            row.On_gameFlag(GroupData.GAMEFLAG_GET_ALLMEMBERBONUS);
        var circle = Array.Find(Hub.groupData_, row => !row.Is_associationData())!;
        circle.Off_gameFlag(GroupData.GAMEFLAG_GET_ALLMEMBERBONUS);
        foreach (var id in circle.memberDataIds_)
            Hub.characterData_[id].state_ = CharacterData.STATE_FINDED;
        // The last member goes back to not found after the loop has found them all, so exactly one
        // is missing.
        var last = Hub.characterData_[circle.memberDataIds_[^1]];
        last.state_ = CharacterData.STATE_UNFINDED;
        // Close to the upper limit: the bonus would lead beyond 9999, and the points have to stop
        // there.
        State.Set_researchPoint(UserData.RESEARCHP_SATISFY, 9950);

        GameStage.Forms.Push(new SubForm(SubForm.TYPE_APPEAR_NEWCHARA) { charaData_ = last });
        Assert.Equal([SubForm.TYPE_APPEAR_NEWCHARA, SubForm.TYPE_EVNET_GROUPALLMEMBER], Read());
        Assert.Equal((CharacterData.STATE_FINDED, true), (last.state_, last.new_));
        Assert.Equal(9999, State.Get_researchPoint(UserData.RESEARCHP_SATISFY));
        // Asks once more with the circle still complete; the flag must now keep the bonus from
        // coming again.
        GroupData.Check_allMemberBonus();
        Assert.Null(Top);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_guest_asks_only_for_what_is_not_there_yet_and_can_be_had(bool isThere)
    {
        var guest = Hub.characterData_[0];
        var wish = guest.Get_termScript_request()[0];
        // Places 2 and 3 of the wish go to the first and last place of the hole's attribute row,
        // which makes the hole already have what the guest would ask for.
        if (isThere)
            Hub.courseList_.Get(0).attributeList_.Add([wish[2], 0, 0, 1, wish[3]]);
        guest.Add_satisfy(CharacterData.MEMBERCARD_NEEDSATISFY[CharacterData.MEMBERCARDID_BRONZE], false);
        // The satisfaction for a bronze card is reached, but without a star no report may wait
        // yet.
        Assert.True(State.bonusReportList_.IsEmpty());
        // With a star the cart brings it.
        State.townRank_ = 1;
        // Adding 0 leaves the satisfaction as it is and just runs the check again, now with the
        // star.
        guest.Add_satisfy(0, false);
        // Works off the waiting reports first, so that their screens are open when Read begins.
        while (!State.bonusReportList_.IsEmpty())
            State.Update_bonusReport();
        Assert.Equal(!isThere, Read().Contains(SubForm.TYPE_GUEST_REQUEST_NEWVER));
        // Whoever finds it has fulfilled the request all the same.
        CharacterData.Proc_checkRequestAddAll();
        // Holds in both cases: a guest who finds the thing there gets the flag without the page.
        Assert.True(guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD));
    }

    /// <summary>Its flag may already be down when the page opens: the guest has had another good moment.</summary>
    [Fact]
    public void A_fulfilled_wish_is_shown_as_that_of_its_guest()
    {
        var (guest, other) = (Hub.characterData_[16], Hub.characterData_[1]);
        (guest.state_, other.state_) = (CharacterData.STATE_FINDED, CharacterData.STATE_FINDED);
        // The other guest has an open request and the guest of the page has none. A page that went
        // by this flag alone would show the wrong one.
        other.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD);
        guest.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_FINISH);
        var page = new SubForm(SubForm.TYPE_GUEST_REQUEST_NEWVER) { charaData_ = guest, value2_ = 1, value3_ = -1 };
        GameStage.Forms.Push(page);
        resort.Game.Frames(4);
        // The row is picked by page_, so this checks the page that is open and not merely that the
        // guest is somewhere in the list.
        Assert.Equal(guest.id_, ((int[])page.ary1_.Get(page.page_))[SubForm.GUESTREQUEST_IDX_CHARADATAID]);
    }

    [Fact]
    public void A_silver_card_comes_with_the_last_page_and_lets_its_guest_ride()
    {
        var guest = Hub.characterData_[16];
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_EVENT_MEMBER) { charaData_ = guest, value1_ = CharacterData.MEMBERCARDID_SILVER });
        resort.Game.Frames(60).Press(Key.Return);
        // One page has been read and the card is still missing; it may not be given before the
        // last.
        Assert.Equal(CharacterData.MEMBERCARDID_NONE, guest.Get_memberCardId());
        Assert.Equal([SubForm.TYPE_EVENT_MEMBER, SubForm.TYPE_REPORT], Read());
        Assert.Equal(CharacterData.MEMBERCARDID_SILVER, guest.Get_memberCardId());
    }
}
