/*
 * Checks how an age group gains levels and brings up a screen for a new guest, and how the
 * popularity of a feature turns into points for the groups. The constructor starts a game first,
 * because the tests work on its tables of groups, characters and events.
 */
namespace Larkmoor.Tests.Game.Data;

public sealed class AgeGroupTest : IDisposable
{
    readonly HubStage stage = new();

    public AgeGroupTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Other open forms are left out, so that only sub-screens are counted.
    /// </summary>
    static SubForm[] OpenScreens()
    {
        var open = FormManager.GetInstance();
        return [.. Enumerable.Range(0, open.GetFormsNum()).Select(open.GetForm).OfType<SubForm>()];
    }

    [Fact]
    public void Forty_experience_bring_two_levels_and_ask_new_guests_once()
    {
        var (age, events) = (stage.Hub.generationData_[2], stage.Hub.eventData_);
        var waiting = stage.Hub.characterData_.Last(row => !row.Is_rivalData());
        var terms = waiting.termsScript_getFriend_;
        // Everyone but one is known already, so nobody else can be asked when the level rises.
        foreach (var row in stage.Hub.characterData_)
            row.state_ = row == waiting ? CharacterData.STATE_UNFINDED : CharacterData.STATE_FINDED;
        try
        {
            // The term names group 2 and level 2, which the rise to level 3 meets.
            waiting.termsScript_getFriend_ = [[0, EventData.TERM_GENERATION_LV, 2, 2]];
            // The array is just long enough for the template to be its last entry.
            stage.Hub.eventData_ = new EventData[AppData.EVENT_TEMPLATE_GENERATIONLVUP_GUEST + 1];
            stage.Hub.eventData_[^1] = new EventData { execsScript_ = [[EventData.SCR_CHARA, 0]] };

            Assert.True(age.Add_exp(40));
            // Level 1 takes 12 of the 40 and level 2 takes 25, which leaves 3.
            Assert.Equal((3, 3), (age.Get_lv(), age.Get_exp()));
            Assert.Equal(waiting, Assert.Single(OpenScreens()).charaData_);
            // With 43 points the group stays below the need of level 3, so there is no rise and no
            // second screen.
            Assert.False(age.Add_exp(40));
            Assert.Empty(OpenScreens().Skip(1));
        }
        finally
        {
            (waiting.termsScript_getFriend_, stage.Hub.eventData_) = (terms, events);
        }
    }

    /// <summary>
    /// Up to level 15 the steps are large, 91 from 14 to 15, but the next five levels add only 50
    /// together.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 12)]
    [InlineData(14, 649)]
    [InlineData(15, 740)]
    [InlineData(20, 790)]
    public void Experience_for_the_next_level(int level, int need) => Assert.Equal(need, GenerationData.Get_nextLvUpExp(level));

    [Fact]
    public void A_feature_pleases_those_who_care_for_it()
    {
        var feature = new AttributeData { generationPopular_ = [0, 0, 10, 10, 0, 0] };
        // A popularity of 10 gives 2 points with a first argument of 1 and 1 point with 0. Groups
        // with no interest get nothing either way.
        Assert.Equal([0, 0, 2, 2, 0, 0], feature.Get_generationAddAry(1, null));
        Assert.Equal([0, 0, 1, 1, 0, 0], feature.Get_generationAddAry(0, null));
        Assert.Equal([0, 0, 3, 3, 0, 0], feature.Get_generationAddAry_plusNum(1800, null));
    }
}
