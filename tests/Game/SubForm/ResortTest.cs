using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

/// <summary>Tests of small screens over a new resort. It begins after the fields of the test are set: what comes from it belongs into the constructor.</summary>
public abstract class ResortTest : IDisposable
{
    private protected readonly ResortStage resort = new();

    protected static AppData Hub => ResortStage.Hub;
    protected static UserData State => UserData.GetInstance();
    protected static SubForm? Top => GameStage.Forms.GetTopForm() as SubForm;

    /// <summary>-1 when no small screen is open.</summary>
    protected static int TopType => Top?.type_ ?? -1;

    public void Dispose() => resort.Dispose();
}
