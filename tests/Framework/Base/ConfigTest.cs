/*
 * Checks how a game's settings class fills the static fields of Config and how Init builds
 * addresses from them. Create runs first, Init after it. These fields are shared by the whole
 * program, so their values are saved before each test and put back by Dispose.
 */
using System.Reflection;

namespace Larkmoor.Tests.Framework.Base;

public sealed class ConfigTest : IDisposable
{
    sealed class Published : Config
    {
        public new const int APPLI_TYPE = APPLITYPE_IPHONE;
        public new static int PID = 7;
        public new static string PORTAL_ROOT = "https://portal.example";
        public new static string ACCOUNT_ROOT = "http://account.example";
        internal new static string ROOT_FOLDER = "guest";
        public static int OWN = 1;
    }

    /// <summary>
    /// Constants and readonly fields are left out because they cannot be set again. The test runner
    /// makes a new instance for each test, so this runs before its body.
    /// </summary>
    readonly Dictionary<FieldInfo, object> before = typeof(Config).GetFields(BindingFlags.Static | BindingFlags.Public)
        .Where(field => !field.IsLiteral && !field.IsInitOnly).ToDictionary(field => field, field => field.GetValue(null));

    public void Dispose()
    {
        foreach (var (field, value) in before)
            field.SetValue(null, value);
    }

    /// <summary>
    /// The query runs anew whenever it is read, so it sees the values that Init has just set.
    /// </summary>
    static IEnumerable<(string Name, string Address)> Addresses =>
        from f in typeof(Config).GetFields(BindingFlags.Static | BindingFlags.Public)
        where f.Name.StartsWith("URL_") || f.Name.EndsWith("_SERVER")
        select (f.Name, (string)f.GetValue(null));

    [Fact]
    public void Without_hosts_there_is_no_address()
    {
        Config.Create(null);
        Config.Init(null);
        Assert.All(Addresses, a => Assert.True(string.IsNullOrEmpty(a.Address), a.Name));
        Assert.False(Config.HasSite || Config.HasSupport || Config.HasStorePage);
    }

    [Fact]
    public void A_game_sets_everything_but_the_kind_of_program()
    {
        // Fields are matched by name, internal ones included. APPLI_TYPE keeps its value although
        // Published has another, and OWN, which has no partner, does no harm.
        Config.Create(typeof(Published));
        Assert.Equal((Config.APPLITYPE_STEAM, 7, "guest"), (Config.APPLI_TYPE, Config.PID, Config.ROOT_FOLDER));
        Config.APPLI_TYPE = Config.APPLITYPE_ANDROID;
        Config.Init(null);
        Assert.Equal("https://portal.example/savebox1/gm7/ranking.php?&pid=7", Config.URL_RANKING);
        Assert.Equal("https://portal.example/savebox1/gm7/data/", Config.URL_DATA);
        // Only https is spoken.
        Assert.Equal("", Config.NUMB_SERVER);
    }
}
