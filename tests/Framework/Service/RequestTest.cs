using Larkmoor.Service;
using vanto.nexa.io;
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
        Assert.Equal("100% <wrong> & more", stage.Server.Received.Last()["pw"]);
    }
}
