namespace game;

// Guests in the lists of other objects: a save has their kinds and numbers, by which they are found when all objects are loaded.
partial class SaveStream
{
    public static void WriteGuests16(OutputStream os, Vector<Character2> guests)
    {
        StreamUtil.WriteShort(os, (short)guests.Size());
        foreach (var guest in guests)
        {
            StreamUtil.WriteInt(os, guest?.Get_objType() ?? -1);
            StreamUtil.WriteInt(os, guest?.Get_objId() ?? -1);
        }
    }

    public static int[][] ReadGuests16(InputStream stream)
    {
        var guests = new int[ReadCount16(stream, 2 * sizeof(int))][];
        for (var i = 0; i < guests.Length; i++)
            guests[i] = [StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream)];
        return guests;
    }

    /// <summary>Those that are gone are left out.</summary>
    public static void FindGuests(Vector<Character2> guests, int[][] saved)
    {
        guests.RemoveAllElements();
        foreach (var guest in saved)
        {
            if (Character2.Get_charaObj(guest[0], guest[1]) is { } found)
                guests.Add(found);
        }
    }
}
