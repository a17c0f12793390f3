/*
 * Checks that a guest survives saving and loading, and how new guests are numbered. The loaded
 * guest is saved again and the two records are compared, which covers whatever Serialize writes.
 */
using java.io;

namespace Larkmoor.Tests.Game.Chara;

public class GuestSaveTest
{
    static byte[] Save(Character2 guest)
    {
        using var os = new ByteArrayOutputStream();
        guest.Serialize(os);
        return os.ToByteArray();
    }

    [Fact]
    public void A_guest_comes_back_from_a_save_as_he_was_but_without_a_party_that_is_gone()
    {
        using var stage = new HubStage();
        stage.StartGame();
        var guest = Character2.Generate_guest(3);
        // Rows of different lengths, an empty one and negative numbers show that lengths and signs
        // are kept.
        guest.script_.Add([16, 2, -7]);
        guest.obAddressList_.Add([]);
        guest.routeData_.Add([12, 40]);
        guest.pos_.Set(1250.5f, 3, -20);
        guest.obAddressList_.Add([4, 5, 6]);
        guest.paramF_[Character2.PARAMF_EFF_JUMPY] = 0.25f;
        guest.address_[0] = -1;
        // This group is only known to the guest, not to the game, so loading finds no party and
        // leaves null.
        guest.group_ = new Group { paramI_ = { [Group.PARAMI_OBJID] = 7 } };
        var saved = Save(guest);

        var loaded = new Character2();
        using (var stream = new ByteArrayInputStream(saved))
            loaded.Deserialize(stream);
        loaded.Deserialize_final();
        Assert.Null(loaded.group_);
        // The record refers to the party, so it is put back before the bytes are compared.
        loaded.group_ = guest.group_;
        Assert.Equal(saved, Save(loaded));
    }

    [Fact]
    public void Numbers_of_guests_go_on_from_the_highest()
    {
        using var stage = new HubStage();
        stage.StartGame();
        stage.Hub.guestList_.RemoveAllElements();
        Assert.Equal(0, Character2.Get_guestObjId());
        foreach (var id in (int[])[0, 5, 2])
            Character2.Generate_guest(0).Set_objId(id);
        // One more than the highest number, 5, and neither the count of 3 nor the free 1.
        Assert.Equal(6, Character2.Get_guestObjId());
    }
}
