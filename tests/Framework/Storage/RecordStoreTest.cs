/*
 * Checks records as files: their bytes, their replacement, their names and the bundle that carries
 * them all. Store 0 keeps its record 5 in the file 0005. Several tests put obstacles or damage
 * into the folder directly, past RecordStore, and then look at both the error and what is left on
 * disk.
 */
namespace Larkmoor.Tests.Framework.Storage;

public sealed class RecordStoreTest : IDisposable
{
    readonly PlayerFolder player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void A_record_is_a_checksum_and_its_payload()
    {
        RecordStore.WriteRecord(0, 5, [1, 2, 3]);
        // Eight bytes of checksum, highest first, and then the payload as it is.
        Assert.Equal("000000005502A60F010203", Convert.ToHexString(File.ReadAllBytes(player.Record("0005"))));
        Assert.Equal([1, 2, 3], RecordStore.ReadRecord(0, 5));
        // A record that was never written reads as empty, without an error.
        Assert.Empty(RecordStore.ReadRecord(0, 4));
    }

    [Fact]
    public void One_flipped_bit_anywhere_is_noticed()
    {
        RecordStore.WriteRecord(0, 5, [1, 2, 3]);
        var stored = File.ReadAllBytes(player.Record("0005"));
        for (var i = 0; i < stored.Length; i++)
        {
            // One bit of each byte in turn, those of the checksum included. It is flipped back
            // below, so there is only one error at a time.
            stored[i] ^= 0x10;
            File.WriteAllBytes(player.Record("0005"), stored);
            Assert.Throws<IllegalFileException>(() => RecordStore.ReadRecord(0, 5));
            stored[i] ^= 0x10;
        }
        // Five bytes are too few even for the checksum.
        File.WriteAllBytes(player.Record("0005"), stored[..5]);
        Assert.Throws<IllegalFileException>(() => RecordStore.ReadRecord(0, 5));
    }

    [Fact]
    public void A_failed_write_is_told_and_leaves_the_old_record()
    {
        RecordStore.WriteRecord(0, 0, [1]);
        // A folder takes the name under which the new record is first written, so that the write
        // fails.
        Directory.CreateDirectory(player.Record("~0000"));
        var error = Assert.Throws<NotPermitException>(() => RecordStore.WriteRecord(0, 0, [2]));
        Assert.Contains(player.Path, error.DisplayMessage);
        Assert.Equal([1], RecordStore.ReadRecord(0, 0));
    }

    [Fact]
    public void Of_several_records_all_are_replaced_or_none_and_none_makes_way_before_that()
    {
        RecordStore.WriteRecord(0, 0, [1]);
        // The disk doesn't give this one.
        File.CreateSymbolicLink(player.Record("0001"), "0001");
        // The link in place of record 1 points at itself and can't be read. This folder takes the
        // name the new record 1 needs, so both ways of writing fail.
        var noRoom = Directory.CreateDirectory(player.Record("~~new_0001"));
        var (store, records) = (RecordStore.OpenRecordStore(0), new Dictionary<int, byte[]> { [0] = [2], [1] = [3] });
        Assert.Throws<NotPermitException>(() => store.WriteRecords(records));
        Assert.Throws<NotPermitException>(() => store.WriteRecord(1, [3]));
        // Record 0 could have been written but keeps [1], because its partner failed. The link is
        // also still at its place.
        Assert.Equal([1], store.ReadRecord(0));
        Assert.Equal(["0000", "0001"], Directory.GetFiles(player.Record("")).Select(Path.GetFileName).Order());

        noRoom.Delete();
        store.WriteRecords(records);
        Assert.Equal([2, 3], [.. store.ReadRecord(0), .. store.ReadRecord(1)]);
        // The unreadable entry is moved aside and not deleted once the new record can be stored.
        Assert.Equal("0001", new FileInfo(player.Record("damaged_0001")).LinkTarget);
    }

    [Fact]
    public void Only_the_files_of_a_store_are_counted_and_removed()
    {
        RecordStore.WriteRecord(0, 0, [1]);
        RecordStore.WriteRecord(0, 4, [1]);
        RecordStore.WriteRecord(1, 0, [1]);
        File.WriteAllText(player.Record("~0009"), "a write that was cut off");
        // Names that come close to those of records but have something added, or lie in a folder.
        string[] others = ["0005_backup", "0006.bak", "0007.old", "00080", "0notes/0009"];
        Directory.CreateDirectory(player.Record("0notes"));
        foreach (var name in others)
            File.WriteAllText(player.Record(name), name);

        var store = RecordStore.OpenRecordStore(0);
        // The highest number plus one, so the gap from 1 to 3 counts too. AddRecord returns this
        // number, and the new record reads as empty.
        Assert.Equal(5, store.GetNumRecords());
        Assert.Equal(5, store.AddRecord(100));
        Assert.Empty(store.ReadRecord(5));
        store.RemoveAllRecord();
        Assert.Equal(0, store.GetNumRecords());
        Assert.Equal(1, RecordStore.OpenRecordStore(1).GetNumRecords());
        Assert.All(others, name => Assert.Equal(name, File.ReadAllText(player.Record(name))));
    }

    [Fact]
    public void All_records_travel_in_one_bundle()
    {
        RecordStore.WriteRecord(0, 0, [1, 2, 3]);
        // A byte 00, the number of the record, its length 3 and the payload.
        Assert.Equal("000000000000000003010203", Convert.ToHexString(RecordStore.ReadAllRecords(null, false)));

        RecordStore.WriteRecord(0, 2, [4]);
        // The list names records to leave out: 0 doesn't come back, and 2 does. The count is still
        // 3, since it follows the highest number.
        var bundle = RecordStore.ReadAllRecords([0], true);
        var store = RecordStore.OpenRecordStore(0);
        store.RemoveAllRecord();
        RecordStore.WriteAllRecords(bundle);
        Assert.Equal(3, store.GetNumRecords());
        Assert.Empty(store.ReadRecord(0));
        Assert.Equal([4], store.ReadRecord(2));
    }

    /// <summary>
    /// The first three start with a valid record 0 of [9], followed by a length far too large, a
    /// number out of range or a cut. Storing records while reading would leave that 9 behind. The
    /// last holds packed data that Compressor.Expand answers with null.
    /// </summary>
    [Theory]
    [InlineData("00" + "00000000" + "00000001" + "09" + "00000001" + "7FFFFFFF" + "09")]
    [InlineData("00" + "00000000" + "00000001" + "09" + "000003E8" + "00000000")]
    [InlineData("00" + "00000000" + "00000001" + "09" + "000000")]
    [InlineData("01" + "00000020" + "01000000")]
    public void A_damaged_bundle_changes_nothing(string bundle)
    {
        RecordStore.WriteRecord(0, 0, [1]);
        Assert.ThrowsAny<IOException>(() => RecordStore.WriteAllRecords(Convert.FromHexString(bundle)));
        Assert.Equal([1], RecordStore.ReadRecord(0, 0));
        Assert.Equal(1, RecordStore.OpenRecordStore(0).GetNumRecords());
    }
}
