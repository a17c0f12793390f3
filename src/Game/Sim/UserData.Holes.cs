namespace game;

// What the map and its holes ask of the player's state.
partial class UserData
{
    public const int PARAMI_SIDELINE_ADDRESSX = 21;
    public const int PARAMI_SIDELINE_ADDRESSY = 22;

    /// <summary>The hole with a line around it, or -1.</summary>
    public const int PARAMI_SIDELINE_COURSEOBJID = 23;
    public const int PARAMI_COMPE_COURSEWAITNUM = 29;

    /// <summary>Months since a guest has last asked for a lesson.</summary>
    public const int PARAMI_GUESTREQUEST_ADD_MONTH_ALL = 96;

    /// <summary>1: some hole can be reached on foot.</summary>
    public const int PARAMI_EXIST_COURSEROUTE = 92;

    public const int COMPESTATE_01_PRIPARE = 1;
    public const int SLIDEMSG_ID_COURSEBOMBI = 0;

    /// <summary>World units in a yard.</summary>
    public const float GOLFCARRY_CONVERT_VALUE = 3.4f;

    /// <summary>Messages that slide in: kind, counter, colour of the box, then their own numbers.</summary>
    public Vector<int[]> slideMsgList_ = new();
    public Vector<CharacterData> compeCharaDataList_ = new();

    /// <summary>Ticks of the world.</summary>
    public int frame_;

    public static float Convert_gameDisToGolfCarry(float gameDis) => gameDis / GOLFCARRY_CONVERT_VALUE;

    /// <summary>The features of a hole, the strongest first. Their elements tell what gives them.</summary>
    public static void Create_courseAttributeList(Course course, ref Vector<AttributeData> list)
    {
        var attributes = AppData.GetInstance().attributeData_;
        list.RemoveAllElements();
        foreach (var attribute in attributes)
            attribute.elementList_.RemoveAllElements();
        foreach (var element in course.attributeList_)
            attributes[element[AttributeData.ELEMENTINDEX_00_DATAID]].elementList_.Add(element);
        foreach (var attribute in attributes)
        {
            if (!attribute.elementList_.IsEmpty())
                list.Add(attribute);
        }
        GameUtil.ExchangeSort(list, static (a, b) => a.Get_elementPointSum() > b.Get_elementPointSum());
    }

    public void Regist_slideMsg(int slideMsgId, int[] objs, int boxColorF)
    {
        if (slideMsgId == SLIDEMSG_ID_COURSEBOMBI)
            AppData.GetInstance().courseCombiData_[objs[1]].ChangeState(CourseCombiData.STATE_FINDED);
        slideMsgList_.Add([slideMsgId, 0, boxColorF, .. objs]);
    }

    /// <summary>One more guest asks for a lesson.</summary>
    public void Add_lessonAnounceNum() { }
    public void Init_advertiseOk() { }
}
