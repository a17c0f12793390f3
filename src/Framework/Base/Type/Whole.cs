namespace vanto.nexa.type;

/// <summary>Division that never fails: nothing divides by zero here, and the smallest number wraps.</summary>
static class Whole
{
    public static int Divide(int a, int b) => b switch
    {
        0 => 0,
        -1 => unchecked(-a),
        _ => a / b,
    };
}
