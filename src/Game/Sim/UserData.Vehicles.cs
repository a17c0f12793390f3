namespace game;

// Buses come in at the edge of the map, and guests step off them.
partial class UserData
{
    /// <summary>Puts somebody on a tile.</summary>
    public void SetInitPosData(int[] address, Character2 chara)
    {
        Map.GetGlobalPosFromAddress(address, chara.pos_);
        Camera.ConvertGlobalToAddress(chara.pos_, chara.address_);
        Camera.ConvertGlobalToScreen(chara.pos_, chara.screen_pos_);
    }

    static readonly Vector<Mapchip> work_horseAppearAddressList = new();

    /// <summary>Tiles where vehicles come in. The next call reuses the list.</summary>
    public Vector<Mapchip> Get_horseAppearAddressList()
    {
        var (list, entrance) = (work_horseAppearAddressList, apdat_.map_.busAddress_[0]);
        list.RemoveAllElements();
        list.Add(apdat_.map_.Get_mapchip(entrance[0], entrance[1]));
        return list;
    }

    /// <param name="appearWait">Ticks until it shows and drives off.</param>
    /// <returns>Null for anything but a bus: nothing else finds a way.</returns>
    public Character2 Create_vehicleObj(int vehicleId, int vehicleImgId, int appearWait)
    {
        if (vehicleId != Character2.VEHICLEID_BUS)
            return null;
        var entrances = Get_horseAppearAddressList();
        var entrance = entrances.Get(GameUtil.Random(entrances.Size()));
        var bus = Appear_vehicle(Character2.Get_vehicleObjId(), vehicleId, vehicleImgId, entrance.address_);
        bus.Add_commandGameFlagOn(Character2.GAMEFLAG_NOTDISP);
        bus.Add_commandWait(appearWait, 1);
        bus.Add_commandGameFlagOff(Character2.GAMEFLAG_NOTDISP);
        bus.Add_commandGoTenant(Character2.GOTYPE_VEHICLEPLACE);
        return bus;
    }

    /// <summary>For developers. Nothing comes of it, as only buses find a way.</summary>
    public void Appear_vehicle_test() => Create_vehicleObj(0, 0, 0);

    public Character2 Appear_vehicle(int charaIndex, int vehicleId, int vehicleParam, int[] appear_address)
    {
        var vehicle = new Character2();
        vehicle.Init_param(Character2.OBJTYPE_VEHICLE, charaIndex, vehicleId);
        vehicle.paramI_[Character2.PARAMI_VEHICLE_IMGID] = vehicleParam;
        SetInitPosData(appear_address, vehicle);
        apdat_.vehicleList_.Add(vehicle);
        return vehicle;
    }

    /// <summary>A passenger steps off, alone, whoever he came with.</summary>
    /// <param name="wait">Ticks that he stands there first.</param>
    public Character2 Appear_guestFromBus(int charaDataId, int wait, bool isCompe)
    {
        var guest = Character2.Generate_guest(charaDataId);
        if (isCompe)
            AddEntrant(guest);
        var party = Group.Generate_group(guest);
        if (isCompe)
            party.On_gameFlag(Group.GAMEFLAG_JOINCOMPE);
        party.Decide_nextAction(0);
        guest.insertScriptIndex_ = 0;
        guest.Add_commandWait(wait, 1);
        guest.insertScriptIndex_ = -1;
        return guest;
    }
}
