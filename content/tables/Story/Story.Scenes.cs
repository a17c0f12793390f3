namespace Larkmoor.Tables.Story;

// Small things happen all the time: one page, one small gift. They start by date and fill the quiet months.
static partial class Story
{
    static void Scenes()
    {
        int id = 463;
        void Scene(int year, int month, string name, Talk talk, Command gift) => When($"0,3,{year},{year}&0,4,{month}", id++, name, talk, gift);

        Scene(1, 7, "nest on the tee", Wren(Pose.Think, ("一番ホールのティーに、/ひばりが巣をつくりました。/そっと、よけて打ちましょう。", "A lark is nesting on the first tee. Let's play around it. Quietly.")), Gift(hearts: 3));
        Scene(1, 9, "scarecrow gives directions", Wren(Pose.Smile, ("かかしに道を聞いた方が、/右と左、両方から/帰ってきました。", "Somebody asked the scarecrow for directions and came back from both.")), Gift(nature: 5));
        Scene(1, 11, "sheep wins the raffle", Wren(Pose.Hurrah, ("一等を当てたのは、/ひつじでした。/賞品は芝刈り機です。", "First prize in the raffle went to a sheep. It was a lawn mower.")), Gift(money: 300));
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

        Scene(4, 9, "a tunnel", Wren(Pose.Smile, ("モグラが、グリーンから/厨房まで近道を/掘りました。/お茶の時間に来ます。", "A mole has dug a tunnel from the green to the kitchen. It comes at teatime.")), Gift(nature: 5));
        Scene(5, 6, "no wind", Say(jay, Pose.Hurrah, ("号外！風がお休み！/旗も、きょうは/すわっています！", "Extra! The wind takes a day off! All flags are sitting down!")), Gift(nature: 5));
        Scene(5, 11, "cousins", Wren(Pose.Think, ("だれかのいとこが、/べつのだれかのいとこは/来られない、と/伝えに来ました。", "Somebody's cousin came to say that somebody else's cousin can't come.")), Gift(hearts: 3));
        Scene(6, 4, "hedgehog", Say(slate, Pose.Think, ("スタートの列に、/ハリネズミが一匹。/二組に順番をゆずりました。/…模範的です。", "There is a hedgehog in the queue for the first tee. It let two parties pass. Exemplary.")), Gift(money: 300));
        Scene(6, 7, "the wheelbarrow", Wren(Pose.Hurrah, ("ブランブル工務店の/手押し車、ありました！/べつの手押し車の、下に。", "The Bramble brothers have found their wheelbarrow! It was under the other wheelbarrow.")), Gift(nature: 5));
        Scene(6, 10, "cart for sale", Say(marrow, Pose.Smile, ("荷車が売れたんだけどね。/運ぶ荷車がないからって、/返しに来たよ。", "I sold a man my cart. He had nothing to carry it home in, so I have it back.")), Gift(hearts: 3));
        Scene(7, 1, "curling", Wren(Pose.Smile, ("池がこおって、カモが/カーリングをしています。/三対二で、カモの勝ち。", "The pond is frozen and the ducks are curling. Three to two for the ducks.")), Gift(nature: 5));
        Scene(7, 4, "the forty-first green", Say(briar, Pose.Cry, ("芝の緑は四十種類ある。/きょう、四十一番目を/見つけた…ぐすっ。", "There are forty kinds of green. Today I have found the forty-first... (sniff)")), Gift(nature: 5));
        Scene(7, 7, "letter to the editor", Say(jay, Pose.Hurrah, ("ひつじが本紙に投書！/その手紙を、/ひつじが食べました！", "The sheep have written to the editor! Then they ate the letter!")), Gift(money: 300));
        Scene(7, 10, "one lost, three found", Wren(Pose.Think, ("球を一つなくした方が、/三つ見つけてきました。/二回、数えました。", "A guest lost one ball and came back with three. I have counted twice.")), Gift(hearts: 3));
        Scene(8, 2, "rule ninety-one", Say(slate, Pose.Think, ("規則第九十一条。/雪だるまは、パットの線に/立たないこと。/…本人は、検討中です。", "Rule ninety-one: no snowmen on the putting line. He is considering it.")), Gift(nature: 5));
        Scene(8, 5, "cuckoo", Wren(Pose.Good, ("カッコウが「フォア！」と/鳴くようになりました。/みんな、ふせます。/カモも、ふせます。", "The cuckoo has learnt to call \"fore\". Everybody ducks. Even the ducks.")), Gift(nature: 5));
        Scene(8, 11, "a quiet customer", Say(marrow, Pose.Think, ("霧の中で一時間、/無口なお客と商談さ。/…かかしだったよ。", "I haggled in the fog for an hour with a very quiet gentleman. It was the scarecrow.")), Gift(hearts: 3));
        Scene(9, 2, "letter for the scarecrow", Wren(Pose.Smile, ("かかしに手紙です。/「道を教えてくれて、/ありがとう」。/…どちらの道でしょう。", "The scarecrow has had a letter. It thanks him for the directions. I wonder which ones.")), Gift(nature: 5));
        Scene(9, 5, "an old scorecard", Say(briar, Pose.Cry, ("おばさまの得点表だ。/ひつじの歯形がある。/いまのひつじと同じだ…！", "Your aunt's scorecard! A sheep has bitten it. The same bite as today's... (sniff)")), Gift(nature: 5));
        Scene(9, 8, "weather report", Say(jay, Pose.Good, ("あすの天気！/晴れ、ときどき球！/頭の上にご注意！", "Tomorrow's weather: sunny, with a few golf balls. Mind your heads!")), Gift(money: 300));
        Scene(9, 11, "a bucket for buckets", Wren(Pose.Hurrah, ("バケツが増えすぎました。/数えるためのバケツを、/一つください。", "We have too many buckets to count. I'll need a bigger bucket.")), Gift(hearts: 3));
        Scene(10, 2, "a laugh", Say(slate, Pose.Smile, ("三時四十分、笑いました。/原因は、ひつじです。/証人も、ひつじです。", "I laughed at twenty to four. It was because of a sheep. The sheep is my witness.")), Gift(nature: 5));
        Scene(10, 8, "the lark moves", Wren(Pose.Smile, ("ひばりが、巣を九番に/移しました。/一番は人気がありすぎて、/落ちつかないそうです。", "The lark has moved her nest to number nine. Number one has become too popular for her.")), Gift(nature: 5));
        Scene(10, 11, "the wheel comes home", Say(marrow, Pose.Hurrah, ("車輪がまた家出してね。/帰ってきたら、/小さいのを連れてたよ。", "My wheel ran away again. It has come home with a little one.")), Gift(hearts: 3));
        Scene(11, 3, "grandchildren", Wren(Pose.Smile, ("ことしの初ひばりは、/孫をつれてきました。/もう歌えます。/…ほぼ。", "The first lark of the year has brought her grandchildren. They can sing already. Mostly.")), Gift(nature: 5));
        Scene(11, 8, "more research", Say(slate, Pose.Think, ("ソフトクリームの調査は、/六年目に入りました。/結論には、あと一つ/必要です。", "My research on soft ice is in its sixth year. I need one more sample.")), Gift(money: 300));
        Scene(12, 1, "the fog brings it back", Wren(Pose.Good, ("霧が、旗を一本/返しに来ました。/借りていたのを、/忘れていたそうです。", "The fog has brought back a flag. It had forgotten that it borrowed one.")), Gift(hearts: 3));
    }
}
