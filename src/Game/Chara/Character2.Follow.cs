namespace game;

// Where guests look, and how they follow each other.
partial class Character2
{
    /// <summary>World units between two members of a party.</summary>
    const float FOLLOW_DIS = 36.4f;

    /// <summary>On closed ground they keep together, or the last would be left in a wall.</summary>
    const float FollowClose = FOLLOW_DIS / 5;

    /// <summary>How much faster than a walk the others catch up.</summary>
    const float FOLLOW_SPEED_MULTI = 1.5f;

    static readonly Vector3D CH_BALLSUBPOS = new(), out_pos = new();
    static readonly int[] CH_BALL_DIRECT = new int[2];

    public void Set_toDirect(Vector3D goal_pos, Vector3D start_pos) => Change_direct(Get_toDirect(start_pos, goal_pos));

    /// <summary>The facing from one place to another; 2 when they are the same.</summary>
    public int Get_toDirect(Vector3D start_pos, Vector3D goal_pos)
    {
        CH_BALLSUBPOS.Set((goal_pos.x_ - start_pos.x_) * 10, 0, (goal_pos.z_ - start_pos.z_) * 10);
        Camera.ConvertGlobalToScreen(CH_BALLSUBPOS, CH_BALL_DIRECT);
        var (x, y) = (CH_BALL_DIRECT[0], CH_BALL_DIRECT[1]);
        return x < 1 ? y > 0 ? 3 : 2 : y < 1 ? 1 : 0;
    }

    /// <summary>Guests look where they go. A command can forbid the next turn.</summary>
    public void Update_direct_fromGPos()
    {
        var dx = Math.Sign(screenShadow_pos_[0] - old_screenShadow_pos_[0]);
        var dy = Math.Sign(screenShadow_pos_[1] - old_screenShadow_pos_[1]);
        if (dx == 0 || dy == 0)
            return;
        if (Check_gameFlag(GAMEFLAG_NOTCHANGE_DIRECT))
            Off_gameFlag(GAMEFLAG_NOTCHANGE_DIRECT);
        else
            Change_direct(dy > 0 ? dx > 0 ? 0 : 3 : dx > 0 ? 1 : 2);
    }

    /// <summary>The facing of the last step; -1 when it goes as far along x as along z.</summary>
    public int Get_direct_fromGPos()
    {
        var (dx, dz) = (pos_.x_ - old_pos.x_, pos_.z_ - old_pos.z_);
        if (Math.Abs(dx) == Math.Abs(dz))
            return -1;
        return Math.Abs(dz) > Math.Abs(dx) ? dz > 0 ? 0 : 2 : dx > 0 ? 1 : 3;
    }

    /// <summary>A step behind the member in front.</summary>
    /// <param name="isFollowDis0">Onto its very spot.</param>
    /// <returns>There is nobody to follow.</returns>
    public bool Follow_frontGuest(bool isFollowDis0)
    {
        var place = group_ == null ? 0 : Get_groupMemberIndex();
        if (place == 0)
            return true;
        var front = group_.memberList_.Get(place - 1);
        Clear_routeData();
        old_pos.Set(pos_);
        pos_.Set(Get_followPos(front, this, isFollowDis0));
        Set_toDirect(pos_, old_pos);
        if (GameUtil.Get_posDis_xz(pos_, old_pos) >= 0.1f)
        {
            On_gameFlag(GAMEFLAG_ANIME);
            return false;
        }
        Change_direct(front.Get_direct());
        Off_gameFlag(GAMEFLAG_ANIME);
        return false;
    }

    /// <summary>Where the guest behind is after this tick. The next call reuses the vector.</summary>
    public Vector3D Get_followPos(Character2 frontHuman, Character2 backHuman, bool isFollowDisZero)
    {
        if (isFollowDisZero)
            return frontHuman.pos_;
        if (frontHuman.Check_gameFlag(GAMEFLAG_ANIME))
            Off_gameFlag(GAMEFLAG_FOLLOW_ADJUSTDIS);
        if (!frontHuman.Is_leader() && backHuman.Tile is { routeState_: Mapchip.ROUTESTATE_NOTPASS or Mapchip.ROUTESTATE_NOTIN })
            On_gameFlag(GAMEFLAG_FOLLOW_ADJUSTDIS);
        var gap = Check_gameFlag(GAMEFLAG_FOLLOW_ADJUSTDIS) ? FollowClose : FOLLOW_DIS;

        var (step, back) = (GameUtil.DIRECT[frontHuman.Get_direct()], backHuman.pos_);
        out_pos.Set(frontHuman.pos_.x_ - gap * step[0], 0, frontHuman.pos_.z_ - gap * step[1]);
        var (dx, dz) = (out_pos.x_ - back.x_, out_pos.z_ - back.z_);
        var length = MathF.Sqrt(dx * dx + dz * dz);
        if (length < 0.1f)
            return out_pos;
        // Near its place the guest slows down.
        var distance = Math.Max(length, gap);
        var speed = Math.Min(distance, MOVE_SPEED * FOLLOW_SPEED_MULTI);
        out_pos.Set(back.x_ + speed * dx / distance, 0, back.z_ + speed * dz / distance);
        return out_pos;
    }

    /// <summary>Also for somebody who came alone.</summary>
    public bool Is_leader() => Get_leader() is not { } leader || leader.Is_equalObj(this);

    /// <summary>Place in the party; 0 too when it doesn't know the guest.</summary>
    public int Get_groupMemberIndex()
    {
        for (var i = 0; i < group_.memberList_.Size(); i++)
        {
            if (group_.memberList_.Get(i).Is_equalObj(this))
                return i;
        }
        return 0;
    }

    /// <summary>The second joins the first with all who came with it.</summary>
    public static void Set_leader(Character2 leader, Character2 chara)
    {
        if (leader != null)
            Group.Merge_group(leader.group_ ?? Group.Generate_group(leader), chara.group_ ?? Group.Generate_group(chara));
    }

    public void Remove_leader()
    {
        group_?.Leave_group(this);
        ClearScript();
    }

    public static int GetAddressDis(int[] a1, int[] a2) => GetAddressDis(a1[0], a1[1], a2[0], a2[1]);
    public static int GetAddressDis(int x1, int y1, int x2, int y2) => Math.Abs(x1 - x2) + Math.Abs(y1 - y2);
}
