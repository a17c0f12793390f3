namespace vanto.nexa.graphics;

partial class Offscreen
{
    void UpdateBlur(bool isDrawn) { }
}
