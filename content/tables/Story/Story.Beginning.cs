/*
 * Registers the scenes that teach a new player the basics, from the greeting at the gate to shops,
 * sales and the first new hole. On takes a number, a name and the steps of the scene; When takes a
 * condition before them. The steps stand in the order they are meant to happen, so a look at
 * something comes before the words about it, and a menu after them. Other events refer to a scene
 * by its number, in NotYet and Start, so a changed number must be changed there too.
 */
namespace Larkmoor.Tables.Story;

// The first minutes: a gate, a head caddie, lemonade, a postman, and the old plan.
static partial class Story
{
    static void Beginning()
    {
        // The several texts in one Wren call share one pose; a new pose needs a new call, as after
        // the owner's answer. The last text sends the player to the build menu, where 393 takes up
        // the lesson.
        When("", 7, "introduction",
            Wren(Pose.Good,
                ("お待ちしてました、オーナー！/キャディ主任のレンです。/何でもバケツで数えるのが、/わたしのくせです。", "There you are, boss! I'm Wren, the head caddie. I count things in buckets."),
                ("このゴルフ場は、オーナーの/おばさまが残したものです。/昔は9コース、今は1コース。/あとは、ひつじが少々。", "Your aunt had nine holes here. Now there's one. And some sheep."),
                ("でも、芝はすばらしいですよ。/風とひばりも、たっぷりです。", "But it's good turf. We have wind, too, and more larks than people.")),
            Say(owner, Pose.Good, ("がんばるぞ！", "Let's do this!")),
            Wren(Pose.Smile, ("そうこなくちゃ！/まずは、飲みものの用意です。/メニューの<co=2c6cab>建設</co>から、/ドリンク台を建てましょう。", "That's the spirit! First, something to drink. Choose <co=2c6cab>Build</co> and set up a drink stand.")));

        On(393, "build menu opened", Wren(Pose.Think,
            ("ドリンク台は、上のタブの/「ｸﾗﾌﾞﾊｳｽ」にあります。/マスをクリックして、/「決定」を押してください。", "The drink stand is under the Club house tab. Choose it, click a tile, then Confirm."),
            ("お店のとなりは1マス空けて、/通路にしてください。/壁をすり抜けるお客さまは、/まだ見たことがないので。", "Leave a free tile beside every shop. I have yet to meet a guest who walks through walls.")));

        // The view goes to the guest first, so that the player sees who is talking. The pose joins
        // a body and a face with |, and either can be changed without the other.
        On(328, "first guest", LookAt(Sight.FirstGuest), Say(guest, Pose.Walk | Pose.TalkingFace,
            ("もごもご…っと、失礼。/手紙をくわえていました。/門の前であずかったんです。/オーナーあてですよ。", "Mmph. Excuse me, I had a letter in my teeth. It's for the owner."),
            ("「芝をたのみます。おばより」/…これだけ、みたいですね。/せっかく来たので、/打っていってもいいですか？", "\"Look after the turf. Your aunt.\" That's all it says. Well, since I'm here... may I play?")));
        On(329, "first guest, afterwards", Nothing);

        On(330, "first tee shot", LookAt(Sight.Player), Say(guest, Pose.Stand, ("風よし！芝よし！/手紙…は、もう渡した！/では、いきますよ！", "Wind: fine. Turf: fine. Letter: delivered. Here goes!")));
        On(331, "first tee shot, afterwards", Wren(Pose.Clap, ("さあ、飛びますよ！/コースの評価が高いほど、/お客さまは打つたびに/ごきげんになります。", "Here it comes! The better the hole, the happier they are with every shot.")));

        On(332, "first hole-out", Say(guest, Pose.Cheer | Pose.SmilingFace, ("<0>！/入りました！/見ました？見ましたよね？", "<0>! It's in! Did you see that?")));
        On(333, "first hole-out, afterwards", Wren(Pose.Clap, ("お客さまが、はじめて/コースを回り終えました！/プレー代もいただきました。/バケツの底がかくれるくらい。", "The first hole played and paid for. That's about one bucket of money.")));

        // Whoever builds quickly knows the plan by now, and may have more holes.
        On(334, "five hole-outs", Say(guest, Pose.Cheer | Pose.SmilingFace, ("ここの芝、気に入りました！/もう1周してきます！", "I do like it here. Once more around!")));
        // One of three scenes that lead to the hole menu, with 460 and 461. Each ends with its own
        // OpenMenu(HoleMenu), so the player gets there whichever comes first. This one has no
        // condition of its own, but once it has run, NotYet(335) keeps the other two away.
        On(335, "more holes", Wren(Pose.Good, ("おばさまの設計図には、/9コースものっています。/新しいコースは、メニューの/<co=2c6cab>コース作成</co>から作れます。", "Your aunt's old plan shows nine holes. You can lay out new ones in the menu: Hole, <co=2c6cab>Create Hole</co>.")), OpenMenu(HoleMenu));

        // Whoever has built his first shops needn't wait for slow guests.
        When($"{Built(2)}&{NotYet(335)}&{NotYet(461)}", 460, "the old plan", Wren(Pose.Hurrah, ("倉庫で、おばさまの設計図を/見つけました！/ほら、9コース分もあります！", "Look what I found in the shed! Your aunt's plan. Nine holes!"),
            ("メニューの「コース」から/<co=2c6cab>コース作成</co>を選んで、/2番コースを作りましょう。", "In the menu choose Hole, then <co=2c6cab>Create Hole</co>. Let's build number two!")), OpenMenu(HoleMenu));
        // The fallback for a player who by May has seen neither 335 nor 460. It and 460 each ask
        // for NotYet of the other, so the plan isn't found twice: if 460 came in April, May brings
        // nothing; if 461 came first, building two shops later no longer brings 460.
        When($"{FromMonth(5)}&{NotYet(335)}&{NotYet(460)}", 461, "plan found in May",
            Wren(Pose.Good, ("5月です。芝がのびています。/コースを増やすなら、今です。/メニューの「コース作成」で/作れますよ。", "It's May and the grass is growing. Time for a new hole! Menu, Hole, Create Hole.")),
            OpenMenu(HoleMenu));
        // The condition asks about 389, the event this scene leads to, and not about 462 itself:
        // if 389 has come some other way, Briar's hint would be too late. The popularity is taken
        // from Land, so the hint moves along when that number is changed.
        When($"{FromMonth(6)}&{NotYet(389)}&{Popular(Land.NeededPopularity)}", 462, "the neighbour's moor",
            Say(briar, Pose.Good, ("となりの荒れ地からも、/芝のにおいがする…ぐすっ。/いいコースになるじゃろう。", "I can smell turf on the moor next door, too... (sniff) What a hole that would make!")), Later(1), Start(389));

        On(351, "first food shop",
            Say(marrow, Pose.Smile, ("いい<0>だねえ。/わたしは行商人のマロウ。/荷車には、まだまだ/いろんな店があるよ。", "That's a fine <0>. I'm Marrow. There are all sorts of shops on my cart, too."),
                ("お代は「気持ち」でいいよ。/いや、本当に。うちは/ハートと自然ポイントだけで/売ってるんだ。", "Pay me in kind words. No, really. I only take hearts and nature points.")),
            OpenMenu(ShopMenu));
        // The two months are written out in both languages and not filled in like <0>, so they
        // must be changed by hand if deliveries change.
        On(364, "first sold-out shop", Wren(Pose.Think, ("<0>が売り切れです！/商品は2か月ごとに届きます。/少しだけ、お待ちください。", "The <0> has sold out! New stock comes every second month, so hold on.")));
        When($"{FromMonth(5)}&{FromWeek(3)}&{Stands(Place.DrinkStand)}", 459, "shops grow",
            Wren(Pose.Good, ("看板に「LEVEL UP」と出た/お店はクリックすると/レベルアップできますよ。", "When LEVEL UP hangs over a shop, click the shop. Shops grow, too.")));
        On(301, "facility used up", Wren(Pose.Think, ("<0>は、/もう残っていません。", "We have no <0> left.")));
    }
}
