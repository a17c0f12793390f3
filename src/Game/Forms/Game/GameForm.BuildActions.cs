/*
 * Carries out a confirmed tap of the build cursor. Proc_build picks the action by the tool's
 * current mode; a tool with two stages first stores a tile in TenantData and switches to its
 * second mode, and the next tap reads that tile back. An action that returns true leads on to
 * FinishBuild, which renews routes and names and looks for holes whose pin is newly cut off; false
 * skips all that. TryBuild checks permission and money before it calls in here, so the actions
 * charge without asking. closedHoles_ and pickedRotate_ keep the state before a change for the
 * code that compares with it.
 */
namespace form;

// What the OK key does with each tool, once it is allowed and can be paid.
partial class GameForm
{
    const int SoundBuilt = AppData.RESSOUND_SND_SE_BU;

    /// <summary>A hole that was built over has grown by more tiles than this.</summary>
    const int MuchLarger = 10;

    /// <summary>Facilities of the club house that are worth a newsletter, and the newsletter.</summary>
    static readonly (int SpProc, int Event)[] buildNews =
    [
        (TenantData.SPPROCTYPE_DATA_TENANT_MOUNTAIN, AppData.EVENT_NEWS_BUILD_BIGMOUNTAIN),
        (TenantData.SPPROCTYPE_DATA_TENANT_MADAKO, AppData.EVENT_NEWS_BUILD_MADAKO),
        (TenantData.SPPROCTYPE_DATA_TENANT_SPA, AppData.EVENT_NEWS_BUILD_SPA),
        (TenantData.SPPROCTYPE_DATA_TENANT_TABLE4, AppData.EVENT_NEWS_BUILD_TABLE4),
    ];

    public void Proc_build(int[] address, int rotate)
    {
        // Read before the action runs, because actions such as PickUp put another row into
        // TenantData.
        var row = TenantData.Get_buildTenantData();
        var isDone = TenantData.tenantBuildMode switch
        {
            TenantData.TBMODE_B_TENANT => Place(address, rotate, row),
            TenantData.TBMODE_B_TENANT2 => PlaceMany(address, row),
            TenantData.TBMODE_B_ROAD1 => BeginDrag(address, TenantData.TBMODE_B_ROAD2),
            TenantData.TBMODE_B_ROAD2 => LayRoad(address, row),
            TenantData.TBMODE_D_TENANT => Remove(address),
            TenantData.TBMODE_D_ROAD2 => RemoveMany(address),
            TenantData.TBMODE_M_TENANT1 => PickUp(address),
            TenantData.TBMODE_M_TENANT2 => Move(address, rotate),
            TenantData.TBMODE_B_PIN1 => SetTee(address, rotate),
            TenantData.TBMODE_B_PIN2 => SetPin(address),
            _ => true,
        };
        if (isDone)
            FinishBuild(address, row);
    }

    /// <summary>
    /// Does not look at the balance: IsAffordable has decided before which tools may lead into
    /// debt.
    /// </summary>
    static void Pay(int cost) => apdat_.Sub_money(cost, UserData.RECORD_ID_TENANT_BUILD);

    /// <returns>False: nothing changes on the map yet.</returns>
    static bool BeginDrag(int[] address, int nextMode)
    {
        // The next tap comes in with the second address and finds this first one in TenantData.
        TenantData.BuildRoadFirstSelect(address);
        TenantData.ChangeTBMode(nextMode);
        return false;
    }

    /// <returns>False: nothing was built yet.</returns>
    bool Place(int[] address, int rotate, TenantData row)
    {
        // Such facilities come out of a stock instead of being paid for: building takes one, and
        // RemoveTenant puts one back. With an empty stock the build state ends here, before
        // anything is placed.
        var isCounted = row.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT);
        if (isCounted && row.Get_haveNum() == 0)
        {
            apdat_.ExecEvent(AppData.EVENT_NUMTENANT_NONE, row.Get_name(true), null);
            ChangeState(STATE_MAIN);
            ClearBuildableData();
            return false;
        }
        // Outside the club house this tap only marks the start of the row. PlaceMany builds and
        // charges at the second tap.
        if (row.IsLaidInRows && !IsInClubHouse(address))
            return BeginDrag(address, TenantData.TBMODE_B_TENANT2);
        var tenant = TenantData.Build(address, row.id_, rotate, true, true);
        TellResult(LT(TenantData.TBMODE_HELPMSG_BUILD));
        apdat_.PlaySe(SoundBuilt);
        if (isCounted)
            row.Add_haveNum(-1);
        else
            Pay(row.Get_buildCost());
        if (IsDrawnOnGround(row))
            update_staticRender(RedrawGround);
        // Hole and sign board are tied both ways: the hole learns the address, the board the
        // hole's object id. Move needs that id to find the hole again.
        if (row.Is_data_singBoard())
        {
            var hole = Course.Get_createCourse();
            hole.Set_course_signBoard_create(address[0], address[1]);
            tenant.paramI_[Tenant.PARAMI_COURSEGUIDE_OBJID] = hole.Get_objId();
        }
        apdat_.map_.Proc_updateMapchip(true);
        view_.AddEffect(TouchEffect.ID_MAPCHIP, 0, 0, -1, null).arg_ = new[] { address[0], address[1], row.id_ };
        TellBuilt(row);
        udat_.Count_testLogParam(UserData.TESTLOG_50_BUILD_NUM, 1);
        return true;
    }

    /// <summary>
    /// Pictures that overwrite the ground belong to the static picture of the land, which has to be
    /// drawn anew before they show. One such piece in the row is enough.
    /// </summary>
    static bool IsDrawnOnGround(TenantData row)
    {
        foreach (var id in row.mapchipDataId_)
        {
            if (apdat_.mapchipData_[id] is { mapchipOverWriteImgId_.Length: > 0 } or { mapchipOverWriteImgId_groundUp_.Length: > 0 })
                return true;
        }
        return false;
    }

    static void TellBuilt(TenantData row)
    {
        if (row.Is_data_singBoard())
            apdat_.ExecOnce(AppData.EVENT_INIT_COURSECREATE_COURSEGUIDE);
        // The first match ends the search, so one building brings at most one newsletter.
        foreach (var (spProc, news) in buildNews)
        {
            if (!row.IsSpProc(spProc))
                continue;
            apdat_.ExecOnce(news);
            return;
        }
    }

    bool PlaceMany(int[] address, TenantData row)
    {
        // The price follows what was really built, not the length of the drag: 4 pieces at 300
        // cost 1200.
        var count = TenantData.Build_multiTenant(address, row.id_, true, false);
        TenantData.ChangeTBMode(TenantData.TBMODE_B_TENANT);
        Pay(count * row.Get_buildCost());
        TellResult(LT(TenantData.TBMODE_HELPMSG_BUILD));
        FinishDrag(SoundBuilt);
        // Comes after FinishDrag, which sets the soft keys for the build state and would otherwise
        // have the last word on the left one.
        ShowRotateLabel(row);
        return true;
    }

    /// <returns>False: there was nothing to lay it on.</returns>
    bool LayRoad(int[] address, TenantData row)
    {
        var count = TenantData.Build_road(address, row.id_, true, false);
        TenantData.ChangeTBMode(TenantData.TBMODE_B_ROAD1);
        // Nothing was laid, so nothing is paid. A drag that starts on no hole but ends on one gets
        // its own explanation; the other failures share the general one.
        if (count == 0)
        {
            var (from, to) = (TenantData.firstSelectAddress, address);
            var isFromOutside = Course.Get_courseList_fromAddress(from[0], from[1]).IsEmpty() && !Course.Get_courseList_fromAddress(to[0], to[1]).IsEmpty();
            TellReason(LT(isFromOutside ? TenantData.TBMODE_HELPMSG_FROMCOURSE : TenantData.TBMODE_HELPMSG_NOTSELECT));
            // FinishDrag is skipped on this way, so the keys of the first stage have to be brought
            // back here.
            ShowSoftLabels(STATE_BUILD);
            return false;
        }
        Pay(count * row.Get_buildCost());
        TellResult(LT(TenantData.TBMODE_HELPMSG_BUILD_ROAD, row.Get_name(false)));
        FinishDrag(SoundBuilt);
        if (row.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_SPGREEN))
            apdat_.ExecOnce(AppData.EVENT_NEWS_BUILD_SPGREEN);
        return true;
    }

    /// <summary>
    /// The caller has to switch the tool back to its first stage before this, because
    /// UpdateBuildableData checks the tiles against the current mode.
    /// </summary>
    void FinishDrag(int sound)
    {
        UpdateBuildableData();
        apdat_.PlaySe(sound);
        TenantData.Update_tenantAroundBonus(true);
        ShowSoftLabels(STATE_BUILD);
    }

    bool Remove(int[] address)
    {
        // The question about the hole comes before a look at the tile: as long as a hole is
        // concerned, nothing on the tile is removed by itself.
        if (Course.Check_destructCourseAddressAll(address[0], address[1]) && !AskAboutHole(address))
            return false;
        var tile = apdat_.map_.Get_mapchip(address[0], address[1]);
        // A facility goes at once. Anything else that lies above the lowest ground layer is only
        // remembered with its layer, and RemoveMany clears it at the second tap. Layer -1 means
        // that the tile holds nothing.
        if (tile.tenant_ is { } tenant)
            RemoveTenant(address, tile, tenant);
        else if (tile.Get_existDataLayer() is not (-1 or Mapchip.DATALAYER_GROUND1) and var layer)
        {
            TenantData.DestructRoadFirstSelect(address, layer);
            TenantData.ChangeTBMode(TenantData.TBMODE_D_ROAD2);
        }
        else
            TellReason(LT(TenantData.TBMODE_HELPMSG_NOTDESTRUCT));
        return true;
    }

    /// <summary>A hole goes as a whole, when the player says so.</summary>
    /// <returns>False: there is one, and this removal is over.</returns>
    bool AskAboutHole(int[] address)
    {
        var holes = Course.Get_courseList_fromAddress(address[0], address[1]);
        if (holes.IsEmpty())
            return true;
        // Where holes share tiles, the removal is refused before the player is asked.
        if (IsAnyOverlapping(holes))
        {
            apdat_.ExecEvent(AppData.EVENT_NOTDESTRUCT_COURSEOVERLAP, null, null);
            return false;
        }
        Push(LT("<0>を<br>削除します", holes.FirstElement().Get_courseNumberName()), LT(SubForm.BUTTONSTR_HAI_IIE), 1);
        // The map may still glide on below the question.
        (dialog_.dialogId_, dialog_.course_) = (DIALOGID_DESTRUCT_COURSE, holes.FirstElement());
        return false;
    }

    static bool IsAnyOverlapping(Vector<Course> holes)
    {
        foreach (var hole in holes)
        {
            if (hole.Check_gameFlag(Course.GAMEFLAG_OVERLAP))
                return true;
        }
        return false;
    }

    /// <summary>
    /// Row and popularity are taken from the tenant while it still stands; Destruct_tenant comes
    /// after that.
    /// </summary>
    void RemoveTenant(int[] address, Mapchip tile, Tenant tenant)
    {
        var row = tenant.Get_tenantData();
        if (row.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT))
            row.Add_haveNum(1);
        TenantData.Set_destructTownPopular(tenant);
        TenantData.Destruct_tenant(address, true);
        TellResult(LT(TenantData.TBMODE_HELPMSG_DESTRUCT));
        apdat_.PlaySe(SoundRemoved);
        Pay(TenantData.DESTRUCT_COST);
        apdat_.camera.Set_subTenant_(null);
        // A felled tree leaves its mark on the tile, not on the tenant, which is gone by now.
        if (row.IsSpProc(TenantData.SPPROCTYPE_EQUIP_TREE))
            tile.Add_destructNaturePoint();
    }

    /// <returns>False: there was nothing of that kind.</returns>
    bool RemoveMany(int[] address)
    {
        var first = TenantData.firstSelectAddress;
        // Has to be read before Destruct_road, which takes this piece off the tile.
        // WarnOfGrownHole needs it to name what was removed.
        var removed = apdat_.map_.Get_mapchip(first[0], first[1]).Get_mapchipDataId(TenantData.firstSelectLayer);
        var count = TenantData.Destruct_road(address, true);
        TenantData.ChangeTBMode(TenantData.TBMODE_D_TENANT);
        if (count == 0)
        {
            TellReason(LT(TenantData.TBMODE_HELPMSG_NOTDESTRUCT));
            return false;
        }
        TellResult(LT(TenantData.TBMODE_HELPMSG_DESTRUCT));
        // Each cleared tile is charged: 3 tiles cost three times DESTRUCT_COST.
        Pay(count * TenantData.DESTRUCT_COST);
        apdat_.PlaySe(SoundRemoved);
        TenantData.Update_tenantAroundBonus(true);
        WarnOfGrownHole(removed);
        return true;
    }

    /// <summary>Without the trees around it, a hole spreads over all the land.</summary>
    void WarnOfGrownHole(int removed)
    {
        // The event comes once in a game, and only if the removed piece is the base piece of some
        // facility, whose name goes into the text. Rows without pieces are passed over before
        // their base piece is asked for.
        if (apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_DESTRUCTROAD_COURSEBIG)
            || Array.Find(apdat_.tenantData_, row => row.mapchipDataId_.Length > 0 && row.Get_buildBaseMapchipData()?.id_ == removed) is not { } kind)
            return;
        // With 30 tiles before, a hole of 40 is still fine and one of 41 brings the warning.
        // closedHoles_ must still be the old list here; FinishBuild renews it only after
        // RemoveMany has returned.
        foreach (var hole in apdat_.courseList_)
        {
            // That one has got its pin back.
            if (closedHoles_.Contains(hole) || hole.mapchipList_.Size() <= hole.paramI_[Course.PARAMI_MAPCHIPNUM_OLD] + MuchLarger)
                continue;
            apdat_.ExecEvent(AppData.EVENT_INIT_DESTRUCTROAD_COURSEBIG, kind.Get_name(false), null);
            return;
        }
    }

    /// <summary>Chooses what to move: a facility, a tee or a pin, or an object on the golf land.</summary>
    /// <returns>False: nothing changes on the map yet.</returns>
    bool PickUp(int[] address)
    {
        var (x, y) = (address[0], address[1]);
        var tile = apdat_.map_.Get_mapchip(x, y);
        var (isTee, isPin) = (tile.Is_startMapchip(), tile.Is_pinMapchip());
        // Tee, pin and sign board belong to a hole, and none of them can be picked up where it
        // overlaps another.
        if ((isTee || isPin || tile.tenant_?.Get_tenantData().Is_data_singBoard() == true) && IsAnyOverlapping(Course.Get_courseList_fromAddress(x, y)))
        {
            apdat_.ExecEvent(AppData.EVENT_NOTMOVE_COURSEOVERLAP, null, null);
            return false;
        }
        // The order decides what is taken when a tile holds several things: the facility first,
        // then tee or pin, then an object on the top layer. If nothing fits, the tool stays in its
        // first stage.
        if (tile.tenant_ is { } tenant)
        {
            TenantData.tenantBuildRotate = tenant.Get_rotate();
            var kind = tenant.Get_tenantData();
            if (kind.type_ is TenantData.TYPE_MAPOBJ or TenantData.TYPE_TENANT)
                BeginMove(address, kind.id_, kind.Check(TenantData.FLAG_ROTATE));
        }
        else if (isTee || isPin)
        {
            // Tees and pins have no row of their own and travel under the sign board's. Only a tee
            // can be turned.
            BeginMove(address, TenantData.data_signBoard.id_, isTee);
            // A path below the pin has more frames than there are rotations. In older saves tees have one of those.
            TenantData.tenantBuildRotate = tile.Get_mapchipFrame(MapchipData.data_golf_startPos.layerId_) % GameUtil.DIRECT.Length;
        }
        else if (Map.Is_inGolfCourse(x, y) && tile.Get_mapchipData(Mapchip.DATALAYER_TOP)?.Get_tenantData() is { } row)
        {
            BeginMove(address, row.id_, row.Check(TenantData.FLAG_ROTATE));
            TenantData.tenantBuildRotate = tile.Get_mapchipFrame(Mapchip.DATALAYER_TOP);
            // No tenant stands for such an object, so MoveTenant lifts it with Destruct_road. For
            // that the layer has to be remembered along with the place.
            TenantData.DestructRoadFirstSelect(address, Mapchip.DATALAYER_TOP);
        }
        // Move compares with this to see whether the player has turned the thing at all.
        pickedRotate_ = TenantData.tenantBuildRotate;
        return false;
    }

    int pickedRotate_;

    void BeginMove(int[] address, int tenantDataId, bool canRotate)
    {
        TenantData.tenantBuildId = tenantDataId;
        TenantData.MoveTenantFirstSelect(address);
        TenantData.ChangeTBMode(TenantData.TBMODE_M_TENANT2);
        SetLeftSoftLabel(canRotate ? AppData.SOFT_ROTATE : AppData.SOFT_NONE);
    }

    /// <returns>False: it is back where it was, as after a double click. That costs nothing.</returns>
    bool Move(int[] address, int rotate)
    {
        // A facility of several tiles may be picked up by any of them, so its base address counts
        // and not the tile that was tapped. Taken at (5,6) with its base at (4,6), it is back home
        // when it is put on (4,6). Without a tenant the tapped tile is the place.
        if (rotate == pickedRotate_ && address.AsSpan().SequenceEqual(MovedTile.tenant_?.baseAddress_ ?? TenantData.firstSelectAddress))
        {
            GoBack();
            return false;
        }
        // All this is asked before the move, while the thing still lies where it was picked up.
        var (isTee, isPin, row) = (Is_tenantMove_startPos(), Is_tenantMove_pin(), TenantData.Get_buildTenantData());
        // The old tenant is gone after MoveTenant, so the id of its hole is saved first. With -1
        // there is no hole to look for.
        var signedHole = MovedTile.tenant_?.paramI_[Tenant.PARAMI_COURSEGUIDE_OBJID] ?? -1;
        if (isTee || isPin)
            MoveEndOfHole(address, rotate, isTee);
        else
            MoveTenant(address, rotate, row);
        TenantData.ChangeTBMode(TenantData.TBMODE_M_TENANT1);
        ShowSoftLabels(STATE_BUILD);
        apdat_.PlaySe(SoundBuilt);
        // Its own hole: where paths have cut it off, another one may hold the tile, and would give up its own sign board.
        if (!isTee && !isPin && row.Is_data_singBoard())
            Course.Get_course_fromObjId(signedHole)?.Set_course_signBoard_create(address[0], address[1]);
        Pay(TenantData.TENANTMOVE_COST);
        apdat_.map_.Proc_updateMapchip(true);
        return true;
    }

    static void MoveEndOfHole(int[] address, int rotate, bool isTee)
    {
        var (map, first, piece) = (apdat_.map_, TenantData.firstSelectAddress, MapchipData.data_golf_startPos);
        // Only the tee is a piece that is lifted and laid here, with its new rotation. A pin moves
        // through the hole alone, further down.
        if (isTee)
        {
            TenantData.DestructRoadFirstSelect(first, piece.layerId_);
            map.Get_mapchip(first[0], first[1]).Destruct_road(false);
            map.Get_mapchip(address[0], address[1]).Set_mapchipDataId(piece.id_, piece.layerId_, rotate);
        }
        var holes = Course.Get_courseList_fromAddress(address[0], address[1]);
        if (holes.IsEmpty())
            return;
        var hole = holes.FirstElement();
        var target = (address[0], address[1]);
        // One end goes to the new address, the other stays where the hole has it.
        var (tee, pin) = isTee ? (target, hole.PinAddress) : (hole.StartAddress, target);
        // Compared before the hole takes the new ends. A tee that was only turned on its tile
        // changes neither, and then the guests may play on.
        var hasChanged = (tee, pin) != (hole.StartAddress, hole.PinAddress);
        hole.Set_courseMain_test(tee.Item1, tee.Item2, pin.Item1, pin.Item2, false);
        map.Proc_updateMapchip(true);
        if (hasChanged)
            hole.GoHome_guest();
    }

    static void MoveTenant(int[] address, int rotate, TenantData row)
    {
        var first = TenantData.firstSelectAddress;
        // Objects without a tenant carry no state along: they are cleared away and built anew.
        if (apdat_.map_.Get_mapchip(first[0], first[1]).tenant_ is not { } old)
        {
            TenantData.Destruct_road(first, false);
            TenantData.Build(address, row.id_, rotate, true, true);
            return;
        }
        old.Set_rotate(rotate);
        // The old tenant is handed over before it is destroyed, and the new one receives what was
        // kept. Another order would lose what the facility has gathered.
        TenantData.ProcMoveTenant1(old);
        TenantData.Destruct_tenant(first, false);
        var moved = TenantData.Build(address, row.id_, rotate, true, true);
        TenantData.ProcMoveTenant2(moved);
        // Its neighbours know it by its number, which it has back only now.
        TenantData.Update_tenantAroundBonus(false);
        if (row.Check(TenantData.FLAG_BUILDANIME))
            moved.ChangeState(Tenant.STATE_BUILD);
    }

    bool SetTee(int[] address, int rotate)
    {
        TenantData.MoveTenantFirstSelect(address);
        // From now on the next tap sets the pin. GoBack in that stage withdraws the start that is
        // registered here.
        TenantData.ChangeTBMode(TenantData.TBMODE_B_PIN2);
        apdat_.ExecOnce(AppData.EVENT_INIT_COURSECREATE_PIN);
        udat_.Set_createCourse_start(address[0], address[1], rotate);
        apdat_.PlaySe(SoundBuilt);
        SetLeftSoftLabel(AppData.SOFT_NONE);
        udat_.On_gameFlag(UserData.GAMEFLAG_CACHE_BUILDPIN);
        isPinExpected_ = true;
        return true;
    }

    bool SetPin(int[] address)
    {
        var isOk = udat_.Set_createCourse_pin(address[0], address[1]);
        apdat_.PlaySe(SoundBuilt);
        // A pin that is accepted ends building and leads back to the course screen if the player
        // came from there. Otherwise he starts over with the tee, which can be turned again.
        if (isOk)
        {
            ChangeState(STATE_MAIN);
            ReturnToCourseCreation();
        }
        else
        {
            TenantData.ChangeTBMode(TenantData.TBMODE_B_PIN1);
            SetLeftSoftLabel(AppData.SOFT_ROTATE);
        }
        return true;
    }

    /// <summary>As they were before the last change.</summary>
    Course[] closedHoles_ = [];

    /// <summary>
    /// BeginBuild takes the first list and FinishBuild each later one, so a hole that was already
    /// cut off is not reported again.
    /// </summary>
    static Course[] FindClosedHoles() => [.. apdat_.courseList_.Where(static hole => hole.IsPinCutOff)];

    /// <summary>What every change on the map brings: gains for the panels, new ways, new names.</summary>
    void FinishBuild(int[] address, TenantData row)
    {
        // Answers about where one may build were worked out for the map before this change.
        Mapchip.Clear_cacheBuildOk();
        foreach (var hole in apdat_.courseList_)
            hole.Regist_buildEffAll();
        udat_.Regist_buildEffAll();
        var isRemoval = IsRemoval(TenantData.tenantBuildMode);
        if (row?.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER) == true || TenantData.tenantBuildMode == TenantData.TBMODE_D_ROAD2)
        {
            foreach (var hole in Course.Get_courseList_fromAddress(address[0], address[1]))
                hole.Init_obAddressList();
        }
        RouteSearch.GetInstance().Set_tenantRoute();
        var closed = FindClosedHoles();
        // Only holes that are new in the list count: from A to A and B the event comes, from A and
        // B to A it does not. Several at once share one event.
        if (closed.Except(closedHoles_).Any())
            apdat_.ExecEvent(AppData.EVENT_COURSE_ROUTENG_STARTTOPIN, null, null);
        closedHoles_ = closed;
        var hasNewName = NameHoles(address, isRemoval);
        NameClubHouse(address, isRemoval || hasNewName);
    }

    /// <returns>True: the player has made a hole known for something else.</returns>
    static bool NameHoles(int[] address, bool isRemoval)
    {
        // The loop goes on after the first new name, because every hole on the tile needs its
        // attributes worked out. Only the first one sparkles and sounds, and none does after a
        // removal or while the hole is still being made.
        var isNew = false;
        foreach (var hole in Course.Get_courseList_fromAddress(address[0], address[1]))
        {
            var old = hole.Get_courseName();
            hole.Proc_setAttributeInfo();
            if (isNew || isRemoval || hole.Is_creatingCourse() || hole.Get_courseName() == old)
                continue;
            isNew = true;
            hole.paramI_[Course.PARAMI_BUILD_EFFCNT] = SubForm.EFF_CHANGE_TIME;
            apdat_.PlaySe(SoundNewName);
        }
        return isNew;
    }

    void NameClubHouse(int[] address, bool isQuiet)
    {
        const int Sparkle = 12;
        // The old name has to be fetched before Create_clubHouse_attributeName makes the new one.
        var old = udat_.Get_clubHouse_attributeName();
        // The new name is made before isQuiet is looked at, so that it is up to date even when
        // nothing is shown. A club house that had no name yet gets its first one silently.
        if (!IsInClubHouse(address) || udat_.Create_clubHouse_attributeName() == old || isQuiet || old == null)
            return;
        udat_.paramI_[UserData.PARAMI_BUILD_EFFCNT] = Sparkle;
        apdat_.PlaySe(SoundNewName);
    }
}
