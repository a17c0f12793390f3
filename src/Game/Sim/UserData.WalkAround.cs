namespace game;

// Developers can walk over the map as the guest of the small screens, with the direction keys. No screen offers it.
partial class UserData
{
    const float WalkSpeed = 12;
    const float SlantSpeed = 8.486563f;

    public void Update_userPlayerMode()
    {
        var canvas = AppData.canvas_;
        var (up, down) = (canvas.CheckKeyState(Canvas.KEY_UP), canvas.CheckKeyState(Canvas.KEY_DOWN));
        var (left, right) = (canvas.CheckKeyState(Canvas.KEY_LEFT), canvas.CheckKeyState(Canvas.KEY_RIGHT));
        var (x, z) = (left ? -1 : right ? 1 : 0, up ? 1 : down ? -1 : 0);
        var speed = x != 0 && z != 0 ? SlantSpeed : WalkSpeed;
        dispHuman_.pos_.Add(x * speed, 0, z * speed);
        if (x != 0 || z != 0)
            dispHuman_.Change_direct(up ? 0 : down ? 2 : left ? 3 : 1);
    }

    public void Draw_userPlayerMode(Graphics g, int frame)
    {
        Set_drawParam_subFormFrame(Character2.SEB_H_WALK, dispHuman_.charaImgInfo_, frame % 16 / 4, dispHuman_.Get_direct(), frame, 0);
        Draw_player_subForm_ZSort(g, 120, 120);
    }
}
