namespace system.service;

public class MyFriend : FriendData
{
    public static new MyFriend GetInstance() => (MyFriend)(instance_ ??= new MyFriend());

    /// <summary>This game has nothing that tickets buy.</summary>
    public override void PlayBonus(int value) { }
}
