namespace vanto.nexa.util;

public static partial class Log
{
    /// <summary>Writes to the console when <see cref="Config.PRINT"/> is on. Returns the text, "" for none.</summary>
    public static string Info(string text, Exception t)
    {
        if (Config.PRINT)
        {
            if (text != null)
                Console.WriteLine(text);
            if (t != null)
                Console.WriteLine(t);
        }
        return text ?? "";
    }
}
