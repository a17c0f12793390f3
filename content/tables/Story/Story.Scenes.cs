/*
 * Adds small dated events to the shared list events. Each call of the local function Scene turns a
 * year and a month into a condition, takes the next number and hands one talk and one gift to
 * When. Files calls this method once, then sorts the list by number and writes talk.txt and
 * events.txt from it. The condition is not Never, so these events start by themselves. The order
 * of the calls fixes the numbers, the dates fix when a scene comes.
 */
namespace Larkmoor.Tables.Story;

// Small things happen all the time: one page, one small gift. They start by date and fill the quiet months.
static partial class Story
{
    /// <summary>
    /// Files runs this only while events is empty. The counter starts anew with each run, so a
    /// second one would add the same numbers again.
    /// </summary>
    static void Scenes()
    {
        // Counts up through the calls in the order they are written: the 41 scenes take 463 to
        // 503. Other events must keep out of that range, as Files throws when two share a number.
        // A scene put between two others moves the numbers of those after it; one put at the end
        // takes 504.
        int id = 463;
        // Both terms have to hold: year 4 and month 4 give "0,3,4,4&0,4,4". id++ hands on the
        // number before raising it, so the first scene gets 463 itself.
        void Scene(int year, int month, string name, Talk talk, Command gift) => When($"{InYear(year)}&{FromMonth(month)}", id++, name, talk, gift);

        // The script becomes "2,n&46,3": n is the talk's place in talk.txt, and "46,3" is what
        // Gift writes for three hearts.
        Scene(4, 4, "nest on the tee", Wren(Pose.Think, ("1番コースのスタートに、/ひばりが巣を作りました。/そっと、よけて打ちましょう。", "A lark is nesting on the first tee. Let's play around it. Quietly.")), Gift(hearts: 3));
        Scene(5, 1, "scarecrow gives directions", Wren(Pose.Smile, ("かかしに道を聞いた方が、/迷子になりました。/右手で右を、左手で左を/指していたそうです。", "Somebody asked the scarecrow for directions and came back from both.")), Gift(nature: 5));
        // The earliest date of all, yet third in number with 465. Dates need not follow the order
        // of the calls, as each scene waits for its own condition.
        Scene(1, 11, "sheep wins the raffle", Wren(Pose.Hurrah, ("福引きの1等が出ました。/当てたのは、ひつじです。/賞品は芝刈り機です。", "First prize in the raffle went to a sheep. It was a lawn mower.")), Gift(money: 300));
        Scene(2, 1, "snow on the flags", Wren(Pose.Good, ("旗に雪がつもりました。/白旗ではありませんよ。/まだまだ、やれます！", "There's snow on the flags. We are not surrendering.")), Gift(hearts: 3));
        Scene(2, 3, "first lark", Wren(Pose.Smile, ("今年はじめてのひばりです。/去年のひばりの、/いとこだそうです。", "The first lark of the year. A cousin of last year's, I'm told.")), Gift(nature: 5));
        // Gift looks at money first and writes "0,300". It writes one kind only, so a call that
        // named money and hearts together would pass on just the money.
        Scene(2, 5, "fog", Wren(Pose.Think, ("霧がコースを1つ/持っていきました。/1時間で返してくれました。", "The fog took one of our holes away. It brought it back after an hour.")), Gift(money: 300));
        // Wren is Say with a fixed speaker; anyone else needs Say and a pair of their own. Here
        // briar and Cry start the talk's row with 0, 3 and 8.
        Scene(2, 8, "heather", Say(briar, Pose.Cry, ("ヒースが咲いた…。/すまん、花粉じゃ。/…花粉じゃと言うとる。", "The heather is out... It's only the pollen. I said, pollen.")), Gift(nature: 5));
        Scene(2, 10, "runaway wheel", Say(marrow, Pose.Hurrah, ("荷車の車輪がはずれてね。/そのまま転がって、小学校の/かけっこで1等だったよ。", "My cart lost a wheel. The wheel went on and won the school race.")), Gift(hearts: 3));
        Scene(3, 1, "the old ball", Wren(Pose.Special, ("お客さまがボールを1つ/返しに来てくれました。/おばさまの時代の、/迷子のボールです。", "Someone has returned a ball. It was lost in your aunt's days.")), Gift(hearts: 3));
        Scene(3, 4, "goldfish", Wren(Pose.Smile, ("金魚に見つめられた方が、/バーディーを出しました。/ぐうぜんです。…たぶん。", "A guest was stared at by the goldfish and made a birdie. Probably a coincidence.")), Gift(money: 300));
        Scene(3, 7, "lost hat", Say(jay, Pose.Hurrah, ("号外！ぼうしが風で飛んだ！/そのまま、ホールインワン！", "Extra! Hat blows away! Hat makes hole in one!")), Gift(nature: 5));
        Scene(3, 10, "bramble brothers", Wren(Pose.Think, ("ブランブル工務店が、/手押し車をさがしています。/声はするのに、姿を/見たことがありません。", "The Bramble brothers are looking for their wheelbarrow. I can hear them. I never see them.")), Gift(money: 300));
        Scene(4, 2, "ghost says sorry", Wren(Pose.Smile, ("夜中に「失礼」と声がして、/グリーンには足あとが/ありませんでした。", "Last night somebody said \"pardon me\" and left no footprints on the green.")), Gift(hearts: 3));
        Scene(4, 6, "egg", Say(slate, Pose.Smile, ("巣の中に、ボールが4つ。/うち3つは、たまごでした。/規則にありません。", "Four balls in a nest. Three of them were eggs. There is no rule for this.")), Gift(nature: 5));
        Scene(4, 11, "longest putt", Wren(Pose.Hurrah, ("きのう打ったパットが、/けさ、入りました。", "Yesterday's putt went in this morning.")), Gift(hearts: 3));
        Scene(5, 3, "sheep choir", Wren(Pose.Smile, ("ひつじの合唱団です。/曲の名前は「めえ」。/歌詞も、ずっと「めえ」です。", "The sheep have started a choir. The song is called Baa. So is the second verse.")), Gift(money: 300));
        Scene(5, 8, "soft ice", Say(slate, Pose.Think, ("ソフトクリームは、/ゴルフ用具と言えるか。/…個人的な調査です。", "Is ice cream golf equipment? I am asking for... research.")), Gift(hearts: 3));
        Scene(6, 1, "postcard from a ball", Say(jay, Pose.Good, ("ゲイル選手の迷子の/ボールから、絵はがきです！/「元気です」！", "A postcard from one of Gale's lost balls! It says: \"Having a lovely time!\"")), Gift(nature: 5));

        // The counter runs on across the gap, so this is 481. It is sorted behind 480, although
        // its year 4 comes before that scene's year 6.
        Scene(4, 9, "a tunnel", Wren(Pose.Smile, ("モグラがグリーンから/厨房までトンネルを/掘りました。いつも、/お茶の時間に来ます。", "A mole has dug a tunnel from the green to the kitchen. It comes at teatime.")), Gift(nature: 5));
        Scene(5, 6, "no wind", Say(jay, Pose.Hurrah, ("号外！風が、お休み！/旗も今日は/すわっています！", "Extra! The wind takes a day off! All flags are sitting down!")), Gift(nature: 5));
        Scene(5, 11, "cousins", Wren(Pose.Think, ("だれかのいとこが来ました。/べつのだれかのいとこは/来られない、と言いに。", "Somebody's cousin came to say that somebody else's cousin can't come.")), Gift(hearts: 3));
        Scene(6, 4, "hedgehog", Say(slate, Pose.Think, ("スタートの列に、/ハリネズミが1匹。/2組に順番をゆずりました。/…模範的です。", "There is a hedgehog in the queue for the first tee. It let two parties pass. Exemplary.")), Gift(money: 300));
        // Ends the search of year 3, month 10, so its date has to stay the later one.
        Scene(6, 7, "the wheelbarrow", Wren(Pose.Hurrah, ("ブランブル工務店の/手押し車、ありました！/べつの手押し車の、下に。", "The Bramble brothers have found their wheelbarrow! It was under the other wheelbarrow.")), Gift(nature: 5));
        Scene(6, 10, "cart for sale", Say(marrow, Pose.Smile, ("荷車が売れたんだけどね。/持って帰る荷車がないって、/返しに来たよ。", "I sold a man my cart. He had nothing to carry it home in, so I have it back.")), Gift(hearts: 3));
        Scene(7, 1, "curling", Wren(Pose.Smile, ("池がこおって、カモたちが/カーリングをしています。/3対2でカモの勝ちです。", "The pond is frozen and the ducks are curling. Three to two for the ducks.")), Gift(nature: 5));
        Scene(7, 4, "the forty-first green", Say(briar, Pose.Cry, ("芝の緑は40種類ある。/今日、41番目の緑を/見つけた…ぐすっ。", "There are forty kinds of green. Today I have found the forty-first... (sniff)")), Gift(nature: 5));
        Scene(7, 7, "letter to the editor", Say(jay, Pose.Hurrah, ("ひつじから、本紙に投書！/…その手紙を、/ひつじが食べました！", "The sheep have written to the editor! Then they ate the letter!")), Gift(money: 300));
        Scene(7, 10, "one lost, three found", Wren(Pose.Think, ("ボールを1つなくした方が、/3つ見つけて来ました。/2回、数え直しました。", "A guest lost one ball and came back with three. I have counted twice.")), Gift(hearts: 3));
        Scene(8, 2, "rule ninety-one", Say(slate, Pose.Think, ("規則第91条。/雪だるまは、パットの線上に/立たないこと。/…本人は、検討中です。", "Rule ninety-one: no snowmen on the putting line. He is considering it.")), Gift(nature: 5));
        Scene(8, 5, "cuckoo", Wren(Pose.Good, ("カッコウが「フォアー！」と/鳴くようになりました。/みんな、頭をかかえます。/カモもです。", "The cuckoo has learnt to call \"fore\". Everybody ducks. Even the ducks.")), Gift(nature: 5));
        Scene(8, 11, "a quiet customer", Say(marrow, Pose.Think, ("霧の中で1時間、無口な/お客さんと商談をしたよ。/…かかしだったけどね。", "I haggled in the fog for an hour with a very quiet gentleman. It was the scarecrow.")), Gift(hearts: 3));
        // Looks back to the scarecrow's directions of year 5 and makes no sense before them.
        Scene(9, 2, "letter for the scarecrow", Wren(Pose.Smile, ("かかしに手紙です。/「道を教えてくれて、/ありがとう」。/…どちらの道でしょう。", "The scarecrow has had a letter. It thanks him for the directions. I wonder which ones.")), Gift(nature: 5));
        Scene(9, 5, "an old scorecard", Say(briar, Pose.Cry, ("おばさまの得点表じゃ。/ひつじの歯形がある。/今のひつじと、同じじゃ…！", "Your aunt's scorecard! A sheep has bitten it. The same bite as today's... (sniff)")), Gift(nature: 5));
        Scene(9, 8, "weather report", Say(jay, Pose.Good, ("あしたの天気！/晴れ、ときどきボール！/頭の上にご注意！", "Tomorrow's weather: sunny, with a few golf balls. Mind your heads!")), Gift(money: 300));
        Scene(9, 11, "a bucket for buckets", Wren(Pose.Hurrah, ("バケツが増えすぎて、/数えきれません。もっと/大きいバケツをください。", "We have too many buckets to count. I'll need a bigger bucket.")), Gift(hearts: 3));
        Scene(10, 2, "a laugh", Say(slate, Pose.Smile, ("3時40分、笑いました。/原因は、ひつじです。/証人も、ひつじです。", "I laughed at twenty to four. It was because of a sheep. The sheep is my witness.")), Gift(nature: 5));
        // The nest on the first tee is from year 4, month 4; this date must stay behind it.
        Scene(10, 8, "the lark moves", Wren(Pose.Smile, ("ひばりが巣を9番コースに/移しました。/1番は人気がありすぎて、/落ちつかないそうです。", "The lark has moved her nest to number nine. Number one has become too popular for her.")), Gift(nature: 5));
        // "Again" refers to the runaway wheel of year 2.
        Scene(10, 11, "the wheel comes home", Say(marrow, Pose.Hurrah, ("車輪が、また家出してね。/帰ってきたら、/小さい車輪を連れてたよ。", "My wheel ran away again. It has come home with a little one.")), Gift(hearts: 3));
        // Keeps month 3, like the first lark of year 2, because the page speaks of the year's
        // first lark.
        Scene(11, 3, "grandchildren", Wren(Pose.Smile, ("今年の初ひばりは、/孫を連れてきました。/もう歌えますよ。…ほぼ。", "The first lark of the year has brought her grandchildren. They can sing already. Mostly.")), Gift(nature: 5));
        // The research began in year 5. Counting that year as the first, year 11 is the seventh,
        // so a new date for either scene needs new wording here.
        Scene(11, 8, "more research", Say(slate, Pose.Think, ("ソフトクリームの調査は、/7年目に入りました。/結論を出すには、/あと1本、必要です。", "My research on ice cream is in its seventh year. I need one more sample.")), Gift(money: 300));
        // Last both in number, 503, and in date. It refers to the fog of year 2.
        Scene(12, 1, "the fog brings it back", Wren(Pose.Good, ("霧が、旗を1本、/返しに来ました。/借りていたのを、/忘れていたそうです。", "The fog has brought back a flag. It had forgotten that it borrowed one.")), Gift(hearts: 3));
    }
}
