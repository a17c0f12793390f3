namespace game;

// Where a golfer aims, and where he stands to do so. Everything in single precision and whole numbers as written: the trial shot
// and the real one must meet the same tiles.
partial class Character2
{
    /// <summary>Putts on the green are worth a try from here on.</summary>
    const int PuttRange = 350;

    /// <summary>Yards that the weakest and the strongest guest reach.</summary>
    static readonly int[] SHOTMAX_DIS = [210, 360];
    const float w_shotMaxDis_shotPower = 0.9f, w_shotMaxDis_courseTactics = 0.1f;

    /// <summary>What counts in a tile: nearness to the pin, its ground, the ground around it, fairway on the way.</summary>
    static readonly float[] W_SHOT_DATA = [0.5f, 0.25f, 0.15f, 0.1f];

    /// <summary>From the ball to its player, by facing: on the ground, and on a tee.</summary>
    static readonly Vector3D[][] SHOT_OFFPOS =
    [
        [new(-28, 0, -2), new(-9, 0, 29), new(-28, 0, 9), new(5, 0, 31)],
        [new(-39, 0, 10), new(-20, 0, 38), new(-39, 0, 18), new(-8, 0, 46)],
    ];

    static readonly Vector<Mapchip> work_shotMapchipList = new(), work_lineMapchipList = new();
    static readonly Vector3D work_targetPos = new(), work_addressPos = new(), work_shotPos = new();
    static readonly int[] work_fromScreen = new int[2], work_toScreen = new int[2];

    /// <summary>Chooses tile and kind of the next shot.</summary>
    public void Decide_shotTarget()
    {
        if (Tile is not { } here || Get_course() is not { } course)
            return;
        Cal_coursePosEva();
        if (Decide_shotMapchip() is not { } target)
            return;
        var pattern = IsPutt(course, here, target) ? Ball.SHOTPATTERN_PAT : Ball.SHOTPATTERN_NORMAL;
        paramI_[PARAMI_GOLF_BALLPOSX] = (int)ball_.pos_.x_;
        paramI_[PARAMI_GOLF_BALLPOSY] = (int)ball_.pos_.y_;
        paramI_[PARAMI_GOLF_BALLPOSZ] = (int)ball_.pos_.z_;
        (paramI_[PARAMI_GOLF_SHOT_ADDRESSX], paramI_[PARAMI_GOLF_SHOT_ADDRESSY]) = (target.address_[0], target.address_[1]);
        (paramI_[PARAMI_GOLF_SHOTPATTERN_OLD], paramI_[PARAMI_GOLF_SHOTPATTERN]) = (paramI_[PARAMI_GOLF_SHOTPATTERN], pattern);
        if (pattern == Ball.SHOTPATTERN_NORMAL)
            target.On_gameFlag(Mapchip.GAMEFLAG_GOLF_TARGET);
    }

    bool IsPutt(Course course, Mapchip here, Mapchip target)
    {
        Map.GetGlobalPosFromAddress(target.address_, work_addressPos);
        var distance = GameUtil.Get_posDis_xz(pos_, work_addressPos);
        if (distance >= TileSize && !(here.Is_green() && distance < PuttRange))
            return false;
        foreach (var tile in Get_lineMapchipList(here, target))
        {
            if (tile.routeState_ == Mapchip.ROUTESTATE_NOTIN)
                return false;
        }
        // A putt has just run into the water.
        return paramI_[PARAMI_GOLF_SHOTPATTERN_OLD] != Ball.SHOTPATTERN_PAT || !IsInObList(course.PinAddress.X, course.PinAddress.Y);
    }

    /// <summary>The hole itself, or the middle of a tile; null outside the map. The next call reuses the vector.</summary>
    public Vector3D Get_shotTargetPos(int addressX, int addressY)
    {
        if (!Map.Is_inMap(addressX, addressY))
            return null;
        if (Get_course()?.Is_pinAddress(addressX, addressY) == true)
            work_targetPos.Set(Get_course().Get_pinPos());
        else
            Map.GetGlobalPosFromAddress(addressX, addressY, work_targetPos);
        return work_targetPos;
    }

    /// <summary>Rates all tiles of the hole that a shot can reach.</summary>
    public void Cal_coursePosEva()
    {
        var (course, tiles) = (Get_course(), work_shotMapchipList);
        var here = Tile;
        tiles.RemoveAllElements();
        if (!CollectTargets(course, true))
            CollectTargets(course, false);

        var (farthest, nearest) = (int.MinValue, int.MaxValue);
        foreach (var tile in tiles)
        {
            farthest = Math.Max(farthest, tile.workI_[Mapchip.WORKI_DIS_PIN]);
            nearest = Math.Min(nearest, tile.workI_[Mapchip.WORKI_DIS_PIN]);
            tile.workI_[Mapchip.WORKI_EVA_MAPCHIP] = tile.Get_mapchipEva();
        }
        foreach (var tile in tiles)
        {
            var work = tile.workI_;
            work[Mapchip.WORKI_EVA_ADDRESSDIS_PIN] = GameUtil.RateConvert(work[Mapchip.WORKI_DIS_PIN], farthest, nearest, 0, 1000, true);
            work[Mapchip.WORKI_EVA_MAPCHIPAROUND] = RateNeighbours(tile);
            work[Mapchip.WORKI_EVA_LINE] = RateLine(here, tile);
            work[Mapchip.WORKI_EVA_SHOT] = RateTarget(work);
            if (tile.routeState_ is Mapchip.ROUTESTATE_NOTIN or Mapchip.ROUTESTATE_NOTPASS)
                work[Mapchip.WORKI_EVA_SHOT] = work[Mapchip.WORKI_EVA_SHOT] * 20 / 100;
        }
        // Where balls were lost lately, nobody likes to aim.
        foreach (var address in course.obAddressList_)
        {
            if (apdat_.map_.Get_mapchip(address[0], address[1]) is { } lost)
                lost.workI_[Mapchip.WORKI_EVA_SHOT] = (int)(lost.workI_[Mapchip.WORKI_EVA_SHOT] * 0.7f);
        }
    }

    /// <summary>Never much farther from the pin than now.</summary>
    /// <returns>There are some.</returns>
    bool CollectTargets(Course course, bool withinReach)
    {
        var (x, y, pin) = (address_[0], address_[1], course.PinAddress);
        var (tileReach, reach) = (Get_shotMaxAddressDis(), Get_shotMaxDis_gameDis());
        var limit = Get_dis_from2Address(pin.X, pin.Y, x, y) + TileSize;
        foreach (var tile in course.mapchipList_)
        {
            var (tileX, tileY) = (tile.address_[0], tile.address_[1]);
            tile.workI_[Mapchip.WORKI_EVA_SHOT] = 0;
            if (withinReach && (Math.Abs(tileX - x) > tileReach || Math.Abs(tileY - y) > tileReach))
                continue;
            var distance = withinReach ? Get_dis_from2Address(x, y, tileX, tileY) : 0;
            var toPin = Get_dis_from2Address(pin.X, pin.Y, tileX, tileY);
            if (distance > reach || toPin > limit)
                continue;
            tile.workI_[Mapchip.WORKI_DIS_PLAYER] = (int)distance;
            tile.workI_[Mapchip.WORKI_DIS_PIN] = (int)toPin;
            work_shotMapchipList.Add(tile);
        }
        return !work_shotMapchipList.IsEmpty();
    }

    /// <summary>Tiles of no hole count 0: the edge of a hole is a bad place.</summary>
    static int RateNeighbours(Mapchip tile)
    {
        var (sum, count) = (0, 0);
        foreach (var next in tile.around_)
        {
            if (next == null)
                continue;
            sum += next.workI_[Mapchip.WORKI_EVA_MAPCHIP];
            count++;
        }
        return count == 0 ? 0 : sum / count;
    }

    static int RateLine(Mapchip from, Mapchip to)
    {
        var (line, fairway) = (Get_lineMapchipList(from, to), 0);
        foreach (var tile in line)
            fairway += tile.Is_fairWay() ? 1 : 0;
        return GameUtil.RateConvert(line.IsEmpty() ? 0 : fairway * 100 / line.Size(), 50, 100, 0, 1000, true);
    }

    static int RateTarget(int[] work)
    {
        var (sum, weights) = (0f, 0f);
        for (var i = 0; i < W_SHOT_DATA.Length; i++)
        {
            sum += W_SHOT_DATA[i] * work[Mapchip.WORKI_EVA_ADDRESSDIS_PIN + i];
            weights += W_SHOT_DATA[i];
        }
        return (int)(sum / weights);
    }

    /// <summary>Takes the pin when it is in reach, else a good tile, but not always the best. Lost balls make guests wary.</summary>
    public Mapchip Decide_shotMapchip()
    {
        var tiles = work_shotMapchipList;
        if (Get_course() is not { } course || Tile is not { } here || tiles.IsEmpty())
            return null;
        var pin = apdat_.map_.Get_mapchip(course.PinAddress.X, course.PinAddress.Y);
        if (tiles.Contains(pin) && (obAddressList_.IsEmpty() || here.Is_green() || GameUtil.Random(100) < 50))
            return pin;
        GameUtil.ExchangeSort(tiles, static (a, b) => a.workI_[Mapchip.WORKI_EVA_SHOT] > b.workI_[Mapchip.WORKI_EVA_SHOT]);
        var chance = Math.Max(30 - 12 * obAddressList_.Size(), 5);
        for (var isFirstSweep = true; ; isFirstSweep = false)
        {
            foreach (var tile in tiles)
            {
                if (GameUtil.Random(100) < chance && !(isFirstSweep && IsInObList(tile.address_[0], tile.address_[1])))
                    return tile;
            }
        }
    }

    /// <summary>
    /// Tiles from one to another, both included, in steps along x or y. The quotients drop their rests: lines bend where no one
    /// would draw them so, and guests aim accordingly. The next call reuses the list.
    /// </summary>
    public static Vector<Mapchip> Get_lineMapchipList(Mapchip from, Mapchip to)
    {
        var line = work_lineMapchipList;
        line.RemoveAllElements();
        if (from == null || to == null)
            return line;
        var (x, y, goalX, goalY) = (from.address_[0], from.address_[1], to.address_[0], to.address_[1]);
        var slope = GetSlope(x, y);
        while (apdat_.map_.Get_mapchip(x, y) is { } tile)
        {
            line.Add(tile);
            if (tile == to)
                break;
            var nextX = x == goalX ? x : x + Math.Sign(goalX - x);
            var nextY = y + (y < goalY ? 1 : -1);
            var slopeX = x == goalX ? 0 : GetSlope(nextX, y);
            var slopeY = y == goalY ? 0 : GetSlope(nextX, nextY);
            if (Math.Abs(slopeX - slope) < Math.Abs(slopeY - slope) || y == goalY)
                x += x < goalX ? 1 : -1;
            else
                y = nextY;
        }
        return line;

        int GetSlope(int x, int y) => (Math.Abs(y - goalY) + 1) / (Math.Abs(x - goalX) + 1);
    }

    // How far the guest can strike.

    public int Get_shotMaxDis_yard() => Get_shotMaxDis_yard(Get_characterData().Get_golfParamEva(CharacterData.GOLFPARAM_POWER), GetTactics());

    /// <param name="eva_shotPower">Both marks go up to 1000.</param>
    public static int Get_shotMaxDis_yard(int eva_shotPower, int eva_courseTactics) => GameUtil.RateConvert(
        (int)(w_shotMaxDis_shotPower * eva_shotPower + w_shotMaxDis_courseTactics * eva_courseTactics), 0, 1000, SHOTMAX_DIS[0], SHOTMAX_DIS[1], true);

    public float Get_shotMaxDis_gameDis() => UserData.Convert_golfCarryToGameDis(Get_shotMaxDis_yard());
    public int Get_shotMaxAddressDis() => (int)(Get_shotMaxDis_gameDis() / TileSize) + 1;

    /// <summary>How well the guest knows the hole, up to 1000.</summary>
    int GetTactics() => Get_course() is { } course ? 10 * Get_characterData().Get_courseTacticsValue(course) : 0;

    public static float Get_dis_from2Address(int[] address1, int[] address2) =>
        Get_dis_from2Address(address1[0], address1[1], address2[0], address2[1]);

    public static float Get_dis_from2Address(int x1, int y1, int x2, int y2)
    {
        var (dx, dy) = ((float)(TileSize * Math.Abs(x1 - x2)), (float)(TileSize * Math.Abs(y1 - y2)));
        return MathF.Sqrt(dx * dx + dy * dy);
    }

    /// <summary>The quarter of the screen where the second place lies, seen from the first.</summary>
    public static int Get_gposDirect(Vector3D from, Vector3D to)
    {
        Camera.ConvertGlobalToScreen(from, work_fromScreen);
        Camera.ConvertGlobalToScreen(to, work_toScreen);
        var isRight = work_toScreen[0] > work_fromScreen[0];
        return work_toScreen[1] > work_fromScreen[1] ? isRight ? 0 : 3 : isRight ? 1 : 2;
    }

    public static int Get_gposDirect_address(Vector3D from, int[] address) => Get_gposDirect(from, Map.GetGlobalPosFromAddress(address, work_addressPos));

    /// <summary>Where to stand beside a ball. The next call reuses the vector.</summary>
    /// <param name="direct">Receives the facing.</param>
    public static Vector3D Get_shotPos(Vector3D from, Vector3D to, ref int direct, bool isTeeShot)
    {
        direct = Get_gposDirect(from, to);
        var offset = SHOT_OFFPOS[isTeeShot ? 1 : 0][direct];
        work_shotPos.Set(from.x_ + offset.x_, 0, from.z_ + offset.z_);
        return work_shotPos;
    }
}
