/*
 * Reads back the requests that SpOut sent to the stage's server, to check where a save is split.
 */
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class SupportPiecesTest : IDisposable
{
    readonly ServiceStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// 1,048,576 bytes just fill one piece and one byte more opens a second; an empty save sends
    /// only its information.
    /// </summary>
    [Theory]
    [InlineData(0, "info 0")]
    [InlineData(1_048_576, "info 0, save 0")]
    [InlineData(1_048_577, "info 0, save 0, save 1")]
    public void Large_saves_travel_in_pieces(int length, string pieces)
    {
        VantoBase.SpOut(new byte[length], null, null, null);
        var received = stage.Server.Received.ToArray();
        Assert.Equal(pieces, string.Join(", ", received.Select(request => $"{request["file"]} {request["index"]}")));
        Assert.Equal(length, received.Skip(1).Sum(request => request.Body!.Length));
    }
}
