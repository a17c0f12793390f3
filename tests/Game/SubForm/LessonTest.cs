/*
 * Plays a whole lesson, from a guest's wish to the present, and the case in which the player can't
 * pay. OpenWish creates the wish, sets the hearts and goes through the list to the lesson's page.
 * PlayShots reads the meter from the arrays of the open screen and stops it at the right update.
 * Hearts are taken at the start, skills and satisfaction change with the result, and the wish
 * disappears at the end.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class LessonTest : ResortTest
{
    static Course Hole => Hub.courseList_.Get(0);

    /// <summary>A guest has asked for a lesson, and the player opens the list of all wishes.</summary>
    CharacterData OpenWish(int hearts)
    {
        var guest = Array.Find(Hub.characterData_, row => row.state_ == CharacterData.STATE_FINDED)!;
        Hole.guestRequestLessonList_.Add(guest);
        guest.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_LESSON);
        // Just below 40, where a guest without a card stops, so that the limit shows after the
        // lesson.
        guest.paramI_[CharacterData.PARAMI_SATISFY] = 38;
        State.Set_researchPoint(UserData.RESEARCHP_SATISFY, hearts);
        // The explanation counts as read, or it would come before the page that is expected here.
        Hub.eventNum_[AppData.EVENT_INIT_LESSON_EXPLAIN] = 1;
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_GUEST_REQUEST_LIST));
        resort.Game.Frames(4).Press(Key.Return, Key.Return);
        Assert.Equal(SubForm.TYPE_GUEST_LESSON_INFO, Top?.type_);
        return guest;
    }

    /// <summary>Stops each meter at its mark.</summary>
    void PlayShots(Device device)
    {
        // The marks are rounded down to a percentage that the meter really shows. With a length of
        // 30 and a mark of 55, 30 * 55 / 100 is 16, and 100 * 16 / 30 gives 53. At update 16 the
        // meter stands at 53, while 55 would be passed between 53 and 56.
        var shots = Top!;
        // A meter that jumps over its mark misses the cup.
        foreach (var shot in shots.workAry_)
            shot[3] = 100 * (shot[0] * shot[3] / 100) / shot[0];
        while (Top == shots)
        {
            // A shot takes two stages, so stages 0 to 5 belong to shots 0 to 2. Stage 6 would give
            // 3 and is held at the last shot.
            var (stage, step, time, shot) = (shots.anime_[0], shots.anime_[2], shots.anime_[3], shots.workAry_[Math.Clamp(shots.anime_[0] / 2, 0, 2)]);
            // A click arrives one update after a key.
            var isMeterFull = step == 1 && 100 * (time + (device == Device.Keys ? 0 : 1)) / shot[0] >= shot[3];
            if (isMeterFull && device != Device.Keys)
                resort.Game.Tap(device, GameView.ID_KEYDOWN, GameView.KEYID_SELECT);
            else if (isMeterFull || stage == 6)
                resort.Game.Press(Key.Return);
            else
                resort.Game.Frame();
        }
        Assert.All(shots.workAry_, shot => Assert.Equal(2, shot[6]));
    }

    [Theory]
    [InlineData(Device.Keys)]
    [InlineData(Device.Mouse)]
    public void A_lesson_is_paid_once_fulfils_the_wish_and_brings_a_present(Device device)
    {
        var (guest, cost) = (OpenWish(100), Hole.Get_lessonCost());
        // A copy, because the lesson changes the guest's own array; a reference would always equal
        // itself.
        int[] before = [.. guest.golfParam_];
        // Even a putt of the right strength may roll past the cup.
        GameUtil.random = new(1);
        resort.Game.Press(Key.Return);
        Assert.Equal(100 - cost, State.Get_researchPoint(UserData.RESEARCHP_SATISFY));
        PlayShots(device);
        // The shots alone teach nothing yet; the skills rise on the result screens that follow.
        Assert.Equal(before, guest.golfParam_);
        while (Top!.type_ == SubForm.TYPE_GUEST_LESSON_RESULT)
            resort.Game.Press(Key.Return);

        Assert.All(guest.golfParam_.Zip(before), skill => Assert.InRange(skill.First - skill.Second, 3, 14));
        // Without a card a guest is never happier than that.
        Assert.Equal(40, guest.Get_satisfy());
        Assert.Equal((0, false), (Hole.guestRequestLessonList_.Size(), guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_LESSON)));
        var seen = new List<int>();
        // Stops at the list of wishes, to which the talk and the present lead back.
        for (var i = 0; i < 60 && Top!.type_ != SubForm.TYPE_GUEST_REQUEST_LIST; i++)
        {
            if (seen.LastOrDefault(-1) != Top.type_)
                seen.Add(Top.type_);
            resort.Game.Frames(10).Press(Key.Return);
        }
        Assert.Equal([SubForm.TYPE_TALK, SubForm.TYPE_GETOBJ_EVENT], seen);
        // The same sum as after the start: nothing on the way has been charged a second time.
        Assert.Equal(100 - cost, State.Get_researchPoint(UserData.RESEARCHP_SATISFY));
        // Only the lesson for everybody is left.
        Assert.Equal(1, Top!.ary1_.Size());
    }

    [Fact]
    public void Without_the_hearts_there_is_no_lesson()
    {
        var cost = Hole.Get_lessonCost();
        // One heart less than the price, the closest case that must be refused.
        OpenWish(cost - 1);
        resort.Game.Press(Key.Return);
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_NONE_TOWNPOINT));
        for (var i = 0; i < 20 && Top!.type_ == SubForm.TYPE_TALK; i++)
            resort.Game.Frames(10).Press(Key.Return);
        // After the talk the lesson's page is back on top and no heart is gone.
        Assert.Equal((SubForm.TYPE_GUEST_LESSON_INFO, cost - 1), (Top!.type_, State.Get_researchPoint(UserData.RESEARCHP_SATISFY)));
    }
}
