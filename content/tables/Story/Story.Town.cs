/*
 * Adds events that code starts by number to the shared list events, mostly a talk with or without
 * commands after it. On gives them the condition Never, so none starts by itself. Files later
 * sorts the list, refers to each talk by its place in talk.txt and joins the steps of an event by
 * "&" in the order written here. Places such as <0> in the pages are written out unchanged, in
 * both languages.
 */
namespace Larkmoor.Tables.Story;

// Money, shops, stars, land, advertising and weather.
static partial class Story
{
    /// <summary>
    /// Code knows these events by their numbers, so they are written out, not counted as in Scenes,
    /// and must stay with their meaning. The order of the calls is free, since the list is sorted.
    /// The order of steps is not: "land offered" becomes
    /// "2,n&amp;6,20&amp;32,3,0,0&amp;6,1&amp;48,10", where the waits of 20 ticks and 1 tick hold
    /// back what follows them.
    /// </summary>
    static void Town()
    {
        // Its row in events.txt holds 11, the name, 0, "0,0" and "2,n". The single 0 comes from
        // comparing the condition with Never; an event with a date gets 1 there.
        On(11, "not enough money", Wren(Pose.Think, ("お金が足りません。/お財布が、ひばりより/軽くなっています。", "We can't afford it. The purse is lighter than a lark.")));
        On(12, "not enough hearts", Say(marrow, Pose.Think, ("ハートが足りないねえ。/もう少し、お客さんを/喜ばせておいで。", "You're short of hearts. Go and make somebody happy.")));
        On(404, "not enough nature", Say(marrow, Pose.Think, ("自然ポイントが足りないよ。/木は、のんびり屋だからね。", "Not enough nature points yet. Trees take their time.")));
        On(13, "shop page empty", Say(marrow, Pose.Smile, ("荷車は空っぽさ。/星が増えるたびに、/新しい品が届くよ。", "The cart is empty. I bring new things with every star.")));
        On(15, "nothing to choose", Wren(Pose.Think, ("今は何もありません。", "There's nothing here yet.")));
        On(17, "no facility", Wren(Pose.Think, ("あてはまる施設が、/まだありません。", "We don't have a facility like that yet.")));
        On(145, "first debt", Wren(Pose.Cry, ("お金がマイナスです！/予備のレーキを売りました。/お客さまを増やしましょう。", "We're in debt! I've sold the spare rake. Let's win some guests.")));
        // Speaker and pose stay the same, so this is one talk of two pages, and the script is
        // "2,n&0,5000". The money stands last because the second page leads up to the envelope.
        On(396, "still in debt",
            Say(briar, Pose.Think, ("協会は、お金を貸さん。/決まりじゃ。", "The association does not lend money. That is the rule."),
                ("…おっと。/封筒を忘れていくぞ。/中身は、見とらん。", "Oh dear. I seem to be forgetting an envelope.")),
            Gift(money: 5_000));

        On(111, "shop out of reach", Wren(Pose.Think, ("お店にたどり着けない/お客さまがいます。/お店のとなりを1マス空けて、/通路にしましょう。", "Guests can't reach one of the shops. Leave a free tile beside it.")));
        On(319, "first cart path", Wren(Pose.Good, ("<0>のしき方です。/最初のマスをクリックして/「決定」。最後のマスも/クリックして「決定」です。", "Click where the <0> begins, then Confirm. Do the same where it ends."),
            ("カート道はコースの/かこいになります。/カートも走れますよ。", "It edges a hole, and carts can drive on it.")));
        // Its page is worded like the first one of the cart path, so a change to how tiles are
        // laid out concerns both.
        On(320, "first ground", Wren(Pose.Good, ("<0>の広げ方です。/最初のマスをクリックして/「決定」。最後のマスも/クリックして「決定」です。", "Click where the <0> begins, then Confirm. Do the same where it ends.")));
        On(385, "first pond", Wren(Pose.Good, ("水辺はきれいですが、/ボールには、いじわるです。", "Water is pretty, and a little mean.")));
        // The slash before <1> follows a comma and not "<", so it becomes a line break like the
        // others: "<0>の下に、<br><1>が<br>ありました！".
        On(452, "nature points from clearing", Wren(Pose.Good, ("<0>の下に、/<1>が/ありました！", "Look what was under the <0>: <1>!")));
        On(302, "how do you like it", Wren(Pose.Good, ("オーナー、ここの暮らしは/どうですか？", "How do you like it here, boss?")), AskForReview);
        // The sum is set by the gift, "0,50000"; the page only has the place <0> for it.
        On(303, "a present", Wren(Pose.Hurrah, ("お礼の封筒です。/<0>も入っています！", "An envelope of thanks. There's <0> in it!")), Gift(money: 50_000));

        // Stars
        On(36, "star possible", Say(briar, Pose.Good, ("4つの条件がそろったな。/…見事じゃ。ぐすっ。", "All four things are there. Splendid. (sniff)")));
        On(37, "star applied for", Say(slate, Pose.Good, ("申請ですね。規則第3条。/書類は…完ぺきです。", "An application. Rule three. Your papers are... perfect.")));
        On(38, "star refused", Say(slate, Pose.Think, ("条件に、まだ足りません。/笑顔は、足りています。", "The terms are not met yet. The smiles are.")));
        // A milder answer than 38, for the case that a single term is missing. The choice between
        // the two is not made here.
        On(39, "star refused, one missing", Say(slate, Pose.Good, ("あと1つです。/個人的には、応援しています。/個人的には、です。", "Only one is missing. Personally I hope you make it. Personally.")));
        On(41, "new star", Say(briar, Pose.Cheer, ("今日から、星が1つ増える！/胸をはるのじゃ！", "From today you have one more star! Stand up straight.")));
        // A talk has one speaker and one pose, so two people need two talks. They stand side by
        // side in talk.txt, which gives "2,n&2,n+1".
        On(47, "last star",
            Say(briar, Pose.Cry, ("最後の星じゃ。/もう…芝が見えん…。", "The last star. I can't... see the turf any more...")),
            Say(slate, Pose.Smile, ("規則では、笑顔は3秒まで。/…11秒、笑いました。/記録しておきます。", "The rules allow three seconds of smiling. That was eleven.")));
        On(48, "no more stars", Say(slate, Pose.Smile, ("これ以上の星は、/空にしかありません。", "There are no more stars. Except in the sky.")));
        // Adds no talk; the script is only "8,0". The number still gets its row in events.txt, so
        // it can be started like the rest.
        On(53, "every star", Nothing);
        // The numbers 138 to 144 explain one term each. The pages only describe the counting, so
        // they have to be reworded when a term changes.
        On(138, "term: sales", Say(slate, Pose.Think, ("1月から12月までの/売り上げです。/プレー代もお店も数えます。/1月には、0に戻ります。", "What you earn on holes and in shops from January to December. Each January it starts at zero.")));
        On(139, "term: holes", Say(slate, Pose.Think, ("オープンしたコースの数です。/ひつじの牧場は数えません。", "Holes that are open. Sheep pens do not count.")));
        On(140, "term: shops", Say(slate, Pose.Think, ("クラブハウスのお店の数です。", "The number of shops in the club house.")));
        On(141, "term: one facility", Say(slate, Pose.Think, ("決められた施設を、/1つ建ててください。", "Build this one thing, please.")));
        On(142, "term: campaigns", Say(slate, Pose.Think, ("宣伝をした回数です。/大声だけでは数えません。", "How often you have advertised. Shouting does not count.")));
        On(143, "term: competitions", Say(slate, Pose.Think, ("開いたコンペの回数です。", "How many competitions you have held.")));
        On(144, "term: the open", Say(slate, Pose.Think, ("オープン大会で、/ここのお客さまが/優勝することです。", "One of your guests must win the Lark Open.")));

        // Land
        On(389, "land offered",
            Wren(Pose.Good, ("となりの荒れ地が、/買えるようになりました！/茶色いマス目のついた土地を/クリックしてください。", "The neighbours will sell us their moor! Click it, behind the fence, and I'll move the posts.")),
            Later(20), ShowLandForSale, Later(1), LookAt(Sight.Place));
        // The script ends with "21," and the number of Place.Sheep. Without that step the talk
        // would still come, but this event would no longer make the sheep available.
        On(311, "land bought", Wren(Pose.Hurrah, ("柵が動きました！/ひつじも、ついてきました。", "The fence has moved! So have the sheep.")), Know(Place.Sheep));

        // Advertising
        On(355, "Jay arrives",
            Say(jay, Pose.Hurrah, ("あしたの見出しはこれです！/「コースが増えた！」", "Tomorrow's headline: MORE HOLES!"),
                ("ジェイと申します！/<0>の/<1>にしてください！/この大声は生まれつきです！", "I'm Jay. Let me be the <1> of <0>! I was born this loud!")),
            OpenMenu(AdvertisingMenu));
        On(356, "advertising opened", Say(jay, Pose.Good, ("<0>の/何を世界に知らせます？/コース？クラブハウス？", "What shall the world know about <0>? A hole? The club house?")), Know(Place.PuttingMat));
        On(357, "advertising again", Say(jay, Pose.Good, ("見出しのネタは<0>件！/さあ、大きく書きましょう！", "Stories in my notebook: <0>! Let's make one bigger!")));
        On(358, "choose a medium", Say(jay, Pose.Think, ("どうやって知らせます？/小さい声でもできますよ！/（ものすごい大声で）", "And how shall we tell them? I can do quiet, too! (loudly)")));
        On(365, "campaign prepared", Say(jay, Pose.Good, ("すぐに準備します！/刷って、はって、さけびます！", "On it! Print, paste, shout!")));
        On(350, "campaign runs", Nothing);
        On(51, "nothing to advertise", Say(jay, Pose.Think, ("今はネタがありません！/何か月か待つか、一番の/特徴が変わると、また/ネタになりますよ！", "No story today! Wait a few months, or give a place a new main feature. Then it's news again!")));
        // The five is plain wording in both languages, not a place to be filled, so a different
        // limit means changing both texts.
        On(443, "five campaigns run", Say(jay, Pose.Cry, ("一度に5つまでが限界です…。/のどが、かれ…ました…！", "Five at a time is all I can do. My... voice...!")));
        On(447, "place makes news again", Say(jay, Pose.Good, ("<0>の/特徴が変わりましたね！/また見出しにできますよ！", "<0> has changed! That's a new headline!")));
        // Pose and face are separate bits and are written as one number: 4 + 2097152 = 2097156.
        // The speaker's -1 is the open place that code fills with the guest.
        On(405, "a hole draws a guest", Say(guest, Pose.Cheer | Pose.SmilingFace, ("<0>コースがあると/聞いて、飛んで来ました！", "I heard about your <0> hole and came at once!")));
        On(406, "the club house draws a guest", Say(guest, Pose.Cheer | Pose.SmilingFace, ("<0>で評判の/クラブハウスは、/こちらですか？", "Is this the famous <0> club house?")));

        // Weather
        On(415, "first clear sky", Wren(Pose.Smile, ("雲ひとつない空です！/雨水のバケツも、からっぽ。", "Not a cloud in the sky! All buckets dry.")));
        On(416, "first rain", Wren(Pose.Think, ("雨です。芝は喜びますが、/お客さまは少し減ります。", "Rain. The turf loves it, the guests not so much.")));
        On(417, "first heavy rain", Wren(Pose.Cry, ("大雨です！バケツ30杯分！/…いえ、31杯！", "It's pouring! Thirty buckets! Thirty-one!")));
        On(418, "first snow", Wren(Pose.Hurrah, ("雪です！/白いボールは、/しまっておきましょう。", "Snow! Let's put the white balls away.")));
    }
}
