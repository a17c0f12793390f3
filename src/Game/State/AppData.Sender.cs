using System.Text;
using vanto.nexa.system;

namespace main;

// The title's hidden sender: the settings and the first save as one image, for a support that can't read packages.
partial class AppData
{
    /// <summary>Where the save begins in the image, unless the settings are longer: then at a multiple of this.</summary>
    const int ImageSettings = 8_192;
    const int ImageSize = 64_512;

    /// <summary>Bytes of one request.</summary>
    const int ImagePiece = 61_440;

    static readonly int senderColor = Graphics.GetColorOfRGB(0, 0, 64);

    /// <summary>Opens the sender. The player still has to start it.</summary>
    /// <param name="scratchpad">With the image; else only what is told.</param>
    public void SendSaveData(string text, bool scratchpad) => Push(new SaveSender(text, scratchpad));

    /// <summary>What travels, in this order. From any thread.</summary>
    public List<(string File, int Index, byte[] Data)> MakeSenderPieces(string text, bool scratchpad)
    {
        var information = $"{save_?.strs[SAVES_NAME]}\ndev={platform_}\nver{APPLI_VERSION}\n{text}{(scratchpad ? "\nscratchpad" : "")}";
        var pieces = new List<(string, int, byte[])> { ("info", 0, Encoding.UTF8.GetBytes(information)) };
        if (scratchpad)
            pieces.AddRange(MakeRecordImage().Chunk(ImagePiece).Select((piece, index) => ("save", index, piece)));
        return pieces;
    }

    static byte[] MakeRecordImage()
    {
        using var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        var (settings, save) = (store.ReadRecord(RSSYS_SYSSAVE, evenDamaged: true), store.ReadRecord(RSSYS_SAVE1, evenDamaged: true));
        var begin = Math.Max(1, (settings.Length + ImageSettings - 1) / ImageSettings) * ImageSettings;
        // A grown resort needs more than the image once had.
        var image = new byte[Math.Max(ImageSize, begin + save.Length)];
        settings.CopyTo(image, 0);
        save.CopyTo(image, begin);
        return image;
    }

    /// <summary>Waits for the answer: not for the thread that draws.</summary>
    public void Post(string url, string file, string index, string date, byte[] data) =>
        Http.Connect($"{url}&file={file}&index={index}&date=({date})", data, true);

    public static string GetSenderUrl() => $"{VantoBase.URL_SP.Split('?')[0]}?{script_}";

    /// <summary>Into the picture that is being drawn.</summary>
    public void Draw()
    {
        var g = canvas_.GetGraphicsInstance();
        g.FillRect(0, 0, 240, 240, senderColor);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT(sendState_ == SENDSTATE_WAIT ? "決定キーを押すと送信を開始します。" : "セーブデータの送信中..."),
            120, 100, COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, 230);
    }
}
