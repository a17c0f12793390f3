namespace Larkmoor.Tables.Story;

// Small things happen all the time: one page, one small gift. They start by date and fill the quiet months.
static partial class Story
{
    static void Scenes()
    {
        int id = 463;
        void Scene(int year, int month, string name, Talk talk, Command gift) => When($"0,3,{year},{year}&0,4,{month}", id++, name, talk, gift);

        Scene(1, 7, "nest on the tee", Wren(Pose.Think, ("一番のスタートに、/ひばりが巣をつくりました。/そっと、よけて打ちましょう。", "A lark is nesting on the first tee. Let's play around it. Quietly.")), Gift(hearts: 3));
        Scene(1, 9, "scarecrow gives directions", Wren(Pose.Smile, ("かかしに道を聞いた方が、/右と左、両方から/帰ってきました。", "Somebody asked the scarecrow for directions and came back from both.")), Gift(nature: 5));
        Scene(1, 11, "sheep wins the raffle", Wren(Pose.Hurrah, ("福引きの一等は、/ひつじでした。/賞品は芝刈り機です。", "First prize in the raffle went to a sheep. It was a lawn mower.")), Gift(money: 300));
        Scene(2, 1, "snow on the flags", Wren(Pose.Good, ("旗に雪がつもりました。/とけるまで、/白旗ではありません。", "There's snow on the flags. We are not surrendering.")), Gift(hearts: 3));
        Scene(2, 3, "first lark", Wren(Pose.Smile, ("今年はじめてのひばりです。/去年のいとこ、だそうです。", "The first lark of the year. A cousin of last year's, I'm told.")), Gift(nature: 5));
        Scene(2, 5, "fog", Wren(Pose.Think, ("霧でコースが一つ/消えました。/一時間で、戻りました。", "The fog took one of our holes away. It brought it back after an hour.")), Gift(money: 300));
        Scene(2, 8, "heather", Say(briar, Pose.Cry, ("ヒースが咲いた…。/すまん、花粉だ。/…花粉だとも。", "The heather is out... It's only the pollen. I said, pollen.")), Gift(nature: 5));
        Scene(2, 10, "runaway wheel", Say(marrow, Pose.Hurrah, ("荷車の車輪がはずれてね。/そのまま徒競走で/一等だったよ。", "My cart lost a wheel. The wheel went on and won the school race.")), Gift(hearts: 3));
        Scene(3, 1, "the old ball", Wren(Pose.Special, ("お客さまが球を一つ、/返しにきました。/おばさまの時代の、迷子です。", "Someone has returned a ball. It was lost in your aunt's days.")), Gift(hearts: 3));
        Scene(3, 4, "goldfish", Wren(Pose.Smile, ("金魚に見つめられたお客さまが/バーディーを出しました。/偶然だと思います。たぶん。", "A guest was stared at by the goldfish and made a birdie. Probably a coincidence.")), Gift(money: 300));
        Scene(3, 7, "lost hat", Say(jay, Pose.Hurrah, ("号外！/ぼうしが風で飛び、/ホールインワン！", "Extra! Hat blows away! Hat makes hole in one!")), Gift(nature: 5));
        Scene(3, 10, "bramble brothers", Wren(Pose.Think, ("ブランブル工務店が、/手押し車をさがしています。/音はするのに、姿がない。", "The Bramble brothers are looking for their wheelbarrow. I can hear them. I never see them.")), Gift(money: 300));
        Scene(4, 2, "ghost says sorry", Wren(Pose.Smile, ("夜中に「失礼」と声がして、/グリーンに足あとが/ありませんでした。", "Last night somebody said \"pardon me\" and left no footprints on the green.")), Gift(hearts: 3));
        Scene(4, 6, "egg", Say(slate, Pose.Smile, ("巣の中に、球が四つ。/うち三つは、たまごでした。/規則にありません。", "Four balls in a nest. Three of them were eggs. There is no rule for this.")), Gift(nature: 5));
        Scene(4, 11, "longest putt", Wren(Pose.Hurrah, ("きのう打ったパットが、/けさ入りました。", "Yesterday's putt went in this morning.")), Gift(hearts: 3));
        Scene(5, 3, "sheep choir", Wren(Pose.Smile, ("ひつじの合唱団です。/曲名は「めえ」。/二番も「めえ」です。", "The sheep have started a choir. The song is called Baa. So is the second verse.")), Gift(money: 300));
        Scene(5, 8, "soft ice", Say(slate, Pose.Think, ("ソフトクリームは用具か。/…個人的な調査です。", "Is soft ice golf equipment? I am asking for... research.")), Gift(hearts: 3));
        Scene(6, 1, "postcard from a ball", Say(jay, Pose.Good, ("ゲイル選手の迷子の球から/絵はがき！「元気です」！", "A postcard from one of Gale's lost balls! It says: \"Having a lovely time!\"")), Gift(nature: 5));
    }
}
