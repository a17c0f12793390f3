namespace game;

partial class Group
{
    /// <summary>Members by kind and number, and the number of the hole, until all objects are loaded.</summary>
    int[][] deserializeFinal_memberIdList_ = [];
    int deserializeFinal_courseId_ = -1;

    public void Serialize(OutputStream os)
    {
        SaveStream.WriteInts16(os, paramI_);
        StreamUtil.WriteShort(os, (short)memberList_.Size());
        foreach (var member in memberList_)
        {
            StreamUtil.WriteInt(os, member?.Get_objType() ?? -1);
            StreamUtil.WriteInt(os, member?.Get_objId() ?? -1);
        }
        StreamUtil.WriteInt(os, course_?.Get_objId() ?? -1);
        StreamUtil.WriteShort(os, (short)useCourseIdList_.Size());
        foreach (var id in useCourseIdList_)
            StreamUtil.WriteInt(os, id);
        StreamUtil.WriteVector3D(os, tableEatPriPos_);
    }

    public void Deserialize(InputStream stream)
    {
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        deserializeFinal_memberIdList_ = new int[SaveStream.ReadCount16(stream, 8)][];
        for (var i = 0; i < deserializeFinal_memberIdList_.Length; i++)
            deserializeFinal_memberIdList_[i] = [StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream)];
        deserializeFinal_courseId_ = StreamUtil.ReadInt(stream);
        useCourseIdList_.RemoveAllElements();
        for (var rest = SaveStream.ReadCount16(stream, sizeof(int)); rest > 0; rest--)
            useCourseIdList_.Add(StreamUtil.ReadInt(stream));
        tableEatPriPos_ = StreamUtil.ReadVector3D(stream);
    }

    /// <summary>Members that are gone are left out. Each guest finds its party by itself.</summary>
    public void Deserialize_final()
    {
        memberList_.RemoveAllElements();
        foreach (var member in deserializeFinal_memberIdList_)
        {
            if (Character2.Get_charaObj(member[0], member[1]) is { } chara)
                memberList_.Add(chara);
        }
        course_ = deserializeFinal_courseId_ == -1 ? null : Course.Get_course_fromObjId(deserializeFinal_courseId_);
        if (course_ == null && deserializeFinal_courseId_ != -1)
            Log.Info($"Party {Get_objId()} played hole {deserializeFinal_courseId_}, which is gone.", null);
        deserializeFinal_memberIdList_ = [];
    }
}
