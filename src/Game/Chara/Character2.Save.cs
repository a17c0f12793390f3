/*
 * Writes a character to the save stream and reads it back in two stages. Serialize and Deserialize
 * have to treat the same fields in the same order and width, since nothing in the stream names
 * them. Deserialize keeps only the numbers of the group, ball and facilities, then has CheckLoaded
 * limit values that are later used as indexes. Deserialize_final turns the numbers into
 * references, so it has to run after the other objects are loaded.
 */
namespace game;

partial class Character2
{
    // Numbers of other objects until all of them are loaded; -1 = none.
    int deserializeFinal_groupId_ = -1, deserializeFinal_ballId_ = -1;
    /// <summary>
    /// Holds the numbers between the two stages; while it is empty, Deserialize_final leaves
    /// goTenantList_ empty too.
    /// </summary>
    int[] deserializeFinal_goTenantIdList_ = [];

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteInt(os, Get_objId());
        SaveStream.WriteIntLists16(os, script_);
        pos_.Serialize(os);
        goalPos_.Serialize(os);
        goalPos2_.Serialize(os);
        v_.Serialize(os);
        // What is written as a short has to lie between -32768 and 32767: 40000 would come back as
        // -25536.
        SaveStream.PutShorts(os, address_);
        SaveStream.PutShorts(os, screen_pos_);
        SaveStream.PutShorts(os, screenShadow_pos_);
        SaveStream.PutShorts(os, old_screenShadow_pos_);
        // A missing object is written as -1, which Deserialize_final takes for none and not for a
        // loss.
        StreamUtil.WriteInt(os, group_?.Get_objId() ?? -1);
        StreamUtil.WriteInt(os, ball_?.Get_objId() ?? -1);
        StreamUtil.WriteInt(os, flag_);
        StreamUtil.WriteInt(os, stateValue_);
        StreamUtil.WriteShort(os, (short)beforeMoveState_);
        StreamUtil.WriteShort(os, (short)routeData_.Size());
        // The steps carry no length of their own. Each must hold exactly two numbers, because
        // Deserialize reads two shorts per step.
        foreach (var step in routeData_)
            SaveStream.PutShorts(os, step);
        StreamUtil.WriteShort(os, (short)routeIndex_);
        SaveStream.PutShorts(os, usePlaceNum_);
        StreamUtil.WriteInt(os, lastUseTenantUID_);
        StreamUtil.WriteShort(os, (short)cntUseTenant_);
        SaveStream.PutShorts(os, useTenant_);
        StreamUtil.WriteShort(os, (short)nonGravityCnt_);
        StreamUtil.WriteInt(os, moveStopCnt_);
        SaveStream.WriteInts16(os, paramI_);
        SaveStream.WriteFloats16(os, paramF_);
        // A short count followed by ints: the layout that ReadInts16 takes in again as one list of
        // numbers.
        StreamUtil.WriteShort(os, (short)goTenantList_.Size());
        foreach (var tenant in goTenantList_)
            StreamUtil.WriteInt(os, tenant?.Get_objId() ?? -1);
        SaveStream.PutInts(os, charaImgInfo_);
        SaveStream.WriteIntLists16(os, obAddressList_);
        SaveStream.PutInts(os, recordEffAry_);
    }

    public void Deserialize(InputStream stream)
    {
        StreamUtil.ReadInt(stream); // its number, which comes again with the slots
        script_ = SaveStream.ReadIntLists16(stream);
        (pos_, goalPos_, goalPos2_, v_) = (ReadPlace(stream), ReadPlace(stream), ReadPlace(stream), ReadPlace(stream));
        SaveStream.FillShorts(stream, address_);
        SaveStream.FillShorts(stream, screen_pos_);
        SaveStream.FillShorts(stream, screenShadow_pos_);
        SaveStream.FillShorts(stream, old_screenShadow_pos_);
        deserializeFinal_groupId_ = StreamUtil.ReadInt(stream);
        deserializeFinal_ballId_ = StreamUtil.ReadInt(stream);
        flag_ = StreamUtil.ReadInt(stream);
        stateValue_ = StreamUtil.ReadInt(stream);
        beforeMoveState_ = StreamUtil.ReadShort(stream);
        routeData_ = new Vector<int[]>();
        for (var rest = SaveStream.ReadCount16(stream, 4); rest > 0; rest--)
            routeData_.Add([StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream)]);
        routeIndex_ = StreamUtil.ReadShort(stream);
        SaveStream.FillShorts(stream, usePlaceNum_);
        lastUseTenantUID_ = StreamUtil.ReadInt(stream);
        cntUseTenant_ = StreamUtil.ReadShort(stream);
        SaveStream.FillShorts(stream, useTenant_);
        nonGravityCnt_ = StreamUtil.ReadShort(stream);
        moveStopCnt_ = StreamUtil.ReadInt(stream);
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        paramF_ = SaveStream.ReadFloats16(stream, PARAMF_MAX);
        deserializeFinal_goTenantIdList_ = SaveStream.ReadInts16(stream);
        SaveStream.FillInts(stream, charaImgInfo_);
        obAddressList_ = SaveStream.ReadIntLists16(stream);
        SaveStream.FillInts(stream, recordEffAry_);
        // Comes last, because it checks the script, the route index and the parameters against
        // data that has to be read already.
        CheckLoaded();
    }

    /// <summary>
    /// One unsound command empties the whole script. For a guest, apdat_.characterData_ has to be
    /// filled before this, as its length is the limit for the guest's data index.
    /// </summary>
    void CheckLoaded()
    {
        // Whoever doesn't know what to do decides anew.
        if (script_.Any(command => !IsSound(command)))
            script_.RemoveAllElements();
        // With 5 tiles the index may be 0 to 4; with none it is 0, since Math.Max keeps the upper
        // limit from becoming -1.
        SaveStream.Limit(ref routeIndex_, 0, Math.Max(0, routeData_.Size() - 1));
        foreach (ref var times in usePlaceNum_.AsSpan())
            SaveStream.Limit(ref times, 0, short.MaxValue);
        SaveStream.Limit(ref paramI_[PARAMI_DIRECT], 0, GameUtil.DIRECT.Length - 1);
        // One below the greatest int, so that adding 1 to it still cannot overflow.
        SaveStream.Limit(ref paramI_[PARAMI_BADPOINT_CNT], 0, int.MaxValue - 1);
        SaveStream.Limit(ref paramI_[PARAMI_RECORDEFF_VALUEMAX], 0, int.MaxValue);
        if (Is_objTypeGuest())
            SaveStream.Limit(ref paramI_[PARAMI_DATAID], 0, apdat_.characterData_.Length - 1);
    }

    /// <summary>
    /// Checks the two commands whose arguments are used as indexes into the poses and their
    /// pictures. The cast to uint covers both ends with one comparison: -1 becomes 4294967295 and
    /// fails like a number that is too high.
    /// </summary>
    static bool IsSound(int[] command)
    {
        var poses = apdat_.charaSebSetData_;
        return command switch
        {
            [] => false,
            [SCR_CHANGE_SEB, var pose] => (uint)pose < (uint)poses.Length,
            [SCR_WAIT_SEBSTOP, _, var pose, var picture] => (uint)pose < (uint)poses.Length && (uint)picture < (uint)poses[pose].animeFrame_.Length,
            _ => true,
        };
    }

    public void Deserialize_final()
    {
        group_ = deserializeFinal_groupId_ == -1 ? null : Group.Get_group_fromObjId(deserializeFinal_groupId_);
        // Only a number that was saved but finds no group is logged; -1 stays silent.
        if (group_ == null && deserializeFinal_groupId_ != -1)
            Log.Print($"■Character2 Deserialize_final() ★★★ group_ == null, deserializeFinal_groupId_ = {deserializeFinal_groupId_}");
        ball_ = deserializeFinal_ballId_ == -1 ? null : Ball.Get_ball_fromObjId(deserializeFinal_ballId_);
        if (ball_ == null && deserializeFinal_ballId_ != -1)
        {
            // Lost. The next shot puts the new one in its place.
            Set_ball(Ball.Generate_ball());
            // Keeps the replacement out of sight until a stroke such as Shot_golfBall_clubHouse
            // takes the flag off.
            ball_.On_gameFlag(Ball.GAMEFLAG_NOTDRAW);
        }
        goTenantList_.RemoveAllElements();
        // Keeps the saved order but drops numbers without a facility, so the list may be shorter
        // than it was when saved.
        foreach (var id in deserializeFinal_goTenantIdList_)
        {
            if (Tenant.Get_tenant_fromObjId(id) is { } tenant)
                goTenantList_.Add(tenant);
        }
    }

    /// <summary>
    /// Each call moves the stream on by one vector. Deserialize calls it four times from left to
    /// right, which has to match the order pos_, goalPos_, goalPos2_, v_ in Serialize.
    /// </summary>
    static Vector3D ReadPlace(InputStream stream)
    {
        var place = new Vector3D();
        place.Deserialize(stream);
        return place;
    }
}
