/*
 * Saves a party and restores it in two passes. Deserialize must read the fields in the order in
 * which Serialize writes them, and keeps members and hole as numbers only. Deserialize_final then
 * looks the objects up, so it must run after guests and holes are loaded.
 */
namespace game;

partial class Group
{
    /// <summary>Members by kind and number, and the number of the hole, until all objects are loaded.</summary>
    int[][] deserializeFinal_memberIdList_ = [];
    /// <summary>
    /// -1 means no hole, as Serialize writes it.
    /// </summary>
    int deserializeFinal_courseId_ = -1;

    public void Serialize(OutputStream os)
    {
        SaveStream.WriteInts16(os, paramI_);
        SaveStream.WriteGuests16(os, memberList_);
        StreamUtil.WriteInt(os, course_?.Get_objId() ?? -1);
        SaveStream.WriteInts16(os, useCourseIdList_);
        StreamUtil.WriteVector3D(os, tableEatPriPos_);
    }

    public void Deserialize(InputStream stream)
    {
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        deserializeFinal_memberIdList_ = SaveStream.ReadGuests16(stream);
        deserializeFinal_courseId_ = StreamUtil.ReadInt(stream);
        SaveStream.ReadInts16(stream, useCourseIdList_);
        tableEatPriPos_ = StreamUtil.ReadVector3D(stream);
    }

    /// <summary>Each guest finds its party by itself.</summary>
    public void Deserialize_final()
    {
        SaveStream.FindGuests(memberList_, deserializeFinal_memberIdList_);
        course_ = deserializeFinal_courseId_ == -1 ? null : Course.Get_course_fromObjId(deserializeFinal_courseId_);
        // Logs only a hole that was saved but not found; course_ stays null, as if there had been
        // none.
        if (course_ == null && deserializeFinal_courseId_ != -1)
            Log.Info($"Party {Get_objId()} played hole {deserializeFinal_courseId_}, which is gone.", null);
        deserializeFinal_memberIdList_ = [];
    }
}
