namespace vanto.nexa.util;

partial class Profiler
{
    public static void Draw(Graphics g, int x, int y, int width, int height) { }
}
