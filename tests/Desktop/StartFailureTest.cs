/*
 * Checks that StartFailure.CheckContent accepts a whole content folder, and names the file that
 * was cut off or the folder that is missing.
 */
using Larkmoor.Desktop;
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Desktop;

public class StartFailureTest
{
    [Fact]
    public void A_file_that_was_cut_off_or_left_behind_is_named()
    {
        using var content = new ContentCopy();
        // Must not throw, which shows that the failure below comes from the cut.
        StartFailure.CheckContent(content.Path);

        content.Cut("language.dat");
        Assert.EndsWith("language.dat", Assert.Throws<IOException>(() => StartFailure.CheckContent(content.Path)).Message);
        Assert.Contains("missing", Assert.ThrowsAny<IOException>(() => StartFailure.CheckContent(content.Path + "/missing")).Message);
    }
}
