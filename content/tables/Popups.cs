/*
 * Fills the popup table with short messages, each with a speaker, a pose and its timing. Build
 * adds them through a local Add, so a call needs to name only what differs from the defaults. As
 * rows are picked by number, the order must stay as it is, and a new message goes to the end.
 */
namespace Larkmoor.Tables;

/// <summary>Messages that slide in over the map. Code picks them by row.</summary>
static class Popups
{
    enum Who { Wren, Owner, Briar, Jay, Marrow, Slate }
    /// <summary>
    /// The numbers are set by hand and have gaps, so a new pose needs its own number.
    /// </summary>
    enum Pose { Stand = 0, Walk = 1, Clap = 3, Cheer = 4, Hurrah = 5, Good = 6, Cry = 7, Special = 8, Think = 10, Smile = 11 }

    public static Table Build()
    {
        var table = new Table("popupData.txt", 8);
        // The table takes ticks and wait before the text, another order than the parameters here.
        void Add(Text text, Who who = Who.Wren, Pose pose = Pose.Good, int ticks = 70, int wait = 10, int bar = 0) => table.Add(ticks, wait, text, who, pose, bar, 0);

        Add(("<0>がレベルアップ！", "<0> reached a new level!"), pose: Pose.Cheer, wait: 5);
        Add(("ハートポイント +<0>", "+<0> hearts"));
        Add(("自然ポイント +<0>", "+<0> nature points"));
        Add(("今月の維持費は<0>です", "Upkeep this month: <0>"), pose: Pose.Think);
        Add(("<0>が来てくれました！", "<0> is here!"), pose: Pose.Cheer, wait: 5);
        Add(("<0>を手に入れました！", "New: <0>!"), pose: Pose.Hurrah);
        // A bare placeholder leaves the whole message to the caller.
        Add(("<0>", "<0>"));
        Add(("<0>", "<0>"));
        Add(("マロウ商会に新しい品が入ったよ", "Marrow's cart has new things."), Who.Marrow, Pose.Smile);
        Add(("<0>", "<0>"));
        Add(("<0>を受け取りました", "<0> received"), pose: Pose.Smile);
        // Placeholders go by number, not by position: Japanese names the list first, English the
        // new thing.
        Add(("「<1>」に「<0>」が増えました", "New under <1>: <0>"), pose: Pose.Good, bar: 1);
        Add(("<0>", "<0>"));
        Add(("お店に商品が届きました", "The shops have been restocked."), pose: Pose.Walk);
        Add(("宣伝の準備、はじめます！", "The headlines are on their way!"), Who.Jay, Pose.Hurrah, wait: 5);
        Add(("<0>ができました！", "<0> is open!"), pose: Pose.Hurrah);
        Add(("<0>のバスが着きます", "Here comes the <0> bus!"), pose: Pose.Cheer, wait: 5);
        Add(("<0>を開けるようになったぞ", "We may hold the <0>."), Who.Briar, Pose.Good);
        // Same text as row 16, but with the default wait of 10 in place of 5, so the two rows
        // aren't interchangeable.
        Add(("<0>のバスが着きます", "Here comes the <0> bus!"), pose: Pose.Cheer);
        Add(("<0>を宣伝できます！", "New headline waiting: <0>!"), Who.Jay, Pose.Good);
        Add(("<0>", "<0>"));
        Add(("要望を引き受けました", "Request accepted."), pose: Pose.Good);
        Add(("レッスン希望<0>件（役場の要望）", "Lesson wishes: <0> (Office, Requests)"), pose: Pose.Think);
        Add(("回れるコースがありません！", "There is no hole to play!"), pose: Pose.Cry, bar: 1);
        Add(("<0>が大喜びです", "<0> had a lovely time."), pose: Pose.Clap, wait: 5);
        Add(("<0>の選手が到着！", "Players for the <0> have arrived!"), Who.Slate, Pose.Good, wait: 5);
        Add(("星の売り上げは、12月末まで！", "Sales count until December 31!"), pose: Pose.Think);
        return table;
    }
}
