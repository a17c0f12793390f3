namespace system.service;

public class MyFriend : FriendData
{
    public static new MyFriend GetInstance() => (MyFriend)(instance_ ??= new MyFriend());
}
