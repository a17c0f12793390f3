/*
 * Writes a campaign to a save and reads it back in the same order, with its hole as an object id.
 * Loading takes two passes: Deserialize keeps the id, and Deserialize_final turns it into the hole
 * once the holes can be looked up.
 */
namespace game;

partial class Advertise
{
    /// <summary>Number of the hole until all objects are loaded; -1 = the club house.</summary>
    int deserializeFinal_courseId_ = -1;

    public void Serialize(OutputStream os)
    {
        SaveStream.WriteInts16(os, paramI_);
        SaveStream.WriteTexts16(os, paramS_);
        StreamUtil.WriteInt(os, course_?.Get_objId() ?? -1);
        SaveStream.WriteIntLists16(os, attributeList_);
    }

    public void Deserialize(InputStream stream)
    {
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        var texts = new string[SaveStream.ReadCount16(stream, sizeof(short))];
        // Every text is read, even those that are not kept, or the hole's id would be read from
        // the wrong place.
        for (var i = 0; i < texts.Length; i++)
            texts[i] = StreamUtil.ReadString(stream);
        paramS_[PARAMS_ATTRIBUTE_NAME] = texts.FirstOrDefault("");
        deserializeFinal_courseId_ = StreamUtil.ReadInt(stream);
        attributeList_ = SaveStream.ReadIntLists16(stream, AttributeData.ELEMENTINDEX_MAX);
        // Get_advertiseData uses this number as an index, so it must lie within the table.
        SaveStream.Limit(ref paramI_[PARAMI_ADVERTISEDATAID], 0, apdat_.advertiseData_.Length - 1);
        AttributeData.CheckElements(attributeList_);
    }

    /// <summary>A campaign whose hole is gone goes on for the club house.</summary>
    public void Deserialize_final()
    {
        course_ = deserializeFinal_courseId_ == -1 ? null : Course.Get_course_fromObjId(deserializeFinal_courseId_);
        if (course_ == null && deserializeFinal_courseId_ != -1)
            Log.Info($"Campaign {Get_objId()} is for hole {deserializeFinal_courseId_}, which is gone.", null);
    }
}
