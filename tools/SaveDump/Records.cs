using vanto.nexa.io;
using vanto.nexa.util;

namespace Larkmoor.SaveDump;

sealed class Records(TextWriter output)
{
    const int ITEMS_SHOWN = 16;
    const int BYTES_SHOWN = 32;

    /// <summary>False when one is damaged.</summary>
    public bool List()
    {
        var names = Storage.Open(Storage.MEDIA_RECORDSTORE, false).GetFiles().Where(RecordStore.IsRecordName).ToList();
        output.WriteLine($"{names.Count} records in {Storage.GetFolder(Storage.MEDIA_RECORDSTORE)}");
        var sound = true;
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
            Show(property, "");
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
            return RecordStore.ReadRecord(name[0] - '0', int.Parse(name[1..]));
        }
        catch (IllegalFileException)
        {
            output.WriteLine($"{name}  damaged, or written with another key");
            return null;
        }
    }

    bool Write(string line)
    {
        output.WriteLine(line);
        return true;
    }

    static string Describe(byte[] payload)
    {
        if (payload.Length == 0)
            return "empty";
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
            return property.ToByteArray().AsSpan().SequenceEqual(payload) ? property : null;
        }
        catch (Exception e) when (e is IOException or OverflowException or ArgumentException or NullReferenceException)
        {
            return null;
        }
    }

    void Show(Property property, string indent)
    {
        ShowValues("int", property.ints, value => value.ToString());
        ShowValues("lng", property.lngs, value => value.ToString());
        ShowValues("str", property.strs, text => '"' + text + '"');
        for (var i = 0; i < property.Size(PropertyBase.TYPE_BIN); i++)
            output.WriteLine($"{indent}bin {i}: {property.bins[i]?.Length ?? 0:N0} bytes  {Hex(property.bins[i] ?? [], BYTES_SHOWN)}");
        for (var i = 0; i < property.Size(PropertyBase.TYPE_PRO); i++)
        {
            output.WriteLine($"{indent}pro {i}:");
            Show(property.pros[i], indent + "    ");
        }

        void ShowValues<T>(string tag, T[] values, Func<T, string> toText)
        {
            for (var i = 0; i < (values?.Length ?? 0); i += ITEMS_SHOWN)
                output.WriteLine($"{indent}{tag} {i}: {string.Join("  ", values!.Skip(i).Take(ITEMS_SHOWN).Select(toText))}");
        }
    }

    static string Hex(byte[] data, int length) =>
        Convert.ToHexString(data, 0, Math.Min(data.Length, length)) + (data.Length > length ? " ..." : "");
}
