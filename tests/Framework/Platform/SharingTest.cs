/*
 * Checks what leaves the application: text and pictures through the share sheet, and scores as
 * bytes for a companion application.
 */
using Larkmoor.Tests.Framework.App;
using vanto.nexa.system.raro;

namespace Larkmoor.Tests.Framework.Platform;

public class SharingTest
{
    sealed class Scores : RaroManager
    {
        protected override long[][] GetScoreList() => [[5, -1], []];
        protected override bool IsGlobal() => true;
    }

    [Fact]
    public void A_picture_is_shared_once_it_is_on_the_disk()
    {
        using var stage = new Stage();
        using var phone = new Phone();
        foreach (var answer in (string[])["getApplicationContext", "getUriForFile", "createChooser"])
            phone.Answers[answer] = phone.NewObject();
        SNSShareUtil.ShareText("Look!<br>A lark!", null);
        Assert.Contains("putExtra(android.intent.extra.TEXT; Look!\nA lark!)", phone.Calls);

        phone.Calls.Clear();
        var picture = Path.GetTempFileName();
        // Only the unused path is wanted, since the file must be missing at first.
        File.Delete(picture);
        SNSShareUtil.Share("Look!", "", picture);
        // Sharing waits in a routine that moves only when stepped. The first step finds no file
        // and must make no call; once the file exists, even empty, two more steps bring up the
        // sheet.
        IApplication.GetCurrentApp().StepRoutines();
        Assert.Empty(phone.Calls);
        File.WriteAllText(picture, "");
        IApplication.GetCurrentApp().StepRoutines();
        IApplication.GetCurrentApp().StepRoutines();
        File.Delete(picture);
        Assert.Contains("setType(image/png)", phone.Calls);
    }

    [Fact]
    public void The_companion_application_gets_the_scores()
    {
        var data = new Scores().WriteSendData(RaroManager.TYPE_RANKING, 3);
        // Three numbers of four bytes, then the count of lists (2) and the length of the first
        // (2). Its two values take eight bytes each and the empty list four for its length: 20 +
        // 16 + 4 = 40. Chat data ends after the first 12 bytes.
        Assert.Equal([0, 0, 0, (byte)Config.PID, 0, 0, 0, 0, 0, 0, 0, 3, 0, 0, 0, 2, 0, 0, 0, 2], data[..20]);
        Assert.Equal(40, data.Length);
        Assert.Equal(12, new Scores().WriteSendData(RaroManager.TYPE_CHAT, 3).Length);
    }
}
