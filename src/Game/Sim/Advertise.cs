namespace game;

/// <summary>
/// A campaign for a hole or for the club house. It keeps what the place was known for on the day it was offered. How long it
/// lasts is told by its time bar.
/// </summary>
public partial class Advertise
{
    public const int PARAMI_OBJID = 0;
    public const int PARAMI_GAMEFLAG = 1;
    public const int PARAMI_ATTRIBUTE_SCORE = 2;

    /// <summary>Kind of campaign that the player chose.</summary>
    public const int PARAMI_ADVERTISEDATAID = 3;
    public const int PARAMI_MAX = 4;

    public const int PARAMS_ATTRIBUTE_NAME = 0;

    /// <summary>Half-way it may still bring a new guest.</summary>
    public const int GAMEFLAG_BUSBONUS = 1;

    /// <summary>When it began, there was one who might come.</summary>
    public const int GAMEFLAG_BUSBONUS_GUEST = 2;

    const string HolePicture = "<pic=cou3_1>", ClubHousePicture = "<pic=cou3_5>";
    const int FrameOfClubHouse = 5;

    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    public int[] paramI_;
    public string[] paramS_;

    /// <summary>Null for the club house.</summary>
    public Course course_;

    /// <summary>Features of the place, in the form of <see cref="Course.attributeList_"/>.</summary>
    public Vector<int[]> attributeList_ = new();

    public Advertise() => Init();

    public void Init()
    {
        (paramI_, paramS_, course_) = (new int[PARAMI_MAX], [""], null);
        attributeList_.RemoveAllElements();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }

    /// <summary>Nothing to do: the time bar tells when it begins and ends.</summary>
    public void Update() { }

    /// <summary>Offers a campaign.</summary>
    /// <param name="course">Null for the club house.</param>
    /// <returns>Null when the place has to wait or has one already.</returns>
    public static Advertise Generate_advertise(Course course)
    {
        var isAllowed = course?.Check_gameFlag(Course.GAMEFLAG_ADVERTISE_OK) ?? udat_.Check_gameFlag(UserData.GAMEFLAG_ADVERTISE_OK);
        if (!isAllowed || udat_.IsExist_actingAdvertise(course))
            return null;
        var campaign = new Advertise { course_ = course };
        campaign.Set_objId(Get_advertiseObjId());
        if (course == null)
            campaign.CopyClubHouseAttributes();
        else
        {
            course.Cal_attributeList();
            foreach (var entry in course.attributeList_)
                campaign.attributeList_.Add(entry);
        }
        campaign.Set_attributeInfo(course);
        // Only now: the campaign promises what the hole was called when the player looked.
        course?.Set_attributeInfo();
        apdat_.advertiseList_.Add(campaign);
        return campaign;
    }

    void CopyClubHouseAttributes()
    {
        var attributes = new Vector<AttributeData>();
        udat_.Create_clubHouseAttributeList(ref attributes);
        foreach (var attribute in attributes)
            attributeList_.Add([attribute.id_, 0, 0, 1, attribute.Get_elementPointSum()]);
    }

    public static void Delete_advertise(Advertise advertise) => apdat_.advertiseList_.RemoveElement(advertise);

    /// <summary>Null when it is over.</summary>
    public static Advertise Get_advertiseObj_fromObjId(int objId)
    {
        foreach (var campaign in apdat_.advertiseList_)
        {
            if (campaign.Get_objId() == objId)
                return campaign;
        }
        return null;
    }

    /// <summary>One above the highest in use.</summary>
    public static int Get_advertiseObjId()
    {
        var highest = -1;
        foreach (var campaign in apdat_.advertiseList_)
            highest = Math.Max(highest, campaign.Get_objId());
        return highest + 1;
    }

    public void Set_objId(int objId) => paramI_[PARAMI_OBJID] = objId;
    public int Get_objId() => paramI_[PARAMI_OBJID];
    public void Set_advertiseDataId(int id) => paramI_[PARAMI_ADVERTISEDATAID] = id;
    public AdvertiseData Get_advertiseData() => apdat_.advertiseData_[paramI_[PARAMI_ADVERTISEDATAID]];
    public void Set_course(Course course) => course_ = course;
    public Course Get_course() => course_;
    public bool Is_baseCourse() => course_ != null;
    public bool Is_baseClubHouse() => course_ == null;
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);

    public string Get_name() => course_ == null ? udat_.Get_clubHouse_attributeName() : course_.Get_courseName();
    public string Get_nameAndPic() => (course_ == null ? ClubHousePicture : HolePicture) + Get_name();

    public void Draw_icon(Graphics g, int ox, int oy)
    {
        if (course_ != null)
            course_.Draw_courseIcon(g, ox, oy, true, true);
        else
            apdat_.DrawSeb(g, ox, oy, apdat_.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_PLACE01, FrameOfClubHouse);
    }
}
