/*
 * Holds the ISystem in use, headless until another is assigned.
 */
namespace Larkmoor.Host;

public static partial class Machine
{
    public static ISystem System { get; set; } = new Headless.HeadlessSystem();
}
