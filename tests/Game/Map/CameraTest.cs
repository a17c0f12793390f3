/*
 * Checks the geometry of the map view and the states of the camera. Tiles are turned into places
 * on the screen and back, and the camera is moved by calling Update_pos by hand, as no screen
 * runs. The place of the camera and its goal are static, so the tests set what they need first.
 */
using vanto.nexa.m3d4.util3d;

namespace Larkmoor.Tests.Game;

public sealed class CameraTest : IDisposable
{
    readonly HubStage stage = new();

    public CameraTest() => stage.StartGame();

    Camera View => stage.Hub.camera;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Tiles_lie_on_the_screen_in_slanting_rows()
    {
        Assert.Equal([0, 15], Map.MAPCHIP_SPOS[0][0]);
        // Tables are indexed by y and then x, while addresses are x and then y. Tile (7, 20) gives
        // 30 * 27 = 810 and 15 * 13 + 15 = 210.
        Assert.Equal([30 * (7 + 20), 15 * (20 - 7) + 15], Map.MAPCHIP_SPOS[20][7]);
        // Every pixel of the diamond belongs to its tile.
        var (address, place) = (new int[2], new Vector3D());
        // Offsets from the left corner of a diamond 60 wide and 30 high, close to its corners and
        // edges.
        foreach (var (dx, dy) in new[] { (2, 0), (30, 13), (30, -13), (57, 0), (16, 6), (44, -6) })
        {
            int[] spos = [30 * 27 + dx, 15 * 13 + dy];
            Camera.ConvertScreenToAddress(spos, address);
            Assert.Equal([7, 20], address);
            Camera.ConvertScreenToGlobal(spos, place);
            var back = new int[2];
            Camera.ConvertGlobalToScreen(place, back);
            Assert.InRange(Math.Max(Math.Abs(back[0] - spos[0]), Math.Abs(back[1] - spos[1])), 0, 1);
        }
    }

    [Fact]
    public void The_view_glides_to_its_goal_and_stops_there()
    {
        var (x, y) = ((int)Camera.pos.x_, (int)Camera.pos.y_);
        (Camera.camera_gopos[0], Camera.camera_gopos[1]) = (x + 93, y + 40);
        View.ChangeState(Camera.STATE_MOVE);
        var frames = 0;
        // Ends when the camera leaves the state by itself. Fewer than 2 frames would be a jump,
        // not a glide.
        for (; View.state_ == Camera.STATE_MOVE; frames++)
            View.Update_pos();
        Assert.InRange(frames, 2, 10);
        Assert.Equal((x + 93, y + 40), (Camera.pos.x_, Camera.pos.y_));
    }

    [Fact]
    public void The_view_follows_a_guest_until_the_guest_has_left()
    {
        var guest = Character2.Generate_guest(1);
        guest.shadowPos_.Set(2000, 0, 2500);
        View.Set_cursorChara(guest);
        View.ChangeState(Camera.STATE_CHASE);
        View.Update_pos();
        // Fits the slant of the tiles at 100 units each: 30 * (20 + 25) = 1350 and 15 * (25 - 20)
        // = 75.
        Assert.Equal((1350, 75, guest), (Camera.pos.x_, Camera.pos.y_, View.cursorChara_));
        stage.Hub.guestList_.RemoveElement(guest);
        View.Update_pos();
        Assert.Equal((Camera.STATE_NORMAL, null), (View.state_, View.cursorChara_));
    }

    [Fact]
    public void The_view_stays_on_land_that_can_be_used()
    {
        var table = stage.Hub.extendData_;
        var corner = Map.extendBaseAddressList_.Get(0);
        var land = new ExtendData
        {
            addressOffset2_ = [Map.MAPCHIP_WNUM - 1 - corner[0], 40 - corner[1]], extendW_ = Map.MAPCHIP_WNUM, extendH_ = Map.MAPCHIP_HNUM - 40,
        };
        stage.Hub.extendData_ = [land];
        try
        {
            Assert.Equal(39, LookAtTop());
            land.Set_actInfo();
            Assert.Equal(Map.MAPCHIP_HNUM - 1, LookAtTop());
        }
        finally
        {
            stage.Hub.extendData_ = table;
        }

        int LookAtTop()
        {
            // Far outside on both axes, so that SetCameraRect has to pull the view back to the
            // border.
            Camera.pos.Set(-5000, 5000, 0);
            View.SetCameraRect();
            Assert.Equal(0, Camera.pos.x_);
            return Array.FindIndex(Map.MAPCHIP_SPOS, row => row[0][1] == (int)Camera.pos.y_);
        }
    }
}
