/*
 * Calls VantoPlugin on a recording Phone and compares the Java calls that result, or feeds it
 * prepared answers and compares what it makes of them. Answers have to be set before the plugin
 * call that needs them.
 */
using vanto.nexa.native;

namespace Larkmoor.Tests.Framework.Platform;

public class PhoneTest
{
    [Fact]
    public void A_notification_is_set_to_a_time_and_cancelled_only_when_asked()
    {
        using var phone = new Phone();
        var clock = Machine.Clock;
        // The plugin turns a delay into a point in time: 1000 on the clock plus 60000 gives 61000.
        Machine.Clock = new HandClock { StartMillis = 1000 };
        VantoPlugin.SendNotification(60_000, "Rain!", "@id 5");
        VantoPlugin.CancelNotifications(false, false);
        Machine.Clock = clock;
        Assert.Equal(["sendNotification(61000; Rain!; @id 5)"], phone.Calls);
    }

    [Fact]
    public void A_result_keeps_its_quotes()
    {
        using var phone = new Phone();
        VantoPlugin.SetResult(1, [["a", "x\"y"], ["b", "2"]]);
        Assert.Equal(["setResult(1; a = \"x\\\"y\"  , b = \"2\" )"], phone.Calls);
    }

    /// <summary>
    /// An address is joined to the text with a tab. A picture changes the type to image/png and
    /// goes through the file provider named after the package.
    /// </summary>
    [Theory]
    [InlineData("", "image/png", "Look!")]
    [InlineData("https://example.org", "text/plain", "Look!\thttps://example.org")]
    public void The_share_sheet_gets_text_address_and_picture(string url, string type, string text)
    {
        using var phone = new Phone();
        phone.Answers["getApplicationContext"] = phone.NewObject();
        phone.Answers["getUriForFile"] = phone.NewObject();
        phone.Answers["createChooser"] = phone.NewObject();
        phone.Answers["getPackageName"] = "org.example.links";
        VantoPlugin.ShowShareChooser("Look!", url, type == "image/png" ? "/tmp/a.png" : "");
        Assert.Contains($"setType({type})", phone.Calls);
        Assert.Contains($"putExtra(android.intent.extra.TEXT; {text})", phone.Calls);
        Assert.Equal(type == "image/png", phone.Calls.Contains("getUriForFile(object; org.example.links.fileprovider; object)"));
        // The sheet has to be complete before it opens, so starting the activity comes last.
        Assert.Equal("startActivity(object)", phone.Calls[^1]);
    }

    [Fact]
    public void Rows_of_shared_tables_come_back_as_they_went()
    {
        // Ten bytes: the length of the name in four, the name, a single byte, then the value 5 in
        // four, high byte first.
        Assert.Equal([0, 0, 0, 1, (byte)'n', 0, 0, 0, 0, 5], VantoPlugin.PackRecords(new() { ["n"] = 5 }));
        Dictionary<string, object> row = new() { ["i"] = -1, ["s"] = "ü", ["b"] = new byte[] { 1, 2 }, ["none"] = null! };
        // Each row is preceded by its packed length in four bytes; filling only the last one works
        // while a row stays below 256 bytes.
        byte[] packed = VantoPlugin.PackRecords(row), size = [0, 0, 0, (byte)packed.Length];
        using var phone = new Phone();
        phone.Answers["SelectSQL"] = (byte[])[.. size, .. packed, .. size, .. packed];
        Assert.Equivalent(new[] { row, row }, VantoPlugin.SelectSQL("t", null, null));
        // A double has no packed form and is refused.
        Assert.Throws<InvalidCastException>(() => VantoPlugin.PackRecords(new() { ["f"] = 1.5 }));
    }
}
