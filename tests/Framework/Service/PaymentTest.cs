/*
 * Checks the balance that the payment script keeps, payments that wait for a later request, and
 * retries after refusals.
 */
using Larkmoor.Service;
using vanto.nexa.system;
using vanto.nexa.system.payment;

namespace Larkmoor.Tests.Framework.Service;

public sealed class PaymentTest : IDisposable
{
    readonly ServiceStage stage = new();

    public void Dispose() => stage.Dispose();

    void MakeTrouble(Trouble kind, int times) => stage.Server.MakeTrouble(VantoBase.PAYMENT_CGI, kind, times);

    [Fact]
    public void What_the_main_thread_pays_arrives_with_the_next_request()
    {
        var service = stage.Service;
        Assert.Equal(-1, service.GetPaymentMoney());
        service.Start();

        Assert.False(service.AddPaymentMoney("coins", "order", "token", 50, PaymentDataRecord.ACT_NORMAL_BUY, false));
        // The waiting payment travels with this request, whose answer still shows the old balance;
        // the next one shows 50.
        Assert.Equal(0, service.GetPaymentMoney());
        Assert.Equal(50, service.GetPaymentMoney());

        // Whoever spends first gets what he has paid for.
        service.AddPaymentMoney("coins", "order 2", "token", 7, PaymentDataRecord.ACT_NORMAL_BUY, false);
        // Spending 57 takes the 50 on the server and the 7 still waiting, so the 7 must be
        // delivered first.
        Assert.Equal(1, service.ConnectPaymemtMoney(VantoBase.PAY_MODE_USE, [new("", "", 57, PaymentDataRecord.ACT_NORMAL_USE) { send_ = true }], false));
        Assert.Equal(0, service.GetPaymentMoney());

        MakeTrouble(Trouble.Refuse, 1);
        Assert.Equal(0, service.GetPaymentMoney());
        // One refusal is made good by a second try; two use up both and give -1.
        MakeTrouble(Trouble.Refuse, 2);
        Assert.Equal(-1, service.GetPaymentMoney());
    }
}
