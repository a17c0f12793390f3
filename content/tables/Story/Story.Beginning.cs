namespace Larkmoor.Tables.Story;

// The first minutes: a gate, a head caddie, lemonade, a postman, and the old plan.
static partial class Story
{
    static void Beginning()
    {
        When("", 7, "introduction",
            Wren(Pose.Good,
                ("お待ちしてました、オーナー！/キャディ主任のレンです。/バケツと数字ならおまかせを。", "There you are, boss! I'm Wren, the head caddie. I count things in buckets."),
                ("おばさまのころは九ホール。/いまは一つと、ひつじが少々。", "Your aunt had nine holes here. Now there's one. And some sheep."),
                ("でも、芝はいい芝です。/風とひばりも、たっぷりです。", "But it's good turf. We have wind, too, and more larks than people.")),
            Say(owner, Pose.Good, ("がんばるぞ！", "Let's do this!")),
            Wren(Pose.Smile, ("そうこなくちゃ！まずは/お客さまの飲みものですね。/<co=2c6cab>建設</co>からドリンク台をどうぞ。", "That's the spirit! First, something to drink. Choose <co=2c6cab>Build</co> and set up a drink stand.")));

        On(393, "build menu opened", Wren(Pose.Think,
            ("まずはドリンク台を。/マスをクリックすると、/そこに置けます。/ほかの物は上のタブです。", "Take the drink stand, and click a tile to put it there. The tabs on top have more."),
            ("お店のとなりには、/歩ける通路を一マス。/壁をすり抜けるお客さまは、/まだ見たことがありません。", "Leave a free tile beside every shop. I have yet to meet a guest who walks through walls.")));

        On(328, "first guest", Do("48,0"), Say(guest, Pose.Walk | Pose.TalkingFace,
            ("もごもご。/…失礼、手紙をくわえてて。/こちらのオーナーあてです。", "Mmph. Excuse me, I had a letter in my teeth. It's for the owner."),
            ("「芝はたのんだ。おばより」/…それだけですね。/せっかくだし、一回り/していっていいですか？", "\"Look after the turf. Your aunt.\" That's all it says. Well, since I'm here... may I play?")));
        On(329, "first guest, afterwards", Wren(Pose.Hurrah, ("はじめてのお客さまです！/見守りましょう。", "Our first guest! Let's watch.")));

        On(330, "first tee shot", Do("48,1"), Say(guest, Pose.Stand, ("風よし、芝よし、/手紙…は、もう渡した。/いきますよ！", "Wind: fine. Turf: fine. Letter: delivered. Here goes!")));
        On(331, "first tee shot, afterwards", Wren(Pose.Clap, ("さあ、飛びますよ！/打つたびに、コースの評価が/お客さまの満足になります。", "Here it comes! The better the hole, the happier they are with every shot.")));

        On(332, "first hole-out", Say(guest, Pose.Cheer | Pose.SmilingFace, ("<0>！/入りましたよ、見ました？", "<0>! It's in! Did you see that?")));
        On(333, "first hole-out, afterwards", Wren(Pose.Clap, ("はじめての一コース完了です。/プレー代もいただきました。/バケツ一杯ぶん、くらい。", "The first hole played and paid for. That's about one bucket of money.")));

        On(334, "five hole-outs", Say(guest, Pose.Cheer | Pose.SmilingFace, ("このコース、気に入りました。/…二番は、どちらです？", "I do like this hole. Which way to number two?")));
        On(335, "the old plan",
            Wren(Pose.Hurrah, ("倉庫で見つけました！/おばさまの設計図です。/ほら、九ホールも！", "Look what I found in the shed! Your aunt's plan. Nine holes!"),
                ("メニューの<co=2c6cab>コース作成</co>で、/二番ホールをつくりましょう。", "Choose <co=2c6cab>Create Hole</co> in the menu, and let's build number two.")),
            OpenMenu(HoleMenu));

        // Nobody may be kept from his second hole by slow guests.
        When("0,15,12&1,2,335", 460, "plan found early",
            Wren(Pose.Good, ("ずいぶん立派になりましたね。/そろそろ、コースも/増やせますよ。", "This place is coming along nicely. I think we're ready to lay out more holes.")),
            OpenMenu(HoleMenu));
        When("0,4,5&1,2,335&1,2,460", 461, "plan found in May",
            Wren(Pose.Good, ("五月です。芝がのびています。/増やすなら、いまです。", "It's May and the grass is growing. The best time for a new hole is now.")),
            OpenMenu(HoleMenu));
        When("0,4,6&1,2,389&0,7,150", 462, "the neighbour's moor",
            Say(briar, Pose.Good, ("となりの荒れ地が/売りに出ておるぞ。/柵の外をクリックだ。/…芝のにおいが、する…！", "The moor next door is for sale. Click it, behind the fence! I can smell the turf from here... (sniff)")),
            Do("32,3,0,0"), Do("6,1"), Do("48,10"));

        On(351, "first food shop",
            Say(marrow, Pose.Smile, ("いい<0>だねえ。/うちの荷車にも、/いろいろあるよ。", "That's a fine <0>. I have all sorts of things on my cart, too."),
                ("お代は気持ちでいいよ。/いや、ほんとに/気持ちしか取らないんだ。", "Pay me in kind words. No, really. I only take hearts.")),
            OpenMenu(ShopMenu));
        On(364, "first sold-out shop", Wren(Pose.Think, ("<0>が売り切れです！/二か月ごとに届きますから、/少しだけお待ちを。", "<0> has sold out! New stock comes every second month, so hold on."),
            ("看板が「LEVEL UP」に/なったお店は、/クリックすると育ちます。", "And when a shop's sign says LEVEL UP, click it. Shops grow, too.")));
        On(301, "facility used up", Wren(Pose.Think, ("<0>は、/もう手元にありません。", "We have no <0> left.")));
    }
}
