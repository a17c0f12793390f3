using Larkmoor.Service;
using vanto.common.cfg;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

/// <summary>A stand-in server, and a service object that knows it, for one test.</summary>
sealed class ServiceStage : IDisposable
{
    public StandInServer Server { get; } = new();

    /// <summary>The one that <see cref="VantoBase.GetInstance"/> gives.</summary>
    public TestService Service { get; }

    public ServiceStage()
    {
        Config.ReadServices(Server.Settings.Split('\n'));
        Service = new();
        Service.Init(138, Config.SERVICE_DEV, Config.SERVICE_PUB, null, VantoBase.NETLEVEL_LOW);
    }

    public void Dispose()
    {
        TestService.Remove();
        // Nobody may find the server's address any more.
        Config.ReadServices(Server.Settings.Split('\n').Select(line => line[..(line.IndexOf('=') + 1)]));
        Server.Dispose();
    }
}

/// <summary>Remembers what it was asked to save.</summary>
sealed class TestService : VantoBase
{
    public TestService() => instance_ = this;

    public int Saves { get; private set; }

    public static void Remove() => instance_ = null;

    public override void Save() => Saves++;
    public override void SaveAll() => Saves++;
}
