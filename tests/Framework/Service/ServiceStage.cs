using Larkmoor.Service;
using Larkmoor.Tests.Framework.Storage;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

/// <summary>A stand-in server, and a service object that knows it, for one test.</summary>
sealed class ServiceStage : IDisposable
{
    readonly PlayerFolder player = new();
    readonly ISystem system = Machine.System;

    public StandInServer Server { get; } = new();
    public HeadlessSystem System { get; } = new();

    /// <summary>The one that <see cref="VantoBase.GetInstance"/> gives.</summary>
    public TestService Service { get; private set; }

    public ServiceStage()
    {
        Machine.System = System;
        // Of an earlier test.
        Http.PopErrorUrl();
        Config.ReadServices(Server.Settings.Split('\n'));
        Service = Restart(null);
    }

    /// <summary>The next run of the program, with what the last one saved.</summary>
    public TestService Restart(byte[]? state, int networkLevel = VantoBase.NETLEVEL_LOW)
    {
        Service = new();
        Service.Init(138, Config.SERVICE_DEV, Config.SERVICE_PUB, state, networkLevel);
        return Service;
    }

    public void Dispose()
    {
        TestService.Remove();
        // A start that was called off ends the program, and with it all workers.
        java.lang.JThread.abort_ = false;
        // Nobody may find the server's address any more.
        Config.ReadServices(Server.Settings.Split('\n').Select(line => line[..(line.IndexOf('=') + 1)]));
        Machine.System = system;
        Server.Dispose();
        player.Dispose();
    }
}

sealed class TestService : VantoBase
{
    public TestService() => instance_ = this;

    /// <summary>What was saved last.</summary>
    public byte[] Saved { get; private set; } = [];

    /// <summary>Steps that the game adds to the start, and what the progress was at each of them.</summary>
    public static string[] Steps { get; set; } = [];
    public List<int> Progress { get; } = [];

    public static void Remove() => instance_ = null;

    /// <summary>Where several players share a server: this one is at the machine.</summary>
    public void Use() => instance_ = this;

    public int Saves { get; private set; }
    public int SavesToFail { get; set; }

    public override void Save()
    {
        Saves++;
        if (SavesToFail-- > 0)
            throw new IOException("disk full");
        Saved = Write();
    }

    public override void SaveAll() => Save();

    protected override void OnInit()
    {
        foreach (var step in Steps)
            AddStartProcess(step);
    }

    protected override void OnStart() => Progress.Add(GetStartProgress());
    protected override void OnStart(string processName) => Progress.Add(GetStartProgress());
}
