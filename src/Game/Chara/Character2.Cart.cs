namespace game;

// Golf carts. A leader with a silver card takes one on the cart path: the party gathers, he turns once around and hops in. The
// others are hidden behind him until he hops out at their hole, or at the club house.
partial class Character2
{
    public const int CARTSTATE_NONE = 0;
    public const int CARTSTATE_RIDE = 1;

    // On foot.
    public const int CARTSTEP_00_NONE = 0;
    public const int CARTSTEP_01_GATHER = 1;
    public const int CARTSTEP_02_ROTATE = 2;
    public const int CARTSTEP_03_JUMP = 3;

    // In the cart.
    public const int CARTSTEP_10_RIDE_MAIN = 10;
    public const int CARTSTEP_11_RIDE_JUMP = 11;

    /// <summary>Ticks after which the leader doesn't wait any longer.</summary>
    const int GatherLimit = 200;

    /// <summary>Steps before the hole for which nobody takes a cart.</summary>
    const int ShortWalk = 3;

    /// <summary>The lowest card that a cart asks for.</summary>
    public static int Get_cartRideAble_memberCardId() => CharacterData.MEMBERCARDID_SILVER;
    public bool Is_cartRideAble() => Get_characterData().Get_memberCardId() >= Get_cartRideAble_memberCardId();

    public void Change_cartStep(int cartStep) => (paramI_[PARAMI_CART_STEP], paramI_[PARAMI_CART_STEPCNT]) = (cartStep, 0);

    public void Change_cartState(int cartState)
    {
        (paramI_[PARAMI_CART_STATE], paramI_[PARAMI_CART_STATECNT]) = (cartState, 0);
        Change_cartStep(cartState == CARTSTATE_NONE ? CARTSTEP_00_NONE : CARTSTEP_10_RIDE_MAIN);
    }

    bool LeadsCart => group_ != null && Is_leader() && Is_cartRideAble();

    /// <summary>The leader stands while the party gets in or out.</summary>
    public bool Is_stopMoveRoute() => LeadsCart
        && paramI_[PARAMI_CART_STEP] != (paramI_[PARAMI_CART_STATE] == CARTSTATE_NONE ? CARTSTEP_00_NONE : CARTSTEP_10_RIDE_MAIN);

    public void Update_cart()
    {
        if (!LeadsCart)
            return;
        paramI_[PARAMI_CART_STATECNT]++;
        var ticks = ++paramI_[PARAMI_CART_STEPCNT];
        switch (paramI_[PARAMI_CART_STEP])
        {
            case CARTSTEP_00_NONE when WantsCart():
                Change_cartStep(CARTSTEP_01_GATHER);
                foreach (var member in group_.memberList_)
                {
                    if (member == this)
                        continue;
                    member.ClearScript();
                    member.Add_commandMoveGoalPos((int)pos_.x_, (int)pos_.z_, SpeedWalk, true);
                }
                break;
            case CARTSTEP_01_GATHER when ticks >= GatherLimit || IsPartyHere():
                Change_cartStep(CARTSTEP_02_ROTATE);
                break;
            case CARTSTEP_02_ROTATE:
                if (ticks % 2 == 1)
                    Change_direct((Get_direct() + 1) % 4);
                if (ticks < 8)
                    break;
                Change_cartStep(CARTSTEP_03_JUMP);
                On_gameFlag2(GAMEFLAG2_CART);
                LetFollow(true);
                break;
            case CARTSTEP_03_JUMP:
                Hop(ticks);
                if (ticks > 5)
                    Change_cartState(CARTSTATE_RIDE);
                break;
            case CARTSTEP_10_RIDE_MAIN when Tile is { } tile && (IsOnOwnHole(tile) || IsAtClubHouse()):
                Change_cartStep(CARTSTEP_11_RIDE_JUMP);
                break;
            case CARTSTEP_11_RIDE_JUMP:
                Hop(ticks);
                if (ticks < 8)
                    break;
                Change_cartState(CARTSTATE_NONE);
                Off_gameFlag2(GAMEFLAG2_CART);
                LetFollow(false);
                break;
        }
    }

    /// <summary>Whatever the party was doing with its cart is over.</summary>
    void LeaveCart()
    {
        Change_cartState(CARTSTATE_NONE);
        Off_gameFlag2(GAMEFLAG2_CART);
        paramF_[PARAMF_EFF_JUMPY] = 0;
    }

    void Hop(int ticks) => paramF_[PARAMF_EFF_JUMPY] = GameUtil.GetParabolaValue(6, 6, ticks, true);

    /// <summary>On the cart path, with a long way ahead. Nobody drives from the queue to the tee.</summary>
    bool WantsCart()
    {
        if (!Is_seb(SEB_H_WALK) || group_.Get_step() != Group.STEP_GOLF_00_MOVE || paramI_[PARAMI_GOTYPE] is not (GOTYPE_GOLF_TO_AUTODOOR or GOTYPE_GOLF_STARTPOS) || IsAtClubHouse()
            || Tile?.Is_publicRoad() != true)
            return false;
        for (var i = routeIndex_ + 1; i <= routeIndex_ + ShortWalk && i < routeData_.Size(); i++)
        {
            if (IsOnOwnHole(apdat_.map_.Get_mapchip(routeData_.Get(i)[0], routeData_.Get(i)[1])))
                return false;
        }
        return true;
    }

    bool IsAtClubHouse() => address_[1] <= apdat_.map_.Get_autoDoorTopY() + 1;
    bool IsOnOwnHole(Mapchip tile) => tile != null && Get_course() is { } course && IsOfHole(course, tile);

    bool IsPartyHere()
    {
        foreach (var member in group_.memberList_)
        {
            if (member != this && GameUtil.Get_posDis_xz(member.pos_, pos_) > 5)
                return false;
        }
        return true;
    }

    /// <param name="isHidden">They sit in the cart.</param>
    void LetFollow(bool isHidden)
    {
        foreach (var member in group_.memberList_)
        {
            if (member == this)
                continue;
            if (isHidden)
                member.On_gameFlag(GAMEFLAG_NOTDISP);
            else
                member.Off_gameFlag(GAMEFLAG_NOTDISP);
            member.ClearScript();
            member.Add_commandFollow(isHidden);
        }
    }
}
