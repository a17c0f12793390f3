/*
 * Writes the player's state to a stream and reads it back. Serialize and Deserialize are mirrors:
 * each field has to be read at the same place and in the same width as it was written, so a change
 * to one needs the same change in the other. Loading takes two steps, because holes and guests are
 * saved only as numbers: Deserialize keeps these numbers in the deserializeFinal_ fields, and
 * Deserialize_final turns them into objects once the holes, guests and map are there. In between,
 * CheckLoaded limits loaded values that serve as indexes.
 */
namespace game;

// The record of the player's state. Order and widths are the save format.
partial class UserData
{
    // Numbers of holes and guests (kind, number) until all objects are loaded.
    int[] deserializeFinal_courseList_ = [], deserializeFinal_courseList_endMonth = [];
    /// <summary>
    /// Filled by ReadCompe and used up by Deserialize_final; empty by default, so without a record
    /// there is nobody to find.
    /// </summary>
    int[][] deserializeFinal_charaList_ = [];

    public void Serialize(OutputStream os)
    {
        // No count is written by this method for the points and the books: their lengths belong to
        // the format. Books shaped as MakeRecords builds them give 2 years x 12 months x 6 kinds x
        // 2 cells = 288 numbers, so a new kind of record changes the format.
        SaveStream.PutInts(os, researchPoint_);
        SaveStream.PutInts(os, [storePopuarPoint_, storePopuarPointStock_, storePopuarMaxRecord_, storePopuarMaxRecord_old_, townRank_, townExtendIndex_]);
        foreach (var year in records_)
        {
            foreach (var month in year)
            {
                foreach (var record in month)
                    SaveStream.PutInts(os, record);
            }
        }
        // The list varies in length, so its count goes first, then three shorts for each change:
        // ticks left, amount, effect.
        StreamUtil.WriteShort(os, (short)addTPPList_.Size());
        foreach (var change in addTPPList_)
            SaveStream.PutShorts(os, change);
        foreach (var year in tpClear_)
        {
            foreach (var pair in year)
                SaveStream.PutShorts(os, pair);
        }
        SaveStream.WriteInts16(os, paramI_);
        SaveStream.WriteTexts16(os, paramS_);
        // Only the row numbers are saved. Loading uses each number as an index into
        // attributeData_, so a row's id_ has to equal its place in the table.
        StreamUtil.WriteShort(os, (short)townAttributeList_.Size());
        foreach (var attribute in townAttributeList_)
            StreamUtil.WriteShort(os, (short)attribute.id_);
        SaveStream.WriteIntLists16(os, townAttributeTrendList_);
        SaveStream.WriteIntLists16(os, timeEventList_);
        SaveStream.WriteIntLists16(os, bonusReportList_);
        StreamUtil.WriteString(os, testLog_);
        SaveStream.WriteInts16(os, testLogParam_);
        SaveStream.WriteIntLists16(os, testLog_attribute_);
        SaveStream.WriteIntLists16(os, effBtmBarList_);
        SaveStream.WriteIntLists16(os, slideMsgList_);
        WriteCompe(os);
        SaveStream.WriteIntLists16(os, endMonthIncomeRecordList_);
        SaveStream.WriteIntLists16(os, endMonthCustomerNumRecordList_);
        SaveStream.WriteInts16(os, customerNumRecord_);
        WriteHoles(os, endMonthCourseList_);
        SaveStream.WriteIntLists16(os, clubHouseAttributeList_);
        SaveStream.WriteIntLists16(os, timeBarList_);
        SaveStream.WriteIntLists16(os, userStoreSaleInfoList_);
        SaveStream.WriteFloats16(os, courseParam_old_);
        SaveStream.WriteIntLists16(os, buildEffList_);
        SaveStream.WriteIntLists16(os, weatherLogList_);
    }

    /// <summary>
    /// ReadCompe reads these six lists in the same order.
    /// </summary>
    void WriteCompe(OutputStream os)
    {
        StreamUtil.WriteShort(os, (short)compeCharaDataList_.Size());
        foreach (var row in compeCharaDataList_)
            StreamUtil.WriteInt(os, row.id_);
        WriteHoles(os, compeCourseList_);
        SaveStream.WriteGuests16(os, compeCharaList_);
        SaveStream.WriteInts16(os, compeAdvertiseList_);
        SaveStream.WriteInts16(os, compeTargetList_);
        SaveStream.WriteIntLists16(os, compeHoleOutInfoList_);
    }

    /// <summary>
    /// Writes a count as short and then one int for each hole, which ReadInts16 takes back as a
    /// plain list of numbers. An empty place becomes -1, so that the count written before still
    /// fits.
    /// </summary>
    static void WriteHoles(OutputStream os, Vector<Course> holes)
    {
        StreamUtil.WriteShort(os, (short)holes.Size());
        foreach (var hole in holes)
            StreamUtil.WriteInt(os, hole?.Get_objId() ?? -1);
    }

    public void Deserialize(InputStream stream)
    {
        // Filled in place, as are records_ and tpClear_ below: these arrays must already exist
        // with their final lengths when loading starts.
        SaveStream.FillInts(stream, researchPoint_);
        storePopuarPoint_ = StreamUtil.ReadInt(stream);
        storePopuarPointStock_ = StreamUtil.ReadInt(stream);
        storePopuarMaxRecord_ = StreamUtil.ReadInt(stream);
        storePopuarMaxRecord_old_ = StreamUtil.ReadInt(stream);
        townRank_ = StreamUtil.ReadInt(stream);
        townExtendIndex_ = StreamUtil.ReadInt(stream);
        foreach (var year in records_)
        {
            foreach (var month in year)
            {
                foreach (var record in month)
                    SaveStream.FillInts(stream, record);
            }
        }
        addTPPList_ = new();
        // One change takes 6 bytes, three shorts of 2. The elements are read from left to right,
        // which gives the order TPP_CNT, TPP_ADD, TPP_EFF.
        for (var rest = SaveStream.ReadCount16(stream, 6); rest > 0; rest--)
            addTPPList_.Add([StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream)]);
        foreach (var year in tpClear_)
        {
            foreach (var pair in year)
                (pair[0], pair[1]) = (StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream));
        }
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        paramS_ = new string[PARAMS_MAX];
        SaveStream.FillTexts16(stream, paramS_);
        townAttributeList_.RemoveAllElements();
        for (var rest = SaveStream.ReadCount16(stream, sizeof(short)); rest > 0; rest--)
            townAttributeList_.Add(GetRow(apdat_.attributeData_, StreamUtil.ReadShort(stream)));
        townAttributeTrendList_ = SaveStream.ReadIntLists16(stream);
        timeEventList_ = SaveStream.ReadIntLists16(stream);
        bonusReportList_ = SaveStream.ReadIntLists16(stream, BONUSREPORT_MAX);
        testLog_ = StreamUtil.ReadString(stream);
        testLogParam_ = SaveStream.ReadInts16(stream, TESTLOG_MAX);
        testLog_attribute_ = SaveStream.ReadIntLists16(stream);
        effBtmBarList_ = SaveStream.ReadIntLists16(stream);
        slideMsgList_ = SaveStream.ReadIntLists16(stream);
        ReadCompe(stream);
        endMonthIncomeRecordList_ = SaveStream.ReadIntLists16(stream);
        endMonthCustomerNumRecordList_ = SaveStream.ReadIntLists16(stream);
        customerNumRecord_ = SaveStream.ReadInts16(stream, Months);
        // Only numbers so far; endMonthCourseList_ itself is filled in Deserialize_final.
        deserializeFinal_courseList_endMonth = SaveStream.ReadInts16(stream);
        clubHouseAttributeList_ = SaveStream.ReadIntLists16(stream, AttributeData.ELEMENTINDEX_MAX);
        timeBarList_ = SaveStream.ReadIntLists16(stream, TIMEBAR_IDX_MAX);
        userStoreSaleInfoList_ = SaveStream.ReadIntLists16(stream);
        courseParam_old_ = SaveStream.ReadFloats16(stream, courseParam_old_.Length);
        buildEffList_ = SaveStream.ReadIntLists16(stream);
        weatherLogList_ = SaveStream.ReadIntLists16(stream);
        // Has to follow all reading, since it looks at the rank, paramI_ and the club house list
        // as they were loaded.
        CheckLoaded();
    }

    /// <summary>
    /// Keeps loaded numbers within the tables they point into, so that a damaged record does not
    /// lead to an index out of range later. The report's state, for example, picks a row of
    /// ENMONTH_ANIME in Draw_endMonth, and the weather picks a name in WEATHER_NAME. Whoever adds a
    /// saved index should limit it here.
    /// </summary>
    void CheckLoaded()
    {
        SaveStream.Limit(ref townRank_, 0, Course.COURSECREATE_ABLE_DATA.Length - 1);
        SaveStream.Limit(ref paramI_[PARAMI_ENDMONTH_STATE], ENDMONTHSTATE_NONE, ENMONTH_ANIME.Length - 1);
        SaveStream.Limit(ref paramI_[PARAMI_WEATHER_ID], 0, WEATHERID_MAX - 1);
        // Goes through the parameter numbers from the first forecast to the second, both included.
        for (var next = PARAMI_WEATHER_NEXTID; next <= PARAMI_WEATHER_NEXTID_AFTER; next++)
            SaveStream.Limit(ref paramI_[next], 0, WEATHERID_MAX - 1);
        SaveStream.LimitRow(ref paramI_[PARAMI_ATTRIBUTEDATAID], apdat_.attributeData_);
        SaveStream.LimitRow(ref paramI_[PARAMI_ATTRIBUTE_DATAID_MONTH], apdat_.attributeData_);
        AttributeData.CheckElements(clubHouseAttributeList_);
    }

    void ReadCompe(InputStream stream)
    {
        compeCharaDataList_.RemoveAllElements();
        for (var rest = SaveStream.ReadCount16(stream, sizeof(int)); rest > 0; rest--)
            compeCharaDataList_.Add(GetRow(apdat_.characterData_, StreamUtil.ReadInt(stream)));
        // Holes and guests wait as numbers for Deserialize_final, while the rows above come from
        // fixed tables and can be looked up at once.
        deserializeFinal_courseList_ = SaveStream.ReadInts16(stream);
        deserializeFinal_charaList_ = SaveStream.ReadGuests16(stream);
        SaveStream.ReadInts16(stream, compeAdvertiseList_);
        SaveStream.ReadInts16(stream, compeTargetList_);
        compeHoleOutInfoList_ = SaveStream.ReadIntLists16(stream, COMPE_HOLEOUTINFO_MAX);
    }

    /// <summary>
    /// One comparison covers both ends: as uint, -1 becomes 4294967295 and so fails like a number
    /// that is too large. A wrong row ends the loading with an exception instead of being left out,
    /// unlike a hole that is gone.
    /// </summary>
    static T GetRow<T>(T[] table, int id) where T : BaseData =>
        (uint)id < (uint)table.Length ? table[id] : throw new IllegalFileException($"A save names row {id} of a table with {table.Length}.");

    /// <summary>Finds the holes and guests that the record only numbers. What is gone is left out.</summary>
    public void Deserialize_final()
    {
        // Call this only after Deserialize and after the holes, guests and map are loaded, since
        // the numbers are looked up among them.
        FindHoles(compeCourseList_, deserializeFinal_courseList_);
        SaveStream.FindGuests(compeCharaList_, deserializeFinal_charaList_);
        FindHoles(endMonthCourseList_, deserializeFinal_courseList_endMonth);
        RemoveLeavingGuests();
    }

    /// <summary>Whoever was about to leave is gone when the game is loaded, and so is the whole party: nobody follows a guest who is not there.</summary>
    static void RemoveLeavingGuests()
    {
        var guests = apdat_.guestList_;
        // The first pass only marks and the second removes. A member of the party may stand before
        // or after the leaving guest in the list, and the list must not change while foreach runs
        // over it.
        foreach (var guest in guests)
        {
            if (!IsLeaving(guest))
                continue;
            // Marked on its own, because the guest may have no party or may be missing from its
            // list.
            guest.On_gameFlag(Character2.GAMEFLAG_OBJ_DELETE);
            foreach (var member in guest.Get_group()?.memberList_ ?? new())
                member.On_gameFlag(Character2.GAMEFLAG_OBJ_DELETE);
        }
        // From the end, so that removing a guest shifts only places already visited.
        for (var i = guests.Size() - 1; i >= 0; i--)
        {
            var guest = guests.ElementAt(i);
            // The comparison with true below catches both cases: a guest without a party, where
            // the result is null, and a guest whose party does not list him, where it is false.
            if (guest.Check_gameFlag(Character2.GAMEFLAG_OBJ_DELETE))
                RemoveGuest(i);
            else if (guest.Get_group()?.memberList_.Contains(guest) != true)
                JoinNewParty(guest);
        }
    }

    /// <summary>A guest whose party the save has lost decides anew where to go.</summary>
    static void JoinNewParty(Character2 guest)
    {
        guest.script_.RemoveAllElements();
        Group.Generate_group(guest);
    }

    /// <summary>
    /// Two things are needed: the flags for going home, and a place on one of the map's appearance
    /// points. With such a point at 5, 7, a guest with the flags is leaving at 5, 7 but not yet at
    /// 5, 8, and stays in the game.
    /// </summary>
    static bool IsLeaving(Character2 guest)
    {
        if (!BitUtil.Check(guest.flag_, Character2.FLG_GOHOME | Character2.FLG_GOHOME_NOTRETURN))
            return false;
        foreach (var point in apdat_.map_.appearPoint_)
        {
            if (point[0] == guest.address_[0] && point[1] == guest.address_[1])
                return true;
        }
        return false;
    }

    /// <summary>
    /// Refills the given list instead of making a new one. Numbers without a hole are dropped and
    /// the rest move up: from 4, 9, 6 with 9 gone, the holes 4 and 6 remain, in that order.
    /// </summary>
    static void FindHoles(Vector<Course> holes, int[] objIds)
    {
        holes.RemoveAllElements();
        foreach (var objId in objIds)
        {
            if (Course.Get_course_fromObjId(objId) is { } hole)
                holes.Add(hole);
        }
    }
}
