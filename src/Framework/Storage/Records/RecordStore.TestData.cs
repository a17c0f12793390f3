/*
 * Opening store 0 while it has no records looks for save.bin once per run, and a yes in the dialog
 * unpacks it into the root storage.
 */
namespace vanto.nexa.io;

// Development builds without a save offer to start with one that is packaged with them.
partial class RecordStore
{
    static bool testDataDialog_;

    void OfferTestData()
    {
        if (!Config.DEBUG || Config.IsEditor || testDataDialog_ || rsId_ != 0 || GetNumRecords() > 0)
            return;
        // Set before the read, so a missing or unmarked file isn't looked for again.
        testDataDialog_ = true;
        var data = Storage.Read(Storage.MEDIA_RESOURCE, false, "save.bin");
        if (data == null || !data.AsSpan().StartsWith("TEST"u8))
            return;
        var dialog = new Dialog(Dialog.DIALOG_YESNO, "確認");
        dialog.SetText("テストデータを使いますか？");
        dialog.Show(answer =>
        {
            if (answer == Dialog.BUTTON_YES)
                UnpackTestData(data);
        });
    }

    static void UnpackTestData(byte[] data)
    {
        using var stream = new ByteArrayInputStream(data, 4, data.Length - 4);
        for (var count = StreamUtil.ReadInt(stream); count > 0; count--)
        {
            var name = StreamUtil.ReadString(stream);
            var record = StreamUtil.Read(stream, true);
            // Written without Wrap, so a record must already hold its checksum and be scrambled,
            // or ReadRecord rejects it.
            if (!name.EndsWith('/'))
                rootStorage_.Write(name, record);
        }
    }
}
