/*
 * Fills the manual table with one row a page, each a title and a text in Japanese and English.
 * Build adds the pages from first to last through a small local Add. Lines are broken by hand,
 * separately for each language, and no page has more than five. Prices, months and menu names are
 * typed into the text, so a change to the game's rules has to be carried over here.
 */
namespace Larkmoor.Tables;

/// <summary>The book in the settings: one subject a page.</summary>
static class Manual
{
    public static Table Build()
    {
        var table = new Table("myManual.txt", 3);
        // Both parts are pairs with Japanese first and English second. The compiler can't notice a
        // swapped pair, as both halves are strings.
        void Add(Text title, Text text) => table.Add(title, text);

        Add(("はじめに", "Welcome"), (
            "ようこそ、ラークムーアへ！<br>コースを作り、お店を建てて、<br>お客さまをむかえましょう。<br>いそがなくて大丈夫。<br>ひつじも、のんびりです。",
            "Welcome to Larkmoor!<br>Lay out holes, build shops<br>and make your guests happy.<br>Take your time.<br>The sheep do, too."));
        Add(("画面の動かし方", "Getting around"), (
            "ドラッグで、地図が動きます。<br>ホイールか2本指で、拡大と<br>縮小ができます。<br>お店やお客さまは、クリックで<br>くわしく見られます。",
            "Drag to move the map.<br>The wheel or two fingers<br>bring you nearer.<br>Click a shop or a guest<br>to learn more."));
        // Six entries on five lines: Enter and Esc share one.
        Add(("キーボード", "Keys"), (
            "矢印：選ぶ、地図を動かす<br>Enter：決定　Esc：戻る<br>Ｍ：メニュー<br>左Shift：左下のボタン<br>右Shift：右下のボタン",
            "Arrows: choose, move the map<br>Enter: Confirm    Esc: back<br>M: menu<br>Left Shift: bottom left button<br>Right Shift: bottom right one"));
        // The 50G is plain text, unlike the land price in Hints, which is read from
        // Land.LeastCost.
        Add(("建設", "Building"), (
            "メニューの「建設」で施設を<br>選び、場所を決めます。<br>お店のとなりは1マス空けて、<br>通路にしてください。<br>撤去は、1マス50Gです。",
            "Choose Build in the menu,<br>pick a thing, pick a place.<br>A shop needs a path beside it.<br>Removing costs 50G a tile."));
        Add(("お店", "Shops"), (
            "「LEVEL UP」と出たお店を<br>クリックすると、レベルが<br>上がります。品質が高いと、<br>よく売れます。商品は<br>2か月ごとに届きます。",
            "Shops in use can grow: click<br>a shop that says LEVEL UP.<br>Quality sells more goods.<br>New stock arrives<br>every second month."));
        Add(("コースを作る", "Making a hole"), (
            "スタートとピンを決めたら、<br>フェアウェイとグリーンで<br>つなぎます。まわりを道で<br>囲み、コースガイドを<br>1つ立てれば、完成です。",
            "Set a tee and a pin and join<br>them with fairway and green.<br>Close the hole off with trees,<br>paths or other things, put up<br>one guide sign, and open it."));
        Add(("コースの評価", "What makes a hole good"), (
            "価格：プレー代が増えます。<br>景観：お客さまが満足します。<br>難しさ：上級者が喜びます。<br>置くものの組み合わせで、<br>特別なボーナスもあります。",
            "Price is what guests pay.<br>View is how happy they are.<br>Tough holes draw good players.<br>Some things belong together:<br>find out which."));
        // The two languages describe the same shop differently: the Japanese text names the Office
        // menu, the English one Marrow's cart, as the popup about new things does.
        Add(("ハートと自然ポイント", "Hearts and nature"), (
            "ハートポイントは、楽しんだ<br>お客さまからもらえます。<br>自然ポイントは、木が育てて<br>くれます。どちらも、役場の<br>「ショップ」で使えます。",
            "Happy guests bring hearts.<br>Trees bring nature points.<br>With both you buy new things<br>from Marrow's cart."));
        // Add in Guests writes three wishes a guest, which fits the three cards named here.
        Add(("会員カード", "Member cards"), (
            "満足したお客さまは、<br>会員になってくれます。<br>ブロンズ、シルバー、<br>ゴールドと上がる前に、<br>要望を1つかなえましょう。",
            "Happy guests become members:<br>bronze, silver, gold.<br>Before each new card<br>they have one request."));
        Add(("宣伝", "Advertising"), (
            "コースやクラブハウスの<br>特徴を宣伝すると、<br>その特徴が好きなお客さまが<br>来てくれます。",
            "Advertise what a hole<br>or the club house is known for,<br>and guests who love it<br>will come."));
        Add(("ゴルフコンペ", "Competitions"), (
            "グループの希望に合う<br>コースを選びましょう。<br>うまくいくと人気が上がり、<br>グループの仲間も増えます。",
            "Choose holes that suit<br>the group. A good competition<br>makes you popular<br>and brings their friends."));
        // Office and Rank Up are also named in Hints, so a renamed menu means changing both.
        Add(("ランクアップ", "Stars"), (
            "協会の4つの条件を満たすと、<br>役場の「ランクアップ」で<br>星がもらえます。<br>新しい品も売り出されます。",
            "Meet all four terms of the<br>association, then earn a star<br>in the Office under Rank Up.<br>New things go on sale, too."));
        Add(("セーブ", "Saving"), (
            "左下の「セーブ」を押せば、<br>いつでも記録できます。<br>3か月ごとと終了時には、<br>自動でもセーブされます。",
            "Save at any time in the menu.<br>Every three months, and when<br>you leave, the game also<br>saves by itself."));
        // The last page shows some guests in place of its text.
        Add(("いってらっしゃい！", "Enjoy yourself!"), ("みんなが待っています。", "They are all waiting."));
        return table;
    }
}
