/*
 * Fills the table of short lines shown over guests, one row per occasion. Build creates the table,
 * and its local Add turns a chance, a duration in ticks, a colour flag and several texts into one
 * row. A row is known only by its place, so the order of the Add calls is part of the contract: a
 * row put in the middle shifts the number of each one after it.
 */
namespace Larkmoor.Tables;

/// <summary>What guests say over their heads. Code asks for a balloon by its row.</summary>
static class Balloons
{
    /// <summary>
    /// Marks mishaps and complaints, such as the lost guest or the ball in the pond; the other rows
    /// pass 0.
    /// </summary>
    const int Red = 1;

    public static Table Build()
    {
        // One more than the seven values that Add below hands over; the other tables here keep the
        // same relation.
        var table = new Table("charaFukidashiData.txt", 8);
        // Guests who wait or walk think of it in every tick.
        const int whileWaiting = 2;
        // The texts of a call end up as one array in a single cell, so a row can hold two lines or
        // four.
        void Add(int chance, int ticks, int flag, params Text[] lines) => table.Add("", 0, chance, ticks, 0, lines, flag);

        Add(1000, 60, Red, ("出口がない…", "No way out..."), ("道に迷った…", "I'm lost."));
        Add(400, 50, 0, ("おいしかった！", "Delicious!"), ("いい買い物！", "What a find!"), ("また来よう", "I'll be back."), ("おかわり！", "Seconds, please!"));
        Add(300, 50, 0, ("さあ、打つぞ", "Off to the tee!"), ("いざコースへ", "Here we go."), ("風よし！", "The wind is right."));
        Add(300, 50, 0, ("ただいま！", "Back again!"), ("のどがかわいた", "So thirsty."), ("楽しかった", "That was fun."));
        Add(1000, 60, 0, ("いい天気ですね", "Lovely weather."), ("お一人ですか", "On your own?"), ("そのぼうし、すてき", "I like your hat."));
        Add(1000, 60, 0, ("ええ、本当に", "Isn't it?"), ("いとこに似てますね", "You remind me of my cousin."), ("ありがとう！", "Thank you!"));
        Add(whileWaiting, 60, 0, ("だれか来ないかな", "Anybody there?"), ("時計と二人きり", "Just me and the clock."));
        Add(800, 60, Red, ("あっ、そっちは…", "Oh no, not there..."), ("さよなら、ボール", "Farewell, ball."), ("今のは風のせい", "That was the wind."));
        // From here four rows go down with the score: in one, a good hole, par, and worse.
        Add(1000, 80, 0, ("入った！一打で！", "In! In one!"), ("えっ？えええっ！", "What? WHAT?"));
        Add(900, 60, 0, ("やった！", "Yes!"), ("絶好調！", "I'm on fire!"), ("見てた？見てた？", "Did you see that?"));
        Add(500, 50, 0, ("まずまず", "Not bad."), ("パーです", "Par. Phew."));
        Add(600, 50, 0, ("次、次！", "Next one, then."), ("うーん", "Hmm."), ("いとこならもっと…", "My cousin plays better."));
        Add(700, 60, Red, ("打ちにくい！", "What a lie!"), ("ここから？", "From here?"));
        Add(700, 60, Red, ("さびしいコース", "This hole is sad."), ("もっと花がほしい", "It wants flowers."));
        Add(500, 50, 0, ("のった！", "On the green!"), ("ぴたり", "Spot on."));
        Add(400, 40, 0, ("いい音！", "Good sound!"), ("飛んだ！", "Fly!"));
        Add(400, 40, 0, ("芝がいい", "Lovely turf."), ("ど真ん中", "Straight down the middle."));
        Add(1000, 60, Red, ("もうボールがない…", "I'm out of balls..."), ("池が笑ってる", "The pond is laughing at me."));
        // The rows down to the snow follow the sky, from cloudless to white. Their chance of 2
        // stands against 300 to 1000 for single events.
        Add(whileWaiting, 50, 0, ("雲がない！", "Not a cloud!"), ("ひばりが高いね", "The larks are high."));
        Add(whileWaiting, 50, 0, ("いい日ざし", "Nice and sunny."), ("ぼうし日和", "Hat weather."));
        Add(whileWaiting, 50, 0, ("くもりも好き", "I like clouds."), ("まぶしくない", "No glare today."));
        Add(whileWaiting, 50, 0, ("ぬれた芝のにおい", "I love the smell."), ("カエル日和", "Frog weather."));
        Add(whileWaiting, 50, 0, ("ざあざあ！", "It's pouring!"), ("くつが池です", "My shoes are ponds."));
        Add(whileWaiting, 50, 0, ("白いボールはどこ", "White ball. White snow."), ("雪だ！", "Snow!"));
        Add(whileWaiting, 50, 0, ("池の魚にほめられた", "The fish said well done."), ("いとこもここに？", "Is my cousin here?"), ("ひつじがのぞいてる", "That sheep saw my card."));
        Add(whileWaiting, 50, 0, ("カップが笑った", "The cup smiled."), ("もう一回！", "Again!"), ("いいコースでした", "A very nice hole."));
        return table;
    }
}
