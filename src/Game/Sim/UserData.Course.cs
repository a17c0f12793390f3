namespace game;

// Laying out a hole on the map: first the tee, then the pin.
partial class UserData
{
    /// <summary>World units in a yard.</summary>
    public const float GOLFCARRY_CONVERT_VALUE = 3.4f;

    public static float Convert_gameDisToGolfCarry(float gameDis) => gameDis / GOLFCARRY_CONVERT_VALUE;
    public static float Convert_golfCarryToGameDis(float golfCarry) => golfCarry * GOLFCARRY_CONVERT_VALUE;

    /// <summary>No hole is being laid out.</summary>
    public void Init_createCourse()
    {
        for (var i = PARAMI_CREATECOURSE_STARTX; i <= PARAMI_CREATECOURSE_BACKUP_STARTSEBF; i++)
            paramI_[i] = -1;
    }

    /// <summary>The screen that makes holes waits until the player has set the pin.</summary>
    public void Set_fromCreateCourse(bool yes) => SetGameFlag(GAMEFLAG_FROM_CREATECOURSE, yes);
    public bool Is_fromCreateCourse() => Check_gameFlag(GAMEFLAG_FROM_CREATECOURSE);

    /// <summary>Marks the tee. The tile that was marked before gets its old looks back.</summary>
    /// <returns>False: not on the map.</returns>
    public bool Set_createCourse_start(int addressX, int addressY, int direct)
    {
        lastTeeDirect_ = MarkedTee?.Get_mapchipFrame(Mapchip.DATALAYER_ROAD) ?? 0;
        MarkedTee?.Set_mapchipDataId(
            paramI_[PARAMI_CREATECOURSE_BACKUP_STARTDATAID], Mapchip.DATALAYER_ROAD, paramI_[PARAMI_CREATECOURSE_BACKUP_STARTSEBF]);
        if (apdat_.map_.Get_mapchip(addressX, addressY) is not { } tile)
            return false;
        var piece = tile.Get_mapchipData(Mapchip.DATALAYER_ROAD);
        paramI_[PARAMI_CREATECOURSE_BACKUP_STARTDATAID] = piece?.id_ ?? -1;
        paramI_[PARAMI_CREATECOURSE_BACKUP_STARTSEBF] = piece == null ? 0 : tile.Get_mapchipFrame(Mapchip.DATALAYER_ROAD);
        (paramI_[PARAMI_CREATECOURSE_STARTX], paramI_[PARAMI_CREATECOURSE_STARTY]) = (addressX, addressY);
        tile.Set_mapchipDataId(MapchipData.data_golf_startPos.id_, Mapchip.DATALAYER_ROAD, direct);
        apdat_.frmGame_.Set_allDraw(2);
        return true;
    }

    /// <summary>The player has set a tee, but no pin: the hole keeps the tee that it had, if any.</summary>
    public void Cancel_createCourse_start()
    {
        var (x, y) = Course.Get_createCourse().StartAddress;
        if (!Set_createCourse_start(x, y, lastTeeDirect_))
            Init_createCourse();
        apdat_.frmGame_.Set_allDraw(2);
    }

    /// <summary>Of the tee that was marked before.</summary>
    int lastTeeDirect_;

    Mapchip MarkedTee => apdat_.map_.Get_mapchip(paramI_[PARAMI_CREATECOURSE_STARTX], paramI_[PARAMI_CREATECOURSE_STARTY]);

    /// <summary>Marks the pin and lays the hole out.</summary>
    /// <returns>Guests can play from the tee to the pin.</returns>
    public bool Set_createCourse_pin(int addressX, int addressY)
    {
        var map = apdat_.map_;
        if (!map.InMap(addressX, addressY))
            return false;
        (paramI_[PARAMI_CREATECOURSE_PINX], paramI_[PARAMI_CREATECOURSE_PINY]) = (addressX, addressY);
        var course = Course.Get_createCourse();
        course.Set_courseMain_test(paramI_[PARAMI_CREATECOURSE_STARTX], paramI_[PARAMI_CREATECOURSE_STARTY], addressX, addressY, false);
        RouteSearch.GetInstance().Set_tenantRoute();
        var isOk = JudgeLayout(course, addressX, addressY);
        map.Proc_updateMapchip(true);
        // The shape is not the last word while it lies on another hole.
        if (isOk && course.Check_gameFlag(Course.GAMEFLAG_OVERLAP))
            apdat_.ExecEvent(AppData.EVENT_CREATECOURSE_COMMENT02, null, null);
        apdat_.frmGame_.Set_allDraw(2);
        return isOk;
    }

    static bool JudgeLayout(Course course, int pinX, int pinY)
    {
        var isRouteMissing = course.Check_gameFlag(Course.GAMEFLAG_ROUTENG_START_PIN);
        var isOk = !isRouteMissing && course.Is_inCourseAdress(pinX, pinY);
        var eventId = isRouteMissing ? AppData.EVENT_COURSE_ROUTENG_STARTTOPIN
            : !isOk ? AppData.EVENT_COURSE_ROUTEOK_PINNONE
            : apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_CREATE_COURSE) ? AppData.EVENT_CREATE_COURSE2
            : AppData.EVENT_INIT_CREATE_COURSE;
        apdat_.ExecEvent(eventId, null, null);
        return isOk;
    }
}
