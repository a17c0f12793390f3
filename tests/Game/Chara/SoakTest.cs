/*
 * Gives RoadWorks a run of 6000 within a HubStage and expects at least 20 back.
 */
namespace Larkmoor.Tests.Game;

public sealed class SoakTest : IDisposable
{
    readonly HubStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>The bench does it for longer.</summary>
    [Fact]
    public void Nobody_gets_lost_while_ways_come_and_go() => Assert.InRange(new RoadWorks(1).Run(6000), 20, int.MaxValue);
}
