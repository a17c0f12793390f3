namespace Larkmoor.Tables.Story;

// The Lark Post: one sheet for every milestone.
static partial class Story
{
    static void Newsletters()
    {
        void Sheet(int id, Text title, Text body, string when = Never) => When(when, id, $"news: {title.En}", new News(title, body));

        Sheet(200, ("創刊のごあいさつ", "The first Lark Post"), ("きょうから、ひばりが/記事を運びます。/落とし物：レーキが一本、/ボール二百五個。", "From today the larks carry the news. Found: one rake, 205 balls."), "0,3,1,1&0,4,5&0,5,3");
        Sheet(201, ("地図にのりました", "A spot on the map"), ("新しい地図に、小さな点が/つきました。ラークムーアです。/点をなぞると、芝のにおいが/するという人もいます。/次の星まで、あと少し！", "There is a new dot on the map. It is us. Some say the paper smells of turf there. On to the next star!"));
        Sheet(202, ("寄り道の名所に", "Worth a detour"), ("「道に迷ったので来た」という/お客さまが、また来ました。/今度は迷わずに、です。/喫茶室の椅子をふやします。", "The man who came because he was lost has come again. This time on purpose. We are buying more chairs."));
        Sheet(203, ("時刻表にのりました", "On the train timetable"), ("鉄道会社が、駅の名前を/思い出しました。/ただし、列車はまだ/手をふるだけです。", "The railway has remembered our name. The train does not stop yet. But the driver waves."));
        Sheet(204, ("列車がとまります", "The train stops"), ("一日一回、一分間。/降りるのに一分、/お礼を言うのに一分。/駅長は時計を止めました。", "Once a day, for one minute. It takes a minute to get off and a minute to say thank you. The station master has stopped the clock."));
        Sheet(205, ("これがラークムーア", "The Larkmoor"), ("五つ目の星がとどきました。/レン主任は、それをバケツに/入れてみがいています。/おばさまの部屋から、手紙が/見つかりました。次号へ。", "The fifth star has come. Wren keeps it in a bucket and polishes it. A letter was found in your aunt's room. See our next issue."));
        Sheet(206, ("十年目の手紙", "The letter"), ("「わたしはここで、最後の/優勝者になりました。/キャディーはアイアンおばば。/クラブは一本で足りました。/あとは芝が知っています。/…おばより」", "\"I was the last champion here. Granny Iron was my caddie. One club was enough. The turf knows the rest. Your aunt.\""));
        Sheet(207, ("二十年", "Twenty years"), ("オークの木が、協会の塔より/高くなりました。塔のほうを/のばす計画があります。", "The oak has outgrown the association's tower. There are plans to raise the tower."));
        Sheet(208, ("五十年", "Fifty years"), ("ひつじの曾孫が、六番を/刈り終えました。ほぼ。", "The great-grandchildren of the sheep have finished mowing number six. Mostly."));
        Sheet(209, ("二番、オープン", "Number two is open"), ("<0>の二番、/「<1>」に、/はじめての拍手が起きました。/たたいたのはひつじ飼いさん。", "The first applause for <1> at <0>. It was the shepherd who clapped."));
        Sheet(210, ("はじめてのコンペ", "Our first competition"), ("<0>で、<1>の/コンペが開かれました。/優勝者のスピーチは「おなか/すいた」。名言です。", "The <1> held a competition at <0>. The winner's speech: \"I'm hungry.\" Well said."));
        Sheet(211, ("宣伝の効果", "Advertising works"), ("ジェイ宣伝部長の声が、/となり町で聞こえました。/お客さまは増え、/耳せんも売れています。", "Jay was heard in the next town. We have more guests now. Earplugs are selling well, too."));
        Sheet(212, ("山ができました", "A mountain moves in"), ("ひざ丈の山ですが、/登山客がもう三人。/みな、日帰りの予定です。", "It is knee-high, and three people have already climbed it. They hope to be back for supper."));
        Sheet(213, ("昔の九番", "The old ninth"), ("ヒースの下から、絹のような/芝が出てきました。/おばさまのグリーンです。/会長は泣きすぎて、/散水の必要がありません。", "Under the heather we found silky turf: your aunt's green. The chairman has wept so much that it needs no watering."));
        Sheet(214, ("八本うでのキャディー", "Eight arms"), ("マダコさまは、八人分の/クラブを一度に運びます。/おつりも早いと評判です。", "The Great Octopus caddies for eight at once. Very quick with the change, too."));
        Sheet(215, ("湯けむりだより", "Steam"), ("温泉がわきました。/九十九まで数えてから/出てください。百を数えた人が、/まだ入っています。", "We have a hot spring. Please count to ninety-nine and get out. Someone counted to a hundred and is still in there."));
        Sheet(216, ("四人で一つ", "A table for four"), ("まるいテーブルが届きました。/角がないので、けんかも/はじまりません。", "A round table has arrived. It has no corners, so nobody has to sit in one."));
        Sheet(217, ("コースを知りつくす", "By heart"), ("目をとじて一番を回った/お客さまがいます。/池のことは忘れていました。", "A guest has played number one with his eyes shut. He had forgotten the pond."), "0,3,8,8&0,4,8");
        Sheet(218, ("Ｃランクの腕前", "Skill: C"), ("お客さまの中に、Ｃランクの/腕前があらわれました。/本人は「風のおかげ」と。", "One of our guests has reached skill C. \"It was the wind,\" says the guest."));
        Sheet(219, ("Ａランクの腕前", "Skill: A"), ("Ａランクのお客さまです！/ライバルから、はげましの/絵はがきが届きました。", "One of our guests has reached skill A! A rival has sent a kind postcard."));
        Sheet(220, ("Ｓランクの腕前", "Skill: S"), ("Ｓランクです。/打つ前に、カップのほうが/近づくという話です。", "Skill S. They say the cup comes to meet the ball."));
        Sheet(221, ("五百位", "Place 500"), ("<0>の/「<1>」が、/年間五百位に入りました。/金のひばりが光っています。", "<1> at <0> is among the best 500 of the year. The Golden Lark is shining."));
        Sheet(222, ("百位", "Place 100"), ("<0>の/「<1>」が百位！/レン主任はバケツを/百こ並べてお祝いしました。", "<1> at <0> is among the best 100! Wren lined up a hundred buckets."));
        Sheet(223, ("十位", "The top ten"), ("<0>の/「<1>」が十位！/ひつじ飼いさんいわく、/「草がうまいからね」。", "<1> at <0> is in the top ten! \"It's the grass,\" says the shepherd."));
        Sheet(224, ("世界一", "Number one"), ("<0>の/「<1>」は、/今年、世界で一番です。/この紙面は、額に入れても/かまいません。", "This year <1> at <0> is the best hole in the world. You may frame this page."));
        Sheet(225, ("四つ目のコース", "Four holes"), ("コースが四つになりました。/迷子になれる広さです。/迷子係：かかし。", "We have four holes. It is now possible to get lost. Please ask the scarecrow."));
        Sheet(226, ("九つ目のコース", "Nine holes"), ("おばさまの設計図どおり、/九つそろいました。/レン主任は設計図を裏返し、/「続きがあります」と。", "Nine holes, just as in your aunt's plan. Then Wren turned the plan over. \"It goes on,\" she said."));
        Sheet(227, ("特徴で選ばれる時代", "Known for something"), ("花のコースには花好きが、/おばけのコースには…だれか、/来ています。特徴を育てて/宣伝しましょう。", "Flower holes draw flower lovers. Spooky holes draw... somebody. Give a hole a character, then advertise it."));
    }
}
