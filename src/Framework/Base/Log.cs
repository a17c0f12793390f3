namespace vanto.nexa.util;

/// <summary>Where all diagnostic text goes. Console lines appear while <see cref="Config.PRINT"/> is on.</summary>
public static partial class Log
{
    static LogListener listener_;

    /// <summary>The one receiver of errors, whatever <see cref="Config.PRINT"/> says. Null removes it.</summary>
    public static void SetListener(LogListener listener) => listener_ = listener;

    public static void Print(string text)
    {
        if (Config.PRINT)
            DebugLog(text);
    }

    public static void Println(string text) => Print(text);

    /// <summary>Always shown.</summary>
    public static void DebugLog(string text) => Console.WriteLine(text);

    public static void DebugLog(Exception t)
    {
        if (t != null && Config.PRINT)
            DebugLog(t.ToString());
    }

    /// <summary>Returns the text that was logged, so that a caller can show it too.</summary>
    public static string Info(string text, Exception t)
    {
        var log = GetThrowableLog(text, t);
        if (log != null)
            Print(log);
        DebugLog(t);
        return log ?? "";
    }

    public static string Info(Exception t)
    {
        DebugLog(t);
        return "";
    }

    public static string Error(string text, Exception t)
    {
        var log = Info(text, t);
        listener_?.OnRecvLog(log);
        return log;
    }

    public static string Error(Exception t)
    {
        DebugLog(t);
        if (t != null)
            listener_?.OnRecvLog(t.ToString());
        return "";
    }

    public static string GetThrowableLog(string text, Exception t) =>
        t == null ? text : text == null ? GetThrowableName(t) : GetThrowableName(t) + ":" + text;

    /// <summary>The kind of failure in short: "IllegalFile" for <see cref="IllegalFileException"/>.</summary>
    public static string GetThrowableName(Exception t)
    {
        if (t == null)
            return "";
        var name = t.GetType().Name;
        name = name.EndsWith("Exception", StringComparison.Ordinal) ? name[..^"Exception".Length] : name;
        return name.EndsWith("Error", StringComparison.Ordinal) ? name[..^"Error".Length] : name;
    }
}
