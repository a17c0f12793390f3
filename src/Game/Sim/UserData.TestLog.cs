namespace game;

// A line for each month, for those who balance the game.
partial class UserData
{
    const int TESTLOG_MAX = 21;

    public string testLog_;
    public int[] testLogParam_;
    public Vector<int[]> testLog_attribute_ = new();
}
