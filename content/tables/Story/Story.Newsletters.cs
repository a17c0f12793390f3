/*
 * Registers the sheets of the newspaper, each as an event with a title and a body in Japanese and
 * English. Sheet makes the event; LateSheet makes two, one that waits and one that is the sheet.
 * Two sheets carry a condition of their own, 200 and 217; the rest have Never and come when
 * something starts them by number. Figures such as years, places and counts of holes are mostly
 * written into the texts, so a sheet fits just the milestone it was written for.
 */
namespace Larkmoor.Tables.Story;

// The Lark Post: one sheet for every milestone.
static partial class Story
{
    static void Newsletters()
    {
        // The event's name is made from the English title, so a new title there renames the event,
        // while a change to the Japanese one doesn't. As a default value, Never has to be a
        // constant.
        void Sheet(int id, Text title, Text body, string when = Never) => When(when, id, $"news: {title.En}", new News(title, body));
        // Two months after what it tells of, when that has brought up enough by itself. Saves hold what waits, so the sheet is an event
        // of its own: that keeps its number.
        void LateSheet(int id, int sheet, Text title, Text body)
        {
            // The wait of 3600 is two months, so one month is 1800. LateSheet(210, 456, ...) shows
            // how it goes: 210 starts the wait, and when it is over, Start(456) brings the sheet.
            // Whoever reports the milestone must therefore use 210; starting 456 would print the
            // news without the wait.
            On(id, $"soon in the news: {title.En}", Later(3600), Start(sheet));
            // Passes no condition, so the sheet gets Never and can't come by a condition of its
            // own before the wait is over.
            Sheet(sheet, title, body);
        }

        // Needs nobody to start it: the condition joins the first year, the fourth month and the
        // fourth week with &.
        Sheet(200, ("創刊のごあいさつ", "The first Lark Post"), ("今日から、ひばりが/記事を運びます。/落とし物：レーキが1本、/ボールが205個。", "From today the larks carry the news. Found: one rake, 205 balls."), $"{InYear(1)}&{FromMonth(4)}&{FromWeek(4)}");
        Sheet(201, ("地図にのりました", "A spot on the map"), ("新しい地図に小さな点が/つきました。わたしたちです。/そこだけ芝のにおいがすると、/評判になっています。/次の星をめざしましょう！", "There is a new dot on the map. It is us. Some say the paper smells of turf there. On to the next star!"));
        Sheet(202, ("寄り道の名所に", "Worth a detour"), ("「道に迷って来た」という/お客さまが、また来ました。/今度は、わざわざです。/いすを増やすことにします。", "The man who came because he was lost has come again. This time on purpose. We are buying more chairs."));
        Sheet(203, ("時刻表にのりました", "On the train timetable"), ("鉄道会社が駅の名前を/思い出してくれました。/列車はまだ止まりませんが、/運転士さんが手をふります。", "The railway has remembered our name. The train does not stop yet. But the driver waves."));
        Sheet(204, ("列車が止まります", "The train stops"), ("1日1回、1分間だけです。/降りるのに1分、/お礼を言うのに1分。/駅長は時計を止めました。", "Once a day, for one minute. It takes a minute to get off and a minute to say thank you. The station master has stopped the clock."));
        Sheet(205, ("これがラークムーア", "This is Larkmoor"), ("5つ目の星が届きました。/レン主任はバケツに入れて/みがいています。/まぶしくて眠れないと、/ひばりから投書がありました。", "The fifth star has come. Wren keeps it in a bucket and polishes it. The larks have written to us. They would like curtains."));
        // The Japanese title speaks of the tenth year, the English one doesn't, so the event is
        // just called "news: A letter".
        Sheet(206, ("10年目の手紙", "A letter"), ("「わたしは、ここで最後の/優勝者になりました。/キャディはアイアンおばば。/クラブは1本で足りました。/あとは芝が知っています。/おばより」", "\"I was the last champion here. Granny Iron was my caddie. One club was enough. The turf knows the rest. Your aunt.\""));
        Sheet(207, ("20年", "Twenty years"), ("オークの木が協会の塔より/高くなりました。協会は、/塔をのばす計画です。", "The oak has outgrown the association's tower. There are plans to raise the tower."));
        Sheet(208, ("50年", "Fifty years"), ("ひつじのひ孫たちが、/6番コースを刈り終えました。/…ほぼ。", "The great-grandchildren of the sheep have finished mowing number six. Mostly."));
        // <0> is the resort and <1> the hole. The Japanese names the resort first and the English
        // the hole, so the numbers must stay with their meaning when a sentence is turned round.
        // Sheets 221 to 224 use the same two.
        Sheet(209, ("2番、オープン", "Number two is open"), ("<0>に/「<1>」が/オープン！最初の拍手は、/ひつじ飼いさんからでした。", "The first applause for <1> at <0>. It was the shepherd who clapped."));
        // The first number is the event that waits, the second the sheet itself. The body uses <0>
        // and <1>, so the resort and the party have to last through the two months until 456 is
        // shown.
        LateSheet(210, 456, ("はじめてのコンペ", "Our first competition"), ("<0>で/<1>が/コンペを開きました。/優勝者は「おなかすいた」。/次は仲間も連れてきます。", "The <1> held a competition at <0>. The winner's speech: \"I'm hungry.\" Next time they will bring friends."));
        Sheet(211, ("宣伝の効果", "Advertising works"), ("ジェイ宣伝部長の声が、/となり町まで届きました。/お客さまが増えました。/耳せんも売れています。", "Jay was heard in the next town. We have more guests now. Earplugs are selling well, too."));
        Sheet(212, ("山ができました", "A mountain moves in"), ("ひざの高さの山ですが、/もう3人が登りました。/みなさん、日帰りの予定です。", "It is knee-high, and three people have already climbed it. They hope to be back for supper."));
        Sheet(213, ("昔の9番コース", "The old ninth"), ("ヒースの下から、絹のような/芝が出てきました。/おばさまのグリーンです。/会長の涙で、水やりの/必要がありません。", "Under the heather we found silky turf: your aunt's green. The chairman has wept so much that it needs no watering."));
        Sheet(214, ("8本うでのキャディ", "Eight arms"), ("マダコさまは8人分の/クラブを一度に運びます。/おつりも早いと評判です。", "The Great Octopus caddies for eight at once. Very quick with the change, too."));
        Sheet(215, ("湯けむりだより", "Steam"), ("温泉がわきました。/99まで数えて出ましょう。/100まで数えた方が、/まだ入っています。", "We have a hot spring. Please count to ninety-nine and get out. Someone counted to a hundred and is still in there."));
        Sheet(216, ("4人で1つ", "A table for four"), ("まるいテーブルが届きました。/角がないので、けんかも/起きません。", "A round table has arrived. It has no corners, so nobody has to sit in one."));
        // Comes by the calendar, from the eighth month of the eighth year, and not by anything the
        // guests have done, whatever the story says.
        Sheet(217, ("コースを知りつくす", "By heart"), ("目をとじて1番コースを/回ったお客さまがいます。/池のことは忘れていました。", "A guest has played number one with his eyes shut. He had forgotten the pond."), $"{InYear(8)}&{FromMonth(8)}");
        Sheet(218, ("Ｃランクの腕前", "Skill: C"), ("お客さまの中にＣランクの/腕前の方があらわれました。/ご本人は「風のおかげ」と。", "One of our guests has reached skill C. \"It was the wind,\" says the guest."));
        Sheet(219, ("Ａランクの腕前", "Skill: A"), ("Ａランクのお客さまです！/ライバルから、はげましの/絵はがきが届きました。", "One of our guests has reached skill A! A rival has sent a kind postcard."));
        Sheet(220, ("Ｓランクの腕前", "Skill: S"), ("Ｓランクのお客さまです！/打つ前にカップのほうから/近づいてくるそうです。", "Skill S. They say the cup comes to meet the ball."));
        // The first of four sheets for places 500, 100, 10 and 1 of the year. The limit stands in
        // the words alone; nothing here compares a place with it, so whoever starts a sheet must
        // pick the number that fits.
        Sheet(221, ("500位以内", "The best 500"), ("<0>の/「<1>」が、/年間500位以内に入りました。/金のひばりが光っています。", "<1> at <0> is among the best 500 of the year. The Golden Lark is shining."));
        Sheet(222, ("100位以内", "The best 100"), ("<0>の/「<1>」が、/100位以内に入りました！/レン主任はバケツを100個/並べてお祝いしました。", "<1> at <0> is among the best 100! Wren lined up a hundred buckets."));
        Sheet(223, ("10位", "The top ten"), ("<0>の/「<1>」が、/10位以内に入りました！/ひつじ飼いさんいわく、/「草がうまいからね」。", "<1> at <0> is in the top ten! \"It's the grass,\" says the shepherd."));
        Sheet(224, ("世界一", "Number one"), ("<0>の/「<1>」が、/今年、世界一になりました！/この紙面は額に入れても/かまいません。", "This year <1> at <0> is the best hole in the world. You may frame this page."));
        Sheet(225, ("4つ目のコース", "Four holes"), ("コースが4つになりました。/迷子になれる広さです。/道は、かかしに/聞いてください。", "We have four holes. It is now possible to get lost. Please ask the scarecrow."));
        Sheet(226, ("9つ目のコース", "Nine holes"), ("おばさまの設計図どおり、/9コースがそろいました。/レン主任は設計図を裏返し、/「続きがあります」。", "Nine holes, just as in your aunt's plan. Then Wren turned the plan over. \"It goes on,\" she said."));
        // The second late sheet: 227 waits and 457 is printed. It has no placeholders, so unlike
        // 456 it needs no values to be carried over.
        LateSheet(227, 457, ("特徴で選ばれる時代", "Known for something"), ("花コースには花が好きな方が、/おばけコースには…どなたか、/来ています。特徴を育てて、/宣伝しましょう。", "Flower holes draw flower lovers. Spooky holes draw... somebody. Give a hole a character, then advertise it."));
    }
}
