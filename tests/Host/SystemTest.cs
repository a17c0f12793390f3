/*
 * Checks what the game learns from the system: language and country, which addresses may be
 * opened, and the offsets of time zones. The address and zone tests use a HeadlessSystem, so they
 * open no real browser. The zone test puts its own into Machine.System and restores the old one
 * even when it fails.
 */
using java.native;

namespace Larkmoor.Tests.Host;

public class SystemTest
{
    [Theory]
    [InlineData("ja", "JP", "ja-JP")]
    [InlineData("ja", null, "ja-JP")]
    [InlineData("zh", "Hant", "zh-TW")]
    [InlineData("zh", "Hans_SG", "zh-SG")]
    [InlineData("zh", null, "zh-CN")]
    [InlineData("C", null, "en-US")]
    [InlineData(null, null, "en-US")]
    public void Language_and_country_come_out_of_what_systems_tell(string? language, string? country, string expected)
    {
        // A missing country follows from the language, and Hant alone gives TW, but a country that
        // is named wins: Hans_SG gives SG. Names such as C fall back to en-US.
        var locale = SystemLocale.Parse(language, country);
        Assert.Equal(expected, locale.Language + "-" + locale.Country);
    }

    [Theory]
    [InlineData("https://example.org/a?b=c#d", true)]
    [InlineData("HTTP://example.org", true)]
    [InlineData("mailto:help@example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/usr/bin/true", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("example.org", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void Only_web_pages_and_letters_open(string? address, bool opens)
    {
        var system = new HeadlessSystem();
        Assert.Equal(opens, system.OpenWebPage(address!));
        // A refused address must also leave no trace among the opened pages.
        Assert.Equal(opens ? 1 : 0, system.OpenedPages.Count);
    }

    [Fact]
    public void A_zone_has_its_standard_offset_and_the_machines_own_the_present_one()
    {
        var before = Machine.System;
        Machine.System = new HeadlessSystem { TimeZone = "Europe/London", UtcOffset = TimeSpan.FromHours(1) };
        try
        {
            // London is the machine's own zone here and gets the present hour, though its standard
            // offset is 0. Tokyo gets 9 hours and St. John's minus 3.5, in milliseconds. A name in
            // the wrong case gives 0.
            Assert.Equal(3_600_000, JavaPlugin.GetUtcOffset("Europe/London"));
            Assert.Equal(32_400_000, JavaPlugin.GetUtcOffset("Asia/Tokyo"));
            Assert.Equal(-12_600_000, JavaPlugin.GetUtcOffset("America/St_Johns"));
            Assert.Equal(0, JavaPlugin.GetUtcOffset("asia/tokyo"));
        }
        finally
        {
            Machine.System = before;
        }
    }
}
