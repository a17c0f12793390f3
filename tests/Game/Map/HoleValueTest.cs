/*
 * Checks what a hole is worth: size attributes, combinations of tiles, results by par, the running
 * average, the build panel's counter and the preview of a new facility. Tests that depend on
 * terrain draw it on a Meadow, mostly through DrawField, and then have the map or the hole worked
 * out anew before they read it. Those about scores need no terrain and fill in only the par of a
 * bare Course. The combination tests swap the hub's table for a single row and must put the old
 * one back.
 */
namespace Larkmoor.Tests.Game;

public sealed class HoleValueTest : IDisposable
{
    readonly Meadow meadow = new();

    public void Dispose() => meadow.Dispose();

    /// <summary>
    /// The field gets a cart path one tile wide all around, so its own tiles run from (1, 1) to
    /// (width, height). Tee and pin share the corner (1, 1).
    /// </summary>
    Course DrawField(int width, int height, char ground = 'f')
    {
        var edge = new string('=', width + 2);
        meadow.Draw([edge, .. Enumerable.Repeat($"={new string(ground, width)}=", height), edge]);
        return meadow.AddHole((1, 1), (1, 1));
    }

    /// <summary>
    /// The fields have 25, 40, 42, 100 and 99 tiles. The short score is down to 1 at 40 and gone at
    /// 42, while the long one jumps from 0 at 99 to 100 at 100.
    /// </summary>
    [Theory]
    [InlineData(5, 5, 50, 0)]
    [InlineData(10, 4, 1, 0)]
    [InlineData(6, 7, 0, 0)]
    [InlineData(10, 10, 0, 100)]
    [InlineData(9, 11, 0, 0)]
    public void Small_and_large_holes_are_known_for_their_size(int width, int height, int shortHole, int longHole)
    {
        var hole = DrawField(width, height);
        hole.Cal_attributeList();
        Assert.Equal((shortHole, longHole),
            (hole.Get_attributeScore(AttributeData.data_courseLengthShort.id_), hole.Get_attributeScore(AttributeData.data_courseLength.id_)));
    }

    /// <summary>
    /// Replaces the whole table, so that no other combination can turn up in the counts. Callers
    /// keep the old table and restore it in a finally block.
    /// </summary>
    CourseCombiData SetCombination(int type, int value1, int value2 = 0)
    {
        var row = new CourseCombiData { type_ = type, value1_ = value1, value2_ = value2, upCourseParam_ = [0, 30, 0, 0], tenantDataIds_ = [], attributeDataIds_ = [] };
        meadow.Hub.courseCombiData_ = [row];
        return row;
    }

    [Fact]
    public void The_first_discovery_of_a_combination_pays_nature_points_once()
    {
        var rows = meadow.Hub.courseCombiData_;
        try
        {
            var row = SetCombination(CourseCombiData.TYPE_STRAIGHT_FAIRWAY, 5, 3);
            var before = meadow.Player.Get_researchPoint(UserData.RESEARCHP_NATURE);
            var hole = DrawField(3, 5);
            meadow.Refresh(true);
            Assert.Equal([0, 0, 0], Assert.Single(hole.courseCombiInfoList_));
            Assert.Equal((before + 10, CourseCombiData.STATE_FINDED), (meadow.Player.Get_researchPoint(UserData.RESEARCHP_NATURE), row.state_));
            var view = hole.Get_courseParam(Course.COURSEPARAM_VIEW);

            // A bunker in the middle spoils the 3 by 5 fairway, and the view bonus goes with the
            // combination.
            meadow.Lay(meadow[2, 3], 's');
            meadow.Refresh(true);
            Assert.Empty(hole.courseCombiInfoList_);
            Assert.True(hole.Get_courseParam(Course.COURSEPARAM_VIEW) < view);
            TenantData.DestructRoadFirstSelect(meadow[2, 3].address_, Mapchip.DATALAYER_GROUND3);
            TenantData.Destruct_road(meadow[2, 3].address_, false);
            // Taking the bunker away brings the combination back without a Refresh from here. The
            // points stay at before + 10, because the row already counts as found.
            Assert.Single(hole.courseCombiInfoList_);
            Assert.Equal((before + 10, 2), (meadow.Player.Get_researchPoint(UserData.RESEARCHP_NATURE), meadow.Player.slideMsgList_.Size()));
        }
        finally
        {
            meadow.Hub.courseCombiData_ = rows;
        }
    }

    [Theory]
    [InlineData("wwwwwww", true)]
    [InlineData("ww#wwww", true)]
    [InlineData("ww#fwww", true)]
    [InlineData("ww#ffww", false)]
    public void A_green_in_the_water_may_have_one_way_to_it(string shore, bool isIsland)
    {
        var rows = meadow.Hub.courseCombiData_;
        try
        {
            SetCombination(CourseCombiData.TYPE_ISLAND_GREEN, 0);
            // The green covers x 3 to 5 and y 3 to 4, with the shore row right below it. A bridge
            // and one fairway tile touching it still make an island; a bridge and two fairway
            // tiles do not.
            meadow.Draw("=========", "=wwwwwww=", "=wwgggww=", "=wwgggww=", $"={shore}=", "=fffffff=", "=========");
            var hole = meadow.AddHole((1, 1), (4, 3));
            hole.Proc_setCourceCombiData(false);
            Assert.Equal(isIsland ? 1 : 0, hole.courseCombiInfoList_.Size());
        }
        finally
        {
            meadow.Hub.courseCombiData_ = rows;
        }
    }

    /// <summary>
    /// The score is par minus strokes, while the text shows the opposite sign: 4 - 9 gives -5 and
    /// "+5". One stroke at par 3 has a score of 2, but the result is still a hole in one.
    /// </summary>
    [Theory]
    [InlineData(3, 1, Course.COURSERESULT_00_HOLEINONE, "ﾎｰﾙｲﾝﾜﾝ ★", 2)]
    [InlineData(6, 2, Course.COURSERESULT_01_ALBATROSS, "-4", 4)]
    [InlineData(4, 4, Course.COURSERESULT_04_PAR, "ﾊﾟｰ △", 0)]
    [InlineData(4, 9, Course.COURSERESULT_08_OTHER, "+5", -5)]
    public void A_result_by_par_and_strokes(int par, int strokes, int result, string text, int score)
    {
        var hole = new Course();
        hole.paramI_[Course.PARAMI_PERVALUE] = par;
        Course.Set_golfResult(out var shown, out _, strokes, par);
        Assert.Equal((result, text, score), (hole.Get_courseResultId(strokes), shown, hole.Get_courseScore(strokes)));
    }

    [Fact]
    public void The_average_covers_the_last_hundred_to_two_hundred_rounds()
    {
        var hole = new Course();
        hole.paramI_[Course.PARAMI_PERVALUE] = 4;
        Assert.Equal(4, hole.Get_aveData());
        for (var i = 0; i < 200; i++)
            hole.Regist_aveData(i < 100 ? 9 : 4);
        // The hundred nines no longer count; with them the average would be below par. The next
        // round is 101 over par, and -101 shared by 101 rounds gives -1.
        Assert.Equal(0, hole.Get_aveData());
        hole.Regist_aveData(4 + 101);
        Assert.Equal(-1, hole.Get_aveData());
    }

    /// <summary>Gain and loss as they flow into the value that the build panel shows.</summary>
    [Fact]
    public void The_build_panel_counts_to_the_new_value()
    {
        var hole = DrawField(3, 3);
        hole.Init_buildEff();
        var shown = hole.paramI_[Course.PARAMI_BUILDEFF_EFF_PARAM2];
        hole.courseParam_[Course.COURSEPARAM_VIEW] += 40;
        hole.Regist_buildEffAll();
        var steps = new List<int>();
        for (var tick = 1; tick <= 76; tick++)
        {
            var before = hole.paramI_[Course.PARAMI_BUILDEFF_EFF_PARAM2];
            hole.Update_buildEff();
            if (hole.paramI_[Course.PARAMI_BUILDEFF_EFF_PARAM2] != before)
                steps.Add(tick);
        }
        // A gain waits for 15 ticks and then flows in over 20 changes, 40 points in all.
        Assert.Equal(Enumerable.Range(16, 20), steps);
        Assert.Equal((shown + 40, true), (hole.paramI_[Course.PARAMI_BUILDEFF_EFF_PARAM2], hole.buildEffList_.IsEmpty()));

        hole.courseParam_[Course.COURSEPARAM_VIEW] -= 100;
        hole.Regist_buildEffAll();
        hole.Update_buildEff();
        // A loss does not wait: the first update already takes 4 of the 100 points.
        Assert.Equal(shown + 40 - 4, hole.paramI_[Course.PARAMI_BUILDEFF_EFF_PARAM2]);
    }

    [Fact]
    public void A_preview_forgets_what_it_knew_when_the_map_changes()
    {
        var hole = DrawField(5, 5);
        var (tree, place) = (meadow.Hub.tenantData_.First(row => row.IsSpProc(TenantData.SPPROCTYPE_EQUIP_TREE)), meadow[2, 2].address_);
        // ToArray keeps these numbers apart from whatever the later calls return.
        var gain = hole.Get_buildAddParamAry(tree, place, place).ToArray();
        Assert.Equal(hole.Get_xlsCourseParam(Course.COURSEPARAM_VIEW, tree.id_), gain[Course.COURSEPARAM_VIEW]);
        Assert.Equal(new float[3], hole.Get_buildAddParamAry(null, place, place));
        TenantData.Build(place, tree.id_, 0, true, false);
        // The same question as before the tree was built. A remembered answer would still promise
        // the gain, though the place is now taken.
        Assert.Equal(new float[3], hole.Get_buildAddParamAry(tree, place, place));
    }
}
