namespace Larkmoor.Tables;

/// <summary>Conditions as the game reads them. Where several must hold, "&amp;" stands between them.</summary>
static class Terms
{
    /// <summary>Whatever has it is left to code. Without a condition it would come by itself in the first second.</summary>
    public const string Never = "0,0";

    public static string Happened(int @event) => $"0,13,{@event}";
    public static string NotYet(int @event) => $"1,2,{@event}";
    public static string Stands(Place place) => $"0,12,{(int)place}";
    public static string Built(int things) => $"0,15,{things}";
    public static string HasLand(int piece) => $"0,20,{piece}";
    public static string Has(int money) => $"0,1,{money}";
    public static string HasLess(int money) => $"1,1,{money}";
    public static string Popular(int points) => $"0,7,{points}";

    public static string HasLevel(Age age, int level) => $"0,19,{(int)age},{level}";

    // Requests of guests
    public static string HoleHas(Feature feature, int points) => $"0,21,{(int)feature},{points}";
    public static string Offers(Place place) => $"0,22,{(int)place}";

    // Years and months count from 1, weeks of a month too.
    public static string InYear(int year) => $"0,3,{year},{year}";
    public static string FromMonth(int month) => $"0,4,{month}";
    public static string FromWeek(int week) => $"0,5,{week}";
}
