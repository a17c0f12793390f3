/*
 * Writes a ball to a save and restores it in two passes. Serialize and Deserialize must handle the
 * same fields in the same order. The player is saved as an object number, which Deserialize only
 * keeps; Deserialize_final looks up the guest, so it has to run after the guests are loaded.
 */
namespace game;

partial class Ball
{
    /// <summary>Number of its player until all objects are loaded, or -1.</summary>
    int deserializeFinal_charaId_ = -1;

    public void Serialize(OutputStream os)
    {
        SaveStream.WriteInts16(os, paramI_);
        SaveStream.WriteFloats16(os, paramF_);
        StreamUtil.WriteVector3D(os, pos_);
        StreamUtil.WriteVector3D(os, v_);
        StreamUtil.WriteVector3D(os, a_);
        SaveStream.WriteInts16(os, address_);
        SaveStream.WriteInts16(os, screen_pos_);
        StreamUtil.WriteInt(os, chara_?.Get_objId() ?? -1);
    }

    /// <summary>
    /// Leaves chara_ untouched. oldPos_ and shadowPos_ are not saved: the next Move and the next
    /// drawing set them.
    /// </summary>
    public void Deserialize(InputStream stream)
    {
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        paramF_ = SaveStream.ReadFloats16(stream, PARAMF_MAX);
        pos_ = StreamUtil.ReadVector3D(stream);
        v_ = StreamUtil.ReadVector3D(stream);
        a_ = StreamUtil.ReadVector3D(stream);
        address_ = SaveStream.ReadInts16(stream, 2);
        screen_pos_ = SaveStream.ReadInts16(stream, 2);
        deserializeFinal_charaId_ = StreamUtil.ReadInt(stream);
    }

    /// <summary>The guest finds its ball by itself.</summary>
    public void Deserialize_final()
    {
        chara_ = deserializeFinal_charaId_ == -1 ? null : Character2.Get_charaObj(Character2.OBJTYPE_GUEST, deserializeFinal_charaId_);
        if (chara_ == null && deserializeFinal_charaId_ != -1)
            Log.Print($"■Ball Deserialize_final() ★★★ course_ == null, deserializeFinal_charaId_ = {deserializeFinal_charaId_}");
        // Another call without a new Deserialize would find -1 and set chara_ to null.
        deserializeFinal_charaId_ = -1;
    }
}
