/*
 * Takes two pictures of a staged screen into a temporary data folder, checks that the game stands
 * still meanwhile and then goes on, and reads the first picture's size from its PNG header.
 */
using System.Buffers.Binary;

namespace Larkmoor.Tests.Framework.App;

public class CaptureTest
{
    [Fact]
    public void A_picture_of_the_screen_has_the_size_of_its_entry_and_the_game_goes_on_after_it()
    {
        var dataFolder = Machine.DataFolder;
        Machine.DataFolder = Directory.CreateTempSubdirectory("capture").FullName;
        try
        {
            var game = new Probe { IsMain = true };
            using var stage = new Stage(game);
            string[] files = null;
            stage.Forms.Capture2(stage.Surface, ["120:70,_small", ",_view"], saved => files = saved, true, false);
            game.Take();
            stage.Frames(39);
            Assert.DoesNotContain("update", game.Take());
            stage.Frames(2);
            Assert.Contains("update", game.Take());

            Assert.EndsWith("_small.png", files[0]);
            // A PNG has 8 bytes of signature, then 4 of length and 4 of type, so the width starts
            // at byte 16 and the height at 20, high byte first.
            var header = File.ReadAllBytes(files[0]).AsSpan(16);
            Assert.Equal((120, 70), (BinaryPrimitives.ReadInt32BigEndian(header), BinaryPrimitives.ReadInt32BigEndian(header[4..])));
            Assert.EndsWith("_view.png", files[1]);
        }
        finally
        {
            // Delete before restoring: until the next line Machine.DataFolder still names the
            // temporary folder.
            Directory.Delete(Machine.DataFolder, true);
            Machine.DataFolder = dataFolder;
        }
    }
}
