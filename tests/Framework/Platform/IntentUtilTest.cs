/*
 * Packs 300 bytes into text with IntentUtil and unpacks them again, then checks that a changed or
 * malformed text raises an exception instead of yielding data.
 */
namespace Larkmoor.Tests.Framework.Platform;

public class IntentUtilTest
{
    [Fact]
    public void A_packed_text_comes_back_whole_or_not_at_all()
    {
        var key = Config.EXCHANGE_KEY;
        Config.EXCHANGE_KEY = string.Concat(Enumerable.Range(1, 44).Select(i => i.ToString("X2")));
        byte[] data = [.. Enumerable.Range(0, 300).Select(i => (byte)(i * i % 11))];
        var text = IntentUtil.PackSendData([.. data]);
        Assert.Equal(data, IntentUtil.UnpackReceivedData(text));

        var damaged = Convert.FromBase64String(text);
        damaged[3] ^= 1;
        Assert.ThrowsAny<Exception>(() => IntentUtil.UnpackReceivedData(Convert.ToBase64String(damaged)));
        Assert.Throws<FormatException>(() => IntentUtil.UnpackReceivedData("no packed text!"));

        // Zero bytes come out as the first bytes of the key set above, whose hex pairs run from 01
        // to 2C.
        Assert.Equal([1, 2, 3, 4], Convert.FromBase64String(IntentUtil.EncodeSendData(new byte[4])));
        Config.EXCHANGE_KEY = key;
    }
}
