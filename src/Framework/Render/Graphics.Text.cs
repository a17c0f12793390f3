namespace vanto.nexa.ui;

partial class Graphics
{
    public void DrawString(string str, float x, float y, int anchor) { }
}
