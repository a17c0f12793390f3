using System.Numerics;

namespace vanto.nexa.ui;

/// <summary>A speech balloon.</summary>
public partial class Balloon(Balloon balloon)
{
    public float Scale { get; set; } = balloon.Scale;

    public static bool HasTemplate() => true;
    public static void MakeTemplate() { }
    public void AddMask(int x, int y, int width, int height) { }
    public void Draw(Graphics g, float x, float y, Matrix4x4 matrix) { }
}
