/*
 * Registers what is said and done around competitions, from the first suggestion through the
 * choice of holes to the result, and then the same for the Lark Open. None of these events has a
 * condition here; each is known by its number. Wren speaks for ordinary competitions, while Briar
 * and Slate speak for the open. The placeholders <0> and <1> are counted anew for each event, so
 * what they stand for has to be read from its own texts.
 */
namespace Larkmoor.Tables.Story;

static partial class Story
{
    static void Competitions()
    {
        // Competition 1 is made known before Wren speaks and before the two menus open, so it is
        // already there when the player follows her advice. The languages name <0> and <1> in a
        // different order, which works because a placeholder goes by its number and not by its
        // position.
        On(377, "first competition suggested",
            KnowCompetition(1),
            Wren(Pose.Hurrah, ("<1>が、/<0>で/コンペを開きたいそうです！", "The <1> would like to hold a competition at <0>!"),
                ("メニューの「コース」から/<co=2c6cab>ゴルフコンペ</co>を選んで、/希望に合うコースを/決めましょう。", "In the menu choose Hole, then <co=2c6cab>Competitions</co>, and pick holes that suit them.")),
            OpenMenu(CompetitionMenu), OpenMenu(GroupMenu));
        On(378, "no competition", Wren(Pose.Think, ("今、開けるコンペは/ありません。", "There's no competition to hold right now.")));
        On(379, "first choice", Wren(Pose.Good, ("「高評価へのヒント」を見て、/どのコースが合うか/考えるのが楽しいんです。", "Look at the hints for a high score and think of your best hole. That's the fun of it.")));
        On(380, "first choice of holes", Wren(Pose.Good, ("使うコースを選びます。/希望に近いほど高得点です。", "Now choose the holes. The closer to their wishes, the higher the score.")));
        On(381, "choice of holes", Wren(Pose.Good, ("どのコースにしますか？", "Which holes shall it be?")));
        On(450, "four holes", Wren(Pose.Good, ("<0>選べます。/ゆっくりどうぞ。", "You may choose <0> holes. Take your time.")));
        On(312, "competition chosen", Wren(Pose.Good, ("このコンペですね！", "This one? Good choice!")));
        On(315, "too few holes", Wren(Pose.Think, ("コースの数が足りません。", "We need more holes for this.")));
        // The same refusal as 315 under a number of its own, because here Slate speaks and names
        // the open.
        On(410, "too few holes for the open", Say(slate, Pose.Think, ("オープン大会には、/もっとコースが必要です。/規則第7条。", "The Lark Open needs more holes. Rule seven.")));
        On(395, "not during a competition", Wren(Pose.Think, ("今はコンペ中です。/終わってからにしましょう。", "There's a competition on. Let's wait until it's over.")));
        On(448, "numbers are fixed now", Wren(Pose.Think, ("コンペ中は、番号を/変えられません。", "Holes can't be renumbered during a competition.")));
        On(316, "competition prepared", Wren(Pose.Good, ("<0>の準備開始！/選手はバスで来ます。", "Preparing the <0>! The players come by bus.")));
        // A notice with a picture instead of a speaker. Wren's cheer for the first competition is
        // a separate event, 400, so later ones can open with this notice alone.
        On(317, "competition starts", new Message(Picture.Happy, ("<0>、/いよいよ開幕です！", "The <0> begins!")));
        On(400, "first competition starts", Wren(Pose.Hurrah, ("順位は画面の上に出ます。/さあ、応援しましょう！", "The places are shown at the top. Let's cheer!")));
        On(318, "the party's comment", Say(party, Pose.Clap | Pose.SmilingFace, ("いいコースでした！/また開きましょう！", "What a lovely course! Let's do it again!")));
        On(376, "before the popularity", Nothing);
        On(390, "competition is over", Nothing);
        On(382, "competition over", Nothing);
        On(403, "nobody finished", new Message(Picture.Sad, ("<0>は、だれも/最後まで回れませんでした…", "Nobody finished the <0>...")));

        // The Lark Open
        On(414, "invitation to the open",
            Say(briar, Pose.Good, ("招待状じゃ。/ここで「ひばりオープン」を/開いてもらいたい。", "An invitation. We would like to hold the Lark Open here."),
                ("最強の6人が来る。/…負けてもよい。/泣くのは、わしの役目じゃ。", "Six champions are coming. You may lose. Crying is my job.")),
            KnowCompetition(0), OpenMenu(RivalMenu));
        // The six rivals are written into both texts here and in 414, so the number has to be
        // changed in four places.
        On(442, "first open starts", Say(slate, Pose.Good, ("ライバルは、6名です。/握手は1回、2秒まで。", "Six rivals. One handshake each, two seconds at most.")));
        On(411, "a rival speaks", Say(slate, Pose.Think, ("<0>、終了。/報告書には、「よい風」と/書いておきます。以上です。", "The <0> is over. In my report it says: \"Good wind.\" That is all.")));
        // Here <0> is the winner and <1> the resort, but in 413 <0> is the competition. The stone
        // is given in this event and not in 413, so a rival's victory brings words but no award.
        On(412, "our guest wins the open",
            Say(briar, Pose.Cry, ("<0>の優勝じゃ！/<1>の名が、/石に刻まれるぞ…ぐすっ。", "<0> has won! The name of <1> will be carved in stone... (sniff)")),
            Award(Place.VictoryStone));
        On(413, "a rival wins the open", Say(slate, Pose.Clap, ("<0>は、/ライバルの優勝です。/<1>の芝に、/キスをして帰りました。", "The <0> goes to a rival, who has kissed the turf of <1>.")));
        On(419, "first rival victory", Wren(Pose.Good, ("みんなと抱き合って/帰っていきましたね。/次は勝ちましょう！", "There were hugs for everybody at the gate. Next time we win!")));
        On(455, "the top open is won", Say(briar, Pose.Cry, ("7つの世界を制したか。/もう教えることは…/芝の名前くらいじゃ。", "Seven worlds, all won. There is nothing left to teach you. Except the names of the grasses.")));
    }
}
