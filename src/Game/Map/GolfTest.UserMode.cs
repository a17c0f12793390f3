/*
 * Moves the first guest by the arrow keys, keeps the camera on it, and hits a test ball from where
 * it stands when the select key fires.
 */
namespace game;

// A developer walks a guest over the map with the keys, and hits balls.
partial class GolfTest
{
    /// <summary>
    /// Map units for each call, not for each second. DiagonalSpeed is about 12 / √2 and must change
    /// along with it.
    /// </summary>
    const float Speed = 12;

    /// <summary>Along each axis, for the same speed on a diagonal.</summary>
    const float DiagonalSpeed = 8.486563f;

    static readonly Vector3D work_userMode_v = new();
    static readonly int[] screenPos = new int[2];

    public void Update_userMode()
    {
        var canvas = Canvas.GetInstance();
        var (up, down) = (canvas.CheckKeyState(Canvas.KEY_UP), canvas.CheckKeyState(Canvas.KEY_DOWN));
        var (left, right) = (canvas.CheckKeyState(Canvas.KEY_LEFT), canvas.CheckKeyState(Canvas.KEY_RIGHT));
        if (apdat_.guestList_.IsEmpty())
            Character2.Generate_guest(0);
        var guest = apdat_.guestList_.Get(0);
        // Emptied in each call, so that no script moves the guest against the keys.
        guest.script_.RemoveAllElements();
        guest.Change_state(Character2.STATE_GOLF);

        // Left wins over right and up over down. Up and left together give (-8.49, 0, 8.49), a
        // step of about 12.
        var (x, z) = (left ? -1 : right ? 1 : 0, up ? 1 : down ? -1 : 0);
        var speed = x != 0 && z != 0 ? DiagonalSpeed : Speed;
        work_userMode_v.Set(x * speed, 0, z * speed);
        guest.v_.Set(work_userMode_v);
        guest.pos_.Add(work_userMode_v);
        guest.Change_direct(up ? 0 : down ? 2 : left ? 3 : 1);

        Camera.ConvertGlobalToScreen(guest.pos_, screenPos);
        Camera.pos.Set(screenPos[0], screenPos[1], Camera.pos.z_);
        if (!canvas.CheckKeyRepeat(Canvas.KEY_SELECT))
            return;
        var ball = Ball.Generate_ball();
        ball.pos_.Set(guest.pos_);
        ball.Regist_shot_test();
    }
}
