using java.net;

namespace system.service;

/// <summary>Another player, as the service reports him.</summary>
public class Friend
{
    /// <summary>He asks the player.</summary>
    public const int STATE_APPLY = 1;

    /// <summary>The player has asked him.</summary>
    public const int STATE_APPLY_WAIT = 2;
    public const int STATE_FRIEND = 3;

    /// <summary>Ends the names of players, as the text entry marks them.</summary>
    const char NameMark = '\b';

    public string friendId_ = "";
    public string name_ = "\b";
    public int state_ = STATE_APPLY;

    /// <summary>Minutes that he has played in all.</summary>
    public int minute_;

    /// <summary>Belongs to the server.</summary>
    public int updated_;

    public Friend() { }

    /// <param name="record">Id, name, state, minutes and the server's value with bars between; the last ones may be missing.</param>
    public Friend(string record)
    {
        var fields = record.Trim().Split('|');
        friendId_ = fields[0];
        if (fields.Length > 1)
            name_ = MakeName(URLDecoder.Decode(fields[1], "UTF-8"));
        state_ = GetNumber(fields, 2, STATE_APPLY);
        minute_ = Math.Max(0, GetNumber(fields, 3, 0));
        updated_ = GetNumber(fields, 4, 0);
    }

    static int GetNumber(string[] fields, int index, int usual) =>
        index < fields.Length && int.TryParse(fields[index], out var number) ? number : usual;

    /// <summary>Somebody else chose the name: it must not become markup in the texts that it is put into.</summary>
    static string MakeName(string name)
    {
        name = name.Replace("<", "").Replace(">", "");
        return name.EndsWith(NameMark) ? name : name + NameMark;
    }

    public static Friend Read(InputStream stream) => new()
    {
        friendId_ = StreamUtil.ReadString(stream),
        state_ = StreamUtil.ReadInt(stream),
        minute_ = StreamUtil.ReadInt(stream),
        updated_ = StreamUtil.ReadInt(stream),
        name_ = StreamUtil.ReadString(stream),
    };

    public void Write(OutputStream os)
    {
        StreamUtil.WriteString(os, friendId_);
        StreamUtil.WriteInt(os, state_);
        StreamUtil.WriteInt(os, minute_);
        StreamUtil.WriteInt(os, updated_);
        StreamUtil.WriteString(os, name_);
    }
}

/// <summary>How long a friend had played when the player last heard of him.</summary>
public class FriendPlayTimeData
{
    /// <summary>No longer a friend.</summary>
    public const int STATE_GONE = -1;

    public string friendId_;
    public int minute_, state_;

    public static FriendPlayTimeData Read(InputStream stream) => new()
    {
        friendId_ = StreamUtil.ReadString(stream),
        minute_ = StreamUtil.ReadInt(stream),
        state_ = StreamUtil.ReadInt(stream),
    };

    public void Write(OutputStream os)
    {
        StreamUtil.WriteString(os, friendId_);
        StreamUtil.WriteInt(os, minute_);
        StreamUtil.WriteInt(os, state_);
    }
}
