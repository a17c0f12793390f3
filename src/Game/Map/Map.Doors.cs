namespace game;

// Automatic doors: two tiles that people walk over, right of the tile that names the door.
partial class Map
{
    public const int AUTODOOR_INDEX_ADDRESS_X = 0;
    public const int AUTODOOR_INDEX_ADDRESS_Y = 1;

    /// <summary>From <see cref="AUTODOOR_OPENTIME"/> for closed down to 0 for open.</summary>
    public const int AUTODOOR_INDEX_DOORCNT = 2;

    /// <summary>Ticks that the door stays open without anybody near.</summary>
    public const int AUTODOOR_INDEX_OPENWAIT = 3;
    public const int AUTODOOR_INDEX_MAX = 4;

    public const int AUTODOOR_OPENTIME = 10;
    public const int AUTODOOR_OPENWAIT = 40;

    public static Vector<int[]> autoDoorList_ = new();

    readonly Mapchip[] mapchip_autoDoorAry = new Mapchip[2];

    /// <summary>Once in every tick of the world.</summary>
    public void Update() => Update_autoDoor();

    public void Regist_autoDoor(int x, int y) => autoDoorList_.Add([x, y, AUTODOOR_OPENTIME, 0]);

    public void Update_autoDoor()
    {
        foreach (var door in autoDoorList_)
        {
            ref var closed = ref door[AUTODOOR_INDEX_DOORCNT];
            ref var wait = ref door[AUTODOOR_INDEX_OPENWAIT];
            if (IsGuestNear(door))
            {
                closed = Math.Max(closed - 1, 0);
                if (closed == 0)
                    wait = AUTODOOR_OPENWAIT;
            }
            else if (wait > 0)
                wait--;
            else
                closed = Math.Min(closed + 1, AUTODOOR_OPENTIME);
        }
    }

    static bool IsGuestNear(int[] door)
    {
        foreach (var guest in apdat_.guestList_)
        {
            var (dx, dy) = (guest.address_[0] - door[AUTODOOR_INDEX_ADDRESS_X], guest.address_[1] - door[AUTODOOR_INDEX_ADDRESS_Y]);
            if (dx is 1 or 2 && dy is 0 or 1)
                return true;
        }
        return false;
    }

    /// <summary>The door on the side of the holes.</summary>
    static int[] GetTopDoor()
    {
        int[] top = null;
        foreach (var door in autoDoorList_)
        {
            if (door[AUTODOOR_INDEX_ADDRESS_Y] > (top?[AUTODOOR_INDEX_ADDRESS_Y] ?? 0))
                top = door;
        }
        return top;
    }

    public int Get_autoDoorTopY() => GetTopDoor()?[AUTODOOR_INDEX_ADDRESS_Y] ?? 0;

    /// <summary>The two tiles that lead in from the holes. The next call reuses the array.</summary>
    public Mapchip[] Get_mapchipAutoDoorAry()
    {
        if (GetTopDoor() is { } door)
        {
            for (var i = 0; i < mapchip_autoDoorAry.Length; i++)
                mapchip_autoDoorAry[i] = Get_mapchip(door[AUTODOOR_INDEX_ADDRESS_X] + 1 + i, door[AUTODOOR_INDEX_ADDRESS_Y]);
        }
        return mapchip_autoDoorAry;
    }
}
