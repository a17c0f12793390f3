namespace vanto.nexa.util;

public static partial class Trophy
{
    public static void Update() { }
}
