/*
 * Checks that Phrases.Fold puts break tags between the phrases of Japanese text, so that a line
 * keeps to the given width, here 14.25, and that it hands back unchanged a text in which it finds
 * no such place.
 */
using form;

namespace Larkmoor.Tests.Game.SmallScreens;

public class PhrasesTest
{
    /// <summary>
    /// In the second row the tags for picture and colour come through whole; only a break is added.
    /// </summary>
    [Theory]
    [InlineData("画面をスクロールしながら建てる場所を選びます。建物をタッチしながら動かせば細かい調整もできます。",
        "画面をスクロールしながら<br>建てる場所を選びます。<br>建物をタッチしながら動かせば<br>細かい調整もできます。")]
    [InlineData("<pic=a><co=1>動物</co>の特徴が<co=1>100点</co>以上のｺｰｽを作成し利用してもらう。", "<pic=a><co=1>動物</co>の特徴が<co=1>100点</co>以上の<br>ｺｰｽを作成し利用してもらう。")]
    // A full stop hangs over the edge, and what has no phrases stays as it is.
    [InlineData("ここから先は、たくさんのお客さま", "ここから先は、<br>たくさんのお客さま")]
    [InlineData("ちょうど14文字で終わる文です。", "ちょうど14文字で終わる文です。")]
    [InlineData("ただひたすらにひらがなだけでつづくことば", "ただひたすらにひらがなだけでつづくことば")]
    [InlineData("English breaks its lines by itself, wherever it likes.", "English breaks its lines by itself, wherever it likes.")]
    public void Lines_end_with_a_phrase(string text, string folded) => Assert.Equal(folded, Phrases.Fold(text, 14.25f));
}
