using System.Text;

namespace vanto.nexa.system;

// The server's clock.
partial class VantoBase
{
    /// <summary>Sets <see cref="ClockTime"/> by the server.</summary>
    public void ConnectTime() => ClockTime.SetTime(long.Parse(CgiTime()), 10);

    public string CgiTime() => offlineMode_
        ? JSystem.CurrentTimeMillis().ToString()
        : Encoding.UTF8.GetString(HttpConnect(MakeUrl("time.php"), null, true));
}
