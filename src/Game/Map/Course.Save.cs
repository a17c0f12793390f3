/*
 * Saves a hole and restores it in two passes. Serialize writes the fields without names or tags,
 * so Deserialize must read them in exactly the same order and widths. Tiles and guests are looked
 * up at once, so the map and the guest table must exist before; parties are kept as numbers until
 * Deserialize_final, which has to run once the groups are loaded.
 */
namespace game;

partial class Course
{
    /// <summary>Parties on the hole by their numbers, until all objects are loaded.</summary>
    int[] deserializeFinal_groupList_ = [];

    public void Serialize(OutputStream os)
    {
        SaveStream.WriteInts16(os, paramI_);
        SaveStream.WriteTexts16(os, paramS_);
        WriteTiles(os, mapchipList_);
        WriteTiles(os, plainMapchipList_);
        // A short count followed by ints is the layout that ReadInts16 expects in Deserialize. An
        // empty entry is written as -1 so that the count still matches.
        StreamUtil.WriteShort(os, (short)groupList_.Size());
        foreach (var group in groupList_)
            StreamUtil.WriteInt(os, group?.Get_objId() ?? -1);
        SaveStream.WriteIntLists16(os, courseCombiInfoList_);
        SaveStream.WriteFloats16(os, courseParam_);
        SaveStream.WriteFloats16(os, courseParam_old_);
        SaveStream.WriteIntLists16(os, buildEffList_);
        SaveStream.WriteIntLists16(os, attributeList_);
        StreamUtil.WriteShort(os, (short)tenantDataLv_.Length);
        foreach (var level in tenantDataLv_)
            StreamUtil.WriteShort(os, level);
        SaveStream.WriteIntLists16(os, obAddressList_);
        StreamUtil.WriteShort(os, (short)guestRequestLessonList_.Size());
        foreach (var guest in guestRequestLessonList_)
            StreamUtil.WriteShort(os, (short)guest.id_);
    }

    /// <summary>
    /// Most fields are replaced, but both tile lists, the guest list and the levels are filled in
    /// place. The lists are only appended to, so they must be empty before the call.
    /// </summary>
    public void Deserialize(InputStream stream)
    {
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        SaveStream.FillTexts16(stream, paramS_);
        ReadTiles(stream, mapchipList_);
        ReadTiles(stream, plainMapchipList_);
        deserializeFinal_groupList_ = SaveStream.ReadInts16(stream);
        courseCombiInfoList_ = SaveStream.ReadIntLists16(stream);
        courseParam_ = SaveStream.ReadFloats16(stream, COURSEPARAM_MAX);
        courseParam_old_ = SaveStream.ReadFloats16(stream, COURSEPARAM_MAX);
        buildEffList_ = SaveStream.ReadIntLists16(stream);
        attributeList_ = SaveStream.ReadIntLists16(stream);
        ReadLevels(stream);
        obAddressList_ = SaveStream.ReadIntLists16(stream);
        for (var rest = SaveStream.ReadCount16(stream, sizeof(short)); rest > 0; rest--)
            guestRequestLessonList_.Add(GetSavedGuest(StreamUtil.ReadShort(stream)));
        CheckLoaded();
    }

    /// <summary>
    /// Runs last, as it needs the loaded parameters and attributes.
    /// </summary>
    void CheckLoaded()
    {
        // Only a plan may still have none.
        var least = Is_creatingCourse() ? -1 : 0;
        // The Y of each address is taken from the entry right after its X, so these constants must
        // stay neighbours in that order.
        foreach (var x in (int[])[PARAMI_START_ADDRESS_X, PARAMI_PIN_ADDRESS_X])
        {
            SaveStream.Limit(ref paramI_[x], least, Map.MAPCHIP_WNUM - 1);
            SaveStream.Limit(ref paramI_[x + 1], least, Map.MAPCHIP_HNUM - 1);
        }
        SaveStream.LimitRow(ref paramI_[PARAMI_ATTRIBUTE_DATAID], apdat_.attributeData_);
        SaveStream.LimitRow(ref paramI_[PARAMI_ATTRIBUTE_DATAID_MONTH], apdat_.attributeData_);
        AttributeData.CheckElements(attributeList_);
    }

    /// <summary>Kinds that the game did not know yet begin at the lowest level; what it knows no more is dropped.</summary>
    void ReadLevels(InputStream stream)
    {
        var saved = SaveStream.ReadCount16(stream, sizeof(short));
        for (var i = 0; i < saved; i++)
        {
            // The level is read even when it has no place, or the fields after it would be read
            // from the wrong position. With 12 saved and 10 known, the last two are dropped; with
            // 8 saved, the last two known ones keep what the array already holds.
            var level = StreamUtil.ReadShort(stream);
            if (i < tenantDataLv_.Length)
                tenantDataLv_[i] = level;
        }
    }

    static CharacterData GetSavedGuest(int id) => id >= 0 && id < apdat_.characterData_.Length
        ? apdat_.characterData_[id]
        : throw new IllegalFileException($"A saved hole knows guest {id} of {apdat_.characterData_.Length}.");

    static void WriteTiles(OutputStream os, Vector<Mapchip> tiles)
    {
        StreamUtil.WriteShort(os, (short)tiles.Size());
        foreach (var tile in tiles)
        {
            StreamUtil.WriteShort(os, (short)tile.address_[0]);
            StreamUtil.WriteShort(os, (short)tile.address_[1]);
        }
    }

    static void ReadTiles(InputStream stream, Vector<Mapchip> tiles)
    {
        for (var rest = SaveStream.ReadCount16(stream, 2 * sizeof(short)); rest > 0; rest--)
        {
            // The tuple is evaluated from left to right, so X is read before Y, as WriteTiles
            // wrote them.
            var (x, y) = (StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream));
            tiles.Add(apdat_.map_.Get_mapchip(x, y) ?? throw new IllegalFileException($"A saved hole lies at {x}, {y}, outside the map."));
        }
    }

    /// <summary>
    /// Parties keep their saved order, and numbers that lead to no group are left out. The list is
    /// emptied first, so a second call does not double it. Unlike Join_course, this does not set
    /// the party's own hole.
    /// </summary>
    public void Deserialize_final()
    {
        groupList_.RemoveAllElements();
        foreach (var objId in deserializeFinal_groupList_)
        {
            if (Group.Get_group_fromObjId(objId) is { } group)
                groupList_.Add(group);
        }
    }
}
