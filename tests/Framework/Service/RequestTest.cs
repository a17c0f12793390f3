/*
 * Checks how requests are addressed, signed and sent, and how bad answers are reported. MakeUrl
 * folds the fields into an encoded address, which StandInServer.Read opens again for comparison.
 * Other tests send through the service or VantoBase and look at the request the server received,
 * or at the error that Http keeps.
 */
using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class RequestTest : IDisposable
{
    readonly ServiceStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_gift_code_brings_gifts_or_the_reason_why_not()
    {
        Assert.Equal(["ticket", "medal"], stage.Service.ConnectGift("LARK"));
        Assert.ThrowsAny<Exception>(() => stage.Service.ConnectGift("100% <wrong> & more"));
        Assert.Equal((ErrorCode.ERROR_GIFT_NOT_FOUND, "No such code.\nLook again."), (Http.GetErrorCode(), Http.GetErrorText()));
        // Percent sign, brackets and ampersand must arrive as typed, without starting a new field.
        Assert.Equal("100% <wrong> & more", stage.Server.Received.Last()["pw"]);
    }

    [Theory]
    [InlineData("gift.php&pw=%78", "HOST/gmPID/cgi/gift.php")]
    [InlineData("gift.php?pw=x&userid=7", "HOST/gmPID/cgi/gift.php")]
    [InlineData("android/gm12/cgi/gift.php&pw=x", "HOSTandroid/gm12/cgi/gift.php")]
    [InlineData("https://other.example/com/cgi/gift.php?pw=x", "https://other.example/com/cgi/gift.php")]
    [InlineData("virtual_currency.php&pw=x", "HOSTvc/cgi/virtual_currency.php")]
    public void Each_script_has_its_address_and_every_field_once(string cgi, string address)
    {
        var url = VantoBase.MakeUrl(stage.Service, 138, "3", stage.Server.Address, cgi, null);
        Assert.StartsWith(address.Replace("HOST", stage.Server.Address).Replace("PID", Config.PID + "") + "?_1=", url);

        var request = StandInServer.Read(url);
        Assert.Equal(["x"], request.Fields.GetValues("pw"));
        // A userid in the request wins over the one passed to MakeUrl, and it appears once.
        Assert.Equal([cgi.Contains("userid") ? "7" : "3"], request.Fields.GetValues("userid"));
        Assert.Equal(["138"], request.Fields.GetValues("ver"));
        Assert.Equal([Config.PID + ""], request.Fields.GetValues("pid"));
    }

    [Fact]
    public void What_is_posted_goes_with_its_checksum()
    {
        // The ampersand added at the end lets the field match even if it comes last.
        Assert.Contains("&_3=5289df737df57326fcdd22597afb1fac&", stage.Service.MakeUrl("gift.php?pw=LARK", [1, 2, 3]) + "&");
        VantoBase.Connect("gift.php?pw=LARK", [1, 2, 3]);
        Assert.Equal([1, 2, 3], stage.Server.Received.Last().Body);
    }

    [Theory]
    [InlineData(Trouble.Silent)]
    [InlineData(Trouble.BreakOff)]
    [InlineData(Trouble.Half)]
    [InlineData(Trouble.Endless)]
    [InlineData(Trouble.NotFound)]
    public void A_bad_answer_is_an_error_and_the_next_one_is_read_again(Trouble trouble)
    {
        // The gift's text is itself one block: a length of 2, then ab.
        stage.Server.Get<GiftScripts>().Gifts["BLOCK"] = "\0\0\0\u0002ab";
        stage.Server.MakeTrouble("gift.php", trouble);
        // A silent server is noticed only when time runs out, so that case gets a short limit. The
        // setting is static and is put back at the end.
        HttpObject.TimeOut = trouble == Trouble.Silent ? 300 : 60_000;
        try
        {
            Assert.ThrowsAny<IOException>(() => VantoBase.Connect("gift.php?pw=BLOCK", true));
            Assert.Equal(Http.HTTP_NG, Http.GetErrorCode());
            // The trouble was ordered for one request, so this one gets the real answer.
            Assert.Equal(["ab"u8.ToArray()], VantoBase.Connect("gift.php?pw=BLOCK", true));
        }
        finally
        {
            HttpObject.TimeOut = 60_000;
        }
    }

    [Fact]
    public void Nothing_leaves_without_a_safe_address()
    {
        // The address is plain http, which SConnect refuses.
        Assert.ThrowsAny<IOException>(() => VantoBase.SConnect("http://example.invalid/", "x.php", null));
        // This service was never given Init, so it has no server to send to.
        var unset = new TestService();
        Assert.ThrowsAny<InvalidOperationException>(() => unset.HttpConnect(unset.MakeUrl("gift.php?pw=LARK"), null, true));
    }
}
