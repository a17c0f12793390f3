/*
 * Writes and reads the contents of one save section at a time, chosen by its number. WriteSection
 * and ReadSection mirror each other: objects handle their own bytes, lists carry an int count and
 * are rebuilt, and fixed tables carry a 16-bit count and are filled in place. Deserialize_final
 * belongs after the sections are read, because it turns stored numbers into links between objects
 * that may lie in different sections.
 */
namespace main;

// What each section of a game save holds. Order, counts and framing are the save format.
partial class AppData
{
    /// <summary>
    /// A change to a case needs the same change in ReadSection, or the reader takes the bytes for
    /// something else. Without a map its section gets no bytes at all.
    /// </summary>
    void WriteSection(int section, OutputStream os)
    {
        switch (section)
        {
            case SAVEB_MAP: map_?.Serialize(os); break;
            case SAVEB_ADVERTISE: WriteList(os, advertiseList_); break;
            case SAVEB_BALL: WriteList(os, ballList_); break;
            case SAVEB_CAMERA: camera.Serialize(os); break;
            case SAVEB_CHARA_GUEST: WriteList(os, guestList_); break;
            case SAVEB_CHARA_VEHICLE: WriteList(os, vehicleList_); break;
            case SAVEB_COURSE: WriteList(os, courseList_); break;
            case SAVEB_DELAY_EVENTS: WriteList(os, delayEvents_); break;
            case SAVEB_GROUP: WriteList(os, groupList_); break;
            case SAVEB_TENANT: WriteList(os, udat_.tenantList_); break;
            case SAVEB_USERDATA: udat_.Serialize(os); break;
            default: WriteRows(os, GetSavedTable(section)); break;
        }
    }

    /// <summary>
    /// Loads into objects that exist already: the map is not created here, so with map_ null its
    /// section is left unread.
    /// </summary>
    void ReadSection(int section, InputStream stream)
    {
        switch (section)
        {
            case SAVEB_MAP: map_?.Deserialize(stream); break;
            case SAVEB_ADVERTISE: ReadList(stream, advertiseList_); break;
            case SAVEB_BALL: ReadList(stream, ballList_); break;
            case SAVEB_CAMERA: camera.Deserialize(stream); break;
            case SAVEB_CHARA_GUEST: ReadList(stream, guestList_); break;
            case SAVEB_CHARA_VEHICLE: ReadList(stream, vehicleList_); break;
            case SAVEB_COURSE: ReadList(stream, courseList_); break;
            case SAVEB_DELAY_EVENTS: ReadList(stream, delayEvents_); break;
            case SAVEB_GROUP: ReadList(stream, groupList_); break;
            case SAVEB_TENANT: ReadList(stream, udat_.tenantList_); break;
            case SAVEB_USERDATA: udat_.Deserialize(stream); break;
            default: ReadRows(stream, GetSavedTable(section)); break;
        }
    }

    /// <summary>
    /// Serves both directions, so a table added here is saved and loaded alike. A number that
    /// neither switch knows ends in the exception.
    /// </summary>
    BaseData[] GetSavedTable(int section) => section switch
    {
        SAVEB_ADVERTISEDATA => advertiseData_,
        SAVEB_ATTRIBUTEDATA => attributeData_,
        SAVEB_CHARADATA => characterData_,
        SAVEB_COMPEDATA => compeData_,
        SAVEB_COURSECOMBIDATA => courseCombiData_,
        SAVEB_EXTENDDATA => extendData_,
        SAVEB_GENERATIONDATA => generationData_,
        SAVEB_GROUPDATA => groupData_,
        SAVEB_GUESTCOMMENTDATA => guestCommentData_,
        SAVEB_ITEMDATA => itemData_,
        SAVEB_RANKUPTERMDATA => rankUpTermData_,
        SAVEB_TENANTDATA => tenantData_,
        SAVEB_TUTORIALDATA => tutorialData_,
        _ => throw new ArgumentOutOfRangeException(nameof(section)),
    };

    static void WriteRows(OutputStream os, BaseData[] rows)
    {
        // A missing table leaves not even a count behind, unlike an empty one, which writes 0.
        // ReadRows skips in the same way, so a table has to be null at both times or at neither.
        if (rows == null)
            return;
        StreamUtil.WriteShort(os, (short)rows.Length);
        foreach (var row in rows)
            row.Serialize(os);
    }

    /// <summary>The rows stay the same objects. Those that the save does not know keep their state of a new game.</summary>
    static void ReadRows(InputStream stream, BaseData[] rows)
    {
        if (rows == null)
            return;
        var count = SaveStream.ReadCount16(stream, 0);
        // Checked before the first row changes. Rows match by position: with 8 saved and 10 in the
        // table, rows 0 to 7 are loaded and 8 and 9 stay untouched. New rows therefore belong at
        // the end; one put in between would take over its neighbour's state.
        if (count > rows.Length)
            throw new IllegalFileException($"A save knows {count} rows of a table that has {rows.Length}.");
        for (var i = 0; i < count; i++)
            rows[i].Deserialize(stream);
    }

    static void WriteList<T>(OutputStream os, Vector<T> list) where T : ISerializable
    {
        StreamUtil.WriteInt(os, list.Size());
        foreach (var item in list)
            item.Serialize(os);
    }

    static void ReadList<T>(InputStream stream, Vector<T> list) where T : ISerializable, new()
    {
        // The Vector itself stays and only its items are replaced, so whoever holds the list sees
        // the loaded ones. References to the former items go stale.
        list.RemoveAllElements();
        for (var rest = SaveStream.ReadCount(stream, 0); rest > 0; rest--)
        {
            var item = new T();
            item.Deserialize(stream);
            list.Add(item);
        }
    }

    /// <summary>Until now objects refer to each other by number. The order matters: each finds what came before it linked.</summary>
    void Deserialize_final()
    {
        // Camera and delayed events have no step here. Tenants come after the map and before the
        // user data that owns their list.
        Link(advertiseList_);
        Link(ballList_);
        Link(guestList_);
        Link(vehicleList_);
        Link(courseList_);
        Link(groupList_);
        map_?.Deserialize_final();
        Link(udat_.tenantList_);
        udat_.Deserialize_final();
    }

    static void Link<T>(Vector<T> list) where T : ISavedObject
    {
        foreach (var item in list)
            item.Deserialize_final();
    }
}
