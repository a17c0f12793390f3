/*
 * Gives the machine's time zone as an IANA name, whether the system reports an IANA id or a
 * Windows one. ToIana returns an id that already has the right form, then searches the table in
 * windowsNames, and last builds a name from the offset. LocalId holds the result for the local
 * zone. It is worked out once, when the type is initialised, so a change of zone while the program
 * runs doesn't show there.
 */
namespace Larkmoor.Host;

static class TimeZones
{
    // Windows has its own names for the zones, and its table of translations is not there in an invariant process.
    const string windowsNames = """
        AUS Eastern Standard Time=Australia/Sydney
        Arabian Standard Time=Asia/Dubai
        Argentina Standard Time=America/Buenos_Aires
        Atlantic Standard Time=America/Halifax
        Bangladesh Standard Time=Asia/Dhaka
        Canada Central Standard Time=America/Regina
        Cen. Australia Standard Time=Australia/Adelaide
        Central America Standard Time=America/Guatemala
        Central Europe Standard Time=Europe/Budapest
        Central European Standard Time=Europe/Warsaw
        Central Standard Time=America/Chicago
        Central Standard Time (Mexico)=America/Mexico_City
        China Standard Time=Asia/Shanghai
        E. Australia Standard Time=Australia/Brisbane
        E. Europe Standard Time=Europe/Chisinau
        E. South America Standard Time=America/Sao_Paulo
        Eastern Standard Time=America/New_York
        Egypt Standard Time=Africa/Cairo
        FLE Standard Time=Europe/Kiev
        GMT Standard Time=Europe/London
        GTB Standard Time=Europe/Bucharest
        Greenwich Standard Time=Atlantic/Reykjavik
        Hawaiian Standard Time=Pacific/Honolulu
        India Standard Time=Asia/Calcutta
        Iran Standard Time=Asia/Tehran
        Israel Standard Time=Asia/Jerusalem
        Korea Standard Time=Asia/Seoul
        Mountain Standard Time=America/Denver
        Myanmar Standard Time=Asia/Rangoon
        Nepal Standard Time=Asia/Katmandu
        New Zealand Standard Time=Pacific/Auckland
        Newfoundland Standard Time=America/St_Johns
        Pacific SA Standard Time=America/Santiago
        Pacific Standard Time=America/Los_Angeles
        Pakistan Standard Time=Asia/Karachi
        Romance Standard Time=Europe/Paris
        Russian Standard Time=Europe/Moscow
        SA Pacific Standard Time=America/Bogota
        SE Asia Standard Time=Asia/Bangkok
        Singapore Standard Time=Asia/Singapore
        South Africa Standard Time=Africa/Johannesburg
        Taipei Standard Time=Asia/Taipei
        Tokyo Standard Time=Asia/Tokyo
        Turkey Standard Time=Europe/Istanbul
        US Mountain Standard Time=America/Phoenix
        UTC=UTC
        W. Australia Standard Time=Australia/Perth
        W. Europe Standard Time=Europe/Berlin
        West Asia Standard Time=Asia/Tashkent
        """;

    /// <summary>
    /// BaseUtcOffset leaves daylight saving out, so a zone that isn't in the table gets the same
    /// fallback name in summer and winter.
    /// </summary>
    public static readonly string LocalId = ToIana(TimeZoneInfo.Local.Id, TimeZoneInfo.Local.BaseUtcOffset);

    /// <summary>A name we don't know becomes the nameless zone at the same distance from UTC, in whole hours.</summary>
    public static string ToIana(string id, TimeSpan offset)
    {
        if (id.Contains('/') || id is "UTC")
            return id;
        // A raw string keeps the line ends of its source file. With "\r\n" there, rows still end
        // in '\r' after this split, and the return below trims it.
        foreach (var line in windowsNames.Split('\n'))
        {
            // Each row needs its '=': without one IndexOf gives -1 and AsSpan throws. The whole
            // part before it must match, case included, so the Mexican id passes over the row
            // "Central Standard Time".
            var equals = line.IndexOf('=');
            if (line.AsSpan(0, equals).SequenceEqual(id))
                return line[(equals + 1)..].TrimEnd('\r');
        }
        // The sign of these names is turned around: Etc/GMT-9 lies east.
        var hours = (int)offset.TotalHours;
        // The cast cuts towards zero: +5:30 gives 5 and "Etc/GMT-5", -3:30 gives -3 and
        // "Etc/GMT+3", and less than an hour from UTC on either side becomes "UTC".
        return hours == 0 ? "UTC" : "Etc/GMT" + (hours > 0 ? "-" : "+") + Math.Abs(hours);
    }
}
