namespace vanto.nexa.ui;

/// <summary>A transform of the plane.</summary>
public partial class Matrix
{
    static readonly Matrix ScaleTemporaryMatrix_ = new(), RotateTempMatrix_ = new();

    public static Matrix ScaleTemporary(float x, float y, float px, float py) => ScaleTemporaryMatrix_;
    public static Matrix RotateTemporary(float angle, float px, float py) => RotateTempMatrix_;
}
