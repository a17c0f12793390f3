namespace vanto.nexa.util;

/// <summary>Size and density of the display. The density is fixed: it picks the pictures, not their size on screen.</summary>
public sealed class DisplayMetrics
{
    public static float Density { get; set; }
    public static int DensityDPI { get; set; }
    public static int HeightPixels { get; set; }
    public static int WidthPixels { get; set; }
    public static float ScaledDensity { get; set; }
    public static float XDPI { get; set; }
    public static float YDPI { get; set; }

    static DisplayMetrics() => Update();

    public static void Update()
    {
        Density = ScaledDensity = XDPI = YDPI = 1.6f;
        DensityDPI = 240;
        WidthPixels = Machine.Window.Width;
        HeightPixels = Machine.Window.Height;
    }
}
