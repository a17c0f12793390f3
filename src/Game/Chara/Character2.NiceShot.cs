/*
 * Praises a shot once the ball lies still, and rewards guest and hole for it. JudgeShot calls
 * Proc_niceShot, which compares where the ball was struck, where it was aimed and where it lies,
 * and picks one reaction at most. For the best shots CelebrateShot shows the effect and calls
 * Proc_checkAddBonus, where chance decides between joy in the view and a gain in skill. The
 * helpers read work_shotOrigin, so Proc_niceShot has to fill it before it asks them.
 */
namespace game;

// Good shots are seen, and good holes make guests better or happier.
partial class Character2
{
    /// <summary>
    /// The numbers also choose the skill that may grow, in Proc_checkAddBonus, so their order must
    /// match the golf skills of CharacterData.
    /// </summary>
    public const int NICESHOT_TYPE_SHOT = 0;
    public const int NICESHOT_TYPE_APPROACH = 1;
    public const int NICESHOT_TYPE_PAT = 2;

    /// <summary>
    /// Shared by all guests and overwritten with each shot judged; the values hold only within one
    /// call of Proc_niceShot.
    /// </summary>
    static readonly Vector3D work_shotOrigin = new(), work_shotTarget = new();

    /// <summary>The ball has come to rest.</summary>
    public void Proc_niceShot()
    {
        var (course, ball, map) = (Get_course(), ball_, apdat_.map_);
        // No praise for a ball out of bounds or on ground that isn't part of this hole.
        if (course == null || ball.Is_onOBArea() || !course.Is_inCourseAdress(ball.address_[0], ball.address_[1]))
            return;
        var tile = map.Get_mapchip(ball.address_[0], ball.address_[1]);
        var target = map.Get_mapchip(paramI_[PARAMI_GOLF_SHOT_ADDRESSX], paramI_[PARAMI_GOLF_SHOT_ADDRESSY]);
        work_shotOrigin.Set(paramI_[PARAMI_GOLF_BALLPOSX], 0, paramI_[PARAMI_GOLF_BALLPOSZ]);
        var isPutt = paramI_[PARAMI_GOLF_SHOTPATTERN] == Ball.SHOTPATTERN_PAT;
        var (isOnGreen, isFromGreen) = (tile.Is_green(), IsGreen(work_shotOrigin));

        // The first match wins, so the order ranks the shots. A par 4 green reached from the tee
        // counts as a great drive, although it would pass for a good approach too. The last two
        // only bring a bubble, without effect or bonus.
        if (IsGreatDrive(course, tile))
            CelebrateShot(NICESHOT_TYPE_SHOT);
        else if (!isFromGreen && !isOnGreen && target?.Is_green() != true && IsLongShot(tile, target))
            CelebrateShot(NICESHOT_TYPE_SHOT);
        else if (isFromGreen && isPutt && ball.Check_gameFlag(Ball.GAMEFLAG_IN_CUP) && ball.Get_carryValue() >= 40)
            CelebrateShot(NICESHOT_TYPE_PAT);
        else if (!isFromGreen && isOnGreen && !isPutt && IsNearPin(course, target))
            CelebrateShot(NICESHOT_TYPE_APPROACH);
        else if (!isFromGreen && isOnGreen && !isPutt && !ball.Check_gameFlag(Ball.GAMEFLAG_IN_CUP))
            Regist_charaFukidashi(CF_ID_GOLF_NICEON, 0);
        else if (tile.Is_fairWay())
            Regist_charaFukidashi(CF_ID_GOLF_FAIRWAYKEEP, 0);
    }

    /// <summary>
    /// A position in the world divided by TileSize gives the tile. Where there is none, the answer
    /// is no.
    /// </summary>
    static bool IsGreen(Vector3D pos) => apdat_.map_.Get_mapchip((int)(pos.x_ / TileSize), (int)(pos.z_ / TileSize))?.Is_green() == true;

    /// <summary>From the tee onto a far green, or right to the pin of a par 3.</summary>
    bool IsGreatDrive(Course course, Mapchip tile) => paramI_[PARAMI_GOLF_SHOTNUM] == 1 && course.paramI_[Course.PARAMI_PERVALUE] switch
    {
        >= 4 => tile.Is_green(),
        3 => course.Is_pinAddress(tile.address_[0], tile.address_[1]),
        _ => false,
    };

    /// <summary>Far along the fairway, where it was meant to go.</summary>
    bool IsLongShot(Mapchip tile, Mapchip target)
    {
        // In golf carry, as Convert_gameDisToGolfCarry gives it; the other distances here are in
        // game units.
        const int longShot = 100;
        if (target == null || !tile.Is_fairWay())
            return false;
        Camera.ConvertAddressToGlobal(target.address_, work_shotTarget);
        var toTarget = GameUtil.Get_posDis_xz(work_shotOrigin, work_shotTarget);
        var length = GameUtil.Get_posDis_xz(work_shotOrigin, ball_.pos_);
        // The ball must have come nearer to the target than it was, have flown far enough, and
        // have covered 95 percent of the way or lie on the target tile. With the target 200 away,
        // 190 will do.
        return GameUtil.Get_posDis_xz(work_shotTarget, ball_.pos_) < toTarget
            && UserData.Convert_gameDisToGolfCarry(length) >= longShot
            && (length >= 0.95f * toTarget || tile == target);
    }

    /// <summary>The farther away it was struck, the farther from the pin it may lie.</summary>
    bool IsNearPin(Course course, Mapchip target)
    {
        // Also turns away a missing target and a control rate below 1, which would upset the
        // division below. A pin with fewer than two green tiles around it doesn't count.
        if (target?.Get_mapchipData(-1).controlRate_ is not (>= 1 and var control) || CountGreensAround(course) < 2)
            return false;
        var pin = course.Get_pinPos();
        var yards = UserData.Convert_gameDisToGolfCarry(GameUtil.Get_posDis_xz(work_shotOrigin, pin));
        // Struck from 100 the limit is 70, from 200 it is 105, from 300 it is 140. A control rate
        // of 50 doubles it: 70 * 100 / 50 = 140.
        return GameUtil.Get_posDis_xz(ball_.pos_, pin) < GameUtil.RateConvert(yards, 100, 300, 70, 140, true) * 100 / control;
    }

    static int CountGreensAround(Course course)
    {
        var greens = 0;
        foreach (var next in apdat_.map_.Get_mapchip(course.PinAddress.X, course.PinAddress.Y).around_)
            greens += next?.Is_green() == true ? 1 : 0;
        return greens;
    }

    void CelebrateShot(int niceShotType)
    {
        Add_effectAnime(EFF_GOLF_NICESHOT, 0, 0, 0, niceShotType, 0, 0);
        // The length of the effect goes along as a wait, so that the bonus appears after the
        // praise.
        Proc_checkAddBonus(EFFECT_DATA[EFF_GOLF_NICESHOT][ED_END], niceShotType);
        Regist_faceFlag(GAMEFLAG_FACE_SMILE);
    }

    /// <summary>Of a fine hole the guest enjoys the view; on a hard one it learns.</summary>
    public void Proc_checkAddBonus(int effWait, int niceShotType)
    {
        if (Get_course() is not { } course)
            return;
        var (guest, wait) = (Get_characterData(), effWait + 5);
        var (view, difficulty) = (course.Get_courseParam(Course.COURSEPARAM_VIEW), course.Get_courseParam(Course.COURSEPARAM_DIFFICULT));
        if (GameUtil.Random(100) < GetViewChance(view, difficulty))
        {
            var isHappy = course.Is_guestGetSatisfy(guest.Get_viewSatisfy());
            // Told of the outcome either way; only a happy guest then has a chance of a heart.
            guest.Proc_updateViewSatisfy(isHappy);
            if (isHappy && GameUtil.Random(100) < GetHeartChance(udat_.paramI_[UserData.PARAMI_APPEAR_EVA]))
                Add_effect_getResearchPoint(UserData.RESEARCHP_SATISFY, wait);
        }
        else
        {
            // The kind of shot serves as the index of the skill, held to the last one,
            // GOLFPARAM_PAT.
            var skill = Math.Min(niceShotType, CharacterData.GOLFPARAM_PAT);
            if (course.Is_guestGetParamUp(guest.Get_golfParam(skill)))
                AddEffectVStop(EFF_GOLF_PARAM_UP, 0, -20, wait, [SubForm.ICON_CHARA_GOLF_PARAM, skill, 16]);
        }
        // The hole gains its point whichever way the chance fell, even if the guest got nothing.
        course.Add_pointGood(1);
    }

    /// <summary>Half and half when both are equal.</summary>
    static int GetViewChance(int view, int difficulty)
    {
        // The span is the difference that counts as full, and it grows with the sum. View 300 and
        // difficulty 100 give a span of 280; their difference of 200 then moves the chance from 50
        // to about 71. The other way round it falls to about 29.
        var span = GameUtil.RateConvert(view + difficulty, 100, 1000, 70, 700, false);
        return GameUtil.RateConvert(Math.Abs(view - difficulty), span, 0, view < difficulty ? 20 : 80, 50, true);
    }

    /// <summary>The better the resort, the rarer are hearts.</summary>
    static int GetHeartChance(int appearEva) => appearEva < 300
        ? GameUtil.RateConvert(appearEva, 100, 300, 100, 65, true)
        : GameUtil.RateConvert(appearEva, 300, 1000, 65, 10, true);
}
