/*
 * Registers the lessons for laying out a hole, the reasons why one can't be finished, and the
 * scenes once it is open. The first part leads through tee, pin, green, building and sign up to
 * the opening. The middle part has one event for each obstacle, so the player hears what exactly
 * is missing. None of the events has a condition here; each waits to be called by its number. Many
 * texts take names and counts through <0> and <1>, and both languages of a text must use the same
 * ones.
 */
namespace Larkmoor.Tables.Story;

// Laying out holes: the lessons, the refusals, the pride.
static partial class Story
{
    static void Holes()
    {
        // The promise of three steps sets the frame for the events after it: 360 and 361 are the
        // tee and the pin, 362 and 422 the green and the fairway, 423 and 398 the sign. Another
        // step in the lesson would make this text wrong.
        On(352, "first hole: start", Wren(Pose.Good,
            ("新しいコースを作りますよ！/やることは3つだけです。", "A new hole! It takes three steps."),
            ("1つ目は、スタートとピン。/2つ目は、グリーン。/3つ目は、コースガイドです。", "First tee and pin, then the green, then the guide sign.")));
        On(360, "first hole: tee", Wren(Pose.Good, ("まず、スタートの場所です。/クラブハウスの向こうの芝を/クリックして、「決定」を/押してください。", "First the tee, where play starts. Click the grass behind the club house, then Confirm.")));
        On(361, "first hole: pin", Wren(Pose.Good, ("次は、ピンです。遠いほど、/長いコースになります。/見えないほど遠くに置くのは、/だめですよ。", "Now the pin. The further away, the longer the hole. But not out of sight, please.")));
        On(362, "first hole: green", Wren(Pose.Good, ("グリーンの完成です！/フェアウェイが広いほど、/ボールが気持ちよく飛びます。", "That's a green! The more fairway there is, the better the balls fly.")));
        // The order matters for the player: the path comes first because the hole spreads through
        // each gap in it, as 324 shows later. Only then do green and fairway have a ground to
        // belong to.
        On(422, "first hole: building", Wren(Pose.Smile,
            ("コースは道で囲みます。/おばさまの古い道が、/そのまま使えますよ。すき間は/カート道でふさぎましょう。", "A hole needs a path all around. Your aunt's old one is still there. Close the gaps with cart path, or the hole escapes!"),
            ("ピンの下には、グリーン。/スタートからグリーンまでは、/フェアウェイをしきましょう。", "Now put green under the pin, and fairway from the tee to there.")));
        On(423, "first hole: sign", Wren(Pose.Good, ("コースガイドを1つ、/立ててください。/番号がわからないと、みんな/ひつじに道を聞くんです。", "One guide sign, please. Without a number the guests ask the sheep.")));
        // Names the button Back, as 399 names Next. If a label on the page changes, these texts
        // must change with it.
        On(398, "first hole: sign stands", Wren(Pose.Clap, ("いい場所です！/「戻る」を押すと、/次の手順が見られます。", "A good spot! Press Back to go on.")));
        // The 50G are part of both texts and not a placeholder, so a new price for wild trees must
        // be written in here as well.
        On(388, "first hole: clearing", Wren(Pose.Think, ("ゴルフエリアの木は、/「撤去」で片づけられます。/野生の木は50Gです。/自然ポイントが出ることも。", "Trees in the way? Under Build there is Remove. On the golf ground a wild tree costs 50G, and some leave nature points.")));
        On(399, "first hole: ready", Wren(Pose.Hurrah, ("全部そろいました！/「次へ」を押して、/オープンしましょう。", "Everything is in place. Press Next to open the hole!")));
        On(326, "next page", Wren(Pose.Good, ("<0>、/いいコースになりましたね。/次へ進みましょう。", "<0> is coming along. On to the next step.")));
        // The short counterpart to 360: whoever lays out a second hole isn't told again where to
        // click.
        On(397, "second hole: tee", Wren(Pose.Good, ("もうお手のものですね。", "You know how this works by now.")));

        On(304, "hole finished", new Message(Picture.Happy, ("<0>が/オープンしました！", "<0> is open!")));
        // Here <0> is the resort and <1> the hole, whereas in 304 the hole is <0>. Values that
        // suit one event can't simply be passed to the other.
        On(337, "first own hole",
            Wren(Pose.Hurrah, ("<0>に、/<1>が/できました！/おばさまも、お喜びでしょう。", "<0> has a new hole: <1>! Your aunt would be proud.")),
            Say(briar, Pose.Cry, ("わしはゴルフ場協会の/会長ブライアじゃ。/この芝、1本ずつピンと/立っておる…ぐすっ。", "I'm Briar, chairman of the Golf Association. This green... (sniff) ...every blade is standing up.")));

        On(305, "hole has no ground", Wren(Pose.Think, ("まだコースがありません。/フェアウェイをしきましょう。", "There is no hole yet. Lay some fairway first.")));
        On(306, "pin outside the hole", Wren(Pose.Think, ("ピンがコースの外です。/風で動いたわけでは…/ないですよね。", "The pin stands outside the hole. It wasn't the wind, was it?")));
        On(307, "hole overlaps", Wren(Pose.Think, ("赤いマスは、となりの/コースと重なっています。/赤いマスの横に道をしいて、/コースを分けましょう。", "The red tiles belong to another hole, too. Lay a path beside them, and each keeps its own.")));
        // The sign's name comes in as <0>, as the green's does in 309 and 310, so the sentence has
        // to read well with whatever name is filled in.
        On(308, "no guide sign", Wren(Pose.Think, ("<0>が、/まだ立っていません。/コースの中に1つ、どうぞ。", "There is no <0> yet. Put one up inside the hole.")));
        On(309, "no green", Wren(Pose.Think, ("<0>がありません。/ピンがさみしそうです。/足もとにしいてあげましょう。", "There is no <0>. The pin looks lonely: put some under it.")));
        On(310, "pin not on the green", Wren(Pose.Think, ("ピンは<0>の/上に立ててくださいね。", "The pin must stand on a <0>.")));
        On(321, "no way to the pin", Wren(Pose.Think, ("スタートからピンまで、/歩いて行けません。", "Nobody can walk from the tee to the pin.")));
        // Explains the yellow line once; 323 is the brief form for later holes.
        On(322, "first way", Wren(Pose.Good, ("道がつながりました！/黄色い線の中が、/このコースになります。", "There's a way through! All inside the yellow line will be the hole.")));
        On(323, "next way", Wren(Pose.Good, ("コースの形が決まりました。", "That's the shape of the hole.")));
        On(325, "pin off the way", Wren(Pose.Think, ("ピンがコースから/はみ出しています。", "The pin isn't on the hole.")));
        On(324, "hole grew", Wren(Pose.Special, ("<0>をどけたら、/コースが広がりました！/すき間を道でふさぎましょう。", "Without the <0> the hole has spread! Let's close the gap.")));
        On(449, "too little green", Wren(Pose.Think, ("<0>は、/グリーンが小さめです。/広げておくと、パットの前に/ひと息つけますよ。", "<0> has very little green. Give them room to breathe before the putt.")));
        // The refusal ends in the rank menu, so the player sees at once what the next star takes.
        // <0> is the number of stars so far, and the Japanese adds the counter itself, so a bare
        // number is needed.
        On(386, "too many holes for the rank", Wren(Pose.Think, ("星が<0>つのうちは、/これ以上増やせません。/次の星の条件は役場の/「ランクアップ」にあります。", "Stars so far: <0>. Before another hole we need another star. What it takes is in the Office, under Rank Up.")), OpenMenu(RankMenu));
        On(387, "as many holes as possible", Wren(Pose.Hurrah, ("もう置く場所がないくらい、/コースでいっぱいです！", "There's not a spot left for another hole!")));
        On(407, "hole renumbered", Wren(Pose.Good, ("<0>は、/<1>番コースになりました。", "<0> is now number <1>.")));
        // 408 and 409 have the same cause, a thing shared by two holes, but one refuses moving and
        // the other removing.
        On(408, "cannot move: overlap", Wren(Pose.Think, ("ほかのコースと重なって/いるので動かせません。", "Two holes share this. It can't be moved.")));
        On(409, "cannot remove: overlap", Wren(Pose.Think, ("ほかのコースと重なって/いるので撤去できません。", "Two holes share this. It can't be removed.")));
        On(444, "no hole can be reached", Wren(Pose.Cry, ("どのコースにも行けません！/通路がつながっているか、/確かめてください。", "Nobody can get to a hole! Please check the paths.")));
        On(359, "first shot on the second hole", LookAt(Sight.FirstShot), Wren(Pose.Hurrah, ("<0>で、/はじめての一打です！", "The first shot on <0>!")));
        // The four terms are the four in each row that Ranks.Build adds. If a row there gets more
        // or fewer, both texts here have to follow.
        On(384, "second hole played",
            Say(briar, Pose.Good, ("ふむ。新しいコースか。/カップの音も、よかったぞ。", "Hm. A new hole. Even the cup has a good sound."),
                ("星がほしければ、役場の/「ランクアップ」の条件を/4つそろえるのじゃ。/…涙ではない。インクじゃ。", "If you want a star, meet the four terms under Rank Up in your office. That is not a tear. It's ink.")),
            OpenMenu(RankMenu));
        On(402, "strengthening opened", Wren(Pose.Good, ("自然ポイントを使うと、/コースに置いたものを/強化できます。", "Spend nature points here to improve the things on a hole.")));
        On(383, "hole object at its best", Wren(Pose.Hurrah, ("<0>は、/もう最高の出来です。/まぶしくて、見えません。", "The <0> can't get any better. It's already dazzling.")));
    }
}
