/*
 * Checks the resort's map as a new game sets it up, and the ways in which it is saved and loaded.
 * The constructor starts a game, so each test begins with the finished map and reads it through
 * Hub. The first tests pin down the fixed layout: the first hole, the club house with its doors,
 * and the bus road. The others run the door's counter through map updates, or send the map through
 * Save and Load, whole and damaged.
 */
using System.Text;
using java.io;

namespace Larkmoor.Tests.Game;

public sealed class ResortMapTest : IDisposable
{
    readonly HubStage stage = new();
    AppData Hub => stage.Hub;

    public ResortMapTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_new_game_has_one_whole_hole_and_every_facility_can_be_reached()
    {
        var hole = Assert.Single(Hub.courseList_, course => !course.Is_creatingCourse());
        Assert.True(hole.Is_compeAvailable());
        Assert.InRange(hole.paramI_[Course.PARAMI_PERVALUE], 3, 5);
        Assert.True(Hub.map_.Get_mapchip(hole.PinAddress.X, hole.PinAddress.Y).Is_green());
        Assert.True(Hub.map_.Get_mapchip(hole.SignBoardAddress.X, hole.SignBoardAddress.Y).tenant_.Get_tenantData().Is_data_singBoard());
        // Not the whole moor.
        Assert.InRange(hole.mapchipList_.Size(), 40, 99);
        Assert.True(UserData.GetInstance().tenantList_.Size() > 1);

        RouteSearch.GetInstance().Set_tenantRoute();
        Assert.All(UserData.GetInstance().tenantList_, tenant => Assert.Equal(0, tenant.flag_));
        Assert.Equal(0, Hub.eventNum_.Sum());
        // Asked again because the route search in between must not make the hole unavailable.
        Assert.True(hole.Is_compeAvailable());
    }

    [Fact]
    public void The_club_house_has_a_door_on_either_side_and_is_closed_around()
    {
        Assert.Equal([(20, 7), (20, 15)], Map.autoDoorList_.Select(door => (door[0], door[1])));
        // The first corner is left and top, the second right and bottom. Top is 15 and bottom 8,
        // so y grows towards the golf side.
        var ((left, top), (right, bottom)) = ((Map.CLUBHOUSE_ADDRESS[0][0], Map.CLUBHOUSE_ADDRESS[0][1]), (Map.CLUBHOUSE_ADDRESS[1][0], Map.CLUBHOUSE_ADDRESS[1][1]));
        Assert.Equal((8, 15), (bottom, top));
        // Looks along the row just outside the top wall, from one tile left of the house to one
        // tile right of it. Only the two tiles at the door may be open.
        var open = Enumerable.Range(left - 1, right - left + 3).Where(x => !Hub.map_.Get_mapchip(x, top + 1).Is_routeState(Mapchip.ROUTESTATE_NOTIN));
        Assert.Equal([21, 22], open);
        Assert.Equal([3, 4, 5, 6], Enumerable.Range(20, 4).Select(x => Hub.map_.Get_mapchip(x, top).GetWall(0)));
        Assert.False(Map.Is_inGolfCourse(5, top + 1));
        // The golf side begins two rows above the wall, at y = 17; row 16 does not belong to it
        // yet.
        Assert.True(Map.Is_inGolfCourse(5, top + 2));
    }

    [Fact]
    public void Buses_have_a_road_from_edge_to_edge()
    {
        Assert.Equal([[0, 0], [22, 0], [43, 0]], Hub.map_.busAddress_);
        Assert.All(Hub.mapchip_[0], tile => Assert.Equal(Mapchip.STATE_ROAD, tile.state_));
    }

    [Fact]
    public void A_door_opens_for_guests_and_closes_some_time_after_them()
    {
        var door = Map.autoDoorList_.Get(1);
        var guest = new Character2 { address_ = [door[0] + 2, door[1] + 1] };
        Hub.guestList_.Add(guest);
        // The counter runs down to 0 as the door opens. With the guest gone it rests there for 40
        // updates, leaves 0 on the 41st and needs 9 more, so closing takes 1 + 9 = 10 steps, like
        // opening.
        Assert.Equal(10, CountTicks(() => door[Map.AUTODOOR_INDEX_DOORCNT] == 0));
        guest.address_ = [door[0] + 3, door[1]];
        Assert.Equal(41, CountTicks(() => door[Map.AUTODOOR_INDEX_DOORCNT] > 0));
        Assert.Equal(9, CountTicks(() => door[Map.AUTODOOR_INDEX_DOORCNT] == Map.AUTODOOR_OPENTIME));

        // Counts the updates until the condition holds: 0 if it already does, and without end if
        // it never will.
        int CountTicks(Func<bool> isDone)
        {
            var ticks = 0;
            for (; !isDone(); ticks++)
                Hub.map_.Update();
            return ticks;
        }
    }

    [Fact]
    public void The_saved_map_is_read_back_to_the_same_bytes()
    {
        var saved = Save();
        Assert.Equal(80 * Map.MAPCHIP_WNUM * Map.MAPCHIP_HNUM, saved.Length);
        stage.StartGame();
        // Spoils a tile of the new game, so that the bytes can only match if loading really
        // overwrites it.
        Hub.map_.Get_mapchip(3, 3).Set_mapchipDataId(-1, 0, 2);
        Load(saved);
        Hub.map_.Deserialize_final();
        Assert.Equal(saved, Save());
    }

    byte[] Save()
    {
        using var os = new ByteArrayOutputStream();
        Hub.map_.Serialize(os);
        return os.ToByteArray();
    }

    void Load(byte[] saved)
    {
        using var stream = new ByteArrayInputStream(saved);
        Hub.map_.Deserialize(stream);
    }

    [Fact]
    public void A_damaged_map_is_refused()
    {
        var saved = Save();
        // A tile takes 80 bytes, so this save lacks exactly the last one.
        Assert.Throws<IllegalFileException>(() => Load(saved[..^80]));
        // The first tile's ground: a row that the table does not have.
        saved[26] = 0x7f;
        Assert.Throws<IllegalFileException>(() => Load(saved));
    }

    [Theory]
    [InlineData(2, "x&0", "line 3")]
    [InlineData(5, "-1", "line 6")]
    [InlineData(7, "", "line 8")]
    [InlineData(11, "1,2,3,4&5,6,7,8", "line 12")]
    [InlineData(13, "1,2", null)]
    public void A_damaged_map_file_names_its_line(int line, string text, string? fault)
    {
        using var pack = new JarInflater(RecordStore.ReadRecord(AppData.RS_RESOURCE, AppData.RSRES_MAP));
        var lines = Encoding.UTF8.GetString(pack.GetData("resort.gamemap")).Split('\n');
        lines[line] = text;
        var source = Encoding.UTF8.GetBytes(string.Join('\n', lines));
        if (fault == null)
            Hub.map_.LoadMap(source);
        else
            Assert.Contains(fault, Assert.Throws<IllegalFileException>(() => Hub.map_.LoadMap(source)).Message);
        // Half a map is nothing for other tests.
        stage.StartGame();
    }
}
