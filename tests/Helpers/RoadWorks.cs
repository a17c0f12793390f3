/*
 * Runs the game's own update loop from a seed and stops at the first sign that guests and map no
 * longer agree. The constructor begins a new game with shops; Run then updates each tick, at
 * intervals changes a tile near a random guest, now and then saves and loads, and checks balls,
 * tenants, parties and guests. The game is reached through shared instances and static switches,
 * so two runs must not overlap.
 */
using cfg;
using data;
using game;
using main;

namespace Larkmoor.Helpers;

/// <summary>A full resort in which the ways of guests are torn up and closed under their feet, while it is saved and loaded.</summary>
public sealed class RoadWorks
{
    const int Patience = 2000, Interval = 40, Saves = 3;

    readonly AppData hub = AppData.GetInstance();
    readonly Random chance;
    readonly Queue<Mapchip> ponds = [];
    /// <summary>
    /// Where each guest was when his clock last began anew. Run counts from 1, so Tick 0, the
    /// default of a missing entry, means not seen yet.
    /// </summary>
    readonly Dictionary<Character2, (float X, float Z, int Tick)> places = [];
    readonly int pond;

    static UserData State => UserData.GetInstance();

    public RoadWorks(int seed)
    {
        chance = new Random(seed);
        hub.NewGame(0, "Larkmoor", true, 0);
        // Set after NewGame, so the game's draws from here on start at the seed whatever came
        // before.
        GameUtil.random = new(seed);
        hub.save_.ints[AppData.SAVEI_YEAR] = 1;
        PlayedResort.BuildShops();
        pond = Array.FindIndex(hub.tenantData_, row => row.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER));
    }

    /// <summary>Throws when a guest has got lost.</summary>
    /// <returns>How often somebody has finished a hole.</returns>
    public int Run(int ticks)
    {
        MyConfig.DEBUG_CHECK_GROUP = true;
        try
        {
            for (var tick = 1; tick <= ticks; tick++)
            {
                State.isManyCostomer = true;
                State.Update();
                if (tick % Interval == 0)
                    Dig();
                // With 20000 ticks this falls on 5000, 10000 and 15000; the last tick is left out.
                // The check below then sees the freshly loaded game. Fewer than 4 ticks would make
                // the divisor zero.
                if (tick % (ticks / (Saves + 1)) == 0 && tick < ticks)
                    SaveAndLoad();
                if (tick % 100 == 0)
                    CheckGuests(tick);
            }
            return State.paramI_[UserData.PARAMI_COURSE_HOLEOUTNUM];
        }
        finally
        {
            State.isManyCostomer = MyConfig.DEBUG_CHECK_GROUP = false;
        }
    }

    /// <summary>Where somebody walks. Ponds dry up again.</summary>
    void Dig()
    {
        var guests = hub.guestList_;
        // The oldest pond goes first. Eleven in the queue make room before another is dug; without
        // guests one dries up per call until none is left.
        if (ponds.Count > 10 || guests.IsEmpty() && ponds.Count > 0)
            Remove(ponds.Dequeue(), Mapchip.DATALAYER_GROUND2);
        if (guests.IsEmpty())
            return;
        var guest = guests.Get(chance.Next(guests.Size()));
        var (x, y) = (guest.address_[0] + chance.Next(-3, 4), guest.address_[1] + chance.Next(-3, 4));
        if (hub.map_.Get_mapchip(x, y) is not { tenant_: null, state_: Mapchip.STATE_ROAD or Mapchip.STATE_PLAIN } tile
            || tile.Check_gameFlag(Mapchip.GAMEFLAG_AUTODOOR | Mapchip.GAMEFLAG_EXTENDMAPCHIP) || Course.Check_destructCourseAddressAll(x, y))
            return;
        // Half the time a pond; otherwise a road tile is torn up, or a plain one outside any
        // course gets a road. A plain tile of a course stays as it is.
        if (chance.Next(2) == 0)
        {
            Build(tile, pond);
            ponds.Enqueue(tile);
        }
        else if (tile.state_ == Mapchip.STATE_ROAD)
            Remove(tile, Mapchip.DATALAYER_ROAD);
        else if (tile.belongCourseObjId_ == -1)
            Build(tile, TenantData.data_publicRoad.id_);
    }

    static void Build(Mapchip tile, int kind)
    {
        TenantData.BuildRoadFirstSelect(tile.address_);
        TenantData.Build_road(tile.address_, kind, true, false);
    }

    static void Remove(Mapchip tile, int layer)
    {
        // The layer is given only here, so this has to come before the destruction.
        TenantData.DestructRoadFirstSelect(tile.address_, layer);
        TenantData.Destruct_road(tile.address_, false);
    }

    /// <summary>Whoever is walled in has to wait.</summary>
    bool HasWayOut(Character2 guest)
    {
        var exit = hub.map_.appearPoint_[0];
        RouteSearch.GetInstance().RouteSearchMain(new Character2(), hub.map_.Get_mapchip(guest.address_[0], guest.address_[1]), Character2.GOTYPE_GOHOME, int.MaxValue);
        // The search leaves its costs on the tiles; int.MaxValue at the exit means that it was not
        // reached.
        return hub.map_.Get_mapchip(exit[0], exit[1]).cost_ != int.MaxValue;
    }

    void SaveAndLoad()
    {
        hub.OnSaveGame(false);
        hub.LoadGame(0, false);
        ponds.Clear();
    }

    void CheckGuests(int tick)
    {
        foreach (var ball in hub.ballList_)
        {
            // A ball without an owner fails here too, as null is not the ball.
            if (ball.Get_chara()?.Get_ball() != ball || !hub.guestList_.Contains(ball.Get_chara()))
                throw new InvalidOperationException($"Tick {tick}: nobody plays ball {ball.Get_objId()}.");
        }
        foreach (var tenant in State.tenantList_)
        {
            foreach (var guest in tenant.tenantUserList_)
            {
                if (!hub.guestList_.Contains(guest) || guest.Get_state() != Character2.STATE_TENANT_USE)
                    throw new InvalidOperationException($"Tick {tick}: guest {guest.Get_objId()} is not in the {tenant.Get_tenantData().name_} that serves it.");
            }
        }
        foreach (var guest in hub.guestList_)
        {
            if (guest.Check_gameFlag(Character2.GAMEFLAG_OBJ_DELETE))
                continue;
            if (guest.Get_group()?.memberList_.Contains(guest) != true || !hub.groupList_.Contains(guest.Get_group()))
                throw new InvalidOperationException($"Tick {tick}: guest {guest.Get_objId()} belongs to no party.");
            var mayStand = guest.Get_state() == Character2.STATE_TENANT_USE || guest.Is_nowScript(Character2.SCR_TENANT_ORDER)
                || guest.Is_playingGolf() && guest.Get_golfStep() == Character2.GOLFSTEP_000_WAIT;
            var place = places.GetValueOrDefault(guest);
            var hasStood = tick - place.Tick;
            // Checks come every 100 ticks. A guest who stays put is first tested for a way out at
            // 600, from his leader's tile; being walled in restarts his clock. With a way out at
            // each check he fails at 2100, the first above Patience.
            if (mayStand || place.Tick == 0 || (place.X, place.Z) != (guest.pos_.x_, guest.pos_.z_) || hasStood > Patience / 4 && !HasWayOut(guest.Get_leader()))
                places[guest] = (guest.pos_.x_, guest.pos_.z_, tick);
            else if (hasStood > Patience)
                throw new InvalidOperationException($"Guest {guest.Get_objId()} has stood at {guest.address_[0]}, {guest.address_[1]} since tick {place.Tick}.");
        }
    }
}
