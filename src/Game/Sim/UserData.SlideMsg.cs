namespace game;

// Messages that slide in at the right edge, below each other.
partial class UserData
{
    /// <summary>Tiles of a hole form a figure together: the hole, the figure, and 1 when it is the first of its kind.</summary>
    public const int SLIDEMSG_ID_COURSEBOMBI = 0;

    // Ticks at which a message is there, may make room, and is gone.
    const int SlideInTime = 5;
    const int SlideRestTime = 45;
    const int SlideOutTime = 52;

    /// <summary>Kind, age, colour of the box, then numbers of the kind's own.</summary>
    public Vector<int[]> slideMsgList_ = new();

    public void Regist_slideMsg(int slideMsgId, int[] objs, int boxColorF)
    {
        if (slideMsgId == SLIDEMSG_ID_COURSEBOMBI)
            apdat_.courseCombiData_[objs[1]].ChangeState(CourseCombiData.STATE_FINDED);
        slideMsgList_.Add([slideMsgId, 0, boxColorF, .. objs]);
    }

    public bool Is_existSlideMsg(int slideMsgId)
    {
        foreach (var message in slideMsgList_)
        {
            if (message[0] == slideMsgId)
                return true;
        }
        return false;
    }

    public void Update_slideMsg()
    {
        for (var i = slideMsgList_.Size() - 1; i >= 0; i--)
        {
            if (++slideMsgList_.ElementAt(i)[1] >= SlideOutTime)
                slideMsgList_.RemoveElementAt(i);
        }
    }
}
