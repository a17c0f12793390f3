namespace vanto.nexa.type;

/// <summary>The four margins of a box.</summary>
public partial struct Padding(int left, int top, int right, int bottom)
{
    public int Left = left, Top = top, Right = right, Bottom = bottom;
}
