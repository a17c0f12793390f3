/*
 * Adds the events of the yearly award and of the final April to the shared list events. All go
 * through On, so even the April waits for code to start it by number and not for a date. Files
 * sorts them in with the rest, which puts 3, 4 and 5 far ahead of 340.
 */
namespace Larkmoor.Tables.Story;

// The yearly award, and the April when all guests stand at the gate.
static partial class Story
{
    static void Years()
    {
        On(340, "first yearly award", Say(briar, Pose.Good, ("年末は表彰式じゃ。/<0>の代表は、/「<1>」じゃな。", "At the end of the year we give awards. <1> speaks for <0>.")));
        // Here <1> is the rating and <2> the one who is honoured, while in 340 <1> is the one
        // honoured. The two pages can't swap texts.
        On(341, "yearly award", Say(briar, Pose.Good, ("今年の代表は、/<2>。/評価は<1>じゃ！", "This year it is <2>, with <1>!")));
        On(342, "first result", Say(slate, Pose.Smile, ("規則では、笑顔は3秒まで。/…今、4秒笑いました。/記録は、しません。", "I smiled for four seconds. We shall not write that down.")));
        On(343, "every result", Nothing);
        On(344, "place 1000", Wren(Pose.Hurrah, ("1000位以内に入りました！/新聞の、はしっこに出ます！", "We're in the first thousand! That's the corner of the newspaper!")));
        // Award puts "32,1," with the prize's number and a 1 behind the talk.
        On(345, "place 500", Say(briar, Pose.Good, ("500位以内じゃ！/これを置くとよい。/鳴きはせんが、光るぞ。", "Among the best five hundred! Put this up. It doesn't sing, but it shines.")), Award(Place.GoldenLark));
        On(346, "place 100", Wren(Pose.Hurrah, ("100位以内です！/両手の指では足りません。", "Among the best hundred! I've run out of fingers.")));
        On(347, "place 10", Say(slate, Pose.Clap, ("10位以内。/拍手は、規則にありません。/…これは、私個人の拍手です。", "The first ten. Applause is not in the rules. This is my own.")));
        On(348, "first place", Say(briar, Pose.Cry, ("1位じゃ。/世界で、いちばんの芝じゃ。", "First. The best turf in the world.")), Gift(hearts: 30));

        On(3, "April of the sixteenth year",
            Say(crowd, Pose.Cheer | Pose.SmilingFace, ("オーナー！/<0>年間、ありがとう！", "Boss! Thank you for <0> years!")),
            Wren(Pose.Cry, ("みんな、門に集まっています。/ひばりも全員そろいました。", "They're all at the gate. All the larks, too.")));
        // Both endings close with these two pages. Each spreads them into an array of its own
        // behind its first page, so either talk has three pages.
        Text[] afterwards =
        [
            ("あしたも、もちろん開けます。/「設定」のスピードは、/「高速」も選べますよ。", "We open tomorrow as always, of course. And in the Settings, Speed can now be Fast."),
            ("いつか最初から始めるなら、/お客さまの腕前とポイント、/賞品を持っていけますよ。", "If you ever start anew, your guests' skills, your points and prizes can come along."),
        ];
        On(4, "a record", Wren(Pose.Hurrah, [("<0>点！新記録です！/<1>カップです！/…バケツより大きいです。", "<0> points! A new record! And a <1>cup. It's bigger than my bucket!"), .. afterwards]));
        On(5, "no record", Wren(Pose.Smile, [("<0>点でした。/「あしたは何するの？」って、/ひつじが聞いています。", "<0> points. The sheep want to know what we do tomorrow."), .. afterwards]));
    }
}
