namespace vanto.nexa.util;

/// <summary>Measures how long the named parts of a frame take.</summary>
public static partial class Profiler
{
    /// <summary>Ends its sample when it is disposed.</summary>
    public struct Controller : IDisposable
    {
        public readonly void Dispose() { }
    }

    public static bool Enabled { get; set; }
    public static bool Visible { get; set; }

    public static void ReadySample() { }
    public static Controller BeginSample(string name) => default;
    public static void EndSample() { }
    public static void SecondUpdate() { }
    public static void Draw(Graphics g, int x, int y, int width, int height) { }
}
