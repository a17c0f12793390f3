namespace Larkmoor.Tables;

/// <summary>The book in the settings: one subject a page.</summary>
static class Manual
{
    public static Table Build()
    {
        var table = new Table("myManual.txt", 3);
        void Add(Text title, Text text) => table.Add(title, text);

        Add(("はじめに", "Welcome"), (
            "ようこそ、ラークムーアへ！<br>コースをつくり、お店を建て、<br>お客さまをむかえましょう。<br>いそがなくて大丈夫。<br>ひつじもゆっくりです。",
            "Welcome to Larkmoor!<br>Lay out holes, build shops<br>and make your guests happy.<br>Take your time.<br>The sheep do, too."));
        Add(("画面の動かし方", "Getting around"), (
            "ドラッグで地図が動きます。<br>ホイールや二本指で<br>近づいたり、はなれたり。<br>施設やお客さまを<br>クリックすると、くわしく<br>見られます。",
            "Drag to move the map.<br>The wheel or two fingers<br>bring you nearer.<br>Click a shop or a guest<br>to learn more."));
        Add(("キーボード", "Keys"), (
            "矢印：選ぶ、地図を動かす<br>Enter：決定　Esc：戻る<br>Ｍ：メニュー<br>左Shift：左下のボタン<br>右Shift：右下のボタン",
            "Arrows: choose, move the map<br>Enter: OK    Esc: back<br>M: menu<br>Left Shift: bottom left button<br>Right Shift: bottom right one"));
        Add(("建設", "Building"), (
            "メニューの「建設」で<br>施設を選び、場所を決めます。<br>お店には、となりに<br>通路がいります。<br>撤去は一マス50Gです。",
            "Choose Build in the menu,<br>pick a thing, pick a place.<br>A shop needs a path beside it.<br>Clearing a tile costs 50 G."));
        Add(("お店", "Shops"), (
            "お客さまが使うほど<br>お店はレベルアップします。<br>品質が高いと、<br>たくさん売れます。<br>在庫は二か月ごとに届きます。",
            "The more a shop is used,<br>the better it becomes.<br>Quality sells more goods.<br>New stock arrives<br>every second month."));
        Add(("コースをつくる", "Making a hole"), (
            "スタートとピンを決めて、<br>グリーンとフェアウェイで<br>つなぎます。<br>まわりを木や道でかこみ、<br>コースガイドを一つ置けば<br>完成です。",
            "Set a tee and a pin and join<br>them with fairway and green.<br>Close the hole off with trees,<br>paths or other things, put up<br>one guide sign, and open it."));
        Add(("コースの評価", "What makes a hole good"), (
            "価格はプレー代、<br>景観はお客さまの満足、<br>難しさは上級者のやる気。<br>施設の組み合わせで<br>特別なボーナスもあります。",
            "Price is what guests pay.<br>View is how happy they are.<br>Tough holes draw good players.<br>Some things belong together:<br>find out which."));
        Add(("ハートと自然のポイント", "Hearts and nature"), (
            "ハートポイントは<br>楽しんだお客さまから。<br>自然ポイントは木々から。<br>新しい施設は、このポイントで<br>マロウ商会から買います。",
            "Happy guests bring hearts.<br>Trees bring nature points.<br>With both you buy new things<br>from Marrow's cart."));
        Add(("会員カード", "Member cards"), (
            "満足したお客さまは<br>会員になります。<br>ブロンズ・シルバー・ゴールド<br>次のカードの前に<br>要望を一つかなえましょう。",
            "Happy guests become members:<br>bronze, silver, gold.<br>Before each new card<br>they have one request."));
        Add(("宣伝", "Advertising"), (
            "コースやクラブハウスの<br>特徴を宣伝すると、<br>それが好きなお客さまが<br>やって来ます。",
            "Advertise what a hole<br>or the club house is known for,<br>and guests who love it<br>will come."));
        Add(("ゴルフコンペ", "Competitions"), (
            "グループの希望に合う<br>コースを選びましょう。<br>成功すると人気が上がり、<br>仲間も増えます。",
            "Choose holes that suit<br>the group. A good competition<br>makes you popular<br>and brings their friends."));
        Add(("ランクアップ", "Stars"), (
            "協会の四つの条件を<br>月の終わりに満たすと、<br>星が一つ増えます。<br>新しい品も増えます。",
            "Meet all four of the<br>association's terms at the end<br>of a month to earn a star.<br>New things go on sale, too."));
        Add(("セーブ", "Saving"), (
            "メニューから、いつでも<br>セーブできます。<br>三か月ごとに<br>自動でもセーブされます。",
            "Save at any time in the menu.<br>Every three months the game<br>also saves by itself."));
        // The last page shows some guests in place of its text.
        Add(("いってらっしゃい！", "Enjoy yourself!"), ("みんなが待っています。", "They are all waiting."));
        return table;
    }
}
