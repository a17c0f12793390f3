namespace game;

partial class Course
{
    public Vector<int[]> buildEffList_;
    public float[] courseParam_old_;
}
