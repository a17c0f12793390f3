using System.Globalization;

namespace vanto.nexa.ui;

/// <summary>
/// Texts by number, so that data can hold the number. Those of the program come from a pack; those that are registered
/// while it runs are saved with the game.
/// </summary>
public static class TextTable
{
    sealed record TextData(int id_, string tag_, string text_);

    /// <summary>Registered texts have numbers from here on.</summary>
    public const int USERHEAD = 1000000;

    // The slot is the number; empty slots are null.
    static readonly List<TextData> systemTable_ = [];
    static List<TextData> userTable_ = [];
    static string tag_ = "";
    static string file_;

    /// <summary>Groups the texts that are registered from now on.</summary>
    public static void SetTag(string tag) => tag_ = tag;

    /// <summary>The number of a text. The same text under another tag has another one.</summary>
    public static int Regist(string text)
    {
        var slot = userTable_.FindIndex(data => data != null && data.tag_ == tag_ && data.text_ == text);
        if (slot < 0)
        {
            slot = userTable_.IndexOf(null);
            if (slot < 0)
                slot = userTable_.Count;
            Put(userTable_, new TextData(slot, tag_, text));
        }
        return slot + USERHEAD;
    }

    /// <summary>Null for a number without text.</summary>
    public static string Get(int id)
    {
        var (table, slot) = id >= USERHEAD ? (userTable_, id - USERHEAD) : (systemTable_, id);
        return slot >= 0 && slot < table.Count ? table[slot]?.text_ : null;
    }

    /// <summary>Frees the numbers of the current tag.</summary>
    public static void Clear()
    {
        for (var i = 0; i < userTable_.Count; i++)
            if (userTable_[i]?.tag_ == tag_)
                userTable_[i] = null;
    }

    /// <summary>Lines of number, tag and text, with tabs between them. Other lines are skipped.</summary>
    public static void Load(JarInflater jar)
    {
        systemTable_.Clear();
        file_ = "strtbl.txt";
        if (jar.GetData(file_) is not { } data)
            return;
        foreach (var line in JString.New(data).Split('\n'))
            if (line.Split('\t', 3) is [var number, var tag, var text]
                && int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out var id) && id < USERHEAD)
                Put(systemTable_, new TextData(id, tag.Replace("\\n", "\n"), text.Replace("\\n", "\n")));
    }

    static void Put(List<TextData> table, TextData data)
    {
        while (table.Count <= data.id_)
            table.Add(null);
        table[data.id_] = data;
    }

    public static void Serialize(OutputStream stream)
    {
        StreamUtil.WriteInt(stream, userTable_.Count(data => data != null));
        foreach (var data in userTable_)
        {
            if (data == null)
                continue;
            StreamUtil.WriteInt(stream, data.id_);
            StreamUtil.WriteString(stream, data.tag_);
            StreamUtil.WriteString(stream, data.text_);
        }
    }

    public static void Deserialize(InputStream stream)
    {
        userTable_ = [];
        if (stream.Available() <= 0)
            return;
        for (var count = StreamUtil.ReadInt(stream); count > 0; count--)
        {
            var id = StreamUtil.ReadInt(stream);
            if (id is < 0 or >= USERHEAD)
                throw new IllegalFileException($"The table of texts has no number {id}.");
            Put(userTable_, new TextData(id, StreamUtil.ReadString(stream), StreamUtil.ReadString(stream)));
        }
    }
}
