/*
 * Gives strings the index, search, case and byte operations that callers expect, mostly as thin
 * calls to the platform. Case changes and comparisons ignore the user's culture. Encoding by name
 * goes through JString, which makes sure that the code pages are registered.
 */
using System.Text;

namespace java.lang;

/// <summary>Operations on texts. Every index and length counts UTF-16 units.</summary>
public static class StringEx
{
    public static char CharAt(this string str, int index) => str[index];
    public static int Length(string str) => str.Length;

    /// <summary>From the first index up to, but not including, the second.</summary>
    public static string SubstringJ(this string str, int beginIndex, int endIndex) => str[beginIndex..endIndex];
    public static string SubstringJ(this string str, int beginIndex) => str[beginIndex..];

    /// <summary>
    /// The cast keeps the low 16 bits, so ch must be a single UTF-16 unit. The result is -1 if it
    /// does not occur.
    /// </summary>
    public static int IndexOf(string str, int ch) => str.IndexOf((char)ch);
    public static int IndexOf(string str, int ch, int fromIndex) => str.IndexOf((char)ch, fromIndex);
    public static int LastIndexOf(string str, int ch) => str.LastIndexOf((char)ch);
    /// <summary>
    /// Searches backwards from fromIndex, which is itself included, to the start.
    /// </summary>
    public static int LastIndexOf(string str, int ch, int fromIndex) => str.LastIndexOf((char)ch, fromIndex);

    /// <summary>The empty prefix is found everywhere, even behind the end.</summary>
    public static bool StartsWith(this string str, string prefix, int toffset)
    {
        // Bounds are tested for each character: in "abcd" at offset 2, "cd" matches, while "cde"
        // fails at index 4 instead of throwing.
        for (var i = 0; i < prefix.Length; i++)
        {
            if (toffset + i >= str.Length || str[toffset + i] != prefix[i])
                return false;
        }
        return true;
    }

    /// <summary>
    /// Either side may be null: two nulls are equal, and null differs from any text.
    /// </summary>
    public static bool EqualsIgnoreCase(this string str, string anotherString) =>
        string.Equals(str, anotherString, StringComparison.OrdinalIgnoreCase);

    public static byte[] GetBytes(this string str) => Encoding.UTF8.GetBytes(str);
    public static byte[] GetBytes(this string str, string enc) => JString.GetEncoding(enc).GetBytes(str);

    public static string ToLowerCase(this string str) => str.ToLowerInvariant();
    public static string ToUpperCase(this string str) => str.ToUpperInvariant();
}
