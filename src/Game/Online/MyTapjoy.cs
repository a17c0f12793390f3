using vanto.nexa.system;

namespace system;

/// <summary>Offers that would pay in tickets.</summary>
public class MyTapjoy() : Tapjoy(SDK_KEY, OFFEREALL_NAME, true)
{
    public const string SDK_KEY = "";
    public const string OFFEREALL_NAME = "GetFreeTicket";

    public static new Tapjoy GetInstance() => instance_ ?? new MyTapjoy();
}
