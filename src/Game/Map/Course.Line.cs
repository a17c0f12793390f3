namespace game;

// Tee and pin, and how far it is between them.
partial class Course
{
    const int TileSize = 100;

    static readonly Vector3D work_startPos = new(), work_pisGpos = new();
    static readonly int[] work_startAddress = new int[2];

    /// <summary>Par and yards from one tile to another. Both stay as they are when one of the tiles does not exist.</summary>
    /// <param name="routeCost">Steps on the way, or -1 to search for it.</param>
    public static void Set_courseCreate_setLine(int addressX, int addressY, int addressX2, int addressY2, ref int perValue, ref int yardValue, int routeCost)
    {
        var (start, pin) = (apdat_.map_.Get_mapchip(addressX, addressY), apdat_.map_.Get_mapchip(addressX2, addressY2));
        if (start == null || pin == null)
            return;
        if (routeCost == -1)
            routeCost = RouteSearch.GetInstance().Get_routeCost(start, pin);
        var (dx, dy) = ((float)(addressX - addressX2) * TileSize, (float)(addressY - addressY2) * TileSize);
        var distance = ((float)routeCost * TileSize + MathF.Sqrt(dx * dx + dy * dy)) * 0.5f;
        // Without a way this is far more than an integer holds, and stays at its end.
        yardValue = (int)UserData.Convert_gameDisToGolfCarry(distance);
        perValue = GetPar(yardValue);
    }

    static int GetPar(int yards) => yards switch
    {
        < 50 => 1,
        < 130 => 2,
        < 280 => 3,
        _ => Math.Max(3, (yards - 1) / 220 + 3),
    };

    /// <summary>False: there was no way from the tee to the pin, and par and yards say nothing.</summary>
    public bool IsMeasured => paramI_[PARAMI_PERVALUE] <= UnbelievablePar;

    const int UnbelievablePar = 1000;

    /// <summary>Holes that had no way from tee to pin are measured again.</summary>
    public static void Proc_checkPerValue()
    {
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse() && !course.IsMeasured)
                course.MeasureLine();
        }
    }

    // The vectors are shared and keep their height.

    public Vector3D Get_startPos()
    {
        work_startPos.Set(paramI_[PARAMI_START_ADDRESS_X] * TileSize + TileSize / 2, work_startPos.y_, paramI_[PARAMI_START_ADDRESS_Y] * TileSize + TileSize / 2);
        return work_startPos;
    }

    public Vector3D Get_pinPos()
    {
        const int Step = TileSize / 4;
        var spot = paramI_[PARAMI_PIN_ADDRESS2_INDEX];
        var (x, z) = ((spot % 3 + 1) * Step, TileSize - (spot / 3 + 1) * Step);
        work_pisGpos.Set(paramI_[PARAMI_PIN_ADDRESS_X] * TileSize + x, work_pisGpos.y_, paramI_[PARAMI_PIN_ADDRESS_Y] * TileSize + z);
        return work_pisGpos;
    }

    public bool Is_pinAddress(int addressX, int addressY) => PinAddress == (addressX, addressY);

    /// <summary>A place in the world lies on the tee.</summary>
    public bool Is_startMapchip(float px, float pz)
    {
        work_startPos.Set(px, 0, pz);
        Camera.ConvertGlobalToAddress(work_startPos, work_startAddress);
        return StartAddress == (work_startAddress[0], work_startAddress[1]);
    }

    public void Init_setStartPos() => StartAddress = (-1, -1);
    public bool Is_setStartPos() => StartAddress is (not -1, not -1);
}
