namespace game;

// Guests come and go, and take their places.
partial class Tenant
{
    const int TileSize = 100;

    /// <summary>Where a guest stands at a facility without a front, by the direction he came from.</summary>
    static readonly Vector3D[] WORK_USEPOS_NOROTATE_DATA = [new(50, 0, 0), new(0, 0, 50), new(50, 0, 100), new(100, 0, 50)];

    /// <summary>On a sofa, from its middle: 1 is as far as the seat of two.</summary>
    static readonly float[][] SofaPlaces = [[-2, 0, 2], [-1.6f, -0.8f, 0.8f, 1.6f]];

    static readonly Vector3D work_usePos = new();

    /// <summary>Where guests sit or stand, from the corner of the base tile: by seat, then by rotation.</summary>
    public Vector3D[][] useGPosAry_ = [];

    public void Add_tenantUseChara(Character2 guest) => tenantUserList_.Add(guest);
    public void Remove_tenantUseChara(Character2 guest) => tenantUserList_.RemoveElement(guest);

    /// <summary>A party comes in. Its leader stands for all.</summary>
    public bool Set_tenantIn(Character2 guest)
    {
        Add_tenantUseChara(guest);
        foreach (var member in guest.Get_group().memberList_)
            member.Change_state(Character2.STATE_TENANT_USE);
        return true;
    }

    /// <summary>The party looks for something else to do.</summary>
    /// <returns>False for null.</returns>
    public bool Set_tenantOut(Character2 guest)
    {
        if (guest == null)
            return false;
        Remove_tenantUseChara(guest);
        orderPlayerList_.RemoveElement(guest);
        guest.Change_seb(Character2.SEB_H_WALK);
        guest.paramI_[Character2.PARAMI_ADDDEPTH_SOFA] = 0;
        guest.ClearScript();
        guest.Add_commandWait(5, 1);
        guest.Add_commandGameFlagOff(Character2.GAMEFLAG_NOTDISP);
        // Beside a practice mat there may be no way on.
        if (Get_tenantData() is { useType_: TenantData.USETYPE_MOVE, role_: TenantData.ROLE_TENANT })
            guest.Add_commandMoveToGoalTile();
        guest.Add_commandGoTenant(Character2.GOTYPE_FREE);
        var members = guest.Get_group()?.memberList_;
        for (var i = 1; i < members?.Size(); i++)
        {
            var member = members.Get(i);
            member.paramI_[Character2.PARAMI_ADDDEPTH_SOFA] = 0;
            member.Off_gameFlag(Character2.GAMEFLAG_NOTDISP);
            member.ClearScript();
            member.Add_commandFollow(false);
        }
        return true;
    }

    /// <summary>The facility has moved: nobody is inside, nothing lies on its tables.</summary>
    public void ForgetGuests()
    {
        Init_waitPlace();
        (paramI_[PARAMI_TENANTUSE_STATE], paramI_[PARAMI_TENANTUSE_STATECNT]) = (0, 0);
        Set_tableItemData(-1, 0);
        Off_gameFlag(GAMEFLAG_TABLE_DRAW_ITEM0 | GAMEFLAG_TABLE_DRAW_ITEM1 | GAMEFLAG_TABLE_DRAW_ITEM2 | GAMEFLAG_TABLE_DRAW_ITEM3);
    }

    /// <summary>Turns the places of the table of facilities, which are pixels, into places in the world.</summary>
    public void Set_usePosList()
    {
        var places = Get_tenantData().use_offPos_;
        if (useGPosAry_.Length == 0)
            useGPosAry_ = [.. Enumerable.Range(0, 4).Select(_ => new Vector3D[] { new(), new(), new(), new() })];
        for (var seat = 0; seat < places.Length; seat++)
        {
            for (var direct = 0; direct < places[seat].Length; direct++)
                Camera.ConvertScreenToGlobal(places[seat][direct][0], places[seat][direct][1], useGPosAry_[seat][direct]);
        }
    }

    /// <summary>Where a guest stands or sits.</summary>
    /// <param name="direct">Rotation of the facility, or where the guest came from when it has none.</param>
    /// <param name="usePos">The next call reuses the vector.</param>
    /// <param name="routeMoveInDirect">Where the guest came from.</param>
    /// <param name="memberMax">Size of a party that sits down together; 0 for a single seat.</param>
    public void Get_usePosList(int userIndex, int direct, out Vector3D usePos, int routeMoveInDirect, int memberMax)
    {
        usePos = work_usePos;
        usePos.Set(baseAddress_[0] * TileSize, 0, baseAddress_[1] * TileSize);
        var kind = Get_tenantData();
        if (!kind.Check(TenantData.FLAG_ROTATE) || kind.IsSpProc(TenantData.SPPROCTYPE_NO_USEDIRECT))
        {
            usePos.Add(WORK_USEPOS_NOROTATE_DATA[routeMoveInDirect]);
            return;
        }
        if (useGPosAry_.Length == 0)
            Set_usePosList();
        if (!kind.IsSpProc(TenantData.SPPROCTYPE_SOFA) || memberMax <= 2)
        {
            usePos.Add(useGPosAry_[userIndex][direct]);
            return;
        }
        if (memberMax > 4)
            return;
        var (first, second, place) = (useGPosAry_[0][direct], useGPosAry_[1][direct], SofaPlaces[memberMax - 3][userIndex]);
        // Half way from the one seat to the other, and on from there.
        usePos.Add(Mix(first.x_, second.x_), 0, Mix(first.z_, second.z_));

        float Mix(float a, float b) => (a + b) / 2 + place * (b - a) / 2;
    }
}
