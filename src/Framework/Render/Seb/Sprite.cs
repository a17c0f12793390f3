/*
 * Gives names to the slots of a sprite's int array, with the SP_ constants of Seb as positions.
 * The struct holds only a reference, so converting to and from int[] copies no numbers, and a
 * write through the indexer shows in the array itself. A null array stands for no sprite; test
 * IsEmpty, or the sprite itself as a condition, before reading a property, which would throw on
 * null.
 */
namespace vanto.nexa.ui;

/// <summary>
/// Names for the numbers of a sprite. It refers to the array that a lookup returned, so the next lookup of the same layer
/// changes it.
/// </summary>
public readonly struct Sprite(int[] sp)
{
    readonly int[] value_ = sp;

    public bool IsEmpty => value_ == null;
    public int FrameNo => value_[Seb.SP_FRAME_NO];
    public int TexId => value_[Seb.SP_TEX_ID];
    public int U => value_[Seb.SP_U];
    public int V => value_[Seb.SP_V];
    public int W => value_[Seb.SP_W];
    public int H => value_[Seb.SP_H];
    public int X => value_[Seb.SP_TRANS_X];
    public int TransX => X;
    public int Y => value_[Seb.SP_TRANS_Y];
    public int TransY => Y;
    public int ReverseU => value_[Seb.SP_REVERS_U];
    public int ReverseV => value_[Seb.SP_REVERS_V];
    public int Blend => value_[Seb.SP_BLEND];
    public int Color => value_[Seb.SP_COLOR];

    public int this[int index]
    {
        get => value_[index];
        set => value_[index] = value;
    }

    public static implicit operator Sprite(int[] sp) => new(sp);
    public static implicit operator int[](Sprite sprite) => sprite.value_;

    /// <summary>
    /// Compares which array it is, not the numbers in it: two arrays with equal content differ, and
    /// an empty sprite equals null.
    /// </summary>
    public static bool operator ==(Sprite a, object b) => ReferenceEquals(a.value_, b is Sprite other ? other.value_ : b);
    public static bool operator !=(Sprite a, object b) => !(a == b);
    public static bool operator true(Sprite a) => a.value_ != null;
    public static bool operator false(Sprite a) => a.value_ == null;

    public override bool Equals(object obj) => this == obj;
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(value_);
}
