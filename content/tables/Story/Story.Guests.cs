/*
 * Registers the events about single guests and about parties that come by bus. The guests' part
 * goes from friendship to requests and member cards, then from a complaint to a lesson and its
 * thanks. None of the events has a condition here, so the order of the lines is for the reader and
 * doesn't set when they happen. Several numbers are registered with Nothing and show no scene.
 */
namespace Larkmoor.Tables.Story;

// Friends, wishes, cards and lessons.
static partial class Story
{
    static void Guests()
    {
        On(133, "guest is not here", Wren(Pose.Think, ("<0>さんは、/今、来ていません。", "<0> isn't here at the moment.")));
        // The view moves to the glowing guest before Wren speaks, since her "that guest" would
        // otherwise point at nobody.
        On(353, "first golden moment", LookAt(Sight.GlowingGuest), Wren(Pose.Hurrah, ("あのお客さま、光ってます！/絶好調だと、お金も/気前よく使ってくれます。", "Look, that guest is glowing! When they're on a roll they pay double.")));
        On(391, "guest plays better", Say(guest, Pose.Cheer | Pose.SmilingFace, ("うでが上がった気がします！/いとこに手紙を書かなきゃ。", "I'm getting better! I must write to my cousin.")));
        On(392, "guest plays better, afterwards", Wren(Pose.Good, ("上手なお客さまほど、/難しいコースを好みます。", "The better they play, the more they like a difficult hole.")));

        // The last number of these commands is the guest.
        On(363, "a new friend", Do("22,0"));
        On(435, "member card offered", Do("51,0"));
        // Opens the request menu after explaining it. The later events 437 and 434 speak of
        // requests too, but don't open that menu themselves.
        On(436, "member cards explained", Wren(Pose.Good, ("これが、お客さまの要望です。/かなえると会員になって、/プレー代が増えますよ。", "That's a request. Make it come true, and they become members and pay more.")), OpenMenu(RequestMenu));
        On(437, "no requests", Wren(Pose.Smile, ("今は要望がありません。/みんな、ごきげんです。", "No requests at the moment. Everybody's happy.")));
        // The texts use <1> and leave <0> out, so the wish has to arrive as the second value.
        On(438, "request met", Say(guest, Pose.Cheer | Pose.SmilingFace, ("<1>！/お願いしたとおりです！/ありがとうございます！", "<1>! Just what I wished for. Thank you!")));
        On(439, "card handed over", Nothing);
        On(453, "wish for a feature", Wren(Pose.Think, ("「<0>」の特徴が/ほしいという要望です。/合うものをコースに/置きましょう。", "They wish for a <0> hole. Place things on it that suit.")));

        // The start of the lessons: the guest names the resort as <0> and the troublesome thing as
        // <1>, 434 sends the player to the requests, 441 explains practising, and 440 or 454 gives
        // the thanks.
        On(433, "first complaint", Say(guest, Pose.Stand | Pose.SurprisedFace, ("<0>は好きです。/でも、<1>が/うまく打てないんです。", "I love it here at <0>. But I just can't get on with <1>.")));
        On(434, "complaints become lessons", Wren(Pose.Good, ("お困りごとはレッスンの/はじまりです！/要望を見てみましょう。", "Every complaint is the start of a lesson! Have a look at the requests.")));
        On(441, "lessons explained", Wren(Pose.Good, ("コースを選んで、一緒に/練習します。上手になると、/苦手なコースも好きに/なってくれますよ。", "Choose a hole and practise together. What they can do, they begin to like.")));
        On(440, "lesson thanks", Say(guest, Pose.Clap | Pose.SmilingFace, ("わかりました！/力まなければ、いいんですね！", "I see! The trick is not to try so hard!")));
        On(454, "lesson thanks with a present", Say(guest, Pose.Clap | Pose.SmilingFace, ("お礼に、これをどうぞ。/池で見つけました。", "This is for you. I found it in the pond.")));

        // Parties by bus
        On(367, "first party bus", Say(party, Pose.Cheer | Pose.SmilingFace, ("<0>に、/みんなで来ちゃいました！", "We've all come to <0>!")));
        // Moves the view and says nothing; the party's words are in 367.
        On(368, "the bus stop", LookAt(Sight.Bus));
        On(451, "after the bus", Nothing);
        // A report shows the party, and a notice names its competition.
        On(370, "a party introduces itself", Nothing);
        On(371, "a party has a plan", Nothing);
        On(372, "a party asks", Nothing);
        On(445, "a party brings friends", Nothing);
        On(446, "a party brings friends, first time", Nothing);
    }
}
