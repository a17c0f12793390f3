namespace Larkmoor.Tables.Story;

/// <summary>
/// The story: events, and the talks, newsletters and messages that they show. Code starts most events by number; the
/// others start by themselves as soon as their conditions hold, once in a game.
/// </summary>
static partial class Story
{
    [Flags]
    enum Pose { Stand = 0, Walk = 1, Clap = 2, Cheer = 4, Cry = 8, Think = 16, Good = 32, Special = 64, Hurrah = 128, Smile = 512, TalkingFace = 1048576, SmilingFace = 2097152, SurprisedFace = 16777216 }

    enum Picture { Happy, Sad, Star }

    // Who speaks: kind of figure, then which one.
    static readonly (int, int) wren = (0, -1), owner = (0, 1), marrow = (0, 2), briar = (0, 3), jay = (0, 4), slate = (0, 5), crowd = (7, 0);
    /// <summary>Code puts the guest or the party into the open place of the last talk.</summary>
    static readonly (int, int) guest = (1, -1), party = (8, -1);

    abstract record Step;
    sealed record Talk((int Kind, int Index) Who, Pose Pose, Text[] Pages) : Step;
    sealed record News(Text Title, Text Body) : Step;
    sealed record Message(Picture Picture, Text Text) : Step;
    sealed record Command(string Script) : Step;

    sealed record Event(int Id, string Name, string When, Step[] Steps);

    static readonly List<Event> events = [];

    static void When(string when, int id, string name, params Step[] steps) => events.Add(new(id, name, when, steps));
    static void On(int id, string name, params Step[] steps) => When(Never, id, name, steps);

    static Talk Say((int, int) who, Pose pose, params Text[] pages) => new(who, pose, pages);
    static Talk Wren(Pose pose, params Text[] pages) => Say(wren, pose, pages);
    static Command Do(string script) => new(script);

    /// <summary>The screens before and after it say all.</summary>
    static readonly Command Nothing = Do("8,0");

    /// <summary>The steps after it come so many ticks later.</summary>
    static Command Later(int ticks) => Do($"6,{ticks}");
    static Command Start(int @event) => Do($"1,{@event}");

    static readonly Command ShowLandForSale = Do("32,3,0,0"), AskForReview = Do("45");

    enum Sight { FirstGuest, Player, GlowingGuest, FirstShot, Bus, Place = 10 }
    static Command LookAt(Sight sight) => Do($"48,{(int)sight}");

    /// <summary>From now on it can be built, or held.</summary>
    static Command Know(Place facility) => Do($"21,{(int)facility}");
    static Command KnowCompetition(int row) => Do($"49,{row}");
    static Command Award(Place prize) => Do($"32,1,{(int)prize},1");

    static Command OpenMenu(int menu) => Do($"40,{menu}");
    const int RankMenu = 2, ShopMenu = 3, HoleMenu = 8, CompetitionMenu = 9, AdvertisingMenu = 10, RivalMenu = 11, GroupMenu = 12, RequestMenu = 13;
    static Command Gift(int money = 0, int hearts = 0, int nature = 0) => Do(money != 0 ? $"0,{money}" : hearts != 0 ? $"46,{hearts}" : $"47,{nature}");

    /// <summary>A line break in a talk is written as "/"; English breaks its lines by itself.</summary>
    static string Page(Text page, Language language) => LineBreak().Replace(page.In(language), "<br>");

    /// <summary>Not the slash of a closing tag.</summary>
    [System.Text.RegularExpressions.GeneratedRegex("(?<!<)/")]
    private static partial System.Text.RegularExpressions.Regex LineBreak();

    public static IEnumerable<(string File, Func<Language, string> Write)> Files()
    {
        if (events.Count == 0)
        {
            Beginning();
            Holes();
            Town();
            Guests();
            Competitions();
            Years();
            Newsletters();
            Scenes();
            events.Sort((a, b) => a.Id.CompareTo(b.Id));
            for (int i = 1; i < events.Count; i++)
            {
                if (events[i].Id == events[i - 1].Id)
                    throw new InvalidDataException($"event {events[i].Id} is told twice");
            }
        }
        var talks = Steps<Talk>();
        var news = Steps<News>();
        var messages = Steps<Message>();
        yield return ("talk.txt", language => string.Join('|', talks.Select(talk =>
            string.Join('\t', [$"{talk.Who.Kind}", $"{talk.Who.Index}", $"{(int)talk.Pose}", "-1", .. talk.Pages.Select(page => Page(page, language))]))));
        yield return ("news.txt", language => string.Join('|', news.Select(sheet => $"0\t{sheet.Title.In(language)}\t{Page(sheet.Body, language)}")));
        yield return ("evtmsgs.txt", language => string.Join('|', messages.Select(message => $"{(int)message.Picture}&{Page(message.Text, language).Replace("<br>", "\r\n")}")));
        yield return ("events.txt", _ => string.Join('\n', events.Select(e => string.Join('\t', e.Id, e.Name, e.When == Never ? 0 : 1, e.When, Script(e)))));

        string Script(Event e) => string.Join('&', e.Steps.Select(step => step switch
        {
            Talk talk => $"2,{talks.IndexOf(talk)}",
            News sheet => $"4,{news.IndexOf(sheet)}",
            Message message => $"5,{messages.IndexOf(message)}",
            Command command => command.Script,
            _ => throw new InvalidDataException($"event {e.Id}: unknown step"),
        }));
    }

    static List<T> Steps<T>() where T : Step => [.. events.SelectMany(e => e.Steps).OfType<T>()];
}
