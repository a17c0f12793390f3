namespace vanto.nexa.native;

// How the program was started, and what it hands back to whoever started it.
partial class VantoPlugin
{
    public static bool HasIntent() => Ask("hasIntent", false);
    public static string GetIntentAction() => AskIntent("getIntentAction");
    public static string GetIntentPackage() => AskIntent("getIntentPackage");
    public static string GetIntentScheme() => AskIntent("getIntentScheme");
    public static Bundle GetIntentExtras() => AskIntent("getIntentExtras") is { } extras ? new Bundle(extras) : null;
    public static void setEmptyIntent() => Tell("setEmptyIntent");

    static string AskIntent(string method) => HasIntent() ? Ask<string>(method, null) : null;

    /// <param name="extras">Pairs of key and value.</param>
    public static void SetResult(int resultCode, string[][] extras) => Tell("setResult", resultCode, ToResultText(extras));

    static string ToResultText(string[][] extras) =>
        string.Join(" , ", (extras ?? []).Select(pair => $"{pair[0]} = \"{pair[1].Replace("\"", "\\\"")}\" "));

    /// <summary>The command line as one text, each argument in quotes.</summary>
    public static string GetLaunchArguments() => Config.IsAndroidApp
        ? Ask("getLaunchArguments", "")
        : string.Join(' ', Machine.Arguments.Select(a => '"' + a.Replace("\"", "") + '"'));
}
