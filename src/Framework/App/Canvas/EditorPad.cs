namespace vanto.nexa.ui;

/// <summary>Names the game-pad buttons that stand for keys while the game runs inside an editor.</summary>
public class EditorPad
{
    public string Up, Right, Down, Left, A, B, L, R;
    public string Num0, Num1, Num2, Num3, Num4, Num5, Num6, Num7, Num8, Num9;
    public string Mode;
}
