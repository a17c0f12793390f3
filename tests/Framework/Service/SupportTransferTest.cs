using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

/// <summary>
/// Follows one piece of data to the support and back, with SpOut and SpIn as the two ends and the
/// server's scripts to look at in between.
/// </summary>
public class SupportTransferTest
{
    [Fact]
    public void Data_travels_in_pieces_and_is_deleted_at_the_support_once_it_is_back()
    {
        using var stage = new ServiceStage();
        // One byte more than a piece holds is the smallest size that needs two. Random bytes from
        // a fixed seed would show pieces joined in the wrong order.
        var (data, progress) = (new byte[VantoBase.SupportPiece + 1], new Progress());
        new Random(1).NextBytes(data);
        VantoBase.SpOut(progress, data, "my\tsave ", "seed=1", new IOException("the pond is dry"));
        Assert.Equal(["info 0", "save 0", "save 1"], stage.Server.Received.Select(request => request["file"] + " " + request["index"]));
        // The tab and the space at the end are dropped from the name.
        Assert.EndsWith(") mysave", stage.Server.Received.First()["name"]);

        var support = stage.Server.Get<SupportScripts>();
        Assert.Contains("seed=1\nerror=IOException: the pond is dry", Assert.Single(support.Information));
        // Fetching also empties the support's files, so the key must be taken before the call.
        Assert.Equal(data, VantoBase.SpIn(progress, support.Files.Keys.Single()));
        Assert.Equal((100, 0), (progress.Value, support.Files.Count));
        Assert.Empty(VantoBase.SpIn("help1"));

        stage.Server.MakeTrouble("save.php", Trouble.Moved);
        Assert.ThrowsAny<IOException>(() => VantoBase.SpOut(data, null, null, null));
    }
}
