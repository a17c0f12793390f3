/*
 * Prints the records of a save folder as text. List gives a line for each record, and Show prints
 * the contents of one; both get the bytes from TryRead, which reports a bad name or a damaged
 * record itself and returns null. TryLoad then decides whether the bytes are a Property, which is
 * printed value by value and level by level, or something else, which Show prints in hex. Names
 * for the values come by reflection from the constants of AppData.
 */
using vanto.nexa.io;
using vanto.nexa.util;

namespace Larkmoor.SaveDump;

sealed class Records(TextWriter output)
{
    /// <summary>The record of all that outlives a game.</summary>
    const string SystemSave = "0000";

    const int ITEMS_SHOWN = 16;
    const int BYTES_SHOWN = 32;

    /// <summary>False when one is damaged.</summary>
    public bool List()
    {
        var names = Storage.Open(Storage.MEDIA_RECORDSTORE, false).GetFiles().Where(RecordStore.IsRecordName).ToList();
        output.WriteLine($"{names.Count} records in {Storage.GetFolder(Storage.MEDIA_RECORDSTORE)}");
        var sound = true;
        // The operator &= evaluates its right side even after a failure, so one damaged record
        // doesn't end the list.
        foreach (var name in names)
            sound &= TryRead(name) is { } payload && Write($"{name}  {payload.Length,9:N0} bytes  {Describe(payload)}");
        return sound;
    }

    /// <summary>False when it is damaged.</summary>
    public bool Show(string name)
    {
        if (TryRead(name) is not { } payload)
            return false;
        if (TryLoad(payload) is { } property)
            Show(property, "", name == SystemSave ? "SYSSAVE" : "SAVE");
        else
            output.WriteLine(Hex(payload, payload.Length));
        return true;
    }

    /// <summary>Null after telling what is wrong.</summary>
    byte[]? TryRead(string name)
    {
        if (!RecordStore.IsRecordName(name))
        {
            output.WriteLine($"{name}  is no name of a record");
            return null;
        }
        try
        {
            // The first digit and the rest are separate arguments: "0001" gives 0 and 1. The check
            // above keeps other names away from the parsing.
            return RecordStore.ReadRecord(name[0] - '0', int.Parse(name[1..]));
        }
        catch (IllegalFileException)
        {
            output.WriteLine($"{name}  damaged, or written with another key");
            return null;
        }
    }

    /// <summary>
    /// Returns true only so that List can use it inside its condition.
    /// </summary>
    bool Write(string line)
    {
        output.WriteLine(line);
        return true;
    }

    static string Describe(byte[] payload)
    {
        if (payload.Length == 0)
            return "empty";
        // Counts the values of each type and leaves out types that have none.
        return TryLoad(payload) is not { } property ? "no property"
            : string.Join(", ", from type in Enumerable.Range(0, PropertyBase.GetTypeNum())
                                where property.Size(type) > 0
                                select $"{property.Size(type)} {PropertyBase.GetTypeTag(type)}");
    }

    /// <summary>Null when these bytes are something else.</summary>
    static Property? TryLoad(byte[] payload)
    {
        var property = new Property();
        try
        {
            property.Load(payload);
            // Foreign bytes may happen to load without an exception, so only a property that turns
            // back into exactly the same bytes is accepted.
            return property.ToByteArray().AsSpan().SequenceEqual(payload) ? property : null;
        }
        catch (Exception e) when (e is IOException or OverflowException or ArgumentException or NullReferenceException)
        {
            return null;
        }
    }

    /// <param name="names">How the constants begin by which the game reaches the values; null when it has none for them.</param>
    void Show(Property property, string indent, string? names = null)
    {
        ShowValues("int", 'I', property.ints, value => value.ToString());
        ShowValues("lng", 'L', property.lngs, value => value.ToString());
        ShowValues("str", 'S', property.strs, text => '"' + text + '"');
        // One value in each line, because the hex text is long. A null entry shows as 0 bytes.
        ShowValues("bin", 'B', property.bins, bytes => $"{bytes?.Length ?? 0:N0} bytes  {Hex(bytes ?? [], BYTES_SHOWN)}", 1);
        var records = GetNames(names + "P_");
        for (var i = 0; i < property.Size(PropertyBase.TYPE_PRO); i++)
        {
            output.WriteLine($"{indent}pro {i} {records.GetValueOrDefault(i)}:");
            // Nested properties are indented by four more spaces and get no prefix of their own.
            Show(property.pros[i], indent + "    ");
        }

        void ShowValues<T>(string tag, char letter, T[] values, Func<T, string> toText, int inLine = ITEMS_SHOWN)
        {
            var known = GetNames($"{names}{letter}_");
            // Named values get a line each, so that the name stands beside its value. Without
            // names, 20 integers fill two lines, which start at 0 and 16.
            inLine = known.Count > 0 ? 1 : inLine;
            // A null array prints nothing.
            for (var i = 0; i < (values?.Length ?? 0); i += inLine)
                output.WriteLine($"{indent}{$"{tag} {i} {known.GetValueOrDefault(i)}".TrimEnd()}: {string.Join("  ", values!.Skip(i).Take(inLine).Select(toText))}");
        }
    }

    /// <summary>Constants of the game by their values, without what they all begin with.</summary>
    static Dictionary<int, string> GetNames(string start) => typeof(main.AppData).GetFields()
        .Where(field => field.IsLiteral && field.Name.StartsWith(start, StringComparison.Ordinal))
        .ToDictionary(field => (int)field.GetRawConstantValue()!, field => field.Name[start.Length..]);

    /// <summary>
    /// Shows at most the given number of bytes and marks a cut: 40 bytes with a limit of 32 give 64
    /// digits and " ...".
    /// </summary>
    static string Hex(byte[] data, int length) =>
        Convert.ToHexString(data, 0, Math.Min(data.Length, length)) + (data.Length > length ? " ..." : "");
}
