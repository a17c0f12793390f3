namespace game;

// When guests come, and how many.
partial class UserData
{
    public void Update_appear_manage() { }
}
