/*
 * Guards culture-dependent formatting and parsing: the invariant culture's name is empty.
 */
namespace Larkmoor.Tests;

public class SmokeTest
{
    [Fact]
    public void The_process_runs_in_the_invariant_culture() =>
        Assert.Equal("", System.Globalization.CultureInfo.CurrentCulture.Name);
}
