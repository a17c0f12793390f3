/*
 * Holds the cast as plain data: one row for each guest, with name, age group, three playing
 * values, a facility, a feature and two spoken lines. Nothing is worked out here; the rows are
 * read through the Rows field. Guests are named by the Guest enum, the same one by which Groups
 * sorts them into circles, so a guest added here needs a circle there too. The six members of the
 * Golf Association have no row in this list. The static import lets the rows write Boys or Ladies
 * without naming Age.
 */
using static Larkmoor.Tables.Age;

namespace Larkmoor.Tables;

/// <summary>The cast: who comes, how well they play, what they wish for, and how they ask for it.</summary>
static class GuestList
{
    /// <summary>
    /// Single bits for the last argument of a row, so that one guest could carry several joined
    /// with |. Three rows use them, one bit each: Flora has FairyHead, Trotter PigHead and Vanto
    /// OwnGrip. The other rows leave the argument out and get the default of Guests.Row. A new bit
    /// must be a power of two that isn't taken here, or it would switch on another guest's trait as
    /// well.
    /// </summary>
    const int FairyHead = 2, PigHead = 4, OwnGrip = 16;

    /// <summary>
    /// Six blocks of eight, one for each age group, then seven guests with 0 after their facility.
    /// Within a block that number runs 1, 2, 3, 5, 6, 8, 9, 11, and the sum of the playing values
    /// rises with it: Tom has 27, Otto 100. The first line speaks of the facility and the second of
    /// the feature, with &lt;0&gt; where the name goes. Change a line together with its column:
    /// Nico says "an &lt;0&gt;" because he wants the IceCreamBar, and his sweets belong to
    /// Feature.Sweet. Japanese lines carry their own &lt;br&gt;, English ones don't.
    /// </summary>
    public static readonly Guests.Row[] Rows =
    [
        new(Guest.Tom, ("トム", "Tom"), Boys, (11, 8, 8), Place.RiceBallBar, 1, Feature.Friendly, ("<0>があれば、<br>昼までに9周できるよ！", "With a <0> I could do nine rounds before lunch!"), ("<0>コースなら、<br>ばんそうこうもいらない！", "On a <0> hole I wouldn't even need the plaster.")),
        new(Guest.Leo, ("レオ", "Leo"), Boys, (12, 9, 8), Place.IceCreamBar, 2, Feature.Critters, ("がおー！<0>を<br>食べ…じゃなくて、建てて！", "Roar! I could eat a whole <0>!"), ("<0>コースがいいぞ。<br>百獣の王だからな！", "The king of beasts wants a <0> hole. Roar!")),
        new(Guest.Kai, ("カイ", "Kai"), Boys, (14, 11, 10), Place.GoldfishBowl, 3, Feature.Waterside, ("シュノーケルで、<br><0>をのぞきたい！", "I want to look into a <0>. I brought my snorkel."), ("<0>コースに、<br>もぐっていい？", "A <0> hole! May I dive in?")),
        new(Guest.Nico, ("ニコ", "Nico"), Boys, (14, 14, 16), Place.IceCreamBar, 5, Feature.Sweet, ("ポケットのあめと、<br><0>を交換しない？", "I'll swap all my sweets for an <0>."), ("<0>のにおいがする<br>コースがいいな", "Sweets taste best on a <0> hole.")),
        new(Guest.Robin, ("ロビン", "Robin"), Boys, (18, 20, 16), Place.SouvenirShop, 6, Feature.Ranch, ("カブトムシのおみやげに、<br><0>がほしいんだ", "My beetle wants a present. Where's the <0>?"), ("カブトムシが住みたいのは、<br><0>コースだって", "My beetle would like to live on a <0> hole.")),
        new(Guest.Teo, ("テオ", "Teo"), Boys, (30, 14, 12), Place.CheerStand, 8, Feature.Mighty, ("ヒーローには、<br><0>が必要なのだ！", "Every hero needs a <0>!"), ("マントが似合うのは、<br><0>コースなのだ！", "My cape calls for a <0> hole!")),
        new(Guest.Max, ("マックス", "Max"), Boys, (24, 26, 22), Place.DrivingBay, 9, Feature.Spooky, ("夜でも打てる<br><0>を作ってよ", "Build a <0>. I'll bring the light."), ("夜の<0>コース、<br>わくわくするね", "A <0> hole, and no moon. Perfect.")),
        new(Guest.Otto, ("オットー", "Otto"), Boys, (30, 32, 38), Place.Lookout, 11, Feature.Space, ("<0>で、宇宙からの<br>返事を待ちたいんだ", "I need a <0>. They said they'd call back. From space."), ("電波がよく入るのは、<br><0>コースだよ", "Reception is best on <0> holes.")),

        new(Guest.Mia, ("ミア", "Mia"), Girls, (8, 9, 10), Place.IceCreamBar, 1, Feature.Cute, ("<0>で、クラブより<br>大きいアイス！", "I want an <0>! With a cone bigger than my club!"), ("<0>コースで、<br>おさげをゆらしたいの", "My plaits swing best on <0> holes.")),
        new(Guest.Emma, ("エマ", "Emma"), Girls, (8, 12, 11), Place.Bookshop, 2, Feature.Cosy, ("自由研究のテーマは、<br>「<0>」です", "My school project is about a <0>."), ("<0>コースの研究で、<br>ノートが3さつ目です", "I'm on my third notebook about <0> holes.")),
        new(Guest.Luna, ("ルナ", "Luna"), Girls, (10, 14, 12), Place.Bakery, 3, Feature.Sweet, ("<0>で、星の形の<br>パンを焼いてほしいな", "Could a <0> bake me a star?"), ("ほしいのは<0>コース、<br>って星にお願いしたの", "I wished for a <0> hole.")),
        new(Guest.Hana, ("ハナ", "Hana"), Girls, (12, 14, 18), Place.Florist, 5, Feature.Flowery, ("花かんむりがしおれそう。<br><0>がほしいな", "My crown is wilting. I need a <0>."), ("<0>コースで、かんむりを<br>編みなおしたいの", "I could weave ten crowns on a <0> hole.")),
        new(Guest.Poppy, ("ポピー", "Poppy"), Girls, (14, 18, 22), Place.GoldfishBowl, 6, Feature.Artsy, ("ほっぺの絵の具で、<br><0>をかきたいな", "I'll paint a <0>. There's still paint on my cheeks."), ("<0>コースの絵を、<br>おでこにもかきたいな", "A <0> hole! There's still room on my forehead.")),
        new(Guest.Zoe, ("ゾーイ", "Zoe"), Girls, (22, 20, 16), Place.Lookout, 8, Feature.Adventure, ("見張り台！じゃなくて、<br><0>を建てろー！", "A crow's nest! I mean, a <0>! Arr!"), ("<0>コースへ、<br>かじを取れー！", "Set course for a <0> hole!")),
        new(Guest.Ivy, ("アイビー", "Ivy"), Girls, (20, 24, 28), Place.Bookshop, 9, Feature.Spooky, ("ねこが言ってるの。<br><0>がほしいって", "The cat says she'd like a <0>."), ("<0>コース…。<br>今、ねこが笑ったわ", "A <0> hole... The cat just smiled.")),
        new(Guest.Belle, ("ベル", "Belle"), Girls, (26, 30, 40), Place.GoldfishBowl, 11, Feature.Odd, ("オタマジャクシに、<br><0>を見せてあげたいの", "My tadpoles have never seen a <0>."), ("<0>コースって、<br>長ぐつで歩けるかしら", "Does one wear rubber boots on a <0> hole?")),

        new(Guest.Jack, ("ジャック", "Jack"), Men, (12, 9, 8), Place.DrinkStand, 1, Feature.Friendly, ("もごもご…（手紙を置いて）<br><0>を、ぜひ！", "Mmph... (takes out the letter) A <0>, please!"), ("お手紙です。あて先は、<br><0>コース…おや？", "I have a letter for a <0> hole.")),
        new(Guest.Harry, ("ハリー", "Harry"), Men, (14, 12, 10), Place.Bakery, 2, Feature.Gourmet, ("<0>ができたら、<br>うちの小麦粉を届けますよ", "I'd bring my own flour to a <0>."), ("<0>コースだと、<br>パンもよくふくらみます", "Dough rises better on a <0> hole.")),
        new(Guest.Ben, ("ベン", "Ben"), Men, (20, 12, 10), Place.SushiCounter, 3, Feature.Waterside, ("今朝の魚が、<br><0>に行きたいってさ", "This morning's catch asked about a <0>."), ("<0>コースなら、<br>つりざおも持っていくよ", "To a <0> hole I'd bring the rod.")),
        new(Guest.Oscar, ("オスカー", "Oscar"), Men, (20, 18, 14), Place.Cafe, 5, Feature.Healthy, ("「次は～<0>～」<br>と、言ってみたいです", "\"Next stop: <0>.\" I'd love to say that."), ("終点は、<br><0>コースがいいですね", "Last stop: a <0> hole. All change, please.")),
        new(Guest.Louis, ("ルイ", "Louis"), Men, (24, 22, 20), Place.SouvenirShop, 6, Feature.Ranch, ("ひつじが、<0>で<br>自分の人形を見たいそうで", "The sheep behind me wants to see herself in a <0>."), ("<0>コースがいいです。<br>ひつじも同じ意見です", "A <0> hole, please. The sheep agrees.")),
        new(Guest.Ken, ("ケン", "Ken"), Men, (26, 30, 28), Place.Lookout, 8, Feature.Scenic, ("<0>から1枚…<br>いや、3枚とりたい", "One picture from a <0>. Three, to be honest."), ("<0>コースには、<br>カメラが3台いるね", "A <0> hole takes all three cameras.")),
        new(Guest.Marco, ("マルコ", "Marco"), Men, (52, 20, 16), Place.DrivingBay, 9, Feature.Mighty, ("<0>で、<br>かるく1000球、打ちたい！", "A <0>. Just a thousand balls, to warm up."), ("筋肉が「<0>コース！」<br>と、さけんでいる", "My muscles demand a <0> hole.")),
        new(Guest.Dan, ("ダン", "Dan"), Men, (54, 32, 28), Place.RamenBar, 11, Feature.Rivalry, ("<0>が熱くても、<br>消火はおまかせ！", "A <0>, please! If it gets too hot, I have a hose."), ("<0>コースで勝負！<br>心に火がつきますね", "A <0> hole! That sets me on fire. Don't worry.")),

        new(Guest.Anna, ("アンナ", "Anna"), Women, (9, 10, 9), Place.Kiosk, 1, Feature.Friendly, ("<0>に、ばんそうこうを<br>置いてほしいです", "Could a <0> sell plasters? Asking for Tom."), ("<0>コースは、<br>体にいいんですよ", "A <0> hole twice a day, after meals.")),
        new(Guest.Clara, ("クララ", "Clara"), Women, (10, 14, 14), Place.IceCreamBar, 2, Feature.Sweet, ("<0>のアイスに、<br>うちのクリームをのせたい！", "I know just the icing for an <0>."), ("<0>コースを、<br>デコレーションしたい！", "A <0> hole! Let me decorate it!")),
        new(Guest.Sara, ("サラ", "Sara"), Women, (16, 16, 14), Place.Cafe, 3, Feature.Bargain, ("ピーッ！<0>、<br>入港を許可します", "Tweet! Permission granted: one <0>."), ("ピピッ！<0>コースへの<br>入港を希望します", "Tweet! All <0> holes this way, please.")),
        new(Guest.June, ("ジューン", "June"), Women, (16, 18, 20), Place.Florist, 5, Feature.Flowery, ("えんぴつは、髪の中ね。<br>「<0>」…と、メモメモ", "Found the pencil. It was in my hair. Put down: a <0>."), ("<0>コースに、<br>花束をかざりたいな", "One bouquet for a <0> hole, please.")),
        new(Guest.Nora, ("ノラ", "Nora"), Women, (20, 24, 22), Place.SouvenirShop, 6, Feature.Fluffy, ("<0>なら、<br>かまない動物がいるかしら", "I'd like an animal that doesn't bite. From a <0>."), ("<0>コースでは、<br>まだかまれてないの", "On a <0> hole nothing has bitten me yet.")),
        new(Guest.Lisa, ("リサ", "Lisa"), Women, (22, 30, 30), Place.GoldfishBowl, 8, Feature.Artsy, ("絵の具がかわく前に、<br><0>をかきたいの", "A <0>, quick, while my thumbs are blue."), ("<0>コースは、<br>余白がすてきなの", "What I love about <0> holes is the empty part.")),
        new(Guest.Maya, ("マヤ", "Maya"), Women, (38, 28, 26), Place.MassageNook, 9, Feature.Healthy, ("止まれないの！<br><0>まで、走って10分！", "Can't stop! Ten minutes to the <0>? Nine!"), ("<0>コースは、<br>4周すると気持ちいい！", "Four laps of a <0> hole. Lovely.")),
        new(Guest.Elle, ("エル", "Elle"), Women, (28, 40, 42), Place.Boutique, 11, Feature.Stylish, ("<0>がないなんて、<br>もう時代おくれよ", "A resort without a <0> is so last year."), ("今年の流行は、<br><0>コースよ", "This season it must be a <0> hole. Sunglasses on.")),

        new(Guest.George, ("ジョージ", "George"), Gents, (10, 9, 10), Place.DrinkStand, 1, Feature.Family, ("船乗りも、たまには<br><0>に寄港したいんだ", "Even an old sailor likes to dock at a <0>."), ("<0>コースの風なら、<br>帆を上げるぞ", "For a <0> hole I'd set sail at once.")),
        new(Guest.Alf, ("アルフ", "Alf"), Gents, (10, 16, 14), Place.Sofa, 2, Feature.Quiet, ("ぷくぷく…<0>が<br>あれば…ぷく…", "Blub... a <0>... blub... would be nice."), ("<0>コースで、<br>しゃぼん玉を一服したいね", "A <0> hole and my pipe. It only does bubbles.")),
        new(Guest.Bert, ("バート", "Bert"), Gents, (14, 18, 16), Place.HatShop, 3, Feature.OldTime, ("ラジオによると、<br><0>がはやるらしい", "The radio says a <0> is coming into fashion."), ("<0>コースでは、<br>ラジオの音を上げるんだ", "On a <0> hole I turn the radio up.")),
        new(Guest.Walt, ("ウォルト", "Walt"), Gents, (18, 20, 22), Place.CurryKitchen, 5, Feature.Wide, ("このぼうしより、はでな<br><0>をたのむ！", "A <0>! LOUDER THAN MY HAT!"), ("<0>コースへ、<br>出航ー！", "All aboard for a <0> hole!")),
        new(Guest.Frank, ("フランク", "Frank"), Gents, (24, 26, 20), Place.RiceBallBar, 6, Feature.Grumbles, ("ティーはにんじん。<br>昼めしは、<0>がいい", "My tees are carrots. For lunch I'd rather have a <0>."), ("<0>コースは、<br>にんじんもよく育つ", "Carrots do well on a <0> hole.")),
        new(Guest.Tetsu, ("テツ", "Tetsu"), Gents, (20, 34, 32), Place.Cafe, 8, Feature.Japanese, ("<0>の湯のみは、<br>わしが焼こう", "I would make the cups for a <0>."), ("<0>コースの土は、<br>手によくなじむ", "The soil of a <0> hole sits well in the hand.")),
        new(Guest.Hugo, ("ヒューゴ", "Hugo"), Gents, (36, 34, 30), Place.Lookout, 9, Feature.Desert, ("地図では、<0>は<br>ここ…あ、さかさまだ", "According to my map the <0> is here. Ah. Upside down."), ("だれも知らない<br><0>コースを発見したい", "I mean to discover a <0> hole.")),
        new(Guest.Morris, ("モリス", "Morris"), Gents, (30, 44, 48), Place.SushiCounter, 11, Feature.Posh, ("<0>を1つ。<br>数え直しても、1つですな", "One <0>. I counted again. One."), ("<0>コースは、<br>利息がつきますな", "A <0> hole pays interest.")),

        new(Guest.Rose, ("ローズ", "Rose"), Ladies, (7, 10, 12), Place.TableForTwo, 1, Feature.Family, ("<0>があれば、<br>編みものもはかどるのよ", "At a <0> I get so much knitting done."), ("<0>コースでは、<br>編む音まで聞こえるのよ", "On a <0> hole you can hear me knit.")),
        new(Guest.Edith, ("イーディス", "Edith"), Ladies, (8, 14, 16), Place.Bookshop, 2, Feature.Crafty, ("<0>が足りない？<br>赤ペンで、減点です", "One <0> short? I must take off a mark. In red."), ("<0>コースなら、<br>花まるをあげましょう", "For a <0> hole I give full marks. In red.")),
        new(Guest.Ume, ("ウメ", "Ume"), Ladies, (10, 18, 20), Place.Cafe, 3, Feature.Blossom, ("着物に、スニーカー。<br>あとは、<0>だけね", "Kimono, trainers. All I miss is a <0>."), ("<0>コースに、<br>スニーカーの音がひびくの", "On a <0> hole only my trainers squeak.")),
        new(Guest.Martha, ("マーサ", "Martha"), Ladies, (14, 18, 20), Place.RiceBallBar, 5, Feature.Gourmet, ("スープはあるの。<br><0>があれば完ぺきよ", "I've brought the soup. A <0> would make it perfect."), ("<0>コースで飲む<br>スープは、格別よ", "Soup tastes better on a <0> hole.")),
        new(Guest.Doris, ("ドリス", "Doris"), Ladies, (14, 24, 24), Place.Cafe, 6, Feature.TeaTime, ("<0>に合うジャム、<br>7種類もあるのよ", "I have seven jams for a <0>."), ("ジャムで手がべたべた。<br><0>コースで洗えるかしら", "My hands are all jam. Could I wash them on a <0> hole?")),
        new(Guest.Greta, ("グレタ", "Greta"), Ladies, (30, 28, 28), Place.IceCreamBar, 8, Feature.Snowy, ("<0>は、<br>冬に行くものよ", "An <0> is best in January."), ("<0>コースは、<br>半そでで回るのが一番よ", "A <0> hole is best seen without sleeves.")),
        new(Guest.Nellie, ("ネリー", "Nellie"), Ladies, (22, 38, 44), Place.TinyTheatre, 9, Feature.Soothing, ("ラ～♪<0>を～<br>建てて～♪", "La-a-a! Build me a <0>-o-o!"), ("<0>コースの音は、<br>高い「ド」よ～♪", "A <0> hole. Sing it on a high C.")),
        new(Guest.Agatha, ("アガサ", "Agatha"), Ladies, (28, 44, 52), Place.Bookshop, 11, Feature.Legendary, ("<0>が足りない…。<br>犯人は、この中にいます", "One <0> is missing. One of you knows why."), ("事件は、<0>コースで<br>起きるのです", "It always happens on a <0> hole.")),

        new(Guest.Vanto, ("ヴァント", "Vanto"), Boys, (40, 40, 40), Place.CheerStand, 0, Feature.Silly, ("ぽよん！<br><0>！ぽよん！", "Boing! <0>! Boing!"), ("ぽよよん！<0>コース、<br>だ～いすき！", "Boing-oing! A <0> hole! Boing!"), OwnGrip),
        new(Guest.May, ("メイ", "May"), Girls, (24, 60, 50), Place.Florist, 0, Feature.Fluffy, ("めえ。（<0>の花は、<br>食べられますか）", "Baa. (Are the flowers in the <0> for eating?)"), ("めえ。（<0>コースの<br>草は、格別です）", "Baa. (The best grass grows on a <0> hole.)")),
        new(Guest.Mowbot, ("モウボット", "Mowbot"), Men, (70, 60, 30), Place.ClubMaker, 0, Feature.Training, ("ピ。<0>ヲ、キボウ。<br>ネクタイ、ヨシ", "Beep. Requesting: <0>. Tie: straight."), ("ピピ。<0>コースヲ、<br>カンチ。タノシイ", "Beep. Requesting: <0> hole. Joy: expected.")),
        new(Guest.Flora, ("フロラ", "Flora"), Women, (40, 70, 60), Place.Florist, 0, Feature.Leafy, ("<0>のすみに、<br>小さなベッドはある？", "Is there a very small bed in the <0>?"), ("<0>コースでは、<br>どこまで飛んでいいの？", "How high may one fly on a <0> hole?"), FairyHead),
        new(Guest.Nami, ("ナミ", "Nami"), Women, (70, 50, 40), Place.MassageNook, 0, Feature.Tropical, ("<0>で、<br>くつの砂を出してもいい？", "May I empty my shoes at the <0>?"), ("<0>コースの<br>波が来てる！", "Surf's up! Next wave: a <0> hole!")),
        new(Guest.Trotter, ("トン男爵", "Trotter"), Gents, (60, 60, 80), Place.GrandDiner, 0, Feature.Posh, ("ふごっ。失礼。<br><0>を所望する", "Oink. Pardon. One would enjoy a <0>."), ("<0>コースとは、<br>鼻が高い", "A <0> hole! How it flatters the snout."), PigHead),
        new(Guest.Moonie, ("お月", "Moonie"), Ladies, (50, 80, 90), Place.HotSpring, 0, Feature.Steamy, ("通りぬけて、失礼。<br><0>は温かいですか？", "Pardon me for walking through you. Is the <0> warm?"), ("<0>コースでは、<br>足があるような気がします", "On a <0> hole I almost feel my feet.")),
    ];
}
