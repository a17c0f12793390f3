/*
 * Holds the graphics card to draw with, headless until another is assigned.
 */
namespace Larkmoor.Host;

public static partial class Machine
{
    public static IGpu Gpu { get; set; } = new Headless.HeadlessGpu();
}
