/*
 * Splits a line into words and stores them in pairs, a key and then its value. The equals sign is
 * just one more separator, so "a=1", "a 1" and "a,1" mean the same. The getters without a default
 * throw when a value is missing or is no number; those with one return it instead.
 */
using System.Globalization;

namespace vanto.nexa.ui;

/// <summary>Named values from one line of text, as in <c>a=1 title="two words"</c>.</summary>
public sealed class Bundle
{
    readonly Dictionary<string, string> data_ = [];

    public Bundle() { }

    public Bundle(string data)
    {
        var index = 0;
        while (index >= 0)
        {
            index = GetBundleString(data, index, out var key);
            // A last key without a value is dropped, as is the empty word that trailing separators
            // can leave.
            if (index < 0)
                return;
            index = GetBundleString(data, index, out var value);
            // A repeated key keeps its last value.
            data_[key] = value;
        }
    }

    static bool IsSeparator(char c) => c is ' ' or ',' or '=' or '\u3000';

    /// <summary>Reads one word or quoted text. Returns where the next one may begin, -1 at the end of the text.</summary>
    public static int GetBundleString(string src, int index, out string result)
    {
        while (index < src.Length && IsSeparator(src[index]))
            index++;
        var isQuoted = index < src.Length && src[index] == '"';
        if (isQuoted)
        {
            index++;
            // Separators just behind the opening quote are skipped too, so quoted text can't begin
            // with a space.
            while (index < src.Length && IsSeparator(src[index]))
                index++;
        }

        var begin = index;
        // Quoted text ends at a quote without a backslash before it, or at the end of the line if
        // none follows. In an unquoted word a quote is an ordinary character.
        while (index < src.Length && !(isQuoted ? src[index] == '"' && (index == begin || src[index - 1] != '\\') : IsSeparator(src[index])))
            index++;
        result = src[begin..index].Replace("\\\"", "\"").Replace("\\\\", "\\");
        // Steps over the separator or closing quote. In "a=1" the key ends at 1 and gives 2; the
        // value ends at 3, and as 4 is past the end, gives -1.
        return index + 1 < src.Length ? index + 1 : -1;
    }

    public IEnumerable<string> Keys => data_.Keys;
    public bool ContainsKey(string key) => data_.ContainsKey(key);
    public bool IsEmpty() => data_.Count == 0;

    public string GetString(string key) =>
        data_.TryGetValue(key, out var value) ? value : throw new Exception("There is no value \"" + key + "\".");

    public string GetString(string key, string defaultValue) => data_.GetValueOrDefault(key, defaultValue);

    public int GetInt(string key) => Get<int>(key);
    public long GetLong(string key) => Get<long>(key);
    public float GetFloat(string key) => Get<float>(key);
    public int GetInt(string key, int defaultValue) => Get(key, defaultValue);
    public long GetLong(string key, long defaultValue) => Get(key, defaultValue);
    public float GetFloat(string key, float defaultValue) => Get(key, defaultValue);

    /// <summary>
    /// The invariant culture reads "1.5" alike in every system language.
    /// </summary>
    T Get<T>(string key) where T : struct, IParsable<T> =>
        T.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new Exception("The value \"" + key + "\" is no number: " + GetString(key));

    T Get<T>(string key, T defaultValue) where T : struct, IParsable<T> =>
        data_.TryGetValue(key, out var text) && T.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
}
