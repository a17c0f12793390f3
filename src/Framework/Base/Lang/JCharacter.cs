/*
 * Wraps one UTF-16 unit as an immutable object with value equality, and offers character tests and
 * case changes that do not depend on the user's culture.
 */
namespace java.lang;

public sealed class JCharacter(char value)
{
    public const char MIN_VALUE = char.MinValue;
    public const char MAX_VALUE = char.MaxValue;

    readonly char value_ = value;

    public char CharValue() => value_;
    public static implicit operator char(JCharacter box) => box.value_;
    public static implicit operator JCharacter(char value) => new(value);

    public override bool Equals(object obj) => obj is JCharacter other && other.value_ == value_;
    public override int GetHashCode() => value_;
    public override string ToString() => value_.ToString();

    /// <summary>
    /// Accepts decimal digits of other scripts too, not just '0' to '9', so a true result does not
    /// allow ch - '0'.
    /// </summary>
    public static bool IsDigit(char ch) => char.IsDigit(ch);
    public static bool IsLowerCase(char ch) => char.IsLower(ch);
    public static bool IsUpperCase(char ch) => char.IsUpper(ch);
    public static char ToLowerCase(char ch) => char.ToLowerInvariant(ch);
    public static char ToUpperCase(char ch) => char.ToUpperInvariant(ch);
}
