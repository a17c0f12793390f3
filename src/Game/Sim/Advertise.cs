namespace game;

/// <summary>A campaign for a hole or for the club house.</summary>
public partial class Advertise
{
    public const int PARAMI_OBJID = 0;
    public const int PARAMI_GAMEFLAG = 1;
    public const int PARAMI_ATTRIBUTE_SCORE = 2;
    public const int PARAMI_ADVERTISEDATAID = 3;
    public const int PARAMI_MAX = 4;

    /// <summary>Half-way it may still bring a new guest.</summary>
    public const int GAMEFLAG_BUSBONUS = 1;

    /// <summary>When it began, there was one who might come.</summary>
    public const int GAMEFLAG_BUSBONUS_GUEST = 2;

    static AppData apdat_ => AppData.GetInstance();

    public int[] paramI_ = new int[PARAMI_MAX];

    /// <summary>Null for the club house.</summary>
    public Course course_;

    /// <summary>What the place was known for when the campaign was offered.</summary>
    public Vector<int[]> attributeList_ = new();

    public int Get_objId() => paramI_[PARAMI_OBJID];
    public bool Is_baseCourse() => course_ != null;
    public bool Is_baseClubHouse() => course_ == null;
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);
    public AdvertiseData Get_advertiseData() => apdat_.advertiseData_[paramI_[PARAMI_ADVERTISEDATAID]];

    /// <summary>What it stands for. Null when the place was known for nothing.</summary>
    public AttributeData Get_mainAttributeData() => attributeList_.IsEmpty() ? null : apdat_.attributeData_[attributeList_.Get(0)[0]];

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

    public static void Delete_advertise(Advertise advertise) => apdat_.advertiseList_.RemoveElement(advertise);

    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
