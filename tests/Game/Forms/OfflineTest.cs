/*
 * Plays a new game through one year of its calendar while an event listener notes the start of
 * connections, requests and name lookups in this process, and expects the list to stay empty. A
 * connection tried on purpose at the end must show up in the same list, because a deaf listener
 * would pass the first check too.
 */
using System.Diagnostics.Tracing;

namespace Larkmoor.Tests.Game.Forms;

public class OfflineTest
{
    /// <summary>Hears of every connection and request of this process.</summary>
    sealed class Connections : EventListener
    {
        /// <summary>
        /// Initialisers run before the base constructor, which may already report existing sources
        /// to the overrides, so the list is there in time.
        /// </summary>
        public readonly List<string> Begun = [];

        protected override void OnEventSourceCreated(EventSource source)
        {
            if (source.Name is "System.Net.Sockets" or "System.Net.Http" or "System.Net.NameResolution")
                EnableEvents(source, EventLevel.Informational);
        }

        protected override void OnEventWritten(EventWrittenEventArgs data)
        {
            if (data.EventName is "ConnectStart" or "RequestStart" or "ResolutionStart")
                Begun.Add(data.EventName);
        }
    }

    [Fact]
    public void Without_addresses_the_game_plays_a_year_and_asks_nobody()
    {
        using var connections = new Connections();
        using var resort = new ResortStage();
        var (calendar, frames) = (ResortStage.Hub.save_.ints, 0);
        for (var year = calendar[main.AppData.SAVEI_YEAR]; calendar[main.AppData.SAVEI_YEAR] == year; frames++)
        {
            ResortStage.Steps(1);
            // Steps draw nothing, so a whole frame is run in between, at 0, 1000, 2000 and so on.
            if (frames % 1000 == 0)
                resort.Game.Frame();
        }
        Assert.InRange(frames, 10_000, 30_000);
        Assert.Empty(connections.Begun);

        resort.Game.BackToTitle();
        Assert.Equal("", ResortStage.Hub.frmTitle_.GetLeftSoftLabel());

        // It would have been heard.
        Assert.ThrowsAny<IOException>(() => vanto.nexa.io.Http.Connect("http://127.0.0.1:1/", null, false));
        Assert.NotEmpty(connections.Begun);
    }
}
