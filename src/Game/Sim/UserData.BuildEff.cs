namespace game;

// What a new facility changes at the club house, shown beside the totals.
partial class UserData
{
    public float[] courseParam_old_;
    public Vector<int[]> buildEffList_ = new();
}
