/*
 * Holds a setup and a layout adjustment that do nothing.
 */
namespace surface;

public partial class SurfaceManager : SurfaceManagerBase
{
    public static void Setup() { }
    public override void AdjustSurfaceLayout() { }
}
