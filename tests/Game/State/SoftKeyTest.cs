/*
 * Checks that IsPushSoftLabel looks for the key under which the label is shown, left or right, and
 * takes the substitute key when neither side has a label.
 */
namespace Larkmoor.Tests.Game.State;

public class SoftKeyTest
{
    [Theory]
    [InlineData("メニュー", "", Canvas.KEY_SOFT1, true)]
    [InlineData("", "メニュー", Canvas.KEY_SOFT2, true)]
    [InlineData("メニュー", "戻る", Canvas.KEY_SOFT2, false)]
    [InlineData("", "", Canvas.KEY_3, true)]
    public void A_soft_key_counts_by_its_label(string left, string right, int key, bool isPushed)
    {
        using var stage = new HubStage();
        var canvas = Canvas.GetInstance();
        canvas.SetSoftLabel(left, right, null, null);
        canvas.UpdateSoftLabel();
        canvas.KeyClickImmediate(key);
        Assert.Equal(isPushed, stage.Hub.IsPushSoftLabel(AppData.SOFT_MENU, Canvas.KEY_3));
        // The first question uses up the press, so the same one again finds nothing.
        Assert.False(stage.Hub.IsPushSoftLabel(AppData.SOFT_MENU, Canvas.KEY_3));
        // The canvas is one shared instance, and a key left in its buffer could reach another
        // test.
        canvas.ClearKeyBuffer();
    }
}
